/*
 * These tests follow a launch to the place where it ends: a chapter, the preview of a book or the
 * lobby. What decides it is the remote configuration, the link that brought the player, his saved
 * progress and what fails on the way. A test sets these up before the game starts, then checks the
 * open book and the reported problems. The fixture notes three notifications in the order they
 * arrive, and an empty list proves that the lobby was never announced.
 */
#include "lobby/loading/lobby_entry.h"

#include "books/book_to_play.h"
#include "chapter_test.h"
#include "core/after_lobby.h"
#include "core/app/app_lifecycle.h"
#include "core/notification_wait.h"
#include "lobby/loading/cache_maintenance.h"
#include "lobby/preview/book_preview.h"
#include "platform/services/social_login.h"
#include "platform/services/store.h"
#include "player/install_link.h"
#include "player/playthrough_profile.h"

using testing::Contains, testing::ElementsAre, testing::HasSubstr, testing::IsEmpty;

namespace
{
struct Lobby_Entry : Chapter_Test
{
	std::vector<std::string> heard;
	// It listens from before the game starts, so nothing sent during the launch is missed. It
	// writes to the list above, which therefore has to be declared first.
	const Observer_Notification observer{facade,
		{Command_Lobby_Shown_After_Launch_Or_Chapter::LobbyShown,
			Command_On_Lobby_Loading_Completed::OnLobbyLoadedEvent, Test_First_Book_AB::FirstBookActivationEvent},
		[this](const Notification& notification) { heard.emplace_back(notification.name); }};

	// Each Test_First_Book_AB made after this call sees the new configuration, even while the game
	// is running.
	static void SetFirstBooks(const std::string& config)
	{
		remote_config::GetSandbox().remoteValues["first_books_config"] = config;
	}
	// A new player who has already seen the welcome of the first launch.
	static void MakeNewPlayer(std::string_view profile)
	{
		WriteText(DataPath({"plthr"}), profile);
		WriteText(DataPath({"sstrt"}), R"({"softStartCompleted":true})");
	}
	std::string ChapterBook() const { return Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId(); }
};
}

// The first entry that lists the player's language wins, and the case of the language doesn't
// matter: "EN" gives uc1, though a later entry also fits. Ids of books are exact, so "UC1" isn't
// found and the default sm1 is taken. If the default doesn't exist either, or nothing can be read,
// ym1 is left. In each of these cases there is only one report.
TEST_F(Lobby_Entry, ChoosesTheFirstBook)
{
	StartGameAndGoToLobby();
	const std::string no = "[Orvane] First book from firebase doesn't exist: ";
	const std::string orElse = ". Using client default ym1 as first";
	struct Choice
	{
		std::string config;
		std::string book;
		std::vector<std::string> problems = {};
	};
	const Choice choices[] = {
		{R"({"config": [{"languages": ["fr"], "bookId": "lp1"}, {"languages": ["fr", "EN"], "bookId": "uc1"},
			{"languages": ["en"], "bookId": "lp1"}], "defaultBook": "sm1"})",
			"uc1"},
		{R"({"config": [{"languages": ["en"], "bookId": "UC1"}], "defaultBook": "sm1"})", "sm1",
			{no + "UC1. Using config default sm1 as first"}},
		{R"({"config": [{"languages": ["en"], "bookId": "a1"}], "defaultBook": "b1"})", "ym1", {no + "a1" + orElse}},
		{R"({"config": [{"languages": ["fr"], "bookId": "lp1"}], "defaultBook": "sm1"})", "sm1"},
		{R"({"defaultBook": "b1"})", "ym1", {"[Orvane] Default book from firebase doesn't exist: b1" + orElse}},
		{"{}", "ym1", {"[Orvane] Firebase config for first book is corrupted" + orElse}},
	};
	for (const auto& [config, book, problems] : choices)
	{
		SetFirstBooks(config);
		EXPECT_EQ(Test_First_Book_AB(facade).GetFirstBook(), book);
		// Taking the problems empties the list, so each choice is compared with its own reports
		// only.
		EXPECT_EQ(TakeProblems(), problems);
	}

	heard.clear();
	SetFirstBooks(R"({"config": [{"languages": ["en"], "bookId": "lp1", "isInTest": true}]})");
	Test_First_Book_AB test(facade);
	// The same object is asked twice. The answer stays the same, but the activation may be
	// announced only once, or the player would count twice in the test.
	EXPECT_EQ(test.GetFirstBook() + test.GetFirstBook(), "lp1lp1");
	EXPECT_THAT(heard, ElementsAre("FirstBookActivationEvent"));
}

