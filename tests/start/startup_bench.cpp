#include "core/notification_wait.h"
#include "lobby/loading/splash_window.h"
#include "local_backend.h"
#include "net/environment.h"
#include "platform/app/engine.h"
#include "platform/data/storage.h"
#include "processor_time.h"

#include <benchmark/benchmark.h>
#include <chrono>
#include <sys/resource.h>
#include <thread>

namespace
{
// The processor time from the first frame to the lobby, with the files of an earlier start, and the peak memory.
void StartToLobby(benchmark::State& state)
{
	Local_Backend backEnd;
	backEnd.ServeSampleContent();
	const Temporary_Folder folder;
	Engine engine({.dataFolder = folder});
	Defines::UseBackEnd(backEnd.Address());
	WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false})");
	Facade& facade = Facade::GetInstance();
	const auto start = [&] {
		// Includes all threads, because many files are read in others.
		const double begin = ProcessorTime(CLOCK_PROCESS_CPUTIME_ID);
		const Node scene = Instantiate(LoadTemplate("Start_Scene"), SceneRoot());
		bool isInLobby = false;
		const Observer_Notification shown(facade, {Mediator_Splash_Loading_Window::HideSplashEvent.name},
			[&](const Notification&) { isInLobby = true; });
		while (!isInLobby)
		{
			engine.Frame(1 / 60.);
			std::this_thread::sleep_for(std::chrono::milliseconds(10));
		}
		const double time = ProcessorTime(CLOCK_PROCESS_CPUTIME_ID) - begin;
		scene.Destroy();
		facade.Clear();
		engine.Frame(1 / 60.);
		return time;
	};
	start();
	for (auto _ : state)
		state.SetIterationTime(start() / 1000);
	rusage use = {};
	getrusage(RUSAGE_SELF, &use);
	state.counters["MB"] = double(use.ru_maxrss) / 1024;
}
BENCHMARK(StartToLobby)->Name("Boot")->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(10);
}
