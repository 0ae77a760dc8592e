#include "lobby/preview/offered_book.h"

static const Component_Class<Cover_Offered_Book> registered;

void Cover_Offered_Book::Parts(View_Parts& parts)
{
	Template_Common_Book_Cover::Parts(parts);
	parts("title", title);
	parts("tagsLayout", tagsLayout);
	parts.Value("tagNum", tagNum);
}

void Cover_Offered_Book::Fill(const VO_Lobby_Book_Data& ofBook)
{
	title.SetText(ofBook.bookManifest.previewBookName);
	tagsLayout->OnSetItem(ofBook.bookManifest.previewTags, tagNum);
}
