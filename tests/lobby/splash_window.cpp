/*
 * Runs the loading screen without the rest of the game and checks its bar, tips, cover and the
 * notifications it sends. The fixture builds a bare view and registers its mediator; tests then
 * send notifications, step frames and read the result from the view. Heard hands over the recorded
 * names and empties the list, so a check covers what was sent since the one before.
 */
#include "lobby/loading/splash_window.h"

#include "assets/loading_progress.h"
#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/app/splash_progress.h"
#include "core/notification_wait.h"
#include "engine_test.h"
#include "story/chapter/neighbours.h"
#include "ui/window/window_loader.h"

using testing::ElementsAre;

namespace
{
struct Splash_Window : Engine_Test
{
	Facade& facade = Facade::GetInstance();
	// The notifications that the screens send.
	std::vector<std::string> heard;
	// Declared after heard, which its callback fills, and therefore destroyed before it.
	const Observer_Notification listener{facade,
		{"ShowLockedSequence", "ResetLockStatus", Mediator_Common_Loading_Window::LoadscreenShown,
			Mediator_Common_Loading_Window::LoadscreenHidden, "Softstart_step_complete",
			Command_On_Splash_Loading_Progress_Changed::OnLobbyLoadingCompleted},
		[this](const Notification& notification) { heard.emplace_back(notification.name); }};
	// Holds no texts until a test refreshes it with a language. Until then tip and percentage stay
	// empty.
	Proxy_Resources_Localization* localization = nullptr;
	Node view;

	Splash_Window()
	{
		Proxies proxies(facade);
		facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
		RegisterLocalization(proxies, device::Language::English);
		localization = Find<Proxy_Resources_Localization>(facade);
		// The view's structure, without its look.
		view = Make(R"(Node {
			active: false
			classes: ["Window_Splash_Loading"]
			Node { objectName: "splashCover"; classes: ["SplashLoadingCoverConfig"]; property string picture: "effects/glow" }
			Node {
				objectName: "splashCover"
				classes: ["SplashLoadingCoverConfig"]
				property string picture: "splash/quillmere"
				property string bookId: "waltz1"
			}
			Image { objectName: "bgImg"; Node { objectName: "shading"; active: false } }
			Loading_Progress { objectName: "progress" }
		})");
		// The view has two covers, one for waltz1 and one without a book, so that a test can tell
		// the right cover from just any cover.
		facade.RegisterMediator(view.Get<UIWindow>()->GetMediator(facade));
	}
	// The facade is shared by the whole process, so what was registered here has to go before the
	// next test. This body runs before the members are destroyed, while view and listener still
	// exist.
	~Splash_Window() override { facade.Clear(); }

	std::string Percentage() const { return Text(view.Find("progress/textLoading")).GetText(); }
	std::string Tip() const { return Text(view.Find("progress/textTip")).GetText(); }
	float Bar() const { return Slider(view.Find("progress/bar")).Value(); }
	std::vector<std::string> Heard() { return std::exchange(heard, {}); }
	void SendProgress(float progress)
	{
		facade.SendNotification(Proxy_Loading_Progress_Tracker::ChangeLoadingProgress, progress);
	}
};
}

TEST_F(Splash_Window, CreepsForwardOneHundredthAFrame)
{
	localization->RefreshLocalization("en");
	// Progress sent before the splash is shown must not count: it begins at 0%.
	SendProgress(1);
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowInitialSplashEvent);
	EXPECT_EQ(Percentage(), "0%");

	SendProgress(0.5f);
	// Fifty frames of a sixtieth are about 0.83 seconds, and the bar is still short of its target.
	// The long frame after them must end exactly on 0.5, not beyond it.
	for (int i = 0; i < 50; ++i)
		engine->Frame(1 / 60.);
	EXPECT_LT(Bar(), 0.5f);
	engine->Frame(1);
	EXPECT_EQ(Bar(), 0.5f);
	// A lower target doesn't pull the bar back.
	SendProgress(0.3f);
	engine->Frame(1);
	EXPECT_EQ(Percentage(), "50%");

	const auto showAtOnce = [&](float progress) {
		facade.SendNotification(Proxy_Loading_Progress_Tracker::ChangeLoadingProgressImmediately, progress);
		return Percentage();
	};
	// 12.5 and 37.5 percent are exact halves in binary too. They become 12 and 38, so a half goes
	// to the even number. Unlike ordinary progress, this way may also lead backwards, here from
	// 50%.
	EXPECT_EQ(showAtOnce(0.125f), "12%");
	EXPECT_EQ(showAtOnce(0.375f), "38%");

	// This splash shows no percentage, yet its bar still moves.
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent, "");
	EXPECT_EQ(Percentage(), "");
	SendProgress(0.5f);
	engine->Frame(1);
	EXPECT_GT(Bar(), 0);
}

