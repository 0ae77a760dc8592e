/*
 * Changes height and position together, so that each edge moves by its own offset.
 */
#include "ui/interface_helpers.h"

void InsertSizeOffsets(const Node& rect, float topOffset, float bottomOffset)
{
	rect.SetSizeDelta(rect.SizeDelta() - Vec2{0, topOffset + bottomOffset});
	// With a centred pivot, offsets 20 and 10 move it down by 5.
	rect.SetAnchoredPosition(rect.AnchoredPosition() - Vec2{0, (topOffset - bottomOffset) / 2});
}
