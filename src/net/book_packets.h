#pragma once

#include "net/network_controller.h"

#include <cstdlib>

// The packets of books: likes, the flowers that players give, and the rankings based on them.

struct GetBooksInfoRequest : IRequest
{
	GetBooksInfoRequest() : IRequest("books/getBooksInfo") {}
};

// The server may leave out a list.
struct GetBooksInfoResponse : Recv
{
	int code = 0;
	std::optional<Ordered_Map<std::string, int>> likeBooksInfo;
	// The books that this player likes.
	std::optional<std::vector<std::string>> userLikeds;

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("code", answer.code);
		field("likeBooksInfo", answer.likeBooksInfo);
		field("userLikeds", answer.userLikeds);
	}
};

// A packet about one book.
struct Book_Request : IRequest
{
	Book_Request(std::string_view path, std::string bookId) : IRequest(path), bookId(std::move(bookId)) {}

	std::string bookId;

	static void Fields(auto&& field, auto& request)
	{
		IRequest::Fields(field, request);
		field("bookId", request.bookId);
	}
};

struct BookLikeRequest : Book_Request
{
	explicit BookLikeRequest(std::string bookId = {}) : Book_Request("books/like", std::move(bookId)) {}
};

struct BookLikeResponse : Recv
{
	int code = 0;

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("code", answer.code);
	}
};

struct BookRemoveLikeRequest : Book_Request
{
	explicit BookRemoveLikeRequest(std::string bookId = {}) : Book_Request("books/removeLike", std::move(bookId)) {}
};

using BookRemoveLikeResponse = BookLikeResponse;

// Flowers for a book.
struct RewardedBookRequest : Book_Request
{
	explicit RewardedBookRequest(std::string bookId = {}, int amount = 0, std::string giftId = device::NewGuid())
		: Book_Request("books/rewardedBook", std::move(bookId)), amount(amount), giftId(std::move(giftId))
	{}

	int amount;
	// Lets the server recognize a gift that is sent again.
	std::string giftId;

	static void Fields(auto&& field, auto& request)
	{
		Book_Request::Fields(field, request);
		field("amount", request.amount);
		field("giftId", request.giftId);
	}
};

enum class BookRankStatus
{
	SAME,
	UP,
	DOWN
};

// A row of the books' ranking.
struct BookLeaderboardData
{
	std::string BookId;
	// The number of flowers.
	int Amount = 0;
	int Rank = 0;
	// -1 when the book had none.
	int PreviousRank = 0;

	// The best book has the smallest number. A new book counts as rising.
	BookRankStatus Status() const
	{
		if (PreviousRank == -1 || Rank < PreviousRank)
			return BookRankStatus::UP;
		return Rank > PreviousRank ? BookRankStatus::DOWN : BookRankStatus::SAME;
	}
	int RankChange() const { return PreviousRank == -1 ? 101 - Rank : std::abs(Rank - PreviousRank); }

	static void Fields(auto&& field, auto& row)
	{
		field("BookId", row.BookId);
		field("Amount", row.Amount);
		field("Rank", row.Rank);
		field("PreviousRank", row.PreviousRank);
	}
};

struct BookLeaderboardsRequest : IRequest
{
	BookLeaderboardsRequest() : IRequest("books/bookLeaderboards") {}
};

struct BookLeaderboardsResponse : Recv
{
	std::optional<std::vector<BookLeaderboardData>> Leaderboards;

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("Leaderboards", answer.Leaderboards);
	}
};

struct WeeklyBookLeaderboardsRequest : IRequest
{
	WeeklyBookLeaderboardsRequest() : IRequest("books/weeklyBookLeaderboards") {}
};

struct WeeklyBookLeaderboardsResponse : BookLeaderboardsResponse
{
	// When this week's ranking began, and when the next one begins. ToUtc() gives the server's time.
	Date CurrentLoop;
	Date NextLoop;

	static void Fields(auto&& field, auto& answer)
	{
		BookLeaderboardsResponse::Fields(field, answer);
		field("CurrentLoop", answer.CurrentLoop);
		field("NextLoop", answer.NextLoop);
	}
};

// A row of the ranking of players who gave flowers to a book.
struct UserLeaderboardData
{
	std::string UserId;
	std::string BookId;
	int Amount = 0;
	int Rank = 0;

	static void Fields(auto&& field, auto& row)
	{
		field("UserId", row.UserId);
		field("BookId", row.BookId);
		field("Amount", row.Amount);
		field("Rank", row.Rank);
	}
};

struct UserLeaderboardsRequest : Book_Request
{
	explicit UserLeaderboardsRequest(std::string bookId = {})
		: Book_Request("books/userLeaderboards", std::move(bookId))
	{}
};

struct WeeklyUserLeaderboardsRequest : Book_Request
{
	explicit WeeklyUserLeaderboardsRequest(std::string bookId = {})
		: Book_Request("books/weeklyUserLeaderboards", std::move(bookId))
	{}
};

struct UserLeaderboardResponse : Recv
{
	std::optional<std::vector<UserLeaderboardData>> Leaderboards;
	// The player's own row.
	UserLeaderboardData UserRank;
	// The ids of his latest gifts to any book.
	std::vector<std::string> GiftIds;
	Date CurrentLoop;
	Date NextLoop;

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("Leaderboards", answer.Leaderboards);
		field("UserRank", answer.UserRank);
		field("GiftIds", answer.GiftIds);
		field("CurrentLoop", answer.CurrentLoop);
		field("NextLoop", answer.NextLoop);
	}
};
