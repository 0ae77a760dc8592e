/*
 * Checks the ways a window can come and go: fading, sliding, growing and shrinking, each with or
 * without a callback at the end. The fixture builds a hidden window with a black shade behind a
 * group; animations change the group's position, scale and alpha and the shade's alpha, and hide
 * the whole view at the end of a way out. Callbacks append their names to completed, so its order
 * shows what finished and what was cut short. Time passes through Advance, so a check without it
 * sees the state straight after the call.
 */
#include "ui/window/window_animation.h"

#include "engine_test.h"
#include "platform/app/clock.h"
#include "platform/scene/tween.h"

using testing::ElementsAre;

namespace
{
struct Window_Animation : Engine_Test
{
	Node view = Make(R"(Node {
		active: false
		place: "fill"
		classes: ["Window_Common_Closable"]
		property Node canvasGroup: group
		property Node shading: shade
		Image { id: shade; objectName: "shade"; place: "fill"; color: "black" }
		Node { id: group; objectName: "group"; place: "fill" }
	})");
	Ref<Window_Common_Closable> window = view.Get<Window_Common_Closable>();
	Node group = view.Find("group");
	Image shade = view.Find("shade").Get<Image>();
	std::vector<std::string> completed;

	std::function<void()> Complete(std::string name)
	{
		// The name is copied into the callback, which may run long after Complete has returned.
		// The fixture is captured by pointer and has to outlive it.
		return [this, name] { completed.push_back(name); };
	}
};
}

TEST_F(Window_Animation, AWindowFadesInAndOut)
{
	// With the game's time stopped the fades must still run, so that a window can open over a
	// paused game.
	SetTimeScale(0);
	window->FadeIn(Complete("in"));
	EXPECT_TRUE(view.IsActive());
	EXPECT_FALSE(window->ShowingNow());
	Advance(0.25);
	EXPECT_TRUE(window->ShowingNow());
	// The shade stops at 0.7 and not at 1, so what lies behind the window stays faintly visible.
	EXPECT_NEAR(shade.GetColor().a, 0.7, 0.01);
	Advance(0.1);
	EXPECT_THAT(completed, ElementsAre("in"));

	window->FadeOut(false, Complete("out"));
	Advance(0.25);
	EXPECT_TRUE(view.IsActive());
	Advance(0.1);
	EXPECT_FALSE(view.IsActive());
	EXPECT_FALSE(shade.IsActive());
	EXPECT_THAT(completed, ElementsAre("in", "out"));
	// Put back so that the stopped clock does not reach beyond this test.
	SetTimeScale(1);
}

TEST_F(Window_Animation, TheLastWordCounts)
{
	window->FadeIn(Complete("first in"));
	Advance(0.1);
	window->FadeOut(false, Complete("first out"));
	Advance(0.1);
	// Each call comes 0.1 s into the one before and replaces it. The replaced fades drop their
	// callbacks, so "second in" is the one name heard.
	window->FadeIn(Complete("second in"));
	Advance(1);
	EXPECT_TRUE(window->ShowingNow());
	EXPECT_THAT(completed, ElementsAre("second in"));

	// With true the window is hidden within the call itself, and the callback needs no time to
	// pass.
	window->FadeOut(true, Complete("second out"));
	EXPECT_FALSE(view.IsActive());
	window->FadeIn();
	window->FadeOut(false, Complete("third out"));
	// Ends the running fade by its id without any time passing; its callback still runs and the
	// view is hidden.
	CompleteTweens(Window_Common_Closable::FadeOutId);
	EXPECT_FALSE(view.IsActive());
	EXPECT_THAT(completed, ElementsAre("second in", "second out", "third out"));
}

TEST_F(Window_Animation, TheDarkStaysWhenOneWindowFollowsAnotherAtOnce)
{
	window->FadeIn();
	// The callback shows the window again before a frame is drawn. The shade must start at its
	// full 0.7, or the screen would flash bright between the two windows.
	window->FadeOut(true, [this] { window->FadeIn(); });
	EXPECT_NEAR(shade.GetColor().a, 0.7, 0.01);
	window->SlideOut({}, {1, 0}, false);
	window->SlideIn();
	EXPECT_NEAR(shade.GetColor().a, 0.7, 0.01);
	Advance(1);
	window->SlideIn();
	// Nothing was closed just before this call, so the shade begins from 0 as for a fresh window.
	EXPECT_EQ(shade.GetColor().a, 0);
}

