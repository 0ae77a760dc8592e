/*
 * Plays a sheet of three colours on a figure, moves time on and reads the screen back to learn
 * which frame is shown. The fixture keeps a screen value for each colour and for an empty screen,
 * so that tests compare names instead of pixels. It also gathers the names of completed animations
 * in a list. Data is read from a text and given to the figure before an animation can be started
 * or queued. The later tests change the sheet or build their own, for pictures, masks and still
 * stretches.
 */
#include "platform/scene/figure.h"

#include "platform/data/crypto.h"
#include "screen_test.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace
{
// A sheet that is red for half a second, green for the next, and blue for the last.
std::string Sheet(bool hasAnimations)
{
	// At 60 frames per second each layer lasts 30 frames, half a second. The frame at "op" belongs
	// to the next layer, so that one colour is seen at a time. The rectangle lies around the
	// middle of the 1080 by 1920 sheet and fills it.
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
	// Members are initialized in this order, so the reference pictures are drawn before the figure
	// exists.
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
		// A screen that matches no reference, such as a blend of two colours, gets a name of its
		// own and makes the comparison fail legibly.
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

	// "shy" ends after 0.5 seconds and "sad" takes over, so at 0.6 it is green. At 1.6 "sad" has
	// ended twice, at 1.0 and at 1.5.
	EXPECT_TRUE(figure.Play("shy", false));
	EXPECT_TRUE(figure.Queue("sad", true));
	EXPECT_EQ(Shown(), "blue");
	Advance(0.6);
	EXPECT_EQ(Shown(), "green");
	EXPECT_THAT(std::exchange(completed, {}), ElementsAre("shy"));
	Advance(1);
	EXPECT_THAT(std::exchange(completed, {}), ElementsAre("sad", "sad"));
	// A refused name leaves the running animation alone. The round of "sad" that began at 1.5
	// still ends at 2.0, and only then does the queued "happy" begin.
	EXPECT_FALSE(figure.Play("bored", true));
	EXPECT_TRUE(figure.Queue("happy", false));
	Advance(0.6);
	EXPECT_EQ(Shown(), "red");
	Advance(2);
	EXPECT_THAT(std::exchange(completed, {}), ElementsAre("sad", "happy"));
	EXPECT_EQ(Shown(), "red") << "it stays as it was at the end";

	figure.Play("sad", true);
	// With no speed the first frame of "sad" is shown, but it never comes to its end.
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
	// Without markers the whole sheet repeats under an empty name, and it starts without Play. It
	// lasts 1.5 seconds, so at 1.6 it is red again and has completed once.
	Advance(0.6);
	EXPECT_EQ(Shown(), "green");
	Advance(1);
	EXPECT_EQ(Shown(), "red");
	EXPECT_THAT(completed, ElementsAre(""));
	for (const char* content : {"", "{}", "no figure", R"({"word": "hello"})"})
		EXPECT_FALSE(Figure_Data::Read(content)) << content;
}

TEST_F(Figure_Test, IsNotPaintedAnewWhereItIsStill)
{
	std::string sheet = Sheet(true);
	// The added marker covers frames 10 to 60 and is no animation. "sad" lies wholly within it and
	// keeps the picture from before, while "shy" begins at frame 60, just behind it.
	sheet.insert(sheet.find(R"({"tm": 0,)"), R"({"tm": 10, "cm": "still", "dr": 50}, )");
	figure.SetData(Figure_Data::Read(sheet));
	EXPECT_FALSE(figure.GetData().HasAnimation("still"));
	figure.Play("sad", true);
	EXPECT_EQ(Shown(), "red") << "the last frame that moved";
	figure.Play("shy", true);
	EXPECT_EQ(Shown(), "blue");
}

TEST_F(Figure_Test, TheNewestFrameIsSeenAlsoWhenPicturesTakeLongToPaint)
{
	std::string sheet = Sheet(true);
	sheet.insert(1, R"("assets": [{"id": "face", "w": 1, "h": 1, "p": "data:image/png;base64,", "e": 1}], )");
	figure.SetData(Figure_Data::Read(sheet));
	figure.Play("happy", false);
	figure.SetSpeed(2);
	EXPECT_EQ(Shown(), "red");
	// The last frame of one animation is still being painted when the next one begins.
	figure.OnCompleted([this](const std::string&) {
		// The figure stops at once, so no later frame could hide that the first one of "sad" was
		// left out.
		figure.SetSpeed(0);
		figure.Queue("sad", false);
	});
	Advance(1);
	EXPECT_EQ(Shown(), "green");
}

TEST_F(Figure_Test, AListenerMayEndTheFigure)
{
	figure.SetData(Figure_Data::Read(Sheet(true)));
	figure.Play("happy", true);
	figure.OnCompleted([this](const std::string&) {
		// The fixture's own listener was added earlier and is called too. "happy" would complete
		// several times in two seconds, but it is noted once because the first call ends
		// everything.
		figure.RemoveListeners();
		figure.GetItem() ? figure.Destroy() : void();
	});
	Advance(2);
	EXPECT_FALSE(figure);
	EXPECT_THAT(completed, ElementsAre("happy"));
}

TEST_F(Figure_Test, IsCutByThePanelAroundIt)
{
	const Node view = Make(R"(Node {
		place: "fill"
		Image { id: panel; objectName: "panel"; sizeDelta: "400x400"; radius: 80; color: "transparent" }
		Figure { objectName: "cut"; place: "fill"; maskArea: panel }
	})");
	const Figure cut(view.Find("cut"));
	cut.SetData(Figure_Data::Read(Sheet(true)));
	cut.Play("sad", true);
	const auto expect = [&](const std::string& place) {
		ExpectSame(view, "Image { color: '#00ff00'; radius: 80; " + place + " }");
	};
	expect("sizeDelta: '400x400'");
	// Only the panel moves. The figure still fills the view, so the visible part has to follow the
	// mask.
	view.Find("panel").SetAnchoredPosition({80, 40});
	expect("sizeDelta: '400x400'; anchoredPosition: '80,40'");
}

