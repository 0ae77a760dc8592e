#include "accounts/game_state.h"
#include "accounts/synchronization.h"
#include "books/book_progress.h"
#include "played_game.h"
#include "processor_time.h"
#include "wallet/wallet.h"

#include <benchmark/benchmark.h>

// A player who has begun 300 books and has diamonds of 1,000 grants.

namespace
{
struct Experienced_Player : Played_Game
{
	Experienced_Player()
	{
		VO_Story_State_Json_Data story;
		// As long as the state of a real chapter.
		story.stateJson = "{\"flows\":\"" + std::string(20'000, 'x') + "\"}";
		VO_Book_Progress_Current_Chapter progress;
		progress.hasAlreadyStarted = true;
		auto& books = Get<Proxy_Game_State>(facade).books;
		for (int i = 0; i < 300; ++i)
		{
			const std::string& id = books.emplace_back("book" + std::to_string(i));
			Utility_Book_Progress::SetChapterProgressFor(id, progress);
			Utility_Book_Progress::SetPlayerOverallDataFor(id, VO_Player_Overall_Data());
			Utility_Book_Progress::SetPremiumContentDataFor(id, VO_Premium_Content_Save_Data());
			Utility_Book_Progress::SetStoryStateFor(id, story, VO_Current_Chapter_Custom_State());
		}
		for (int i = 0; i < 1000; ++i)
			Get<Proxy_Player_Monetary_Data>(facade).AddDiamonds(1, "test", AddCurrencyObjectId::Debug);
	}
	Task<bool> Save() { return Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync(); }
};

// Reading and packing the whole state, which the game does in one frame at its start.
void BuildState(benchmark::State& state)
{
	Experienced_Player player;
	for (auto _ : state)
		benchmark::DoNotOptimize(Get<Proxy_Game_State>(player.facade).BuildFullGameState());
}
BENCHMARK(BuildState)->Unit(benchmark::kMillisecond);

// Sending a change of one diamond.
void SaveChange(benchmark::State& state)
{
	Experienced_Player player;
	// Waits until no other save is under way.
	const auto begin = player.Save();
	player.FrameUntil([&] { return begin.IsDone(); });
	const auto everything = Get<Mediator_Synchronization_Wrapper>(player.facade).SendFullStateAsync();
	player.FrameUntil([&] { return everything.IsDone(); });
	if (!everything.Result())
		throw std::runtime_error("the books aren't in the cloud save");
	player.Play(10);
	player.frames.clear();
	for (auto _ : state)
	{
		Get<Proxy_Player_Monetary_Data>(player.facade).AddDiamonds(1, "test", AddCurrencyObjectId::Debug);
		const double start = ProcessorTime();
		const Task<bool> save = player.Save();
		player.frames.push_back(ProcessorTime() - start);
		player.FrameUntil([&] { return save.IsDone(); });
	}
	state.counters["longest frame ms"] = player.LongestFrame();
}
BENCHMARK(SaveChange)->Unit(benchmark::kMillisecond)->Iterations(20);
}
