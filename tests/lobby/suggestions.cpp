/*
 * Plays the lobby against a local back end and checks what it offers the player: free books, day
 * keys, recommendations, messages, hints, previews and series strips, and the steps that follow
 * each arrival. Tests act through taps or notifications, let game time pass with Advance or
 * RunUntil, then look at open windows and at the player's data. Some end the game and start it
 * again to see what was kept. Broadcasts for the back end are written before the game starts.
 */
#include "announced.h"
#include "assets/localization.h"
#include "books/book_to_play.h"
#include "books/exclusive_event.h"
#include "books/free_day_books.h"
#include "books/premium_content.h"
#include "chapter_test.h"
#include "core/after_lobby.h"
#include "core/notification_wait.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "lobby/covers/series_strip.h"
#include "lobby/messages/message_window.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/choose_body.h"
#include "lobby/preview/choose_key.h"
#include "lobby/preview/open_book.h"
#include "lobby/preview/unlock_chapter.h"
#include "lobby/suggestions/free_key_books.h"
#include "lobby/suggestions/hint_overlay.h"
#include "lobby/suggestions/idle_recommendation.h"
#include "onboarding/soft_start_window.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "silent_command.h"
#include "story/reader/playback.h"
#include "ui/widgets/button_id.h"
#include "wallet/wallet.h"
#include "wallet_test.h"

using testing::ElementsAre, testing::IsEmpty;
using namespace std::chrono_literals;

namespace
{
// The lobby with the books and broadcasts of the local back end.
struct Suggestions : Game_Test
{
	std::vector<std::string> heard;

	template <typename View>
	View& Window() const
	{
		// Dereferenced unchecked, so the view has to be in the scene. Where that is in doubt,
		// tests assert IsOpen first.
		return *scene.GetDown<View>(true);
	}
	template <typename View>
	bool IsOpen() const
	{
		return bool(scene.GetDown<View>(false));
	}
	// Gives the first node with this name. A missing one fails the test without stopping it, and
	// the caller goes on with an empty node.
	static Node Part(const Node& view, std::string_view name)
	{
		for (const Node& node : view.AllDown())
			if (node.Name() == name)
				return node;
		ADD_FAILURE() << "there is no " << name;
		return {};
	}
	template <typename View>
	void Press(std::string_view name)
	{
		// Each press costs 0.6 seconds of game time. The tap goes to the part's own origin, so
		// anything lying over that point would receive it instead.
		Advance(0.6);
		engine->Tap(Part(Window<View>().GetNode(), name).ToWorld({}));
	}
	void AnnounceGift() const
	{
		backEnd.Write("data/broadcasts.json",
			R"([{"type": "daily_free_key", "id": "free-key-1", "payload": {"books": ["bts1", "ztq1", "lp1"]}}])");
	}
	// A default Date means that the book isn't free. The book has to be loaded, since the result
	// of the search is dereferenced.
	Date FreeUntil(std::string_view book) const
	{
		return Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(book)->chapterProgress.freeEndTime;
	}
	Date Now() const { return Get<Proxy_Time_Server>(facade).GetUtcDateNow(); }
	template <typename Cover>
	std::string BookOf(const Ref<Cover>& cover) const
	{
		return cover->GetBook()->GetFullId();
	}
};
}

