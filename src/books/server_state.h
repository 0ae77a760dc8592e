#pragma once

#include "core/storage/storage_file.h"
#include "net/book_packets.h"

#include <map>
#include <set>

// How many likes a book has.
struct Books_Likes_Server_State
{
	std::string bookId;
	int likeAmount = 0;

	static void Fields(auto&& field, auto& state)
	{
		field("bookId", state.bookId);
		field("likeAmount", state.likeAmount);
	}
};

// How many flowers this player has given to a book.
struct Rewarded_Books_State
{
	std::string bookId;
	int amount = 0;

	static void Fields(auto&& field, auto& state)
	{
		field("bookId", state.bookId);
		field("amount", state.amount);
	}
};

// The fields have names for the cloud save, but the record stays on the device.
struct VO_Books_Server_State
{
	std::vector<std::string> likedBooks;
	std::vector<Books_Likes_Server_State> serverLikesState;
	Stored_Date lastestRequestDate;
	// The beginning of the week whose ranking the player has seen last.
	Stored_Date seenWeeklyBookLeaderboardLoop;
	Stored_Date lastestSeenLeaderboardDate;
	Stored_Date seenWeeklyPlayerLeaderboardLoop;
	std::vector<Rewarded_Books_State> rewardedBooksState;

	static void Fields(auto&& field, auto& state)
	{
		field("likedBooks", state.likedBooks, in_snapshot_as("liked_books"));
		field("serverLikesState", state.serverLikesState, in_snapshot_as("server_likes_satte"));
		field("lastestRequestDate", state.lastestRequestDate, in_snapshot_as("lastest_request_date"));
		field("seenWeeklyBookLeaderboardLoop", state.seenWeeklyBookLeaderboardLoop,
			in_snapshot_as("seen_weekly_book_leaderboard_loop"));
		field(
			"lastestSeenLeaderboardDate", state.lastestSeenLeaderboardDate, in_snapshot_as("lastest_seen_leaderboard"));
		field("seenWeeklyPlayerLeaderboardLoop", state.seenWeeklyPlayerLeaderboardLoop,
			in_snapshot_as("seen_weekly_player_leaderboard_loop"));
		field("rewardedBooksState", state.rewardedBooksState, in_snapshot_as("rewarded_books_state"));
	}
};

struct VO_Book_Like_Changed
{
	enum class BookLikeState
	{
		Like,
		UnLike
	};
	BookLikeState state = {};
	std::string bookId;
};

enum class RankPageType
{
	BookRank,
	WeeklyBookRank
};

// Who gave flowers to a book, and the player's own row.
struct UserLeaderBoardsData
{
	std::vector<UserLeaderboardData> Leaderboards;
	UserLeaderboardData User;

	static UserLeaderBoardsData Default()
	{
		UserLeaderBoardsData nobody;
		nobody.User.Rank = -1;
		return nobody;
	}
};

// What the command server knows about the books: all players' likes, and the rankings by the flowers that they gave.
// A ranking is fetched when somebody asks for it, at most once in five minutes. Books go by their full ids.
class Proxy_Books_Server_State : public Proxy_Storage_File<VO_Books_Server_State>
{
public:
	static constexpr char Name[] = "Proxy_Books_Server_State";
	static constexpr Topic<VO_Book_Like_Changed> LikeBookChanged{"LikeBookChanged"};
	static constexpr Topic<> BookLeaderboardChanged{"BookLeaderboardChanged"};
	static constexpr Topic<> WeeklyBookLeaderboardChanged{"WeeklyBookLeaderboardChanged"};
	// Sent with the book's full id.
	static constexpr Topic<std::string> UserLeaderboardChanged{"UserLeaderboardChanged"};
	static constexpr Topic<std::string> WeeklyUserLeaderboardChanged{"WeeklyUserLeaderboradChanged"};
	static constexpr Topic<> LeaderboardSeen{"LeaderboardSeen"};

