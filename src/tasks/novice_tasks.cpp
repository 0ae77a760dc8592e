/*
 * Keeps the novice tasks and their packs, and runs the page that shows them. Fixed tables say what
 * each task asks and gives, while the profile holds the stages, the ids already counted and what
 * has been claimed; the two are joined afresh into Player_Task lists on each request. Deeds enter
 * by Count and taps by Claim. Both lead to notifications, on which the page reads the lists again.
 * Packs go through the same Claim as tasks, told apart by the prefix of their names.
 */
#include "tasks/novice_tasks.h"

#include "assets/localization.h"
#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "ui/widgets/list_rows.h"
#include "ui/widgets/reward_widgets.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_NoviceTask> noviceTasks;
static const Window_Class<Window_UI_NoviceTask, Mediator_UI_NoviceTask_Window> registered;
static const Component_Class<Parcel> parcel;
static const Component_Class<Parcel_Offer> parcelOffer;

namespace
{
using Type = VO_Purchase_Item::Type;

struct Novice_Task
{
	// The key to the stage and the claim in the profile. Under a new name, a task would start
	// again from 0.
	std::string name;
	const char* text;
	// Any one of these deeds moves the task on by one.
	std::vector<Deed> counts;
	int target;
	std::vector<VO_Purchase_Item> rewards;
	const char* picture;
};

const std::vector<Deed> any_free_choice = {Deed::free_choice, Deed::look, Deed::outfit, Deed::premium_outfit};

const Novice_Task all_tasks[] = {
	{"Change_hairstyle", "#starter_quests_1", {Deed::free_choice}, 1, {{Type::Token, 10}}, "events/pin_signpost"},
	{"Change_clothing", "#starter_quests_2", {Deed::free_choice}, 1, {{Type::Token, 10}}, "events/pin_signpost"},
	{"High_quality_selection_One", "#starter_quests_3", {Deed::premium_choice}, 1,
		{{Type::Token, 10}, {Type::Flowers, 1}}, "events/pin_signpost_gilt"},
	{"High_quality_selection_Five", "#starter_quests_4", {Deed::premium_choice}, 5,
		{{Type::Token, 20}, {Type::Flowers, 5}}, "events/pin_signpost_gilt"},
	{"High_quality_selection_Ten", "#starter_quests_5", {Deed::premium_choice}, 10,
		{{Type::Token, 40}, {Type::Flowers, 10}}, "events/pin_signpost_gilt"},
	{"Complete_any_chapter_One", "#starter_quests_6", {Deed::chapter}, 1, {{Type::Token, 5}}, "events/pin_open_book"},
	{"Complete_any_chapter_Three", "#starter_quests_7", {Deed::chapter}, 3, {{Type::Token, 10}}, "events/pin_books"},
	{"Complete_any_chapter_Six", "#starter_quests_8", {Deed::chapter}, 6, {{Type::Token, 30}, {Type::Flowers, 2}},
		"events/pin_books"},
	{"Free_selection_Ten", "#starter_quests_9", any_free_choice, 15, {{Type::Token, 10}, {Type::Flowers, 3}},
		"events/pin_dress"},
	{"Free_selection_Thirty", "#starter_quests_10", any_free_choice, 30, {{Type::Token, 30}, {Type::Flowers, 5}},
		"events/pin_dress"},
};

// By the number of tasks that each one asks for.
const std::map<int, std::vector<VO_Purchase_Item>> packs = {
	{3, {{Type::Token, 30}, {Type::Keys, 1}}},
	{8, {{Type::Token, 80}, {Type::Keys, 3}, {Type::xuanze_piaos, 1}}},
	{10, {{Type::Token, 120}, {Type::Keys, 5}, {Type::xuanze_piaos, 2}}},
};
// Claim takes every name with this prefix for a pack, so no task in the table may begin with it.
constexpr std::string_view pack_name = "pack_";
constexpr double pack_delay = 0.3;

Proxy_Player_Playthrough_Progress& Profile(const Facade& facade)
{
	return Get<Proxy_Player_Playthrough_Progress>(facade);
}

// Takes an index from 0, while the pictures count from 1: pack 0 has events/parcel_1.
std::string PictureOfParcel(std::size_t pack)
{
	return "events/parcel_" + std::to_string(pack + 1);
}
}

