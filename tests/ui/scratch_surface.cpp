/*
 * Rubs a scratch card with a simulated finger and checks its events, its looks and the recorded
 * stroke. The fixture writes each event as a word into one string, so a comparison covers both
 * order and number. Screen() gives a number for what is drawn, and equal numbers are taken as
 * equal pictures. A finished dissolve or a reset changes what the next stroke does, so the steps
 * within a test depend on each other.
 */
#include "ui/widgets/scratch_surface.h"

#include "platform/data/json.h"
#include "screen_test.h"

#include <cmath>

namespace
{
struct Scratch_Test : Screen_Test
{
	// Four columns and three rows of cells.
	const Node card = Make("Scratch_Image { classes: ['Surface_Scratch']; sizeDelta: '600x400'; color: 'silver' }");
	const Ref<Surface_Scratch> surface = card.Get<Surface_Scratch>();
	std::string events;

	Scratch_Test()
	{
		surface->onScratchStarted.push_back([this] { events += "start "; });
		surface->onScratchEnded.push_back([this] { events += "end "; });
		surface->onDissolveStarted.push_back([this] { events += "dissolve "; });
		surface->onDissolveEnded.push_back([this] { events += "gone "; });
	}

	// Scratches the cells from one number to another. They are counted in rows from the bottom.
	void Rub(int from, int to)
	{
		const auto middle = [&](int cell) {
			// Cell 5 lies in column 1 and row 1, at 225 and about 199 from the lower left corner.
			// Taking off half the card, 300 and 200, gives its place from the middle: -75 and
			// about -1.
			return card.ToWorld(Vec2{float(cell % 4) * 150 + 75, float(cell / 4) * 400 / 3 + 66} - Vec2{300, 200});
		};
		engine->Press(middle(from) - Vec2{0, 40});
		for (int cell = from; cell <= to; ++cell)
		{
			// A finger reports more often than frames are drawn.
			engine->Move(middle(cell) + Vec2{0, 9});
			engine->Move(middle(cell));
			engine->Frame(0.1);
		}
		engine->Release(middle(to));
	}
};
}

TEST_F(Scratch_Test, TheRestDissolvesWhenMostIsRubbedAway)
{
	const std::size_t whole = Screen();
	// Eight of the twelve cells are not enough to start the dissolve. Cells 0 to 8 further down
	// are.
	Rub(0, 7);
	Advance(1);
	EXPECT_EQ(events, "start end ");
	EXPECT_NE(Screen(), whole);

	surface->ResetSurface();
	EXPECT_EQ(Screen(), whole);
	// What was rubbed away before no longer counts.
	Rub(8, 11);
	EXPECT_EQ(events, "start end start end ");
	surface->ResetSurface();
	events = "start end ";
	Rub(0, 4);
	Rub(4, 8);
	// The dissolve starts during the stroke, before the finger is lifted, so "dissolve" comes
	// ahead of the last "end".
	EXPECT_EQ(events, "start end start end start dissolve end ");
	Advance(0.3);
	EXPECT_NE(Screen(), whole);
	Advance(0.3);
	EXPECT_EQ(events, "start end start end start dissolve end gone ");
	const std::size_t gone = Screen();
	Rub(0, 8);
	surface->ResetSurface();
	// Once the surface is gone, rubbing still reports a start and an end but no second dissolve.
	EXPECT_EQ(events, "start end start end start dissolve end gone start end ");
	surface->image.SetBlocksTouches(false);
	Rub(0, 8);
	EXPECT_EQ(Screen(), whole);
	card.SetActive(false);
	// A dissolved card must look the same as no card at all.
	EXPECT_EQ(Screen(), gone);
}

TEST_F(Scratch_Test, AResetEndsTheDissolve)
{
	const std::size_t whole = Screen();
	Rub(0, 8);
	Advance(0.1);
	events.clear();
	surface->ResetSurface();
	// The reset reports the end of the dissolve at once, and the one that was running must not
	// report it again later.
	EXPECT_EQ(events, "gone ");
	Advance(1);
	EXPECT_EQ(events, "gone ");
	EXPECT_EQ(Screen(), whole);
}

TEST_F(Scratch_Test, AStrokeIsRecordedAndPlayedAgain)
{
	Rub(0, 2);
	const auto stroke = json::ReadRecord<std::vector<CustomVector3>>(surface->result).value();
	ASSERT_GE(stroke.size(), 3);
	// Points are kept as parts of half the card, measured from its middle: cell 2 lies at 75 / 300
	// = 0.25 and -134 / 200 = -0.67. The third value is the time in seconds, and two frames of 0.1
	// come before the last cell is reached.
	EXPECT_NEAR(stroke.back().x, 0.25, 0.01);
	EXPECT_NEAR(stroke.back().y, -0.67, 0.01);
	EXPECT_NEAR(stroke.back().z, 0.2, 0.11);

	const std::size_t rubbed = Screen();
	surface->ResetSurface();
	events.clear();
	// The replay takes about 2 seconds, reports no start or end of a scratch, and dissolves the
	// rest when it is over, however little was rubbed away.
	surface->ReplayScratchSequence({{0, 0, 0}, {0.5, 0.5, 0.5}, {-0.5, 0.5, 1}}, 2);
	Advance(1.9);
	EXPECT_NE(Screen(), rubbed);
	EXPECT_EQ(events, "");
	Advance(0.2);
	EXPECT_EQ(events, "dissolve ");
}
