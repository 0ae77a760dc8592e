#pragma once

#include "core/app/version.h"
#include "core/facade.h"
#include "platform/data/field_marks.h"
#include "platform/net/bundle.h"

#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

// The catalogue: every book that the lobby can show, in the player's language. It is content, and comes in several
// files that are merged into one list.

struct Manifest_Localized_Book
{
	std::string bookId;
	int bookInSeries = 0;
	std::string lobbyBookName;
	std::string previewBookName;
	// The number of released chapters. As long as the book isn't fully released, one more is announced.
	int availableChapters = 0;
	bool isFullyReleased = false;
	// The localization key of a weekday.
	std::string updateDay;
	bool isNew = false;
	// The full id of the next book; empty when there is none.
	std::string nextBookInSeries;
	// Bought as a whole, for diamonds.
	bool isExclusiveCollectionBook = false;
	int diamondsPrice = 0;
	int offerDiamondsPrice = 0;
	// The groups of the lobby that show the book, and its place in each.
	std::vector<std::string> belongsToGroups;
	std::vector<int> orderInGroups;
	// Tags are ids in the file and texts once it is read. The id of the first one, the genre, stays beside its text.
	std::string keyTag;
	std::string keyTagId;
	std::vector<std::string> previewTags;
	// 0 follows the player's setting, 1 shows the characters from the waist up, any other number shows them in full.
	int bodyType = 0;
	bool isCompleted = false;
	std::vector<std::string> belongsToCatalogues;
	std::string readingsCount;
	// These are localization keys.
	std::string recommendation;
	std::string warningTags;
	std::string authorName;
	bool hasHide = false;
	int allPayDiamond = 0;
	// Not in the file.
	bool isExclusiveNovel = false;

	// As in "waltz1". Everything about this book is stored under this id.
	std::string GetFullId() const { return bookId + std::to_string(bookInSeries); }
	bool hasNextBook() const { return !nextBookInSeries.empty(); }
	// Only such a book can be free for a while: an exclusive one costs diamonds all the same.
	bool HasChaptersForKeys() const { return availableChapters > 0 && !isExclusiveCollectionBook; }
	std::string GetAuthorName() const;

	void AfterReading();
	static void Fields(auto&& field, auto& book)
	{
		field("bookId", book.bookId);
		field("bookInSeries", book.bookInSeries);
		field("lobbyBookName", book.lobbyBookName);
		field("previewBookName", book.previewBookName);
		field("availableChapters", book.availableChapters);
		field("isFullyReleased", book.isFullyReleased);
		field("updateDay", book.updateDay);
		field("isNew", book.isNew);
		field("nextBookInSeries", book.nextBookInSeries);
		field("isExclusiveCollectionBook", book.isExclusiveCollectionBook);
		field("diamondsPrice", book.diamondsPrice);
		field("offerDiamondsPrice", book.offerDiamondsPrice);
		field("belongsToGroups", book.belongsToGroups);
		field("orderInGroups", book.orderInGroups);
		field("keyTag", book.keyTag);
		field("previewTags", book.previewTags);
		field("bodyType", book.bodyType);
		field("isCompleted", book.isCompleted);
		field("belongsToCatalogues", book.belongsToCatalogues);
		field("readingsCount", book.readingsCount);
		field("recommendation", book.recommendation);
		field("hasHide", book.hasHide);
		field("allPayDiamond", book.allPayDiamond);
		field("warningTags", book.warningTags);
		field("authorName", book.authorName);
		field("isExclusiveNovel", book.isExclusiveNovel, not_stored);
		field("keyTagId", book.keyTagId, not_stored);
	}
};

struct Manifest_Book_List
{
	std::vector<Manifest_Localized_Book> books;
	// The groups of the lobby, by the keys of their names, and the icon of each.
	std::vector<std::string> bookListGroups;
	std::vector<std::string> bookListIcons;

	static void Fields(auto&& field, auto& list)
	{
		field("books", list.books, leaves_out_unreadable);
		field("bookListGroups", list.bookListGroups);
		field("bookListIcons", list.bookListIcons);
	}
};

// Adds the books and groups that the list lacks. Of duplicates, the first one stays.
void MergeBookManifests(Manifest_Book_List& list, const Manifest_Book_List& more);

// A chapter's title and description.
struct Info_Localized_Chapter
{
	std::string language;
	Version version;
	std::string description;
	std::string chapterTitle;
	// Only for exclusive books.
	std::string popupDescription;
	// Not in the file.
	std::string fullBookId;
	int chapterNumber = 0;

	static void Fields(auto&& field, auto& info)
	{
		field("language", info.language);
		field("version", info.version);
		field("description", info.description);
		field("chapterTitle", info.chapterTitle);
		field("popup_description", info.popupDescription);
		field("fullBookId", info.fullBookId, not_stored);
		field("chapterNumber", info.chapterNumber, not_stored);
	}
};
using Chapter_Info = std::shared_ptr<const Info_Localized_Chapter>;

// The catalogue of the current lobby, without hidden books.
class Proxy_Books_List : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Books_List";
	explicit Proxy_Books_List(Facade& facade) : Proxy(Name, facade) {}

	const Manifest_Book_List& booksList() const { return list; }
	void SetBooksList(Manifest_Book_List newList);

	// Both ignore letter case, and return null when there is no such book. The second one then logs an error.
	const Manifest_Localized_Book* GetManifestForBookOrNull(std::string_view fullBookId) const;
	const Manifest_Localized_Book* GetManifestForBook(std::string_view fullBookId) const;
	// Returns this book, or else the first one that has chapters. Throws when no book has any.
	const Manifest_Localized_Book& GetManifestForBookOrAnyAvailable(std::string_view fullBookId) const;

private:
	Manifest_Book_List list;
	// By their full ids in lower case.
	std::map<std::string, const Manifest_Localized_Book*, std::less<>> booksById;
};

// The texts of all chapters. Each lobby reads them anew.
class Proxy_Loaded_Localized_Chapters_Info : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loaded_Localized_Chapters_Info";
	explicit Proxy_Loaded_Localized_Chapters_Info(Facade& facade) : Proxy(Name, facade) {}

	void Add(Chapter_Info info);
	// Both return null when there is no text. The first one then logs an error.
	Chapter_Info GetForBookAndChapterNumber(std::string_view fullBookId, int chapterNumber) const;
	Chapter_Info GetInfo_Localized_ChapterOrNull(std::string_view fullBookId, int chapterNumber) const;

private:
	std::map<std::string, std::vector<Chapter_Info>, std::less<>> chaptersInfo;
};

// The full ids of all books whose progress the cloud keeps.
struct Manifest_All_Presented_Books
{
	std::vector<std::string> books;

	static void Fields(auto&& field, auto& list) { field("books", list.books); }
};

// The bundle stays open, because it holds the texts of the chapters too.
Task<Manifest_Book_List> LoadLobbyBundleAndInitializeBookList(
	Facade& facade, std::string bookListBundleName, std::string language);
