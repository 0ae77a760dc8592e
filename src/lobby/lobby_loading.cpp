/*
 * Loads the lobby's windows and marks the loading as done, then shows the lobby when the splash
 * progress is complete. The two commands don't call each other: the first ends by setting a flag
 * in the splash progress, and the second waits for its own notification, upon which it hides the
 * splash and shows the lobby window and the bar.
 */
#include "lobby/lobby_loading.h"

#include "core/app/game_state.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "core/time/time_markers.h"
#include "lobby/loading_errors.h"
#include "lobby/lobby_window.h"
#include "lobby/navigation_bar.h"
#include "lobby/splash_progress.h"
#include "lobby/splash_window.h"
#include "player/playthrough_profile.h"
#include "sound/game_sounds.h"
#include "ui/window/window_loader.h"
#include "ui/window/window_stack.h"

static const Made_At_Start<Command_On_Lobby_Loading_Completed> loadingCompleted;
static const Made_At_Start<Command_Initialize_And_Load_Lobby> loadLobby;

// Mediator names as plain text, so a misspelt one isn't noticed by the compiler. The views point
// to string literals, which live as long as the program.
const std::vector<std::string_view> lobby_windows = {
	"Mediator_Navigation_Bar",
	"Mediator_UI_Lobby_Books_Group_Window",
	"Mediator_UI_Book_Reset_Window",
	"Mediator_UI_Achievements_Window",
	"Mediator_Lobby_Window",
	"Mediator_UI_Sale_3_x_September_20_Window",
	"Mediator_UI_Lobby_Books_GroupLimited_Window",
	"Mediator_UI_Piggy_Bank_Checkpoint_Window",
	"Mediator_UI_NoviceTask_Window",
	"Mediator_UI_DailyTask_Window",
	"Mediator_UI_DailyTaskReward_Window",
	"Mediator_Book_Shelf_Window",
	"Mediator_UI_Book_Shelf_Group_Window",
	"Mediator_UI_Flower_RankRule_Window",
	"Mediator_UI_Flower_Reward_Window",
	"Mediator_UI_Flower_Rule_Window",
	"Mediator_UI_Flower_Vote_Window",
	"Mediator_UI_Flower_Ranking_Window",
};

Task<> Command_Initialize_And_Load_Lobby::Load()
{
	try
	{
		const std::string key = Get<Proxy_Time_Markers>(facade).StartMarkerAndReturnKey("initialize_lobby");
		co_await InitializeLobby();
		Get<Proxy_Time_Markers>(facade).FinishMarker(key);
		CompleteLoading();
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "Error loading lobby: ");
		// Sent from within the handler, because std::current_exception() would be null after it.
		SendNotification(Command_On_Error_Loading_Lobby::OnErrorLoadingLobby, std::current_exception());
	}
}

Task<> Command_Initialize_And_Load_Lobby::InitializeLobby()
{
	co_await LoadWindows(facade, lobby_windows);
	SendNotification(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged);
	// Only after the windows are loaded: if that throws, the game keeps its former state.
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Lobby);
}

void Command_Initialize_And_Load_Lobby::CompleteLoading() const
{
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetLobbyBookArtsLoaded(true);
	SendNotification(Command_Register_One_Second_Passed_Callback::RegisterOneSecondPassedCallback);
	SendNotification(Mediator_AudioClip::PlayLobbyBGM);
}

Command_On_Lobby_Loading_Completed::Command_On_Lobby_Loading_Completed(Facade& facade)
	: Command(Command_On_Splash_Loading_Progress_Changed::OnLobbyLoadingCompleted, facade)
{}

void Command_On_Lobby_Loading_Completed::Execute()
{
	SendNotification(Mediator_Splash_Loading_Window::HideSplashEvent);
	StartupNormally();
	// Last, so that the time measured for the start includes showing the lobby.
	Get<Proxy_Time_Markers>(facade).FinishAppLoadingMarker(
		Get<Proxy_Player_Playthrough_Progress>(facade).isFirstSession());
}

void Command_On_Lobby_Loading_Completed::StartupNormally() const
{
	Get<Mediator_Lobby_Window>(facade).Show();
	// The bar is optional here and is skipped when its mediator isn't registered, whereas the
	// lobby window is used without such a check.
	if (auto* bar = Find<Mediator_Navigation_Bar>(facade))
		bar->Show();
}
