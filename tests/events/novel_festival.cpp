/*
 * Tests a festival of novels that come out one after another, each with an offer for a limited
 * time. Novel_Festival checks the model: Begin announces a payload and has a new model read it,
 * Wait moves the clock and Buy reports a purchase. Novel_Festival_Windows starts the game,
 * announces its festival only afterwards and looks at the windows that open. Both set two played
 * chapters first, since with one the festival doesn't start.
 */
#include "events/novel_festival.h"

#include "assets/localization.h"
#include "books/exclusive_event.h"
#include "books/loaded_books.h"
#include "core/app/app_lifecycle.h"
#include "game_test.h"
#include "lobby/loading/lobby_entry.h"
#include "lobby/pages/lobby_window.h"
#include "offers_test.h"
#include "platform/services/store.h"
#include "shop/product_grants.h"
#include "shop/store_bridge.h"

namespace
{
// The durations are in hours and the rewards in diamonds. Format fills only the numbered places;
// the other braces belong to the JSON.
std::string Festival(std::string_view releases, std::string_view language = "EN")
{
	return Format(R"({"discountOfferReward": 60, "discountOfferDuration": 48, "specialOfferReward": 120,
		"specialOfferDuration": 24, "bookPriceWithDiscount": 90, "languages": ["{0}"], "promoCovers": ["ex1", "nv"],
		"novelReleases": [{1}]})",
		language, releases);
}

// The tests start on the 5th of March 2031.
struct Novel_Festival : Offers_Test
{
	Lobby_Book second = std::make_shared<VO_Lobby_Book_Data>();

	Novel_Festival()
	{
		Proxies proxies(facade);
		RegisterLocalization(proxies, device::Language::English);
		facade.RegisterProxy(std::make_shared<Proxy_Purchase_Executors>(facade));
		second->bookManifest.bookId = "b";
		second->bookManifest.bookInSeries = 2;
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::vector{second}, facade));
		profile().data.totalChaptersPlayed = 2;
		// The releases are not in order of date, and the model has to find its way all the same:
		// on the 5th a1 is present and b2 comes next.
		Begin(R"({"bookId": "c3", "releaseDateUtc": "15.03.2031"}, {"bookId": "a1", "releaseDateUtc": "1.3.2031 6:00"},
			{"bookId": "b2", "releaseDateUtc": "08.03.2031 12:00:00"})");
	}
	Proxy_Novel_Festival& Begin(std::string_view releases, const std::string& id = "1")
	{
		Announce(facade, Names_Broadcast::NovelFestival, Festival(releases), {.id = id});
		auto& model = Add<Proxy_Novel_Festival>();
		model.ReadBroadcasts();
		return model;
	}
	Proxy_Novel_Festival& festival() { return Get<Proxy_Novel_Festival>(facade); }
	std::string Present() { return festival().GetCurrentRelease() ? festival().GetCurrentRelease()->bookId : ""; }
	void Buy(const Offer& offer)
	{
		// A purchase may be reported twice.
		festival().OnOfferBought(offer.purchase);
		festival().OnOfferBought(offer.purchase);
	}
};
}

TEST_F(Novel_Festival, LastsFromTheFirstNovelToTheEndOfTheLastOffer)
{
	EXPECT_EQ(Present(), "a1");
	// a1 came out on the 1st at 6:00, so its 48 hours ended on the 3rd at 6:00. It remains the
	// current novel even so, until the next one is out.
	EXPECT_FALSE(festival().HasOffer()) << "its time was over two days ago";
	EXPECT_EQ(festival().GetNextRelease()->bookId, "b2");
	Wait(Days(4));
	EXPECT_EQ(Present(), "b2");
	EXPECT_EQ(festival().GetDiscountOffer()->end, Date::Of(2031, 3, 10) + Hours(12));
	Wait(Days(7));
	EXPECT_EQ(Present(), "c3");
	EXPECT_FALSE(festival().GetNextRelease());
	// This leads from the 16th to the 17th. c3 came out at midnight of the 15th, and when its 48
	// hours are over no other novel is awaited, so the festival ends with them.
	Wait(Days(1));
	EXPECT_EQ(Present(), "");

	profile().data.totalChaptersPlayed = 1;
	// The novel comes out on this very day, so the number of chapters alone keeps the festival
	// away.
	Begin(R"({"bookId": "a1", "releaseDateUtc": "17.03.2031"})", "2");
	EXPECT_FALSE(festival().IsFestivalActive()) << "he has hardly begun";
}

