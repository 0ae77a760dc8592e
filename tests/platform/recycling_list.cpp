/*
 * Checks a scrolling list that makes cells only for what is in sight, as a plain list and as an
 * endless carousel. Numbers supplies cells that show their own index, so the texts that Shown
 * reads tell which cells are visible and in which order. Tests change the count or size in the
 * shared source and then call Reload for the list to take it up. Time passes only through Advance,
 * so a jump can be examined halfway.
 */
#include "platform/scene/recycling_list.h"

#include "engine_test.h"
#include "platform/scene/ui.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
struct Numbers : List_Source
{
	int CellCount() override { return count; }
	float CellSize(int) override { return size; }
	// The cell comes from the list, which may hand out one used before, so its text is set at each
	// filling.
	Node FillCell(Recycling_List& list, int index) override
	{
		++fills;
		const Node cell = list.TakeCell(row);
		Text(cell).SetText(std::to_string(index));
		return cell;
	}

	int count = 3;
	float size = 300;
	int fills = 0;
	Template row = ParseTemplate("import Game\nText { fontSize: 20 }");
};

struct Recycling_List_Test : Engine_Test
{
	// The values are pasted into the markup as further properties, so they must be separated by
	// semicolons.
	Ref<Recycling_List> MakeList(const std::string& values)
	{
		const auto list = Make("Scroll_View { scroller: 'Recycling_List'; sizeDelta: '600x400'; " + values + " }")
							  .Get<Recycling_List>();
		list->SetSource(&numbers);
		return list;
	}
	// The visible cells, in their order.
	std::vector<std::string> Shown(const Recycling_List& list)
	{
		// World y grows upwards, so x - y grows to the right and downwards. One sorting key thus
		// serves vertical and horizontal lists: a cell 300 lower has a key 300 greater.
		std::vector<std::pair<float, std::string>> cells;
		const auto isInSight = [&](Vec2 corner) { return list.GetNode().ContainsWorldPoint(corner); };
		for (const Node& cell : list.content.Children())
			if (cell.IsActive() && std::ranges::any_of(cell.WorldCorners(), isInSight))
				cells.emplace_back(cell.WorldPosition().x - cell.WorldPosition().y, Text(cell).GetText());
		std::ranges::sort(cells);
		std::vector<std::string> texts;
		for (const auto& [place, text] : cells)
			texts.push_back(text);
		return texts;
	}

	Numbers numbers;
};
}

TEST_F(Recycling_List_Test, LongListUsesItsCellsAgain)
{
	numbers.count = 1000;
	const auto list = MakeList("");
	Advance(0.1);
	// Cells of 300 in a view of 400: cell 0 is seen whole and cell 1 by its first 100.
	EXPECT_THAT(Shown(*list), ElementsAre("0", "1"));
	for (int i = 0; i < 100; ++i)
	{
		list->SetNormalizedPosition({0, 1 - float(i) / 100});
		Advance(0.02);
	}
	EXPECT_LE(list->content.ChildCount(), 4);
	list->SetNormalizedPosition({0, 0});
	Advance(0.02);
	EXPECT_THAT(Shown(*list), ElementsAre("998", "999"));

	numbers.count = 1;
	list->Reload();
	EXPECT_THAT(Shown(*list), ElementsAre("0"));
	list->SetSource(nullptr);
	EXPECT_THAT(Shown(*list), ElementsAre());
}

