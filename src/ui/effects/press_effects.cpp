/*
 * Answers presses and taps: controls change their scale under the finger and spring back, a relay
 * passes touches to a wobble on another node, and a tap zone reports taps to the facade. Pressed
 * decides whether a control takes part and Released follows that decision, so the two belong in
 * pairs.
 */
#include "ui/effects/press_effects.h"

#include "core/facade.h"
#include "platform/scene/tween.h"
#include "ui/effects/settings_animation.h"
#include "ui/window/common_canvas.h"

static const Component_Class<Effect_Click_Wobble> wobble;
static const Component_Class<Relay_Simple_Pointer_Up_Down> relay;
static const Component_Class<Off_Canvas_Group_Raycast_Auto> groupSwitch;
static const Component_Class<Off_Image_Raycast_Auto> imageSwitch;
static const Component_Class<Zone_Empty_Tap> tapZone;

void Effect_Click_Wobble::Parts(View_Parts& parts)
{
	// The node itself is the default, set first so that the view can name another.
	wobbleContainer = GetNode();
	parts.Value("wobbleContainer", wobbleContainer);
}

void Effect_Click_Wobble::Pressed(const Touch&)
{
	const Node& node = GetNode();
	const bool isSelectable = node.Get<Button>() || node.Get<Toggle>() || node.Get<Slider>() || node.Get<Text_Field>();
	// Kept for Released, so a control that is switched off during the press still returns to its
	// scale.
	_shouldAnimate = isSelectable && node.InteractableInTree();
	if (!_shouldAnimate)
		return;
	const Settings_Animation& settings = Settings_Animation::Shared();
	ScaleTo(wobbleContainer, settings.buttonPressScale, settings.buttonScaleDuration).Unscaled();
}

void Effect_Click_Wobble::Released(const Touch&)
{
	if (!_shouldAnimate)
		return;
	const Settings_Animation& settings = Settings_Animation::Shared();
	// The container's resting scale has to be 1, since its scale before the press isn't kept.
	ScaleTo(wobbleContainer, 1, settings.buttonScaleDuration)
		.SetEase({Ease::out_back, settings.buttonEaseValue})
		.Unscaled();
}

void Relay_Simple_Pointer_Up_Down::Pressed(const Touch& touch)
{
	if (const auto effect = wobbler.Get<Effect_Click_Wobble>())
		effect->Pressed(touch);
}

void Relay_Simple_Pointer_Up_Down::Released(const Touch& touch)
{
	if (const auto effect = wobbler.Get<Effect_Click_Wobble>())
		effect->Released(touch);
}

void Off_Canvas_Group_Raycast_Auto::Parts(View_Parts& parts)
{
	canvasGroup = GetNode();
	parts.Value("canvasGroup", canvasGroup);
}

void Off_Image_Raycast_Auto::Parts(View_Parts& parts)
{
	image = Image(GetNode());
	parts.Value("image", image);
	parts.Call("OnClick", [this] { OnClick(); });
}

void Zone_Empty_Tap::Tapped(const Touch& touch)
{
	Facade& facade = Facade::GetInstance();
	const float height = Get<Mediator_Common_Canvas>(facade).canvas.HeightInPixels();
	// Here y grows upwards: with a height of 2000, a tap above 1800 counts as near the top. It is
	// still reported, but doesn't continue the story.
	const bool isNearTop = touch.position.y > height - 0.1f * height;
	facade.SendNotification(OnActuallyTappedOnScreen, isNearTop);
	if (!isNearTop)
		facade.SendNotification(TryToContinueStory);
}
