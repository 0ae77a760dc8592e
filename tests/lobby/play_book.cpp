/*
 * Follows the player from a book in the lobby, on the shelf or in a banner through its preview to
 * the chapter, and checks which window or chapter each tap leads to. Gate takes the place of the
 * command that opens chapters and writes the chapter into `unlocked`, so no story is ever loaded.
 * Read() sets a book's progress, Open() shows its preview, Press() taps the play button and tells
 * what followed, and CloseAll() empties the stack of windows before the next case. Many tests
 * change the shared book objects step by step, so the order of their steps matters.
 */
#include "lobby/preview/play_book.h"

#include "announced.h"
#include "assets/localization.h"
#include "books/exclusive_event.h"
#include "books/premium_content.h"
#include "core/notification_wait.h"
#include "core/time/time_server.h"
#include "game_test.h"
#include "lobby/pages/book_shelf.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/pages/shelf_group.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/choose_key.h"
#include "lobby/preview/earlier_book.h"
#include "lobby/preview/exclusive_popup.h"
#include "lobby/preview/open_book.h"
#include "lobby/preview/reset_book.h"
#include "lobby/preview/unlock_chapter.h"
#include "player/playthrough_profile.h"
#include "shop/coupons.h"
#include "shop/currency_tip.h"
#include "silent_command.h"
#include "story/chapter/load_chapter.h"
#include "story/reader/player_data.h"
#include "ui/messages/bubble_notice.h"
#include "ui/messages/update_windows.h"
#include "wallet/book_passes.h"
#include "wallet_test.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace
{
// Holds the book's full id and the chapter's number, such as "waltz1 2". It outlives a single
// test, so it has to be cleared before a tap that may open nothing.
std::string unlocked;

// Replaces the command that opens chapters. It only notes which chapter would have opened.
struct Gate : Command<Unlock_Chapter_Config>
{
	explicit Gate(Facade& facade) : Command(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter, facade) {}
	void Execute(const Unlock_Chapter_Config& config) override
	{
		unlocked = config.chapterManifest->GetFullId() + " " + std::to_string(config.chapterManifest->chapterNumber);
	}
};

// Follows the player from a book in the lobby to its chapter.
struct Book_Road : Game_Test
{
	Book_Road()
	{
		StartGameAndGoToLobby();
		// Comes after the start of the game, so that this command takes the place of the one
		// registered there.
		facade.RegisterCommand(std::make_shared<Gate>(facade));
		Advance(1);
	}

	Lobby_Book Book(std::string_view id) { return Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id); }
	// Changes the book object itself and then hands it on as the current progress. Chapter 2 with
	// `hasStarted` false is a chapter still to be unlocked; with true the player is in the middle
	// of it. `hasCompleted` means that he has finished the chapter.
	void Read(const Lobby_Book& book, int chapter, bool hasStarted, bool hasCompleted = false)
	{
		book->chapterProgress.chapterNumber = chapter;
		book->chapterProgress.hasAlreadyStarted = hasStarted;
		book->chapterProgress.hasCompleted = hasCompleted;
		Get<Proxy_Loaded_Lobby_Books>(facade).UpdateCurrentChapterDataOfBook(*book);
	}
	// Sends what a cover sends when it is pressed, so the book needn't be in sight. The second
	// lets the window slide in.
	void Open(const Lobby_Book& book)
	{
		facade.SendNotification(Template_Common_Book_Cover::LobbyBookPressed, book);
		Advance(1);
	}
	// Also finds a window that is hidden, so that a test can check that it is inactive. The window
	// must have been loaded before.
	template <typename Window>
	Node View()
	{
		return SceneRoot().GetDown<Window>(true)->GetNode();
	}
	// The first visible element with this name below `top`.
	static Node Seen(const Node& top, std::string_view name)
	{
		for (const Node& node : top.AllDown())
			if (node.Name() == name && node.IsActiveInTree())
				return node;
		// An empty node counts as false, which lets tests ask whether an element is in sight.
		return {};
	}
	void Tap(const Node& node)
	{
		engine->Tap(node.ToWorld({}));
		Advance(1);
	}
	std::string TopWindow() const
	{
		// An empty stack gives an empty name.
		const auto top = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow();
		return top ? top->mediatorName : "";
	}
	// The visible variant of the play button in the book's preview.
	Node Way()
	{
		const Node button =
			View<Window_Play_Book_Preview>().GetDown<Behavior_Play_Book_Button_Enabler>(true)->GetNode();
		// The mark for the key lies among the variants of the button and can be visible together
		// with one of them, so it is passed over.
		for (const Node& way : button.Children())
			if (way.IsActive() && way.Name() != "playKeysParent")
				return way;
		return {};
	}
	// Presses the play button and tells what happens.
	std::string Press()
	{
		unlocked.clear();
		// The title is kept from before the tap, because the same window may go on to another
		// book.
		const std::string title = TitleOfPreview();
		Tap(Way());
		if (!unlocked.empty())
			return unlocked;
		// An opened chapter counts first, then a new title, and last the window on top. A finished
		// "lp1" gives the title of "lp2", while a button that does nothing gives the name of the
		// preview itself.
		return TitleOfPreview() != title ? TitleOfPreview() : TopWindow();
	}
	std::string TitleOfPreview() { return Seen(View<Window_Play_Book_Preview>(), "title").Get<Text>().GetText(); }
	void CloseAll()
	{
		// Each window is taken off the stack before it is closed, so the loop ends when the stack
		// is empty.
		while (const auto window = Get<Proxy_Current_Closable_Window_Stack>(facade).PopAndReturnTopWindow())
			window->Close({});
		Advance(1);
	}
};
}

