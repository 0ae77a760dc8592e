/*
 * Fills the lobby's three pages and keeps them up to date. BuildAndFillLobbyLayout passes the
 * books to the view; after that, notifications and a tick each second refresh the banner, the card
 * of the current book, the ranking and the timer. Show and Hide switch the whole view, as the
 * navigation bar and the stack of full-screen windows ask for it. Both ways to start reading end
 * in OpenAssignBook, which sends the book's id.
 */
#include "lobby/pages/lobby_window.h"

#include "assets/localization.h"
#include "books/book_to_play.h"
#include "books/server_state.h"
#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/logger.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "core/time/time_texts.h"
#include "lobby/pages/books_group.h"
#include "lobby/pages/full_screen_windows.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/open_book.h"
#include "lobby/suggestions/idle_recommendation.h"
#include "player/playthrough_profile.h"
#include "shop/coupons.h"
#include "story/chapter/load_chapter.h"
#include "wallet/book_passes.h"

static const Window_Class<Window_UI_Lobby, Mediator_Lobby_Window> registered;

// Nothing is awaited here. The co_return only makes the function a coroutine, so that it can
// return a Task.
static const After_Lobby effects("lobby_effects", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Mediator_Lobby_Window>(facade).UpdateFx();
	co_return;
});

bool Mediator_Lobby_Window::shownAtLeastOnce = false;

void Window_UI_Lobby::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("content", content);
	parts("rotatingBroadcastPopup", rotatingBroadcastPopup);
	parts("discoverPage", discoverPage);
	parts("moreBooksInSeries", moreBooksInSeries);
	parts("flowersRankPanel", flowersRankPanel);
	parts("leaderboardNotification", leaderboardNotification);
	parts("cataloguePage", cataloguePage);
	parts("air", air);
	parts("discoverTab", discoverTab);
	parts("flowersTab", flowersTab);
	parts("catalogueTab", catalogueTab);
	parts("bookListTemplate", bookListTemplate);
	parts("continueBookListTemplate", continueBookListTemplate);
	parts("exclusiveTemplate_Book_List", exclusiveBookListTemplate);
	parts.Call("OnPlayPressed", [this] { mediator->OnPlayPressed(); });
	parts.Call("OnClickRead", [this] { mediator->OnOpenBook(); });
}

void Window_UI_Lobby::Created()
{
	// A toggle reports when it goes off as well as on, so each page is hidden by its own toggle
	// and none has to know the others.
	discoverTab.OnChange([this](bool isOn) { ShowPage(discoverPage->GetNode(), isOn); });
	flowersTab.OnChange([this](bool isOn) {
		ShowPage(flowersRankPanel->GetNode(), isOn);
		if (isOn)
			flowersRankPanel->Show();
	});
	catalogueTab.OnChange([this](bool isOn) { ShowPage(cataloguePage->GetNode(), isOn); });
}

bool Window_UI_Lobby::HasRoomForIcons() const
{
	// In units of the canvas: a finger is never quite still.
	constexpr float still = 12;
	// The position grows as the page scrolls up: at 8 there is still room, at 12 no more. A page
	// that is pulled down has a negative position and counts as being at the top.
	return discoverTab.IsOn() && discoverPage->scrollRect->content.AnchoredPosition().y < still;
}

void Window_UI_Lobby::ShowPage(const Node& page, bool isShown) const
{
	page.SetActive(isShown);
	// A toggle may change before the view has its mediator. Only the page that is shown asks for
	// the icons, as the one that goes would ask a second time for the same change.
	if (isShown && mediator)
		mediator->ShowIcons();
}

