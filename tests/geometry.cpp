/*
 * Checks that Approximately() forgives the rounding of floats, but no real difference, however
 * small beside zero.
 */
#include "platform/geometry.h"

#include <gtest/gtest.h>

TEST(Geometry, RoundingMakesNoDifference)
{
	EXPECT_TRUE(Approximately(0.1f + 0.2f, 0.3f));
	EXPECT_TRUE(Approximately(0.f, 0.f));
	EXPECT_FALSE(Approximately(0.f, 1e-9f));
	EXPECT_FALSE(Approximately(Vec2{1, 2}, Vec2{1, 2.001f}));
}
