#pragma once

#include "books/loaded_books.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// The way into a book, with the words that fit what the player has read of it: the type Play_Button of the views. What
// can't be played is a quiet line in its place.
class Behavior_Play_Book_Button_Enabler : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void RefreshButton(const VO_Lobby_Book_Data& book) const;

private:
	// The kind of button that tells which pass or coupon the book has.
	static const char* GroundOf(const VO_Lobby_Book_Data& book);
	const Node& WayInto(const VO_Lobby_Book_Data& book) const;

	Node playButtonParent;
	Node continueButtonParent;
	Node nextBookButtonParent;
	Node comingSoonButtonParent;
	Node toBeContinuedButtonParent;
	Node theEndButtonParent;
	Text ground;
	// Says that the chapter costs a key.
	Node playKeysParent;
};

// Whether the chapter where the player is costs him a key.
bool IsChapterNeedsToBeBought(const VO_Lobby_Book_Data& book, const Facade& facade);
