/*
 * Checks direction and size of a book's rank change, where a smaller rank is better.
 */
#include "net/book_packets.h"

#include <gtest/gtest.h>

TEST(Book_Packets, TellHowARankChanged)
{
	struct Case
	{
		int previous;
		int rank;
		BookRankStatus status;
		int change;
	};
	// A previous rank of -1 counts like 101: 101 - 3 = 98.
	for (const Case& row : std::initializer_list<Case>{
			 {-1, 3, BookRankStatus::UP, 98},
			 {5, 2, BookRankStatus::UP, 3},
			 {2, 5, BookRankStatus::DOWN, 3},
			 {4, 4, BookRankStatus::SAME, 0},
		 })
	{
		const BookLeaderboardData book{.BookId = "waltz1", .Rank = row.rank, .PreviousRank = row.previous};
		EXPECT_EQ(book.Status(), row.status) << row.previous;
		EXPECT_EQ(book.RankChange(), row.change) << row.previous;
	}
}
