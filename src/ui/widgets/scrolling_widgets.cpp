/*
 * Moves an endless strip, fades the lower end of a list, and scales the drag threshold to the
 * screen. The first two work anew in each update from the current sizes, so they follow a change
 * of content. The threshold is a shared setting: Started changes it and Destroyed puts it back.
 */
#include "ui/widgets/scrolling_widgets.h"

#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/scene/layout.h"
#include "platform/scene/view.h"

#include <algorithm>
#include <cmath>

namespace
{
const Component_Class<AutoScroll> stripClass;
const Component_Class<Fade_Scroll_Bottom> fadeClass;
const Component_Class<Util_Drag_Threshold> thresholdClass;
}

void AutoScroll::Parts(View_Parts& parts)
{
	parts("strip", strip);
	parts.Value("step", step);
}

void AutoScroll::Update()
{
	const Node first = strip.Child(0);
	const float item = first.Size().x + Layout(strip).Spacing();
	// One item more than the window is needed, or a gap would show while an item changes sides.
	if (item <= 0 || strip.Size().x < GetNode().Size().x + item)
		return;
	// What has left the window comes in again on the other side.
	float x = strip.AnchoredPosition().x + step * float(FrameTime() * 60);
	// Keeps x above -item and at most 0: with items of 100, -103 becomes -3 and the first child
	// goes last.
	for (; x <= -item; x += item)
		strip.Child(0).MoveToFront();
	for (; x > 0; x -= item)
		strip.Child(strip.ChildCount() - 1).MoveToBack();
	strip.SetAnchoredPosition({x, strip.AnchoredPosition().y});
}

void Fade_Scroll_Bottom::Parts(View_Parts& parts)
{
	parts.Value("fade", fade);
}

void Fade_Scroll_Bottom::LateUpdate()
{
	const auto scroll = GetNode().Get<Scroll_View>();
	const bool isLonger = scroll->content.Size().y > GetNode().Size().y;
	scroll->elastic = isLonger;
	// Fully visible until the last quarter of the way.
	fade.SetAlpha(isLonger ? std::clamp(4 * scroll->NormalizedPosition().y, 0.f, 1.f) : 0);
}

void Util_Drag_Threshold::Parts(View_Parts& parts)
{
	parts.Value("delta", delta);
}

void Util_Drag_Threshold::Started()
{
	const float screenWidth = device::ScreenSize().x;
	usual = DragThreshold();
	// With a usual threshold of 10 and a delta of 1080, a width of 2160 gives 20. Narrower screens
	// keep 10.
	if (delta > 0)
		SetDragThreshold(std::max(usual, std::floor(usual * screenWidth / float(delta))));
}

void Util_Drag_Threshold::Destroyed()
{
	// Still 0 if Started never ran, and then there is nothing to put back.
	if (usual > 0)
		SetDragThreshold(usual);
}
