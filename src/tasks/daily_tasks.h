#pragma once

#include "broadcasts/broadcast_reader.h"
#include "core/time/main_loop.h"
#include "lobby/pages/navigation_bar.h"
#include "tasks/deeds.h"
#include "tasks/player_task.h"

// One task of the day, as the makers announce it.
struct TaskInfo
{
	// Its place in the table of daily_tasks.cpp.
	int TaskType = 0;
	int TaskMaxCount = 0;
	// The first one counts, and is paid in token.
	std::vector<VO_Purchase_Item> rewards;

	static void Fields(auto&& field, auto& task)
	{
		field("TaskType", task.TaskType);
		field("TaskMaxCount", task.TaskMaxCount);
		field("rewards", task.rewards);
	}
};

struct Config_DailyTask
{
	std::vector<TaskInfo> DailyTasks;

	static void Fields(auto&& field, auto& config) { field("DailyTasks", config.DailyTasks); }
};

// What there is to do each day, from midnight to midnight in UTC, once the first days are over. The player's progress
// is in his profile.
class Proxy_DailyTask : public Proxy,
						public Broadcast_Reader,
						public Each_Second,
						public Navigation_Number,
						public Deed_Counter
{
public:
	static constexpr char Name[] = "Proxy_DailyTask";
	// All with the name of the task.
	static constexpr Topic<std::string> OnDailyTaskStageChanged{"OnDailyTaskStageChanged"};
	static constexpr Topic<std::string> OnDailyTaskCompleted{"OnDailyTaskCompleted"};
	static constexpr Topic<std::string> OnDailyTaskClaimed{"OnDailyTaskClaimed"};
	explicit Proxy_DailyTask(Facade& facade) : Proxy(Name, facade) {}

	void ReadBroadcasts() override;
	void OnOneSecondHasPassed() override;

	std::vector<Player_Task> GetTasks() const;
	// The first unclaimed task of each kind, or its last one when all are claimed, in the order of the announcement.
	std::vector<Player_Task> GetNextTasks() const;
	void Claim(const std::string& name, const Ref<Holder_Reward_UI>& seenAt = {});

	std::vector<Task_News> Count(Deed deed, const std::string& id) override;
	std::optional<int> NumberForBar() const override { return CountToClaim(GetTasks()); }

	// A present for looking in. It comes several times a day, some hours apart, and doubles after an advert.
	static constexpr int DaliyRewardCount = 3;
	bool IsLogin(const std::string& name) const;
	int LoginsToday() const;
	// `token` is the amount that the player saw when he pressed, as his membership may end during the advert.
	void ClaimLogin(const std::string& name, int token, const Ref<Holder_Reward_UI>& seenAt = {});

private:
	struct Task_Of_Day
	{
		std::string name;
		// A localization key.
		std::string text;
		int kind = 0;
		int target = 1;
		int reward = 0;
	};
	void Add(const TaskInfo& info);
	Player_Task Show(const Task_Of_Day& task) const;
	void ShowLogin(Player_Task& task) const;
	// False when the player has it already.
	bool Pay(const Player_Task& task, std::string_view id, AddCurrencyObjectId reason) const;
	void SaveAndShow(const Player_Task& task, bool isNew, const Ref<Holder_Reward_UI>& seenAt) const;

	std::vector<Task_Of_Day> tasks;
	bool isLoginReady = false;
};
