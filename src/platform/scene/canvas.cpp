/*
 * Relates the screen's pixels to canvas units, reading both heights anew at each call.
 */
#include "platform/scene/canvas.h"

#include "platform/app/device.h"

#include <algorithm>
#include <cmath>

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
	// With 2400 pixels, an area from 60 with height 2220 and a factor of 1.25, 120 / 1.25 = 96.
	const float inset = (HeightInPixels() - area.position.y - area.size.y) / ScaleFactor();
	// The screen may report unusable sizes.
	return std::isfinite(inset) ? std::max(inset, 0.f) : 0;
}
