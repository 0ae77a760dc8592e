/*
 * Tests a calendar that gives one gift a day, six from its list and a book as the seventh. The
 * first two tests work on the model alone, the others start the game with a saved calendar or a
 * late broadcast. The counter of received gifts decides what comes next: at 6 it is the book's
 * turn. Where the book can't be given, token comes in its place.
 */
#include "events/weekly_calendar.h"

#include "announced.h"
#include "books/premium_content.h"
#include "game_test.h"
#include "lobby/promotions/promotion_column.h"
#include "platform/data/text.h"
#include "platform/services/social_login.h"
#include "wallet/book_passes.h"
#include "wallet_test.h"

namespace
{
// Here type 0 is keys and type 1 is diamonds, so the list holds 2 + 4 keys and 15 + 40 diamonds.
constexpr char config[] = R"({"gifts": [{"type": 0, "amount": 2}, {"type": 1, "amount": 15}, {"type": 2, "amount": 1},
	{"type": 6, "amount": 3}, {"type": 0, "amount": 4}, {"type": 1, "amount": 40}], "exclusive": "starlight1",
	"rewardForUnsupportedLocalesTokens": 60})";
}

TEST_F(Wallet_Test, TheWeeklyCalendarGivesOneGiftADay)
{
	facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
	// With no books loaded, starlight1 can't be found, and the last day brings the 60 token.
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::vector<Lobby_Book>(), facade));
	Announce(facade, Names_Broadcast::WeeklyCalendar, config);
	Get<Proxy_Player_Playthrough_Progress>(facade).RefreshIsFirstSession(true);
	Advance(23 * 60 * 60);
	Proxy_Weekly_Calendar calendar(facade);
	calendar.TryToActivate();
	const int keys = wallet().keys();
	calendar.ReceiveCurrentGift();
	calendar.ReceiveCurrentGift();
	EXPECT_EQ(wallet().keys(), keys + 2);
	EXPECT_EQ(calendar.data.receivedGiftsCounter, 1);

	// The dates are as after a start with a clock that was a year ahead.
	calendar.data.nextGiftDate += Days(365);
	calendar.data.lastWindowAutoShow = calendar.data.nextGiftDate;
	// The next gift is never more than a day away, so a date in a year can't be right and must not
	// make him wait.
	EXPECT_TRUE(calendar.HasAvailableGift());
	// Asking also notes that the window was shown, so the same question gets a no right
	// afterwards.
	EXPECT_TRUE(calendar.IsTimeToShow());
	EXPECT_FALSE(calendar.IsTimeToShow());
	calendar.data.nextGiftDate -= Days(365);

	const int diamonds = wallet().totalDiamonds();
	calendar.data.config.gifts.back().type = Config_Weekly_Calendar::Gift::Type(99);
	// One gift is taken already, so six visits bring the other five and what replaces the book.
	// They are 23 hours apart: a wait of 24 hours from gift to gift would turn him away, but the
	// next calendar day lets him in.
	for (int day = 1; day <= 6; ++day)
	{
		// He comes an hour earlier each day.
		Advance(23 * 60 * 60);
		calendar.ReceiveCurrentGift();
	}
	EXPECT_EQ(wallet().keys(), keys + 2 + 4);
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 15 + 40) << "what only a later version knows comes as diamonds";
	EXPECT_EQ(wallet().token(), 60) << "there is no such book";
	EXPECT_FALSE(calendar.data.isActive);
}

TEST_F(Wallet_Test, TheWeeklyCalendarGoesOnInTheAccountThatANewPlayerSignsInTo)
{
	Announce(facade, Names_Broadcast::WeeklyCalendar, config);
	Get<Proxy_Player_Playthrough_Progress>(facade).RefreshIsFirstSession(true);
	Proxy_Weekly_Calendar calendar(facade);
	// As it comes from the account: begun three days ago, with three gifts taken. TryToActivate
	// must not start it anew, though the session counts as the first.
	calendar.data.isActive = true;
	calendar.data.activationDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow() - Days(3);
	calendar.data.receivedGiftsCounter = 3;
	EXPECT_FALSE(calendar.TryToActivate());
	EXPECT_EQ(calendar.data.receivedGiftsCounter, 3);
}

