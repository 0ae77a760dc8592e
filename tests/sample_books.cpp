/*
 * Checks that the books the back end offers are complete and agree with each other. Read loads the
 * catalogue, the lobby texts and the list of bundles for one language into the fixture, and the
 * tests compare these with one another, with the chapter manifests and with the pictures inside
 * the bundles. A test has to call Read first, because the fields are empty until then.
 */
#include "books/book_lists.h"
#include "books/loaded_books.h"
#include "content_test.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "story/scene/characters.h"

using testing::Contains;

namespace
{
// The catalogue, the chapters and all bundles that the game can download.
struct Sample_Books : Content_Test
{
	std::vector<Manifest_Localized_Book> books;
	std::vector<std::string> groupIcons;
	std::map<std::string, std::string> texts;
	// Bundle names without what follows their last colon. Read adds to this set without clearing
	// it, and a name that comes again changes nothing.
	std::set<std::string> served;

	void Read(const std::string& language)
	{
		Get<Proxy_Localization>(facade).SetLocalizationData({language, {"en", "ar"}, nullptr});
		const std::string bundle = "lobby_book_lists/" + language;
		const auto catalogue = Await(LoadLobbyBundleAndInitializeBookList(facade, bundle, language));
		books = catalogue.books;
		groupIcons = catalogue.bookListIcons;
		texts = Await(assets->LoadBooksToLobbyRoutine(bundle));

		std::istringstream list(backEnd.Send("GET", "/content/bundles/android/2/bundlesHashMap").body);
		// Each line is cut at its last colon, so "waltz/music/theme:12ab" leaves
		// "waltz/music/theme". A line without a colon is kept whole.
		for (std::string line; std::getline(list, line);)
			served.insert(line.substr(0, line.rfind(':')));
	}
	// Builds the key of an asset in `texts`: bookId "waltz", first in its series, kind "manifest"
	// and chapter 3 give "waltz_book1_manifest_3".
	std::string Named(const Manifest_Localized_Book& book, const char* kind, int chapter) const
	{
		return Format("{0}_book{1}_{2}_{3}", book.bookId, book.bookInSeries, kind, chapter);
	}
};

std::vector<std::string> BundlesOf(const Manifest_Chapter& chapter, const std::string& language)
{
	// Only `series` is a reference, into the manifest; `book` is a string of its own. For the
	// first book of "waltz" they are "waltz" and "waltz/book1".
	const std::string &series = chapter.bookId, book = Format("{0}/book{1}", series, chapter.bookInSeries);
	std::vector<std::string> names;
	const auto add = [&](const std::string& folder, const std::vector<std::string>& assets, const char* ending) {
		for (const std::string& asset : assets)
			names.push_back(folder + asset + ending);
	};
	// Chapter 3 in English gives "waltz/book1/localized/en/chapters/3" and the same path with
	// "names/3". The temporary number string lives until the call has ended, so its c_str() stays
	// valid inside `add`.
	add(book + "/localized/" + language + "/", {"chapters/", "names/"}, std::to_string(chapter.chapterNumber).c_str());
	// These five kinds lie in the folder of the series, so its books share them. Outfits,
	// haircuts, decorates and bags lie in the folder of the single book.
	add(series + "/characters/", chapter.characterStoryIdNames, ".hd");
	add(series + "/backgrounds/", chapter.backgrounds, "");
	add(series + "/music/", chapter.musicTracks, "");
	add(series + "/items/", chapter.showItems, ".hd");
	add(series + "/phenotypes/", chapter.phenotypes, ".hd");
	add(book + "/outfits/", chapter.outfits, ".hd");
	add(book + "/haircuts/", chapter.haircuts, ".hd");
	add(book + "/decorates/", chapter.decorates, ".hd");
	add(book + "/bags/", chapter.bags, ".hd");
	// The four manifests are asked for even when the chapter lists nothing of their kind.
	add(book + "/", {"outfits", "haircuts", "decorates", "bags"}, "/manifest");
	return names;
}
}

