/*
 * Builds small scenes from text and checks where containers put their children and how large they
 * become. Changed properties take effect at the next layout, which comes with a frame (Advance or
 * engine->Frame) or at once through LayoutNow, so the tests run one before they look at the new
 * sizes or Corners. Corners lists active children in child order.
 */
#include "platform/scene/layout.h"

#include "engine_test.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
struct Layout_Test : Engine_Test
{
	// The top left corners of the children, counted from the parent's top left corner, with y downwards.
	std::vector<Vec2> Corners(const Node& parent)
	{
		std::vector<Vec2> corners;
		const Vec2 origin = parent.WorldCorners()[1];
		for (const Node& child : parent.Children())
			if (child.IsActive())
				corners.push_back((child.WorldCorners()[1] - origin) * Vec2{1, -1});
		return corners;
	}
};

struct Diagonal : Component, Layout_Handler, Resize_Handler
{
	void Arrange() override
	{
		float at = 0;
		// Braces evaluate from left to right, so x and y both get the raised value: 10,10, then
		// 20,20.
		for (const Node& child : GetNode().Children())
			child.SetAnchoredPosition({at += 10, at});
	}
	void Resized() override { widths.push_back(GetNode().Size().x); }
	std::vector<float> widths;
};
}

TEST_F(Layout_Test, ColumnArrangesActiveChildrenInOrder)
{
	// Padding runs left, top, right, bottom, so the height is 20 + 50 + 5 + 60 + 40 = 175. The
	// filling Image and the inactive c take no room.
	const Layout column(Make(R"(Column { sizeDelta: "400x0"; padding: [10, 20, 30, 40]; spacing: 5
		Image { place: "fill" }
		Node { objectName: "a"; sizeDelta: "100x50" }
		Node { objectName: "b"; sizeDelta: "200x60"; pivot: "1,0" }
		Node { objectName: "c"; sizeDelta: "300x70"; active: false }
	})"));
	Advance(0.01);
	EXPECT_EQ(column.Size(), (Vec2{400, 175}));
	EXPECT_THAT(Corners(column), ElementsAre(Vec2{0, 0}, Vec2{10, 20}, Vec2{10, 75}));

	column.Find("c").SetActive(true);
	// The front is the last child, so a now comes below c, at 60 + 5 + 70 + 5 = 140.
	column.Find("a").MoveToFront();
	column.SetPadding({});
	EXPECT_EQ(column.Size().y, 175);
	LayoutNow(column);
	EXPECT_EQ(column.Size(), (Vec2{400, 190}));
	EXPECT_THAT(Corners(column), ElementsAre(Vec2{0, 0}, Vec2{0, 0}, Vec2{0, 65}, Vec2{0, 140}));

	// LayoutNow arranges an inactive column too: 60 + 5 + 50 = 115.
	column.SetActive(false);
	column.Find("c").SetActive(false);
	LayoutNow(column);
	EXPECT_EQ(column.Size().y, 115);

	column.Find("b").Destroy();
	column.Find("c").SetActive(true);
	// The content needs only 70 + 5 + 50 = 125, so the minimum decides.
	column.SetMinHeight(500);
	LayoutNow(column);
	EXPECT_EQ(column.Size().y, 500);
	EXPECT_THAT(Corners(column), ElementsAre(Vec2{0, 0}, Vec2{0, 0}, Vec2{0, 75}));
}

TEST_F(Layout_Test, PanelGrowsWithTheTextInside)
{
	const Layout panel(Make(R"(Column { sizeDelta: "400x0"; padding: 20; stretches: true; active: false
		Row { align: "right"; Text { objectName: "name"; text: "Eleanor" } }
		Text { objectName: "words"; text: "Short" }
	})"));
	LayoutNow(panel);
	const Text words(panel.Find("words"));
	const float line = words.Size().y;
	EXPECT_EQ(panel.Size().y, 40 + 2 * line);
	words.SetText("More words that need two lines");
	LayoutNow(panel);
	// The width is 400 less 20 on each side. It has to be known before the text can be broken into
	// lines and its height measured.
	EXPECT_EQ(words.Size(), (Vec2{360, 2 * line}));
	EXPECT_EQ(panel.Size().y, 40 + 3 * line);
	const Node name = panel.Children()[0].Find("name");
	EXPECT_NEAR(name.WorldCorners()[2].x, panel.WorldCorners()[2].x - 20, 0.1);
}

