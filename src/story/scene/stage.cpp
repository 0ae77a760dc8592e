/*
 * Plays the entrance, the lines and the exit of a character on the stage. SetLineAndExpression is
 * the way in: a newcomer slides in through FadeIn first, somebody who is already there goes
 * straight to OpenDialoguePanel, and both end in the text writer. One _sequence holds the current
 * movement of portrait and bubble, and each new step kills it before it starts its own.
 * _openBubble remembers a bubble that is still to be opened, so that ComeBack can resume it.
 * Face_Stage_Portrait fades between expressions with tweens of its own, and the classes for npcs
 * and the player add their layers of pictures.
 */
#include "story/scene/stage.h"

#include "ui/effects/settings_animation.h"

static const Component_Class<Face_Stage_Portrait> faceClass;
static const Component_Class<Behaviour_Common_Scene_Character> commonClass;
static const Component_Class<Behaviour_Npc_Character> npcClass;
static const Component_Class<Behaviour_Player_Character> playerClass;

namespace
{
// Of a bubble. Lines that would make it taller are written smaller.
constexpr float comfortable_height = 500;
constexpr float small_letters = 5 / 6.f;

constexpr float half_body_scale = 0.8f;

// Whoever lacks an expression looks neutral. Not everybody has a face.
Picture FaceOf(const Asset_Common_Character& asset, std::string_view expression)
{
	// An empty picture here makes ShowFace clear the face.
	if (asset.facialExpressionSprites.empty())
		return {};
	const Picture face = asset.GetSpriteForFacialExpression(expression);
	return face ? face : GetWithNameContaining(asset.facialExpressionSprites, Map_Facial_Expressions::Neutral);
}
}

void Face_Stage_Portrait::Parts(View_Parts& parts)
{
	parts("face", face);
	parts("currentFace", currentFace);
	parts("previousFace", previousFace);
	parts.Optional("backgrounds", backgrounds);
	parts.Optional("skeletonGraphic", skeletonGraphic);
}

void Face_Stage_Portrait::SetExpression(
	const Asset_Common_Character& asset, std::string_view expression, bool shouldTween, bool force)
{
	// Asking again for the same expression starts no new fade. With force it is shown anyway,
	// which is needed when the asset has changed but the expression has not.
	if (expression == _currentExpression && !force)
		return;
	if (!asset.animatedPortrait)
		ShowFace(FaceOf(asset, expression), shouldTween);
	else if (!skeletonGraphic.Play(expression, true))
		Logger_Orvane::LogError(
			Format("Character {0} doesn't have animated expression \"{1}\"", asset.name, expression));
	ShowBackground(expression, shouldTween);
	// Remembers what was asked for, even if a neutral face had to stand in for it.
	_currentExpression = expression;
}

void Face_Stage_Portrait::RefreshExpressionFor(const Asset_Common_Character& asset)
{
	if (_currentExpression.empty())
		SetInitialExpressionsAndPositionsFor(asset);
	else
		SetExpression(asset, std::string(_currentExpression), false, true);
}

void Face_Stage_Portrait::SetInitialExpressionsAndPositionsFor(const Asset_Common_Character& asset)
{
	face.SetAnchoredPosition(asset.facePosition.position);
	face.SetSizeDelta(asset.facePosition.size);
	// Both images get the same place, so that the old face fades exactly over the new one.
	for (const Image& image : {currentFace, previousFace})
	{
		image.SetAnchoredPosition(asset.facialExpressionPosition.position);
		image.SetSizeDelta(asset.facialExpressionPosition.size);
	}
	ShowFace(FaceOf(asset, Map_Facial_Expressions::Neutral), false);
	ShowBackground(Map_Facial_Expressions::Neutral, false);
}

void Face_Stage_Portrait::SetFaceSpritesActive(bool active) const
{
	currentFace.SetActive(active);
	previousFace.SetActive(active);
}

void Face_Stage_Portrait::SetFaceSpritesToNull() const
{
	// Both are cleared: ShowFace hands the picture of currentFace to previousFace, and a leftover
	// would fade out when the next face appears.
	for (const Image& image : {currentFace, previousFace})
		image.SetPicture({});
	SetFaceSpritesActive(false);
}

