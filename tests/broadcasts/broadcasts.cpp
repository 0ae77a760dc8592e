/*
 * Follows broadcasts from the back end's list to the features that use them, such as free books,
 * daily gifts, the splash cover and the update window. The small fixture holds only a facade and
 * asks the proxies directly, while the larger one starts the whole game, so its list has to be
 * written before the start. Evening plays through two lobbies and returns what was shown, so that
 * a run with a late list can be compared with a punctual one. Problems are collected along the
 * way, and TakeProblems hands them over and forgets them, so each check concerns what happened
 * since the last one.
 */
#include "broadcasts/broadcasts.h"
#include "core/app/app_lifecycle.h"

#include "books/loaded_books.h"
#include "core/notification_wait.h"
#include "core/time/time_server.h"
#include "game_test.h"
#include "lobby/loading/lobby_loading.h"
#include "lobby/pages/banner_carousel.h"
#include "lobby/pages/books_page.h"
#include "lobby/promotions/promotion.h"
#include "platform/app/frame.h"
#include "platform/scene/view.h"
#include "player/playthrough_profile.h"
#include "shop/shop_places.h"
#include "tasks/daily_tasks.h"
#include "ui/messages/update_windows.h"
#include "ui/window/window_stack.h"

#include <regex>

using testing::ElementsAre, testing::HasSubstr, testing::IsEmpty;

namespace
{
struct Broadcasts : Back_End_Test
{
	Facade facade;

	Broadcasts() { facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade)); }
	// As at the next start of the game.
	Proxy_Broadcasts& Fetch(const std::string& file)
	{
		backEnd.Write("data/broadcasts.json", file);
		// An initialized proxy keeps its list, so a new file is seen only by a new proxy.
		// References returned by an earlier Fetch must not be used after this, as their proxy has
		// left the facade. The first call finds nothing to remove.
		facade.RemoveProxy(Proxy_Broadcasts::Name);
		facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
		auto& broadcasts = Get<Proxy_Broadcasts>(facade);
		Await(broadcasts.Initialize());
		return broadcasts;
	}
	static std::vector<std::string> Ids(const std::vector<Broadcast_Vopa_Dto_Client_Side>& broadcasts)
	{
		std::vector<std::string> ids;
		for (const auto& broadcast : broadcasts)
			ids.push_back(broadcast.id);
		return ids;
	}
};

struct Broadcasts_In_The_Game : Game_Test
{
	// The payload goes in as raw JSON, so it can also close its own object and add fields beside
	// it, as the limited_exemption test does with its dates.
	void Announce(const std::string& type, const std::string& payload) const
	{
		backEnd.Write(
			"data/broadcasts.json", R"([{"type": ")" + type + R"(", "id": "1", "payload": )" + payload + "}]");
	}
};

// A player who has had the game for eight days, and all broadcasts to everybody at the same time.
struct Evening : Game_Test
{
	// Google Test leaves TestBody abstract. Defining it lets a test create an Evening as an
	// ordinary object and run two of them, one after the other.
	void TestBody() override {}

