/*
 * Checks how a text is written letter by letter, and how an image and tags follow their text.
 * Write() starts the writer with a callback that logs "written", and the Story mediator logs
 * "ended" when the notification comes, so the log proves both and their order. Pictures of the
 * screen are compared with those of the same line revealed by hand up to a known number of
 * letters.
 */
#include "ui/widgets/text_writer.h"

#include "core/facade.h"
#include "screen_test.h"
#include "ui/widgets/text_widgets.h"

namespace
{
// Logs the notifications that a text is complete.
struct Story : Mediator
{
	// The notification is heard only after the fixture has registered this mediator with the
	// facade.
	explicit Story(Facade& facade) : Mediator("Story", facade)
	{
		Hear(TextWriter::TypingOrMotionEnded, [this] { log += "ended "; });
	}
	std::string log;
};

struct Writer_Test : Screen_Test
{
	Facade& facade = Facade::GetInstance();
	std::shared_ptr<Story> story = std::make_shared<Story>(facade);
	Text text{Make("Text { classes: ['TextWriter']; color: 'white'; place: 'fill'; fontSize: 120 }")};
	Ref<TextWriter> writer = text.Get<TextWriter>();

	Writer_Test() { facade.RegisterMediator(story); }
	// The facade is shared by the whole process, so it is emptied before the next test.
	~Writer_Test() override { facade.Clear(); }

	void Write(std::string_view line)
	{
		text.SetText(line);
		writer->EnableWriter([this] { story->log += "written "; });
	}
	// Changes the text itself, so reference pictures are taken before the writer starts or after
	// it is done.
	std::size_t Shows(std::string_view line, int letters)
	{
		text.SetText(line);
		text.Reveal(letters);
		return Screen();
	}
};
}

TEST_F(Writer_Test, WritesSixtyLettersInASecond)
{
	// The tags are not written as letters: 16 remain. At 60 a second, 0.02 seconds give 1.2 and
	// show one, 0.07 give 4.2 and show four, and 0.27 give 16.2 and end the line.
	const std::string line = "<b>Once</b> upon a <color=red>time</color>";
	Write(line);
	const std::size_t empty = Screen();
	engine->Frame(0.01);
	EXPECT_EQ(Screen(), empty) << "less than a letter";
	engine->Frame(0.01);
	const std::size_t one = Screen();
	engine->Frame(0.05);
	const std::size_t four = Screen();
	engine->Frame(0.1);
	EXPECT_EQ(story->log, "");
	engine->Frame(0.1);
	EXPECT_EQ(story->log, "written ended ");
	const std::size_t all = Screen();

	EXPECT_EQ(Shows(line, 1), one);
	EXPECT_EQ(Shows(line, 4), four);
	EXPECT_EQ(Shows(line, 99), all);
	// Four different pictures prove that the comparisons above could have failed.
	EXPECT_EQ(std::set({empty, one, four, all}).size(), 4);
}

TEST_F(Writer_Test, LosesNoTimeBetweenTheFrames)
{
	// Each frame is worth 1.5 letters. After 39 frames 58.5 are due, and the 40th completes the
	// 60. Dropping the halves would leave the line at 40 letters.
	Write(std::string(60, 'a'));
	for (int frame = 0; frame < 39; ++frame)
		engine->Frame(0.025);
	EXPECT_EQ(story->log, "");
	engine->Frame(0.025);
	EXPECT_EQ(story->log, "written ended ");
}

TEST_F(Writer_Test, EndsAtOnceWithNothingToWrite)
{
	// A lone question mark counts as nothing to write, just like an empty text, and both end in a
	// frame of no length.
	for (const char* line : {"", "?"})
	{
		story->log.clear();
		Write(line);
		engine->Frame(0);
		EXPECT_EQ(story->log, "written ended ");
	}
}

TEST_F(Writer_Test, CanBeHiddenStoppedAndHurried)
{
	const std::string line = "Good evening, Miss Hart.";
	const std::size_t all = Shows(line, 99);
	const std::size_t empty = Shows(line, 0);

	text.SetText("");
	// The text is hidden while still empty, and a line set afterwards must stay hidden as well.
	writer->ForceMakeTransparent(true);
	text.SetText(line);
	EXPECT_EQ(Screen(), empty) << "the line waits for its bubble";
	Write(line);
	// The line would need 24 / 60 = 0.4 seconds, so two seconds show that a hidden writer does not
	// go on in secret.
	Advance(2);
	EXPECT_EQ(Screen(), empty);
	EXPECT_EQ(story->log, "");
	writer->ForceMakeTransparent(false);
	EXPECT_EQ(Screen(), empty) << "it begins anew";
	Advance(0.1);
	const std::size_t begun = Screen();
	EXPECT_NE(begun, empty);
	writer->ForceMakeTransparent(false);
	EXPECT_EQ(Screen(), begun) << "nothing to bring back";

	// Stopping shows the whole line but calls neither the callback nor the notification.
	writer->DisableWriter();
	EXPECT_EQ(Screen(), all);
	Advance(2);
	EXPECT_EQ(story->log, "");

	TextWriter::SetDebugFastWrite(true);
	Write(line);
	engine->Frame(0.02);
	// The switch is static, so it is turned back before the check and does not reach other tests.
	TextWriter::SetDebugFastWrite(false);
	EXPECT_EQ(story->log, "written ended ");
}

TEST_F(Engine_Test, AnImageStaysBehindTheLastLetter)
{
	const Text text(Make(R"(Text {
		property real offsetX: 50
		classes: ["Text_Image_After"]; pivot: "0,1"; text: "Rose"
		Image { objectName: "image"; place: "top left" }
	})"));
	const Node image = text.Find("image");
	// The pivot puts the left edge of the text at 0, so this is the gap between its end and the
	// image.
	const auto distance = [&] { return image.Position().x - text.PreferredWidth(); };
	Advance(0.1);
	const float before = distance();
	EXPECT_NEAR(before, 40, 10);
	text.SetText("Rosemary and Rose");
	Advance(0.1);
	EXPECT_NEAR(distance(), before, 1);

	const Vec2 place = image.Position();
	text.SetText("");
	Advance(0.1);
	// An empty text has no last letter, and the image keeps its place.
	EXPECT_EQ(image.Position(), place);
}

TEST_F(Engine_Test, TagsTakeTheirColoursInTurn)
{
	const Node tag = Make(R"(Node {
		property bool isUesBgColor: true
		property string bgColor: ["#ff0000", "#00ff00", "#0000ff"].join(" ")
		classes: ["TagsText"]
		Image { objectName: "bgTemplate"; Text { objectName: "textTemplate" } }
	})");
	const auto label = tag.Get<TagsText>();
	label->OnSetText("Romance");
	// There are three colours, so number 4 starts over: 4 % 3 = 1, the green one.
	label->OnSetBg(4);
	EXPECT_EQ(Text(tag.Child(0).Child(0)).GetText(), "Romance");
	EXPECT_EQ(Image(tag.Child(0)).GetColor(), (Color{0, 1, 0, 1}));
}
