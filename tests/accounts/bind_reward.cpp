/*
 * Checks a reward of diamonds and keys that can be claimed a single time, and the window that
 * reminds the player of it. The claim is tried with the game killed at different saves, the
 * reminders with a clock the test sets. The reward's numbers travel as a JSON broadcast sent
 * before the proxy is registered, so the proxy has to pick up an earlier announcement.
 */
#include "accounts/bind_reward.h"

#include "accounts/binders.h"
#include "accounts/save_metadata.h"
#include "accounts/sign_in_reward_window.h"
#include "announced.h"
#include "core/notification_wait.h"
#include "game_test.h"
#include "wallet_test.h"
#include "window_test.h"

namespace
{
Proxy_Bind_Reward& AnnounceReward(Facade& facade, const char* payload)
{
	Announce(facade, Names_Broadcast::BindReward, payload);
	facade.RegisterProxy(std::make_shared<Proxy_Bind_Reward>(facade));
	return Get<Proxy_Bind_Reward>(facade);
}

struct Bind_Reward : Wallet_Test
{
	Proxy_Bind_Reward& Start()
	{
		StartGame();
		return AnnounceReward(facade, R"({"rewardKeys": 3})");
	}
};

struct Sign_In_Reward : Window_Test
{
	Sign_In_Reward()
	{
		facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Game_State_Metadata>(facade));
		facade.RegisterProxy(std::make_shared<Binders>(facade));
	}
};
}

TEST_F(Bind_Reward, ComesOnceAlsoWhenTheGameIsKilledMeanwhile)
{
	Start().OnBindRewardCanBeClaimed();
	// The claim is cut off after 0 saves, then 1, and so on until it runs to its end. After a cut,
	// the next start must still offer the reward.
	for (int saves = 0; IsKilledAfter(saves, [this] { Start().ClaimReward(); }); ++saves)
		EXPECT_TRUE(Start().CanClaimReward());
	auto& reward = Start();
	EXPECT_FALSE(reward.CanClaimReward());
	EXPECT_EQ(wallet().totalDiamonds(), 150);
	// The three announced keys are paid once: 2 + 3 = 5, where a second payment would give 8.
	EXPECT_EQ(wallet().keys(), 5);
	reward.OnBindRewardCanBeClaimed();
	EXPECT_FALSE(reward.CanClaimReward());
}

TEST_F(Sign_In_Reward, RemindsMoreAndMoreRarely)
{
	auto& reward = AnnounceReward(facade, R"({"chaptersBeforeFirstLaunch": 1, "repeatsDelayDays": []})");
	EXPECT_FALSE(reward.CanShowRewardInfoWindow());
	Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
	EXPECT_TRUE(reward.CanShowRewardInfoWindow());

	// Has to equal the time at which the fixture's clock stands, because the first showing happens
	// before the loop sets the clock.
	Date now = Date::Of(2031, 3, 5);
	for (const int days : {7, 14, 28, 28})
	{
		reward.ShowRewardInfoWindow();
		// The wait counts from the latest showing and must be exceeded: after 5 March the window
		// stays away at 12 March 00:00:00 and may return at 00:00:01.
		now = now + Days(days);
		Get<Proxy_Time_Server>(facade).Start(now);
		EXPECT_FALSE(reward.CanShowRewardInfoWindow()) << days;
		now = now + Seconds(1);
		Get<Proxy_Time_Server>(facade).Start(now);
		EXPECT_TRUE(reward.CanShowRewardInfoWindow()) << days;
	}
	reward.data.bindRewardIsClaimed = true;
	EXPECT_FALSE(reward.CanShowRewardInfoWindow()) << "he would get nothing";
}

TEST_F(Sign_In_Reward, LeadsToTheAccounts)
{
	auto& reward = AnnounceReward(facade, R"({"rewardDiamonds": 70, "rewardKeys": 4})");
	reward.ShowRewardInfoWindow();
	Advance(1);
	EXPECT_EQ(Text(Seen("diamondsText")).GetText(), "70");
	EXPECT_EQ(Text(Seen("keysText")).GetText(), "4");
	EXPECT_FALSE(Seen("cancelButton")) << "the first time";
	Tap(Seen("closeButton"));
	EXPECT_FALSE(stack->HasSomeWindow());

	reward.ShowRewardInfoWindow();
	Advance(1);
	EXPECT_TRUE(Seen("cancelButton"));
	// Starts as true so that the test also fails if the notification never comes.
	bool wasOpen = true;
	const Observer_Notification panel(facade, {"OpenSaveProgressPanel"},
		[&](const Notification&) { wasOpen = stack->HasSomeWindow() || Seen("diamondsText"); });
	Tap(Seen("confirmButton"));
	EXPECT_FALSE(wasOpen);
}

TEST_F(Game_Test, TheLobbyRemindsOfTheReward)
{
	WriteText(
		DataPath({"plthr"}), R"({"isFirstLaunch":false, "totalChaptersPlayed":3, "dailyFreeKeyId":"free-key-1"})");
	StartGame();
	RunUntil([this] { return IsInLobby(); });
	Advance(1);
	const auto window = scene.GetDown<Window_UI_Sign_In_Reward>();
	ASSERT_TRUE(window);
	EXPECT_EQ(window->diamondsText.GetText(), "50");
}
