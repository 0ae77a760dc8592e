/*
 * Runs the settings screen and the sheets that open over it. The screen as a whole sits on the
 * game's stack of closable windows, while its sheets have their own stack here, where only the
 * last one is in view. Going back removes one sheet at a time and then the screen. Closing the
 * language sheet is what applies a new language, after a question. Actions that reload the game or
 * delete the player clear the sheets first.
 */
#include "settings/settings_window.h"

#include "accounts/game_state.h"
#include "accounts/save_progress_panel.h"
#include "assets/localization.h"
#include "core/app/game_state.h"
#include "lobby/loading/cache_maintenance.h"
#include "net/environment.h"
#include "player/playthrough_profile.h"
#include "settings/personal_data.h"
#include "settings/settings_page.h"
#include "sound/game_sounds.h"
#include "ui/messages/custom_message.h"
#include "wallet/top_menu.h"

static const Window_Class<Window_Settings, Mediator_Settings_Window> registered;

namespace
{
// The caller's function gets true for OK. There is no text for a second button, so a refusal comes
// from closing the message.
void Ask(std::string question, std::function<void(bool)> answer, Facade& facade)
{
	Get<Mediator_Custom_Message_Window>(facade).ShowLocalizedMessage({
		.message = std::move(question),
		.positiveText = "#button_ok",
		.closeAction = std::move(answer),
		.canCloseAsNegative = true,
		.header = "#warning",
	});
}
}

void Window_Settings::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("musicToggle", musicToggle);
	parts("helpButton", helpButton);
	parts("languageButton", languageButton);
	parts("saveProgressButton", saveProgressButton);
	parts("languageWindow", languageWindow);
	// The same node is bound twice: above as a sheet that slides, here as the panel that knows the
	// chosen language.
	parts("languageWindow", languages);
	parts("profileDeletedQuitWindow", profileDeletedQuitWindow);
	Opens("OnHelpPressed", "helpWindow", parts);
	Opens("OnLanguagePressed", "languageWindow", parts);
	Opens("OnSupportCodePressed", "supportCodeWindow", parts);
	Opens("OnDataPressed", "dataWindow", parts);
	Opens("OnDeletePressed", "deleteWindow", parts);
	parts.Call("OnBackPressed", [this] { mediator->Close({}); });
	parts.Call("OnMusicToggle",
		[](bool isOn) { Get<Mediator_Music_Mixer_Group>(Facade::GetInstance()).SetMusicEnabled(isOn); });
	parts.Call("OpenSaveProgressPanel",
		[] { Facade::GetInstance().SendNotification(Mediator_Save_Progress_Panel::OpenSaveProgressPanel); });
	parts.Call("CopyDataAndClose", [this] {
		device::CopyToClipboard(Get<Proxy_Game_State>(Facade::GetInstance()).GetGDPRData(true));
		// Needs an open sheet, since CloseWindowOnTop takes the last one without checking. The
		// button belongs to a sheet, so one is there.
		mediator->CloseWindowOnTop();
	});
	parts.Call("OnReloadPressed", [this] { mediator->OnReloadPressed(); });
	parts.Call("OnResetProgressButtonPressed", [this] { mediator->OnResetProgressButtonPressed(); });
	parts.Call("OnPrivacyButtonPressed", [] { device::OpenAddress(Defines::Environment().privacyPoliceURL); });
	parts.Call("OnServiceButtonPressed", [] { device::OpenAddress(Defines::Environment().termsOfServiceURL); });
}

void Window_Settings::Opens(std::string_view operation, std::string_view sheet, View_Parts& parts)
{
	// Must be bound before the handler is made: the handler keeps its own copy of the reference,
	// and this local one is gone after the return.
	Mediator_Settings_Window::Sheet window;
	parts(sheet, window);
	parts.Call(operation, [this, window] { mediator->AddWindowToStack(window); });
}

void Mediator_Settings_Window::Show()
{
	const auto& state = Get<Proxy_Current_Game_State>(facade);
	// Saving is offered everywhere but in a chapter, help and language only in the lobby.
	window->saveProgressButton.SetActive(!state.IsChapter());
	window->helpButton.SetActive(state.IsLobby());
	window->languageButton.SetActive(state.IsLobby() && Get<Proxy_Localization>(facade).IsLanguageSwitchAvailable());
	window->musicToggle.SetOn(Get<Mediator_Music_Mixer_Group>(facade).IsMusicEnabled());

	Get<Mediator_Top_Menu_Panel>(facade).SetPanelActive(false, false);
	window->GetNode().SetActive(true);
	window->MoveToFront();
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
	// Show can be called on open settings, as after a deletion. The old value of the flag makes
	// sure that the full screen is reported once.
	if (!std::exchange(isOpen, true))
		TellFullScreenShown();
}

