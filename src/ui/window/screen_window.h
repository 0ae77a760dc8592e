#pragma once

#include "ui/window/window.h"

// A window that fills the screen: while it is open, what lies behind it isn't drawn.
template <typename Controller, typename View>
class Screen_Mediator : public Window_Mediator<Controller, View>
{
public:
	using Window_Mediator<Controller, View>::Window_Mediator;

	void Close(std::function<void()> onComplete) override
	{
		this->TellFullScreenHidden();
		Window_Mediator<Controller, View>::Close(std::move(onComplete));
	}
	bool HasAnotherCloseButton() const override { return true; }

protected:
	void Open()
	{
		Window_Mediator<Controller, View>::Open([this] { this->TellFullScreenShown(); });
	}
	// For a back press that only leads one step back within the window. It has taken the window off the stack, so this
	// puts the window back.
	void Stay() { Get<Proxy_Current_Closable_Window_Stack>(this->facade).AddWindowToStack(*this); }
};
