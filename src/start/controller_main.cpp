/*
 * Brings the game up and takes it down again. Created makes the objects of the scene, then Start
 * runs Boot, which works through the lists of start_order. Steps look up in the facade what
 * earlier ones registered, so their order matters. Make keeps its objects in the three registries,
 * which Destroyed empties; MakeForGood hands its models to the facade alone. If Boot throws, the
 * player gets a message, and the start scene is made again from its template.
 */
#include "start/controller_main.h"

#include "assets/localization.h"
#include "core/app/app_lifecycle.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "core/time/time_markers.h"
#include "debug/debug_tools.h"
#include "lobby/loading/splash_window.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"
#include "platform/services/analytics.h"
#include "player/playthrough_profile.h"
#include "start/first_launch.h"
#include "start/start_order.h"
#include "ui/messages/custom_message.h"
#include "ui/widgets/button_id.h"

static const Component_Class<Controller_Main> registered;

void Controller_Main::Parts(View_Parts& parts)
{
	parts.Value("overrideSystemLanguage", overrideSystemLanguage);
	parts.Value("overriddenLanguage", overriddenLanguage);
}

void Controller_Main::Created()
{
	Make(start_order::scene);
}

void Controller_Main::Make(const std::vector<std::string_view>& classes)
{
	for (const std::string_view name : classes)
	{
		// Each object is registered before the next is made, so a constructor can already find
		// those earlier in the list. An object of none of the three kinds is not registered.
		const auto object = Start_Objects::Make(name, GetNode(), facade);
		if (const auto proxy = std::dynamic_pointer_cast<Proxy>(object))
			proxies.AddAndRegister(proxy);
		else if (const auto mediator = std::dynamic_pointer_cast<Mediator>(object))
			mediators.AddAndRegister(mediator);
		else if (const auto command = std::dynamic_pointer_cast<Command_Simple>(object))
			commands.AddAndRegister(command);
	}
}

void Controller_Main::MakeForGood(const std::vector<std::string_view>& models) const
{
	// Bypasses the member proxies, so Destroyed doesn't unregister these models. Anything that is
	// not a proxy is skipped.
	for (const std::string_view name : models)
		if (const auto proxy = std::dynamic_pointer_cast<Proxy>(Start_Objects::Make(name, GetNode(), facade)))
			facade.RegisterProxy(proxy);
}

Task<> Controller_Main::Start()
{
	try
	{
		co_await Boot();
		// Leaves before the recovery below, which stands outside the handler because C++ allows no
		// co_await in a catch block.
		co_return;
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "Error starting: ");
	}
	co_await OfferToStartAnew();
	// With a model missing, the game could lose the player's data. So all objects are removed and made anew.
	const Node root = SceneRoot();
	GetNode().Destroy();
	// The old and the new scene share this facade, so it is emptied before the template registers
	// its objects.
	facade.Clear();
	Instantiate(LoadTemplate("Start_Scene"), root);
}

Task<> Controller_Main::OfferToStartAnew() const
{
	auto& texts = Get<Proxy_Resources_Localization>(facade);
	// The message below needs both the texts and its window, so they are prepared first.
	texts.RefreshLocalization(texts.GetSystemLanguageCode());
	co_await LoadWindows(facade, start_order::message_windows);
	co_await Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync({
		.message = ToLocalized("#start_failed_message"),
		.positiveText = ToLocalized("#restart"),
		.canShowInfoMessage = true,
	});
}

