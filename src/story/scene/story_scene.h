#pragma once

#include "story/choices/choice_panel.h"
#include "story/reader/playback.h"
#include "story/scene/stage.h"
#include "ui/window/window.h"

class Timer_Base_Choice;

// A line, and how it is shown.
struct Story_Line
{
	std::string characterName;
	std::string expression;
	bool instantEmotion = false;
	bool showTip = false;
	std::string message;
	// In place of the character's name in the story.
	std::string forceDisplayName;
	// The speaker stands on the other side.
	bool showInverted = false;
	bool isInnerMonologueMode = false;
	bool isPhoneMode = false;
};

class Mediator_UI_Story;

// The scene of a chapter: one of its stages shows who speaks, and the answers stand below. Whatever changes the scene
// asks the speaker to leave first.
class Facade_UI_Story : public Mediated_View<Facade_UI_Story, Mediator_UI_Story>
{
public:
	// Sent when answers appear that had to wait until the line was written.
	static constexpr Topic<> DisplayingChoices{"DisplayingChoices"};

	// All characters that speak in the chapter, except the player's, the narrator and the tutorial, which every chapter
	// has.
	std::vector<std::shared_ptr<const NpcAsset>> characters;
	Ref<Panel_Story_Choice> storyChoicePanel;
	Ref<Timer_Base_Choice> choiceTimerPanel;

	void Parts(View_Parts& parts) override;
	void Init(Facade& facade) override;

	// Returns false, and changes nothing, when the chapter has no such character.
	bool SetDialogueLine(const Story_Line& line);
	// The choices appear when the line is fully written.
	void SetPendingChoices(std::vector<InkChoiceVO> choices);

	void HideCurrentCharacterIfPresent(std::function<void()> onComplete);
	// Brings the speaker back without his line.
	void ShowCurrentCharacterIfPresent(std::function<void()> onComplete);
	// Hides the speaker until FadeInAfterTemporaryFadeOut brings him back with the same line.
	void TemporarilyFadeOut(std::function<void()> onComplete);
	void FadeInAfterTemporaryFadeOut(std::function<void()> onComplete);
	void FadeWholeWindow(bool isActive, bool stayClickable, std::function<void()> onComplete) const;

	void SetPlayerName(std::string_view name) const;
	void SetPlayerPhenotype(Look<Asset_Full_Player> asset) const;
	Ref<Behaviour_Player_Character> player;

	void SetShowTips(bool show) const;
	// To be called when phone mode ends. The next line would hide the shade too, but may come later, in another place.
	void HidePhoneShade() const { phoneShade.SetActive(false); }
	// Shows or hides the tip together with the menus.
	void FadeTips(bool areSeen) const;
	// For a few seconds.
	void ShowPremiumObj(std::string_view key);
	// For the development tools: start the timer of the answers, or end the chapter here.
	void ShowTimer10() const { StartTimer(10); }
	void ShowTimer6() const { StartTimer(6); }
	void ForceEndStory() const;
	// Empty when the chapter has no such character.
	Picture GetAudioCallCharacterSpritesWithName(std::string_view characterName) const;

private:
	using Stage = Behaviour_Common_Scene_Character;

	std::shared_ptr<const NpcAsset> FindCharacter(std::string_view characterName) const;
	Ref<Stage> FindStage(const Story_Line& line);
	Task<> SetupCharacterLine(Ref<Stage> stage, Story_Line line, bool refreshGraphics, bool resetFace);
	void OnFadeInAndWritingFinished();
	void StartTimer(float seconds) const;
	void ShowChoices(const std::vector<InkChoiceVO>& choices);
	bool IsHalfBody();

	Facade* facade = nullptr;
	Ref<Behaviour_Npc_Character> npc;
	Ref<Stage> narrator;
	Ref<Stage> tutorial;
	// Dims what lies around a phone.
	Node phoneShade;
	Node tipObj;
	Text localizedTxt;
	Text localizedTxt1;
	Node premiumObj;
	Text premiumText;

	Ref<Stage> _characterOnStage;
	bool _isCurrentlyInCharacterTransition = false;
	std::vector<InkChoiceVO> _pendingChoices;
	CharacterType _lastCharacterTypeForBackgroundPanning = CharacterType::Npc;
	bool _choicesAlignmentInverted = false;
	// Decided with the first line.
	std::optional<bool> _isHalfBody;
};

class Mediator_UI_Story : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_UI_Story";
	static constexpr Window_Source source{"UIStory"};
	Mediator_UI_Story(Facade_UI_Story& view, Facade& facade);

	const Ref<Facade_UI_Story> uiStory;

	void OnRemove() override;

	void SetPendingChoices(std::vector<InkChoiceVO> pendingChoices);
	void HideChoicesPanel(int selectedChoiceIndex);
	void SetChoicesClickable(bool isClickable) const { uiStory->storyChoicePanel->SetClickable(isClickable); }
	// Shows the player's balance if one of the current answers costs something, else hides it.
	void RestoreTopBarState() const;

private:
	void OnPlayerDataChanged() const;
	template <typename Asset>
	void Wear(const std::string& id, auto putOn) const;
	void OnWindowStackChanged();
	void ShowLobbyBarWithShop(const Mediator_UI_Window* top);
	void SetCurrencyRemainderActive(bool isActive) const;

	bool _hasPendingPremiumChoices = false;
	bool hasShownEndScreen = false;
	// Whether the balance was visible before the lobby's menu replaced it.
	bool hadCurrencyRemainder = false;
};

class Command_Display_Dialogue_Line : public Story_Command<Data_Dialogue_Line_Cmd>
{
public:
	using Story_Command::Story_Command;
	void Execute(const Data_Dialogue_Line_Cmd& data) override;
};
