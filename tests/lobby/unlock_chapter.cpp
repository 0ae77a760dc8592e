/*
 * Checks what follows when a player asks to unlock and play a chapter: the price in keys or
 * diamonds, the notifications sent and the progress saved. The fixture puts the needed proxies and
 * the command on one facade, and an observer notes the names of chosen notifications. A typical
 * test sets the wallet or a book, sends the request through Play, and compares the names it
 * returns before it looks at the wallet. The facade, wallet and books keep their state within a
 * test, so later steps build on earlier ones.
 */
#include "lobby/preview/unlock_chapter.h"

#include "announced.h"
#include "books/exclusive_event.h"
#include "books/premium_content.h"
#include "books/recommended_books.h"
#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/notification_wait.h"
#include "onboarding/soft_start.h"
#include "passes/golden_pass.h"
#include "shop/interstitial_ads.h"
#include "story/chapter/load_chapter.h"
#include "story/choices/story_prices.h"
#include "wallet_test.h"

using testing::ElementsAre;

namespace
{
struct Unlock_Chapter : Wallet_Test
{
	// Names noted since the last Play, in the order of arrival.
	std::vector<std::string> heard;
	// Chapter 2, because a first chapter of an ordinary book is free and would never touch the
	// keys.
	Lobby_Book waltz = Book("waltz", 2);
	Lobby_Book exclusive = Book("ex", 1);
	// Declared after the list its callback writes into, so it is destroyed first.
	std::unique_ptr<Observer_Notification> observer;

	Unlock_Chapter()
	{
		// The two prices differ so that the diamonds left over tell which one was taken: 60
		// normally, 45 during an event.
		exclusive->bookManifest.isExclusiveCollectionBook = true;
		exclusive->bookManifest.diamondsPrice = 60;
		exclusive->bookManifest.offerDiamondsPrice = 45;
		facade.RegisterProxy(std::make_shared<Proxy_Exclusive_Collection_Event>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::vector{waltz, exclusive}, facade));
		facade.RegisterProxy(std::make_shared<Proxy_Premium_Content_Save_Data>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Recommended_Books>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Current_Game_State>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Golden_Pass>(facade));
		facade.RegisterCommand(std::make_shared<Command_Unlock_And_Play_Chapter>(facade));
		// Other notifications are not noted, so ElementsAre compares only these four and their
		// order.
		observer = std::make_unique<Observer_Notification>(facade,
			std::vector<std::string>{VO_Not_Enough_Resource::NotEnoughResource, App::UnloadStory,
				Command_Load_Chapter_Contents::LoadBookContents, "Command_Open_Book_Preview"},
			[this](const Notification& notification) { heard.emplace_back(notification.name); });
		// One key is the price of one chapter, so the balance afterwards shows whether it was
		// spent.
		SetKeys(1);
	}

	// The chapter number goes into both the progress and the manifest, which must agree. With
	// bookInSeries 1, the id "waltz" becomes the full id "waltz1" under which progress is saved.
	static Lobby_Book Book(const char* id, int chapterNumber)
	{
		Manifest_Chapter chapter;
		chapter.bookId = id;
		chapter.bookInSeries = 1;
		chapter.chapterNumber = chapterNumber;
		const auto book = std::make_shared<VO_Lobby_Book_Data>();
		book->bookManifest.bookId = id;
		book->bookManifest.bookInSeries = 1;
		book->chapterProgress.chapterNumber = chapterNumber;
		book->chapterManifest = std::make_shared<Manifest_Chapter>(chapter);
		return book;
	}
	// Adds the difference to reach an exact balance; going from 1 key to 0 adds -1.
	void SetKeys(int keys) { wallet().AddKeys(keys - wallet().keys(), "test", AddCurrencyObjectId::Debug); }
	// Relies on the notifications having arrived by the time SendNotification returns. A saidPrice
	// of -1 means that no price was named to the player.
	std::vector<std::string> Play(const Lobby_Book& book, bool isFree = false, int saidPrice = -1)
	{
		facade.SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
			Unlock_Chapter_Config{.isFree = isFree, .chapterManifest = book->chapterManifest, .saidPrice = saidPrice});
		// Empties the list as well, so the next call returns only its own notifications.
		return std::exchange(heard, {});
	}
};
}

