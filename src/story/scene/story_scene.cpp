/*
 * Brings the story's lines and choices to the screen. A dialogue command is turned into a
 * Story_Line, which finds the stage of its speaker and is written there once the previous speaker
 * has left. _characterOnStage holds the stage in use and is empty while speakers change. Choices
 * that arrive before the line is finished wait in _pendingChoices. The mediator listens to the
 * rest of the game and keeps the player's looks, the prices and the balances in step with it.
 */
#include "story/scene/story_scene.h"

#include "assets/language_extensions.h"
#include "assets/localization.h"
#include "books/book_catalogue.h"
#include "core/made_at_start.h"
#include "player/playthrough_profile.h"
#include "story/chapter/chapter_state.h"
#include "story/chapter/end_chapter.h"
#include "story/chapter/neighbours.h"
#include "story/choices/choice_timer.h"
#include "story/scene/backgrounds.h"
#include "story/scene/story_menus.h"
#include "ui/effects/interface_helpers.h"
#include "ui/messages/custom_message.h"
#include "ui/messages/message_panel.h"
#include "ui/window/common_canvas.h"

static const Window_Class<Facade_UI_Story, Mediator_UI_Story> registered;
static const Made_At_Start<Command_Display_Dialogue_Line> displayLine;

namespace
{
constexpr char player_speaker[] = "Player";
constexpr double notice_seconds = 5;

// Those who speak without being seen.
std::shared_ptr<const NpcAsset> MakeVoice(const char* name)
{
	const auto voice = std::make_shared<NpcAsset>();
	voice->name = voice->storyNameId = name;
	// This type keeps the voices from being mirrored and from the set-up of body and face that an
	// Npc gets.
	voice->characterType = CharacterType::Narrator;
	return voice;
}
const std::shared_ptr<const NpcAsset> voices[] = {MakeVoice("Narrator"), MakeVoice("Tutorial")};
}

void Facade_UI_Story::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("npcCommon", npc);
	parts("playerCommon", player);
	parts("narratorCommon", narrator);
	parts("tutorialCommon", tutorial);
	parts("storyChoicePanel", storyChoicePanel);
	parts("choiceTimerPanel", choiceTimerPanel);
	parts("phoneShade", phoneShade);
	parts("tipObj", tipObj);
	parts("localizedTxt", localizedTxt);
	parts("localizedTxt1", localizedTxt1);
	parts("premiumObj", premiumObj);
	parts("premiumText", premiumText);
}

// Has to run before any method that goes through facade, such as SetDialogueLine.
void Facade_UI_Story::Init(Facade& gameFacade)
{
	UIWindow::Init(gameFacade);
	facade = &gameFacade;
}

std::shared_ptr<const NpcAsset> Facade_UI_Story::FindCharacter(std::string_view characterName) const
{
	const auto isMeant = [characterName](const auto& one) { return one && one->storyNameId == characterName; };
	if (const auto found = FindFirst(characters, isMeant))
		return found;
	// The voices come second, so a character of the chapter with the same name is preferred.
	const auto voice = std::ranges::find_if(voices, isMeant);
	if (voice != std::end(voices))
		return *voice;
	Logger_Orvane::LogError(Format("Can't find character with name {0}", characterName));
	return nullptr;
}

// Does more than search: it also puts the character on the stage it returns. The result is empty
// for an unknown name, and the player's stage can come back without a character when no body is
// loaded, so the caller checks both.
Ref<Facade_UI_Story::Stage> Facade_UI_Story::FindStage(const Story_Line& line)
{
	if (line.characterName == player_speaker)
	{
		// Until the player has chosen a body for his character, she has the first one of the chapter.
		const auto* bodies = Find<Proxy_Loaded_Player_Phenotypes>(*facade);
		if (!player->character && bodies && !bodies->phenotypes.empty())
			SetPlayerPhenotype(bodies->phenotypes.front());
		return player;
	}
	const auto character = FindCharacter(line.characterName);
	if (!character)
		return {};
	if (character->characterType == CharacterType::Npc)
	{
		npc->SetCharacter(character);
		return npc;
	}
	// Each type other than Npc ends up here, on the narrator's stage unless the name is Tutorial.
	const Ref<Stage>& stage = line.characterName == "Tutorial" ? tutorial : narrator;
	stage->character = character;
	return stage;
}

