/*
 * Lets the player start a book or a chapter again. The window lists the chapters, and both a row
 * and the button for the whole book lead to Ask, which remembers the choice until it is confirmed.
 * OnConfirmResetBookClick then sends one of two commands, and both end in BeginAgain. That sets
 * back progress, story state and looks in the stored data before it tells the rest of the game and
 * asks for synchronization.
 */
#include "lobby/preview/reset_book.h"

#include "assets/localization.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/currency_tip.h"
#include "story/reader/player_data.h"
#include "ui/widgets/list_rows.h"

#include <numeric>

static const Made_At_Start<Command_Reset_Book> resetBook;
static const Made_At_Start<Command_Reset_Chapter> resetChapter;
static const Component_Class<BookResetItem> itemClass;
static const Window_Class<Window_UI_Book_Reset, Mediator_UI_Book_Reset_Window> windowClass;

namespace
{
// Null, and an error in the log, when no book is being previewed.
Lobby_Book GetPreviewedBook(const Facade& facade)
{
	// The preview knows only the chapter's manifest. The book's progress is in the lobby's data,
	// found through the manifest's id.
	const auto* previewed = Find<Proxy_Currently_Previewing_Book>(facade);
	const Lobby_Book book =
		previewed && previewed->chapterManifest
			? Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(previewed->chapterManifest->GetFullId())
			: nullptr;
	if (!book)
		Logger_Orvane::LogError("There is no book to start again");
	return book;
}

// The story forgets what has happened since this chapter began.
void GoBackTo(const Chapter& chapter, VO_Lobby_Book_Data& book, const Facade& facade)
{
	// A reference into the book's own data, so the changes below are in it when it is passed on
	// and saved.
	VO_Book_Progress_Current_Chapter& progress = book.chapterProgress;
	progress.chapterNumber = chapter->chapterNumber;
	// With both flags off, WayInto sees a chapter that is neither finished nor under way.
	progress.hasAlreadyStarted = progress.hasCompleted = false;
	Get<Proxy_Loaded_Lobby_Books>(facade).UpdateCurrentChapterDataOfBook(book);
	// The preview must follow, or a second reset would still start from the old chapter's
	// manifest.
	Get<Proxy_Currently_Previewing_Book>(facade).chapterManifest = chapter;
	Utility_Book_Progress::SetChapterProgressFor(book.GetFullId(), progress);
	// The empty values replace the saved story state. Progress alone would leave the old state
	// beside a chapter that is meant to begin anew.
	Utility_Book_Progress::SetStoryStateFor(book.GetFullId(), {}, {});
}

// The player's character wears again what she wore when the chapter began.
void ResetLooks(const Manifest_Chapter& chapter, const Facade& facade)
{
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	// The player data is set to this chapter first, so that the resets and Save below work on it
	// and not on what was loaded before.
	player.InitializeForChapter(chapter);
	player.ResetOutfitAndHaircutToLastCompletedChapter();
	player.ResetClosetStatus();
	player.Save(chapter);
	// The end of another book may still be on the screen, with a character of its own.
	if (const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade))
		player.InitializeForChapter(*playing->chapter);
	player.NotifyPlayerDataChanged();
}

void BeginAgain(int chapterNumber, bool asSomebodyNew, Topic<Chapter> report, Facade& facade)
{
	const Lobby_Book book = GetPreviewedBook(facade);
	if (!book)
		return;
	const std::string id = book->GetFullId();
	// Taken before GoBackTo moves the book. A player in chapter 5 who goes back to 2 is reported
	// with chapter 5.
	const Chapter before = book->chapterManifest;
	const Chapter chapter =
		Get<Proxy_Loaded_Book_Chapters_Manifests>(facade).GetForBookAndChapterNumber(id, chapterNumber);
	// When the book no longer has this chapter, the player keeps his place.
	if (!chapter)
		return;
	// Nothing has been changed up to here, so each early return above leaves the book as it was.
	GoBackTo(chapter, *book, facade);
	// Only a reset of the whole book does this. Going back to a chapter keeps the character. It
	// must precede ResetLooks, which saves the player data.
	if (asSomebodyNew)
		Get<Proxy_Player_Overall_Data>(facade).ResetForManifest_Chapter(*chapter);
	ResetLooks(*chapter, facade);
	// The notifications come after all the resets, so that listeners find the new state.
	facade.SendNotification(report, before);
	Get<Proxy_Player_Playthrough_Progress>(facade).SetBookVisibleInContinueSection(id, true);
	facade.SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
	facade.SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important(id));
}
}