bool Proxy_NoviceTask::IsNoviceTaskExpire() const
{
	return Profile(facade).IsNoviceTaskExpire() || std::ranges::all_of(GetTasks(), &Player_Task::isClaimed);
}

std::vector<Player_Task> Proxy_NoviceTask::GetTasks() const
{
	// The list is a snapshot: a later deed or claim doesn't change it, so callers ask again.
	const VO_NoviceTask& record = Profile(facade).data.noviceTask;
	std::vector<Player_Task> tasks;
	for (const Novice_Task& task : all_tasks)
		tasks.push_back({task.name, ReplaceAll(ToLocalized(task.text, facade), "${count}", std::to_string(task.target)),
			StageOf(task.name, record.novicetaskStages), task.target, task.rewards,
			Contains(record.claimedNovicetasks, task.name), task.picture});
	return tasks;
}

std::vector<Player_Task> Proxy_NoviceTask::GetPacks() const
{
	// Claimed tasks still count as completed. With 8 of them done, pack_3 and pack_8 can be
	// claimed and pack_10 stands at 8 of 10. The map sorts by target, and this order gives each
	// pack the index that the page uses.
	const auto completed = int(std::ranges::count_if(GetTasks(), &Player_Task::IsCompleted));
	std::vector<Player_Task> tasks;
	for (const auto& [target, rewards] : packs)
		tasks.push_back({std::string(pack_name) + std::to_string(target), {}, completed, target, rewards,
			Contains(Profile(facade).data.noviceTask.novicetaskPacks, target)});
	return tasks;
}

std::vector<Player_Task> Proxy_NoviceTask::GetTasksAndPacks() const
{
	std::vector<Player_Task> all = GetTasks();
	std::ranges::move(GetPacks(), std::back_inserter(all));
	return all;
}

void Proxy_NoviceTask::Claim(const std::string& name, const Ref<Holder_Reward_UI>& seenAt)
{
	const auto tasks = GetTasksAndPacks();
	const auto task = std::ranges::find(tasks, name, &Player_Task::name);
	// An unknown name, an unfinished task and a second tap all end here.
	if (task == tasks.end() || !task->CanBeClaimed())
		return;
	auto& profile = Profile(facade).data;
	// The deadline is part of the id, so the same task under another deadline would be another
	// gift.
	const Gift gift{.id = Format("novice_task/{0}/{1}", profile._frisetNoviceTaskTicks.Ticks(), name),
		.source = Proxy_Player_Monetary_Data::SourceNoviceTask,
		.reason = AddCurrencyObjectId::NoviceTask};
	const bool isNew = GiveItems(gift, task->rewards, facade);
	VO_NoviceTask& record = profile.noviceTask;
	// A pack is recorded by its target and a task by its name, just as GetPacks and GetTasks look
	// them up.
	const bool isPack = name.starts_with(pack_name);
	if (isPack)
		record.novicetaskPacks.push_back(task->target);
	else
		record.claimedNovicetasks.push_back(name);
	// The claim is stored before the animation starts. Nobody waits for the animation, so the
	// notification goes out while it may still be running.
	Profile(facade).Save();
	if (isNew && !isPack)
		Forget(ShowTaskRewards(task->rewards, seenAt, facade));
	SendNotification(OnNoviceTaskClaimed, name);
}

