/*
 * Checks which groups of books are shown, in what order, with which filters and icons. A test
 * describes its books with Add and changes them through the returned reference or the vector.
 * Groups then builds new list proxies from them, registers these and returns the result as lines
 * of text, so a change between two calls shows in the second. Problems met on the way are compared
 * through TakeProblems.
 */
#include "books/book_lists.h"

#include "announced.h"
#include "books/recommended_books.h"
#include "core/config/remote_config.h"
#include "core/time/time_server.h"
#include "engine_test.h"
#include "lobby/pages/catalogue_page.h"
#include "platform/app/clock.h"
#include "platform/data/storage.h"
#include "player/playthrough_profile.h"

using testing::ElementsAre;
using testing::IsEmpty;
using namespace std::chrono_literals;

namespace
{
using List = Proxy_Lobby_Book_List;

struct Book_Lists : Engine_Test
{
	Facade& facade = Facade::GetInstance();
	std::vector<Lobby_Book> books;
	Manifest_Book_List catalogue;

	Book_Lists()
	{
		facade.RegisterProxy(std::make_shared<Proxy_Firebase_Remote_Config>(facade));
		facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Recommended_Books>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Time_Server>(facade));
		// The book lists depend on the time, for example for offers that end, so the clock must
		// run before they are built.
		Get<Proxy_Time_Server>(facade).Start(DeviceUtcNow());
	}
	// The facade is a single instance that outlives the fixture. Without this the next test would
	// find the proxies of this one.
	~Book_Lists() override { facade.Clear(); }

	// `groups` gives the book's place in each group.
	VO_Lobby_Book_Data& Add(const std::string& series, int number, const std::map<std::string, int>& groups = {})
	{
		const auto book = std::make_shared<VO_Lobby_Book_Data>();
		book->bookManifest.bookId = series;
		book->bookManifest.bookInSeries = number;
		book->bookManifest.availableChapters = 3;
		// The two lists belong together by position: entry i of orderInGroups is the book's place
		// in entry i of belongsToGroups.
		for (const auto& [group, order] : groups)
		{
			book->bookManifest.belongsToGroups.push_back(group);
			book->bookManifest.orderInGroups.push_back(order);
		}
		books.push_back(book);
		// The reference stays good when the vector grows, as the vector holds only pointers to the
		// books.
		return *book;
	}
	// The groups in the form "group: book book".
	std::vector<std::string> Groups()
	{
		const auto list = std::make_shared<Proxy_Books_List>(facade);
		// The manifests are copied afresh on each call, or later changes to the books would be
		// missed. The groups set by the test stay.
		catalogue.books.clear();
		for (const auto& book : books)
			catalogue.books.push_back(book->bookManifest);
		list->SetBooksList(catalogue);
		facade.RegisterProxy(list);
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(books, facade));
		List lists(facade);
		lists.UpdateLobbyBookList();
		std::vector<std::string> shown;
		for (const auto& [group, ofGroup] : lists.lobbyBookList())
			shown.push_back(group + ":" + Ids(ofGroup));
		return shown;
	}
	static std::string Ids(const std::vector<Lobby_Book>& list)
	{
		std::string ids;
		for (const auto& book : list)
			ids += " " + book->GetFullId();
		return ids;
	}
};
}

TEST_F(Book_Lists, GroupsStandInTheirOrder)
{
	// Deliberately not in the order expected below, and "#nobody" has no books, so it must not
	// appear.
	catalogue.bookListGroups = {List::LobbyWeeklyUpdateGroup, List::LobbyBestBooksGroup, "#stars",
		List::LobbyExclusiveCollectionGroup, "#nobody"};
	// In the weekly group c has place 0, a 1 and b 3. Since b is new it still comes first, which
	// gives b1 c1 a1. Among the best books only the places count: b1 a1.
	Add("a", 1, {{List::LobbyBestBooksGroup, 2}, {List::LobbyWeeklyUpdateGroup, 1}, {"#stars", 1}});
	Add("b", 1, {{List::LobbyBestBooksGroup, 1}, {List::LobbyWeeklyUpdateGroup, 3}}).bookManifest.isNew = true;
	Add("c", 1, {{List::LobbyWeeklyUpdateGroup, 0}}).bookManifest.availableChapters = 2;
	for (int number : {1, 2, 3})
		Add("x", number, {{List::LobbyExclusiveCollectionGroup, number}}).bookManifest.isExclusiveCollectionBook = true;
	Get<Mediator_Firebase_Controller>(facade).SetOverride("ui_exclusive_collection_group", "");
	EXPECT_THAT(Groups(), ElementsAre("#lobby_best_books: b1 a1", "#lobby_exclusive_collection: x1 x2 x3",
							  "#lobby_weekly_update: b1 c1 a1", "#stars: a1"));

	// The last three books are x1, x2 and x3. Named books move to the front, an unknown name is
	// passed over, and the rest keep their order.
	auto order = std::vector<Lobby_Book>(books.end() - 3, books.end());
	Sorter_Lobby_Books::SortBookListByOrder(order, {"x3", "gone1"});
	EXPECT_EQ(Ids(order), " x3 x1 x2");

	// A mistake in the catalogue: the book has no place in its group.
	books[1]->bookManifest.orderInGroups.clear();
	// Without a place b falls behind a, although it stays in the group.
	EXPECT_EQ(Groups().front(), "#lobby_best_books: a1 b1");
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] Book b1 has no sorting index in group #lobby_best_books"));
}

