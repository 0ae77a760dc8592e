/*
 * Runs the start-up as one chain of coroutines. Execute launches Run, which goes through Load,
 * WaitForLink and CheckVersion; the last of these sends the notifications that start the services
 * and the lobby. Login, broadcasts and localization run side by side while the server's message is
 * handled, and slow ones are waited for only briefly. An exception from any of the three steps
 * ends in Run, which reports it and asks for the loading error to be shown. Since the start-up can
 * run again, even while an earlier run is waiting, several steps first check what is already done.
 */
#include "start/startup.h"

#include "accounts/game_session.h"
#include "accounts/synchronization.h"
#include "assets/loading_progress.h"
#include "books/server_state.h"
#include "broadcasts/broadcasts.h"
#include "broadcasts/technical_broadcasts.h"
#include "core/app/splash_progress.h"
#include "core/app/user_id.h"
#include "core/config/remote_config.h"
#include "core/lobby_source.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/time/calendar.h"
#include "core/time/session_duration.h"
#include "core/time/time_markers.h"
#include "core/time/time_server.h"
#include "lobby/loading/loading_errors.h"
#include "lobby/loading/lobby_loading.h"
#include "net/config_server.h"
#include "net/environment.h"
#include "platform/app/clock.h"
#include "platform/data/text.h"
#include "player/install_link.h"
#include "player/playthrough_profile.h"
#include "reports/launch.h"
#include "settings/language_choice.h"
#include "social/flower_notice.h"
#include "start/move_to_server_time.h"
#include "start/server_message.h"
#include "start/services.h"
#include "start/start_order.h"
#include "ui/messages/update_windows.h"
#include "wallet/key_restoration.h"
#include "wallet/wallet.h"

static const Made_At_Start<Command_Startup> startup;

namespace
{
// Waits only a few seconds for tasks that the lobby can do without. They continue alongside it.
Task<> WaitAWhile(std::vector<Any_Task> tasks)
{
	constexpr double patience = 3;
	co_await Any({All(std::move(tasks)), WaitUnscaled(patience)});
}

// Some broadcasts are meant for this player alone, so the server must know him.
Task<> LoadBroadcasts(Task<> login, Facade& facade)
{
	// This wait and the one in Load add up. If the login takes ten seconds, the broadcasts begin
	// after three; if the texts are ready after one second, Load goes on after four.
	co_await WaitAWhile({std::move(login)});
	co_await Get<Proxy_Broadcasts>(facade).Initialize();
}
}

void Command_Startup::Execute(const std::optional<std::string>& pendingBook)
{
	// Run takes the book by value, because the coroutine lives on after Execute has returned and
	// the reference may be gone. No book becomes an empty string.
	RunInScene(facade, Run(pendingBook.value_or("")));
}

Task<> Command_Startup::Run(std::string pendingBook)
{
	// C++ allows no co_await inside a catch block, so the exception is carried out of it and the
	// waiting is done below.
	std::exception_ptr failure;
	try
	{
		// False is not a failure: the run ends here without an error message and without a lobby.
		if (!co_await Load(std::move(pendingBook)))
			co_return;
		co_await WaitForLink();
		co_await CheckVersion();
		co_return;
	}
	catch (const std::exception& error)
	{
		failure = std::current_exception();
		Extensions_Firebase::LogException(error, "Error initializing: ");
		// The next try begins anew.
		Get<Proxy_Loading_Progress_Tracker>(facade).Reset();
	}
	// The message that follows needs its window, and texts that no longer change.
	co_await LoadWindows(facade, start_order::message_windows);
	try
	{
		// The localization may be the very task that failed, and waiting for it throws again. That
		// is only logged, so the notification below is still sent, with the first failure.
		co_await All({localization});
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "Error in tasks after initialization error: ");
	}
	SendNotification(Command_On_Error_Loading_Lobby::OnErrorLoadingLobby, failure);
}

