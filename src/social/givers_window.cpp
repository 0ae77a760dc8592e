/*
 * Shows a book's two flower rankings, the total and the week's, from the boards that
 * Proxy_Books_Server_State keeps. ShowGivers gets the window, and Show sets the book before
 * anything is drawn, because ShowRows and the requests take its id from _bookData. No request
 * hands its answer to the rows: ShowRows looks the board up again, once LoadWeek has waited for it
 * or when a leaderboard change is heard.
 */
#include "social/givers_window.h"

#include "books/server_state.h"
#include "core/app/user_id.h"
#include "core/runner_coroutine.h"
#include "core/time/time_server.h"
#include "player/other_players.h"
#include "social/flower_window.h"

static const Window_Class<Window_UI_Flower_Ranking, Mediator_UI_Flower_Ranking_Window> registered;

void ShowGivers(const Lobby_Book& book, Facade& facade)
{
	if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Flower_Ranking_Window>(facade))
		window->Show(book);
}

void Window_UI_Flower_Ranking::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("AllSelect", AllSelect);
	parts("WeekSelect", WeekSelect);
	parts("TimerPanel", timer);
	parts("givers", givers);
	parts("NotPanel", NotPanel);
	parts("myrankItemPrefab", myrankItemPrefab);
	parts.Call("OnClickedOpenReward", [this] { mediator->OnClickedOpenReward(); });
	// In other windows, a tap on the podium opens this one.
	parts.Call("OnClickedOpenPlayerRank", [] {});
}

Mediator_UI_Flower_Ranking_Window::Mediator_UI_Flower_Ranking_Window(Window_UI_Flower_Ranking& window, Facade& facade)
	: Screen_Mediator(window, facade)
{
	window.WeekSelect.OnChange([this](bool) { ReFreshData(); });
	Hear({Proxy_Books_Server_State::UserLeaderboardChanged.name,
			 Proxy_Books_Server_State::WeeklyUserLeaderboardChanged.name},
		WhileOpen([this] { ShowRows(); }));
	Hear(Proxy_User_Metadata_Cache::SyncUserInfoChanged, [this] { RefreshGivers(_window->GetNode()); });
}

void Mediator_UI_Flower_Ranking_Window::Show(const Lobby_Book& book_Data)
{
	_bookData = book_Data;
	// Set before the toggle below is touched, as a change of tabs can already run ReFreshData,
	// which reads this flag.
	isFirstOpenWeek = true;
	_window->AllSelect.SetOn(true);
	ShowRows();
	Open();
	RunInScene(facade,
		WaitForRankings(
			{Get<Proxy_Books_Server_State>(facade).GetUserLeaderboards(_bookData->GetFullId(), false)}, facade));
}

void Mediator_UI_Flower_Ranking_Window::ReFreshData()
{
	// The toggle is listened to from the constructor on, so it can change before Show has given a
	// book.
	if (!_bookData)
		return;
	// While the total ranking is selected, && stops before the exchange, so the flag is used up
	// only by the week's tab.
	const bool isLoading = _window->WeekSelect.IsOn() && std::exchange(isFirstOpenWeek, false);
	if (isLoading)
		RunInScene(facade, LoadWeek());
	// Until the answer comes, the other ranking stays, so that the list isn't empty for a moment.
	const auto& known = Get<Proxy_Books_Server_State>(facade).GetPlayerFlowersRankData(RankPageType::WeeklyBookRank);
	// On the first visit to the week without a kept board, nothing is drawn here and LoadWeek does
	// it later. On a second visit isLoading is false, so the rows are drawn at once, even if there
	// is still no board.
	if (!isLoading || known.contains(_bookData->GetFullId()))
		ShowRows();
}

Task<> Mediator_UI_Flower_Ranking_Window::LoadWeek() const
{
	co_await Get<Proxy_Books_Server_State>(facade).GetWeeklyUserLeaderboards(_bookData->GetFullId(), true);
	// The window may have been closed during the wait, so the drawing depends on its still being
	// open.
	WhileOpen([this] { ShowRows(); })();
}

void Mediator_UI_Flower_Ranking_Window::ShowRows() const
{
	auto& rankings = Get<Proxy_Books_Server_State>(facade);
	const bool isWeek = _window->WeekSelect.IsOn();
	const auto& boards =
		rankings.GetPlayerFlowersRankData(isWeek ? RankPageType::WeeklyBookRank : RankPageType::BookRank);
	const auto board = boards.find(_bookData->GetFullId());
	// A copy, because the player's id is written into it and its rows are moved out below, while
	// the kept board has to stay whole.
	UserLeaderBoardsData shown = board == boards.end() ? UserLeaderBoardsData::Default() : board->second;
	shown.User.UserId = UidController::Id();
	_window->myrankItemPrefab->Show(shown.User);
	// Without the server's answer, nobody knows whether any place is taken.
	const bool isKnown = board != boards.end();
	_window->givers->GetNode().SetActive(isKnown);
	// Has to look at Leaderboards before the next step moves them away.
	_window->NotPanel.SetActive(isKnown && shown.Leaderboards.empty());
	// Both callbacks own the rows together, so these outlive this function for as long as the list
	// holds on to either callback.
	const auto rows = std::make_shared<const std::vector<UserLeaderboardData>>(std::move(shown.Leaderboards));
	_window->givers->Show(
		int(rows->size()), [rows](const Node& podium) { podium.GetDown<Flowers_Ranking_Items>(true)->Show(*rows); },
		[rows](const Node& row, std::size_t index) { row.GetDown<Flower_Giver>(true)->Show((*rows)[index]); });

	const Date end = rankings.NextWeeklyPlayerLeaderboardSettlementTime();
	// An end that has already passed hides the timer, just as the total ranking does.
	const bool isRunning = isWeek && end > Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	_window->timer->GetNode().SetActive(isRunning);
	_window->timer->Start(isRunning ? end : Date(), [this] { RunInScene(facade, LoadWeek()); });
	if (isWeek && rankings.HasSeenCurrentLoopWeeklyPlayerLeaderboard())
		rankings.SetWeeklyPlayerLeaderboardSeen();
}

void Mediator_UI_Flower_Ranking_Window::OnClickedOpenReward()
{
	// Taken before closing, so that the reward window's book doesn't depend on what this window
	// holds afterwards.
	const Lobby_Book book = _bookData;
	Close({});
	LoadWindow<Mediator_UI_Flower_Reward_Window>(facade).Show(book);
}
