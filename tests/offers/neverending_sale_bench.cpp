#include "offers/neverending_sale.h"

#include "announced.h"
#include "books/loaded_books.h"
#include "offers/neverending_sale_windows.h"
#include "played_game.h"

#include <benchmark/benchmark.h>

// With a range of values that can be met, and one that can't. Must take less than 1 ms.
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
	const VO_Neverending_Sale_Block_Generation_Parameters parameters{
		"com.orvane.quillmere.4_99_dollars", state.range(0) ? 0.f : 2.f, 4, 5};
	for (auto _ : state)
		benchmark::DoNotOptimize(Generator_Neverending_Sale_Blocks::GenerateBlock(parameters, config));
}
BENCHMARK(MakeBlockOfPacks)->Arg(0)->Arg(1)->Unit(benchmark::kMicrosecond);

// A pack is taken, and the next one comes out of the envelope. No frame may take over 16 ms; here without its drawing.
static void MoveCards(benchmark::State& state)
{
	Played_Game game;
	for (const Lobby_Book& book : Get<Proxy_Loaded_Lobby_Books>(game.facade).books)
		book->chapterProgress.hasAlreadyStarted = true;
	Announce(game.facade, Names_Broadcast::NeverendingSale, R"({"durationHours": 48, "minValueOfPaidPack": 0.5,
		"maxValueOfPaidPack": 0.7, "diamondValue": 0.05, "keyValue": 0.3, "choiceTicketValue": 0.5,
		"outfitTicketValue": 0.7, "haircutTicketValue": 0.5,
		"firstPacksPreset": [{"diamonds": 1}, {"keys": 2}, {"diamonds": 3}, {"keys": 4}, {"diamonds": 5}, {"keys": 6}],
		"blockGenerationParameters": [
			{"paidPackSku": "com.orvane.quillmere.1_99_dollars", "maxBlockValueIncrease": 1, "freePacksAmount": 2}]})");
	auto& sale = Get<Proxy_Neverending_Sale>(game.facade);
	sale.RefreshNeverendingSaleStatus();
	OpenWindow<Mediator_UI_Nes_Main_Window>(game.facade);
	game.Play(2);
	game.frames.clear();
	for (auto _ : state)
	{
		sale.TryBuyingNextPack();
		Get<Mediator_UI_Nes_Main_Window>(game.facade).MoveOn();
		game.Play(3.5);
	}
	state.counters["longest frame ms"] = game.LongestFrame();
}
BENCHMARK(MoveCards)->Unit(benchmark::kMillisecond)->Iterations(5);
