/*
 * Runs the layout step of a frame over two lists of handlers, which join on construction and leave
 * on destruction. Handlers arrange their children first, Layout_Item settles after them, and
 * resize handlers are told once that is done. Layout is a handle that reaches the Layout_Item of
 * its node and changes nothing when there is none.
 */
#include "platform/scene/layout.h"

#include "platform/app/errors.h"
#include "platform/qt/layout_item.h"

#include <algorithm>

namespace
{
std::vector<Layout_Handler*> arranging;
std::vector<Resize_Handler*> resizing;

Layout_Item* ItemOf(const Node& node)
{
	return qobject_cast<Layout_Item*>(node.GetItem());
}

// The component's object, or an empty handle while the component is inactive.
template <typename Handler>
Node ActiveNode(Handler* handler)
{
	const auto* component = dynamic_cast<const Component*>(handler);
	return component && component->IsSwitchedOn() && component->GetNode().IsActiveInTree() ? component->GetNode()
																						   : Node();
}

void AskHandlers(const Item* top)
{
	// Arrange may create or destroy handlers, so a copy is walked, and a handler is looked up in
	// the real list before it is touched. New ones wait for the next call.
	for (Layout_Handler* handler : std::vector(arranging))
	{
		const Node node = std::ranges::count(arranging, handler) ? ActiveNode(handler) : Node();
		// Without top, all active handlers are asked. isAncestorOf is false for top itself, hence
		// the comparison.
		if (node && (!top || node.GetItem() == top || top->isAncestorOf(node.GetItem())))
			Guarded([&] { handler->Arrange(); });
	}
}
}

Layout::Layout(const Node& node) : Image(ItemOf(node) ? node : Node()) {}

Layout::Padding Layout::GetPadding() const
{
	const Layout_Item* item = ItemOf(*this);
	const QMarginsF padding = item ? item->GetPadding() : QMarginsF();
	return {float(padding.left()), float(padding.top()), float(padding.right()), float(padding.bottom())};
}

void Layout::SetPadding(const Padding& padding) const
{
	if (Layout_Item* item = ItemOf(*this))
		item->SetPadding({padding.left, padding.top, padding.right, padding.bottom});
}

float Layout::Spacing() const
{
	const Layout_Item* item = ItemOf(*this);
	return item ? float(item->GetSpacing()) : 0;
}

void Layout::SetSpacing(float spacing) const
{
	if (Layout_Item* item = ItemOf(*this))
		item->SetSpacing(spacing);
}

void LayoutNow(const Node& object)
{
	const Item* top = object.GetItem();
	if (!top)
		return;
	// Resize handlers aren't told here; SettleLayouts finds the difference later.
	AskHandlers(top);
	Layout_Item::Settle(top);
}

void SettleLayouts()
{
	AskHandlers(nullptr);
	Layout_Item::Settle();
	for (Resize_Handler* handler : std::vector(resizing))
	{
		const Node node = std::ranges::count(resizing, handler) ? ActiveNode(handler) : Node();
		// The new size is stored before the call, so a change is reported once. As the size starts
		// at 0 by 0, the first real size counts as a change.
		if (node && std::exchange(handler->size, node.Size()) != node.Size())
			Guarded([&] { handler->Resized(); });
	}
	// Some of them have filled their lists anew.
	Layout_Item::Settle();
}

Layout_Handler::Layout_Handler()
{
	arranging.push_back(this);
}

Layout_Handler::~Layout_Handler()
{
	std::erase(arranging, this);
}

Resize_Handler::Resize_Handler()
{
	resizing.push_back(this);
}

Resize_Handler::~Resize_Handler()
{
	std::erase(resizing, this);
}
