#pragma once

#include "core/facade.h"
#include "platform/scene/ui.h"

#include <functional>

// The controller of a window. Closable windows stand on the stack of window_stack.h while they are open: showing one
// adds it, closing it removes it.
class Mediator_UI_Window : public Mediator
{
public:
	// A full-screen window tells that it covers the lobby, and that it no longer does. The body is the window's
	// mediator as Mediator_UI_Window*.
	static constexpr Topic<Mediator_UI_Window*> OnFullScreenUIWindowShown{"OnFullScreenUIWindowShown"};
	static constexpr Topic<Mediator_UI_Window*> OnFullScreenUIWindowHidden{"OnFullScreenUIWindowHidden"};

	// What windows say of amounts and prices may hold no longer: something was bought, or has begun or ended.
	static constexpr Topic<> OffersChanged{"OffersChanged"};

	Mediator_UI_Window(std::string mediatorName, Facade& facade);

	// Calls back, if it is given a callback, when the window is gone.
	virtual void Close(std::function<void()> onComplete) = 0;
	// A full-screen window hides its view while another one covers it. It must not touch the stack.
	virtual void SetWindowActive(bool active);
	// False while a back action must not close it.
	virtual bool CanCloseNow() const { return true; }
	// Whether it brings its own close button, so that the one in the top menu is not needed.
	virtual bool HasAnotherCloseButton() const { return false; }

	// Writes all that may change while it is open, such as an amount or a price. The window does so when it opens, then
	// each second and as soon as OffersChanged is told, so that nothing on the screen is older.
	virtual void Renew() {}

	// When it closes or is gone, also when it doesn't stand there.
	void LeaveStack();

protected:
	// For a press that gives what this text says. False when it is less by now: the player sees that, and presses again
	// if he likes it.
	bool StillGives(const Text& amount);
	void TellFullScreenShown() { SendNotification(OnFullScreenUIWindowShown, this); }
	void TellFullScreenHidden() { SendNotification(OnFullScreenUIWindowHidden, this); }
};
