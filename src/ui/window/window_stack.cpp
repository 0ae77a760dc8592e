#include "ui/window/window_stack.h"

#include "core/made_at_start.h"

#include <algorithm>
#include <ranges>

static const Made_At_Start<Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack> backButton;
static const Made_At_Start<Proxy_Current_Closable_Window_Stack> windowStack;

namespace
{
auto FindWindow(const auto& windows, const Mediator_UI_Window& window)
{
	return std::ranges::find(windows, &window, &Stack_Extended::Window::get);
}

// An announcement waits until the windows below it are gone.
bool HasItsTurn(const Mediator_UI_Window& window, const Stack_Extended& windows)
{
	const std::string& lowest = (*windows.begin())->mediatorName;
	return !window.GivesWay() || window.mediatorName.find(lowest) != std::string::npos;
}
}

bool Stack_Extended::Contains(const Mediator_UI_Window& window) const
{
	return FindWindow(stack, window) != stack.end();
}

Stack_Extended::Window Stack_Extended::Pop()
{
	const Window top = Peek();
	if (top)
		stack.pop_back();
	return top;
}

bool Stack_Extended::Remove(const Mediator_UI_Window& window)
{
	const auto found = FindWindow(stack, window);
	if (found == stack.end())
		return false;
	stack.erase(found);
	return true;
}

void Proxy_Current_Closable_Window_Stack::AddWindowToStack(Mediator_UI_Window& window)
{
	if (IsTopStackWindow(window))
		return;
	WindowStack.Push(std::static_pointer_cast<Mediator_UI_Window>(window.shared_from_this()));
	SendNotification(Window_ClosableStackChanged);
	OnSetWindowPriority();
}

void Proxy_Current_Closable_Window_Stack::RemoveWindowFromStack(const Mediator_UI_Window& window)
{
	if (!WindowStack.Remove(window))
		return;
	SendNotification(Window_ClosableStackChanged);
	OnSetWindowPriority();
}

std::shared_ptr<Mediator_UI_Window> Proxy_Current_Closable_Window_Stack::PopAndReturnTopWindow()
{
	if (!HasSomeWindow() || !WindowStack.Peek()->CanCloseNow())
		return nullptr;
	const auto top = WindowStack.Pop();
	SendNotification(Window_ClosableStackChanged);
	return top;
}

std::shared_ptr<Mediator_UI_Window> Proxy_Current_Closable_Window_Stack::GetTopVisibleWindow() const
{
	const auto fromTop = WindowStack | std::views::reverse;
	const auto found =
		std::ranges::find_if(fromTop, [this](const auto& window) { return HasItsTurn(*window, WindowStack); });
	return found == fromTop.end() ? nullptr : *found;
}

bool Proxy_Current_Closable_Window_Stack::HasSomeWindowWithout(const Mediator_UI_Window& window) const
{
	return std::ranges::any_of(
		WindowStack, [&](const auto& other) { return other->mediatorName != window.mediatorName; });
}

void Proxy_Current_Closable_Window_Stack::OnSetWindowPriority()
{
	// The windows may be told while one of them reacts by opening another.
	const Stack_Extended windows = WindowStack;
	for (const auto& window : windows)
		if (window->GivesWay())
			window->SetWindowActive(HasItsTurn(*window, windows));
}

void Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack::Execute()
{
	const auto button = Find<Top_Menu_Close_Button>(facade);
	if (!button)
		return;
	const auto top = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopVisibleWindow();
	button->Setguanbi_anniuActive(top && !top->HasAnotherguanbi_anniu());
}
