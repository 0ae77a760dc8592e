#pragma once

#include "lobby/covers/series_strip.h"
#include "lobby/preview/offered_book.h"
#include "ui/widgets/countdown.h"
#include "ui/window/window.h"

class Mediator_Daily_Free_Key_Books_Window;

// The gift of the day: books whose chapters cost no key until tomorrow, one after the other. The player reads the one
// that he sees, or looks at the next.
class Window_UI_Daily_Free_Key_Books
	: public Window_View<Window_UI_Daily_Free_Key_Books, Mediator_Daily_Free_Key_Books_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Cover_Offered_Book> quickPlayBookCover;
	Ref<Series_More_Books_In> moreBooksInSeries;
	Ref<Countdown> timer;
	Text nextCaption;
};

// The window opens at most once per run of the game.
class Mediator_Daily_Free_Key_Books_Window
	: public Window_Mediator<Mediator_Daily_Free_Key_Books_Window, Window_UI_Daily_Free_Key_Books>
{
public:
	static constexpr char Name[] = "Mediator_Daily_Free_Key_Books_Window";
	static constexpr Window_Source source{"Window_UI_Daily_Free_Key_Books"};
	using Window_Mediator::Window_Mediator;

	// Only when there is a gift.
	void Show();
	void OnReadBook();
	void OnCollectBook();

private:
	void ShowFirstBook();

	bool isFirst = true;
	// Those that he has not looked at yet, the one on show first.
	std::vector<Lobby_Book> bookList;
};
