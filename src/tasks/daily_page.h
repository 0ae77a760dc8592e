#pragma once

#include "lobby/pages/tab_window.h"
#include "tasks/daily_stamp.h"
#include "tasks/daily_tasks.h"

// The page behind the tab of rewards, once the first days are over: the reader's card with its stamp of the day, and
// what there is to do until midnight.

class Mediator_UI_DailyTask_Window;

class Window_UI_DailyTask : public Mediated_View<Window_UI_DailyTask, Mediator_UI_DailyTask_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Node SignPanel;
	Ref<Panel_Cumulative_Signin> panelCumulativeSignin;
	Node TaskPanel;
	Node EmptyPanel;
	Node tasks;
	Template task;
};

class Mediator_UI_DailyTask_Window : public Tab_Window<Mediator_UI_DailyTask_Window, Window_UI_DailyTask>
{
public:
	static constexpr char Name[] = "Mediator_UI_DailyTask_Window";
	static constexpr Window_Source source{"UIDailyTask"};
	static constexpr NavigationTab tab = NavigationTab::Rewards;
	Mediator_UI_DailyTask_Window(Window_UI_DailyTask& window, Facade& facade);

private:
	void Refresh() override;
};

class Mediator_UI_DailyTaskReward_Window;

// The present for looking in, as it is or, after an advert, doubled.
class Window_UI_DailyTaskReward : public Window_View<Window_UI_DailyTaskReward, Mediator_UI_DailyTaskReward_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Text DescText;
	Node claimButton;
	Text rewardCount;
	Node adButton;
	Text AdRewardCount;
	// The time until the next present.
	Node NextKey;
	Ref<Countdown> countdown;
};

class Mediator_UI_DailyTaskReward_Window
	: public Window_Mediator<Mediator_UI_DailyTaskReward_Window, Window_UI_DailyTaskReward>
{
public:
	static constexpr char Name[] = "Mediator_UI_DailyTaskReward_Window";
	static constexpr Window_Source source{"UIDailyTaskReward"};
	using Window_Mediator::Window_Mediator;

	// With the place that the reward flies from.
	void Show(const std::string& task, const Ref<Holder_Reward_UI>& seenAt);
	void Renew() override;
	void OnClaimClicked();
	void OnWatchAdClicked();

private:
	void Claim(int token);
	static Task<> WatchAndClaim(int token, Facade& game);

	std::string dailyTask;
	int present = 0;
	Ref<Holder_Reward_UI> seenAt;
};