	// The windows that open by themselves in the first lobby and the next one, and everything else that the first one
	// shows.
	std::vector<std::string> Spend(bool isListLate)
	{
		const std::string begin = (DeviceUtcNow() - Days(8)).ToText("MM/dd/yyyy HH:mm:ss");
		WriteText(DataPath({"bro"}), "{}");
		// Only {0} is a place for a value; the other braces belong to the JSON and stay.
		WriteText(DataPath({"plthr"}),
			Format(R"({"isFirstLaunch":false, "totalChaptersPlayed":12, "firstOpenDate":"{0}"})", begin));
		std::string list = ReadText(PROJECT_FOLDER "/backend/data/broadcasts.json");
		// Every broadcast is made current, from a day ago until in three days, so that the outcome
		// doesn't depend on the dates in the sample file.
		list = std::regex_replace(list, std::regex(R"("startDate": "[^"]*")"), R"("startDate": "1 day ago")");
		list = std::regex_replace(list, std::regex(R"("finishDate": "[^"]*")"), R"("finishDate": "in 3 days")");
		// Without atLeast no broadcast waits for the player's progress. The pattern includes the
		// comma after the object, so it matches only where another field follows, and it ends at
		// the first closing brace, so the object can't hold another one.
		backEnd.Write("data/broadcasts.json", std::regex_replace(list, std::regex(R"("atLeast": \{[^}]*\},)"), ""));
		// Only the first request fails, so the list arrives with a later one, when the lobby may
		// be up already.
		if (isListLate)
			backEnd.SetFaults(R"({"/command/broadcasts/": {"status": 500, "times": 1}})");

		StartGameAndGoToLobby();
		std::vector<std::string> seen;
		CloseWindows(seen);
		for (const Promotion& icon : Promotions::All(facade))
			seen.push_back(icon.id);
		for (const Shop_Entry& entry : Shop_Entries::All(facade))
			seen.push_back(entry.id);
		for (const Lobby_Book& book : BannerBooks(facade))
			seen.push_back("banner of " + book->GetFullId());
		for (const auto& row : scene.GetAllDown<Template_Book_List>())
			seen.push_back(row->groupName);
		const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
		// Tasks, card and free book go into one line of text, so that a difference in them shows
		// up in the comparison like a missing window.
		seen.push_back(
			Format("{0} tasks, a card: {1}, a free book: {2}", Get<Proxy_DailyTask>(facade).GetTasks().size(),
				profile.configCumulativeSignin.hasConfig, profile.IsExempt("starlight1")));

		// Set before the notification, so that the second lobby is loaded as if the player came
		// from a book.
		Get<Proxy_Lobby_Source>(facade).currentSource = Proxy_Lobby_Source::Source::Book;
		facade.SendNotification(Command_Initialize_And_Load_Lobby::InitializeAndLoadLobby);
		CloseWindows(seen);
		// The order is dropped on purpose: a late list may open the same windows in another order,
		// and only what was seen is compared.
		std::ranges::sort(seen);
		// The late run has to log its one failed request and nothing else.
		EXPECT_EQ(TakeProblems().size(), isListLate ? 1u : 0u);
		return seen;
	}

private:
	// Notes and closes one window after another, as closing one can let the next open, until it
	// has been quiet for some time.
	void CloseWindows(std::vector<std::string>& seen)
	{
		// Four passes without a window end the loop. After a window quiet is set to 0 and the loop
		// raises it to 1, so three more quiet passes are enough then.
		for (int quiet = 0; quiet < 4; ++quiet)
		{
			Advance(1);
			// A window may depend on a download, so a pass counts as quiet only when no transfer
			// is open.
			RunUntil([] { return http::CountOpenTransfers() == 0; });
			if (const auto window = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow())
			{
				seen.push_back(window->mediatorName);
				window->Close({});
				quiet = 0;
			}
		}
	}
};
}

// "in 30 days" counts from the start of the back end, which may run for months when somebody serves his friends.
TEST(Sample_Broadcasts, LastAsLongAsTheBackEndRuns)
{
	for (const std::string file : {"broadcasts.json", "personal_messages.json"})
	{
		const json::Value all = json::Parse(ReadText(PROJECT_FOLDER "/backend/data/" + file));
		// An empty list would go through the loop below without checking anything.
		ASSERT_THAT(all.Items(), Not(IsEmpty()));
		for (const json::Value& one : all.Items())
			EXPECT_THAT(one["finishDate"].To<std::string>(), Not(HasSubstr("in "))) << one["id"].To<std::string>();
	}
}

TEST_F(Broadcasts, GoToTheFeatureOfTheirTypeUntilTheyAreConsumed)
{
	const std::string file =
		R"([{"type": "halloween", "id": "a"}, {"type": "easter"}, {"type": "halloween", "id": "b"}])";
	auto& broadcasts = Fetch(file);
	EXPECT_THAT(Ids(broadcasts.GetBroadcasts("halloween")), ElementsAre("a", "b"));
	// Types are compared with their case.
	EXPECT_THAT(broadcasts.GetBroadcasts("Halloween"), IsEmpty());
	broadcasts.ConsumeBroadcast("a");
	EXPECT_THAT(Ids(broadcasts.GetBroadcasts("halloween")), ElementsAre("b"));
	// A new proxy leaves out "a" as well, so what was consumed is stored and not just removed from
	// the list in memory.
	EXPECT_THAT(Ids(Fetch(file).GetBroadcasts("halloween")), ElementsAre("b"));

	// Initializing again in the same run keeps the list.
	backEnd.Write("data/broadcasts.json", "[]");
	Await(Get<Proxy_Broadcasts>(facade).Initialize());
	EXPECT_THAT(Ids(Get<Proxy_Broadcasts>(facade).GetBroadcasts("halloween")), ElementsAre("b"));
	backEnd.Stop();
	// The list itself is not stored: a start without a server has no broadcasts, and logs one
	// problem.
	EXPECT_THAT(Fetch(file).GetBroadcasts("halloween"), IsEmpty());
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("getBroadcasts")));
}

TEST_F(Broadcasts, TheBestMatchIsForTheLatestVersionUpToThisOne)
{
	const std::string version = device::AppVersion();
	// A broadcast for version 999 is too new, and one without a version is the last resort. Of two
	// with the same version the first in the list wins, so "this" comes before "again". A version
	// that can't be read is logged and passed over.
	auto& broadcasts = Fetch(R"([
		{"type": "easter", "id": "none"},
		{"type": "easter", "id": "newer", "version": "999"},
		{"type": "easter", "id": "this", "version": ")" +
							 version + R"("},
		{"type": "easter", "id": "again", "version": ")" +
							 version + R"("},
		{"type": "easter", "id": "bad", "version": "1.x"},
		{"type": "calendar", "id": "none"},
		{"type": "piggy_bank", "id": "newer", "version": "999"}])");
	EXPECT_EQ(broadcasts.GetBestMatchBroadcastsByVersion("easter")->id, "this");
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("'bad' has a bad version: 1.x")));
	// Nothing here names a version, so the one without is taken. The piggy_bank below has only a
	// newer one, so there is no match.
	EXPECT_EQ(broadcasts.GetBestMatchBroadcastsByVersion("calendar")->id, "none");
	EXPECT_FALSE(broadcasts.GetBestMatchBroadcastsByVersion("piggy_bank"));
}

