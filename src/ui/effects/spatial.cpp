/*
 * Draws random points, works out distances, angles and circle intersections in the plane, and
 * searches the scene tree by name. Nothing is kept between calls, so the functions can be used in
 * any order. Angles come in and go out in degrees; Direction and GetAngle180 convert them for the
 * trigonometry, and the other angle functions build on those two.
 */
#include "ui/effects/spatial.h"

#include "platform/app/device.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace
{
constexpr float degree = std::numbers::pi_v<float> / 180;

float Squared(Vec2 way)
{
	return way.x * way.x + way.y * way.y;
}

Vec2 Direction(float angle)
{
	return {std::cos(angle * degree), std::sin(angle * degree)};
}

Vec2 RandomDirection()
{
	return Direction(device::Random(0.f, 360.f));
}

Node FindBelow(const Node& parent, const std::function<bool(const std::string&)>& matches)
{
	// The parent's own name doesn't count, even where it matches.
	for (const Node& node : parent.AllDown())
		if (node != parent && matches(node.Name()))
			return node;
	return {};
}
}

Vec2 RandomPointInBox(const Rect& box)
{
	return box.position + box.size * Vec2{device::Random(0.f, 1.f), device::Random(0.f, 1.f)};
}

Vec2 RandomPositionInBox(int offset)
{
	const auto any = [offset] { return float(device::Random(-offset, offset + 1)); };
	return {any(), any()};
}

Vec2 RandomPositionInCircle(float radius)
{
	// The square root evens out the density: the quarter of the area within half the radius gets
	// the quarter of the draws below 0.25.
	return RandomDirection() * (radius * std::sqrt(device::Random(0.f, 1.f)));
}

Vec2 RandomCircle2D(Vec2 center, float radius)
{
	// Each axis shrinks by its own factor, so the point leaves the drawn direction but not the
	// circle.
	return center + RandomDirection() * radius * Vec2{device::Random(0.f, 1.f), device::Random(0.f, 1.f)};
}

Vec2 RandomCircleOutline2D(Vec2 center, float radius)
{
	return center + RandomDirection() * radius;
}

Vec2 RandomPositionInBoxExceptCollision(const Rect& box, const std::function<bool(Vec2)>& collides)
{
	Vec2 point = RandomPointInBox(box);
	// The first draw and 31 redraws make 32 attempts. The last one is returned untested, which
	// ends the search even where everything collides.
	for (int redraws = 0; redraws < 31 && collides(point); ++redraws)
		point = RandomPointInBox(box);
	return point;
}

Node FindNearestObject(const std::vector<Node>& objects, const Node& target, float range)
{
	Node nearest;
	// Starts as the range and shrinks to the best distance so far, so one comparison serves both
	// limits. Of equally near objects the first wins; with none in range the result is an empty
	// Node.
	float distance = range;
	for (const Node& object : objects)
	{
		const float own = std::sqrt(Squared(object.WorldPosition() - target.WorldPosition()));
		if (!object || object == target || own >= distance)
			continue;
		nearest = object;
		distance = own;
	}
	return nearest;
}

bool IsFarFrom(Vec2 from, Vec2 to, float squaredDistance)
{
	// Comparing squares spares the root: for a distance of 5, pass 25.
	return Squared(to - from) > squaredDistance;
}

float GetAngle180(Vec2 start, Vec2 end)
{
	const Vec2 way = end - start;
	return std::atan2(way.y, way.x) / degree;
}

float GetAngle90(Vec2 start, Vec2 end)
{
	const float angle = GetAngle180(start, end);
	// Mirrors the left half onto the right: 150 becomes 30, and -150 becomes -30.
	return angle > 90 ? 180 - angle : angle < -90 ? -180 - angle : angle;
}

Vec2 GetAppliedDirection(float angle, Vec2 from)
{
	const Vec2 turn = Direction(angle);
	// Rotates the vector and keeps its length: {1, 0} turned by 90 becomes {0, 1}.
	return {from.x * turn.x - from.y * turn.y, from.x * turn.y + from.y * turn.x};
}

float LookAt2D(Vec2 direction)
{
	// An unrotated top points to 90 degrees, so up gives 0 and right gives -90.
	return GetAngle180({}, direction) - 90;
}

std::vector<Vec2> GetIntersectionPointsCircles(
	Vec2 firstCenter, float firstRadius, Vec2 secondCenter, float secondRadius)
{
	const Vec2 way = secondCenter - firstCenter;
	const float distance = std::sqrt(Squared(way));
	const bool isApart = distance > firstRadius + secondRadius;
	const bool isInside = distance < std::abs(firstRadius - secondRadius);
	// Equal centres have no direction between them, and the division below would fail.
	if (isApart || isInside || distance == 0)
		return {};

	// toLine is the distance from the first centre to the line through both intersection points.
	const Vec2 direction = way * (1 / distance);
	// With radii of 5 and a distance of 6, toLine is 36 / 12 = 3 and half is 4.
	const float toLine =
		(distance * distance + firstRadius * firstRadius - secondRadius * secondRadius) / (2 * distance);
	const Vec2 crossing = firstCenter + direction * toLine;
	if (distance == firstRadius + secondRadius)
		return {crossing};
	// Rounding can push the difference just below zero when the circles barely touch; the root
	// would then be NaN.
	const float half = std::sqrt(std::max(0.f, firstRadius * firstRadius - toLine * toLine));
	const Vec2 left = Vec2{-direction.y, direction.x} * half;
	return {crossing + left, crossing - left};
}

Node FindObjectNameIndex(const Node& parent, std::string_view name)
{
	return FindBelow(parent, [name](const std::string& other) { return other.find(name) != std::string::npos; });
}

Node FindObjectNameEquals(const Node& parent, std::string_view name)
{
	return FindBelow(parent, [name](const std::string& other) { return other == name; });
}
