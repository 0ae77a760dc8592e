#pragma once

#include "platform/scene/scene.h"

// A layer of the interface that fills the screen. It always shows at least 1080 x 1920 canvas units; a taller or wider
// screen shows more.
class Canvas : public Node
{
public:
	Canvas() = default;
	explicit Canvas(const Node& node) : Node(node) {}

	// Pixels for each unit.
	float ScaleFactor() const;
	float ReferenceHeight() const;
	float HeightInPixels() const;
	// The band at the top of the screen that a notch may cover, in units.
	float TopInset() const;
};
