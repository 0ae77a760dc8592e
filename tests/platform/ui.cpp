/*
 * Checks how texts are measured, broken into lines, shortened and revealed, and how pictures,
 * masks and panels look. Text tests build an object from a line of QML and read its length, size
 * and line starts. Drawing tests compare whole renderings: Screen and Draw return a number for
 * what is shown, and ExpectSame compares an object with another description. The expected side is
 * mostly made of plain rectangles, so a feature is checked by something simpler that has to look
 * the same.
 */
#include "platform/scene/ui.h"

#include "screen_test.h"

using testing::ElementsAre;

// Whether the last line lies within the rectangle, whose middle is the text's origin.
static bool Fits(const Text& text)
{
	// Heights grow upwards, so the lower edge of the last character is compared with the lower
	// edge of the text, half its height below the middle. The text needs at least one character.
	return text.CharacterRect(text.Length() - 1).position.y >= -text.Size().y / 2;
}

TEST_F(Screen_Test, TextIsMeasuredWhileHidden)
{
	const Text text(Make("Text { active: false; sizeDelta: '300x100'; fontSize: 40; align: 'top left' }"));
	text.SetText("One <b>two</b> three four <u> five");
	// The tags around "two" don't count, but the lone <u> stays as text: 19 + 3 + 5 = 27. The
	// second line begins at 14, with "four".
	EXPECT_EQ(text.Length(), 27);
	EXPECT_GT(text.PreferredWidth(), 500);
	EXPECT_THAT(text.LineStarts(), ElementsAre(0, 14));
	const float lines = text.PreferredHeight();
	EXPECT_LT(Text(Make("Text { sizeDelta: '300x0'; fontSize: 40; lineSpacing: 0.5; text: 'One two three four' }"))
				  .PreferredHeight(),
		lines);

	const std::string halfMarkup = "i> >b< 5 >size=36< >color";
	text.SetText(halfMarkup);
	EXPECT_EQ(text.Length(), int(halfMarkup.size())) << "what is no whole tag stays as it is";

	text.SetMarkup(false);
	text.SetText("<b>two</b>");
	EXPECT_EQ(text.Length(), 10);
	text.SetText("");
	EXPECT_EQ(text.Length(), 0);
}

TEST_F(Screen_Test, TextTakesTheSizeOfItsWords)
{
	const Text label(Make("Text { text: 'Play' }"));
	const Vec2 size = label.Size();
	EXPECT_EQ(size, (Vec2{label.PreferredWidth(), label.PreferredHeight()}));
	label.SetText("Play again");
	EXPECT_GT(label.Size().x, size.x);
	EXPECT_EQ(label.Size().y, size.y);
	EXPECT_EQ(Make("Text { text: 'Many words in one line' }").Size().y, size.y);
	// Code can set a width.
	const float narrow = label.Size().x - 1;
	// One unit less than the words need is enough to break the line, and the height follows with a
	// second line.
	label.SetWidth(narrow);
	EXPECT_EQ(label.Size(), (Vec2{narrow, 2 * size.y}));

	const Text paragraph(Make("Text { text: 'Some words that need two lines'; sizeDelta: '300x0' }"));
	EXPECT_EQ(paragraph.Size().y, 2 * size.y);
	paragraph.SetWidth(1000);
	EXPECT_EQ(paragraph.Size().y, size.y);
	// From here on the size no longer follows the words, so three lines leave the height as it
	// was.
	paragraph.SetFit(false, false);
	paragraph.SetText("Some words\nand\nmore");
	EXPECT_EQ(paragraph.Size().y, size.y);
}

TEST_F(Screen_Test, CentredLinesHaveAboutTheSameLength)
{
	const Text text(Make("Text { sizeDelta: '600x0'; fontSize: 40; text: 'One word would be left over for the end' }"));
	EXPECT_THAT(text.LineStarts(), ElementsAre(0, 32));
	text.SetAlign(Text::Align::center);
	// Aligned to the left, the first line takes what fits and leaves "the end" for the second.
	// Centred, it ends after "be" already, and the second begins with "left" at 18.
	EXPECT_THAT(text.LineStarts(), ElementsAre(0, 18));
	const Rect first = text.CharacterRect(0);
	const Rect last = text.CharacterRect(16);
	// Character 16 is the last letter of the first line. Both ends of the line are equally far
	// from the middle, so the space after it doesn't shift the line.
	EXPECT_NEAR(first.position.x, -(last.position.x + last.size.x), 1);
	// Words stay whole.
	text.SetText("Incomprehensibilities overwhelm");
	EXPECT_THAT(text.LineStarts(), ElementsAre(0, 22));
}

