/*
 * Stores what a player has read, worn and bought under a book's id, reads it back, and checks
 * which unfinished earlier book of a series is to be read first. The storage tests write through a
 * setter or the proxy and read by the same id, so they cover the round trip and the rules applied
 * on the way. The series test links books in memory through nextBookData and previousBookData and
 * changes one condition after another, so each step builds on the state that the steps before it
 * left.
 */
#include "books/premium_content.h"

#include "books/loaded_books.h"
#include "engine_test.h"
#include "platform/data/storage.h"

using namespace std::chrono_literals;
using namespace Utility_Book_Progress;

TEST_F(Engine_Test, ABookKeepsItsProgress)
{
	EXPECT_FALSE(GetChapterProgressFor("waltz1"));
	VO_Book_Progress_Current_Chapter progress;
	progress.chapterNumber = 3;
	progress.chapterVersion = {1, 2, 3};
	progress.lastOpened = Date::Of(2027, 2, 14);
	progress.EndRead(Date::Of(2027, 2, 15));
	// The second end adds only the time since the first: 24h and then 2h 5min make 26h5min.
	// Counting both from lastOpened would give 50h5min.
	progress.EndRead(Date::Of(2027, 2, 15) + 2h + 5min);
	SetChapterProgressFor("waltz1", progress);

	const auto read = GetChapterProgressFor("waltz1");
	ASSERT_TRUE(read);
	EXPECT_EQ(read->chapterVersion, (Version{1, 2, 3}));
	EXPECT_EQ(read->lastOpened, Date::Of(2027, 2, 14));
	EXPECT_EQ(read->TotalReadTimeStr(), "26h5min");
	// Storing nullopt removes the record, so the book reads as one that was never opened.
	SetChapterProgressFor("waltz1", std::nullopt);
	EXPECT_FALSE(GetChapterProgressFor("waltz1"));

	// A record in plain JSON is read too, and an id can't lead to another folder.
	WriteText(DataPath({"books_progress", "salt1_chp"}), R"({"chapterNumber": 2, "hasCompleted": true})");
	EXPECT_EQ(GetChapterProgressFor("salt1")->chapterNumber, 2);
	SetChapterProgressFor("../../salt1", progress);
	EXPECT_FALSE(FileExists(DataFolder() + "/../salt1_chp"));
}

TEST_F(Engine_Test, APlayersLooksAreStoryVariablesToo)
{
	VO_Player_Overall_Data player;
	player.outfit = "wz1_coat";
	// The outfit entry here has the same name as a field. The field wins: after reading, the
	// variable is wz1_coat, and customVariableNames lists robbed_him alone.
	player.customVariablesMapping = {{"robbed_him", "true"}, {"outfit", "an old one"}};
	SetPlayerOverallDataFor("waltz1", player);
	const auto read = GetPlayerOverallDataFor("waltz1");
	ASSERT_TRUE(read);
	EXPECT_THAT(read->customVariableNames, testing::ElementsAre("robbed_him"));
	EXPECT_EQ(read->customVariablesMapping.at("outfit"), "wz1_coat");
	// A look that was not set makes no variable at all, rather than an empty one.
	EXPECT_FALSE(read->customVariablesMapping.contains("haircut"));

	// The cloud save contains the marked fields, and restores them in a new record.
	VO_Player_Overall_Data restored;
	// Both views refer to their structs, so SetText on there has to fill restored, which is stored
	// below.
	const json::Any_Record here(player), there(restored);
	for (const json::Field& field : here.Fields())
		if (field.marks.inSnapshot)
			there.SetText(field, *here.Text(field));
	SetPlayerOverallDataFor("waltz1", restored);
	EXPECT_EQ(GetPlayerOverallDataFor("waltz1")->customVariablesMapping, read->customVariablesMapping);
}

