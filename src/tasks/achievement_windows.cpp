/*
 * Runs two views of the player's achievements: a full-screen list, rebuilt whole while it is open,
 * and a notice that slides in with progress. The notice works as a queue. Messages from
 * Proxy_Achievements put names into achievementPopupsQueue, ShowNext takes one when nothing is
 * shown, paid or blocked, and ShowPopup plays it as a timed sequence, with Pay in the middle if
 * there is something to claim. The end of the sequence, the end of the reward and every change of
 * the block lead back to ShowNext, so no timer has to poll the queue.
 */
#include "tasks/achievement_windows.h"

#include "closet/closet_button.h"
#include "closet/closet_window.h"
#include "core/lists/collection_extensions.h"
#include "lobby/loading/lobby_reload.h"
#include "lobby/pages/navigation_bar.h"
#include "platform/data/text.h"
#include "shop/premium_subscription.h"
#include "story/reader/playback.h"
#include "story/reader/story_block.h"
#include "wallet/reward_items.h"

static const Window_Class<Window_UI_Achievements, Mediator_UI_Achievements_Window> list;
static const Window_Class<Window_UI_Achievement_Popup, Mediator_UI_Achievement_Popup> popup;
static const End_With_Lobby end({Mediator_UI_Achievements_Window::Name});

void Window_UI_Achievements::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("tasks", tasks);
	parts("task", task);
}

Mediator_UI_Achievements_Window::Mediator_UI_Achievements_Window(Window_UI_Achievements& window, Facade& facade)
	: View_Mediator(Name, window, facade)
{
	Hear({Proxy_Achievements::OnAchievementClaimed, Proxy_Achievements::OnAchievementCompleted,
			 Proxy_Achievements::OnAchievementStageChanged, Proxy_Premium_Subscription::OnSubscriptionActivated,
			 Proxy_Premium_Subscription::OnSubscriptionExpired},
		WhileOpen([this] { Refresh(); }));
}

void Mediator_UI_Achievements_Window::Show()
{
	Refresh();
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
	window->GetNode().SetActive(true);
	window->MoveToFront();
	// After MoveToFront, which would otherwise leave the window above the bar.
	if (const auto* bar = Find<Mediator_Navigation_Bar>(facade))
		bar->PutOnTop();
	// Show may run again while the window is open; the exchange reports the full screen once per
	// opening, matching the single report in Close.
	if (!std::exchange(isOpen, true))
		TellFullScreenShown();
	SendNotification(OnAchievementWindowShown);
}

void Mediator_UI_Achievements_Window::Close(std::function<void()> onComplete)
{
	LeaveStack();
	if (std::exchange(isOpen, false))
	{
		window->GetNode().SetActive(false);
		TellFullScreenHidden();
	}
	// Runs even when the window was closed already, so a caller waiting for the end is not left
	// hanging.
	if (onComplete)
		onComplete();
}

void Mediator_UI_Achievements_Window::Refresh() const
{
	auto& model = Get<Proxy_Achievements>(facade);
	std::vector<Player_Task> achievements = model.GetAchievements();
	// The present (DailyReward) is shown in the shop instead.
	std::erase_if(achievements, [](const Player_Task& task) { return task.name == Proxy_Achievements::DailyReward; });
	// A claim sends OnAchievementClaimed, which the constructor listens to, so the list is rebuilt
	// without a call here.
	ShowTasks(window->tasks, window->task, achievements,
		[&model](const std::string& name, const auto& seenAt) { model.Claim(name, seenAt); });
}

void Window_UI_Achievement_Popup::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("windowTransform", windowTransform);
	parts("fadeInPosition", fadeInPosition);
	parts("fadeOutPosition", fadeOutPosition);
	parts("icon", icon);
	parts("text", text);
	parts("progressFill", progressFill);
	parts("progressText", progressText);
	parts("rewardUI", rewardUI);
}

Mediator_UI_Achievement_Popup::Mediator_UI_Achievement_Popup(Window_UI_Achievement_Popup& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	for (const auto& topic :
		{Proxy_Achievements::OnAchievementStageChanged, Proxy_Achievements::OnAchievementCompleted})
		Hear(topic, [this](const std::string& achievement) { Add(achievement); });
	Hear({Panel_Call_And_Closet_Buttons::ClosetButtonPressed}, [this] { SetBlocked(true); });
	Hear({Mediator_Look_Closet_Window::OnLookClosetClosed}, [this] { SetBlocked(false); });
	Hear(Proxy_Something_Is_Blocking_Further_Progress::OnStoryBlockedKeyChanged, [this](const std::string& key) {
		// An empty key leaves the block as it was. Otherwise only a choice or a dialogue line lets
		// notices through.
		if (!key.empty())
			SetBlocked(!EqualsIgnoreCase(key, "Choices") && !EqualsIgnoreCase(key, "DialogueLine"));
	});
	Hear({Proxy_Achievements::OnAchievementAnimation_RewardFinished}, [this] {
		// Cleared before ShowNext, which would otherwise still count the notice as busy.
		isPaying = false;
		ShowNext();
	});
	Hear({Command_Parse_Next_Cmd_And_Continue::UnloadStoryAndGoToLobby}, [this] { Clear(); });
}

