/*
 * Recommends a book when the player has done nothing in the lobby for a while. The step after the
 * lobby appears loads the list of books and starts the count, which goes up each second while no
 * window is open. A button click or a change of the window stack sets it back to zero. When it is
 * full, the next book of the list that the catalogue has is shown, and counting stops until the
 * next reset.
 */
#include "lobby/suggestions/idle_recommendation.h"

#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "ui/widgets/button_id.h"

static const Made_At_Start<Proxy_Standby_Mode_Recommend_Book> model;
static const Window_Class<Window_UI_Standby_Mode_Recommend_Book, Mediator_UI_Standby_Mode_Recommend_Book_Window>
	registered;

static const After_Lobby step("standby_recommendation", [](Facade& facade, Lobby_Source) -> Task<> {
	if (auto* window = Find<Mediator_UI_Standby_Mode_Recommend_Book_Window>(facade))
	{
		window->GetBroadcastsBooks();
		window->OnResetState();
	}
	co_return;
});

const std::vector<std::string> Proxy_Standby_Mode_Recommend_Book::defaultBooks = {
	"lp1", "ztq1", "sm1", "bts1", "wz1", "uc1", "zyr1", "wlk1", "sn1", "ym1"};

Config_Standby_Mode_Recommend_Book Proxy_Standby_Mode_Recommend_Book::GetStandbyModeRecommendBooksBroadcastInfo() const
{
	const auto config = Get<Proxy_Broadcasts>(facade).GetBestMatchPayload<Config_Standby_Mode_Recommend_Book>(
		Names_Broadcast::StandbyModeRecommendbook);
	// The flag tells whether the books come from a broadcast. NextBook and GetBroadcastsBooks both
	// depend on it.
	return config ? Config_Standby_Mode_Recommend_Book{true, config->books}
				  : Config_Standby_Mode_Recommend_Book{false, defaultBooks};
}

void Window_UI_Standby_Mode_Recommend_Book::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("panel", recommendedBookCover);
	parts("moreBooksInSeries", moreBooksInSeries);
	parts("recommendText", recommendText);
	parts("readNumberText", readNumberText);
	parts.Call("OnClickOpenDetail", [this] { mediator->OpenDetail(); });
}

Mediator_UI_Standby_Mode_Recommend_Book_Window::Mediator_UI_Standby_Mode_Recommend_Book_Window(
	Window_UI_Standby_Mode_Recommend_Book& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(ButtonClickInfo::ButtonClick, [this](const ButtonClickInfo&) {
		// A click restarts the count but doesn't turn it on if it was off.
		keepTime = 0;
		if (_window->GetNode().IsActive())
			Close({});
	});
	Hear({Command_Ticker::OneSecondHasPassed}, [this] { OnSecond(); });
	Hear({Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged}, [this] {
		OnResetState();
		// OnResetState looks only at the windows. This keeps the count off outside the lobby, even
		// with an empty stack.
		isStartKeepTime &= Get<Proxy_Current_Game_State>(this->facade).IsLobby();
	});
}

void Mediator_UI_Standby_Mode_Recommend_Book_Window::GetBroadcastsBooks()
{
	// A list from a broadcast is kept for good, while the default one is replaced as soon as a
	// broadcast matches at a later call.
	if (!configInfo.isBroadcast)
		configInfo = Get<Proxy_Standby_Mode_Recommend_Book>(facade).GetStandbyModeRecommendBooksBroadcastInfo();
}

void Mediator_UI_Standby_Mode_Recommend_Book_Window::OnResetState()
{
	keepTime = 0;
	isStartKeepTime = !Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow();
}

void Mediator_UI_Standby_Mode_Recommend_Book_Window::OnSecond()
{
	// The count goes up only while it is on, and the window comes in the second in which it
	// reaches showPopupTime.
	if (!isStartKeepTime || ++keepTime < showPopupTime)
		return;
	keepTime = 0;
	isStartKeepTime = false;
	if (!Get<Proxy_Current_Game_State>(facade).IsLobby())
		return;
	if (const Lobby_Book book = NextBook())
		Recommend(book);
}

// Goes round the list, beginning at the saved place, and tries each book at most once. With 10
// books and 9 saved, it takes the last one and saves 0. With 3 saved and that book not in the
// catalogue, it takes the one at 4 and saves 5. If none is found, or the list is empty, the saved
// place stays as it is.
Lobby_Book Mediator_UI_Standby_Mode_Recommend_Book_Window::NextBook() const
{
	// Each kind of list has its own saved place, so a broadcast doesn't disturb the round through
	// the default books.
	const char* key = configInfo.isBroadcast ? "broadcastBooks" : "notBroadcastBooks";
	const auto& books = configInfo.books;
	std::size_t place = std::size_t(preferences::GetInt(key));
	for (std::size_t tried = 0; tried < books.size(); ++tried)
	{
		// Also catches a place saved for a longer list.
		if (place >= books.size())
			place = 0;
		const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(books[place]);
		++place;
		if (!book)
			continue;
		preferences::SetInt(key, place < books.size() ? int(place) : 0);
		return book;
	}
	return nullptr;
}

void Mediator_UI_Standby_Mode_Recommend_Book_Window::Recommend(const Lobby_Book& book)
{
	// Kept for OpenDetail, which sends this book when the player taps.
	currentBook = book;
	const Manifest_Localized_Book& manifest = book->bookManifest;
	_window->recommendedBookCover->Show(book);
	_window->moreBooksInSeries->SetBookData(book);
	const std::string& readers = manifest.readingsCount;
	_window->readNumberText.SetText(readers.empty() ? "" : Format(ToLocalized("#HM_NP_D"), readers));
	_window->recommendText.SetText(ToLocalized(manifest.recommendation));
	Open();
}

void Mediator_UI_Standby_Mode_Recommend_Book_Window::OpenDetail()
{
	SendNotification(Template_Common_Book_Cover::LobbyBookPressed, currentBook);
	Close({});
}

// Ids that the catalogue doesn't have are left out, and the order of the others is kept.
std::string Mediator_UI_Standby_Mode_Recommend_Book_Window::GetAssignBook(const std::vector<std::string>& books) const
{
	std::vector<Lobby_Book> records;
	for (const std::string& id : books)
		if (const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id))
			records.push_back(book);
	return GetOtherAssignBook(records);
}

std::string Mediator_UI_Standby_Mode_Recommend_Book_Window::GetOtherAssignBook(const std::vector<Lobby_Book>& books)
{
	// Two rounds: first for a book not yet started, then for one not yet completed. If A is
	// completed, B started and C untouched, the result is C. Without C it is B, and with only A it
	// is empty.
	for (const auto isDone :
		{&VO_Book_Progress_Current_Chapter::hasAlreadyStarted, &VO_Book_Progress_Current_Chapter::hasCompleted})
		for (const Lobby_Book& book : books)
			if (!(book->chapterProgress.*isDone))
				return book->GetFullId();
	return {};
}