TEST_F(Unlock_Chapter, CostsOneKeyOnce)
{
	SetKeys(0);
	EXPECT_THAT(Play(waltz), ElementsAre("Command_Not_Enough_Resource"));
	// A refused request must not mark the chapter as started.
	EXPECT_FALSE(waltz->chapterProgress.hasAlreadyStarted);
	SetKeys(2);
	// Stands for a position saved in the previous chapter; beginning the new one has to discard
	// it.
	Utility_Book_Progress::SetStoryStateFor("waltz1", VO_Story_State_Json_Data{"{}", {}, "en"}, std::nullopt);
	EXPECT_THAT(Play(waltz), ElementsAre("LoadBookContents"));
	EXPECT_TRUE(waltz->chapterProgress.isFirstPlay);
	EXPECT_FALSE(Utility_Book_Progress::GetStoryStateFor("waltz1")) << "it was left in the chapter before";
	// The chapter is already owned now, so of the 2 keys only the first play took one.
	EXPECT_THAT(Play(waltz), ElementsAre("LoadBookContents"));
	EXPECT_FALSE(waltz->chapterProgress.isFirstPlay);
	EXPECT_EQ(wallet().keys(), 1);
	EXPECT_TRUE(Utility_Book_Progress::GetChapterProgressFor("waltz1")->hasAlreadyStarted);
	EXPECT_EQ(Get<Proxy_Player_Playthrough_Progress>(facade).GetLastPlayedBookId(), "waltz1");
}

// Repeats the purchase, letting it be killed after 0, 1, 2 and more saves, until a run reaches its
// end. At every interruption the player may have both the chapter and the key, but never neither.
TEST_F(Unlock_Chapter, WhoeverIsKilledWhilePayingHasTheChapterOrTheKey)
{
	const auto isOwned = [] { return Proxy_Premium_Content_Save_Data::IsChapterAlreadyBought("waltz1", 2); };
	int saves = 0;
	const auto isKilled = [&] {
		// Restores the saved wallet with its one key and forgets the purchase, so that each run
		// starts from the same point.
		wallet().Save();
		Utility_Book_Progress::SetPremiumContentDataFor("waltz1", {});
		return IsKilledAfter(saves, [this] { Play(waltz); });
	};
	// A new Proxy_Player_Monetary_Data is used to see the saved balance, not the one that wallet()
	// holds in memory.
	for (; isKilled(); ++saves)
		EXPECT_TRUE(isOwned() || Proxy_Player_Monetary_Data(facade).keys() == 1) << "after " << saves << " saves";
	// Without this, a loop that ended at once would pass without having tested an interruption.
	EXPECT_GT(saves, 2);
	EXPECT_TRUE(isOwned());
	EXPECT_EQ(Proxy_Player_Monetary_Data(facade).keys(), 0);
}

TEST_F(Unlock_Chapter, CostsNothingWhenItIsGivenAway)
{
	// The list of loaded books is registered again, because the constructor's list still holds the
	// former book.
	const auto chapter = [this](int number) {
		waltz = Book("waltz", number);
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::vector{waltz}, facade));
	};
	// Three reasons for a free chapter follow: it is the first one, the request says so, or its
	// free time still runs. A single look at the keys at the end covers them all.
	chapter(1);
	EXPECT_THAT(Play(waltz), ElementsAre("LoadBookContents"));
	chapter(2);
	EXPECT_THAT(Play(waltz, true), ElementsAre("LoadBookContents"));
	// The chapter is still free at the last tick of the free time.
	chapter(3);
	waltz->chapterProgress.freeEndTime = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	EXPECT_THAT(Play(waltz), ElementsAre("LoadBookContents"));
	EXPECT_EQ(wallet().keys(), 1);
}

// During an exemption the player must hold a key, but it isn't taken.
TEST_F(Unlock_Chapter, AnExemptBookAsksForAKeyAndLeavesIt)
{
	// A reference, so that the loop below can change the dates of the registered proxy in place.
	auto& exemption = Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption;
	exemption = {true, {"waltz1"}, Date(), Date::Forever()};
	SetKeys(0);
	EXPECT_THAT(Play(waltz), ElementsAre("Command_Not_Enough_Resource"));
	SetKeys(1);
	EXPECT_THAT(Play(waltz), ElementsAre("LoadBookContents"));
	EXPECT_EQ(wallet().keys(), 1);
	// One period has ended and the other hasn't begun, which needs a test clock between the start
	// of 2031 and that of 2099.
	for (const auto& [start, end] : {std::pair(Date(), Date::Of(2031, 1, 1)), {Date::Of(2099, 1, 1), Date::Forever()}})
	{
		exemption.startDate = start;
		exemption.finishDate = end;
		SetKeys(1);
		// The chapter was played above and in the previous round; if it stayed owned, no key would
		// be taken.
		Utility_Book_Progress::SetPremiumContentDataFor("waltz1", {});
		EXPECT_THAT(Play(waltz), ElementsAre("LoadBookContents"));
		EXPECT_EQ(wallet().keys(), 0) << "it is over, or yet to come";
	}
}

