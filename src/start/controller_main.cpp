#include "start/controller_main.h"

#include "assets/loading_progress.h"
#include "books/asset_helper.h"
#include "broadcasts/local_notification.h"
#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/config/ab_tests.h"
#include "core/config/partial_distribution.h"
#include "core/runner_coroutine.h"
#include "core/time/main_loop.h"
#include "core/time/session_duration.h"
#include "core/time/time_markers.h"
#include "core/time/time_server.h"
#include "lobby/cache_maintenance.h"
#include "lobby/load_covers.h"
#include "lobby/loading_errors.h"
#include "lobby/lobby_loading.h"
#include "lobby/lobby_reload.h"
#include "lobby/lobby_source.h"
#include "lobby/splash_progress.h"
#include "lobby/splash_window.h"
#include "net/config_server.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"
#include "player/playthrough_profile.h"
#include "settings/language_choice.h"
#include "sound/game_sounds.h"
#include "start/common_windows.h"
#include "start/first_launch.h"
#include "start/not_unit_test_meta.h"
#include "start/server_message.h"
#include "start/services.h"
#include "start/startup.h"
#include "ui/messages/custom_message.h"
#include "ui/widgets/button_id.h"
#include "ui/window/common_canvas.h"
#include "ui/window/window_loader.h"
#include "ui/window/window_stack.h"
#include "ui/window/window_synchronizer.h"

static const Component_Class<Controller_Main> registered;

void Controller_Main::Parts(View_Parts& parts)
{
	parts("commonCanvas", commonCanvas);
	parts("coroutineRunner", coroutineRunner);
	parts("lobbySounds", lobbySounds);
	parts("lobbyMusic", lobbyMusic);
	parts("musicPlayer", musicPlayer);
	parts("audioCallsPlayer", audioCallsPlayer);
	parts.Value("overrideSystemLanguage", overrideSystemLanguage);
	parts.Value("overridenLanguage", overridenLanguage);
}

void Controller_Main::Created()
{
	mediators.AddAndRegister(std::make_shared<Mediator_AudioClip>(lobbySounds, lobbyMusic, facade));
	proxies.AddAndRegister<Proxy_Not_Unit_Test_Meta>();
	proxies.AddAndRegister<Proxy_Time_Server>();
}

Task<> Controller_Main::Start()
{
	try
	{
		co_await Boot();
		co_return;
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "Error starting: ");
	}
	co_await OfferToStartAnew();
	// With a model missing the game could lose what the player has: all of them go, and come again.
	const Node root = SceneRoot();
	GetNode().Destroy();
	facade.Clear();
	Instantiate(LoadTemplate("Start_Scene"), root);
}

Task<> Controller_Main::OfferToStartAnew() const
{
	auto& texts = Get<Proxy_Resources_Localization>(facade);
	texts.RefreshLocalization(texts.GetSystemLanguageCode());
	co_await LoadWindows(facade, message_windows);
	co_await Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync({
		.message = ToLocalized("#start_failed_message"),
		.positiveText = ToLocalized("#restart"),
		.canShowInfoMessage = true,
	});
}

// The order of everything below counts: an object may look for those above it as soon as it is made, and the models
// read the player's files.
Task<> Controller_Main::Boot()
{
	mediators.AddAndRegister(std::make_shared<Mediator_Common_Canvas>(*commonCanvas, facade));
	proxies.AddAndRegister<Proxy_Firebase_Remote_Config>();
	proxies.AddAndRegister<Proxy_AB_Tests>();
	proxies.AddAndRegister<Proxy_Current_Game_State>();
	proxies.AddAndRegister<Proxy_Lobby_Source>();
	mediators.AddAndRegister<Mediator_Firebase_Controller>();
	co_await SetRemoteDefaults();
	ConnectDiagnostics();

	InitializeLocalizationProxies();
	co_await LoadAndRegisterWindowIfNotPresent<Mediator_Splash_Loading_Window>(
		facade, "UISplashLoadingScreen", Get<Mediator_Common_Canvas>(facade).uiRoot, false);
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowInitialSplashEvent);
	co_await NextFrame();

	mediators.AddAndRegister(std::make_shared<Mediator_Coroutine_Runner>(coroutineRunner, facade));
	mediators.AddAndRegister(std::make_shared<Mediator_Music_Player>(musicPlayer, facade));
	mediators.AddAndRegister(std::make_shared<Mediator_Music_Mixer_Group>(
		musicPlayer->audioSource->group, std::vector{lobbySounds, lobbyMusic, audioCallsPlayer->audioSource}, facade));
	mediators.AddAndRegister(std::make_shared<Mediator_Audio_Calls_Player>(audioCallsPlayer, facade));
	mediators.AddAndRegister<Mediator_Window_Synchronizer>();
	CreateAndRegisterCommands();
	RegisterPlayersData();
	Get<Proxy_Player_Playthrough_Progress>(facade).RefreshIsFirstSession(false);
	StartFirstLaunchLoadingTrackingIfNeeded();
	Get<Proxy_Time_Markers>(facade).StartAppLoadingMarker();
	RegisterModels();

	facade.RegisterProxy(std::make_shared<Proxy_Server_Message_Handler>(facade));
	facade.SendNotification(Command_Startup::Startup);
	facade.RegisterProxy(std::make_shared<Proxy_Runtime_Asset_Helper>(facade));
}

