/*
 * Answers a request to read a book by going through the things that may come before the chapter,
 * in order of priority. Execute looks the book up by its id and leaves at the first that applies:
 * a missing chapter, an outdated app, progress made elsewhere, a finished book with a sequel, or a
 * question about an earlier book. Only a request that passes them all reaches
 * Command_Unlock_And_Play_Chapter, which deals with keys, prices and loading.
 */
#include "lobby/preview/play_book.h"

#include "accounts/synchronization.h"
#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "lobby/preview/earlier_book.h"
#include "lobby/preview/open_book.h"
#include "lobby/preview/unlock_chapter.h"
#include "onboarding/soft_start.h"
#include "platform/app/device.h"
#include "platform/data/text.h"
#include "story/reader/playback.h"
#include "ui/messages/update_windows.h"

static const Made_At_Start<Command_Try_Playing_Book> tryPlaying;

void Command_Try_Playing_Book::Execute(const Book_To_Play& wanted)
{
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(wanted.fullBookId);
	if (!book || !book->chapterManifest)
		return Logger_Orvane::LogError(Format("There is no chapter to play of book {0}", wanted.fullBookId));
	if (IsAppTooOldFor(*book->chapterManifest))
		return LoadWindow<Mediator_Critical_Update_UI>(facade).ShowUI();
	// The player has read further on another phone. The lobby tells him so and shows that progress.
	if (Get<Mediator_Synchronization_Wrapper>(facade).IsOvertaken())
		return Get<Proxy_Current_Game_State>(facade).IsChapter()
				   ? SendNotification(Command_Parse_Next_Cmd_And_Continue::UnloadStoryAndGoToLobby, false)
				   : SendNotification(App::ReloadLobby, false);
	if (const Lobby_Book sequel = GetSequel(*book))
		return SendNotification(Command_Open_Book_Preview::OpenBookPreview, sequel);
	// Sent before the question below, so it goes out even if that question then holds the chapter
	// back.
	if (auto* softStart = Find<Proxy_Soft_Start>(facade); softStart && softStart->IsAvailable())
		SendNotification(Proxy_Soft_Start::AnalyticsSoftStart2ndChapter, wanted.fullBookId);
	if (AskAboutEarlierBook(book, facade))
		return;
	// saidPrice stays at -1, so an unbought book of the exclusive collection with a price of 0 or
	// more leads to its preview before anything is charged.
	SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
		Unlock_Chapter_Config{.isFree = wanted.isFree,
			.cancelInterstitialShowing = wanted.cancelInterstitialShowing,
			.chapterManifest = book->chapterManifest});
}

bool Command_Try_Playing_Book::IsAppTooOldFor(const Manifest_Chapter& chapter) const
{
	// An app version that can't be parsed counts as new enough, and so does one equal to the
	// required version.
	const auto app = Version::FromString(device::AppVersion());
	return app && *app < chapter.requiredAppVersion;
}

Lobby_Book Command_Try_Playing_Book::GetSequel(const VO_Lobby_Book_Data& book) const
{
	// While more chapters are due, even a fully read book isn't over. If the next book isn't
	// loaded, lock() gives null and Execute goes on with this one.
	const bool isOver = Proxy_Loaded_Lobby_Books::IsFullyRead(book) && book.bookManifest.isFullyReleased;
	return isOver ? book.nextBookData.lock() : nullptr;
}