// Goes through the states of a book and checks for each which variant of the button is seen and
// what it does. Progress, wallet and manifests carry over from case to case.
TEST_F(Book_Road, PlayDoesWhatFitsTheBook)
{
	const Lobby_Book waltz = Book("waltz1"), ongoing = Book("ym1"), first = Book("lp1"), sequel = Book("lp2");
	const std::string preview = Mediator_Play_Book_Preview_Window::Name;
	const auto expect = [&](const char* state, const Lobby_Book& book, const char* way, const std::string& follows) {
		Open(book);
		EXPECT_EQ(Way().Name(), way) << state;
		EXPECT_EQ(Press(), follows) << state;
		CloseAll();
	};
	const auto hasKey = [&] { return bool(Seen(View<Window_Play_Book_Preview>(), "playKeysParent")); };

	Open(waltz);
	EXPECT_EQ(Seen(View<Window_Play_Book_Preview>(), "bookDescription").Get<Text>().GetText(),
		waltz->localizedChapterInfo->description);
	CloseAll();
	expect("new", waltz, "playButtonParent", "waltz1 1");
	Read(waltz, 1, true);
	expect("begun", waltz, "continueButtonParent", "waltz1 1");
	Read(waltz, 2, false);
	Open(waltz);
	// Chapter 2 hasn't been started, so the button shows the mark for a key.
	EXPECT_TRUE(hasKey());
	expect("to be bought", waltz, "playButtonParent", "waltz1 2");
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	wallet.data.keys = 1;
	// With an ordinary key and a free one that lasts five hours the player has a choice, so a
	// window asks which to use.
	wallet.AddFreeDayKey(Get<Proxy_Time_Server>(facade).GetUtcDateNow() + std::chrono::hours(5), 1);
	CloseAll();
	expect("to be bought, with either kind of key", waltz, "playButtonParent", Mediator_UI_BookProp_Window::Name);
	auto& limited = Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption;
	// The exemption covers "waltz1" without an end. The chapter opens at once although both kinds
	// of key are still there.
	limited = {true, {"waltz1"}, Date(), Date::Forever()};
	expect("takes no key for a while", waltz, "playButtonParent", "waltz1 2");
	// Ends the exemption, so that it has no part in the later cases.
	limited = {};
	Read(ongoing, 1, false, true);
	expect("read as far as it goes", ongoing, "comingSoonButtonParent", preview);
	Open(ongoing);
	EXPECT_EQ(Seen(View<Window_Play_Book_Preview>(), "BookCompletedText").Get<Text>().GetText(), "Ongoing");
	CloseAll();

	Read(first, 1, true);
	Open(sequel);
	EXPECT_EQ(Press(), Mediator_BookProgressConfirm_Window::Name) << "an earlier book is unfinished";
	// "Yes" leads to the preview of the unfinished book and leaves the question open for the next
	// time.
	Tap(Seen(View<Window_UI_BookProgressConfirm>(), "yesButton"));
	EXPECT_EQ(TitleOfPreview(), first->bookManifest.previewBookName);
	Open(sequel);
	EXPECT_EQ(Press(), Mediator_BookProgressConfirm_Window::Name) << "he only looked at it";
	// "No" is remembered with the progress of "lp2", so the next press goes straight to its first
	// chapter.
	Tap(Seen(View<Window_UI_BookProgressConfirm>(), "noButton"));
	EXPECT_EQ(Press(), "lp2 1") << "he doesn't want to be asked again";
	EXPECT_TRUE(Utility_Book_Progress::GetChapterProgressFor("lp2")->neverShowConfirm);
	CloseAll();

	Read(first, 1, false, true);
	expect("finished, with a sequel", first, "nextBookButtonParent", sequel->bookManifest.previewBookName);
	// The manifest still names a next book, but its data is gone: the story is to be continued.
	// Once the name is cleared as well, the same progress means the end.
	first->nextBookData.reset();
	expect("finished, the sequel isn't out", first, "toBeContinuedButtonParent", preview);
	first->bookManifest.nextBookInSeries.clear();
	expect("finished, without a sequel", first, "theEndButtonParent", preview);
	expect("no chapters", Book("starlight2"), "comingSoonButtonParent", preview);
	// Free time without an end would call for the tag of the free key, but a book without chapters
	// has nothing to give away.
	Book("starlight2")->chapterProgress.freeEndTime = Date::Forever();
	Open(Book("starlight2"));
	EXPECT_EQ(Seen(View<Window_Play_Book_Preview>(), "progressText").Get<Text>().GetText(), "Chapter 1 is on its way");
	EXPECT_FALSE(Seen(View<Window_Play_Book_Preview>(), "dailyFreeKeyTag"));
	CloseAll();

	Read(waltz, 1, false);
	// The manifest is copied and the copy put in its place, so the change doesn't reach others who
	// hold the old one. No app is as new as version 99, so the button leads to the update window.
	auto future = std::make_shared<Manifest_Chapter>(*waltz->chapterManifest);
	future->requiredAppVersion = {99, 0, 0};
	waltz->chapterManifest = future;
	expect("the app is too old", waltz, "playButtonParent", Mediator_Critical_Update_UI::Name);

	facade.SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{"nothing1"});
	// An unknown book is reported once and opens nothing.
	EXPECT_EQ(TakeProblems().size(), 1);
}

