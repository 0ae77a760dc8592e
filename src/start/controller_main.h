#pragma once

#include "core/registries.h"
#include "platform/app/async.h"
#include "platform/app/device.h"
#include "platform/scene/scene.h"

class Id_Clickable_Button;

// The heart of the start scene. It brings the game's long-lived objects into the facade, then starts the game; at the
// end it takes them out again. It also tells the game what happens to the app as a whole.
class Controller_Main : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	// It ends with its scene.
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
	// The objects of these classes, in this order (start_order.h).
	void Make(const std::vector<std::string_view>& classes);
	// Models that stay when the scene ends.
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
