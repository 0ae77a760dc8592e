/*
 * Passes the book's chapter manifest on to those who count finished books, but only when
 * IsFullyRead holds.
 */
#include "books/book_completion.h"

#include "core/made_at_start.h"

static const Made_At_Start<Command_Check_Book_Completion_Progress> checkCompletion;

void Command_Check_Book_Completion_Progress::Execute(const Lobby_Book& book)
{
	if (Proxy_Loaded_Lobby_Books::IsFullyRead(*book))
		SendNotification(AnalyticsPlayedToCurrentEndOfBook, book->chapterManifest);
}
