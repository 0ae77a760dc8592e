/*
 * Checks the camera's arithmetic and the drawing of sprites in a World. The first test compares
 * computed positions only, while the others compare whole photographs of the screen with
 * photographs of plain images. The last one needs an engine that runs by itself, so a coroutine
 * does its work between frames and finally quits the engine.
 */
#include "platform/scene/world.h"

#include "platform/app/async.h"
#include "screen_test.h"

TEST_F(Engine_Test, TheCameraShowsItsPieceOfTheWorld)
{
	const Node view = Make(R"(Node {
		place: "fill"
		World {
			objectName: "world"
			Camera { objectName: "camera"; orthographicSize: 5 }
			Node { objectName: "background"; anchoredPosition: "0,15"; sizeDelta: "4x2" }
		}
	})");
	const Camera camera(view.Find("world/camera"));
	const Node background = view.Find("world/background");
	const auto expectNear = [](Vec2 a, Vec2 b) {
		EXPECT_NEAR(a.x, b.x, 0.01);
		EXPECT_NEAR(a.y, b.y, 0.01);
	};
	expectNear(background.WorldPosition(), {0, 15});
	// The screen is 1080x1920 here, and orthographicSize is half of the visible height in units.
	// With 5, one unit is 960 / 5 = 192 pixels, so the point (1, 5) lies at 540 + 192 = 732 and
	// 960 + 960 = 1920.
	expectNear(camera.ToScreen({0, 0}), {540, 960});
	expectNear(camera.ToScreen({1, 5}), {732, 1920});

	camera.SetPosition({0, 15});
	expectNear(camera.ToScreen(background.WorldPosition()), {540, 960});

	// The picture seems to turn against the camera.
	camera.SetRotation(90);
	camera.SetOrthographicSize(10);
	// With size 10 a unit is 96 pixels. The point lies one unit to the right of the camera, and
	// after the quarter turn it appears one unit below the centre.
	expectNear(camera.ToScreen({1, 15}), {540, 960 - 96});
	// Half of 4x2 added to the centre (0, 15) gives (2, 16); the camera's turn doesn't touch world
	// positions.
	expectNear(background.WorldCorners()[2], {2, 16});
	background.SetWorldPosition({3, 4});
	expectNear(background.Position(), {3, 4});
}

TEST_F(Screen_Test, ASpriteIsDarkenedByItsColour)
{
	const auto plain = [this](const std::string& color) {
		return Photograph("Image { place: 'fill'; color: '" + color + "' }");
	};
	const std::string red = plain("#ff0000"), green = plain("#00ff00"), yellow = plain("#ffff00"),
					  black = plain("black");

	const Node view = Make(
		R"(Node { place: "fill"; World { objectName: "world"; Sprite { objectName: "sprite" } Camera { orthographicSize: 0.5 } } })");
	const Sprite sprite(view.Find("world/sprite"));
	const Picture picture = Picture::Read(yellow);
	// At 480 pixels per unit the photograph is 270 / 480 = 0.5625 wide and 1 high. The camera with
	// size 0.5 shows exactly one unit of height, so the sprite fills the screen and can be
	// compared with the plain images.
	picture.SetPixelsPerUnit(480);
	sprite.SetPicture(picture);
	EXPECT_EQ(sprite.Size(), Vec2(0.5625, 1));
	EXPECT_EQ(Photograph(), yellow);
	// The colour is multiplied with the picture: yellow times red leaves red, and yellow times
	// green leaves green.
	sprite.SetColor({1, 0, 0, 1});
	EXPECT_EQ(Photograph(), red);
	sprite.SetColor({0, 1, 0, 1});
	EXPECT_EQ(Photograph(), green);
	sprite.SetColor({0, 0, 0, 1});
	EXPECT_EQ(Photograph(), black);
	sprite.SetColor({1, 1, 1, 0});
	EXPECT_EQ(Photograph(), black);
}

TEST_F(Screen_Test, ASpriteIsUnpackedWhenTheCameraSeesIt)
{
	const std::string yellow = Photograph("Image { place: 'fill'; color: '#ffff00' }");
	const Node view = Make(R"(Node { place: "fill"; World { objectName: "world"
		Sprite { objectName: "shown" } Sprite { objectName: "above"; anchoredPosition: "0,15" }
		Sprite { objectName: "hidden"; active: false } Camera { objectName: "camera"; orthographicSize: 0.5 } } })");
	std::map<std::string, int> unpacked;
	for (const char* name : {"shown", "above", "hidden"})
	{
		// The comma counts the call and then returns the file, so the map tells how often each
		// picture was unpacked.
		const Packed_Picture picture([&, name] { return ++unpacked[name], yellow; });
		picture.SetPixelsPerUnit(480);
		Sprite(view.Find("world").Find(name)).SetPicture(picture);
	}
	unpacked.clear();
	EXPECT_EQ(Photograph(), yellow);
	EXPECT_THAT(unpacked, testing::ElementsAre(testing::Pair("shown", 1)));
	view.Find("world/camera").SetPosition({0, 15});
	EXPECT_EQ(Photograph(), yellow);
	// The first sprite isn't unpacked a second time, and the inactive one never is, although it
	// stands where the camera looked first.
	EXPECT_THAT(unpacked, testing::ElementsAre(testing::Pair("above", 1), testing::Pair("shown", 1)));
}

TEST_F(Screen_Test, TheGameGoesOnWhileABackgroundIsMadeReady)
{
	const std::string file = Photograph("Image { place: 'fill'; color: 'yellow' }");
	// The old engine has to go first: the assignment alone would build the new one while the old
	// one still exists.
	engine.reset();
	engine = std::make_unique<Engine>(Engine::Settings{.window = true, .size = {270, 480}, .dataFolder = folder});
	std::vector<bool> isShown;
	// The lambda captures nothing and takes parameters instead. Parameters live in the coroutine's
	// frame, whereas captures would die with the temporary lambda at the first suspension.
	Forget([](Screen_Test* test, std::string file, std::vector<bool>* isShown) -> Task<> {
		co_await NextFrame();
		const std::string nothing = test->Photograph();
		const Node view = test->Make("Node { place: 'fill'; World { Sprite {} Camera { orthographicSize: 1 } } }");
		view.GetDown<Sprite>().SetPicture(Packed_Picture([file] { return file; }));
		// The first photograph must still look empty, which shows that the frame didn't wait for
		// the picture.
		isShown->push_back(test->Photograph() != nothing);
		Cancel_Source patience;
		// Limits the wait, so that a picture that never appears can't keep the engine running
		// forever.
		patience.CancelAfter(10);
		isShown->push_back(co_await Until([&] { return test->Photograph() != nothing; }, patience.Token()));
		test->engine->Quit();
	}(this, file, &isShown));
	engine->Run();
	EXPECT_THAT(isShown, testing::ElementsAre(false, true));
}
