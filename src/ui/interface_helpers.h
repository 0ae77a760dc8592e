#pragma once

#include "platform/scene.h"

// What every window does with its rectangles.

// Makes a rectangle shorter at the top and at the bottom.
void InsertSizeOffsets(const Node& rect, float topOffset, float bottomOffset);
