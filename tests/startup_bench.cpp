#include "local_backend.h"

#include <benchmark/benchmark.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <fcntl.h>

// The processor time of the whole program from its start to the lobby, and the most memory that it takes. It plays by
// itself, with the files that the first run has left.
static void StartToLobby(benchmark::State& state)
{
	Local_Backend backEnd;
	backEnd.ServeSampleContent();
	std::string folder = std::filesystem::temp_directory_path() / "start-XXXXXX";
	if (!mkdtemp(folder.data()))
		return state.SkipWithError("no temporary folder");

	for (auto _ : state)
	{
		const pid_t process = fork();
		if (process == 0)
		{
			dup2(open("/dev/null", O_WRONLY), STDOUT_FILENO);
			setenv("BACK_END", backEnd.Address().c_str(), true);
			setenv("HOME", folder.c_str(), true);
			unsetenv("DISPLAY");
			unsetenv("WAYLAND_DISPLAY");
			if (chdir(folder.c_str()) == 0)
				execl(GAME_PROGRAM, "quillmere", nullptr);
			_exit(127);
		}
		int status = 0;
		rusage use = {};
		wait4(process, &status, 0, &use);
		if (status != 0)
			state.SkipWithError("the game did not get as far as the lobby");
		const auto seconds = [](const timeval& time) { return double(time.tv_sec) + double(time.tv_usec) / 1e6; };
		state.SetIterationTime(seconds(use.ru_utime) + seconds(use.ru_stime));
		state.counters["MB"] = double(use.ru_maxrss) / 1024;
	}
	std::filesystem::remove_all(folder);
}
BENCHMARK(StartToLobby)->Name("Boot")->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(3);