TEST_F(Suggestions, AGiftMakesItsBooksFreeOnce)
{
	using Gift = Window_UI_Daily_Free_Key_Books;
	WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false})");
	backEnd.Write("data/broadcasts.json",
		R"([{"type": "daily_free_key", "id": "free-key-1", "payload": {"books": ["gone1", "starlight2", "ex1"]}}])");
	StartGameAndGoToLobby();
	EXPECT_FALSE(IsOpen<Gift>()) << "one is away, one has no chapter yet, and one costs diamonds";
	EndGame();
	// The id is the same as before, only the books differ. That the window opens now shows that a
	// gift with nothing to give wasn't marked as received.
	AnnounceGift();
	StartGameAndGoToLobby();
	ASSERT_TRUE(IsOpen<Gift>()) << "it waits for books that are away";
	const auto& shown = Window<Gift>().quickPlayBookCover;
	EXPECT_EQ(BookOf(shown), "bts1");
	// The books are free for a day. An hour is left as a margin for the time that has passed since
	// the gift was given.
	EXPECT_GT(FreeUntil("lp1"), Now() + 23h);
	const auto countTags = [this] {
		return std::ranges::count_if(Window<Window_UI_Lobby>().GetNode().AllDown(),
			[](const Node& node) { return node.Name() == "dailyFreeKeyTag" && node.IsActive(); });
	};
	EXPECT_GT(countTags(), 0);
	// The gift lists bts1, ztq1 and lp1, so two steps lead from the first to the last.
	Press<Gift>("next");
	Press<Gift>("next");
	EXPECT_EQ(BookOf(shown), "lp1");
	// There is no next book after the last one.
	EXPECT_EQ(Window<Gift>().nextCaption.GetText(), ToLocalized("#free_day_keep"));
	const Observer_Notification pressed(facade, {Template_Common_Book_Cover::LobbyBookPressed},
		[this](const Notification& book) { heard.push_back(book.Body<Lobby_Book>()->GetFullId()); });
	Press<Gift>("read");
	EXPECT_THAT(heard, ElementsAre("lp1"));
	Advance(1);
	EXPECT_FALSE(IsOpen<Gift>());

	// After a restart the same gift must stay closed, while the free time it gave has to be kept.
	EndGame();
	StartGameAndGoToLobby();
	EXPECT_FALSE(IsOpen<Gift>());
	EXPECT_GT(FreeUntil("lp1"), Now() + 23h);
	// An hour more than the day. The end time must then be back at its default, not just lie in
	// the past, and the tags must be gone.
	Advance(25 * 3600);
	EXPECT_EQ(countTags(), 0);
	EXPECT_EQ(FreeUntil("lp1"), Date());
}

TEST_F(Suggestions, AFreeDayKeyOpensTheBookAndLeavesTheOthers)
{
	using Keys = Window_UI_BookProp;
	StartGameAndGoToLobby();
	facade.RegisterCommand(std::make_shared<Silent_Command<Unlock_Chapter_Config>>(
		Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter, facade));
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// Without ordinary keys the wrong choice betrays itself: the ordinary key leads to
	// Command_Not_Enough_Resource, the day key to Command_Try_Playing_Book.
	wallet.data.keys = 0;
	const Date end = Now() + 5h;
	// The two lists run in parallel: an entry of freeDayKeys counts the keys that end at the same
	// entry of freeDayKeyTimes. Here two keys end in five hours.
	wallet.data.freeDayKeyTimes = {end};
	wallet.data.freeDayKeys = {2};
	const Observer_Notification asked(facade, {"Command_Try_Playing_Book", "Command_Not_Enough_Resource"},
		[this](const Notification& notification) { heard.emplace_back(notification.name); });
	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1");
	auto& window = LoadWindow<Mediator_UI_BookProp_Window>(facade);
	// Drags the strip 320 units to the left, which brings the day key into the middle, and gives
	// it half a second to settle. What is in the middle is what gets used.
	const auto drawDayKey = [&] {
		const Node strip = Window<Keys>().ScrollRect->GetNode();
		engine->Press(strip.ToWorld({}));
		engine->Move(strip.ToWorld({-150, 0}));
		engine->Move(strip.ToWorld({-320, 0}));
		engine->Release(strip.ToWorld({-320, 0}));
		Advance(0.5);
	};
	window.Show(book);
	drawDayKey();
	// The window shows the ordinary key first again.
	window.Close({});
	Advance(1);
	window.Show(book);
	Press<Keys>("sure");
	EXPECT_THAT(heard, ElementsAre("Command_Not_Enough_Resource"));
	// The tip that says how to get more keys lies over the choice.
	facade.SendNotification(BackArea::BackAreaPressed);
	Advance(0.5);
	EXPECT_TRUE(IsOpen<Keys>());

	// A tap moves the key into the middle too.
	Press<Keys>("DayPass");
	Advance(0.5);
	Press<Keys>("sure");
	EXPECT_EQ(heard.back(), "Command_Try_Playing_Book");
	// The book is free until the key's own end, five hours from the start, not for a full day from
	// now. One of the two keys is spent.
	EXPECT_EQ(FreeUntil("waltz1"), end);
	EXPECT_THAT(wallet.data.freeDayKeys, ElementsAre(1));

	// A key that has been used elsewhere opens nothing.
	heard.clear();
	// The window is filled while one day key is left, and the wallet is emptied behind it.
	// Pressing the button then has to close the window without asking for the book or for more
	// keys.
	window.Show(book);
	wallet.data.freeDayKeyTimes.clear();
	wallet.data.freeDayKeys.clear();
	drawDayKey();
	Press<Keys>("sure");
	Advance(1);
	EXPECT_FALSE(IsOpen<Keys>());
	EXPECT_THAT(heard, IsEmpty());
}

