#pragma once

#include "books/loaded_books.h"
#include "ui/window/window.h"

class Mediator_BookProgressConfirm_Window;

class Window_UI_BookProgressConfirm
	: public Window_View<Window_UI_BookProgressConfirm, Mediator_BookProgressConfirm_Window>
{
public:
	void Parts(View_Parts& parts) override;
};

// The player opens a later book of a series while an earlier one lies unfinished: does he want to go back to that one,
// or never to be asked again for this one?
class Mediator_BookProgressConfirm_Window
	: public Window_Mediator<Mediator_BookProgressConfirm_Window, Window_UI_BookProgressConfirm>
{
public:
	static constexpr char Name[] = "Mediator_BookProgressConfirm_Window";
	static constexpr Window_Source source{"Window_UI_BookProgressConfirm"};
	using Window_Mediator::Window_Mediator;

	void Show(const Lobby_Book& currentBook, const Lobby_Book& unCompletedBook);
	void OnConfirmClick();
	void OnGoUnCompleteBookClick();

private:
	Lobby_Book _currentBook;
	Lobby_Book _unCompletedBook;
};

// Opens that window if an earlier book lies unfinished, and returns whether it did. To be called before the player
// begins the book, and before the time of a pass for it starts.
bool AskAboutEarlierBook(const Lobby_Book& book, Facade& facade);
