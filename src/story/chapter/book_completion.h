#pragma once

#include "books/loaded_books.h"

// Decides whether the player has read a book up to where it goes at present, and tells those who count that.
class Command_Check_Book_Completion_Progress : public Command<Lobby_Book>
{
public:
	static constexpr Topic<Lobby_Book> CheckBookCompletionProgress{"CheckBookCompletionProgress"};
	// With the last chapter.
	static constexpr Topic<Chapter> AnalyticsPlayedToCurrentEndOfBook{"AnalyticsPlayedToCurrentEndOfBook"};
	// With the id of a book of which no more chapters are to come, before its coupon is taken away.
	static constexpr Topic<std::string> BookFinished{"Command_Check_Book_Completion_Progress.BookFinished"};
	explicit Command_Check_Book_Completion_Progress(Facade& facade) : Command(CheckBookCompletionProgress, facade) {}

	void Execute(const Lobby_Book& book) override;
};
