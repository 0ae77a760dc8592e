/*
 * Makes tweens that move, turn, fade, punch and shake objects. Each maker hands Tween a start
 * function, directly or through TweenTo, Turn or Swing; it runs when the tween starts, reads the
 * object's value then and returns the function that sets a value for each progress. The lambdas
 * copy the handle and the arguments, as they run after the maker has returned. Punches and shakes
 * fix their swings when they are made.
 */
#include "platform/scene/tween.h"

#include "platform/scene/ui.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <random>

// What moves, turns and shakes objects: see the second half of tween.h.

namespace
{
// The end point of each swing, relative to the place of rest. The last one is the place of rest itself.
template <typename Value>
using Swings = std::vector<Value>;

// At least two, one out and one back to rest. At 10 swings per second, 0.35 seconds give 3, and
// 0.1 seconds give 2 instead of 1.
int SwingCount(double seconds, int vibration)
{
	return std::max(2, int(vibration * seconds));
}

template <typename Value, typename Get, typename Set>
Tween Swing(const Node& target, Get get, Set set, Swings<Value> swings, double seconds)
{
	return Tween(target, seconds, [=]() -> Tween::Motion {
		return [=, rest = get()](float progress, const Easing& easing) {
			const float at = progress * float(swings.size());
			// At progress 1, at equals the number of swings, so the index is held at the last one.
			const std::size_t swing = std::min(std::size_t(at), swings.size() - 1);
			const Value from = swing == 0 ? Value{} : swings[swing - 1];
			set(rest + Mix(from, swings[swing], easing(at - float(swing))));
		};
	});
}

template <typename Value>
Swings<Value> Punch(Value strength, double seconds, int vibration, float elasticity)
{
	Swings<Value> swings(std::size_t(SwingCount(seconds, vibration)));
	// The last point is left at zero, the place of rest. Strength 10 and elasticity 0.5 with 5
	// swings give 10, -4, 6, -2, 0.
	for (std::size_t i = 0; i + 1 < swings.size(); ++i)
		swings[i] = strength * (i % 2 == 0 ? 1 : -elasticity) * (1 - float(i) / float(swings.size()));
	return swings;
}

// Each swing goes roughly in the opposite direction of the one before.
Swings<Vec2> Tremble(Vec2 strength, double seconds, const Shake& shake)
{
	static std::minstd_rand random;
	std::uniform_real_distribution<float> deviation(-shake.randomness, shake.randomness);
	Swings<Vec2> swings(std::size_t(SwingCount(seconds, shake.vibration)));
	float angle = std::atan2(strength.y, strength.x);
	for (std::size_t i = 0; i + 1 < swings.size(); ++i)
	{
		// Four fading swings get the factors 1, 0.75 and 0.5; the last one is the place of rest.
		const float fading = shake.fadesOut ? 1 - float(i) / float(swings.size()) : 1;
		swings[i] = strength * Vec2{std::cos(angle), std::sin(angle)} * fading;
		angle += (180 + deviation(random)) * std::numbers::pi_v<float> / 180;
	}
	return swings;
}

auto Turn(const Node& target)
{
	return [target](float degrees) { target.SetRotation(degrees); };
}

// Turns an object between two angles. The function ends gets the current angle and returns both.
template <typename Ends>
Tween Turn(const Node& target, Ends ends, double seconds)
{
	return Tween(target, seconds, [=]() -> Tween::Motion {
		const auto [from, to] = ends(target.Rotation());
		return [target, from, to](
				   float progress, const Easing& easing) { target.SetRotation(Mix(from, to, easing(progress))); };
	});
}

// The smooth curve through four points, between the second and the third one.
Vec2 OnCurve(Vec2 before, Vec2 from, Vec2 to, Vec2 after, float part)
{
	// A Catmull-Rom curve: part 0 gives from and part 1 gives to. The slope at from is half of to
	// - before, so neighbouring pieces meet without a corner.
	const Vec2 straight = (to - before) * part;
	const Vec2 bent = (before * 2 - from * 5 + to * 4 - after) * (part * part);
	const Vec2 back = (from * 3 - before - to * 3 + after) * (part * part * part);
	return from + (straight + bent + back) * 0.5f;
}

// A line of short pieces, and how far along it each of its points lies.
struct Path
{
	// Both lists have the same length. The distances begin at 0 and never fall, which the binary
	// search in At needs.
	std::vector<Vec2> points;
	std::vector<float> distances;

