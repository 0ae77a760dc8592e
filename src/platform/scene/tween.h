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

// A handle to a tween. It starts by itself in the next tween step of a frame, unless it joins a sequence, and reads the
// value that it starts from only then. It goes to its end with Ease::out_quad when nothing else is said.
class Tween
{
public:
	Tween() = default;
	// False before it was made, and for ever after Kill.
	explicit operator bool() const;

	Tween& SetEase(Easing easing);
	Tween& Delay(double seconds);
	// How often it runs; a number below 0 means without end. Back and forth, or from the start each time.
	Tween& Loops(int count, bool backAndForth = false);
	// Goes on at any time scale.
	Tween& Unscaled();
	Tween& Id(std::string_view id);
	// Jumps to the given value now and runs to the one that it finds.
	Tween& From();
	// Each takes the place of the callback before it.
	Tween& OnStart(std::function<void()> call);
	Tween& OnComplete(std::function<void()> call);
	Tween& OnKill(std::function<void()> call);

	// Stops where it stands. The completion never runs.
	void Kill() const;
	// Jumps to the end and runs the completion inside this call. The calls in a sequence run only when asked for.
	void Complete(bool withCalls = false) const;

	// A tween can be kept, stopped and run again, from the values that it read the first time.
	void Play() const;
	void Pause() const;
	void Rewind() const;
	void Restart() const;
	bool IsPlaying() const;

	// To be awaited: true when it completed, false when it was killed or its object is gone.
	Task<bool> Ended() const;

	// Shows the state at an eased progress from 0 to 1. Made when the tween starts, out of the values that it finds.
	using Motion = std::function<void(float progress, const Easing& easing)>;
	Tween(const Node& target, double seconds, std::function<Motion()> start);

	struct State;
	const std::shared_ptr<State>& GetState() const { return state; }

protected:
	std::shared_ptr<State> state;
};

// Several tweens on one time line. The sequence lives as long as the object that it is made for; the functions that
// search by object find its tweens only outside of sequences.
//   Sequence(card).Append(MoveTo(card, top, 0.3f)).Join(FadeTo(card, 1, 0.3f)).AppendCall([this] { Flip(); });
class Sequence : public Tween
{
public:
	Sequence() = default;
	explicit Sequence(const Node& owner);

	Sequence& Append(const Tween& tween);
	// Starts together with the tween that was appended last.
	Sequence& Join(const Tween& tween);
	Sequence& Insert(double at, const Tween& tween);
	Sequence& AppendWait(double seconds);
	Sequence& AppendCall(std::function<void()> call);
	Sequence& InsertCall(double at, std::function<void()> call);

private:
	struct Line;
	Line& GetLine() const;
};

// Everything that moves one object, or has one text id.
void KillTweens(const Node& target);
void KillTweens(std::string_view id);
void CompleteTweens(const Node& target);
void CompleteTweens(std::string_view id);

// Between two values, and exactly the second one in the end.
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

// The alpha of the group, with all that lies in it, and of the own look of a text or image alone.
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
// The shortest way to an angle, further by an angle, and to an angle that may lie many turns away.
Tween TurnTo(const Node& target, float degrees, double seconds);
Tween TurnBy(const Node& target, float degrees, double seconds);
Tween SpinTo(const Node& target, float degrees, double seconds);

// Through points of the world on a smooth curve, and in one leap to a point of the world.
Tween PathTo(const Node& target, std::vector<Vec2> points, double seconds);
Tween JumpTo(const Node& target, Vec2 point, float height, double seconds);

// A blow that swings out and back; vibration is the number of swings in a second, and elasticity says how far they go
// to the other side, from 0 to 1. The easing counts for each swing.
Tween PunchScale(const Node& target, Vec2 strength, double seconds, int vibration = 10, float elasticity = 1);
Tween PunchRotation(const Node& target, float degrees, double seconds, int vibration = 10, float elasticity = 1);

// Swings to and fro around the place. Randomness is the greatest change of direction, in degrees.
struct Shake
{
	int vibration = 10;
	float randomness = 90;
	bool fadesOut = true;
};
Tween ShakePosition(const Node& target, Vec2 strength, double seconds, Shake shake = {});
Tween ShakeRotation(const Node& target, float degrees, double seconds, Shake shake = {});