TEST_F(Screen_Test, ChineseLinesEndWhereTheSentencePauses)
{
	for (const char* align : {"left", "center"})
	{
		const Text text(Make("Text { sizeDelta: '700x0'; fontSize: 40; align: '" + std::string(align) + "' }"));
		text.SetText("再来个假名字。要一听就有座城堡的那种。");
		// At size 40, about 17 characters fit into 700. The text has 19, and the line ends after
		// the full stop at 7 instead of where the room runs out.
		EXPECT_THAT(text.LineStarts(), ElementsAre(0, 7));
		// Lines also end between words. A number stays with the word that it counts.
		text.SetText("所以全剧就他一个人穿了条像样的裤子。");
		EXPECT_THAT(text.LineStarts(), ElementsAre(0, 9));
		text.SetText("薇拉昨晚又数了十七把银勺子和银叉子。");
		EXPECT_THAT(text.LineStarts(), ElementsAre(0, 10));
		text.SetText("她什么都贴标签。“银器”，“圣诞节”，“乳牙”。");
		EXPECT_THAT(text.LineStarts(), ElementsAre(0, 13));
	}
	// The last line of a paragraph never holds just one word.
	const Text block(Make("Text { sizeDelta: '600x0'; fontSize: 40 }"));
	block.SetText("他们彬彬有礼，饥肠辘辘，谁也说不清为什么吵架。只要能聊到六点，他们也许会发现，自己喜欢对方。");
	for (float width = 400; width <= 800; width += 40)
	{
		block.SetWidth(width);
		// The difference is the number of characters in the last line, with the full stop.
		EXPECT_GT(block.Length() - block.LineStarts().back(), 2) << width;
	}
	// Words in another script aren't broken.
	block.SetWidth(400);
	block.SetText("Extraordinary applications\n所以全剧就他一个人穿了条像样的裤子。");
	EXPECT_THAT(block.LineStarts(), ElementsAre(0, 14, 27, 36));
	// Two punctuation marks in a row take less room.
	const Text text(Make("Text { fontSize: 40; text: '“太大了。”' }"));
	// Six characters of full width would take 240. The full stop and the closing quotation mark
	// share one and a half widths, which leaves 220.
	EXPECT_NEAR(text.PreferredWidth(), 5.5 * 40, 1);
}

TEST_F(Screen_Test, BrokenLinesAreAsWideAsTheirWords)
{
	for (const char* align : {"center", "left"})
	{
		const Text text(Make("Text { widest: 600; fontSize: 40; align: '" + std::string(align) +
							 "'; text: 'One line that is a few words too long' }"));
		EXPECT_EQ(text.LineStarts().size(), 2);
		// The character before the second line is a space, so the last letter of the first line is
		// two before it.
		const int last = text.LineStarts()[1] - 2;
		const Rect letter = text.CharacterRect(last);
		// The text ends near its last letter instead of keeping the full 600 that it may take.
		EXPECT_NEAR(text.Size().x / 2, letter.position.x + letter.size.x, 30) << align;
		text.SetText("One");
		EXPECT_EQ(text.Size().x, text.PreferredWidth());
	}
}

TEST_F(Screen_Test, TextShrinksToFit)
{
	const Text text(
		Make("Text { sizeDelta: '300x60'; fontSize: 40; text: 'Far too many words for such a little box' }"));
	EXPECT_FALSE(Fits(text));
	// Only a smallest size lets the text shrink. Before that it keeps its 40 and runs out of the
	// box.
	text.SetSmallestFontSize(10);
	EXPECT_TRUE(Fits(text));
	EXPECT_GT(text.LineStarts().size(), 1);
	// Words shrink before they are broken, also where there is room for a second line.
	text.SetHeight(200);
	text.SetText("Incomprehensibilities");
	EXPECT_THAT(text.LineStarts(), ElementsAre(0));
}

