/*
 * Starts the whole game against a local server and measures the processor time of its frames. The
 * constructor serves the sample content, writes the profile, loads the start scene and runs frames
 * until the lobby is reached. After that a benchmark loads a chapter, plays or scrolls, and every
 * step goes through Frame, which adds to the measured times.
 */
#pragma once

#include "core/app/game_state.h"
#include "debug/chapter_reader.h"
#include "lobby/loading/splash_window.h"
#include "local_backend.h"
#include "net/environment.h"
#include "platform/app/engine.h"
#include "platform/data/storage.h"
#include "platform/net/http.h"
#include "platform/scene/scroll.h"
#include "processor_time.h"

#include <algorithm>
#include <chrono>

// For benchmarks: the whole game with the sample content, from the lobby on.
struct Played_Game
{
	// Declared before the engine that works in it, so that it is also destroyed after it.
	const Temporary_Folder folder;
	Local_Backend backEnd;
	Engine engine{{.dataFolder = folder}};
	Facade& facade = Facade::GetInstance();
	Node scene;
	// The processor time of each frame in milliseconds, without its drawing.
	std::vector<double> frames;

	explicit Played_Game(std::string_view profile = R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1"})")
	{
		backEnd.ServeSampleContent();
		Defines::UseBackEnd(backEnd.Address());
		// The address and the profile must be in place before the scene starts and reads them.
		WriteText(DataPath({"plthr"}), profile);
		scene = Instantiate(LoadTemplate("Start_Scene"), SceneRoot());
		FrameUntil([this] {
			const auto* state = Find<Proxy_Current_Game_State>(facade);
			const auto* splash = Find<Mediator_Splash_Loading_Window>(facade);
			return state && state->IsLobby() && !splash->GetWindow()->GetNode().IsActive();
		});
	}
	~Played_Game()
	{
		// The facade is shared by the whole process, so it is emptied here for the next game.
		scene.Destroy();
		facade.Clear();
		engine.Frame(1 / 60.);
	}

	void Frame(double seconds = 1 / 60.)
	{
		const double start = ProcessorTime();
		engine.Frame(seconds);
		frames.push_back(ProcessorTime() - start);
	}
	void FrameUntil(const std::function<bool()>& condition)
	{
		using Clock = std::chrono::steady_clock;
		// While transfers are open the game's time stands still, so the server's slowness doesn't
		// use up game time. The limit of one minute is therefore measured in real time.
		for (const auto start = Clock::now(); !condition(); Frame(http::CountOpenTransfers() > 0 ? 0 : 1 / 60.))
			if (Clock::now() - start > std::chrono::minutes(1))
				throw std::runtime_error("what the benchmark waits for does not happen");
	}
	void Play(double seconds)
	{
		for (; seconds > 0; seconds -= 1 / 60.)
			Frame();
	}
	void Load(int chapter)
	{
		GoToChapter(facade, "waltz1", chapter);
		FrameUntil([this] { return Get<Proxy_Current_Game_State>(facade).IsChapter(); });
	}
	// Needs at least one measured frame. The frames of the start count too, unless the list was
	// cleared as Scroll does.
	double LongestFrame() const { return *std::ranges::max_element(frames); }
	// Draws the screen once, then scrolls from the top to the bottom in three seconds without drawing.
	void Scroll(Scroll_View& list)
	{
		engine.SavePicture((folder / "frame.png").string());
		frames.clear();
		for (int i = 0; i <= 180; ++i)
		{
			// Position 1 is the top and 0 the bottom: i = 0 gives 1, i = 90 gives 0.5 and i = 180
			// gives 0.
			list.SetNormalizedPosition({0, 1 - float(i) / 180});
			Frame();
		}
	}
};
