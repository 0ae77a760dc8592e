#pragma once

#include "core/registries.h"
#include "platform/device.h"
#include "platform/scene.h"

class Runner_Coroutine;
class UIRoot;

// The heart of the start scene. It brings the game's long-lived objects into the facade and takes them out at the end,
// and tells the game what happens to the app as a whole.
class Controller_Main : public Component
{
public:
	// With true when the app has the focus, or when it is paused.
	static constexpr char OnApplicationFocusChanged[] = "OnApplicationFocusChanged";
	static constexpr char OnApplicationPauseStatusChanged[] = "OnApplicationPauseStatusChanged";
	static constexpr char OnApplicationQuitStatus[] = "OnApplicationQuitStatus";

	void Parts(View_Parts& parts) override;
	void Started() override;
	void Destroyed() override;

	void FocusChanged(bool focused) override;
	void PauseChanged(bool paused) override;
	void Quitting() override;

	// The language that the game starts in.
	device::Language GetSystemLanguage() const;
	// As analytics and support know the platform.
	static std::string GetApplicationPlatformString();

private:
	Ref<UIRoot> commonCanvas;
	Ref<Runner_Coroutine> coroutineRunner;
	bool overrideSystemLanguage = false;
	std::string overridenLanguage = "en";

	Facade& facade = Facade::GetInstance();
	Mediators mediators{facade};
	Commands commands{facade};
	Proxies proxies{facade};
};