void Face_Stage_Portrait::ShowFace(const Picture& next, bool shouldTween)
{
	// A fade that is still running is finished first. Otherwise its end would hide previousFace in
	// the middle of the new fade.
	_faceTweener.Complete(true);
	// The old picture has to be handed over before currentFace gets the next one. From "happy" to
	// "sad", previousFace shows happy and fades, while sad is fully there from the start.
	previousFace.Show(currentFace.GetPicture());
	currentFace.Show(next);
	FadeAway(previousFace, _faceTweener, shouldTween);
}

void Face_Stage_Portrait::ShowBackground(std::string_view expression, bool shouldTween)
{
	if (!backgrounds)
		return;
	// The first child whose name contains the expression wins, and upper and lower case count.
	const Node next = FindFirst(backgrounds.Children(),
		[&](const Node& background) { return background.Name().find(expression) != std::string::npos; });
	if (!next)
		return Logger_Orvane::LogError(Format("No background found for expression {0}", expression));
	// Going on would make the same node both the new and the previous background, and fade it out.
	if (next == currentbeijing)
		return;
	// Before the next one is shown, since that may be the very node that is fading, and the end of
	// the fade hides it.
	_backgroundTweener.Complete(true);
	// An earlier fade has left it at 0.
	next.SetAlpha(1);
	next.SetActive(true);
	const Node previous = std::exchange(currentbeijing, next);
	// The old background has to lie above the new one for its fading to be seen.
	previous.MoveToFront();
	FadeAway(previous, _backgroundTweener, shouldTween);
}

void Face_Stage_Portrait::FadeAway(const Node& previous, Tween& tweener, bool shouldTween)
{
	previous.SetAlpha(1);
	if (!shouldTween || !previous)
		return previous.SetActive(false);
	// Stored in the caller's tweener, so that the next change can finish this fade.
	tweener = FadeTo(previous, 0, Settings_Animation::Shared().expressionFadeDuration).OnComplete([previous] {
		previous.SetActive(false);
	});
}

void Behaviour_Common_Scene_Character::Parts(View_Parts& parts)
{
	parts("mainMovingPart", mainMovingPart);
	// The face is a component found under the same key as the moving node. The message and its
	// writer share a key in the same way.
	parts("mainMovingPart", face);
	parts("fadeIn", fadeIn);
	parts("fadeOut", fadeOut);
	parts("characterScale", characterScale);
	parts("body", body);
	parts("hair", hair);
	parts("specialOverlay", specialOverlay);
	parts("skeletonGraphic", skeletonGraphic);
	parts("dialogueCanvasGroup", dialogueCanvasGroup);
	parts("dialoguePanel", dialoguePanel);
	parts("characterName", characterName);
	parts("characterMessage", characterMessage);
	parts("characterMessage", characterMessageWriter);
	parts.Optional("arrow", arrow);
	parts.Optional("bubbleArrow", bubbleArrow);
	parts.Optional("nameBg", nameBg);
	parts.Optional("phoneObj", phoneObj);
	parts.Optional("emoteBg", emoteBg);
	// Read once the message is bound and before TextAdaptive makes it smaller.
	fullFontSize = characterMessage.FontSize();
}

void Behaviour_Common_Scene_Character::SetLineAndExpression(const std::string& line, const std::string& expression,
	bool instantEmotion, std::function<void()> onComplete, bool isInnerMonologueMode, bool isPhoneMode)
{
	// The text stays invisible, though it is already measured, until StartTextWriter runs.
	characterMessageWriter->ForceMakeTransparent(true);
	// The modes are set before the bubble opens, because they switch the parts on and off from
	// which BubbleParts chooses.
	OnSetInnerMonologueModeState(isInnerMonologueMode);
	OnSetPhoneModeState(isPhoneMode);
	characterMessage.SetText(line);
	// Runs after the entrance, so it holds copies. It is also kept as a member, in case the
	// entrance is interrupted and ComeBack has to open the bubble.
	_openBubble = [this, expression, instantEmotion, onComplete] {
		OpenDialoguePanel(0, onComplete);
		if (!instantEmotion)
			SetExpressionIfNotNarrator(expression, true);
		// Set only now: a line that arrives during the entrance starts the entrance again.
		_isOnStage = true;
	};
	if (_isOnStage)
	{
		SetExpressionIfNotNarrator(expression, !instantEmotion);
		return OpenDialoguePanel(1, std::move(onComplete));
	}
	// For "angry" without instantEmotion the character enters neutral and turns angry as the
	// bubble opens. With it, the character is angry from the first moment.
	SetExpressionIfNotNarrator(instantEmotion ? expression : Map_Facial_Expressions::Neutral, false);
	FadeIn().OnComplete(_openBubble);
}