TEST_F(Unlock_Chapter, SellsAnExclusiveBookForLessDuringItsEvent)
{
	// The announcement has to come first, since ReadBroadcasts takes in what has been announced.
	Announce(facade, Names_Broadcast::ExclusiveCollectionEvent, R"([{"book": "ex1"}])");
	Get<Proxy_Exclusive_Collection_Event>(facade).ReadBroadcasts();
	// 46 diamonds pay the 45 of the event and leave 1, but wouldn't pay the usual 60.
	wallet().AddDiamonds(46 - wallet().totalDiamonds(), "test", AddCurrencyObjectId::Debug);
	EXPECT_THAT(Play(exclusive, false, 45), ElementsAre("Command_Open_Book_Preview"));
	EXPECT_EQ(wallet().totalDiamonds(), 1);
	// An offer price of 0 means that there is none, not that the book is free.
	exclusive->bookManifest.offerDiamondsPrice = 0;
	EXPECT_EQ(Get<Proxy_Exclusive_Collection_Event>(facade).GetPriceOf(exclusive->bookManifest), 60)
		<< "the catalogue names no lower price";
}

TEST_F(Unlock_Chapter, ASlipInAnEventLeavesTheBooksBeforeIt)
{
	// Gives the ids of the books that were read from one broadcast. Dates are milliseconds written
	// as text.
	const auto books = [this](const char* payload, const char* start = "1930089600000") {
		const Broadcast_Vopa_Dto_Client_Side broadcast{.type = "",
			.id = "1",
			.payload = payload,
			.startDate = start,
			.finishDate = "1932681600000",
			.version = ""};
		std::vector<std::string> found;
		for (const auto& event : Get<Proxy_Exclusive_Collection_Event>(facade).GetEventsFromBroadcast(broadcast))
			found.push_back(event.first);
		return found;
	};
	EXPECT_THAT(books(R"([{"book": "ex1"}, {"book": "ps9"}])"), ElementsAre("ex1", "ps9"));
	// Shows that the good payload logs nothing, so the four problems counted at the end come from
	// the four bad broadcasts.
	EXPECT_TRUE(TakeProblems().empty());
	// A repeated book counts as a problem, as do a list in place of an id, a payload that isn't a
	// list, and a start date that isn't a number. A bad entry keeps the books before it; a bad
	// payload or date gives none.
	EXPECT_THAT(books(R"([{"book": "ex1"}, {"book": "ex1"}])"), ElementsAre("ex1"));
	EXPECT_THAT(books(R"([{"book": "ex1"}, {"book": ["ps9"]}])"), ElementsAre("ex1"));
	EXPECT_THAT(books(R"({"book": "ex1"})"), ElementsAre());
	EXPECT_THAT(books(R"([{"book": "ex1"}])", "soon"), ElementsAre());
	EXPECT_EQ(TakeProblems().size(), 4) << "each is in the log";
}

TEST_F(Unlock_Chapter, SellsAnExclusiveBookAsAWhole)
{
	// Moves the same book to another chapter. Its bookManifest, which holds the prices, stays.
	const auto reach = [this](int chapter) {
		const Lobby_Book there = Book("ex", chapter);
		exclusive->chapterProgress = there->chapterProgress;
		exclusive->chapterManifest = there->chapterManifest;
	};
	// A link has opened the first chapter to him.
	reach(2);
	// One diamond short of the 60; the 2 added later make 61, so that 1 is left after the
	// purchase.
	wallet().AddDiamonds(59 - wallet().totalDiamonds(), "test", AddCurrencyObjectId::Debug);
	EXPECT_THAT(Play(exclusive, false, 60), ElementsAre("Command_Not_Enough_Resource"));
	wallet().AddDiamonds(2, "test", AddCurrencyObjectId::Debug);
	// Neither an unnamed price nor one that differs from the real price may charge the player;
	// both only open the preview.
	for (const int saidPrice : {-1, 45})
		EXPECT_THAT(Play(exclusive, false, saidPrice), ElementsAre("Command_Open_Book_Preview"));
	EXPECT_EQ(wallet().totalDiamonds(), 61) << "first he sees what it costs";
	EXPECT_THAT(Play(exclusive, false, 60), ElementsAre("Command_Open_Book_Preview"));
	EXPECT_EQ(wallet().totalDiamonds(), 1);
	// The purchase needs no price any more, and it covers the following chapter too.
	EXPECT_THAT(Play(exclusive), ElementsAre("LoadBookContents"));
	reach(3);
	EXPECT_THAT(Play(exclusive), ElementsAre("LoadBookContents"));
	// The makers have moved it to the ordinary books, whose chapters cost keys.
	exclusive->bookManifest.isExclusiveCollectionBook = false;
	EXPECT_THAT(Play(exclusive), ElementsAre("LoadBookContents"));
	EXPECT_EQ(wallet().keys(), 1);
}

