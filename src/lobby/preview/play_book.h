#pragma once

#include "books/book_to_play.h"
#include "books/loaded_books.h"

// The player wants to read a book. Unless something else comes first, such as an update or a question,
// Command_Unlock_And_Play_Chapter then opens his current chapter.
class Command_Try_Playing_Book : public Command<Book_To_Play>
{
public:
	explicit Command_Try_Playing_Book(Facade& facade) : Command(Book_To_Play::TryPlayingBook, facade) {}

	void Execute(const Book_To_Play& wanted) override;

private:
	bool IsAppTooOldFor(const Manifest_Chapter& chapter) const;
	// The next book of the series when this one is finished. Otherwise null.
	Lobby_Book GetSequel(const VO_Lobby_Book_Data& book) const;
};
