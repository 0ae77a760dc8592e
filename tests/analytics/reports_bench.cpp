/*
 * Measures how long a started game takes to handle one notification that its reports listen to.
 * ReportEvent first builds the game and a lobby of 300 books; each benchmark then passes in a
 * function that sends a single notification.
 */
#include "books/loaded_books.h"
#include "played_game.h"
#include "ui/widgets/button_id.h"
#include "wallet/currency_tracking.h"

#include <benchmark/benchmark.h>

namespace
{
// One event for each service that hears of it, from a player who has begun 300 books.
void ReportEvent(benchmark::State& state, const std::function<void(Facade&)>& send)
{
	Played_Game game;
	std::vector<Lobby_Book> books;
	for (int i = 0; i < 300; ++i)
	{
		books.push_back(std::make_shared<VO_Lobby_Book_Data>());
		books.back()->bookManifest.bookId = "book" + std::to_string(i) + "_";
		books.back()->chapterProgress.chapterNumber = 2;
	}
	game.facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::move(books), game.facade));
	Get<Proxy_Loaded_Lobby_Books>(game.facade).booksChapterDataIsUpdated = true;
	// Only this loop is timed, so the cost of building the game and the books stays out of the
	// result.
	for (auto _ : state)
		send(game.facade);
}
BENCHMARK_CAPTURE(ReportEvent, tap, [](Facade& facade) {
	facade.SendNotification(ButtonClickInfo::ButtonClick, ButtonClickInfo{"ok"});
})->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(ReportEvent, keys, [](Facade& facade) {
	facade.SendNotification(Proxy_Currency_Tracking::OnKeysAdded, VO_Receiving_Source{"daily_reward", "1", 1});
})->Unit(benchmark::kMicrosecond);
}
