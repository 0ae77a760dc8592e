/*
 * These tests run the whole game against a test back end and look at the lobby that comes out. A
 * test first puts saves, faults or launch files in place, because the lobby reads them while it
 * loads, and then starts the game and moves time on by hand. After that it reaches into the models
 * through the facade and into the shown windows through the scene. Both views share the same book
 * records, so a change to a record can show on a page. Loading goes on after the lobby opens,
 * which is why several tests wait for a condition instead of a fixed time.
 */
#include "announced.h"
#include "books/loaded_books.h"
#include "core/app/app_lifecycle.h"
#include "core/lobby_source.h"
#include "core/notification_wait.h"
#include "debug/lobby_visitor.h"
#include "game_test.h"
#include "lobby/loading/lobby_entry.h"
#include "lobby/loading/lobby_loading.h"
#include "lobby/pages/banner_carousel.h"
#include "lobby/pages/books_group.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/preview/choose_body.h"
#include "player/playthrough_profile.h"
#include "shop/coupons.h"
#include "shop/piggy_bank.h"
#include "wallet/currency_tracking.h"

#include <malloc.h>

using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::SizeIs;

namespace
{
struct Lobby : Game_Test
{
	// Call this before the game starts. The chapter always counts as started, so a record that
	// later says otherwise was changed by the lobby. The story state is written too, so that a
	// test can see whether it outlives a change of chapter.
	static void Save(std::string_view book, int chapter, bool hasCompleted)
	{
		VO_Book_Progress_Current_Chapter progress;
		progress.chapterNumber = chapter;
		progress.hasAlreadyStarted = true;
		progress.hasCompleted = hasCompleted;
		Utility_Book_Progress::SetChapterProgressFor(book, progress);
		Utility_Book_Progress::SetStoryStateFor(book, VO_Story_State_Json_Data{"{}", {}, "en"}, std::nullopt);
	}
	// Covers load after the lobby has opened, and the banners appear with them.
	bool HasAllCovers() const
	{
		// The order of the two checks matters. The first makes sure that each loaded book has its
		// covers object, and only then does the second look for banners through that pointer.
		return std::ranges::all_of(Get<Proxy_Loaded_Lobby_Books>(facade).books, [](const Lobby_Book& book) {
			return book->covers && book->covers->lobby && book->covers->loading;
		}) && std::ranges::all_of(BannerBookIds(facade), [this](const std::string& id) {
			return Book(id).covers->HasBanner();
		});
	}
	// The id must belong to a loaded book, since the result is dereferenced without a check. The
	// reference lasts only as long as the lobby keeps this record, and building the lobby anew
	// replaces it.
	const VO_Lobby_Book_Data& Book(std::string_view id) const
	{
		return *Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	}
};
}

// Three saves no longer fit the catalogue: a finished chapter with a successor, a chapter beyond
// the last one, and a negative number. The lobby's records must be corrected while the saved files
// keep what the player reached.
TEST_F(Lobby, ProgressFollowsTheCatalogue)
{
	// Since these saves, one book has got more chapters, and another has lost some.
	Save("waltz1", 1, true);
	Save("starlight1", 7, false);
	Save("bts1", -3, false);
	StartGameAndGoToLobby();
	// Chapter 1 was saved as completed, so the record moves to chapter 2 with both flags cleared,
	// and the next chapter's texts are those of chapter 3.
	const auto& goesOn = Book("waltz1");
	EXPECT_EQ(goesOn.chapterProgress.chapterNumber, 2);
	EXPECT_FALSE(goesOn.chapterProgress.hasCompleted);
	EXPECT_FALSE(goesOn.chapterProgress.hasAlreadyStarted);
	EXPECT_EQ(goesOn.chapterManifest->chapterNumber, 2);
	EXPECT_EQ(goesOn.localizedChapterInfo->chapterNumber, 2);
	EXPECT_EQ(goesOn.localizedNextChapterInfo->chapterNumber, 3);
	EXPECT_TRUE(Utility_Book_Progress::GetStoryStateFor("waltz1"));

	const auto& withdrawn = Book("starlight1");
	// The saved 7 is lowered to the last available chapter, which counts as completed, so that the
	// player isn't sent into a chapter that is gone.
	EXPECT_EQ(withdrawn.chapterProgress.chapterNumber, withdrawn.bookManifest.availableChapters);
	EXPECT_TRUE(withdrawn.chapterProgress.hasCompleted);
	EXPECT_FALSE(withdrawn.chapterProgress.hasAlreadyStarted);
	EXPECT_TRUE(Utility_Book_Progress::GetStoryStateFor("starlight1")) << "his chapter may come back";
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	profile.RefreshFreeBookTime("starlight1");
	profile.ResetFreeBookTime("starlight1");
	// The lobby's record holds the lowered number, but the file must still say 7. If one of the
	// two calls above wrote the record back, the player would lose his place.
	EXPECT_EQ(Utility_Book_Progress::GetChapterProgressFor("starlight1")->chapterNumber, 7);
	EXPECT_TRUE(Book("bts1").chapterManifest) << "a file may hold anything";
}