TEST_F(Recycling_List_Test, CarouselJumpsTheShorterWayRound)
{
	const auto list = MakeList("horizontal: true; vertical: false; property bool loops: true");
	Advance(0.1);
	EXPECT_THAT(Shown(*list), ElementsAre("0", "1"));
	int jumps = 0;
	const float start = list->ScrollPosition();
	// Three cells of 300 make a round of 900. Forward to cell 2 is 600, backward only 300, so the
	// position falls and cell 2 comes in on the left.
	list->JumpTo(2, [&] { ++jumps; });
	Advance(0.12);
	EXPECT_THAT(Shown(*list), ElementsAre("2", "0", "1"));
	EXPECT_LT(list->ScrollPosition(), start);
	EXPECT_EQ(jumps, 0);
	Advance(0.2);
	EXPECT_EQ(jumps, 1);
	EXPECT_THAT(Shown(*list), ElementsAre("2", "0"));
	EXPECT_NEAR(list->ScrollPosition(), list->CellStart(2), 0.01);
	EXPECT_NEAR(list->CellEnd(2) - list->CellStart(2), 300, 0.01);

	// The list can go round any number of times.
	for (int i = 0; i < 20; ++i)
	{
		list->JumpTo(i % 3);
		Advance(0.3);
		EXPECT_EQ(Shown(*list).front(), std::to_string(i % 3));
	}
	// With a duration of 0 the list is in place before any frame runs.
	list->JumpTo(0, {}, 0);
	EXPECT_THAT(Shown(*list), ElementsAre("0", "1")) << "at once";
	// With two cells, both directions are equally long.
	numbers.count = 2;
	// Each way round is now 600. Such a tie must go forward, so the position grows at every jump,
	// also from cell 1 to cell 0.
	numbers.size = 600;
	list->Reload();
	for (int i = 1; i <= 4; ++i)
	{
		Advance(0.1);
		const float before = list->ScrollPosition();
		list->JumpTo(i % 2);
		Advance(0.1);
		EXPECT_GT(list->ScrollPosition(), before);
		Advance(0.2);
	}
	// Cells without size make a round of length 0, which must not spoil the position.
	numbers.size = 0;
	list->Reload();
	Advance(0.1);
	EXPECT_EQ(list->ScrollPosition(), 0);
	numbers.count = 0;
	list->Reload();
	// In an empty list there is nowhere to jump, yet the callback still comes, so that a caller
	// waiting for it goes on.
	list->JumpTo(0, [&] { ++jumps; });
	Advance(0.3);
	EXPECT_EQ(jumps, 2);
}

TEST_F(Recycling_List_Test, InArabicTheCarouselBeginsOnTheRight)
{
	SetReadsFromRight(true);
	const auto list = MakeList("horizontal: true; vertical: false; property bool loops: true");
	Advance(0.1);
	// Shown still sorts from left to right, so cell 0 at the right edge comes last.
	EXPECT_THAT(Shown(*list), ElementsAre("1", "0"));
	list->JumpTo(1);
	Advance(0.3);
	EXPECT_THAT(Shown(*list), ElementsAre("2", "1"));
}

TEST_F(Recycling_List_Test, PlayerDragsTheCarousel)
{
	const auto list = MakeList("horizontal: true; vertical: false; property bool loops: true");
	Advance(0.1);
	std::vector<std::string> events;
	list->OnDrag([&](bool began) { events.push_back(began ? "began" : "ended"); });
	const Vec2 middle{540, 960};
	const float start = list->ScrollPosition();
	engine->Press(middle);
	for (int i = 1; i <= 10; ++i)
	{
		engine->Move(middle + Vec2{float(i) * 35, 0});
		Advance(0.01);
	}
	// The content follows the finger by 350, which takes the position back by as much. The view of
	// 600 then shows the last 50 of cell 1, all of cell 2 and the first 250 of cell 0.
	EXPECT_NEAR(list->ScrollPosition(), start - 350, 1);
	EXPECT_THAT(Shown(*list), ElementsAre("1", "2", "0"));
	engine->Release(middle + Vec2{350, 0});
	EXPECT_THAT(events, ElementsAre("began", "ended"));

	list->JumpTo(0);
	Advance(0.05);
	// A touch during a jump neither stops it nor counts as a drag, so no further events come.
	engine->Press(middle);
	engine->Move(middle + Vec2{100, 0});
	engine->Release(middle);
	Advance(0.3);
	EXPECT_THAT(events, ElementsAre("began", "ended"));
	EXPECT_EQ(Shown(*list).front(), "0");

	// A jump ends the player's drag.
	engine->Press(middle);
	engine->Move(middle + Vec2{100, 0});
	// The finger is still down, but its later moves must not pull the list away from cell 1.
	list->JumpTo(1);
	engine->Move(middle + Vec2{200, 0});
	Advance(0.3);
	engine->Move(middle + Vec2{300, 0});
	Advance(0.1);
	EXPECT_EQ(Shown(*list).front(), "1");
}
