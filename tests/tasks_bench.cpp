/*
 * Measures two costs of the daily tasks in a game that starts from a stored profile. One benchmark
 * sends an answered choice through the facade again and again, the other scrolls the task page
 * once and reports its slowest frame.
 */
#include "played_game.h"
#include "player/playthrough_profile.h"
#include "story/choices/choices.h"
#include "tasks/daily_page.h"

#include <benchmark/benchmark.h>

namespace
{
// His first days are over.
constexpr char profile[] =
	R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1", "_frisetNoviceTaskDay":true})";

// An answer that all models count.
void CountDeed(benchmark::State& state)
{
	const Played_Game game(profile);
	InkChoiceVO choice;
	choice.priceTier = 2;
	int number = 0;
	for (auto _ : state)
	{
		// A new id and emptied records keep a round from building on the progress of the one
		// before. Both resets run inside the timed loop, so the result includes them.
		choice.id = "answer" + std::to_string(++number);
		auto& record = Get<Proxy_Player_Playthrough_Progress>(game.facade).data;
		record.dailyTask = {};
		record.achievements = {};
		game.facade.SendNotification(Command_Select_Choice_And_Continue::OnChoiceChosen, choice);
	}
}
BENCHMARK(CountDeed)->Name("Tasks_Deed")->Unit(benchmark::kMicrosecond);

// From the top to the bottom in three seconds, with every frame drawn.
void ScrollPage(benchmark::State& state)
{
	Played_Game game(profile);
	Get<Mediator_Navigation_Bar>(game.facade).GetWindow().OnTaskTabClicked();
	game.Play(2);
	const std::string picture = (game.folder / "frame.png").string();
	const auto scroll = SceneRoot().GetDown<Window_UI_DailyTask>()->GetNode().GetDown<Scroll_View>();
	game.engine.SavePicture(picture);
	double longest = 0;
	for (auto _ : state)
		for (int i = 0; i <= 180; ++i)
		{
			const double start = ProcessorTime();
			// Position 1 is the top and 0 the bottom: i = 0 gives 1, i = 90 gives 0.5, i = 180
			// gives 0.
			scroll->SetNormalizedPosition({0, 1 - float(i) / 180});
			game.Frame();
			longest = std::max(longest, ProcessorTime() - start);
		}
	state.counters["longest frame ms"] = longest;
}
BENCHMARK(ScrollPage)->Name("Tasks_Scroll")->Unit(benchmark::kMillisecond)->Iterations(1);
}