// One deed can move several tasks: the first premium choice counts for the tasks of one, five and
// ten.
std::vector<Task_News> Proxy_NoviceTask::Count(Deed deed, const std::string& id)
{
	if (IsNoviceTaskExpire())
		return {};
	std::vector<Task_News> news;
	for (const Novice_Task& task : all_tasks)
	{
		VO_NoviceTask_Stage& entry = EntryOf(task.name, Profile(facade).data.noviceTask.novicetaskStages);
		// The id is tested last because the test also records it. A finished task, or one that
		// doesn't count this deed, must not note the id. Without an id there is no test, and each
		// deed counts.
		if (entry.stage >= task.target || !Contains(task.counts, deed) ||
			(!id.empty() && !AddIfNotPresent(entry._selectChoices, id)))
			continue;
		++entry.stage;
		// A task with target 1 goes straight to completed, without news of a changed stage.
		news.push_back({entry.stage < task.target ? OnNoviceTaskStageChanged : OnNoviceTaskCompleted, task.name});
	}
	return news;
}

std::optional<int> Proxy_NoviceTask::NumberForBar() const
{
	// Unlike IsNoviceTaskExpire, this looks at the packs too: with all tasks claimed and a pack
	// left, the tab still has a number. Once the time is up there is none, whatever is left.
	const auto all = GetTasksAndPacks();
	if (Profile(facade).IsNoviceTaskExpire() || std::ranges::all_of(all, &Player_Task::isClaimed))
		return std::nullopt;
	return CountToClaim(all);
}

void Parcel::Parts(View_Parts& parts)
{
	parts("progress", progress);
	parts("remark", remark);
	parts("open", open);
}

void Parcel::Show(const Player_Task& pack) const
{
	progress.SetValue(float(pack.stage) / float(pack.target));
	// Capped for the eye: with 8 completed tasks, the pack for 3 reads 3/3, not 8/3.
	remark.SetText(Format("{0}/{1}", std::min(pack.stage, pack.target), pack.target));
	open.SetActive(pack.isClaimed);
}

void Parcel_Offer::Parts(View_Parts& parts)
{
	Window_Common_Closable::Parts(parts);
	parts("PackInfo", info);
	parts("PackInfoButton", button);
	parts("PackRewardPanel", rewardPanel);
	parts("PackIconBG", closed);
	parts("PackIconBGOpen", open);
	parts("rewards", rewards);
	parts("reward", reward);
}

void Parcel_Offer::Offer(std::size_t index)
{
	// One view serves all packs, so this also undoes what Open did for the one before.
	closed.SetPicture(LoadPicture(PictureOfParcel(index)));
	open.SetPicture(LoadPicture(PictureOfParcel(index) + "_open"));
	info.SetActive(true);
	rewardPanel.SetActive(false);
	// The next one takes the place of the one before.
	if (GetNode().IsActive())
		FadeInWithoutAnimation();
	else
		FadeIn();
}

Task<> Parcel_Offer::Rattle() const
{
	// The button takes no touches during the shake, so a second tap can't start a second claim.
	button.SetBlocksTouches(false);
	co_await PunchRotation(closed, 8, 0.7).Ended();
	button.SetBlocksTouches(true);
}

void Parcel_Offer::Open(const Player_Task& pack) const
{
	ShowRows<Holder_Reward_UI>(rewards, reward, pack.rewards, [](const auto& shown, const VO_Purchase_Item& item) {
		shown.Show(DrawingOf(item.type), std::to_string(item.amount));
	});
	info.SetActive(false);
	rewardPanel.SetActive(true);
}

void Window_UI_NoviceTask::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("countdown", countdown);
	parts("tasks", tasks);
	parts("task", task);
	parts("parcels", parcels);
	parts("parcel", parcel);
	// The view numbers its parcels from 1, OfferPack from 0.
	parts.Call("OpenParcel", [this](int number) { mediator->OfferPack(std::size_t(number) - 1); });
	parts.Call("OnClaimPack", [this] { mediator->OnClaimPack(); });
	parts.Call("ClosePackRewardPanel", [this] { mediator->ClosePackRewardPanel(); });
}

