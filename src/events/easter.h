#pragma once

#include "offers/quick_time_ads.h"
#include "offers/timed_activity.h"
#include "shop/purchase_records.h"

struct Config_Easter
{
	struct Rewards_Checkpoint
	{
		std::vector<VO_Purchase_Item> rewards;

		static void Fields(auto&& field, auto& checkpoint) { field("rewards", checkpoint.rewards); }
	};

	// Numbers of eggs. Each one that is reached brings the reward with the same index below; the last one ends the
	// hunt.
	std::vector<int> checkpoints;
	std::vector<Rewards_Checkpoint> checkpointRewards;
	// How likely it is, from 0 to 1, that an egg starts an advert, which brings an additional reward.
	float adProbability = 0;
	// In seconds: how long an egg stays, and how long the next one takes to come.
	float visibleSeconds = 0;
	int minFrequency = 0;
	int maxFrequency = 0;
	int qteAdDiamondsAmount = 0;
	int qteAdKeysAmount = 0;
	Config_Random qteAdKeysRandom;

	static void Fields(auto&& field, auto& config)
	{
		field("checkpoints", config.checkpoints);
		field("checkpointRewards", config.checkpointRewards);
		field("adProbability", config.adProbability);
		field("visibleSeconds", config.visibleSeconds);
		field("minFrequency", config.minFrequency);
		field("maxFrequency", config.maxFrequency);
		field("qteAdDiamondsAmount", config.qteAdDiamondsAmount);
		field("qteAdKeysAmount", config.qteAdKeysAmount);
		field("qteAdKeysRandom", config.qteAdKeysRandom);
	}
};

struct VO_Easter_Offer
{
	int easterEggsCollected = 0;
	std::vector<bool> easterRewards_CheckpointReceived;
	std::string easterBroadcastId;
	bool easterIsActive = false;
	Config_Easter easterConfig;
	// In the player's local time.
	Stored_Date endDate;

	static void Fields(auto&& field, auto& record)
	{
		field("easterEggsCollected", record.easterEggsCollected, in_snapshot);
		field("easterRewards_CheckpointReceived", record.easterRewards_CheckpointReceived, in_snapshot);
		field("easterBroadcastId", record.easterBroadcastId, in_snapshot);
		field("easterIsActive", record.easterIsActive, in_snapshot);
		field("easterConfig", record.easterConfig, in_snapshot);
		field("_endDateTicks", record.endDate, in_snapshot_as("easter_offer_end_ticks"));
	}
};

// An egg hunt in the lobby. Each egg is visible for some seconds. The player gets a reward whenever he has reached the
// next checkpoint, which is a number of eggs.
class Proxy_Easter_Offer : public Timed_Activity<VO_Easter_Offer>
{
public:
	static constexpr char Name[] = "Proxy_Easter_Offer";
	static constexpr Topic<> OnEggsAmountChanged{"Proxy_Easter_Offer.OnEggsAmountChanged"};
	// The window of the hunt has opened.
	static constexpr Topic<> ShowEasterOfferWindow{"Proxy_Easter_Offer.ShowEasterOfferWindow"};
	// With the place of the checkpoint.
	static constexpr Topic<int> AnalyticsCheckpointReached{"Proxy_Easter_Offer.AnalyticsCheckpointReached"};
	static constexpr Topic<int> OnRewardClaimed{"Proxy_Easter_Offer.OnRewardClaimed"};
	explicit Proxy_Easter_Offer(Facade& facade) : Timed_Activity(Name, facade, {.file = "easter"}) {}

	// Returns true when the hunt begins now.
	bool TryActivate();
	bool IsActive() const override { return data.easterIsActive; }
	Date GetEnd() const override;
	void OnOneSecondHasPassed() override;

	int GetEggsCapacity() const;
	bool CanAddMoreEggs() const { return IsActive() && data.easterEggsCollected < GetEggsCapacity(); }
	bool RewardAvailable() const { return FindReward().has_value(); }
	// Gives the player the next reward that he has reached.
	void CollectReward();

	bool HasEgg() const { return eggEnd != Date(); }
	bool IsEggWithAd() const { return isWithAd; }
	// 1 when the egg turns up, 0 when it goes.
	float GetNormalizedQTETimeLeft() const;
	Task<> OnEggClick();

	// For the tools.
	void DebugEggInFiveSeconds();
	void DebugAddEggs(int count);

private:
	void End() override;
	int GetHighestReachedCheckpoint() const;
	std::optional<int> FindReward() const;
	std::vector<VO_Purchase_Item> PayReward(int checkpoint);

	void ScheduleNextEgg();
	void ShowEgg();
	void TakeEggAway();
	void AddEasterEggs(int count);
	Task<> AddVideoAdReward();

	// Date::Forever() while the player watches the advert of the last egg.
	Date nextEgg;
	// When the visible egg disappears. Date() when there is none.
	Date eggEnd;
	bool isWithAd = false;
};
