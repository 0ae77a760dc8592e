/*
 * Starts the whole game against a test back end and follows it from the splash screen to the
 * lobby, or to the message that holds it up. Faults are set before the start, because loading
 * begins with it. The tests then run frames until a window or the lobby appears, answer by
 * tapping, and look at what was reported. Several of them end the game or start it again on the
 * same facade and data folder, so whatever an earlier run leaves behind counts too.
 */
#include "start/startup.h"

#include "accounts/game_session.h"
#include "assets/localization.h"
#include "core/app/app_lifecycle.h"
#include "core/app/splash_progress.h"
#include "core/made_at_start.h"
#include "core/notification_wait.h"
#include "core/time/main_loop.h"
#include "core/time/session_duration.h"
#include "core/time/time_markers.h"
#include "core/time/time_server.h"
#include "game_test.h"
#include "lobby/loading/cache_maintenance.h"
#include "lobby/loading/loading_errors.h"
#include "lobby/loading/lobby_loading.h"
#include "net/config_server.h"
#include "platform/data/storage.h"
#include "platform/scene/view.h"
#include "platform/services/remote_config.h"
#include "platform/services/store.h"
#include "player/playthrough_profile.h"
#include "reports/launch.h"
#include "start/controller_main.h"
#include "start/services.h"
#include "start/start_order.h"
#include "story/reader/chapter_controller.h"
#include "ui/messages/custom_message.h"
#include "ui/messages/message_panel.h"
#include "ui/messages/update_windows.h"
#include "ui/window/window_stack.h"

#include <fstream>

using testing::Contains, testing::ElementsAre, testing::HasSubstr, testing::IsEmpty;

namespace
{
struct Startup : Game_Test
{
	std::vector<std::string> heard;

	Observer_Notification Listen(std::vector<std::string> names)
	{
		return {facade, std::move(names),
			[this](const Notification& notification) { heard.emplace_back(notification.name); }};
	}
	// Gives null both before the mediator is registered and while its window is hidden, so it can
	// be asked at every moment of the start.
	Window_Custom_Message* Message() const
	{
		const auto* mediator = Find<Mediator_Custom_Message_Window>(facade);
		return mediator && mediator->Window->GetNode().IsActive() ? mediator->Window.Get() : nullptr;
	}
	std::string NextMessage()
	{
		// Waits for the text as well as the window: after an answer the window may still be open,
		// but with its text cleared.
		RunUntil([this] { return Message() && !Message()->messageText.GetText().empty(); });
		return Message()->messageText.GetText();
	}
	// Passing true finds the panel even while it is hidden; the check below passes false and so
	// finds it only when it is shown.
	Panel_Common_Message& MessagePanel() const { return *scene.GetDown<Panel_Common_Message>(true); }
	bool IsMessagePanelOpen() const { return bool(scene.GetDown<Panel_Common_Message>(false)); }
	void Press(const Node& button)
	{
		Advance(1);
		// Taps through the engine at the button's place instead of calling its handler, as a
		// finger would.
		engine->Tap(button.ToWorld({}));
	}
	// Clears the text, because the same window may show the next message at once.
	void Answer(const Node& button)
	{
		Press(button);
		Message()->messageText.SetText("");
	}
};

}

TEST_F(Startup, KnowsEachNameOfItsOrder)
{
	// The order lists hold class names as plain text, which the compiler can't check. A count of 0
	// means a misspelt or unregistered name, a count of 2 a class registered twice.
	const std::vector<std::string> classes = Start_Objects::ClassNames();
	for (const auto* names : {&start_order::scene, &start_order::settings, &start_order::services,
			 &start_order::commands, &start_order::players_data, &start_order::models, &start_order::until_startup,
			 &start_order::after_startup, &each_second, &chapter_commands})
		for (const std::string_view name : *names)
			EXPECT_EQ(std::ranges::count(classes, name), 1) << name << " is no class that is made at the start";
}

TEST_F(Startup, GoesFromTheSplashScreenToTheLobby)
{
	// Has to listen before the start, or the first notifications would be missed.
	const auto observer = Listen({SendLaunchEvents, Command_Initialize_Services::InitializeServices,
		Command_Initialize_And_Load_Lobby::InitializeAndLoadLobby, Command_Initialize_Services::OnServicesInitialized,
		Mediator_Splash_Loading_Window::HideSplashEvent, Command_Ticker::OneSecondHasPassed});
	StartGame();
	EXPECT_TRUE(IsOnSplash());
	RunUntil([this] { return IsInLobby(); });
	// Just over a second, enough for one tick but not for two.
	Advance(1.1);
	EXPECT_THAT(heard, ElementsAre("SendLaunchEvents", "InitializeServices", "OnServicesInitialized",
						   "InitializeAndLoadLobby", "HideSplashEvent", "OneSecondHasPassed"));
	auto& progress = Get<Proxy_Current_Splash_Loading_Progress>(facade);
	// The reset forgets that the store had answered, and the silent store won't answer again. The
	// flag can then come only from what the game still knows.
	progress.Reset();
	store::GetSandbox().isSilent = true;
	facade.SendNotification(Command_Initialize_Services::InitializeServices);
	EXPECT_TRUE(progress.progress().isStoreDataLoaded) << "a restart doesn't wait for a store that has answered";
}

