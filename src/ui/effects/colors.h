#pragma once

#include "platform/scene/geometry.h"

// Colours that code writes into texts. Views take theirs from the type Style.
namespace UIColors
{
// The rewards at the end of a chapter, in books of the exclusive collection and in exclusive novels.
constexpr Color UiOrange{1, 0.79f, 0.4f};
constexpr Color NovellBlue{97 / 255.f, 160 / 255.f, 1};
// How many chapters there are, beside how many are read.
constexpr Color UiGrey{198 / 255.f, 198 / 255.f, 198 / 255.f};
// The rest of the palette.
constexpr Color UiBlue{0.64f, 0.54f, 1};
constexpr Color ExclusiveOrange{1, 170 / 255.f, 135 / 255.f};
}
