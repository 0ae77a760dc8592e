/*
 * Checks what book covers, series strips and book group windows show for a given record, and what
 * a tap on them does. The tests make records with MakeBook, build views from markup or place whole
 * windows, then change the records or the proxies and look at the visible parts. A changed record
 * reaches a cover through Refresh, another Show or the BookDataChanged notification. Taps that
 * open a book are collected in `pressed` as full ids.
 */
#include "lobby/covers/book_covers.h"

#include "books/book_lists.h"
#include "books/exclusive_event.h"
#include "core/notification_wait.h"
#include "lobby/covers/series_strip.h"
#include "lobby/pages/books_group.h"
#include "lobby/pages/books_page.h"
#include "lobby/preview/offered_book.h"
#include "player/playthrough_profile.h"
#include "shop/coupons.h"
#include "wallet/book_passes.h"
#include "window_test.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace
{
// The full id joins series and number, so "waltz" with the default number is "waltz1". With four
// chapters, each is a quarter of the progress bar.
Lobby_Book MakeBook(const std::string& series, int number = 1)
{
	const auto book = std::make_shared<VO_Lobby_Book_Data>();
	book->bookManifest.bookId = series;
	book->bookManifest.bookInSeries = number;
	book->bookManifest.lobbyBookName = "The Story of " + series;
	book->bookManifest.keyTag = "Heist";
	book->bookManifest.availableChapters = 4;
	return book;
}

struct Book_Covers_Test : Window_Test
{
	std::vector<std::string> pressed;
	Observer_Notification observer{facade, {Template_Common_Book_Cover::LobbyBookPressed},
		[this](const Notification& notification) { pressed.push_back(notification.Body<Lobby_Book>()->GetFullId()); }};

	Book_Covers_Test()
	{
		facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Coupon_Storage>(facade));
	}
	template <typename T>
	Ref<T> MakeCover(const std::string& kind)
	{
		return Make("Book_Tile { kind: '" + kind + "'; progress: 0 }").Get<T>();
	}
	std::string TextOf(const Component& cover, std::string_view name) const
	{
		return Text(Seen(name, cover.GetNode())).GetText();
	}
	bool Shows(const Component& cover, std::string_view name) const { return bool(Seen(name, cover.GetNode())); }
};
}

TEST_F(Book_Covers_Test, FollowTheirBook)
{
	auto book = MakeBook("waltz");
	book->bookManifest.lobbyBookName = "The Story<br>of waltz";
	book->bookManifest.isNew = true;
	const auto cover = MakeCover<Template_Lobby_Book_Cover>("Template_Lobby_Book_Cover");
	cover->Show(book);
	// The `<br>` in the name is shown as a space.
	EXPECT_EQ(TextOf(*cover, "title"), "The Story of waltz");
	EXPECT_TRUE(Shows(*cover, "coverFlagNew"));
	EXPECT_TRUE(Shows(*cover, "spinner"));
	EXPECT_FALSE(Shows(*cover, "cover"));

	// A new record may replace the book's first one.
	book = MakeBook("waltz");
	book->covers = std::make_shared<BookCovers>();
	book->covers->lobby = LoadPicture("lobby/mere");
	// The record is another object with the same id. The cover must still take it for its own
	// book, and with it the picture and the absence of the New flag.
	facade.SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
	EXPECT_TRUE(Shows(*cover, "cover"));
	EXPECT_FALSE(Shows(*cover, "spinner"));
	EXPECT_FALSE(Shows(*cover, "coverFlagNew"));

	engine->Frame(0);
	Tap(cover->GetNode());
	EXPECT_THAT(pressed, ElementsAre("waltz1"));
}

