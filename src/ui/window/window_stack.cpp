/*
 * Keeps the open windows in order and lets windows that the game opens by itself wait their turn.
 * Each change of the stack goes through TellChange, which notifies the close button's command and,
 * once the stack is empty, starts a short pause before ShowNext opens a waiting window. Gifts are
 * queued as Show_Gift, a type that ForgetWaitingWindows can recognise, so they outlast the queue
 * and return through ShowUnseenGifts in the next lobby.
 */
#include "ui/window/window_stack.h"

#include "core/after_lobby.h"
#include "core/app/user_id.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "platform/app/async.h"
#include "platform/app/errors.h"

#include <algorithm>
#include <ranges>

static const Made_At_Start<Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack> backButton;
static const Made_At_Start<Proxy_Current_Closable_Window_Stack> windowStack;

namespace
{
// In seconds. By then the previous window is gone, or has opened the one that follows from it.
constexpr double pause_seconds = 0.5;

const After_Lobby step("unseen_gifts", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Proxy_Current_Closable_Window_Stack>(facade).ShowUnseenGifts();
	co_return;
});

// Shows what the player has been given, unless another one has signed in since.
struct Show_Gift
{
	std::function<void()> show;
	// Taken when the gift is queued, and compared with the current id when its turn comes.
	std::string receiver = UidController::Id();

	void operator()() const
	{
		if (receiver == UidController::Id())
			show();
	}
};

auto FindWindow(const auto& windows, const Mediator_UI_Window& window)
{
	return std::ranges::find(windows, &window, &Stack_Extended::Window::get);
}
}

bool Stack_Extended::Contains(const Mediator_UI_Window& window) const
{
	return FindWindow(stack, window) != stack.end();
}

Stack_Extended::Window Stack_Extended::Pop()
{
	// A shared pointer of its own, so the window outlives its removal from the vector.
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
	// Only the top is compared. With A below B, adding A gives A, B, A.
	if (IsTopStackWindow(window))
		return;
	WindowStack.Push(std::static_pointer_cast<Mediator_UI_Window>(window.shared_from_this()));
	TellChange();
}

void Proxy_Current_Closable_Window_Stack::RemoveWindowFromStack(const Mediator_UI_Window& window)
{
	if (!WindowStack.Remove(window))
		return;
	TellChange();
}

std::shared_ptr<Mediator_UI_Window> Proxy_Current_Closable_Window_Stack::PopAndReturnTopWindow()
{
	// Asked before Pop, so a window that can't close now keeps its place and no change is sent.
	if (!HasSomeWindow() || !WindowStack.Peek()->CanCloseNow())
		return nullptr;
	const auto top = WindowStack.Pop();
	TellChange();
	return top;
}

bool Proxy_Current_Closable_Window_Stack::HasSomeWindowWithout(const Mediator_UI_Window& window) const
{
	// Compares names, so a window that is on the stack twice doesn't count as another one.
	return HasWindow([&](const auto& other) { return other.mediatorName != window.mediatorName; });
}

bool Proxy_Current_Closable_Window_Stack::HasWindow(const std::function<bool(const Mediator_UI_Window&)>& isMeant) const
{
	return std::ranges::any_of(WindowStack, [&](const auto& window) { return isMeant(*window); });
}

void Proxy_Current_Closable_Window_Stack::CloseWindows(
	const std::function<bool(const Mediator_UI_Window&)>& isMeant) const
{
	// Goes through a copy, because Close may take windows off the stack. ContainsWindow then skips
	// those that are already gone, such as the second entry of a window that stood there twice.
	for (const auto& window : std::vector(WindowStack.begin(), WindowStack.end()))
		if (isMeant(*window) && ContainsWindow(*window) && window->CanCloseNow())
			window->Close({});
}

void Proxy_Current_Closable_Window_Stack::TellChange()
{
	SendNotification(Window_ClosableStackChanged);
	// The exchange is reached only when the stack is empty and something waits. It raises the flag
	// and tells whether a pause was already running, so two never overlap.
	if (HasSomeWindow() || waiting.empty() || std::exchange(isPausing, true))
		return;
	RunInScene(facade, PauseBeforeNext());
}

Task<> Proxy_Current_Closable_Window_Stack::PauseBeforeNext()
{
	co_await WaitUnscaled(pause_seconds);
	// Lowered before ShowNext, so that the closing of the window it opens can start the next
	// pause. If another window has opened during the pause, ShowNext does nothing, and that
	// window's closing starts a new one.
	isPausing = false;
	ShowNext();
}

void Proxy_Current_Closable_Window_Stack::ShowInTurn(std::function<void()> show)
{
	waiting.push_back(std::move(show));
	if (!isPausing)
		ShowNext();
}

void Proxy_Current_Closable_Window_Stack::ShowNext()
{
	// Goes on while the calls open nothing. Of three waiting, if the first has nothing to show and
	// the second opens a window, the third stays in the queue.
	while (!HasSomeWindow() && !waiting.empty())
	{
		// Taken out of the queue before it is called, since the call may itself change the queue.
		const auto show = std::move(waiting.front());
		waiting.pop_front();
		Guarded(show);
	}
}

void Proxy_Current_Closable_Window_Stack::ShowGiftInTurn(std::function<void()> show)
{
	ShowInTurn(Show_Gift{std::move(show)});
}

void Proxy_Current_Closable_Window_Stack::ForgetWaitingWindows()
{
	// target gives null for whatever isn't a Show_Gift, so other windows are dropped. A kept gift
	// still carries its receiver.
	std::ranges::copy_if(waiting, std::back_inserter(unseenGifts),
		[](const std::function<void()>& show) { return show.target<Show_Gift>(); });
	waiting.clear();
}

void Proxy_Current_Closable_Window_Stack::ShowUnseenGifts()
{
	// The list is emptied first, because ShowInTurn may call an entry at once.
	for (auto& show : std::exchange(unseenGifts, {}))
		ShowInTurn(std::move(show));
}

void Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack::Execute()
{
	const auto button = Find<Top_Menu_Close_Button>(facade);
	if (!button)
		return;
	const auto top = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow();
	button->SetCloseButtonActive(top && !top->HasAnotherCloseButton());
}

bool IsBelowWindow(const Facade& facade)
{
	const auto* windows = Find<Proxy_Current_Closable_Window_Stack>(facade);
	return windows && windows->HasSomeWindow();
}
