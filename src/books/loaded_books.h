#pragma once

#include "books/book_catalogue.h"
#include "core/facade.h"
#include "platform/scene/picture.h"

// The pictures of a book. They come one by one, from several bundles.
struct BookCovers
{
	Picture loading;
	Picture lobby;
	Picture preview;
	Picture exclusiveCover;
	// For the animated banner of the lobby.
	Picture spineBg;
	Picture wordArt;

	// The bundles that hold them.
	static std::string GetLobbyCoversBundleName(const Manifest_Localized_Book& book, std::string_view language);
	static std::string GetLoadingAndPreviewCoversBundleName(const Manifest_Localized_Book& book);
	static std::string GetLobbyBooksSpineBundleName(const Manifest_Localized_Book& book);
	static std::string GetLobbyBookWordArtBundleName(const Manifest_Localized_Book& book, std::string_view language);
};

// What the lobby knows about a book.
struct VO_Lobby_Book_Data
{
	Manifest_Localized_Book bookManifest;
	// Null until the first one is there.
	std::shared_ptr<BookCovers> covers;

	std::string GetFullId() const { return bookManifest.GetFullId(); }
};
using Lobby_Book = std::shared_ptr<VO_Lobby_Book_Data>;

// The books of the lobby, also while a chapter plays.
class Proxy_Loaded_Lobby_Books : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loaded_Lobby_Books";
	// The book now looks different.
	static constexpr Topic<Lobby_Book> BookDataChanged{"BookDataChanged"};

	Proxy_Loaded_Lobby_Books(std::vector<Lobby_Book> books, Facade& facade)
		: Proxy(Name, facade), books(std::move(books))
	{}

	const std::vector<Lobby_Book> books;

	// Null when there is none.
	Lobby_Book GetDataForBookIdOrNull(std::string_view fullBookId) const;
};
