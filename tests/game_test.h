#pragma once

#include "accounts/synchronization.h"
#include "back_end_test.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/facade.h"
#include "lobby/loading/splash_window.h"
#include "net/client_request_records.h"
#include "net/config_server.h"
#include "platform/app/clock.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "reported_events.h"
#include "ui/messages/custom_message.h"

// The whole game, from the splash screen on.
struct Game_Test : Back_End_Test
{
	Facade& facade = Facade::GetInstance();
	Node scene;

	Game_Test()
	{
		backEnd.ServeSampleContent();
		// Without these records, a first launch would lead into a book. The gift of the day, an offer, an invitation to
		// another game and the wheel of fortune would open over the lobby, with the icon of the seven visits beside it.
		WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1",
			"viewedPromoWindows":["book-pass-1"]})");
		WriteText(DataPath({"daily_reward", "dreward"}), R"({"claimDay":7})");
		WriteText(
			DataPath({"whllffrtn"}), Format(R"({"_nextFreeSpinTicks": {0}})", (DeviceUtcNow() + Days(2)).Ticks()));
		WriteText(DataPath({"hvpp"}), Format(R"({"_halvettaPromoWindowLastSeenTimeTicks": {0}})", Date::lastTick));
		// Leaves out the events and letters of the sample data. Tests that need them add them.
		WriteText(DataPath({"bro"}), R"({"consumedBroadcasts": ["calendar-1"]})");
		backEnd.Write("data/personal_messages.json", "[]");
	}
	~Game_Test() override
	{
		EndGame();
		EXPECT_THAT(FindUnknownEvents(), testing::IsEmpty());
	}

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
	// Shows the lobby again, with all windows that open by themselves.
	void ShowLobby(Proxy_Lobby_Source::Source source = Proxy_Lobby_Source::Source::Startup)
	{
		Get<Proxy_Lobby_Source>(facade).currentSource = source;
		facade.SendNotification(Command_Lobby_Shown_After_Launch_Or_Chapter::LobbyShown);
		Advance(1);
	}
	// Sends messages to this player alone, as his account brings them. When he has seen them, the server answers with
	// this status.
	void AnnounceToPlayer(const std::vector<Broadcast_Vopa_Dto_Client_Side>& messages, int consumptionStatus = 200)
	{
		const auto answer = [](int status, const std::string& body) {
			return json::Value::Object{{"status", status}, {"body", body}};
		};
		const std::string list = json::Write(List_Bro_Client_Broadcast{messages}, json::Form::Full);
		const json::Value::Object faults{{"/forms/getPersonalizedMessages", answer(200, list)},
			{"/forms/consumeMessageOrBroadcastId", answer(consumptionStatus, R"({"code": "LOST"})")}};
		backEnd.SetFaults(json::Write(json::Value(faults), json::Form::Full));
		Get<Proxy_Config_Server_Data>(facade).data->broApiServer = backEnd.Address() + "forms";
		Await(Get<Proxy_Broadcasts>(facade).LoadPersonalizedMessages());
	}
	// More than 30 seconds pass in long steps. Open downloads, such as those of the lobby's covers, are completed
	// before each step, because none takes the hours that a test skips.
	void Advance(double seconds)
	{
		if (seconds <= 30)
		{
			for (const double step = 1. / 60; seconds > step / 1000; seconds -= step)
			{
				WaitForCloudSave();
				engine->Frame(std::min(step, seconds));
			}
			return;
		}
		for (int step = 0; step < 1000; ++step)
		{
			RunUntil([] { return http::CountOpenTransfers() == 0; });
			engine->Frame(seconds / 1000);
		}
	}
	// Completes a cloud save before game time passes. On a slow machine it would time out otherwise. Gives up after
	// five seconds, because some tests keep the server silent on purpose.
	void WaitForCloudSave()
	{
		const auto* sync = Find<Mediator_Synchronization_Wrapper>(facade);
		const auto start = std::chrono::steady_clock::now();
		while (!isServerSilent && sync && sync->IsBlocked() && http::CountOpenTransfers() > 0)
		{
			engine->Frame(0);
			isServerSilent = std::chrono::steady_clock::now() - start > std::chrono::seconds(5);
		}
	}
	bool isServerSilent = false;

	// Ends the game and keeps only its files.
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
	// Whether a message waits for the player's answer.
	bool IsTold() const
	{
		const auto* message = Find<Mediator_Custom_Message_Window>(facade);
		return message && message->Window->GetNode().IsActive();
	}
	bool IsInLobby() const
	{
		const auto* state = Find<Proxy_Current_Game_State>(facade);
		return state && state->IsLobby() && !IsOnSplash();
	}
};
