/*
 * Runs the likes, rankings and flower rewards of books against a test back end and checks what the
 * client keeps when the server answers, fails or leaves something out. The fixture registers the
 * proxies that the state needs and a catalogue of one book, and collects the names of the
 * notifications in heard. NextRun makes a new state on the same facade, as after a restart, so
 * what it knows without Initialize has to come from storage. SetFaults replaces the server's
 * answers, and an empty object brings the real ones back.
 */
#include "books/server_state.h"

#include "back_end_client.h"
#include "back_end_test.h"
#include "books/book_catalogue.h"
#include "core/notification_wait.h"
#include "core/storage/packed_text.h"
#include "core/time/time_server.h"
#include "player/other_players.h"

using testing::ElementsAre, testing::HasSubstr;

namespace
{
struct Server_State : Back_End_Test
{
	Facade facade;
	std::vector<std::string> heard;
	// Declared after facade and heard because it is built from the one and writes to the other;
	// members are built in this order and destroyed in reverse.
	const Observer_Notification observer{facade,
		{"LikeBookChanged", "BookLeaderboardChanged", "LeaderboardSeen", "UserLeaderboardChanged"},
		[this](const Notification& notification) { heard.emplace_back(notification.name); }};

	Server_State()
	{
		facade.RegisterProxy(std::make_shared<Proxy_Time_Server>(facade));
		Get<Proxy_Time_Server>(facade).Start(Date::Of(2027, 2, 14));
		const auto books = std::make_shared<Proxy_Books_List>(facade);
		Manifest_Book_List list;
		list.books.resize(1);
		list.books[0].bookId = "waltz";
		// The id waltz and the number 1 give the full id waltz1 that the tests use. An id outside
		// this list, such as unknown1, is refused.
		list.books[0].bookInSeries = 1;
		books->SetBooksList(list);
		facade.RegisterProxy(books);
		facade.RegisterProxy(std::make_shared<Proxy_User_Metadata_Cache>(facade));
		LogIn(backEnd, Defines::Environment().UDID);
	}
	std::shared_ptr<Proxy_Books_Server_State> NextRun() { return std::make_shared<Proxy_Books_Server_State>(facade); }
};
}

TEST_F(Server_State, KeepsTheLikesThatTheServerHasTaken)
{
	auto state = NextRun();
	Await(state->Initialize());
	EXPECT_FALSE(state->HasLikeBook("waltz1"));
	// Two quick taps are one like, and one tap takes it back.
	const auto first = state->Like("waltz1");
	// Started before the first like is awaited, so the two overlap.
	const auto second = state->Like("waltz1");
	Await(first);
	Await(second);
	// A new state is asked, so the like must have been stored and not just held in memory.
	EXPECT_TRUE(NextRun()->HasLikeBook("waltz1"));
	Await(state->Like("waltz1"));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("waltz1 liked already.")));
	Await(state->UnLike("waltz1"));
	EXPECT_FALSE(state->HasLikeBook("waltz1"));

	backEnd.SetFaults(R"({"/command/books/like": {"status": 500}})");
	Await(state->Like("waltz1"));
	// A like counts only once the server has taken it; after an error the book is as before.
	EXPECT_FALSE(state->HasLikeBook("waltz1"));
	EXPECT_THAT(TakeProblems(), testing::Contains(HasSubstr("Like Book Faild.")));
	// Without a server nothing hangs and nothing changes.
	backEnd.Stop();
	Await(state->Like("waltz1"));
	Await(state->Initialize());
	EXPECT_FALSE(state->HasLikeBook("waltz1"));
	// Drops the problems of the stopped server, so that the next check sees only its own.
	TakeProblems();
	Await(state->Like("unknown1"));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("No book manifest for |unknown1|")));
}

