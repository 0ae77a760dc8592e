/*
 * Measures what many hidden windows cost: the time to instantiate a hundred of them, and the time
 * of a frame while they do nothing. Both benchmarks use the same markup, whose class looks up
 * named parts and offers a handler as a real window would. The markup is parsed before the timed
 * loops, so parsing is not counted.
 */
#include "platform/app/engine.h"
#include "platform/scene/view.h"

#include <benchmark/benchmark.h>
#include <optional>

namespace
{
// A window with ten rows of four elements each, and a class that uses some of them.
class Bench_Window : public Component
{
public:
	void Parts(View_Parts& parts) override
	{
		// Several nodes share the name "rows", so this part is a list, unlike the single nodes
		// below.
		parts("rows", rows);
		parts("title", title);
		parts("close", close);
		parts.Call("OnClosePressed", [] {});
	}

private:
	std::vector<Node> rows;
	Node title;
	Node close;
};
const Component_Class<Bench_Window> registered;

constexpr const char* view = R"(
import QtQuick
import Game
Node {
	id: top
	classes: ["Bench_Window"]
	active: false
	place: "fill"
	component Line: Node {
		property int number
		objectName: "rows"; place: "top stretch"; sizeDelta: "0x100"; anchoredPosition: Qt.point(0, -100 * number)
		Image { objectName: "icon"; place: "left"; sizeDelta: "80x80"; anchoredPosition: "10,0"; radius: 20 }
		Text { objectName: "name"; place: "fill"; margin: 100; text: "Rose" }
		Button { objectName: "button"; place: "right"; sizeDelta: "200x80"; text: "Buy" }
	}
	Image { objectName: "backdrop"; place: "fill"; radius: 40; shadowColor: "black" }
	Text { objectName: "title"; place: "top"; font: "title"; text: "Tonight's offers" }
	Button { objectName: "close"; place: "top right"; margin: 20; sizeDelta: "100x100" }
	Line { number: 0 } Line { number: 1 } Line { number: 2 } Line { number: 3 } Line { number: 4 }
	Line { number: 5 } Line { number: 6 } Line { number: 7 } Line { number: 8 }
})";

void Load(const Template& window)
{
	for (int i = 0; i < 100; ++i)
		Instantiate(window, SceneRoot());
}

void LoadHiddenWindows(benchmark::State& state)
{
	Engine engine(Engine::Settings{});
	const Template window = ParseTemplate(view);
	for (auto _ : state)
	{
		Load(window);
		// Destroying the windows, and the frame after it, are kept out of the time. Without them
		// every round would add a hundred windows to the scene.
		state.PauseTiming();
		for (const Node& child : SceneRoot().Children())
			child.Destroy();
		engine.Frame(0.016);
		state.ResumeTiming();
	}
}
BENCHMARK(LoadHiddenWindows)->Unit(benchmark::kMillisecond);

void IdleFrame(benchmark::State& state)
{
	Engine engine(Engine::Settings{});
	Load(ParseTemplate(view));
	for (auto _ : state)
		engine.Frame(0.016);
}
BENCHMARK(IdleFrame)->Unit(benchmark::kMicrosecond);
}
