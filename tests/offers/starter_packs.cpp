/*
 * Checks the three starter packs, of which one at a time may run, each following when the one
 * before has finished. The first group of tests works on the models alone: a wait moves the clock,
 * TryToStartOne starts what is due, and the three statuses show the result. What the models
 * remember has to survive a restart, even one in the middle of saving. The later tests run the
 * whole game and look at the window, the lobby's promotion and the shop card that a running pack
 * brings.
 */
#include "offers/starter_packs.h"

#include "assets/localization.h"
#include "events/seasonal_offer.h"
#include "game_test.h"
#include "lobby/promotions/promotion.h"
#include "offers_test.h"
#include "platform/services/store.h"
#include "shop/instant_offer.h"

using testing::ElementsAre;
using Status = Starter_Pack::Status;

namespace
{
// The discount is a whole number that is shown as "60%": 1.99 instead of 4.99 is about 60 percent
// less.
constexpr char pack[] = R"({"diamonds": 100, "keys": 3, "sku": "com.orvane.quillmere.1_99_dollars",
	"fullPriceSku": "com.orvane.quillmere.4_99_dollars", "discount": 60})";

void AnnouncePacks(Facade& facade)
{
	for (const char* type :
		{Names_Broadcast::StarterPack, Names_Broadcast::ThreeDayStarterPack, Names_Broadcast::SevenDayStarterPack})
		Announce(facade, type, pack);
}

struct Starter_Packs : Offers_Test
{
	Starter_Packs()
	{
		StartAgain();
		// Somebody who has spent diamonds and has none left gets a pack. Both models are saved,
		// because StartAgain builds them anew.
		profile().data.diamondsSpent = 5;
		wallet().Remove(Currency::Diamonds);
		profile().Save();
		wallet().Save();
	}
	void StartAgain()
	{
		// The time is read before Start replaces the time server, and given to the new one, so a
		// restart doesn't turn the clock back. The base constructor has already called Start, so
		// there is a time server even the first time.
		const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
		Start();
		Get<Proxy_Time_Server>(facade).Start(now);
		AnnouncePacks(facade);
		Add<Proxy_Seasonal_Offer>();
		Add<Proxy_Starter_Pack>();
		Add<Proxy_Three_Day_Starter_Pack>();
		Add<Proxy_Seven_Day_Starter_Pack>();
	}
	std::vector<Status> Statuses()
	{
		return {Get<Proxy_Starter_Pack>(facade).data.status, Get<Proxy_Three_Day_Starter_Pack>(facade).data.status,
			Get<Proxy_Seven_Day_Starter_Pack>(facade).data.status};
	}
	// True only if a pack starts now; one that is already running gives false.
	bool StartsAfter(Time_Span time)
	{
		Wait(time);
		return Starter_Pack::TryToStartOne(facade);
	}
};
}

TEST_F(Starter_Packs, ComeOneAfterTheOther)
{
	profile().data.diamondsSpent = 0;
	EXPECT_FALSE(StartsAfter(Hours(1))) << "he doesn't know yet what diamonds are good for";
	profile().data.diamondsSpent = 5;
	EXPECT_TRUE(StartsAfter(Hours(1)));
	EXPECT_FALSE(StartsAfter(Hours(1))) << "it is there already";
	EXPECT_EQ(Starter_Pack::FindActive(facade)->GetOffer()->discount, "60%");
	// The first pack began 46 hours ago. By the end of this call it is finished and the second one
	// has taken its place.
	EXPECT_TRUE(StartsAfter(Hours(45)));
	EXPECT_THAT(Statuses(), ElementsAre(Status::Finished, Status::Started, Status::None));
	Wait(Hours(72));
	// The tick lets the second pack notice that its 72 hours are over, before FindActive looks for
	// it.
	Starter_Pack::FindActive(facade)->OnOneSecondHasPassed();
	EXPECT_FALSE(Starter_Pack::FindActive(facade));
	EXPECT_TRUE(StartsAfter(Hours(24)));
	Get<Proxy_Seven_Day_Starter_Pack>(facade).OnBought();
	EXPECT_THAT(Statuses(), ElementsAre(Status::Finished, Status::Finished, Status::Bought));
	// Two packs have finished and one is bought, so however long he waits there is nothing left to
	// start.
	EXPECT_FALSE(StartsAfter(Hours(1000)));
}

TEST_F(Starter_Packs, WhoHasBoughtTheFirstOneGetsNoOther)
{
	StartsAfter(Hours(1));
	// The store reports the purchase only after the pack's time.
	Wait(Hours(24));
	// The tick comes before the purchase, so OnBought meets a pack whose time is over and must
	// still set it to Bought. With Finished instead, the second pack would follow as in the test
	// above.
	Get<Proxy_Starter_Pack>(facade).OnOneSecondHasPassed();
	Get<Proxy_Starter_Pack>(facade).OnBought();
	EXPECT_FALSE(StartsAfter(Hours(200)));
	EXPECT_THAT(Statuses(), ElementsAre(Status::Bought, Status::None, Status::None));
}

