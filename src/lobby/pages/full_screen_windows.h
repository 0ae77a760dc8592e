#pragma once

#include "ui/window/window_stack.h"

class Mediator_Lobby_Window;

// The full-screen windows that lie over the lobby. Only the topmost one is active, and the lobby only while there is
// none. The back key doesn't ask this stack but that of the closable windows.
class Mediator_Full_Screen_Lobby_Windows_Stack : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Full_Screen_Lobby_Windows_Stack";
	explicit Mediator_Full_Screen_Lobby_Windows_Stack(Facade& facade);

	void OnRemove() override;
	bool HasAnyWindowsOpened() const { return windows.Count() > 0; }
	void SetTopWindowActive(bool active) const;

private:
	void OnShown(Mediator_UI_Window& window);
	void OnHidden(const Mediator_UI_Window& window);
	void ShowOrHideLobby() const;

	Stack_Extended windows;
};
