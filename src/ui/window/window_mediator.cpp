#include "ui/window/window_mediator.h"

#include "core/logger.h"
#include "ui/window/window_stack.h"

void Mediator_UI_Window::SetWindowActive(bool)
{
	Logger_Orvane::LogWarning("Window " + TypeName(typeid(*this)) +
							  " doesn't implement SetWindowActive function and cannot be hidden for overlay reduction");
}

void Mediator_UI_Window::LeaveStack()
{
	// One that was shown again from below another window stands there twice.
	auto* stack = Find<Proxy_Current_Closable_Window_Stack>(facade);
	while (stack && stack->ContainsWindow(*this))
		stack->RemoveWindowFromStack(*this);
}
