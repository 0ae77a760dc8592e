/*
 * Times the generation of one block of packs under two sets of limits, chosen by the benchmark's
 * argument.
 */
#include "offers/neverending_sale_blocks.h"

#include <benchmark/benchmark.h>

// With values that can be met, and with others that can't.
static void MakeBlockOfPacks(benchmark::State& state)
{
	const VO_Neverending_Sale_Config config{.minValueOfPaidPack = 0.5f,
		.maxValueOfPaidPack = state.range(0) ? 0.5f : 0.7f,
		.diamondValue = 0.05f,
		.keyValue = 0.3f,
		.choiceTicketValue = 0.5f,
		.outfitTicketValue = 0.7f,
		.haircutTicketValue = 0.5f,
		.firstPacksPreset = {},
		.blockGenerationParameters = {}};
	// Argument 1 narrows the value of a paid pack to exactly 0.5 and passes 0 here; argument 0
	// allows 0.5 to 0.7 and passes 2.
	const VO_Neverending_Sale_Block_Generation_Parameters parameters{
		"com.orvane.quillmere.4_99_dollars", state.range(0) ? 0.f : 2.f, 4, 5};
	for (auto _ : state)
		benchmark::DoNotOptimize(Generator_Neverending_Sale_Blocks::GenerateBlock(parameters, config));
}
BENCHMARK(MakeBlockOfPacks)->Arg(0)->Arg(1)->Unit(benchmark::kMicrosecond);