TEST_F(Splash_Window, ShowsTipsAsSoonAsThereAreTexts)
{
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowInitialSplashEvent);
	Advance(10);
	EXPECT_EQ(Tip(), "");
	EXPECT_EQ(Percentage(), "");

	localization->RefreshLocalization("en");
	engine->Frame(0.1);
	std::set<std::string> tips = {Tip()};
	EXPECT_NE(*tips.begin(), "");
	// Covers 150 seconds. The set drops repeats, so at least three different tips must have
	// appeared.
	for (int i = 0; i < 30; ++i)
	{
		Advance(5);
		tips.insert(Tip());
	}
	EXPECT_GT(tips.size(), 2);

	// A new language replaces the tip at once, without waiting for the next change of tips.
	localization->RefreshLocalization("fr");
	EXPECT_THAT(Tip(), testing::AnyOfArray(localization->GetLocalizedTips()));
	facade.SendNotification(Mediator_Splash_Loading_Window::HideSplashEvent);
	Advance(10);
	EXPECT_EQ(Tip(), "");
}

TEST_F(Splash_Window, TellsWhenItCoversTheGame)
{
	localization->RefreshLocalization("en");
	const std::string shown = Mediator_Common_Loading_Window::LoadscreenShown;
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowInitialSplashEvent);
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent);
	// The lock is sent with the first show only, while the notification that the screen is shown
	// comes with both. One hide is enough to undo them.
	EXPECT_THAT(Heard(), ElementsAre("ShowLockedSequence", shown, shown));
	facade.SendNotification(Mediator_Splash_Loading_Window::HideSplashEvent);
	EXPECT_THAT(Heard(), ElementsAre("ResetLockStatus", Mediator_Common_Loading_Window::LoadscreenHidden));
}

TEST_F(Splash_Window, AnyCoverWillDoForTheFirstBroadcast)
{
	facade.SendNotification(Proxy_Broadcasts::Broadcast_Data_Changed);
	EXPECT_TRUE(Image(view.Find("bgImg")).GetPicture());
	// The second broadcast must not report the step again.
	facade.SendNotification(Proxy_Broadcasts::Broadcast_Data_Changed);
	EXPECT_THAT(Heard(), ElementsAre("Softstart_step_complete"));
}

TEST_F(Splash_Window, ChoosesTheCoverOnce)
{
	const auto& window = view.Get<Window_Splash_Loading>();
	const Image background(view.Find("bgImg"));
	EXPECT_TRUE(window->ApplyInitialCover("waltz1"));
	EXPECT_EQ(background.GetPicture().Name(), "splash/quillmere");
	// Emptied by hand so that a second choice would be noticed: the broadcast has to leave the
	// picture empty and report nothing.
	background.SetPicture({});
	facade.SendNotification(Proxy_Broadcasts::Broadcast_Data_Changed);
	EXPECT_FALSE(background.GetPicture());
	EXPECT_THAT(Heard(), ElementsAre());

	// Later the splash shows the book that was opened last, also when its cover came after the chapter had begun.
	const Picture cover = LoadPicture("splash/quillmere");
	const auto book = std::make_shared<VO_Lobby_Book_Data>();
	facade.SendNotification(Way_To_Lobby::ChapterBegins, book);
	book->covers = std::make_shared<BookCovers>();
	book->covers->loading = cover;
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent);
	EXPECT_EQ(background.GetPicture(), cover);
	EXPECT_TRUE(view.Find("bgImg/shading").IsActive());
	// Without covers the last picture stays, but the shading is switched off.
	book->covers.reset();
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent);
	EXPECT_EQ(background.GetPicture(), cover);
	EXPECT_FALSE(view.Find("bgImg/shading").IsActive());
}

TEST_F(Splash_Window, GivesWayWhenAllIsLoaded)
{
	facade.RegisterProxy(std::make_shared<Proxy_Current_Splash_Loading_Progress>(facade));
	facade.RegisterCommand(std::make_shared<Command_On_Splash_Loading_Progress_Changed>(facade));
	auto& progress = Get<Proxy_Current_Splash_Loading_Progress>(facade);
	const std::string completed = Command_On_Splash_Loading_Progress_Changed::OnLobbyLoadingCompleted;

	// A pending book already fulfils one of the three conditions. With the store data loaded, only
	// the lobby books are missing, so nothing is sent yet.
	progress.SetPendingBook("waltz1");
	progress.SetStoreDataLoaded(true);
	EXPECT_EQ(progress.progress().ToString(),
		"Store: initialized\nLobby books: NOT INITIALIZED\nGot Singular Deeplink: True\n");
	EXPECT_THAT(Heard(), ElementsAre());
	progress.SetLobbyBookArtsLoaded(true);
	// Setting it again announces completion again, so whoever listens must expect to hear it more
	// than once.
	progress.SetLobbyBookArtsLoaded(true);
	EXPECT_THAT(Heard(), ElementsAre(completed, completed));
	EXPECT_EQ(progress.GetPendingBook(), "waltz1");
	progress.Reset();
	EXPECT_EQ(progress.GetPendingBook(), "");
	EXPECT_THAT(Heard(), ElementsAre());
}