Task<> Controller_Main::Boot()
{
	Make(start_order::settings);
	// Looks up Mediator_Firebase_Controller, so the scene or the settings must have registered it
	// by now.
	co_await SetRemoteDefaults();
	// Comes early, so that errors and warnings from the steps below reach the crash reports.
	ConnectDiagnostics();

	RegisterLocalization(proxies, GetSystemLanguage());
	Make({"Proxy_Localization_Helper"});
	if (hasTools)
		co_await InitDebugClasses(GetNode().Find("debugCanvas"), facade);
	LoadAndRegisterWindowIfNotPresent<Mediator_Splash_Loading_Window>(facade);
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowInitialSplashEvent);
	// The last wait in Boot. Everything below runs in one go, so this is the chance for the splash
	// to be drawn.
	co_await NextFrame();

	Make(start_order::services);
	Make(start_order::commands);
	Make(start_order::players_data);
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	profile.RefreshIsFirstSession(false);
	// Needs the profile from the player's data, and comes before the models so that errors logged
	// while they are made are counted.
	StartFirstLaunchLoadingTrackingIfNeeded();
	Get<Proxy_Time_Markers>(facade).StartAppLoadingMarker(profile.isFirstSession());
	Make(start_order::models);
	// Owns the names, as Make gets only views of them. It must live until that call returns.
	const std::vector<std::string> others = start_order::FindOthers();
	Make({others.begin(), others.end()});

	// These models are registered when Startup is sent; those made after it are not there to hear
	// it.
	MakeForGood(start_order::until_startup);
	facade.SendNotification(App::Startup);
	MakeForGood(start_order::after_startup);
}

Task<> Controller_Main::SetRemoteDefaults() const
{
	// Handled here, because an exception that reached Start would force a restart.
	try
	{
		co_await Get<Mediator_Firebase_Controller>(facade).SetDefaultsAsync();
	}
	catch (const std::exception& error)
	{
		// The built-in values will do.
		Extensions_Firebase::LogException(error, "The defaults of the remote settings were refused: ", "Firebase");
	}
}

void Controller_Main::ConnectDiagnostics()
{
	remote_log::Start();
	remote_log::SetDeviceText("unique-id", product_analytics::InstallationId());
	crash_report::SetUserId(product_analytics::InstallationId());
	logListener =
		Logger_Orvane::LogMessageReceived([](Log_Level level, std::string_view message, std::string_view channel) {
			// An empty clip, for example, is logged as "[Error] (Player_Audio_Source) Audio clip
			// is empty".
			if (level == Log_Level::Error || level == Log_Level::Warning)
				crash_report::Log(Format("[{0}] ({1}) {2}", EnumName(level), channel, message));
		});
	Id_Clickable_Button::onButtonClick = [this](const Id_Clickable_Button& button) { OnButtonClick(button); };
}

void Controller_Main::OnButtonClick(const Id_Clickable_Button& button) const
{
	const std::string id = button.GetButtonId();
	crash_report::Log("Button click: " + id);
	// With ignoreAnalytics no notification goes out at all, so Mediator_AudioClip plays no click
	// for such a button either.
	if (!button.ignoreAnalytics)
		facade.SendNotification(ButtonClickInfo::ButtonClick, ButtonClickInfo{id, button.IsIgnoreGeneralAudio});
}

void Controller_Main::StartFirstLaunchLoadingTrackingIfNeeded() const
{
	if (!Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch())
		return;
	// The proxy comes first, since the mediator's handlers write to its data. Both bypass the
	// registries here and are removed by FirstLaunchEnds.
	facade.RegisterProxy(std::make_shared<Proxy_First_Launch_Loading_Progress>(facade));
	facade.RegisterMediator(std::make_shared<Mediator_First_Launch_Loading_Progress>(facade));
}

void Controller_Main::Destroyed()
{
	// The handler is static and holds this object, so it must not outlive it. Proxies are
	// unregistered last, while commands and mediators that may use them go first.
	Id_Clickable_Button::onButtonClick = {};
	commands.UnregisterAllAndClear();
	mediators.UnregisterAllAndClear();
	proxies.UnregisterAllAndClear();
}

void Controller_Main::FocusChanged(bool focused)
{
	facade.SendNotification(App::OnApplicationFocusChanged, focused);
}

void Controller_Main::PauseChanged(bool paused)
{
	facade.SendNotification(App::OnApplicationPauseStatusChanged, paused);
}

void Controller_Main::Quitting()
{
	facade.SendNotification(App::OnApplicationQuitStatus);
}

device::Language Controller_Main::GetSystemLanguage() const
{
	return overrideSystemLanguage ? device::LanguageOf(overriddenLanguage) : device::SystemLanguage();
}