TEST_F(Book_Lists, WhatThePlayerReadsAndWhatIsFree)
{
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	for (const char* series : {"a", "b", "c", "d"})
		Add(series, 1);
	// a, b and c were opened one hour apart, c last, and d never. The most recent comes first, but
	// c is the last book and is left out: b1 a1.
	for (int i = 0; i < 3; ++i)
		books[std::size_t(i)]->chapterProgress.lastOpened = now + std::chrono::hours(i);
	Get<Proxy_Player_Playthrough_Progress>(facade).SetLastBook("c1");
	EXPECT_THAT(Groups(), ElementsAre("#currently_playing: b1 a1"));

	auto& limited = Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption;
	Add("x", 1).bookManifest.isExclusiveCollectionBook = true;
	// Of the four named books only d1 is shown. gone1 doesn't exist, a1 is already in the daily
	// broadcast announced below, and x1 belongs to the exclusive collection.
	limited = {true, {"d1", "gone1", "a1", "x1"}, now - 1h, now + 1h};
	Announce(facade, Names_Broadcast::DailyFreeKey, R"({"books": ["a1"]})");
	EXPECT_THAT(Groups(), ElementsAre("#currently_playing: b1 a1", "#HM_FBSC_TTL: d1"));
	// The offer ended a minute ago, so its group disappears and only the books being read remain.
	limited.finishDate = now - 1min;
	EXPECT_EQ(Groups().size(), 1);
}

TEST_F(Book_Lists, SeriesAndSectionsOfTheCatalogue)
{
	// The books stand in the vector as s2, s3, s1, s4 and t1. The numbers 0 and 4 used below are
	// therefore s2 and t1.
	Add("s", 2).bookManifest.belongsToCatalogues = {"#directory_Fantasy", "#directory_new"};
	Add("s", 3).bookManifest.isExclusiveCollectionBook = true;
	Add("s", 1);
	Add("s", 4).bookManifest.isExclusiveCollectionBook = true;
	books.back()->bookManifest.isExclusiveNovel = true;
	Add("t", 1).bookManifest.belongsToCatalogues = {"#directory_Fantasy"};
	books[0]->bookManifest.availableChapters = 0;
	books[4]->bookManifest.isCompleted = true;
	// Called only to register the proxies that the new list reads. Its result is not needed.
	Groups();
	List lists(facade);
	// Exclusive books come first, and each part is sorted by its number in the series.
	EXPECT_EQ(Ids(lists.GetSortedSeries_More_Books_In(*books[0])), " s3 s4 s1 s2");
	EXPECT_EQ(Ids(lists.GetSeries_More_Books_InExclusive(*books[0])), " s3 s4");

	lists.UpdateCatalogueBookList();
	EXPECT_EQ(lists.catalogueBookList().size(), 5);
	const auto& fantasy = lists.catalogueBookList().at(std::string("#directory_Fantasy"));
	EXPECT_EQ(Ids(fantasy), " t1 s2");
	EXPECT_EQ(Ids(GetFilterData(fantasy, List::LobbyFilterNew)), " s2");
	// A book is either completed or still in serialization, so these two filters split the section
	// between them.
	EXPECT_EQ(Ids(GetFilterData(fantasy, List::LobbyFilterCompleted)), " t1");
	EXPECT_EQ(Ids(GetFilterData(fantasy, List::LobbyFilterInSerialization)), " s2");
	EXPECT_EQ(Ids(GetFilterData(fantasy, List::LobbyFilterNotRead)), " t1 s2");
	EXPECT_EQ(Ids(GetFilterData(fantasy, "")), " t1 s2");
	// Between two chapters he has started none.
	books[0]->chapterProgress.chapterNumber = 2;
	books[4]->chapterProgress.hasCompleted = true;
	// s2 is at its second chapter and t1 is read to the end, so neither counts as unread.
	EXPECT_EQ(Ids(GetFilterData(fantasy, List::LobbyFilterNotRead)), "");
}

TEST_F(Book_Lists, GroupsHaveTheirIcons)
{
	const std::string picture = ReadText(PROJECT_FOLDER "/tests/data/cover.jpg");
	const auto file = folder / "icons";
	WriteBundle(file, {{"Star.png", picture}, {"Moon.png", picture}, {"Ui_icon_Tailored.png", picture}});
	std::string bytes = ReadText(file);
	// Flips one bit a little behind the name, inside the data of the Moon picture. The other
	// pictures stay whole.
	bytes[bytes.find("Moon.png") + 100] ^= 0x10;
	// The stream is a temporary, so the file is closed at the end of this line, before the bundle
	// is opened.
	std::ofstream(file, std::ios::binary) << bytes;

	Proxy_Lobby_Group_Icons icons(facade);
	icons.SetIconsBundleLoaded(Bundle("icons", file));
	// Five groups but only four icons: "#late" has no entry at all. The names are in small
	// letters, while the bundle has "Star.png".
	icons.UpdateGroupIcons({.books = {},
		.bookListGroups = {"#stars", "#moons", "#suns", "#plain", "#late"},
		.bookListIcons = {"star", "moon", "sun", ""}});
	EXPECT_TRUE(icons.GetLobbyGroupIcon("#stars"));
	// This group is not in the list above and gets an icon all the same.
	EXPECT_TRUE(icons.GetLobbyGroupIcon(List::ContinuePlayingGroup));
	// Four ways to have no icon: a damaged picture, one that the bundle lacks, an empty name and
	// no entry. Only the damaged one is reported as a problem.
	for (const char* group : {"#moons", "#suns", "#plain", "#late"})
		EXPECT_FALSE(icons.GetLobbyGroupIcon(group)) << group;
	EXPECT_THAT(TakeProblems(), ElementsAre(testing::HasSubstr("#moons does without its icon")));
}
