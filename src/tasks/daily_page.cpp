/*
 * Fills the page of daily tasks and the window that hands out the login present. The page draws
 * itself anew from Proxy_DailyTask when it hears of a change while open. A tap on a task claims it
 * at once, except for the login task, which opens the second window. That window remembers the
 * task's name and the amount it shows, and hands the amount, plain or doubled after an advert, to
 * ClaimLogin, whose notification refreshes the page.
 */
#include "tasks/daily_page.h"

#include "assets/localization.h"
#include "core/runner_coroutine.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/rewarded_ads.h"

static const Window_Class<Window_UI_DailyTask, Mediator_UI_DailyTask_Window> page;
static const Window_Class<Window_UI_DailyTaskReward, Mediator_UI_DailyTaskReward_Window> present;

void Window_UI_DailyTask::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("SignPanel", SignPanel);
	parts("panelCumulativeSignin", panelCumulativeSignin);
	parts("TaskPanel", TaskPanel);
	parts("EmptyPanel", EmptyPanel);
	parts("tasks", tasks);
	parts("task", task);
}

Mediator_UI_DailyTask_Window::Mediator_UI_DailyTask_Window(Window_UI_DailyTask& window, Facade& facade)
	: Tab_Window(window, facade)
{
	Hear({Proxy_DailyTask::OnDailyTaskStageChanged, Proxy_DailyTask::OnDailyTaskCompleted,
			 Proxy_DailyTask::OnDailyTaskClaimed, Proxy_Player_Playthrough_Progress::NewDay, OffersChanged},
		WhileOpen([this] { Refresh(); }));
}

void Mediator_UI_DailyTask_Window::Refresh()
{
	auto& model = Get<Proxy_DailyTask>(facade);
	const std::vector<Player_Task> tasks = model.GetNextTasks();
	window->SignPanel.SetActive(Get<Proxy_Player_Playthrough_Progress>(facade).configCumulativeSignin.hasConfig);
	window->panelCumulativeSignin->Refresh();
	window->TaskPanel.SetActive(!tasks.empty());
	window->EmptyPanel.SetActive(tasks.empty());
	ShowTasks(window->tasks, window->task, tasks, [this, &model](const std::string& name, const auto& seenAt) {
		// Proxy_DailyTask::Claim refuses a login task, so this one has to go through the window.
		if (model.IsLogin(name))
			LoadWindow<Mediator_UI_DailyTaskReward_Window>(facade).Show(name, seenAt);
		else
			model.Claim(name, seenAt);
	});
}

void Window_UI_DailyTaskReward::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	Node pill;
	parts("DescText", DescText);
	parts("claimButton", claimButton);
	parts("rewardCount", pill);
	// The named part is the node around the number, so the text is looked up below it.
	rewardCount = pill.GetDown<Text>(true);
	parts("adButton", adButton);
	parts("AdRewardCount", pill);
	AdRewardCount = pill.GetDown<Text>(true);
	parts("NextKey", NextKey);
	parts("countdown", countdown);
	parts.Call("OnClaimClick", [this] { mediator->OnClaimClicked(); });
	parts.Call("OnWatchAdClick", [this] { mediator->OnWatchAdClicked(); });
}

void Mediator_UI_DailyTaskReward_Window::Show(const std::string& task, const Ref<Holder_Reward_UI>& place)
{
	dailyTask = task;
	seenAt = place;
	Open();
}

void Mediator_UI_DailyTaskReward_Window::Renew()
{
	const auto& model = Get<Proxy_DailyTask>(facade);
	const auto all = model.GetTasks();
	const auto task = std::ranges::find(all, dailyTask, &Player_Task::name);
	if (task == all.end())
		return Close({});
	// Proxy_DailyTask::Show gives a task exactly one reward, already tripled for members: a
	// configured 5 shows a member 15 here, and 30 for the advert.
	present = task->rewards.front().amount;
	_window->rewardCount.SetText(std::to_string(present));
	_window->AdRewardCount.SetText(std::to_string(2 * present));
	_window->DescText.SetText(
		Format(ToLocalized("#TS_RR3T_D", facade), model.LoginsToday(), Proxy_DailyTask::DaliyRewardCount));
	_window->claimButton.SetActive(task->CanBeClaimed());
	_window->adButton.SetActive(task->CanBeClaimed());
	_window->NextKey.SetActive(!task->IsCompleted());
	// ShowLogin sets waitsUntil just for a task that isn't completed.
	if (!task->IsCompleted())
		_window->countdown->Start(task->waitsUntil);
}

void Mediator_UI_DailyTaskReward_Window::OnClaimClicked()
{
	if (StillGives(_window->rewardCount))
		Claim(present);
}

void Mediator_UI_DailyTaskReward_Window::OnWatchAdClicked()
{
	if (StillGives(_window->AdRewardCount))
		RunInScene(facade, WatchAndClaim(2 * present, facade));
}

// Static, with all it needs as arguments, because the window may go while the advert runs.
Task<> Mediator_UI_DailyTaskReward_Window::WatchAndClaim(int token, Facade& game)
{
	if (!co_await WatchAdForReward("DailyTask", game))
		co_return;
	// Looked up afresh after the wait instead of being kept across it.
	if (auto* window = Find<Mediator_UI_DailyTaskReward_Window>(game))
		window->Claim(token);
}

void Mediator_UI_DailyTaskReward_Window::Claim(int token)
{
	Close({});
	// The token are final: ClaimLogin doesn't triple them again.
	Get<Proxy_DailyTask>(facade).ClaimLogin(dailyTask, token, seenAt);
}
