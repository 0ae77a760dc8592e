#pragma once

#include "lobby/pages/books_group.h"

class Mediator_UI_Book_Shelf_Group_Window;

class Window_UI_Book_Shelf_Group
	: public Window_Books_Grid<Window_UI_Book_Shelf_Group, Mediator_UI_Book_Shelf_Group_Window>
{
public:
	void Parts(View_Parts& parts) override;

	// It changes the look of the window.
	Node edit;
	Button deleteItem;
	Text deleteCaption;
	Node btnSelectAll;
	Node btnUnSelectAll;
};

// All books behind a tab of the shelf. While they are edited, a tap picks a book, and what is picked can be taken off
// the shelf.
class Mediator_UI_Book_Shelf_Group_Window
	: public Mediator_Books_Grid<Mediator_UI_Book_Shelf_Group_Window, Window_UI_Book_Shelf_Group>
{
public:
	static constexpr char Name[] = "Mediator_UI_Book_Shelf_Group_Window";
	static constexpr Window_Source source{"UIBookShelfGroup"};
	Mediator_UI_Book_Shelf_Group_Window(Window_UI_Book_Shelf_Group& window, Facade& facade);

	// With 0 the books that the player has read, with 1 those that he has collected.
	void Show(int index);

	// Switches edit mode on or off. Either way, no book is selected then.
	void EnterEdit(bool state);
	void SetAllBookSelectState(bool state);
	void DeleteBook();

private:
	void ShowSelection(Template_Common_Book_Cover& cover);
	void RefreshSelectCount(const std::string& bookId, bool isOn);
	void RefreshDeleteCount() const;

	int Index = 1;
	// The full ids of the books that are picked.
	std::vector<std::string> _currSelectBookList;
};
