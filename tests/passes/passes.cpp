/*
 * Checks when the hour, day and golden passes are offered, sold, activated and ended, first on the
 * proxies alone, then in their windows and at last in a running game. An offer comes from a
 * broadcast, which Announce puts in place and a refresh or a new game makes the proxies read. A
 * purchase then turns into a pass in the storage proxy, which the tests ask what is active.
 * SellPasses builds the shared set of proxies for the fixtures Passes and Pass_Windows. Passes can
 * also start the game anew within a test, to show what outlives a restart.
 */
#include "announced.h"
#include "books/book_to_play.h"
#include "books/loaded_books.h"
#include "books/premium_content.h"
#include "chapter_test.h"
#include "core/app/game_state.h"
#include "core/config/remote_config.h"
#include "core/notification_wait.h"
#include "lobby/promotions/promotion_column.h"
#include "offers/special_offers.h"
#include "passes/golden_pass.h"
#include "passes/golden_pass_popup.h"
#include "passes/hour_and_day_pass.h"
#include "passes/pass_icons.h"
#include "passes/pass_windows.h"
#include "platform/services/store.h"
#include "shop/after_purchase.h"
#include "shop/premium_subscription.h"
#include "shop/shortage.h"
#include "shop/store_prices.h"
#include "story/chapter/end_chapter.h"
#include "ui/messages/message_panel.h"
#include "wallet_test.h"
#include "window_test.h"

using testing::ElementsAre;

namespace
{
using Type = VO_Book_Pass_Storage::Type;

// Needs at least two books, since it reads books[0] and books[1] for the list. The price text of a
// product is its short sku, so a test that expects "4_99_dollars" sees which product was chosen.
// The player's progress proxy is not registered here; a caller whose fixture lacks it must do so.
void SellPasses(Facade& facade, const std::vector<Lobby_Book>& books)
{
	facade.RegisterProxy(std::make_shared<Proxy_Firebase_Remote_Config>(facade));
	facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Current_Game_State>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Rec_Sys_Multiplier>(facade));
	std::vector<Store_Product> products;
	for (const char* sku : {"0_99_dollars", "4_99_dollars", "9_99_dollars"})
		products.push_back({"com.orvane.quillmere." + std::string(sku), sku, "USD"});
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(products, facade));
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(books, facade));
	const auto list = std::make_shared<Proxy_Books_List>(facade);
	list->SetBooksList({{books[0]->bookManifest, books[1]->bookManifest}, {}, {}});
	facade.RegisterProxy(list);
	facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Book_Pass>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Golden_Pass>(facade));
}

// With bookInSeries 1 the id "waltz" becomes "waltz1", the form in which the tests ask for the
// book.
Lobby_Book Book(const char* id)
{
	const auto book = std::make_shared<VO_Lobby_Book_Data>();
	book->bookManifest.bookId = id;
	book->bookManifest.bookInSeries = 1;
	book->bookManifest.availableChapters = 10;
	book->bookManifest.isFullyReleased = true;
	return book;
}

// The ten-chapter book gets the long price and, cut to eight chapters, the short one; the discount
// price goes to a book with a limited exemption.
void AnnounceGoldenPass(Facade& facade)
{
	Announce(facade, Names_Broadcast::GoldenPass,
		R"({"goldenPassSkuShortBook":"com.orvane.quillmere.4_99_dollars",
		"goldenPassSkuLongBook":"com.orvane.quillmere.9_99_dollars",
		"goldenPassSkuDiscountBook":"com.orvane.quillmere.0_99_dollars"})");
}

// Two books of ten chapters, and a store with three prices.
struct Passes : Wallet_Test
{
	std::vector<std::string> heard;
	std::unique_ptr<Observer_Notification> observer;
	// Shared with the proxies, so a test that changes a manifest here changes what they see.
	std::vector<Lobby_Book> books = {Book("waltz"), Book("wz")};

