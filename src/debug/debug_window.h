#pragma once

#include "core/debug_controls.h"
#include "ui/widgets/performance_monitor.h"
#include "ui/window/screen_window.h"

class Mediator_Debug_Button_Panel;

// The way into the tools, and what they show over the game.
class Panel_Debug_Button : public Mediated_View<Panel_Debug_Button, Mediator_Debug_Button_Panel>
{
public:
	void Parts(View_Parts& parts) override;

	Node button;
	Ref<Performance_Monitor> monitor;
};

class Mediator_Debug_Button_Panel : public View_Mediator<Panel_Debug_Button>
{
public:
	static constexpr char Name[] = "Mediator_Debug_Button_Panel";
	Mediator_Debug_Button_Panel(Panel_Debug_Button& panel, Facade& facade) : View_Mediator(Name, panel, facade) {}

	void SetButtonActive(bool active) { window->button.SetActive(active); }
	Performance_Monitor& Monitor() const { return *window->monitor; }
};

class Mediator_Debug_Settings_Window;

class Window_Debug_Settings : public Window_View<Window_Debug_Settings, Mediator_Debug_Settings_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Node sections;
	Template section;
};

// The game stands still while it is open.
class Mediator_Debug_Settings_Window : public Screen_Mediator<Mediator_Debug_Settings_Window, Window_Debug_Settings>
{
public:
	static constexpr char Name[] = "Mediator_Debug_Settings_Window";
	static constexpr Window_Source source{"UIDebug_Settings"};
	using Screen_Mediator::Screen_Mediator;

	void Show();
	void Close(std::function<void()> onComplete) override;
	void OnRemove() override;

private:
	void HoldGame(bool holds);
};

// All controls of one title. It can be folded away.
class Panel_Collapsable_Debug : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

	void Fill(const std::string& name, const Debug_Controls& newControls);

private:
	void AddButton(const Debug_Controls::Button& control) const;
	void AddSwitch(const Debug_Controls::Switch& control) const;
	void AddChoice(const Debug_Controls::Choice& control) const;
	void Toggle();

	Text title;
	Node arrow;
	Node content;
	Node buttons;
	Template textTemplate;
	Template buttonTemplate;
	Template switchTemplate;
	Template choiceTemplate;

	bool isExpanded = true;
	// The height of the unfolded section. Set when it is folded for the first time.
	float fullHeight = 0;

	Facade& facade = Facade::GetInstance();
	const Debug_Controls* controls = nullptr;
	std::vector<Text> texts;
};
