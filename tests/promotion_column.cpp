/*
 * Names one window after another as the one in front, and looks each time whether the lobby's
 * promotion icon is still seen. The steps share one running game, so each starts from the state
 * that the step before has left.
 */
#include "lobby/promotions/promotion_column.h"

#include "game_test.h"

TEST_F(Game_Test, PromotionIconsFollowTheWindowInFront)
{
	WriteText(DataPath({"wcp"}), R"({"isActive": true})");
	const auto isIconSeen = [this] {
		Advance(0.5);
		return bool(Seen("promotion"));
	};
	const auto toFront = [this](const char* window) {
		facade.SendNotification(Mediator_Lobby_Window::SetActivePromotionIconsLayout, window);
	};
	StartGameAndGoToLobby();
	EXPECT_TRUE(isIconSeen());
	EXPECT_FALSE(Seen("countdown", Seen("promotion"))) << "a present waits for ever";
	toFront("Mediator_UI_Shop_Window");
	EXPECT_FALSE(isIconSeen());
	toFront(Mediator_Lobby_Window::Name);
	EXPECT_TRUE(isIconSeen());

	Get<Mediator_Lobby_Window>(facade).ClickRankButton();
	toFront(Mediator_Lobby_Window::Name);
	EXPECT_FALSE(isIconSeen()) << "it would cover the ranking";
	Get<Mediator_Lobby_Window>(facade).ClickHomeBtn();
	toFront(Mediator_Lobby_Window::Name);
	EXPECT_TRUE(isIconSeen());

	// While the sequence is locked, the lobby in front isn't enough to bring the icons back. The
	// reset shows them by itself.
	facade.SendNotification(Mediator_Active_Promotions_Panel::ShowLockedSequence, "Mediator_UI_Piggy_Bank_Button");
	toFront(Mediator_Lobby_Window::Name);
	EXPECT_FALSE(isIconSeen());
	facade.SendNotification(Mediator_Active_Promotions_Panel::ResetLockStatus, "Mediator_UI_Piggy_Bank_Button");
	EXPECT_TRUE(isIconSeen());
	EXPECT_TRUE(Get<Mediator_Active_Promotions_Panel>(facade).FindIcon("Mediator_UI_Weekly_Calendar_Icon"));
}