TEST_F(Engine_Test, NothingIsBoughtTwice)
{
	Facade facade;
	Proxy_Premium_Content_Save_Data content(facade);
	// Add and Is calls concern the book initialized last, while the static ones name their book
	// and read what was stored for it.
	content.InitializeForBook("waltz1");
	content.AddBoughtAudioCall(4, "ada_call");
	content.AddBoughtChapters(2);
	// Bought calls and chapters don't count as premium choices.
	EXPECT_FALSE(Proxy_Premium_Content_Save_Data::HasPremiumChoicesBought("waltz1"));
	content.AddBoughtPremiumChoice("wz2_flowers");
	content.AddBoughtPremiumChoice("wz2_flowers");
	content.InitializeForBook("salt1");
	EXPECT_FALSE(content.IsChoiceAlreadyBought("wz2_flowers"));
	EXPECT_TRUE(Proxy_Premium_Content_Save_Data::IsChapterAlreadyBought("waltz1", 2));
	EXPECT_TRUE(Proxy_Premium_Content_Save_Data::HasPremiumChoicesBought("waltz1"));
	content.InitializeForBook("waltz1");
	EXPECT_EQ(content.premiumData().boughtPremiumChoices.size(), 1u);
	EXPECT_TRUE(content.IsAudioCallAlreadyBought(4, "ada_call"));
	// The number belongs to the purchase: the same name under 3 is not bought.
	EXPECT_FALSE(content.IsAudioCallAlreadyBought(3, "ada_call"));
}

TEST_F(Engine_Test, AnUnfinishedEarlierBookComesFirst)
{
	std::vector<Lobby_Book> series;
	for (int i = 0; i < 4; ++i)
	{
		series.push_back(std::make_shared<VO_Lobby_Book_Data>());
		// A book without available chapters is passed over, so each one needs a chapter to be a
		// candidate.
		series.back()->bookManifest.availableChapters = 1;
	}
	for (int i = 0; i < 3; ++i)
	{
		series[i]->nextBookData = series[i + 1];
		series[i + 1]->previousBookData = series[i];
	}
	series[0]->chapterProgress.hasCompleted = true;
	const auto first = [&] { return Proxy_Loaded_Lobby_Books::GetLastestUnCompleteBook(series[2]); };
	EXPECT_EQ(first(), series[1]);
	series[1]->chapterProgress.hasAlreadyStarted = true;
	EXPECT_EQ(first(), series[1]);
	// Once a later book is begun, the reader is not sent back to an earlier one.
	series[3]->chapterProgress.hasAlreadyStarted = true;
	EXPECT_EQ(first(), nullptr);
	series[3]->chapterProgress.hasAlreadyStarted = false;
	// Between two chapters none is begun.
	for (const int read : {2, 3})
	{
		// Chapter 2 counts as begun even though hasAlreadyStarted is false, both for the book
		// itself (2) and for the one after it (3).
		series[read]->chapterProgress.chapterNumber = 2;
		EXPECT_EQ(first(), nullptr) << read;
		series[read]->chapterProgress.chapterNumber = 1;
	}
	series[1]->bookManifest.availableChapters = 0;
	EXPECT_EQ(first(), nullptr) << "nobody can finish it";
	series[1]->bookManifest.availableChapters = 1;
	series[1]->chapterProgress.hasCompleted = true;
	EXPECT_EQ(first(), nullptr);

	// A mistake in the catalogue, here a loop of books, must not hang the game.
	series[3]->nextBookData = series[2];
	// Book 2 leads to 3 and 3 back to 2, so the walk forward has to notice the loop, report it
	// once and give up.
	EXPECT_EQ(first(), nullptr);
	EXPECT_EQ(TakeProblems().size(), 1u);
	// With the forward link mended, only the walk backward meets a loop.
	series[3]->nextBookData = {};
	series[2]->previousBookData = series[2];
	EXPECT_EQ(first(), nullptr) << "no book waits for itself";
	EXPECT_EQ(TakeProblems().size(), 1u);
}
