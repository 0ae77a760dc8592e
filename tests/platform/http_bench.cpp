/*
 * Measures how long 30 downloads at once take in total, and how much processor time the longest
 * single frame needs, since a long frame would be seen as a stutter.
 */
#include "local_backend.h"
#include "platform/app/engine.h"
#include "platform/net/http.h"
#include "processor_time.h"

#include <benchmark/benchmark.h>

namespace
{
// 30 bundles of 2 MB, and the longest frame meanwhile.
void DownloadAtOnce(benchmark::State& state)
{
	constexpr int size = 2'000'000;
	Engine engine(Engine::Settings{});
	const Local_Backend backend;
	backend.Write("content/bundle", std::string(size, 'x'));
	// Kept over all rounds of the benchmark, so the counter shows the worst frame of the whole
	// run.
	double longestFrame = 0;
	for (auto _ : state)
	{
		std::vector<http::Transfer> transfers;
		for (int i = 0; i < 30; ++i)
			transfers.push_back(http::Send({.url = backend.Address() + "content/bundle", .timeout = 50}));
		while (http::CountOpenTransfers() > 0)
		{
			const double begin = ProcessorTime();
			engine.Frame(0);
			longestFrame = std::max(longestFrame, ProcessorTime() - begin);
		}
		// A transfer that fell short would make the result look too fast.
		for (const http::Transfer& transfer : transfers)
			if (transfer.DownloadedBytes() != size)
				state.SkipWithError(transfer.Error().c_str());
	}
	state.counters["longest_frame_ms"] = longestFrame;
}
BENCHMARK(DownloadAtOnce)->Unit(benchmark::kMillisecond);
}