TEST_F(Lobby_Entry, BeginsWithTheBookThatBroughtThePlayer)
{
	// The player hasn't been welcomed yet, but goes straight to his book.
	WriteText(DataPath({"plthr"}), "{}");
	// The link carries the book and two names for the campaign. All three have to end up in the
	// profile.
	social_login::GetSandbox().link = "quorvix://_ddl=starlight1&campaign_name=spring&creative_name=owl";
	StartGame();
	RunUntil([this] { return IsInChapter(); });
	EXPECT_EQ(ChapterBook(), "starlight1");
	// The player went straight to the chapter, so the lobby was never shown.
	EXPECT_THAT(heard, IsEmpty());
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	EXPECT_FALSE(profile.IsFirstLaunch());
	EXPECT_EQ(profile.data.firstPlayedBookId, "starlight1");
	EXPECT_EQ(profile.GetFirstDeeplinkBook(), "starlight1");
	EXPECT_EQ(profile.GetDeeplinkCampaignName(), "spring");
	EXPECT_EQ(profile.GetDeeplinkCreativeName(), "owl");
	EXPECT_THAT(profile.data.HistoryBookList, ElementsAre("starlight1"));
	EXPECT_TRUE(Utility_Book_Progress::GetChapterProgressFor("starlight1")->isFirstPlay);
}

// The link opens an exclusive book. After a restart without finishing, the player must still be
// able to enter it from the lobby.
TEST_F(Lobby_Entry, WhoCameForAnExclusiveBookCanLeaveItAndGoOn)
{
	WriteText(DataPath({"plthr"}), "{}");
	social_login::GetSandbox().link = "quorvix://_ddl=ex1";
	StartGame();
	RunUntil([this] { return IsInChapter(); });
	EndGame();
	StartGameAndGoToLobby();
	facade.SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{"ex1"});
	RunUntil([this] { return IsInChapter(); });
	EXPECT_EQ(ChapterBook(), "ex1");
	// Only the loaded record is moved on, without playing the chapter. That is enough to ask
	// whether chapter 2 is paid for.
	Book("ex1")->chapterProgress.chapterNumber = 2;
	EXPECT_FALSE(BookIsBought(*Book("ex1"))) << "the rest has its price";
}

// The link names a book without a chapter to play. The launch must fall back to the lobby, report
// the book, and still count as the first one, or the next launch would try the same again.
TEST_F(Lobby_Entry, OpensTheLobbyWhenTheFirstBookHasNoChapter)
{
	MakeNewPlayer("{}");
	social_login::GetSandbox().link = "quorvix://_ddl=starlight2";
	StartGameAndGoToLobby();
	EXPECT_FALSE(Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch());
	EXPECT_THAT(heard, ElementsAre("Command_Lobby_Shown_After_Launch_Or_Chapter", "OnLobbyLoadedEvent"));
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("starlight2")));
}

TEST_F(Lobby_Entry, GoesOnWhereThePlayerIsInTheBookThatHeChooses)
{
	// Reads the file anew at each call, so the checks see what the game has written meanwhile.
	const auto progress = [] { return *Utility_Book_Progress::GetChapterProgressFor("waltz1"); };
	VO_Book_Progress_Current_Chapter second;
	second.chapterNumber = 2;
	Utility_Book_Progress::SetChapterProgressFor("waltz1", second);
	StartGameAndGoToLobby();
	const auto choose = [this] {
		facade.SendNotification(Command_Load_First_Chosen_Landing_Book::LoadFirstChosenLandingBook, "waltz1");
	};
	choose();
	Advance(1);
	EXPECT_TRUE(Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(
		Get<Mediator_Play_Book_Preview_Window>(facade)))
		<< "the next chapter costs a key";
	// A refused start must leave the save as it was.
	EXPECT_FALSE(progress().hasAlreadyStarted);

	// Once the chapter is unlocked, the same notification leads into it, at chapter 2 and not at
	// the beginning.
	UnlockChapter(Book("waltz1")->chapterManifest, facade);
	choose();
	RunUntil([this] { return IsInChapter(); });
	EXPECT_EQ(Get<Proxy_Current_Chapter_Manifest>(facade).chapter->chapterNumber, 2);
	EXPECT_EQ(progress().chapterNumber, 2);
	EXPECT_TRUE(progress().hasAlreadyStarted);
}