	// Needs at least two points, as the one before the start is worked out from the first two.
	// Three points give 2 pieces of 10 steps, so 21 points.
	explicit Path(const std::vector<Vec2>& through)
	{
		constexpr int steps = 10;
		// Beyond its ends the curve goes straight on.
		const auto point = [&through](int i) {
			const int last = int(through.size()) - 1;
			return i < 0 ? through[0] * 2 - through[1] : i > last ? through[last] * 2 - through[last - 1] : through[i];
		};
		Add(through[0]);
		for (int i = 0; i + 1 < int(through.size()); ++i)
			for (int step = 1; step <= steps; ++step)
				Add(OnCurve(point(i - 1), point(i), point(i + 1), point(i + 2), float(step) / steps));
	}

	void Add(Vec2 point)
	{
		const Vec2 way = points.empty() ? Vec2() : point - points.back();
		distances.push_back((distances.empty() ? 0 : distances.back()) + std::hypot(way.x, way.y));
		points.push_back(point);
	}

	// Takes part as a share of the whole length, so the speed doesn't depend on how far apart the
	// given points lie. With distances 0, 3 and 10, part 0.5 is distance 5, which is 2/7 of the
	// way from the second point to the third.
	Vec2 At(float part) const
	{
		const float distance = part * distances.back();
		const auto next = std::ranges::upper_bound(distances, distance);
		// An ease may swing out past the ends.
		const std::size_t i = std::clamp<std::size_t>(std::size_t(next - distances.begin()), 1, points.size() - 1);
		// Points that coincide give a length of 0, which must not be divided by.
		const float length = distances[i] - distances[i - 1];
		return length == 0 ? points[i] : Mix(points[i - 1], points[i], (distance - distances[i - 1]) / length);
	}
};
}

Color Mix(const Color& from, const Color& to, float part)
{
	return {Mix(from.r, to.r, part), Mix(from.g, to.g, part), Mix(from.b, to.b, part), Mix(from.a, to.a, part)};
}

Tween TweenTo(const Node& target, Get_Vec2 get, Set_Vec2 set, Vec2 to, double seconds)
{
	return TweenTo(target, [=] { return (target.*get)(); }, [=](Vec2 now) { (target.*set)(now); }, to, seconds);
}

Tween TweenTo(const Node& target, Get_Vec2 get, Set_Vec2 set, float Vec2::* axis, float to, double seconds)
{
	// Reads the whole value again at each step and changes one axis, so MoveXTo and MoveYTo can
	// run on one object together.
	const auto setAxis = [=](float now) {
		Vec2 value = (target.*get)();
		value.*axis = now;
		(target.*set)(value);
	};
	return TweenTo(target, [=] { return (target.*get)().*axis; }, setAxis, to, seconds);
}

Tween FadeTo(const Node& target, float alpha, double seconds)
{
	return TweenTo(target, [=] { return target.Alpha(); }, [=](float now) { target.SetAlpha(now); }, alpha, seconds);
}

Tween FadeTo(const Graphic& target, float alpha, double seconds)
{
	// Takes the current colour at each step, so a red, green or blue that changes meanwhile is
	// kept.
	return TweenTo(
		target, [=] { return target.GetColor().a; },
		[=](float now) { target.SetColor(target.GetColor().WithAlpha(now)); }, alpha, seconds);
}

Tween ColorTo(const Graphic& target, const Color& color, double seconds)
{
	return TweenTo(
		target, [=] { return target.GetColor(); }, [=](const Color& now) { target.SetColor(now); }, color, seconds);
}

Tween FillTo(const Image& target, float fill, double seconds)
{
	return TweenTo(target, [=] { return target.Fill(); }, [=](float now) { target.SetFill(now); }, fill, seconds);
}