// A tap on the pass first asks about the unfinished "lp1", and the pass mustn't start to run
// meanwhile. After "no" the second tap starts it without another question.
TEST_F(Book_Road, AnHourPassBeginsOnlyWhenThePlayerDoes)
{
	auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	passes.AddInStockPasses({{VO_Purchase_Item::Type::HourPass, 1}}, AddCurrencyObjectId::Debug);
	Read(Book("lp1"), 1, true);
	Open(Book("lp2"));
	const auto pass = [this] { return Seen(View<Window_Play_Book_Preview>(), "hourPassButton"); };
	// The gradient of the play button tells what is in force for the book. Three different ones
	// are expected: the usual one, that of the coupon, and that of the pass, which wins while both
	// are active.
	const auto ground = [this] { return Way().Get<Image>().GetGradient(); };
	const auto usual = ground();
	Tap(pass());
	EXPECT_EQ(TopWindow(), Mediator_BookProgressConfirm_Window::Name) << "an earlier book is unfinished";
	EXPECT_FALSE(passes.PassIsActiveFor("lp2"));
	Tap(Seen(View<Window_UI_BookProgressConfirm>(), "noButton"));
	auto& coupons = Get<Proxy_Coupon_Storage>(facade);
	const auto coupon = std::make_shared<Coupon_Halloween>("quiz", 30);
	coupons.AddCoupon(coupon, AddCurrencyObjectId::Debug);
	coupons.TryActivateCouponForBook(coupon, "lp2");
	const auto ofCoupon = ground();
	EXPECT_NE(ofCoupon, usual) << "the way into the book shows its coupon";
	Tap(pass());
	EXPECT_TRUE(passes.PassIsActiveFor("lp2"));
	EXPECT_FALSE(pass());
	EXPECT_NE(ground(), usual) << "and before that its pass";
	EXPECT_NE(ground(), ofCoupon);
}

TEST_F(Book_Road, ASecondDayPassSaysWhyItWaits)
{
	auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	passes.AddInStockPasses({{VO_Purchase_Item::Type::DayPass, 2}}, AddCurrencyObjectId::Debug);
	// One of the two passes now runs for "waltz1". The other can't be started for "starlight1"
	// meanwhile, and a notice has to say so.
	passes.ActivateInStockPass("waltz1", VO_Book_Pass_Storage::Type::Day);
	Open(Book("starlight1"));
	Tap(Seen(View<Window_Play_Book_Preview>(), "dayPassButton"));
	EXPECT_EQ(SceneRoot().GetDown<Window_Bubble_Notice>(true)->contentText.GetText(), ToLocalized("#day_pass_waits"));
}

TEST_F(Book_Road, ThePreviewRestsAtItsStops)
{
	Book("waltz1")->bookManifest.bodyType = 0;
	Open(Book("waltz1"));
	const auto scroll = View<Window_Play_Book_Preview>().Get<Window_Play_Book_Preview>()->mainScrollRect;
	// Drags in ten steps spread over half a second, lets go and waits until the page rests. A way
	// of 90 moves by 9 at a time. The result is where the content came to lie.
	const auto drag = [&](float way) {
		engine->Press({300, 1200});
		for (int i = 1; i <= 10; ++i)
		{
			engine->Move({300, 1200 + way * float(i) / 10});
			Advance(0.05);
		}
		engine->Release({300, 1200 + way});
		Advance(1);
		return scroll->content.AnchoredPosition().y;
	};
	EXPECT_NEAR(drag(90), 0, 1) << "too short a way";
	// The content can move by as much as it is higher than the view.
	const float end = scroll->content.Size().y - scroll->GetNode().Size().y;
	EXPECT_GT(end, 200);
	// The finger moves only 200, less than `end`, so the page has to travel the rest by itself.
	EXPECT_NEAR(drag(200), end, 1);
	Touch sideways;
	// A mostly sideways movement of the wheel mustn't move the page. The drag of length 0 that
	// follows only reads the position.
	sideways.canvasMovement = {5, -1};
	scroll->Wheeled(sideways);
	EXPECT_NEAR(drag(0), end, 1);
	Tap(Seen(scroll->GetNode(), "arrowButton"));
	EXPECT_NEAR(scroll->content.AnchoredPosition().y, 0, 1);
	// Sends the page away from its beginning before it closes, so that the next preview has
	// something to undo.
	Tap(Seen(scroll->GetNode(), "arrowButton"));
	CloseAll();
	// Open() would wait a full second, but the position has to be right while the window is still
	// sliding in.
	facade.SendNotification(Template_Common_Book_Cover::LobbyBookPressed, Book("waltz1"));
	Advance(0.1);
	EXPECT_NEAR(scroll->content.AnchoredPosition().y, 0, 1) << "the next preview slides in at its beginning";
}

