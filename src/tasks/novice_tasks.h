#pragma once

#include "lobby/pages/tab_window.h"
#include "tasks/deeds.h"
#include "tasks/player_task.h"
#include "ui/widgets/countdown.h"

// What a new player finds to do in his first three days, and three packs for those who do most of it. The daily tasks
// wait until it is over.
class Proxy_NoviceTask : public Proxy, public Navigation_Number, public Deed_Counter
{
public:
	static constexpr char Name[] = "Proxy_NoviceTask";
	// All with the name of the task.
	static constexpr Topic<std::string> OnNoviceTaskStageChanged{"OnNoviceTaskStageChanged"};
	static constexpr Topic<std::string> OnNoviceTaskCompleted{"OnNoviceTaskCompleted"};
	static constexpr Topic<std::string> OnNoviceTaskClaimed{"OnNoviceTaskClaimed"};
	explicit Proxy_NoviceTask(Facade& facade) : Proxy(Name, facade) {}

	// The time is up, or all tasks are claimed. Their page stays while a pack is left.
	bool IsNoviceTaskExpire() const;
	std::vector<Player_Task> GetTasks() const;
	// The packs as tasks, whose target is a number of completed novice tasks.
	std::vector<Player_Task> GetPacks() const;
	// With the place where the player saw the reward. A pack shows its own.
	void Claim(const std::string& name, const Ref<Holder_Reward_UI>& seenAt = {});

	std::vector<Task_News> Count(Deed deed, const std::string& id) override;
	std::optional<int> NumberForBar() const override;

private:
	std::vector<Player_Task> GetTasksAndPacks() const;
};

// A pack, as a small parcel in the row of all packs.
class Parcel : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const Player_Task& pack) const;

private:
	Slider progress;
	Text remark;
	Node open;
};

// A pack, as a large parcel that the player can open. Then it shows the rewards.
class Parcel_Offer : public Window_Common_Closable
{
public:
	void Parts(View_Parts& parts) override;
	// The first is 0.
	void Offer(std::size_t index);
	// Before it opens. Runs to its end even if the page is hidden meanwhile, so the button always works again.
	Task<> Rattle() const;
	void Open(const Player_Task& pack) const;

private:
	Node info;
	Node button;
	Node rewardPanel;
	Image closed;
	Image open;
	Node rewards;
	Template reward;
};

class Mediator_UI_NoviceTask_Window;

class Window_UI_NoviceTask : public Mediated_View<Window_UI_NoviceTask, Mediator_UI_NoviceTask_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Countdown> countdown;
	Node tasks;
	Template task;
	std::vector<Ref<Parcel>> parcels;
	Ref<Parcel_Offer> parcel;
};

class Mediator_UI_NoviceTask_Window : public Tab_Window<Mediator_UI_NoviceTask_Window, Window_UI_NoviceTask>
{
public:
	static constexpr char Name[] = "Mediator_UI_NoviceTask_Window";
	static constexpr Window_Source source{"UINoviceTask"};
	static constexpr NavigationTab tab = NavigationTab::Novicetask;
	Mediator_UI_NoviceTask_Window(Window_UI_NoviceTask& window, Facade& facade);

	void OpenTab() override;
	void OfferPack(std::size_t index);
	// What the buttons of the offered pack call.
	void OnClaimPack() const;
	void ClosePackRewardPanel();

private:
	void Refresh() override;
	// An opened pack isn't shown again when the player comes back.
	void Disappear() override;
	void OfferNextPack();
	Task<> ClaimPack() const;
	// When the first days are over, the tab has another page.
	void Renew() override;

	std::size_t offeredPack = 0;
};