// The first book is in the weekly group, the second is too but is fully released, and the third
// has neither groups nor orders.
TEST_F(Lobby, FillsTheWeeklyUpdate)
{
	const std::string weekly = Proxy_Lobby_Book_List::LobbyWeeklyUpdateGroup;
	auto list = *json::ReadRecord<Manifest_Book_List>(R"({
		"books": [{"belongsToGroups": ["#new", "#lobby_weekly_update", "#old"], "orderInGroups": [5, 6, 7]},
			{"belongsToGroups": ["#new", "#lobby_weekly_update"], "orderInGroups": [8], "isFullyReleased": true}, {}],
		"bookListGroups": ["#new", "#lobby_weekly_update"], "bookListIcons": ["star", "moon"]})");
	Command_Initialize_And_Load_Lobby::PatchWeeklyUpdateGroup(list);
	// The weekly group moves to the front with order 0, and its old order goes with it: 5, 6, 7
	// becomes 0, 5, 7.
	EXPECT_THAT(list.books[0].belongsToGroups, ElementsAre(weekly, "#new", "#old"));
	EXPECT_THAT(list.books[0].orderInGroups, ElementsAre(0, 5, 7));
	// A fully released book leaves the weekly group. It has two groups but only one order, so
	// there is no second order to remove, and the 8 must stay with "#new".
	EXPECT_THAT(list.books[1].belongsToGroups, ElementsAre("#new"));
	EXPECT_THAT(list.books[1].orderInGroups, ElementsAre(8));
	EXPECT_THAT(list.books[2].orderInGroups, ElementsAre(1));
	// The lists of groups and icons run in parallel. The weekly group goes first with an icon of
	// its own, "moon" disappears, and "star" stays beside "#new".
	EXPECT_THAT(list.bookListGroups, ElementsAre(weekly, "#new"));
	EXPECT_THAT(list.bookListIcons, ElementsAre("meizhou_gengxin_icon", "star"));

	// The braces copy the book before the old elements are destroyed. Only the released book is
	// left, so the weekly group has no members and must vanish from the list, although the first
	// call had put it there.
	list.books = {list.books[1]};
	Command_Initialize_And_Load_Lobby::PatchWeeklyUpdateGroup(list);
	EXPECT_THAT(list.bookListGroups, ElementsAre("#new"));
}

TEST_F(Lobby, ShowsItsRowsAndItsCatalogue)
{
	StartGameAndGoToLobby();
	Advance(1);
	const auto window = scene.GetDown<Window_UI_Lobby>();
	// Collects the ids in a set, so a book that stands in several rows counts once. Covers without
	// a book are passed over.
	const auto titles = [&](const Component& page) {
		std::set<std::string> shown;
		for (const auto& cover : page.GetNode().GetAllDown<Template_Common_Book_Cover>())
			if (cover->GetBook())
				shown.insert(cover->GetBook()->GetFullId());
		return shown;
	};
	EXPECT_TRUE(titles(*window->discoverPage).contains("waltz1"));
	engine->Tap(window->GetNode().Find("content/pages").Child(0).Child(2).ToWorld({}));
	Advance(0.5);
	EXPECT_FALSE(window->discoverPage->GetNode().IsActive());
	const auto& page = *window->cataloguePage;
	// The page was bound as const above, and choosing a label changes it.
	const_cast<CataloguePage&>(page).SelectCatalogueLabel("#directory_Fantasy");
	EXPECT_TRUE(titles(page).contains("starlight1"));
	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("starlight1");
	// The page works with this same record, so the flag is enough to make the book a started one
	// for the filter below.
	book->chapterProgress.hasAlreadyStarted = true;
	const Toggle unread(Part("filterToggle", page.GetNode()));
	unread.SetOn(true);
	EXPECT_FALSE(titles(page).contains("starlight1"));
	unread.SetOn(false);
	EXPECT_TRUE(titles(page).contains("starlight1"));
	// The first page is filled again when announcements come late.
	Get<Mediator_Lobby_Window>(facade).BuildAndFillLobbyLayout(Get<Proxy_Lobby_Book_List>(facade));
	Advance(0.1);
	EXPECT_TRUE(titles(page).contains("starlight1")) << "this one stays as it was left";
	// Opens the filters above each list and then drags the list by 300 in six steps of 50. Time
	// passes after each step, so the list sees a movement and not one jump. Scrolling must close
	// the filters.
	for (const char* list : {"catalogListScroll", "bookListScroll"})
	{
		const Toggle filters(Seen("filterButton"));
		filters.SetOn(true);
		Advance(0.5);
		const Vec2 middle = Seen(list).ToWorld({});
		engine->Press(middle);
		for (int way = 50; way <= 300; way += 50)
		{
			engine->Move(middle + Vec2{0, float(way)});
			Advance(0.05);
		}
		engine->Release(middle + Vec2{0, 300});
		Advance(0.5);
		EXPECT_FALSE(filters.IsOn()) << list;
	}
	Get<Mediator_Lobby_Window>(facade).ClickHomeBtn();
	EXPECT_TRUE(window->discoverPage->GetNode().IsActive());
	EXPECT_FALSE(page.GetNode().IsActive());

	const auto sequel = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("lp2");
	// A group whose only book is a sequel must not produce a row at all.
	window->ShowGroups({{Proxy_Lobby_Book_List::LobbyLimitedExemption, {sequel}}});
	Advance(0.1);
	EXPECT_THAT(window->GetNode().GetAllDown<Template_Book_List>(), SizeIs(0)) << "sequels stand only beside an icon";
}

