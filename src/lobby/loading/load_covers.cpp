/*
 * Fetches cover bundles and hands their pictures to the books that wait for them. A run cancels
 * the downloads of the one before, waits for the lock and then sorts the books: cached covers are
 * applied at once, and the missing bundles are downloaded and applied as they arrive.
 * booksForBundles links the two halves, so it may be refilled only while the lock is held.
 */
#include "lobby/loading/load_covers.h"

#include "assets/localization.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_markers.h"
#include "lobby/pages/banner_carousel.h"
#include "platform/app/clock.h"

static const Made_At_Start<Command_Load_Book_Covers> bookCovers;

namespace
{
constexpr char log_channel[] = "Bundles";

using Field = Picture BookCovers::*;
// Used twice: LoadCovers looks for these files in a bundle, and Apply copies these fields. A
// picture left out here would not reach a book.
constexpr std::pair<Field, const char*> files[] = {
	{&BookCovers::loading, "loading.png"},
	{&BookCovers::preview, "preview.png"},
	{&BookCovers::lobby, "lobby.png"},
	{&BookCovers::exclusiveCover, ""},
	{&BookCovers::spineBg, "spinebg.jpg"},
	{&BookCovers::wordArt, "wordart.png"},
};

// The pictures that the bundle has.
Task<BookCovers> LoadCovers(Bundle bundle, bool isExclusive)
{
	std::vector<std::pair<Field, Task<Packed_Picture>>> pictures;
	for (const auto& [field, file] : files)
		if (bundle.Contains(file))
			pictures.emplace_back(field, bundle.LoadAsync<Packed_Picture>(file));
	BookCovers covers;
	for (const auto& [field, picture] : pictures)
		covers.*field = co_await picture;
	if (covers.spineBg)
		covers.bannerSkeletonData = co_await bundle.LoadAsync<Figure_Data>();
	if (isExclusive)
	{
		// Copied before lobby is overwritten. The two pictures may come from different bundles:
		// one with just lobby.png fills exclusiveCover and leaves lobby empty, one with just
		// loading.png fills lobby, and Apply joins the halves in whatever order they arrive.
		covers.exclusiveCover = covers.lobby;
		covers.lobby = covers.loading;
	}
	co_return covers;
}
}

Task<> Command_Load_Book_Covers::Load()
{
	// Done before waiting for the lock, because the run that holds it may still be downloading
	// these bundles.
	std::vector<std::string> underWay;
	for (const auto& [name, books] : booksForBundles)
		underWay.push_back(name);
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).CancelBundlesLoading(underWay);
	Get<Proxy_Time_Markers>(facade).CancelMarker(std::exchange(marker, {}));

	const Lock::Hold run = co_await runs.Enter();
	marker = Get<Proxy_Time_Markers>(facade).StartMarkerAndReturnKey("covers_loading");
	try
	{
		const auto download = co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).EnsureLatestVersions(
			GenerateNewBundlesBatch(), [this](Bundle bundle) { return ApplyCoversBundleToBooks(std::move(bundle)); });
		Get<Proxy_Time_Markers>(facade).FinishDownloadingMarker(
			std::exchange(marker, {}), std::uint64_t(download.bytes), download.seconds);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(error.what(), log_channel);
		Extensions_Firebase::LogException(error);
	}
}

std::vector<std::string> Command_Load_Book_Covers::GenerateNewBundlesBatch()
{
	const std::string& language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	const auto& books = Get<Proxy_Loaded_Lobby_Books>(facade).books;
	if (language != currentLanguage)
		ClearCovers(books);
	currentLanguage = language;

	booksForBundles.clear();
	const std::vector<std::string> bannerBooks = BannerBookIds(facade);
	for (const Lobby_Book& book : books)
	{
		const Manifest_Localized_Book& manifest = book->bookManifest;
		// A book outside the banner needs 2 bundles, one in it 3, and the first of a series in it
		// 4.
		std::vector<std::string> names = {BookCovers::GetLobbyCoversBundleName(manifest, language),
			BookCovers::GetLoadingAndPreviewCoversBundleName(manifest)};
		if (Contains(bannerBooks, book->GetFullId()))
		{
			names.push_back(BookCovers::GetLobbyBooksSpineBundleName(manifest));
			// The word art shows the title of the first book in the series.
			if (manifest.bookInSeries == 1)
				names.push_back(BookCovers::GetLobbyBookWordArtBundleName(manifest, language));
		}
		for (const std::string& name : names)
			if (const auto cached = cache.find(name); cached != cache.end())
				Apply(cached->second, book);
			else
				booksForBundles[name].push_back(book);
	}
	std::vector<std::string> batch;
	for (const auto& [name, waiting] : booksForBundles)
		batch.push_back(name);
	return batch;
}

void Command_Load_Book_Covers::Apply(const BookCovers& loaded, const Lobby_Book& book) const
{
	if (!book->covers)
		book->covers = std::make_shared<BookCovers>();
	// Empty pictures are skipped, so a second bundle adds to what the first one gave instead of
	// wiping it.
	for (const auto& [field, file] : files)
		if (loaded.*field)
			(*book->covers).*field = loaded.*field;
	if (loaded.bannerSkeletonData)
		book->covers->bannerSkeletonData = loaded.bannerSkeletonData;
	SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
}

void Command_Load_Book_Covers::ClearCovers(const std::vector<Lobby_Book>& books)
{
	cache.clear();
	// The covers are emptied in place rather than replaced, so whoever shares the object loses the
	// old pictures too.
	for (const Lobby_Book& book : books)
	{
		if (!book->covers)
			continue;
		*book->covers = {};
		SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
	}
}

Task<> Command_Load_Book_Covers::ApplyCoversBundleToBooks(Bundle bundle)
{
	const std::vector<Lobby_Book> books = booksForBundles.at(bundle.Name());
	try
	{
		const BookCovers loaded = co_await LoadCovers(bundle, books[0]->bookManifest.isExclusiveCollectionBook);
		// Spreads the changes over frames. In frame 100 with lastChange at 90, a bundle gets
		// max(91, 100) = 100 and doesn't wait; a second one in that frame gets 101 and waits 1
		// frame, a third gets 102 and waits 2.
		lastChange = std::max(lastChange + 1, FrameNumber());
		if (const auto frames = lastChange - FrameNumber(); frames > 0)
			co_await Frames(int(frames));
		cache[bundle.Name()] = loaded;
		for (const Lobby_Book& book : books)
			Apply(loaded, book);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(error.what());
	}
	// Stands after the catch, so that a bundle whose pictures failed to load is released too.
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).Unload(bundle.Name());
}
