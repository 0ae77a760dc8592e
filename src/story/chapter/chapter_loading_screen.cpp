/*
 * Keeps the loading screen's picture in step with the book whose chapter is being loaded.
 * ShowForBook stores the book before it applies the cover, since ApplyCover reads it; later
 * BookDataChanged messages replace the stored book and bring in a picture that arrived late.
 */
#include "story/chapter/chapter_loading_screen.h"

#include "platform/scene/view.h"

static const Window_Class<Screen_Chapter_Loading, Mediator_Chapter_Loading_Screen> registered;

void Screen_Chapter_Loading::Parts(View_Parts& parts)
{
	Window_UI_Loading::Parts(parts);
	parts("cover", cover);
	parts("coverShading", coverShading);
}

void Screen_Chapter_Loading::ApplyCover(const Picture& picture)
{
	cover.Show(picture);
	coverShading.SetActive(bool(picture));
}

Mediator_Chapter_Loading_Screen::Mediator_Chapter_Loading_Screen(Screen_Chapter_Loading& window, Facade& facade)
	: Mediator_Common_Loading_Window(Name, window, facade)
{
	Hear(Proxy_Loaded_Lobby_Books::BookDataChanged, [this](const Lobby_Book& book) { OnBookDataChanged(book); });
}

void Mediator_Chapter_Loading_Screen::OnBookDataChanged(const Lobby_Book& changed)
{
	// No book is stored before the first ShowForBook, and changes to other books must not alter
	// the cover.
	if (!_book || changed->GetFullId() != _book->GetFullId())
		return;
	_book = changed;
	// A picture that is shown stays, even when the lobby lets go of it.
	if (_book->covers && _book->covers->loading)
		ApplyCover();
}

void Mediator_Chapter_Loading_Screen::ShowForBook(Lobby_Book book)
{
	_book = std::move(book);
	SetActive(true);
	ShowAtTop();
	ApplyCover();
}

void Mediator_Chapter_Loading_Screen::ShowAtTop() const
{
	window->GetNode().MoveToFront();
}

void Mediator_Chapter_Loading_Screen::ApplyCover() const
{
	window->ApplyCover(_book->covers ? _book->covers->loading : Picture());
}