TEST_F(Broadcasts, WhatCantBeReadIsLoggedAndLeftOut)
{
	// The payload is broken JSON and "soon" is no date. One bad date is enough to reject the pair,
	// and the message names both.
	const Broadcast_Vopa_Dto_Client_Side bad{"easter", "1", "{books", "1", "soon", ""};
	EXPECT_FALSE(Extensions_Broadcasts::TryParsePayload<Config_Rotating_Broadcast>(bad));
	EXPECT_FALSE(Extensions_Broadcasts::TryToGetData(bad));
	EXPECT_FALSE(Extensions_Broadcasts::TryToGetTimerData(bad));
	const auto badDates = HasSubstr("Some of broadcast dates have bad format: '1'. Start date: 1 Finish date: soon");
	// One problem comes from the payload and one from each of the two calls that read the dates.
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] Cannot parse broadcast payload: {books", badDates, badDates));

	// Plain numbers are milliseconds since 1970: 86400000 is 24 * 3600 * 1000, exactly one day.
	const auto dates = Extensions_Broadcasts::TryToGetData({"", "", "", "0", "86400000", ""});
	EXPECT_EQ(dates->startDate, Date::Epoch());
	EXPECT_EQ(dates->endDate, Date::Of(1970, 1, 2));

	// The first id is a number instead of a text. That costs only its own entry, and the message
	// counts entries from 1.
	const auto& broadcasts = Fetch(R"([{"type": "easter", "id": 7}, {"type": "easter", "id": "good"}])");
	EXPECT_THAT(Ids(broadcasts.GetBroadcasts("easter")), ElementsAre("good"));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Number 1 of \"broadcasts\" is left out")));
	EXPECT_THAT(json::Read<GetBroadcastsResponse>(R"({"broadcasts": null})").broadcasts, IsEmpty());
}

