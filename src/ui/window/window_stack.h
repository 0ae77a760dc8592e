#pragma once

#include "platform/app/task.h"
#include "ui/window/window_mediator.h"

#include <deque>

// Windows on top of each other. Iteration starts at the bottom.
class Stack_Extended
{
public:
	using Window = std::shared_ptr<Mediator_UI_Window>;

	std::size_t Count() const { return stack.size(); }
	bool Contains(const Mediator_UI_Window& window) const;
	void Push(Window window) { stack.push_back(std::move(window)); }
	// The top one, or null when the stack is empty.
	Window Peek() const { return stack.empty() ? nullptr : stack.back(); }
	Window Pop();
	// Removes the lowest occurrence. False when there is none.
	bool Remove(const Mediator_UI_Window& window);
	void Clear() { stack.clear(); }

	auto begin() const { return stack.begin(); }
	auto end() const { return stack.end(); }

private:
	std::vector<Window> stack;
};

// The open windows that a back action can close. Windows that the game opens by itself wait here until no other one is
// open, so that the player sees them one after the other.
class Proxy_Current_Closable_Window_Stack : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Current_Closable_Window_Stack";
	static constexpr Topic<> Window_ClosableStackChanged{"Window_ClosableStackChanged"};

	explicit Proxy_Current_Closable_Window_Stack(Facade& facade) : Proxy(Name, facade) {}

	// Does nothing when the window is on top already.
	void AddWindowToStack(Mediator_UI_Window& window);
	void RemoveWindowFromStack(const Mediator_UI_Window& window);
	// Removes and returns the top window, for a back action that then closes it. Null when there is none or when it
	// can't be closed now.
	std::shared_ptr<Mediator_UI_Window> PopAndReturnTopWindow();

	bool ContainsWindow(const Mediator_UI_Window& window) const { return WindowStack.Contains(window); }
	bool HasSomeWindow() const { return WindowStack.Count() > 0; }
	bool HasSomeWindowWithout(const Mediator_UI_Window& window) const;
	bool HasWindow(const std::function<bool(const Mediator_UI_Window&)>& isMeant) const;
	std::shared_ptr<Mediator_UI_Window> GetTopStackWindow() const { return WindowStack.Peek(); }
	bool IsTopStackWindow(const Mediator_UI_Window& window) const { return WindowStack.Peek().get() == &window; }

	// Closes the windows for which isMeant returns true and which can be closed now, from the bottom up.
	void CloseWindows(const std::function<bool(const Mediator_UI_Window&)>& isMeant) const;

	// Calls `show` as soon as no window is open. `show` opens one, unless there is nothing to show any more. See
	// OpenWindowInTurn.
	void ShowInTurn(std::function<void()> show);
	// The same for what the player has been given. When he leaves the lobby before its turn, it comes in the next one.
	void ShowGiftInTurn(std::function<void()> show);
	bool IsOneWaiting() const { return !waiting.empty(); }
	void ForgetWaitingWindows();
	void ShowUnseenGifts();

private:
	void TellChange();
	Task<> PauseBeforeNext();
	void ShowNext();

	Stack_Extended WindowStack;
	std::deque<std::function<void()>> waiting;
	std::deque<std::function<void()>> unseenGifts;
	bool isPausing = false;
};

// Whether a window is open. Decorative animations below it can rest then.
bool IsBelowWindow(const Facade& facade);

// The part of the top menu that windows need. The top menu's mediator implements it.
class Top_Menu_Close_Button
{
public:
	static constexpr char Name[] = "Mediator_Top_Menu_Panel";
	virtual ~Top_Menu_Close_Button() = default;
	virtual void SetCloseButtonActive(bool active) = 0;
	virtual void PutOnTop() const = 0;
};

// Shows the top menu's close button while the top window has none of its own.
class Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack : public Command<>
{
public:
	explicit Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack(Facade& facade)
		: Command(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged, facade)
	{}
	void Execute() override;
};
