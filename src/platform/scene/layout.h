#pragma once

#include "platform/scene/ui.h"

// Rows, columns and grids, and components that arrange their children themselves. An arrangement is settled in the
// frame after a change, before LateUpdate, or at once with LayoutNow.

// An object that arranges its active children in the order of siblings. Children that fill it lie behind the others and
// are left alone.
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

// Settles all arrangements of this object and below it.
void LayoutNow(const Node& object);

// A component that arranges its children itself is asked to in each frame, after the tweens and before LateUpdate.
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

// A component that is told when its object has got another size, once all arrangements of the frame are settled.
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
