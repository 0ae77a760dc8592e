/*
 * Arranges the loaded books into the rows of the lobby and the sections of the catalogue, and
 * holds the picture of each row. The rows lie in an ordered map, where the first Add of a group
 * fixes its place and a later one only replaces its books. Both Update methods filter
 * Proxy_Loaded_Lobby_Books, so the books and their progress must be loaded before either runs. The
 * sorters change the order of a list in place and leave its members alone.
 */
#include "books/book_lists.h"

#include "books/recommended_books.h"
#include "core/config/remote_config.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "player/playthrough_profile.h"

#include <limits>

static const Made_At_Start<Proxy_Lobby_Group_Icons> groupIcons;

using List = Proxy_Lobby_Book_List;

const std::vector<std::string> List::catalogues = {"#directory_BillionaireCEO", "#directory_CelebrityCrushes",
	"#directory_RomanticSuspense", "#directory_Fantasy", "#directory_Spicy"};

namespace
{
// The largest int serves as the place of a book without a number, so it sorts behind the numbered
// ones.
constexpr int last = std::numeric_limits<int>::max();

int OrderInGroup(const Manifest_Localized_Book& book, std::string_view group)
{
	// The two lists run in parallel. With the groups {"a", "b"} and the numbers {4}, group "a"
	// gives 4, but "b" stands at place 1, beyond the single number, and gives last.
	const auto found = std::ranges::find(book.belongsToGroups, group);
	const auto place = std::size_t(found - book.belongsToGroups.begin());
	return found != book.belongsToGroups.end() && place < book.orderInGroups.size() ? book.orderInGroups[place] : last;
}
}

void Sorter_Lobby_Books::SortBookListByOrderInGroup(std::vector<Lobby_Book>& books, std::string_view group)
{
	const auto order = [group](const Lobby_Book& book) { return OrderInGroup(book->bookManifest, group); };
	std::ranges::sort(books, {}, order);
	// After sorting, equal numbers are neighbours, so comparing each book with the one before it
	// finds them. Three books with the same number give two warnings.
	for (std::size_t i = 0; i < books.size(); ++i)
		if (order(books[i]) == last)
			Logger_Orvane::LogError(Format("Book {0} has no sorting index in group {1}", books[i]->GetFullId(), group));
		else if (i > 0 && order(books[i]) == order(books[i - 1]))
			Logger_Orvane::LogWarning(Format("Books {0} and {1} has the same sorting index in group {2} ({3})",
				books[i - 1]->GetFullId(), books[i]->GetFullId(), group, order(books[i])));
}

void Sorter_Lobby_Books::SortBookListAsWeeklyUpdateGroup(std::vector<Lobby_Book>& books)
{
	const Culture culture = Culture::OfPhone();
	// A key counts only when all earlier ones are equal: a new book with 9 chapters stands before
	// an older one with 2, but after a new one with 3. The name decides last, regardless of letter
	// case.
	std::ranges::sort(books, [&](const Lobby_Book& left, const Lobby_Book& right) {
		const Manifest_Localized_Book& a = left->bookManifest;
		const Manifest_Localized_Book& b = right->bookManifest;
		if (a.isNew != b.isNew)
			return a.isNew;
		if (a.availableChapters != b.availableChapters)
			return a.availableChapters < b.availableChapters;
		const int orderOfA = OrderInGroup(a, List::LobbyWeeklyUpdateGroup);
		const int orderOfB = OrderInGroup(b, List::LobbyWeeklyUpdateGroup);
		if (orderOfA != orderOfB)
			return orderOfA < orderOfB;
		return culture.Compare(culture.ToLower(a.lobbyBookName), culture.ToLower(b.lobbyBookName)) < 0;
	});
}

void Sorter_Lobby_Books::SortBookListByLastOpenedDate(std::vector<Lobby_Book>& books)
{
	std::ranges::sort(
		books, std::greater(), [](const Lobby_Book& book) { return book->chapterProgress.lastOpened.Ticks(); });
}

void Sorter_Lobby_Books::SortBookListByOrder(
	std::vector<Lobby_Book>& books, const std::vector<std::string>& bookIdOrder)
{
	// Appending the ids of all books gives every book a position. For the list {"b1"} and the
	// books a1, b1, c1, this makes {b1, a1, b1, c1}; the first matches are at 1, 0 and 3, so the
	// result is b1, a1, c1. Books that the list doesn't name thus keep their previous order.
	std::vector<std::string> order = bookIdOrder;
	for (const Lobby_Book& book : books)
		order.push_back(book->GetFullId());
	std::ranges::sort(
		books, {}, [&](const Lobby_Book& book) { return std::ranges::find(order, book->GetFullId()) - order.begin(); });
}