TEST_F(Broadcasts, KnowTheMessagesThatThePlayerHasSeen)
{
	auto& broadcasts = Fetch("[]");
	broadcasts.CachePersonalizedMessages("ada", {"hello", "gift", "hello"});
	broadcasts.CachePersonalizedMessages("ben", {"hello"});
	// The case is ignored here, and one removal is enough although "hello" was given twice.
	broadcasts.RemovePersonalizedMessagesFromCache("ada", {"HELLO"});
	EXPECT_FALSE(broadcasts.HasCachedPersonalizedMessage("ada", "hello"));
	EXPECT_TRUE(broadcasts.HasCachedPersonalizedMessage("ada", "gift"));
	EXPECT_TRUE(broadcasts.HasCachedPersonalizedMessage("ben", "hello"));
	broadcasts.ClearCachedPersonalizedMessages("ada");
	// Clearing removes ada's whole entry and not just her messages, so ben's is the only one left.
	EXPECT_EQ(broadcasts.data.cachedPersonalizedMessages.size(), 1u);
}

TEST(Broadcast_Features, AreReadable)
{
	VO_Broadcast_Features features;
	features.second_book_open = true;
	features.last_engaged_book = "waltz1";
	const std::string text = features.ToString();
	EXPECT_TRUE(text.starts_with("reg_date: 0\nchapters_played: 0\n"));
	// A truth value is written with a capital letter, and an empty text leaves its line in place
	// with nothing after the colon.
	EXPECT_THAT(text, HasSubstr("\nsecond_book_open: True\nlast_engaged_book: waltz1\nlast_finished_book: \n"));
	EXPECT_TRUE(text.ends_with("\npig_last_full_date: 0\nnullifyFields: EMPTY"));
	features.nullifyFields["pig"] = "1";
	EXPECT_TRUE(features.ToString().ends_with("\nnullifyFields:\n* pig: 1"));
}

TEST_F(Broadcasts, AnnounceBooksToThePlayer)
{
	facade.RegisterProxy(std::make_shared<Proxy_Time_Server>(facade));
	Get<Proxy_Time_Server>(facade).Start(Date::Of(2031, 3, 5));
	const auto book = std::make_shared<VO_Lobby_Book_Data>();
	book->bookManifest.bookId = "waltz";
	book->bookManifest.bookInSeries = 1;
	// The proxy shares the book with this test, so changes to its progress can be read from book
	// directly.
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::vector{book}, facade));
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);

	Fetch(R"([
		{"type": "carousel_banner", "id": "1", "payload": {"books": ["waltz1", "ym1"]}},
		{"type": "daily_free_key", "id": "gift-12", "payload": {"books": ["lp1", "ym1"]}},
		{"type": "limited_exemption", "id": "3", "payload": {"books": ["sm1"]},
			"startDate": "03/01/2031 12:00:00", "finishDate": "2031-03-07T00:00:00Z"}])");
	EXPECT_THAT(profile.GetRotatingBroadcastInfo(), ElementsAre("waltz1", "ym1"));
	// The zone has to change before the next call, because the dates are read there and not when
	// the list is fetched.
	SetDeviceZone("America/New_York");
	EXPECT_TRUE(profile.GetLimitedExemptionData().hasConfig);
	SetDeviceZone("");
	EXPECT_TRUE(profile.IsExempt("sm1"));
	// The start names no zone, so it is local time: noon in New York on March 1 is 17:00 UTC, five
	// hours behind in winter. The finish ends in Z and stays as written.
	EXPECT_EQ(profile.configLimitedExemption.startDate, Date::Of(2031, 3, 1) + std::chrono::hours(17));
	EXPECT_EQ(profile.configLimitedExemption.finishDate, Date::Of(2031, 3, 7));

	// Looking at the gift of the day doesn't take it.
	EXPECT_THAT(profile.FindDailyFreeKeyBooks(), ElementsAre("lp1", "ym1"));
	EXPECT_THAT(profile.GetDailyFreeKeyBooksBroadcastInfo(), ElementsAre("lp1", "ym1"));
	// The collected books stand in reverse order. Once taken, the same gift is not offered again,
	// as the next check shows.
	EXPECT_THAT(profile.GetCollectBookList(), ElementsAre("ym1", "lp1"));
	EXPECT_THAT(profile.GetDailyFreeKeyBooksBroadcastInfo(), IsEmpty());
	// The id gift-1 is the beginning of gift-12, which was taken, and must still count as a new
	// gift, so ids have to be compared whole. This list has no exemption either, which ends the
	// earlier one.
	Fetch(R"([{"type": "daily_free_key", "id": "gift-1", "payload": {"books": ["sn1"]}}])");
	EXPECT_THAT(profile.GetDailyFreeKeyBooksBroadcastInfo(), ElementsAre("sn1"));
	EXPECT_FALSE(profile.GetLimitedExemptionData().hasConfig);

	profile.RefreshFreeBookTime("waltz1");
	// The clock started on March 5, so the free time ends on March 6, both in the lobby's book and
	// in the stored progress.
	EXPECT_EQ(book->chapterProgress.freeEndTime, Date::Of(2031, 3, 6));
	EXPECT_EQ(Utility_Book_Progress::GetChapterProgressFor("waltz1")->freeEndTime, Date::Of(2031, 3, 6));
	book->chapterProgress.freeEndTime = Date::Of(2031, 4, 1);
	profile.RefreshFreeBookTime("waltz1");
	// A later end is kept: refreshing must not shorten the time that a player already has.
	EXPECT_EQ(book->chapterProgress.freeEndTime, Date::Of(2031, 4, 1));
	profile.ResetFreeBookTime("waltz1");
	EXPECT_EQ(Utility_Book_Progress::GetChapterProgressFor("waltz1")->freeEndTime, Date());

	Fetch(R"([{"type": "cumulative_signin", "payload": {"defaultRewards": [{"type": 7, "amount": 2}],
		"cumulativeRewards": [{"day": 3, "rewards": []}, {"day": 7, "rewards": []}]}}])");
	profile.OnSetBroadcastInfo();
	// The type 7 of the JSON is read as Token.
	EXPECT_EQ(profile.configCumulativeSignin.defaultRewards[0], VO_Purchase_Item(VO_Purchase_Item::Type::Token, 2));
	// One flag for each of the two days in the list, and neither reward has been collected.
	EXPECT_THAT(profile.GetCumulativeSigninDayRewardState(), ElementsAre(false, false));
}

