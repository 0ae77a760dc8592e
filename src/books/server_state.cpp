/*
 * Mirrors the server's likes and flower rankings, and sends the player's own likes and gifts.
 * Likes and gift totals live in the stored data, whereas the rankings stay in memory in four
 * boards: books and givers, each for all time and for the week. The two templates GetBooks and
 * GetGivers do the fetching for these boards, with a time that says when a board is due and a mark
 * against parallel requests. Accepted gifts reset those times through SetOutdated, so the next
 * request fetches again. Because these methods are coroutines, the shared data can change during
 * each wait.
 */
#include "books/server_state.h"

#include "books/book_catalogue.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/app/device.h"
#include "player/other_players.h"

#include <ranges>

using namespace std::chrono_literals;

static const Made_At_Start<Proxy_Books_Server_State> booksServerState;

namespace
{
constexpr char LogChannel[] = "BooksServer";
constexpr auto refresh_cooldown = 300s;
constexpr auto pause_after_request = 60s;
// The longest pause between two attempts while the server doesn't answer, in seconds.
constexpr double longest_pause = 60;
constexpr int most_rows = 100;

// Copies at most a hundred rows; a shorter list is copied whole.
template <typename Row>
std::vector<Row> First(const std::vector<Row>& rows)
{
	const auto some = rows | std::views::take(most_rows);
	return {some.begin(), some.end()};
}
}

Task<> Proxy_Books_Server_State::Initialize()
{
	if (!device::IsNetworkReachable())
		co_return;
	try
	{
		// A refused request merely returns, and the ranking is still fetched. An exception skips
		// the ranking too and ends in the catch below.
		co_await RequestBooksInfo(false);
		co_await GetBookLeaderboards(true);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(std::string("Get Books Likes failed. error: ") + error.what(), LogChannel);
	}
}

Task<> Proxy_Books_Server_State::RequestBooksInfo(bool force)
{
	const auto answer = co_await NetWorkController::AsyncPost<GetBooksInfoResponse>(GetBooksInfoRequest());
	if (!answer.result())
		co_return;
	const Date now = Now();
	// The numbers are renewed once a day. An answer without a list keeps the known one.
	if ((force || now.Midnight() != data.lastestRequestDate.Midnight()) && answer.likeBooksInfo)
	{
		data.serverLikesState.clear();
		for (const auto& [book, likes] : *answer.likeBooksInfo)
			data.serverLikesState.push_back({book, likes});
	}
	// Unlike the counts above, the player's own likes are replaced at each good answer that has
	// them, whatever the day.
	if (answer.userLikeds)
		data.likedBooks = *answer.userLikeds;
	// Must follow the comparison of days above. Set earlier, it would make today's counts look
	// already loaded.
	data.lastestRequestDate = now;
	Save();
}

