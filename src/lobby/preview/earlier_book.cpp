/*
 * Steps in when an earlier book lies unfinished, and offers two ways on. The check returns true
 * once the window is shown, so the caller can hold back; one button stores a mark for the current
 * book, the other leads to the preview of the unfinished one.
 */
#include "lobby/preview/earlier_book.h"

#include "lobby/preview/open_book.h"

static const Window_Class<Window_UI_BookProgressConfirm, Mediator_BookProgressConfirm_Window> registered;

bool AskAboutEarlierBook(const Lobby_Book& book, Facade& facade)
{
	const Lobby_Book earlier = Proxy_Loaded_Lobby_Books::GetLastestUnCompleteBook(book);
	if (earlier)
		LoadWindow<Mediator_BookProgressConfirm_Window>(facade).Show(book, earlier);
	return bool(earlier);
}

void Window_UI_BookProgressConfirm::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts.Call("OnSkipConfirmClick", [this] { mediator->OnConfirmClick(); });
	parts.Call("OnJumpUncompleteBookClick", [this] { mediator->OnGoUnCompleteBookClick(); });
}

void Mediator_BookProgressConfirm_Window::Show(const Lobby_Book& currentBook, const Lobby_Book& unCompletedBook)
{
	_currentBook = currentBook;
	_unCompletedBook = unCompletedBook;
	Open();
}

void Mediator_BookProgressConfirm_Window::OnConfirmClick()
{
	// The mark goes into the progress of the current book, not into that of the unfinished one.
	ChangeProgress(_currentBook->GetFullId(), facade, [](auto& progress) { progress.neverShowConfirm = true; });
	Close({});
}

void Mediator_BookProgressConfirm_Window::OnGoUnCompleteBookClick()
{
	Close({});
	SendNotification(Command_Open_Book_Preview::OpenBookPreview, _unCompletedBook);
}
