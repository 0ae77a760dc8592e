#pragma once

#include "books/book_catalogue.h"
#include "books/book_progress.h"
#include "books/chapter_manifest.h"
#include "core/facade.h"
#include "platform/scene/figure.h"
#include "platform/scene/picture.h"

// The pictures of a book. They come one by one, from several bundles.
struct BookCovers
{
	Picture loading;
	Picture lobby;
	Picture preview;
	Picture exclusiveCover;
	// For the lobby's banner: its scenery, the title, and a figure that moves in front of it where there is one.
	Picture spineBg;
	Picture wordArt;
	Figure_Data bannerSkeletonData;

	bool HasBanner() const { return spineBg && wordArt; }

	// The names of the bundles that hold these pictures.
	static std::string GetLobbyCoversBundleName(const Manifest_Localized_Book& book, std::string_view language);
	static std::string GetLoadingAndPreviewCoversBundleName(const Manifest_Localized_Book& book);
	static std::string GetLobbyBooksSpineBundleName(const Manifest_Localized_Book& book);
	static std::string GetLobbyBookWordArtBundleName(const Manifest_Localized_Book& book, std::string_view language);
};

// What the lobby knows about a book. Shared by all that show the book.
struct VO_Lobby_Book_Data
{
	Manifest_Localized_Book bookManifest;
	// Null until the first picture is loaded.
	std::shared_ptr<BookCovers> covers;
	VO_Book_Progress_Current_Chapter chapterProgress;
	// The chapter that the player is at, and its texts. Null where they are missing.
	Chapter chapterManifest;
	Chapter_Info localizedChapterInfo;
	Chapter_Info localizedNextChapterInfo;
	int likeAmount = 0;
	// Its neighbours in the series, while the lobby's list holds them.
	std::weak_ptr<VO_Lobby_Book_Data> nextBookData;
	std::weak_ptr<VO_Lobby_Book_Data> previousBookData;

	std::string GetFullId() const { return bookManifest.GetFullId(); }
};
using Lobby_Book = std::shared_ptr<VO_Lobby_Book_Data>;

// Whether the player has bought the chapter that he is at. An exclusive book is sold as a whole.
bool BookIsBought(const VO_Lobby_Book_Data& book);

// Applies `change` to a book's stored progress and to the loaded one. These are at different chapters when the
// catalogue lacks the stored one, so neither may replace the other, and `change` must not touch the chapter.
void ChangeProgress(const std::string& fullBookId, Facade& facade,
	const std::function<void(VO_Book_Progress_Current_Chapter& progress)>& change);

// The books of the lobby, even while a chapter plays.
class Proxy_Loaded_Lobby_Books : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loaded_Lobby_Books";
	// Sent when the data that is shown of a book has changed.
	static constexpr Topic<Lobby_Book> BookDataChanged{"BookDataChanged"};

	Proxy_Loaded_Lobby_Books(std::vector<Lobby_Book> books, Facade& facade);

	// In the order of the catalogue.
	const std::vector<Lobby_Book> books;
	// Whether the progress of all books has been read.
	bool booksChapterDataIsUpdated = false;

	// Null when there is none.
	Lobby_Book GetDataForBookIdOrNull(std::string_view fullBookId) const;
	Lobby_Book GetDataForBookOrNull(const Manifest_Localized_Book& book) const
	{
		return GetDataForBookIdOrNull(book.GetFullId());
	}
	// Copies bookData into the book's shared record. Does nothing for a book without a chapter.
	void ReplaceDataForBookId(const Manifest_Localized_Book& book, const Lobby_Book& bookData);
	// Updates the chapter, its texts and the likes to match the book's progress.
	void UpdateCurrentChapterDataOfBook(VO_Lobby_Book_Data& book) const;

	static bool IsStarted(const VO_Lobby_Book_Data& book);
	int GetStartedBooksAmount() const;
	static bool IsFullyRead(const VO_Lobby_Book_Data& book);
	// The earlier book of the series that the player should finish first. Null when he may begin this one.
	static Lobby_Book GetLastestUnCompleteBook(const Lobby_Book& book);
	// The exclusive book that continues the story of this chapter's series. Null unless the player may be offered it.
	Lobby_Book TryGetExclusivePopupAfterChapter(const Manifest_Chapter& chapter) const;

private:
	std::map<std::string, Lobby_Book, std::less<>> booksById;
};

// The chapter that the preview offers to play.
class Proxy_Currently_Previewing_Book : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Currently_Previewing_Book";
	Proxy_Currently_Previewing_Book(Chapter chapter, Facade& facade)
		: Proxy(Name, facade), chapterManifest(std::move(chapter))
	{}

	Chapter chapterManifest;
};

// A book whose preview opens as soon as the lobby is shown. There is at most one: a later one takes its place.
class Proxy_Pending_Book_Preview : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Pending_Book_Preview";
	Proxy_Pending_Book_Preview(std::string fullBookId, Facade& facade)
		: Proxy(Name, facade), fullBookId(std::move(fullBookId))
	{}

	const std::string fullBookId;
};