TEST_F(Layout_Test, GridMakesEqualCells)
{
	const std::string cells = "Node {} Node {} Node {} Node {} Node {}";
	// A cell width of 0 shares out the row: (320 - 2 * 10) / 3 = 100.
	const Layout grid(
		Make("Grid { columns: 3; cellSize: '0x50'; spacing: 10; rowSpacing: 20; sizeDelta: '320x0';" + cells + "}"));
	LayoutNow(grid);
	EXPECT_EQ(grid.Size(), (Vec2{320, 120}));
	EXPECT_EQ(grid.Child(4).Size(), (Vec2{100, 50}));
	EXPECT_THAT(Corners(grid), ElementsAre(Vec2{0, 0}, Vec2{110, 0}, Vec2{220, 0}, Vec2{0, 70}, Vec2{110, 70}));

	// Two cells of 100 fit into 250. The 50 left over in each direction is halved to 25, and the
	// fifth cell begins at the left of its row, not in its middle.
	const Layout centred(Make("Grid { cellSize: '100x50'; align: 'center'; sizeDelta: '250x200';" + cells + "}"));
	LayoutNow(centred);
	EXPECT_THAT(Corners(centred), ElementsAre(Vec2{25, 25}, Vec2{125, 25}, Vec2{25, 75}, Vec2{125, 75}, Vec2{25, 125}));
}

TEST_F(Layout_Test, RowsBeginWhereThePlayerBeginsToRead)
{
	// The closing brace is part of this text; each row adds its own opening one.
	const std::string content = R"(
		sizeDelta: "500x100"
		padding: [20, 0, 0, 0]
		spacing: 10
		Node { sizeDelta: "100x100" }
		Node { sizeDelta: "60x100" }
	})";
	const Node row = Make("Row {" + content);
	const Node time = Make("Row { forward: 1;" + content);
	const auto fromLeft = ElementsAre(Vec2{20, 0}, Vec2{130, 0});
	engine->Frame(0);
	EXPECT_THAT(Corners(row), fromLeft);
	SetReadsFromRight(true);
	engine->Frame(0);
	// The left padding now counts from the right: 500 - 20 - 100 = 380, then 380 - 10 - 60 = 310.
	EXPECT_THAT(Corners(row), ElementsAre(Vec2{380, 0}, Vec2{310, 0}));
	EXPECT_THAT(Corners(time), fromLeft) << "time runs to the right everywhere";
}

TEST_F(Layout_Test, ComponentsArrangeAndHearOfTheirSize)
{
	const Node node = Make("Node { sizeDelta: '400x400'; Node {} Node {} }");
	const auto diagonal = node.Add<Diagonal>();
	Advance(0.01);
	EXPECT_EQ(node.Child(1).AnchoredPosition(), (Vec2{20, 20}));
	// Two changes before one frame are heard of once, with the last width.
	node.SetWidth(500);
	node.SetWidth(600);
	Advance(0.05);
	EXPECT_THAT(diagonal->widths, ElementsAre(400, 600));
	diagonal->Remove();
	Advance(0.05);
}

TEST_F(Layout_Test, StretchedColumnStretchesItsOwnChildrenBesideOneOfFullWidth)
{
	const Node outer = Make(R"(Column { sizeDelta: "1000x0"; stretches: true
		Column { objectName: "inner"; stretches: true
			Node { objectName: "bar"; sizeDelta: "0x100" }
			Node { sizeDelta: "1000x100" }
		}
	})");
	Advance(0.01);
	EXPECT_EQ(outer.Find("inner/bar").Size(), (Vec2{1000, 100}));
}

TEST_F(Layout_Test, AFlowGoesOnInTheNextLine)
{
	// The first child is wider than the line and gets one to itself. 140 + 10 + 150 fills 300
	// exactly, so the next two share a line, and the taller one puts the last at 30 + 30 + 10 =
	// 70.
	const Node flow = Make(R"(Flow { sizeDelta: "300x0"; spacing: 10
		Node { sizeDelta: "400x20" }
		Node { sizeDelta: "140x20" }
		Node { sizeDelta: "150x30" }
		Node { sizeDelta: "20x20" }
	})");
	Advance(0.01);
	EXPECT_EQ(flow.Size(), (Vec2{300, 90}));
	EXPECT_THAT(Corners(flow), ElementsAre(Vec2{0, 0}, Vec2{0, 30}, Vec2{150, 30}, Vec2{0, 70}));
}
