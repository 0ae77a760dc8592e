/*
 * Tests a season's offer from its broadcast to the delivery of its pack, in a running game.
 * AnnounceToPlayer brings the broadcast, ShowLobby or Refresh lets the offer begin, and the
 * sandbox store or After_Purchase delivers what was paid for. Payload and Message build the
 * broadcast, so that a test can spoil a single value of it.
 */
#include "events/seasonal_offer.h"

#include "game_test.h"
#include "lobby/promotions/promotion.h"
#include "offers/starter_packs.h"
#include "offers_test.h"
#include "platform/services/store.h"

using testing::Contains;

namespace
{
// The window shows two groups: 40 diamonds and 3 keys that are paid for, and 10 diamonds and an
// hour pass that come free. A purchase brings 50 diamonds in all.
constexpr char bundle[] = R"({"seasonType": "{0}", "durationHours": {1}, "offersForPaymentGroups": [{
	"sku": "com.orvane.quillmere.{2}", "resources": {"diamondsNum": 40, "keysNum": 3},
	"freeResources": {"diamondsNum": 10, "hourPassesNum": 1}}]})";

std::string Payload(std::string_view season, std::string_view hours, std::string_view product)
{
	return ReplaceAll(ReplaceAll(ReplaceAll(bundle, "{0}", season), "{1}", hours), "{2}", product);
}

Broadcast_Vopa_Dto_Client_Side Message(std::string id, std::string payload)
{
	return {.type = Names_Broadcast::SeasonalOffer,
		.id = std::move(id),
		.payload = std::move(payload),
		.startDate = "",
		.finishDate = "",
		.version = ""};
}

struct Seasonal_Offer : Game_Test
{
	Seasonal_Offer()
	{
		StartGameAndGoToLobby();
		// A starter pack that is still running would keep the seasonal offer from beginning.
		Get<Proxy_Starter_Pack>(facade).data.status = Starter_Pack::Status::Finished;
	}
	Proxy_Seasonal_Offer& offer() { return Get<Proxy_Seasonal_Offer>(facade); }
	Node Window() const { return Seen("Window_UI_Seasonal_Offer"); }
};
}

// The offer's record is as after a partly damaged cloud save.
TEST_F(Seasonal_Offer, IsNoneWithoutItsBroadcast)
{
	// The flag alone must not be enough, as no broadcast says what is on sale. A purchase that is
	// reported in this state has to be survived too.
	offer().data.isSeasonalOfferActive = true;
	offer().OnOfferBought(christmas_product.Sell());
	EXPECT_FALSE(offer().IsActive());
}

TEST_F(Seasonal_Offer, IsShownOnceAndGivesAllThatItShows)
{
	AnnounceToPlayer({Message("christmas", Payload("ChristmasOffer", "26", "1_99_dollars"))});
	ShowLobby();
	RunUntil([this] { return bool(Window()); });
	Advance(1);
	EXPECT_EQ(offer().GetOfferSeason(), christmas_product);
	// A little of the 26 hours has passed, so 25 full hours are left. The first 14 characters end
	// just after that number.
	EXPECT_EQ(Text(Seen("timer", Window())).GetText().substr(0, 14), "For another 25");
	EXPECT_EQ(Seen("offerRewards", Window()).ChildCount(), 2);
	EXPECT_EQ(Seen("bonusRewards", Window()).ChildCount(), 2);
	Get<Mediator_UI_Seasonal_Offer_Window>(facade).Close({});
	Advance(1);
	ShowLobby();
	EXPECT_FALSE(Window());
	EXPECT_FALSE(Starter_Pack::TryToStartOne(facade));

	// The offer has opened by itself once and won't do so again, so the test opens it.
	OpenWindow<Mediator_UI_Seasonal_Offer_Window>(facade);
	Advance(1);
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const int diamonds = wallet.totalDiamonds();
	const int keys = wallet.keys();
	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(Seen("buyButton", Window()).ToWorld({}));
	RunUntil([this] { return bool(Seen("verticalLayout")); });
	EXPECT_EQ(wallet.totalDiamonds(), diamonds + 50);
	EXPECT_EQ(wallet.keys(), keys + 3);
	EXPECT_FALSE(offer().IsActive());
	ShowLobby();
	EXPECT_FALSE(offer().IsActive()) << "this one was there already";
}

TEST_F(Seasonal_Offer, OneThatIsDeliveredLateLeavesTheNextOneAlone)
{
	AnnounceToPlayer({Message("christmas", Payload("ChristmasOffer", "1", "1_99_dollars"))});
	ShowLobby();
	// A copy, as it has to outlast the offer. Both seasons sell the same product, so the product
	// alone can't tell which of them he has paid for.
	const auto late = offer().GetOffer()->purchase;
	Advance(2 * 60 * 60);
	EXPECT_FALSE(offer().IsActive());
	AnnounceToPlayer({Message("valentine", Payload("StValentinesOffer", "1", "1_99_dollars"))});
	ShowLobby();
	EXPECT_TRUE(After_Purchase::RunFor(late, facade));
	EXPECT_EQ(offer().GetOfferSeason(), valentines_product);
}

TEST_F(Seasonal_Offer, DoesNotBeginWithFaultsOrBesideTheFirstStarterPack)
{
	// Each payload has a single fault and stands beside a part of the problem that it has to
	// report.
	const std::pair<std::string, const char*> faults[] = {
		{Payload("Easter", "5", "1_99_dollars"), "season type : Easter"},
		{Payload("Diamonds", "5", "1_99_dollars"), "season type : Diamonds"},
		{Payload("ChristmasOffer", "-1", "1_99_dollars"), "durationHours"},
		{Payload("ChristmasOffer", "5", "unknown"), "price for sku"},
		{R"({"seasonType": "ChristmasOffer", "durationHours": 5})", "payment group 0"},
		{R"({"seasonType": "ChristmasOffer", "durationHours": 5,
			"offersForPaymentGroups": [{"sku": "com.orvane.quillmere.1_99_dollars"}]})",
			"There is nothing in the pack"},
	};
	for (const auto& [payload, problem] : faults)
	{
		AnnounceToPlayer({Message("christmas", payload)});
		offer().Refresh();
		EXPECT_FALSE(offer().IsActive()) << payload;
		EXPECT_THAT(TakeProblems(), Contains(testing::HasSubstr(problem)));
	}
	AnnounceToPlayer({Message("christmas", Payload("ChristmasOffer", "5", "1_99_dollars"))});
	Get<Proxy_Starter_Pack>(facade).data.status = Starter_Pack::Status::Started;
	offer().Refresh();
	EXPECT_FALSE(offer().IsActive());
}
