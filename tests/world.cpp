/*
 * Checks how a camera maps the world to the screen, and that a sprite's colour multiplies its
 * picture. The first test moves, turns and zooms one camera, so its expectations depend on the
 * steps before them; the second compares photographs with plainly coloured ones.
 */
#include "platform/scene/world.h"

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
	expectNear(camera.ToScreen({0, 0}), {540, 960});
	// Half the height, 960, shows 5 units, so one is 192: 540 + 192 and 960 + 5 * 192.
	expectNear(camera.ToScreen({1, 5}), {732, 1920});

	camera.SetPosition({0, 15});
	expectNear(camera.ToScreen(background.WorldPosition()), {540, 960});
	expectNear(camera.FromScreen({732, 0}), {1, 10});

	// The picture seems to turn against the camera.
	camera.SetRotation(90);
	camera.SetOrthographicSize(10);
	// Twice the size halves the scale to 96. One unit to the right of the camera now appears below
	// the centre.
	expectNear(camera.ToScreen({1, 15}), {540, 960 - 96});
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
	// The picture must fill the view, which is 2 * 0.5 = 1 unit high, so 480 pixels make one unit.
	picture.SetPixelsPerUnit(480);
	sprite.SetPicture(picture);
	EXPECT_EQ(sprite.Size(), Vec2(0.5625, 1));
	EXPECT_EQ(Photograph(), yellow);
	sprite.SetColor({1, 0, 0, 1});
	EXPECT_EQ(Photograph(), red);
	sprite.SetColor({0, 1, 0, 1});
	EXPECT_EQ(Photograph(), green);
	sprite.SetColor({0, 0, 0, 1});
	EXPECT_EQ(Photograph(), black);
	sprite.SetColor({1, 1, 1, 0});
	EXPECT_EQ(Photograph(), black);
}
