#include "tasks/player_task.h"

#include "ui/widgets/claim_list.h"
#include "wallet/reward_items.h"

void ShowTasks(const Node& list, const Template& row, const std::vector<Player_Task>& tasks,
	const std::function<void(const std::string& name)>& claim)
{
	// Those of one rank keep their order.
	std::multimap<int, const Player_Task*> sorted;
	for (const Player_Task& task : tasks)
		sorted.emplace(task.CanBeClaimed() ? 0 : task.isClaimed ? 2 : 1, &task);
	ShowClaims(list, row, sorted, [&](const Claim_Row& shown, const auto& entry) {
		const Player_Task& task = *entry.second;
		shown.picture.SetPicture(task.picture.empty() ? Picture() : LoadPicture(task.picture));
		shown.text.SetText(task.text);
		for (std::size_t i = 0; i < std::min(task.rewards.size(), shown.rewards.size()); ++i)
			shown.rewards[i]->Show(DrawingOf(task.rewards[i].type), std::to_string(task.rewards[i].amount));
		shown.ShowProgress(task.stage, task.target, task.isClaimed, [claim, name = task.name] { claim(name); });
	});
}
