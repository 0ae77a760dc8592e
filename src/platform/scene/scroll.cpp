#include "platform/scene/scroll.h"

#include "platform/app/clock.h"
#include "platform/app/errors.h"
#include "platform/qt/item.h"
#include "platform/scene/view.h"

#include <algorithm>
#include <cmath>

namespace
{
const Component_Class<Scroll_View> registered;

// What remains of the speed after a second of gliding.
constexpr float speedAfterSecond = 0.135f;
// In units. The content counts as being in place when it is nearer than this.
constexpr float still = 0.1f;
// In units per second. When the content moves faster than this, a touch only stops it and isn't meant for the object
// under the finger.
constexpr float glide = 300;

// Content that the view left in the middle, which is the default, begins at this end of the window instead.
void BeginAt(const Node& content, float Vec2::* axis, float end)
{
	Vec2 min = content.AnchorMin();
	Vec2 max = content.AnchorMax();
	Vec2 pivot = content.Pivot();
	if (min.*axis != 0.5f || max.*axis != 0.5f || pivot.*axis != 0.5f)
		return;
	min.*axis = max.*axis = pivot.*axis = end;
	content.SetAnchorMin(min);
	content.SetAnchorMax(max);
	content.SetPivot(pivot);
}
}

std::vector<Scroll_View::Axis> Scroll_View::Axes() const
{
	std::vector<Axis> axes;
	if (horizontal)
		axes.push_back(&Vec2::x);
	if (vertical)
		axes.push_back(&Vec2::y);
	return axes;
}

void Scroll_View::Parts(View_Parts& parts)
{
	parts.Value("content", content);
	parts.Value("horizontal", horizontal);
	parts.Value("vertical", vertical);
	parts.Value("elastic", elastic);
}

void Scroll_View::Created()
{
	if (!content)
		content = GetNode().Child(0);
	if (horizontal)
		BeginAt(content, &Vec2::x, 0);
	if (vertical)
		BeginAt(content, &Vec2::y, 1);
	lastPosition = content.AnchoredPosition();
}

void Scroll_View::Disabled()
{
	Stop();
}

void Scroll_View::Stop()
{
	isDragging = false;
	velocity = {};
}

Vec2 Scroll_View::LowEnd() const
{
	const Item* inside = content.GetItem();
	const Item* window = GetNode().GetItem();
	if (!inside || !window)
		return {};
	return {float(inside->x()), float(window->height() - inside->y() - inside->height())};
}

float Scroll_View::WayBack(Axis axis, float move) const
{
	const float low = LowEnd().*axis + move;
	const float room = GetNode().Size().*axis - content.Size().*axis;
	if (room >= 0)
		return room * content.Pivot().*axis - low;
	return std::clamp(low, room, 0.f) - low;
}

Vec2 Scroll_View::NormalizedPosition() const
{
	Vec2 position{0, 1};
	for (const Axis axis : {&Vec2::x, &Vec2::y})
		if (const float hidden = content.Size().*axis - GetNode().Size().*axis; hidden > 0)
			position.*axis = -(LowEnd().*axis) / hidden;
	return position;
}

void Scroll_View::SetNormalizedPosition(Vec2 position)
{
	Vec2 move;
	for (const Axis axis : Axes())
		if (const float hidden = content.Size().*axis - GetNode().Size().*axis; hidden > 0)
			move.*axis = -(position.*axis) * hidden - LowEnd().*axis;
	// Otherwise it would glide away from the new position. A list that was only filled anew, and so hardly moves here,
	// glides on.
	if (std::hypot(move.x, move.y) > still)
		velocity = {};
	content.SetAnchoredPosition(content.AnchoredPosition() + move);
}

void Scroll_View::LateUpdate()
{
	const float seconds = float(UnscaledFrameTime());
	if (!content || seconds <= 0)
		return;
	Vec2 position = content.AnchoredPosition();
	if (isDragging)
	{
		// The speed of the finger, smoothed over some frames.
		const float weight = std::min(1.f, 10 * seconds);
		velocity = velocity * (1 - weight) + (position - lastPosition) * (weight / seconds);
	}
	else
	{
		for (const Axis axis : Axes())
			position.*axis += Glide(axis, seconds);
		if (position != content.AnchoredPosition())
			content.SetAnchoredPosition(position);
	}
	Report();
}

