#include "lobby/suggestions/free_key_books.h"

#include "assets/localization.h"
#include "books/free_day_books.h"
#include "core/after_lobby.h"
#include "player/playthrough_profile.h"
#include "wallet/wallet.h"

static const Window_Class<Window_UI_Daily_Free_Key_Books, Mediator_Daily_Free_Key_Books_Window> registered;

static const After_Lobby gift("free_key_books", [](Facade& facade, Lobby_Source) -> Task<> {
	if (!Get<Proxy_Player_Playthrough_Progress>(facade).FindDailyFreeKeyBooks().empty())
		OpenWindowInTurn<Mediator_Daily_Free_Key_Books_Window>(facade);
	co_return;
});

static const After_Lobby expiredKeys("expired_free_day_keys", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Proxy_Player_Monetary_Data>(facade).ClearExpiredFreeDayKey();
	co_return;
});

void Window_UI_Daily_Free_Key_Books::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("panel", quickPlayBookCover);
	parts("moreBooksInSeries", moreBooksInSeries);
	parts("countdown", timer);
	parts("nextCaption", nextCaption);
	parts.Call("OnClickReadBook", [this] { mediator->OnReadBook(); });
	parts.Call("OnClickCollectBook", [this] { mediator->OnCollectBook(); });
}

void Mediator_Daily_Free_Key_Books_Window::Show()
{
	// Another gift of the same run waits for the next one: taking it here would lose it.
	if (!isFirst)
		return;
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	const auto& books = Get<Proxy_Loaded_Lobby_Books>(facade);
	bookList.clear();
	for (const std::string& id : profile.FindDailyFreeKeyBooks())
		if (const Lobby_Book book = books.GetDataForBookIdOrNull(id); book && book->bookManifest.HasChaptersForKeys())
		{
			profile.RefreshFreeBookTime(id);
			bookList.push_back(book);
		}
	// The catalogue has none of them just now. The gift waits until they are back.
	if (bookList.empty())
		return;
	// Marked as taken only when the books are free: a game that ends in between gives it again.
	profile.GetDailyFreeKeyBooksBroadcastInfo();
	isFirst = false;
	Open();
	ShowFirstBook();
	SendNotification(Proxy_Free_Day_Key_Books::RefreshDailyFreeKeyTimers);
}

void Mediator_Daily_Free_Key_Books_Window::ShowFirstBook()
{
	const Lobby_Book& book = bookList.front();
	_window->quickPlayBookCover->Show(book);
	_window->moreBooksInSeries->SetBookData(book);
	_window->timer->Start(book->chapterProgress.freeEndTime, [this] { Close({}); });
	_window->nextCaption.SetText(ToLocalized(bookList.size() > 1 ? "#free_day_next" : "#free_day_keep"));
}

void Mediator_Daily_Free_Key_Books_Window::OnReadBook()
{
	SendNotification(Template_Common_Book_Cover::LobbyBookPressed, bookList.front());
	Close({});
}

void Mediator_Daily_Free_Key_Books_Window::OnCollectBook()
{
	bookList.erase(bookList.begin());
	if (bookList.empty())
		Close({});
	else
		ShowFirstBook();
}
