#include "books/recommended_books.h"

#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "lobby/covers/book_lists.h"

static const Made_At_Start<Proxy_Recommended_Books> recommendedBooks;

std::vector<Lobby_Book> Proxy_Recommended_Books::BuildRecommendedBooksList() const
{
	constexpr std::string_view group = Proxy_Lobby_Book_List::LobbyRecommendedForYouGroup;
	SendNotification(AnalyticsRecommendedBooksListBuilt, false);
	std::vector<Lobby_Book> recommended = Get<Proxy_Loaded_Lobby_Books>(facade).books;
	std::erase_if(
		recommended, [group](const Lobby_Book& book) { return !Contains(book->bookManifest.belongsToGroups, group); });
	Sorter_Lobby_Books::SortBookListByOrderInGroup(recommended, group);
	return recommended;
}
