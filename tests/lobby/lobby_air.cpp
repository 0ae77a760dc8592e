/*
 * Checks that the lobby's falling weather stops after a while without touches or behind another
 * window, and that a touch brings it back.
 */
#include "lobby/pages/lobby_air.h"

#include "game_test.h"
#include "settings/settings_window.h"

namespace
{
std::string season;
const Lobby_Effect effect([](const Facade&) { return season; });
}

TEST_F(Game_Test, SnowFallsOnlyBeforeAPlayerWhoIsThere)
{
	season = "Winter";
	StartGameAndGoToLobby();
	ShowLobby();
	// The effect was chosen when the lobby was shown, so clearing the season must not stop the
	// running snow.
	season.clear();
	const Particles snow(Seen("Winter"));
	ASSERT_TRUE(snow);
	EXPECT_FALSE(Seen("Autumn"));
	Advance(5);
	EXPECT_FALSE(snow.Living().empty());
	EXPECT_TRUE(snow.IsPlaying());

	Advance(Lobby_Air::lasts);
	EXPECT_FALSE(snow.IsPlaying());
	Advance(15);
	EXPECT_TRUE(snow.Living().empty()) << "the lobby is at rest";
	engine->Press({540, 900});
	Advance(0.1);
	EXPECT_TRUE(snow.IsPlaying());
	engine->CancelTouch();
	OpenWindow<Mediator_Settings_Window>(facade);
	Advance(1);
	EXPECT_FALSE(snow.IsPlaying()) << "another window is in front";
}
