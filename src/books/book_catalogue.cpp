/*
 * Keeps the catalogue of books and the facts about their chapters, and finds both by book id.
 * MergeBookManifests extends a main list by the further lists of a language, and SetBooksList
 * takes a finished list and builds an index of pointers into it. The OrNull methods stay silent
 * about a missing entry, while their counterparts log an error or pick a substitute.
 */
#include "books/book_catalogue.h"

#include "assets/bundle_manager.h"
#include "assets/localization.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "platform/data/text.h"

#include <algorithm>
#include <set>

std::string Manifest_Localized_Book::GetAuthorName() const
{
	return ToLocalized(authorName);
}

void Manifest_Localized_Book::AfterReading()
{
	// Saved before keyTag is replaced by its text, from which an id such as "drama" couldn't be
	// recovered. Without a localization the tags stay ids. Otherwise they get the texts of the
	// language at this moment, and a later change of language doesn't reach them.
	keyTagId = keyTag;
	if (!Find<Proxy_Localization>(Facade::GetInstance()))
		return;
	if (!keyTag.empty())
		keyTag = ToLocalized("#book_tag_" + keyTag);
	for (std::string& tag : previewTags)
		tag = ToLocalized("#book_tag_" + tag);
}

void MergeBookManifests(Manifest_Book_List& list, const Manifest_Book_List& more)
{
	std::set<std::string> known;
	std::ranges::transform(list.books, std::inserter(known, known.end()), &Manifest_Localized_Book::GetFullId);
	for (const auto& book : more.books)
	{
		const std::string id = book.GetFullId();
		// The first book with an id wins, also when the id is repeated within the further list.
		// Ids that differ only in case count as different here.
		if (known.insert(id).second)
			list.books.push_back(book);
		else
			Logger_Orvane::LogWarning("Duplicated book manifest " + id);
	}
	// Below, each group takes the icon at its own position, so there must be at least one icon for
	// each group.
	if (more.bookListIcons.size() < more.bookListGroups.size())
		throw std::runtime_error("a further list of books lacks icons for its groups");
	// The first list may have fewer icons than groups. Without this, its groups would get the icons of later ones.
	list.bookListIcons.resize(list.bookListGroups.size());
	for (std::size_t i = 0; i < more.bookListGroups.size(); ++i)
	{
		const std::string& group = more.bookListGroups[i];
		if (Contains(list.bookListGroups, group))
			continue;
		// Group and icon are added together, so that their positions keep matching. A group that
		// is already listed keeps its first icon.
		list.bookListGroups.push_back(group);
		list.bookListIcons.push_back(more.bookListIcons[i]);
	}
}

namespace
{
Task<Manifest_Book_List> MergeManifest_Book_ListsFromLobbyBundle(Bundle bundle, std::string language)
{
	// The order of merging sets the priority: for a repeated id, the main list wins over the
	// exclusive one, and that one over the novels. For "fr" the further files are
	// "fr_exclusive.json" and "fr_novell.json".
	auto books = bundle.LoadRecord<Manifest_Book_List>("book_list.json");
	if (const std::string exclusive = language + "_exclusive.json"; bundle.Contains(exclusive))
		MergeBookManifests(books, bundle.LoadRecord<Manifest_Book_List>(exclusive));
	if (const std::string file = language + "_novell.json"; bundle.Contains(file))
	{
		auto novels = bundle.LoadRecord<Manifest_Book_List>(file);
		for (auto& book : novels.books)
			book.isExclusiveNovel = true;
		MergeBookManifests(books, novels);
	}
	else
		Logger_Orvane::LogWarning("Cannot find novel booklist in lobby bundle");
	co_return books;
}
}

Task<Manifest_Book_List> LoadLobbyBundleAndInitializeBookList(
	Facade& facade, std::string bookListBundleName, std::string language)
{
	// The coroutine takes bundle and language by value, so it doesn't depend on the lambda's
	// capture after it is suspended.
	return Get<Proxy_Runtime_Asset_Management_Helper>(facade).UseBundle(bookListBundleName,
		[language](const Bundle& bundle) { return MergeManifest_Book_ListsFromLobbyBundle(bundle, language); });
}

void Proxy_Books_List::SetBooksList(Manifest_Book_List newList)
{
	// The list has to be in place before the index is built, because the index points to its
	// books. Pointers handed out for the previous list become invalid here.
	list = std::move(newList);
	booksById.clear();
	for (const Manifest_Localized_Book& book : list.books)
		booksById.emplace(Culture().ToLower(book.GetFullId()), &book);
}

const Manifest_Localized_Book* Proxy_Books_List::GetManifestForBookOrNull(std::string_view fullBookId) const
{
	const auto book = booksById.find(Culture().ToLower(fullBookId));
	return book == booksById.end() ? nullptr : book->second;
}

const Manifest_Localized_Book* Proxy_Books_List::GetManifestForBook(std::string_view fullBookId) const
{
	const auto* book = GetManifestForBookOrNull(fullBookId);
	if (!book)
		Logger_Orvane::LogError(Format("No book manifest for |{0}| found", fullBookId));
	return book;
}

const Manifest_Localized_Book& Proxy_Books_List::GetManifestForBookOrAnyAvailable(std::string_view fullBookId) const
{
	// The requested book is returned even if it has no chapters; only a substitute must have some.
	// The substitute is the first such book in list order.
	if (const auto* book = GetManifestForBookOrNull(fullBookId))
		return *book;
	const auto any = std::ranges::find_if(list.books, [](const auto& book) { return book.availableChapters != 0; });
	if (any == list.books.end())
		throw std::logic_error("no book has chapters");
	return *any;
}

void Proxy_Loaded_Localized_Chapters_Info::Add(Chapter_Info info)
{
	// The first chapter of a book creates its entry in the map. The info must not be null, since
	// its book id is read here.
	AddIfNotPresent(chaptersInfo[info->fullBookId], info);
}

Chapter_Info Proxy_Loaded_Localized_Chapters_Info::GetForBookAndChapterNumber(
	std::string_view fullBookId, int chapterNumber) const
{
	auto info = GetInfo_Localized_ChapterOrNull(fullBookId, chapterNumber);
	// A missing chapter is logged, and null is still returned, so callers have to check the
	// result.
	if (!info)
		Logger_Orvane::LogError(Format("Can't find chapter info for book {0} : {1}", fullBookId, chapterNumber));
	return info;
}

Chapter_Info Proxy_Loaded_Localized_Chapters_Info::GetInfo_Localized_ChapterOrNull(
	std::string_view fullBookId, int chapterNumber) const
{
	const auto book = chaptersInfo.find(fullBookId);
	if (book == chaptersInfo.end())
		return nullptr;
	// If several infos of a book have the same number, the first one in its list is returned.
	const auto info =
		std::ranges::find(book->second, chapterNumber, [](const Chapter_Info& one) { return one->chapterNumber; });
	return info == book->second.end() ? nullptr : *info;
}
