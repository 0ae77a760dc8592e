#include "core/notification_wait.h"
#include "lobby/splash_window.h"
#include "local_backend.h"
#include "net/environment.h"
#include "platform/app/engine.h"
#include "platform/data/storage.h"

#include <benchmark/benchmark.h>
#include <chrono>
#include <ctime>
#include <sys/resource.h>
#include <thread>

namespace
{
// Of the whole program: much is read beside the game.
double ProcessorTime()
{
	timespec time = {};
	clock_gettime(CLOCK_PROCESS_CPUTIME_ID, &time);
	return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
}

// The processor time from the first frame to the lobby, with the files that the first start has left, and the most
// memory that it takes.
void StartToLobby(benchmark::State& state)
{
	Local_Backend backEnd;
	backEnd.ServeSampleContent();
	const auto folder = std::filesystem::temp_directory_path() / "start-bench";
	std::filesystem::remove_all(folder);
	Engine engine({.dataFolder = folder});
	Defines::UseBackEnd(backEnd.Address());
	WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false})");
	Facade& facade = Facade::GetInstance();
	const auto start = [&] {
		const double begin = ProcessorTime();
		const Node scene = Instantiate(LoadTemplate("Start_Scene"), SceneRoot());
		bool isInLobby = false;
		const Observer_Notification shown(facade, {Mediator_Splash_Loading_Window::HideSplashEvent.name},
			[&](const Notification&) { isInLobby = true; });
		while (!isInLobby)
		{
			engine.Frame(1 / 60.);
			std::this_thread::sleep_for(std::chrono::milliseconds(10));
		}
		const double time = ProcessorTime() - begin;
		scene.Destroy();
		facade.Clear();
		engine.Frame(1 / 60.);
		return time;
	};
	start();
	for (auto _ : state)
		state.SetIterationTime(start());
	rusage use = {};
	getrusage(RUSAGE_SELF, &use);
	state.counters["MB"] = double(use.ru_maxrss) / 1024;
	std::filesystem::remove_all(folder);
}
BENCHMARK(StartToLobby)->Name("Boot")->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(10);
}
