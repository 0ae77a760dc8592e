#pragma once

#include "platform/scene/scene.h"

#include <vector>

// The player's finger; there is only one. A component hears of it by deriving from the handlers below: what happens on
// an object and on everything inside it goes to the nearest object upwards that has such a handler, and there to all
// of them.

struct Touch
{
	// In the window, in pixels from the bottom left, and the way since the last event.
	Vec2 position;
	Vec2 movement;
	// The same in units of the canvas.
	Vec2 canvasPosition;
	Vec2 canvasMovement;
	// The front-most object where the finger went down.
	Node pressed;
};

// Down, and up wherever that happens. The release also comes when the press turns into a drag of another object.
class Press_Handler
{
public:
	virtual void Pressed(const Touch& touch) = 0;
	virtual void Released(const Touch& touch) = 0;

protected:
	~Press_Handler() = default;
};

// A press and release on the same object, without a drag in between.
class Tap_Handler
{
public:
	virtual void Tapped(const Touch& touch) = 0;

protected:
	~Tap_Handler() = default;
};

class Drag_Handler
{
public:
	// The finger went down and may yet begin to drag.
	virtual void DragPrepared(const Touch&) {}
	// False refuses the drag and leaves it to the next handler upwards: then neither Dragged nor DragEnded follow.
	virtual bool DragBegan(const Touch& touch) = 0;
	virtual void Dragged(const Touch& touch) = 0;
	virtual void DragEnded(const Touch& touch) = 0;

protected:
	~Drag_Handler() = default;
};

// The wheel of a mouse: the movement says how far.
class Wheel_Handler
{
public:
	virtual void Wheeled(const Touch& touch) = 0;

protected:
	~Wheel_Handler() = default;
};

// Where the finger is or was last, in pixels.
Vec2 FingerPosition();
bool PressBeganInThisFrame();
// Whether the screen was touched lately. Otherwise, what only draws the eye rests: then it is hardly ever drawn anew.
bool IsPlayerThere();
// What the finger went down on, for as long as it stays down.
Node HeldObject();
// From DragPrepared: the press only stopped what was moving. What lies under the finger hears of no press or tap.
void TakePress();
// How far the finger moves before a press becomes a drag, in pixels.
float DragThreshold();
void SetDragThreshold(float pixels);

// All that takes touches under a point in pixels, front to back.
std::vector<Node> ObjectsAt(Vec2 position);
// Acts like a tap on this object. False when neither it nor anything above has a handler for taps.
bool TapOn(const Node& object);