// How far the content moves by itself.
float Scroll_View::Glide(Axis axis, float seconds)
{
	float& speed = velocity.*axis;
	const float away = -WayBack(axis);
	if (elastic && std::abs(away) > still)
	{
		// A spring that comes to rest without swinging.
		const float strength = 2 / elasticity;
		const float part = std::exp(-strength * seconds);
		const float pull = (speed + strength * away) * seconds;
		speed = (speed - strength * pull) * part;
		const float left = (away + pull) * part;
		if (std::abs(left) > still)
			return left - away;
		speed = 0;
		return -away;
	}
	speed *= std::pow(speedAfterSecond, seconds);
	if (std::abs(speed) < 1)
		speed = 0;
	const float move = speed * seconds;
	if (elastic && speed != 0)
		return move;
	const float back = WayBack(axis, move);
	if (back != 0)
		speed = 0;
	return move + back;
}

void Scroll_View::Report()
{
	const Vec2 position = content.AnchoredPosition();
	if (std::exchange(lastPosition, position) == position)
		return;
	for (const auto& listener : std::vector(listeners))
		Guarded([&] { listener(NormalizedPosition()); });
}

void Scroll_View::ShiftContent(Vec2 by)
{
	content.SetAnchoredPosition(content.AnchoredPosition() + by);
	lastPosition = lastPosition + by;
}

void Scroll_View::DragPrepared(const Touch& touch)
{
	if (std::hypot(velocity.x, velocity.y) > glide)
		TakePress();
	velocity = {};
	fingerAtStart = GetNode().FromWorld(touch.canvasPosition);
}

bool Scroll_View::Scrolls(Vec2 way) const
{
	return std::abs(way.x) > std::abs(way.y) ? horizontal : vertical;
}

bool Scroll_View::OuterScrolls(Vec2 way) const
{
	const auto outer = GetNode().Parent().GetUp<Scroll_View>();
	return outer && (outer->Scrolls(way) || outer->OuterScrolls(way));
}

bool Scroll_View::DragBegan(const Touch& touch)
{
	// A drag in a direction in which this view doesn't scroll goes to an outer view that does.
	const Vec2 way = GetNode().FromWorld(touch.canvasPosition) - fingerAtStart;
	if (!content || (!Scrolls(way) && OuterScrolls(way)))
		return false;
	isDragging = true;
	contentAtStart = content.AnchoredPosition();
	return true;
}

void Scroll_View::Dragged(const Touch& touch)
{
	if (!isDragging)
		return;
	const Vec2 way = GetNode().FromWorld(touch.canvasPosition) - fingerAtStart;
	Vec2 position = content.AnchoredPosition();
	for (const Axis axis : Axes())
	{
		const float wanted = contentAtStart.*axis + way.*axis;
		const float back = WayBack(axis, wanted - position.*axis);
		const float window = GetNode().Size().*axis;
		// Past the end, the content follows less and less.
		const float over = std::abs(back) * window / (std::abs(back) + 2 * window);
		position.*axis = wanted + back - (elastic ? std::copysign(over, back) : 0);
	}
	content.SetAnchoredPosition(position);
}

void Scroll_View::DragEnded(const Touch&)
{
	isDragging = false;
}

void Scroll_View::Wheeled(const Touch& touch)
{
	if (!Scrolls(touch.canvasMovement) && OuterScrolls(touch.canvasMovement))
		return GetNode().Parent().GetUp<Scroll_View>()->Wheeled(touch);
	velocity = {};
	Vec2 position = content.AnchoredPosition();
	for (const Axis axis : Axes())
		position.*axis += touch.canvasMovement.*axis + WayBack(axis, touch.canvasMovement.*axis);
	content.SetAnchoredPosition(position);
}
