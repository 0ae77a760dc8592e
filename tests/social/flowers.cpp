/*
 * Plays the giving and ranking of flowers through the game's own windows against a local back end,
 * with faults set where a call must fail, hang or lose its answer. The fixture brings the game to
 * the lobby with one book and 60 flowers; its helpers find a control by name, tap it and wait
 * until the transfers are over. Sums are checked on two sides that have to agree: the wallet on
 * the phone, and what the server holds for the player. Advance moves game time, but messages that
 * the server pushes arrive in real time and are awaited by the clock.
 */
#include "social/flower_window.h"

#include "accounts/game_session.h"
#include "assets/localization.h"
#include "back_end_client.h"
#include "books/server_state.h"
#include "game_test.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/preview/open_book.h"
#include "platform/app/phone_page.h"
#include "platform/services/ads.h"
#include "player/other_players.h"
#include "player/playthrough_profile.h"
#include "social/flower_vote.h"
#include "social/givers_window.h"
#include "ui/messages/message_panel.h"
#include "wallet/wallet.h"

using testing::HasSubstr;

namespace
{
struct Flowers : Game_Test
{
	// The book comes from the lobby's loaded books, so the lobby must be reached first. The sums
	// in the tests start from these 60 flowers: after 20 are given, the wallet has to hold 40.
	Flowers()
	{
		StartGameAndGoToLobby();
		Advance(1);
		book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1");
		Wallet().SetCurrencyAmount(Currency::Flowers, 60);
	}
	Proxy_Player_Monetary_Data& Wallet() const { return Get<Proxy_Player_Monetary_Data>(facade); }
	// The number of flowers that the player has given, as others see it.
	int Given() { return Await(Get<Proxy_Books_Server_State>(facade).GetUserLeaderboards("waltz1", true)).User.Amount; }
	// Waits for the open transfers to end, then gives the windows one second of game time to
	// react. With a frozen call it would wait for as long as the transfer stays open, so tests
	// with a silent server use engine->Tap and Advance instead.
	void Settle()
	{
		RunUntil([] { return http::CountOpenTransfers() == 0; });
		Advance(1);
	}
	// The tap goes to a place on the screen, so the control must be in sight under this name. A
	// failed ASSERT_TRUE leaves only this function, and the test goes on without the tap.
	void Tap(std::string_view name)
	{
		const Node control = Seen(name, scene);
		ASSERT_TRUE(control) << name;
		engine->Tap(control.ToWorld({}));
		Settle();
	}
	std::string Says(std::string_view name) const { return Seen(name, scene).GetDown<Text>(true).GetText(); }

	Lobby_Book book;
};
}

