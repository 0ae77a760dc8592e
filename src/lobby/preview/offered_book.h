#pragma once

#include "lobby/covers/book_covers.h"
#include "lobby/covers/book_tags.h"

// A book that a window offers to the player: its picture, its title, a few of its tags, and how far he has read. In the
// views: the type Window_Book, with this class as its `kind`.
class Cover_Offered_Book : public Cover_Single_Book
{
public:
	void Parts(View_Parts& parts) override;
	void RefreshTimers() override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;
	// The picture without the title, which stands beside it.
	const Picture& PictureOf(const BookCovers& covers) const override { return covers.loading; }

private:
	Ref<Layout_Book_Recommended_Tags> tagsLayout;
	// How many of the book's tags it names.
	int tagNum = 3;
	// For a window that has no countdown of its own.
	Ref<Tag_Daily_Free_Key_Cover> dailyFreeKeyTag;
};
