#pragma once

#include "platform/scene/ui.h"

// An image that can be rubbed away spot by spot, like the silver of a scratch card: the type "Scratch_Image" of the
// views.
class Scratch_Image : public Image
{
public:
	Scratch_Image() = default;
	explicit Scratch_Image(const Node& node);

	// Hardness is the part of the radius, from 0 to 1, within which a spot removes everything. From there to its edge
	// it removes less and less.
	void SetBrush(float diameter, float hardness) const;
	// Takes away a spot around a point of the object's own space.
	void Rub(Vec2 point) const;
	// Makes it whole again.
	void Restore() const;
};
