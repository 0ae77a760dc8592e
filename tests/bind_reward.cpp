/*
 * Checks that a reward is paid once even if the game dies while it is claimed, and that its
 * reminder comes back after growing delays. Each start goes through StartWith, which starts the
 * game, registers the proxies and returns the one under test.
 */
#include "wallet/bind_reward.h"

#include "broadcasts/broadcasts.h"
#include "wallet_test.h"

namespace
{
struct Bind_Reward : Wallet_Test
{
	// Makes the list of broadcasts public, so a test can fill it directly.
	struct Announced : Proxy_Broadcasts
	{
		using Proxy_Broadcasts::broadcasts;
		using Proxy_Broadcasts::Proxy_Broadcasts;
	};

	Proxy_Bind_Reward& StartWith(std::string payload)
	{
		StartGame();
		const auto announced = std::make_shared<Announced>(facade);
		if (!payload.empty())
			announced->broadcasts = {{.type = Names_Broadcast::BindReward,
				.id = "bind",
				.payload = std::move(payload),
				.startDate = "",
				.finishDate = "",
				.version = ""}};
		facade.RegisterProxy(announced);
		facade.RegisterProxy(std::make_shared<Proxy_Bind_Reward>(facade));
		return Get<Proxy_Bind_Reward>(facade);
	}
};
}

TEST_F(Bind_Reward, ComesOnceAlsoWhenTheGameIsKilledMeanwhile)
{
	StartWith("").OnBindRewardCanBeClaimed();
	// Kills the game after 0, 1, 2 and more saves, until a claim gets through. After each kill the
	// reward must still be there.
	for (int saves = 0; IsKilledAfter(saves, [this] { StartWith("").ClaimReward(); }); ++saves)
		EXPECT_TRUE(StartWith("").CanClaimReward());
	auto& reward = StartWith("");
	EXPECT_FALSE(reward.CanClaimReward());
	EXPECT_EQ(wallet().totalDiamonds(), 150);
	EXPECT_EQ(wallet().keys(), 4);
	// A new offer doesn't bring back a reward that was taken.
	reward.OnBindRewardCanBeClaimed();
	EXPECT_FALSE(reward.CanClaimReward());
}

TEST_F(Bind_Reward, RemindsMoreAndMoreRarely)
{
	// With an empty list of delays the built-in ones apply.
	auto& reward = StartWith(R"({"rewardKeys": 0, "chaptersBeforeFirstLaunch": 1, "repeatsDelayDays": []})");
	EXPECT_EQ(reward.GetKeys(), 0);
	EXPECT_FALSE(reward.CanShowRewardInfoWindow());
	Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
	EXPECT_TRUE(reward.CanShowRewardInfoWindow());

	Date now = Date::Of(2031, 3, 5);
	// The last delay repeats. From 5 March the window returns on 12 March, 26 March and 23 April,
	// and not a minute earlier.
	for (const int days : {7, 14, 28, 28})
	{
		reward.SetRewardInfoWindowSeen();
		now = now + Days(days);
		Get<Proxy_Time_Server>(facade).Start(now - Minutes(1));
		EXPECT_FALSE(reward.CanShowRewardInfoWindow()) << days;
		now = now + Minutes(1);
		Get<Proxy_Time_Server>(facade).Start(now);
		EXPECT_TRUE(reward.CanShowRewardInfoWindow()) << days;
	}
}