TEST_F(Book_Road, EachPreviewBeginsAsIfItWereTheFirst)
{
	// Gives the book a text of the wished length. The info is shared and constant, so a changed
	// copy replaces it.
	const auto describe = [](const Lobby_Book& book, int words) {
		auto info = *book->localizedChapterInfo;
		info.description.clear();
		for (int i = 0; i < words; ++i)
			info.description += "adventures ";
		book->localizedChapterInfo = std::make_shared<const Info_Localized_Chapter>(info);
	};
	const auto seen = [this](std::string_view name) { return Seen(View<Window_Play_Book_Preview>(), name); };
	const auto lines = [&] { return Text(seen("bookDescription")).LineStarts().size(); };
	const Lobby_Book waltz = Book("waltz1"), other = Book("lp1");
	describe(waltz, 60);
	describe(other, 20);
	int closed = 0;
	const Observer_Notification observer(
		facade, {Mediator_Play_Book_Preview_Window::OnPreviewWindowClosed}, [&](const Notification&) { ++closed; });

	Open(waltz);
	EXPECT_TRUE(seen("WarningPanel"));
	EXPECT_EQ(lines(), 4);
	// The arrow unfolds the text. When the book is opened again, the text has to be cut to four
	// lines once more.
	Tap(seen("BtnDescArrowUp"));
	EXPECT_GT(lines(), 8);
	CloseAll();
	Open(waltz);
	EXPECT_FALSE(seen("WarningPanel")) << "he has seen it";
	EXPECT_EQ(lines(), 4);
	// Opened without closing "waltz1", so the same window goes over from one book to the other.
	Open(other);
	EXPECT_EQ(lines(), 4) << "the text before was cut as well";
	EXPECT_TRUE(seen("BtnDescArrowUp"));
	EXPECT_EQ(View<Window_Play_Book_Preview>().GetAllDown<Template_More_Books_In_Series_Cover>().size(), 2)
		<< "the strip has the other series";
	const auto& preview = Get<Mediator_Play_Book_Preview_Window>(facade);
	EXPECT_TRUE(preview.IsCurrentlyPreviewingBook("lp1"));
	const auto page = View<Window_Play_Book_Preview>().GetDown<Cover_Play_Book_Preview>();
	// The greatest height is that of the longest text uncut, so it exceeds that of the four lines
	// in sight. Measuring other texts mustn't change what is shown, which the next check confirms.
	EXPECT_GT(page->CalculateMaxDescriptionHeight({"A word.", other->localizedChapterInfo->description, ""}),
		Text(seen("bookDescription")).PreferredHeight());
	EXPECT_EQ(lines(), 4);
	CloseAll();
	EXPECT_FALSE(preview.IsCurrentlyPreviewingBook("lp1"));
	// The two calls of CloseAll() count. Going from "waltz1" to "lp1" in the open window doesn't.
	EXPECT_EQ(closed, 2);
	facade.SendNotification(Mediator_UI_Currency_Tip_Window::OnClosePanel);
	EXPECT_EQ(closed, 2) << "none was open";
}

// The second cover is tapped while the preview of the first is on its way, and a moment later so
// is the place of the play button. Both taps have to be lost; the same button works as soon as the
// preview has arrived.
TEST_F(Book_Road, ASecondTapWaitsUntilThePreviewIsThere)
{
	facade.SendNotification(Command_Update_Quick_Continue_Book::UpdateQuickContinueUI, Book("lp1"));
	Advance(0.1);
	const auto series = SceneRoot().GetDown<Window_UI_Lobby>()->moreBooksInSeries->GetNode();
	const auto covers = series.GetAllDown<Template_More_Books_In_Series_Cover>();
	ASSERT_EQ(covers.size(), 2);
	engine->Tap(covers[1]->GetNode().ToWorld({}));
	Advance(0.1);
	engine->Tap(covers[0]->GetNode().ToWorld({}));
	Advance(0.25);
	Tap(Way());
	EXPECT_EQ(TitleOfPreview(), Book("lp2")->bookManifest.previewBookName) << "not the book below it";
	EXPECT_EQ(TopWindow(), Mediator_Play_Book_Preview_Window::Name) << "nor its own button";
	Tap(Way());
	EXPECT_EQ(TopWindow(), Mediator_BookProgressConfirm_Window::Name);
}

