#pragma once

#include "platform/scene/geometry.h"

// Colours that code writes into texts. Views take theirs from the type Style.
namespace UIColors
{
// For the reward at the end of a chapter: UiOrange in books of the exclusive collection, NovellBlue in exclusive
// novels.
constexpr Color UiOrange{1, 0.79f, 0.4f};
constexpr Color NovellBlue{97 / 255.f, 160 / 255.f, 1};
// For the number of all chapters, beside the number of those that are read.
constexpr Color UiGrey{198 / 255.f, 198 / 255.f, 198 / 255.f};
// The rest of the palette.
constexpr Color UiBlue{0.64f, 0.54f, 1};
constexpr Color ExclusiveOrange{1, 170 / 255.f, 135 / 255.f};
}