Date Proxy_Books_Server_State::Now() const
{
	return Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

// False for a book that the catalogue doesn't know, or without a network. Callers then give up
// without a log entry.
bool Proxy_Books_Server_State::CanTell(std::string_view bookId) const
{
	return Get<Proxy_Books_List>(facade).GetManifestForBook(bookId) && device::IsNetworkReachable();
}

Task<> Proxy_Books_Server_State::Like(std::string bookId)
{
	if (!CanTell(bookId))
		co_return;
	if (HasLikeBook(bookId))
		co_return Logger_Orvane::LogError(
			"[Proxy_Books_Server_State] Like Book Faild. " + bookId + " liked already.", LogChannel);
	const auto answer = co_await NetWorkController::AsyncPost<BookLikeResponse>(BookLikeRequest(bookId));
	if (!answer.result())
		co_return Logger_Orvane::LogError("[Proxy_Books_Server_State] Like Book Faild.", LogChannel);
	// A second tap may have been faster.
	AddIfNotPresent(data.likedBooks, bookId);
	SaveAndTell(LikeBookChanged, VO_Book_Like_Changed{VO_Book_Like_Changed::BookLikeState::Like, bookId});
}

Task<> Proxy_Books_Server_State::UnLike(std::string bookId)
{
	if (!CanTell(bookId))
		co_return;
	if (!HasLikeBook(bookId))
		co_return Logger_Orvane::LogError(
			"[Proxy_Books_Server_State] UnLike Book Faild. " + bookId + " not like yet", LogChannel);
	const auto answer = co_await NetWorkController::AsyncPost<BookRemoveLikeResponse>(BookRemoveLikeRequest(bookId));
	if (!answer.result())
		co_return Logger_Orvane::LogError("[Proxy_Books_Server_State] UnLike Book Faild.", LogChannel);
	// Removing an id that is already gone does nothing, so two overlapping calls do no harm to the
	// list.
	std::erase(data.likedBooks, bookId);
	SaveAndTell(LikeBookChanged, VO_Book_Like_Changed{VO_Book_Like_Changed::BookLikeState::UnLike, bookId});
}

Task<> Proxy_Books_Server_State::LikeAgain()
{
	// Iterates over a copy, because likedBooks can be replaced or changed while a request is
	// awaited, which would invalidate the loop's iterators.
	const std::vector<std::string> liked = data.likedBooks;
	for (const std::string& book : liked)
		if ((co_await NetWorkController::AsyncPost<BookLikeResponse>(BookLikeRequest(book))).result())
			// The server may have said meanwhile that he likes none.
			AddIfNotPresent(data.likedBooks, book);
	Save();
}

bool Proxy_Books_Server_State::HasLikeBook(std::string_view bookId) const
{
	return Contains(data.likedBooks, bookId);
}

int Proxy_Books_Server_State::GetBookLikeAmountByFullId(std::string_view bookId) const
{
	const auto state = std::ranges::find(data.serverLikesState, bookId, &Books_Likes_Server_State::bookId);
	return state == data.serverLikesState.end() ? 0 : state->likeAmount;
}

bool Proxy_Books_Server_State::IsDue(const Date& updated) const
{
	// Date() stands for "never fetched" or "outdated" and is due at once. Otherwise an answer from
	// 12:00:00 is due again from 12:05:00.
	return updated == Date() || Now() - updated >= refresh_cooldown;
}

bool Proxy_Books_Server_State::IsDue(std::string_view bookId, const Giver_Boards& boards) const
{
	const auto updated = boards.updated.find(bookId);
	return updated == boards.updated.end() || IsDue(updated->second);
}

bool Proxy_Books_Server_State::RequestWeeklyBookLeaderboardAvailable() const
{
	// A failed request leaves the ranking due, so this pause is what keeps polling from repeating
	// it at once: after a request at 12:00:00 the result is false until 12:01:00.
	if (weeklyBooks.asked != Date() && Now() - weeklyBooks.asked < pause_after_request)
		return false;
	// The end of a week overrides the five minutes. If it ends at 00:00, a ranking fetched at
	// 23:59 is due again at 00:01, and stays so until an answer brings a later nextLoop.
	return IsDue(weeklyBooks.updated) || weeklyBooks.nextLoop + 1min <= Now();
}

template <typename Request>
Task<Proxy_Books_Server_State::Books> Proxy_Books_Server_State::GetBooks(Book_Board& board, Topic<> changed, bool force)
{
	// The exchange has to stay last in the condition. It sets the mark as it tests it, and if it
	// ran for a ranking that isn't due, nothing would reset it. Even `force` doesn't start a
	// second request beside a running one.
	if ((force || IsDue(board.updated)) && !std::exchange(board.isSyncing, true))
	{
		// Reset on every way out, exceptions included. Otherwise the ranking would never be fetched again in this run.
		const std::shared_ptr<void> syncing(nullptr, [&](void*) { board.isSyncing = false; });
		// Noted before the wait, so that a request that fails or throws counts as well.
		board.asked = Now();
		const auto answer = co_await NetWorkController::AsyncPost<WeeklyBookLeaderboardsResponse>(Request());
		if (answer.result())
		{
			// An answer without a list keeps the old rows but still counts as an update.
			if (answer.Leaderboards)
				board.rows = *answer.Leaderboards;
			board.updated = Now();
			board.currentLoop = answer.CurrentLoop.ToUtc();
			board.nextLoop = answer.NextLoop.ToUtc();
			// Sent once all the fields are set, so that a listener finds rows and weeks from the
			// same answer.
			SendNotification(changed);
		}
	}
	// The board keeps its full list for the rank lookups; only the returned copy is cut. It is
	// empty if no rows have ever arrived.
	co_return First(board.rows);
}

Task<Proxy_Books_Server_State::Books> Proxy_Books_Server_State::GetBookLeaderboards(bool force)
{
	return GetBooks<BookLeaderboardsRequest>(books, BookLeaderboardChanged, force);
}

Task<Proxy_Books_Server_State::Books> Proxy_Books_Server_State::GetWeeklyBookLeaderboards(bool force)
{
	return GetBooks<WeeklyBookLeaderboardsRequest>(weeklyBooks, WeeklyBookLeaderboardChanged, force);
}

// Works like GetBooks, but with a time and a mark for each book, so different books can be fetched
// side by side. bookId is taken by value, since it is needed after the wait, when a caller's
// string may be gone.
template <typename Request>
Task<UserLeaderBoardsData> Proxy_Books_Server_State::GetGivers(
	Giver_Boards& boards, std::string bookId, Topic<std::string> changed, bool force)
{
	if ((force || IsDue(bookId, boards)) && boards.syncing.insert(bookId).second)
	{
		// Removed on every way out, as in GetBooks.
		const std::shared_ptr<void> syncing(nullptr, [&](void*) { boards.syncing.erase(bookId); });
		const auto answer = co_await NetWorkController::AsyncPost<UserLeaderboardResponse>(Request(bookId));
		if (answer.result())
		{
			// Cut here before storing, unlike the book rankings. The player's own row is kept
			// apart, so it survives even when he isn't among the first hundred.
			if (answer.Leaderboards)
				boards.byBook[bookId] = {First(*answer.Leaderboards), answer.UserRank};
			boards.updated[bookId] = Now();
			boards.currentLoop = answer.CurrentLoop.ToUtc();
			boards.nextLoop = answer.NextLoop.ToUtc();
			SendNotification(changed, bookId);
			// Taken from the stored board, so after an answer without a list these are the players
			// of the earlier rows, or none.
			std::vector<std::string> players;
			for (const UserLeaderboardData& row : BoardOf(bookId, boards).Leaderboards)
				players.push_back(row.UserId);
			Get<Proxy_User_Metadata_Cache>(facade).SyncUsers(std::move(players));
		}
	}
	co_return BoardOf(bookId, boards);
}

Task<UserLeaderBoardsData> Proxy_Books_Server_State::GetUserLeaderboards(std::string bookId, bool force)
{
	return GetGivers<UserLeaderboardsRequest>(givers, std::move(bookId), UserLeaderboardChanged, force);
}

Task<UserLeaderBoardsData> Proxy_Books_Server_State::GetWeeklyUserLeaderboards(std::string bookId, bool force)
{
	return GetGivers<WeeklyUserLeaderboardsRequest>(
		weeklyGivers, std::move(bookId), WeeklyUserLeaderboardChanged, force);
}

// A book without a board gets an empty one with rank -1, and no entry is created for it.
UserLeaderBoardsData Proxy_Books_Server_State::BoardOf(std::string_view bookId, const Giver_Boards& boards)
{
	const auto board = boards.byBook.find(bookId);
	return board == boards.byBook.end() ? UserLeaderBoardsData::Default() : board->second;
}

Task<bool> Proxy_Books_Server_State::RewardedBook(
	std::string bookId, int amount, bool updateLeaderboardAuto, bool updateUserLeaderboardAuto, std::string giftId)
{
	if (!CanTell(bookId))
		co_return false;
	const auto answer =
		co_await NetWorkController::AsyncPost<Recv>(RewardedBookRequest(bookId, amount, std::move(giftId)));
	if (!answer.result())
	{
		Logger_Orvane::LogError("[Proxy_Books_Server_State] Rewarded Book Faild.", LogChannel);
		co_return false;
	}

	// Done whatever the two flags say: without an immediate refresh, the rankings are at least due
	// at the next request.
	SetOutdated(bookId);
	if (updateLeaderboardAuto)
	{
		// Started but not awaited, so the caller learns of the accepted gift without waiting for
		// the rankings.
		Forget(GetBookLeaderboards(true));
		Forget(GetWeeklyBookLeaderboards(true));
	}
	if (updateUserLeaderboardAuto)
	{
		Forget(GetUserLeaderboards(bookId, true));
		Forget(GetWeeklyUserLeaderboards(bookId, true));
	}
	// One entry per book holds the sum: gifts of 5 and then 3 leave a single entry of 8.
	const auto given = std::ranges::find(data.rewardedBooksState, bookId, &Rewarded_Books_State::bookId);
	if (given != data.rewardedBooksState.end())
		given->amount += amount;
	else
		data.rewardedBooksState.push_back({bookId, amount});
	Save();
	co_return true;
}

Task<bool> Proxy_Books_Server_State::HasGift(std::string bookId, std::string giftId)
{
	SetOutdated(bookId);
	// The pauses are 5, 10, 20, 40 and then 60 seconds. There is no limit on the attempts, so the
	// task lasts as long as the server refuses; an exception from the request leaves the loop and
	// reaches the caller.
	for (double pause = 5;; pause = std::min(2 * pause, longest_pause))
	{
		// Asks directly instead of through GetGivers, which may return old rows without a request
		// and doesn't pass on the gift ids.
		const auto answer =
			co_await NetWorkController::AsyncPost<UserLeaderboardResponse>(UserLeaderboardsRequest(bookId));
		if (answer.result())
			co_return Contains(answer.GiftIds, giftId);
		co_await WaitUnscaled(pause);
	}
}

void Proxy_Books_Server_State::SetOutdated(const std::string& bookId)
{
	// Only the times are reset; the old rows stay readable until new ones arrive. For a book not
	// seen before, this creates an entry with Date(), which IsDue treats like a missing one.
	books.updated = weeklyBooks.updated = givers.updated[bookId] = weeklyGivers.updated[bookId] = {};
}

std::optional<BookLeaderboardData> Proxy_Books_Server_State::GetRewardedBookData(std::string_view bookId) const
{
	const auto row = std::ranges::find(books.rows, bookId, &BookLeaderboardData::BookId);
	return row == books.rows.end() ? std::nullopt : std::optional(*row);
}

std::optional<BookLeaderboardData> Proxy_Books_Server_State::GetRewardedBookRankData(int rank) const
{
	std::optional<BookLeaderboardData> nearest;
	// With the ranks 1, 2, 2, 4, asking for 3 gives the first row of rank 2, since an equal rank
	// doesn't replace the one found. The rows needn't be sorted. A rank better than all rows gives
	// nothing.
	for (const BookLeaderboardData& row : books.rows)
		if (row.Rank <= rank && (!nearest || row.Rank > nearest->Rank))
			nearest = row;
	return nearest;
}

int Proxy_Books_Server_State::GetRewardedBookAmount(std::string_view bookId) const
{
	const auto row = GetRewardedBookData(bookId);
	return row ? row->Amount : 0;
}

const Proxy_Books_Server_State::Books& Proxy_Books_Server_State::GetAllBookFlowersRankDatas(RankPageType page) const
{
	// This is a reference to the live rows, which the next answer overwrites. Copy it before
	// waiting for anything.
	return page == RankPageType::BookRank ? books.rows : weeklyBooks.rows;
}

bool Proxy_Books_Server_State::HasSeenLeaderboardToday() const
{
	// Compares calendar days by the server's clock, not a span of 24 hours: seen at 23:59, it
	// counts as unseen at 00:01.
	return Now().Midnight() == data.lastestSeenLeaderboardDate.Midnight();
}

void Proxy_Books_Server_State::SeenLeaderboard()
{
	if (HasSeenLeaderboardToday())
		return;
	data.lastestSeenLeaderboardDate = Now();
	SaveAndTell(LeaderboardSeen);
}

bool Proxy_Books_Server_State::HasSeenCurrentLoopWeeklyBookLeaderboard() const
{
	// Once SetWeeklyBookLeaderboardSeen has stored the current week, both sides are equal and this
	// is false, until an answer brings a later week.
	return weeklyBooks.currentLoop > data.seenWeeklyBookLeaderboardLoop;
}

void Proxy_Books_Server_State::SetWeeklyBookLeaderboardSeen()
{
	data.seenWeeklyBookLeaderboardLoop = weeklyBooks.currentLoop;
	Save();
}

bool Proxy_Books_Server_State::HasSeenCurrentLoopWeeklyPlayerLeaderboard() const
{
	// The week is shared by the boards of all books, so the last weekly answer for any book sets
	// it, and seeing it once counts for all of them.
	return weeklyGivers.currentLoop > data.seenWeeklyPlayerLeaderboardLoop;
}

void Proxy_Books_Server_State::SetWeeklyPlayerLeaderboardSeen()
{
	data.seenWeeklyPlayerLeaderboardLoop = weeklyGivers.currentLoop;
	Save();
}