TEST_F(Screen_Test, TextEndsInDotsWhereItDoesNotFit)
{
	const Text title(Make("Text { shortens: true; sizeDelta: '300x110'; fontSize: 40 }"));
	title.SetText("A <b>short</b> one");
	EXPECT_EQ(title.Length(), 11);
	title.SetText("A <b>story</b> whose title never comes to an end, however long one waits");
	EXPECT_TRUE(Fits(title));
	EXPECT_GT(title.Length(), 15);
	EXPECT_LT(title.Length(), 50);
	// No word is cut in a paragraph.
	std::string words;
	for (int i = 0; i < 50; ++i)
		words += "word ";
	title.SetText(words);
	// The three dots count as characters. What is left ends with a whole "word", so dividing by
	// the 5 characters of "word " leaves 4.
	EXPECT_EQ((title.Length() - 3) % 5, 4);
	// The dots don't follow a comma.
	words.clear();
	for (int i = 0; i < 50; ++i)
		words += "word, ";
	title.SetText(words);
	// Each piece has 6 characters now. The rest of 4 shows that the comma has gone as well as the
	// space.
	EXPECT_EQ((title.Length() - 3) % 6, 4);
	// Each letter is followed by its accent.
	std::string accents;
	for (int i = 0; i < 100; ++i)
		accents += "e\u0301";
	title.SetText(accents);
	// A letter and its accent are two characters, so an odd number would mean that an accent was
	// cut off its letter.
	EXPECT_EQ((title.Length() - 3) % 2, 0);
	title.SetHeight(1000);
	// The full text is kept behind the dots and comes back as soon as there is room.
	EXPECT_EQ(title.Length(), 200);
}

TEST_F(Screen_Test, TextRunsInTheDirectionOfItsScript)
{
	const Text text(Make("Text { sizeDelta: '900x200'; text: 'مرحبا بالعالم'; align: 'left' }"));
	// Characters are numbered in reading order, so in Arabic the first one lies furthest to the
	// right and the last one, 12, furthest to the left.
	EXPECT_GT(text.CharacterRect(0).position.x, text.CharacterRect(12).position.x);
	// The alignment "left" isn't mirrored.
	EXPECT_NEAR(text.CharacterRect(12).position.x, -450, 1);
	text.SetAlign(Text::Align::right);
	EXPECT_NEAR(text.CharacterRect(0).position.x + text.CharacterRect(0).size.x, 450, 1);
	SetReadsFromRight(true);
	text.SetText("VIP هدية");
	EXPECT_GT(text.CharacterRect(0).position.x, text.CharacterRect(7).position.x) << "also when it begins in Latin";
	text.SetText("Valentina!");
	// A text in Latin letters alone still runs from the left, and its exclamation mark stays at
	// the right end.
	EXPECT_LT(text.CharacterRect(0).position.x, text.CharacterRect(9).position.x);
	// The setting isn't part of this text, so it is put back before the next ones are measured.
	SetReadsFromRight(false);

	// A line of Arabic or Thai takes about as much room as one of English.
	const float arabic = text.PreferredHeight();
	text.SetText("ไทย");
	const float thai = text.PreferredHeight();
	text.SetText("English");
	EXPECT_NEAR(arabic, text.PreferredHeight(), 5);
	EXPECT_NEAR(thai, text.PreferredHeight(), 5);
	// Thai lines end between words, although there are no spaces.
	text.SetText("ภาษาไทยเป็นภาษาที่มีระดับเสียงของคำแน่นอนหรือวรรณยุกต์");
	text.SetWidth(650);
	EXPECT_THAT(text.LineStarts(), ElementsAre(0, 30));
	// A line preferably ends with a phrase, at a space. The space in "เร็ว ๆ" doesn't end a phrase.
	text.SetText("ผมรู้ว่าคุณจะมาหาผมเร็ว ๆ นี้ แต่ผมไม่เคยรู้เลยว่าเมื่อไรกันแน่");
	EXPECT_THAT(text.LineStarts(), ElementsAre(0, 30));
}

