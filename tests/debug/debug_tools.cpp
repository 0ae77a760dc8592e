/*
 * Plays the game with the developer tools switched on. A start then stops at the launch screen
 * until isSelected is set, so tests call WaitForLaunchScreen, then GoOnToLobby, and OpenTools
 * after that. While the tools are open the time scale is 0, but Advance still runs frames, so taps
 * and folding go on. Restarts with EndGame show what is kept, and the last test checks the log
 * file of the tools on a bare engine.
 */
#include "debug/debug_tools.h"

#include "core/config/remote_config.h"
#include "core/debug_controls.h"
#include "core/time/time_server.h"
#include "debug/chapter_reader.h"
#include "debug/debug_window.h"
#include "debug/launch_parameters.h"
#include "debug/tools_log.h"
#include "game_test.h"
#include "platform/app/clock.h"
#include "start/controller_main.h"
#include "story/chapter/end_chapter.h"
#include "story/reader/story_block.h"
#include "ui/widgets/dropdown.h"
#include "ui/widgets/text_widgets.h"
#include "wallet/wallet.h"

using testing::ElementsAre, testing::HasSubstr, testing::IsEmpty, testing::SizeIs;

namespace
{
struct Debug_Tools : Game_Test
{
	// hasTools is shared by the whole program and has to be set before StartGame; the destructor
	// puts it and the time scale back for the tests that follow.
	Debug_Tools() { Controller_Main::hasTools = true; }
	~Debug_Tools() override
	{
		Controller_Main::hasTools = false;
		SetTimeScale(1);
	}

	// The option with this name for a parameter on the launch screen.
	Toggle Option(std::string_view parameter, std::string_view name) const
	{
		for (const auto& row : scene.GetAllDown<Toggle_Launch_Parameters_Screen_AB>())
			if (row->nameText.GetText() == parameter)
				for (const Node& option : row->options.Children())
					if (option.Find("caption").Get<Text>().GetText() == name)
						return Toggle(option);
		// A wrong name fails the test here with both names, and the caller gets an empty toggle.
		ADD_FAILURE() << parameter << " has no option " << name;
		return {};
	}
	void WaitForLaunchScreen()
	{
		StartGame();
		RunUntil([this] { return bool(scene.GetDown<Screen_Launch_Parameters>()); });
	}
	void GoOnToLobby()
	{
		scene.GetDown<Screen_Launch_Parameters>()->isSelected = true;
		RunUntil([this] { return IsInLobby(); });
		Advance(2);
	}
	void OpenTools()
	{
		engine->Tap(Seen("button", scene.GetDown<Panel_Debug_Button>()->GetNode()).ToWorld({52, 52}));
		Advance(1);
		EXPECT_EQ(TimeScale(), 0);
	}
	// Closes all other sections, so that this one is fully visible.
	Ref<Panel_Collapsable_Debug> Section(std::string_view title) const
	{
		Ref<Panel_Collapsable_Debug> found;
		// With true it also finds inactive sections, which an earlier call for another title has
		// left behind.
		for (const auto& section : scene.GetAllDown<Panel_Collapsable_Debug>(true))
		{
			const bool isIt = Part("title", section->GetNode()).Get<Text>().GetText() == title;
			section->GetNode().SetActive(isIt);
			if (isIt)
				found = section;
		}
		// Lets the layout follow the change before a caller measures or taps.
		engine->Frame(0.1);
		return found;
	}
	void Tap(std::string_view title, std::string_view text)
	{
		for (const Node& button : Part("buttons", Section(title)->GetNode()).Children())
			if (TextButton(button).caption.GetText() == text)
			{
				engine->Tap(button.ToWorld({}));
				return Advance(1);
			}
		ADD_FAILURE() << "there is no " << text;
	}
	Date Now() const { return Get<Proxy_Time_Server>(facade).GetUtcDateNow(); }
};
}

TEST_F(Debug_Tools, ChosenRemoteValuesCountFromTheStartAndAreKept)
{
	WaitForLaunchScreen();
	Option("Banner test", "Enabled").SetOn(true);
	Option("Conversion Packs", "Short").SetOn(true);
	Option("Cross promo", "5 min").SetOn(true);
	// Switched on and off again: the second start must not bring this choice back.
	Option("Cross promo", "5 min").SetOn(false);
	Advance(3);
	EXPECT_FALSE(Find<Mediator_Splash_Loading_Window>(facade)) << "it waits for the developer";
	EndGame();

	WaitForLaunchScreen();
	EXPECT_TRUE(Option("Banner test", "Enabled").IsOn());
	EXPECT_FALSE(Option("Cross promo", "5 min").IsOn());
	const auto& firebase = Get<Mediator_Firebase_Controller>(facade);
	// Asked while the launch screen is still open: the chosen values hold before the rest of the
	// start.
	EXPECT_EQ(firebase.GetBoolFromRemoteConfig("banner_enabled"), true);
	EXPECT_THAT(*firebase.GetValueFromRemoteConfig("conversion_packs_promo_config"), HasSubstr("0.1"));
	EXPECT_THAT(*firebase.GetValueFromRemoteConfig("halvetta_cross_promo"), HasSubstr("storeLink"));
	GoOnToLobby();
	EXPECT_FALSE(scene.GetDown<Screen_Launch_Parameters>(true));
}

