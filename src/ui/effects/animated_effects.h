#pragma once

#include "platform/app/async.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// Small movements that draw the eye.

// A light that now and then glides over a button which waits to be pressed.
class Animation_Action_Button : public Component
{
public:
	// Seconds before the first glare, of the glare, and between two of them.
	float animationDelay = 5;
	float animationTime = 4;
	float animationCycleTime = 4;
	Ease ease = Ease::flash;

	Tween PlayAnimation(std::function<void()> onCompleted = {});

	void Parts(View_Parts& parts) override;
	void Created() override;
	void Enabled() override { StartRoutine(*this, Shine()); }

private:
	Task<> Shine();
	void ResetPosition() const;
	// Varies the value by up to 10 percent.
	static float Randomize(float value);

	Image glare;
	Node from;
	Node to;
};

// Turns the button that starts a chapter anew and moves the panel beside it out of its way.
class Animation_Restart_Button : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void FadeIn() const;
	void FadeOut() const;

private:
	void Move(float angle, float panelY) const;

	Node buttonsPanel;
	Node restartButton;
};

// A notice that slides in, stays for a while and leaves the way it came.
class Panel_Animated_Notification : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void FadeIn(std::string_view message);

private:
	Tween SlideTo(const Node& place, Ease ease) const;

	Node panel;
	Text notificationMessage;
	// Where the panel stands while it is seen, and while it is not.
	Node fadeIn;
	Node fadeOut;
	Sequence _sequence;
};

// Turns its object for ever, like the rays behind a reward.
class Effect_Light_Rotation : public Component
{
public:
	// In degrees per second.
	float angle = 360;

	void Parts(View_Parts& parts) override { parts.Value("angle", angle); }
	void Update() override;
};
