#pragma once

#include "platform/app/task.h"
#include "shop/purchase_records.h"
#include "ui/widgets/reward_widgets.h"

#include <algorithm>
#include <functional>

// Something to do, how far the player is, and what he gets for it. Used for tasks, checkpoints and milestones alike.
struct Player_Task
{
	std::string name;
	// As he reads it.
	std::string text;
	int stage = 0;
	int target = 1;
	std::vector<VO_Purchase_Item> rewards;
	bool isClaimed = false;
	// A built-in picture, before the words. May be empty.
	std::string picture = {};
	std::string title = {};
	// It can't be done again before this time.
	Date waitsUntil = {};

	bool IsCompleted() const { return stage >= target; }
	bool CanBeClaimed() const { return IsCompleted() && !isClaimed; }
};

int CountToClaim(const std::vector<Player_Task>& tasks);

// How far the player is, by the entries of his profile. A task that he hasn't begun has none.
template <typename Entry>
int StageOf(const std::string& name, const std::vector<Entry>& entries)
{
	const auto entry = std::ranges::find(entries, name, &Entry::name);
	return entry == entries.end() ? 0 : entry->stage;
}

// One of several targets for the same count, such as chapters, eggs or diamonds, with its rewards.
struct Checkpoint
{
	int target = 0;
	std::vector<VO_Purchase_Item> rewards;
};
// Whether there are any, each further on than the one before, and each with something to get.
bool AreSound(const std::vector<Checkpoint>& checkpoints);
// One task for each, named by its index. The stage is how far the player has come on the way.
std::vector<Player_Task> GetTasks(
	const std::vector<Checkpoint>& checkpoints, int stage, const std::function<bool(int index)>& isClaimed);

// The name of the task, and where the player saw its reward: it can fly from there.
using Claim_Task = std::function<void(const std::string& name, const Ref<Holder_Reward_UI>& seenAt)>;

// Fills a list, in which each row is a Claim_Row. What can be claimed is at the top, what has been claimed at the
// bottom.
void ShowTasks(const Node& list, const Template& row, const std::vector<Player_Task>& tasks, const Claim_Task& claim);

// Shows what the wallet has got for a task. One reward flies to its counter, several share a window. Ends when the
// player has seen it.
Task<> ShowTaskRewards(std::vector<VO_Purchase_Item> rewards, Ref<Holder_Reward_UI> seenAt, Facade& facade);
