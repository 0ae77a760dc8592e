/*
 * Slides a button between an outer and an inner place, with one pair of places for the lobby and
 * one for a story. Fading in records which pair is in use, and fading out reads it to choose the
 * way back.
 */
#include "ui/widgets/timer_button.h"

#include "core/time/time_texts.h"
#include "platform/scene/view.h"

void Panel_UI_Timer_Button::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("timer", timer);
	parts("button", button);
	parts("lobbyIn", lobbyIn);
	parts("lobbyOut", lobbyOut);
	parts("storyIn", storyIn);
	parts("storyOut", storyOut);
	parts.Call("OnPressed", [this] { OnPressed(); });
}

void Panel_UI_Timer_Button::SetTimer(Time_Span timeLeft) const
{
	timer.SetText(ConvertToShortTimerText(timeLeft));
}

void Panel_UI_Timer_Button::FadeInLobby()
{
	_fadedInType = FadedInType::Lobby;
	GetNode().SetActive(true);
	PutOnTop();
	FadeFromTo(lobbyOut, lobbyIn);
}

void Panel_UI_Timer_Button::FadeInStory()
{
	_fadedInType = FadedInType::Story;
	GetNode().SetActive(true);
	FadeFromTo(storyOut, storyIn);
}

void Panel_UI_Timer_Button::FadeOut()
{
	const bool isInStory = _fadedInType == FadedInType::Story;
	FadeFromTo(isInStory ? storyIn : lobbyIn, isInStory ? storyOut : lobbyOut, [this] { OnFadedOut(); });
}

void Panel_UI_Timer_Button::FadeFromTo(const Node& from, const Node& to, std::function<void()> onComplete)
{
	// The callback is dropped before the old tween is completed: a fade-in that cuts off a
	// fade-out must not hide the view again. Completing it also puts the button at the end of its
	// old way, so the comparison below sees a settled position.
	if (_buttonTween)
		_buttonTween.OnComplete({}).Complete();
	if (Approximately(button.WorldPosition(), to.WorldPosition()))
		return;
	// World positions are used because the button and its places may have different parents.
	button.SetWorldPosition(from.WorldPosition());
	_buttonTween = TweenTo(button, &Node::WorldPosition, &Node::SetWorldPosition, to.WorldPosition(), tweenDuration());
	_buttonTween.OnComplete(std::move(onComplete));
}