// The play buttons of the lobby open a chapter without a preview, except where the player has to
// decide something first.
TEST_F(Book_Road, TheLobbyLeadsStraightIntoABook)
{
	const auto lobby = SceneRoot().GetDown<Window_UI_Lobby>();
	const auto banner = lobby->rotatingBroadcastPopup;
	const auto wayOfBanner = [&] {
		return banner->GetNode().GetDown<Behavior_Play_Book_Button_Enabler>(true)->GetNode();
	};
	const Lobby_Book book = Book("lp1");
	book->covers = std::make_shared<BookCovers>();
	// The covers get their pictures directly, so the banner has them at hand.
	book->covers->spineBg = book->covers->wordArt = LoadPicture("lobby/mere");
	banner->OnRefreshBookData({book});
	Tap(Seen(wayOfBanner(), "playButtonParent"));
	EXPECT_EQ(unlocked, "lp1 1");
	Read(book, 1, true);
	facade.SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
	EXPECT_TRUE(Seen(wayOfBanner(), "continueButtonParent"));
	// The banner may be turning to the next book at this moment, and then changes a little later.
	RunUntil([&] {
		banner->OnRefreshBookData({});
		return !wayOfBanner().IsActive();
	});

	const Node next = Seen(lobby->GetNode(), "playButton");
	const auto& card = lobby->discoverPage->quickPlayBookCover;
	// The expected chapter is read from the card itself, whichever book it shows.
	const std::string last = card->GetBook()->GetFullId() + " 1";
	unlocked.clear();
	Tap(next);
	EXPECT_EQ(unlocked, last);
	const Lobby_Book finished = Book("waltz1");
	Read(finished, 2, false);
	card->Show(finished);
	EXPECT_TRUE(Seen(card->GetNode(), "keyMark")) << "the chapter costs one";
	Read(finished, 5, false, true);
	card->Show(finished);
	EXPECT_FALSE(Seen(card->GetNode(), "keyMark"));
	unlocked.clear();
	Tap(next);
	// Joining both texts checks two things at once: no chapter was opened, and the preview lies on
	// top.
	EXPECT_EQ(unlocked + TopWindow(), Mediator_Play_Book_Preview_Window::Name) << "only he himself begins it again";
	EXPECT_TRUE(finished->chapterProgress.hasCompleted);
	CloseAll();
	facade.RegisterCommand(
		std::make_shared<Silent_Command<Chapter>>(Command_Load_Chapter_Contents::LoadBookContents, facade));
	facade.SendNotification(Command_Load_Chapter_Contents::LoadBookContents, book->chapterManifest);
	unlocked.clear();
	Tap(next);
	EXPECT_EQ(unlocked + TopWindow(), "") << "one chapter at a time";
}

// An exclusive book opens a popup with its price until its first chapter is bought, and its own
// preview from then on. The price and the countdown follow the event.
TEST_F(Book_Road, AnExclusiveBookIsSoldBeforeItOpens)
{
	const Lobby_Book book = Book("ps9");
	auto& event = Get<Proxy_Exclusive_Collection_Event>(facade);
	Announce(facade, Names_Broadcast::ExclusiveCollectionEvent, R"([{"book": "ps9"}])",
		{.end = Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Days(2)});
	EXPECT_EQ(event.GetPriceOf(book->bookManifest), book->bookManifest.offerDiamondsPrice);
	std::vector<bool> closed;
	const Observer_Notification observer(facade, {Mediator_UI_Exclusive_Collection_Popup::OnWindowClosedEvent},
		[&](const Notification& notification) { closed.push_back(notification.Body<bool>()); });

	Open(book);
	const Node popup = View<Popup_UI_Exclusive_Collection>();
	const auto text = [&](std::string_view name) { return Seen(popup, name).Get<Text>().GetText(); };
	EXPECT_EQ(text("price"), std::to_string(book->bookManifest.offerDiamondsPrice));
	EXPECT_EQ(text("oldPrice"), std::to_string(book->bookManifest.diamondsPrice));
	// Eight days take the clock past the end of the event after two. The popup stays open and has
	// to go back to the full price by itself.
	Advance(8 * 24 * 60 * 60);
	EXPECT_EQ(text("price"), std::to_string(book->bookManifest.diamondsPrice)) << "the event is over";
	EXPECT_FALSE(Seen(popup, "eventTimer"));
	// Closing the tip about currency also closes the popup. As nothing was bought, this is the
	// `false` among the collected values.
	facade.SendNotification(Mediator_UI_Currency_Tip_Window::OnClosePanel);
	Advance(1);
	EXPECT_FALSE(popup.IsActive()) << "he goes to earn diamonds";

	unlocked.clear();
	facade.SendNotification(Template_Common_Book_Cover::LobbyBookPressed, book);
	Advance(1);
	Tap(Seen(popup, "buyButton"));
	EXPECT_EQ(unlocked, "ps9 1");
	// Gate only notes the chapter, so the test itself stores the purchase and announces it. The
	// popup closes on that and reports `true`.
	VO_Premium_Content_Save_Data bought;
	bought.boughtChapters = {1};
	Utility_Book_Progress::SetPremiumContentDataFor("ps9", bought);
	facade.SendNotification(Command_Unlock_And_Play_Chapter::OnChapterBoughtEvent, book->chapterManifest);
	Advance(1);
	EXPECT_FALSE(popup.IsActive());
	EXPECT_THAT(closed, ElementsAre(false, true));

	Open(book);
	EXPECT_EQ(TopWindow(), Mediator_UI_Exclusive_Book_Preview_Window::Name);
	EXPECT_FALSE(Seen(View<Window_UI_Exclusive_Book_Preview>(), "resetBook")) << "he has read nothing of it";
	Tap(Seen(View<Window_UI_Exclusive_Book_Preview>(), "playButtonParent"));
	EXPECT_EQ(unlocked, "ps9 1");

	// A book that the player has bought shows no countdown of an offer.
	CloseAll();
	Announce(facade, Names_Broadcast::ExclusiveCollectionEvent, R"([{"book": "ps9"}, {"book": "ex1"}])");
	const auto cover = Make("Exclusive_Cover {}").Get<Template_Exclusive_Lobby_Book_Cover>();
	cover->Show(Book("ex1"));
	EXPECT_TRUE(Seen(cover->GetNode(), "eventTimer"));
	// Neither does a book whose price isn't reduced, or is reduced for good.
	const int lower = std::exchange(Book("ex1")->bookManifest.offerDiamondsPrice, 0);
	cover->Show(Book("ex1"));
	EXPECT_FALSE(Seen(cover->GetNode(), "eventTimer"));
	Book("ex1")->bookManifest.offerDiamondsPrice = lower;
	// A discount that the player has already secured has no end to count down to.
	Get<Proxy_Player_Playthrough_Progress>(facade).SetFestivalDiscountBought("ex1");
	cover->Show(Book("ex1"));
	EXPECT_FALSE(Seen(cover->GetNode(), "eventTimer"));
	cover->Show(book);
	EXPECT_FALSE(Seen(cover->GetNode(), "eventTimer"));
}

