#pragma once

#include "platform/ui.h"

// An image that can be rubbed away spot by spot, like the silver of a scratch card: the type "Scratch_Image" of the
// views.
class Scratch_Image : public Image
{
public:
	Scratch_Image() = default;
	explicit Scratch_Image(const Node& node);

	// Takes away a round spot around a point in the object's own space. From the hard part of its radius on, from 0 to
	// 1, its edge grows soft.
	void Rub(Vec2 point, float diameter, float hardness) const;
	// Makes it whole again.
	void Restore() const;
};