bool Facade_UI_Story::SetDialogueLine(const Story_Line& line)
{
	// Must be asked before FindStage. All Npcs share one stage, and FindStage overwrites its
	// character, after which the old speaker would look like the new one.
	const bool isSameSpeaker = _characterOnStage && _characterOnStage->character->storyNameId == line.characterName;
	const Ref<Stage> stage = FindStage(line);
	if (!stage || !stage->character)
	{
		Logger_Orvane::LogError(Format("No character with scene name id of {0}", line.characterName));
		return false;
	}
	_isCurrentlyInCharacterTransition = true;
	const CharacterType type = stage->character->characterType;
	CharacterType side = type;
	// A mirrored speaker counts as one of the other side, for the panning of the background and
	// for the choices. The narrator has no side to change.
	if (line.showInverted && type != CharacterType::Narrator)
		side = type == CharacterType::Npc ? CharacterType::Player : CharacterType::Npc;
	_choicesAlignmentInverted = side == CharacterType::Npc;
	// The same person can count as new. If an Npc speaks one line normally and the next one
	// inverted, the side goes from Npc to Player, so she fades out and comes in again on the other
	// side.
	const bool hasChangedSides = std::exchange(_lastCharacterTypeForBackgroundPanning, side) != side;
	const bool isNewSpeaker = !isSameSpeaker || hasChangedSides;
	facade->SendNotification(Command_Small_Pan_Bg::SmallPanBg, side);

	stage->OnSetBodyState(IsHalfBody());
	phoneShade.SetActive(line.isPhoneMode);
	if (line.showTip)
		SetShowTips(true);
	// Captures copies, because it may run only after the fade, when this method has long returned.
	const auto setUp = [this, stage, line, isNewSpeaker](bool resetFace) {
		StartRoutine(*this, SetupCharacterLine(stage, line, isNewSpeaker, resetFace));
	};
	// The stage is taken out before its fade begins, so nobody counts as present until
	// SetupCharacterLine puts the next one in. Only this way is the face reset; the same speaker,
	// or the first one on an empty scene, goes on without it.
	if (_characterOnStage && isNewSpeaker)
		std::exchange(_characterOnStage, {})->FadeOut([setUp] { setUp(true); });
	else
		setUp(false);
	return true;
}

// The parameters are taken by value, since the coroutine goes on after the wait, when references
// to the caller's line would no longer be valid.
Task<> Facade_UI_Story::SetupCharacterLine(Ref<Stage> stage, Story_Line line, bool refreshGraphics, bool resetFace)
{
	co_await MakeReady(stage->PicturesFor(line.expression));
	const CharacterType type = stage->character->characterType;
	// Only the Npcs need this, as different people take turns on their stage. The player's looks
	// are kept up to date by OnPlayerDataChanged.
	if (type == CharacterType::Npc && refreshGraphics)
	{
		if (stage->character->animatedPortrait)
			npc->RefreshAnimatedPortrait();
		else
		{
			// The reset comes before the refresh, which then draws body and face on top of the
			// initial state.
			if (resetFace)
				npc->ResetFace();
			npc->RefreshBodyAndFace();
			npc->SetHairAndSpecialOverlay();
		}
	}
	stage->SetStageNameText(ToUpperUsingCurrentCulture(
		line.forceDisplayName.empty() ? line.characterName : line.forceDisplayName, *facade));
	stage->SetLineAndExpression(
		line.message, line.expression, line.instantEmotion, [this] { OnFadeInAndWritingFinished(); },
		line.isInnerMonologueMode, line.isPhoneMode);
	_characterOnStage = stage;
	if (type != CharacterType::Narrator)
		stage->SetViewInverted(line.showInverted);
}

// The book's bodyType decides, unless it is 0: then the setting in the player's profile counts.
bool Facade_UI_Story::IsHalfBody()
{
	// Worked out once and then kept for the life of the window, so a later change in the profile
	// has no effect on this scene.
	if (!_isHalfBody)
	{
		const auto& chapter = *Get<Proxy_Current_Chapter_Manifest>(*facade).chapter;
		const auto* books = Find<Proxy_Books_List>(*facade);
		const int bodyType = books ? books->GetManifestForBookOrAnyAvailable(chapter.GetFullId()).bodyType : 0;
		const auto* profile = Find<Proxy_Player_Playthrough_Progress>(*facade);
		// A missing list of books counts as bodyType 0, and a missing profile as half body. So 1
		// gives true, 2 gives false, and 0 without a profile gives true.
		_isHalfBody = bodyType == 1 || (bodyType == 0 && (!profile || profile->IsHalfBody()));
	}
	return *_isHalfBody;
}