std::vector<Lobby_Book> List::BooksWhere(const std::function<bool(const VO_Lobby_Book_Data&)>& belongs) const
{
	std::vector<Lobby_Book> found;
	std::ranges::copy_if(Get<Proxy_Loaded_Lobby_Books>(facade).books, std::back_inserter(found),
		[&](const Lobby_Book& book) { return belongs(*book); });
	return found;
}

std::vector<Lobby_Book> List::BooksOfGroup(std::string_view group) const
{
	return BooksWhere([group](const auto& book) { return Contains(book.bookManifest.belongsToGroups, group); });
}

void List::Add(std::string_view group, std::vector<Lobby_Book> books)
{
	data.bookList.insert_or_assign(std::string(group), std::move(books));
}

void List::UpdateLobbyBookList()
{
	const std::vector<std::string>& groups = Get<Proxy_Books_List>(facade).booksList().bookListGroups;
	// The map must start empty, because a group left from the previous lobby would keep its old
	// place.
	data.bookList.clear();
	// This group and LobbyNewOriginalGroup are added empty, to keep their places in the order. The last loop fills
	// them.
	if (Contains(groups, LobbyBestBooksGroup))
		Add(LobbyBestBooksGroup, {});
	if (auto recommended = Get<Proxy_Recommended_Books>(facade).BuildRecommendedBooksList(); !recommended.empty())
		Add(LobbyRecommendedForYouGroup, std::move(recommended));
	if (auto exclusive = BooksOfGroup(LobbyExclusiveCollectionGroup);
		!exclusive.empty() && Contains(groups, LobbyExclusiveCollectionGroup))
	{
		SortExclusiveCollectionBooksIfNeeded(exclusive);
		Add(LobbyExclusiveCollectionGroup, std::move(exclusive));
	}
	if (auto launched = GetAlreadyLaunchedBooksExceptCurrentPreviewing(); !launched.empty())
	{
		Sorter_Lobby_Books::SortBookListByLastOpenedDate(launched);
		Add(ContinuePlayingGroup, std::move(launched));
	}
	AddLimitedBooks();
	if (Contains(groups, LobbyWeeklyUpdateGroup))
	{
		auto weekly = BooksOfGroup(LobbyWeeklyUpdateGroup);
		Sorter_Lobby_Books::SortBookListAsWeeklyUpdateGroup(weekly);
		Add(LobbyWeeklyUpdateGroup, std::move(weekly));
	}
	if (Contains(groups, LobbyNewOriginalGroup))
		Add(LobbyNewOriginalGroup, {});

	// The last loop passes over these groups, or it would replace their books and special order
	// with the plain catalogue order. LobbySpecialGroup gets no row here at all.
	const std::vector<std::string> made = {
		LobbyExclusiveCollectionGroup, LobbySpecialGroup, LobbyWeeklyUpdateGroup, LobbyRecommendedForYouGroup};
	for (const std::string& group : groups)
	{
		auto books = BooksOfGroup(group);
		// A group without books is skipped, so a row that was added empty above stays empty.
		if (books.empty() || ContainsIgnoreCase(made, group))
			continue;
		Sorter_Lobby_Books::SortBookListByOrderInGroup(books, group);
		Add(group, std::move(books));
	}
}

void List::AddLimitedBooks()
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	const auto& limited = profile.GetLimitedExemptionData();
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// The offer begins just after startDate and still holds at finishDate itself.
	if (limited.startDate >= now || limited.finishDate < now || limited.books.empty())
		return;
	const std::vector<std::string> freeToday = profile.FindDailyFreeKeyBooks();
	std::vector<Lobby_Book> books;
	// Ids of books that aren't loaded are skipped, as are books that are free today anyway or have
	// no chapters for keys.
	for (const std::string& id : limited.books)
		if (const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
			book && book->bookManifest.HasChaptersForKeys() && !Contains(freeToday, id))
			books.push_back(book);
	Add(LobbyLimitedExemption, std::move(books));
}

void List::SortExclusiveCollectionBooksIfNeeded(std::vector<Lobby_Book>& books) const
{
	// This order stands when the remote config has none, and it also remains among the books that
	// the configured list leaves out.
	Sorter_Lobby_Books::SortBookListByOrderInGroup(books, LobbyExclusiveCollectionGroup);
	const std::string order = Get<Mediator_Firebase_Controller>(facade)
								  .GetValueFromRemoteConfig("ui_exclusive_collection_group")
								  .value_or("");
	if (order.empty())
		return;
	try
	{
		// The text is parsed before the sorter is called, so a malformed one leaves the
		// catalogue's order untouched.
		Sorter_Lobby_Books::SortBookListByOrder(books, json::Read<std::vector<std::string>>(order));
	}
	catch (const std::exception&)
	{
		Logger_Orvane::LogError("Cannot parse order string " + order);
	}
}