// Two things go wrong at once: the list of books is missing at the first try, and the store never
// answers.
TEST_F(Lobby_Entry, OpensTheLobbyOnceWhenTheFirstTryFailsAndTheStoreIsSlow)
{
	store::GetSandbox().isSilent = true;
	backEnd.SetFaults(R"({"/content/bundles/android/2/lobby_book_lists/": {"status": 404}})");
	StartGame();
	RunUntil([this] { return IsTold(); });
	// The fault has to be lifted before the message is closed, because closing it starts the
	// second try.
	backEnd.SetFaults("{}");
	Advance(1);
	Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
	RunUntil([this] { return IsInLobby(); });
	heard.clear();
	// By now the store's failure has been reported. It must not open the lobby a second time.
	Advance(6);
	EXPECT_THAT(heard, IsEmpty());
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("Failed to load products")));
}

TEST_F(Lobby_Entry, WaitsForTheLinkFor5Seconds)
{
	social_login::GetSandbox().isLinkSilent = true;
	StartGame();
	RunUntil([] { return testing::Value(ReadReportedEvents(), Contains(HasSubstr("Startup: Wait Deeplink Done"))); });
	// Just short of the five seconds the game still shows the splash and hasn't even begun with
	// the list of books.
	Advance(4.8);
	EXPECT_TRUE(IsOnSplash());
	EXPECT_FALSE(facade.HasProxy(Proxy_Books_List::Name));
	RunUntil([this] { return IsInLobby(); });
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Wait Deeplink Faild")));
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	for (const std::string& name : {profile.GetDeeplinkCampaignName(), profile.GetDeeplinkCreativeName()})
		EXPECT_EQ(name, "NULL") << "a later link still counts";
}

// Pairs are separated by "&" and split at their first "=", so "a=1=2" gives "1=2". When a key
// repeats, the last value wins. A part without a key before "=" is kept whole as a key with an
// empty value. The scheme must match exactly, and a link with nothing behind it counts as none.
TEST_F(Lobby_Entry, ReadsALink)
{
	using Values = Mediator_Facebook::Values;
	const std::pair<const char*, std::optional<Values>> links[] = {
		{"quorvix://_ddl=b1&campaign_name=c7", Values{{"_ddl", "b1"}, {"campaign_name", "c7"}}},
		{"quorvix://_ddl", Values{{"_ddl", ""}}},
		{"quorvix://=b1", Values{{"=b1", ""}}},
		{"quorvix://a=1=2&a=3", Values{{"a", "3"}}},
		{"quorvix://a=1=2", Values{{"a", "1=2"}}},
		{"quorvix://", std::nullopt},
		{"QUORVIX://_ddl=b1", std::nullopt},
		{"", std::nullopt},
	};
	for (const auto& [link, values] : links)
		EXPECT_EQ(Mediator_Facebook::ParseDeeplink(link), values) << link;
}

TEST_F(Lobby_Entry, GoesBackToTheBookThatWasOpen)
{
	StartGameAndGoToLobby();
	Play("starlight1");
	heard.clear();
	facade.SendNotification(Command_Clear_Bundles_Cache_And_Reload_Lobby::ClearBundlesCacheAndReloadLobby);
	// The chapter is still open when the notification is sent. Without waiting for it to close
	// first, the next wait would be over at once.
	RunUntil([this] { return !IsInChapter(); });
	RunUntil([this] { return IsInChapter(); });
	EXPECT_EQ(ChapterBook(), "starlight1");
	EXPECT_THAT(heard, IsEmpty());
}

TEST_F(Lobby_Entry, ShowsTheAwaitedBookThatIsNotPaidFor)
{
	VO_Book_Progress_Current_Chapter progress;
	// With this chapter completed, the player stands before the next one, which he hasn't paid
	// for.
	progress.hasCompleted = true;
	Utility_Book_Progress::SetChapterProgressFor("waltz1", progress);
	StartGameAndGoToLobby();
	// Unloads the lobby and launches again with an awaited book. The list is cleared first, since
	// the wait looks for a new event in it.
	const auto startWith = [this](const std::string& book) {
		heard.clear();
		facade.SendNotification(App::UnloadLobby);
		facade.SendNotification(App::Startup, std::optional(book));
		RunUntil([this] { return std::ranges::count(heard, "OnLobbyLoadedEvent") > 0; });
	};
	startWith("waltz1");
	// The lobby is loaded but not announced as shown, because the preview is in front of it.
	EXPECT_THAT(heard, ElementsAre("OnLobbyLoadedEvent"));
	const auto& preview = Get<Mediator_Play_Book_Preview_Window>(facade);
	EXPECT_TRUE(Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(preview));

	// An unknown book must not stop the launch: the lobby opens as usual, with both notifications.
	startWith("nobody1");
	EXPECT_THAT(heard, ElementsAre("Command_Lobby_Shown_After_Launch_Or_Chapter", "OnLobbyLoadedEvent"));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Pending book nobody1 not found. Opening lobby.")));
}