Task<bool> Command_Startup::Load(std::string pendingBook)
{
	Get<Proxy_Lobby_Source>(facade).currentSource = Proxy_Lobby_Source::Source::Startup;
	Get<Proxy_Localization_Helper>(facade).RefreshResourcesLocalization();
	// Let the sender of the notification continue first: the boot has not yet registered all that the next steps need.
	co_await NextFrame();

	co_await MeasurePhase(facade, "initialize_firebase_if_needed", [this] { return InitializeFirebaseIfNeeded(); });
	co_await MeasurePhase(facade, "broadcasts_and_messages_initialization",
		[this] { return LoadWindows(facade, start_order::message_windows); });
	if (!co_await Get<Proxy_Technical_Broadcast_Handler>(facade).HandlePreloadingBroadcasts())
		co_return false;
	Get<Proxy_Config_Server_Data>(facade).isSilent = false;
	const Task<> login = LogIn();
	// Takes the login task along, so that the broadcasts can wait for it while this method goes
	// on.
	const Task<> broadcasts = LoadBroadcasts(login, facade);
	localization = Get<Proxy_Localization_Helper>(facade).InitializeLocalization(
		[this](const std::string& language) { StartTrackLoadingLocalizationBundle(language); });
	if (!co_await HandleServerMessageAndCheckError())
		co_return false;
	// Loading began before the server's message was handled, so only the rest of it is waited for
	// here.
	co_await MeasurePhase(facade, "localization_initialization", [this] { return localization; });
	co_await WaitAWhile({broadcasts, login});

	auto& splash = Get<Proxy_Current_Splash_Loading_Progress>(facade);
	// The reset comes first, so that it cannot affect the book set after it.
	splash.Reset();
	splash.SetPendingBook(pendingBook);
	auto& progress = Get<Proxy_Loading_Progress_Tracker>(facade);
	progress.Reset();
	progress.StartLoadingTracking(0.3f, {"critically_minimum_client_version", "available_languages"});

	// Has to come before the next two steps: the first open date and the moved dates are both
	// taken from this clock.
	co_await MeasurePhase(facade, "time_server_proxy_initialization", [this] { return StartClock(); });
	Get<Proxy_Player_Playthrough_Progress>(facade).SetFirstOpenDateFromTimeServerIfNeeded();
	MigrateToServerTimeIfNeeded(facade);
	Get<Proxy_Player_Monetary_Data>(facade).ConvertGoldButtonsToDiamonds();
	Get<Proxy_Session_Duration>(facade).Initialize();
	const Task<> likes = Get<Proxy_Books_Server_State>(facade).Initialize();
	// The same server was asked for the configuration. If it hasn't answered, the player has waited long enough.
	if (Get<Proxy_Config_Server_Data>(facade).isInitialized())
		co_await WaitAWhile({likes});
	Get<Mediator_Nakama_Chat>(facade).Initialize();
	co_await MeasurePhase(
		facade, "initialization_tasks", [this] { return LoadWindows(facade, start_order::common_windows); });
	co_return co_await Get<Proxy_Technical_Broadcast_Handler>(facade).HandlePostloadingBroadcasts();
}

Task<> Command_Startup::InitializeFirebaseIfNeeded()
{
	auto& firebase = Get<Mediator_Firebase_Controller>(facade);
	if (firebase.isInitialized())
		co_return;
	try
	{
		co_await firebase.InitializeAsync();
		// Reached only if the initialization succeeded. A remote_config::Error is logged below and
		// the start-up goes on, while other exceptions pass through to Run.
		Get<Proxy_Keys_Restoration>(facade).RefreshVariablesWithFirebase();
	}
	catch (const remote_config::Error& error)
	{
		Logger_Orvane::LogError(Format("Firebase initialization error:\n{0}\nError code: {1}\nMessage: {2}",
									TypeName(typeid(error)), error.code, error.what()),
			"Firebase");
	}
}

// Without the game server the player stays who he was.
Task<> Command_Startup::LogIn()
{
	const auto& server = NakamaSessionApi::Instance();
	// A login that is still on its way may wait for an answer that was lost.
	if (!server->IsAuthenticated())
		server->Invalidate();
	if (!co_await server->Authenticate() || !server->IsAuthenticated())
		co_return;
	// The id is set before the personal messages are requested.
	UidController::SetId(server->Account->userId);
	Get<Mediator_Synchronization_Wrapper>(facade).SetUidByNakama(server->Account->userId);
	auto& broadcasts = Get<Proxy_Broadcasts>(facade);
	// The login does not wait for the messages. Their task is kept in messagesOnTheirWay, where
	// others can wait for it.
	RunInScene(facade, broadcasts.messagesOnTheirWay = broadcasts.LoadPersonalizedMessages());
}

