#pragma once

#include "books/loaded_books.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <array>

// What the play button of a book does, depending on how far the player has read. With the last three there is nothing
// to read.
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

// The play button of a book. In the views: the type Play_Button. When there is nothing to play, it is only a line of
// text.
class Behavior_Play_Book_Button_Enabler : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void RefreshButton(const VO_Lobby_Book_Data& book) const;
	// To be called first when the button is pressed. Refreshes the button, and returns false when the chapter now costs
	// a key that the button didn't show. The player then sees that, and may press again.
	bool CostsNoMoreThanSaid(const VO_Lobby_Book_Data& book) const;

private:
	// One for each Way_Into_Book.
	std::array<Node, 6> ways;
	Text ground;
	// Says that the chapter costs a key.
	Node playKeysParent;
};

// The name of the play button's look, which shows the pass or coupon that the book has.
const char* GroundOfPlayButton(const VO_Lobby_Book_Data& book);
// Whether the play button opens a chapter that costs the player a key.
bool CostsKey(const VO_Lobby_Book_Data& book);
// Whether the player's current chapter has to be opened with a key, even one that he keeps afterwards.
bool IsChapterNeedsToBeBought(const VO_Lobby_Book_Data& book, const Facade& facade);