	Passes() { Begin(); }
	// Run by the constructor and again in the middle of a test to act as a restart: the proxies
	// are built anew, and what they know of earlier passes and refusals must come from saved data.
	// The observer is rebuilt as well, so that it listens to the new game.
	void Begin()
	{
		StartGame();
		SellPasses(facade, books);
		observer = std::make_unique<Observer_Notification>(facade,
			std::vector<std::string>{Proxy_Golden_Pass::ShowGoldenPassOffer, Executor_Purchase::InitializePayment,
				Proxy_Book_Passes_Storage::OnPassActivated},
			[this](const Notification& notification) { heard.emplace_back(notification.name); });
	}

	static Manifest_Chapter Chapter(int number)
	{
		Manifest_Chapter chapter;
		chapter.bookId = "waltz";
		chapter.bookInSeries = 1;
		chapter.chapterNumber = number;
		return chapter;
	}
	Proxy_Book_Passes_Storage& storage() { return Get<Proxy_Book_Passes_Storage>(facade); }
	Proxy_Book_Pass& pass() { return Get<Proxy_Book_Pass>(facade); }
	Proxy_Golden_Pass& gold() { return Get<Proxy_Golden_Pass>(facade); }
	// The id tells one broadcast from the next: the same id again is the same offer, while a new
	// one may be offered to a player who refused or used the last. RefreshConfig makes the proxy
	// take it in.
	void AnnouncePasses(const char* id, const Date& end = Date::Of(2031, 3, 10))
	{
		Announce(facade, Names_Broadcast::BookPass,
			R"({"hourPass":{"sku":"com.orvane.quillmere.0_99_dollars"},
			"dayPass":{"sku":"com.orvane.quillmere.4_99_dollars"}})",
			{.id = id, .end = end});
		pass().RefreshConfig();
	}
};
}

TEST_F(Passes, TheHourIsOfferedToThoseWhoPayAndRunShort)
{
	// Sets the balance to 19 whatever it was. The offer holds at 19 and is gone at 20.
	wallet().AddDiamonds(19 - wallet().totalDiamonds(), "test", AddCurrencyObjectId::Debug);
	wallet().data.purchaseHistory.push_back({"shop", "com.orvane.quillmere.5_99_dollars", Date::Of(2031, 3, 4)});
	Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
	EXPECT_FALSE(pass().IsHourPassAvailableFor(Chapter(3))) << "there is none";
	AnnouncePasses("1");
	EXPECT_TRUE(pass().IsHourPassAvailableFor(Chapter(3)));
	EXPECT_FALSE(pass().IsHourPassAvailableFor(Chapter(9)));
	wallet().AddDiamonds(1, "test", AddCurrencyObjectId::Debug);
	EXPECT_FALSE(pass().IsHourPassAvailableFor(Chapter(3)));
	wallet().ConsumeDiamonds(1, ConsumeCurrencyObjectId::Choice);

	facade.SendNotification(Proxy_Book_Pass::OnHourPassRejected, "waltz1");
	Begin();
	AnnouncePasses("1");
	EXPECT_FALSE(pass().IsHourPassAvailableFor(Chapter(3)));
	AnnouncePasses("2");
	EXPECT_TRUE(pass().IsHourPassAvailableFor(Chapter(3)));
	pass().AddAndActivatePurchasedPassFor(Type::Hour, "waltz1", 1);
	EXPECT_TRUE(storage().PassIsActiveFor("waltz1"));
	// One second past the hour. The storage ends the pass by its timer first, then the pass proxy
	// finishes it.
	Advance(3601);
	storage().CheckAllPassesAndDeactivateByTimerIfNeed();
	pass().TryToFinishPasses();
	EXPECT_FALSE(storage().PassIsActiveFor("waltz1"));
	EXPECT_FALSE(pass().IsHourPassAvailableFor(Chapter(3))) << "one for each broadcast";
}