TEST_F(Startup, EndsWithItsSceneWhereverItIs)
{
	// Ends the game at different depths of loading, from one frame to a full second. Work still
	// under way must not touch the scene that is gone, and the start at the end shows that nothing
	// left over gets in its way.
	for (const int frames : {1, 3, 8, 20, 60})
	{
		StartGame();
		for (int i = 0; i < frames; ++i)
			engine->Frame(1 / 60.);
		EndGame();
	}
	StartGameAndGoToLobby();
}

TEST_F(Startup, StartsAnewWithoutMakingAnythingTwice)
{
	StartGameAndGoToLobby();
	// Counts hidden windows too, so one made a second time would show even if it never opened.
	const auto countWindows = [this] { return scene.GetAllDown<UIWindow>(true).size(); };
	const auto windows = countWindows();
	// Some of these names are there because they must not be heard: services and ticker are set up
	// at the first start and stay through a restart.
	const auto observer = Listen({"MigrateToServerTime", Command_Initialize_Services::OnServicesInitialized,
		Command_Ticker::InitializeCoroutineTicker, "ShowSplashEvent", "UnloadLobby", "ClearBundlesCache", "Startup"});
	const auto startAnew = [&](std::string_view notification, Notification_Body body = {}) {
		// Waits until no transfer is open, so that nothing from the previous start is still on its
		// way.
		RunUntil([] { return http::CountOpenTransfers() == 0; });
		Advance(0.2);
		facade.SendNotification(notification, std::move(body));
		EXPECT_TRUE(IsOnSplash());
		RunUntil([this] { return IsInLobby(); });
		EXPECT_EQ(countWindows(), windows) << notification;
		return std::exchange(heard, {});
	};
	// The body tells whether there is new content. With false the downloaded bundles stay; with
	// true the cache is cleared after the lobby is unloaded and before the new start.
	EXPECT_THAT(startAnew(App::ReloadLobby, false), ElementsAre("ShowSplashEvent", "UnloadLobby", "Startup"));
	const auto withNewContent = ElementsAre("ShowSplashEvent", "UnloadLobby", "ClearBundlesCache", "Startup");
	EXPECT_THAT(startAnew(App::ReloadLobby, true), withNewContent);
	EXPECT_THAT(
		startAnew(Command_Clear_Bundles_Cache_And_Reload_Lobby::ClearBundlesCacheAndReloadLobby), withNewContent);
	startAnew(Proxy_Localization::LocalizationLanguageChangedEvent, "fr");
	// The French text shows that the restart has loaded the texts of the new language.
	EXPECT_EQ(ToLocalized("#restart"), "Réessayer");
}

TEST_F(Startup, StartsAnewThoughAWindowFailsToClose)
{
	struct Broken_Window : Mediator_UI_Window
	{
		using Mediator_UI_Window::Mediator_UI_Window;
		// Throws while the lobby is being closed. The restart has to go on past it, empty the
		// window stack and report the failure.
		void Close(std::function<void()>) override { throw std::runtime_error(mediatorName + " is stuck"); }
	};
	StartGameAndGoToLobby();
	// The lobby removes the second window before it closes the open ones.
	for (const char* name : {"Mediator_Other_Window", "Mediator_UI_Welcome_Back_Gift_Window"})
	{
		const auto window = std::make_shared<Broken_Window>(name, facade);
		facade.RegisterMediator(window);
		Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*window);
	}
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([this] { return IsInLobby(); });
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Mediator_Other_Window is stuck")));
}