// A second list that arrives during the same transition replaces the first.
void Facade_UI_Story::SetPendingChoices(std::vector<InkChoiceVO> choices)
{
	if (_isCurrentlyInCharacterTransition)
		_pendingChoices = std::move(choices);
	else
		ShowChoices(choices);
}

void Facade_UI_Story::OnFadeInAndWritingFinished()
{
	// Cleared first, so that choices that come after the line is finished are shown directly.
	_isCurrentlyInCharacterTransition = false;
	if (_pendingChoices.empty())
		return;
	// Empties the list as well, or the same choices would appear again after the next line.
	ShowChoices(std::exchange(_pendingChoices, {}));
	facade->SendNotification(DisplayingChoices);
}

void Facade_UI_Story::ShowChoices(const std::vector<InkChoiceVO>& choices)
{
	const bool isNarrator =
		!_characterOnStage || _characterOnStage->character->characterType == CharacterType::Narrator;
	// With nobody on the scene, the narrator's panel gives the height by which the choices are
	// aligned.
	const Ref<Stage> stage = _characterOnStage ? _characterOnStage : narrator;
	storyChoicePanel->Align(stage->dialoguePanel.Size().y, isNarrator, _choicesAlignmentInverted);
	// The countdown starts only through this callback, and only if a timer was prepared
	// beforehand.
	storyChoicePanel->SetChoices(choices, [this] {
		if (auto* timer = Find<Mediator_Choice_Timer>(*facade); timer && timer->IsTimerPrepared())
			timer->StartTimer();
	});
}

// The speaker is gone for good here, so the next line brings its speaker in as a new one.
// onComplete is called even with nobody there, so the caller can rely on it to go on.
void Facade_UI_Story::HideCurrentCharacterIfPresent(std::function<void()> onComplete)
{
	if (const Ref<Stage> leaving = std::exchange(_characterOnStage, {}))
		leaving->FadeOut(std::move(onComplete));
	else
		onComplete();
}

void Facade_UI_Story::ShowCurrentCharacterIfPresent(std::function<void()> onComplete)
{
	if (!_characterOnStage)
		return onComplete();
	_characterOnStage->FadeIn().OnComplete(std::move(onComplete));
}

// Unlike HideCurrentCharacterIfPresent, this leaves _characterOnStage set, because
// FadeInAfterTemporaryFadeOut needs it to bring the speaker back.
void Facade_UI_Story::TemporarilyFadeOut(std::function<void()> onComplete)
{
	if (!_characterOnStage)
		return onComplete();
	_characterOnStage->FadeOutPortrait().OnComplete(std::move(onComplete));
	_characterOnStage->FadeDialogueTemporarily(false);
}

void Facade_UI_Story::FadeInAfterTemporaryFadeOut(std::function<void()> onComplete)
{
	if (!_characterOnStage)
		return onComplete();
	_characterOnStage->ComeBack(std::move(onComplete));
}

// Touches change only when the fade has ended, and independently of isActive: a window that has
// faded out can still catch them.
void Facade_UI_Story::FadeWholeWindow(bool isActive, bool stayClickable, std::function<void()> onComplete) const
{
	FadeTo(GetNode(), isActive ? 1 : 0, 0.3).OnComplete([node = GetNode(), stayClickable, onComplete] {
		node.SetBlocksTouches(stayClickable);
		if (onComplete)
			onComplete();
	});
}

void Facade_UI_Story::SetPlayerName(std::string_view name) const
{
	player->SetStageNameText(ToUpperUsingCurrentCulture(name, *facade));
}

void Facade_UI_Story::SetPlayerPhenotype(Look<Asset_Full_Player> asset) const
{
	player->character = std::move(asset);
	player->RefreshBodyAndFace();
}

// Showing the tip also brings in the menus and starts their time anew. Hiding it leaves them
// alone.
void Facade_UI_Story::SetShowTips(bool show) const
{
	localizedTxt.SetText(ToLocalized("#read_choose_tip1", *facade));
	localizedTxt1.SetText(ToLocalized("#read_choose_tip2", *facade));
	tipObj.SetActive(show);
	// The tip points at a button of the menus.
	if (show)
		Get<Mediator_Story_Menu_Hiding>(*facade).SetAllActive(Mediator_Story_Menu_Hiding::PanelState::Visible);
}

