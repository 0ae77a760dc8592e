/*
 * Checks free functions that place, scale, tap and scroll nodes, each on a small scene built for
 * that one test. The expected numbers follow from the sizes in the templates, so a changed size
 * needs its results worked out again. Where a function replaces something, such as a running tween
 * or a listener, it is called twice and just the later call may show.
 */
#include "ui/effects/interface_helpers.h"

#include "engine_test.h"
#include "platform/scene/touch.h"

using Interface_Helpers = Engine_Test;

TEST_F(Interface_Helpers, RectanglesFollowTheirEdgesAndTheirParent)
{
	const Node frame = Make("Node { sizeDelta: Qt.size(300, 200) }");
	const Node card = NewNode("card", frame);
	card.SetAnchorMin({0, 0});
	card.SetAnchorMax({1, 1});
	SetRectLeft(card, 10);
	SetRectRight(card, 20);
	SetRectTop(card, 30);
	SetRectBottom(card, 40);
	// The card is stretched over its parent, so its size is what the edges leave: 300 - 10 - 20 =
	// 270 and 200 - 30 - 40 = 130.
	EXPECT_EQ(card.Size(), (Vec2{270, 130}));
	EXPECT_EQ(card.OffsetMin(), (Vec2{10, 40}));

	const Node cover = Make("Node { sizeDelta: Qt.size(100, 50) }");
	cover.SetScale({2, 1});
	cover.SetRotation(30);
	FitByWidthInto(cover, frame);
	EXPECT_EQ(cover.Parent(), frame);
	// The cover is 100 * 2 = 200 wide and has to fill 300. Both scales grow by 300 / 200 = 1.5,
	// which keeps their proportion: 2 becomes 3 and 1 becomes 1.5.
	EXPECT_EQ(cover.Scale(), (Vec2{3, 1.5f}));
	EXPECT_EQ(cover.Position(), Vec2());
	EXPECT_EQ(cover.Rotation(), 0);

	const Node empty = Make("Node {}");
	FitByWidthInto(empty, frame);
	EXPECT_EQ(empty.Scale(), (Vec2{1, 1})) << "a picture that is not there yet";
}

TEST_F(Interface_Helpers, RectanglesKeepFreeOfTheEdgesOfTheScreen)
{
	const Node rect = Make("Node {}");
	using Case = std::array<float, 4>;
	// The edge that gives way moves the middle by half the offset. With 10 taken from the top, the
	// height falls from 200 to 190 and y from 20 to 15.
	for (const auto [top, bottom, height, y] : {Case{10, 0, 190, 15}, {0, 10, 190, 25}, {10, 10, 180, 20}})
	{
		SetPositionAndSizeToRect(rect, {{5, 20}, {100, 200}});
		InsertSizeOffsets(rect, top, bottom);
		EXPECT_EQ(rect.SizeDelta(), (Vec2{100, height}));
		EXPECT_EQ(rect.AnchoredPosition(), (Vec2{5, y}));
	}
}

TEST_F(Interface_Helpers, ATapPassesThroughWhatCoversTheButton)
{
	int taps = 0;
	Button(Make("Plain_Button { sizeDelta: '100x100'; Image { place: 'fill' } }")).OnTap([&] { ++taps; });
	const Node cover = Make("Image { place: 'fill' }");
	const Vec2 middle = cover.ToWorld({});
	PassPointerEvent(cover, middle);
	EXPECT_EQ(taps, 1);
	// This corner of the screen lies outside the button, so the count stays as it was.
	PassPointerEvent(cover, {0, 0});
	EXPECT_EQ(taps, 1);
}

TEST_F(Interface_Helpers, ObjectsGrowAndShrink)
{
	const Node badge = Make("Node {}");
	ScaleOnOff(badge, false);
	Advance(0.1);
	ScaleOnOff(badge, true, 0.2, 1.5f);
	Advance(1);
	EXPECT_EQ(badge.Scale(), (Vec2{1.5f, 1.5f})) << "the first tween gave way";
}

TEST_F(Interface_Helpers, AButtonHasOneListener)
{
	const Button button(Make("Button { objectName: 'buy' }"));
	std::string heard;
	SetOnClickListener(button, [&] { heard += "old "; });
	SetOnClickListener(button, [&] { heard += "new "; });
	TapOn(button);
	EXPECT_EQ(heard, "new ");
}

TEST_F(Interface_Helpers, ASnapPutsTheItemInTheMiddle)
{
	const Node view = Make(R"(Scroll_View {
		sizeDelta: "100x300"
		Column {
			place: "top"
			Repeater { model: 10; Node { sizeDelta: "100x100" } }
		}
	})");
	const auto scroll = view.Get<Scroll_View>();
	// The list is 1000 high in a view of 300, so it scrolls by 700. The middle of item 3 lies 350
	// below the top, which takes a scroll of 350 - 150 = 200 and a position of 1 - 200 / 700 = 5 /
	// 7. Items 0 and 9 cannot reach the middle and stop at the ends.
	for (const auto& [item, position] : {std::pair(0, 1.f), {3, 5 / 7.f}, {9, 0.f}})
	{
		SnapVerticallyOnItem(*scroll, view.Child(0).Child(item));
		EXPECT_NEAR(scroll->NormalizedPosition().y, position, 0.001) << item;
	}
}