void Mediator_UI_Achievement_Popup::Add(const std::string& achievement)
{
	if (!Proxy_Achievements::ShouldShowPopupForAchievement(achievement))
		return;
	// Two waiting steps are shown as one.
	AddIfNotPresent(achievementPopupsQueue, achievement);
	ShowNext();
}

void Mediator_UI_Achievement_Popup::SetBlocked(bool isBlocked)
{
	isPopupShowingBlocked = isBlocked;
	ShowNext();
}

void Mediator_UI_Achievement_Popup::ShowNext()
{
	// The reward can outlast the notice, so a hidden node alone does not mean that the next one
	// may come.
	const bool isShown = window->GetNode().IsActive() || isPaying;
	if (isShown || isPopupShowingBlocked || achievementPopupsQueue.empty())
		return;
	// A copy, since the erase below destroys the element.
	const std::string next = achievementPopupsQueue.front();
	achievementPopupsQueue.erase(achievementPopupsQueue.begin());
	// The state is read now and not when the name was queued, so a notice that has waited shows
	// the latest stage.
	ShowPopup(Get<Proxy_Achievements>(facade).GetAchievement(next));
}

// Needs a task with at least one reward and a target above zero. Add ensures both, as it lets
// through only names from the achievements table.
void Mediator_UI_Achievement_Popup::ShowPopup(const Player_Task& achievement)
{
	constexpr double sliding = 0.3;
	// These names refer into the caller's temporary task. The callbacks below run after it is
	// gone, so they capture copies.
	const auto& [name, text, stage, target, rewards, isClaimed, picture, title, waitsUntil] = achievement;
	const auto tell = [this, target](int done) {
		window->progressText.SetText(Format("{0}/{1}", std::min(done, target), target));
	};
	window->text.SetText(text);
	window->icon.SetPicture(LoadPicture(picture));
	window->rewardUI->Show(DrawingOf(rewards.front().type), Format("x{0}", rewards.front().amount));
	window->rewardUI->GetNode().SetAlpha(1);
	window->rewardUI->GetNode().SetRotation(0);
	// Starts one stage back and then grows to the present one. At stage 1 of 2 the bar goes from 0
	// to 0.5 and the text from 0/2 to 1/2.
	window->progressFill.SetValue(float(stage - 1) / float(target));
	tell(stage - 1);
	window->GetNode().SetActive(true);
	window->GetNode().MoveToFront();
	window->windowTransform.SetAnchoredPosition(window->fadeOutPosition.AnchoredPosition());

	running.Kill();
	running = Sequence(window->GetNode());
	running.Unscaled();
	running.Append(
		MoveTo(window->windowTransform, window->fadeInPosition.AnchoredPosition(), sliding).SetEase(Ease::out_sine));
	running.Append(TweenTo(
		window->GetNode(), [this] { return window->progressFill.Value(); },
		[this](float value) { window->progressFill.SetValue(value); }, float(stage) / float(target), 0.3)
			.SetEase(Ease::out_sine));
	// At 0.5 seconds: the slide ends at 0.3 and the bar fills until 0.6, so the number changes
	// while the bar moves.
	running.InsertCall(sliding + 0.2, [tell, stage] { tell(stage); });
	if (achievement.CanBeClaimed())
	{
		// The last turn ends at 0 and leaves the reward upright.
		for (const float degrees : {7.f, -7.f, 7.f, -7.f, 0.f})
			running.Append(TurnTo(window->rewardUI->GetNode(), degrees, 0.1).SetEase(Ease::in_out_sine));
		running.AppendWait(0.2).AppendCall([this, name] { Pay(name); }).AppendWait(0.3);
	}
	else
		running.AppendWait(1.5);
	running.Append(
		MoveTo(window->windowTransform, window->fadeOutPosition.AnchoredPosition(), sliding).SetEase(Ease::in_sine));
	running.AppendWait(0.2).OnComplete([this] {
		window->GetNode().SetActive(false);
		ShowNext();
	});
	SendNotification(OnAchievementPopupShown, name);
}

// The next notice waits until the player has seen what he got.
void Mediator_UI_Achievement_Popup::Pay(const std::string& achievement)
{
	// Asks again whether there is something to claim, because the player may have claimed it
	// elsewhere since the notice appeared. Claim would then return without starting the reward,
	// and no RewardFinished message would come to clear isPaying. The flag is set before Claim, so
	// that it stands before the reward can end.
	auto& model = Get<Proxy_Achievements>(facade);
	isPaying = model.GetAchievement(achievement).CanBeClaimed();
	model.Claim(achievement, window->rewardUI);
	window->rewardUI->GetNode().SetAlpha(0);
}

void Mediator_UI_Achievement_Popup::Clear()
{
	// Stops the sequence first, so that its later steps can't pay or show anything after the story
	// is left.
	running.Kill();
	window->GetNode().SetActive(false);
	achievementPopupsQueue.clear();
	isPopupShowingBlocked = false;
	if (std::exchange(isPaying, false))
		CloseWindows(facade, {"Mediator_UI_Diamonds_Reward_Animation_Window"});
}
