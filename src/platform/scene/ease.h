#pragma once

#include "platform/scene/geometry.h"

#include <vector>

// The easing curves of tweens, also for motion that code computes itself.

enum class Ease
{
	linear,
	in_sine,
	out_sine,
	in_out_sine,
	in_quad,
	out_quad,
	in_out_quad,
	in_cubic,
	out_cubic,
	in_out_cubic,
	in_quart,
	out_quart,
	in_out_quart,
	in_quint,
	out_quint,
	in_out_quint,
	in_expo,
	in_back,
	out_back,
	in_out_back,
	out_bounce,
	out_elastic,
	// To the end, back to the start and to the end again, each in a third of the time. in_out_flash slows down at the
	// turns.
	flash,
	in_out_flash
};

// A curve through keys, smooth between them and level before the first and after the last one.
class Curve
{
public:
	// Slopes are the change of the value per time. Keys with slopes of 0 make a soft start and end.
	struct Key
	{
		float time = 0;
		float value = 0;
		float slopeIn = 0;
		float slopeOut = 0;

		static void Fields(auto&& field, auto& key)
		{
			field("time", key.time);
			field("value", key.value);
			field("slopeIn", key.slopeIn);
			field("slopeOut", key.slopeOut);
		}
	};
	Curve() = default;
	Curve(std::vector<Key> keys) : keys(std::move(keys)) {}

	float At(float time) const;

	static void Fields(auto&& field, auto& curve) { field("keys", curve.keys); }

private:
	std::vector<Key> keys;
};

// One of the eases, or a custom curve. Only the "back" eases use the overshoot.
class Easing
{
public:
	Easing(Ease ease = Ease::out_quad, float overshoot = 1.70158f) : ease(ease), overshoot(overshoot) {}
	Easing(Curve curve) : curve(std::move(curve)), isCurve(true) {}

	// Returns the eased progress, from 0 at 0 to 1 at 1. Custom curves may begin and end elsewhere.
	float operator()(float progress) const;
	// The same easing, from 1 down to 0.
	Easing Reversed() const;

private:
	Ease ease = Ease::linear;
	float overshoot = 0;
	Curve curve;
	bool isCurve = false;
	bool isReversed = false;
};

// Moves a value towards a target that may itself move, like a spring that never overshoots. Call it every frame with
// the same velocity variable.
float SmoothDamp(float current, float target, float& velocity, float smoothingTime, float seconds);
Vec2 SmoothDamp(Vec2 current, Vec2 target, Vec2& velocity, float smoothingTime, float seconds);