void Window_UI_Lobby::ShowGroups(const Book_Groups& groups)
{
	for (const auto& old : std::exchange(lists, {}))
		old->GetNode().Destroy();
	// The queue and limitedList refer to the old rows too. If they were kept, LateUpdate and
	// RefreshTimer would go on using rows that have been destroyed.
	discoverPage->ClearShowQueue();
	limitedList = {};
	const auto& icons = Get<Proxy_Lobby_Group_Icons>(Facade::GetInstance());
	for (const auto& [group, allBooks] : groups)
	{
		// A group of nothing but hidden sequels is empty after this and gets no row.
		const auto books = icons.WithoutHiddenSequels(group, allBooks);
		if (books.empty())
			continue;
		const Template& row = group == Proxy_Lobby_Book_List::ContinuePlayingGroup ? continueBookListTemplate
							  : group == Proxy_Lobby_Book_List::LobbyExclusiveCollectionGroup
								  ? exclusiveBookListTemplate
								  : bookListTemplate;
		const auto list = Instantiate(row, discoverPage->bookListsContentParent, true).Get<Template_Book_List>();
		list->Show(group, books);
		list->ShowIcon(icons.GetLobbyGroupIcon(group));
		if (Proxy_Lobby_Book_List::IsLimited(group))
			limitedList = list;
		// The rows must be queued in the order of the page, because LateUpdate looks only at the
		// first. Show has run by now, so Appear will find the books.
		discoverPage->AddBookListToShowQueue(list);
		lists.push_back(list);
	}
	content.SetActive(true);
}

Mediator_Lobby_Window::Mediator_Lobby_Window(Window_UI_Lobby& window, Facade& facade)
	: View_Mediator(Name, window, facade)
{
	Hear({Proxy_Loaded_Lobby_Books::BookDataChanged, Proxy_Book_Passes_Storage::OnPassActivated,
			 Proxy_Book_Passes_Storage::OnPassFinished},
		[this] { this->window->rotatingBroadcastPopup->OnRefreshBookData(BannerBooks(this->facade)); });
	Hear({Command_Ticker::OneSecondHasPassed}, [this] {
		RefreshTimer();
		PollRanking();
	});
	Hear({Proxy_Books_Server_State::BookLeaderboardChanged, Proxy_Books_Server_State::WeeklyBookLeaderboardChanged},
		[this] {
			// A page out of sight needs no refresh, since its tab calls Show when it is chosen.
			if (this->window && this->window->flowersRankPanel->IsSeen())
				this->window->flowersRankPanel->RefreshRank();
		});
	Hear({Proxy_Books_Server_State::LeaderboardSeen}, [this] { UpdateLeaderboardNotification(); });
	Hear(Command_Update_Quick_Continue_Book::UpdateQuickContinueUI,
		[this](const Lobby_Book& book) { UpdateQuickContinueUIForBook(book); });
	// The player has just used a coupon for this book, so it is the one that he wants to read.
	Hear(Proxy_Coupon_Storage::CouponStorageCouponActivated, [this](const Coupon& coupon) {
		const auto& books = Get<Proxy_Loaded_Lobby_Books>(this->facade);
		// The lookup gives null for an unknown book, and the card then stays as it is.
		UpdateQuickContinueUIForBook(books.GetDataForBookIdOrNull(coupon->redeemedForBook));
	});
	Hear(Command_Load_Chapter_Contents::LoadBookContents, [this] {
		// The lobby may be gone by now.
		if (this->window)
			this->window->discoverPage->quickPlayBookCover->GetNode().SetInteractable(false);
	});
}

void Mediator_Lobby_Window::UpdateQuickContinueUIForBook(const Lobby_Book& book) const
{
	if (!book)
		return;
	// The card and the strip of the series must change together, as both are about the same book.
	window->discoverPage->quickPlayBookCover->Show(book);
	window->moreBooksInSeries->SetBookData(book);
}

void Mediator_Lobby_Window::Show() const
{
	// The stack of full-screen windows calls this after each change that leaves it empty. Without
	// the early return, UpdateFx would start the effects' time anew even though the lobby was
	// already in view.
	if (window->GetNode().IsActive())
		return;
	window->GetNode().SetActive(true);
	UpdateFx();
	ShowIcons();
}

void Mediator_Lobby_Window::ShowIcons() const
{
	if (!Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow())
		SendNotification(SetActivePromotionIconsLayout, Name);
}

void Mediator_Lobby_Window::Hide() const
{
	window->GetNode().SetActive(false);
}

void Mediator_Lobby_Window::OpenTab()
{
	const auto* screens = Find<Mediator_Full_Screen_Lobby_Windows_Stack>(facade);
	// Without such a stack, no window can cover the lobby, so it is shown. With one open, the
	// lobby stays hidden until that stack shows it.
	if (!screens || !screens->HasAnyWindowsOpened())
		Show();
}

