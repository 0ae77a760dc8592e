/*
 * Rolls a counter from number to number and checks what it shows during the roll and after an
 * interruption.
 */
#include "ui/widgets/number_scrolling.h"

#include "engine_test.h"

TEST_F(Engine_Test, ANumberRollsUpOneByOne)
{
	const Node view = Make(R"(Node {
		classes: ["NumberScrolling"]
		Text { objectName: "bottomNumber" }
		Text { objectName: "upNumber"; anchoredPosition: "0,60" }
	})");
	const auto counter = view.Get<NumberScrolling>();
	// The fully visible text in the middle.
	const auto shown = [&] {
		// Inactive texts are searched as well, since one check below reads the number while the
		// view is switched off.
		for (const Text& text : view.GetAllDown<Text>(true))
			if (text.Alpha() == 1 && text.AnchoredPosition().y == 0)
				return text.GetText();
		return std::string("rolling");
	};
	counter->SetShowNum(5);
	EXPECT_EQ(shown(), "5");

	std::set<std::string> seen;
	const auto rolls = counter->AddingNumber(5, 8);
	// The bound of 100 frames ends the loop even if the roll never finishes.
	for (int i = 0; !rolls.IsDone() && i < 100; ++i)
	{
		seen.insert(shown());
		engine->Frame(1 / 60.);
	}
	// A set sorts its strings, and digits come before letters, so "rolling" stands last. Each
	// number must have rested in the middle for at least one frame.
	EXPECT_THAT(seen, testing::ElementsAre("5", "6", "7", "8", "rolling"));
	EXPECT_EQ(shown(), "8");

	Forget(counter->AddingNumber(8, 20));
	Advance(0.3);
	// Switching the view off in the middle of a roll brings the counter straight to its target.
	view.SetActive(false);
	Advance(0.1);
	EXPECT_EQ(shown(), "20");

	// Another number takes the place of one that is still rolling.
	view.SetActive(true);
	Forget(counter->AddingNumber(20, 90));
	Advance(0.3);
	Forget(counter->AddingNumber(30, 31));
	Advance(0.3);
	EXPECT_EQ(shown(), "31");
	const auto last = counter->AddingNumber(31, 40);
	view.Destroy();
	Advance(0.1);
	// The roll has to end with its view, or whoever waits for it would wait for ever.
	EXPECT_TRUE(last.IsDone());
}
