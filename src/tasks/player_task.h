#pragma once

#include "platform/scene/ui.h"
#include "shop/purchase_records.h"

// Something to do, how far the player is, and what he gets for it. Tasks, checkpoints and milestones are all such.
struct Player_Task
{
	std::string name;
	// As he reads it.
	std::string text;
	int stage = 0;
	int target = 1;
	std::vector<VO_Purchase_Item> rewards;
	bool isClaimed = false;
	// A picture of the program, before the words. May be empty.
	std::string picture = {};

	bool IsCompleted() const { return stage >= target; }
	bool CanBeClaimed() const { return IsCompleted() && !isClaimed; }
};

// Fills a list, in which each row is a Claim_Row. What can be claimed stands on top, what has been claimed at the foot.
void ShowTasks(const Node& list, const Template& row, const std::vector<Player_Task>& tasks,
	const std::function<void(const std::string& name)>& claim);
