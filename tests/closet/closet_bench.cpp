/*
 * Measures what the closet costs with at least 40 outfits: the processor time to open it, and the
 * time, longest frame and memory while outfits are changed. Large_Closet loads a chapter and fills
 * the closet in its constructor, outside the timed loops. Calls of Open and Close alternate, since
 * each starts from the state that the other leaves.
 */
#include "closet/closet_button.h"
#include "closet/closet_window.h"
#include "played_game.h"
#include "story/reader/story_block.h"

#include <benchmark/benchmark.h>
#include <malloc.h>

// A chapter, and a closet with 40 outfits of the sample books.

namespace
{
struct Large_Closet : Played_Game
{
	Large_Closet()
	{
		Load(1);
		FillCloset();
	}
	void FillCloset()
	{
		std::vector<Look<Asset_Player_Outfit>> outfits = Get<Proxy_Loaded_Player_Outfits>(facade).looks;
		Manifest_Player_Looks<Asset_Player_Outfit> manifest =
			Get<Proxy_Current_Chapter_Outfits_Manifest>(facade).manifest;
		std::vector<std::string> ids;
		const auto bundles = std::filesystem::path(BACKEND_PROGRAM).parent_path().parent_path() / "content/bundles";
		// Goes through the files again until there are 40 outfits, so there can be more than 40
		// and the same bundle can come twice. The number in the name keeps the ids apart, and the
		// bundles must hold at least one outfit for the loop to end.
		while (ids.size() < 40)
			for (const auto& file : std::filesystem::recursive_directory_iterator(bundles))
				if (file.path().parent_path().filename() == "outfits" && file.path().extension() == ".hd")
				{
					const auto outfit = std::make_shared<Asset_Player_Outfit>(
						Bundle("outfit", file.path()).Load<Asset_Player_Outfit>());
					outfit->name = Format("wz1_{0}", ids.size());
					outfits.push_back(outfit);
					ids.push_back(outfit->id());
					manifest.mappings.emplace_back().id = outfit->id();
				}
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Player_Outfits>(outfits, facade));
		facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Outfits_Manifest>(manifest, facade));
		Get<Proxy_Current_Chapter_Outfits_Manifest>(facade).InitializeDefault();
		Get<Proxy_Player_Overall_Data>(facade).AddSeenOutfitIds(ids);
		Get<Proxy_Player_Overall_Data>(facade).SetClosetLocked(false);
	}

	// Draws the screen, which unpacks its pictures, and measures the memory.
	double DrawnMegabytes()
	{
		engine.SavePicture("/dev/null");
		Play(1);
		engine.SavePicture("/dev/null");
		const auto memory = mallinfo2();
		// Large blocks lie in mappings of their own, which uordblks leaves out, so hblkhd is
		// added.
		return double(memory.uordblks + memory.hblkhd) / (1 << 20);
	}
	// Opens the closet and gives the processor time of all threads until the character is shown.
	double Open()
	{
		FrameUntil([this] { return !GetStoryBlockedReasonOrNull(facade); });
		const double start = ProcessorTime(CLOCK_PROCESS_CPUTIME_ID);
		facade.SendNotification(Panel_Call_And_Closet_Buttons::ClosetButtonPressed);
		Play(2);
		const double milliseconds = ProcessorTime(CLOCK_PROCESS_CPUTIME_ID) - start;
		// Without this check a closet that stays shut would give a very good time.
		if (Closet().GetNode().GetAllDown<Template_Toggle_Icon_Closet>().size() < 40)
			throw std::runtime_error("the closet has not opened");
		return milliseconds;
	}
	void Close()
	{
		Get<Mediator_Look_Closet_Window>(facade).Close({});
		Play(2);
	}
	Window_Look_Closet& Closet() const { return *Get<Mediator_Look_Closet_Window>(facade).lookCloset; }
};

void OpenCloset(benchmark::State& state)
{
	Large_Closet closet;
	for (auto _ : state)
	{
		// Open gives milliseconds and the benchmark takes seconds. Closing isn't in the result,
		// because with manual time only this value counts.
		state.SetIterationTime(closet.Open() / 1000);
		closet.Close();
	}
}
BENCHMARK(OpenCloset)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(5);

// Tries on all outfits, and measures the memory that is still used afterwards.
void ChangeOutfits(benchmark::State& state)
{
	Large_Closet closet;
	// Opens it once before, because the empty closet stays in memory.
	closet.Open();
	closet.DrawnMegabytes();
	closet.Close();
	const double before = closet.DrawnMegabytes();
	closet.Open();
	state.counters["MB open"] = closet.DrawnMegabytes() - before;
	// Drops the frames of loading and opening, so the longest frame is one of the changes.
	closet.frames.clear();
	const Node next = closet.Closet().GetNode().Find("canvasGroup/disAbleItem/switchRight");
	for (auto _ : state)
	{
		closet.engine.Tap(next.ToWorld({}));
		closet.Play(1);
	}
	state.counters["longest frame ms"] = closet.LongestFrame();
	closet.Close();
	state.counters["MB closed"] = closet.DrawnMegabytes() - before;
}
BENCHMARK(ChangeOutfits)->Unit(benchmark::kMillisecond)->Iterations(40);
}