TEST_F(Suggestions, WhoeverIsKilledMeanwhileHasTheGiftAndTheKeyOrTheBook)
{
	AnnounceGift();
	StartGameAndGoToLobby();
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const auto isFree = [](std::string_view book) {
		const auto progress = Utility_Book_Progress::GetChapterProgressFor(book);
		return progress && progress->freeEndTime != Date();
	};
	int saves = 0;
	auto& present = LoadWindow<Mediator_Daily_Free_Key_Books_Window>(facade);
	// Takes the gift's id and the free times away again, so that each round starts from the same
	// state.
	const auto isKilledAtGift = [&] {
		profile.data.dailyFreeKeyId.clear();
		profile.Save();
		for (const char* book : {"bts1", "lp1"})
			Utility_Book_Progress::SetChapterProgressFor(book, {});
		return IsKilledAfter(saves, [&] { present.Show(); });
	};
	// Each round allows one save more than the last, until the action reaches its end and the loop
	// stops. The new proxy stands for the next start of the game: either the gift's id isn't
	// stored yet and the gift can come again, or the last book is already free. Storing the id
	// first would lose the gift.
	for (; isKilledAtGift(); ++saves)
		EXPECT_TRUE(Proxy_Player_Playthrough_Progress(facade).data.dailyFreeKeyId.empty() || isFree("lp1")) << saves;
	// With fewer rounds, no state between two saves would have been tested.
	EXPECT_GT(saves, 1);

	auto& window = LoadWindow<Mediator_UI_BookProp_Window>(facade);
	wallet.AddFreeDayKey(Now() + 5h, 2);
	window.Show(Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1"));
	Press<Window_UI_BookProp>("DayPass");
	Advance(0.5);
	const auto isKilledAtKey = [&] {
		wallet.Save();
		Utility_Book_Progress::SetChapterProgressFor("waltz1", {});
		return IsKilledAfter(saves, [&] { window.OnPlayBookClick(); });
	};
	// The same rule for the key: as long as the book isn't free, both keys must still be in the
	// saved wallet.
	for (saves = 0; isKilledAtKey(); ++saves)
		EXPECT_TRUE(Proxy_Player_Monetary_Data(facade).data.freeDayKeys.front() == 2 || isFree("waltz1")) << saves;
	EXPECT_GT(saves, 1);
}

TEST_F(Suggestions, FreeTimesAddUp)
{
	StartGameAndGoToLobby();
	auto& free = Get<Proxy_Free_Day_Key_Books>(facade);
	const Date now = Now();
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// One key ends right now, one in two hours and two in five hours.
	wallet.data.freeDayKeyTimes = {now, now + 2h, now + 5h};
	wallet.data.freeDayKeys = {1, 1, 2};
	EXPECT_FALSE(free.UseKey("waltz1", now)) << "its time is up, and the chapter would cost an ordinary key as well";
	EXPECT_TRUE(free.UseKey("waltz1", now + 5h));
	EXPECT_FALSE(free.UseKey("waltz1", now + 2h)) << "it would bring nothing";
	EXPECT_EQ(FreeUntil("waltz1"), now + 5h);
	// Of the counts 1, 1, 2 the first has gone with its expired time, the second is untouched and
	// the last has dropped to 1. The refused keys cost nothing.
	EXPECT_EQ(wallet.data.freeDayKeys, (std::vector{1, 1}));
	// The second call with the same 7 adds nothing: 5 hours and 24 hours make 29, not 53.
	free.AddBoughtDay("waltz1", 7);
	free.AddBoughtDay("waltz1", 7);
	EXPECT_EQ(Date(Utility_Book_Progress::GetChapterProgressFor("waltz1")->freeEndTime), now + 29h);
}

TEST_F(Suggestions, AnIdleLobbyRecommendsOneBookAfterTheOther)
{
	using Idle = Window_UI_Standby_Mode_Recommend_Book;
	// Sends the ticks alone, without drawing frames or moving the game clock, so that many idle
	// minutes cost little time.
	const auto wait = [this](int seconds) {
		for (int i = 0; i < seconds; ++i)
			facade.SendToEach(Command_Ticker::OneSecondHasPassed);
	};
	std::vector<std::string> books;
	for (int run = 0; run < 2; ++run)
	{
		StartGameAndGoToLobby();
		// Done in each run, because the books are loaded anew after a restart. Without a count the
		// number of readers must be hidden.
		Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("sn1")->bookManifest.readingsCount.clear();
		for (int i = 0; i < 3; ++i)
		{
			// The window must still be closed after 1150 seconds and open after 1210. Further
			// down, 1200 are enough.
			wait(1150);
			EXPECT_FALSE(IsOpen<Idle>());
			wait(60);
			ASSERT_TRUE(IsOpen<Idle>());
			books.push_back(BookOf(Window<Idle>().recommendedBookCover));
			EXPECT_EQ(Window<Idle>().readNumberText.IsActiveInTree(), books.back() != "sn1") << "nobody has counted";
			wait(2000);
			EXPECT_TRUE(IsOpen<Idle>());
			// A click on any button counts as activity: it closes the recommendation, and the idle
			// time begins again.
			facade.SendNotification(ButtonClickInfo::ButtonClick, ButtonClickInfo{});
			Advance(1);
			EXPECT_FALSE(IsOpen<Idle>());
		}
		EndGame();
	}
	// Each run shows three books. The second goes on with uc1 where the first stopped after zyr1,
	// so the place in the list survives a restart, and after four books the list begins again. The
	// third game therefore comes to zyr1.
	EXPECT_THAT(books, ElementsAre("sn1", "wz1", "zyr1", "uc1", "sn1", "wz1"));

	StartGameAndGoToLobby();
	wait(1200);
	Press<Idle>("open");
	Advance(1);
	EXPECT_EQ(Get<Proxy_Currently_Previewing_Book>(facade).chapterManifest->GetFullId(), "zyr1");
}

TEST_F(Suggestions, WhoOnlyLooksAtBooksGetsAMessageOnceADay)
{
	using Letter = Window_UI_Personalized_Message;
	StartGameAndGoToLobby();
	facade.RegisterCommand(std::make_shared<Silent_Command<Book_To_Play>>(Book_To_Play::TryPlayingBook, facade));
	// Opens one preview after the other, then returns to the lobby.
	const auto look = [this](const std::vector<std::string>& books) {
		for (const std::string& book : books)
		{
			facade.SendNotification(Template_Common_Book_Cover::LobbyBookPressed,
				Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(book));
			Advance(1);
		}
		Get<Mediator_Play_Book_Preview_Window>(facade).Close({});
		Advance(2);
		return IsOpen<Letter>();
	};
	// A return to the lobby counts once, however many previews came before it, so three books in
	// one go aren't enough. The request to play starts the count again, and the third return after
	// it brings the message.
	EXPECT_FALSE(look({"lp1", "lp2", "waltz1"}));
	EXPECT_FALSE(look({"lp1"}));
	facade.SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{"lp1"});
	EXPECT_FALSE(look({"lp1"}));
	EXPECT_FALSE(look({"lp2"}));
	ASSERT_TRUE(look({"waltz1"}));
	Get<Mediator_UI_Personalized_Message_Window>(facade).Close({});
	Advance(1);
	// These returns bring nothing on the same day, but they aren't lost: after 24 hours a single
	// one is enough.
	for (int i = 0; i < 4; ++i)
		EXPECT_FALSE(look({"lp1"}));
	Advance(24 * 3600);
	EXPECT_TRUE(look({"lp1"}));
}

