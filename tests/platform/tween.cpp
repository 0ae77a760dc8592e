/*
 * Checks the animations of scene objects, from single easing curves to nested sequences. The
 * fixture offers two nodes and a string; callbacks made by its Log method append a word to that
 * string, so one comparison shows which callbacks ran and in which order. Most tests set up a
 * tween, let time pass with Advance and read the node's values. A tween takes its first step in a
 * later frame, so nothing but From, Rewind, Restart or Complete changes a node at once.
 */
#include "engine_test.h"

#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "platform/app/frame.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"

#include <cmath>

namespace
{
struct Tweens : Engine_Test
{
	Node card = NewNode("card", SceneRoot());
	Node shade = NewNode("shade", SceneRoot());
	std::string log;

	std::function<void()> Log(std::string text)
	{
		// The callback keeps its own copy of the text but refers to the fixture's log. The space
		// after each word is why expected logs end with one.
		return [this, text = std::move(text)] { log += text + " "; };
	}
};
}

TEST(Easing, RunsFromStartToEnd)
{
	// The loop goes through the enumeration by number, so it relies on linear being the first ease
	// and in_out_flash the last one.
	for (int ease = int(Ease::linear); ease <= int(Ease::in_out_flash); ++ease)
	{
		const Easing easing{Ease(ease)};
		EXPECT_EQ(easing(0), 0) << ease;
		EXPECT_EQ(easing(1), 1) << ease;
		EXPECT_NEAR(easing(0.001f), 0, 0.02) << ease;
		EXPECT_NEAR(easing(0.999f), 1, 0.02) << ease;
	}
	// The values follow from the formulas: in_out_cubic at 0.25 is 4 * 0.25^3 = 0.0625, out_sine
	// at 1/3 is the sine of 30 degrees, and in_expo at 0.9 is 2^-1. A flash goes up, down and up
	// again, a third of the time each.
	const struct
	{
		Ease ease;
		float at;
		float value;
	} cases[] = {
		{Ease::in_quad, 0.5, 0.25},
		{Ease::out_quad, 0.5, 0.75},
		{Ease::in_out_cubic, 0.25, 0.0625},
		{Ease::in_out_cubic, 0.75, 0.9375},
		{Ease::out_sine, 1 / 3.f, 0.5},
		{Ease::in_expo, 0.9, 0.5},
		{Ease::flash, 1 / 3.f, 1},
		{Ease::flash, 0.5, 0.5},
		{Ease::flash, 2 / 3.f, 0},
		{Ease::in_out_flash, 1 / 3.f, 1},
	};
	for (const auto& [ease, at, value] : cases)
		EXPECT_NEAR(Easing(ease)(at), value, 1e-5) << int(ease) << " at " << at;
	EXPECT_GT(Easing(Ease::out_back)(0.7f), 1.05);
	EXPECT_GT(Easing(Ease::out_back, 4)(0.7f), Easing(Ease::out_back)(0.7f));
}

TEST(Easing, FollowsACurveOfKeys)
{
	const Curve curve({{0, 1}, {1, 3}, {2, 3, -4, -4}, {3, 0, -4, 0}});
	// Before the first key and after the last one the curve keeps their values. A curve without
	// keys is 0.
	EXPECT_EQ(curve.At(-1), 1);
	EXPECT_FLOAT_EQ(curve.At(0.5), 2);
	EXPECT_FLOAT_EQ(curve.At(1), 3);
	// Half way between two keys, a cubic curve has the mean of both values plus an eighth of the
	// difference of the slopes: (3 + 3) / 2 + (0 - -4) / 8 = 3.5.
	EXPECT_FLOAT_EQ(curve.At(1.5), 3 + 4 / 8.f);
	EXPECT_EQ(curve.At(9), 0);
	EXPECT_EQ(Curve().At(1), 0);
}

TEST(Motion_By_Hand, SmoothDampArrivesWithoutSwingingOver)
{
	// A step longer than the smoothing time of 0.3 and a strong push towards the target are the
	// cases in which the motion would most easily shoot past 10.
	for (const float step : {0.01f, 0.5f})
		for (const float push : {0.f, 300.f})
		{
			float position = 0;
			float velocity = push;
			for (float time = 0; time < 3; time += step)
			{
				const float next = SmoothDamp(position, 10, velocity, 0.3f, step);
				EXPECT_GE(next, position);
				EXPECT_LE(next, 10);
				position = next;
			}
			EXPECT_NEAR(position, 10, 0.01);
		}
}