TEST_F(Novel_Festival, WhoHasTheDiscountIsOfferedDiamondsForEachLaterNovel)
{
	Manifest_Localized_Book novel;
	novel.bookId = "c";
	novel.bookInSeries = 3;
	novel.diamondsPrice = 200;
	novel.offerDiamondsPrice = 90;
	const Proxy_Exclusive_Collection_Event prices(facade);
	EXPECT_EQ(prices.GetPriceOf(novel), 200);

	Wait(Days(4));
	const Offer discount = *festival().GetDiscountOffer();
	EXPECT_EQ(discount.purchase.diamonds, 60);
	Buy(discount);
	EXPECT_EQ(prices.GetPriceOf(novel), 90);
	EXPECT_FALSE(festival().HasOffer()) << "the diamonds for this novel came with it";

	// Now it is noon of the 15th and c3 is out, but its offer also needs the novel among the
	// loaded books.
	Wait(Days(6) + Hours(12));
	EXPECT_FALSE(festival().HasOffer()) << "the lobby doesn't know the novel yet";
	// The pointer is shared, so the fixture's own book turns from b2 into c3. A new list then
	// replaces the one that was built before the change.
	second->bookManifest = novel;
	facade.RemoveProxy(Proxy_Loaded_Lobby_Books::Name);
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::vector{second}, facade));
	const Offer special = *festival().GetSpecialOffer();
	EXPECT_EQ(special.purchase.diamonds, 120);
	EXPECT_EQ(special.end, Date::Of(2031, 3, 16));
	Buy(special);
	EXPECT_FALSE(festival().IsFestivalActive()) << "there is nothing more to come";
}

TEST_F(Novel_Festival, KeepsItsPromiseWhenThePurchaseComesLate)
{
	Wait(Days(4));
	// The offer is copied while the first festival runs and paid for when the second has taken its
	// place. It has to count for c3 of the first one, while z1 keeps its own discount on sale.
	const Offer discount = *festival().GetDiscountOffer();
	Begin(R"({"bookId": "z1", "releaseDateUtc": "09.03.2031"})", "2");
	Buy(discount);
	EXPECT_TRUE(profile().IsNovelFestivalDiscountBought("c3"));
	EXPECT_FALSE(profile().IsNovelFestivalDiscountBought("z1"));
	EXPECT_TRUE(festival().GetDiscountOffer());
}

TEST_F(Novel_Festival, IsNotThereWhenItCannotBeRead)
{
	for (const char* releases : {"", R"({"bookId": "a1", "releaseDateUtc": "soon"})"})
		EXPECT_FALSE(Begin(releases).IsFestivalActive()) << releases;
	TakeProblems();
	// The text 120 occurs only as the reward of the special offer, which becomes -1. The novel
	// came out yesterday and would otherwise have its discount until the 6th.
	Announce(facade, Names_Broadcast::NovelFestival,
		ReplaceAll(Festival(R"({"bookId": "a1", "releaseDateUtc": "04.03.2031"})"), "120", "-1"));
	festival().ReadBroadcasts();
	EXPECT_FALSE(festival().IsFestivalActive());
	EXPECT_EQ(TakeProblems().size(), 1u);
	Announce(facade, Names_Broadcast::NovelFestival, Festival("", "de"));
	festival().ReadBroadcasts();
	EXPECT_FALSE(festival().IsFestivalActive());
	EXPECT_FALSE(festival().IsFestivalDiscountBought());
}

namespace
{
// The first novel landed 47 hours ago, the next one lands in 30.
struct Novel_Festival_Windows : Game_Test
{
	// The first discount has one of its 48 hours left, and the second novel's begins in 30. The
	// tests move the clock across these limits.
	Novel_Festival_Windows()
	{
		StartGameAndGoToLobby();
		Get<Proxy_Player_Playthrough_Progress>(facade).data.totalChaptersPlayed = 2;
		const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
		const auto text = [&](Time_Span from) { return (now + from).ToText("dd.MM.yyyy HH:mm:ss"); };
		Announce(facade, Names_Broadcast::NovelFestival,
			Festival(Format(R"({"bookId": "ex1", "releaseDateUtc": "{0}"}, {"bookId": "nv1", "releaseDateUtc": "{1}"})",
				text(-Hours(47)), text(Hours(30)))));
	}
};
}

TEST_F(Novel_Festival_Windows, ShowWhatFitsTheMoment)
{
	facade.SendNotification(Command_On_Lobby_Loading_Completed::LobbyEntered);
	RunUntil([this] { return bool(Seen("learnButton")); });
	Advance(1);
	EXPECT_FALSE(TakeProblems().empty()) << "a cover that isn't there is left out";
	engine->Tap(Seen("learnButton").ToWorld({}));
	Advance(1);
	EXPECT_TRUE(Seen("Window_UI_Novel_Not_Purchased_Discount"));
	// 49 hours after its release ex1 has no discount any more, and nv1 is still 28 hours away. The
	// 30 hours further down lead past its release.
	Advance(2 * 60 * 60);
	Advance(1);
	EXPECT_TRUE(Seen("Window_UI_Novel_Cooldown"));
	Advance(30 * 60 * 60);
	Advance(1);
	EXPECT_TRUE(Seen("Window_UI_Novel_Not_Purchased_Discount"));

	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(Seen("buyButton").ToWorld({}));
	RunUntil([this] { return bool(Seen("ribbon")); });
	Advance(1);
	EXPECT_FALSE(Seen("Window_UI_Novel_Not_Purchased_Discount"));
	EXPECT_FALSE(Get<Proxy_Novel_Festival>(facade).IsFestivalActive());
}

