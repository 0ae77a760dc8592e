#pragma once

#include "platform/scene/scene.h"
#include "ui/window/window_animation.h"
#include "ui/window/window_loader.h"
#include "ui/window/window_stack.h"

// The view of a window. It has the parts that the window shows and passes what the player does to its mediator.
class UIWindow : public Component
{
public:
	// A subclass names its own parts as well.
	void Parts(View_Parts& parts) override;

	// Runs before GetMediator, when the view is in its place.
	virtual void Init(Facade& facade);
	// Makes the window's mediator, which is then registered.
	virtual std::shared_ptr<Mediator> GetMediator(Facade& facade) = 0;

	// Brings the window above the others. The top menu stays above a window that leaves room for it.
	void MoveToFront() const;

	// The window's own close button, and the dark ground behind it. Not every view has them.
	Node closeButton;
	Node shade;
	// How the window appears and goes, when that is animated.
	Ref<Window_Common_Closable> closableWindow;
	// Set when the window is placed.
	std::weak_ptr<Mediator> controller;

private:
	bool isUnderMenu = false;
};

// A view that makes its mediator when it is first asked for it, and keeps it.
template <typename View, typename Controller, typename Base = UIWindow>
class Mediated_View : public Base
{
public:
	std::shared_ptr<Mediator> GetMediator(Facade& facade) override
	{
		if (!mediator)
			mediator = std::make_shared<Controller>(static_cast<View&>(*this), facade);
		return mediator;
	}

protected:
	std::shared_ptr<Controller> mediator;
};

// Destroys its view when it is removed.
template <typename View, typename Base = Mediator>
class View_Mediator : public Base
{
public:
	View_Mediator(std::string name, View& view, Facade& facade) : Base(std::move(name), facade), window(&view) {}

	void OnRemove() override
	{
		if (window)
			window->GetNode().Destroy();
	}

protected:
	const Ref<View> window;
};

// The usual window is a pair of these two:
//   class Window_Gift : public Window_View<Window_Gift, Mediator_Gift_Window>
//   {
//   public:
//   	void Parts(View_Parts& parts) override;
//   	Text giver;
//   };
//
//   class Mediator_Gift_Window : public Window_Mediator<Mediator_Gift_Window, Window_Gift>
//   {
//   public:
//   	static constexpr char Name[] = "Mediator_Gift_Window";
//   	static constexpr Window_Source source{"UIGift"};
//   	using Window_Mediator::Window_Mediator;
//   	void Show(std::string_view giver);
//   };
//
//   static const Window_Class<Window_Gift, Mediator_Gift_Window> registered;

// The view's controls may call the operation "Close". When the view is destroyed, the window leaves the stack.
template <typename View, typename Controller>
class Window_View : public Mediated_View<View, Controller>
{
public:
	void Parts(View_Parts& parts) override
	{
		UIWindow::Parts(parts);
		parts.Call("Close", [this] { this->mediator->Close({}); });
	}
	void Destroyed() override
	{
		if (this->mediator)
			this->mediator->LeaveStack();
	}
};

// Fades its window in and out, and keeps it on the window stack while it is open. Destroys the view when it is removed.
template <typename Controller, typename View>
class Window_Mediator : public Mediator_UI_Window
{
public:
	Window_Mediator(View& window, Facade& facade) : Mediator_UI_Window(Controller::Name, facade), _window(&window) {}

	void Close(std::function<void()> onComplete) override
	{
		LeaveStack();
		_window->closableWindow->FadeOut(false, std::move(onComplete));
	}
	// Doesn't move the window to the front: the one that has covered it is still moving away.
	void SetWindowActive(bool active) override { _window->GetNode().SetActive(active); }
	bool HasAnotherCloseButton() const override { return _window->closeButton.IsActive(); }
	void OnRemove() override
	{
		if (_window)
			_window->GetNode().Destroy();
	}

protected:
	void Open(std::function<void()> onShown = {})
	{
		Renew();
		Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
		_window->closableWindow->FadeIn(std::move(onShown));
		_window->MoveToFront();
	}

	const Ref<View> _window;
};

// Opens a window that the player didn't ask for: it waits until no other one is open. When its turn comes, it checks
// whether there is still something to show.
template <typename Controller>
void OpenWindowInTurn(Facade& facade)
{
	Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn([&facade] { OpenWindow<Controller>(facade); });
}

// The button around a window: a tap on it closes the window on top. So does the phone's back key.
class BackArea : public Component
{
public:
	static constexpr Topic<> BackAreaPressed{"BackAreaPressed"};

	void Created() override;
};

class Command_On_Back_Area_Pressed : public Command<>
{
public:
	explicit Command_On_Back_Area_Pressed(Facade& facade) : Command(BackArea::BackAreaPressed, facade) {}
	void Execute() override;
};
