/*
 * Makes a scrolling page settle at one of its stops. The touch, wheel and arrow handlers don't
 * move the content to a stop themselves: they choose _lastStopIndex through SetLastStopIndex, and
 * LateUpdate glides towards that stop frame by frame. GetSnapY works out the target anew each
 * time, so the glide follows a layout that changes. There must be at least one stop, since the
 * index is used without a check.
 */
#include "lobby/preview/preview_scroll.h"

#include "platform/app/clock.h"
#include "platform/scene/ease.h"
#include "platform/scene/view.h"

#include <algorithm>
#include <cmath>

static const Component_Class<Rect_Book_Preview_Scroll> registered;

void Rect_Book_Preview_Scroll::Parts(View_Parts& parts)
{
	Scroll_View::Parts(parts);
	parts("stop", stops);
	parts("arrowButton", arrowButton);
	parts.Call("OnArrowButtonPressed", [this] { OnArrowButtonPressed(); });
}

float Rect_Book_Preview_Scroll::GetSnapY(const Node& stop) const
{
	const auto foot = [this](const Node& node) { return GetNode().FromWorld(node.WorldCorners()[0]).y; };
	const float end = std::max(0.f, content.Size().y - GetNode().Size().y);
	// The gap between the two feet is how far the content still has to move. With the content at
	// 100, the window's foot at -400 and the stop's at -700, the result is 100 - 400 + 700 = 400.
	// The clamp keeps the page from being pulled past its ends, and a page shorter than the window
	// stays at 0.
	return std::clamp(content.AnchoredPosition().y + foot(GetNode()) - foot(stop), 0.f, end);
}

int Rect_Book_Preview_Scroll::NearestStop() const
{
	const auto distance = [this](const Node& stop) { return std::abs(GetSnapY(stop) - content.AnchoredPosition().y); };
	// Of two stops equally far away, the earlier one in the list is taken.
	return int(std::ranges::min_element(stops, {}, distance) - stops.begin());
}

void Rect_Book_Preview_Scroll::LateUpdate()
{
	const Vec2 position = content.AnchoredPosition();
	// During a drag the finger owns the position, and only the index and the arrow follow it.
	if (IsDragging())
		SetLastStopIndex(NearestStop());
	else if (const float target = GetSnapY(stops[std::size_t(_lastStopIndex)]); std::abs(target - position.y) > 0.0001f)
	{
		const float seconds = float(UnscaledFrameTime());
		// SmoothDamp updates _yVelocity, which must therefore last from frame to frame.
		content.SetAnchoredPosition({position.x, SmoothDamp(position.y, target, _yVelocity, elasticity, seconds)});
	}
	Scroll_View::LateUpdate();
}

// The page begins to glide to the stop at the speed of the finger.
void Rect_Book_Preview_Scroll::DragEnded(const Touch& touch)
{
	Scroll_View::DragEnded(touch);
	// A quick drag may end before LateUpdate has seen it.
	SetLastStopIndex(NearestStop());
	// The speed is handed over to the glide and cleared here, so that it doesn't drive the page
	// twice.
	_yVelocity = velocity.y;
	velocity = {};
}

void Rect_Book_Preview_Scroll::Wheeled(const Touch& touch)
{
	if (!Scrolls(touch.canvasMovement))
		return;
	// One stop for each wheel event, however large the movement.
	const int next = _lastStopIndex + (touch.canvasMovement.y > 0 ? 1 : -1);
	SetLastStopIndex(std::clamp(next, 0, int(stops.size()) - 1));
}

void Rect_Book_Preview_Scroll::SnapToFirst()
{
	SetScrollPositionToFirst();
	// Speed left over from a glide would otherwise enter the next one.
	_yVelocity = 0;
	content.SetAnchoredPosition({content.AnchoredPosition().x, GetSnapY(stops.front())});
}

void Rect_Book_Preview_Scroll::OnArrowButtonPressed()
{
	const bool isLast = _lastStopIndex + 1 == int(stops.size());
	// With three stops, pressing from the first goes 0, 1, 2, 1 and then 2 again.
	SetLastStopIndex(_lastStopIndex + (isLast ? -1 : 1));
}

void Rect_Book_Preview_Scroll::SetLastStopIndex(int index)
{
	_lastStopIndex = index;
	// At the last stop the arrow is turned round, because OnArrowButtonPressed then leads back.
	arrowButton.SetRotation(index + 1 == int(stops.size()) ? 180 : 0);
}