TEST_F(Flowers, ArePaidOnceTheServerHasThem)
{
	LoadAndRegisterWindowIfNotPresent<Mediator_UI_Flower_Reward_Window>(facade)->Show(book);
	Settle();
	Tap("vote");
	Tap("flowers20");
	Tap("confirm");
	// Two quick taps give flowers only once, also when the window closes meanwhile.
	const Vec2 send = Seen("send", scene).ToWorld({});
	// Neither tap settles, so the second one falls while the first call is still under way. The
	// place was read beforehand, because the first tap may already change the window.
	engine->Tap(send);
	engine->Tap(send);
	Get<Mediator_UI_Flower_Vote_Window>(facade).Close({});
	Settle();
	EXPECT_EQ(Wallet().flowers(), 40);
	EXPECT_EQ(Given(), 20);
	Advance(2);

	ShowFlowerVote(book, facade);
	Advance(1);
	// In the second case the server gets the flowers, but its answer is lost. Each time, the player's other phone gives
	// the same number.
	const Local_Backend other(&backEnd);
	for (const auto& [fault, flowers, given] :
		{std::tuple(R"({"status": 500})", 40, 40), std::tuple(R"({"cutAfter": 0})", 20, 80)})
	{
		// The fault is set on backEnd only. The other phone speaks to its own back end with the
		// same data, so its 20 flowers arrive even when the player's own call is refused.
		backEnd.SetFaults(Format(R"({"/command/books/rewardedBook": {0}})", fault));
		Post(other, "books/rewardedBook",
			R"({"device_id": ")" + Defines::Environment().UDID + R"(", "bookId": "waltz1", "amount": 20})");
		Tap("confirm");
		Tap("send");
		EXPECT_THAT(scene.GetDown<Panel_Common_Message>(true)->message.GetText(), HasSubstr("connection"));
		Get<Mediator_Common_Message_Panel>(facade).ClosePressed();
		Advance(8);
		// The server's total alone can't tell the two cases apart, because the other phone adds 20
		// each time. First case: 20 + 20 from the other phone = 40 given, and the wallet keeps its
		// 40. Second case: 40 + 20 + the player's own 20 = 80, and the wallet pays 40 - 20 = 20
		// although no answer came.
		EXPECT_EQ(Wallet().flowers(), flowers);
		EXPECT_EQ(Given(), given);
		ShowFlowerVote(book, facade);
		Advance(1);
	}
	backEnd.SetFaults("{}");

	// A tap while the player sees the thanks doesn't give flowers again.
	Tap("flowers5");
	Tap("confirm");
	// Tap would let a whole second pass, but the thanks are checked after half a second. The place
	// of the button is still the one read from the first window.
	engine->Tap(send);
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	Advance(0.5);
	EXPECT_TRUE(Seen("ToastText", scene));
	engine->Tap(send);
	Settle();

	const Text_Field amount(Seen("InputAmount", scene));
	auto& window = Get<Mediator_UI_Flower_Vote_Window>(facade);
	// Typed text is reduced to its digits: the minus sign is dropped and the Arabic five counts as
	// 5, which leaves 50.
	window.ChangeAmountCount("-٥0");
	EXPECT_EQ(window.GetAmount(), 50);
	// Neither nothing nor more than the wallet holds may be sent. The five flowers above made 80 +
	// 5 = 85 given and 20 - 5 = 15 left, so 0 and 21 must both leave these sums as they are.
	window.SetAmount(0);
	window.SetSendSureFlower();
	window.SetAmount(21);
	window.SetSendSureFlower();
	Settle();
	EXPECT_EQ(Given(), 85);
	EXPECT_EQ(Wallet().flowers(), 15);
	TakeProblems();
}

TEST_F(Flowers, ComeOfAdvertsThirtyTimesADay)
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	ads::GetSandbox().isWatched = true;
	// The day has to begin before the count is set, since a new day makes the adverts available
	// again, as the end of this test shows. From 28 views, two more reach the limit of 30, at one
	// flower each.
	profile.TryToBeginDay();
	profile.data.FlowersAdNumberViews = 28;
	LoadAndRegisterWindowIfNotPresent<Mediator_UI_Flower_Reward_Window>(facade)->Show(book);
	Settle();
	for (const int flowers : {61, 62})
	{
		Tap("BtnFlowersAd");
		Advance(8);
		EXPECT_EQ(Wallet().flowers(), flowers);
	}
	EXPECT_FALSE(Seen("BtnFlowersAd", scene));
	Tap("BtnFlowersGrayAd");
	EXPECT_EQ(Wallet().flowers(), 62);
	Advance(24 * 3600);
	profile.TryToBeginDay();
	EXPECT_TRUE(Seen("BtnFlowersAd", scene));
}