TEST_F(Book_Covers_Test, WhatIsReadGrowsWhenTheyAppear)
{
	const auto book = MakeBook("waltz");
	const auto cover =
		MakeCover<Template_Lobby_Continue_Section_Book_Cover>("Template_Lobby_Continue_Section_Book_Cover");
	const auto shown = [&] { return cover->GetNode().GetDown<Slider>().Value(); };
	cover->Show(book);
	EXPECT_EQ(shown(), 0) << "he has not opened it";
	// A started book already counts one of its four chapters: 1 / 4 = 0.25.
	book->chapterProgress.hasAlreadyStarted = true;
	cover->Refresh();
	EXPECT_FLOAT_EQ(shown(), 0.25f);
	FadeBookCover(cover->GetNode());
	// After the fade the bar is on its way up. At 0.7 seconds it stands between 0 and the new goal
	// of 3 / 4 = 0.75, and at 1.2 seconds it has arrived.
	Advance(0.7);
	book->chapterProgress.chapterNumber = 3;
	facade.SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
	EXPECT_GT(shown(), 0);
	EXPECT_LT(shown(), 0.75f);
	Advance(0.5);
	EXPECT_FLOAT_EQ(shown(), 0.75f);
}

TEST_F(Book_Covers_Test, AStripSaysWhatTheLobbySays)
{
	facade.RegisterProxy(std::make_shared<Proxy_Exclusive_Collection_Event>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
	Get<Proxy_Coupon_Storage>(facade).AddCoupon(
		std::make_shared<Coupon_Sale_Book_Price>("spring", 30, "sku"), AddCurrencyObjectId::Ignored);
	const auto cover = Make("Series_Cover {}").Get<Template_More_Books_In_Series_Cover>();
	const auto book = MakeBook("waltz");
	Manifest_Localized_Book& manifest = book->bookManifest;
	manifest.keyTagId = "heist";
	// Lists the visible parts in the fixed order of the array, so each check also proves that the
	// other parts are hidden.
	const auto seen = [&] {
		std::vector<std::string> names;
		for (const char* name : {"coverFlagNew", "genreBg", "couponTag", "lockPanel", "notBoughtNovelGroup"})
			if (Shows(*cover, name))
				names.emplace_back(name);
		return names;
	};
	cover->Show(book);
	EXPECT_THAT(seen(), ElementsAre("genreBg", "couponTag"));
	EXPECT_EQ(TextOf(*cover, "genreText"), "Heist");
	manifest.isNew = true;
	cover->Refresh();
	EXPECT_THAT(seen(), ElementsAre("coverFlagNew", "couponTag")) << "one word may be as wide as the cover";
	// Without chapters to read, the lock takes the place of the coupon, while the New flag stays.
	manifest.availableChapters = 0;
	cover->Refresh();
	EXPECT_THAT(seen(), ElementsAre("coverFlagNew", "lockPanel"));

	manifest.availableChapters = 4;
	// The price group of a novel displaces the New flag, the coupon and the genre ground. The
	// genre moves to `tagText`, since `genreText` now says "Novel".
	manifest.isExclusiveCollectionBook = manifest.isExclusiveNovel = true;
	manifest.diamondsPrice = 150;
	manifest.offerDiamondsPrice = 90;
	const auto prices = [&] {
		std::vector<std::string> texts;
		for (const Node& part : Seen("notBoughtNovelGroup", cover->GetNode()).AllDown(false))
			if (const Text text = part.Get<Text>())
				texts.push_back(text.GetText());
		return texts;
	};
	cover->Refresh();
	EXPECT_THAT(seen(), ElementsAre("notBoughtNovelGroup"));
	EXPECT_EQ(TextOf(*cover, "genreText"), "Novel");
	EXPECT_EQ(TextOf(*cover, "tagText"), "Heist");
	EXPECT_THAT(prices(), ElementsAre("150"));
	// The discount is noted under the full id. It puts the offer price of 90 first and keeps 150
	// behind it.
	Get<Proxy_Player_Playthrough_Progress>(facade).SetFestivalDiscountBought("waltz1");
	cover->Refresh();
	EXPECT_THAT(prices(), ElementsAre("90", "150")) << "with the old price crossed out";
}

TEST_F(Book_Covers_Test, ALongSeriesBeginsAtItsStart)
{
	std::vector<Lobby_Book> books;
	for (int number = 1; number <= 7; ++number)
		books.push_back(MakeBook("waltz", number));
	books.push_back(MakeBook("starlight"));
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(books, facade));
	facade.RegisterProxy(std::make_shared<Proxy_Lobby_Book_List>(facade));
	const Node view = Make("Series_Strip {}");
	const auto strip = view.Get<Series_More_Books_In>();
	// The distances from the first cover to both ends of the strip.
	const auto room = [&](const Lobby_Book& book) {
		strip->SetBookData(book);
		Advance(1);
		// GetDown gives the first cover. `starlight` is alone in its series, so there the same
		// cover is also the last, and its right gap tells that the strip is aligned to the end.
		const auto cover = view.GetDown<Template_More_Books_In_Series_Cover>()->GetNode().WorldCorners();
		const auto window = view.GetDown<Scroll_View>()->GetNode().WorldCorners();
		return std::pair(std::lround(cover[0].x - window[0].x), std::lround(window[2].x - cover[2].x));
	};
	constexpr int edge = 4;
	EXPECT_EQ(room(books[0]).first, edge);
	EXPECT_EQ(room(books[7]).second, edge) << "a few stand at the end";
	// Goes back to the long series after the short one, so the alignment to the end must not
	// linger.
	EXPECT_EQ(room(books[3]).first, edge);
}

