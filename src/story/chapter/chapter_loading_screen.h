#pragma once

#include "books/loaded_books.h"
#include "ui/window/loading_window.h"

class Mediator_Chapter_Loading_Screen;

// Shows the book's own picture while one of its chapters is being loaded.
class Screen_Chapter_Loading
	: public Mediated_View<Screen_Chapter_Loading, Mediator_Chapter_Loading_Screen, Window_UI_Loading>
{
public:
	void Parts(View_Parts& parts) override;

	// Without a picture, only the dark background is seen.
	void ApplyCover(const Picture& picture) override;

private:
	Image cover;
	// Lies over the cover, so that the tip can be read.
	Node coverShading;
};

class Mediator_Chapter_Loading_Screen : public Mediator_Common_Loading_Window
{
public:
	static constexpr char Name[] = "Mediator_Chapter_Loading_Screen";
	static constexpr Window_Source source{"UIScreen_Chapter_Loading"};
	Mediator_Chapter_Loading_Screen(Screen_Chapter_Loading& window, Facade& facade);

	// A picture that is still being fetched appears when it is there.
	void ShowForBook(Lobby_Book book);
	void ShowAtTop() const;

private:
	void OnBookDataChanged(const Lobby_Book& changed);
	void ApplyCover() const;

	Lobby_Book _book;
};
