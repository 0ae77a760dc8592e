/*
 * Checks the stack of open windows and the parts that react to it: the close button of the top
 * menu, the synchronizer that locks windows, and the command for a tap beside them. The fixture
 * registers the stack, a recording top menu and the command that links the two, so pushing and
 * popping reach the menu through the facade. Windows are stubs whose answers the tests set.
 */
#include "ui/window/window_stack.h"
#include "ui/window/window.h"
#include "ui/window/window_synchronizer.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
class Window : public Mediator_UI_Window
{
public:
	using Mediator_UI_Window::Mediator_UI_Window;
	// Only records the call. The window does not leave the stack, so a test can tell being asked
	// to close from being removed.
	void Close(std::function<void()>) override { isClosed = true; }
	bool CanCloseNow() const override { return canCloseNow; }
	bool HasAnotherCloseButton() const override { return hasCloseButton; }

	bool canCloseNow = true;
	bool hasCloseButton = false;
	bool isClosed = false;
};

class Top_Menu : public Mediator, public Top_Menu_Close_Button
{
public:
	explicit Top_Menu(Facade& facade) : Mediator(Top_Menu_Close_Button::Name, facade) {}
	// Keeps the whole history, so that a missing or an additional change is noticed and not just a
	// wrong final state.
	void SetCloseButtonActive(bool active) override { changes.push_back(active); }
	void PutOnTop() const override {}
	std::vector<bool> changes;
};

struct Window_Stack : testing::Test
{
	Facade facade;
	std::shared_ptr<Top_Menu> topMenu = std::make_shared<Top_Menu>(facade);
	std::shared_ptr<Proxy_Current_Closable_Window_Stack> stack =
		std::make_shared<Proxy_Current_Closable_Window_Stack>(facade);

	Window_Stack()
	{
		facade.RegisterProxy(stack);
		facade.RegisterMediator(topMenu);
		facade.RegisterCommand(std::make_shared<Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack>(facade));
	}
	// Windows are held by shared pointers, since the stack is given a reference but
	// PopAndReturnTopWindow gives back a pointer equal to the one made here.
	std::shared_ptr<Window> Make(std::string name) { return std::make_shared<Window>(std::move(name), facade); }
};
}

TEST_F(Window_Stack, HoldsAWindowAsOftenAsItWasPushedAgain)
{
	const auto a = Make("A"), b = Make("B");
	stack->AddWindowToStack(*a);
	stack->AddWindowToStack(*a);
	stack->AddWindowToStack(*b);
	stack->AddWindowToStack(*a);
	// A was pushed three times, twice before B and once after. One removal still leaves A on top
	// of B, and once both are popped nothing comes up from below.
	stack->RemoveWindowFromStack(*a);
	EXPECT_TRUE(stack->IsTopStackWindow(*a));
	EXPECT_TRUE(stack->HasSomeWindowWithout(*a));
	EXPECT_EQ(stack->PopAndReturnTopWindow(), a);
	EXPECT_EQ(stack->PopAndReturnTopWindow(), b);
	EXPECT_EQ(stack->PopAndReturnTopWindow(), nullptr);
}

TEST_F(Window_Stack, KeepsAWindowThatCannotBeClosedNow)
{
	const auto window = Make("A");
	stack->AddWindowToStack(*window);
	window->canCloseNow = false;
	// Null is also the answer of an empty stack, so the next check is needed to show that the
	// window was kept.
	EXPECT_EQ(stack->PopAndReturnTopWindow(), nullptr);
	EXPECT_TRUE(stack->ContainsWindow(*window));
}

TEST_F(Window_Stack, ShowsTheCloseButtonForWindowsWithoutOne)
{
	const auto plain = Make("Plain"), own = Make("Own");
	own->hasCloseButton = true;
	stack->AddWindowToStack(*plain);
	stack->AddWindowToStack(*own);
	stack->PopAndReturnTopWindow();
	stack->PopAndReturnTopWindow();
	// Plain alone needs the menu's button, Own on top brings its own, popping Own uncovers Plain
	// again, and the empty stack needs none.
	EXPECT_THAT(topMenu->changes, ElementsAre(true, false, true, false));
}

TEST_F(Window_Stack, SynchronizerLocksKnownWindows)
{
	Mediator_Window_Synchronizer synchronizer(facade);
	const auto window = Make("A");
	synchronizer.LockMediator_UI_Window(*window);
	// Locking a window that was not added has no effect and raises no error.
	EXPECT_FALSE(synchronizer.IsLockedMediator_UI_Window(*window));
	synchronizer.AddAndLock(*window);
	// Adding a known window once more must not release its lock.
	synchronizer.Add(*window);
	EXPECT_TRUE(synchronizer.IsLockedMediator_UI_Window(*window));
	synchronizer.UnLockMediator_UI_Window(*window);
	EXPECT_FALSE(synchronizer.IsLockedMediator_UI_Window(*window));
}

TEST_F(Window_Stack, ATapBesideTheWindowsClosesTheOneOnTop)
{
	const auto synchronizer = std::make_shared<Mediator_Window_Synchronizer>(facade);
	// Unlike in the test above, the synchronizer is registered, so that the command can find it
	// through the facade.
	facade.RegisterMediator(synchronizer);
	facade.RegisterCommand(std::make_shared<Command_On_Back_Area_Pressed>(facade));
	const auto lower = Make("Lower"), upper = Make("Upper");
	stack->AddWindowToStack(*lower);
	stack->AddWindowToStack(*upper);

	// While the upper window is locked, the tap is swallowed. It must not pass to the lower one
	// either, which the last check covers.
	synchronizer->AddAndLock(*upper);
	facade.SendNotification(BackArea::BackAreaPressed);
	EXPECT_FALSE(upper->isClosed);

	synchronizer->UnLockMediator_UI_Window(*upper);
	facade.SendNotification(BackArea::BackAreaPressed);
	EXPECT_TRUE(upper->isClosed);
	EXPECT_FALSE(lower->isClosed);
}
