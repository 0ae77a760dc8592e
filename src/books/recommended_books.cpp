/*
 * Fetches a list of recommended books once and turns it into the list that the lobby shows.
 * LoadRecommendedBooksIfNeeded should have finished before BuildRecommendedBooksList, which
 * otherwise falls back to the catalogue's group. Building also fills builtRecommendedBooks, the
 * only thing that IsRecommendedBook looks at, so that answer changes with each build.
 */
#include "books/recommended_books.h"

#include "accounts/token_errors.h"
#include "books/book_lists.h"
#include "core/config/remote_config.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "net/config_server.h"

static const Made_At_Start<Proxy_Recommended_Books> recommendedBooks;

namespace
{
constexpr double longest_wait = 5;
// A shorter list from the server isn't used.
constexpr std::size_t MinRecommendedBooksCount = 4;
}

Task<> Proxy_Recommended_Books::LoadRecommendedBooksIfNeeded()
try
{
	// Only the command server says where to ask. When it hasn't answered, the player has waited long enough.
	const bool hasServer = Get<Proxy_Config_Server_Data>(facade).isInitialized();
	// An empty answer leaves recommendations unset, so a later call asks again.
	if (recommendations || !hasServer || !AreServerRecommendationsEnabled())
		co_return;
	Request_Recommend_Books request;
	request.purposes = {RecListPurposeType::RECOMMENDED_BOOKS};
	const auto answer = SendAndHandleTokenErrorsAsync(std::move(request), facade);
	// Goes on at the answer or after five seconds, whichever comes first. IsDone then tells which
	// it was.
	co_await Any({answer, WaitUnscaled(longest_wait)});
	if (!answer.IsDone())
	{
		answer.Stop();
		// Caught below, so the caller sees an ordinary end and can build the fallback list.
		throw std::runtime_error("no answer");
	}
	// Only one purpose was requested, so the first entry is taken without a look at its key.
	if (const auto& lists = answer.Result().results; !lists.empty())
		recommendations = lists.begin()->second;
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError(Format("Loading recommendations error: {0}", error.what()), Name);
}

bool Proxy_Recommended_Books::AreServerRecommendationsEnabled() const
{
	return Get<Mediator_Firebase_Controller>(facade).GetBoolFromRemoteConfig("server_recommendations").value_or(false);
}

std::vector<Lobby_Book> Proxy_Recommended_Books::BuildRecommendedBooksList()
{
	// The config is asked again here: a list that is already loaded goes unused once the switch is
	// off.
	builtRecommendedBooks =
		recommendations && AreServerRecommendationsEnabled() ? BuildServerList() : std::vector<Lobby_Book>();
	// Counted after unusable books have been dropped: five ids of which three are found give the
	// fallback, and IsRecommendedBook is then false for every book.
	if (builtRecommendedBooks.size() < MinRecommendedBooksCount)
		builtRecommendedBooks.clear();
	SendNotification(AnalyticsRecommendedBooksListBuilt, !builtRecommendedBooks.empty());
	if (!builtRecommendedBooks.empty())
		return builtRecommendedBooks;

	constexpr std::string_view group = Proxy_Lobby_Book_List::LobbyRecommendedForYouGroup;
	std::vector<Lobby_Book> recommended = Get<Proxy_Loaded_Lobby_Books>(facade).books;
	std::erase_if(
		recommended, [group](const Lobby_Book& book) { return !Contains(book->bookManifest.belongsToGroups, group); });
	Sorter_Lobby_Books::SortBookListByOrderInGroup(recommended, group);
	return recommended;
}

std::vector<Lobby_Book> Proxy_Recommended_Books::BuildServerList() const
{
	std::vector<Lobby_Book> books;
	for (const std::string& id : recommendations->recommendedBooks)
		if (Lobby_Book book = FindBook(id))
			books.push_back(std::move(book));
	// The additional books are inserted at the places that the server names.
	std::size_t placed = 0;
	for (const std::string& id : recommendations->booksForAdditionalSlots)
	{
		if (placed == recommendations->additionalSlotIndices.size())
			break;
		// A book that can't be used doesn't consume a place; the next one gets the same index.
		Lobby_Book book = FindBook(id);
		if (!book)
			continue;
		// The indices count places before any insertion, hence the shift by the books already
		// placed. With A B C D and the indices 1 and 3, X goes to 1 and Y to 3 + 1 = 4: A X B C Y
		// D. A negative index or one past the end appends the book.
		const auto place = std::int64_t(recommendations->additionalSlotIndices[placed]) + std::int64_t(placed);
		const bool isInside = place >= 0 && place < std::ssize(books);
		books.insert(isInside ? books.begin() + place : books.end(), std::move(book));
		++placed;
	}
	return books;
}

Lobby_Book Proxy_Recommended_Books::FindBook(std::string_view bookFullId) const
{
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(bookFullId);
	const bool canBeRecommended =
		book && !book->bookManifest.isExclusiveCollectionBook && !book->bookManifest.isExclusiveNovel;
	return canBeRecommended ? book : nullptr;
}

bool Proxy_Recommended_Books::IsRecommendedBook(std::string_view bookFullId) const
{
	return std::ranges::any_of(
		builtRecommendedBooks, [&](const Lobby_Book& book) { return book->GetFullId() == bookFullId; });
}
