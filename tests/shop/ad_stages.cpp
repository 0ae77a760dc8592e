/*
 * Checks how adverts watched for diamonds are counted, spaced and paid, across midnight, restarts,
 * kills and changed settings. Ad_Stages starts the game with adverts that count as watched, and
 * Watch runs one to its end. The count is kept in the adverts' own save file but the payment in
 * the wallet, so some tests end the game, change the file and start again to see that the two
 * agree. The last test covers the separate offer for a player who lacks a few diamonds.
 */
#include "shop/ad_stages.h"

#include "accounts/game_state.h"
#include "announced.h"
#include "core/time/time_server.h"
#include "game_test.h"
#include "offers/starter_packs.h"
#include "platform/services/ads.h"
#include "platform/services/remote_config.h"
#include "shop/instant_ads_offer.h"
#include "shop/shortage.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

namespace
{
struct Ad_Stages : Game_Test
{
	Proxy_Ads_Show_Save_Data& adverts() { return Get<Proxy_Ads_Show_Save_Data>(facade); }
	int Diamonds() { return Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(); }
	void Start()
	{
		StartGameAndGoToLobby();
		ads::GetSandbox().isWatched = true;
		Advance(1);
	}
	void Watch()
	{
		// The result isn't awaited; ten seconds of game time are enough for the advert and its
		// payment.
		Forget(adverts().WatchRewardedAd());
		Advance(10);
	}
};
}

TEST_F(Ad_Stages, FiveAdvertsADayPayWithPausesBetween)
{
	Start();
	// Watching all adverts takes half an hour, which must be within one day.
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	if (const Time_Span left = now.Midnight() + Days(1) - now; left < Hours(1))
		Advance(TotalSeconds(left) + 1);
	const int before = Diamonds();
	for (int watched = 1; watched <= 5; ++watched)
	{
		EXPECT_TRUE(adverts().CanWatchRightNow()) << watched;
		Watch();
		// Pressed again too early.
		Watch();
		EXPECT_EQ(adverts().GetWatchedCount(), watched);
		EXPECT_EQ(Diamonds(), before + 3 * watched);
		// Both calls of Watch took ten seconds, so a round lasts 10 + 10 + 280 = 300 seconds,
		// after which the next advert must be available.
		Advance(280);
	}
	EXPECT_FALSE(adverts().CanWatchRightNow());
	// The adverts are available again after midnight, but not after a restart.
	EndGame();
	Start();
	EXPECT_EQ(adverts().GetWatchedCount(), 5);
	Advance(TotalSeconds(adverts().GetRemainingTimeTillNextWatch()) + 2);
	EXPECT_EQ(adverts().GetWatchedCount(), 0);
	EXPECT_TRUE(adverts().CanWatchRightNow());
}

TEST_F(Ad_Stages, OneThatWasPaidCountsAlsoWhenTheGameWasKilled)
{
	Start();
	Watch();
	const std::string before = ReadText(DataPath({"ads_show", "adsshow"}));
	const int diamonds = Diamonds();
	Advance(300);
	Watch();
	EndGame();
	// The file now knows of one advert while the wallet was paid for two. Starting must raise the
	// count to 2 without paying again: diamonds was read after the first advert, so + 3 is the
	// second one's payment.
	WriteText(DataPath({"ads_show", "adsshow"}), before);
	Start();
	EXPECT_EQ(adverts().GetWatchedCount(), 2);
	EXPECT_FALSE(adverts().CanWatchRightNow());
	EXPECT_EQ(Diamonds(), diamonds + 3);

	// When yesterday's last advert is counted only now, it takes the place of just one of today's.
	auto& yesterday = adverts().data;
	yesterday.lastAdsShowCount = 4;
	yesterday.UpdateLastViewUtcDate(Get<Proxy_Time_Server>(facade).GetUtcDateNow() - Days(1));
	// The gift's key contains _lastDate, so the date has to be moved to yesterday first.
	AddGiftOnce(Get<Proxy_Player_Monetary_Data>(facade).data.giftsOnce, "ad_reward/" + yesterday._lastDate);
	adverts().StartService();
	EXPECT_EQ(adverts().GetWatchedCount(), 1);
}

