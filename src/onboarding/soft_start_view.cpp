/*
 * Shows the steps on screen and reports back through callbacks, without knowing which step comes
 * next. A message passes through a chain: EmptyBubble clears the bubble, ResizeAndAnimateMessage
 * fits and writes the new text, and only when the writer is done can a tap call onStepCompleted. A
 * reward takes the place of the text in the same bubble. Taps are switched off before a
 * transition, since a second one during a fade would complete a step that the player hasn't seen
 * yet.
 */
#include "onboarding/soft_start_view.h"

#include "assets/localization.h"
#include "onboarding/soft_start_window.h"
#include "platform/scene/tween.h"
#include "ui/effects/interface_helpers.h"
#include "ui/effects/settings_animation.h"
#include "ui/window/common_canvas.h"

#include <algorithm>

namespace
{
// In seconds.
constexpr double start_and_end_fade = 1.5;
constexpr double bubble_fade = 0.5;
constexpr double old_words_fade = 0.2;
constexpr double hint_fade = 0.5;
constexpr double fog_delay = 1;
constexpr double scratch_start_delay = 0.5;
constexpr double scratch_resume_delay = 1;
constexpr double hint_sweep = 1;
constexpr double hint_rest = 0.2;
}

void Window_UI_Soft_Start::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("mainContainer", mainContainer);
	parts("scratchSurface", scratchSurface);
	parts("scratchFog", scratchFog);
	parts("scratchHint", scratchHint);
	parts("scratchHintIcon", scratchHintIcon);
	parts("dialoguePanel", dialoguePanel);
	parts("characterName", characterName);
	parts("characterMessage", dialogueText);
	parts("characterMessage", textWriter);
	parts("dialogueClickArea", dialogueClickArea);
	parts("choicesCanvasGroup", choicesCanvasGroup);
	parts("choices", choices);
	parts("choiceText", choiceTexts);
	parts("dressup", dressup);
	parts("genreSelector", genreSelector);
	parts("rewardRectTransform", rewardRectTransform);
	// Each currency that a reward step gives needs an entry here, as the mediator looks it up with
	// at(), which throws otherwise.
	parts("diamondsReward", rewards[Currency::Diamonds]);
	parts("keysReward", rewards[Currency::Keys]);
	parts("rewardClickArea", rewardClickArea);
	parts("fade", fade);
	parts.Value("firstDialogueDelay", firstDialogueDelay);
	parts.Call("OnDialogueClick", [this] { onStepCompleted({}); });
	parts.Call("OnRewardClick", [this] {
		// Switched off first, so that a second tap can't start a second payout.
		rewardClickArea.SetActive(false);
		onRewardTaken();
	});
}

void Window_UI_Soft_Start::Init(Facade& facade)
{
	UIWindow::Init(facade);
	const float bottom = Get<Mediator_Common_Canvas>(facade).bottomOffset;
	mainContainer.SetAnchoredPosition(mainContainer.AnchoredPosition() - Vec2{0, bottom});
	fade.SetActive(true);
	characterName.SetText(ToLocalized("#mascot_name"));
	// An alpha of 0 stands for no bubble: IsSpeaking reads it, and EmptyBubble then fades the
	// bubble in rather than the words out.
	dialoguePanel.SetAlpha(0);
	dialoguePanel.SetHeight(Settings_Animation::Shared().dialogStartHeight);
	scratchSurface->onScratchStarted.push_back([this] {
		// After a pause in the wiping, a delayed fade-in may be pending. Left alone, it would
		// bring the hint back while the player wipes again.
		KillTweens(scratchHint);
		FadeTo(scratchHint, 0, hint_fade);
	});
	scratchSurface->onScratchEnded.push_back([this] { FadeTo(scratchHint, 1, hint_fade).Delay(scratch_resume_delay); });
	scratchSurface->onDissolveStarted.push_back([this] {
		FadeTo(Node(scratchFog), 0, hint_fade).Delay(fog_delay).OnComplete([this] { scratchFog.SetActive(false); });
		KillTweens(scratchHint);
		FadeTo(scratchHint, 0, hint_fade);
	});
	WaveHint();
}

void Window_UI_Soft_Start::WaveHint() const
{
	const float x = scratchHintIcon.AnchoredPosition().x;
	Sequence(scratchHintIcon)
		.AppendWait(hint_rest)
		.Append(MoveXTo(scratchHintIcon, -x, hint_sweep).SetEase(Ease::in_out_cubic))
		.AppendWait(hint_rest)
		.Loops(-1, true);
}

// Doesn't activate the fade itself: Init or FadeOut must have done so. The callback runs before
// the fade is hidden.
void Window_UI_Soft_Start::FadeIn(std::function<void()> onComplete) const
{
	FadeTo(Node(fade), 0, start_and_end_fade).OnComplete([this, onComplete = std::move(onComplete)] {
		if (onComplete)
			onComplete();
		fade.SetActive(false);
	});
}

void Window_UI_Soft_Start::FadeOut(std::function<void()> onComplete) const
{
	fade.SetActive(true);
	GetNode().MoveToFront();
	FadeTo(Node(fade), 1, start_and_end_fade).OnComplete(std::move(onComplete));
}

void Window_UI_Soft_Start::PlayMusic(Player_Audio_Source& player)
{
	const Clip music = LoadClip("Welcome");
	player.Clear();
	player.AddAudioClip(music);
	player.ChangeClip(music.Name(), 0, 0, true);
}