Sequence Behaviour_Common_Scene_Character::FadeIn()
{
	_sequence.Kill();
	SetToFadeOutPosition();
	dialogueCanvasGroup.SetAlpha(0);
	// Folded flat, with the width kept; OpenDialoguePanel unfolds them.
	for (const Node& part : BubbleParts())
		part.SetScale({part.Scale().x, 0});
	GetNode().SetActive(true);
	_sequence = Sequence(GetNode());
	_sequence.Append(
		MoveTo(mainMovingPart, fadeIn.AnchoredPosition(), Settings_Animation::Shared().portraitAnimationDuration)
			.SetEase(Ease::out_sine));
	// No callback is set here, so callers can add their own.
	return _sequence;
}

void Behaviour_Common_Scene_Character::OpenDialoguePanel(float startAlpha, std::function<void()> onComplete)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	const double unfolding = settings.unfoldingDialogDuration;
	// Before the height is measured, since the font size decides it.
	TextAdaptive();
	// With a minimum of 200 and a padding of 60, a text of 100 gives 200 and a text of 300 gives
	// 360.
	const float height =
		std::max(settings.minDialogHeight, characterMessage.PreferredHeight() + settings.dialogPadding);
	dialogueCanvasGroup.SetAlpha(startAlpha);
	_sequence.Kill();
	_sequence = Sequence(GetNode());
	_sequence.Append(FadeTo(dialogueCanvasGroup, 1, unfolding));
	// Joined, so the parts unfold while the bubble fades in. The resizing is appended and starts
	// after both.
	for (const Node& part : BubbleParts())
		_sequence.Join(Unfold(part, 1, unfolding));
	_sequence.Append(ResizeBubble(height, unfolding).SetEase(Ease::out_back));
	_sequence.OnComplete([this, onComplete] {
		// Nothing is left to resume: from here on ComeBack only has to show the bubble again.
		_openBubble = {};
		StartTextWriter(onComplete);
	});
}

void Behaviour_Common_Scene_Character::StartTextWriter(std::function<void()> onComplete) const
{
	characterMessageWriter->ForceMakeTransparent(false);
	characterMessageWriter->EnableWriter(std::move(onComplete));
}

void Behaviour_Common_Scene_Character::TextAdaptive() const
{
	// Back to full size first, because the line before may have been a long one.
	characterMessage.SetFontSize(fullFontSize);
	if (characterMessage.PreferredHeight() + Settings_Animation::Shared().dialogPadding > comfortable_height)
		characterMessage.SetFontSize(int(float(fullFontSize) * small_letters));
}

void Behaviour_Common_Scene_Character::FadeOut(std::function<void()> onComplete)
{
	// Read before anything changes, as it decides when onComplete is called: at once if no bubble
	// is visible, so that nobody waits for the portrait, otherwise after the whole exit. Either
	// way it is called from just one of the two places.
	const bool isBubbleGone = Approximately(dialogueCanvasGroup.Alpha(), 0);
	const Settings_Animation& settings = Settings_Animation::Shared();
	const double unfolding = settings.unfoldingDialogDuration;
	_sequence.Kill();
	// A character who is leaving must not have a bubble opened by ComeBack.
	_openBubble = {};
	_isOnStage = false;
	SetToFadeInPosition();
	face->ResetCurrentExpression();

	const Sequence leaving = FadeOutPortrait();
	_sequence = Sequence(GetNode());
	// The bubble springs: from 300, with a spring of 20 and a start height of 100, it grows to 320
	// and then shrinks to 100. Only then does it fade and fold, and the portrait leaves last.
	_sequence.Append(ResizeBubble(dialoguePanel.Size().y + settings.springDialogHeight, unfolding))
		.Append(ResizeBubble(settings.dialogStartHeight, settings.springDialogDuration));
	_sequence.Append(FadeTo(dialogueCanvasGroup, 0, unfolding));
	for (const Node& part : BubbleParts())
		_sequence.Join(Unfold(part, 0, unfolding));
	_sequence.Append(leaving).OnComplete([this, isBubbleGone, onComplete] {
		GetNode().SetActive(false);
		if (!isBubbleGone)
			onComplete();
	});
	if (isBubbleGone)
		onComplete();
}

