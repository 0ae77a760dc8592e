#pragma once

#include "platform/scene/scroll.h"

// Small helpers around things that scroll.

// A strip of equal pictures that passes by without end. It is the Row "strip" at the left edge of the component's
// object, and stands still when it is too short to fill it.
class AutoScroll : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

private:
	Node strip;
	// Units to the right in a 60th of a second; below 0 the strip goes to the left.
	float step = 0;
};

// Fades out the lower end of a scroll view, until the end of the list comes into sight. A list that fits as a whole has
// no fade and can't be pulled.
//   Scroll_View { classes: ["Fade_Scroll_Bottom"]; property Node fade: veil; ... }
class Fade_Scroll_Bottom : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void LateUpdate() override;

private:
	Node fade;
};

// Adapts the drag threshold to the screen's resolution, so that a press becomes a drag after the same distance on every
// screen.
class Util_Drag_Threshold : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Started() override;
	void Destroyed() override;

private:
	// The width in pixels of a screen that needs no change.
	int delta = 0;
	float usual = 0;
};
