/*
 * Fills the facade with the game's objects when the scene starts and empties it when the component
 * is destroyed. Started adds the mediators of the two scene parts first, then models, localization
 * and commands, and keeps each kind in its own registry, which Destroyed uses to take them out. In
 * between, the focus, pause and quit callbacks are passed on as notifications, so listeners need
 * no link to this component.
 */
#include "core/controller_main.h"

#include "assets/asset_helper.h"
#include "assets/cache_maintenance.h"
#include "assets/language_choice.h"
#include "assets/loading_progress.h"
#include "core/game_state.h"
#include "core/runner_coroutine.h"
#include "lobby/load_covers.h"
#include "net/config_server.h"
#include "net/time_server.h"
#include "platform/view.h"
#include "ui/common_canvas.h"
#include "ui/window_stack.h"
#include "ui/window_synchronizer.h"
#include "wallet/playthrough_profile.h"

static const Component_Class<Controller_Main> registered;

void Controller_Main::Parts(View_Parts& parts)
{
	parts("commonCanvas", commonCanvas);
	parts("coroutineRunner", coroutineRunner);
	parts.Value("overrideSystemLanguage", overrideSystemLanguage);
	parts.Value("overridenLanguage", overridenLanguage);
}

void Controller_Main::Started()
{
	mediators.AddAndRegister(std::make_shared<Mediator_Common_Canvas>(*commonCanvas, facade));
	mediators.AddAndRegister(std::make_shared<Mediator_Coroutine_Runner>(coroutineRunner, facade));
	proxies.AddAndRegister<Proxy_Time_Server, Proxy_Current_Game_State>();
	proxies.AddAndRegister<Proxy_Player_Playthrough_Progress>();
	RegisterLocalization(proxies, GetSystemLanguage());
	proxies.AddAndRegister<Proxy_Localization_Helper>();
	// Get throws for a model that isn't registered, so this has to follow the line that adds the
	// helper.
	Get<Proxy_Localization_Helper>(facade).RefreshResourcesLocalization();

	mediators.AddAndRegister<Mediator_Window_Synchronizer>();
	commands.AddAndRegister<Command_Load_Book_Covers, Command_Change_Language_And_Reload_Lobby,
		Command_Delete_Localized_Bundles_From_Cache, Command_Clear_Bundles_Cache,
		Command_Clear_Bundles_Cache_And_Reload_Lobby, Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack>();
	proxies.AddAndRegister<Proxy_Config_Server_Data, Proxy_Loading_Progress_Tracker>();
	proxies.AddAndRegister<Proxy_Runtime_Asset_Management_Helper, Proxy_Runtime_Asset_Helper>();
	proxies.AddAndRegister<Proxy_Current_Closable_Window_Stack>();
}

void Controller_Main::Destroyed()
{
	// Models go last, so they are still registered while the mediators are being taken out.
	commands.UnregisterAllAndClear();
	mediators.UnregisterAllAndClear();
	proxies.UnregisterAllAndClear();
}

void Controller_Main::FocusChanged(bool focused)
{
	// The name is plain text and not a Topic, so the compiler can't check the body's type:
	// listeners must read a bool.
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
	// The stored language counts only while the switch is on. With the switch off, the default
	// "en" has no effect.
	return overrideSystemLanguage ? device::LanguageOf(overridenLanguage) : device::SystemLanguage();
}

std::string Controller_Main::GetApplicationPlatformString()
{
	return device::GetPlatform() == device::Platform::iphone ? "iOS" : device::PlatformName();
}
