/*
 * Turns the broadcast configuration into the tasks of the day, counts the player's deeds towards
 * them and pays their rewards in token. ReadBroadcasts fills the list of tasks, while progress and
 * claims live in the profile's daily record; GetTasks joins the two afresh at each call. Count
 * moves the stages, Claim pays ordinary tasks, and ClaimLogin pays the present for looking in,
 * which can return after a wait. Both claims pay first, then change the record, then save and
 * notify.
 */
#include "tasks/daily_tasks.h"

#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "player/playthrough_profile.h"
#include "shop/piggy_bank.h"
#include "shop/premium_subscription.h"
#include "tasks/novice_tasks.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_DailyTask> dailyTasks;

namespace
{
struct Kind
{
	std::string_view name;
	// One that ends with "_" is followed by a number: several tasks of the kind have different words.
	std::string_view text;
	// Empty for the login task, which therefore matches no deed in Count.
	std::optional<Deed> counts;
	std::string_view picture;
};

// Positions in the table of kinds below, so the two must change together. The last one follows on
// as 5.
enum
{
	login,
	reading = 2,
	advert_after_chapter = 4,
	advert_in_shop
};

// Indexed by TaskInfo::TaskType.
constexpr Kind kinds[] = {
	{"DailyLogin", "#TS_DT_LR_N", {}, "events/pin_lamp"},
	{"CompleteChapter", "#TS_DT_RC_N_", Deed::chapter, "events/pin_open_book"},
	{"CompleteReading", "#TS_DT_R1B_N", Deed::book, "events/pin_books"},
	{"FreeSelection", "#TS_DT_FC_N_", Deed::premium_choice, "events/pin_signpost_gilt"},
	{"EndWatchAD", "#TS_DT_CEAD_N_", Deed::advert_after_chapter, "events/pin_film"},
	{"ActivityWatchAD", "#TS_DT_EVAD_N_", Deed::advert_in_shop, "events/pin_film"},
};
constexpr int texts_of_kind = 3;

const Time_Span time_between_logins = Hours(3);
constexpr int more_for_members = 3;

Proxy_Player_Playthrough_Progress& Profile(const Facade& facade)
{
	return Get<Proxy_Player_Playthrough_Progress>(facade);
}

// Progress is kept in three places. A reading task is just a name in a list, so its stage is 0 or
// 1; the adverts and the other kinds have entries with a counter.
int StageOf(const std::string& name, int kind, const VO_DailyTask& record)
{
	switch (kind)
	{
	case reading:
		return Contains(record.singleDailyTaskCompleted, name);
	case advert_after_chapter:
	case advert_in_shop:
		return StageOf(name, record.dailytaskWatchAd);
	default:
		return StageOf(name, record.dailytaskStages);
	}
}

// False for a choice that counts already.
bool Advance(const std::string& name, int kind, int target, const std::string& id, VO_DailyTask& record)
{
	if (kind == reading)
		return AddIfNotPresent(record.singleDailyTaskCompleted, name);
	if (kind == advert_after_chapter || kind == advert_in_shop)
	{
		VO_DailyTask_WatchAd& entry = EntryOf(name, record.dailytaskWatchAd);
		// Count skips a task that has reached its target, so the name is added with the advert
		// that completes it.
		if (++entry.stage >= target)
			entry._WatchAds.push_back(name);
		return true;
	}
	VO_DailyTask_Stage& entry = EntryOf(name, record.dailytaskStages);
	// A deed with an id counts once for each task: the same id twice leaves the stage at 1.
	// Without an id, each deed counts.
	if (!id.empty() && !AddIfNotPresent(entry._selectChoices, id))
		return false;
	++entry.stage;
	return true;
}
}

void Proxy_DailyTask::ReadBroadcasts()
{
	// Add numbers a task by those already in the list, so leftovers would shift the names under
	// which the profile keeps the progress.
	tasks.clear();
	if (const auto config =
			Get<Proxy_Broadcasts>(facade).GetBestMatchPayload<Config_DailyTask>(Names_Broadcast::DailyTask))
		std::ranges::for_each(config->DailyTasks, [this](const TaskInfo& info) { Add(info); });
	// OnOneSecondHasPassed reports a change from not ready to ready, so a present that can be
	// claimed from the start isn't announced.
	isLoginReady = true;
}

