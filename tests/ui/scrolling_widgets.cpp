/*
 * Checks widgets that move, fade or tune scrolling: an endless strip, a veil at the foot of a
 * list, and the drag threshold. Each is set up by properties in its template. A frame of no length
 * after Make lets a component start before any time has passed, so the counting of steps begins at
 * zero.
 */
#include "ui/widgets/scrolling_widgets.h"

#include "engine_test.h"
#include "platform/app/device.h"

#include <cmath>

TEST_F(Engine_Test, AStripPassesByWithoutEnd)
{
	// Both directions are tried, because the strip has to be filled up at opposite ends.
	for (const int step : {-2, 2})
	{
		const Node window = Make(R"(Node {
			classes: ["AutoScroll"]
			sizeDelta: "250x100"
			property real step: )" +
								 std::to_string(step) + R"(
			Row {
				objectName: "strip"
				place: "left"
				spacing: 10
				Node { objectName: "first"; sizeDelta: "90x90" }
				Node { sizeDelta: "90x90" }
				Node { sizeDelta: "90x90" }
				Node { sizeDelta: "90x90" }
			}
		})");
		engine->Frame(0);
		const Node strip = window.Child(0);
		const Node first = strip.Find("first");
		// 500 steps of 2 make 1000, two and a half rounds, so the strip has to wrap more than
		// once.
		for (int frame = 1; frame <= 500; ++frame)
		{
			engine->Frame(1 / 60.);
			const auto [left, top, right, bottom] = strip.WorldCorners();
			EXPECT_LE(left.x, window.WorldCorners()[0].x);
			EXPECT_GE(right.x, window.WorldCorners()[2].x);
			// The strip never jumps where the player would see it.
			const float place = first.WorldCorners()[0].x - window.WorldCorners()[0].x;
			// Four nodes of 90 with a gap of 10 behind each repeat after 400. The remainder is
			// taken to the nearest whole round, so a place just short of 400 counts as close to 0,
			// and a jump by full rounds is allowed.
			ASSERT_NEAR(std::remainder(place - float(step * frame), 400), 0, 0.1) << frame;
		}
		window.Destroy();
	}
}

TEST_F(Engine_Test, AStripWaitsForItsPictures)
{
	const Node window = Make(R"(Node {
		classes: ["AutoScroll"]
		sizeDelta: "0x100"
		property real step: 2
		Row { objectName: "strip"; place: "left"; Image { sizeDelta: "0x0" } Image { sizeDelta: "0x0" } }
	})");
	Advance(0.1);
	// Pictures without a width give no length to repeat, so the strip stays where it is.
	EXPECT_EQ(window.Child(0).AnchoredPosition().x, 0);
}

TEST_F(Engine_Test, AVeilCoversTheFootOfALongList)
{
	const Node view = Make(R"(Scroll_View {
		id: view
		classes: ["Fade_Scroll_Bottom"]
		property Node fade: veil
		sizeDelta: "400x500"
		Node { sizeDelta: "400x1500" }
		Node { id: veil; objectName: "veil" }
	})");
	const auto scroll = view.Get<Scroll_View>();
	const auto veilAt = [&](float position) {
		scroll->SetNormalizedPosition({0, position});
		engine->Frame(1 / 60.);
		return view.Find("veil").Alpha();
	};
	EXPECT_EQ(veilAt(1), 1);
	EXPECT_EQ(veilAt(0.25f), 1);
	// The veil fades over the last quarter of the way: 0.125 / 0.25 = 0.5. Above that it is fully
	// visible.
	EXPECT_FLOAT_EQ(veilAt(0.125f), 0.5f);
	EXPECT_EQ(veilAt(0), 0);
	EXPECT_TRUE(scroll->elastic);
	// At 300 the content fits into the view of 500, so there is nothing to hide and nothing to
	// pull.
	scroll->content.SetHeight(300);
	EXPECT_EQ(veilAt(1), 0);
	EXPECT_FALSE(scroll->elastic);
}

TEST_F(Engine_Test, AFineScreenLetsTheFingerTrembleFurther)
{
	const float usual = DragThreshold();
	const int width = int(device::ScreenSize().x);
	Make("Node { classes: [\"Util_Drag_Threshold\"]; property int delta: " + std::to_string(width * 2) + " }");
	engine->Frame(0);
	// A delta wider than the screen would lower the threshold, but it does not fall below the
	// usual one.
	EXPECT_EQ(DragThreshold(), usual);
	for (int start = 1; start <= 2; ++start)
	{
		const Node scene =
			Make("Node { classes: [\"Util_Drag_Threshold\"]; property int delta: " + std::to_string(width / 2) + " }");
		engine->Frame(0);
		// The screen is twice as wide as the delta, so the threshold doubles. The second start
		// must give the same and not double it once more.
		EXPECT_EQ(DragThreshold(), usual * 2) << "at start " << start;
		scene.Destroy();
	}
}
