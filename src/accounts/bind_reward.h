#pragma once

#include "broadcasts/broadcast_reader.h"
#include "core/storage/storage_file.h"

#include <optional>

struct Config_Bind_Reward
{
	int rewardDiamonds = 50;
	int rewardKeys = 2;
	int chaptersBeforeFirstLaunch = 3;
	// How many days after each reminder the next one comes. The last entry repeats.
	std::vector<float> repeatsDelayDays = {7, 14, 28};

	static void Fields(auto&& field, auto& config)
	{
		field("rewardDiamonds", config.rewardDiamonds);
		field("rewardKeys", config.rewardKeys);
		field("chaptersBeforeFirstLaunch", config.chaptersBeforeFirstLaunch);
		field("repeatsDelayDays", config.repeatsDelayDays);
	}
};

struct VO_Bind_Reward_Proxy
{
	bool bindRewardIsClaimed = false;
	bool hasUnclaimedBindReward = false;
	int bindRewardWindowSeenTimes = 0;
	Stored_Date lastSeenTime;

	static void Fields(auto&& field, auto& record)
	{
		field("bindRewardIsClaimed", record.bindRewardIsClaimed, in_snapshot);
		field("hasUnclaimedBindReward", record.hasUnclaimedBindReward, in_snapshot);
		field("bindRewardWindowSeenTimes", record.bindRewardWindowSeenTimes, in_snapshot);
		field("_bindRewardLastSeenTimeTicks", record.lastSeenTime, in_snapshot);
	}
};

// Diamonds and keys, once, for a player who links the game to an account elsewhere. He gets them the next time he comes
// to the lobby. Until then he is reminded now and then.
class Proxy_Bind_Reward : public Proxy_Storage_File<VO_Bind_Reward_Proxy>, public Broadcast_Reader
{
public:
	static constexpr char Name[] = "Proxy_Bind_Reward";
	static constexpr char BindRewardSource[] = "BindReward";
	explicit Proxy_Bind_Reward(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "bndrwrd"}) {}

	void ReadBroadcasts() override { _config.reset(); }
	// Called when the player has linked an account.
	void OnBindRewardCanBeClaimed();
	bool CanClaimReward() const { return data.hasUnclaimedBindReward; }
	void ClaimReward();

	// Whether it is time to remind a player who has never linked one.
	bool CanShowRewardInfoWindow();
	void ShowRewardInfoWindow();
	// The first reminder has no such button.
	bool ShowRemindLaterButton() const { return data.bindRewardWindowSeenTimes != 0; }
	int GetDiamonds() { return Config().rewardDiamonds; }
	int GetKeys() { return Config().rewardKeys; }

private:
	const Config_Bind_Reward& Config();

	std::optional<Config_Bind_Reward> _config;
};