// Changes only the opacity, together with the menus. Whether there is a tip at all is up to
// SetShowTips.
void Facade_UI_Story::FadeTips(bool areSeen) const
{
	KillTweens(tipObj);
	FadeTo(tipObj, areSeen ? 1 : 0, 0.3);
}

void Facade_UI_Story::ShowPremiumObj(std::string_view key)
{
	premiumText.SetText(ToLocalized(key, *facade));
	ShowFor(premiumObj, notice_seconds);
}

// Prepares the timer itself, while ShowChoices starts only one that is already prepared.
void Facade_UI_Story::StartTimer(float seconds) const
{
	auto& timer = Get<Mediator_Choice_Timer>(*facade);
	timer.PrepareTimer(seconds, 0);
	timer.StartTimer();
}

void Facade_UI_Story::ForceEndStory() const
{
	facade->SendNotification(Command_Parse_Next_Cmd_And_Continue::StoryEnded, true);
}

// An unknown name gives an empty picture, after FindCharacter has logged the error.
Picture Facade_UI_Story::GetAudioCallCharacterSpritesWithName(std::string_view characterName) const
{
	const auto character = FindCharacter(characterName);
	return character ? Picture(character->audioCallSprite) : Picture();
}

Mediator_UI_Story::Mediator_UI_Story(Facade_UI_Story& view, Facade& facade) : Mediator(Name, facade), uiStory(&view)
{
	Hear(Proxy_Player_Overall_Data::PlayerDataChanged, [this] { OnPlayerDataChanged(); });
	Hear(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged, [this] { OnWindowStackChanged(); });
	Hear(Command_Parse_Next_Cmd_And_Continue::StoryEnded, [this] { SetCurrencyRemainderActive(false); });
	const auto refreshPrices = [this] { uiStory->storyChoicePanel->RefreshPrices(); };
	Hear(story_prices_changed, refreshPrices);
	// An outfit from the closet may have cost the last ticket.
	Hear(Closet_News::OnLookClosetClosed, refreshPrices);
}

void Mediator_UI_Story::OnRemove()
{
	// Removes the overlay for memories, in case the chapter is left in the middle of one.
	if (const auto* canvas = Find<Mediator_Common_Canvas>(facade))
	{
		KillTweens(canvas->recallMode);
		canvas->recallMode.SetAlpha(0);
	}
	if (uiStory)
		uiStory->GetNode().Destroy();
}

void Mediator_UI_Story::SetPendingChoices(std::vector<InkChoiceVO> pendingChoices)
{
	// Only a choice that still has to be paid for counts: one with a cost of 15 that is already
	// bought does not. The flag stays set until HideChoicesPanel, even if a free list follows.
	_hasPendingPremiumChoices |= std::ranges::any_of(
		pendingChoices, [](const InkChoiceVO& choice) { return choice.cost > 0 && !choice.alreadyBought; });
	if (_hasPendingPremiumChoices)
		SetCurrencyRemainderActive(true);
	uiStory->SetPendingChoices(std::move(pendingChoices));
}

void Mediator_UI_Story::HideChoicesPanel(int selectedChoiceIndex)
{
	uiStory->storyChoicePanel->HideChoices(selectedChoiceIndex);
	_hasPendingPremiumChoices = false;
	SetCurrencyRemainderActive(false);
}

// Goes by the choices still open, so the balance returns only if one of them has to be paid for.
void Mediator_UI_Story::RestoreTopBarState() const
{
	SetCurrencyRemainderActive(_hasPendingPremiumChoices);
}

void Mediator_UI_Story::SetCurrencyRemainderActive(bool isActive) const
{
	// The top menu may not be there, and then there is nothing to switch.
	if (auto* menu = Find<Mediator_Story_Top_Menu_Panel>(facade))
		menu->SetCurrencyRemainderActive(isActive);
}

// An empty id, or one for which no look is found, leaves on the stage what is worn there.
template <typename Asset>
void Mediator_UI_Story::Wear(const std::string& id, auto putOn) const
{
	if (id.empty())
		return;
	if (const Look<Asset> look = Get<Proxy_Loaded_Looks<Asset>>(facade).GetOrDefault(id))
		putOn(look);
}

