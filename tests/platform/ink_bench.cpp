/*
 * Measures three costs of an ink story compiled to JSON: playing it line by line, saving its state
 * where it stops, and loading a large one. Each benchmark starts from the story in long.json; the
 * loading one first inflates it by repeating a knot. Building the story is part of the time in
 * PlayLines, while SaveAtChoices builds and plays its story before timing begins.
 */
#include "platform/ink.h"

#include <benchmark/benchmark.h>

#include <fstream>

namespace
{
std::string LongStory()
{
	std::ifstream file(PROJECT_FOLDER "/tests/data/ink/long.json");
	return {std::istreambuf_iterator<char>(file), {}};
}

// Repeats the knot "day" of the long story under new names until the story has this size.
std::string StoryOfSize(std::size_t size)
{
	const std::string story = LongStory();
	const std::size_t begin = story.find("\"day\":[");
	const std::size_t end = story.find(",\"shout\":");
	std::string big = story.substr(0, begin);
	for (int copy = 0; big.size() < size; ++copy)
	{
		const std::string name = "day" + std::to_string(copy);
		std::string day = story.substr(begin, end - begin) + ",";
		// Steps past the new name, since "day0 still begins with "day and would otherwise be found
		// and renamed forever.
		for (std::size_t place = 0; (place = day.find("\"day", place)) != day.npos; place += name.size() + 1)
			day.replace(place + 1, 3, name);
		big += day;
	}
	return big + story.substr(begin);
}

void PlayLines(benchmark::State& state)
{
	const std::string compiled = LongStory();
	std::int64_t lines = 0;
	for (auto _ : state)
	{
		Ink_Story story(compiled);
		for (; story.CanContinue(); ++lines)
			story.Continue();
	}
	state.counters["lines"] = double(lines) / double(state.iterations());
	// Rate and inversion together turn lines per second into seconds per line.
	state.counters["time per line"] =
		benchmark::Counter(double(lines), benchmark::Counter::kIsRate | benchmark::Counter::kInvert);
}
BENCHMARK(PlayLines)->Unit(benchmark::kMillisecond);

void SaveAtChoices(benchmark::State& state)
{
	Ink_Story story(LongStory());
	while (story.CanContinue())
		story.Continue();
	for (auto _ : state)
		benchmark::DoNotOptimize(story.SaveState());
}
BENCHMARK(SaveAtChoices)->Unit(benchmark::kMicrosecond);

void LoadTwoMegabytes(benchmark::State& state)
{
	const std::string compiled = StoryOfSize(2'000'000);
	for (auto _ : state)
		Ink_Story story(compiled);
	state.SetBytesProcessed(std::int64_t(state.iterations() * compiled.size()));
}
BENCHMARK(LoadTwoMegabytes)->Unit(benchmark::kMillisecond);
}
