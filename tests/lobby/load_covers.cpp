/*
 * Checks which bundles the lobby downloads for its covers and chapter texts, and when pictures are
 * used again. BuildLobby makes new records from the catalogue of one language; Load sends the
 * command and waits until those records have their pictures, so BuildLobby comes first.
 * TakeDownloads then tells what was fetched in between.
 */
#include "lobby/loading/load_covers.h"

#include "announced.h"
#include "content_test.h"
#include "core/notification_wait.h"
#include "core/time/time_markers.h"
#include "player/playthrough_profile.h"

using testing::Contains;
using testing::IsEmpty;
using testing::UnorderedElementsAre;

namespace
{
struct Load_Covers : Content_Test
{
	std::vector<Lobby_Book> books;

	// Loads the books as when the lobby is built again.
	void BuildLobby(const std::string& language)
	{
		Get<Proxy_Localization>(facade).SetLocalizationData({language, {"en", "fr"}, nullptr});
		const auto catalogue =
			Await(LoadLobbyBundleAndInitializeBookList(facade, "lobby_book_lists/" + language, language));
		books.clear();
		for (const char* id : {"waltz1", "lp2"})
		{
			// Both ids must be in the catalogue, since the result of find is used as it is.
			const auto& book = *std::ranges::find(catalogue.books, id, &Manifest_Localized_Book::GetFullId);
			books.push_back(std::make_shared<VO_Lobby_Book_Data>());
			books.back()->bookManifest = book;
		}
		Announce(facade, Names_Broadcast::CarouselBanner, R"({"books": ["lp2"]})");
		facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(books, facade));
		// Forgets the downloads of the catalogue, so that the next check sees only those of the
		// covers.
		TakeDownloads();
	}
	void Load()
	{
		facade.SendNotification(Command_Load_Book_Covers::LoadBookCovers);
		Await(Until([this] {
			return std::ranges::all_of(books, [](const Lobby_Book& book) {
				// A book counts as ready only with all three pictures, which come from two
				// bundles.
				const auto& covers = book->covers;
				return covers && covers->lobby && covers->loading && covers->preview;
			});
		}));
	}
};
}

TEST_F(Load_Covers, KeepsThemUntilTheLanguageChanges)
{
	facade.RegisterProxy(std::make_shared<Proxy_Time_Markers>(facade));
	facade.RegisterCommand(std::make_shared<Command_Load_Book_Covers>(facade));
	std::vector<VO_Time_Marker> measured;
	const Observer_Notification observer(facade, {Proxy_Time_Markers::TimeMarkerFinishEvent},
		[&](const Notification& notification) { measured.push_back(notification.Body<VO_Time_Marker>()); });
	BuildLobby("en");
	Load();
	// The marker may come later than the last picture, so it is awaited by itself.
	Await(Until([&] { return !measured.empty(); }));
	EXPECT_EQ(measured[0].name, "covers_loading");
	EXPECT_GT(measured[0].customParameters["downloaded_bytes"].To<int>(), 1'000'000);
	// Each book takes two bundles: one of its language and one that the languages share.
	EXPECT_THAT(TakeDownloads(), UnorderedElementsAre("waltz/book1/localized/en/v2/cover.sd", "waltz/book1/v2/cover.sd",
									 "lp/book2/localized/en/v2/cover.sd", "lp/book2/v2/cover.sd"));
	const Picture english = books[0]->covers->lobby;
	EXPECT_EQ(english.Size(), Vec2(600, 800));

	BuildLobby("en");
	Load();
	// The records are new but the picture is the same, so it was kept outside of them.
	EXPECT_EQ(books[0]->covers->lobby, english);
	EXPECT_THAT(TakeDownloads(), IsEmpty());

	BuildLobby("fr");
	Load();
	EXPECT_NE(books[0]->covers->lobby, english);
	// Only the bundles of the new language are fetched, since the shared ones are already there.
	EXPECT_THAT(TakeDownloads(),
		UnorderedElementsAre("waltz/book1/localized/fr/v2/cover.sd", "lp/book2/localized/fr/v2/cover.sd"));
}

TEST_F(Load_Covers, ExclusiveBooksHaveBundlesOfTheirOwn)
{
	Manifest_Localized_Book book;
	book.bookId = "ps";
	book.bookInSeries = 2;
	EXPECT_EQ(BookCovers::GetLobbyCoversBundleName(book, "fr"), "ps/book2/localized/fr/v2/cover.sd");
	EXPECT_EQ(BookCovers::GetLoadingAndPreviewCoversBundleName(book), "ps/book2/v2/cover.sd");
	// The language no longer plays a part in the path, and the lobby cover has a bundle apart from
	// the loading and preview covers.
	book.isExclusiveCollectionBook = true;
	EXPECT_EQ(BookCovers::GetLobbyCoversBundleName(book, "fr"), "ps/book2/v2/covers/static/lobby.sd");
	EXPECT_EQ(BookCovers::GetLoadingAndPreviewCoversBundleName(book), "ps/book2/v2/covers/static/preview_loading.sd");
}

TEST_F(Load_Covers, BringsTheTextsOfTheChaptersWithTheCatalogue)
{
	const auto catalogue = Await(LoadLobbyBundleAndInitializeBookList(facade, "lobby_book_lists/fr", "fr"));
	ASSERT_FALSE(catalogue.books.empty());
	EXPECT_EQ(catalogue.books[0].lobbyBookName, "Valse pour deux voleurs");
	const auto texts = Await(assets->LoadBooksToLobbyRoutine("lobby_book_lists/fr"));
	const auto chapter = json::ReadRecord<Info_Localized_Chapter>(texts.at("waltz_book1_chapter_info_2"));
	EXPECT_EQ(chapter->chapterTitle, "Deux masques, une serrure");
	// A language without a catalogue must end in an exception and not in an empty list.
	EXPECT_THROW(Await(LoadLobbyBundleAndInitializeBookList(facade, "lobby_book_lists/xx", "xx")), Bundle_Error);
	EXPECT_THAT(
		Await(assets->LoadAndReturn<Manifest_All_Presented_Books>("all_presented_books")).books, Contains("waltz1"));
}
