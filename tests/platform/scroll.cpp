/*
 * Checks how a scroll view follows a finger, glides, springs back at its ends and shares drags
 * with views around it. Touches are played step by step with a frame after each move, so the view
 * can work out a speed. Drag leaves the finger down, for checks during the drag, while Swipe also
 * lifts it. Positions are those of the content: y grows from 0 at the top to the content's height
 * less the view's.
 */
#include "platform/scene/scroll.h"

#include "engine_test.h"
#include "platform/scene/ui.h"

namespace
{
struct Scroll_Test : Engine_Test
{
	// Drags in ten steps of one frame each.
	void Drag(Vec2 from, Vec2 way)
	{
		engine->Press(from);
		for (int i = 1; i <= 10; ++i)
		{
			engine->Move(from + way * (float(i) / 10));
			engine->Frame(1. / 60);
		}
	}
	void Swipe(Vec2 from, Vec2 way)
	{
		Drag(from, way);
		engine->Release(from + way);
	}

	const Vec2 middle{540, 960};
};

// Content of 2000 in a view of 500 can scroll by 1500, the limit that the tests below expect.
constexpr const char* list = R"(Scroll_View { sizeDelta: "400x500"
	Column { sizeDelta: "400x0"
		Image { sizeDelta: "400x1000" }
		Plain_Button { objectName: "button"; sizeDelta: "400x1000" }
	}
})";
}

TEST_F(Scroll_Test, ContentFollowsTheFingerAndGlidesOn)
{
	const Node view = Make(list);
	const auto scroll = view.Get<Scroll_View>();
	int changes = 0;
	scroll->OnChange([&](Vec2) { ++changes; });
	Advance(0.1);
	// The normalized position counts from the bottom, so 1 is the top. Laying out the list is not
	// reported as a change.
	EXPECT_EQ(scroll->NormalizedPosition(), (Vec2{0, 1}));
	EXPECT_EQ(changes, 0);

	Drag(middle, {30, 200});
	// The view scrolls only vertically, so the 30 to the side are lost.
	EXPECT_EQ(scroll->content.AnchoredPosition(), (Vec2{0, 200}));
	EXPECT_TRUE(scroll->IsDragging());
	// 200 in ten frames of a sixtieth is about 1200 a second; the limit leaves room for smoothing.
	EXPECT_GT(scroll->velocity.y, 500);
	engine->Release(middle + Vec2{30, 200});
	Advance(0.1);
	const float soon = scroll->content.AnchoredPosition().y;
	EXPECT_GT(soon, 250);
	Advance(10);
	const float rest = scroll->content.AnchoredPosition().y;
	EXPECT_GT(rest, soon);
	// The glide must run out by itself and not be stopped by the end at 1500.
	EXPECT_LT(rest, 1500);
	EXPECT_EQ(scroll->velocity, Vec2());

	// The next touch stops a gliding content, and a tap is not a drag.
	scroll->velocity = {0, 1000};
	// The touch ends a glide of 1000 a second before a frame can move the content.
	engine->Tap(middle);
	Advance(0.1);
	EXPECT_EQ(scroll->content.AnchoredPosition().y, rest);
	EXPECT_GT(changes, 10);
}

TEST_F(Scroll_Test, ContentSpringsBackFromItsEnds)
{
	const Node view = Make(list);
	const auto scroll = view.Get<Scroll_View>();
	Drag(middle, {0, -200});
	const float pulled = scroll->content.AnchoredPosition().y;
	// Beyond its end the content resists: 200 of the finger move it by only 50 to 150.
	EXPECT_LT(pulled, -50);
	EXPECT_GT(pulled, -150);
	engine->Release(middle - Vec2{0, 200});
	Advance(2);
	EXPECT_NEAR(scroll->content.AnchoredPosition().y, 0, 0.01);

	// Without elasticity the content can't leave its range, whether pulled or thrown: even this
	// great speed stops exactly at 1500.
	scroll->elastic = false;
	Drag(middle, {0, -200});
	EXPECT_NEAR(scroll->content.AnchoredPosition().y, 0, 0.01);
	engine->Release(middle);
	scroll->velocity = {0, 100000};
	Advance(1);
	EXPECT_EQ(scroll->content.AnchoredPosition().y, 1500);
	EXPECT_EQ(scroll->NormalizedPosition().y, 0);
}