TEST_F(Figure_Test, PicturesPassIntoTheNextAnimation)
{
	std::string assets, layers;
	for (const std::string color : {"red", "blue"})
	{
		const std::string file = Photograph("Image { place: 'fill'; color: '" + color + "' }");
		const int from = color == "red" ? 0 : 10;
		// This must be taken before the assets grow. Both lists gain one entry in each round, so
		// the same comma serves for both.
		const std::string comma = assets.empty() ? "" : ",";
		assets += comma + R"({"id": ")" + color +
				  R"(", "w": 270, "h": 480, "u": "", "e": 1, "p": "data:image/png;base64,)" + ToBase64(file) + R"("})";
		layers += comma + R"({"ty": 2, "refId": ")" + color + R"(", "st": 0, "ip": )" + std::to_string(from) +
				  R"(, "op": )" + std::to_string(from + 10) + R"(, "ks": {
			"o": {"k": 100}, "p": {"k": [0, 0]}, "a": {"k": [0, 0]}, "s": {"k": [100, 100]}}})";
	}
	figure.SetData(
		Figure_Data::Read(R"({"v": "5.5.7", "fr": 10, "ip": 0, "op": 20, "w": 270, "h": 480, "assets": [)" + assets +
						  R"(], "layers": [)" + layers +
						  R"(], "markers": [{"tm": 0, "cm": "angry", "dr": 10}, {"tm": 10, "cm": "sad", "dr": 10}]})"));
	figure.Play("angry", true);
	const std::size_t angry = Screen();
	figure.Play("sad", true);
	// The change between pictures takes time: at 0.15 seconds the screen is neither of the two,
	// and by 0.45 it is done.
	Advance(0.15);
	const std::size_t between = Screen();
	Advance(0.3);
	const std::size_t sad = Screen();
	EXPECT_NE(between, angry);
	EXPECT_NE(between, sad);
	EXPECT_NE(sad, angry);
	Advance(0.2);
	EXPECT_EQ(Screen(), sad) << "nothing is left of the one before";
	figure.Play("angry", true);
	Advance(0.5);
	EXPECT_EQ(Screen(), angry);
}