TEST_F(Debug_Tools, MoveTheGamesClock)
{
	WaitForLaunchScreen();
	GoOnToLobby();
	const Date before = Now();
	OpenTools();
	for (int i = 0; i < 2; ++i)
		Tap("Time", "+1 day");
	Tap("Time", "−1 minute");
	Advance(2);
	EXPECT_EQ(TimeScale(), 0) << "the game stands still as long as the tools are open";
	// Two days less one minute are 2879 minutes; the tolerance of 1 covers the seconds in which
	// the clock runs.
	EXPECT_NEAR(TotalMinutes(Now() - before), 2 * 24 * 60 - 1, 1);

	const Node section = Section("Time")->GetNode();
	const float height = section.Size().y;
	const auto fold = [&] {
		engine->Tap(Part("title", section).ToWorld({}));
		Advance(1);
	};
	fold();
	EXPECT_LT(section.Size().y, height / 2);
	EXPECT_EQ(Part("content", section).Alpha(), 0);
	fold();
	EXPECT_NEAR(section.Size().y, height, 0.1);
	EXPECT_EQ(Part("content", section).Alpha(), 1);

	engine->Type("\x1b");
	Advance(2);
	EXPECT_EQ(TimeScale(), 1);
	// The same 2879 minutes, shown as one day and 23:59 hours.
	EXPECT_EQ(Seen("text", scene.Find("debugCanvas")).Get<Text>().GetText(), "+01d. 23:59");

	// A time offset is restored only if it was marked to be kept.
	EndGame();
	WaitForLaunchScreen();
	GoOnToLobby();
	EXPECT_EQ(Get<Proxy_Time_Server>(facade).debugTimeOffset, Time_Span());
}

// After each button there is no error, and the player is where he was or where the button leads.
TEST_F(Debug_Tools, EachButtonWorksInLobbyAndChapter)
{
	WaitForLaunchScreen();
	GoOnToLobby();
	const auto pressAll = [this] {
		// Skips the section Faults, whose Crash button logs an exception, and buttons that leave
		// the tools. The rest are pressed through their function, so it doesn't matter which
		// sections are visible.
		for (const auto& [title, controls] : Debug_Controls::All())
			for (const auto& control : controls.buttons)
				if (title != "Faults" && !control.leavesTools)
				{
					control.press(facade);
					Advance(0.1);
					// Taken after each press, so a problem is blamed on the button that caused it.
					EXPECT_THAT(TakeProblems(), IsEmpty()) << title << ": " << control.text;
				}
	};
	OpenTools();
	pressAll();
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// The wallet is empty after all these presses, so the 100 below can only come from the tap.
	EXPECT_EQ(wallet.totalDiamonds(), 0);
	EXPECT_EQ(wallet.token(), 0);
	Tap("Wallet", "+100 diamonds");
	EXPECT_EQ(wallet.totalDiamonds(), 100);
	Tap("Faults", "Crash");
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Test exception. Please ignore.")));
	// Takes back what the time buttons have added before the chapter begins.
	Tap("Time", "Reset");
	engine->Type("\x1b");
	Advance(1);

	GoToChapter(facade, "waltz1", 1);
	const auto isInChapter = [this] { return Get<Proxy_Current_Game_State>(facade).IsChapter() && !IsOnSplash(); };
	RunUntil(isInChapter);
	Advance(1);
	OpenTools();
	pressAll();
	const auto chapters = Section("Story")->GetNode().GetDown<Dropdown>();
	EXPECT_EQ(chapters->Options()[0], "Play a chapter of waltz1");
	// Entry 0 is the caption of the list, so index 2 is chapter 2.
	chapters->Select(2);
	Advance(1);
	RunUntil(isInChapter);
	EXPECT_EQ(Get<Proxy_Current_Chapter_Manifest>(facade).chapter->chapterNumber, 2);
	Advance(1);

	OpenTools();
	Tap("Story", "End the chapter");
	Advance(5);
	EXPECT_TRUE(facade.HasProxy(Proxy_Story_Ended::Name));
}

TEST_F(Debug_Tools, AStoryGoesOnByItself)
{
	WaitForLaunchScreen();
	GoOnToLobby();
	GoToChapter(facade, "waltz1", 1);
	RunUntil([this] { return Get<Proxy_Current_Game_State>(facade).IsChapter() && !IsOnSplash(); });
	Get<Mediator_Debug>(facade).autoContinue = true;
	Advance(20);
	// autoContinue also speeds the game up fivefold, and switching it off brings the scale back to
	// 1.
	EXPECT_EQ(TimeScale(), 5);
	EXPECT_EQ(GetStoryBlockedReasonOrNull(facade), "OpenFaceCloset") << "here the player has to choose";
	Get<Mediator_Debug>(facade).autoContinue = false;
	Advance(2);
	EXPECT_EQ(TimeScale(), 1);
}

TEST_F(Engine_Test, TheToolsKeepALogOfTheirOwn)
{
	Facade facade;
	facade.RegisterProxy(std::make_shared<Proxy_Remote_Log>(facade));
	EngineLog("a step");
	EngineError("boom");
	TakeProblems();
	const std::string log = ReadText(DataPath({"logs", "log.txt"}));
	EXPECT_TRUE(log.starts_with("===LOG_START_TIME "));
	EXPECT_THAT(log, HasSubstr(" - a step\nError - "));
	EXPECT_THAT(log, HasSubstr(" - boom - stackTrace "));

	Get<Proxy_Remote_Log>(facade).Copy();
	// Copying takes the file away, which is why the second call finds nothing and reports it.
	EXPECT_FALSE(FileExists(DataPath({"logs", "log.txt"})));
	Get<Proxy_Remote_Log>(facade).Copy();
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("nothing to copy")));
	facade.RemoveProxy(Proxy_Remote_Log::Name);

	// A file in the place of the log folder, so that nothing can be written there.
	std::filesystem::remove_all(DataPath({"logs"}));
	WriteText(DataPath({"logs"}), "");
	EXPECT_NO_THROW(Proxy_Remote_Log{facade});
	// One logged problem and no exception: a log that can't be written must not stop the game.
	EXPECT_THAT(TakeProblems(), SizeIs(1));
}
