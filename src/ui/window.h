#pragma once

#include "platform/scene.h"
#include "ui/window_animation.h"
#include "ui/window_mediator.h"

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

	// The window's own close button, and the dark ground behind it. Not every view has them.
	Node closeButton;
	Node shade;
	// How the window appears and goes, when that is animated.
	Ref<Window_Common_Closable> closableWindow;
};

// The view of a window with a mediator of its own class, which it makes and keeps:
//   class Window_Gift : public Window_View<Window_Gift, Mediator_Gift_Window>
// Its close button may call the operation "Close". A window whose view is destroyed is no longer open.
template <typename View, typename Controller>
class Window_View : public UIWindow
{
public:
	void Parts(View_Parts& parts) override
	{
		UIWindow::Parts(parts);
		parts.Call("Close", [this] { mediator->Close({}); });
	}
	std::shared_ptr<Mediator> GetMediator(Facade& facade) override
	{
		return mediator = std::make_shared<Controller>(static_cast<View&>(*this), facade);
	}
	void Destroyed() override
	{
		if (mediator)
			mediator->LeaveStack();
	}

protected:
	std::shared_ptr<Controller> mediator;
};

// The button around a window: a tap on it closes the window on top.
class BackArea : public Component
{
public:
	static constexpr char BackAreaPressed[] = "BackAreaPressed";

	void Created() override;
};

class Command_On_Back_Area_Pressed : public Command_Simple
{
public:
	explicit Command_On_Back_Area_Pressed(Facade& facade) : Command_Simple(BackArea::BackAreaPressed, facade) {}
	void Execute(const Notification&) override;
};
