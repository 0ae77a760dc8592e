/*
 * Plays through a timed diamond offer in the running game, from its announcement to its purchase
 * or its end. The fixture goes to the lobby, announces the offer and waits until its window has
 * opened, so each test begins with the window on the screen.
 */
#include "offers/lucky_offer.h"

#include "game_test.h"
#include "lobby/promotions/promotion_column.h"
#include "platform/services/store.h"
#include "wallet/wallet.h"

using testing::ElementsAre;

namespace
{
struct Lucky_Offer : Game_Test
{
	Lucky_Offer()
	{
		StartGameAndGoToLobby();
		AnnounceToPlayer({{.type = Names_Broadcast::LuckyOffer,
			.id = "lucky-1",
			.payload = R"({"paymentGroups": [{"groupNumber": 0, "sku": "com.orvane.quillmere.4_99_dollars",
				"crossedSku": "com.orvane.quillmere.7_99_dollars", "discountPercent": 35, "minutesOfActivity": 10,
				"diamonds": 340}]})",
			.startDate = "",
			.finishDate = "",
			.version = ""}});
		ShowLobby();
		RunUntil([this] { return facade.HasMediator(Mediator_UI_Lucky_Offer_Window::Name); });
		Advance(1.5);
	}
	Node Window() const { return Seen("Window_UI_Lucky_Offer"); }
	Node Icon() const { return Seen("promotion"); }
	std::string Shown(std::string_view part) const { return Text(Seen(part, Window())).GetText(); }
};
}

TEST_F(Lucky_Offer, IsBoughtInItsWindow)
{
	EXPECT_EQ(Shown("price"), "$4.99");
	EXPECT_EQ(Shown("oldPrice"), "$7.99");
	EXPECT_EQ(Shown("discount"), "−35%");
	EXPECT_EQ(Shown("amount"), "340");
	const int diamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	// Taken before the first tap, so that the second hits the same spot even if the window is
	// already closing.
	const Vec2 buyButton = Seen("buyButton", Window()).ToWorld({});
	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(buyButton);
	engine->Tap(buyButton);
	RunUntil([this] { return bool(Seen("verticalLayout")); });
	Advance(1.5);
	// A second purchase would have added 680.
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 340) << "no second tap buys";
	EXPECT_FALSE(Window());
	EXPECT_FALSE(Icon());
}

TEST_F(Lucky_Offer, WaitsAtTheEdgeOfTheLobbyUntilItsTimeIsOver)
{
	// Closing the window leaves the icon, which opens it again.
	Get<Mediator_UI_Lucky_Offer_Window>(facade).Close({});
	Advance(1);
	engine->Tap(Icon().ToWorld({-40, -40}));
	Advance(1);
	EXPECT_TRUE(Window());
	// 600 seconds are the 10 minutesOfActivity of the payload, after which both window and icon
	// must go.
	Advance(600);
	EXPECT_FALSE(Window());
	EXPECT_FALSE(Icon());
}
