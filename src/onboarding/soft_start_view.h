#pragma once

#include "onboarding/book_selector.h"
#include "onboarding/dressup.h"
#include "sound/player_audio_source.h"
#include "ui/widgets/scratch_surface.h"
#include "ui/widgets/text_writer.h"
#include "ui/window/window.h"
#include "wallet/reward_animation.h"

class Mediator_UI_Soft_Start_Window;

// The first minutes of a new player: he wipes the night away, and the hostess of the game appears. She speaks, gets
// dressed, and lets him choose a first story. The window only shows the steps; its mediator says which one comes.
class Window_UI_Soft_Start : public Mediated_View<Window_UI_Soft_Start, Mediator_UI_Soft_Start_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void Init(Facade& facade) override;

	// Called when the current step is done. After a choice, `tag` is the key of the answer.
	std::function<void(const std::string& tag)> onStepCompleted;
	std::function<void()> onRewardTaken;
	// In seconds, between her appearance and her first words.
	float firstDialogueDelay = 1;

	void FadeIn(std::function<void()> onComplete = {}) const;
	void FadeOut(std::function<void()> onComplete) const;
	static void PlayMusic(Player_Audio_Source& player);

	void StartScratch();
	void FinishScratch() const;
	// A tap leads on, but not from a question, which has its answers.
	void ShowMessage(const std::string& text, bool isQuestion = false);
	bool IsSpeaking() const { return dialoguePanel.Alpha() > 0; }
	void HideMessage();
	void ShowRewardMessage();
	// To be called when the reward has arrived at its counter: the step is then done.
	void FinishReward();
	struct Answer
	{
		std::string key;
		std::string label;
	};
	void ShowChoices(const std::vector<Answer>& answers);
	void SetDialogueClickable(bool clickable) const { dialogueClickArea.SetActive(clickable); }

	Ref<Surface_Scratch> scratchSurface;
	Ref<Dressup_UI_Soft_Start> dressup;
	Ref<Selector_UI_Soft_Start_Genre> genreSelector;
	std::map<Currency, Ref<Holder_Reward_UI>> rewards;
	Image fade;

private:
	void WaveHint() const;
	void StopFades() const;
	// Fades out the old text in the bubble, or fades in an empty bubble. Then calls `then`.
	void EmptyBubble(std::function<void()> then);
	void ResizeAndAnimateMessage(const std::string& message, bool isQuestion);
	void ResizeAndShowReward() const;
	void ResizeBubble(float contentHeight) const;
	void Choose(const std::string& key);

	Node mainContainer;
	Image scratchFog;
	Node scratchHint;
	Node scratchHintIcon;
	Node dialoguePanel;
	Text characterName;
	Text dialogueText;
	Ref<TextWriter> textWriter;
	Node dialogueClickArea;
	Node choicesCanvasGroup;
	std::vector<Button> choices;
	std::vector<Text> choiceTexts;
	Node rewardRectTransform;
	Node rewardClickArea;
};
