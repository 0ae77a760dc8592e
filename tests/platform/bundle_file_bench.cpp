/*
 * Measures how long it takes to open a bundle of 2000 assets, 10,000 bytes each, and find the last
 * one; writing the file isn't timed.
 */
#include "platform/net/bundle_file.h"

#include <benchmark/benchmark.h>

// Must stay under 20 ms.
static void OpenBundleOf20MB(benchmark::State& state)
{
	const auto file = std::filesystem::temp_directory_path() / "bundle_file_bench";
	std::vector<Asset_Source> assets;
	for (int i = 0; i < 2000; ++i)
		assets.push_back({"pictures/Picture " + std::to_string(i) + ".png", std::string(10'000, char(i))});
	WriteBundle(file, assets);
	for (auto _ : state)
		benchmark::DoNotOptimize(Bundle_File(file).Find("Picture 1999"));
	std::filesystem::remove(file);
}
BENCHMARK(OpenBundleOf20MB)->Unit(benchmark::kMillisecond);
