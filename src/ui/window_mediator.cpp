#include "ui/window_mediator.h"

#include "core/logger.h"
#include "platform/scene.h"

void Mediator_UI_Window::SetWindowActive(bool)
{
	Logger_Orvane::LogWarning("Window " + TypeName(typeid(*this)) +
							  " doesn't implement SetWindowActive function and cannot be hidden for overlay reduction");
}

void Mediator_UI_Window::SetViewActive(Node view, bool active)
{
	isHideWindow = !active;
	view.SetActive(active);
	if (active)
		view.MoveToFront();
}