TEST_F(Passes, TheDayIsSoldOnceForEachBroadcast)
{
	AnnouncePasses("1");
	ASSERT_TRUE(storage().GetPassOrNull(Type::Day));
	// The same id with a later date moves the end of the running offer from 10 to 12 March.
	AnnouncePasses("1", Date::Of(2031, 3, 12));
	EXPECT_EQ(storage().GetPassOrNull(Type::Day)->endDate, Date::Of(2031, 3, 12));
	EXPECT_EQ(pass().GetLocalizedPrice(Type::Day), "4_99_dollars");
	facade.SendNotification(Proxy_Book_Pass::BuyDayPass, "wz1");
	pass().AddAndActivatePurchasedPassFor(Type::Day, "wz1", 2);
	EXPECT_THAT(heard, ElementsAre("Command_Initialize_Payment", "OnPassActivated"));
	EXPECT_FALSE(pass().IsDayPassAvailable());
	Begin();
	AnnouncePasses("1");
	EXPECT_TRUE(storage().PassIsActiveFor("wz1"));
	// Moves the clock past the bought day. Announcing the same broadcast again must then leave no
	// pass of this type in the storage, neither the old one nor a new offer.
	Get<Proxy_Time_Server>(facade).Start(Date::Of(2031, 3, 7));
	storage().CheckAllPassesAndDeactivateByTimerIfNeed();
	pass().TryToFinishPasses();
	AnnouncePasses("1");
	EXPECT_FALSE(storage().GetPassOrNull(Type::Day));
	EXPECT_FALSE(pass().IsDayPassAvailable()) << "one for each broadcast";
	AnnouncePasses("2");
	EXPECT_TRUE(pass().IsDayPassAvailable());
}

// A purchase remembers the broadcast it was made under, even if it is delivered after the next one
// arrived. So the first delivery, from broadcast 1, leaves the offer of broadcast 2 open, while
// the purchase made under 2 uses it up.
TEST_F(Passes, OneThatIsDeliveredLateLeavesTheNextOffer)
{
	AnnouncePasses("1");
	int lastPurchase = 0;
	Executor_Purchase purchase = *pass().CreateExecutor_PurchaseOrNull(Type::Day, "wz1");
	AnnouncePasses("2");
	After_Purchase::RunFor(purchase, facade);
	EXPECT_TRUE(storage().PassIsActiveFor("wz1"));
	Advance(25 * 60 * 60);
	EXPECT_TRUE(pass().IsDayPassAvailable());
	Executor_Purchase next = *pass().CreateExecutor_PurchaseOrNull(Type::Day, "wz1");
	for (Executor_Purchase* bought : {&next, &purchase})
	{
		// A new internalId makes it a delivery of its own: 1 for next, 2 for the older purchase.
		bought->internalId = ++lastPurchase;
		After_Purchase::RunFor(*bought, facade);
		Advance(25 * 60 * 60);
		EXPECT_FALSE(pass().IsDayPassAvailable()) << "he has had it";
	}
	// A purchase in the format of an earlier version.
	purchase.payload = "waltz1";
	// This is the third id. The payload now holds just the book id, and the pass must still reach
	// that book.
	++purchase.internalId;
	After_Purchase::RunFor(purchase, facade);
	EXPECT_TRUE(storage().PassIsActiveFor("waltz1"));
}

TEST_F(Passes, ADayThatHeHasIsUsedWhileAnotherIsOnOffer)
{
	AnnouncePasses("1");
	storage().AddInStockPasses(
		{{VO_Purchase_Item::Type::DayPass, 2}, {VO_Purchase_Item::Type::HourPass, 1}}, AddCurrencyObjectId::Debug);
	// Takes one of the two days in stock, so one is left. It is not the one on offer, which stays
	// for sale.
	storage().ActivateInStockPass("waltz1", Type::Day);
	EXPECT_TRUE(storage().PassIsActiveFor("waltz1"));
	EXPECT_TRUE(pass().IsDayPassAvailable()) << "this is another one";
	// A second day from stock is refused while the first runs, even for another book: a problem is
	// reported and the stock stays at 1.
	storage().ActivateInStockPass("wz1", Type::Day);
	EXPECT_EQ(TakeProblems().size(), 1u);
	EXPECT_EQ(storage().GetInStockPassesAmount(Type::Day), 1) << "it waits until the first one is over";

	storage().ActivateInStockPass("wz1", Type::Hour);
	// Of the hour 40 minutes are left, and the bought day is put on top: 24 * 60 + 40 = 1480
	// minutes. Unlike one from stock, a bought day starts although waltz1 has one running.
	Advance(20 * 60);
	pass().AddAndActivatePurchasedPassFor(Type::Day, "wz1", 1);
	const Time_Span left =
		storage().GetActivePassOrNullForBook("wz1")->endDate - Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	EXPECT_NEAR(TotalSeconds(left), (24 * 60 + 40) * 60, 1) << "with what was left of the hour";
}

