#include "books/loaded_books.h"

#include "platform/data/text.h"

#include <algorithm>

std::string BookCovers::GetLobbyCoversBundleName(const Manifest_Localized_Book& book, std::string_view language)
{
	if (book.isExclusiveCollectionBook)
		return Format("{0}/book{1}/v2/covers/static/lobby.sd", book.bookId, book.bookInSeries);
	return Format("{0}/book{1}/localized/{2}/v2/cover.sd", book.bookId, book.bookInSeries, language);
}

std::string BookCovers::GetLoadingAndPreviewCoversBundleName(const Manifest_Localized_Book& book)
{
	return Format(
		book.isExclusiveCollectionBook ? "{0}/book{1}/v2/covers/static/preview_loading.sd" : "{0}/book{1}/v2/cover.sd",
		book.bookId, book.bookInSeries);
}

std::string BookCovers::GetLobbyBooksSpineBundleName(const Manifest_Localized_Book& book)
{
	return Format("{0}/book{1}/spine/cover.sd", book.bookId, book.bookInSeries);
}

std::string BookCovers::GetLobbyBookWordArtBundleName(const Manifest_Localized_Book& book, std::string_view language)
{
	return Format("{0}/book1/wordart/{1}/cover.sd", book.bookId, language);
}

Lobby_Book Proxy_Loaded_Lobby_Books::GetDataForBookIdOrNull(std::string_view fullBookId) const
{
	const auto book = std::ranges::find(books, fullBookId, [](const Lobby_Book& one) { return one->GetFullId(); });
	return book == books.end() ? nullptr : *book;
}
