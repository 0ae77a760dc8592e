#include "lobby/preview/offered_book.h"

#include "assets/localization.h"

static const Component_Class<Cover_Offered_Book> registered;

void Cover_Offered_Book::Parts(View_Parts& parts)
{
	Template_Common_Book_Cover::Parts(parts);
	parts("title", title);
	parts("tagsLayout", tagsLayout);
	parts.Value("tagNum", tagNum);
	parts("newFlag", newFlag);
	parts("bookStateText", bookStateText);
	parts("progressText", progressText);
	parts.Optional("dailyFreeKeyTag", dailyFreeKeyTag);
}

void Cover_Offered_Book::RefreshTimers()
{
	if (dailyFreeKeyTag)
		dailyFreeKeyTag->Show(*GetBook());
}

void Cover_Offered_Book::Fill(const VO_Lobby_Book_Data& ofBook)
{
	title.SetText(ofBook.bookManifest.previewBookName);
	tagsLayout->OnSetItem(ofBook.bookManifest.previewTags, tagNum);
	newFlag.SetActive(ofBook.bookManifest.isNew);
	bookStateText.SetText(ToLocalized(ofBook.bookManifest.isCompleted ? "#HM_SS_DN_D" : "#HM_SS_OG_D"));
	progressText.SetText(ChapterProgressText(ofBook));
	RefreshTimers();
}
