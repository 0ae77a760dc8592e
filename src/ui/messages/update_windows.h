#pragma once

#include "platform/scene/ui.h"
#include "ui/window/window.h"

// What the player sees when his game is too old, for its server or for a chapter. Both lead to the newer version.

class Mediator_UI_Force_Update_Window;

class Window_UI_Force_Update : public Window_View<Window_UI_Force_Update, Mediator_UI_Force_Update_Window>
{
public:
	void Parts(View_Parts& parts) override;

	// The rectangle that the dialog lies in.
	Node window;
	// What the new version is called.
	Text text;
};

// Stays until the player leaves the game.
class Mediator_UI_Force_Update_Window : public Window_Mediator<Mediator_UI_Force_Update_Window, Window_UI_Force_Update>
{
public:
	static constexpr char Name[] = "Mediator_UI_Force_Update_Window";
	static constexpr Window_Source source{"Window_UI_Force_Update", Window_Place::canvas};

	Mediator_UI_Force_Update_Window(Window_UI_Force_Update& window, Facade& facade);

	void Show(std::string_view newVersion) const;
	// The page that has the update. The default is the store's page.
	void OnSetUpdateUrl(std::string updateUrl) { _updateUrl = std::move(updateUrl); }
	void OnButtonClick();
	// Never calls back.
	void Close(std::function<void()>) override { _window->GetNode().SetActive(false); }
	bool HasAnotherCloseButton() const override { return true; }

private:
	std::string _updateUrl;
};

class Mediator_Critical_Update_UI;

class Panel_UI_Critical_Content_Update
	: public Window_View<Panel_UI_Critical_Content_Update, Mediator_Critical_Update_UI>
{
public:
	void Parts(View_Parts& parts) override;
};

class Mediator_Critical_Update_UI
	: public Window_Mediator<Mediator_Critical_Update_UI, Panel_UI_Critical_Content_Update>
{
public:
	static constexpr char Name[] = "Mediator_Critical_Update_UI";
	static constexpr Window_Source source{"Panel_UI_Critical_Content_Update"};
	using Window_Mediator::Window_Mediator;

	void ShowUI();
	void OnButtonClick();
};
