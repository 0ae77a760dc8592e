#pragma once

#include "assets/localized_text.h"
#include "platform/app/async.h"
#include "platform/scene/ui.h"
#include "ui/window/window.h"

class Proxy_Resources_Localization;

// What the full-screen loading screens have in common: a bar that creeps forward, its percentage, and a tip that
// changes while the player waits.
class Window_UI_Loading : public UIWindow
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

	// The picture of a book, or none.
	virtual void ApplyCover(const Picture& cover) = 0;
	// Shows the current progress.
	void RefreshLoadingWindow() const;
	void SetTipText(std::string_view tip) const { textTip.SetText(tip); }

	// From 0 to 1: what is shown, and where it moves.
	float currentProgress = 0;
	float targetProgress = 0;
	// While it is empty, the percentage stays hidden.
	std::string loadingText;

private:
	Slider bar;
	Text textLoading;
	Text textTip;
};

class Mediator_Common_Loading_Window : public View_Mediator<Window_UI_Loading, Mediator_UI_Window>
{
public:
	// The splash screen covers the game during large changes, such as a reload of the lobby. An empty text hides the
	// percentage.
	static constexpr Topic<std::optional<std::string>> ShowSplashEvent{"ShowSplashEvent"};
	static constexpr Topic<> HideSplashEvent{"HideSplashEvent"};
	static constexpr Topic<> LoadscreenShown{"Mediator_Common_Loading_Window.LoadscreenShown"};
	static constexpr Topic<> LoadscreenHidden{"Mediator_Common_Loading_Window.LoadscreenHidden"};
	// Sent with the screen's name when it appears and when it goes. The lobby's promotion icons are hidden in between.
	static constexpr Topic<std::string> ShowLockedSequence{"ShowLockedSequence"};
	static constexpr Topic<std::string> ResetLockStatus{"ResetLockStatus"};

	// Proxy_Resources_Localization must be registered already.
	Mediator_Common_Loading_Window(std::string name, Window_UI_Loading& window, Facade& facade);

	// Never calls back.
	void Close(std::function<void()>) override { SetActive(false); }
	bool HasAnotherCloseButton() const override { return true; }

	// Showing the screen again resets its progress.
	void SetActive(bool isActive);
	void SetTargetProgress(float progress);
	void ForceSetProgress(float progress);
	void ResetLoadingProgress() { ForceSetProgress(0); }
	void SetLoadingText(std::string text);
	void TranslateTextLoading();
	void ShowRandomTip();
	// Runs until the screen is hidden.
	Task<> ShowRandomTipsPeriodically();

protected:
	// A hidden screen ignores progress notifications.
	bool IsShown() const { return window && window->GetNode().IsActiveInTree(); }

private:
	Task<> Show();
	void RefreshScreen();

	const std::vector<Ref<Component_Localized_Text>> texts;
	const Proxy_Resources_Localization& localization;
	Any_Task tips;
};