TEST_F(Suggestions, ThePreviewAsksHowPeopleAreDrawn)
{
	StartGameAndGoToLobby();
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// A book in which the player can choose how characters are shown.
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview,
		Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("lp1"));
	EXPECT_EQ(Text(Part(Window<Window_Play_Book_Preview>().GetNode(), "bodyText")).GetText(), "People in the scene");
	Advance(1);
	// The button is at the end of the page.
	Window<Window_Play_Book_Preview>().mainScrollRect->SetScrollPositionToLast();
	Advance(1);
	const auto choose = [&](std::string_view option) {
		Press<Window_Play_Book_Preview>("chooseBody");
		Advance(0.6);
		// This must close neither the choice nor the preview, for the option and the button that
		// ends the choice are tapped in the same window afterwards.
		facade.SendNotification(BackArea::BackAreaPressed);
		if (!option.empty())
			Press<Window_UI_Choose_Body>(option);
		Press<Window_UI_Choose_Body>("done");
		Advance(1);
		EXPECT_FALSE(IsOpen<Window_UI_Choose_Body>());
		EXPECT_TRUE(IsOpen<Window_Play_Book_Preview>()) << "the back key must not close what lies below";
		return profile.IsHalfBody();
	};
	EXPECT_TRUE(choose("halfBody"));
	// Ending the choice without picking anything keeps the earlier answer.
	EXPECT_TRUE(choose(""));
	EXPECT_FALSE(choose("fullBody"));
}

