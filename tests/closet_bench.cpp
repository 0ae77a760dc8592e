/*
 * Measures the processor time of opening a large closet, and the longest frame and memory use of
 * changing its outfits. A fixture starts a local back end, plays the game from its start scene
 * into a chapter and then pads the closet's lists. The fixture moves the game on by calling
 * engine.Frame, from WaitFor until a condition holds and from Play for a span of game time. Both
 * benchmarks open and close the closet through the fixture.
 */
#include "closet/closet_button.h"
#include "closet/closet_window.h"
#include "core/app/game_state.h"
#include "debug/chapter_reader.h"
#include "local_backend.h"
#include "lobby/splash_window.h"
#include "net/environment.h"
#include "platform/app/engine.h"
#include "platform/data/storage.h"
#include "story/story_block.h"

#include <benchmark/benchmark.h>
#include <chrono>
#include <ctime>
#include <malloc.h>
#include <thread>

// A chapter, and a closet with 40 outfits of the sample books.

namespace
{
// Joins the two parts of the clock's reading into one figure: 2 s and 500,000 ns give 2000.5. The
// callers subtract two readings.
double MillisecondsOf(clockid_t clock)
{
	timespec time = {};
	clock_gettime(clock, &time);
	return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
}

struct Large_Closet
{
	Local_Backend backEnd;
	std::filesystem::path folder = std::filesystem::temp_directory_path() / "closet-bench";
	// Must stay below folder, as members are initialised in the order of declaration and the
	// engine takes that path.
	Engine engine{{.dataFolder = folder}};
	Facade& facade = Facade::GetInstance();
	Node scene;
	// The main thread's.
	double longestFrame = 0;

	Large_Closet()
	{
		backEnd.ServeSampleContent();
		Defines::UseBackEnd(backEnd.Address());
		// Written before the scene is made, so that the flag is there when the game starts.
		WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1"})");
		scene = Instantiate(LoadTemplate("Start_Scene"), SceneRoot());
		WaitFor([this] {
			const auto* splash = Find<Mediator_Splash_Loading_Window>(facade);
			// The order of the two conditions matters, since the splash window is looked at once
			// the books are registered.
			return facade.HasProxy(Proxy_Loaded_Lobby_Books::Name) && !splash->GetWindow()->GetNode().IsActive();
		});
		GoToChapter(facade, "waltz1");
		WaitFor([this] { return Get<Proxy_Current_Game_State>(facade).IsChapter(); });
		// Needs the chapter, whose outfits manifest is read with Get.
		FillCloset();
	}
	~Large_Closet()
	{
		scene.Destroy();
		facade.Clear();
		engine.Frame(1 / 60.);
		std::filesystem::remove_all(folder);
	}

	void WaitFor(const std::function<bool()>& condition)
	{
		// A condition that already holds costs no frame. The real pause gives other threads and
		// the back end time to work.
		for (; !condition(); std::this_thread::sleep_for(std::chrono::milliseconds(1)))
			engine.Frame(1 / 60.);
	}
	void FillCloset()
	{
		// The lists are copied and extended, then registered in new proxies that take the place of
		// the old ones.
		std::vector<Look<Asset_Player_Outfit>> outfits = Get<Proxy_Loaded_Player_Outfits>(facade).looks;
		Manifest_Player_Looks<Asset_Player_Outfit> manifest =
			Get<Proxy_Current_Chapter_Outfits_Manifest>(facade).manifest;
		std::vector<std::string> ids;
		const auto bundles = std::filesystem::path(BACKEND_PROGRAM).parent_path().parent_path() / "content/bundles";
		while (ids.size() < 40)
			for (const auto& file : std::filesystem::recursive_directory_iterator(bundles))
				if (file.path().parent_path().filename() == "outfits" && file.path().extension() == ".hd")
				{
					const auto outfit = std::make_shared<Asset_Player_Outfit>(
						Bundle("outfit", file.path()).Load<Asset_Player_Outfit>());
					// Bundles can be loaded in several passes, so each copy is renamed before its
					// id is read. A pass is always finished: 15 files would give 45 outfits after
					// three passes.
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

	void Play(double seconds)
	{
		for (; seconds > 0; seconds -= 1 / 60.)
		{
			// Counts the processor time of this thread, so waiting and the work of other threads
			// stay out of the longest frame.
			const double start = MillisecondsOf(CLOCK_THREAD_CPUTIME_ID);
			engine.Frame(1 / 60.);
			longestFrame = std::max(longestFrame, MillisecondsOf(CLOCK_THREAD_CPUTIME_ID) - start);
		}
	}
	// What is drawn is unpacked.
	double DrawnMegabytes()
	{
		engine.SavePicture("/dev/null");
		Play(1);
		engine.SavePicture("/dev/null");
		// Adds the bytes in use in the heap to those in separately mapped blocks. Freed memory
		// that the allocator keeps is not counted.
		const auto memory = mallinfo2();
		return double(memory.uordblks + memory.hblkhd) / (1 << 20);
	}
	// Gives the processor time of all threads, until the figure stands there.
	double Open()
	{
		// Waiting for the story to be free comes before the clock is read, so it is not measured.
		WaitFor([this] { return !GetStoryBlockedReasonOrNull(facade); });
		const double start = MillisecondsOf(CLOCK_PROCESS_CPUTIME_ID);
		facade.SendNotification(Panel_Call_And_Closet_Buttons::ClosetButtonPressed);
		Play(2);
		const double milliseconds = MillisecondsOf(CLOCK_PROCESS_CPUTIME_ID) - start;
		// Checked after the time is taken. Without it, a press that had no effect would pass as a
		// very fast opening.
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
		// The library expects seconds, so 250 ms are handed over as 0.25. With manual time,
		// closing is left out of the result.
		state.SetIterationTime(closet.Open() / 1000);
		closet.Close();
	}
}
BENCHMARK(OpenCloset)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(5);

// Through all outfits, and what remains in memory afterwards.
void ChangeOutfits(benchmark::State& state)
{
	Large_Closet closet;
	// The empty closet stays.
	closet.Open();
	closet.DrawnMegabytes();
	closet.Close();
	// Taken after one opening and closing, so what stays behind from the first use belongs to the
	// baseline.
	const double before = closet.DrawnMegabytes();
	closet.Open();
	state.counters["MB open"] = closet.DrawnMegabytes() - before;
	// Opening and measuring also went through Play and have raised the figure.
	closet.longestFrame = 0;
	const Node next = closet.Closet().GetNode().Find("canvasGroup/disAbleItem/switchRight");
	for (auto _ : state)
	{
		closet.engine.Tap(next.ToWorld({}));
		closet.Play(1);
	}
	// Read before Close, which plays more frames.
	state.counters["longest frame ms"] = closet.longestFrame;
	closet.Close();
	state.counters["MB closed"] = closet.DrawnMegabytes() - before;
}
BENCHMARK(ChangeOutfits)->Unit(benchmark::kMillisecond)->Iterations(40);
}