	explicit Proxy_Books_Server_State(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "bss"}) {}

	// At the start, once the server's time is known. Without a network the stored likes stay.
	Task<> Initialize();

	// The like counts once the server has accepted it. Without a network nothing happens.
	Task<> Like(std::string bookId);
	Task<> UnLike(std::string bookId);
	// Sends all likes again, when the player has got another account on the server.
	Task<> LikeAgain();
	bool HasLikeBook(std::string_view bookId) const;
	const std::vector<std::string>& GetLikeBooksData() const { return data.likedBooks; }
	// As the server counted them today.
	int GetBookLikeAmountByFullId(std::string_view bookId) const;

	// Returns the first hundred rows. They come from the server when the ranking is due or `force` is set, else from
	// the last answer. While a ranking is being fetched, other callers get the last answer too.
	using Books = std::vector<BookLeaderboardData>;
	Task<Books> GetBookLeaderboards(bool force);
	Task<Books> GetWeeklyBookLeaderboards(bool force);
	Task<UserLeaderBoardsData> GetUserLeaderboards(std::string bookId, bool force);
	Task<UserLeaderBoardsData> GetWeeklyUserLeaderboards(std::string bookId, bool force);
	bool RequestBookLeaderboardAvailable() const { return IsDue(books.updated); }
	// Whether the ranking is due, also because a week has ended and its result is still missing. False for a while
	// after each request, even a failed one.
	bool RequestWeeklyBookLeaderboardAvailable() const;
	bool RequestUserLeaderboardsAvailable(std::string_view bookId) const { return IsDue(bookId, givers); }
	bool RequestWeeklyUserLeaderboardsAvailable(std::string_view bookId) const { return IsDue(bookId, weeklyGivers); }

	// Tells the server that the player gives flowers to a book. The caller checks that he has them. Returns true when
	// the server has accepted them. giftId identifies this gift: see HasGift.
	Task<bool> RewardedBook(std::string bookId, int amount, bool updateLeaderboardAuto, bool updateUserLeaderboardAuto,
		std::string giftId = device::NewGuid());
	// For a gift whose answer was lost: asks until the server says whether it has the gift.
	Task<bool> HasGift(std::string bookId, std::string giftId);
	// Call this when somebody has given flowers to the book: its rankings are then fetched anew at the next request.
	void SetOutdated(const std::string& bookId);
	const std::vector<Rewarded_Books_State>& GetRewardedBookState() const { return data.rewardedBooksState; }

	// From the rankings as they are here; nothing is fetched.
	int GetRewardedBookAmount(std::string_view bookId) const;
	std::optional<BookLeaderboardData> GetRewardedBookData(std::string_view bookId) const;
	// The book at this place, or after a tie the nearest better one.
	std::optional<BookLeaderboardData> GetRewardedBookRankData(int rank) const;
	UserLeaderBoardsData GetRewardedBookPlayerRankData(std::string_view bookId) const
	{
		return BoardOf(bookId, givers);
	}
	// Also those beyond the first hundred.
	const Books& GetAllBookFlowersRankDatas(RankPageType page) const;
	using Givers = std::map<std::string, UserLeaderBoardsData, std::less<>>;
	const Givers& GetPlayerFlowersRankData(RankPageType page) const
	{
		return (page == RankPageType::BookRank ? givers : weeklyGivers).byBook;
	}

	bool HasSeenLeaderboardToday() const;
	void SeenLeaderboard();
	// True when the player has NOT seen the current week's ranking: all callers rely on it.
	bool HasSeenCurrentLoopWeeklyBookLeaderboard() const;
	void SetWeeklyBookLeaderboardSeen();
	bool HasSeenCurrentLoopWeeklyPlayerLeaderboard() const;
	void SetWeeklyPlayerLeaderboardSeen();
	Date NextWeeklyBookLeaderboardSettlementTime() const { return weeklyBooks.nextLoop; }
	Date NextWeeklyPlayerLeaderboardSettlementTime() const { return weeklyGivers.nextLoop; }

private:
	// The loops are weeks; a ranking of all time has none.
	struct Book_Board
	{
		Books rows;
		// Date() before the first answer and after SetOutdated.
		Date updated;
		Date currentLoop;
		Date nextLoop;
		// The time of the last request. Polling pauses after it, even if the server hasn't answered.
		Date asked;
		bool isSyncing = false;
	};
	struct Giver_Boards
	{
		Givers byBook;
		std::map<std::string, Date, std::less<>> updated;
		Date currentLoop;
		Date nextLoop;
		std::set<std::string> syncing;
	};

	Date Now() const;
	bool IsDue(const Date& updated) const;
	bool IsDue(std::string_view bookId, const Giver_Boards& boards) const;
	bool CanTell(std::string_view bookId) const;
	static UserLeaderBoardsData BoardOf(std::string_view bookId, const Giver_Boards& boards);
	Task<> RequestBooksInfo(bool force);
	template <typename Request>
	Task<Books> GetBooks(Book_Board& board, Topic<> changed, bool force);
	template <typename Request>
	Task<UserLeaderBoardsData> GetGivers(
		Giver_Boards& boards, std::string bookId, Topic<std::string> changed, bool force);

	Book_Board books;
	Book_Board weeklyBooks;
	Giver_Boards givers;
	Giver_Boards weeklyGivers;
};