TEST_F(Suggestions, ALikeIsSeenAsSoonAsTheServerHasTakenIt)
{
	const auto isLiked = [this] { return Part(Window<Window_Play_Book_Preview>().GetNode(), "LikeIcon").IsActive(); };
	const auto look = [this] {
		StartGameAndGoToLobby();
		facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview,
			Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1"));
		Advance(1);
	};
	look();
	EXPECT_FALSE(isLiked());
	Press<Window_Play_Book_Preview>("like");
	// Right after the tap the server hasn't answered yet, so the icon must not run ahead of it.
	EXPECT_FALSE(isLiked());
	RunUntil(isLiked);
	EndGame();
	look();
	EXPECT_TRUE(isLiked());

	// Waits for this book's cover, which loads last. Open downloads would fail too when the server stops.
	const Lobby_Book last = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("nv1");
	RunUntil([&] { return last->covers && last->covers->loading; });
	// The book is liked now, so the next press asks to take the like back. With the server gone
	// this fails, and the icon has to stay as the server last confirmed it.
	backEnd.Stop();
	Press<Window_Play_Book_Preview>("like");
	// A failed request ends its transfer too, so this doesn't wait for an answer that can't come.
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	Advance(1);
	EXPECT_TRUE(isLiked());
	EXPECT_THAT(TakeProblems(), testing::Contains(testing::HasSubstr("UnLike Book Faild.")));
}

TEST_F(Suggestions, AHintLetsOneTapThrough)
{
	StartGameAndGoToLobby();
	const Node button = Make("Button { objectName: 'hinted'; place: 'bottom'; margin: 400; sizeDelta: '300x100' }");
	int taps = 0;
	Button(button).OnTap([&] { ++taps; });
	LoadAndRegisterWindowIfNotPresent<Mediator_Tutorial_Overlay>(facade);
	facade.SendNotification(Mediator_Tutorial_Overlay::ShowTutorialHint, button);
	Advance(0.2);
	scene.MoveToFront();
	// Only 0.2 seconds after the hint has appeared, so the tap must not reach the button.
	engine->Tap(button.ToWorld({}));
	Advance(1);
	// The button is 100 high, so a point 300 away from its middle lies well outside.
	engine->Tap(button.ToWorld({0, 300}));
	EXPECT_EQ(taps, 0) << "too early, and beside it";
	engine->Tap(button.ToWorld({}));
	EXPECT_EQ(taps, 1);
	// The tap that went through also ends the hint, whose mediator is removed shortly after.
	Advance(1);
	EXPECT_FALSE(facade.HasMediator(Mediator_Tutorial_Overlay::Name));
}

