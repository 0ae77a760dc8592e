#pragma once

#include "platform/scene/touch.h"

#include <functional>
#include <vector>

// A window onto larger content, which the finger moves: the type "Scroll_View" of the views. The component's object is
// the window; the content is the element that the view names, or the first child. Classes derive from this one to snap,
// or to hand a drag on to the scroll view around them; a view chooses such a class with its property "scroller".
//   Scroll_View { place: "fill"; Column { place: "top stretch"; ... } }
class Scroll_View : public Component, public Drag_Handler, public Wheel_Handler
{
public:
	Node content;
	bool horizontal = false;
	bool vertical = true;
	// Whether content that is pulled beyond its end springs back. Otherwise it stops at the end.
	bool elastic = true;
	// How many seconds the way back takes.
	float elasticity = 0.1f;
	// Units per second, with y upwards.
	Vec2 velocity;

	// From 0 to 1, where 1 is the right end and the top.
	Vec2 NormalizedPosition() const;
	void SetNormalizedPosition(Vec2 position);
	// The listener gets the normalized position after every move, also after those made by code.
	void OnChange(std::function<void(Vec2)> listener) { listeners.push_back(std::move(listener)); }
	bool IsDragging() const { return isDragging; }

	void Parts(View_Parts& parts) override;
	void Created() override;
	void Disabled() override;
	void LateUpdate() override;

	void DragPrepared(const Touch& touch) override;
	bool DragBegan(const Touch& touch) override;
	void Dragged(const Touch& touch) override;
	void DragEnded(const Touch& touch) override;
	void Wheeled(const Touch& touch) override;

protected:
	// Ends the drag and stops the content.
	void Stop();
	// Moves the content without telling the listeners, to a place that looks the same.
	void ShiftContent(Vec2 by);
	// Whether the view scrolls along the longer axis of this movement.
	bool Scrolls(Vec2 way) const;

private:
	using Axis = float Vec2::*;
	std::vector<Axis> Axes() const;
	// The bottom left corner of the content, measured from that of the window.
	Vec2 LowEnd() const;
	// How far the content must move back into the window after this move.
	float WayBack(Axis axis, float move = 0) const;
	float Glide(Axis axis, float seconds);
	bool OuterScrolls(Vec2 way) const;
	void Report();

	std::vector<std::function<void(Vec2)>> listeners;
	bool isDragging = false;
	Vec2 fingerAtStart;
	Vec2 contentAtStart;
	Vec2 lastPosition;
};
