/*
 * Drives a carousel of panels with swipes, taps on its dots and direct calls, and reads where its
 * content comes to rest. The fixture makes the carousel 600 wide; with the gap of 50 between
 * panels, panel n rests at 650 * n. Most checks wait a second so that the movement can end.
 */
#include "ui/widgets/carousel.h"

#include "engine_test.h"

namespace
{
struct Carousel_Test : Engine_Test
{
	const Node view = Make(R"(Carousel { sizeDelta: "600x456" })");
	const Ref<Carousel> carousel = view.Get<Carousel>();
	const Node panels = view.Find("panels").Child(0);
	const Node dots = view.Find("dots/row");

	std::vector<Node> AddPanels(int count)
	{
		std::vector<Node> added;
		for (int i = 0; i < count; ++i)
		{
			// Added in rising order, so the index in the returned list is also the panel's place.
			added.push_back(Make(R"(Plain_Button { active: false })"));
			carousel->Add(added.back(), i);
		}
		Advance(1);
		return added;
	}
	// Swipes this far in a tenth of a second. The finger may rest before it leaves the screen.
	void Swipe(float way, double rest = 0)
	{
		const Vec2 start = view.ToWorld({0, 0});
		engine->Press(start);
		for (int i = 1; i <= 6; ++i)
		{
			engine->Move(start + Vec2{way * float(i) / 6, 0});
			engine->Frame(1 / 60.);
		}
		// A rest lets the speed die away, so that the distance alone decides. Without it the
		// finger leaves at full speed, which makes a fling.
		Advance(rest);
		engine->Release(start + Vec2{way, 0});
	}
	// The content moves to the left, so its negated position grows with the panel number.
	float Left() const { return -panels.AnchoredPosition().x; }
};
}

TEST_F(Carousel_Test, TheFingerMovesOnByOnePanel)
{
	AddPanels(4);
	EXPECT_EQ(panels.Size().x, 4 * 600 + 3 * 50);
	EXPECT_EQ(carousel->targetPanelId(), 0);

	// Each swipe starts where the one before ended, so the order of the rows matters. With a rest,
	// 200 of 650 is less than half and falls back to panel 1, while 400 is more and goes on to 2.
	const struct
	{
		float way;
		double rest;
		int target;
		const char* why;
	} swipes[] = {
		{-200, 0, 1, "a fling"},
		{-200, 1, 1, "less than half of the way"},
		{-400, 1, 2, "more than half of it"},
		{-1800, 0, 3, "one panel at a time"},
		{-200, 0, 3, "there is no further one"},
		{500, 0, 2, "and back"},
	};
	for (const auto& [way, rest, target, why] : swipes)
	{
		Swipe(way, rest);
		Advance(1);
		EXPECT_EQ(carousel->targetPanelId(), target) << why;
		EXPECT_NEAR(Left(), 650 * target, 1) << why;
	}
}

TEST_F(Carousel_Test, DotsLeadToTheirPanel)
{
	const auto added = AddPanels(4);
	int touches = 0;
	carousel->onUserInteractionStarted = [&] { ++touches; };
	const auto tap = [&](const Node& node) {
		engine->Tap(node.ToWorld({0, 0}));
		engine->Frame(1 / 60.);
	};
	tap(dots.Child(3));
	// Further taps while the carousel moves.
	Advance(0.05);
	// Taps during the movement count as well: the last dot wins, and all three are reported as
	// touches.
	tap(dots.Child(1));
	tap(dots.Child(1));
	Advance(1);
	EXPECT_NEAR(Left(), 650, 1);
	EXPECT_EQ(touches, 3);
	int taps = 0;
	Button(added[1]).OnTap([&] { ++taps; });
	// The tap reaches the button on the panel and is also reported as a touch of the carousel.
	tap(view);
	EXPECT_EQ(taps, 1);
	EXPECT_EQ(touches, 4);
	// This point lies outside the carousel, so the count stays.
	engine->Tap({10, 10});
	engine->Frame(1 / 60.);
	EXPECT_EQ(touches, 4);

	// With true the jump is immediate; no time passes before the check of 2 * 650.
	carousel->MoveToPanel(2, true);
	EXPECT_EQ(Left(), 1300);
}