// One without a valid reward, or of a kind that this version doesn't know, is left out.
void Proxy_DailyTask::Add(const TaskInfo& info)
{
	const bool isKnown = info.TaskType >= 0 && info.TaskType < int(std::size(kinds));
	const int reward = info.rewards.empty() ? 0 : info.rewards.front().amount;
	if (!isKnown || reward < 1 || reward > most_of_a_kind)
		return;
	const Kind& kind = kinds[info.TaskType];
	// The number of earlier tasks of this kind. The second chapter task becomes
	// "CompleteChapter_1" with the text "#TS_DT_RC_N_2"; from the third on, the text stays at 3.
	const int index = int(std::ranges::count(tasks, info.TaskType, &Task_Of_Day::kind));
	std::string text(kind.text);
	if (text.ends_with('_'))
		text += std::to_string(std::min(index + 1, texts_of_kind));
	const bool isOnce = info.TaskType == login || info.TaskType == reading;
	tasks.push_back({Format("{0}_{1}", kind.name, index), std::move(text), info.TaskType,
		isOnce ? 1 : std::max(info.TaskMaxCount, 1), reward});
}

void Proxy_DailyTask::OnOneSecondHasPassed()
{
	const auto all = GetTasks();
	const auto present = std::ranges::find_if(all, [this](const Player_Task& task) { return IsLogin(task.name); });
	// The exchange stores the new state and returns the old one. Only a step from false to true
	// gets past this line, so the present is announced once and not every second.
	if (present == all.end() || std::exchange(isLoginReady, present->CanBeClaimed()) || !isLoginReady)
		return;
	SendNotification(OnDailyTaskCompleted, present->name);
}

std::vector<Player_Task> Proxy_DailyTask::GetTasks() const
{
	std::vector<Player_Task> all;
	for (const Task_Of_Day& task : tasks)
		all.push_back(Show(task));
	return all;
}

Player_Task Proxy_DailyTask::Show(const Task_Of_Day& task) const
{
	const VO_DailyTask& record = Profile(facade).data.dailyTask;
	Player_Task shown{.name = task.name,
		.text = ToLocalized(task.text, facade),
		.stage = StageOf(task.name, task.kind, record),
		.target = task.target,
		.rewards = {{VO_Purchase_Item::Type::Token, task.reward}},
		.isClaimed = Contains(record.claimedDailyTasks, task.name),
		.picture = std::string(kinds[task.kind].picture)};
	if (task.kind == login)
		ShowLogin(shown);
	return shown;
}

void Proxy_DailyTask::ShowLogin(Player_Task& task) const
{
	const Date next = Profile(facade).data.dailyTask._claimedDailyRewardTicks + time_between_logins;
	// With no login recorded today, the present is ready at once, however recent the last claim
	// was. Otherwise, a claim at 10:40 makes the next one due at 13:40.
	const bool isReady = LoginsToday() == 0 || Get<Proxy_Time_Server>(facade).HasCome(next);
	// Replaces what Show found, as ClaimLogin counts logins and doesn't add the name to
	// claimedDailyTasks.
	task.isClaimed = LoginsToday() >= DaliyRewardCount;
	task.stage = task.isClaimed || isReady;
	if (!task.IsCompleted())
		task.waitsUntil = next;
	if (Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription())
		task.rewards.front().amount *= more_for_members;
}

std::vector<Player_Task> Proxy_DailyTask::GetNextTasks() const
{
	const std::vector<Player_Task> all = GetTasks();
	std::vector<Player_Task> next;
	// From a kind to its place in the result, which has one task for each kind.
	std::map<int, std::size_t> places;
	// GetTasks keeps the order of the list, so the same index fits both. Of three tasks of a kind
	// with the first claimed, the second takes its place and the third is passed over. If all are
	// claimed, the last one stays.
	for (std::size_t i = 0; i < all.size(); ++i)
		if (const auto [place, isFirst] = places.try_emplace(tasks[i].kind, next.size()); isFirst)
			next.push_back(all[i]);
		else if (next[place->second].isClaimed)
			next[place->second] = all[i];
	return next;
}

