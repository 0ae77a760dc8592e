/*
 * Gives windows their shared way of opening, closing and hiding. Opening puts the window on the
 * stack of closable windows and fades it in; closing takes it off and fades it out.
 */
#include "ui/window_mediator.h"

#include "core/logger.h"
#include "ui/window.h"
#include "ui/window_stack.h"

void Mediator_UI_Window::SetWindowActive(bool)
{
	Logger_Orvane::LogWarning("Window " + TypeName(typeid(*this)) +
							  " doesn't implement SetWindowActive function and cannot be hidden for overlay reduction");
}

void Mediator_UI_Window::LeaveStack()
{
	if (auto* stack = Find<Proxy_Current_Closable_Window_Stack>(facade))
		stack->RemoveWindowFromStack(*this);
}

void Mediator_UI_Window::OpenView(const UIWindow& view, std::function<void()> onShown)
{
	// The stack must exist here, while LeaveStack does nothing when it finds none.
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
	view.closableWindow->FadeIn(std::move(onShown));
	view.GetNode().MoveToFront();
	// It may have to wait for its turn.
	if (GivesWay() && isHideWindow)
		view.GetNode().SetActive(false);
}

void Mediator_UI_Window::CloseView(const UIWindow& view, std::function<void()> onComplete)
{
	LeaveStack();
	view.closableWindow->FadeOut(false, std::move(onComplete));
}

void Mediator_UI_Window::SetViewActive(Node view, bool active)
{
	// Kept as a flag because OpenView reads it to decide whether a window that gives way starts
	// out hidden.
	isHideWindow = !active;
	view.SetActive(active);
	if (active)
		view.MoveToFront();
}
