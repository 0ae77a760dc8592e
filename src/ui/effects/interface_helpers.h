#pragma once

#include "platform/scene/scroll.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"

// Helpers for the rectangles and buttons of windows.

// Sets the alpha of a text or image alone, without its children.
void SetAlpha(const Graphic& graphic, float alpha);

// Sets a rectangle's position and size, relative to its anchors.
void SetPositionAndSizeToRect(const Node& rect, const Rect& place);
// Makes a rectangle shorter at the top and at the bottom.
void InsertSizeOffsets(const Node& rect, float topOffset, float bottomOffset);
void InsertSizeTopOffset(const Node& rect, float offset);
void InsertSizeBottomOffset(const Node& rect, float offset);

// How far one edge lies inside its anchor.
void SetRectLeft(const Node& rect, float left);
void SetRectRight(const Node& rect, float right);
void SetRectTop(const Node& rect, float top);
void SetRectBottom(const Node& rect, float bottom);

// The middle of a rectangle, as a point in the world.
Vec2 MiddleOf(const Node& rect);

// Centres an object in a parent, and scales it to the parent's width.
void FitByWidthInto(const Node& self, const Node& parent);

// Fades an object in, and out again when the time is up. A later call begins the time anew.
void ShowFor(const Node& target, double seconds, std::function<void()> then = {});

// Scales an object to onScale, or to 0.
Tween ScaleOnOff(const Node& target, bool on, double duration = 0.3, float onScale = 1);

// Replaces the listeners that code has added to the button.
void SetOnClickListener(const Button& button, std::function<void()> listener);

// Taps what lies below an object that covers it. The position is in pixels.
void PassPointerEvent(const Node& parent, Vec2 position);

// Scrolls until the item stands in the middle, as far as the content allows.
void SnapVerticallyOnItem(Scroll_View& scrollView, const Node& item);
void SnapHorizontallyOnItem(Scroll_View& scrollView, const Node& item);
