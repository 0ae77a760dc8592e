/*
 * Checks that packed pictures, colours and moving lines are painted right, by comparing whole
 * screens. The fixture paints a yellow rounded image once, and its file then serves both as the
 * packed picture and as the expected result. Tests count or break the reading function to see when
 * a picture is unpacked.
 */
#include "platform/app/async.h"
#include "platform/scene/ui.h"
#include "screen_test.h"

using testing::ElementsAre;

namespace
{
struct Picture_Test : Screen_Test
{
	const std::string file = Photograph("Image { place: 'fill'; color: 'yellow'; radius: 300 }");
};
}

TEST_F(Picture_Test, APackedPictureLooksLikeAnyOther)
{
	const Packed_Picture packed([this] { return file; }, "cover");
	EXPECT_EQ(packed.Size(), (Vec2{270, 480}));
	const Image image(Make("Image { place: 'fill' }"));
	image.SetPicture(packed);
	EXPECT_EQ(Photograph(), file);
	EXPECT_FALSE(Packed_Picture([] { return "no picture"; }));

	bool isLost = false;
	// The constructor reads once for the size, while isLost is still false. The reading for the
	// pixels then throws, so nothing is painted and one problem is reported.
	image.SetPicture(Packed_Picture([&] { return isLost ? throw std::runtime_error("lost") : file; }));
	isLost = true;
	EXPECT_EQ(Screen(), Draw("Node {}"));
	EXPECT_EQ(TakeProblems().size(), 1);
}

TEST_F(Picture_Test, APictureIsUnpackedForAsLongAsSomethingIsPaintedOfIt)
{
	int readings = 0;
	const Image image(Make("Image { place: 'fill' }"));
	image.SetPicture(Packed_Picture([&] { return ++readings, file; }));
	EXPECT_EQ(Photograph(), file);
	image.SetColor({1, 0, 0, 1});
	const std::string red = Photograph();
	EXPECT_EQ(readings, 2) << "for its size and its pixels";
	// The red screen reused the pixels of the first one, but after four seconds they are gone: a
	// new colour costs a third reading.
	Advance(4);
	EXPECT_EQ(Photograph(), red);
	EXPECT_EQ(readings, 2);
	image.SetColor({1, 1, 1, 1});
	EXPECT_EQ(Photograph(), file);
	EXPECT_EQ(readings, 3);
}

TEST_F(Picture_Test, AThinLineLeavesNothingBehindWhereItMoves)
{
	const Node paper = Make("Image { place: 'fill'; color: 'white' }");
	const std::string line = "Image { place: 'top stretch'; sizeDelta: '0x2'; color: 'black'; anchoredPosition: '0,-";
	const Node moving = Make(line + "0' }");
	std::vector<std::size_t> moved, drawn;
	for (int y = 0; y < 9; ++y)
	{
		moving.SetAnchoredPosition({0, float(-y)});
		moved.push_back(Screen());
	}
	// The moving line must go first, or the freshly drawn screens would show it too.
	moving.Destroy();
	for (int y = 0; y < 9; ++y)
		drawn.push_back(Draw(line + std::to_string(y) + "' }"));
	EXPECT_EQ(moved, drawn);
	EXPECT_EQ(std::ranges::count(drawn, Screen()), 0) << "a line can't be seen";
}

TEST_F(Picture_Test, TheGameGoesOnWhileAPictureIsUnpacked)
{
	// The old engine must be gone before the new one is constructed; one assignment alone would
	// let both exist at once.
	engine.reset();
	engine = std::make_unique<Engine>(Engine::Settings{.window = true, .size = {270, 480}, .dataFolder = folder});
	std::vector<bool> isShown;
	// The coroutine outlives this temporary lambda, so it takes pointers as parameters, which its
	// frame keeps, and captures nothing.
	Forget([](Picture_Test* test, std::vector<bool>* isShown) -> Task<> {
		co_await NextFrame();
		const std::string nothing = test->Photograph();
		const Image image(test->Make("Image { place: 'fill'; active: false }"));
		image.SetPicture(Packed_Picture([test] { return test->file; }));
		co_await NextFrame();
		image.SetActive(true);
		isShown->push_back(test->Photograph() != nothing);
		Cancel_Source patience;
		patience.CancelAfter(10);
		isShown->push_back(co_await Until([&] { return test->Photograph() != nothing; }, patience.Token()));
		test->engine->Quit();
	}(this, &isShown));
	engine->Run();
	EXPECT_THAT(isShown, ElementsAre(false, true));
}
