#pragma once

#include "platform/data/date.h"

#include <algorithm>
#include <string>
#include <vector>

// How far the player has come with the tasks of the first days, the tasks of each day and the achievements. All of it
// is kept in his profile.

// Returns the entry of a task, and adds it when it is missing.
template <typename Entry>
Entry& EntryOf(const std::string& name, std::vector<Entry>& entries)
{
	const auto entry = std::ranges::find(entries, name, &Entry::name);
	if (entry != entries.end())
		return *entry;
	entries.emplace_back().name = name;
	return entries.back();
}

struct VO_NoviceTask_Stage
{
	std::string name;
	int stage = 0;
	// The story's choices that have been counted already.
	std::vector<std::string> _selectChoices;

	static void Fields(auto&& field, auto& record)
	{
		field("name", record.name);
		field("stage", record.stage);
		field("_selectChoices", record._selectChoices);
	}
};

struct VO_NoviceTask
{
	std::vector<VO_NoviceTask_Stage> novicetaskStages;
	std::vector<std::string> claimedNovicetasks;
	std::vector<std::string> novicetaskChoices;
	std::vector<std::string> novicetaskPremiumChoices;
	// The packs that the player has got, by the number of tasks that each asks for.
	std::vector<int> novicetaskPacks;

	static void Fields(auto&& field, auto& record)
	{
		field("novicetaskStages", record.novicetaskStages);
		field("claimedNovicetasks", record.claimedNovicetasks);
		field("novicetaskChoices", record.novicetaskChoices);
		field("novicetaskPremiumChoices", record.novicetaskPremiumChoices);
		field("novicetaskPacks", record.novicetaskPacks);
	}
};

using VO_DailyTask_Stage = VO_NoviceTask_Stage;

struct VO_DailyTask_WatchAd
{
	std::string name;
	int stage = 0;
	// The task's own name, once it is done.
	std::vector<std::string> _WatchAds;

	static void Fields(auto&& field, auto& record)
	{
		field("name", record.name);
		field("stage", record.stage);
		field("_WatchAds", record._WatchAds);
	}
};

struct VO_DailyTask
{
	std::vector<std::string> singleDailyTaskCompleted;
	std::vector<VO_DailyTask_Stage> dailytaskStages;
	std::vector<VO_DailyTask_WatchAd> dailytaskWatchAd;
	std::vector<std::string> claimedDailyTasks;
	std::vector<std::string> dailytaskChoices;
	std::vector<std::string> dailytaskPremiumChoices;
	int dailytaskDailyLogins = 0;
	// By the server's clock.
	Stored_Date _claimedDailyRewardTicks;

	static void Fields(auto&& field, auto& record)
	{
		field("singleDailyTaskCompleted", record.singleDailyTaskCompleted);
		field("dailytaskStages", record.dailytaskStages);
		field("dailytaskWatchAd", record.dailytaskWatchAd);
		field("claimedDailyTasks", record.claimedDailyTasks);
		field("dailytaskChoices", record.dailytaskChoices);
		field("dailytaskPremiumChoices", record.dailytaskPremiumChoices);
		field("dailytaskDailyLogins", record.dailytaskDailyLogins);
		field("_claimedDailyRewardTicks", record._claimedDailyRewardTicks);
	}
};

struct VO_Achievement_Stage
{
	std::string name;
	int stage = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("name", record.name);
		field("stage", record.stage);
	}
};

struct VO_Achievements
{
	std::vector<std::string> singleAchievementsCompleted;
	std::vector<VO_Achievement_Stage> achievementStages;
	std::vector<std::string> claimedAchievements;
	// What has been counted already.
	std::vector<std::string> selectedPremiumOutfits;
	std::vector<std::string> selectedChoices;
	std::vector<std::string> selectedPremiumChoices;
	// By the server's clock.
	Stored_Date _claimedDailyRewardTicks;

	static void Fields(auto&& field, auto& record)
	{
		field("singleAchievementsCompleted", record.singleAchievementsCompleted);
		field("achievementStages", record.achievementStages);
		field("claimedAchievements", record.claimedAchievements);
		field("selectedPremiumOutfits", record.selectedPremiumOutfits);
		field("selectedChoices", record.selectedChoices);
		field("selectedPremiumChoices", record.selectedPremiumChoices);
		field("_claimedDailyRewardTicks", record._claimedDailyRewardTicks);
	}
};