TEST_F(Lobby, GoesOnWithTheBookThatACouponWasUsedFor)
{
	StartGameAndGoToLobby();
	const auto& card = scene.GetDown<Window_UI_Lobby>()->discoverPage->quickPlayBookCover;
	EXPECT_NE(card->GetBook()->GetFullId(), "starlight1");
	auto& coupons = Get<Proxy_Coupon_Storage>(facade);
	const auto coupon = std::make_shared<Coupon_Halloween>("quiz", 30);
	coupons.AddCoupon(coupon, AddCurrencyObjectId::Purchase);
	coupons.TryActivateCouponForBook(coupon, "starlight1");
	// No time passes between the activation and this check, so the card has to change during the
	// call itself.
	EXPECT_EQ(card->GetBook()->GetFullId(), "starlight1");
}

TEST_F(Lobby, LeadsToABookFromEachOfItsPlaces)
{
	StartGameAndGoToLobby();
	// The history and the collection get one book each, so neither list is empty during the visit.
	Get<Proxy_Player_Playthrough_Progress>(facade).AddHistoryBook("starlight1");
	Get<Proxy_Player_Playthrough_Progress>(facade).AddCollectBookList("lp1");
	// With this progress, a hint points at the piggy bank's icon.
	Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
	// The announcement below has the same id, so its window already counts as viewed when it
	// arrives.
	Get<Proxy_Player_Playthrough_Progress>(facade).SetPromoWindowViewed("pig");
	Announce(facade, Names_Broadcast::PiggyBank, R"({"totalSize": 9, "checkpoints": [3], "checkpointRewards": [1],
		"defaultPurchaseSku": "com.orvane.quillmere.4_99_dollars"})",
		{.id = "pig"});
	Get<Proxy_Piggy_Bank>(facade).RefreshPiggyBankStatus();
	// The visitor gets its own means of letting time pass, two seconds per call. The visit has to
	// end in a chapter.
	Lobby_Visitor(*engine, facade, [this] { Advance(2); }).Visit();
	RunUntil([this] { return Get<Proxy_Current_Game_State>(facade).IsChapter(); });
	EXPECT_TRUE(Get<Proxy_Piggy_Bank>(facade).data.completedPiggyBankTutorial);
}

