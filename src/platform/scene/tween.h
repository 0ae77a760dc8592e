#pragma once

#include "platform/app/task.h"
#include "platform/scene/ease.h"
#include "platform/scene/scene.h"

#include <concepts>
#include <functional>
#include <memory>
#include <string_view>
#include <vector>

class Graphic;
class Image;

// Values that change over time: fades, flights, count-ups. A tween is made for an object and ends silently with it; its
// callbacks never run after that. It goes on while the object is hidden.
//   FadeTo(group, 1, settings.fadeDuration).Unscaled().Id("window_fade_in").OnComplete(onComplete);

// A handle to a tween. Unless it joins a sequence, the tween starts by itself in the next tween step, and only then
// reads the value that it starts from. The default easing is Ease::out_quad, for a sequence Ease::linear.
class Tween
{
public:
	Tween() = default;
	// False for an empty handle, and after Kill.
	explicit operator bool() const;

	Tween& SetEase(Easing easing);
	Tween& Delay(double seconds);
	// How many times the tween runs; a count below 0 is endless. It runs back and forth, or from the start each time.
	Tween& Loops(int count, bool backAndForth = false);
	// Ignores the time scale.
	Tween& Unscaled();
	Tween& Id(std::string_view id);
	// Reverses the tween: it jumps to the given value now and runs back to the value that the object had.
	Tween& From();
	// Each call replaces the callback that was set before.
	Tween& OnStart(std::function<void()> call);
	Tween& OnComplete(std::function<void()> call);
	Tween& OnKill(std::function<void()> call);

	// Stops the tween where it is. OnComplete is never called.
	void Kill() const;
	// Jumps to the end and runs OnComplete within this call. The calls in a sequence run only if withCalls is true.
	void Complete(bool withCalls = false) const;

	// A tween can be kept, stopped and run again, from the values that it read the first time.
	void Play() const;
	void Pause() const;
	void Rewind() const;
	void Restart() const;
	bool IsPlaying() const;

	// To be awaited: true when it completed, false when it was killed or its object is gone.
	Task<bool> Ended() const;

	// A Motion shows the object at a progress from 0 to 1. The function start makes it when the tween starts, from the
	// values that the object has then.
	using Motion = std::function<void(float progress, const Easing& easing)>;
	Tween(const Node& target, double seconds, std::function<Motion()> start);

	struct State;
	const std::shared_ptr<State>& GetState() const { return state; }

protected:
	std::shared_ptr<State> state;
};

// Several tweens on one time line. The sequence ends with the object that it is made for. KillTweens and CompleteTweens
// don't find the tweens in a sequence, nor a sequence by its object.
//   Sequence(card).Append(MoveTo(card, top, 0.3f)).Join(FadeTo(card, 1, 0.3f)).AppendCall([this] { Flip(); });
class Sequence : public Tween
{
public:
	Sequence() = default;
	explicit Sequence(const Node& owner);

	Sequence& Append(const Tween& tween);
	// Starts together with what was added last.
	Sequence& Join(const Tween& tween);
	Sequence& Insert(double at, const Tween& tween);
	Sequence& AppendWait(double seconds);
	Sequence& AppendCall(std::function<void()> call);
	Sequence& InsertCall(double at, std::function<void()> call);

private:
	struct Line;
	Line& GetLine() const;
};

// All tweens of one object, or with one id.
void KillTweens(const Node& target);
void KillTweens(std::string_view id);
void CompleteTweens(const Node& target);
void CompleteTweens(std::string_view id);

// Interpolates between two values. Returns exactly the second one at the end.
template <typename Value>
Value Mix(const Value& from, const Value& to, float part)
{
	if (part == 1)
		return to;
	// A float does not hold large whole numbers.
	if constexpr (std::is_integral_v<Value>)
		return from + Value(double(to - from) * part);
	else
		return from + (to - from) * part;
}
Color Mix(const Color& from, const Color& to, float part);

// Any value by its getter and setter:
//   TweenTo(counter, [this] { return shown; }, [this](float now) { Show(now); }, 250.f, 1);
template <std::invocable Get, typename Set, typename Value = std::invoke_result_t<Get>>
Tween TweenTo(const Node& target, Get get, Set set, std::type_identity_t<Value> to, double seconds)
{
	return Tween(target, seconds, [get, set, to]() -> Tween::Motion {
		return [set, to, from = Value(get())](
				   float progress, const Easing& easing) { set(Mix(from, to, easing(progress))); };
	});
}

// A property of an object, or one axis of it:
//   TweenTo(card, &Node::Position, &Node::SetPosition, {0, 20}, 0.3);
//   TweenTo(card, &Node::Scale, &Node::SetScale, &Vec2::x, -1, 0.3);
using Get_Vec2 = Vec2 (Node::*)() const;
using Set_Vec2 = void (Node::*)(Vec2) const;
Tween TweenTo(const Node& target, Get_Vec2 get, Set_Vec2 set, Vec2 to, double seconds);
Tween TweenTo(const Node& target, Get_Vec2 get, Set_Vec2 set, float Vec2::* axis, float to, double seconds);

// Fades a whole object with its children, or only the text or image itself.
Tween FadeTo(const Node& target, float alpha, double seconds);
Tween FadeTo(const Graphic& target, float alpha, double seconds);
Tween ColorTo(const Graphic& target, const Color& color, double seconds);
Tween FillTo(const Image& target, float fill, double seconds);
// The anchored position.
Tween MoveTo(const Node& target, Vec2 position, double seconds);
Tween MoveXTo(const Node& target, float x, double seconds);
Tween MoveYTo(const Node& target, float y, double seconds);
Tween ScaleTo(const Node& target, Vec2 scale, double seconds);
Tween ScaleTo(const Node& target, float scale, double seconds);
// TurnTo turns the shortest way to an angle, TurnBy turns on by an angle, and SpinTo turns to an angle that may lie
// many turns away.
Tween TurnTo(const Node& target, float degrees, double seconds);
Tween TurnBy(const Node& target, float degrees, double seconds);
Tween SpinTo(const Node& target, float degrees, double seconds);

// PathTo moves through points on a smooth curve, JumpTo in one arc to a point, both in world coordinates.
Tween PathTo(const Node& target, std::vector<Vec2> points, double seconds);
Tween JumpTo(const Node& target, Vec2 point, float height, double seconds);

// Swings out and back, as after a blow. Vibration is the number of swings per second, and elasticity says how far they
// go to the other side, from 0 to 1. The easing applies to each swing.
Tween PunchScale(const Node& target, Vec2 strength, double seconds, int vibration = 10, float elasticity = 1);
Tween PunchRotation(const Node& target, float degrees, double seconds, int vibration = 10, float elasticity = 1);

// Swings to and fro around the current place. Randomness is how far a swing may deviate from turning straight back, in
// degrees.
struct Shake
{
	int vibration = 10;
	float randomness = 90;
	bool fadesOut = true;
};
Tween ShakePosition(const Node& target, Vec2 strength, double seconds, Shake shake = {});
Tween ShakeRotation(const Node& target, float degrees, double seconds, Shake shake = {});