TEST_F(Flowers, ShowTheirGivers)
{
	// The name has to come back from the labels with its tag unchanged. The 150 flowers below put
	// the player behind Aunt Augusta in the overall ranking, but first in the week's.
	Get<Proxy_Player_Playthrough_Progress>(facade).data.playerInfo.PlayerName = "<b>Ada";
	Await(Get<Proxy_Books_Server_State>(facade).RewardedBook("waltz1", 150, true, true));
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
	Settle();
	Advance(1);
	EXPECT_THAT(Says("bookFlowersRank"), HasSubstr("No."));
	EXPECT_TRUE(Seen("ContributionPanel", scene));
	Advance(11);
	EXPECT_FALSE(Seen("ContributionPanel", scene));

	ShowGivers(book, facade);
	Settle();
	const Node window = scene.GetDown<Window_UI_Flower_Ranking>()->GetNode();
	const auto name = [&](std::string_view place) {
		return Seen(place, window).Find("PlayerInfo/PlayerName").Get<Text>().GetText();
	};
	EXPECT_EQ(name("FirstPlayerInfo"), "Aunt Augusta");
	EXPECT_EQ(name("SecondPlayerInfo"), "<b>Ada");
	Tap("WeekSelect");
	EXPECT_EQ(name("FirstPlayerInfo"), "<b>Ada") << "the week's ranking";
	EXPECT_TRUE(Seen("TimerPanel", window));

	// Before the server answers, the window never says that nobody has given any.
	backEnd.SetFaults(R"({"/command/books/weeklyUserLeaderboards": {"freezeAfter": 0}})");
	for (const char* opened : {"for the first time", "again"})
	{
		ShowGivers(Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("starlight1"), facade);
		Advance(2);
		// The week's tab occurs twice, so that it is also reached by a change from the other tab
		// while its call hangs.
		for (const char* tab : {"WeekSelect", "AllSelect", "WeekSelect"})
		{
			engine->Tap(Seen(tab, window).ToWorld({}));
			Advance(1);
			EXPECT_FALSE(Seen("NotPanel", window)) << tab << ", opened " << opened;
		}
	}
}

TEST_F(Flowers, NameTheirGiversOnceTheServerAnswers)
{
	const auto& players = Get<Proxy_User_Metadata_Cache>(facade);
	NakamaSessionApi::Instance()->Invalidate();
	backEnd.SetFaults(R"({"/game/users": {"status": 400, "times": 1}})");
	Get<Proxy_User_Metadata_Cache>(facade).SyncUsers({"reader-1"});
	Settle();
	// Until the name is known, the id stands in its place. Only the first call fails, and nobody
	// calls SyncUsers again: the cache has to repeat the request by itself as time passes.
	EXPECT_EQ(players.GetUserMetadata("reader-1").tag, "reader-1");
	Advance(5);
	RunUntil([&] { return players.GetUserMetadata("reader-1").tag == "Odette"; });
	EXPECT_THAT(TakeProblems(), testing::ElementsAre(HasSubstr("get user failed")));
}

TEST_F(Flowers, DontWaitForASilentServer)
{
	Advance(301);
	backEnd.SetFaults(R"({"/command/books/": {"freezeAfter": 0}})");
	// The panel that asks the player to wait also shows ordinary messages, so this is true for
	// either of them.
	const auto isWaiting = [this] { return scene.GetDown<Panel_Common_Message>(true)->GetNode().IsActiveInTree(); };
	LoadAndRegisterWindowIfNotPresent<Mediator_UI_Flower_Reward_Window>(facade)->Show(book);
	Advance(1);
	EXPECT_TRUE(isWaiting());
	Advance(4);
	EXPECT_FALSE(isWaiting());
	EXPECT_TRUE(Seen("vote", scene));
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
	Advance(1);
	EXPECT_TRUE(Seen("ContributionPanel", scene));
	EXPECT_FALSE(isWaiting());

	// This is never completed, so the wait can end only by its own time limit. When it gives up,
	// it must not close the shared panel if a message has come up there in the meantime.
	const Completion never;
	const Task<> wait = WaitForRankings({never.Result()}, facade);
	Get<Mediator_Common_Message_Panel>(facade).ShowMessage("Your flowers didn't arrive", true);
	Advance(5);
	EXPECT_TRUE(wait.IsDone());
	EXPECT_TRUE(isWaiting()) << "she is still reading the message";
	TakeProblems();
}