Tween MoveTo(const Node& target, Vec2 position, double seconds)
{
	return TweenTo(target, &Node::AnchoredPosition, &Node::SetAnchoredPosition, position, seconds);
}

Tween MoveXTo(const Node& target, float x, double seconds)
{
	return TweenTo(target, &Node::AnchoredPosition, &Node::SetAnchoredPosition, &Vec2::x, x, seconds);
}

Tween MoveYTo(const Node& target, float y, double seconds)
{
	return TweenTo(target, &Node::AnchoredPosition, &Node::SetAnchoredPosition, &Vec2::y, y, seconds);
}

Tween ScaleTo(const Node& target, Vec2 scale, double seconds)
{
	return TweenTo(target, &Node::Scale, &Node::SetScale, scale, seconds);
}

Tween ScaleTo(const Node& target, float scale, double seconds)
{
	return ScaleTo(target, {scale, scale}, seconds);
}

Tween TurnTo(const Node& target, float degrees, double seconds)
{
	// The remainder lies from -180 to 180. From 350 to 10 degrees it is 20, so the tween runs from
	// -10, the same direction as 350, to 10.
	return Turn(
		target, [degrees](float now) { return std::pair(degrees - std::remainder(degrees - now, 360.f), degrees); },
		seconds);
}

Tween TurnBy(const Node& target, float degrees, double seconds)
{
	return Turn(target, [degrees](float now) { return std::pair(now, now + degrees); }, seconds);
}

Tween SpinTo(const Node& target, float degrees, double seconds)
{
	return Turn(target, [degrees](float now) { return std::pair(now, degrees); }, seconds);
}

Tween PathTo(const Node& target, std::vector<Vec2> points, double seconds)
{
	return Tween(target, seconds, [=]() -> Tween::Motion {
		std::vector<Vec2> through{target.WorldPosition()};
		through.insert(through.end(), points.begin(), points.end());
		// With no points given, the place is doubled, as Path needs two; the object then stays
		// where it is.
		if (through.size() == 1)
			through.push_back(through[0]);
		return [target, path = Path(through)](
				   float progress, const Easing& easing) { target.SetWorldPosition(path.At(easing(progress))); };
	});
}

Tween JumpTo(const Node& target, Vec2 point, float height, double seconds)
{
	return Tween(target, seconds, [=]() -> Tween::Motion {
		return [=, from = target.WorldPosition()](float progress, const Easing& easing) {
			const float part = easing(progress);
			// The arc adds nothing at part 0 and 1 and the full height at 0.5, as 4 * 0.5 * 0.5 is
			// 1.
			target.SetWorldPosition(Mix(from, point, part) + Vec2{0, 4 * height * part * (1 - part)});
		};
	});
}

Tween PunchScale(const Node& target, Vec2 strength, double seconds, int vibration, float elasticity)
{
	return Swing(
		target, [=] { return target.Scale(); }, [=](Vec2 scale) { target.SetScale(scale); },
		Punch(strength, seconds, vibration, elasticity), seconds);
}

Tween PunchRotation(const Node& target, float degrees, double seconds, int vibration, float elasticity)
{
	return Swing(
		target, [=] { return target.Rotation(); }, Turn(target), Punch(degrees, seconds, vibration, elasticity),
		seconds);
}

// The swings are drawn once, here, so the tween repeats the same ones each time it runs.
Tween ShakePosition(const Node& target, Vec2 strength, double seconds, Shake shake)
{
	return Swing(
		target, [=] { return target.Position(); }, [=](Vec2 position) { target.SetPosition(position); },
		Tremble(strength, seconds, shake), seconds);
}

Tween ShakeRotation(const Node& target, float degrees, double seconds, Shake shake)
{
	Swings<float> swings;
	for (const Vec2& swing : Tremble({degrees, 0}, seconds, shake))
		swings.push_back(swing.x);
	return Swing(target, [=] { return target.Rotation(); }, Turn(target), swings, seconds);
}