TEST_F(Tweens, ReadTheirStartWhenTheyStartAndEndExactlyOnTheTarget)
{
	const Tween move = MoveTo(card, {0.1f, 0.7f}, 1).SetEase(Ease::linear).Delay(1);
	Advance(0.5);
	// The card moves during the delay of 1 second. The tween reads its start only afterwards, so
	// half way x is about 50, between 100 and 0.1.
	card.SetAnchoredPosition({100, 0.7f});
	Advance(1);
	EXPECT_NEAR(card.AnchoredPosition().x, 50, 1);
	EXPECT_TRUE(move.IsPlaying());
	Advance(0.5);
	EXPECT_EQ(card.AnchoredPosition(), (Vec2{0.1f, 0.7f}));
	EXPECT_FALSE(move.IsPlaying());

	// The target is odd and above 2^53 = 9'007'199'254'740'992, so a double can't hold it. The end
	// is exact only if the target itself is set as an integer.
	std::int64_t coins = 9'007'199'254'740'000;
	TweenTo(card, [&] { return coins; }, [&](std::int64_t now) { coins = now; }, coins + 999, 1).SetEase(Ease::linear);
	Advance(0.5);
	EXPECT_NEAR(double(coins % 1'000), 500, 10);
	Advance(1);
	EXPECT_EQ(coins, 9'007'199'254'740'999);
}

TEST_F(Tweens, FollowTheirClock)
{
	SetTimeScale(0);
	FadeTo(card, 0, 1);
	FadeTo(shade, 0, 1).Unscaled();
	Advance(1);
	EXPECT_EQ(card.Alpha(), 1);
	EXPECT_EQ(shade.Alpha(), 0);
}

TEST_F(Tweens, AreSeenFromTheirBeginningThoughTheFirstPictureIsLate)
{
	StartTime(false);
	const Tween move = MoveXTo(card, 1, 1).SetEase(Ease::linear);
	// The long second frame hardly counts, or x would already be about 0.3. The equally long frame
	// after it counts in full.
	for (const double frame : {0.003, 0.3})
	{
		MoveClocks(frame);
		StepTweens();
	}
	EXPECT_LT(card.AnchoredPosition().x, 0.1);
	MoveClocks(0.3);
	StepTweens();
	EXPECT_GT(card.AnchoredPosition().x, 0.3);
}

TEST_F(Tweens, FromRunsToThePresentValue)
{
	card.SetScale(0.8f);
	ScaleTo(card, 0, 1).SetEase(Ease::linear).From();
	// From acts at once, without a frame: the given 0 becomes the start and the present 0.8 the
	// end.
	EXPECT_EQ(card.Scale().x, 0);
	Advance(0.5);
	EXPECT_NEAR(card.Scale().x, 0.4, 0.01);
	Advance(0.5);
	EXPECT_EQ(card.Scale().x, 0.8f);
}

TEST_F(Tweens, RunSeveralTimes)
{
	MoveXTo(card, 10, 1).SetEase(Ease::linear).Loops(2).OnComplete(Log("twice"));
	MoveXTo(shade, 10, 1).SetEase(Ease::linear).Loops(-1, true);
	// After 1.25 rounds the first tween has begun again and is at 2.5, while the second is on its
	// way back and is at 7.5. A way there and back takes 2 seconds, so 7202.25 seconds later in
	// the end means 0.25 into it, again 2.5.
	Advance(1.25);
	EXPECT_NEAR(card.AnchoredPosition().x, 2.5, 0.01);
	EXPECT_NEAR(shade.AnchoredPosition().x, 7.5, 0.01);
	Advance(1);
	EXPECT_EQ(card.AnchoredPosition().x, 10);
	EXPECT_EQ(log, "twice ");
	Advance(7200);
	EXPECT_NEAR(shade.AnchoredPosition().x, 2.5, 0.1);
}

TEST_F(Tweens, EndInTheOrderOfTheirStart)
{
	FadeTo(card, 0, 0.3).OnComplete([this] {
		Log("content")();
		card.SetActive(false);
	});
	// Delay and duration add up to 0.3, so both fades end in the same frame and the order of their
	// start decides. A second OnComplete replaces the first.
	FadeTo(shade, 0, 0.2).Delay(0.1).OnComplete(Log("replaced")).OnComplete(Log("backdrop"));
	Advance(0.3);
	EXPECT_EQ(log, "content backdrop ");
}

TEST_F(Tweens, KillIsNotComplete)
{
	const auto start = [this] {
		log.clear();
		card.SetAlpha(1);
		FadeTo(card, 0, 1).SetEase(Ease::linear).Id("fade").OnComplete(Log("complete")).OnKill(Log("kill"));
		Advance(0.5);
	};
	start();
	KillTweens(card);
	Advance(1);
	EXPECT_NEAR(card.Alpha(), 0.5, 0.01);
	EXPECT_EQ(log, "kill ");

	start();
	CompleteTweens("fade");
	EXPECT_EQ(card.Alpha(), 0);
	EXPECT_EQ(log, "complete ");
	// A completed tween is over, so killing it afterwards finds nothing and logs no "kill".
	KillTweens(card);
	EXPECT_EQ(log, "complete ");

	start();
	KillTweens("other");
	KillTweens(shade);
	Advance(0.5);
	EXPECT_EQ(log, "complete ");
}

TEST_F(Tweens, EndSilentlyWithTheirObject)
{
	const Tween fade = FadeTo(card, 0, 1).OnComplete(Log("never")).OnKill(Log("never"));
	const Task<bool> ended = fade.Ended();
	// A move without duration destroys the card in its callback while the fade is still running.
	// The fade then ends without any callback, and whoever awaits it gets false.
	MoveTo(card, {1, 1}, 0).OnComplete([this] { card.Destroy(); });
	Advance(0.1);
	FadeTo(card, 0, 0).OnComplete(Log("never"));
	fade.Complete();
	const Node owner = Make("Node {}");
	Sequence(owner).AppendCall([owner] { owner.Destroy(); }).AppendCall(Log("never"));
	FadeTo(shade, 0, 0).OnStart([this] { shade.Destroy(); }).OnComplete(Log("never"));
	Advance(2);
	EXPECT_EQ(log, "");
	EXPECT_FALSE(ended.Result());
}

TEST_F(Tweens, CanBeAwaited)
{
	// The node and the log are parameters, not captures: the lambda object is gone after this
	// statement, while the coroutine runs on and keeps its parameters. The log is a reference to
	// the fixture's member, which lives long enough.
	Forget([](Node card, std::string& log) -> Task<> {
		log += co_await FadeTo(card, 0, 1).Ended() ? "faded " : "stopped ";
		const Tween back = FadeTo(card, 1, 1);
		CallLater(*card.Add<Component>(), 0.5, [back] { back.Kill(); });
		log += co_await back.Ended() ? "faded " : "stopped ";
	}(card, log));
	Advance(1.1);
	EXPECT_EQ(log, "faded ");
	Advance(1);
	EXPECT_EQ(log, "faded stopped ");

	// Nobody can resume this tween, because its handle is gone.
	Tween paused = FadeTo(card, 0, 1);
	const Task<bool> end = paused.Ended();
	paused.Pause();
	paused = {};
	Advance(0.1);
	EXPECT_TRUE(end.IsDone());
}

TEST_F(Tweens, ChangeTheLookOfImages)
{
	const Image image(Make("Image { color: 'red'; fill: 0; Node {} }"));
	FadeTo(image, 0.5f, 1);
	FillTo(image, 1, 1);
	Advance(1);
	EXPECT_NEAR(image.GetColor().a, 0.5, 0.001);
	// Fading an image changes the alpha of its colour. The alpha of the node stays 1.
	EXPECT_EQ(image.Alpha(), 1);
	EXPECT_EQ(image.Fill(), 1);
	ColorTo(image, {0, 0, 1, 1}, 1);
	Advance(1);
	EXPECT_EQ(image.GetColor(), (Color{0, 0, 1, 1}));
}

TEST_F(Tweens, TurnAsAsked)
{
	card.SetRotation(350);
	// The turn takes the short way, 20 degrees from 350 across 360 to 10. Half way it may read 0
	// or 360, hence the remainder.
	TurnTo(card, 10, 1).SetEase(Ease::linear);
	Advance(0.5);
	EXPECT_NEAR(std::remainder(card.Rotation(), 360), 0, 0.01);
	Advance(0.5);
	EXPECT_EQ(card.Rotation(), 10);
	TurnBy(card, 360, 1).SetEase(Ease::linear);
	Advance(0.5);
	EXPECT_NEAR(card.Rotation(), 190, 0.01);
	KillTweens(card);
	SpinTo(card, 9157.5f, 1);
	Advance(1);
	EXPECT_EQ(card.Rotation(), 9157.5f);
}

TEST_F(Tweens, FlyAlongPathsAndInLeaps)
{
	const Vec2 start = card.WorldPosition();
	const Vec2 corner = start + Vec2{100, 0};
	const Vec2 end = start + Vec2{100, 100};
	PathTo(card, {corner, end}, 1).SetEase(Ease::linear);
	float nearest = 1000;
	for (int i = 0; i < 60; ++i)
	{
		const Vec2 before = card.WorldPosition();
		Advance(1 / 60.);
		const Vec2 now = card.WorldPosition();
		// The path is 200 long, so 60 frames of equal speed cover about 3.3 each, on both legs.
		EXPECT_NEAR(std::hypot(now.x - before.x, now.y - before.y), 3.4, 0.2) << "the speed changes";
		nearest = std::min(nearest, std::hypot(now.x - corner.x, now.y - corner.y));
	}
	EXPECT_LT(nearest, 2);
	EXPECT_EQ(card.WorldPosition(), end);

	JumpTo(card, start, 250, 1).SetEase(Ease::linear);
	Advance(0.5);
	// Half way back the straight line is 50 above the start, and the leap adds its height of 250.
	EXPECT_NEAR(card.WorldPosition().y, start.y + 50 + 250, 0.1);
	Advance(0.5);
	EXPECT_EQ(card.WorldPosition(), start);
}

TEST_F(Tweens, PunchesAndShakesComeBackToTheirPlace)
{
	card.SetScale(2);
	card.SetPosition({5, 7});
	PunchScale(card, {0.5f, 0.5f}, 1, 0);
	PunchRotation(card, -20, 1, 6);
	ShakePosition(card, {10, 0}, 1, {.randomness = 0, .fadesOut = false});
	float largest = 0;
	float left = 0;
	float right = 0;
	for (int i = 0; i < 60; ++i)
	{
		Advance(1 / 60.);
		largest = std::max(largest, card.Scale().x);
		left = std::min(left, card.Position().x - 5);
		right = std::max(right, card.Position().x - 5);
		// The shake has no strength in y, so y mustn't change even in passing.
		EXPECT_EQ(card.Position().y, 7);
	}
	EXPECT_NEAR(largest, 2.5, 0.01);
	EXPECT_NEAR(left, -10, 0.5);
	EXPECT_NEAR(right, 10, 0.5);
	EXPECT_EQ(card.Scale(), (Vec2{2, 2}));
	EXPECT_EQ(card.Rotation(), 0);
	EXPECT_EQ(card.Position(), (Vec2{5, 7}));
}

TEST_F(Tweens, ASequencePutsThemOnOneLine)
{
	// The joined tween begins with the first one and waits 1 second, so it runs from 1 to 2. The
	// wait lasts until 3, where "waited" and the inner sequence follow, and the end is at 4.
	Sequence(SceneRoot())
		.Append(MoveXTo(card, 10, 1).SetEase(Ease::linear).OnStart(Log("a")).OnComplete(Log("/a")))
		.Join(MoveYTo(card, 10, 1).SetEase(Ease::linear).Delay(1).OnStart(Log("b")).OnComplete(Log("/b")))
		.AppendWait(1)
		.AppendCall(Log("waited"))
		.Append(Sequence(card).AppendCall(Log("inner")).Append(FadeTo(card, 0, 1).OnComplete(Log("/inner"))))
		.InsertCall(3.5, Log("3.5"))
		.InsertCall(0, Log("0"))
		.OnComplete(Log("end"));
	EXPECT_EQ(log, "");
	Advance(0.5);
	EXPECT_EQ(log, "a 0 ");
	EXPECT_NEAR(card.AnchoredPosition().x, 5, 0.01);
	Advance(1);
	EXPECT_NEAR(card.AnchoredPosition().y, 5, 0.01);
	// One frame jumps over several steps at once. Their callbacks still have to come in the order
	// of their times.
	engine->Frame(10);
	EXPECT_EQ(log, "a 0 /a b /b waited inner 3.5 /inner end ");
	EXPECT_EQ(card.AnchoredPosition(), (Vec2{10, 10}));
	EXPECT_EQ(card.Alpha(), 0);

	log.clear();
	Sequence(SceneRoot()).OnComplete(Log("empty"));
	Advance(0.1);
	EXPECT_EQ(log, "empty ");
}

TEST_F(Tweens, ASequenceHasOneEaseOverTheWhole)
{
	Tween sequence = Sequence(SceneRoot())
						 .Append(MoveXTo(card, 8, 1).SetEase(Ease::linear))
						 .Append(MoveXTo(card, 16, 1).SetEase(Ease::linear))
						 .InsertCall(0.5, Log("call"));
	sequence.SetEase(Ease::in_quad).Delay(1);
	// After the delay, 0.9 of 2 seconds have passed: 0.45^2 * 2 = 0.405, before the call at 0.5.
	// With 1 second it is 0.5^2 * 2 = 0.5, which makes the call and puts x at 4.
	Advance(1.9);
	EXPECT_EQ(log, "");
	Advance(0.1);
	EXPECT_NEAR(card.AnchoredPosition().x, 4, 0.01);
	EXPECT_EQ(log, "call ");
}

TEST_F(Tweens, ASequenceCanBeKept)
{
	card.SetAlpha(0);
	const Sequence pulse =
		Sequence(card).Append(FadeTo(card, 1, 1)).Append(FadeTo(card, 0.5, 1)).AppendCall(Log("call"));
	pulse.Pause();
	Advance(5);
	EXPECT_EQ(card.Alpha(), 0);
	for (int i = 0; i < 2; ++i)
	{
		pulse.Restart();
		// The alpha of 0 from before the first round is restored at once, although the round
		// before ended at 0.5.
		EXPECT_EQ(card.Alpha(), 0);
		Advance(1);
		EXPECT_EQ(card.Alpha(), 1);
		EXPECT_TRUE(pulse.IsPlaying());
		Advance(1);
		EXPECT_EQ(card.Alpha(), 0.5);
		EXPECT_FALSE(pulse.IsPlaying());
	}
	EXPECT_EQ(log, "call call ");
	pulse.Rewind();
	EXPECT_EQ(card.Alpha(), 0);
	// Complete leaves out the calls on the way unless it is given true.
	pulse.Complete();
	EXPECT_EQ(card.Alpha(), 0.5);
	EXPECT_EQ(log, "call call ");
	pulse.Restart();
	pulse.Complete(true);
	EXPECT_EQ(log, "call call call ");
}

TEST_F(Tweens, ASequenceRunsSeveralTimes)
{
	Sequence(card).Append(MoveXTo(card, 10, 1).SetEase(Ease::linear)).AppendCall(Log("call")).Loops(3);
	Advance(1.5);
	EXPECT_NEAR(card.AnchoredPosition().x, 5, 0.01);
	Advance(1.5);
	EXPECT_EQ(card.AnchoredPosition().x, 10);
	EXPECT_EQ(log, "call call call ");

	log.clear();
	Sequence(card).AppendWait(1).AppendCall(Log("call")).Loops(3);
	// Three rounds fit into this single frame, and the call has to be made once for each.
	engine->Frame(10);
	EXPECT_EQ(log, "call call call ");
}

TEST_F(Tweens, AFailingOneEndsAlone)
{
	TweenTo(card, [] { return 0.f; }, [](float) { throw std::runtime_error("no text to count in"); }, 1, 1);
	FadeTo(card, 0, 1).OnComplete(Log("faded"));
	Advance(1);
	// The exception is reported as a problem and ends just its own tween. Taking it here also
	// shows that it was reported once.
	EXPECT_THAT(TakeProblems(), testing::ElementsAre(testing::HasSubstr("no text to count in")));
	EXPECT_EQ(log, "faded ");
}
