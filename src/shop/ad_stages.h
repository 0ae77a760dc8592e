#pragma once

#include "broadcasts/broadcast_reader.h"
#include "core/app/starting_service.h"
#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"
#include "platform/scene/ui.h"
#include "wallet/reward_items.h"

// A day's adverts, each worth some diamonds, with pauses in between. After the last one, the player waits until
// midnight.

struct Config_Ads_Stage
{
	// The reward is in diamonds, the cooldown in seconds after the previous advert.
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

// For a player who lacks a few diamonds: see instant_ads_offer.h.
struct VO_Instant_Ads_Offer_Config
{
	// Per day.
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
	// How many adverts the player has watched today.
	int lastAdsShowCount = 0;
	// When the last advert was watched, by the server's clock.
	std::string _lastDate;
	int lastInstantAdsOfferShownCount = 0;
	Stored_Date lastInstantAdsOfferDate;
	bool patchAdsResetTime = false;

	// The zero date when there is none.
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
	// In diamonds, including the bonus for members.
	int GetCurrentAdsReward() const { return ForPlayer(CurrentStage().reward); }
	bool CanWatchRightNow() const;
	Time_Span GetRemainingTimeTillNextWatch() const;
	// Shows the next advert of the day and gives its reward.
	Task<> WatchRewardedAd();

	int GetAvailableInstantAdsCount() const;
	int GetInstantAdsOfferReward() const { return ForPlayer(_instantAdsOfferConfig.reward); }
	// Gives the promised diamonds for an instant advert: see instant_ads_offer.h.
	void RewardInstantAd(int diamonds);

	void ReadBroadcasts() override;
	void StartService() override;
	// Starts counting anew when a new day begins.
	void OnOneSecondHasPassed() override;
	void ClearRemaining();

private:
	int GetRemaining() const { return GetTotalAvailableAdsCount() - GetWatchedCount(); }
	int GetInstantAdsShownToday() const;
	const Config_Ads_Stage& CurrentStage() const;
	Date Now() const;

	// The id of a reward contains the date of the previous advert. If the game is killed after a reward was given and
	// before the advert was counted, the next start recognizes the reward by its id and counts the advert.
	Gift RewardOfNextAd() const;
	Gift RewardOfNextInstantAd() const;
	// Members get more.
	int ForPlayer(int diamonds) const;
	void CountAd();
	void CountInstantAd();

	AdsConfig _adsConfig;
	VO_Instant_Ads_Offer_Config _instantAdsOfferConfig;
};

// Shows how many of today's adverts the player has watched, and the reward of the next one or the time until then. Used
// in the lobby, on the player's book shelf and in the shop.
class ShopAdsViewPanelV2 : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

private:
	Text reward;
	Text viewCounter;
	Text timer;
	// The first is shown while the player can watch an advert, the second while he has to wait for one.
	Node watch;
	Node waiting;
	// Shown to members, who get more.
	Node subscriptionIcon;
};
