/*
 * Unfolds a panel from zero height while it fades in, and reverses both on the way out, with the
 * shared duration read at each call.
 */
#include "ui/messages/error_panel.h"

#include "platform/scene/tween.h"
#include "ui/effects/settings_animation.h"

static const Component_Class<ErrorPanel> registered;

void ErrorPanel::Parts(View_Parts& parts)
{
	parts("header", header);
	parts("description", description);
	parts.Call("FadeOut", [this] { FadeOut(); });
}

void ErrorPanel::FadeIn(std::string_view name, std::string_view message) const
{
	const double seconds = Settings_Animation::Shared().epFadeDuration;
	const Node& panel = GetNode();
	header.SetText(name);
	description.SetText(message);
	// A fold still running would otherwise deactivate the panel after it has opened again.
	KillTweens(panel);
	panel.SetAlpha(0);
	panel.SetScale({1, 0});
	panel.SetActive(true);
	ScaleTo(panel, 1, seconds).SetEase(Ease::out_back);
	FadeTo(panel, 1, seconds);
}

void ErrorPanel::FadeOut() const
{
	const double seconds = Settings_Animation::Shared().epFadeDuration;
	const Node& panel = GetNode();
	KillTweens(panel);
	ScaleTo(panel, {1, 0}, seconds).SetEase(Ease::in_back);
	// Fade and fold take equally long, so the panel goes inactive only once it is folded.
	FadeTo(panel, 0, seconds).OnComplete([panel] { panel.SetActive(false); });
}
