#pragma once

#include "platform/scene/scene.h"

#include <functional>

// Random points, distances and angles, for effects that fly, scatter or aim. Angles are degrees and turn
// counter-clockwise; 0 points to the right.

Vec2 RandomPointInBox(const Rect& box);
// Whole numbers from -offset to offset.
Vec2 RandomPositionInBox(int offset);
// Around the origin, each point of the disc equally likely.
Vec2 RandomPositionInCircle(float radius);
// RandomCircle2D prefers points near the centre. RandomCircleOutline2D gives points on the circle itself.
Vec2 RandomCircle2D(Vec2 center, float radius);
Vec2 RandomCircleOutline2D(Vec2 center, float radius);
// A point that doesn't collide, or the last of 32 attempts.
Vec2 RandomPositionInBoxExceptCollision(const Rect& box, const std::function<bool(Vec2)>& collides);

// The object that is closest to the target in the world and closer than the range; the target itself doesn't count.
Node FindNearestObject(const std::vector<Node>& objects, const Node& target, float range);
bool IsFarFrom(Vec2 from, Vec2 to, float squaredDistance);

// The direction from one point to another, from -180 to 180.
float GetAngle180(Vec2 start, Vec2 end);
// The same without regard to left and right, from -90 to 90.
float GetAngle90(Vec2 start, Vec2 end);
Vec2 GetAppliedDirection(float angle, Vec2 from);
// The rotation of an object whose top points in a direction.
float LookAt2D(Vec2 direction);

// Where two circles meet: in two points, in one or nowhere.
std::vector<Vec2> GetIntersectionPointsCircles(
	Vec2 firstCenter, float firstRadius, Vec2 secondCenter, float secondRadius);

// The first object below the parent, depth first, whose name contains the given one (Index) or equals it (Equals).
Node FindObjectNameIndex(const Node& parent, std::string_view name);
Node FindObjectNameEquals(const Node& parent, std::string_view name);