TEST_F(Flowers, RankTheBooks)
{
	ShowBookRanking(facade);
	Settle();
	const Node page = scene.GetDown<FlowersRankLoobyPanel>()->GetNode();
	// The best book is drawn last, in front of the two others.
	const auto best = page.GetAllDown<FlowersRankLoobyItem>().at(2);
	EXPECT_EQ(Seen("bookFlowersAmount", best->GetNode()).Get<Text>().GetText(), "5316");
	EXPECT_TRUE(Get<Proxy_Books_Server_State>(facade).HasSeenLeaderboardToday());
	EXPECT_FALSE(Seen("leaderboardNotification", scene));
	Tap("BtnWeeklyBooks");
	EXPECT_TRUE(Seen("timer", page));
	EXPECT_FALSE(Get<Proxy_Books_Server_State>(facade).HasSeenCurrentLoopWeeklyBookLeaderboard());

	const auto list = page.GetDown<Ranking_List>();
	// The list is scrolled away from its start first. At 0, a list that jumps back would look the
	// same as one that stays.
	list->SetNormalizedPosition({0, 0});
	const float place = list->ScrollPosition();
	facade.SendNotification(Proxy_Books_Server_State::WeeklyBookLeaderboardChanged);
	EXPECT_GT(place, 0);
	EXPECT_EQ(list->ScrollPosition(), place) << "new numbers come while he reads";
}

TEST_F(Flowers, AreHeardOfWhenTheyAreMany)
{
	const auto notice = [this] { return Seen("NoticeInfo", scene) ? Says("NoticeInfo") : ""; };
	// The server pushes its notices, so they are awaited in real time: frames of a sixtieth of a
	// second run until one appears or ten seconds have gone by. An empty string means that none
	// came.
	const auto waitForNotice = [&] {
		const auto start = std::chrono::steady_clock::now();
		while (notice().empty() && std::chrono::steady_clock::now() - start < std::chrono::seconds(10))
			engine->Frame(1. / 60);
		return notice();
	};
	// A second back end for another player, with the same data.
	const Local_Backend other(&backEnd);
	PostWith("Authorization: Session " + LogIn(other, "Odette's phone").token, other, "/game/rpc/update_user_info",
		R"({"user_name": "Odette"})");
	const auto give = [&](int amount) {
		Post(other, "books/rewardedBook",
			R"({"device_id": "Odette's phone", "bookId": "waltz1", "amount": )" + std::to_string(amount) + "}");
	};
	// 99 flowers are too few for a notice, so the first one to appear is about the 500. Further
	// down, 100 are enough.
	give(99);
	give(500);
	EXPECT_THAT(waitForNotice(), testing::AllOf(HasSubstr("Odette"), HasSubstr("500")));
	EXPECT_TRUE(Seen("SpineMode", scene));
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
	Advance(5);
	EXPECT_EQ(notice(), "");
	LoadAndRegisterWindowIfNotPresent<Mediator_UI_Flower_Reward_Window>(facade)->Show(book);
	Settle();
	EXPECT_EQ(Says("BookFlowersAmount"), "4264") << "the ranking of a minute ago";
	Wallet().SetCurrencyAmount(Currency::Flowers, 160);
	for (const char* button : {"vote", "BtnMax", "confirm", "send"})
		Tap(button);
	Advance(2);
	EXPECT_THAT(notice(), testing::AllOf(HasSubstr("Bravo"), HasSubstr("160"))) << "his own";
	Advance(5);

	// The notice waits until the advert, which lasts longer, is over.
	const Node advert = Instantiate(LoadTemplate("UIStand_In_Advert"), PhoneRoot());
	Advance(20);
	give(100);
	// Game time alone could be over before the server's message arrives. The sleep lets it come
	// while the advert still covers the screen.
	std::this_thread::sleep_for(std::chrono::seconds(2));
	Advance(1);
	advert.Destroy();
	EXPECT_THAT(waitForNotice(), HasSubstr("100"));
	Advance(3);
	EXPECT_LT(std::abs(Seen("InfoText", scene).AnchoredPosition().x), 300) << "the line has come into sight";
	Advance(5);

	// After a time without a network, nobody is logged in any more.
	backEnd.Stop();
	Advance(600);
	backEnd.Start();
	// The address is read again after the restart and the old session is thrown away, so the game
	// has to log in anew before a notice can reach it.
	Defines::UseBackEnd(backEnd.Address());
	NakamaSessionApi::Instance()->Invalidate();
	Advance(70);
	give(100);
	EXPECT_THAT(waitForNotice(), HasSubstr("100"));
	TakeProblems();
}
