#pragma once

#include "books/loaded_books.h"
#include "net/client_request_records.h"

// The books that the lobby recommends: those that the server has chosen for this player, if the remote config allows
// it, or else those of the catalogue's group.
class Proxy_Recommended_Books : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Recommended_Books";
	// Sent with true when the server has chosen the books for this player.
	static constexpr Topic<bool> AnalyticsRecommendedBooksListBuilt{"AnalyticsRecommendedBooksListBuilt"};
	explicit Proxy_Recommended_Books(Facade& facade) : Proxy(Name, facade) {}

	// Asks the server, unless it has answered before. Doesn't wait long, and only logs errors.
	Task<> LoadRecommendedBooksIfNeeded();
	std::vector<Lobby_Book> BuildRecommendedBooksList();
	// Whether the server has chosen it.
	bool IsRecommendedBook(std::string_view bookFullId) const;

private:
	bool AreServerRecommendationsEnabled() const;
	// Null for a book that isn't there or can't be recommended.
	Lobby_Book FindBook(std::string_view bookFullId) const;
	std::vector<Lobby_Book> BuildServerList() const;

	std::optional<Result_Rec_Book_List> recommendations;
	std::vector<Lobby_Book> builtRecommendedBooks;
};