void Proxy_DailyTask::Claim(const std::string& name, const Ref<Holder_Reward_UI>& seenAt)
{
	const auto all = GetTasks();
	const auto task = std::ranges::find(all, name, &Player_Task::name);
	// A login task must go through ClaimLogin, which also counts the login and restarts the wait.
	if (task == all.end() || !task->CanBeClaimed() || IsLogin(name))
		return;
	const bool isNew = Pay(*task, name, AddCurrencyObjectId::DailyTask);
	Profile(facade).data.dailyTask.claimedDailyTasks.push_back(name);
	SaveAndShow(*task, isNew, seenAt);
}

void Proxy_DailyTask::ClaimLogin(const std::string& name, int token, const Ref<Holder_Reward_UI>& seenAt)
{
	auto all = GetTasks();
	const auto task = std::ranges::find(all, name, &Player_Task::name);
	if (task == all.end() || !task->CanBeClaimed() || !IsLogin(name))
		return;
	// The window decides the amount, as an advert doubles it.
	task->rewards.front().amount = token;
	// Built before the counter goes up: the second present of a day ends in "DailyLogin_0/2", so
	// each has its own id.
	const bool isNew = Pay(*task, Format("{0}/{1}", name, LoginsToday() + 1), AddCurrencyObjectId::DailyReward);
	VO_DailyTask& record = Profile(facade).data.dailyTask;
	record._claimedDailyRewardTicks = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	++record.dailytaskDailyLogins;
	SaveAndShow(*task, isNew, seenAt);
	Proxy_Piggy_Bank::Feed(facade, Proxy_Piggy_Bank::RewardType::Daily);
}

bool Proxy_DailyTask::Pay(const Player_Task& task, std::string_view id, AddCurrencyObjectId reason) const
{
	// Names such as "CompleteChapter_0" come again with later tasks, so the id also carries the
	// ticks of zeroPointTimer.
	const Gift gift{.id = Format("daily_task/{0}/{1}", Profile(facade).data.zeroPointTimer.Ticks(), id),
		.source = Proxy_Player_Monetary_Data::SourceDailyTask,
		.reason = reason};
	return GiveItems(gift, task.rewards, facade);
}

void Proxy_DailyTask::SaveAndShow(const Player_Task& task, bool isNew, const Ref<Holder_Reward_UI>& seenAt) const
{
	// Saved and announced even if the gift wasn't new, so that the claim is kept and the views
	// follow; only the show of rewards is left out.
	Profile(facade).Save();
	if (isNew)
		Forget(ShowTaskRewards(task.rewards, seenAt, facade));
	SendNotification(OnDailyTaskClaimed, task.name);
}

std::vector<Task_News> Proxy_DailyTask::Count(Deed deed, const std::string& id)
{
	if (!Get<Proxy_NoviceTask>(facade).IsNoviceTaskExpire())
		return {};
	VO_DailyTask& record = Profile(facade).data.dailyTask;
	std::vector<Task_News> news;
	for (const auto& [name, text, kind, target, reward] : tasks)
	{
		// Advance changes the record, so it must come last, after the deed and the target have
		// been checked.
		if (kinds[kind].counts != deed || StageOf(name, kind, record) >= target ||
			!Advance(name, kind, target, id, record))
			continue;
		// Read again after the step. With a target of 3, the first two deeds report a new stage
		// and the third reports completion.
		const bool isDone = StageOf(name, kind, record) >= target;
		news.push_back({isDone ? OnDailyTaskCompleted : OnDailyTaskStageChanged, name});
	}
	return news;
}

bool Proxy_DailyTask::IsLogin(const std::string& name) const
{
	// Names end with a number, so the start is compared.
	return name.starts_with(kinds[login].name);
}

int Proxy_DailyTask::LoginsToday() const
{
	return Profile(facade).data.dailyTask.dailytaskDailyLogins;
}
