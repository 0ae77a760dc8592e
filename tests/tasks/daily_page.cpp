/*
 * Plays the task page, the achievement notice, the moon and the welcome-back gift in a running
 * game, by tapping buttons and sending notifications, and then checks the wallet and the screen.
 * Saved files and back-end data have to be in place before the game starts. So Later_Days prepares
 * files alone, for tests that start the game themselves, and Daily_Page goes on to start it in its
 * constructor. Time moves through Advance, which a window needs after it was opened and before its
 * buttons are looked for.
 */
#include "tasks/daily_page.h"

#include "announced.h"
#include "game_test.h"
#include "platform/services/ads.h"
#include "player/playthrough_profile.h"
#include "story/choices/choices.h"
#include "tasks/achievement_windows.h"
#include "tasks/seven_visits.h"
#include "tasks/welcome_back.h"
#include "wallet/key_restoration.h"
#include "wallet/wallet.h"

namespace
{
struct Later_Days : Game_Test
{
	Later_Days()
	{
		// His first days are over.
		WriteText(DataPath({"plthr"}),
			R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1", "viewedPromoWindows":["book-pass-1"],
				"_frisetNoviceTaskDay":true})");
		WriteText(DataPath({"daily_reward", "dreward"}), "{}");
		ads::GetSandbox().isWatched = true;
	}
	void OpenPage()
	{
		Get<Mediator_Navigation_Bar>(facade).GetWindow().OnTaskTabClicked();
		Advance(1);
	}
	// A failed ASSERT returns from this helper, not from the test, whose next lines still run.
	void Tap(const char* button, double seconds = 5)
	{
		ASSERT_TRUE(Seen(button)) << button;
		engine->Tap(Seen(button).ToWorld({}));
		Advance(seconds);
	}
	void Choose(const char* id)
	{
		InkChoiceVO choice;
		choice.id = id;
		choice.priceTier = 2;
		facade.SendNotification(Command_Select_Choice_And_Continue::OnChoiceChosen, choice);
	}
	Proxy_Player_Monetary_Data& wallet() { return Get<Proxy_Player_Monetary_Data>(facade); }
};

struct Daily_Page : Later_Days
{
	Daily_Page()
	{
		StartGameAndGoToLobby();
		Advance(2);
	}
};
}

TEST_F(Later_Days, HaveNothingToDoUntilItIsAnnounced)
{
	backEnd.Write("data/broadcasts.json", "[]");
	StartGameAndGoToLobby();
	Advance(2);
	OpenPage();
	EXPECT_TRUE(Seen("EmptyPanel"));
	EXPECT_FALSE(Seen("SignPanel"));
	// The page is already open, so it has to replace its empty panel without being opened again.
	Announce(facade, Names_Broadcast::DailyTask, R"({"DailyTasks": [{"rewards": [{"type": 7, "amount": 10}]}]})");
	EXPECT_FALSE(Seen("EmptyPanel")) << "the list came late";
}

TEST_F(Daily_Page, StampsTheCardAndPays)
{
	OpenPage();
	Tap("normalClaimButton");
	EXPECT_EQ(wallet().token(), 10);
	EXPECT_TRUE(Seen("claimedHintPanel"));
	// Before the third day a tap on the present just explains it. The same tap pays at the end of
	// this test.
	Tap("cumulativeSigninRewardItem", 1);
	EXPECT_TRUE(Seen("tipsObj")) << "what comes after three days";
	// The first row is the present for opening the game.
	Tap("claimButton", 1);
	Tap("adButton");
	// 10 for the stamp and 20 for the present taken with the ad.
	EXPECT_EQ(wallet().token(), 30);
	EXPECT_TRUE(Seen("countdown", Seen("tasks")));
	EXPECT_FALSE(Seen("claimButton"));
	Choose("kiss");
	Advance(1);
	Tap("claimButton");
	EXPECT_EQ(wallet().token(), 35);
	Advance(24 * 60 * 60);
	EXPECT_TRUE(Seen("normalClaimButton")) << "the next day";
	// Pretends two stamps, so that the next one is the third.
	Get<Proxy_Player_Playthrough_Progress>(facade).data.cumulativeSigninDayNumber = 2;
	Tap("normalClaimButton");
	const int keys = wallet().keys();
	Tap("cumulativeSigninRewardItem", 1);
	EXPECT_EQ(wallet().keys(), keys + 2) << "the present of the third day";
}

TEST_F(Daily_Page, ANoticeTellsOfAchievementsAndPays)
{
	const int diamonds = wallet().totalDiamonds();
	Choose("kiss");
	Choose("stay");
	Advance(0.5);
	// Both choices are made, but after half a second the popup still shows the state after the
	// first.
	EXPECT_EQ(Text(Part("progressText", Seen("UIAchievementPopup"))).GetText(), "1/2");
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
	// Nobody taps here: the five diamonds arrive while the notice runs its course.
	Advance(30);
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 5);
	EXPECT_FALSE(Seen("UIAchievementPopup"));

	for (const char* deed : {"KeysPurchased", "DiamondsPurchased"})
		facade.SendNotification(deed);
	OpenWindow<Mediator_UI_Achievements_Window>(facade);
	Advance(1);
	Tap("claimButton");
	// Two deeds were done, but one tap pays for one of them.
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 5 + 6);
	facade.SendNotification(BackArea::BackAreaPressed);
	Advance(1);
	EXPECT_FALSE(Seen("UIAchievements"));
}

TEST_F(Daily_Page, TheMoonGrowsWithEachVisit)
{
	OpenWindow<Mediator_Daily_Reward_Window>(facade);
	Advance(1);
	const int diamonds = wallet().totalDiamonds();
	Tap("claimButton");
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 3);
	OpenWindow<Mediator_Daily_Reward_Window>(facade);
	Advance(1);
	EXPECT_FALSE(Seen("claimButton"));
	// The window stays open all day, and the button has to return in it.
	Advance(24 * 60 * 60 + 2);
	EXPECT_TRUE(Seen("claimButton"));
}

TEST_F(Daily_Page, WhoeverHasReadHisFirstBookIsExpectedBack)
{
	auto& schedule = Get<Proxy_Welcome_Back_Gift>(facade).data.scheduledTiersDateTicks;
	schedule.clear();
	ShowLobby(Proxy_Lobby_Source::Source::Book);
	// A copy, while schedule refers to the live data. Dates reckoned anew five hours later would
	// differ from it.
	const auto expected = schedule;
	EXPECT_FALSE(expected.empty());
	Advance(5 * 60 * 60);
	ShowLobby(Proxy_Lobby_Source::Source::Book);
	EXPECT_EQ(schedule, expected) << "another chapter is no visit";
}

TEST_F(Daily_Page, TheKeysOfTheGiftForComingBackAddToThoseThatReturnedMeanwhile)
{
	wallet().Remove(Currency::Keys);
	auto& restoration = Get<Proxy_Keys_Restoration>(facade);
	restoration.data.startedRestoringTime = DeviceUtcNow() - Days(2);
	restoration.Save();
	auto& gift = Get<Proxy_Welcome_Back_Gift>(facade);
	gift.data.scheduledTiersDateTicks = {DeviceUtcNow() - Hours(1)};
	// Saved before the game ends, because the next start reads the gift and the restoration from
	// the files.
	gift.Save();
	EndGame();
	StartGameAndGoToLobby();
	// Two keys came back with time and two are the gift's. Neither replaces the other.
	EXPECT_EQ(wallet().keys(), 2 + 2);
}
