/*
 * Places, fades, scales and scrolls interface nodes. The functions keep no state of their own:
 * they work from what the given node reports. Offsets grow to the right and upwards, which is why
 * the insets for right and top change sign.
 */
#include "ui/effects/interface_helpers.h"

#include "platform/scene/layout.h"

#include <algorithm>

void SetAlpha(const Graphic& graphic, float alpha)
{
	graphic.SetColor(graphic.GetColor().WithAlpha(alpha));
}

void SetPositionAndSizeToRect(const Node& rect, const Rect& place)
{
	rect.SetAnchoredPosition(place.position);
	rect.SetSizeDelta(place.size);
}

void InsertSizeOffsets(const Node& rect, float topOffset, float bottomOffset)
{
	// With 30 at the top and 10 at the bottom, the height shrinks by 40 and the node moves down by
	// 10. This puts both edges right when the pivot is at half the height.
	rect.SetSizeDelta(rect.SizeDelta() - Vec2{0, topOffset + bottomOffset});
	rect.SetAnchoredPosition(rect.AnchoredPosition() - Vec2{0, (topOffset - bottomOffset) / 2});
}

void InsertSizeTopOffset(const Node& rect, float offset)
{
	InsertSizeOffsets(rect, offset, 0);
}

void InsertSizeBottomOffset(const Node& rect, float offset)
{
	InsertSizeOffsets(rect, 0, offset);
}

void SetRectLeft(const Node& rect, float left)
{
	rect.SetOffsetMin({left, rect.OffsetMin().y});
}

void SetRectRight(const Node& rect, float right)
{
	rect.SetOffsetMax({-right, rect.OffsetMax().y});
}

void SetRectTop(const Node& rect, float top)
{
	rect.SetOffsetMax({rect.OffsetMax().x, -top});
}

void SetRectBottom(const Node& rect, float bottom)
{
	rect.SetOffsetMin({rect.OffsetMin().x, bottom});
}

Vec2 MiddleOf(const Node& rect)
{
	return rect.ToWorld(rect.Size() * (Vec2{0.5f, 0.5f} - rect.Pivot()));
}

void FitByWidthInto(const Node& self, const Node& parent)
{
	self.SetParent(parent);
	self.SetAnchorMin({0.5f, 0.5f});
	self.SetAnchorMax({0.5f, 0.5f});
	self.SetAnchoredPosition({});
	self.SetRotation(0);
	// A node 100 wide at scale 2 takes up 200, so a parent of 300 gives the factor 1.5 and the
	// scale 3. A width of 0 can't be divided by and keeps the scale.
	if (const float width = self.Size().x * self.Scale().x; width != 0)
		self.SetScale(self.Scale() * (parent.Size().x / width));
}

void ShowFor(const Node& target, double seconds, std::function<void()> then)
{
	constexpr double fade = 0.15;
	KillTweens(target);
	if (!target.IsActive())
		target.SetAlpha(0);
	target.SetActive(true);
	FadeTo(target, 1, fade);
	// The fade out ends when the time is up: for 2 seconds it runs from 1.85 to 2.
	FadeTo(target, 0, fade).Delay(seconds - fade).OnComplete([target, then = std::move(then)] {
		target.SetActive(false);
		if (then)
			then();
	});
}

Tween ScaleOnOff(const Node& target, bool on, double duration, float onScale)
{
	KillTweens(target);
	return ScaleTo(target, on ? onScale : 0, duration);
}

void SetOnClickListener(const Button& button, std::function<void()> listener)
{
	button.RemoveListeners();
	button.OnTap(std::move(listener));
}

void PassPointerEvent(const Node& parent, Vec2 position)
{
	const auto hits = ObjectsAt(position);
	const auto below = std::ranges::find_if(hits, [&](const Node& hit) { return hit != parent; });
	if (below != hits.end())
		TapOn(*below);
}

static void SnapOnItem(Scroll_View& scrollView, const Node& item, float Vec2::* axis)
{
	const Node& content = scrollView.content;
	// The content may have been filled just now and have no layout yet.
	LayoutNow(content);
	const auto corners = item.WorldCorners();
	// Adding the pivot's share of the size makes the point count from the lower left corner of the
	// content.
	const Vec2 middle = content.FromWorld((corners[0] + corners[2]) * 0.5f) + content.Pivot() * content.Size();
	const float window = scrollView.GetNode().Size().*axis;
	// Content of 1000 in a window of 400 can move by 600. An item with its middle at 700 gives
	// (700 - 200) / 600, about 0.83, and one at 100 is clamped to 0. The minimum avoids dividing
	// by zero when the content just fits.
	const float way = std::max(0.1f, content.Size().*axis - window);
	Vec2 position = scrollView.NormalizedPosition();
	position.*axis = std::clamp((middle.*axis - window / 2) / way, 0.f, 1.f);
	scrollView.SetNormalizedPosition(position);
}

void SnapVerticallyOnItem(Scroll_View& scrollView, const Node& item)
{
	SnapOnItem(scrollView, item, &Vec2::y);
}

void SnapHorizontallyOnItem(Scroll_View& scrollView, const Node& item)
{
	SnapOnItem(scrollView, item, &Vec2::x);
}
