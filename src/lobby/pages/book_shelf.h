#pragma once

#include "lobby/covers/series_strip.h"
#include "lobby/pages/books_page.h"
#include "lobby/pages/tab_window.h"
#include "lobby/preview/play_button.h"

// The large cover of the current book on the shelf, with its play button.
class Cover_Open_Book : public Cover_Lobby_Quick_Continue_Book
{
public:
	void Parts(View_Parts& parts) override;
	void RefreshTimers() override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;

private:
	Ref<Behavior_Play_Book_Button_Enabler> playButton;
};

class Mediator_Book_Shelf_Window;

// The player's own books: at the top the current one, below it those that he has read or those that he has collected.
class Window_UI_Book_Shelf : public Mediated_View<Window_UI_Book_Shelf, Mediator_Book_Shelf_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	void ShowHistory() const { historyTab.SetOn(true); }

	Ref<Books_Page> page;
	Ref<Behavior_Play_Book_Button_Enabler> playButton;
	Ref<Series_More_Books_In> moreBooksInSeries;
	Ref<Template_Book_List> bookList;
	// Seen while there are no books.
	Node defaultPanel;

private:
	Toggle collectionTab;
	Toggle historyTab;
};

class Mediator_Book_Shelf_Window : public Tab_Window<Mediator_Book_Shelf_Window, Window_UI_Book_Shelf>
{
public:
	static constexpr char Name[] = "Mediator_Book_Shelf_Window";
	static constexpr Window_Source source{"UIBookShelf"};
	static constexpr NavigationTab tab = NavigationTab::BookShelf;
	// The player has taken books off the shelf.
	static constexpr Topic<> UpdateBookShelfData{"UpdateBookShelfData"};
	// A tab was chosen: 0 for the books read, 1 for the books collected.
	static constexpr Topic<int> SelectIndex{"SelectIndex"};
	Mediator_Book_Shelf_Window(Window_UI_Book_Shelf& window, Facade& facade);

	int selectedIndex = 1;

	void OpenTab() override;
	void CloseTab() override;

	void OnPlayPressed() const;
	void JumpToUILobby() const;

private:
	void Refresh() override;
	void RefreshQuickContinue() const;

	bool wasOpened = false;
};

// The full ids of the books behind a tab of the shelf, the latest first.
const std::vector<std::string>& GetShelfBookIds(int index, const Facade& facade);
// The records of these books, without those that the lobby doesn't have.
std::vector<Lobby_Book> GetShelfBooks(int index, const Facade& facade);