TEST_F(Suggestions, AStripShowsTheSeriesAndItsHint)
{
	StartGameAndGoToLobby();
	const auto strip = Make("Series_Strip {}").GetDown<Series_More_Books_In>();
	const auto show = [&](std::string_view book) {
		strip->SetBookData(Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(book));
		std::vector<std::string> shown;
		for (const auto& cover : strip->GetNode().GetAllDown<Template_More_Books_In_Series_Cover>())
			shown.push_back(BookOf(cover));
		return shown;
	};
	const auto hint = [&] { return Text(strip->GetNode().Find("helpBubble/helpTitleText")).GetText(); };
	// Two books in the series need no hint; a book that stands alone gets the bubble.
	EXPECT_THAT(show("lp1"), ElementsAre("lp1", "lp2"));
	EXPECT_FALSE(strip->GetNode().Find("helpBubble").IsActive());
	EXPECT_THAT(show("ym1"), ElementsAre("ym1"));
	EXPECT_TRUE(strip->GetNode().Find("helpBubble").IsActive());
	EXPECT_EQ(hint(), "The story goes on");
	// A window fills the strip before it opens.
	strip->GetNode().SetActive(false);
	strip->SetBookData(Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("zyr1"));
	strip->GetNode().SetActive(true);
	EXPECT_EQ(hint(), "One story, whole");

	// A book that is free for a day, and one with a temporary discount.
	const auto part = [&](std::string_view name) {
		return Part(strip->GetNode().GetDown<Template_More_Books_In_Series_Cover>()->GetNode(), name);
	};
	// No game time passes before the text is read, so it shows exactly five hours.
	Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1")->chapterProgress.freeEndTime = Now() + 5h;
	show("waltz1");
	EXPECT_EQ(Text(part("dailyFreeKeyText")).GetText(), "05:00:00");
	EXPECT_FALSE(part("timerContainer").IsActive());
	Announce(facade, Names_Broadcast::ExclusiveCollectionEvent, R"([{"book": "ps9"}])",
		{.start = Now() - 24h, .end = Now() + 24h});
	// The broadcast came after the start, so the event has to read the broadcasts again before the
	// strip can show the discount.
	Get<Proxy_Exclusive_Collection_Event>(facade).ReadBroadcasts();
	show("ps9");
	EXPECT_FALSE(part("dailyFreeKeyTag").IsActive());
	EXPECT_TRUE(part("timerContainer").IsActive());
	// The event began 24 hours ago and ends in 24, so about half of the ring is filled. The wide
	// bounds leave room for rounding.
	const float left = Image(part("timerFillImage")).Fill();
	EXPECT_GT(left, 0.3f);
	EXPECT_LT(left, 0.7f);
}