TEST_F(Broadcasts_In_The_Game, ChooseTheCoverOfTheSplashScreen)
{
	Announce("splash_loading", R"({"book": "starlight1"})");
	StartGameAndGoToLobby();
	// The picture is named after the series, without the number that ends the book's id.
	EXPECT_EQ(Image(scene.GetDown<Window_Splash_Loading>(true)->GetNode().Find("shade/bgImg")).GetPicture().Name(),
		"splash/starlight");
}

TEST(Late_Broadcasts, BringTheSameAsOthers)
{
	// The temporary Evening ends with this statement, so the first game is gone before the second
	// one starts.
	const auto onTime = Evening().Spend(false);
	// Guards the comparison below: two nearly empty evenings would be equal too.
	EXPECT_GT(onTime.size(), 20u);
	EXPECT_EQ(Evening().Spend(true), onTime);
}

TEST_F(Broadcasts_In_The_Game, MayComeWhileTheLobbyIsBuiltAnew)
{
	Announce("limited_exemption", R"({"books": ["starlight1"]}, "startDate": "1 day ago", "finishDate": "in 3 days")");
	backEnd.SetFaults(R"({"/command/broadcasts/": {"status": 500, "times": 2}})");
	StartGameAndGoToLobby();
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	// Both failures are used up during the first lobby, so the next request succeeds, and it may
	// do so while the lobby is being built again.
	EXPECT_EQ(TakeProblems().size(), 2u);
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([this] { return IsInLobby(); });
	EXPECT_TRUE(Get<Proxy_Player_Playthrough_Progress>(facade).IsExempt("starlight1"));
}

TEST_F(Broadcasts_In_The_Game, KeepTheLobbyWaitingOnlyForAMoment)
{
	backEnd.SetFaults(R"({"/command/broadcasts/": {"status": 500}})");
	StartGameAndGoToLobby();
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	EXPECT_FALSE(TakeProblems().empty());
	backEnd.SetFaults(R"({"/command/broadcasts/": {"freezeAfter": 0}})");
	ShowLobby();
	// A reference, so that both checks read the proxy's current value: set while the lobby still
	// waits for the list, and cleared within three seconds although the request hangs.
	const auto& source = Get<Proxy_Lobby_Source>(facade).currentSource;
	EXPECT_TRUE(source);
	Advance(3);
	EXPECT_FALSE(source) << "all has had its turn";
}