void Mediator_Lobby_Window::CloseTab()
{
	// The bar can still be tapped while the window of a group slides in.
	CloseWindows(facade, {Mediator_UI_Lobby_Books_Group_Window::Name});
	// This must come last: when the group's window reports that it is hidden, the stack of
	// full-screen windows may find itself empty and show the lobby again.
	Hide();
}

void Mediator_Lobby_Window::BuildAndFillLobbyLayout(const Proxy_Lobby_Book_List& books)
{
	// ShowGroups finds the limited row, so it must run before RefreshTimer. The call at the end
	// gives that row its text now instead of at the next tick.
	window->ShowGroups(books.lobbyBookList());
	window->cataloguePage->SetPage(books.catalogueBookList());
	window->rotatingBroadcastPopup->OnRefreshBookData(BannerBooks(facade));
	UpdateLeaderboardNotification();
	RefreshTimer();
}

void Mediator_Lobby_Window::OnPlayPressed() const
{
	const auto& card = window->discoverPage->quickPlayBookCover;
	const Lobby_Book& book = card->GetBook();
	// A book that can't be read now leads to its preview, and the cost isn't checked. With no book
	// on the card, the check is skipped as well, and OpenAssignBook logs the error.
	if (book && !CanBeRead(*book))
		return SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
	if (!book || card->CostsNoMoreThanSaid())
		OpenAssignBook(book);
}

void Mediator_Lobby_Window::OnOpenBook() const
{
	// Held by value, so the cost check and the start concern the same book even if the banner
	// moves on meanwhile.
	const Lobby_Book book = window->rotatingBroadcastPopup->SelectedBook();
	if (book && !window->rotatingBroadcastPopup->playBookButtonEnabler->CostsNoMoreThanSaid(*book))
		return;
	OpenAssignBook(book);
	// The recommendation may not exist, hence Find. It is closed only once the book has been
	// requested; when the cost check fails, it stays.
	if (auto* idle = Find<Mediator_UI_Standby_Mode_Recommend_Book_Window>(facade))
		idle->Close({});
}

void Mediator_Lobby_Window::OpenAssignBook(const Lobby_Book& book) const
{
	if (!book)
		return Logger_Orvane::LogError(
			"Cannot launch book from lobby play section. Currently previewing book id is empty");
	SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{book->GetFullId()});
}

void Mediator_Lobby_Window::RefreshTimer() const
{
	if (!window->limitedList)
		return;
	const Date end = Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption.finishDate;
	const Time_Span left = end - Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// With 30 seconds left the row stays; at exactly zero it goes. It is only made inactive, so a
	// later finish date brings it back at the next tick.
	window->limitedList->GetNode().SetActive(left > Time_Span());
	window->limitedList->TimerText.SetText(ConvertToDayAndHourShortTimerText(left));
}

void Mediator_Lobby_Window::UpdateLeaderboardNotification() const
{
	// The window is checked because LeaderboardSeen can arrive when the lobby is gone.
	if (window)
		window->leaderboardNotification->SetActive(
			!Get<Proxy_Books_Server_State>(facade).HasSeenLeaderboardToday(), true);
}

void Mediator_Lobby_Window::PollRanking() const
{
	auto& rankings = Get<Proxy_Books_Server_State>(facade);
	// Called every second, but the proxy decides whether a request is due. Forget starts it
	// without waiting for the result; BookLeaderboardChanged and WeeklyBookLeaderboardChanged are
	// what refresh the page.
	if (rankings.RequestWeeklyBookLeaderboardAvailable())
		Forget(rankings.GetWeeklyBookLeaderboards(true));
}

void ShowBookRanking(Facade& facade)
{
	if (!Get<Proxy_Current_Game_State>(facade).IsLobby())
		return;
	// The tab with the lobby comes first, then the ranking is chosen on it.
	Get<Mediator_Navigation_Bar>(facade).LeadTo(NavigationTab::Books);
	Get<Mediator_Lobby_Window>(facade).ClickRankButton();
}
