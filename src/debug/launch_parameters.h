#pragma once

#include "platform/app/task.h"
#include "ui/window/window.h"

// Lists remote values that can be chosen for this phone, and waits for "Start". The choices are kept for the next time.
Task<> ShowLaunchParameters(Facade& facade);

class Mediator_Launch_Parameters_Screen;

class Screen_Launch_Parameters : public Mediated_View<Screen_Launch_Parameters, Mediator_Launch_Parameters_Screen>
{
public:
	void Parts(View_Parts& parts) override;

	Node scrollContent;
	Template abToggleTemplate;
	Text deviceText;
	bool isSelected = false;
};

class Mediator_Launch_Parameters_Screen : public View_Mediator<Screen_Launch_Parameters>
{
public:
	static constexpr char Name[] = "Mediator_Launch_Parameters_Screen";
	static constexpr Window_Source source{"UIScreen_Launch_Parameters", Window_Place::ui_root, true};
	Mediator_Launch_Parameters_Screen(Screen_Launch_Parameters& screen, Facade& facade);

	bool IsSelected() const { return window->isSelected; }
};

// One of the values, with its options.
class Toggle_Launch_Parameters_Screen_AB : public Component
{
public:
	void Parts(View_Parts& parts) override;

	Text nameText;
	Text info;
	Toggle_Group group;
	Node options;
	Template toggleTemplate;
};
