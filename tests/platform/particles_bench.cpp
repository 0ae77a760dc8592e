#include "platform/app/engine.h"
#include "platform/scene/particles.h"

#include <benchmark/benchmark.h>
#include <filesystem>

namespace
{
// A frame of 200 petals on a very small screen: what the game itself does for them, with little painting.
void ParticlesFrame(benchmark::State& state)
{
	Engine engine({.size = {27, 48}});
	const Particles petals(Instantiate(ParseTemplate(R"(
import Game
Particles {
	place: "fill"; sprites: ["effects/petal"]; rate: 1000; greatestCount: 200; lifetime: "60,90"; speed: "10,90"
	spin: "-50,50"; sway: 50; flutter: 0.2; alphas: [0, 1, 0]
})"),
		SceneRoot()));
	engine.Frame(1);
	if (petals.Living().size() != 200)
		state.SkipWithError("the particles are missing");
	const std::string picture = std::filesystem::temp_directory_path() / "particles.bmp";
	for (auto _ : state)
	{
		engine.Frame(0.0001);
		engine.SavePicture(picture);
	}
	std::filesystem::remove(picture);
}
BENCHMARK(ParticlesFrame)->Unit(benchmark::kMicrosecond);
}
