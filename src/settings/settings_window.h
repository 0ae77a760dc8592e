#pragma once

#include "settings/language_panel.h"
#include "ui/window/window.h"

class Mediator_Settings_Window;

class Window_Settings : public Mediated_View<Window_Settings, Mediator_Settings_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Toggle musicToggle;
	Node helpButton;
	Node languageButton;
	Node saveProgressButton;
	Ref<Window_Common_Closable> languageWindow;
	Ref<Window_Language_Settings> languages;
	Ref<Window_Common_Closable> profileDeletedQuitWindow;

private:
	// The view's operation opens this sheet.
	void Opens(std::string_view operation, std::string_view sheet, View_Parts& parts);
};

// The settings, which fill the screen. Details open as sheets over them, and a sheet may open another one. Closing
// leads back step by step.
class Mediator_Settings_Window : public View_Mediator<Window_Settings, Mediator_UI_Window>
{
public:
	using Sheet = Ref<Window_Common_Closable>;
	static constexpr char Name[] = "Mediator_Settings_Window";
	static constexpr Window_Source source{"UISettings"};
	Mediator_Settings_Window(Window_Settings& window, Facade& facade) : View_Mediator(Name, window, facade) {}

	void Show();
	// Closes the uppermost sheet, and the settings when there is none.
	void Close(std::function<void()> onComplete) override;
	void SetWindowActive(bool active) override { window->GetNode().SetActive(active); }
	bool CanCloseNow() const override { return !window->profileDeletedQuitWindow->GetNode().IsActive(); }
	bool HasAnotherCloseButton() const override { return true; }

	void AddWindowToStack(const Sheet& sheet);
	void CloseWindowOnTop();
	void ClearWindowStack();

	void OnLanguageChanged(const std::string& newLanguage);
	void OnReloadPressed();
	void OnResetProgressButtonPressed();
	// The player has been deleted: all that is left to do is to close the game.
	void ShowProfileDeletedQuitWindow();

private:
	bool isOpen = false;
	std::vector<Sheet> _embeddedWindowStack;
	// A second tap must not open another sheet over the one that is on its way.
	bool _windowIsShowingNow = false;
};