TEST_F(Window_Animation, ATapOnALeavingWindowEndsThere)
{
	// One button is below the window, the other in it.
	const auto addButton = [this](const char* name, const Node& parent) {
		const Node button = Make("Plain_Button { place: \"fill\" }");
		button.SetParent(parent);
		Button(button).OnTap(Complete(name));
		return button;
	};
	addButton("below", SceneRoot()).MoveToBack();
	addButton("window", group);
	// Gives the names of the buttons a tap reached and empties the list, so that one tap does not
	// show up in the result of the next. Frame(0) runs a frame without letting time pass.
	const auto tap = [this] {
		engine->Frame(0);
		engine->Tap({540, 960});
		return std::exchange(completed, {});
	};
	const std::function<void()> waysIn[] = {[this] { window->SlideInWithoutAnimation(); },
		[this] { window->SlideIn(); }, [this] { window->FadeIn(); }, [this] { window->OnSlideIn(); }};
	const std::function<void()> waysOut[] = {[this] { window->SlideOut(); }, [this] { window->FadeOut(); },
		[this] { window->OnSlideOut(); }, [this] { window->OnLanguageSlideOut(); }};
	// Ways in and out are paired by index, so both arrays need an entry for each of the four
	// rounds.
	for (std::size_t way = 0; way < 4; ++way)
	{
		waysIn[way]();
		Advance(1);
		EXPECT_THAT(tap(), ElementsAre("window"));
		Advance(1);
		waysOut[way]();
		Advance(0.2);
		// A window on its way out takes the tap but does not act on it: neither its own button nor
		// the one below may answer until it has gone.
		EXPECT_THAT(tap(), testing::IsEmpty()) << way;
		Advance(1);
		EXPECT_THAT(tap(), ElementsAre("below"));
	}
}

TEST_F(Window_Animation, AWindowComesFromTheSideAndLeavesAsFarAsItIsTold)
{
	window->OnSlideOutCustom(Complete("leaves"));
	window->SlideIn(Complete("in"));
	// Sliding in starts one full width to the right of the resting place.
	EXPECT_EQ(group.AnchoredPosition(), (Vec2{group.Size().x, 0}));
	Advance(0.5);
	EXPECT_EQ(group.AnchoredPosition(), Vec2());
	window->SlideOut(Complete("out"), {0, -1}, false);
	// The direction is multiplied by the group's size: {0, -1} puts it one full height away. With
	// false it is there at once.
	EXPECT_EQ(group.AnchoredPosition(), (Vec2{0, -group.Size().y}));
	EXPECT_FALSE(view.IsActive());
	EXPECT_THAT(completed, ElementsAre("in", "leaves", "out"));

	window->SlideInWithoutAnimation();
	window->OnLanguageSlideOut(Complete("shrunk"));
	Advance(0.5);
	EXPECT_EQ(group.Scale(), Vec2());
	window->OnSlideIn(Complete("grown"));
	Advance(0.5);
	EXPECT_EQ(group.Scale(), (Vec2{1, 1}));
	// There is no second "leaves": the listener is not heard on the language way out.
	EXPECT_THAT(completed, ElementsAre("in", "leaves", "out", "shrunk", "grown"));
}

TEST_F(Window_Animation, AWindowIsSeenHoweverItLeftBefore)
{
	const std::function<void()> ways[] = {[this] { window->SlideOut({}, {1, 0}); },
		[this] { window->SlideOut({}, {0, -1}, false); }, [this] { window->OnSlideOut(); },
		[this] { window->FadeOut(); }};
	const std::function<void()> returns[] = {[this] { window->SlideIn(); },
		[this] { window->SlideInWithoutAnimation(); }, [this] { window->OnSlideIn(); }, [this] { window->FadeIn(); },
		[this] { window->FadeInWithoutAnimation({}); }};
	// A resting place other than zero shows whether the ways in return to where the group belongs
	// or merely to the origin.
	group.SetAnchoredPosition({0, -48});
	for (std::size_t way = 0; way < std::size(ways); ++way)
		for (std::size_t back = 0; back < std::size(returns); ++back)
		{
			// The return comes first, so it undoes the way out of the round before. At back 0 that
			// is the last exit of the previous way, and in the very first round there was none.
			returns[back]();
			Advance(0.5);
			EXPECT_EQ(group.AnchoredPosition(), (Vec2{0, -48})) << way << " " << back;
			EXPECT_EQ(group.Scale(), (Vec2{1, 1})) << way << " " << back;
			EXPECT_EQ(group.Alpha(), 1) << way << " " << back;
			ways[way]();
			Advance(0.5);
			EXPECT_FALSE(view.IsActive());
		}
}

TEST_F(Window_Animation, AWindowWhoseListenerFailsCanStillBeClosed)
{
	window->OnSlideOutCustom([] { throw std::runtime_error("not saved"); });
	window->SlideInWithoutAnimation();
	EXPECT_THROW(window->SlideOut(), std::runtime_error);
	// The exception leaves the call, but the group must go on taking touches, or the player would
	// be stuck before a window that cannot be closed. The second attempt shows that the first left
	// it usable.
	EXPECT_TRUE(group.BlocksTouches());
	EXPECT_THROW(window->OnSlideOut(), std::runtime_error);
	EXPECT_TRUE(group.BlocksTouches());
}

TEST_F(Window_Animation, AListenerMayMoveTheWindowThatLeaves)
{
	window->OnSlideOutCustom([this] { FadeTo(group, 0.5f, 0.1).Unscaled(); });
	window->SlideInWithoutAnimation();
	window->OnSlideOut();
	Advance(0.2);
	// The listener's own fade ran to its end at 0.5, so the way out neither stopped it nor set the
	// alpha back.
	EXPECT_EQ(group.Alpha(), 0.5f);
}
