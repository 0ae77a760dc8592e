#pragma once

#include "books/loaded_books.h"

// Checks whether the player has read all chapters of a book that are out so far, and notifies those who count it.
class Command_Check_Book_Completion_Progress : public Command<Lobby_Book>
{
public:
	static constexpr Topic<Lobby_Book> CheckBookCompletionProgress{"CheckBookCompletionProgress"};
	// With the last chapter.
	static constexpr Topic<Chapter> AnalyticsPlayedToCurrentEndOfBook{"AnalyticsPlayedToCurrentEndOfBook"};
	// Only for a book that will get no more chapters. The body is its full id; its coupon is removed afterwards.
	static constexpr Topic<std::string> BookFinished{"Command_Check_Book_Completion_Progress.BookFinished"};
	explicit Command_Check_Book_Completion_Progress(Facade& facade) : Command(CheckBookCompletionProgress, facade) {}

	void Execute(const Lobby_Book& book) override;
};