TEST_F(Book_Road, APageThatLiesBelowAnotherComesToTheFrontForItsNextBook)
{
	// The first chapter has to be bought, or "ps9" would open its popup instead of its preview.
	VO_Premium_Content_Save_Data bought;
	bought.boughtChapters = {1};
	Utility_Book_Progress::SetPremiumContentDataFor("ps9", bought);
	Open(Book("waltz1"));
	Open(Book("ps9"));
	EXPECT_EQ(TopWindow(), Mediator_UI_Exclusive_Book_Preview_Window::Name);
	// The ordinary preview is still open below the exclusive one, so it comes to the front with
	// its new book and the exclusive one is hidden.
	Open(Book("starlight1"));
	EXPECT_EQ(TopWindow(), Mediator_Play_Book_Preview_Window::Name);
	EXPECT_TRUE(View<Window_Play_Book_Preview>().IsActive());
	EXPECT_FALSE(View<Window_UI_Exclusive_Book_Preview>().IsActive());
	const auto previewed = [this] { return Get<Proxy_Currently_Previewing_Book>(facade).chapterManifest->GetFullId(); };
	EXPECT_EQ(previewed(), "starlight1");

	// One step back shows the exclusive page again. The proxy has to name its book too, or
	// whatever asks for the previewed book would get "starlight1".
	facade.SendNotification(BackArea::BackAreaPressed);
	Advance(1);
	EXPECT_EQ(TopWindow(), Mediator_UI_Exclusive_Book_Preview_Window::Name);
	EXPECT_TRUE(View<Window_UI_Exclusive_Book_Preview>().IsActive());
	EXPECT_EQ(previewed(), "ps9");
}