TEST_F(Starter_Packs, NoneComesAgainHoweverOftenTheGameIsKilled)
{
	StartsAfter(Hours(1));
	Wait(Hours(47));
	int saves = 0;
	// Each round kills the game one save later than the round before, until TryToStartOne gets
	// through all its saves. After every kill a new run has to arrive at the same three statuses,
	// whichever files were already written.
	for (; IsKilledAfter(saves, [this] { Starter_Pack::TryToStartOne(facade); }); ++saves)
	{
		StartAgain();
		Starter_Pack::TryToStartOne(facade);
		EXPECT_THAT(Statuses(), ElementsAre(Status::Finished, Status::Started, Status::None));
		// Starts again from the first day.
		for (const char* file : {"strpck", "tdstrpck"})
			WriteText(DataPath({file}), file == std::string("strpck") ? R"({"status": 1})" : "{}");
		StartAgain();
	}
	// With more than one save there was a moment at which one file was new and another still old.
	EXPECT_GT(saves, 1);
}

TEST_F(Starter_Packs, NeedAPriceAndSomethingInThem)
{
	// In turn: no object, a list, a product the store doesn't know, a pack without contents, far
	// too many diamonds, and a negative duration.
	for (const char* wrong :
		{"null", "[]", R"({"diamonds": 100, "sku": "unknown"})", R"({"sku": "com.orvane.quillmere.1_99_dollars"})",
			R"({"diamonds": 2147483647, "sku": "com.orvane.quillmere.1_99_dollars"})",
			R"({"diamonds": 100, "duration": -2, "sku": "com.orvane.quillmere.1_99_dollars"})"})
	{
		StartAgain();
		// StartAgain has just announced a good pack of this type, so the refusal also shows that
		// the wrong one has replaced it.
		Announce(facade, Names_Broadcast::StarterPack, wrong);
		EXPECT_FALSE(Starter_Pack::TryToStartOne(facade)) << wrong;
		EXPECT_FALSE(TakeProblems().empty()) << wrong;
		EXPECT_FALSE(Starter_Pack::TryToStartOne(facade)) << "said once";
	}
}

TEST_F(Game_Test, ALaterStarterPackKeepsItsName)
{
	WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "firstOpenDate": "01/01/2020 00:00:00"})");
	// The payload is the one the other packs use and has no title in it, so the title in the
	// window has to come from the type.
	backEnd.Write("data/broadcasts.json",
		Format(R"([{"type": "{0}", "id": "trunk", "payload": {1}}])", Names_Broadcast::SevenDayStarterPack, pack));
	StartGameAndGoToLobby();
	Get<Proxy_Player_Playthrough_Progress>(facade).data.diamondsSpent = 5;
	ShowLobby();
	Advance(1);
	const Node window = Seen("Window_UI_Starter_Pack_Promo");
	ASSERT_TRUE(window);
	EXPECT_EQ(Text(Seen("title", window)).GetText(), ToLocalized("#seven_day_pack_title", facade));
}

TEST_F(Game_Test, AStarterPackThatExpiredSinceTheLastRunDoesNotOpen)
{
	// The save holds the pack's configuration as well as its start, so nothing has to be
	// announced. A start 25 hours ago is past the pack's time.
	WriteText(DataPath({"strpck"}),
		Format(R"({"status": 1, "_startDateTicks": {0}, "config": {1}})", (DeviceUtcNow() - Hours(25)).Ticks(), pack));
	StartGameAndGoToLobby();
	Advance(0.5);
	EXPECT_FALSE(Seen("Window_UI_Starter_Pack_Promo"));
	EXPECT_TRUE(Get<Proxy_Starter_Pack>(facade).IsFinished());
}

TEST_F(Game_Test, AStarterPackIsFoundEverywhereUntilItIsBought)
{
	StartGameAndGoToLobby();
	Announce(facade, Names_Broadcast::StarterPack, pack);
	Get<Proxy_Player_Playthrough_Progress>(facade).data.diamondsSpent = 5;
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// With no diamonds left, the total after the purchase is exactly the pack's 100.
	wallet.Remove(Currency::Diamonds);
	const auto window = [this] { return Seen("Window_UI_Starter_Pack_Promo"); };
	facade.SendNotification(
		VO_Not_Enough_Resource::NotEnoughResource, VO_Not_Enough_Resource{ResourceType::Flowers, 5, false, {}});
	Advance(1);
	EXPECT_FALSE(window()) << "there are no flowers in it";
	Get<Mediator_Instant_Purchase_Offer_Panel>(facade).Close({});
	Advance(1);
	ShowLobby();
	Advance(1);
	ASSERT_TRUE(window());
	EXPECT_TRUE(Seen("promotion"));
	EXPECT_FALSE(Seen("shine")) << "it has only just come";
	EXPECT_EQ(Shop_Cards::At(Shop_Place::AbovePacks, facade).size(), 1);
	Get<Mediator_UI_Starter_Pack_Promo_Window>(facade).Close({});
	Advance(1);
	ShowLobby();
	EXPECT_FALSE(window()) << "he has just closed it";

	// When something in a book costs diamonds, the first time of a day opens the pack's window.
	EXPECT_TRUE(ShowStarterPackFirst(facade));
	EXPECT_FALSE(ShowStarterPackFirst(facade));
	Advance(1);
	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(Seen("buyButton", window()).ToWorld({}));
	Advance(1.5);
	EXPECT_EQ(wallet.totalDiamonds(), 100);
	EXPECT_FALSE(window());
	EXPECT_FALSE(Seen("promotion"));
	EXPECT_TRUE(Shop_Cards::At(Shop_Place::AbovePacks, facade).empty());
}
