/*
 * Checks that comparing floats forgives rounding but not a small real difference, and that hues
 * turn into the expected colours.
 */
#include "platform/scene/geometry.h"

#include <gtest/gtest.h>

TEST(Geometry, RoundingMakesNoDifference)
{
	EXPECT_TRUE(Approximately(0.1f + 0.2f, 0.3f));
	EXPECT_TRUE(Approximately(0.f, 0.f));
	EXPECT_FALSE(Approximately(0.f, 1e-9f));
	EXPECT_FALSE(Approximately(Vec2{1, 2}, Vec2{1, 2.001f}));
}

TEST(Geometry, HuesRunThroughTheRainbow)
{
	// The lowest channel is 1 - 0.7 = 0.3, which is 4D, and hue 1 is red again like hue 0.
	const std::pair<float, const char*> hues[] = {
		{0, "FF4D4D"}, {1 / 6.f, "FFFF4D"}, {1 / 3.f, "4DFF4D"}, {0.5f, "4DFFFF"}, {0.75f, "A64DFF"}, {1, "FF4D4D"}};
	for (const auto& [hue, hex] : hues)
		EXPECT_EQ(ToHex(FromHsv(hue, 0.7f, 1)), hex) << hue;
}