// A reset to a chapter keeps the player's name and gives him the outfit he wore at the end of the
// last chapter. A reset of the whole book clears his data as well.
TEST_F(Book_Road, ABookBeginsAgain)
{
	const Lobby_Book book = Book("waltz1");
	Read(book, 2, true);
	const Node card = SceneRoot().GetDown<Window_UI_Lobby>()->discoverPage->quickPlayBookCover->GetNode();
	card.Get<Cover_Lobby_Quick_Continue_Book>()->Show(book);
	// The two outfits differ, so a test can tell which one is kept.
	const auto save = [&] {
		Utility_Book_Progress::SetStoryStateFor("waltz1", VO_Story_State_Json_Data{"{}", {}, "en"}, std::nullopt);
		VO_Player_Overall_Data player;
		player.name = "Rose";
		player.outfit = "wz2_gown";
		player.lastChapterOutfit = "wz1_coat";
		Utility_Book_Progress::SetPlayerOverallDataFor("waltz1", player);
	};
	// Saves fresh progress and goes through the reset window. A number picks that chapter from the
	// list, where chapter 2 is child 1; without a number the whole book is reset. The text that
	// asks again has to fit the choice.
	const auto restart = [&](std::optional<int> chapter) {
		save();
		Open(book);
		Get<Mediator_Play_Book_Preview_Window>(facade).OpenResetWindow();
		Advance(1);
		const auto window = SceneRoot().GetDown<Window_UI_Book_Reset>();
		Tap(chapter ? window->ItemParent.Child(*chapter - 1) : Seen(window->GetNode(), "resetBookButton"));
		EXPECT_EQ(window->ConfirmAgainText.GetText(), ToLocalized(chapter ? "#PV_CT_CR_RRC_D" : "#PV_CT_CR_RRB_D"));
		Tap(Seen(View<Window_UI_Book_Reset>(), "yesButton"));
	};
	const auto player = [] { return *Utility_Book_Progress::GetPlayerOverallDataFor("waltz1"); };
	const auto progress = [&] { return Seen(View<Window_Play_Book_Preview>(), "progressText").Get<Text>().GetText(); };

	Open(book);
	EXPECT_EQ(progress(), "Chapter 2 of <color=#C6C6C6>5</color>");
	EXPECT_FALSE(Seen(View<Window_Play_Book_Preview>(), "bodyText")) << "the book has decided how they are drawn";
	book->bookManifest.bodyType = 0;
	facade.SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
	EXPECT_EQ(Text(Seen(View<Window_Play_Book_Preview>(), "bodyText")).GetText(), "People in the scene");
	restart(2);
	EXPECT_EQ(Way().Name(), "playButtonParent");
	EXPECT_EQ(player().outfit, "wz1_coat");
	EXPECT_EQ(player().name, "Rose");
	EXPECT_FALSE(Utility_Book_Progress::GetStoryStateFor("waltz1"));

	// The book has five chapters, so chapter 9 is reported and nothing changes.
	facade.SendNotification(Command_Reset_Chapter::OnChapterResetPressed, 9);
	EXPECT_EQ(TakeProblems().size(), 1u);
	EXPECT_EQ(Way().Name(), "playButtonParent") << "he keeps his place";

	// When the game is killed meanwhile, the player has either the complete old progress or the new one.
	int saves = 0;
	const auto isKilled = [&] {
		save();
		Utility_Book_Progress::SetChapterProgressFor("waltz1", book->chapterProgress);
		return IsKilledAfter(saves, [this] { facade.SendNotification(Command_Reset_Book::OnBookResetPressed); });
	};
	// Each round puts the old progress back and lets the reset be killed one save later, until it
	// runs to its end. Chapter 2 marks the old state; the story and the character then have to be
	// the old ones too, or both be gone.
	for (; isKilled(); ++saves)
	{
		const bool isOld = Utility_Book_Progress::GetChapterProgressFor("waltz1")->chapterNumber == 2;
		EXPECT_EQ(bool(Utility_Book_Progress::GetStoryStateFor("waltz1")), isOld) << "after " << saves << " saves";
		const auto character = Utility_Book_Progress::GetPlayerOverallDataFor("waltz1");
		EXPECT_EQ(character && character->name == "Rose", isOld) << "after " << saves << " saves";
	}
	// If the reset were a single save, the loop would have had no state in between to check.
	EXPECT_GT(saves, 1);

	// He has read all there is.
	Read(book, 5, true, true);
	restart({});
	EXPECT_EQ(progress(), "Chapter 1 of <color=#C6C6C6>5</color>");
	EXPECT_EQ(player().name, "");
	EXPECT_EQ(Press(), "waltz1 1");
	CloseAll();
	// The card in the lobby must follow the reset as well, not only the preview.
	EXPECT_EQ(Seen(card, "progressText").Get<Text>().GetText(), "Chapter 1 of <color=#9A6A2A>5</color>");
	// A new start shows that the reset was stored and not just made in memory.
	EndGame();
	StartGameAndGoToLobby();
	EXPECT_EQ(Book("waltz1")->chapterProgress.chapterNumber, 1);
	EXPECT_FALSE(Book("waltz1")->chapterProgress.hasAlreadyStarted);
}

