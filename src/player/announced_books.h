#pragma once

#include "wallet/purchase_item.h"

// What broadcasts announce for the player: books that are free for a while, and rewards for coming back.

// The payload of the broadcasts that name books by their full ids.
struct Config_Rotating_Broadcast
{
	std::vector<std::string> books;

	static void Fields(auto&& field, auto& config) { field("books", config.books); }
};
using Config_Daily_Free_Key_Broadcast = Config_Rotating_Broadcast;

// Books for which the player needs a key, but keeps it.
struct Config_Limited_Exemption
{
	// Whether there is such a broadcast now. Without one, the other fields keep the values of the last one.
	bool hasConfig = false;
	std::vector<std::string> books;
	// In UTC.
	Date startDate;
	Date finishDate;

	static void Fields(auto&& field, auto& config)
	{
		field("hasConfig", config.hasConfig, not_stored);
		field("books", config.books);
		field("startDate", config.startDate, not_stored);
		field("finishDate", config.finishDate, not_stored);
	}
};

// The rewards for coming back `day` days in a row.
struct DayReward
{
	int day = 0;
	std::vector<VO_Purchase_Item> rewards;

	static void Fields(auto&& field, auto& reward)
	{
		field("day", reward.day);
		field("rewards", reward.rewards);
	}
};
struct Config_Cumulative_Signin
{
	bool hasConfig = false;
	// The rewards for each day, without the subscription and with it.
	std::vector<VO_Purchase_Item> defaultRewards;
	std::vector<VO_Purchase_Item> defaultVipRewards;
	std::vector<DayReward> cumulativeRewards;

	static void Fields(auto&& field, auto& config)
	{
		field("hasConfig", config.hasConfig, not_stored);
		field("defaultRewards", config.defaultRewards);
		field("defaultVipRewards", config.defaultVipRewards);
		field("cumulativeRewards", config.cumulativeRewards);
	}
};
