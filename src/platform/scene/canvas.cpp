#include "platform/scene/canvas.h"

#include "platform/app/device.h"

#include <algorithm>
#include <cmath>

namespace
{
// A band of pixels in units. What the screen tells may be unusable.
float ToInset(float pixels, float scale)
{
	const float inset = pixels / scale;
	return std::isfinite(inset) ? std::max(inset, 0.f) : 0;
}
}

float Canvas::ScaleFactor() const
{
	return HeightInPixels() / ReferenceHeight();
}

float Canvas::ReferenceHeight() const
{
	return SceneRoot().Size().y;
}

float Canvas::HeightInPixels() const
{
	return device::ScreenSize().y;
}

float Canvas::TopInset() const
{
	const Rect area = device::SafeArea();
	return ToInset(HeightInPixels() - area.position.y - area.size.y, ScaleFactor());
}

float Canvas::BottomInset() const
{
	return ToInset(device::SafeArea().position.y, ScaleFactor());
}
