/*
 * Offers the reward for linking an account and leads on to the panel where the player signs in.
 * Amounts and the choice to put it off are asked from Proxy_Bind_Reward each time the window is
 * shown.
 */
#include "accounts/sign_in_reward_window.h"

#include "accounts/bind_reward.h"
#include "accounts/save_progress_panel.h"
#include "platform/data/storage.h"

static const Window_Class<Window_UI_Sign_In_Reward, Mediator_UI_Sign_In_Reward_Window> registered;

void Window_UI_Sign_In_Reward::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("diamondsText", diamondsText);
	parts("keysText", keysText);
	parts("cancelButtonContainer", cancelButtonContainer);
	parts.Call("OpenSignInMenu", [this] { mediator->OpenSignInMenu(); });
}

void Mediator_UI_Sign_In_Reward_Window::Show()
{
	auto& reward = Get<Proxy_Bind_Reward>(facade);
	_window->diamondsText.SetText(std::to_string(reward.GetDiamonds()));
	_window->keysText.SetText(std::to_string(reward.GetKeys()));
	// Without this button the window offers no way to put the reward off.
	_window->cancelButtonContainer.SetActive(reward.ShowRemindLaterButton());
	Open();
	// The shop marks its calendar as new again.
	preferences::SetInt("signInGiftListNew", 0);
}

void Mediator_UI_Sign_In_Reward_Window::OpenSignInMenu()
{
	// This window leaves before the topic is sent, so the sign-in panel doesn't open on top of it.
	CloseInstantly();
	SendNotification(Mediator_Save_Progress_Panel::OpenSaveProgressPanel);
}

void Mediator_UI_Sign_In_Reward_Window::CloseInstantly()
{
	// The view is closed directly in the next line, so the window has to take itself off the
	// stack.
	LeaveStack();
	_window->closableWindow->FadeOut(true);
}