TEST_F(Book_Road, TheShelfHasWhatThePlayerReadsAndLoves)
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	auto& bar = Get<Mediator_Navigation_Bar>(facade);
	bar.OnTabChanged(NavigationTab::BookShelf);
	const auto shelf = SceneRoot().GetDown<Window_UI_Book_Shelf>();
	EXPECT_TRUE(shelf->defaultPanel.IsActive());
	// This id belongs to no loaded book. It stays in the history but can't be shown.
	profile.AddHistoryBook("gone1");
	facade.SendNotification(Mediator_Book_Shelf_Window::SelectIndex, 0);
	EXPECT_TRUE(shelf->defaultPanel.IsActive()) << "no book of his is there in this language";

	// The newest comes first, and "gone1" moves up instead of being entered twice. The history is
	// now "waltz1", "gone1", "starlight1", "lp1".
	for (const char* id : {"lp1", "starlight1", "gone1", "waltz1"})
		profile.AddHistoryBook(id);
	facade.SendNotification(Mediator_Book_Shelf_Window::SelectIndex, 1);
	bar.OnTabChanged(NavigationTab::Books);
	bar.OnTabChanged(NavigationTab::BookShelf);
	EXPECT_EQ(Get<Mediator_Book_Shelf_Window>(facade).selectedIndex, 1) << "still his choice";
	profile.AddCollectBookList("ym1");
	facade.SendNotification(Mediator_Book_Shelf_Window::SelectIndex, 0);
	Advance(1);
	EXPECT_FALSE(shelf->defaultPanel.IsActive());
	EXPECT_EQ(shelf->page->quickPlayBookCover->GetBook(), Book("waltz1"));
	Read(Book("waltz1"), 2, false);
	// The chapter is free for five more seconds. The tap below still finds it free; after another
	// six seconds the mark for the key has to appear by itself.
	Book("waltz1")->chapterProgress.freeEndTime =
		Get<Proxy_Time_Server>(facade).GetUtcDateNow() + std::chrono::seconds(5);
	facade.SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, Book("waltz1"));
	EXPECT_FALSE(Seen(shelf->GetNode(), "playKeysParent"));
	Tap(Seen(shelf->GetNode(), "playButton"));
	EXPECT_EQ(unlocked, "waltz1 2");
	Advance(6);
	EXPECT_TRUE(Seen(shelf->GetNode(), "playKeysParent")) << "from now on the chapter costs a key";
	// Ends on tab 0, so "view all" opens the history and not the collection.
	for (const int tab : {1, 0})
	{
		facade.SendNotification(Mediator_Book_Shelf_Window::SelectIndex, tab);
		EXPECT_EQ(shelf->bookList->GetNode().Alpha(), 1) << "what he taps stays in sight";
	}
	Tap(shelf->bookList->viewAllButton);
	ASSERT_EQ(TopWindow(), Mediator_UI_Book_Shelf_Group_Window::Name);

	const auto group = SceneRoot().GetDown<Window_UI_Book_Shelf_Group>();
	const Node view = group->GetNode();
	// Refers to the list inside the window, so the check after the deletion sees what is left.
	const auto& books = group->covers->GetBooks();
	EXPECT_THAT(books, ElementsAre(Book("waltz1"), Book("starlight1"), Book("lp1")));
	Tap(Seen(view, "normal"));
	EXPECT_FALSE(group->deleteItem.InteractableInTree());
	Tap(Seen(view, "btnSelectAll"));
	// Three books can be selected, but the history counts four because "gone1" is in it too.
	// Tapping a cover takes it out of the selection.
	EXPECT_EQ(group->deleteCaption.GetText(), "Take off the shelf   3/4");
	Tap(Seen(view, "Salt & Starlight"));
	EXPECT_EQ(group->deleteCaption.GetText(), "Take off the shelf   2/4");
	// Taps without letting time pass, so that the check sees the covers at the very moment of the
	// deletion.
	engine->Tap(group->deleteItem.ToWorld({}));
	EXPECT_EQ(group->covers->Covers().at(0)->GetNode().Parent().Alpha(), 1) << "the others stay in sight";
	EXPECT_THAT(profile.GetHistoryBookList(), ElementsAre("gone1", "starlight1"));
	EXPECT_THAT(books, ElementsAre(Book("starlight1")));
	EXPECT_EQ(shelf->bookList->GetNode().GetDown<Covers_List>(true)->GetBooks().size(), 1) << "still the history";

	// Leaves the selection, so the next tap on the cover opens the book instead of marking it.
	Tap(Seen(view, "edit"));
	Tap(Seen(view, "Salt & Starlight"));
	EXPECT_EQ(TopWindow(), Mediator_Play_Book_Preview_Window::Name);
	CloseAll();
	EXPECT_EQ(bar.CurrentTab(), NavigationTab::Books);

	auto& collection = LoadWindow<Mediator_UI_Book_Shelf_Group_Window>(facade);
	// Shows the collection, which holds only "ym1". Emptying it mustn't touch the history.
	collection.Show(1);
	collection.SetAllBookSelectState(true);
	collection.DeleteBook();
	EXPECT_THAT(profile.GetCollectBookList(), IsEmpty());
	EXPECT_THAT(profile.GetHistoryBookList(), ElementsAre("gone1", "starlight1"));
}

TEST_F(Book_Road, ATabLeavesNothingOfTheOtherBehind)
{
	auto& bar = Get<Mediator_Navigation_Bar>(facade);
	const Node lobby = SceneRoot().GetDown<Window_UI_Lobby>()->GetNode();
	bar.OnTabChanged(NavigationTab::BookShelf);
	const Node shelf = SceneRoot().GetDown<Window_UI_Book_Shelf>()->GetNode();
	LoadWindow<Mediator_UI_Book_Shelf_Group_Window>(facade).Show(0);
	Advance(1);
	bar.OnTabChanged(NavigationTab::Books);
	// The group window lay over the shelf and has to go with it when the tab changes.
	EXPECT_EQ(TopWindow(), "");
	EXPECT_TRUE(lobby.IsActive());
	EXPECT_FALSE(shelf.IsActive());

	// A tap on the tab comes while the group is still on its way.
	facade.SendNotification(Template_Book_List::ShowLobbyBooksGroup, Proxy_Lobby_Book_List::LobbyBestBooksGroup);
	bar.OnTabChanged(NavigationTab::BookShelf);
	Advance(1);
	EXPECT_EQ(TopWindow(), Mediator_Book_Shelf_Window::Name);
	EXPECT_TRUE(shelf.IsActive());

	// Something else lies over the shelf.
	LoadWindow<Mediator_UI_Exclusive_Book_Preview_Window>(facade).ShowWithBook(Book("ps9"));
	Advance(1);
	bar.OnTabChanged(NavigationTab::Books);
	CloseAll();
	EXPECT_TRUE(lobby.IsActive());
	EXPECT_FALSE(shelf.IsActive());
}

TEST_F(Book_Road, APreviewIsSeenUntilItHasLeft)
{
	facade.SendNotification(Template_Book_List::ShowLobbyBooksGroup, Proxy_Lobby_Book_List::LobbyBestBooksGroup);
	Advance(1);
	Open(Book("waltz1"));
	// No time passes after Close(), so the preview is still leaving. The group already has to be
	// active, and its lower index keeps it behind the preview until that is gone.
	Get<Mediator_Play_Book_Preview_Window>(facade).Close({});
	const Node group = View<Window_UI_Lobby_Books_Group>();
	EXPECT_TRUE(group.IsActive());
	EXPECT_LT(group.Index(), View<Window_Play_Book_Preview>().Index());
}