Sequence Behaviour_Common_Scene_Character::FadeOutPortrait()
{
	Sequence leaving(GetNode());
	leaving.Append(
		MoveTo(mainMovingPart, fadeOut.AnchoredPosition(), Settings_Animation::Shared().portraitAnimationDuration));
	// Takes a copy of the figure, so the callback doesn't depend on this object.
	leaving.OnComplete([figure = skeletonGraphic] { figure.SetActive(false); });
	return leaving;
}

void Behaviour_Common_Scene_Character::FadeDialogueTemporarily(bool isActive) const
{
	// FadeIn has folded these parts.
	if (isActive)
		for (const Node& part : BubbleParts())
			part.SetScale({part.Scale().x, 1});
	// Not part of _sequence, so it can run beside the portrait that ComeBack slides in.
	FadeTo(dialogueCanvasGroup, isActive ? 1 : 0, Settings_Animation::Shared().springDialogDuration);
}

void Behaviour_Common_Scene_Character::ComeBack(std::function<void()> onComplete)
{
	// The bubble had already opened, so it is enough to fade it in again without a second run of
	// the writer.
	if (!_openBubble)
	{
		FadeIn().OnComplete(std::move(onComplete));
		// Has to follow FadeIn, which makes the bubble transparent and folds its parts.
		return FadeDialogueTemporarily(true);
	}
	// FadeIn stops the bubble that was about to open, so it is opened again afterwards.
	FadeIn().OnComplete([openBubble = _openBubble, onComplete] {
		openBubble();
		// Called as soon as the bubble starts to open. The callback of the line itself is inside
		// openBubble and waits for the writer.
		onComplete();
	});
}

std::vector<Node> Behaviour_Common_Scene_Character::BubbleParts() const
{
	std::vector<Node> parts;
	// In an inner monologue that is bubbleArrow, otherwise arrow and nameBg.
	for (const Node& part : {bubbleArrow, arrow, nameBg})
		if (part.IsActive())
			parts.push_back(part);
	return parts;
}

Tween Behaviour_Common_Scene_Character::Unfold(const Node& part, float height, double seconds)
{
	return TweenTo(part, &Node::Scale, &Node::SetScale, &Vec2::y, height, seconds);
}

Tween Behaviour_Common_Scene_Character::ResizeBubble(float height, double seconds) const
{
	return TweenTo(dialoguePanel, &Node::SizeDelta, &Node::SetSizeDelta, &Vec2::y, height, seconds);
}

void Behaviour_Common_Scene_Character::SetViewInverted(bool isInverted) const
{
	const Vec2 scale(isInverted ? -1 : 1, 1);
	GetNode().SetScale(scale);
	// The texts are mirrored a second time, so that they read normally: -1 times -1 is 1.
	characterName.SetScale(scale);
	characterMessage.SetScale(scale);
}

void Behaviour_Common_Scene_Character::OnSetBodyState(bool isHalfBody) const
{
	// Without this background the scale isn't touched either.
	if (!emoteBg)
		return;
	emoteBg.SetActive(isHalfBody);
	characterScale.SetScale(isHalfBody ? half_body_scale : 1);
}

void Behaviour_Common_Scene_Character::OnSetInnerMonologueModeState(bool isEnable) const
{
	arrow.SetActive(!isEnable);
	nameBg.SetActive(!isEnable);
	bubbleArrow.SetActive(isEnable);
}

void Behaviour_Common_Scene_Character::SetExpressionIfNotNarrator(const std::string& expression, bool shouldTween) const
{
	// The character must be set before this is called, so also before a line is.
	if (character->characterType != CharacterType::Narrator)
		face->SetExpression(*character, expression, shouldTween);
}

void Behaviour_Common_Scene_Character::HideBodyAndFace() const
{
	body.SetActive(false);
	face->SetFaceSpritesActive(false);
}

