/*
 * Checks how a figure plays the named parts of an animated sheet, by what the screen shows and by
 * which completions are reported. Sheet() writes the animation as JSON, Figure_Data reads it, and
 * the fixture's figure shows it. The tests let time pass with Advance() and compare the screen
 * with plain colours drawn beforehand, so that a colour tells which half second is showing.
 */
#include "platform/scene/figure.h"

#include "screen_test.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace
{
// A sheet that is red for half a second, green for the next, and blue for the last.
std::string Sheet(bool hasAnimations)
{
	// The layer lasts 30 frames, half a second at 60 frames per second: `from` 30 shows it from
	// 0.5 to 1 second. Its rectangle lies around the middle of the sheet and covers it all.
	const auto layer = [](const std::string& color, int from) {
		const std::string still = R"({"o": {"k": 100}, "r": {"k": 0}, "p": {"k": [540, 960]}, "a": {"k": [0, 0]},
			"s": {"k": [100, 100]}})";
		return R"({"ty": 4, "st": 0, "ip": )" + std::to_string(from) + R"(, "op": )" + std::to_string(from + 30) +
			   R"(, "ks": )" + still + R"(, "shapes": [{"ty": "gr", "it": [
				{"ty": "rc", "d": 1, "s": {"k": [1080, 1920]}, "p": {"k": [0, 0]}, "r": {"k": 0}},
				{"ty": "fl", "c": {"k": )" +
			   color + R"(}, "o": {"k": 100}, "r": 1},
				{"ty": "tr", "o": {"k": 100}, "r": {"k": 0}, "p": {"k": [0, 0]}, "a": {"k": [0, 0]}, "s": {"k": [100, 100]}}]}]})";
	};
	return R"({"v": "5.5.7", "fr": 60, "ip": 0, "op": 90, "w": 1080, "h": 1920, "layers": [)" +
		   layer("[1, 0, 0, 1]", 0) + "," + layer("[0, 1, 0, 1]", 30) + "," + layer("[0, 0, 1, 1]", 60) + "]" +
		   (hasAnimations ? R"(, "markers": [{"tm": 0, "cm": "happy", "dr": 30}, {"tm": 30, "cm": "sad", "dr": 30},
				{"tm": 60, "cm": "shy", "dr": 30}])"
						  : "") +
		   "}";
}

struct Figure_Test : Screen_Test
{
	// Members are made in this order, so the four pictures are drawn before the figure exists.
	const std::map<std::size_t, std::string> colors{{Draw("Image { place: 'fill'; color: '#ff0000' }"), "red"},
		{Draw("Image { place: 'fill'; color: '#00ff00' }"), "green"},
		{Draw("Image { place: 'fill'; color: '#0000ff' }"), "blue"}, {Draw("Node {}"), "nothing"}};
	const Figure figure{Make("Figure { place: 'fill' }")};
	std::vector<std::string> completed;

	Figure_Test()
	{
		figure.OnCompleted([this](const std::string& name) { completed.push_back(name); });
	}
	std::string Shown()
	{
		const auto found = colors.find(Screen());
		return found == colors.end() ? "something else" : found->second;
	}
};
}

TEST_F(Figure_Test, PlaysItsAnimationsOneAfterTheOther)
{
	const Figure_Data data = Figure_Data::Read(Sheet(true), "ada");
	EXPECT_EQ(data.Size(), Vec2(1080, 1920));
	EXPECT_TRUE(data.HasAnimation("shy"));
	EXPECT_FALSE(data.HasAnimation("Shy"));
	EXPECT_EQ(Shown(), "nothing");
	EXPECT_FALSE(figure.Play("shy", true));
	figure.SetData(data);
	EXPECT_EQ(Shown(), "red");
	Advance(1);
	EXPECT_EQ(Shown(), "red") << "it rests until it is told what to do";

	EXPECT_TRUE(figure.Play("shy", false));
	EXPECT_TRUE(figure.Queue("sad", true));
	EXPECT_EQ(Shown(), "blue");
	Advance(0.6);
	EXPECT_EQ(Shown(), "green");
	// Shy ended after 0.5 seconds, so sad is 0.1 seconds in. The exchange empties the list for the
	// next check.
	EXPECT_THAT(std::exchange(completed, {}), ElementsAre("shy"));
	Advance(1);
	// After 1.1 seconds of sad, two rounds of 0.5 are complete.
	EXPECT_THAT(std::exchange(completed, {}), ElementsAre("sad", "sad"));
	EXPECT_FALSE(figure.Play("bored", true));
	EXPECT_TRUE(figure.Queue("happy", false));
	// The refused name left sad playing. Its third round ends after 0.4 seconds, which leaves 0.2
	// for happy.
	Advance(0.6);
	EXPECT_EQ(Shown(), "red");
	Advance(2);
	EXPECT_THAT(std::exchange(completed, {}), ElementsAre("sad", "happy"));
	EXPECT_EQ(Shown(), "red") << "it stays as it was at the end";

	figure.Play("sad", true);
	figure.SetSpeed(0);
	Advance(2);
	EXPECT_THAT(completed, IsEmpty());
	EXPECT_EQ(Shown(), "green");
	figure.Reset();
	EXPECT_EQ(Shown(), "red");
	figure.SetData({});
	EXPECT_EQ(Shown(), "nothing");
}

TEST_F(Figure_Test, AFileWithoutNamesPlaysAsAWhole)
{
	figure.SetData(Figure_Data::Read(Sheet(false)));
	Advance(0.6);
	EXPECT_EQ(Shown(), "green");
	// The whole sheet lasts 1.5 seconds and repeats, so after 1.6 it is 0.1 seconds into its
	// second round.
	Advance(1);
	EXPECT_EQ(Shown(), "red");
	EXPECT_THAT(completed, ElementsAre(""));
	for (const char* content : {"", "{}", "no figure", R"({"word": "hello"})"})
		EXPECT_FALSE(Figure_Data::Read(content)) << content;
}

TEST_F(Figure_Test, AListenerMayEndTheFigure)
{
	figure.SetData(Figure_Data::Read(Sheet(true)));
	figure.Play("happy", true);
	// Ends the figure in the middle of its own report. Two seconds would hold four rounds of
	// happy, but only one may be heard of.
	figure.OnCompleted([this](const std::string&) {
		figure.RemoveListeners();
		figure.GetItem() ? figure.Destroy() : void();
	});
	Advance(2);
	EXPECT_FALSE(figure);
	EXPECT_THAT(completed, ElementsAre("happy"));
}
