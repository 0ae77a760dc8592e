/*
 * Checks random points, angles, circle intersections and searches among nodes. Random results are
 * tested against their limits over 300 rounds, the rest against values worked out by hand. Limits
 * for distances differ: IsFarFrom compares with a squared distance, FindNearestObject with a plain
 * one.
 */
#include "ui/effects/spatial.h"

#include "engine_test.h"

using testing::AllOf, testing::ElementsAre, testing::IsEmpty;

namespace
{
using Spatial = Engine_Test;

bool AreClose(Vec2 left, Vec2 right)
{
	return std::hypot(left.x - right.x, left.y - right.y) < 0.001f;
}
}

TEST_F(Spatial, PointsByChanceStayWhereTheyBelong)
{
	const Rect box{{10, -5}, {4, 2}};
	for (int i = 0; i < 300; ++i)
	{
		// The position of a box is its lower corner, so the offset runs from 0 up to the size.
		const Vec2 inside = RandomPointInBox(box) - box.position;
		EXPECT_TRUE(inside.x >= 0 && inside.x <= 4 && inside.y >= 0 && inside.y <= 2);
		const Vec2 whole = RandomPositionInBox(2);
		EXPECT_TRUE(whole.x == std::round(whole.x) && std::abs(whole.x) <= 2 && std::abs(whole.y) <= 2);
		// The limit is squared: a radius of 3 gives 9, with a little room for rounding.
		EXPECT_FALSE(IsFarFrom({}, RandomPositionInCircle(3), 9.001f));
		EXPECT_FALSE(IsFarFrom({1, 1}, RandomCircle2D({1, 1}, 3), 9.001f));
		EXPECT_TRUE(IsFarFrom({1, 1}, RandomCircleOutline2D({1, 1}, 3), 8.999f));
		EXPECT_LT(RandomPositionInBoxExceptCollision(box, [](Vec2 point) { return point.x > 12; }).x, 12.001f);
	}
	int attempts = 0;
	RandomPositionInBoxExceptCollision(box, [&](Vec2) { return ++attempts > 0; });
	// When every point collides, the search gives up after 31 attempts instead of running for
	// ever.
	EXPECT_EQ(attempts, 31);
}

TEST_F(Spatial, AnglesAndDirections)
{
	// The direction runs from the first point to the second, here (-1, 1), which is 135 degrees.
	// GetAngle90 ignores left and right, so the same points give 45.
	EXPECT_FLOAT_EQ(GetAngle180({1, 1}, {0, 2}), 135);
	EXPECT_FLOAT_EQ(GetAngle90({1, 1}, {0, 2}), 45);
	EXPECT_FLOAT_EQ(GetAngle90({1, 1}, {0, 0}), -45);
	EXPECT_FLOAT_EQ(GetAngle90({}, {0, 7}), 90);
	EXPECT_TRUE(AreClose(GetAppliedDirection(90, {2, 1}), {-1, 2}));
	// An angle of 0 looks up, so looking right is a quarter turn clockwise.
	EXPECT_FLOAT_EQ(LookAt2D({1, 0}), -90);
}

TEST_F(Spatial, CirclesMeet)
{
	EXPECT_THAT(GetIntersectionPointsCircles({0, 0}, 1, {2, 0}, 1), ElementsAre(Vec2{1, 0}));
	EXPECT_THAT(GetIntersectionPointsCircles({2, 3}, 0, {2, 0}, 3), ElementsAre(Vec2{2, 3})) << "a point on a circle";
	EXPECT_THAT(GetIntersectionPointsCircles({0, 0}, 1, {3, 0}, 1), IsEmpty());
	EXPECT_THAT(GetIntersectionPointsCircles({0, 0}, 5, {1, 0}, 1), IsEmpty());
	// Equal circles share endless points, and the answer is none.
	EXPECT_THAT(GetIntersectionPointsCircles({0, 0}, 5, {0, 0}, 5), IsEmpty());
	// The second one stands to the left.
	const auto points = GetIntersectionPointsCircles({0, 0}, 5, {-6, 0}, 5);
	ASSERT_EQ(points.size(), 2u);
	// The centres are 6 apart, so the points lie 3 along the line and sqrt(25 - 9) = 4 to either
	// side. The one to the left, seen from the first centre towards the second, comes first.
	EXPECT_TRUE(AreClose(points[0], {-3, -4}));
	EXPECT_TRUE(AreClose(points[1], {-3, 4}));
}

TEST_F(Spatial, ObjectsAreFoundByPlaceAndName)
{
	const Node root = NewNode("root", SceneRoot());
	const Node group = NewNode("group", root);
	const Node deep = NewNode("red heart", group);
	const Node near = NewNode("heart", root);
	near.SetPosition({3, 4});
	deep.SetPosition({30, 40});
	// A part of the name is enough here, and "red heart" in the group is reached before its exact
	// namesake.
	EXPECT_EQ(FindObjectNameIndex(root, "heart"), deep);
	EXPECT_EQ(FindObjectNameEquals(root, "heart"), near);
	// The search covers what is below the root, not the root itself.
	EXPECT_FALSE(FindObjectNameEquals(root, "root"));

	const std::vector<Node> hearts{group, deep, near};
	// The group is in the list too, but an object is not its own neighbour. The heart at (3, 4) is
	// 5 away, so a limit of 6 finds it and a limit of 5 does not.
	EXPECT_EQ(FindNearestObject(hearts, group, 6), near);
	EXPECT_FALSE(FindNearestObject(hearts, group, 5));
	EXPECT_FALSE(FindNearestObject(hearts, group, -6));
}