Task<> Command_Startup::StartClock()
{
	if (Get<Proxy_Time_Server>(facade).isInitialized())
		co_return;
	const Data_Config_Server config = co_await Get<Proxy_Config_Server_Data>(facade).GetServerData();
	auto& clock = Get<Proxy_Time_Server>(facade);
	// Asked a second time, because another run may have started the clock during the wait above.
	if (clock.isInitialized())
		co_return;
	// No version data and a timestamp of zero are treated alike: the device's clock is used.
	// Otherwise the time since the answer is added. With a timestamp of 1000, a versionTime of 12
	// and a RealTime of 15, the clock starts at 1003.
	const std::int64_t timestamp = config.VersionData ? config.VersionData->timestamp : 0;
	clock.Start(timestamp == 0 ? DeviceUtcNow()
							   : TimeUtil::FromEpochSeconds(timestamp) + Seconds(RealTime() - config.versionTime));
}

Task<bool> Command_Startup::HandleServerMessageAndCheckError()
{
	// No handler means that an earlier call already had the server's answer and removed it, so
	// nothing holds the player back.
	auto* handler = Find<Proxy_Server_Message_Handler>(facade);
	if (!handler)
		co_return true;
	// Another run of the start-up may remove the handler from the facade in the meantime.
	const auto held = handler->shared_from_this();
	co_await handler->HandleServerMessageAsync();
	const bool isFree = !handler->hasErrorReceived;
	// As long as the server hasn't answered, nobody knows whether it has a message.
	if (Get<Proxy_Config_Server_Data>(facade).isInitialized())
		facade.RemoveProxy(Proxy_Server_Message_Handler::Name);
	co_return isFree;
}

void Command_Startup::StartTrackLoadingLocalizationBundle(const std::string& language) const
{
	// Load passes this to InitializeLocalization as a callback. The language "en" gives the entry
	// "localization/en".
	Get<Proxy_Loading_Progress_Tracker>(facade).StartLoadingTracking(0.5f, {"localization/" + language});
}

Task<> Command_Startup::WaitForLink()
{
	// Captures the facade itself and not this command. The condition is checked once before any
	// waiting, so a link that is already there costs no time.
	const auto isThere = [&facade = facade] { return Get<Mediator_Facebook>(facade).DeeplinkDone; };
	const std::string marker = Get<Proxy_Time_Markers>(facade).StartMarkerAndReturnKey("Startup: Wait Deeplink Done");
	Cancel_Source patience;
	patience.CancelAfter(5);
	// Until gives false when the five seconds run out first. That is only a warning, and the
	// start-up goes on without the link.
	if (!isThere() && !co_await Until(isThere, patience.Token()))
		Logger_Orvane::LogWarning("[StartUp] Wait Deeplink Faild");
	Get<Proxy_Time_Markers>(facade).FinishMarker(marker, {{"deeplink_done", isThere()}});
}

Task<> Command_Startup::CheckVersion()
{
	// Without version data there is neither a second look at the message nor a version check, and
	// the lobby is loaded.
	const Data_Config_Server config = co_await Get<Proxy_Config_Server_Data>(facade).GetServerData();
	const auto& version = config.VersionData;
	// The server may have answered only now.
	if (version && !co_await HandleServerMessageAndCheckError())
		co_return;
	// Returns before the notifications below, so an outdated game starts neither the services nor
	// the lobby.
	if (version &&
		version->GetVersionCheckResult(device::AppVersion()) == VersionResponse::VersionCheckResult::ForceUpdate)
		co_return ForceUpdate(Defines::AddressOf(version->UpdateUrl()));
	SendNotification(SendLaunchEvents);
	SendNotification(Command_Initialize_Services::InitializeServices);
	SendNotification(Command_Initialize_And_Load_Lobby::InitializeAndLoadLobby);
}

void Command_Startup::ForceUpdate(std::string updateUrl) const
{
	if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Force_Update_Window>(facade))
	{
		// The address is handed over first, so the window already has it when it appears.
		window->OnSetUpdateUrl(std::move(updateUrl));
		window->Show("");
	}
}
