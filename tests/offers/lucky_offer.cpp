/*
 * Follows a timed offer from the broadcast that announces it to its window, its purchase and its
 * end. The fixture starts a whole game, announces the offer and waits for the window, so each test
 * begins with an offer already on the screen. Two tests work through taps and passing time, while
 * the third talks to the proxy directly.
 */
#include "offers/lucky_offer.h"

#include "game_test.h"
#include "lobby/promotions/promotion_column.h"
#include "platform/services/store.h"
#include "wallet/wallet.h"

using testing::ElementsAre;

namespace
{
constexpr char settings[] = R"({"paymentGroups": [{"groupNumber": 0, "sku": "com.orvane.quillmere.4_99_dollars",
	"crossedSku": "com.orvane.quillmere.7_99_dollars", "discountPercent": 35, "minutesOfActivity": 10, "diamonds": 340}]})";

struct Lucky_Offer : Game_Test
{
	Lucky_Offer()
	{
		StartGameAndGoToLobby();
		Send("lucky-1");
		ShowLobby();
		RunUntil([this] { return facade.HasMediator(Mediator_UI_Lucky_Offer_Window::Name); });
		Advance(1.5);
	}
	void Send(const char* id, const std::string& payload = settings)
	{
		AnnounceToPlayer({{.type = Names_Broadcast::LuckyOffer,
			.id = id,
			.payload = payload,
			.startDate = "",
			.finishDate = "",
			.version = ""}});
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
	// Taken before the first tap, so that both taps land on the same spot whatever the first one
	// has changed.
	const Vec2 buyButton = Seen("buyButton", Window()).ToWorld({});
	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(buyButton);
	engine->Tap(buyButton);
	RunUntil([this] { return bool(Seen("verticalLayout")); });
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
	// 600 seconds are the 10 minutesOfActivity of the settings.
	Advance(600);
	EXPECT_FALSE(Window());
	EXPECT_FALSE(Icon());
}

TEST_F(Lucky_Offer, NeedsSoundSettingsAndOutlivesAPurchaseOfTheLastOne)
{
	auto& offer = Get<Proxy_Lucky_Offer>(facade);
	// A copy, because the offer it comes from is over after the 600 seconds below.
	const Executor_Purchase last = offer.GetOffer()->purchase;
	Advance(600);
	for (const auto& [part, broken] : std::initializer_list<std::pair<const char*, const char*>>{
			 {"4_99_dollars", "4_98_dollars"},
			 {R"("crossedSku")", R"("other")"},
			 {"35", "150"},
			 {"10,", "-10,"},
			 {"340", "0"},
			 {"paymentGroups", "none"},
			 {"{", "["},
		 })
	{
		const std::string payload = ReplaceAll(settings, part, broken);
		// The broken payloads carry the id of the sound one sent after them, so a refused
		// broadcast must not use up its id.
		Send("lucky-2", payload);
		offer.RefreshActivation();
		EXPECT_FALSE(offer.IsActive()) << payload;
	}
	TakeProblems();
	Send("lucky-2");
	offer.RefreshActivation();
	ASSERT_TRUE(offer.GetOffer());
	// This purchase belongs to lucky-1, so it must not end lucky-2, which its own purchase does
	// end.
	offer.OnOfferBought(last);
	EXPECT_TRUE(offer.GetOffer()) << "what was delivered late is the one before";
	offer.OnOfferBought(offer.GetOffer()->purchase);
	EXPECT_FALSE(offer.IsActive());
}
