#pragma once

#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "story/scene/looks.h"
#include "ui/widgets/text_writer.h"

// The face of a portrait, and the light behind it, which follows the mood. Both fade from one expression to the next.
class Face_Stage_Portrait : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// The current expression changes nothing unless it is forced.
	void SetExpression(
		const Asset_Common_Character& asset, std::string_view expression, bool shouldTween, bool force = false);
	// Shows the current expression on the face of this character, or the neutral one when none is set.
	void RefreshExpressionFor(const Asset_Common_Character& asset);
	void SetInitialExpressionsAndPositionsFor(const Asset_Common_Character& asset);
	void ResetCurrentExpression() { _currentExpression.clear(); }
	void SetFaceSpritesActive(bool active) const;
	void SetFaceSpritesToNull() const;

private:
	void ShowFace(const Picture& next, bool shouldTween);
	void ShowBackground(std::string_view expression, bool shouldTween);
	// What has been replaced lies in front and fades.
	static void FadeAway(const Node& previous, Tween& tweener, bool shouldTween);

	Node face;
	Image currentFace;
	Image previousFace;
	// One for each expression.
	Node backgrounds;
	Node currentbeijing;
	// Shown instead of the face for an animated character.
	Figure skeletonGraphic;

	std::string _currentExpression;
	Tween _faceTweener;
	Tween _backgroundTweener;
};

// A part of the story's scene where one speaker is shown: the person slides in, the bubble unfolds, and the line is
// written in it.
class Behaviour_Common_Scene_Character : public Component
{
public:
	// Whom it shows.
	std::shared_ptr<const Asset_Common_Character> character;
	Image dialoguePanel;

	void Parts(View_Parts& parts) override;

	void SetLineAndExpression(const std::string& line, const std::string& expression, bool instantEmotion,
		std::function<void()> onComplete, bool isInnerMonologueMode, bool isPhoneMode);
	void SetStageNameText(std::string_view name) const { characterName.SetText(name); }
	void StartTextWriter(std::function<void()> onComplete) const;
	void SetToFadeInPosition() const { mainMovingPart.SetAnchoredPosition(fadeIn.AnchoredPosition()); }
	void SetToFadeOutPosition() const { mainMovingPart.SetAnchoredPosition(fadeOut.AnchoredPosition()); }
	// The caller may say what happens at its end.
	Sequence FadeIn();
	Sequence FadeOutPortrait();
	// Fades out both portrait and bubble. When no bubble is visible, calls back at once.
	void FadeOut(std::function<void()> onComplete);
	void FadeDialogueTemporarily(bool isActive) const;
	// Brings back both portrait and bubble, after they were hidden temporarily.
	void ComeBack(std::function<void()> onComplete);

	// Mirrored, on the other side of the scene. Its texts stay readable.
	void SetViewInverted(bool isInverted) const;
	void OnSetBodyState(bool isHalfBody) const;
	void OnSetInnerMonologueModeState(bool isEnable) const;
	void OnSetPhoneModeState(bool isEnable) const { phoneObj.SetActive(isEnable); }

	void RefreshBody() const { ShowLayer(body, character->bodySprite, character->bodyPosition); }
	void RefreshFace() const { face->RefreshExpressionFor(*character); }
	void RefreshBodyAndFace() const
	{
		RefreshBody();
		RefreshFace();
	}
	void ResetFace() const { face->SetInitialExpressionsAndPositionsFor(*character); }
	void HideBodyAndFace() const;
	// For an empty stage: releases the character and the pictures of body and face.
	void SetBodyAndFaceSpritesToNull();
	// The pictures that a line will show. They are unpacked in advance, so that the character appears complete.
	virtual std::vector<Picture> PicturesFor(const std::string& expression) const;

protected:
	Image body;
	Image hair;
	Image specialOverlay;
	Figure skeletonGraphic;
	Ref<Face_Stage_Portrait> face;

private:
	void SetExpressionIfNotNarrator(const std::string& expression, bool shouldTween) const;
	void OpenDialoguePanel(float startAlpha, std::function<void()> onComplete);
	// A long line is written smaller.
	void TextAdaptive() const;
	// What unfolds with the bubble.
	std::vector<Node> BubbleParts() const;
	static Tween Unfold(const Node& part, float height, double seconds);
	Tween ResizeBubble(float height, double seconds) const;

	Node mainMovingPart;
	Node fadeIn;
	Node fadeOut;
	Node characterScale;
	Node dialogueCanvasGroup;
	Text characterName;
	Text characterMessage;
	Ref<TextWriter> characterMessageWriter;
	// The narrator has none of these.
	Node arrow;
	Node bubbleArrow;
	Node nameBg;
	Node phoneObj;
	Node emoteBg;

	int fullFontSize = 0;
	bool _isOnStage = false;
	Sequence _sequence;
	// Opens the bubble for the current line. Empty once the line is being written.
	std::function<void()> _openBubble;
};

class Behaviour_Npc_Character : public Behaviour_Common_Scene_Character
{
public:
	void SetCharacter(std::shared_ptr<const NpcAsset> asset) { character = npcCharacter = std::move(asset); }
	void SetHairAndSpecialOverlay() const;
	void RefreshAnimatedPortrait() const;
	std::vector<Picture> PicturesFor(const std::string& expression) const override;

private:
	std::shared_ptr<const NpcAsset> npcCharacter;
};

// The player's character in the clothes of the chapter.
class Behaviour_Player_Character : public Behaviour_Common_Scene_Character
{
public:
	void Parts(View_Parts& parts) override;

	void SetOutfit(Look<Asset_Player_Outfit> asset);
	void SetHair(Look<Asset_Player_Haircut> asset);
	void SetDecorate(Look<Asset_Player_Decorate> asset);
	void SetBag(Look<Asset_Player_Bag> asset);
	std::vector<Picture> PicturesFor(const std::string& expression) const override;

private:
	Look<Asset_Player_Outfit> playerOutfitAsset;
	Look<Asset_Player_Haircut> haircut;
	Look<Asset_Player_Decorate> decorateAsset;
	Look<Asset_Player_Bag> bagAsset;
	Image outfitImage;
	Image hairBack;
	Image decorate;
	Image bag;
};