TEST_F(Unlock_Chapter, WhoOnlyAsksForThePriceStillReadsHisFirstBook)
{
	const auto welcome = std::make_shared<Proxy_Soft_Start>(facade);
	facade.RegisterProxy(welcome);
	welcome->data.softStartCompleted = true;
	// The book chosen at the start counts as the last played one until a chapter of another book
	// really begins.
	welcome->SetSelectedGenre("sm1", "sm1");
	// Without keys, neither request below leads to reading: one shows a price, the other is
	// refused.
	SetKeys(0);
	EXPECT_THAT(Play(exclusive), ElementsAre("Command_Open_Book_Preview"));
	EXPECT_THAT(Play(waltz), ElementsAre("Command_Not_Enough_Resource"));
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	EXPECT_EQ(profile.GetLastPlayedBookId(), "sm1");
	SetKeys(1);
	// The first chapter that begins replaces the chosen book and resets the genre.
	Play(waltz);
	EXPECT_EQ(profile.GetLastPlayedBookId(), "waltz1");
	EXPECT_EQ(welcome->GetSelectedGenre(), Proxy_Soft_Start::GENRE_OTHER);
}

TEST_F(Unlock_Chapter, TheChapterOnTheScreenGoesOnUntilTheNextOneBegins)
{
	// Makes the game believe that a chapter of waltz is on the screen.
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Chapter);
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Manifest>(waltz->chapterManifest, facade));
	// No notification goes out while the story runs; the preview is kept in
	// Proxy_Pending_Book_Preview for later.
	EXPECT_THAT(Play(exclusive, false, 60), ElementsAre());
	EXPECT_EQ(Get<Proxy_Pending_Book_Preview>(facade).fullBookId, "ex1");
	// Purchases in the running story still belong to its book, not to the previewed one, nor to one that was a gift.
	auto& bought = Get<Proxy_Premium_Content_Save_Data>(facade);
	bought.AddBoughtPremiumChoice("dance");
	// Unlocks without playing, which must not change the book that later purchases are saved
	// under.
	UnlockChapter(exclusive->chapterManifest, facade);
	bought.AddBoughtPremiumChoice("kiss");
	EXPECT_THAT(
		Utility_Book_Progress::GetPremiumContentDataFor("waltz1")->boughtPremiumChoices, ElementsAre("dance", "kiss"));

	// The running story has to be unloaded before the next one loads, and the waiting preview is
	// dropped.
	EXPECT_THAT(Play(waltz), ElementsAre("UnloadStory", "LoadBookContents"));
	EXPECT_FALSE(facade.HasProxy(Proxy_Pending_Book_Preview::Name));
}

TEST_F(Unlock_Chapter, AsksForAnAdvertUnlessItIsToldNotTo)
{
	std::vector<std::string> sources;
	// The fixture's observer doesn't listen for adverts, so this one collects their sources.
	const Observer_Notification adverts(facade, {Command_Show_Interstitial_Ad::ShowInterstitialAd.name},
		[&](const Notification& wanted) { sources.push_back(wanted.Body<Interstitial_Ad_Config>().source); });
	Play(waltz);
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Chapter);
	Play(waltz);
	// Play can't set cancelInterstitialShowing, so the request is sent directly. It adds no
	// source: three requests, two adverts.
	facade.SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
		Unlock_Chapter_Config{.cancelInterstitialShowing = true, .chapterManifest = waltz->chapterManifest});
	EXPECT_THAT(sources, ElementsAre("lobby", "read"));
}
