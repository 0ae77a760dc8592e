/*
 * Measures in a running game the frames that two busy moments of the lobby cost. One benchmark
 * opens the shop and scrolls it; the other lets seven promotions come and go by flipping a flag
 * that their source reads. Both run once and report counters in milliseconds.
 */
#include "lobby/pages/shop_window.h"
#include "lobby/promotions/promotion_column.h"
#include "platform/app/clock.h"
#include "played_game.h"

#include <benchmark/benchmark.h>

namespace
{
// No frame may take over 16 ms: while the shop is scrolled, and while seven icons slide in at the edges of the lobby.
void Shop_Scrolled(benchmark::State& state)
{
	Played_Game game;
	game.Play(2);
	for (auto _ : state)
	{
		const double start = ProcessorTime();
		OpenShop(game.facade, "shop");
		game.Frame();
		state.counters["first frame ms"] = ProcessorTime() - start;
		game.Play(1);
		game.Scroll(*SceneRoot().GetDown<Window_UI_Shop>()->GetNode().GetDown<Scroll_View>());
		state.counters["while it is scrolled ms"] = game.LongestFrame();
	}
}
BENCHMARK(Shop_Scrolled)->Unit(benchmark::kMillisecond)->Iterations(1);

bool areThere = false;
const Promotions seven([](Facade&) {
	std::vector<Promotion> icons;
	for (int i = 0; areThere && i < 7; ++i)
		icons.push_back({.id = std::to_string(i), .picture = "offers/cat", .end = DeviceUtcNow() + Hours(i + 1)});
	return icons;
});

void Promotions_Sliding(benchmark::State& state)
{
	Played_Game game;
	game.Play(2);
	for (auto _ : state)
		for (const char* counter : {"coming ms", "going ms"})
		{
			// The first pass turns the flag on for "coming ms", the second turns it off for "going
			// ms".
			areThere = !areThere;
			// Earlier frames would otherwise count towards the longest one.
			game.frames.clear();
			game.Play(2);
			state.counters[counter] = game.LongestFrame();
		}
}
BENCHMARK(Promotions_Sliding)->Unit(benchmark::kMillisecond)->Iterations(1);
}
