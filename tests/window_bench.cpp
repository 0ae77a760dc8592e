#include "core/app/game_state.h"
#include "debug/chapter_reader.h"
#include "lobby/loading/splash_window.h"
#include "local_backend.h"
#include "net/environment.h"
#include "platform/app/clock.h"
#include "platform/app/engine.h"
#include "platform/data/storage.h"
#include "processor_time.h"
#include "shop/shop_places.h"
#include "story/scene/backgrounds.h"
#include "ui/window/window.h"

#include <benchmark/benchmark.h>
#include <cstdlib>
#include <fstream>
#include <malloc.h>

// The game in a window, as on a computer of 1920x1080 without a graphics chip, in real time. Qt opens one kind of
// screen in a process, so run it alone: ./test --bench --benchmark_filter=Window

namespace
{
constexpr char screen[] =
	R"({"screens": [{"name": "computer", "x": 0, "y": 0, "width": 1920, "height": 1080, "dpr": 1}]})";

double Megabytes()
{
	malloc_trim(0);
	std::ifstream file("/proc/self/statm");
	double all = 0, resident = 0;
	file >> all >> resident;
	return resident * 4096 / 1e6;
}

// Keeps decorative animations running, which stop when nobody touches the screen.
void Touch(Engine& engine)
{
	engine.Press({});
	engine.Move({0, 300});
	engine.Release({0, 300});
}

// How much of a core the game takes for a while in which nobody touches it.
Task<double> ShareOfCore()
{
	constexpr double seconds = 10;
	const double begin = ProcessorTime(CLOCK_PROCESS_CPUTIME_ID);
	co_await WaitUnscaled(seconds);
	co_return (ProcessorTime(CLOCK_PROCESS_CPUTIME_ID) - begin) / 1000 / seconds;
}

// Waits for the lobby with all its covers, and closes the windows that open by themselves.
Task<> ComeToLobby(Facade& facade)
{
	co_await Until([&facade] {
		const auto* game = Find<Proxy_Current_Game_State>(facade);
		return game && game->IsLobby() &&
			   !Get<Mediator_Splash_Loading_Window>(facade).GetWindow()->GetNode().IsActive();
	});
	// All of them have opened after a second.
	for (int i = 0; i < 15; ++i)
	{
		co_await WaitUnscaled(0.1);
		auto& windows = Get<Proxy_Current_Closable_Window_Stack>(facade);
		windows.ForgetWaitingWindows();
		if (windows.HasSomeWindow())
			facade.SendNotification(BackArea::BackAreaPressed);
	}
}

// The first start downloads what the lobby shows. At rest, that must take at most 160 MB.
Task<> Start(benchmark::State& state, Engine& engine, Facade& facade)
{
	co_await ComeToLobby(facade);
	co_await WaitUnscaled(15);
	state.counters["lobby MB"] = Megabytes();
	engine.Quit();
}

// The full lobby must be there after 700 ms of processor time. A line in the rain must take under a quarter of a core,
// and a line where nothing moves next to nothing.
Task<> Play(benchmark::State& state, Engine& engine, Facade& facade)
{
	const double begin = ProcessorTime(CLOCK_PROCESS_CPUTIME_ID);
	co_await ComeToLobby(facade);
	state.counters["lobby ms"] = ProcessorTime(CLOCK_PROCESS_CPUTIME_ID) - begin;
	// Decorative animations have stopped by then.
	co_await WaitUnscaled(20);
	state.counters["core in lobby"] = co_await ShareOfCore();
	OpenShop(facade, "shop");
	co_await WaitUnscaled(5);
	state.counters["core in shop"] = co_await ShareOfCore();

	GoToChapter(facade, "waltz1", 1);
	co_await Until([&facade] { return Get<Proxy_Current_Game_State>(facade).IsChapter(); });
	co_await WaitUnscaled(5);
	Touch(engine);
	state.counters["core in the rain"] = co_await ShareOfCore();
	Get<Mediator_Backgrounds>(facade).backgrounds.FadeTo("terrace", [] {});
	co_await WaitUnscaled(15);
	state.counters["core at rest"] = co_await ShareOfCore();
	engine.Quit();
}

void Window(benchmark::State& state)
{
	Local_Backend backEnd;
	backEnd.ServeSampleContent();
	const Temporary_Folder folder;
	const std::string screenFile = folder / "screen.json";
	WriteText(screenFile, screen);
	setenv("QT_QPA_PLATFORM", ("offscreen:configfile=" + screenFile).c_str(), 1);
	const auto run = [&](Task<> (*play)(benchmark::State&, Engine&, Facade&)) {
		Engine engine({.window = true, .dataFolder = folder});
		Defines::UseBackEnd(backEnd.Address());
		WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1"})");
		// While a free spin waits, the shop opens over the lobby.
		WriteText(
			DataPath({"whllffrtn"}), Format(R"({"_nextFreeSpinTicks": {0}})", (DeviceUtcNow() + Days(2)).Ticks()));
		Facade& facade = Facade::GetInstance();
		const Node scene = Instantiate(LoadTemplate("Start_Scene"), SceneRoot());
		Forget(play(state, engine, facade));
		engine.Run();
		scene.Destroy();
		facade.Clear();
	};
	run(Start);
	for (auto _ : state)
		run(Play);
}
BENCHMARK(Window)->Unit(benchmark::kSecond)->Iterations(1);
}
