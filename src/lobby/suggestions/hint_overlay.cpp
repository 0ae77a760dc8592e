/*
 * Darkens the screen around one control and waits for a tap on it. ShowTutorialHint starts the
 * hint after a short delay, and the tap is passed on to the control while the layer fades out. The
 * end of that fade sends TutorialStepFinished, on which the mediator removes itself.
 */
#include "lobby/suggestions/hint_overlay.h"

#include "ui/effects/interface_helpers.h"

static const Component_Class<Hint_Tutorial_Layer> layer;
static const Window_Class<Overlay_Tutorial, Mediator_Tutorial_Overlay> registered;

namespace
{
constexpr double fade_in = 0.5;
constexpr double fade_out = 0.3;
constexpr double pulse_time = 1.5;
constexpr float pulse_growth = 1.2f;
// The hint waits until the control has reached its place.
constexpr double settling_time = 0.1;
}

void Hint_Tutorial_Layer::Parts(View_Parts& parts)
{
	parts("fade", fade);
	parts("cutoutRoot", cutoutRoot);
	parts("cutoutMask", cutoutMask);
}

void Hint_Tutorial_Layer::Show(const Node& target)
{
	hinted = target;
	isInteractable = false;
	const auto corners = target.WorldCorners();
	// Corners 0 and 2 lie opposite each other. With (100, 200) and (300, 260) the size is (200,
	// 60) and the middle (200, 230), and the mask grows to (240, 72).
	const Vec2 size = corners[2] - corners[0];
	cutoutRoot.SetWorldPosition((corners[0] + corners[2]) * 0.5f);
	cutoutRoot.SetSizeDelta(size);
	cutoutMask.SetSizeDelta(size);
	fade.SetAlpha(0);
	FadeTo(fade, 1, fade_in).OnComplete([this] { isInteractable = true; });
	pulse = TweenTo(cutoutMask, &Node::SizeDelta, &Node::SetSizeDelta, size * pulse_growth, pulse_time)
				.SetEase(Ease::out_cubic)
				.Loops(-1);
}

void Hint_Tutorial_Layer::Tapped(const Touch& touch)
{
	if (!isInteractable || !hinted.ContainsWorldPoint(touch.canvasPosition))
		return;
	// A second tap during the fade would finish the step twice.
	isInteractable = false;
	FadeTo(fade, 0, fade_out).OnComplete([this] {
		// The pulse loops without end, so nothing else stops it.
		pulse.Kill();
		Facade::GetInstance().SendNotification(TutorialStepFinished);
	});
	if (!TapOn(hinted))
		PassPointerEvent(GetNode(), touch.position);
}

void Overlay_Tutorial::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("hintLayer", hintLayer);
}

Mediator_Tutorial_Overlay::Mediator_Tutorial_Overlay(Overlay_Tutorial& overlay, Facade& facade)
	: View_Mediator(Name, overlay, facade)
{
	Hear(ShowTutorialHint, [this](const Node& target) {
		CallLater(*window, settling_time, [this, target] {
			window->GetNode().SetActive(true);
			window->GetNode().MoveToFront();
			window->hintLayer->Show(target);
		});
	});
	Hear({Hint_Tutorial_Layer::TutorialStepFinished}, [this] { this->facade.RemoveMediator(Name); });
}
