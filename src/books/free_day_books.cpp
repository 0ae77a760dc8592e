#include "books/free_day_books.h"

#include "books/loaded_books.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "player/playthrough_profile.h"

#include <algorithm>

using namespace std::chrono_literals;

static const Made_At_Start<Proxy_Free_Day_Key_Books> freeDayKeyBooks;

void Proxy_Free_Day_Key_Books::RefreshFreeBookTime(std::string_view bookId, const Date& endTime, bool isBuy)
{
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(bookId);
	if (!book)
		return Logger_Orvane::LogError("Cannot make a book free that is not loaded: " + std::string(bookId));
	Date& freeEndTime = book->chapterProgress.freeEndTime;
	if (Get<Proxy_Time_Server>(facade).GetUtcDateNow() >= freeEndTime)
		freeEndTime = endTime;
	else
		freeEndTime = isBuy ? freeEndTime + 24h : std::max(freeEndTime, endTime);
	Utility_Book_Progress::SetChapterProgressFor(bookId, book->chapterProgress);
}

void Proxy_Free_Day_Key_Books::ClearEndTimes(const Date& time)
{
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
	for (const Lobby_Book& book : lobby->books)
		if (const auto& progress = book->chapterProgress; progress.freeEndTime != Date() && !progress.IsFree(now))
			Get<Proxy_Player_Playthrough_Progress>(facade).ResetFreeBookTime(book->GetFullId());
}
