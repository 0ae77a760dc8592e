/*
 * Measures what one answer in a story costs the task models, and how smoothly the task page
 * scrolls. Both benchmarks start a played game from the same profile before their timed loop.
 */
#include "played_game.h"
#include "player/playthrough_profile.h"
#include "story/choices/choices.h"
#include "tasks/daily_page.h"

#include <benchmark/benchmark.h>

namespace
{
// His first days are over.
constexpr char profile[] = R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1", "_frisetNoviceTaskDay":true})";

// An answer in a story, which the models of all tasks count.
void CountDeed(benchmark::State& state)
{
	const Played_Game game(profile);
	InkChoiceVO choice;
	choice.priceTier = 2;
	int number = 0;
	for (auto _ : state)
	{
		// A new id each time, because an answer that was given before isn't counted again.
		choice.id = "answer" + std::to_string(++number);
		auto& record = Get<Proxy_Player_Playthrough_Progress>(game.facade).data;
		// Emptied each time, so that no round finds its tasks already finished.
		record.dailyTask = {};
		record.achievements = {};
		game.facade.SendNotification(Command_Select_Choice_And_Continue::OnChoiceChosen, choice);
	}
}
BENCHMARK(CountDeed)->Name("Tasks_Deed")->Unit(benchmark::kMicrosecond);

void ScrollPage(benchmark::State& state)
{
	Played_Game game(profile);
	Get<Mediator_Navigation_Bar>(game.facade).GetWindow().OnTaskTabClicked();
	// Gives the page time to open before its scroll view is looked up.
	game.Play(2);
	const auto page = SceneRoot().GetDown<Window_UI_DailyTask>()->GetNode().GetDown<Scroll_View>();
	for (auto _ : state)
		game.Scroll(*page);
	// A single slow frame would be lost in the total time.
	state.counters["longest frame ms"] = game.LongestFrame();
}
BENCHMARK(ScrollPage)->Name("Tasks_Scroll")->Unit(benchmark::kMillisecond)->Iterations(1);
}
