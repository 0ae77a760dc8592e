#pragma once

#include "core/facade.h"
#include "platform/scene/canvas.h"

class Mediator_UI_Window;

// The canvas that all windows lie on.
class UIRoot : public Component
{
public:
	void Parts(View_Parts& parts) override;
	// Handles the phone's back key, like a tap outside the window.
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

	// Puts the node right above this mediator's window, and so below everything that covers that window. Without such a
	// window, the node comes to the front.
	void PutAbove(std::string_view mediator, const Node& node) const;
	// Brings all open windows to the front, in their current order.
	void RaiseWindows() const;
	// Whether an open window other than `except` lies over the node.
	bool IsCovered(const Node& node, const Mediator_UI_Window& except) const;

	const Canvas canvas;
	const Node uiRoot;
	const Node recallMode;
	// In units of the canvas.
	float topOffset = 0;
	float bottomOffset = 0;
};