TEST_F(Screen_Test, TextIsRevealedLetterByLetter)
{
	for (const char* words :
		{"A <color=#ff8800>golden</color> <b>kiss</b> \U0001F496 at midnight", "مرحبا <b>بالعالم</b> لا إله"})
	{
		const Text text(Make("Text { sizeDelta: '500x200' }"));
		text.SetText(words);
		const std::size_t whole = Screen();
		EXPECT_FALSE(text.Reveal(0));
		const std::size_t nothing = Screen();
		EXPECT_NE(nothing, whole);
		for (int shown = 1; shown < text.Length(); ++shown)
		{
			// Reveal tells whether the whole text is shown. Drawing after every step makes sure
			// that the final picture is also right when it grows out of partial ones.
			EXPECT_FALSE(text.Reveal(shown));
			Screen();
		}
		EXPECT_TRUE(text.Reveal(text.Length()));
		EXPECT_EQ(Screen(), whole);
		EXPECT_FALSE(text.Reveal(0));
		EXPECT_EQ(Screen(), nothing);
		// The next round compares whole screens too, so this text has to go first.
		text.Destroy();
	}
}

TEST_F(Screen_Test, ImageTakesTheSizeOfItsPicture)
{
	const Image image(Make("Image {}"));
	const Picture heart = LoadPicture("effects/heart");
	image.SetPicture(heart);
	EXPECT_GT(image.Size().x, 0);
	EXPECT_EQ(image.Size(), heart.NativeSize());
}

TEST_F(Screen_Test, ImagesShowWhatTheirViewSays)
{
	const std::size_t half = Draw("Image { sizeDelta: '200x400'; color: '#b473de' }");
	// The image reaches from -100 to 300, and its left half from -100 to 100: the same place as
	// the plain image of 200.
	EXPECT_EQ(Draw("Image { anchoredPosition: '100,0'; sizeDelta: '400x400'; color: '#b473de'; fill: 0.5 }"), half);
	// This image reaches from -600 to 200, so its upper half fills the 400 around the middle.
	EXPECT_EQ(Draw("Image { sizeDelta: '200x800'; color: '#b473de'; fill: 0.5; fillFrom: 'top'; "
				   "anchoredPosition: '0,-200' }"),
		half);
	EXPECT_EQ(Draw("Image { sizeDelta: '200x400'; gradient: ['#b473de', '#b473de'] }"), half);
	EXPECT_NE(Draw("Image { sizeDelta: '200x400'; gradient: ['#b473de', 'white'] }"), half);
	EXPECT_NE(Draw("Image { sizeDelta: '200x400'; color: '#b473de'; radius: 40 }"), half);
	EXPECT_NE(Draw("Image { sizeDelta: '200x400'; color: '#b473de'; shadowColor: 'white' }"), half);
	// The first two digits are the alpha. A fully transparent image casts no shadow either, so the
	// screen stays as empty as with a bare node.
	EXPECT_EQ(
		Draw("Image { sizeDelta: '200x400'; color: '#00b473de'; radius: 40; shadowColor: 'white' }"), Draw("Node {}"));
}

TEST_F(Screen_Test, APanelIsTheSameAllAlongItsMiddle)
{
	// With this screen size, hardly any length is a whole number of pixels.
	engine.reset();
	// The old engine has to be gone by now: the new one is built before the assignment would
	// destroy the old one, and two would exist at once.
	engine = std::make_unique<Engine>(Engine::Settings{.size = {271, 487}, .dataFolder = folder});
	const auto middleOf = [this](const std::string& panel) {
		return Draw("Node { sizeDelta: '200x200'; clip: true; Image { " + panel + " } }");
	};
	// The clip shows just the inner 200, so the edges of the panel, which may fall between pixels,
	// don't matter.
	const std::size_t white = middleOf("sizeDelta: '400x400'; color: 'white'");
	for (int width = 500; width < 560; ++width)
		EXPECT_EQ(middleOf("sizeDelta: '" + std::to_string(width) + "x400'; gradient: ['white', 'white']"), white)
			<< width;
}

