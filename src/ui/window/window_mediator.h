#pragma once

#include "core/facade.h"
#include "platform/scene/ui.h"

#include <functional>

// The controller of a window. Closable windows stand on the stack of window_stack.h while they are open: showing one
// adds it, closing it removes it.
class Mediator_UI_Window : public Mediator
{
public:
	// Sent when a full-screen window covers the lobby, and when it no longer does. The body is the window's mediator as
	// Mediator_UI_Window*.
	static constexpr Topic<Mediator_UI_Window*> OnFullScreenUIWindowShown{"OnFullScreenUIWindowShown"};
	static constexpr Topic<Mediator_UI_Window*> OnFullScreenUIWindowHidden{"OnFullScreenUIWindowHidden"};

	// Sent when amounts or prices in open windows may be out of date: something was bought, or has begun or ended.
	static constexpr Topic<> OffersChanged{"OffersChanged"};

	Mediator_UI_Window(std::string mediatorName, Facade& facade);

	// onComplete may be empty. It runs when the window is gone.
	virtual void Close(std::function<void()> onComplete) = 0;
	// Hides or shows the view of a full-screen window, because another one covers it or no longer does. Must not touch
	// the stack.
	virtual void SetWindowActive(bool active);
	// False while a back action must not close it.
	virtual bool CanCloseNow() const { return true; }
	// Whether it brings its own close button, so that the one in the top menu is not needed.
	virtual bool HasAnotherCloseButton() const { return false; }

	// Writes all that may change while the window is open, such as an amount or a price. Called when the window opens,
	// then each second and after OffersChanged, so that nothing on the screen is older.
	virtual void Renew() {}

	// Does nothing when the window isn't on the stack.
	void LeaveStack();

protected:
	// For what concerns the window only while it is open, even while another one hides it:
	//	Hear(Proxy_Calendar::CalendarMonthStarted, WhileOpen([this] { Close({}); }));
	std::function<void()> WhileOpen(std::function<void()> follow) const;
	// For a button that gives the amount in this text. Calls Renew(), and returns false when the amount is smaller now:
	// the player sees the new one, and can press again.
	bool StillGives(const Text& amount);
	void TellFullScreenShown() { SendNotification(OnFullScreenUIWindowShown, this); }
	void TellFullScreenHidden() { SendNotification(OnFullScreenUIWindowHidden, this); }
};
