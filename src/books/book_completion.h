#pragma once

#include "books/loaded_books.h"

// Decides whether the player has read a book up to where it goes at present, and tells those who count that.
class Command_Check_Book_Completion_Progress : public Command<Lobby_Book>
{
public:
	static constexpr Topic<Lobby_Book> CheckBookCompletionProgress{"CheckBookCompletionProgress"};
	// With the last chapter.
	static constexpr Topic<Chapter> AnalyticsPlayedToCurrentEndOfBook{"AnalyticsPlayedToCurrentEndOfBook"};
	explicit Command_Check_Book_Completion_Progress(Facade& facade) : Command(CheckBookCompletionProgress, facade) {}

	void Execute(const Lobby_Book& book) override;
};