// Builds the lobby ten times in all. The first build sets the number of components, the second
// must match it, and eight more show whether memory grows.
TEST_F(Lobby, LeavesNothingBehindWhenItIsBuiltAnew)
{
	StartGameAndGoToLobby();
	Advance(1);
	const auto count = [this] { return scene.AllDown().size(); };
	int lobbies = 0;
	// The observer writes to the counter by reference, so the counter is declared first and
	// outlives it.
	const Observer_Notification observer(
		facade, {Command_On_Lobby_Loading_Completed::OnLobbyLoadedEvent}, [&](auto&) { ++lobbies; });
	const auto build = [&] {
		lobbies = 0;
		// Opens a group of books, from which the player could also have started the chapter.
		facade.SendNotification(Template_Book_List::ShowLobbyBooksGroup, Proxy_Lobby_Book_List::LobbyBestBooksGroup);
		Advance(1);
		facade.SendNotification(App::UnloadLobby);
		Get<Proxy_Lobby_Source>(facade).currentSource = Proxy_Lobby_Source::Source::Book;
		facade.SendNotification(Command_Initialize_And_Load_Lobby::InitializeAndLoadLobby);
		// The event alone isn't enough, since covers still arrive after it. Counting too early
		// would give a different number of components each time.
		RunUntil([&] { return lobbies > 0 && HasAllCovers(); });
		Advance(1);
	};
	build();
	const auto parts = count();
	// A weak pointer doesn't keep the record alive. If it hasn't expired after the next build,
	// something still holds on to the old lobby.
	const std::weak_ptr record = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1");
	build();
	EXPECT_TRUE(record.expired());
	EXPECT_EQ(count(), parts);
	// This is the number of bytes in use on the heap. The eight builds together may add less than
	// 1,000,000, which is under 125,000 for each.
	const std::size_t used = mallinfo2().uordblks;
	for (int i = 0; i < 8; ++i)
		build();
	EXPECT_LT(mallinfo2().uordblks, used + 1'000'000);
	EXPECT_THAT(Get<Proxy_Currency_Tracking>(facade).data.diamonds, SizeIs(1)) << "what he began with counts once";
}

// Three things are open when the reload comes: another tab, a group of books and a window that
// waits for an answer. Soon after, the stack must be empty, and the lobby must still come back.
TEST_F(Lobby, TakesItsWindowsAlong)
{
	StartGameAndGoToLobby();
	Get<Mediator_Navigation_Bar>(facade).OnTabChanged(NavigationTab::BookShelf);
	LoadWindow<Mediator_UI_Lobby_Books_Group_Window>(facade).Show(
		"#directory_Fantasy", Get<Proxy_Loaded_Lobby_Books>(facade).books);
	Advance(1);
	// The player has to answer this one.
	LoadWindow<Mediator_UI_Choose_Body_Window>(facade).Show(true, {});
	facade.SendNotification(App::ReloadLobby, false);
	Advance(0.1);
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
	RunUntil([this] { return IsInLobby(); });
}

TEST_F(Lobby, OpensWithWhatIsThere)
{
	Save("waltz1", 2, false);
	// This has to follow Save, which writes the same progress and would replace the damaged text.
	// The unreadable file makes the book begin at chapter 1 again instead of the saved 2.
	WriteText(DataPath({"books_progress", "waltz1_chp"}), "\x01{broken");
	backEnd.SetFaults(R"({"/content/bundles/android/2/waltz/": {"status": 404},
		"/content/bundles/android/2/lp/book1/v2/": {"cutAfter": 100}})");
	StartGameAndGoToLobby();
	Advance(5);
	EXPECT_EQ(Book("waltz1").chapterProgress.chapterNumber, 1);
	// Both outcomes are accepted: no covers object at all, or one without the lobby picture.
	EXPECT_FALSE(Book("waltz1").covers && Book("waltz1").covers->lobby);
	// Each of the missing pictures is asked for again, and reported in the end.
	std::vector<std::string> problems;
	RunUntil([&] {
		// Taking the problems also removes them, so they are gathered here over many rounds until
		// five bundles have failed.
		std::ranges::move(TakeProblems(), std::back_inserter(problems));
		return std::ranges::count_if(problems, [](const std::string& problem) {
			return problem.find("Bundle failed to load") != std::string::npos;
		}) >= 5;
	});
	EXPECT_TRUE(Book("starlight1").covers->lobby);
	// This book's cover loads last.
	RunUntil([this] { return Book("nv1").covers && Book("nv1").covers->loading; });
	EXPECT_THAT(problems, Contains(HasSubstr("waltz1_chp")));
	// Checked only now, because earlier an empty picture could also have meant that it was still
	// loading.
	EXPECT_FALSE(Book("lp1").covers->loading);
}

TEST_F(Lobby, LeavesTheNetworkToAChapterThatBeginsByItself)
{
	// The first launch leads into a book.
	WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":true})");
	WriteText(DataPath({"sstrt"}), R"({"softStartCompleted":true})");
	// Transfers for this folder open but never deliver a byte, so they end only if the game drops
	// them.
	backEnd.SetFaults(R"({"/content/bundles/android/2/waltz/": {"freezeAfter": 0}})");
	StartGame();
	RunUntil([this] {
		// Early in the launch this model may not be registered yet, hence the lookup that can
		// return null.
		const auto* state = Find<Proxy_Current_Game_State>(facade);
		return state && state->IsChapter();
	});
	// The game gives up loading the covers of other books, which would never arrive.
	RunUntil([] { return http::CountOpenTransfers() == 0; });
}