void Mediator_Settings_Window::Close(std::function<void()> onComplete)
{
	if (!_embeddedWindowStack.empty())
	{
		// A back press has taken the settings off the stack.
		Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
		return CloseWindowOnTop();
	}
	LeaveStack();
	// A second Close skips this block, so the menu and the page behind are told once, but
	// onComplete still runs.
	if (std::exchange(isOpen, false))
	{
		window->GetNode().SetActive(false);
		Get<Mediator_Top_Menu_Panel>(facade).SetPanelActive(true, true);
		SendNotification(Mediator_Window_UI_Settings::OnRefreshInfo);
		TellFullScreenHidden();
	}
	if (onComplete)
		onComplete();
}

void Mediator_Settings_Window::AddWindowToStack(const Sheet& sheet)
{
	if (_windowIsShowingNow)
		return;
	// The sheet below slides away but keeps its place in the stack. With A open, opening B gives
	// A, B; closing B brings A back.
	if (!_embeddedWindowStack.empty())
		_embeddedWindowStack.back()->SlideOut({}, {-1, 0});
	_embeddedWindowStack.push_back(sheet);
	_windowIsShowingNow = true;
	sheet->GetNode().MoveToFront();
	sheet->SlideIn([this] { _windowIsShowingNow = false; });
}

void Mediator_Settings_Window::CloseWindowOnTop()
{
	// A copy, because pop_back destroys the element while the sheet is still needed below.
	const Sheet sheet = _embeddedWindowStack.back();
	_embeddedWindowStack.pop_back();
	// The sheet may be closed before it has finished sliding in. Without this reset,
	// AddWindowToStack could go on refusing new sheets.
	_windowIsShowingNow = false;
	sheet->SlideOut();
	if (!_embeddedWindowStack.empty())
		_embeddedWindowStack.back()->SlideIn({}, {1, 0});
	// Other sheets can close while a language is selected, so the closed sheet is compared too.
	if (const auto language = window->languages->NewLanguage(); sheet == window->languageWindow && language)
		OnLanguageChanged(*language);
}

void Mediator_Settings_Window::ClearWindowStack()
{
	// The stack is emptied before the first sheet moves, so nothing called from SlideOut finds old
	// entries.
	for (const Sheet& sheet : std::exchange(_embeddedWindowStack, {}))
		sheet->SlideOut({}, {1, 0}, false);
	_windowIsShowingNow = false;
}

void Mediator_Settings_Window::OnLanguageChanged(const std::string& newLanguage)
{
	Get<Proxy_Player_Playthrough_Progress>(facade).SetSeenLanguageWindow();
	// The code is captured by value, because the answer comes after this method has returned. A
	// refusal brings the language sheet back.
	const auto answer = [this, newLanguage](bool isAccepted) {
		if (!isAccepted)
			return AddWindowToStack(window->languageWindow);
		// Has to come before Close, which would otherwise remove just one sheet and leave the
		// settings open.
		ClearWindowStack();
		Close({});
		SendNotification(Proxy_Localization::LocalizationLanguageChangedEvent, newLanguage);
	};
	Ask("#change_language_warning_message", answer, facade);
}

void Mediator_Settings_Window::OnReloadPressed()
{
	const auto answer = [this](bool isAccepted) {
		if (!isAccepted)
			return;
		ClearWindowStack();
		SendNotification(Command_Clear_Bundles_Cache_And_Reload_Lobby::ClearBundlesCacheAndReloadLobby);
	};
	// Unlike with the language, a refusal changes nothing, and the sheets stay as they are.
	Ask("#reload_bundles", answer, facade);
}

void Mediator_Settings_Window::OnResetProgressButtonPressed()
{
	// The settings themselves stay open under the splash. If the deletion succeeds, they are shown
	// again with the quit window.
	ClearWindowStack();
	SendNotification(Command_Reset_User_Progress_GDPR::ResetUserProgress);
}

void Mediator_Settings_Window::ShowProfileDeletedQuitWindow()
{
	// Show comes first, as the settings may have just been loaded. The quit window isn't put on
	// the sheet stack, so going back can't remove it, and CanCloseNow refuses while it is active.
	Show();
	window->profileDeletedQuitWindow->GetNode().MoveToFront();
	window->profileDeletedQuitWindow->FadeIn();
}