TEST_F(Ad_Stages, AnAccountThatIsTakenOverHasWatchedAsMany)
{
	Start();
	Watch();
	// Carries the record through the form in which a save is taken over: its marked fields go into
	// state, and from there into an empty record. A field that isn't marked would be lost here.
	Proxy_Game_State::State state;
	Converter_Save_State_Data::AddMarkedFields(state, json::Any_Record(adverts().data));
	EndGame();
	VO_Ads_Show_Save_Data taken;
	Converter_Save_State_Data::Fill(json::Any_Record(taken), state);
	WriteText(DataPath({"ads_show", "adsshow"}), json::WriteRecord(taken));
	Start();
	EXPECT_EQ(adverts().GetWatchedCount(), 1);
	EXPECT_FALSE(adverts().CanWatchRightNow());
}

TEST_F(Ad_Stages, TheMakersSayHowManyThereAre)
{
	Start();
	Announce(
		facade, Names_Broadcast::AdsConfig, R"({"stages":[{"reward":7,"cooldown":0},{"reward":8,"cooldown":60}]})");
	Announce(facade, Names_Broadcast::InstantAdsOfferConfig, R"({"availableCount":1,"reward":9})");
	EXPECT_EQ(adverts().GetTotalAvailableAdsCount(), 2);
	EXPECT_EQ(adverts().GetCurrentAdsReward(), 7);
	EXPECT_EQ(adverts().GetInstantAdsOfferReward(), 9);
	// The player had already seen more adverts than there now are.
	adverts().data.lastAdsShowCount = 5;
	// A count beyond the list takes the reward of the last stage, so 5 watched of 2 gives 8.
	EXPECT_EQ(adverts().GetCurrentAdsReward(), 8);
	EXPECT_FALSE(adverts().CanWatchRightNow());
	// An empty list counts as no setting, and the usual five stages are back.
	Announce(facade, Names_Broadcast::AdsConfig, R"({"stages":[]})");
	EXPECT_EQ(adverts().GetTotalAvailableAdsCount(), 5);

	// The setting of an A/B test takes precedence.
	EndGame();
	remote_config::GetSandbox().remoteValues["balance_v4_ads"] =
		R"({"adsConfig":{"stages":[{"reward":1,"cooldown":0}]}})";
	Start();
	EXPECT_EQ(adverts().GetTotalAvailableAdsCount(), 1);
}

TEST_F(Ad_Stages, WhoLacksAFewDiamondsMayWatchTwiceADay)
{
	Start();
	// Otherwise the starter pack would be offered first.
	Get<Proxy_Starter_Pack>(facade).data.status = Starter_Pack::Status::Finished;
	// Reports a lack of diamonds and returns the offer window, or null if none opened.
	const auto findOffer = [this](int lack) {
		facade.SendNotification(
			VO_Not_Enough_Resource::NotEnoughResource, VO_Not_Enough_Resource{ResourceType::Diamonds, lack, true, {}});
		Advance(1);
		return SceneRoot().GetDown<Window_UI_Instant_Ads_Offer>();
	};
	const int before = Diamonds();
	for (const int left : {1, 0})
	{
		engine->Tap(Seen("playButton", findOffer(3)->GetNode()).ToWorld({}));
		Advance(10);
		EXPECT_EQ(adverts().GetAvailableInstantAdsCount(), left);
		EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).ContainsWindow(
			Get<Mediator_UI_Instant_Ads_Offer>(facade)));
	}
	EXPECT_EQ(Diamonds(), before + 6);
	EXPECT_FALSE(findOffer(3));
	Advance(24 * 60 * 60);
	EXPECT_EQ(adverts().GetAvailableInstantAdsCount(), 2);
	EXPECT_FALSE(findOffer(4)) << "an advert brings only three";
	// The last offer now lies in the future. Taken at its word, that date could hold back further
	// offers for a year.
	adverts().data.lastInstantAdsOfferDate += Days(365);
	EXPECT_EQ(adverts().GetAvailableInstantAdsCount(), 2) << "after a clock that was a year ahead";
}
