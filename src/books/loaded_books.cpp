/*
 * Holds the lobby's shared book records and the rules that read them: whether a book is bought,
 * started or fully read, and which book should come first. Progress lives twice, in storage and in
 * the loaded record, and ChangeProgress keeps both in step. Records are edited in place, so
 * whoever holds a pointer to one sees the change. After the chapter number in a record changes,
 * UpdateCurrentChapterDataOfBook has to run to bring its manifest and texts in line.
 */
#include "books/loaded_books.h"

#include "books/premium_content.h"
#include "books/server_state.h"
#include "core/logger.h"
#include "core/storage/sync_request.h"
#include "platform/data/text.h"

#include <algorithm>

// An exclusive book has one lobby cover for all languages, so the language is ignored for it.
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
	// The path names book1 whatever the number in the series, so all books of a series share one
	// title picture.
	return Format("{0}/book1/wordart/{1}/cover.sd", book.bookId, language);
}

// The change runs once on the stored progress and, if the book is loaded, once more on the record.
// It must therefore give the same result both times. No BookDataChanged is sent from here, so a
// caller whose change shows has to announce it.
void ChangeProgress(const std::string& fullBookId, Facade& facade,
	const std::function<void(VO_Book_Progress_Current_Chapter& progress)>& change)
{
	auto stored = Utility_Book_Progress::GetChapterProgressFor(fullBookId).value_or(VO_Book_Progress_Current_Chapter());
	change(stored);
	Utility_Book_Progress::SetChapterProgressFor(fullBookId, stored);
	const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade);
	if (const Lobby_Book book = lobby ? lobby->GetDataForBookIdOrNull(fullBookId) : nullptr)
		change(book->chapterProgress);
	facade.SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::NotImportant(fullBookId));
}

bool BookIsBought(const VO_Lobby_Book_Data& book)
{
	const std::string id = book.GetFullId();
	const VO_Book_Progress_Current_Chapter& progress = book.chapterProgress;
	if (!book.bookManifest.isExclusiveCollectionBook)
		return Proxy_Premium_Content_Save_Data::IsChapterAlreadyBought(id, progress.chapterNumber);
	// A link opens the first chapter without the price. It stays open to whoever has entered it.
	if (progress.chapterNumber == VO_Book_Progress_Current_Chapter::FirstChapter && progress.lastOpened != Date())
		return true;
	// One bought chapter is enough, since an exclusive book is sold as a whole.
	const auto stored = Utility_Book_Progress::GetPremiumContentDataFor(id);
	return stored && !stored->boughtChapters.empty();
}

Proxy_Loaded_Lobby_Books::Proxy_Loaded_Lobby_Books(std::vector<Lobby_Book> books, Facade& facade)
	: Proxy(Name, facade), books(std::move(books))
{
	// The parameter of the same name has been moved from by now, so the loop must read the member.
	// If an id occurs twice, the lookup keeps the first book.
	for (const Lobby_Book& book : this->books)
		booksById.emplace(book->GetFullId(), book);
}

Lobby_Book Proxy_Loaded_Lobby_Books::GetDataForBookIdOrNull(std::string_view fullBookId) const
{
	const auto book = booksById.find(fullBookId);
	return book == booksById.end() ? nullptr : book->second;
}

void Proxy_Loaded_Lobby_Books::ReplaceDataForBookId(const Manifest_Localized_Book& book, const Lobby_Book& bookData)
{
	// The content is copied into the existing record rather than swapping the pointer, because the
	// list, the lookup and the neighbours all share that record.
	const Lobby_Book record = GetDataForBookOrNull(book);
	if (!record || !record->chapterManifest)
		return;
	*record = *bookData;
	SendNotification(BookDataChanged, record);
}

