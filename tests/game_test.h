#pragma once

#include "back_end_test.h"
#include "core/app/game_state.h"
#include "core/facade.h"
#include "lobby/loading/splash_window.h"
#include "platform/data/storage.h"

// The whole game, from the splash screen on.
struct Game_Test : Back_End_Test
{
	Facade& facade = Facade::GetInstance();
	Node scene;

	Game_Test()
	{
		backEnd.ServeSampleContent();
		// A first launch would lead into a book, and the gift of the day would lie over the lobby.
		WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1"})");
	}
	~Game_Test() override { EndGame(); }

	// The first frame shows the splash screen.
	void StartGame()
	{
		scene = Instantiate(LoadTemplate("Start_Scene"), SceneRoot());
		engine->Frame(1 / 60.);
	}
	void StartGameAndGoToLobby()
	{
		StartGame();
		RunUntil([this] { return IsInLobby(); });
	}
	// Covers come after the lobby, and no download lasts for the hours that a test lets pass.
	void Advance(double seconds)
	{
		if (seconds <= 30)
			return Back_End_Test::Advance(seconds);
		for (int step = 0; step < 1000; ++step)
		{
			RunUntil([] { return http::CountOpenTransfers() == 0; });
			engine->Frame(seconds / 1000);
		}
	}
	// Only the files are left.
	void EndGame()
	{
		scene.Destroy();
		facade.Clear();
		engine->Frame(1 / 60.);
	}

	bool IsOnSplash() const
	{
		const auto* splash = Find<Mediator_Splash_Loading_Window>(facade);
		return splash && splash->GetWindow()->GetNode().IsActive();
	}
	bool IsInLobby() const
	{
		const auto* state = Find<Proxy_Current_Game_State>(facade);
		return state && state->IsLobby() && !IsOnSplash();
	}
};