void Mediator_UI_Story::OnPlayerDataChanged() const
{
	const VO_Player_Overall_Data& player = Get<Proxy_Player_Overall_Data>(facade).playerData();
	Behaviour_Player_Character& stage = *uiStory->player;
	Wear<Asset_Player_Haircut>(player.haircut, [&](auto look) { stage.SetHair(look); });
	if (!player.phenotype.empty())
		if (const auto body = Get<Proxy_Loaded_Player_Phenotypes>(facade).GetPhenotype(player.phenotype))
			uiStory->SetPlayerPhenotype(body);
	Wear<Asset_Player_Outfit>(player.outfit, [&](auto look) { stage.SetOutfit(look); });
	Wear<Asset_Player_Decorate>(player.decorate, [&](auto look) { stage.SetDecorate(look); });
	Wear<Asset_Player_Bag>(player.bag, [&](auto look) { stage.SetBag(look); });
	if (player.name.empty())
		return;
	uiStory->SetPlayerName(player.name);
	// The name on the stage lasts only until the next line, which takes it from this variable
	// again.
	Get<Proxy_Ink_Story>(facade).SetVariable("player_name", player.name);
}

void Mediator_UI_Story::OnWindowStackChanged()
{
	const auto top = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow();
	const auto* ended = Find<Proxy_Story_Ended>(facade);
	if (!ended)
		return ShowLobbyBarWithShop(top.get());
	if (top && top->mediatorName == End_Chapter_Screen::Name)
		hasShownEndScreen = true;
	// An empty stack alone is not enough, since the story can end before the end screen has
	// opened. Only when that screen has been on top and is closed again does the chapter unload,
	// and not if the unloading has already begun.
	if (!top && hasShownEndScreen && !ended->storyIsUnloading)
		SendNotification(Command_Parse_Next_Cmd_And_Continue::UnloadStoryAndGoToLobby, true);
}

// top is null when no window is open. All the casts then give null, and a bar that is shown slides
// away.
void Mediator_UI_Story::ShowLobbyBarWithShop(const Mediator_UI_Window* top)
{
	const auto* bar = Find<Mediator_Top_Menu_Panel>(facade);
	// A message can lie over the shop or over the story, so it changes nothing here.
	if (!bar || dynamic_cast<const Mediator_Custom_Message_Window*>(top) ||
		dynamic_cast<const Mediator_Common_Message_Panel*>(top))
		return;
	const bool wasShown = bar->IsActive();
	if (dynamic_cast<const Selling_Window*>(top))
	{
		// Remembered only when the bar first appears. On the way from one selling window to
		// another the balance is already hidden, and false would be stored in place of the real
		// state.
		if (!wasShown)
			hadCurrencyRemainder = Get<Mediator_Story_Top_Menu_Panel>(facade).diamondsVisible;
		SetCurrencyRemainderActive(false);
		bar->PutOnTop();
		bar->SetPanelActive(true, !wasShown);
	}
	else if (wasShown)
		bar->SetPanelActive(false, true, [&facade = facade] {
			// Looked up anew, because the chapter may have been left before the bar has finished
			// sliding out.
			if (const auto* story = Find<Mediator_UI_Story>(facade))
				story->SetCurrencyRemainderActive(story->hadCurrencyRemainder);
		});
}

void Command_Display_Dialogue_Line::Execute(const Data_Dialogue_Line_Cmd& data)
{
	auto& story = Get<Proxy_Ink_Story>(facade);
	const bool isPlayer = data.characterName == player_speaker;
	Story_Line line{
		.characterName = data.characterName,
		.expression = data.facialExpression,
		.instantEmotion = data.instantEmotion,
		.showTip = data.ShowClosetTip,
		.message = data.dialogueLine,
		.forceDisplayName = {},
		.showInverted = isPlayer ? data.showPlayerAsNpc : data.showNpcAsPlayer,
		.isInnerMonologueMode = story.IsInnerMonologueMode,
		.isPhoneMode = story.IsPhoneMode,
	};
	// The player's name comes from the story's variable, so it follows what she has chosen. If the
	// name found here is empty, SetupCharacterLine falls back on characterName.
	if (isPlayer)
		line.forceDisplayName = story.VariableText("player_name");
	else
		line.forceDisplayName =
			data.isNameHidden ? "???" : Get<Proxy_Display_Names_Mapping>(facade).GetDisplayNameFor(data.characterName);
	story.UpdateSavableState();
	Get<Proxy_Current_Chapter_Custom_State>(facade).SetForceContinue(false);
	Command_Save_Chapter_Progress::SaveLine(facade);
	// Normally the command ends here without Continue, and the line stays for the player to read.
	// A line without a usable speaker shows nothing, so the story goes on by itself instead of
	// standing still.
	if (!Get<Mediator_UI_Story>(facade).uiStory->SetDialogueLine(line))
		Continue();
}