TEST_F(Startup, WithoutABackEndThePlayerTriesAgain)
{
	const std::string download = DataPath({"bundles", "waltz", "1"});
	// Stands for a book downloaded earlier. Trying the connection again must not cost the player
	// this file, which is checked at the end.
	WriteText(download, "a book");
	backEnd.Stop();
	StartGame();
	// Each failed try leads back to the same message, however often it is repeated.
	for (int attempt = 0; attempt < 3; ++attempt)
	{
		EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
		EXPECT_FALSE(Message()->negativeButton.IsActive()) << "there is no lobby to go to";
		Answer(Message()->positiveButtonText);
	}
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));

	backEnd.Start();
	// The address is asked for again, as a back end that was stopped may come back at another one.
	Defines::UseBackEnd(backEnd.Address());
	Answer(Message()->positiveButtonText);
	RunUntil([this] { return IsInLobby(); });
	EXPECT_TRUE(FileExists(download));
	Advance(1);
	EXPECT_EQ(Message(), nullptr);
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("Error initializing: ")));
}

TEST_F(Startup, ContentThatCantBeHadIsMissedOnlyOnce)
{
	const std::string cache = DataPath({"bundles"});
	const auto fail = [this](const std::string& path, const std::string& fault) {
		// Puts the fault under the full path of the content. The first obstacle below becomes
		// {"/content/bundles/android/2/bundlesHashMap": {"status": 404}}.
		backEnd.SetFaults("{\"/content/bundles/android/2/" + path + "\": " + fault + "}");
	};
	// Three ways to fail: a file that is missing on the server, one that breaks off while it is
	// sent, and a device where the cache folder can't be made because a file has its name.
	const std::vector<std::function<void()>> obstacles = {
		[&] { fail("bundlesHashMap", R"({"status": 404})"); },
		[&] { fail("localization/", R"({"cutAfter": 500})"); },
		[&] { WriteText(cache, "in the place of the folder"); },
	};
	for (const auto& block : obstacles)
	{
		block();
		StartGame();
		EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
		EXPECT_THAT(TakeProblems(), Contains(HasSubstr("Cannot initialized localization")));
		// Waits for open requests before the game ends.
		RunUntil([] { return NakamaSessionApi::Instance()->IsAuthenticated() && http::CountOpenTransfers() == 0; });
		EndGame();

		backEnd.SetFaults("{}");
		// Also removes the plain file that the third obstacle puts in the folder's place.
		DeleteFolder(cache);
		StartGameAndGoToLobby();
		EndGame();
		// The start in between has filled the cache. Left there, it could supply what the next
		// obstacle is meant to withhold.
		DeleteFolder(cache);
	}
}

TEST_F(Startup, WithoutTheTextsThePlayerTriesAgain)
{
	backEnd.SetFaults(R"({"/content/bundles/android/2/localization/": {"status": 404}})");
	StartGame();
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("Cannot initialized localization")));
	backEnd.SetFaults("{}");
	// The message stays open for an hour. A server time that was kept from the first try and stood
	// still would be some 3600 s behind, far more than the 600 s allowed below.
	Advance(60 * 60);
	Answer(Message()->positiveButtonText);
	RunUntil([this] { return IsInLobby(); });
	EXPECT_NEAR(TotalSeconds(Get<Proxy_Time_Server>(facade).GetUtcDateNow() - DeviceUtcNow()), 0, 60 * 10)
		<< "the server's time has gone on as well";
}

TEST_F(Startup, WithoutTheBookListThePlayerTriesAgain)
{
	backEnd.SetFaults(R"({"/content/bundles/android/2/lobby_book_lists/": {"status": 404}})");
	StartGame();
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
	const std::string download = DataPath({"bundles", "waltz", "1"});
	WriteText(download, "a book");
	// The server can be reached, so the fault may be on the device.
	Answer(Message()->positiveButtonText);
	EXPECT_THAT(NextMessage(), HasSubstr("download the stories afresh"));
	// Declining the fresh download leads back to the first message and leaves the files alone. The
	// offer comes again after the next failed try.
	Answer(Message()->negativeButton);
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
	Answer(Message()->positiveButtonText);
	EXPECT_THAT(NextMessage(), HasSubstr("download the stories afresh"));
	EXPECT_TRUE(FileExists(download));
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("Error loading lobby: ")));
	backEnd.SetFaults("{}");
	// Accepts the offer this time, and only now is the downloaded book deleted.
	Answer(Message()->positiveButtonText);
	RunUntil([this] { return IsInLobby(); });
	EXPECT_FALSE(FileExists(download));
}

TEST_F(Startup, OffersAnotherTryWhenAModelFails)
{
	// Throws out of the notification into the code that sent it, so the fault comes up in the
	// middle of the start as if a model had caused it.
	const Observer_Notification broken(
		facade, {Proxy_Time_Markers::TimeMarkerStartEvent}, [](auto&) { throw std::runtime_error("a broken model"); });
	StartGame();
	EXPECT_THAT(NextMessage(), HasSubstr("could not start"));
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("a broken model")));
	Press(Message()->positiveButtonText);
	RunUntil([this] { return IsInLobby(); });
	EXPECT_FALSE(scene);
	// The new try has made another scene and the fixture's node is empty. It is pointed at the new
	// one, so that the fixture again holds the scene that is running.
	scene = SceneRoot().GetDown<Controller_Main>()->GetNode();
}

