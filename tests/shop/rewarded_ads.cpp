/*
 * Plays rewarded adverts on the phone page and checks the result, how far the game stands still
 * meanwhile, and what the player is told when there is none. The coroutines are started without
 * being waited for, so the tests let time pass and then read what these have written. The sandbox
 * decides whether an advert loads and whether somebody has to tap it away.
 */
#include "shop/rewarded_ads.h"

#include "core/runner_coroutine.h"
#include "game_test.h"
#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/app/phone_page.h"
#include "player/playthrough_profile.h"
#include "sound/game_sounds.h"
#include "ui/messages/message_panel.h"

namespace
{
// Each test plays from the lobby, where the adverts were loaded.
struct Rewarded_Ads_Test : Game_Test
{
	std::vector<VideoAdResult> results;

	Task<> WatchAd() { results.push_back(co_await Get<Mediator_Video_Ads>(facade).WatchRewardedAd("Test")); }
	void Tap(const Node& control) { engine->Tap(control.ToWorld({})); }
};
}

TEST_F(Rewarded_Ads_Test, AdvertIsWatchedOrLeftWhileTheGameStandsStill)
{
	StartGameAndGoToLobby();
	Advance(1);
	struct Case
	{
		double seconds;
		std::string_view button;
		VideoAdResult result;
	};
	// Closing after 2 seconds forfeits the reward; after 7 seconds closing earns it just as taking
	// does. That makes the two successful adverts counted after the loop.
	for (const Case& one : {Case{2, "close", VideoAdResult::SKIPPED}, Case{7, "take", VideoAdResult::REWARDED},
			 Case{7, "close", VideoAdResult::REWARDED}})
	{
		results.clear();
		Forget(WatchAd());
		Advance(0.1);
		const double gameTime = UnscaledTime();
		const Date now = DeviceUtcNow();
		EXPECT_FALSE(device::IsFocused());
		Advance(one.seconds);
		EXPECT_THAT(results, testing::IsEmpty());
		Tap(Seen(one.button, PhoneRoot()));
		Advance(0.1);
		EXPECT_THAT(results, testing::ElementsAre(one.result)) << one.seconds << one.button;
		EXPECT_TRUE(device::IsFocused());
		EXPECT_FALSE(scene.GetDown<Game_Sounds>()->lobbyMusic->isMuted);
		// The 0.1 seconds after the tap may count as game time, the advert's 2 or 7 may not. The
		// device's clock runs on through both.
		EXPECT_LT(UnscaledTime() - gameTime, 0.2);
		EXPECT_GT(DeviceUtcNow() - now, Seconds(one.seconds));
	}
	EXPECT_EQ(Get<Proxy_Player_Playthrough_Progress>(facade).data.adsWatchedSuccesfully, 2);

	ads::GetSandbox().isWatched = false;
	ads::GetSandbox().payment.adapter = "com.applovin.Adapter";
	Forget(WatchAd());
	Advance(0.1);
	EXPECT_EQ(results.back(), VideoAdResult::REWARDED) << "this one doesn't tell it";
}

TEST_F(Rewarded_Ads_Test, WithoutAnAdvertThePlayerIsToldAndOneComesLater)
{
	StartGame();
	// Set before the lobby is reached, because the adverts are loaded on the way there.
	ads::GetSandbox().loadError = "no fill";
	RunUntil([this] { return IsInLobby(); });
	Advance(1);
	// Starts as true, so that false below proves that the coroutine has answered.
	bool isEarned = true;
	const auto earn = [](bool& isEarned, Facade& facade) -> Task<> {
		isEarned = co_await WatchAdForReward("Test", facade);
	};
	Forget(earn(isEarned, facade));
	Advance(1);
	EXPECT_FALSE(isEarned);
	EXPECT_TRUE(
		Get<Proxy_Current_Closable_Window_Stack>(facade).ContainsWindow(Get<Mediator_Common_Message_Panel>(facade)));

	// The connection is back.
	ads::GetSandbox().loadError.clear();
	ads::GetSandbox().isWatched = true;
	// The failed advert isn't asked for again at once; after a little over five minutes one is
	// ready.
	Advance(5 * 60 + 5);
	Forget(earn(isEarned, facade));
	Advance(1);
	EXPECT_TRUE(isEarned);
}
