/*
 * Computes eased progress, values on keyed curves and spring-like motion. Easing asks its custom
 * curve or passes its ease to Eased, where Out and InOut derive further forms from the curves that
 * start slowly. These keep no state between calls, while SmoothDamp carries its motion on in the
 * caller's velocity.
 */
#include "platform/scene/ease.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace
{
constexpr float pi = std::numbers::pi_v<float>;

// Turns a curve that starts slowly into one that ends slowly, or both.
template <typename In>
float Out(In in, float t)
{
	return 1 - in(1 - t);
}
template <typename In>
float InOut(In in, float t)
{
	// Quad at 0.75 gives 1 - 0.5 * 0.5 / 2 = 0.875. The halves meet at 0.5 because the curves
	// passed in end at 1.
	return t < 0.5f ? in(2 * t) / 2 : 1 - in(2 - 2 * t) / 2;
}

float Bounce(float t)
{
	// Four parabolas, each lower than the one before.
	const float steepness = 7.5625f;
	// The steepness is 2.75 squared, so the first parabola reaches 1 at 1 / 2.75. The others dip
	// to 0.75, 0.9375 and 0.984375 and meet at 1.
	if (t < 1 / 2.75f)
		return steepness * t * t;
	if (t < 2 / 2.75f)
		return steepness * (t - 1.5f / 2.75f) * (t - 1.5f / 2.75f) + 0.75f;
	if (t < 2.5f / 2.75f)
		return steepness * (t - 2.25f / 2.75f) * (t - 2.25f / 2.75f) + 0.9375f;
	return steepness * (t - 2.625f / 2.75f) * (t - 2.625f / 2.75f) + 0.984375f;
}

// Goes from 0 to 1, back to 0 and to 1 again.
float Zigzag(float t)
{
	return t < 1 / 3.f ? 3 * t : t < 2 / 3.f ? 2 - 3 * t : 3 * t - 2;
}

float Eased(Ease ease, float t, float overshoot)
{
	const auto sine = [](float x) { return 1 - std::cos(x * pi / 2); };
	const auto quad = [](float x) { return x * x; };
	const auto cubic = [](float x) { return x * x * x; };
	const auto quart = [](float x) { return x * x * x * x; };
	const auto quint = [](float x) { return x * x * x * x * x; };
	// Below 0 until x reaches overshoot / (overshoot + 1), about 0.63 for 1.70158.
	const auto back = [](float overshoot) {
		return [overshoot](float x) { return x * x * ((overshoot + 1) * x - overshoot); };
	};
	switch (ease)
	{
	case Ease::linear:
		return t;
	case Ease::in_sine:
		return sine(t);
	case Ease::out_sine:
		return Out(sine, t);
	case Ease::in_out_sine:
		return InOut(sine, t);
	case Ease::in_quad:
		return quad(t);
	case Ease::out_quad:
		return Out(quad, t);
	case Ease::in_out_quad:
		return InOut(quad, t);
	case Ease::in_cubic:
		return cubic(t);
	case Ease::out_cubic:
		return Out(cubic, t);
	case Ease::in_out_cubic:
		return InOut(cubic, t);
	case Ease::in_quart:
		return quart(t);
	case Ease::out_quart:
		return Out(quart, t);
	case Ease::in_out_quart:
		return InOut(quart, t);
	case Ease::in_quint:
		return quint(t);
	case Ease::out_quint:
		return Out(quint, t);
	case Ease::in_out_quint:
		return InOut(quint, t);
	case Ease::in_expo:
		return std::pow(2.f, 10 * (t - 1));
	case Ease::in_back:
		return back(overshoot)(t);
	case Ease::out_back:
		return Out(back(overshoot), t);
	case Ease::in_out_back:
		// Both halves are short, so each swings out further to look the same.
		return InOut(back(overshoot * 1.525f), t);
	case Ease::out_bounce:
		return Bounce(t);
	case Ease::out_elastic:
		// The shift of 0.075 is a quarter of the period of 0.3, so the sine starts at -1 and the
		// value at 0.
		return 1 + std::pow(2.f, -10 * t) * std::sin((t - 0.075f) * 2 * pi / 0.3f);
	case Ease::flash:
		return Zigzag(t);
	case Ease::in_out_flash:
		return InOut(sine, Zigzag(t));
	}
	return t;
}
}

float Curve::At(float time) const
{
	if (keys.empty())
		return 0;
	if (time <= keys.front().time)
		return keys.front().value;
	if (time >= keys.back().time)
		return keys.back().value;
	// Needs keys in ascending order of time. The key found is later than the time asked for, so
	// length is above 0 even where two keys share a time.
	const auto next = std::ranges::upper_bound(keys, time, {}, &Key::time);
	const Key& a = *std::prev(next);
	const Key& b = *next;
	const float length = b.time - a.time;
	// Slopes are per time while t runs from 0 to 1, hence the factor length below. From 0 to 1
	// with level slopes, t = 0.25 gives 0.0625 * 2.5 = 0.15625.
	const float t = (time - a.time) / length;
	const float u = 1 - t;
	// The cubic curve that has these values and slopes at its ends.
	return u * u * (1 + 2 * t) * a.value + t * t * (1 + 2 * u) * b.value +
		   t * u * length * (u * a.slopeOut - t * b.slopeIn);
}

float Easing::operator()(float progress) const
{
	// The formulas can miss the ends, as in_expo gives about 0.001 at 0, so these are set
	// outright, also for progress beyond them.
	const bool isAtEnd = progress <= 0 || progress >= 1;
	const float eased = isCurve   ? curve.At(progress)
						: isAtEnd ? (progress <= 0 ? 0.f : 1.f)
								  : Eased(ease, progress, overshoot);
	return isReversed ? 1 - eased : eased;
}

Easing Easing::Reversed() const
{
	Easing reversed = *this;
	reversed.isReversed = !isReversed;
	return reversed;
}

float SmoothDamp(float current, float target, float& velocity, float smoothingTime, float seconds)
{
	// A critically damped spring, solved exactly for any time step. The smoothing time is about the time it takes to
	// reach the target.
	const float stiffness = 2 / std::max(smoothingTime, 0.0001f);
	const float decay = std::exp(-stiffness * seconds);
	const float distance = current - target;
	const float pull = velocity + stiffness * distance;
	// With a distance of 10, no velocity, a smoothing time of 0.5 and a step of 0.25, stiffness is
	// 4, pull is 40 and about 20 * 0.368 = 7.36 is left.
	const float left = (distance + pull * seconds) * decay;
	// A change of sign means that the step went past the target, so the value stops there.
	if (left * distance < 0)
	{
		velocity = 0;
		return target;
	}
	velocity = (velocity - stiffness * pull * seconds) * decay;
	return target + left;
}

Vec2 SmoothDamp(Vec2 current, Vec2 target, Vec2& velocity, float smoothingTime, float seconds)
{
	return {SmoothDamp(current.x, target.x, velocity.x, smoothingTime, seconds),
		SmoothDamp(current.y, target.y, velocity.y, smoothingTime, seconds)};
}
