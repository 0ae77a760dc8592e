#pragma once

#include "core/registries.h"
#include "platform/app/async.h"
#include "platform/app/device.h"
#include "platform/scene/scene.h"

class Id_Clickable_Button;

// Runs in the start scene. Registers the game's long-lived objects with the facade, then starts the game, and removes
// the objects at the end. Also notifies the game when the app's focus changes, when it is paused and when it quits.
class Controller_Main : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	// The routine ends with the scene.
	void Started() override { StartRoutine(*this, Start()); }
	void Destroyed() override;

	void FocusChanged(bool focused) override;
	void PauseChanged(bool paused) override;
	void Quitting() override;

	// The next game starts with the tools for development (debug/debug_tools.h).
	static inline bool hasTools = false;

	// The language that the game starts in.
	device::Language GetSystemLanguage() const;

	// What it has registered, in that order.
	Mediators mediators{Facade::GetInstance()};
	Commands commands{Facade::GetInstance()};
	Proxies proxies{Facade::GetInstance()};

private:
	// Boots; when that fails, the player may try again.
	Task<> Start();
	Task<> Boot();
	// Makes and registers the objects of these classes, in this order (start_order.h).
	void Make(const std::vector<std::string_view>& classes);
	// Makes models that stay when the scene ends.
	void MakeForGood(const std::vector<std::string_view>& models) const;
	Task<> OfferToStartAnew() const;
	Task<> SetRemoteDefaults() const;
	void ConnectDiagnostics();
	void OnButtonClick(const Id_Clickable_Button& button) const;
	void StartFirstLaunchLoadingTrackingIfNeeded() const;

	bool overrideSystemLanguage = false;
	std::string overriddenLanguage = "en";

	Facade& facade = Facade::GetInstance();
	std::shared_ptr<void> logListener;
};