Task<> Controller_Main::SetRemoteDefaults() const
{
	try
	{
		co_await Get<Mediator_Firebase_Controller>(facade).SetDefaultsAsync();
	}
	catch (const std::exception& error)
	{
		// The built-in values serve as well.
		Extensions_Firebase::LogException(error, "The defaults of the remote settings were refused: ", "Firebase");
	}
}

void Controller_Main::ConnectDiagnostics()
{
	remote_log::SetDeviceText("unique-id", device::Id());
	crash_report::SetUserId(device::Id());
	logListener =
		Logger_Orvane::LogMessageReceived([](Log_Level level, std::string_view message, std::string_view channel) {
			if (level == Log_Level::Error || level == Log_Level::Warning)
				crash_report::Log(Format("[{0}] ({1}) {2}", EnumName(level), channel, message));
		});
	Id_Clickable_Button::onButtonClick = [this](const Id_Clickable_Button& button) { OnButtonClick(button); };
}

void Controller_Main::OnButtonClick(const Id_Clickable_Button& button) const
{
	const std::string id = button.GetButtonId();
	crash_report::Log("Button click: " + id);
	if (!button.ignoreAnalytics)
		facade.SendNotification(ButtonClickInfo::ButtonClick, ButtonClickInfo{id, button.IsIgnoreGeneralAudio});
}

void Controller_Main::InitializeLocalizationProxies()
{
	RegisterLocalization(proxies, GetSystemLanguage());
	proxies.AddAndRegister<Proxy_Localization_Helper>();
}

void Controller_Main::CreateAndRegisterCommands()
{
	commands.AddAndRegister<Command_Startup>();
	commands.AddAndRegister<Command_On_Lobby_Loading_Completed>();
	commands.AddAndRegister<Command_Ticker>();
	commands.AddAndRegister<Command_Register_One_Second_Passed_Callback>();
	commands.AddAndRegister<Command_On_Splash_Loading_Progress_Changed>();
	commands.AddAndRegister<Command_Initialize_And_Load_Lobby>();
	commands.AddAndRegister<Command_Load_Book_Covers>();
	commands.AddAndRegister<Command_On_Back_Area_Pressed>();
	commands.AddAndRegister<Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack>();
	commands.AddAndRegister<Command_On_Application_Focus_Changed>();
	commands.AddAndRegister<Command_Change_Language_And_Reload_Lobby>();
	commands.AddAndRegister<Command_Unload_Lobby>();
	commands.AddAndRegister<Command_On_Error_Loading_Lobby>();
	commands.AddAndRegister<Command_On_Error_Loading_Book>();
	commands.AddAndRegister<Command_Delete_Localized_Bundles_From_Cache>();
	commands.AddAndRegister<Command_Clear_Bundles_Cache>();
	commands.AddAndRegister<Command_Reload_Lobby>();
	commands.AddAndRegister<Command_Clear_Bundles_Cache_And_Reload_Lobby>();
	commands.AddAndRegister<Command_Close_Application>();
	commands.AddAndRegister<Command_Initialize_Services>();
	commands.AddAndRegister<Command_Update_Game>();
	commands.AddAndRegister<Command_Send_Local_Notification>();
}

void Controller_Main::RegisterPlayersData()
{
	proxies.AddAndRegister<Proxy_Loading_Progress_Tracker>();
	proxies.AddAndRegister<Proxy_Current_Closable_Window_Stack>();
	proxies.AddAndRegister<Proxy_Current_Splash_Loading_Progress>();
	proxies.AddAndRegister<Proxy_Player_Playthrough_Progress>();
	proxies.AddAndRegister<Proxy_Time_Markers>();
}

void Controller_Main::StartFirstLaunchLoadingTrackingIfNeeded() const
{
	if (!Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch())
		return;
	facade.RegisterProxy(std::make_shared<Proxy_First_Launch_Loading_Progress>(facade));
	facade.RegisterMediator(std::make_shared<Mediator_First_Launch_Loading_Progress>(facade));
}

void Controller_Main::RegisterModels()
{
	proxies.AddAndRegister<Proxy_Runtime_Asset_Management_Helper>();
	proxies.AddAndRegister<Proxy_Partial_Distribution>();
	proxies.AddAndRegister<Proxy_Config_Server_Data>();
	proxies.AddAndRegister<Proxy_Session_Duration>();
}

void Controller_Main::Destroyed()
{
	Id_Clickable_Button::onButtonClick = {};
	commands.UnregisterAllAndClear();
	mediators.UnregisterAllAndClear();
	proxies.UnregisterAllAndClear();
}

void Controller_Main::FocusChanged(bool focused)
{
	facade.SendNotification(OnApplicationFocusChanged, focused);
}

void Controller_Main::PauseChanged(bool paused)
{
	facade.SendNotification(OnApplicationPauseStatusChanged, paused);
}

void Controller_Main::Quitting()
{
	facade.SendNotification(OnApplicationQuitStatus);
}

device::Language Controller_Main::GetSystemLanguage() const
{
	return overrideSystemLanguage ? device::LanguageOf(overridenLanguage) : device::SystemLanguage();
}

std::string Controller_Main::GetApplicationPlatformString()
{
	return device::GetPlatform() == device::Platform::iphone ? "iOS" : device::PlatformName();
}