TEST_F(Book_Covers_Test, WhatLeadsIntoABookTellsItsPassOrCoupon)
{
	const auto book = MakeBook("waltz");
	auto& coupons = Get<Proxy_Coupon_Storage>(facade);
	const Node card = Make("Continue_Card {}");
	const Node offer = Make("Window_Book { kind: 'Cover_Offered_Book'; Book_Tags {} Book_Facts {} }");
	// The set merges equal names from the card and the offer, so a single element means that no
	// ground differs between the two.
	const auto grounds = [&] {
		card.Get<Template_Common_Book_Cover>()->Show(book);
		offer.GetDown<Template_Common_Book_Cover>()->Show(book);
		std::set<std::string> names;
		for (const Node& view : {card, offer})
			for (const Node& part : view.AllDown())
				if (part.Name() == "ground")
					names.insert(Text(part).GetText());
		return names;
	};
	EXPECT_THAT(grounds(), ElementsAre("primary"));
	const auto coupon = std::make_shared<Coupon_Halloween>("quiz", 30);
	coupons.AddCoupon(coupon, AddCurrencyObjectId::Ignored);
	// Owning the coupon is one step and tying it to "waltz1" another; the check comes after both.
	coupons.TryActivateCouponForBook(coupon, "waltz1");
	EXPECT_THAT(grounds(), ElementsAre("halloween"));
}

TEST_F(Book_Covers_Test, AQuizCouponIsSeenInTheLanguagesOfTheQuiz)
{
	Get<Proxy_Coupon_Storage>(facade).AddCoupon(
		std::make_shared<Coupon_Halloween>("quiz", 30), AddCurrencyObjectId::Ignored);
	const auto cover = MakeCover<Template_Lobby_Book_Cover>("Template_Lobby_Book_Cover");
	cover->Show(MakeBook("waltz"));
	EXPECT_TRUE(Shows(*cover, "couponTag"));
	// This is a copy in which only the language changes. It has to be set again before the cover
	// is refreshed.
	Localization arabic = Get<Proxy_Localization>(facade).GetLocalizationData();
	arabic.currentLanguage = "ar";
	Get<Proxy_Localization>(facade).SetLocalizationData(arabic);
	cover->Refresh();
	EXPECT_FALSE(Shows(*cover, "couponTag"));
}