void Window_UI_Soft_Start::StartScratch()
{
	scratchSurface->GetNode().SetActive(true);
	scratchFog.SetActive(true);
	scratchHint.SetAlpha(0);
	CallLater(*this, scratch_start_delay, [this] {
		scratchHint.SetActive(true);
		FadeTo(scratchHint, 1, hint_fade);
	});
}

void Window_UI_Soft_Start::FinishScratch() const
{
	scratchSurface->GetNode().SetActive(false);
	// If the player has gone on wiping, the hint may be fading in again.
	scratchHint.SetActive(false);
}

void Window_UI_Soft_Start::ShowMessage(const std::string& text, bool isQuestion)
{
	// The text is copied, because the caller's string may be gone when the fade ends.
	EmptyBubble([this, text, isQuestion] { ResizeAndAnimateMessage(text, isQuestion); });
}

void Window_UI_Soft_Start::EmptyBubble(std::function<void()> then)
{
	SetDialogueClickable(false);
	// Stopped before the alpha is read; a HideMessage under way would otherwise keep pulling it
	// down to 0.
	StopFades();
	const float alpha = dialoguePanel.Alpha();
	if (alpha < 1)
	{
		dialogueText.SetText("");
		// The time shrinks with what is left to fade: from 0 it takes 0.5 s, from 0.4 only 0.3 s.
		FadeTo(dialoguePanel, 1, bubble_fade * (1 - alpha)).OnComplete(std::move(then));
	}
	else
		FadeTo(Node(dialogueText), 0, old_words_fade).OnComplete(std::move(then));
}

void Window_UI_Soft_Start::StopFades() const
{
	KillTweens(dialoguePanel);
	KillTweens(dialogueText);
}

void Window_UI_Soft_Start::ResizeAndAnimateMessage(const std::string& message, bool isQuestion)
{
	// The text must be set before its height is asked for. Its alpha is restored below, as
	// EmptyBubble may have faded the old words out.
	dialogueText.SetText(message);
	ResizeBubble(dialogueText.PreferredHeight());
	dialogueText.SetAlpha(1);
	textWriter->EnableWriter([this, isQuestion] { SetDialogueClickable(!isQuestion); });
}

void Window_UI_Soft_Start::ResizeBubble(float contentHeight) const
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	// The width stays. With a minimum of 200 and a padding of 60, say, a content height of 100
	// gives 200, and one of 300 gives 360.
	const Vec2 size = {
		dialoguePanel.SizeDelta().x, std::max(settings.minDialogHeight, contentHeight + settings.dialogPadding)};
	TweenTo(dialoguePanel, &Node::SizeDelta, &Node::SetSizeDelta, size, settings.unfoldingDialogDuration)
		.SetEase(Ease::out_back);
}

void Window_UI_Soft_Start::HideMessage()
{
	SetDialogueClickable(false);
	StopFades();
	// Emptied only at the end, so that the words fade together with the bubble.
	FadeTo(dialoguePanel, 0, bubble_fade).OnComplete([this] { dialogueText.SetText(""); });
}

void Window_UI_Soft_Start::ShowRewardMessage()
{
	EmptyBubble([this] { ResizeAndShowReward(); });
}

void Window_UI_Soft_Start::ResizeAndShowReward() const
{
	dialogueText.SetActive(false);
	rewardRectTransform.SetActive(true);
	rewardRectTransform.SetAlpha(0);
	FadeTo(rewardRectTransform, 1, bubble_fade);
	ResizeBubble(rewardRectTransform.Size().y);
	rewardClickArea.SetActive(true);
}

void Window_UI_Soft_Start::FinishReward()
{
	HideMessage();
	FadeTo(rewardRectTransform, 0, bubble_fade).OnComplete([this] {
		rewardRectTransform.SetActive(false);
		// The text is brought back before the step is completed, since the next step may write
		// into it at once.
		dialogueText.SetActive(true);
		onStepCompleted({});
		Facade::GetInstance().SendNotification(
			Proxy_Soft_Start::AnalyticsSoftStartProgress, SoftStartAnalyticsEvent::RewardFinish);
	});
}

void Window_UI_Soft_Start::ShowChoices(const std::vector<Answer>& answers)
{
	SetDialogueClickable(false);
	// The buttons set the limit: with three of them and two answers the third is hidden, and an
	// answer beyond the last button isn't shown.
	for (std::size_t i = 0; i < choices.size(); ++i)
	{
		choices[i].SetActive(i < answers.size());
		if (i >= answers.size())
			continue;
		choiceTexts[i].SetText(answers[i].label);
		SetOnClickListener(choices[i], [this, key = answers[i].key] { Choose(key); });
	}
	choicesCanvasGroup.SetActive(true);
	choicesCanvasGroup.SetBlocksTouches(true);
	FadeTo(choicesCanvasGroup, 1, bubble_fade);
}

void Window_UI_Soft_Start::Choose(const std::string& key)
{
	// For the half second of fading the buttons are still there, and a second tap would complete
	// the following step as well.
	choicesCanvasGroup.SetBlocksTouches(false);
	FadeTo(choicesCanvasGroup, 0, bubble_fade);
	onStepCompleted(key);
	Facade::GetInstance().SendNotification(Proxy_Soft_Start::AnalyticsSoftStartQuestionLike,
		key == Config_Soft_Start::sfLaunchBookReselection1 ? "yes" : "no");
}
