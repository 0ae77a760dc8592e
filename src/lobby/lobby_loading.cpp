#include "lobby/lobby_loading.h"

#include "core/app/game_state.h"
#include "core/logger.h"
#include "core/time/main_loop.h"
#include "core/time/time_markers.h"
#include "lobby/loading_errors.h"
#include "lobby/lobby_window.h"
#include "lobby/navigation_bar.h"
#include "lobby/splash_progress.h"
#include "lobby/splash_window.h"
#include "sound/game_sounds.h"
#include "ui/window/window_stack.h"

const std::vector<Window_Entry> lobby_windows = {
	{"UIBar_Navigation", "Mediator_Navigation_Bar"},
	{"UILobby", "Mediator_Lobby_Window"},
};

Task<> Command_Initialize_And_Load_Lobby::Load()
{
	try
	{
		auto& markers = Get<Proxy_Time_Markers>(facade);
		const std::string key = markers.StartMarkerAndReturnKey("initialize_lobby");
		co_await InitializeLobby();
		markers.FinishMarker(key);
		CompleteLoading();
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "Error loading lobby: ");
		SendNotification(Command_On_Error_Loading_Lobby::OnErrorLoadingLobby, std::current_exception());
	}
}

Task<> Command_Initialize_And_Load_Lobby::InitializeLobby()
{
	co_await LoadWindows(facade, lobby_windows);
	SendNotification(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged);
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Lobby);
}

void Command_Initialize_And_Load_Lobby::CompleteLoading() const
{
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetLobbyBookArtsLoaded(true);
	SendNotification(Command_Register_One_Second_Passed_Callback::RegisterOneSecondPassedCallback);
	SendNotification(Mediator_AudioClip::PlayLobbyBGM);
}

Command_On_Lobby_Loading_Completed::Command_On_Lobby_Loading_Completed(Facade& facade)
	: Command_Simple(Command_On_Splash_Loading_Progress_Changed::OnLobbyLoadingCompleted, facade)
{}

void Command_On_Lobby_Loading_Completed::Execute(const Notification&)
{
	SendNotification(Mediator_Splash_Loading_Window::HideSplashEvent);
	StartupNormally();
	Get<Proxy_Time_Markers>(facade).FinishAppLoadingMarker();
}

void Command_On_Lobby_Loading_Completed::StartupNormally() const
{
	Get<Mediator_Lobby_Window>(facade).Show();
	if (auto* bar = Find<Mediator_Navigation_Bar>(facade))
		bar->Show();
}