TEST_F(Book_Covers_Test, OnTheShelfATapPicksTheBookWhileItIsEdited)
{
	const auto cover = MakeCover<Template_Book_Shelf_Cover>("Template_Book_Shelf_Cover");
	cover->Show(MakeBook("waltz"));
	cover->selectEvent = [this](
							 const std::string& book, bool isOn) { heard.push_back(book + (isOn ? " on" : " off")); };
	cover->SetBookEdit(true);
	engine->Frame(0);
	Tap(cover->GetNode());
	EXPECT_TRUE(Shows(*cover, "selectedMask"));
	// `heard` is read once for the switch to editing and the tap together: the book is first
	// reported as not picked, then as picked. While editing, the tap doesn't open the book.
	EXPECT_THAT(heard, ElementsAre("waltz1 off", "waltz1 on"));
	EXPECT_THAT(pressed, IsEmpty());
	cover->SetBookEdit(false);
	EXPECT_FALSE(Shows(*cover, "selectedMask"));
	Advance(0.5);
	Tap(cover->GetNode());
	EXPECT_THAT(pressed, ElementsAre("waltz1"));
}

TEST_F(Book_Covers_Test, FreeBooksStandInAListOfTheirOwn)
{
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
	// 125 minutes are 2 hours and 5 minutes, and the text pads the minutes to two digits.
	Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption.finishDate = now + std::chrono::minutes(125);
	auto& group = Place<Mediator_UI_Lobby_Books_GroupLimited_Window>("UILobbyBooksGroupLimited");
	group.Show({MakeBook("waltz"), MakeBook("starlight")});
	const auto window = SceneRoot().GetDown<Window_UI_Lobby_Books_GroupLimited>();
	EXPECT_EQ(window->TimerText.GetText(), "Free for 2H:05M");
	engine->Frame(0);
	Tap(window->ItemParent.Child(1));
	EXPECT_THAT(pressed, ElementsAre("starlight1"));
	// A second Show replaces the books, so one child is left and not three.
	group.Show({MakeBook("waltz")});
	EXPECT_EQ(window->ItemParent.ChildCount(), 1);
	group.Close({});
	EXPECT_FALSE(window->GetNode().IsActive());
}

TEST_F(Book_Covers_Test, AGroupMakesOnlyTheCoversInSight)
{
	facade.RegisterProxy(std::make_shared<Proxy_Lobby_Group_Icons>(facade));
	std::vector<Lobby_Book> books = {nullptr};
	for (int i = 1; i <= 100; ++i)
		books.push_back(MakeBook("book" + std::to_string(i)));
	books.push_back(MakeBook("sequel", 2));
	auto& group = Place<Mediator_UI_Lobby_Books_Group_Window>("UILobbyBooksGroup");
	group.Show("#lobby_best_books", books);
	Advance(1);
	const auto& list = *SceneRoot().GetDown<Window_UI_Lobby_Books_Group>()->covers;
	// 102 entries went in. The null one and the sequel, which is number 2 of its series, are left
	// out.
	EXPECT_EQ(list.GetBooks().size(), 100);
	EXPECT_LE(list.Covers().size(), 15);
	const auto shown = [&] {
		std::set<std::string> ids;
		for (const auto& cover : list.Covers())
			ids.insert(cover->GetBook()->bookManifest.bookId);
		return ids;
	};
	EXPECT_TRUE(shown().contains("book1"));
	// Position 0 is the lower end of the list, where the covers must have passed from the first
	// books to the last ones.
	const_cast<Covers_List&>(list).SetNormalizedPosition({0, 0});
	Advance(1);
	EXPECT_TRUE(shown().contains("book100"));
	EXPECT_FALSE(shown().contains("book1"));
	// A row with one book has no other covers.
	EXPECT_EQ(shown().size(), list.Covers().size());

	// The window is shown again with a group that uses its own kind of cover. The count of 1 tells
	// that the earlier covers are gone.
	group.Show(Proxy_Lobby_Book_List::ContinuePlayingGroup, {MakeBook("begun")});
	Advance(1);
	EXPECT_TRUE(SceneRoot().GetDown<Template_Lobby_Continue_Section_Book_Cover>());
	EXPECT_EQ(SceneRoot().GetAllDown<Template_Common_Book_Cover>().size(), 1);

	group.Close({});
	Advance(1);
	EXPECT_FALSE(SceneRoot().GetDown<Window_UI_Lobby_Books_Group>());
}
