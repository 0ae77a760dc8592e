/*
 * Times a thousand version requests sent one after another to a local back end. Each is awaited by
 * running engine frames until its answer is done, and a refused answer is reported as an error.
 */
#include "local_backend.h"
#include "net/environment.h"
#include "net/version_packet.h"
#include "platform/app/engine.h"

#include <benchmark/benchmark.h>

namespace
{
void SendThousandPackets(benchmark::State& state)
{
	Engine engine(Engine::Settings{});
	const Local_Backend backend;
	Defines::UseBackEnd(backend.Address());
	for (auto _ : state)
	{
		for (int i = 0; i < 1000; ++i)
		{
			const auto answer = NetWorkController::AsyncPost(VersionRequest());
			while (!answer.IsDone())
				engine.Frame(0);
			if (!answer.Result().result())
				state.SkipWithError("a packet was refused");
		}
	}
}
BENCHMARK(SendThousandPackets)->Unit(benchmark::kMillisecond);
}