TEST_F(Screen_Test, PicturesAreSlicedJoinedFittedAndMasked)
{
	const auto photograph = [&](std::string_view qml) { return Picture::Read(Photograph(qml), "photo"); };
	const Picture frame =
		photograph("Image { place: 'fill'; color: 'yellow'; Image { place: 'fill'; margin: 160; color: "
				   "'blue' } }");
	EXPECT_EQ(frame.Size(), (Vec2{270, 480}));
	const Image image(Make("Image { sizeDelta: '400x800' }"));
	// The picture is a quarter of the screen in size, so the margin of 160 is 40 in it. With
	// borders of 40, the yellow frame keeps that width when the picture is stretched to 400 by
	// 800.
	frame.SetBorders({40, 40, 40, 40});
	image.SetPicture(frame);
	const std::size_t sliced = Screen();
	image.SetActive(false);
	EXPECT_EQ(sliced,
		Draw("Image { sizeDelta: '400x800'; color: 'yellow'; Image { place: 'fill'; margin: 40; color: 'blue' } }"));

	const Picture red = photograph("Image { place: 'fill'; color: 'red' }");
	const Picture half = photograph("Image { sizeDelta: '540x960' }");
	const std::size_t expected = Draw("Image { sizeDelta: '540x960'; color: 'red' }");
	image.SetActive(true);
	image.SetWidth(1080);
	image.SetHeight(1920);
	// The colour comes from the first picture and the shape from the second, which covers the
	// middle half in both directions.
	image.SetPicture(Picture::Join(red, half));
	EXPECT_EQ(Screen(), expected);
	image.SetPicture(Picture::Join(red, {}));
	EXPECT_NE(Screen(), expected);
	image.SetNativeSize();
	EXPECT_EQ(image.Size(), (Vec2{270, 480}));
	image.Destroy();

	const auto fit = [this](const std::string& place, const Picture& picture) {
		const Image fitted(Make("Image { " + place + " }"));
		fitted.SetPicture(picture);
		const std::size_t shown = Screen();
		fitted.Destroy();
		return shown;
	};
	// The picture has the shape 9 to 16. At a height of 1280 it is 720 wide, which fits into the
	// 1000.
	EXPECT_EQ(fit("sizeDelta: '1000x1280'; fit: 'inside'", red), Draw("Image { sizeDelta: '720x1280'; color: 'red' }"));
	// To cover 1080, the picture grows fourfold to 1920 in height, and 400 of that stays visible.
	// Blue then begins 160 from either side: 1080 - 320 = 760.
	EXPECT_EQ(fit("sizeDelta: '1080x400'; fit: 'cover'", frame),
		Draw("Image { sizeDelta: '1080x400'; color: 'yellow'; Image { sizeDelta: '760x400'; color: 'blue' } }"));

	// A mask lies over another object, which moves.
	const Node area = Make("Node { sizeDelta: '1080x1920' }");
	const Image masked(Make("Image { sizeDelta: '1000x1600'; color: 'red' }"));
	masked.SetMask(Picture::Join(red, half), area);
	EXPECT_EQ(Screen(), expected);
	// Only the area moves. The shape follows it while the red image stays, which is large enough
	// to fill the shape in its new place.
	area.SetAnchoredPosition({40, 80});
	const std::size_t moved = Screen();
	masked.Destroy();
	EXPECT_EQ(moved, Draw("Image { anchoredPosition: '40,80'; sizeDelta: '540x960'; color: 'red' }"));

	EXPECT_FALSE(Picture::Read("no picture"));
	EXPECT_FALSE(LoadPicture("../secret"));
	EXPECT_EQ(TakeProblems().size(), 1u) << "somebody has misspelled it";
}

