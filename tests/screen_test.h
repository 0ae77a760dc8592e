#pragma once

#include "engine_test.h"

#include <fstream>
#include <sstream>

// For tests of what the player sees. A small screen is drawn fast.
struct Screen_Test : Engine_Test
{
	Screen_Test()
	{
		engine.reset();
		engine = std::make_unique<Engine>(Engine::Settings{.size = {270, 480}, .dataFolder = folder});
	}

	// The current frame as the content of a picture file: equal frames give equal files.
	std::string Photograph()
	{
		engine->SavePicture(folder / "screen.png");
		std::ostringstream content;
		content << std::ifstream(folder / "screen.png").rdbuf();
		return content.str();
	}
	// The same, with this view added for the picture only.
	std::string Photograph(std::string_view qml)
	{
		const Node view = Make(qml);
		const std::string picture = Photograph();
		view.Destroy();
		return picture;
	}
	// Hashes of the pictures, which are short enough to print when a test fails.
	std::size_t Screen() { return std::hash<std::string>()(Photograph()); }
	std::size_t Draw(std::string_view qml) { return std::hash<std::string>()(Photograph(qml)); }
	// Expects `shown`, which fills the screen, to look the same as the view in `qml`.
	void ExpectSame(const Node& shown, const std::string& qml)
	{
		const std::size_t picture = Screen();
		shown.SetActive(false);
		EXPECT_EQ(picture, Draw(qml)) << qml;
		shown.SetActive(true);
	}
};
