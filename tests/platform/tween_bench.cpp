/*
 * Measures one step of 0 or 1000 moves in microseconds. They swing back and forth for ever,
 * because finished tweens would leave the later iterations without work.
 */
#include "platform/app/engine.h"
#include "platform/app/frame.h"
#include "platform/scene/tween.h"

#include <benchmark/benchmark.h>

#include <filesystem>

// One frame of running tweens: the moves alone, without drawing.
static void RunningTweens(benchmark::State& state)
{
	Engine engine({.dataFolder = std::filesystem::temp_directory_path()});
	for (int i = 0; i < state.range(0); ++i)
	{
		const Node card = NewNode("card", SceneRoot());
		MoveTo(card, {100, 100}, 1).Loops(-1, true);
	}
	for (auto _ : state)
	{
		MoveClocks(1 / 60.);
		StepTweens();
	}
}
BENCHMARK(RunningTweens)->Arg(0)->Arg(1000)->Unit(benchmark::kMicrosecond);