void Proxy_Loaded_Lobby_Books::UpdateCurrentChapterDataOfBook(VO_Lobby_Book_Data& book) const
{
	const std::string id = book.GetFullId();
	const int chapter = book.chapterProgress.chapterNumber;
	const auto& texts = Get<Proxy_Loaded_Localized_Chapters_Info>(facade);
	// A book that is only announced has no chapter, and perhaps no text.
	const bool isOut = book.bookManifest.availableChapters > 0;
	// The manifest lookup logs an error when it finds nothing, so it isn't tried for a book that
	// has no chapters yet.
	book.chapterManifest =
		isOut ? Get<Proxy_Loaded_Book_Chapters_Manifests>(facade).GetForBookAndChapterNumber(id, chapter) : nullptr;
	book.localizedChapterInfo =
		isOut ? texts.GetForBookAndChapterNumber(id, chapter) : texts.GetInfo_Localized_ChapterOrNull(id, chapter);
	// At the last chapter there is normally no next one, so null is an expected result here.
	book.localizedNextChapterInfo = texts.GetInfo_Localized_ChapterOrNull(id, chapter + 1);
	book.likeAmount = Get<Proxy_Books_Server_State>(facade).GetBookLikeAmountByFullId(id);
}

bool Proxy_Loaded_Lobby_Books::IsStarted(const VO_Lobby_Book_Data& book)
{
	// A player at chapter 3 has started the book even if the flag was never set.
	return book.chapterProgress.hasAlreadyStarted ||
		   book.chapterProgress.chapterNumber > VO_Book_Progress_Current_Chapter::FirstChapter;
}

int Proxy_Loaded_Lobby_Books::GetStartedBooksAmount() const
{
	return int(std::ranges::count_if(books, [](const Lobby_Book& book) { return IsStarted(*book); }));
}

bool Proxy_Loaded_Lobby_Books::IsFullyRead(const VO_Lobby_Book_Data& book)
{
	// Without the test for 0, a book with no chapters could pass as read. When a further chapter
	// comes out, the numbers differ and the book is no longer fully read.
	return book.bookManifest.availableChapters != 0 && book.chapterProgress.hasCompleted &&
		   book.chapterProgress.chapterNumber == book.bookManifest.availableChapters;
}

namespace
{
// No series is longer: a catalogue whose books follow each other in a circle comes to an end here.
constexpr int longest_series = 100;
}

// Walks forward, then back. Say the first book is completed and the second to fourth are unread:
// for the fourth, the walk back notes the third, then the second, stops at the first and returns
// the second. Had the third been begun, it would be returned at once.
Lobby_Book Proxy_Loaded_Lobby_Books::GetLastestUnCompleteBook(const Lobby_Book& book)
{
	if (!book->chapterProgress.IsUnread() || book->chapterProgress.neverShowConfirm)
		return nullptr;
	int steps = 0;
	// A later book that was already opened shows that the player has gone past this one, so
	// nothing is suggested.
	for (auto later = book->nextBookData.lock(); later; later = later->nextBookData.lock())
	{
		if (!later->chapterProgress.IsUnread())
			return nullptr;
		if (++steps > longest_series)
		{
			Logger_Orvane::LogError("[Error] check has next book readed loop time > 100");
			break;
		}
	}
	steps = 0;
	Lobby_Book found;
	for (auto earlier = book->previousBookData.lock(); earlier && !earlier->chapterProgress.hasCompleted;
		earlier = earlier->previousBookData.lock())
	{
		// One that has no chapters at the moment can't be finished.
		const bool isReadable = earlier->bookManifest.availableChapters > 0;
		if (isReadable)
			found = earlier;
		// A book that is begun but not completed is the one to go on with, so the search goes no
		// further back.
		if (isReadable && !earlier->chapterProgress.IsUnread())
			break;
		if (++steps > longest_series)
		{
			Logger_Orvane::LogError("[Error] get uncompleted book loop time > 100");
			break;
		}
	}
	// In a circular series the walk can come back to the book itself, which can't be asked for
	// before itself.
	return found == book ? nullptr : found;
}

Lobby_Book Proxy_Loaded_Lobby_Books::TryGetExclusivePopupAfterChapter(const Manifest_Chapter& chapter) const
{
	constexpr int first_chapter_with_offer = 5;
	// In the first book the offer starts at chapter 5: chapter 4 gives null, chapter 5 passes. In
	// later books it passes from the first chapter.
	const bool isEarly = chapter.bookInSeries == 1 && chapter.chapterNumber < first_chapter_with_offer;
	if (chapter.bookId != "ps" || chapter.bookInSeries < 1 || isEarly)
		return nullptr;
	const Lobby_Book book = GetDataForBookIdOrNull("ps9");
	const bool isForSale = book && book->bookManifest.isExclusiveCollectionBook && !BookIsBought(*book);
	return isForSale && book->chapterManifest ? book : nullptr;
}