TEST_F(Carousel_Test, DotsLieInTheOrderOfTheirPanels)
{
	SetReadsFromRight(true);
	const auto added = AddPanels(3);
	// Reading from the right must not mirror the panels or the dots.
	EXPECT_LT(added[0].WorldPosition().x, added[2].WorldPosition().x);
	EXPECT_LT(dots.Child(0).WorldPosition().x, dots.Child(2).WorldPosition().x);
}

TEST_F(Carousel_Test, PanelsComeAndGo)
{
	auto added = AddPanels(1);
	EXPECT_FALSE(dots.IsActiveInTree());
	// A lone panel has no neighbour, so even a wide swipe springs back to 0.
	Swipe(-300);
	Advance(1);
	EXPECT_EQ(Left(), 0);

	const Node front = Make("Node {}");
	// 7 lies beyond the end of a list of one. The panel then goes to the front and pushes the
	// other one to 650.
	carousel->Add(front, 7);
	EXPECT_EQ(front.AnchoredPosition().x, 0);
	EXPECT_EQ(added[0].AnchoredPosition().x, 650);
	EXPECT_TRUE(dots.IsActiveInTree());
	carousel->MoveToPanel(1, false);
	Advance(1);

	// The target itself is removed, so the target falls back to the panel that is left.
	carousel->Remove(added[0]);
	EXPECT_FALSE(added[0].IsActive());
	EXPECT_EQ(carousel->targetPanelId(), 0);
	Advance(1);
	EXPECT_EQ(Left(), 0);
	carousel->Remove(added[0]);
	EXPECT_THAT(
		TakeProblems(), testing::ElementsAre("[Orvane] You're trying to remove a panel that hasn't been added"));
	carousel->Remove(front);
	EXPECT_TRUE(carousel->IsEmpty());
	// The empty carousel has to get through a second of frames too.
	Advance(1);
}

TEST_F(Carousel_Test, PanelsFollowTheSizeOfTheCarousel)
{
	auto added = AddPanels(2);
	// A panel that otherwise has the size of its content.
	added.push_back(Make(R"(Column { Text { text: "Few words" } })"));
	carousel->Add(added.back(), 2);
	carousel->MoveToPanel(1, true);
	view.SetSizeDelta({800, 456});
	// Panels take on the new width, even the Column that would fit its text. Panel 1 then rests at
	// 800 + 50 = 850.
	Advance(1);
	for (const Node& panel : added)
		EXPECT_EQ(panel.Size(), (Vec2{800, 400}));
	EXPECT_NEAR(Left(), 850, 1);
}

TEST_F(Carousel_Test, LockedPanelsGoWhereTheyAreSent)
{
	AddPanels(3);
	// As on the wheel of fortune, when a spin that was paid for arrives while the player swipes.
	const Vec2 start = view.ToWorld({0, 0});
	engine->Press(start);
	engine->Move(start - Vec2{200, 0});
	engine->Frame(1 / 60.);
	// The call comes in the middle of a drag. Neither the finger nor its release may pull the
	// content away from panel 2.
	carousel->MoveToPanel(2, true);
	view.Find("panels").Get<Scroll_View>()->horizontal = false;
	engine->Frame(1 / 60.);
	engine->Release(start - Vec2{200, 0});
	Advance(1);
	EXPECT_NEAR(Left(), 1300, 1);

	view.SetSizeDelta({700, 456});
	// The wider carousel keeps its target: 2 * (700 + 50) = 1500.
	Advance(1);
	EXPECT_NEAR(Left(), 1500, 1);
}