TEST_F(Startup, TicksEvenWhenAServiceFails)
{
	int ticks = 0;
	// Fails at the very notification that tells that the services are ready; the ticker must not
	// depend on all its listeners coming through.
	const Observer_Notification broken(facade, {Command_Initialize_Services::OnServicesInitialized},
		[](auto&) { throw std::runtime_error("a broken service"); });
	const Observer_Notification clock(facade, {Command_Ticker::OneSecondHasPassed}, [&](auto&) { ++ticks; });
	StartGameAndGoToLobby();
	Advance(2.2);
	// The ticks fall on whole seconds, so 2.2 s hold two of them. None may have been sent before
	// the lobby was reached.
	EXPECT_EQ(ticks, 2);
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("a broken service")));
}

TEST_F(Startup, MayStartAgainBeforeItHasEnded)
{
	StartGame();
	const auto observer = Listen({Command_Initialize_Services::OnServicesInitialized});
	Advance(0.05);
	// Asks for a second and a third start while the first is still loading. The services must
	// nevertheless report only once that they are ready.
	facade.SendNotification(App::Startup);
	Advance(0.05);
	facade.SendNotification(App::Startup);
	RunUntil([this] { return IsInLobby(); });
	// Gives the overtaken loading processes time to finish, so that one which disturbs the lobby
	// late would be noticed.
	Advance(2);
	EXPECT_TRUE(IsInLobby());
	EXPECT_EQ(heard.size(), 1u);
	// The loading processes share the progress bar, and only the first one knows the lobby's source.
	EXPECT_THAT(TakeProblems(), testing::Each(testing::AnyOf(HasSubstr("already tracked"), HasSubstr("max progress"),
									HasSubstr("lobby source"))));
}

TEST_F(Startup, SaysThatTheDeviceIsFull)
{
	StartGameAndGoToLobby();
	const std::string folder = DataFolder();
	// This folder never has free space.
	SetDataFolder("/proc");
	facade.SendNotification(Command_On_Error_Loading_Lobby::OnErrorLoadingLobby, nullptr);
	// The real folder is back before the message is awaited, so the free space must be looked at
	// within the call above.
	SetDataFolder(folder);
	EXPECT_THAT(NextMessage(), HasSubstr("device is full"));
	// The null body brings no details, which leaves the two places after the name empty.
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] OnErrorLoadingLobby, , "));
}

TEST_F(Startup, GivesUpAFrozenBackEnd)
{
	// Freezes commands and content together, then the game's own connection, then commands alone.
	// The requests are accepted but get no answer, so only a time limit in the game can end the
	// wait.
	for (const char* frozen : {R"({"/command/": {"freezeAfter": 0}, "/content/": {"freezeAfter": 0}})",
			 R"({"/game/": {"freezeAfter": 0}})", R"({"/command/": {"freezeAfter": 0}})"})
	{
		SCOPED_TRACE(frozen);
		backEnd.SetFaults(frozen);
		StartGame();
		double seconds = 0;
		// Either a message or the lobby will do, as long as the wait ends. The bound of 200 s, or
		// 4000 frames, keeps a start that hangs from holding up the tests for good.
		for (; !Message() && !IsInLobby() && seconds < 200; seconds += 0.05)
		{
			engine->Frame(0.05);
			// Gives the other threads time, so that their work doesn't take many frames.
			std::this_thread::sleep_for(std::chrono::milliseconds(5));
		}
		EXPECT_LT(seconds, 20);
		EXPECT_THAT(TakeProblems(), testing::Not(IsEmpty()));
		EndGame();
	}
}