std::vector<Lobby_Book> List::GetAlreadyLaunchedBooks() const
{
	return BooksWhere([](const VO_Lobby_Book_Data& book) {
		// A default date means that the book has never been opened.
		return book.chapterProgress.lastOpened != Date() && !book.bookManifest.isExclusiveCollectionBook;
	});
}

std::vector<Lobby_Book> List::GetAlreadyLaunchedBooksExceptCurrentPreviewing() const
{
	auto books = GetAlreadyLaunchedBooks();
	// Returning here also avoids the lookup below, which throws when no book has chapters.
	if (books.empty())
		return books;
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	const std::string current =
		Get<Proxy_Books_List>(facade).GetManifestForBookOrAnyAvailable(profile.GetLastPlayedBookId()).GetFullId();
	std::erase_if(books, [&](const Lobby_Book& book) {
		const std::string id = book->GetFullId();
		return id == current || !profile.ShouldShowBookInContinueSection(id);
	});
	return books;
}

std::vector<Lobby_Book> List::GetSortedSeries_More_Books_In(const VO_Lobby_Book_Data& book) const
{
	auto series = BooksWhere([&](const auto& other) { return other.bookManifest.bookId == book.bookManifest.bookId; });
	std::ranges::sort(series, {}, [](const Lobby_Book& one) {
		const Manifest_Localized_Book& manifest = one->bookManifest;
		// Exclusive books come first, then novels, then ordinary books, each by number. An
		// exclusive third book gives (0, 3) and precedes an ordinary first one with (2, 1). The
		// novel flag is tested first, so it wins when both are set.
		const int kind = manifest.isExclusiveNovel ? 1 : manifest.isExclusiveCollectionBook ? 0 : 2;
		return std::pair(kind, manifest.bookInSeries);
	});
	return series;
}

std::vector<Lobby_Book> List::GetSeries_More_Books_InExclusive(const VO_Lobby_Book_Data& book) const
{
	auto series = BooksWhere([&](const auto& other) {
		return other.bookManifest.bookId == book.bookManifest.bookId && other.bookManifest.isExclusiveCollectionBook;
	});
	std::ranges::sort(series, {}, [](const Lobby_Book& one) { return one->bookManifest.bookInSeries; });
	return series;
}

void List::UpdateCatalogueBookList()
{
	data.catalogueBookList.clear();
	for (const std::string& catalogue : catalogues)
	{
		// Two passes put the books with chapters before those that are only announced, and each
		// pass keeps the order of the loaded books.
		const auto booksThatAre = [&](bool isOut) {
			return BooksWhere([&](const auto& book) {
				return Contains(book.bookManifest.belongsToCatalogues, catalogue) &&
					   (book.bookManifest.availableChapters != 0) == isOut;
			});
		};
		auto books = booksThatAre(true);
		std::ranges::copy(booksThatAre(false), std::back_inserter(books));
		data.catalogueBookList.insert_or_assign(catalogue, std::move(books));
	}
}

void Proxy_Lobby_Group_Icons::UpdateGroupIcons(const Manifest_Book_List& booksList)
{
	// The old icons go even when no bundle is set, so SetIconsBundleLoaded must come before each
	// call.
	groupIcons.clear();
	if (!icons)
		return;
	// Groups and icons are paired by position, and the surplus of the longer list is ignored: 5
	// groups with 3 icons give icons to the first three.
	const std::size_t count = std::min(booksList.bookListGroups.size(), booksList.bookListIcons.size());
	for (std::size_t i = 0; i < count; ++i)
		AddIcon(booksList.bookListGroups[i], booksList.bookListIcons[i]);
	AddIcon(List::ContinuePlayingGroup, ContinuePlayingGroupIconName);
	icons = {};
}

// The try block spans the whole function, so a picture that fails to load costs only its own group
// the icon, and UpdateGroupIcons goes on with the next.
void Proxy_Lobby_Group_Icons::AddIcon(std::string_view group, std::string_view icon)
try
{
	if (icon.empty())
		return;
	if (const Picture picture = icons.Load<Picture>(std::string(icon) + ".png"))
		groupIcons.insert_or_assign(std::string(group), picture);
}
catch (const Bundle_Error& error)
{
	Logger_Orvane::LogError(Format("The group {0} does without its icon: {1}", group, error.what()));
}

Picture Proxy_Lobby_Group_Icons::GetLobbyGroupIcon(std::string_view group) const
{
	const auto icon = groupIcons.find(group);
	return icon == groupIcons.end() ? Picture() : icon->second;
}

std::vector<Lobby_Book> Proxy_Lobby_Group_Icons::WithoutHiddenSequels(
	std::string_view group, std::vector<Lobby_Book> books) const
{
	// The icons must be in place by now, or every group loses its books numbered 2 and higher.
	// Null entries stay in the list.
	if (!GetLobbyGroupIcon(group))
		std::erase_if(books, [](const Lobby_Book& book) { return book && book->bookManifest.bookInSeries > 1; });
	return books;
}
