#include "played_game.h"
#include "story/chapter/end_chapter.h"
#include "story/chapter/load_chapter.h"
#include "story/scene/backgrounds.h"

#include <benchmark/benchmark.h>
#include <fstream>
#include <malloc.h>

// The whole game in the first chapters of the sample content.

namespace
{
// The memory that the process uses now.
double Megabytes()
{
	malloc_trim(0);
	std::ifstream file("/proc/self/statm");
	double all = 0, resident = 0;
	file >> all >> resident;
	return resident * 4096 / 1e6;
}

void ReadToTheEnd(Played_Game& game)
{
	Chapter_Reader reader(game.engine, game.facade);
	while (!game.facade.HasProxy(Proxy_Story_Ended::Name))
	{
		reader.Act();
		for (int i = 0; i < 5; ++i)
			game.engine.Frame(0.1);
	}
}

// Loads a chapter from the cache. Must take less than 2 s.
void LoadChapter(benchmark::State& state)
{
	Played_Game game;
	game.Load(1);
	game.frames.clear();
	for (auto _ : state)
		game.Load(1);
	state.counters["longest frame ms"] = game.LongestFrame();
}
BENCHMARK(LoadChapter)->Unit(benchmark::kMillisecond)->Iterations(5);

// How much longer the longest drawn frame takes than the usual one while the background changes. Must be less than 50
// ms. Each frame is also written as a picture.
void ChangeBackground(benchmark::State& state)
{
	Played_Game game;
	game.Load(1);
	const std::string picture = game.folder / "frame.png";
	// Waits until the chapter's first background has appeared.
	for (int i = 0; i < 200; ++i)
		game.engine.Frame(1 / 30.);
	game.engine.SavePicture(picture);
	auto& backgrounds = Get<Mediator_Backgrounds>(game.facade).backgrounds;
	std::vector<double> drawn;
	for (auto _ : state)
		for (const char* place : {"ballroom", "platform", "terrace"})
		{
			backgrounds.FadeTo(place, [] {});
			for (int i = 0; i < 75; ++i)
			{
				const double start = ProcessorTime();
				game.engine.Frame(1 / 30.);
				game.engine.SavePicture(picture);
				drawn.push_back(ProcessorTime() - start);
			}
		}
	std::ranges::sort(drawn);
	state.counters["usual ms"] = drawn[drawn.size() / 2];
	state.counters["longer by ms"] = drawn.back() - drawn[drawn.size() / 2];
}
BENCHMARK(ChangeBackground)->Unit(benchmark::kMillisecond)->Iterations(1);

// From the tap until the line is written, without the drawing. No frame may take over 3 ms.
void SpeakLines(benchmark::State& state)
{
	Played_Game game;
	game.Load(1);
	Chapter_Reader reader(game.engine, game.facade);
	std::vector<double> longest;
	for (auto _ : state)
		while (longest.size() < 40)
		{
			const bool wasFree = !GetStoryBlockedReasonOrNull(game.facade);
			reader.Act();
			game.frames.clear();
			game.Play(1);
			const auto& shown = Get<Proxy_Ink_Story_State>(game.facade).state().currentStateData;
			if (wasFree && shown && shown->cmdName() == Data_Dialogue_Line_Cmd::CmdName)
				longest.push_back(game.LongestFrame());
		}
	std::ranges::sort(longest);
	state.counters["usual ms"] = longest[longest.size() / 2];
	state.counters["longest ms"] = longest.back();
}
BENCHMARK(SpeakLines)->Unit(benchmark::kMillisecond)->Iterations(1);

// The memory must stay under 250 MB, and after ten chapters it is no more than after two.
void ReadTenChapters(benchmark::State& state)
{
	Played_Game game;
	double most = 0;
	for (auto _ : state)
		for (int read = 1; read <= 10; ++read)
		{
			game.Load(1 + read % 2);
			ReadToTheEnd(game);
			const double now = Megabytes();
			most = std::max(most, now);
			if (read == 2 || read == 10)
				state.counters["MB after " + std::to_string(read)] = now;
		}
	state.counters["most MB"] = most;
}
BENCHMARK(ReadTenChapters)->Unit(benchmark::kSecond)->Iterations(1);
}
