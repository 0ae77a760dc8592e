/*
 * Checks how a catalogue of books is read from JSON and merged with another one: equal books,
 * icons, tags in the player's language and entries with mistakes. Slips that don't stop the work
 * are collected as problems, and the tests compare them word for word through TakeProblems.
 */
#include "books/book_catalogue.h"

#include "assets/localization.h"
#include "engine_test.h"
#include "platform/data/json.h"

using testing::ElementsAre;

TEST_F(Engine_Test, TheFirstOfTwoEqualBooksStays)
{
	auto list = *json::ReadRecord<Manifest_Book_List>(R"({
		"books": [{"bookId": "ps", "bookInSeries": 9}, {"bookId": "ps", "bookInSeries": 9}],
		"bookListGroups": ["#new"], "bookListIcons": ["star"]})");
	// Only incoming books are checked. Both ps9 already in the list stay, the incoming one is
	// dropped, and moon is added once: 2 + 1 = 3.
	MergeBookManifests(list, *json::ReadRecord<Manifest_Book_List>(R"({
		"books": [{"bookId": "ps", "bookInSeries": 9, "isNew": true}, {"bookId": "moon"}, {"bookId": "moon"}],
		"bookListGroups": ["#new", "#old"], "bookListIcons": ["moon", ""]})"));
	ASSERT_EQ(list.books.size(), 3);
	EXPECT_FALSE(list.books[0].isNew);
	// A book without a bookInSeries has the number 0.
	EXPECT_EQ(list.books[2].GetFullId(), "moon0");
	EXPECT_THAT(list.bookListGroups, ElementsAre("#new", "#old"));
	// Icons belong to groups by position. "#new" keeps its star, and "#old" brings its empty icon
	// along.
	EXPECT_THAT(list.bookListIcons, ElementsAre("star", ""));
	EXPECT_THAT(TakeProblems(),
		ElementsAre("[Orvane] Duplicated book manifest ps9", "[Orvane] Duplicated book manifest moon0"));

	// An incoming list with fewer icons than groups is refused, while a target list is filled up
	// with empty ones first.
	Manifest_Book_List lacksAnIcon = {.books = {}, .bookListGroups = {"#new"}, .bookListIcons = {}};
	EXPECT_THROW(MergeBookManifests(list, lacksAnIcon), std::runtime_error);
	MergeBookManifests(lacksAnIcon, {.books = {}, .bookListGroups = {"#old"}, .bookListIcons = {"moon"}});
	EXPECT_THAT(lacksAnIcon.bookListIcons, ElementsAre("", "moon"));
}

TEST_F(Engine_Test, BooksHaveTheirTagsInThePlayersLanguage)
{
	constexpr char book[] = R"({"keyTag": "heist", "previewTags": ["magic", "rivals"]})";
	// Before the localization is registered, a tag stays as it is written.
	EXPECT_EQ(json::ReadRecord<Manifest_Localized_Book>(book)->keyTag, "heist");

	Facade& facade = Facade::GetInstance();
	Proxies proxies(facade);
	RegisterLocalization(proxies, device::Language::French);
	Get<Proxy_Resources_Localization>(facade).RefreshLocalization("fr");
	const auto read = *json::ReadRecord<Manifest_Localized_Book>(book);
	EXPECT_EQ(read.keyTag, "Cambriolage");
	EXPECT_EQ(read.previewTags.size(), 2);
	// The facade is shared by all tests, so what was registered here must go.
	facade.Clear();
}

TEST_F(Engine_Test, ASlipInOneBookCostsNoOther)
{
	// The "2" is text, not a number, which costs only this book. The message counts from 1.
	const auto list = *json::ReadRecord<Manifest_Book_List>(R"({
		"books": [{"bookId": "ps"}, {"bookId": "moon", "availableChapters": "2"}, {"bookId": "sun"}]})");
	ASSERT_EQ(list.books.size(), 2);
	EXPECT_EQ(list.books[1].bookId, "sun");
	EXPECT_THAT(TakeProblems(),
		ElementsAre("Number 2 of \"books\" is left out: availableChapters: a whole number is expected"));
}
