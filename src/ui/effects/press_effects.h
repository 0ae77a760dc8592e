#pragma once

#include "core/notification.h"
#include "platform/scene/touch.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// Effects of a press or a tap, besides what the control itself does.

// A control gives way while it is pressed, and springs back.
class Effect_Click_Wobble : public Component, public Press_Handler
{
public:
	void Parts(View_Parts& parts) override;
	void Pressed(const Touch&) override;
	void Released(const Touch&) override;

private:
	// What moves, when it isn't the control itself.
	Node wobbleContainer;
	bool _shouldAnimate = false;
};

// Passes presses on to the Effect_Click_Wobble of another object.
class Relay_Simple_Pointer_Up_Down : public Component, public Press_Handler
{
public:
	void Parts(View_Parts& parts) override { parts.Value("wobbler", wobbler); }
	void Pressed(const Touch& touch) override;
	void Released(const Touch& touch) override;

private:
	Node wobbler;
};

// Answers one tap each time that it is shown; further ones go through to what lies below.
class Off_Canvas_Group_Raycast_Auto : public Component, public Tap_Handler
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override { canvasGroup.SetBlocksTouches(true); }
	void Tapped(const Touch&) override { OnClick(); }

	void OnClick() const { canvasGroup.SetBlocksTouches(false); }

private:
	// Its own object, unless the view names another one.
	Node canvasGroup;
};

// The same for an image alone, without its children. The view calls OnClick.
class Off_Image_Raycast_Auto : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override { image.SetTakesTouches(true); }

	void OnClick() const { image.SetTakesTouches(false); }

private:
	Image image;
};

// The empty background of the story: a tap continues it, except near the top of the screen, where the menu is.
class Zone_Empty_Tap : public Component, public Tap_Handler
{
public:
	// With true for a tap near the upper edge.
	static constexpr Topic<bool> OnActuallyTappedOnScreen{"OnActuallyTappedOnScreen"};
	static constexpr Topic<> TryToContinueStory{"TryToContinueStory"};

	void Tapped(const Touch& touch) override;
};
