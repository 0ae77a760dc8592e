/*
 * Runs the day's rewarded adverts. The saved count of watched adverts picks the stage, and the
 * stage sets the reward and the pause. A reward is given under an id made from the saved date of
 * the previous advert; counting the advert then changes that date, and with it the next id. So
 * giving must come before counting, and StartService() makes up for a count that was missed in
 * between. Instant adverts work the same way with a count and a date of their own. The panel keeps
 * no state: it asks the proxy anew at each update.
 */
#include "shop/ad_stages.h"

#include "broadcasts/broadcasts.h"
#include "core/config/ab_tests.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "core/time/time_texts.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"
#include "shop/premium_subscription.h"
#include "shop/rewarded_ads.h"
#include "shop/shop_places.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Ads_Show_Save_Data> adStages;
static const Component_Class<ShopAdsViewPanelV2> panel;

namespace
{
// Five adverts of 3 diamonds each: the first without a pause, the others 300 seconds after the one
// before.
const AdsConfig default_ads_config{{{3, 0}, {3, 300}, {3, 300}, {3, 300}, {3, 300}}};

const Shop_Cards card([](Facade&) -> std::vector<Shop_Card> {
	return {{.id = "ads", .place = Shop_Place::Free, .section = ShopItemType::FreeAd, .view = "Ads_Row"}};
});

const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	return Shop_Entry{.id = "aDGift",
		.picture = "shop/theatre",
		.title = "#shop_film",
		.open = [&facade] { OpenShop(facade, "shop", ShopItemType::FreeAd); },
		.priority = 7};
});

class Test_Ads_Config_Ab : public ABTest
{
public:
	struct Config
	{
		// Without stages, the test has nothing to say, and ReadBroadcasts() looks further.
		AdsConfig adsConfig;

		static void Fields(auto&& field, auto& config) { field("adsConfig", config.adsConfig); }
	};

	using ABTest::ABTest;
	const Config config = firebase.GetObjectFromRemoteConfig<Config>("balance_v4_ads");
};
}

Date VO_Ads_Show_Save_Data::GetLastViewUtcDateTime() const
{
	return Date::FromText(_lastDate, date_pattern::adverts).value_or(Date());
}

void VO_Ads_Show_Save_Data::AfterReading()
{
	// A text that isn't empty but gives the zero date couldn't be read. It is emptied in the same
	// step that logs it, so from here on it counts as no date.
	if (!_lastDate.empty() && GetLastViewUtcDateTime() == Date())
		Logger_Orvane::LogWarning("ERROR PARSING AD VIEW DATE: " + std::exchange(_lastDate, {}));
}

// The default config is set here so that CurrentStage() has a stage to return even before
// ReadBroadcasts(). The flag is set in any case; when there is no date to clear, it reaches the
// file with the next save.
Proxy_Ads_Show_Save_Data::Proxy_Ads_Show_Save_Data(Facade& facade)
	: Proxy_Storage_File(Name, facade, {.file = "adsshow", .folder = "ads_show"}), _adsConfig(default_ads_config)
{
	// Earlier versions took the date from the phone's clock.
	if (std::exchange(data.patchAdsResetTime, true) || data._lastDate.empty())
		return;
	data._lastDate.clear();
	EngineLog("[VO_Ads_Show_Save_Data] Patch: reset last date");
	Save();
}

// The config of an A/B test takes precedence over the general one.
void Proxy_Ads_Show_Save_Data::ReadBroadcasts()
{
	const auto& broadcasts = Get<Proxy_Broadcasts>(facade);
	_adsConfig = Get<Proxy_AB_Tests>(facade).Get<Test_Ads_Config_Ab>().config.adsConfig;
	// An empty list counts as no config: first the test, then the broadcast, then the default. The
	// list must not stay empty, because CurrentStage() takes the number of stages minus one as its
	// highest index.
	if (_adsConfig.stages.empty())
		_adsConfig = broadcasts.GetFirstPayload<AdsConfig>(Names_Broadcast::AdsConfig).value_or(AdsConfig());
	if (_adsConfig.stages.empty())
		_adsConfig = default_ads_config;
	_instantAdsOfferConfig =
		broadcasts.GetFirstPayload<VO_Instant_Ads_Offer_Config>(Names_Broadcast::InstantAdsOfferConfig)
			.value_or(VO_Instant_Ads_Offer_Config());
}

