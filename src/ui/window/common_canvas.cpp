/*
 * Relates the order of the views on the common canvas to the stack of open windows. Children are
 * walked in their order, where a later one lies further in front, and a view's controller tells
 * whether its window is on the stack. The back key, the raising of windows and the test for
 * covered nodes rest on this.
 */
#include "ui/window/common_canvas.h"

#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "platform/scene/view.h"
#include "ui/effects/interface_helpers.h"
#include "ui/window/window.h"

#include <ranges>

static const Made_At_Start<Mediator_Common_Canvas, UIRoot> commonCanvas;

void UIRoot::Parts(View_Parts& parts)
{
	parts("uiRoot", uiRoot);
	parts("recallMode", recallMode);
}

static const Component_Class<UIRoot> registered;

// Null when the controller is gone or is of another kind, so callers must check the result.
static std::shared_ptr<Mediator_UI_Window> ControllerOf(const UIWindow& window)
{
	return std::dynamic_pointer_cast<Mediator_UI_Window>(window.controller.lock());
}

// Whether a dialog that isn't on the stack lies in front. A back action must not close the window behind it.
static bool IsCoveredByAQuestion(const Proxy_Current_Closable_Window_Stack& stack, const Node& canvas)
{
	const auto windows = canvas.GetAllDown<UIWindow>();
	// Goes from front to back, and the first view that matches decides: a window on the stack
	// means that nothing covers it, a shaded view that blocks touches means that a dialog does.
	for (const auto& window : windows | std::views::reverse)
	{
		const auto mediator = ControllerOf(*window);
		if (mediator && stack.ContainsWindow(*mediator))
			return false;
		if (window->shade.IsActiveInTree() && window->GetNode().BlocksTouches())
			return true;
	}
	return false;
}

void UIRoot::BackPressed()
{
	Facade& facade = Facade::GetInstance();
	const auto* stack = Find<Proxy_Current_Closable_Window_Stack>(facade);
	if (stack && !IsCoveredByAQuestion(*stack, GetNode()))
		facade.SendNotification(BackArea::BackAreaPressed);
}

Mediator_Common_Canvas::Mediator_Common_Canvas(const UIRoot& root, Facade& facade)
	: Mediator(Name, facade),
	  canvas(root.GetNode()),
	  uiRoot(root.uiRoot),
	  recallMode(root.recallMode),
	  topOffset(canvas.TopInset())
{
	SetRectTop(uiRoot, topOffset);
}

void Mediator_Common_Canvas::PutAbove(std::string_view mediator, const Node& node) const
{
	// Moving the node first keeps the indices below right. If N, A, B are siblings and N belongs
	// above A, the order becomes A, B, N; A is then at 0 and N goes to 1. Without a match, N stays
	// in front.
	node.MoveToFront();
	for (const Node& view : uiRoot.Children())
	{
		const auto window = view.Get<UIWindow>();
		const auto controller = window ? window->controller.lock() : nullptr;
		if (controller && controller->mediatorName == mediator)
			return node.SetIndex(view.Index() + 1);
	}
}

void Mediator_Common_Canvas::RaiseWindows() const
{
	const auto& stack = Get<Proxy_Current_Closable_Window_Stack>(facade);
	for (const Node& view : uiRoot.Children())
	{
		const auto window = view.Get<UIWindow>();
		const auto controller = window ? ControllerOf(*window) : nullptr;
		// Each window lands in front of the one raised before it, which keeps their order.
		if (controller && stack.ContainsWindow(*controller))
			window->MoveToFront();
	}
}

bool Mediator_Common_Canvas::IsCovered(const Node& node, const Mediator_UI_Window& except) const
{
	const auto& stack = Get<Proxy_Current_Closable_Window_Stack>(facade);
	const std::vector<Node> views = uiRoot.Children();
	Node view = node;
	// Climbs to the direct child of uiRoot that holds the node. For a node outside uiRoot the view
	// ends up empty, nothing is found and the answer is false.
	while (view && !Contains(views, view))
		view = view.Parent();
	// The search begins with the node's own view, so the window that holds the node counts as
	// well, unless it is `except`.
	return std::any_of(std::ranges::find(views, view), views.end(), [&](const Node& above) {
		const auto window = above.Get<UIWindow>();
		const auto controller = window ? ControllerOf(*window) : nullptr;
		return controller && controller.get() != &except && stack.ContainsWindow(*controller);
	});
}
