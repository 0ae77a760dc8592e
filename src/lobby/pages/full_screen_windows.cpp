/*
 * Keeps the full-screen windows in their order and switches them and the lobby on and off to
 * match. Both handlers change the stack first and end with ShowOrHideLobby, which reads it.
 */
#include "lobby/pages/full_screen_windows.h"

#include "lobby/pages/lobby_window.h"

Mediator_Full_Screen_Lobby_Windows_Stack::Mediator_Full_Screen_Lobby_Windows_Stack(Facade& facade)
	: Mediator(Name, facade)
{
	Hear(Mediator_UI_Window::OnFullScreenUIWindowShown, [this](Mediator_UI_Window* window) { OnShown(*window); });
	Hear(Mediator_UI_Window::OnFullScreenUIWindowHidden, [this](Mediator_UI_Window* window) { OnHidden(*window); });
}

void Mediator_Full_Screen_Lobby_Windows_Stack::OnRemove()
{
	for (const auto& window : windows)
		window->SetWindowActive(false);
	windows.Clear();
}

void Mediator_Full_Screen_Lobby_Windows_Stack::SetTopWindowActive(bool active) const
{
	if (const auto top = windows.Peek())
		top->SetWindowActive(active);
}

void Mediator_Full_Screen_Lobby_Windows_Stack::OnShown(Mediator_UI_Window& window)
{
	// A window that is already on top may report again; then the order stays as it is.
	if (windows.Peek().get() != &window)
	{
		SetTopWindowActive(false);
		// A window that comes up from below was made inactive when another one covered it, so it
		// has to be activated again. A new one is left as it is.
		const bool wasBelow = windows.Remove(window);
		windows.Push(std::static_pointer_cast<Mediator_UI_Window>(window.shared_from_this()));
		if (wasBelow)
			SetTopWindowActive(true);
	}
	ShowOrHideLobby();
}

void Mediator_Full_Screen_Lobby_Windows_Stack::OnHidden(const Mediator_UI_Window& window)
{
	if (windows.Remove(window))
		SetTopWindowActive(true);
	ShowOrHideLobby();
}

void Mediator_Full_Screen_Lobby_Windows_Stack::ShowOrHideLobby() const
{
	// The lobby may be unloaded already when its last window goes.
	if (auto* lobby = Find<Mediator_Lobby_Window>(facade))
		HasAnyWindowsOpened() ? lobby->Hide() : lobby->Show();
}