void Behaviour_Common_Scene_Character::SetBodyAndFaceSpritesToNull()
{
	body.SetPicture({});
	body.SetActive(false);
	face->SetFaceSpritesToNull();
	// The next line needs a new character first.
	character = nullptr;
}

std::vector<Picture> Behaviour_Common_Scene_Character::PicturesFor(const std::string& expression) const
{
	std::vector<Picture> pictures{character->bodySprite, character->specialOverlaySprite};
	// Neutral is included because newcomers may enter with it and because it stands in for a
	// lacking expression. The list can hold empty pictures, and neutral twice.
	for (const std::string_view face :
		{std::string_view(expression), std::string_view(Map_Facial_Expressions::Neutral)})
		pictures.push_back(GetWithNameContaining(character->facialExpressionSprites, face));
	return pictures;
}

void Behaviour_Npc_Character::SetHairAndSpecialOverlay() const
{
	// RefreshAnimatedPortrait has to come after this, or the figure that it shows would be hidden
	// again.
	skeletonGraphic.SetActive(false);
	ShowLayer(hair, npcCharacter->hairSprite, npcCharacter->hairPosition);
	ShowLayer(specialOverlay, npcCharacter->specialOverlaySprite, npcCharacter->specialOverlayPosition);
}

void Behaviour_Npc_Character::RefreshAnimatedPortrait() const
{
	if (!character->animatedPortrait)
		return;
	// The animated figure replaces body, face and hair. Only the special overlay is still drawn as
	// a picture.
	HideBodyAndFace();
	skeletonGraphic.SetData(character->animatedPortrait);
	skeletonGraphic.SetActive(true);
	hair.SetActive(false);
	ShowLayer(specialOverlay, character->specialOverlaySprite, character->specialOverlayPosition);
}

std::vector<Picture> Behaviour_Npc_Character::PicturesFor(const std::string& expression) const
{
	auto pictures = Behaviour_Common_Scene_Character::PicturesFor(expression);
	pictures.push_back(npcCharacter->hairSprite);
	return pictures;
}

void Behaviour_Player_Character::Parts(View_Parts& parts)
{
	Behaviour_Common_Scene_Character::Parts(parts);
	parts("outfitImage", outfitImage);
	parts("hairBack", hairBack);
	parts("decorate", decorate);
	parts("bag", bag);
}

void Behaviour_Player_Character::SetOutfit(Look<Asset_Player_Outfit> asset)
{
	// Must not be null, like the assets of the other setters. Keeping it also keeps the shared
	// record alive.
	playerOutfitAsset = std::move(asset);
	ShowLayer(
		specialOverlay, playerOutfitAsset->specialOverlaySprite, playerOutfitAsset->specialOverlayDialoguePosition);
	ShowLayer(outfitImage, playerOutfitAsset->dialogueSprite, playerOutfitAsset->dialoguePosition);
}

void Behaviour_Player_Character::SetHair(Look<Asset_Player_Haircut> asset)
{
	haircut = std::move(asset);
	// Hair, necklaces and bags reuse the full-body picture with a place for the portrait; only the
	// outfit has a separate one.
	ShowLayer(hair, haircut->fullbodySprite, haircut->dialoguePosition);
	ShowHairBack(hairBack, *haircut, haircut->dialogueBackPosition);
}

void Behaviour_Player_Character::SetDecorate(Look<Asset_Player_Decorate> asset)
{
	// To wear none, pass a record without a picture, such as Proxy_Loaded_Looks::Empty makes.
	decorateAsset = std::move(asset);
	ShowLayer(decorate, decorateAsset->fullbodySprite, decorateAsset->dialoguePosition);
}

void Behaviour_Player_Character::SetBag(Look<Asset_Player_Bag> asset)
{
	bagAsset = std::move(asset);
	ShowLayer(bag, bagAsset->fullbodySprite, bagAsset->dialoguePosition);
}

std::vector<Picture> Behaviour_Player_Character::PicturesFor(const std::string& expression) const
{
	auto pictures = Behaviour_Common_Scene_Character::PicturesFor(expression);
	// Taken from the layers and not from the assets, so the looks have to be put on before this is
	// called.
	for (const Image& layer : {outfitImage, hair, hairBack, decorate, bag, specialOverlay})
		pictures.push_back(layer.GetPicture());
	return pictures;
}
