/*
 * Checks a sale for players who have been around for a week: who gets it, how it goes before the
 * other things of the lobby, and that it waits for the prices of the store. The first test asks
 * new proxies, the others start a whole game from a prepared player file.
 */
#include "offers/sale_3x.h"

#include "core/notification_wait.h"
#include "game_test.h"
#include "lobby/promotions/promotion.h"
#include "offers_test.h"
#include "platform/services/store.h"

TEST_F(Offers_Test, ATripleSaleIsForThoseWhoHaveBeenHereForAWeek)
{
	const auto hasSale = [this](const char* payload, const Date& end) {
		Announce(facade, Names_Broadcast::Sale3XOffer, payload, {.end = end});
		// A new proxy for each question, so that no answer rests on an earlier broadcast.
		auto& sale = Add<Proxy_Sale_3_x>();
		sale.ReadBroadcasts();
		return sale.IsAnySaleStillActive();
	};
	EXPECT_FALSE(hasSale(R"({"type": "Sept20"})", Date::Of(2031, 3, 20)));
	Wait(Days(7));
	EXPECT_TRUE(hasSale(R"({"type": "Sept20"})", Date::Of(2031, 3, 20)));
	EXPECT_FALSE(hasSale(R"({"type": "Sept20"})", Date::Of(2031, 3, 10)));
	// An unknown type gives no sale. Capitals don't matter, as "Sept20" works here and "sept20" in
	// the tests below.
	EXPECT_FALSE(hasSale(R"({"type": "sept21"})", Date::Of(2031, 3, 20)));
}

TEST_F(Game_Test, ATripleSaleOpensBeforeTheOthersAndEndsInTime)
{
	// Written before the start, with a first launch long ago, so the player is past his first
	// week.
	WriteText(DataPath({"plthr"}),
		R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1", "firstOpenDate": "01/01/2020 00:00:00"})");
	const Date end = DeviceUtcNow() + Hours(2);
	backEnd.Write("data/broadcasts.json",
		Format(R"([{"type": "sale_3x_offer", "id": "1", "payload": {"type": "sept20"}, "startDate": "1 day ago",
			"finishDate": "{0}"}])",
			(end - Date::Epoch()) / std::chrono::milliseconds(1)));
	bool haveOthersCome = false;
	// Listens from before the start, so it can't miss the notification, which must not come while
	// the sale is open.
	const Observer_Notification others(facade, {Command_Lobby_Shown_After_Launch_Or_Chapter::LobbyShown},
		[&](const Notification&) { haveOthersCome = true; });
	StartGameAndGoToLobby();
	Advance(1);
	const Node window = Seen("Window_UI_Sale_3_x_September_20");
	ASSERT_TRUE(window);
	EXPECT_EQ(Text(Seen("quantityTextNew", window)).GetText(), "120") << "his first ones count twice";
	EXPECT_FALSE(haveOthersCome);
	const int diamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(Seen("product", window).ToWorld({}));
	Advance(2);
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 120);
	// Three hours pass the end of the sale, which was set two hours ahead.
	Advance(3 * 60 * 60);
	EXPECT_FALSE(window.IsActive());
	EXPECT_FALSE(Seen("promotion"));
	EXPECT_TRUE(haveOthersCome);
}

TEST_F(Game_Test, ATripleSaleOpensWhenTheStoreHasPrices)
{
	WriteText(DataPath({"plthr"}),
		R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1", "firstOpenDate": "01/01/2020 00:00:00"})");
	store::GetSandbox().isSilent = true;
	StartGameAndGoToLobby();
	Announce(facade, Names_Broadcast::Sale3XOffer, R"({"type": "sept20"})");
	Advance(2);
	EXPECT_FALSE(Seen("Window_UI_Sale_3_x_September_20"));
	EXPECT_THAT(TakeProblems(), testing::ElementsAre(testing::HasSubstr("Failed to load products")));
	store::GetSandbox().isSilent = false;
	// Nothing is announced again: the sale opens by itself once the store answers.
	Advance(4);
	EXPECT_TRUE(Seen("Window_UI_Sale_3_x_September_20"));
}
