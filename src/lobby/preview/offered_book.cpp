/*
 * Adds to a book's cover as many of its tags as the view asks for, and refreshes the tag of the
 * free key where the view has one.
 */
#include "lobby/preview/offered_book.h"

static const Component_Class<Cover_Offered_Book> registered;

void Cover_Offered_Book::Parts(View_Parts& parts)
{
	Cover_Single_Book::Parts(parts);
	parts("tagsLayout", tagsLayout);
	parts.Value("tagNum", tagNum);
	parts.Optional("dailyFreeKeyTag", dailyFreeKeyTag);
}

void Cover_Offered_Book::RefreshTimers()
{
	if (dailyFreeKeyTag)
		dailyFreeKeyTag->Show(*GetBook());
}

void Cover_Offered_Book::Fill(const VO_Lobby_Book_Data& ofBook)
{
	Cover_Single_Book::Fill(ofBook);
	tagsLayout->OnSetItem(ofBook.bookManifest.previewTags, tagNum);
	RefreshTimers();
}
