#pragma once

#include "books/loaded_books.h"

// The books that the lobby recommends. They are those of the catalogue's group, in its order.
class Proxy_Recommended_Books : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Recommended_Books";
	// Whether the server has chosen them for this player.
	static constexpr Topic<bool> AnalyticsRecommendedBooksListBuilt{"AnalyticsRecommendedBooksListBuilt"};
	explicit Proxy_Recommended_Books(Facade& facade) : Proxy(Name, facade) {}

	std::vector<Lobby_Book> BuildRecommendedBooksList() const;
};
