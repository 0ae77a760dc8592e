/*
 * Runs the whole game for a new player and moves the server clock on by 15 days at a time, to see
 * the promo window appear, its button open the page, and the wait begin again.
 */
#include "offers/sibling_app.h"

#include "core/time/time_server.h"
#include "game_test.h"
#include "platform/app/device.h"

TEST_F(Game_Test, ThePlayerIsInvitedToTheOtherGameEveryTwoWeeks)
{
	WriteText(DataPath({"hvpp"}), "{}");
	StartGameAndGoToLobby();
	const auto window = [this] { return Seen("Window_UI_Halvetta_Promo"); };
	ShowLobby();
	EXPECT_FALSE(window()) << "he is new";
	Get<Proxy_Time_Server>(facade).debugTimeOffset += Days(15);
	ShowLobby();
	ASSERT_TRUE(window());
	engine->Tap(Seen("confirmButton").ToWorld({}));
	EXPECT_EQ(device::OpenedAddress(), backEnd.Address() + "pages/sister-game");
	auto& promo = Get<Proxy_Halvetta_Promo>(facade);
	EXPECT_FALSE(promo.IsTimeToShow());
	Get<Proxy_Time_Server>(facade).debugTimeOffset += Days(15);
	EXPECT_TRUE(promo.IsTimeToShow());
}
