/*
 * Lets the player pick between half and whole body and hands the answer to a callback. A tap only
 * stores the choice in the mediator and redraws the marks; the confirm button reports the stored
 * choice and closes the window.
 */
#include "lobby/preview/choose_body.h"

static const Window_Class<Window_UI_Choose_Body, Mediator_UI_Choose_Body_Window> registered;

void Window_UI_Choose_Body::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("halfBodyOn", halfBodyOn);
	parts("halfBodyHint", halfBodyHint);
	parts("fullBodyOn", fullBodyOn);
	parts("fullBodyHint", fullBodyHint);
	parts.Call("OnClickChooseHalfBody", [this] { mediator->Choose(true); });
	parts.Call("OnClickChooseFullBody", [this] { mediator->Choose(false); });
	parts.Call("OnClickCompleteChoose", [this] { mediator->OnClickCompleteChoose(); });
}

void Window_UI_Choose_Body::ShowState(bool isHalfBody) const
{
	halfBodyOn.SetActive(isHalfBody);
	halfBodyHint.SetActive(isHalfBody);
	fullBodyOn.SetActive(!isHalfBody);
	fullBodyHint.SetActive(!isHalfBody);
}

void Mediator_UI_Choose_Body_Window::Show(bool isHalfBody, std::function<void(bool)> callback)
{
	chooseBodyState = std::move(callback);
	// Sets the stored choice and the marks before the window opens, so a player who confirms at
	// once gives back the value passed in.
	Choose(isHalfBody);
	Open();
}

void Mediator_UI_Choose_Body_Window::Choose(bool isHalfBody)
{
	_isHalfBody = isHalfBody;
	_window->ShowState(isHalfBody);
}

void Mediator_UI_Choose_Body_Window::OnClickCompleteChoose()
{
	if (chooseBodyState)
		chooseBodyState(_isHalfBody);
	Close({});
}
