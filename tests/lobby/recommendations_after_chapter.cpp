/*
 * Checks which books are offered after a chapter and in what order, with seven made-up books and
 * waltz1 as the last one read. Tests change the books' progress or announce a list, then ask for
 * the row anew. A row holds identifiers made of the book's name and its number in the series.
 */
#include "lobby/after_chapter/recommendations_after_chapter.h"

#include "announced.h"
#include "wallet_test.h"

using testing::Contains, testing::ElementsAre, testing::Not, testing::SizeIs, testing::UnorderedElementsAre;

namespace
{
struct Recommendations : Wallet_Test
{
	// The registered proxy works on the same books, so a change made here shows in the next row.
	// Index 0 is waltz and 6 is rose.
	std::vector<Lobby_Book> books;

	Recommendations()
	{
		for (const char* id : {"waltz", "june", "lake", "gala", "duke", "moon", "rose"})
		{
			const auto book = std::make_shared<VO_Lobby_Book_Data>();
			book->bookManifest.bookId = id;
			book->bookManifest.bookInSeries = 1;
			book->bookManifest.availableChapters = 3;
			books.push_back(book);
		}
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(books, facade));
		facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_End_Chapter_Recommended_Books>(facade));
		Get<Proxy_Player_Playthrough_Progress>(facade).SetLastBook("waltz1");
		books[0]->chapterProgress.chapterNumber = 2;
	}
	std::vector<std::string> Row()
	{
		return Get<Proxy_End_Chapter_Recommended_Books>(facade).GetEndChapterRecommendedBroadcastInfo();
	}
	void Finish(std::size_t book)
	{
		books[book]->chapterProgress.chapterNumber = 3;
		books[book]->chapterProgress.hasCompleted = true;
	}
};
}

TEST_F(Recommendations, BeginWithWhatThePlayerDoesNotKnow)
{
	Finish(1);
	books[2]->chapterProgress.hasAlreadyStarted = true;
	books[3]->bookManifest.availableChapters = 0;
	const auto row = Row();
	// Seven books less waltz, just read, and gala, without chapters, leave five.
	ASSERT_THAT(row, SizeIs(5));
	EXPECT_THAT(std::vector(row.begin(), row.begin() + 3), UnorderedElementsAre("duke1", "moon1", "rose1"));
	EXPECT_EQ(row[3], "lake1");
	EXPECT_EQ(row[4], "june1");
}

TEST_F(Recommendations, AreChosenByTheMakersForTheFirstChapters)
{
	Announce(facade, Names_Broadcast::EndChapterRecommendedBooks,
		R"({"books": [{"bookId": "waltz1", "bookList": ["rose1", "gone1", "june1", "gala1"]}]})");
	Finish(1);
	// Of the four announced books gone1 doesn't exist and june1 is finished. The two others lead
	// in the announced order, and three more fill the row.
	const auto row = Row();
	ASSERT_THAT(row, SizeIs(5));
	EXPECT_THAT(std::vector(row.begin(), row.begin() + 2), ElementsAre("rose1", "gala1"));
	EXPECT_THAT(row, Not(Contains("june1")));
	EXPECT_EQ(Row(), row) << "what was added stays";

	books[0]->chapterProgress.chapterNumber = 3;
	// Marked as begun so that rose can't come first as an unknown book either.
	books[6]->chapterProgress.hasAlreadyStarted = true;
	EXPECT_NE(Row().front(), "rose1");
}

TEST_F(Recommendations, NeverNameTheBookThatWasJustRead)
{
	// An exclusive book, which isn't stored as the last book read.
	const auto chapter = std::make_shared<Manifest_Chapter>();
	chapter->bookId = "moon";
	chapter->bookInSeries = 1;
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Manifest>(chapter, facade));
	Finish(1);
	EXPECT_THAT(Row(), testing::AllOf(SizeIs(5), Not(Contains("moon1"))));
}