TEST_F(Sample_Books, HaveAllThatTheLobbyAndTheirChaptersAskFor)
{
	const std::string takesLikes = ReadText(PROJECT_FOLDER "/backend/data/books.json");
	for (const std::string language : {"en", "ar"})
	{
		Read(language);
		const auto presented = Await(assets->LoadAndReturn<Manifest_All_Presented_Books>("all_presented_books")).books;
		// Pairs of group and order already taken. A second book with the same pair makes emplace
		// return false. The set is new for each language, since the same books come again.
		std::set<std::pair<std::string, int>> places;
		for (const Manifest_Localized_Book& book : books)
		{
			SCOPED_TRACE(book.GetFullId() + " in " + language);
			EXPECT_THAT(presented, Contains(book.GetFullId()));
			// The quotes belong to the search: without them an id would also be found inside a
			// longer one that begins with it.
			EXPECT_NE(takesLikes.find('"' + book.GetFullId() + '"'), takesLikes.npos)
				<< "backend/data/books.json lacks it";
			// Stops the test here, because the loop below reads both lists with one index.
			ASSERT_EQ(book.belongsToGroups.size(), book.orderInGroups.size());
			for (std::size_t i = 0; i < book.belongsToGroups.size(); ++i)
				EXPECT_TRUE(places.emplace(book.belongsToGroups[i], book.orderInGroups[i]).second)
					<< "another book has its place in " << book.belongsToGroups[i];
			if (!book.nextBookInSeries.empty())
				EXPECT_THAT(presented, Contains(book.nextBookInSeries));

			// A book that is still coming out also announces its next chapter. With 3 chapters
			// available, texts are needed for 4 if it is unfinished and for 3 if it is fully
			// released.
			const int announced = book.availableChapters + (book.isFullyReleased ? 0 : 1);
			for (int chapter = 1; chapter <= announced; ++chapter)
				EXPECT_TRUE(texts.contains(Named(book, "chapter_info", chapter))) << "no texts of chapter " << chapter;
			EXPECT_FALSE(texts.contains(Named(book, "manifest", book.availableChapters + 1)))
				<< "the catalogue names fewer chapters than there are";
			for (int chapter = 1; chapter <= book.availableChapters; ++chapter)
			{
				// The record is dereferenced below, so a chapter without a readable manifest has
				// to end the test at the ASSERT.
				const auto manifest = json::ReadRecord<Manifest_Chapter>(texts[Named(book, "manifest", chapter)]);
				ASSERT_TRUE(manifest) << "no chapter " << chapter;
				for (const std::string& bundle : BundlesOf(*manifest, language))
					EXPECT_THAT(served, Contains(bundle));
			}
		}
	}
}

TEST_F(Sample_Books, HaveTheirPicturesInEachLanguage)
{
	// A bundle that fails to load is reported once for each picture expected in it, since `bundle`
	// is tested before Contains.
	const auto expect = [this](const std::string& name, const std::vector<std::string>& pictures) {
		const Bundle bundle = Await(bundles->LoadAndReturnBundle(name));
		for (const std::string& picture : pictures)
			EXPECT_TRUE(bundle && bundle.Contains(picture)) << name << " lacks " << picture;
	};
	for (const std::string language : {"en", "fr", "ar", "th", "zh-chs"})
	{
		Read(language);
		for (const Manifest_Localized_Book& book : books)
		{
			expect(BookCovers::GetLobbyCoversBundleName(book, language), {"lobby.png"});
			if (book.bookInSeries == 1)
				expect(BookCovers::GetLobbyBookWordArtBundleName(book, language), {"wordart.png"});
		}
	}
	// These names depend on the book and not on the language, so one pass is enough. It uses the
	// books of the last language read.
	for (const Manifest_Localized_Book& book : books)
	{
		expect(BookCovers::GetLoadingAndPreviewCoversBundleName(book), {"loading.png", "preview.png"});
		if (book.bookInSeries == 1)
			expect(BookCovers::GetLobbyBooksSpineBundleName(book), {"spinebg.jpg"});
	}

	std::vector<std::string> icons = {std::string(Proxy_Lobby_Group_Icons::ContinuePlayingGroupIconName) + ".png"};
	// A group may have no icon; its empty name is skipped, or ".png" would be looked for.
	for (const std::string& icon : groupIcons)
		if (!icon.empty())
			icons.push_back(icon + ".png");
	expect("v2/lobby_group_icons.sd", icons);
}

// A mood that a figure lacks would only be logged.
TEST_F(Sample_Books, HavePeopleWhoMoveInEachMood)
{
	Read("en");
	// Counts the figures, so that the test fails instead of passing with nothing checked when no
	// bundle name matches.
	int moving = 0;
	for (const std::string& bundle : served)
		if (bundle.find("/characters/anim/") != bundle.npos)
		{
			const auto person = Await(Await(bundles->LoadAndReturnBundle(bundle)).LoadAsync<NpcAsset>());
			for (const char* mood : {"neutral", "happy", "sad", "angry", "surprised", "shy"})
				EXPECT_TRUE(person.animatedPortrait.HasAnimation(mood)) << bundle << " is never " << mood;
			++moving;
		}
	EXPECT_GT(moving, 0);
}
