/*
 * Ties the buttons of two update windows to the same notification,
 * Command_Update_Game::UpdateGame. The forced update sends the address that it was given earlier
 * and stays open, while the critical one closes itself after sending.
 */
#include "ui/messages/update_windows.h"

#include "core/app/app_lifecycle.h"
#include "platform/scene/view.h"
#include "ui/effects/interface_helpers.h"
#include "ui/window/common_canvas.h"

static const Window_Class<Window_UI_Force_Update, Mediator_UI_Force_Update_Window> forceUpdate;
static const Window_Class<Panel_UI_Critical_Content_Update, Mediator_Critical_Update_UI> criticalUpdate;

void Window_UI_Force_Update::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("window", window);
	parts("text", text);
	parts.Call("OnButtonClick", [this] { mediator->OnButtonClick(); });
}

Mediator_UI_Force_Update_Window::Mediator_UI_Force_Update_Window(Window_UI_Force_Update& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// The offsets are read once, when the window is made, so a later change of them on the canvas
	// isn't taken over here.
	const auto& canvas = Get<Mediator_Common_Canvas>(facade);
	InsertSizeOffsets(window.window, canvas.topOffset, canvas.bottomOffset);
}

void Mediator_UI_Force_Update_Window::Show(std::string_view newVersion) const
{
	_window->closableWindow->FadeIn();
	_window->GetNode().MoveToFront();
	_window->text.SetText(newVersion);
}

void Mediator_UI_Force_Update_Window::OnButtonClick()
{
	SendNotification(Command_Update_Game::UpdateGame, _updateUrl);
}

void Panel_UI_Critical_Content_Update::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts.Call("OnToStoreButtonPressed", [this] { mediator->OnButtonClick(); });
}

void Mediator_Critical_Update_UI::ShowUI()
{
	// Several callers may ask for the panel; while it is open, a further call does nothing.
	if (!_window->GetNode().IsActive())
		Open();
}

void Mediator_Critical_Update_UI::OnButtonClick()
{
	SendNotification(Command_Update_Game::UpdateGame, "");
	Close({});
}
