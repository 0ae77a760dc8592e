/*
 * Shows the books of one shelf in a grid and lets the player pick some and take them off.
 * _currSelectBookList is the record of what is picked: ShowSelection paints the covers from it,
 * and their selectEvent writes taps back to it. Entering and leaving edit mode both go through
 * SetAllBookSelectState, which sets the list, the covers, the buttons and the count together.
 */
#include "lobby/pages/shelf_group.h"

#include "assets/localization.h"
#include "core/lists/collection_extensions.h"
#include "lobby/pages/book_shelf.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"

static const Window_Class<Window_UI_Book_Shelf_Group, Mediator_UI_Book_Shelf_Group_Window> registered;

void Window_UI_Book_Shelf_Group::Parts(View_Parts& parts)
{
	Window_Books_Grid::Parts(parts);
	parts("edit", edit);
	parts("deleteItem", deleteItem);
	parts("deleteCaption", deleteCaption);
	parts("btnSelectAll", btnSelectAll);
	parts("btnUnSelectAll", btnUnSelectAll);
	parts.Call("OnClickEdit", [this] { mediator->EnterEdit(true); });
	parts.Call("OnClickCancel", [this] { mediator->EnterEdit(false); });
	parts.Call("SelectAllBook", [this] { mediator->SetAllBookSelectState(true); });
	parts.Call("UnSelectAllBook", [this] { mediator->SetAllBookSelectState(false); });
	parts.Call("DeleteBook", [this] { mediator->DeleteBook(); });
}

Mediator_UI_Book_Shelf_Group_Window::Mediator_UI_Book_Shelf_Group_Window(
	Window_UI_Book_Shelf_Group& window, Facade& facade)
	: Mediator_Books_Grid(window, facade)
{
	window.covers->onCoverShown = [this](Template_Common_Book_Cover& cover) { ShowSelection(cover); };
	// RefreshSelectCount changes only the list. The caption and the delete button follow through
	// this notification.
	Hear({Template_Book_Shelf_Cover::BookShelfSelect}, [this] { RefreshDeleteCount(); });
}

void Mediator_UI_Book_Shelf_Group_Window::Show(int index)
{
	Index = index;
	// Needs the new Index, because the count in the caption is taken from that shelf.
	EnterEdit(false);
	Open(ToLocalized(Index == 0 ? "#my_books_3" : "#directory_1"), _window->covers, GetShelfBooks(Index, facade));
}

void Mediator_UI_Book_Shelf_Group_Window::EnterEdit(bool state)
{
	// This node also serves as the record of edit mode: ShowSelection reads it, so it has to be
	// switched before the covers are painted.
	_window->edit.SetActive(state);
	SetAllBookSelectState(false);
}

// Only the covers in sight exist: one that comes into sight looks as it was left.
void Mediator_UI_Book_Shelf_Group_Window::ShowSelection(Template_Common_Book_Cover& cover)
{
	auto& shelfCover = dynamic_cast<Template_Book_Shelf_Cover&>(cover);
	// Unhooked while the cover is painted, so that setting its look can't write back to the list.
	shelfCover.selectEvent = {};
	shelfCover.SetBookEdit(_window->edit.IsActive());
	shelfCover.SelectBook(Contains(_currSelectBookList, cover.GetBook()->GetFullId()));
	shelfCover.selectEvent = [this](const std::string& bookId, bool isOn) { RefreshSelectCount(bookId, isOn); };
}

void Mediator_UI_Book_Shelf_Group_Window::SetAllBookSelectState(bool state)
{
	_currSelectBookList.clear();
	// Goes through the books of the grid, not the covers, so books out of sight are picked too.
	if (state)
		for (const Lobby_Book& book : _window->covers->GetBooks())
			_currSelectBookList.push_back(book->GetFullId());
	for (const auto& cover : _window->covers->Covers())
		ShowSelection(*cover);
	_window->btnSelectAll.SetActive(!state);
	_window->btnUnSelectAll.SetActive(state);
	RefreshDeleteCount();
}

void Mediator_UI_Book_Shelf_Group_Window::RefreshSelectCount(const std::string& bookId, bool isOn)
{
	// Removing the id first keeps it in the list at most once, even if the same cover reports
	// twice.
	std::erase(_currSelectBookList, bookId);
	if (isOn)
		_currSelectBookList.push_back(bookId);
}

void Mediator_UI_Book_Shelf_Group_Window::RefreshDeleteCount() const
{
	_window->deleteItem.SetInteractable(!_currSelectBookList.empty());
	// With 2 of 7 books picked, the caption ends in "2/7".
	_window->deleteCaption.SetText(Format("{0}   {1}/{2}", ToLocalized("#history_delect"), _currSelectBookList.size(),
		GetShelfBookIds(Index, facade).size()));
}

void Mediator_UI_Book_Shelf_Group_Window::DeleteBook()
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// The list is emptied before the loop, so no removed book stays picked.
	for (const std::string& bookId : std::exchange(_currSelectBookList, {}))
		Index == 0 ? profile.RemoveHistoryBook(bookId) : profile.RemoveCollectBook(bookId);
	_window->covers->ChangeBooks(GetShelfBooks(Index, facade));
	// Editing goes on after a deletion. This follows ChangeBooks so that the new covers are
	// painted and the total is that of the smaller shelf.
	EnterEdit(true);
	SendNotification(Mediator_Book_Shelf_Window::UpdateBookShelfData);
}