void Proxy_Ads_Show_Save_Data::StartService()
{
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	if (wallet.HasGift(RewardOfNextAd().id))
		CountAd();
	if (wallet.HasGift(RewardOfNextInstantAd().id))
		CountInstantAd();
	// A date in the future comes from a phone whose clock was ahead. It is corrected only now, because the ids of the
	// gifts above contain it.
	if (data.GetLastViewUtcDateTime() > Now())
	{
		// Left as it is, the date would lengthen the pause and the wait for midnight by as much as
		// the clock was ahead.
		data.UpdateLastViewUtcDate(Now());
		Save();
	}
}

Date Proxy_Ads_Show_Save_Data::Now() const
{
	return Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

const Config_Ads_Stage& Proxy_Ads_Show_Save_Data::CurrentStage() const
{
	// The count of watched adverts is also the index of the next one: after two, it is stages[2].
	// When all are watched, the last stage is used, so that the panel still has a reward to show.
	return _adsConfig.stages[std::size_t(std::clamp(GetWatchedCount(), 0, GetTotalAvailableAdsCount() - 1))];
}

bool Proxy_Ads_Show_Save_Data::CanWatchRightNow() const
{
	// The first advert of the day needs no waiting, even if its stage has a cooldown.
	return GetWatchedCount() == 0 || (GetRemaining() > 0 && GetRemainingTimeTillNextWatch() <= Time_Span());
}

Time_Span Proxy_Ads_Show_Save_Data::GetRemainingTimeTillNextWatch() const
{
	const Date last = data.GetLastViewUtcDateTime();
	// Zero or less means that the wait is over. With the default stages and the last advert at
	// 10:00, the result at 10:02 is 3 minutes after the second advert, but 13 hours and 58 minutes
	// after the fifth, which waits for midnight.
	return (GetRemaining() < 1 ? last.Midnight() + Days(1) : last + Seconds(CurrentStage().cooldown)) - Now();
}

void Proxy_Ads_Show_Save_Data::OnOneSecondHasPassed()
{
	// The zero date passes this test too, so a count whose date was cleared starts anew.
	if (GetWatchedCount() > 0 && Now() >= data.GetLastViewUtcDateTime().Midnight() + Days(1))
		ClearRemaining();
}

void Proxy_Ads_Show_Save_Data::ClearRemaining()
{
	// The date stays, because the id of the next gift is made from it.
	data.lastAdsShowCount = 0;
	SaveAndTell(OnAdsRemainingsReset);
}

Task<> Proxy_Ads_Show_Save_Data::WatchRewardedAd()
{
	// Fixed before the advert starts: a new day may begin while it plays, and the current stage
	// would then be another one.
	const int diamonds = GetCurrentAdsReward();
	if (!CanWatchRightNow() || !co_await WatchAdForReward("AdsWindow", facade))
		co_return;
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// Read before the gift changes it, because the reward is shown starting from the old balance.
	const int before = wallet.totalDiamonds();
	GiveItems(RewardOfNextAd(), {ItemOf(Currency::Diamonds, diamonds)}, facade);
	// Only after the gift. The other way round, a game killed in between would have counted the
	// advert without giving its reward.
	CountAd();
	co_await ShowReward(Currency::Diamonds, before, {}, facade);
}

Gift Proxy_Ads_Show_Save_Data::RewardOfNextAd() const
{
	return {.id = "ad_reward/" + data._lastDate, .source = "ad_reward", .reason = AddCurrencyObjectId::AdReward};
}

Gift Proxy_Ads_Show_Save_Data::RewardOfNextInstantAd() const
{
	return {.id = Format("instant_ads_offer/{0}", data.lastInstantAdsOfferDate.Ticks()),
		.source = "instant_ads_offer",
		.reason = AddCurrencyObjectId::InstantAdsOffer};
}

int Proxy_Ads_Show_Save_Data::ForPlayer(int diamonds) const
{
	return Get<Proxy_Premium_Subscription>(facade).CalculateReward(diamonds);
}

void Proxy_Ads_Show_Save_Data::CountAd()
{
	// Read once, so that midnight can't fall between the test and the date that is saved.
	const Date now = Now();
	// When an advert is counted only at the next start, the previous count may be from an earlier day.
	if (now.Midnight() > data.GetLastViewUtcDateTime().Midnight())
		data.lastAdsShowCount = 0;
	++data.lastAdsShowCount;
	data.UpdateLastViewUtcDate(now);
	SaveAndSynchronize();
}

int Proxy_Ads_Show_Save_Data::GetAvailableInstantAdsCount() const
{
	// May be negative, when a new config allows fewer adverts than were already shown today.
	return _instantAdsOfferConfig.availableCount - GetInstantAdsShownToday();
}

int Proxy_Ads_Show_Save_Data::GetInstantAdsShownToday() const
{
	// The stored count isn't cleared at midnight. It is just ignored from then on, until
	// CountInstantAd() overwrites it.
	const bool isNewDay = Get<Proxy_Time_Server>(facade).HasCome(data.lastInstantAdsOfferDate.Midnight() + Days(1));
	return isNewDay ? 0 : data.lastInstantAdsOfferShownCount;
}

void Proxy_Ads_Show_Save_Data::RewardInstantAd(int diamonds)
{
	GiveItems(RewardOfNextInstantAd(), {ItemOf(Currency::Diamonds, diamonds)}, facade);
	CountInstantAd();
}

void Proxy_Ads_Show_Save_Data::CountInstantAd()
{
	// The count must come before the date, which decides whether the old count is still valid.
	// With 2 from yesterday this gives 1; with the lines swapped it would give 3.
	data.lastInstantAdsOfferShownCount = GetInstantAdsShownToday() + 1;
	data.lastInstantAdsOfferDate = Now();
	SaveAndSynchronize();
}

void ShopAdsViewPanelV2::Parts(View_Parts& parts)
{
	parts.Optional("reward", reward);
	parts("viewCounter", viewCounter);
	parts("timer", timer);
	parts("watch", watch);
	parts("waiting", waiting);
	parts.Optional("subscriptionIcon", subscriptionIcon);
	parts.Call(
		"OnWatchAdsPressed", [] { Forget(Get<Proxy_Ads_Show_Save_Data>(Facade::GetInstance()).WatchRewardedAd()); });
}

void ShopAdsViewPanelV2::Update()
{
	const Facade& facade = Facade::GetInstance();
	// Until the proxy exists, the panel stays as it is.
	const auto* adverts = Find<Proxy_Ads_Show_Save_Data>(facade);
	if (!adverts)
		return;
	const auto& premium = Get<Proxy_Premium_Subscription>(facade);
	const bool canWatch = adverts->CanWatchRightNow();
	watch.SetActive(canWatch);
	waiting.SetActive(!canWatch);
	viewCounter.SetText(Format("{0}/{1}", adverts->GetWatchedCount(), adverts->GetTotalAvailableAdsCount()));
	if (reward)
		reward.SetText(Format("+{0}", adverts->GetCurrentAdsReward()));
	if (subscriptionIcon)
		subscriptionIcon.SetActive(premium.HasActiveSubscription());
	if (!canWatch)
		timer.SetText(ConvertToShortTimerText(adverts->GetRemainingTimeTillNextWatch()));
}
