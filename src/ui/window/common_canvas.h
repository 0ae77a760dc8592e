#pragma once

#include "core/facade.h"
#include "platform/scene/canvas.h"

class Mediator_UI_Window;

// The canvas that all windows lie on.
class UIRoot : public Component
{
public:
	void Parts(View_Parts& parts) override;
	// Does what a tap beside the window does.
	void BackPressed() override;

	// Where windows are placed.
	Node uiRoot;
	// The veil over the story while a memory is told.
	Node recallMode;
};

// Knows the common canvas, and how much of the screen its windows keep free: a notch may cover the top.
class Mediator_Common_Canvas : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Common_Canvas";
	Mediator_Common_Canvas(const UIRoot& root, Facade& facade);

	// Right above the window of this mediator, and so below all that lies on that. In front when there is no such
	// window.
	void PutAbove(std::string_view mediator, const Node& node) const;
	// All that are open come above what lies between them, in their order.
	void RaiseWindows() const;
	// Whether an open window lies over the object. This one doesn't count.
	bool IsCovered(const Node& node, const Mediator_UI_Window& except) const;

	const Canvas canvas;
	const Node uiRoot;
	const Node recallMode;
	// In units of the canvas.
	float topOffset = 0;
	float bottomOffset = 0;
};
