/*
 * Holds what the kinds of tasks share: counting what can be claimed, turning checkpoints into
 * tasks, filling the list and showing a reward. It works on copies of the tasks and never changes
 * the profile. A tap in a row only calls the function that the caller gave to ShowTasks; the
 * caller pays, and then starts ShowTaskRewards.
 */
#include "tasks/player_task.h"

#include "core/lists/collection_extensions.h"
#include "platform/data/enum_name.h"
#include "story/scene/ad_banner.h"
#include "ui/widgets/claim_list.h"
#include "wallet/currency_reward_window.h"
#include "wallet/reward_items.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

int CountToClaim(const std::vector<Player_Task>& tasks)
{
	return int(std::ranges::count_if(tasks, &Player_Task::CanBeClaimed));
}

bool AreSound(const std::vector<Checkpoint>& checkpoints)
{
	// Starting from 0, the first target must be at least 1. Targets 3, 5, 5 fail at the last,
	// since 5 isn't less than 5. The variable is captured by reference, so it lasts from one
	// checkpoint to the next.
	int before = 0;
	return !checkpoints.empty() && std::ranges::all_of(checkpoints, [&before](const Checkpoint& checkpoint) {
		return std::exchange(before, checkpoint.target) < checkpoint.target && !checkpoint.rewards.empty() &&
			   SoundRewards(checkpoint.rewards) == checkpoint.rewards;
	});
}

std::vector<Player_Task> GetTasks(
	const std::vector<Checkpoint>& checkpoints, int stage, const std::function<bool(int index)>& isClaimed)
{
	std::vector<Player_Task> tasks;
	for (int i = 0; i < int(checkpoints.size()); ++i)
	{
		// The stage is capped at each target: at 7, targets 5 and 10 give 5 of 5 and 7 of 10.
		const auto& [target, rewards] = checkpoints[std::size_t(i)];
		tasks.push_back({.name = std::to_string(i),
			.text = {},
			.stage = std::min(stage, target),
			.target = target,
			.rewards = rewards,
			.isClaimed = isClaimed(i)});
	}
	return tasks;
}

void ShowTasks(const Node& list, const Template& row, const std::vector<Player_Task>& tasks, const Claim_Task& claim)
{
	// Those of one rank keep their order.
	std::multimap<int, const Player_Task*> sorted;
	// The ranks are 0 for claimable, 1 for unfinished and 2 for claimed. The map points into the
	// caller's list, so it serves only during this call.
	for (const Player_Task& task : tasks)
		sorted.emplace(task.CanBeClaimed() ? 0 : task.isClaimed ? 2 : 1, &task);
	ShowClaims(list, row, sorted, [&](const Claim_Row& shown, const auto& entry) {
		const Player_Task& task = *entry.second;
		shown.picture.SetPicture(task.picture.empty() ? Picture() : LoadPicture(task.picture));
		shown.title.SetText(task.title);
		shown.text.SetText(task.text);
		for (std::size_t i = 0; i < std::min(task.rewards.size(), shown.rewards.size()); ++i)
			shown.rewards[i]->Show(DrawingOf(task.rewards[i].type), std::to_string(task.rewards[i].amount));
		// A default date means that there is nothing to wait for.
		const bool waits = task.waitsUntil != Date();
		shown.countdown->GetNode().SetActive(waits);
		if (waits)
			shown.countdown->Start(task.waitsUntil);
		// The tap comes after this function has returned, so the name and the function are copied.
		// The row needs at least one place for a reward, from which it flies.
		shown.ShowProgress(task.stage, task.target, task.isClaimed,
			[claim, name = task.name, seenAt = shown.rewards.front()] { claim(name, seenAt); });
	});
}

// The rewards are taken by value, because callers don't wait and their own list may be gone before
// this ends.
Task<> ShowTaskRewards(std::vector<VO_Purchase_Item> rewards, Ref<Holder_Reward_UI> seenAt, Facade& facade)
{
	facade.SendNotification(Proxy_Ad_Banner::HideAdBanner);
	// The counters would show a key that is valid for a day as one more ordinary key.
	if (std::ranges::count(rewards, VO_Purchase_Item::Type::FreeDayKey, &VO_Purchase_Item::type) > 0)
	{
		const Completion taken;
		ShowGivenItems(rewards, facade, [taken] { taken.Set(); });
		co_await taken.Result();
	}
	else if (rewards.size() == 1)
	{
		const Currency currency = CurrencyOf(rewards.front().type);
		// The wallet has been paid already, so the old amount is worked out: 110 now and a reward
		// of 10 start the counter at 100. Calling this before the payment would show too little.
		const int now = Get<Proxy_Player_Monetary_Data>(facade).GetCurrencyAmount(currency);
		co_await ShowReward(currency, now - rewards.front().amount, seenAt, facade);
	}
	else if (auto* window = rewards.empty()
								? nullptr
								: LoadAndRegisterWindowIfNotPresent<Mediator_UI_Currency_Reward_Animation>(facade))
	{
		std::vector<Mediator_UI_Currency_Reward_Animation::Reward> shown;
		for (const auto& [type, amount] : rewards)
			shown.push_back({CurrencyOf(type), amount});
		const Completion taken;
		window->Show(shown, [taken] { taken.Set(); }, false);
		co_await taken.Result();
	}
	// Every branch has to come through here, or the banner would stay hidden.
	facade.SendNotification(Proxy_Ad_Banner::ShowAdBanner);
}
