/*
 * Checks what the main scene does from its start until it is destroyed: passing on app events,
 * registering its objects, fitting the canvas to the screen and keeping the game state. The tests
 * act on the engine or the device and collect the notifications that come out at the facade.
 * Observers are made before the action they watch, and they listen for as long as they live.
 */
#include "start/controller_main.h"

#include "core/app/app_lifecycle.h"
#include "core/notification_wait.h"
#include "game_test.h"
#include "platform/scene/particles.h"
#include "platform/scene/view.h"
#include "ui/window/common_canvas.h"
#include "ui/window/window.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
// A window without a mediator, enough to see how the base class places its shade.
struct Shaded_Window : UIWindow
{
	std::shared_ptr<Mediator> GetMediator(Facade&) override { return nullptr; }
};
// The template below names the class as text, so it has to be registered before that is read.
const Component_Class<Shaded_Window> registered;
}

struct Start_Scene : Game_Test
{
	std::vector<std::string> heard;

	Observer_Notification Listen(std::vector<std::string> names)
	{
		return {facade, std::move(names), [this](const Notification& notification) {
					// Adds " yes" or " no" for a body that is a bool; with no body or one of
					// another type the name stands alone.
					const bool* body = notification.FindBody<bool>();
					heard.push_back(std::string(notification.name) + (!body ? "" : *body ? " yes" : " no"));
				}};
	}
};

TEST_F(Start_Scene, TellsWhatHappensToTheApp)
{
	const auto observer =
		Listen({App::OnApplicationFocusChanged, App::OnApplicationPauseStatusChanged, App::OnApplicationQuitStatus});
	StartGame();
	engine->SetFocus(false);
	engine->SetFocus(true);
	engine->SetPaused(true);
	// Accounts for the last two entries: the loss of focus is told before the quit.
	engine->Quit();
	EXPECT_THAT(
		heard, ElementsAre("OnApplicationFocusChanged no", "OnApplicationFocusChanged yes",
				   "OnApplicationPauseStatusChanged yes", "OnApplicationFocusChanged no", "OnApplicationQuitStatus"))
		<< "who closes the game leaves it";
}

TEST_F(Start_Scene, TakesItsObjectsAlong)
{
	StartGame();
	EXPECT_TRUE(Get<Proxy_Current_Game_State>(facade).CheckState("Loading"));
	// The facade belongs to the fixture and outlives the scene, so the scene has to take its
	// proxies out again.
	scene.Destroy();
	EXPECT_EQ(Find<Proxy_Current_Game_State>(facade), nullptr);
}

TEST_F(Start_Scene, KeepsWindowsClearOfTheNotch)
{
	const Vec2 screen = device::ScreenSize();
	// Leaves out 96 pixels at the top and has to be set before the start. The canvas counts in its
	// own units, so at a scale factor of 2 the offset would be 48.
	device::SetSafeArea(Rect{{0, 0}, {screen.x, screen.y - 96}});
	StartGame();
	const auto& canvas = Get<Mediator_Common_Canvas>(facade);
	EXPECT_FLOAT_EQ(canvas.topOffset, 96 / canvas.canvas.ScaleFactor());
	EXPECT_FLOAT_EQ(canvas.uiRoot.Size().y, canvas.canvas.Size().y - canvas.topOffset);

	// The ground behind a window covers the notch too.
	const auto source = ParseTemplate(R"(import Game
		Node { classes: ["Shaded_Window"]; place: "fill"; Image { objectName: "shade"; place: "fill" } })");
	const auto window = Instantiate(source, canvas.uiRoot).Get<UIWindow>();
	window->Init(facade);
	// The window lies in the shortened root, yet its shade reaches the corner of the whole canvas.
	EXPECT_EQ(window->shade.WorldCorners()[1], canvas.canvas.WorldCorners()[1]);
	// The safe area belongs to the device and not to the fixture, so it is put back for the next
	// test.
	device::SetSafeArea({});
}

// Moving dust has the whole picture drawn anew in each frame.
TEST_F(Start_Scene, DustOfMemoriesMovesOnlyWhileItIsSeen)
{
	StartGame();
	const Node veil = Get<Mediator_Common_Canvas>(facade).recallMode;
	const auto dust = veil.GetAllDown<Particles>(true);
	ASSERT_EQ(dust.size(), 1);
	for (const bool isSeen : {false, true, false})
	{
		// No frame runs before the check, so the change of alpha itself has to start or stop the
		// particles.
		veil.SetAlpha(isSeen ? 1 : 0);
		EXPECT_EQ(dust[0].IsPlaying(), isSeen);
	}
}

TEST_F(Start_Scene, HearsATapAroundAWindow)
{
	const auto observer = Listen({BackArea::BackAreaPressed});
	Make(R"(Node { place: "fill"; Back_Area {} Image { sizeDelta: "200x200" } })");
	engine->Frame(0.1);
	const Vec2 middle = SceneRoot().Size() * 0.5;
	engine->Tap(middle);
	// The image reaches 100 units from the middle. The first tap lands on it and is not reported;
	// this one, 200 away, hits the area around it.
	engine->Tap(middle + Vec2{0, 200});
	EXPECT_THAT(heard, ElementsAre("BackAreaPressed"));
}

TEST_F(Start_Scene, GameStateTellsItsChanges)
{
	const auto observer = Listen({Proxy_Current_Game_State::GameStateChanged});
	StartGame();
	auto& state = Get<Proxy_Current_Game_State>(facade);
	// The start has already set this state, and setting it again tells nothing. Only the change to
	// "Chapter" is heard.
	state.SetState("Loading");
	state.SetState("Chapter");
	EXPECT_EQ(state.GetAnalyticsState(), "story");
	EXPECT_EQ(heard.size(), 1u);

	// An unknown state leaves the analytics name empty and reports a problem, but doesn't throw.
	state.SetState("Nowhere");
	EXPECT_EQ(state.GetAnalyticsState(), "");
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] Game state not determined"));
}
