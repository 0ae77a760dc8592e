#pragma once

#include "broadcasts/broadcast_reader.h"
#include "core/app/starting_service.h"
#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"
#include "platform/scene/ui.h"
#include "wallet/reward_items.h"

// The adverts of a day, each for some diamonds. Between them lie pauses, and after the last one the player waits for
// midnight.

struct Config_Ads_Stage
{
	// In diamonds, and in seconds after the advert before.
	int reward = 0;
	int cooldown = 0;

	static void Fields(auto&& field, auto& stage)
	{
		field("reward", stage.reward);
		field("cooldown", stage.cooldown);
	}
};

struct AdsConfig
{
	// One for each advert of the day.
	std::vector<Config_Ads_Stage> stages;

	static void Fields(auto&& field, auto& config) { field("stages", config.stages); }
};

// For who lacks a few diamonds: see instant_ads_offer.h.
struct VO_Instant_Ads_Offer_Config
{
	// A day.
	int availableCount = 2;
	int reward = 3;

	static void Fields(auto&& field, auto& config)
	{
		field("availableCount", config.availableCount);
		field("reward", config.reward);
	}
};

struct VO_Ads_Show_Save_Data
{
	// Today.
	int lastAdsShowCount = 0;
	// Of the last advert, by the server's clock.
	std::string _lastDate;
	int lastInstantAdsOfferShownCount = 0;
	Stored_Date lastInstantAdsOfferDate;
	bool patchAdsResetTime = false;

	// The beginning of time when there is none.
	Date GetLastViewUtcDateTime() const;
	void UpdateLastViewUtcDate(const Date& time) { _lastDate = time.ToText(date_pattern::adverts); }
	void AfterReading();

	static void Fields(auto&& field, auto& record)
	{
		field("lastAdsShowCount", record.lastAdsShowCount, in_snapshot);
		field("_lastDate", record._lastDate, in_snapshot);
		field("lastInstantAdsOfferShownCount", record.lastInstantAdsOfferShownCount, in_snapshot);
		// As a date in the cloud, as ticks in the file.
		field("lastInstantAdsOfferDate", static_cast<const Date&>(record.lastInstantAdsOfferDate), in_snapshot);
		field("_lastInstantAdsOfferDateTicks", record.lastInstantAdsOfferDate, stored_only);
		field("patchAdsResetTime", record.patchAdsResetTime, in_snapshot);
	}
};

class Proxy_Ads_Show_Save_Data : public Proxy_Storage_File<VO_Ads_Show_Save_Data>,
								 public Broadcast_Reader,
								 public Starting_Service,
								 public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Ads_Show_Save_Data";
	static constexpr Topic<> OnAdsRemainingsReset{"OnAdsRemainingsReset"};
	explicit Proxy_Ads_Show_Save_Data(Facade& facade);

	int GetTotalAvailableAdsCount() const { return int(_adsConfig.stages.size()); }
	int GetWatchedCount() const { return data.lastAdsShowCount; }
	// In diamonds, as the player gets them.
	int GetCurrentAdsReward() const { return ForPlayer(CurrentStage().reward); }
	bool CanWatchRightNow() const;
	Time_Span GetRemainingTimeTillNextWatch() const;
	// The next one of the day, and its reward.
	Task<> WatchRewardedAd();

	int GetAvailableInstantAdsCount() const;
	int GetInstantAdsOfferReward() const { return ForPlayer(_instantAdsOfferConfig.reward); }
	// He has watched one of those for who lacks a few diamonds, and was promised so many.
	void RewardInstantAd(int diamonds);

	void ReadBroadcasts() override;
	void StartService() override;
	// A new day.
	void OnOneSecondHasPassed() override;
	void ClearRemaining();

private:
	int GetRemaining() const { return GetTotalAvailableAdsCount() - GetWatchedCount(); }
	const Config_Ads_Stage& CurrentStage() const;
	Date Now() const;

	// Each advert is paid under the date of the one before, then counted. What a killed game has paid and not counted
	// is counted at the next start.
	Gift RewardOfNextAd() const;
	Gift RewardOfNextInstantAd() const;
	// Members get more.
	int ForPlayer(int diamonds) const;
	void CountAd();
	void CountInstantAd();

	AdsConfig _adsConfig;
	VO_Instant_Ads_Offer_Config _instantAdsOfferConfig;
};

// Shows how many of them the player has seen, and the next one: what it brings, or the time until then. Stands in the
// lobby, on the shelf and in the shop.
class ShopAdsViewPanelV2 : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

private:
	Text reward;
	Text viewCounter;
	Text timer;
	// While there is one to see, and while there is none.
	Node watch;
	Node waiting;
	// Members get more.
	Node subscriptionIcon;
};