void Command_Reset_Book::Execute()
{
	BeginAgain(VO_Book_Progress_Current_Chapter::FirstChapter, true, OnBookReset, facade);
}

void Command_Reset_Chapter::Execute(const int& chapterNumber)
{
	BeginAgain(chapterNumber, false, OnChapterReset, facade);
}

void BookResetItem::Parts(View_Parts& parts)
{
	parts("ContentText", ContentText);
	parts("ResetIcon", ResetIcon);
	parts("NormalLockIcon", NormalLockIcon);
	parts("currentMark", currentMark);
	parts("firstMark", firstMark);
	parts("lastMark", lastMark);
}

void BookResetItem::Created()
{
	// Set once for the row. It reads isReset and _selectIndex at the moment of the tap, so
	// UpdateItem may give the row another chapter. A tap on a locked row does nothing.
	GetNode().Get<Button>().OnTap([this] {
		if (isReset)
			_SelectClick(_selectIndex);
	});
}

void BookResetItem::UpdateItem(int index, int current, int last, std::function<void(int)> selectClick)
{
	_SelectClick = std::move(selectClick);
	_selectIndex = index;
	// Chapters count from 1, and the current one can be chosen too. With current 3 and last 5,
	// rows 1 to 3 can be reset, 4 and 5 show the lock, and 5 has the last mark. In a book with a
	// single chapter, row 1 carries all three marks.
	isReset = index <= current;
	ContentText.SetText(Format(ToLocalized("#PV_CN_TTL"), index));
	ResetIcon.SetActive(isReset);
	NormalLockIcon.SetActive(!isReset);
	currentMark.SetActive(index == current);
	firstMark.SetActive(index == 1);
	lastMark.SetActive(index == last);
}

void Window_UI_Book_Reset::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("ItemParent", ItemParent);
	parts("ResetItem", ResetItem);
	parts("ConfirmAgainPanel", ConfirmAgainPanel);
	parts("message", ConfirmAgainText);
	// No number stands for the whole book.
	parts.Call("OnResetBookClick", [this] { mediator->Ask(std::nullopt); });
	parts.Call("OnConfirmAgainClick", [this] { mediator->CloseQuestion(); });
	parts.Call("OnConfirmAgainSureClick", [this] { mediator->OnConfirmResetBookClick(); });
}

Mediator_UI_Book_Reset_Window::Mediator_UI_Book_Reset_Window(Window_UI_Book_Reset& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(Mediator_UI_Currency_Tip_Window::OnClosePanel, WhileOpen([this] { Close({}); }));
}

void Mediator_UI_Book_Reset_Window::Show(const VO_Lobby_Book_Data& book)
{
	const int last = book.bookManifest.availableChapters;
	// A negative count gives an empty list instead of a huge size. With last 3, iota fills in 1,
	// 2, 3.
	std::vector<int> chapters(std::size_t(std::max(0, last)));
	std::iota(chapters.begin(), chapters.end(), 1);
	ShowRows<BookResetItem>(_window->ItemParent, _window->ResetItem, chapters, [&](auto& row, int number) {
		// The callback that the row keeps captures only this mediator, not the book, whose
		// reference is valid only during Show.
		row.UpdateItem(number, book.chapterProgress.chapterNumber, last, [this](int chosen) { Ask(chosen); });
	});
	// For the previous book, the list may have been scrolled and the question left open.
	_window->ItemParent.SetAnchoredPosition({});
	_window->ConfirmAgainPanel->GetNode().SetActive(false);
	Open();
}

void Mediator_UI_Book_Reset_Window::Ask(std::optional<int> chapterNumber)
{
	// Kept for OnConfirmResetBookClick. Closing the question doesn't clear it, but each new
	// question sets it again.
	chapter = chapterNumber;
	// The test is whether a number is present, not whether it differs from zero.
	_window->ConfirmAgainText.SetText(ToLocalized(chapter ? "#PV_CT_CR_RRC_D" : "#PV_CT_CR_RRB_D"));
	_window->ConfirmAgainPanel->FadeIn();
}

void Mediator_UI_Book_Reset_Window::OnConfirmResetBookClick()
{
	Close({});
	if (chapter)
		SendNotification(Command_Reset_Chapter::OnChapterResetPressed, *chapter);
	else
		SendNotification(Command_Reset_Book::OnBookResetPressed);
}
