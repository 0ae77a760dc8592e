#pragma once

#include "platform/scene/scene.h"

#include <vector>

// Touches by the player's finger; only one finger counts. Components receive them by deriving from the handlers below.
// A touch goes from the touched object upwards to the nearest object with a matching handler, and there to all such
// handlers.

struct Touch
{
	// The position in the window, in pixels from the bottom left, and the movement since the last event.
	Vec2 position;
	Vec2 movement;
	// The same in units of the canvas.
	Vec2 canvasPosition;
	Vec2 canvasMovement;
	// The front-most object where the finger went down.
	Node pressed;
};

// The finger goes down on the object, and up again, wherever that happens. Released is also called when the press turns
// into a drag of another object.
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

// The mouse wheel: the movement says how far.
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
// Whether the player has touched the screen lately. Otherwise merely decorative motion should rest, so that the screen
// is hardly ever drawn anew.
bool IsPlayerThere();
// The object that the finger went down on, or an empty handle when no finger is down.
Node HeldObject();
// For DragPrepared, when the press only stopped something that was moving: the objects under the finger get no press or
// tap.
void TakePress();
// How far the finger moves before a press becomes a drag, in pixels.
float DragThreshold();
void SetDragThreshold(float pixels);

// All that takes touches under a point in pixels, front to back.
std::vector<Node> ObjectsAt(Vec2 position);
// Acts like a tap on this object. Returns false when neither the object nor any of its ancestors has a Tap_Handler.
bool TapOn(const Node& object);
