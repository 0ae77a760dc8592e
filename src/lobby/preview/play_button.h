#pragma once

#include "books/loaded_books.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <array>

// Where the way into a book leads, as far as the player has read. The last three lead nowhere yet.
enum class Way_Into_Book
{
	play,
	go_on,
	next_book,
	coming_soon,
	to_be_continued,
	the_end
};
Way_Into_Book WayInto(const VO_Lobby_Book_Data& book);
inline bool CanBeRead(const VO_Lobby_Book_Data& book)
{
	return WayInto(book) < Way_Into_Book::coming_soon;
}

// The way into a book, in words: the type Play_Button of the views. What can't be played is a quiet line in its place.
class Behavior_Play_Book_Button_Enabler : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void RefreshButton(const VO_Lobby_Book_Data& book) const;
	// For a press, which it follows first. False when the chapter costs a key by now and the button didn't say so: the
	// player sees that, and presses again if he likes it.
	bool CostsNoMoreThanSaid(const VO_Lobby_Book_Data& book) const;

private:
	// One for each Way_Into_Book.
	std::array<Node, 6> ways;
	Text ground;
	// Says that the chapter costs a key.
	Node playKeysParent;
};

// The kind of button that leads into the book: it tells which pass or coupon the book has.
const char* GroundOfPlayButton(const VO_Lobby_Book_Data& book);
// Whether the way into the book leads through a chapter that costs the player a key.
bool CostsKey(const VO_Lobby_Book_Data& book);
// Whether the chapter where the player is costs him a key.
bool IsChapterNeedsToBeBought(const VO_Lobby_Book_Data& book, const Facade& facade);
