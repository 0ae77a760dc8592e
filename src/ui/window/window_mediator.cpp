/*
 * Gives window mediators what depends on the stack: a refresh each second and after OffersChanged
 * while the window is open, and the way off the stack.
 */
#include "ui/window/window_mediator.h"

#include "core/logger.h"
#include "core/time/main_loop.h"
#include "ui/window/window_stack.h"

Mediator_UI_Window::Mediator_UI_Window(std::string mediatorName, Facade& facade)
	: Mediator(std::move(mediatorName), facade)
{
	Hear({Command_Ticker::OneSecondHasPassed, OffersChanged}, WhileOpen([this] { Renew(); }));
}

void Mediator_UI_Window::SetWindowActive(bool)
{
	Logger_Orvane::LogWarning("Window " + TypeName(typeid(*this)) +
							  " doesn't implement SetWindowActive function and cannot be hidden for overlay reduction");
}

std::function<void()> Mediator_UI_Window::WhileOpen(std::function<void()> follow) const
{
	// The stack is looked up at each call, so a window that has closed meanwhile ignores the
	// event.
	return [this, follow = std::move(follow)] {
		const auto* stack = Find<Proxy_Current_Closable_Window_Stack>(facade);
		if (stack && stack->ContainsWindow(*this))
			follow();
	};
}

bool Mediator_UI_Window::StillGives(const Text& amount)
{
	// Read before Renew overwrites the text. From 50 to 40 gives false, from 50 to 60 true. The
	// text must begin with a number, or stoi throws.
	const int said = std::stoi(amount.GetText());
	Renew();
	return std::stoi(amount.GetText()) >= said;
}

void Mediator_UI_Window::LeaveStack()
{
	// A window that was shown again while another one covered it is on the stack twice.
	auto* stack = Find<Proxy_Current_Closable_Window_Stack>(facade);
	while (stack && stack->ContainsWindow(*this))
		stack->RemoveWindowFromStack(*this);
}