TEST_F(Broadcasts_In_The_Game, MayWaitUntilThePlayerHasComeFarEnough)
{
	// One chapter and years since the first start meet the second broadcast's conditions, but not
	// the two chapters that the third asks for.
	WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "totalChaptersPlayed":1,
		"firstOpenDate": "01/01/2020 00:00:00"})");
	backEnd.Write("data/broadcasts.json", R"([{"type": "news", "id": "for all"},
		{"type": "news", "id": "from the second day on", "atLeast": {"days": 1, "chapters_played": 1}},
		{"type": "news", "id": "later", "atLeast": {"days": 1, "chapters_played": 2}}])");
	const auto ids = [this] {
		std::vector<std::string> found;
		for (const auto& broadcast : Get<Proxy_Broadcasts>(facade).GetBroadcasts("news"))
			found.push_back(broadcast.id);
		return found;
	};
	StartGameAndGoToLobby();
	EXPECT_THAT(ids(), ElementsAre("for all")) << "nobody knows him yet";
	// The back end chooses by what it knows of the player, so his state has to reach it before the
	// next start fetches a list that fits him.
	EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
	EndGame();
	StartGameAndGoToLobby();
	EXPECT_THAT(ids(), ElementsAre("for all", "from the second day on"));
}

TEST_F(Broadcasts_In_The_Game, KeepThePlayerOutUntilHeUpdates)
{
	// The payload is a JSON string with broken JSON inside. The list itself can therefore be read,
	// and only the payload fails, which must not lock the player out.
	Announce("force_update", R"("{newVersion")");
	StartGameAndGoToLobby();
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Cannot parse broadcast payload: {newVersion")));
	EndGame();

	Announce("force_update", R"({"newVersion": "7.0"})");
	StartGame();
	// A window that fails to open doesn't keep the player out of the game.
	facade.RegisterMediator(std::make_shared<Mediator>(Mediator_UI_Force_Update_Window::Name, facade));
	RunUntil([this] { return IsInLobby(); });
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Cannot show force update window: ")));
	EndGame();

	// Not StartGameAndGoToLobby, which would wait for a lobby that doesn't come here.
	StartGame();
	RunUntil([this] { return Find<Mediator_UI_Force_Update_Window>(facade); });
	// Time in which a lobby could still appear behind the window.
	Advance(3);
	EXPECT_EQ(scene.GetDown<Window_UI_Force_Update>(true)->text.GetText(), "7.0");
	EXPECT_FALSE(IsInLobby());
	EndGame();

	// The first request fails, so the player gets in. The window has to open later, over the
	// lobby, when the list arrives.
	backEnd.SetFaults(R"({"/command/broadcasts/": {"status": 500, "times": 1}})");
	StartGameAndGoToLobby();
	EXPECT_EQ(TakeProblems().size(), 1u);
	RunUntil([this] { return Get<Proxy_Broadcasts>(facade).GetBroadcasts("force_update").size() == 1; });
	Advance(1);
	EXPECT_TRUE(Find<Mediator_UI_Force_Update_Window>(facade)) << "the list has come late";
}

TEST_F(Broadcasts_In_The_Game, GetTheContentAnewOnce)
{
	int cleared = 0;
	const Observer_Notification observer(facade, {"ClearBundlesCache"}, [&](const Notification&) { ++cleared; });
	Announce("clear_bundles_cache", "{}");
	StartGameAndGoToLobby();
	EXPECT_EQ(cleared, 0) << "the content has just come";
	for (int i = 0; i < 2; ++i)
	{
		// The covers are still on their way.
		RunUntil([] { return http::CountOpenTransfers() == 0; });
		Advance(1);
		facade.SendNotification(App::ReloadLobby, false);
		RunUntil([this] { return IsInLobby(); });
		// The first reload clears the cache and the second doesn't: the count stays at 1 because
		// the broadcast is used up.
		EXPECT_EQ(cleared, 1);
	}
}