TEST_F(Passes, AGoldenPassIsForBooksThatThePlayerPaysFor)
{
	AnnounceGoldenPass(facade);
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Chapter);
	EXPECT_FALSE(gold().TryOfferBeforeChapter("waltz1"));
	Proxy_Premium_Content_Save_Data content(facade);
	// Chooses the book first; the outfit then counts as bought in waltz1, although its name begins
	// with wz1.
	content.InitializeForBook("waltz1");
	content.AddBoughtPremiumOutfits("wz1_countess");
	EXPECT_TRUE(gold().TryOfferBeforeChapter("waltz1"));
	EXPECT_EQ(gold().GetLocalizedPrice("waltz1"), "9_99_dollars");
	books[0]->bookManifest.availableChapters = 8;
	EXPECT_EQ(gold().GetLocalizedPrice("waltz1"), "4_99_dollars");
	Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption = {true, {"waltz1"}, Date(), Date::Forever()};
	EXPECT_EQ(gold().GetOldSku("waltz1"), "") << "it costs as much as before";
	// The exemption has no effect on the price until this runs. After it the price by length
	// becomes the old one, which GetLocalizedPrice gives when asked with true, and the discount
	// sku takes its place.
	gold().ReadBroadcasts();
	EXPECT_EQ(gold().GetOldSku("waltz1"), "com.orvane.quillmere.4_99_dollars");
	EXPECT_EQ(gold().GetLocalizedPrice("waltz1"), "0_99_dollars");
	EXPECT_EQ(gold().GetLocalizedPrice("waltz1", true), "4_99_dollars");

	EXPECT_EQ(gold().CreateExecutor_Purchase("waltz1").payload, "waltz1");
	storage().AddAndActivatePurchasedPass("waltz1", Type::Gold, 3);
	EXPECT_TRUE(gold().IsGoldenPassActiveForBook("waltz1"));
	EXPECT_FALSE(gold().TryOfferBeforeChapter("waltz1"));
	EXPECT_EQ(storage().GetNotActivePassesAmount(Type::Gold), 0);
}

namespace
{
// Puts the pass proxies behind real windows. The observer writes to the inherited list heard, and
// it listens for the start of a chapter and a refused hour pass, which Passes does not.
struct Pass_Windows : Window_Test
{
	Observer_Notification observer{facade,
		{Executor_Purchase::InitializePayment, Book_To_Play::TryPlayingBook, Proxy_Book_Pass::OnHourPassRejected},
		[this](const Notification& notification) { heard.emplace_back(notification.name); }};

	Pass_Windows()
	{
		facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
		SellPasses(facade, {Book("waltz"), Book("wz")});
		Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Chapter);
	}
	// Waits a second on both sides of the tap for windows to open and close. ASSERT_TRUE leaves
	// only this function, so after a missing button the test itself goes on.
	void Press(std::string_view name)
	{
		Advance(1);
		ASSERT_TRUE(Seen(name)) << name;
		Tap(Seen(name));
		Advance(1);
	}
};
}

