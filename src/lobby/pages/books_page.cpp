/*
 * Shows rows of books on a scrolling page and puts off making a row's covers until the row scrolls
 * into view. A row gets its books through Show and is then queued on the page; LateUpdate takes it
 * from the queue and calls Appear, which hands the books to the covers. The scroll position also
 * drives the bar at the top.
 */
#include "lobby/pages/books_page.h"

#include "assets/localization.h"
#include "books/book_lists.h"

#include <algorithm>

namespace
{
const Component_Class<Template_Book_List> listClass;
const Component_Class<Books_Page> pageClass;
}

void Template_Book_List::Parts(View_Parts& parts)
{
	parts.Optional("bookListTitle", bookListTitle);
	parts("parentCoversTo", covers);
	parts.Optional("bookListImage", bookListImage);
	parts.Optional("viewAllButton", viewAllButton);
	parts.Optional("timer", TimerText);
	parts.Call(
		"OnViewAllButtonClick", [this] { Facade::GetInstance().SendNotification(ShowLobbyBooksGroup, groupName); });
}

void Template_Book_List::Show(std::string group, std::vector<Lobby_Book> groupBooks)
{
	groupName = std::move(group);
	GetNode().SetName("Booklist " + groupName);
	bookListTitle.SetText(ToLocalized(groupName));
	// Set before ShowBooks, which fills the covers at once if the row has already appeared. The
	// function holds a copy of the flag and passes over covers that aren't lobby tiles.
	covers->onCoverShown = [isLimited = Proxy_Lobby_Book_List::IsLimited(groupName)](
							   Template_Common_Book_Cover& cover) {
		if (auto* tile = dynamic_cast<Template_Lobby_Book_Cover*>(&cover))
			tile->SetLimited(isLimited);
	};
	ShowBooks(std::move(groupBooks));
}

void Template_Book_List::ShowBooks(std::vector<Lobby_Book> groupBooks)
{
	books = std::move(groupBooks);
	// Until the row has appeared, the books are only kept for Appear.
	if (hasAppeared)
		covers->ShowBooks(books);
}

void Template_Book_List::ShowIcon(const Picture& icon) const
{
	bookListImage.Show(icon);
}

void Template_Book_List::Appear()
{
	hasAppeared = true;
	covers->ShowBooks(books);
	FadeBookCover(GetNode());
}

void Books_Page::Parts(View_Parts& parts)
{
	parts("quickPlayBookCover", quickPlayBookCover);
	parts("scrollRect", scrollRect);
	parts("bookListsContentParent", bookListsContentParent);
	parts("topOverlap", topOverlap);
	parts.Optional("stretchedTop", stretchedTop);
	parts.Value("topHeight", topHeight);
}

void Books_Page::Started()
{
	scrollRect->OnChange([this](Vec2) { OnScrollPositionChanged(); });
	OnScrollPositionChanged();
}

void Books_Page::OnScrollPositionChanged() const
{
	const float y = scrollRect->content.AnchoredPosition().y;
	// With a topHeight of 200, half is 100: the alpha is 0 up to y = 100, 0.5 at 150 and 1 from
	// 200 on. A height of 0 would mean a division by zero, so the alpha is 0 then.
	const float half = topHeight / 2;
	topOverlap.SetAlpha(half > 0 ? std::clamp((y - half) / half, 0.f, 1.f) : 0);
	stretchedTop.SetSizeDelta({0, std::max(0.f, -y)});
}

void Books_Page::AddBookListToShowQueue(const Ref<Template_Book_List>& bookList)
{
	bookList->GetNode().SetAlpha(0);
	BookListShowQueue.push_back(bookList);
}

// Lets at most one row appear in each frame, because each creates its covers.
void Books_Page::LateUpdate()
{
	if (BookListShowQueue.empty())
		return;
	const auto bookList = BookListShowQueue.front();
	// Corner 0 is the bottom left, corner 1 the top left. Only the front row is measured: while
	// its top is below the view, the rows behind it are lower still.
	const float bottom = scrollRect->GetNode().WorldCorners()[0].y;
	if (bookList && bookList->GetNode().WorldCorners()[1].y <= bottom)
		return;
	// A null entry is taken out as well, or it would block the rows behind it.
	BookListShowQueue.erase(BookListShowQueue.begin());
	if (bookList)
		bookList->Appear();
}
