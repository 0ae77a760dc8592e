#pragma once

#include "platform/scene/touch.h"
#include "platform/scene/tween.h"
#include "ui/window/window.h"

// Points the player at one control: all else lies in the dark, and only a tap on the control goes through.
class Hint_Tutorial_Layer : public Component, public Tap_Handler
{
public:
	static constexpr Topic<> TutorialStepFinished{"TutorialStepFinished"};

	void Parts(View_Parts& parts) override;
	void Tapped(const Touch& touch) override;

	void Show(const Node& target);
	// The middle of the control, on the screen.
	Vec2 GetTarget() const { return cutoutRoot.ToWorld({}); }

private:
	Node fade;
	Node cutoutRoot;
	Node cutoutMask;
	Node hinted;
	Tween pulse;
	bool isInteractable = false;
};

class Mediator_Tutorial_Overlay;

class Overlay_Tutorial : public Mediated_View<Overlay_Tutorial, Mediator_Tutorial_Overlay>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Hint_Tutorial_Layer> hintLayer;
};

// It exists for one hint, and is never on the stack of windows.
class Mediator_Tutorial_Overlay : public View_Mediator<Overlay_Tutorial>
{
public:
	static constexpr char Name[] = "Mediator_Tutorial_Overlay";
	static constexpr Window_Source source{"UIOverlay_Tutorial"};
	// With the control.
	static constexpr Topic<Node> ShowTutorialHint{"ShowTutorialHint"};
	Mediator_Tutorial_Overlay(Overlay_Tutorial& overlay, Facade& facade);
};