TEST_F(Pass_Windows, TheChapterGoesOnAfterTheGoldenOffer)
{
	AnnounceGoldenPass(facade);
	Place<Mediator_UI_Golden_Pass_Offer_Popup>("Popup_UI_Golden_Pass_Offer");
	const auto offer = [this](std::string_view type) {
		facade.SendNotification(Proxy_Golden_Pass::ShowGoldenPassOffer, "waltz1", type);
	};
	offer(Proxy_Golden_Pass::AutoShow);
	EXPECT_FALSE(Seen("optOut")) << "at first he can't know";
	Press("passButton");
	Press("closeButton");
	// The exchange empties the list for the next step. Closing an offer that came up by itself
	// starts the chapter that it held up.
	EXPECT_THAT(std::exchange(heard, {}), ElementsAre("Command_Initialize_Payment", "Command_Try_Playing_Book"));
	for (const char* fromPreviewOrStory : {"", Proxy_Golden_Pass::GoldenPassButton})
	{
		offer(fromPreviewOrStory);
		Press("closeButton");
		EXPECT_THAT(heard, ElementsAre()) << "he only looked at it";
	}
	offer(Proxy_Golden_Pass::AutoShow);
	Press("optOutToggle");
	Press("closeButton");
	// After the opt-out an automatic offer opens no window and starts the chapter at once, which
	// gives the second name in the list.
	offer(Proxy_Golden_Pass::AutoShow);
	EXPECT_FALSE(Seen("passButton"));
	EXPECT_THAT(heard, ElementsAre("Command_Try_Playing_Book", "Command_Try_Playing_Book"));
	// The opt-out does not cover an offer that is asked for. This window closes when the book gets
	// its pass.
	offer("");
	Press("passButton");
	Get<Proxy_Book_Passes_Storage>(facade).AddAndActivatePurchasedPass("waltz1", Type::Gold, 1);
	Advance(1);
	EXPECT_FALSE(Seen("passButton")) << "nobody buys it twice";
}

TEST_F(Pass_Windows, WhoeverWantsNoHourPassIsAskedOnce)
{
	facade.SendNotification(Proxy_Book_Pass::ShowHourPassInfoWindow, "waltz1");
	Press("rejectButton");
	// This leads back to the offer, as rejectButton can be pressed again after it; noButton ends
	// it, and one refusal is heard in all.
	Press("yesButton");
	Press("rejectButton");
	Press("noButton");
	EXPECT_THAT(heard, ElementsAre("OnHourPassRejected"));
	EXPECT_FALSE(Seen("passButton"));
	EXPECT_EQ(Get<Proxy_Book_Pass>(facade).data.rejectedHourPassBooks.size(), 1u);
}

TEST_F(Pass_Windows, NobodyIsSoldAnHourOfABookForWhichAnotherPassArrives)
{
	facade.SendNotification(Proxy_Book_Pass::ShowHourPassInfoWindow, "waltz1");
	Advance(1);
	EXPECT_TRUE(Seen("passButton"));
	Get<Proxy_Book_Passes_Storage>(facade).AddAndActivatePurchasedPass("waltz1", Type::Gold, 1);
	// Makes an open window look again at whether its offer still holds.
	facade.SendNotification(Mediator_UI_Window::OffersChanged);
	Advance(1);
	EXPECT_FALSE(Seen("passButton"));
}

TEST_F(Chapter_Test, WhoLacksDiamondsIsOfferedTheGoldenPassOfHisBook)
{
	StartGameAndGoToLobby();
	Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption = {true, {"waltz1"}, Date(), Date::Forever()};
	GoToChapter(facade, "waltz1", 1);
	RunUntil([this] { return IsInChapter(); });
	Get<Proxy_Golden_Pass>(facade).RefreshOffer();
	// An icon offers the pass while an answer costs diamonds.
	const auto findIcon = [] { return FindPromotionIcon(Mediator_UI_Golded_Pass_Button::Name); };
	ReadUntil([&] { return bool(findIcon()); });
	Advance(1);
	engine->Tap(findIcon().ToWorld({-40, -40}));
	Advance(1);
	EXPECT_TRUE(Seen("offerGroup"));
	// Rules out the offers that take precedence.
	Get<Proxy_Premium_Subscription>(facade).store.sku = "com.orvane.quillmere.subscribe.week";
	Get<Proxy_Special_Offers>(facade).data.currentOfferIndex = -1;
	const auto card = Instant_Pack::Find(ResourceType::Diamonds, facade);
	ASSERT_TRUE(card);
	EXPECT_EQ(card->offer->purchase.payload, "waltz1");
	EXPECT_FALSE(Instant_Pack::Find(ResourceType::Keys, facade));
	// Once this proxy is there, the lack counts as one for another book, so the pass of the
	// current book is no longer suggested.
	facade.RegisterProxy(std::make_shared<Proxy_Story_Ended>(facade));
	EXPECT_FALSE(Instant_Pack::Find(ResourceType::Diamonds, facade)) << "he lacks them for another book";
}

