/*
 * Drives a dropdown and a performance monitor with taps at screen points and frames of fixed
 * length, then checks what they show and report.
 */
#include "ui/widgets/dropdown.h"

#include "engine_test.h"
#include "platform/scene/touch.h"
#include "ui/widgets/performance_monitor.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
struct Development_Controls : Engine_Test
{};
}

TEST_F(Development_Controls, DropdownOffersItsOptions)
{
	const Node view = Make("Dropdown {}");
	const auto dropdown = view.Get<Dropdown>();
	std::vector<int> choices;
	dropdown->OnChange([&](int index) { choices.push_back(index); });
	dropdown->SetOptions({"Server", "0.1", "0.2"});
	const Vec2 caption{540, 960};
	const Vec2 secondRow{540, 960 - 44 - 120};
	engine->Tap(caption);
	Advance(0.5);
	EXPECT_EQ(ObjectsAt(secondRow).at(0).GetDown<Text>().GetText(), "0.1");
	engine->Tap(secondRow);
	EXPECT_THAT(choices, ElementsAre(1));
	EXPECT_EQ(view.GetDown<Text>().GetText(), "0.1");

	// A tap beside the list closes it without a choice.
	engine->Tap(caption);
	Advance(0.1);
	engine->Tap({10, 10});
	engine->Tap(secondRow);
	// Neither call may report a choice: option 1 is already selected, and 7 lies beyond the three
	// options.
	dropdown->Select(1);
	dropdown->Select(7);
	EXPECT_THAT(choices, ElementsAre(1));

	// The view is destroyed while its list is open, and nothing of the list may stay behind in the
	// scene.
	engine->Tap(caption);
	view.Destroy();
	Advance(0.1);
	EXPECT_EQ(SceneRoot().ChildCount(), 0);
}

TEST_F(Development_Controls, PerformanceMonitorCountsFrames)
{
	const Node view = Make("Performance_Monitor {}");
	const auto monitor = view.Get<Performance_Monitor>();
	EXPECT_FALSE(view.Find("frameRate").IsActive());
	monitor->ShowFrameRate(true);
	monitor->ShowMemory(true);
	// 40 frames of 0.02 seconds make 0.8 seconds, enough for a first reading of 1 / 0.02 = 50.
	for (int i = 0; i < 40; ++i)
		engine->Frame(1. / 50);
	EXPECT_EQ(Text(view.Find("frameRate")).GetText(), "50 fps");
	EXPECT_NE(Text(view.Find("memory")).GetText(), "0 MB");
}
