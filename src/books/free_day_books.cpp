/*
 * Makes books free by moving the end time in their progress, either to the end of a day key or by
 * a bought day. Both ways write through ChangeProgress, then announce the book and ask for an
 * important synchronization. A check each second resets the times that have run out.
 */
#include "books/free_day_books.h"

#include "books/loaded_books.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "core/time/time_server.h"
#include "player/playthrough_profile.h"
#include "wallet/wallet.h"

#include <algorithm>

using namespace std::chrono_literals;

static const Made_At_Start<Proxy_Free_Day_Key_Books> freeDayKeyBooks;

bool Proxy_Free_Day_Key_Books::UseKey(const std::string& bookId, const Date& endTime)
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	wallet.ClearExpiredFreeDayKey();
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(bookId);
	// A key that ends no later than the present free time would gain nothing, so an equal end time
	// is refused too.
	if (!book || !wallet.HasFreeDayKey(endTime) || book->chapterProgress.freeEndTime >= endTime)
		return false;
	// The book becomes free before the key is spent, so a game that is killed in between doesn't take the key for
	// nothing.
	ChangeProgress(bookId, facade, [&](auto& progress) { progress.freeEndTime = endTime; });
	wallet.ConsumeFreeDayKey(endTime, false);
	TellFreeBook(bookId);
	return true;
}

void Proxy_Free_Day_Key_Books::AddBoughtDay(const std::string& bookId, int purchaseId)
{
	// The purchase may come late, when the catalogue no longer has the book.
	const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade);
	const Lobby_Book book = lobby ? lobby->GetDataForBookIdOrNull(bookId) : nullptr;
	// Without a loaded record the stored progress decides, so the day is added even while there is
	// no lobby.
	const auto before =
		book ? book->chapterProgress
			 : Utility_Book_Progress::GetChapterProgressFor(bookId).value_or(VO_Book_Progress_Current_Chapter());
	if (before.lastBoughtDay == purchaseId)
		return;
	// At noon, a book that is free until 18:00 today becomes free until 18:00 tomorrow, and one
	// that has run out until noon tomorrow. It is computed before the change, which runs on two
	// copies that must get the same end.
	const Date end = std::max<Date>(before.freeEndTime, Get<Proxy_Time_Server>(facade).GetUtcDateNow()) + 24h;
	ChangeProgress(bookId, facade, [&](auto& progress) {
		progress.lastBoughtDay = purchaseId;
		progress.freeEndTime = end;
	});
	TellFreeBook(bookId);
}

void Proxy_Free_Day_Key_Books::TellFreeBook(const std::string& bookId) const
{
	Get<Proxy_Player_Playthrough_Progress>(facade).AddCollectBookList(bookId);
	SendNotification(RefreshDailyFreeKeyTimers);
	SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important(bookId));
}

void Proxy_Free_Day_Key_Books::ClearEndTimes(const Date& time)
{
	// Removes one entry at most, so an equal time that was listed twice stays once.
	const auto found = std::ranges::find(endTimes, time);
	if (found != endTimes.end())
		endTimes.erase(found);
}

void Proxy_Free_Day_Key_Books::OnOneSecondHasPassed()
{
	const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade);
	if (!lobby)
		return;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// An empty date means no free time. Skipping it keeps the reset from being called each second
	// for books that were never free.
	for (const Lobby_Book& book : lobby->books)
		if (const auto& progress = book->chapterProgress; progress.freeEndTime != Date() && !progress.IsFree(now))
			Get<Proxy_Player_Playthrough_Progress>(facade).ResetFreeBookTime(book->GetFullId());
}
