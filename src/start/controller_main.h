#pragma once

#include "core/registries.h"
#include "platform/app/async.h"
#include "platform/app/device.h"
#include "platform/scene/scene.h"

class Audio_Source;
class Id_Clickable_Button;
class Player_Audio_Source;
class Runner_Coroutine;
class UIRoot;

// The heart of the start scene. It brings the game's long-lived objects into the facade, then starts the game; at the
// end it takes them out again. It also tells the game what happens to the app as a whole.
class Controller_Main : public Component
{
public:
	// With true when the app has the focus, or when it is paused.
	static constexpr char OnApplicationFocusChanged[] = "OnApplicationFocusChanged";
	static constexpr char OnApplicationPauseStatusChanged[] = "OnApplicationPauseStatusChanged";
	static constexpr char OnApplicationQuitStatus[] = "OnApplicationQuitStatus";

	void Parts(View_Parts& parts) override;
	void Created() override;
	void Started() override { Forget(Start()); }
	void Destroyed() override;

	void FocusChanged(bool focused) override;
	void PauseChanged(bool paused) override;
	void Quitting() override;

	// The language that the game starts in.
	device::Language GetSystemLanguage() const;
	// As analytics and support know the platform.
	static std::string GetApplicationPlatformString();

	// What it has registered, in that order.
	Mediators mediators{Facade::GetInstance()};
	Commands commands{Facade::GetInstance()};
	Proxies proxies{Facade::GetInstance()};

private:
	// Boots; when that fails, the player may try again.
	Task<> Start();
	Task<> Boot();
	Task<> OfferToStartAnew() const;
	Task<> SetRemoteDefaults() const;
	void ConnectDiagnostics();
	void OnButtonClick(const Id_Clickable_Button& button) const;
	void InitializeLocalizationProxies();
	void CreateAndRegisterCommands();
	void RegisterPlayersData();
	void StartFirstLaunchLoadingTrackingIfNeeded() const;
	void RegisterModels();

	Ref<UIRoot> commonCanvas;
	Ref<Runner_Coroutine> coroutineRunner;
	Ref<Audio_Source> lobbySounds;
	Ref<Audio_Source> lobbyMusic;
	Ref<Player_Audio_Source> musicPlayer;
	Ref<Player_Audio_Source> audioCallsPlayer;
	bool overrideSystemLanguage = false;
	std::string overridenLanguage = "en";

	Facade& facade = Facade::GetInstance();
	std::shared_ptr<void> logListener;
};
