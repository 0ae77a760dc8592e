#pragma once

#include "books/book_to_play.h"
#include "books/loaded_books.h"

// The player wants to read. Unless something comes first, this sends him to the gate of the chapter where he is.
class Command_Try_Playing_Book : public Command<Book_To_Play>
{
public:
	explicit Command_Try_Playing_Book(Facade& facade) : Command(Book_To_Play::TryPlayingBook, facade) {}

	void Execute(const Book_To_Play& wanted) override;

private:
	bool IsAppTooOldFor(const Manifest_Chapter& chapter) const;
	// That of a book which is over.
	Lobby_Book GetSequel(const VO_Lobby_Book_Data& book) const;
};