Mediator_UI_NoviceTask_Window::Mediator_UI_NoviceTask_Window(Window_UI_NoviceTask& window, Facade& facade)
	: Tab_Window(window, facade)
{
	Hear({Proxy_NoviceTask::OnNoviceTaskStageChanged, Proxy_NoviceTask::OnNoviceTaskCompleted,
			 Proxy_NoviceTask::OnNoviceTaskClaimed},
		WhileOpen([this] { Refresh(); }));
}

void Mediator_UI_NoviceTask_Window::OpenTab()
{
	Tab_Window::OpenTab();
	// Both checks wait until the delay is over, as the player may have left the page or tapped a
	// parcel himself meanwhile.
	CallLater(*window, pack_delay, [this] {
		if (IsOpen() && !window->parcel->GetNode().IsActive())
			OfferNextPack();
	});
}

void Mediator_UI_NoviceTask_Window::Disappear()
{
	// OpenTab offers a pack only while the large parcel is hidden, so leaving it active would stop
	// the next offer.
	window->parcel->GetNode().SetActive(false);
	Tab_Window::Disappear();
}

void Mediator_UI_NoviceTask_Window::OfferNextPack()
{
	// The first pack that can be claimed is the one with the smallest target. If there is none,
	// nothing appears.
	const auto all = Get<Proxy_NoviceTask>(facade).GetPacks();
	const auto next = std::ranges::find_if(all, &Player_Task::CanBeClaimed);
	if (next != all.end())
		OfferPack(std::size_t(next - all.begin()));
}

void Mediator_UI_NoviceTask_Window::OfferPack(std::size_t index)
{
	// Kept for ClaimPack, which gets no index from the button.
	offeredPack = index;
	window->parcel->Offer(index);
}

void Mediator_UI_NoviceTask_Window::OnClaimPack() const
{
	StartRoutine(*window->parcel, ClaimPack());
}

Task<> Mediator_UI_NoviceTask_Window::ClaimPack() const
{
	co_await window->parcel->Rattle();
	auto& model = Get<Proxy_NoviceTask>(facade);
	// A copy, read after the shake and before the claim. Open still needs its rewards once Claim
	// has changed the profile and refreshed the page.
	const Player_Task pack = model.GetPacks().at(offeredPack);
	model.Claim(pack.name);
	window->parcel->Open(pack);
}

void Mediator_UI_NoviceTask_Window::ClosePackRewardPanel()
{
	window->parcel->FadeOut();
	// Several packs may be waiting: with 8 completed tasks, pack_8 follows pack_3.
	OfferNextPack();
}

void Mediator_UI_NoviceTask_Window::Renew()
{
	// Not while the player is looking at what he got.
	const bool isInFront = Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(*this);
	auto& bar = Get<Mediator_Navigation_Bar>(facade);
	if (isInFront && !window->parcel->GetNode().IsActive())
		bar.OnTabChanged(bar.TaskTab());
}

void Mediator_UI_NoviceTask_Window::Refresh()
{
	// The novice tasks end by the phone's clock, but the countdown uses the server's.
	const Time_Span left = Profile(facade).data._frisetNoviceTaskTicks - DeviceUtcNow();
	// Only the time left is taken from the phone. If it shows 13:00, the deadline is 15:00 and the
	// server says 12:00, the countdown runs to 14:00 server time, which is the same two hours.
	window->countdown->Start(Get<Proxy_Time_Server>(facade).GetUtcDateNow() + left);
	auto& model = Get<Proxy_NoviceTask>(facade);
	ShowTasks(window->tasks, window->task, model.GetTasks(),
		[&model](const std::string& name, const auto& seenAt) { model.Claim(name, seenAt); });
	const auto all = model.GetPacks();
	// The layout may hold fewer parcels than there are packs, or more.
	for (std::size_t i = 0; i < std::min(all.size(), window->parcels.size()); ++i)
		window->parcels[i]->Show(all[i]);
}
