/*
 * Shows a message in a tip that fades in, waits and fades out as one sequence, which the next
 * message kills and starts anew.
 */
#include "ui/messages/bubble_notice.h"

#include "platform/scene/view.h"

static const Window_Class<Window_Bubble_Notice, Mediator_Bubble_Notice_Window> registered;

void Window_Bubble_Notice::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("tip", tip);
	parts("contentText", contentText);
}

void Mediator_Bubble_Notice_Window::Toast(std::string_view message)
{
	constexpr double fade = 0.15;
	const Node& tip = _window->tip;
	toast.Kill();
	// A tip still on screen keeps its opacity, so a replacement doesn't blink.
	if (!tip.IsActive())
		tip.SetAlpha(0);
	tip.SetActive(true);
	_window->GetNode().MoveToFront();
	_window->contentText.SetText(message);
	toast = Sequence(tip);
	// One second in all: 0.15 in, 0.7 waiting, 0.15 out.
	toast.Append(FadeTo(tip, 1, fade)).AppendWait(1 - 2 * fade).Append(FadeTo(tip, 0, fade));
	toast.OnComplete([tip] { tip.SetActive(false); });
}
