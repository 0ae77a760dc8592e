/*
 * Opens a window for one group of books, switching between two lists of covers: the exclusive
 * collection has its own.
 */
#include "lobby/books_group.h"

#include "assets/localization.h"

static const Window_Class<Window_UI_Lobby_Books_Group, Mediator_UI_Lobby_Books_Group_Window> registered;

void Window_UI_Lobby_Books_Group::Parts(View_Parts& parts)
{
	Window_Books_Grid::Parts(parts);
	parts("exclusiveCovers", exclusiveCovers);
}

void Mediator_UI_Lobby_Books_Group_Window::Show(std::string_view groupName, std::vector<Lobby_Book> books)
{
	// Compared by text key, so the choice doesn't depend on the player's language.
	const bool isExclusive = groupName == "#lobby_exclusive_collection";
	_window->exclusiveCovers->GetNode().SetActive(isExclusive);
	_window->covers->GetNode().SetActive(!isExclusive);
	Open(ToLocalized(groupName), isExclusive ? _window->exclusiveCovers : _window->covers, std::move(books));
}