TEST_F(Scroll_Test, CodeMovesTheContent)
{
	const auto scroll = Make(list).Get<Scroll_View>();
	Advance(0.1);
	std::vector<Vec2> positions;
	scroll->OnChange([&](Vec2 position) { positions.push_back(position); });
	scroll->velocity = {0, 1000};
	scroll->SetNormalizedPosition({0, 0.5f});
	// Half of the range of 1500.
	EXPECT_EQ(scroll->content.AnchoredPosition().y, 750);
	scroll->content.SetAnchoredPosition({0, 1500});
	Advance(0.5);
	EXPECT_EQ(scroll->content.AnchoredPosition().y, 1500);
	// Two moves by code before a frame are reported once, with the last position: 1500 is the
	// bottom, so 0.
	EXPECT_EQ(positions, (std::vector{Vec2{0, 0}}));
}

TEST_F(Scroll_Test, DragGoesToTheViewThatCanFollowIt)
{
	const Node outer = Make(R"(Scroll_View { sizeDelta: "400x500"
		Node { sizeDelta: "400x2000"
			Scroll_View { objectName: "inner"; place: "top"; sizeDelta: "400x400"; horizontal: true; vertical: false
				Row { Plain_Button { sizeDelta: "2000x400"; property int taps: 0; onClicked: taps++ } }
			}
		}
	})");
	const auto list = outer.Get<Scroll_View>();
	const auto row = outer.Child(0).Find("inner").Get<Scroll_View>();
	Advance(0.1);
	// The drag is mostly horizontal, so the inner row takes all of it and the outer list doesn't
	// move by the 20.
	Swipe(middle, {-100, 20});
	EXPECT_EQ(row->content.AnchoredPosition().x, -100);
	EXPECT_EQ(list->content.AnchoredPosition().y, 0);
	// Stops the row's glide, so that its position can be compared after the next swipe.
	row->velocity = {};
	Swipe(middle, {20, 100});
	EXPECT_EQ(row->content.AnchoredPosition().x, -100);
	EXPECT_EQ(list->content.AnchoredPosition().y, 100);
	int taps = 0;
	const Button button(row->content.Child(0));
	button.OnTap([&] { ++taps; });
	// The list still glides from the swipe, so this tap is used up in stopping it; only the next
	// one reaches the button.
	engine->Tap(middle);
	EXPECT_EQ(taps, 0) << "it only stops the list";
	engine->Tap(middle);
	EXPECT_EQ(taps, 1);
	Swipe(middle, {5, 60});
	EXPECT_EQ(taps, 1);

	// A vertical drag reaches the outer list through any number of horizontal ones.
	const Node innermost = Instantiate(
		ParseTemplate("import Game\nScroll_View { sizeDelta: '900x400'; horizontal: true; vertical: false; Node {} }"),
		row->content);
	innermost.SetWorldPosition(middle);
	const float before = list->content.AnchoredPosition().y;
	Swipe(middle, {5, 100});
	EXPECT_EQ(list->content.AnchoredPosition().y, before + 100);

	list->velocity = {};
	Touch wheel;
	wheel.canvasMovement = {0, 50};
	// The innermost view can't scroll vertically, so the wheel is passed on like a drag: 100 from
	// the swipe and 50 from the wheel.
	innermost.Get<Scroll_View>()->Wheeled(wheel);
	EXPECT_EQ(list->content.AnchoredPosition().y, before + 150);
}
