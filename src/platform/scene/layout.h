#pragma once

#include "platform/scene/ui.h"

// Rows, columns and grids, and components that arrange their children themselves. Changes take effect in the layout
// step of the frame, before LateUpdate, or at once with LayoutNow.

// An object that arranges its active children in the order of siblings. Children with the place "fill", such as a
// background, are left alone.
class Layout : public Image
{
public:
	struct Padding
	{
		float left = 0;
		float top = 0;
		float right = 0;
		float bottom = 0;

		bool operator==(const Padding&) const = default;
	};

	Layout() = default;
	explicit Layout(const Node& node);

	Padding GetPadding() const;
	void SetPadding(const Padding& padding) const;
	float Spacing() const;
	void SetSpacing(float spacing) const;
};

// Arranges the children of this object and of everything below it now.
void LayoutNow(const Node& object);

// For components that arrange their children themselves. Arrange is called in each frame while the component is active,
// after the tweens and before LateUpdate.
class Layout_Handler
{
public:
	virtual void Arrange() = 0;

protected:
	Layout_Handler();
	~Layout_Handler();
	Layout_Handler(const Layout_Handler&) = delete;
	Layout_Handler& operator=(const Layout_Handler&) = delete;
};

// For components that need to know when the size of their object has changed. Resized is called once the layout of the
// frame is done.
class Resize_Handler
{
public:
	virtual void Resized() = 0;

protected:
	Resize_Handler();
	~Resize_Handler();
	Resize_Handler(const Resize_Handler&) = delete;
	Resize_Handler& operator=(const Resize_Handler&) = delete;

private:
	friend void SettleLayouts();
	Vec2 size;
};
