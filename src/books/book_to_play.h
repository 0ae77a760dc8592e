#pragma once

#include "core/notification.h"

#include <string>

// What every play button sends: the player wants to read a book, at the chapter where he is.
//	SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{book->GetFullId()});
struct Book_To_Play
{
	static constexpr Topic<Book_To_Play> TryPlayingBook{"Command_Try_Playing_Book"};

	std::string fullBookId;
	// The chapter is given away.
	bool isFree = false;
	// No advert comes before it.
	bool cancelInterstitialShowing = false;
};
