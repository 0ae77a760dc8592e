/*
 * Measures what a window costs on its first opening and while it is scrolled afterwards. Both
 * benchmarks share one template that takes the controller and view types and reports through two
 * counters.
 */
#include "played_game.h"
#include "social/profile_windows.h"

#include <benchmark/benchmark.h>

namespace
{
// Opens a window for the first time, then scrolls it.
template <typename Controller, typename View>
void OpenAndScroll(benchmark::State& state)
{
	Played_Game game;
	game.Play(2);
	for (auto _ : state)
	{
		const double start = ProcessorTime();
		OpenWindow<Controller>(game.facade);
		game.Frame();
		// The span covers a whole frame after the call, so work that the window leaves to that
		// frame counts too.
		state.counters["first frame ms"] = ProcessorTime() - start;
		game.Play(1);
		game.Scroll(*SceneRoot().GetDown<View>()->GetNode().template GetDown<Scroll_View>());
		state.counters["while it is scrolled ms"] = game.LongestFrame();
	}
}
// Runs once, as a second pass in the same game would no longer be a first opening.
BENCHMARK(OpenAndScroll<Mediator_Window_UI_SelectRegion, Window_UI_SelectRegion>)
	->Name("Profile_Regions")
	->Unit(benchmark::kMillisecond)
	->Iterations(1);
BENCHMARK(OpenAndScroll<Mediator_Window_UI_EditAvatar, Window_UI_EditAvatar>)
	->Name("Profile_Portraits")
	->Unit(benchmark::kMillisecond)
	->Iterations(1);
}