TEST_F(Game_Test, TheWeeklyCalendarOpensOnceADay)
{
	WriteText(
		DataPath({"wcp"}), R"({"isActive": true, "receivedGiftsCounter": 2, "config": )" + std::string(config) + "}");
	StartGameAndGoToLobby();
	RunUntil([this] { return bool(Seen("Window_UI_Weekly_Calendar")); });
	Advance(1);
	engine->Tap(Seen("receiveButton").ToWorld({}));
	Advance(3.5);
	EXPECT_TRUE(Seen("topVeil")) << "the calendar's title would be seen through the counter";
	Advance(2.5);
	EXPECT_FALSE(Seen("receiveButton")) << "the next one comes at midnight";
	EXPECT_TRUE(Seen("countdown", Seen("promotion")));
	Advance(24 * 60 * 60);
	EXPECT_TRUE(Seen("receiveButton"));

	const Date lastTime = Get<Proxy_Weekly_Calendar>(facade).data.lastWindowAutoShow;
	ShowLobby();
	EXPECT_EQ(Get<Proxy_Weekly_Calendar>(facade).data.lastWindowAutoShow, lastTime)
		<< "another window is open, and he may leave before its turn";
}

TEST_F(Game_Test, TheWeeklyCalendarBeginsAlsoWhenItsAnnouncementIsLate)
{
	// The book of this new player's link has no chapter yet, so he comes to the lobby at once.
	WriteText(DataPath({"plthr"}), "{}");
	social_login::GetSandbox().link = "quorvix://_ddl=starlight2";
	backEnd.Write(
		"data/broadcasts.json", Format(R"([{"type": "weekly_calendar", "id": "1", "payload": {0}}])", config));
	// Requests for the broadcasts fail until these faults are replaced, and that happens only when
	// no transfer is open any more. The announcement then comes slowly, after the lobby has been
	// reached without it.
	backEnd.SetFaults(R"({"/command/broadcasts/": {"status": 500}})");
	StartGameAndGoToLobby();
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	backEnd.SetFaults(R"({"/command/broadcasts/": {"bytesPerSecond": 500}})");
	ShowLobby();
	engine->Frame(4);
	RunUntil([this] { return bool(Seen("Window_UI_Weekly_Calendar")); });
	TakeProblems();
}

TEST_F(Game_Test, TheWeeklyCalendarEndsWithABook)
{
	WriteText(DataPath({"wcp"}),
		R"({"isActive": true, "receivedGiftsCounter": 6, "config": )" + ReplaceAll(config, "starlight1", "ps9") + "}");
	StartGameAndGoToLobby();
	RunUntil([this] { return bool(Seen("Window_UI_Weekly_Calendar")); });
	Advance(1);
	auto& calendar = Get<Proxy_Weekly_Calendar>(facade);
	int saves = 0;
	// Ends the game after 0 saves, then after 1 and so on, until the gift gets through
	// undisturbed. Wherever it was cut off, he must end up with the book and not with token as
	// well.
	while (IsKilledAfter(saves, [&] { calendar.ReceiveCurrentGift(); }))
		++saves;
	// If the gift needed no save, the loop would end at once and nothing would have been
	// interrupted.
	EXPECT_GT(saves, 2);
	// Loads the wallet as the killed games have left it.
	Get<Proxy_Player_Monetary_Data>(facade).data = Proxy_Player_Monetary_Data(facade).data;
	EXPECT_TRUE(BookIsBought(*calendar.GetBook()));
	const int token = Get<Proxy_Player_Monetary_Data>(facade).token();
	engine->Tap(Seen("receiveButton").ToWorld({}));
	Advance(1);
	EXPECT_FALSE(calendar.data.isActive);
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).token(), token) << "book or token, not both";
	RunUntil([this] { return !IsInLobby() || Seen("lobbyPlayFrame"); });
}

TEST_F(Game_Test, TheWeeklyCalendarKeepsItsPromiseWhenItsBookIsNoLongerExclusive)
{
	WriteText(
		DataPath({"wcp"}), R"({"isActive": true, "receivedGiftsCounter": 6, "config": )" + std::string(config) + "}");
	WriteText(DataPath({"books_progress", "starlight1_chp"}), R"({"chapterNumber": 2, "hasAlreadyStarted": true})");
	StartGameAndGoToLobby();
	auto& calendar = Get<Proxy_Weekly_Calendar>(facade);
	VO_Premium_Content_Save_Data bought;
	// One chapter that he has paid for turns the book into token. When the purchase is taken back
	// below, he gets the book itself, chapters that he hasn't reached included.
	bought.boughtChapters = {1};
	Utility_Book_Progress::SetPremiumContentDataFor("starlight1", bought);
	EXPECT_EQ(calendar.GetTokenForBook()->amount, 60) << "he has bought it, and it has no price any more";
	Utility_Book_Progress::SetPremiumContentDataFor("starlight1", {});
	calendar.ReceiveCurrentGift();
	EXPECT_TRUE(Proxy_Premium_Content_Save_Data::IsChapterAlreadyBought("starlight1", 4)) << "a book was promised";
}
