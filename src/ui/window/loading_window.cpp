/*
 * Runs a loading screen. The mediator turns progress notifications into a target, and the window's
 * Update creeps towards it and redraws the bar and the percentage. Showing the screen resets the
 * progress and starts a routine that waits for the localization, then translates the texts and
 * starts the tips. A refresh of the localization repeats that last step while the screen is shown.
 */
#include "ui/window/loading_window.h"

#include "assets/loading_progress.h"
#include "assets/localization.h"
#include "core/lists/chance.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"

#include <cmath>

namespace
{
// Per frame.
constexpr float LoadingProgressDelta = 0.01f;
constexpr double TipsChangeDelay = 5;
}

void Window_UI_Loading::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("bar", bar);
	parts("textLoading", textLoading);
	parts("textTip", textTip);
}

void Window_UI_Loading::Update()
{
	// The bar only creeps forwards. A target below the current progress changes nothing until the
	// progress catches up or ForceSetProgress sets both.
	if (currentProgress >= targetProgress)
		return;
	// The last step is shortened to land exactly on the target: from 0.495 to 0.5 it is 0.005
	// instead of 0.01.
	const bool isNear = targetProgress - currentProgress <= LoadingProgressDelta;
	currentProgress = isNear ? targetProgress : currentProgress + LoadingProgressDelta;
	RefreshLoadingWindow();
}

// A progress of 0.125 gives 12.5 and is shown as 12%, while 0.375 gives 37.5 and is shown as 38%.
void Window_UI_Loading::RefreshLoadingWindow() const
{
	// lrint rounds halves to even.
	textLoading.SetText(loadingText.empty() ? "" : Format("{0}%", std::lrint(currentProgress * 100)));
	bar.SetValue(currentProgress);
}

Mediator_Common_Loading_Window::Mediator_Common_Loading_Window(
	std::string name, Window_UI_Loading& window, Facade& facade)
	: View_Mediator(std::move(name), window, facade),
	  texts(window.GetNode().GetAllDown<Component_Localized_Text>(true)),
	  localization(Get<Proxy_Resources_Localization>(facade))
{
	Hear(Proxy_Loading_Progress_Tracker::ChangeLoadingProgress, [this](float progress) {
		if (IsShown())
			SetTargetProgress(progress);
	});
	Hear(Proxy_Loading_Progress_Tracker::ChangeLoadingProgressImmediately, [this](float progress) {
		if (IsShown())
			ForceSetProgress(progress);
	});
	Hear(Proxy_Resources_Localization::LocalizationRefreshedEvent, [this] {
		if (IsShown())
			RefreshScreen();
	});
}

void Mediator_Common_Loading_Window::SetActive(bool isActive)
{
	// The lock notifications depend on the state before the change, so they are sent before the
	// view is switched. A second call with the same value doesn't send them again.
	const Node& view = window->GetNode();
	if (isActive && !view.IsActive())
		SendNotification(ShowLockedSequence, mediatorName);
	else if (!isActive && view.IsActive())
		SendNotification(ResetLockStatus, mediatorName);

	view.SetActive(isActive);
	if (isActive)
	{
		ResetLoadingProgress();
		StartRoutine(*window, Show());
		return;
	}
	// Unlike the lock notification, this is sent even if the screen was hidden already.
	SendNotification(LoadscreenHidden);
	window->SetTipText("");
}

Task<> Mediator_Common_Loading_Window::Show()
{
	SendNotification(LoadscreenShown);
	while (!localization.IsInitialized())
		co_await NextFrame();
	RefreshScreen();
}

void Mediator_Common_Loading_Window::RefreshScreen()
{
	for (const auto& text : texts)
		if (text)
			text->RefreshForLanguage(localization.GetCurrentLanguageCode());
	TranslateTextLoading();
	// Without this, each refresh would leave one more routine changing the tip.
	tips.Stop();
	tips = StartRoutine(*window, ShowRandomTipsPeriodically());
}

Task<> Mediator_Common_Loading_Window::ShowRandomTipsPeriodically()
{
	// The first tip appears at once, the next ones after each wait. The loop ends when the wait
	// yields false.
	do
		ShowRandomTip();
	while (co_await WaitUnscaled(TipsChangeDelay));
}

void Mediator_Common_Loading_Window::ShowRandomTip()
{
	// The local list hides the member task of the same name. If it is empty, the tip stays as it
	// is.
	if (const auto& tips = localization.GetLocalizedTips(); !tips.empty())
		window->SetTipText(RandomItem(tips));
}

void Mediator_Common_Loading_Window::SetTargetProgress(float progress)
{
	window->targetProgress = progress;
}

void Mediator_Common_Loading_Window::ForceSetProgress(float progress)
{
	// With both values equal, Update returns early, so the window has to be redrawn here.
	window->currentProgress = window->targetProgress = progress;
	window->RefreshLoadingWindow();
}

void Mediator_Common_Loading_Window::SetLoadingText(std::string text)
{
	window->loadingText = std::move(text);
	window->RefreshLoadingWindow();
}

void Mediator_Common_Loading_Window::TranslateTextLoading()
{
	SetLoadingText(localization.GetLocalizedStringOrEmpty("#loading"));
}