TEST_F(Startup, ShowsWhatTheServerHasToSay)
{
	const auto startWith = [this](const Message_Config_Server_User& message) {
		// Takes the real configuration and changes only the message in it, so that the rest of the
		// start finds what it needs.
		Data_Config_Server config = Await(std::make_shared<Proxy_Config_Server_Data>(facade)->GetServerData());
		config.messageToClient = message;
		StartGame();
		engine->Frame(1 / 60.);
		// The proxy exists only once the game has started, so the prepared data is put in after
		// the first frame and before the start gets to read it.
		Get<Proxy_Config_Server_Data>(facade).data = config;
		RunUntil([this] { return IsMessagePanelOpen(); });
	};
	// The second message carries an argument after its key: "accounts.json" has to appear inside
	// the localized sentence.
	for (const auto& [message, text] :
		{std::pair("#loading", "Loading"), {"#server_file_damaged accounts.json", "its file accounts.json"}})
	{
		startWith({"trouble", message});
		Advance(1);
		EXPECT_TRUE(IsOnSplash());
		EXPECT_THAT(MessagePanel().title.GetText(), HasSubstr(text));
		// A message of the type "trouble" only holds the start up: once it is closed, loading goes
		// on to the lobby.
		Press(MessagePanel().closeButton);
		RunUntil([this] { return IsInLobby(); });
		EndGame();
	}

	// A key without a text falls back to the general message instead of showing the key. The type
	// "error" has no close button, so the start ends here.
	startWith({"error", "#no_such_text"});
	EXPECT_EQ(MessagePanel().title.GetText(), ToLocalized("#server_connection_issues_message"));
	EXPECT_FALSE(MessagePanel().closeButton.IsActive());
	Advance(5);
	EXPECT_TRUE(IsOnSplash());
	EndGame();

	// The first answers are lost.
	backEnd.Write("data/version.json", R"({"messageToClient": {"type": "error", "message": "Closed today"}})");
	// The first two requests get a 503 and the third one the answer, so the message can appear
	// only if the game asks again.
	backEnd.SetFaults(R"({"/command/version": {"status": 503, "times": 2}})");
	StartGame();
	RunUntil([this] { return IsMessagePanelOpen(); });
	EXPECT_EQ(MessagePanel().title.GetText(), "Closed today");
	Advance(1);
	EXPECT_FALSE(Get<Proxy_Current_Game_State>(facade).IsLobby()) << "nothing loads behind the message";
	TakeProblems();
}

TEST_F(Startup, DemandsANewerVersion)
{
	// The lowest version allowed is set far above the game's own, which makes the update
	// compulsory.
	backEnd.Write("data/version.json",
		R"({"specVersion": 2, "optionData": {"VersionAosMin": "99.0", "UrlAos": "https://example.com/update"}})");
	StartGame();
	const auto findWindow = [this] { return scene.GetDown<Window_UI_Force_Update>(false); };
	RunUntil([&] { return bool(findWindow()); });
	Press(findWindow()->GetNode().GetDown<Button>(false));
	EXPECT_EQ(device::OpenedAddress(), "https://example.com/update");
	// Opening the address doesn't let the player in: after ten more seconds the window is still
	// there.
	Advance(10);
	EXPECT_FALSE(IsInLobby());
	EXPECT_TRUE(findWindow());
}

TEST_F(Startup, NeedsNoRemoteSettings)
{
	// A failure of the service's own error type is only reported, and the start goes on without
	// the settings.
	remote_config::GetSandbox().failure = std::make_exception_ptr(remote_config::Error(14, "no such service"));
	StartGameAndGoToLobby();
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("Error code: 14\nMessage: no such service")));
	EndGame();

	// An unexpected exception leads to a message too.
	remote_config::GetSandbox().failure = std::make_exception_ptr(std::runtime_error("a fault"));
	StartGame();
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("OnErrorLoadingLobby, , std::runtime_error: a fault")));
}

TEST_F(Startup, GoesOnWhateverTheFilesHold)
{
	// The first run is there to write the files that are then spoilt; it has to end before they
	// are overwritten.
	StartGameAndGoToLobby();
	EndGame();
	int files = 0;
	for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
		if (entry.is_regular_file())
		{
			// Replaces the whole content with something that can't be parsed, whatever the file
			// held before.
			std::ofstream(entry.path(), std::ios::trunc) << "\x01{broken";
			++files;
		}
	// Guards the test itself: with hardly any files spoilt, the second start would prove nothing.
	EXPECT_GT(files, 3);
	StartGameAndGoToLobby();
	// The damage must be reported even though the player gets to the lobby.
	EXPECT_THAT(TakeProblems(), testing::Not(IsEmpty()));
}

TEST_F(Startup, FollowsThePlayerOutAndBack)
{
	StartGameAndGoToLobby();
	Advance(5);
	// Losing the focus is the moment at which the five seconds played have to show up in the
	// session's duration.
	engine->SetFocus(false);
	EXPECT_GT(Get<Proxy_Session_Duration>(facade).data._sessionDurationTicks, 0);

	facade.SendNotification(Command_Update_Game::UpdateGame, "");
	const std::string store = device::OpenedAddress();
	facade.SendNotification(Command_Update_Game::UpdateGame, "https://example.com/update");
	EXPECT_EQ(device::OpenedAddress(), "https://example.com/update");
}