TEST_F(Screen_Test, PicturesArePaintedWhenTheyComeIntoSight)
{
	const std::string file = Photograph("Image { place: 'fill'; color: 'red' }");
	int readings = 0;
	const Packed_Picture picture([&] {
		++readings;
		return file;
	});
	const Node view = Make(R"(Image {
		sizeDelta: "1080x1920"
		clip: true
		color: "black"
		Node { sizeDelta: "1080x1920"; Image { anchoredPosition: "0,5000"; sizeDelta: "400x400" } }
	})");
	const Node strip = view.Child(0);
	Image(strip.Child(0)).SetPicture(picture);
	Screen();
	// Out of sight, the picture is read just to learn its size. Painting it needs a second
	// reading, once the strip has brought it back from 5000 to the middle.
	EXPECT_EQ(readings, 1) << "for its size";
	strip.SetAnchoredPosition({0, -5000});
	ExpectSame(view, "Image { place: 'fill'; color: 'black'; Image { sizeDelta: '400x400'; color: 'red' } }");
	EXPECT_EQ(readings, 2);
}

TEST_F(Screen_Test, APanelCutsAnImageByItsShape)
{
	const Node view = Make(R"(Node {
		place: "fill"
		Image { id: window; objectName: "window"; sizeDelta: "400x400"; radius: 80; color: "transparent" }
		Image { sizeDelta: "800x800"; color: "red"; maskArea: window.active ? window : null }
	})");
	const Node window = view.Find("window");
	const auto expect = [&](const std::string& panel) {
		ExpectSame(view, "Image { color: 'red'; radius: 80; " + panel + " }");
	};
	expect("sizeDelta: '400x400'");
	window.SetAnchoredPosition({80, 40});
	window.SetHeight(200);
	expect("sizeDelta: '400x200'; anchoredPosition: '80,40'");
	// Without a mask area the image is shown whole.
	window.SetActive(false);
	ExpectSame(view, "Image { color: 'red'; sizeDelta: '800x800' }");
	window.SetActive(true);
	expect("sizeDelta: '400x200'; anchoredPosition: '80,40'");
	// A panel without width cuts everything away, unlike no panel at all.
	window.SetWidth(0);
	expect("active: false");
}

TEST_F(Screen_Test, ThePanelThatCutsAnImageMayGo)
{
	const Node view = Make(R"(Node {
		place: "fill"
		Image { id: window; objectName: "window"; sizeDelta: "400x400" }
		Image { sizeDelta: "800x800"; color: "red"; maskArea: window }
	})");
	// A frame passes first, so that the panel is already in use when it is destroyed.
	Advance(0.1);
	view.Find("window").Destroy();
	ExpectSame(view, "Image { color: 'red'; sizeDelta: '800x800' }");
}

TEST_F(Screen_Test, AnElementFadesOutBetweenTwoHeights)
{
	const Node view = Make("Image { sizeDelta: '400x400'; color: 'red'; fadeOut: '100,300' }");
	// Both heights count from the top: the upper 100 stay opaque, the next 200 fade, and nothing
	// is left below 300. The fading follows a smooth curve: a quarter of the way down, 1 - (3 *
	// 0.25^2 - 2 * 0.25^3) is about 0.84.
	ExpectSame(view, R"(Node {
		Image { anchoredPosition: "0,150"; sizeDelta: "400x100"; color: "red" }
		Image { sizeDelta: "400x200"; gradient: [1, 0.84, 0.5, 0.16, 0].map(part => Qt.alpha("red", part)) }
	})");
}

TEST_F(Screen_Test, AShadeHasAHoleThatMoves)
{
	const Node view = Make(R"(Node {
		place: "fill"
		Image { place: "fill" }
		Cut_Out { place: "fill"; color: "black"; maskArea: hole }
		Node { id: hole; objectName: "hole"; sizeDelta: "400x200" }
	})");
	const Node hole = view.Find("hole");
	const auto expect = [&](const std::string& white) {
		// The shade is black except for the hole, through which the white image behind it shows. A
		// white rectangle on black has to look the same.
		ExpectSame(view, "Image { place: 'fill'; color: 'black'; Image { " + white + " } }");
	};
	expect("sizeDelta: '400x200'");
	// The hole reaches from 300 to 700, beyond the edge of the screen at 540, so only a part of it
	// shows.
	hole.SetAnchoredPosition({500, 80});
	expect("sizeDelta: '400x200'; anchoredPosition: '500,80'");
	// Far outside the screen, the hole leaves the shade whole.
	hole.SetAnchoredPosition({5000, 80});
	expect("active: false");
}
