/*
 * Runs the engine as a whole: what components hear when the app loses focus, pauses or quits, what
 * an error in a component does, and how the picture and the window behave. Small components note
 * their calls or quit after some frames. Tests that need other settings replace the fixture's
 * engine, and destroy the old one before they build the new one.
 */
#include "engine_test.h"

#include "platform/app/async.h"
#include "platform/app/device.h"
#include "platform/app/phone_page.h"
#include "platform/data/storage.h"
#include "platform/scene/ui.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
class Listener : public Component
{
public:
	void FocusChanged(bool focused) override { heard += focused ? "focus " : "blur "; }
	void PauseChanged(bool paused) override { heard += paused ? "pause " : "resume "; }
	void Quitting() override { heard += "quit "; }
	std::string heard;
};

class Troublemaker : public Component
{
public:
	void Update() override { throw std::runtime_error("no ink"); }
	void LateUpdate() override { ++lateUpdates; }
	int lateUpdates = 0;
};

// Ends the game at its tenth update. When asked to go back, it removes its own node, as a page
// that closes would.
class Early_Leaver : public Component
{
public:
	void Update() override
	{
		if (++frames == 10)
			device::Quit();
	}
	void BackPressed() override { GetNode().Destroy(); }
	int frames = 0;
};
}

TEST_F(Engine_Test, ComponentsHearOfTheAppEvenWhenHidden)
{
	const Node node = NewNode("hidden", SceneRoot());
	node.SetActive(false);
	const auto listener = node.Add<Listener>();
	engine->SetFocus(false);
	engine->SetFocus(false);
	EXPECT_FALSE(device::IsFocused());
	engine->SetPaused(true);
	engine->SetPaused(false);
	engine->SetFocus(true);
	device::Quit();
	device::Quit();
	// The repeated SetFocus and Quit add nothing. Quitting takes the focus away first, hence the
	// second \"blur\".
	EXPECT_EQ(listener->heard, "blur pause resume focus blur quit ");
}

TEST_F(Engine_Test, APausedGameLosesNothing)
{
	preferences::SetInt("chapter", 3);
	// Pausing itself writes the preferences, with no frame in between, since a phone may end a
	// paused game.
	engine->SetPaused(true);
	EXPECT_THAT(ReadText(DataPath({"preferences"})), HasSubstr("chapter"));
}

TEST_F(Engine_Test, AnErrorInAHookEndsThere)
{
	const auto troublemaker = NewNode("trouble", SceneRoot()).Add<Troublemaker>();
	const auto listener = NewNode("listener", SceneRoot()).Add<Listener>();
	engine->Frame(0.1);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("no ink")));
	// The error ends that one Update; the same component still gets its LateUpdate in the same
	// frame.
	EXPECT_EQ(troublemaker->lateUpdates, 1);
	EXPECT_TRUE(listener);
}

TEST_F(Engine_Test, APictureShowsTheFrame)
{
	const auto picture = [this](const char* name) {
		engine->SavePicture(folder / name);
		return std::filesystem::file_size(folder / name);
	};
	const auto black = picture("black.png");
	Make(
		R"(Node { place: "fill"; Rectangle { width: 500; height: 500; gradient: Gradient { GradientStop { position: 0; color: "red" } GradientStop { position: 1; color: "blue" } } } })");
	// A picture of one colour packs into fewer bytes than one with a gradient, so the size shows
	// that something was drawn.
	EXPECT_GT(picture("red.png"), black);
	EXPECT_THROW(picture("no such folder/a.png"), std::runtime_error);
}

TEST_F(Engine_Test, TheGameGoesOnWhileThePictureStandsStill)
{
	engine.reset();
	engine = std::make_unique<Engine>(Engine::Settings{.window = true, .dataFolder = folder});
	const auto player = NewNode("player", SceneRoot()).Add<Early_Leaver>();
	// Tasks given to FinishBeforeEnd are completed.
	const auto saving = Frames(30);
	FinishBeforeEnd(saving);
	engine->Run();
	EXPECT_GE(player->frames, 10);
	EXPECT_TRUE(saving.IsDone());
}

TEST_F(Engine_Test, APageOfThePhoneClosesWithTheGame)
{
	engine.reset();
	engine = std::make_unique<Engine>(Engine::Settings{.window = true, .dataFolder = folder});
	// The same component now sits among the phone's own pages, and Run must still come to its end.
	NewNode("page", PhoneRoot()).Add<Early_Leaver>();
	const auto saving = Frames(3);
	FinishBeforeEnd(saving);
	engine->Run();
	EXPECT_TRUE(saving.IsDone());
}

TEST_F(Engine_Test, AWideWindowShowsTheGameAsATabletDoes)
{
	engine.reset();
	engine = std::make_unique<Engine>(Engine::Settings{.size = {1600, 900}, .dataFolder = folder});
	EXPECT_EQ(device::ScreenSize(), (Vec2{676, 900}));
	// 676 of 900 pixels are about three quarters. At 1920 units of height that makes 1442 of
	// width, hence the tolerance of 3.
	EXPECT_NEAR(SceneRoot().Size().x, 1440, 3);
	EXPECT_EQ(SceneRoot().Size().y, 1920);

	const Slider slider(Make("Slider { place: 'left'; sizeDelta: '400x100' }"));
	// The slider begins at the left edge and is 400 wide, so 300 is three quarters of it.
	engine->Tap({300, 960});
	EXPECT_NEAR(slider.Value(), 0.75, 0.01);
	// This touch lands in the bar to the left of the game. If it counted, the slider would go to
	// 0.
	engine->Tap({-100, 960});
	EXPECT_NEAR(slider.Value(), 0.75, 0.01) << "beside the game";
}