TEST_F(Suggestions, AStripShowsWhatAnExclusiveBookCosts)
{
	StartGameAndGoToLobby();
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("ex1");
	for (const char* window : {"Mediator_Book_Shelf_Window", "Mediator_Play_Book_Preview_Window",
			 "Mediator_UI_Exclusive_Book_Preview_Window", "Mediator_Daily_Free_Key_Books_Window"})
		LoadWindow(facade, window);
	// All windows with a series strip show the same book.
	const auto strips = SceneRoot().GetAllDown<Series_More_Books_In>(true);
	EXPECT_GE(strips.size(), 6u);
	for (const auto& strip : strips)
		strip->SetBookData(book);
	// Counts the covers on which the part is active. A strip may have gone with its window since
	// the list was made, and covers without a book are passed over.
	const auto count = [&](std::string_view part) {
		int covers = 0;
		for (const auto& strip : strips)
			if (strip)
				for (const auto& cover : strip->GetNode().GetAllDown<Template_More_Books_In_Series_Cover>(true))
					covers += cover->GetBook() && Part(cover->GetNode(), part).IsActive();
		return covers;
	};
	// Each strip shows the book once, so the number of strips is also the number of covers
	// expected.
	const int all = int(strips.size());
	EXPECT_EQ(count("notBoughtExclusiveGroup"), all);
	// When one window is removed, the other strips still get updates.
	facade.RemoveMediator("Mediator_Book_Shelf_Window");
	// Covers without a picture stand for a download that hasn't ended: the cover stays hidden
	// until the picture is there and the change is announced. One strip went with the removed
	// window, hence all - 1.
	book->covers = std::make_shared<BookCovers>();
	facade.SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
	EXPECT_EQ(count("cover"), 0);
	book->covers->lobby = LoadPicture("onboarding/veil");
	facade.SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
	EXPECT_EQ(count("cover"), all - 1);
	auto& bought = Get<Proxy_Premium_Content_Save_Data>(facade);
	bought.InitializeForBook("ex1");
	bought.AddBoughtChapters(1);
	// The strips learn of the purchase from this notification, so the chapter has to be entered as
	// bought before it is sent.
	facade.SendNotification(Command_Unlock_And_Play_Chapter::OnChapterBoughtEvent, book->chapterManifest);
	EXPECT_EQ(count("notBoughtExclusiveGroup"), 0);
	EXPECT_EQ(count("boughtExclusiveGroup"), all - 1);
}

namespace
{
// Follows the steps through the report that the game writes, and compares a selection of them with
// a fixed order.
struct After_The_Lobby : Chapter_Test
{
	// Other steps come between these.
	const std::vector<std::string> order = {"bind_reward", "day_pass", "messages", "lobby_effects", "subscription",
		"free_key_books", "expired_free_day_keys", "forget_source", "standby_recommendation"};

	// What the game did when the lobby was shown, by its own report.
	std::vector<std::string> TakeSteps(std::string_view source)
	{
		RunUntil([this] { return IsInLobby(); });
		// The steps go on after the lobby has appeared, so they get three more seconds before the
		// report is read.
		Advance(3);
		const std::string begin = Format("After the lobby ({0}): ", source);
		std::istringstream report(ReadText(DataPath({"logs", "crash_report.txt"})));
		std::vector<std::string> steps;
		std::size_t count = 0;
		for (std::string line; std::getline(report, line);)
			if (const auto place = line.find(begin); place != line.npos)
			{
				// Counts every step of this source, also those that order leaves out. A step that
				// is skipped or reported twice makes the count differ from the game's own list.
				++count;
				if (const std::string step = line.substr(place + begin.size()); std::ranges::count(order, step))
					steps.push_back(step);
			}
		EXPECT_EQ(count, After_Lobby::StepNames().size()) << "a step has no place in the list";
		// The next call must find its own steps alone, even if it has the same source.
		DeleteFile(DataPath({"logs", "crash_report.txt"}));
		return steps;
	}
};
}

TEST_F(After_The_Lobby, EachWayIntoItTakesTheSameStepsInOrder)
{
	// Without a stored profile the game begins with the soft start, the first of the three ways
	// into the lobby.
	DeleteFile(DataPath({"plthr"}));
	StartGame();
	RunUntil([this] { return bool(scene.GetDown<Window_UI_Soft_Start>()); });
	scene.GetDown<Window_UI_Soft_Start>()->genreSelector->onSkipClicked();
	EXPECT_EQ(TakeSteps("SoftStart"), order);

	// The profile exists by now, so this start leads to the lobby directly.
	EndGame();
	StartGame();
	EXPECT_EQ(TakeSteps("Startup"), order);

	Play("waltz1");
	// Leaving a chapter is the third way, and it has to take the same steps as a fresh start.
	facade.SendNotification(Command_Parse_Next_Cmd_And_Continue::UnloadStoryAndGoToLobby, false);
	EXPECT_EQ(TakeSteps("Book"), order);
}