TEST_F(Chapter_Test, TheHourPassIsNotOfferedToWhoLacksDiamondsForAnotherBook)
{
	StartGameAndGoToLobby();
	Announce(facade, Names_Broadcast::BookPass,
		R"({"hourPass": {"sku": "com.orvane.quillmere.0_99_dollars", "minPaymentGroup": 0}})");
	Get<Proxy_Book_Pass>(facade).RefreshConfig();
	Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
	Play("waltz1");
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	wallet.ConsumeDiamonds(wallet.totalDiamonds(), ConsumeCurrencyObjectId::Choice);
	// Shows that the hour pass is on offer, so that the missing window below can be put down to
	// Proxy_Story_Ended.
	ASSERT_TRUE(Get<Proxy_Book_Pass>(facade).IsHourPassAvailableFor(*Book("waltz1")->chapterManifest));
	facade.RegisterProxy(std::make_shared<Proxy_Story_Ended>(facade));
	facade.SendNotification(
		VO_Not_Enough_Resource::NotEnoughResource, VO_Not_Enough_Resource{ResourceType::Diamonds, 50, true, {}});
	Advance(1);
	EXPECT_FALSE(Seen("Window_UI_Hourly_Pass_Info"));
}

TEST_F(Chapter_Test, WhoBuysTheGoldenPassBeforeAChapterReadsOn)
{
	StartGameAndGoToLobby();
	AnnounceGoldenPass(facade);
	GoToChapter(facade, "waltz1", 2);
	RunUntil([this] { return IsInChapter(); });
	facade.SendNotification(Proxy_Golden_Pass::ShowGoldenPassOffer, "waltz1", Proxy_Golden_Pass::AutoShow);
	const auto press = [this](const char* button) {
		RunUntil([&] { return bool(Seen(button)); });
		Advance(1);
		engine->Tap(Seen(button).ToWorld({}));
		Advance(1);
	};
	store::GetSandbox().answer = store::Outcome::failed;
	press("passButton");
	// The second tap on passButton has to wait until the message about the failure is gone.
	RunUntil([this] { return !Get<Mediator_Common_Message_Panel>(facade).IsOpen(); });
	// The offer stays after a failed payment.
	store::GetSandbox().answer = store::Outcome::delivered;
	press("passButton");
	press("golden_pass_read");
	RunUntil([this] { return IsInChapter(); });
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
}

using Passes_In_The_Game = Game_Test;
TEST_F(Passes_In_The_Game, TheDayIsAnnouncedAsSoonAsThePlayerIsInTheLobby)
{
	backEnd.Write("data/broadcasts.json", R"([{"type": "book_pass", "id": "1",
		"payload": {"dayPass": {"sku": "com.orvane.quillmere.4_99_dollars"}},
		"startDate": "1 day ago", "finishDate": "in 2 days"}])");
	// The player comes back after his last pass has ended.
	const Date longAgo = Date::Of(2020, 3, 1);
	// Written before StartGame, so the game loads it: the pass is marked active but ended in 2020,
	// and must make room for the new offer.
	VO_Book_Passes_Storage passes;
	passes.bookPasses = {{Type::Day, VO_Book_Pass_Storage::State::IsActive, "waltz1", longAgo, longAgo + Days(1)}};
	WriteText(DataPath({"abp"}), json::WriteRecord(passes));
	StartGame();
	// Waits until the game has registered its own store items, so that the list with the price
	// comes after them and is not replaced by them.
	RunUntil([this] { return facade.HasProxy(Proxy_Bank_Items::Name); });
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(
		std::vector<Store_Product>{{"com.orvane.quillmere.4_99_dollars", "$4.99", "USD"}}, facade));
	RunUntil([this] { return IsInLobby(); });
	Advance(1);
	const auto promo = scene.GetDown<Window_UI_Daily_Pass_Promo>(true);
	EXPECT_TRUE(promo && promo->GetNode().IsActive());
	const auto* pass = Get<Proxy_Book_Passes_Storage>(facade).GetPassOrNull(Type::Day);
	EXPECT_TRUE(pass && pass->IsOffer());
}
