/*
 * Shows the player's own books: the current one as a large cover, and below it the list behind the
 * chosen tab. Switching a tab on sends SelectIndex, the mediator stores the index, and Refresh
 * builds the page anew from the two lists in the player's profile. Changes to the books reach the
 * same Refresh through other topics. Playing starts from the book in the large cover, not from the
 * list.
 */
#include "lobby/pages/book_shelf.h"

#include "books/book_lists.h"
#include "books/book_to_play.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/pages/shelf_group.h"
#include "lobby/preview/open_book.h"
#include "player/playthrough_profile.h"
#include "story/chapter/load_chapter.h"

static const Component_Class<Cover_Open_Book> openBook;
static const Window_Class<Window_UI_Book_Shelf, Mediator_Book_Shelf_Window> registered;

const std::vector<std::string>& GetShelfBookIds(int index, const Facade& facade)
{
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// Any index other than 0 means the collected books.
	return index == 0 ? profile.GetHistoryBookList() : profile.GetCollectBookList();
}

// Keeps the order of the ids, which lets RefreshQuickContinue take the first book as the latest.
std::vector<Lobby_Book> GetShelfBooks(int index, const Facade& facade)
{
	std::vector<Lobby_Book> books;
	const auto& loaded = Get<Proxy_Loaded_Lobby_Books>(facade);
	for (const std::string& id : GetShelfBookIds(index, facade))
		if (const Lobby_Book book = loaded.GetDataForBookIdOrNull(id))
			books.push_back(book);
	return books;
}

void Cover_Open_Book::Parts(View_Parts& parts)
{
	Cover_Lobby_Quick_Continue_Book::Parts(parts);
	parts("playButton", playButton);
}

void Cover_Open_Book::Fill(const VO_Lobby_Book_Data& ofBook)
{
	Cover_Lobby_Quick_Continue_Book::Fill(ofBook);
	playButton->RefreshButton(ofBook);
}

// A hidden cover is left alone; Fill refreshes the button whenever a book is put in.
void Cover_Open_Book::RefreshTimers()
{
	// The chapter may cost a key from now on, or none.
	if (GetNode().IsActiveInTree())
		playButton->RefreshButton(*GetBook());
}

void Window_UI_Book_Shelf::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("page", page);
	parts("playButton", playButton);
	parts("moreBooksInSeries", moreBooksInSeries);
	parts("bookList", bookList);
	parts("defaultPanel", defaultPanel);
	parts("collectionTab", collectionTab);
	parts("historyTab", historyTab);
	parts.Call("OnPlayPressed", [this] { mediator->OnPlayPressed(); });
	parts.Call("JumpToUILobby", [this] { mediator->JumpToUILobby(); });
}

void Window_UI_Book_Shelf::Created()
{
	const auto choose = [](const Toggle& tab, int index) {
		tab.OnChange([index](bool isOn) {
			// A toggle also reports when it is switched off. Without this test, the tab being left
			// would send its index as well.
			if (isOn)
				Facade::GetInstance().SendNotification(Mediator_Book_Shelf_Window::SelectIndex, index);
		});
	};
	choose(historyTab, 0);
	choose(collectionTab, 1);
}

Mediator_Book_Shelf_Window::Mediator_Book_Shelf_Window(Window_UI_Book_Shelf& view, Facade& facade)
	: Tab_Window(view, facade)
{
	view.page->AddBookListToShowQueue(view.bookList);
	Hear({Command_Update_Quick_Continue_Book::UpdateQuickContinueUI, UpdateBookShelfData,
			 Proxy_Player_Playthrough_Progress::UpdateCollectData},
		[this] { Refresh(); });
	Hear(SelectIndex, [this](const int& index) {
		// Stored first, because Refresh reads it to pick the list.
		selectedIndex = index;
		Refresh();
	});
	Hear(Command_Load_Chapter_Contents::LoadBookContents, [this] {
		// The lobby may be gone by now.
		if (window)
			window->page->quickPlayBookCover->GetNode().SetInteractable(false);
	});
}

// The exchange makes the check for an empty collection happen at the first opening only, so later
// openings keep the tab that was chosen. ShowHistory only switches the toggle; the index follows
// through SelectIndex.
void Mediator_Book_Shelf_Window::OpenTab()
{
	// A player who has begun a book but collected none would at first see an empty list.
	if (!std::exchange(wasOpened, true) && GetShelfBooks(1, facade).empty() && !GetShelfBooks(0, facade).empty())
		window->ShowHistory();
	Tab_Window::OpenTab();
}

void Mediator_Book_Shelf_Window::CloseTab()
{
	// The group window has a mediator of its own, so closing the tab alone wouldn't take it along.
	CloseWindows(facade, {Mediator_UI_Book_Shelf_Group_Window::Name});
	Tab_Window::CloseTab();
}

void Mediator_Book_Shelf_Window::Refresh()
{
	// The catalogue of another language may have none of the player's books.
	const bool hasBooks = !GetShelfBooks(0, facade).empty() || !GetShelfBooks(1, facade).empty();
	window->defaultPanel.SetActive(!hasBooks);
	window->page->GetNode().SetActive(hasBooks);
	// RefreshQuickContinue takes the first book of a list and must not run when both are empty.
	if (!hasBooks)
		return;
	RefreshQuickContinue();
	const auto books = GetShelfBooks(selectedIndex, facade);
	// The chosen tab can be empty although the other isn't: with three books read and none
	// collected, index 1 shows an empty list without this button.
	window->bookList->viewAllButton.SetActive(!books.empty());
	window->bookList->Show(Proxy_Lobby_Book_List::BookShelfHistory, books);
}

// The book that the player is reading, else the one that he collected last.
void Mediator_Book_Shelf_Window::RefreshQuickContinue() const
{
	const auto history = GetShelfBooks(0, facade);
	const auto books = history.empty() ? GetShelfBooks(1, facade) : history;
	const auto& cover = window->page->quickPlayBookCover;
	cover->Show(books.front());
	// Stays off when the cover shows a book that is only collected.
	cover->readingObj.SetActive(!history.empty());
	window->moreBooksInSeries->SetBookData(books.front());
}

void Mediator_Book_Shelf_Window::OnPlayPressed() const
{
	const Lobby_Book& book = window->page->quickPlayBookCover->GetBook();
	// Asked right before the start, because the cost may have changed since the button was last
	// refreshed. If the answer is no, nothing is sent.
	if (window->playButton->CostsNoMoreThanSaid(*book))
		SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{book->GetFullId()});
}

void Mediator_Book_Shelf_Window::JumpToUILobby() const
{
	Get<Mediator_Navigation_Bar>(facade).LeadTo(NavigationTab::Books);
	Get<Mediator_Lobby_Window>(facade).ClickHomeBtn();
}