TEST_F(Server_State, KeepsWhatAnAnswerLacks)
{
	const auto state = NextRun();
	Await(state->Initialize());
	Await(state->Like("waltz1"));
	const int likes = state->GetBookLikeAmountByFullId("waltz1");
	// Both amounts must be above zero, or keeping them could not be told from starting empty.
	EXPECT_GT(likes, 0);
	const std::size_t rows = state->GetAllBookFlowersRankDatas(RankPageType::BookRank).size();
	EXPECT_GT(rows, 0u);

	const auto answer = [this](const std::string& text) {
		// The client decrypts the answers, so a made-up one must be encrypted with the same key.
		// Base64 has no characters that need escaping inside the JSON string.
		const auto packed = CryptoUtil::EncryptAes128ToBase64(text, Defines::Environment().NetworkKey);
		backEnd.SetFaults(R"({"/command/books/": {"body": ")" + *packed + R"("}})");
	};
	answer(R"({"status": "ok"})");
	// After a day, the counts are requested again.
	Advance(24 * 3600);
	Await(state->Initialize());
	EXPECT_TRUE(NextRun()->HasLikeBook("waltz1"));
	EXPECT_EQ(NextRun()->GetBookLikeAmountByFullId("waltz1"), likes);
	EXPECT_EQ(state->GetAllBookFlowersRankDatas(RankPageType::BookRank).size(), rows);

	std::string others = "{}";
	// Starts at 1 because others already holds one object: 149 more make 150.
	for (int i = 1; i < 150; ++i)
		others += ", {}";
	answer(R"({"status": "ok", "Leaderboards": [)" + others + "]}");
	// The call returns at most 100 rows, while the state keeps all 150.
	EXPECT_EQ(Await(state->GetBookLeaderboards(true)).size(), 100u);
	EXPECT_EQ(state->GetAllBookFlowersRankDatas(RankPageType::BookRank).size(), 150u);
}

TEST_F(Server_State, FetchesARankingAtMostOnceInFiveMinutes)
{
	const auto state = NextRun();
	Await(state->GetBookLeaderboards(false));
	Await(state->GetBookLeaderboards(false));
	// Two calls, one notification: the second call used the ranking just fetched. The exchange
	// empties heard, so the next check counts from nothing.
	EXPECT_THAT(std::exchange(heard, {}), ElementsAre("BookLeaderboardChanged"));
	// One second more than the 300 for which a ranking is reused.
	Advance(301);
	Await(state->GetBookLeaderboards(false));
	EXPECT_THAT(std::exchange(heard, {}), ElementsAre("BookLeaderboardChanged"));

	// A failed fetch must not be the last one.
	backEnd.SetFaults(R"({"/command/books/": {"status": 500}})");
	EXPECT_EQ(Await(state->GetUserLeaderboards("waltz1", true)).User.Rank, -1);
	Await(state->GetBookLeaderboards(true));
	TakeProblems();
	backEnd.SetFaults("{}");
	// Passing false allows an earlier ranking to be reused, but the failed fetch left none, so
	// this one asks the server. Passing true, as below, asks even within the five minutes.
	Await(state->GetUserLeaderboards("waltz1", false));
	Await(state->GetBookLeaderboards(true));
	EXPECT_THAT(heard, ElementsAre("UserLeaderboardChanged", "BookLeaderboardChanged"));
	// The request for the names fails, because nobody is logged in.
	Advance(0.1);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("get user failed")));
}

TEST_F(Server_State, RemembersFlowersAndWhatWasSeen)
{
	const auto state = NextRun();
	Await(state->RewardedBook("waltz1", 5, false, false));
	Await(state->RewardedBook("waltz1", 3, false, false));
	// Rewards for one book are added up in one entry: 5 and 3 make 8.
	EXPECT_EQ(NextRun()->GetRewardedBookState().at(0).amount, 8);

	EXPECT_FALSE(state->HasSeenLeaderboardToday());
	state->SeenLeaderboard();
	state->SeenLeaderboard();
	// Seeing it twice on one day is announced once.
	EXPECT_THAT(heard, ElementsAre("LeaderboardSeen"));
	Advance(24 * 3600);
	EXPECT_FALSE(state->HasSeenLeaderboardToday());
}