TEST_F(Game_Test, TheNovelFestivalBeginsAlsoWhenItsAnnouncementIsLate)
{
	// A date without a time means midnight, so the novel has been out for less than a day and its
	// 48 hours still run, whatever the hour of the test.
	const std::string today = DeviceUtcNow().ToText("dd.MM.yyyy");
	backEnd.Write("data/broadcasts.json",
		Format(R"([{"type": "novel_festival", "id": "1", "payload": {0}, "startDate": "1 day ago",
			"finishDate": "in 2 days"}])",
			Festival(Format(R"({"bookId": "ex1", "releaseDateUtc": "{0}"})", today))));
	for (const bool isBuiltAnew : {false, true})
	{
		WriteText(DataPath({"plthr"}), R"({"isFirstLaunch": false, "totalChaptersPlayed": 2})");
		backEnd.SetFaults(R"({"/command/broadcasts/": {"status": 500, "times": 1}})");
		StartGameAndGoToLobby();
		if (isBuiltAnew)
			facade.SendNotification(App::ReloadLobby, false);
		RunUntil([this] { return bool(Seen("learnButton")); });
		EXPECT_TRUE(IsInLobby()) << "it lies over the splash screen";
		TakeProblems();
		EndGame();
	}
	// The next time that the player starts the game, it shows what it sells.
	Mediator_Lobby_Window::shownAtLeastOnce = false;
	// No new save is written here, so the festival counts as started since the round before, and
	// its offer opens instead of the window with learnButton.
	StartGameAndGoToLobby();
	RunUntil([this] { return bool(Seen("Window_UI_Novel_Not_Purchased_Discount")); });
}

TEST_F(Novel_Festival_Windows, OpenByThemselvesOnlyInTheFirstLobby)
{
	Get<Proxy_Novel_Festival>(facade).SetFestivalStarted();
	facade.SendNotification(Command_On_Lobby_Loading_Completed::LobbyEntered);
	Advance(1);
	EXPECT_FALSE(Seen("Window_UI_Novel_Not_Purchased_Discount"));
}

TEST_F(Novel_Festival_Windows, NameThePriceThatTheNovelThenHas)
{
	const Lobby_Book novel = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("ex1");
	const auto& prices = Get<Proxy_Exclusive_Collection_Event>(facade);
	// Zero means that the novel has no reduced price, and the window then leaves its text out. The
	// exchange keeps the real value to be put back.
	const int price = std::exchange(novel->bookManifest.offerDiamondsPrice, 0);
	// If both were equal, the test couldn't tell whether the window takes its price from the novel
	// or from the festival's payload.
	ASSERT_NE(price, 90) << "the festival says this";
	OpenNovelFestival(facade);
	Advance(1);
	EXPECT_TRUE(Seen("Window_UI_Novel_Not_Purchased_Discount"));
	EXPECT_FALSE(Seen("bookPriceWithDiscountText")) << "it isn't cheaper";
	novel->bookManifest.offerDiamondsPrice = price;
	facade.SendNotification(Mediator_UI_Window::OffersChanged);
	const std::string said = Text(Seen("bookPriceWithDiscountText")).GetText();
	After_Purchase::RunFor(Get<Proxy_Novel_Festival>(facade).GetDiscountOffer()->purchase, facade);
	EXPECT_EQ(said, std::to_string(prices.GetPriceOf(novel->bookManifest)));
}

TEST_F(Novel_Festival_Windows, FetchANovelThatTheLobbyLacks)
{
	After_Purchase::RunFor(Get<Proxy_Novel_Festival>(facade).GetDiscountOffer()->purchase, facade);
	std::vector<Lobby_Book> books = Get<Proxy_Loaded_Lobby_Books>(facade).books;
	std::erase_if(books, [](const Lobby_Book& book) { return book->GetFullId() == "ex1"; });
	facade.RemoveProxy(Proxy_Loaded_Lobby_Books::Name);
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(books, facade));
	OpenNovelFestival(facade);
	Advance(1);
	engine->Tap(Seen("okButton", Seen("Window_UI_Novel_Released")).ToWorld({}));
	RunUntil([this] { return IsInLobby() && Get<Proxy_Novel_Festival>(facade).IsFestivalBookLoaded(); });
}

TEST_F(Novel_Festival_Windows, LeaveTheReceiptInFront)
{
	OpenNovelFestival(facade);
	Advance(1);
	After_Purchase::RunFor(Get<Proxy_Novel_Festival>(facade).GetDiscountOffer()->purchase, facade);
	facade.SendNotification(Mediator_UI_Window::OffersChanged);
	// The window is still closing when the next second begins.
	Advance(0.1);
	// This tick finds the old window not yet gone and the discount already bought. It must open
	// neither the discount again nor the cooldown on top of the receipt.
	facade.SendNotification(Command_Ticker::OneSecondHasPassed);
	Advance(1);
	EXPECT_FALSE(Seen("Window_UI_Novel_Not_Purchased_Discount"));
	EXPECT_FALSE(Seen("Window_UI_Novel_Cooldown"));
}
