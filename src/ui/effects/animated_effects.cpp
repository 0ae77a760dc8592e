/*
 * Moves parts of the interface to draw the eye: a glare over a button, a restart button with its
 * panel, a notice and a turning light. Nodes come from the views, timings from the views or from
 * the shared Settings_Animation. Movements that can be started again kill their running tween or
 * sequence first, so that two don't pull at the same object.
 */
#include "ui/effects/animated_effects.h"

#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/data/enum_name.h"
#include "platform/scene/touch.h"
#include "ui/effects/settings_animation.h"

namespace
{
const Component_Class<Animation_Action_Button> glareClass;
const Component_Class<Animation_Restart_Button> restartClass;
const Component_Class<Panel_Animated_Notification> noticeClass;
const Component_Class<Effect_Light_Rotation> lightClass;
}

void Animation_Action_Button::Parts(View_Parts& parts)
{
	parts("glare", glare);
	parts("from", from);
	parts("to", to);
	parts.Value("animationDelay", animationDelay);
	parts.Value("animationTime", animationTime);
	parts.Value("animationCycleTime", animationCycleTime);
	std::string easeName;
	parts.Value("ease", easeName);
	// An unknown name keeps the ease set before.
	ease = EnumValue<Ease>(easeName).value_or(ease);
}

void Animation_Action_Button::Created()
{
	ResetPosition();
	glare.SetActive(false);
}

Task<> Animation_Action_Button::Shine()
{
	co_await Wait(animationDelay);
	while (true)
	{
		// The pause counts from the end of a glide, so with 4 and 4 seconds a glare starts about
		// every 8.
		co_await PlayAnimation().Ended();
		co_await Wait(Randomize(animationCycleTime));
	}
}

Tween Animation_Action_Button::PlayAnimation(std::function<void()> onCompleted)
{
	// A glide still under way would go on moving the glare after the reset.
	KillTweens(glare);
	ResetPosition();
	glare.SetActive(true);
	Tween glide =
		TweenTo(glare, &Node::WorldPosition, &Node::SetWorldPosition, to.WorldPosition(), Randomize(animationTime));
	// The glare is hidden before onCompleted runs, so a callback that plays the animation again
	// isn't undone.
	return glide.SetEase(ease).OnComplete([glare = glare, onCompleted = std::move(onCompleted)] {
		glare.SetActive(false);
		if (onCompleted)
			onCompleted();
	});
}

void Animation_Action_Button::ResetPosition() const
{
	glare.SetWorldPosition(from.WorldPosition());
}

float Animation_Action_Button::Randomize(float value)
{
	// A value of 4 gives 3.6 to 4.4.
	return value * device::Random(0.9f, 1.1f);
}

void Animation_Restart_Button::Parts(View_Parts& parts)
{
	parts("buttonsPanel", buttonsPanel);
	parts("restartButton", restartButton);
	parts.Call("FadeIn", [this] { FadeIn(); });
	parts.Call("FadeOut", [this] { FadeOut(); });
}

void Animation_Restart_Button::FadeIn() const
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	Move(settings.rpButtonAngle, settings.rpPanelMove);
}

void Animation_Restart_Button::FadeOut() const
{
	Move(0, 0);
}

void Animation_Restart_Button::Move(float angle, float panelY) const
{
	const double seconds = Settings_Animation::Shared().rpMoveDuration;
	KillTweens(restartButton);
	KillTweens(buttonsPanel);
	TurnTo(restartButton, angle, seconds);
	// Only y is animated, so the panel keeps its x.
	TweenTo(buttonsPanel, &Node::Position, &Node::SetPosition, &Vec2::y, panelY, seconds);
}

void Panel_Animated_Notification::Parts(View_Parts& parts)
{
	parts("panel", panel);
	parts("notificationMessage", notificationMessage);
	parts("fadeIn", fadeIn);
	parts("fadeOut", fadeOut);
	parts.Call("FadeIn", [this](const std::string& message) { FadeIn(message); });
}

void Panel_Animated_Notification::FadeIn(std::string_view message)
{
	notificationMessage.SetText(message);
	panel.SetActive(true);
	// An earlier notice must not hide the panel while the new message is shown. The panel slides
	// on from where it stands.
	_sequence.Kill();
	_sequence = Sequence(panel);
	_sequence.Append(SlideTo(fadeIn, Ease::out_back))
		.AppendWait(Settings_Animation::Shared().notificationShowTime)
		.Append(SlideTo(fadeOut, Ease::in_back))
		.OnComplete([panel = panel] { panel.SetActive(false); });
}

Tween Panel_Animated_Notification::SlideTo(const Node& place, Ease ease) const
{
	const double seconds = Settings_Animation::Shared().notificationFadeDuration;
	return TweenTo(panel, &Node::Position, &Node::SetPosition, place.Position(), seconds).SetEase(ease);
}

// The step is scaled by the frame time, so the speed doesn't depend on the frame rate: 360 gives 6
// degrees in a frame of 1/60 second.
void Effect_Light_Rotation::Update()
{
	// Turning redraws every frame, so it rests while the player is away.
	if (IsPlayerThere())
		GetNode().SetRotation(GetNode().Rotation() + angle * float(FrameTime()));
}
