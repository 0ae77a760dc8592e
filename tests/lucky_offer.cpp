#include "offers/lucky_offer.h"

#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "game_test.h"
#include "lobby/promotions/promotion_column.h"
#include "net/config_server.h"
#include "wallet/currency_reward_window.h"
#include "wallet/wallet.h"

using testing::ElementsAre;

namespace
{
struct Lucky_Offer : Game_Test
{
	Lucky_Offer()
	{
		StartGameAndGoToLobby();
		Get<Proxy_Config_Server_Data>(facade).data->broApiServer = backEnd.Address() + "forms";
		Send(R"({"paymentGroups": [{"groupNumber": 0, "sku": "com.orvane.quillmere.4_99_dollars",
			"crossedSku": "com.orvane.quillmere.7_99_dollars", "discountPercent": 35, "minutesOfActivity": 10,
			"diamonds": 340}]})");
		ShowLobby(Proxy_Lobby_Source::Source::Startup);
	}

	void Send(const std::string& payload)
	{
		const json::Value::Object offer{{"type", "lucky_offer"}, {"id", "lucky-1"}, {"payload", payload}};
		const json::Value list(json::Value::Object{{"broadcasts", json::Value::List{offer}}});
		const auto answer = [](const std::string& body) {
			return json::Value::Object{{"status", 200}, {"body", body}};
		};
		backEnd.SetFaults(json::Write(json::Value(json::Value::Object{{"/forms/getPersonalizedMessages",
																		  answer(json::Write(list, json::Form::Full))},
										  {"/forms/consumeMessageOrBroadcastId", answer("{}")}}),
			json::Form::Full));
		Await(Get<Proxy_Broadcasts>(facade).LoadPersonalizedMessages({"ada", "secret"}));
	}
	void ShowLobby(Proxy_Lobby_Source::Source source)
	{
		Get<Proxy_Lobby_Source>(facade).currentSource = source;
		facade.SendNotification(Command_Lobby_Shown_After_Launch_Or_Chapter::LobbyShown);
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
	const Vec2 buyButton = Seen("buyButton", Window()).ToWorld({});
	engine->Tap(buyButton);
	engine->Tap(buyButton);
	Advance(1.5);
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 340) << "no second tap buys";
	EXPECT_FALSE(Window());
	EXPECT_FALSE(Icon());
}

TEST_F(Lucky_Offer, WaitsAtTheEdgeOfTheLobbyUntilItsTimeIsOver)
{
	Get<Mediator_UI_Lucky_Offer_Window>(facade).Close({});
	Advance(1);
	engine->Tap(Icon().ToWorld({-40, -40}));
	Advance(1);
	EXPECT_TRUE(Window());
	Advance(600);
	EXPECT_FALSE(Window());
	EXPECT_FALSE(Icon());
}
