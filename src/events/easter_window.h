#pragma once

#include "events/easter.h"
#include "ui/widgets/countdown.h"
#include "ui/window/window.h"

class Mediator_UI_Easter_Offer_Window;

class Window_UI_Easter_Offer : public Window_View<Window_UI_Easter_Offer, Mediator_UI_Easter_Offer_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Slider progressBar;
	Text eggsText;
	// One for each checkpoint but the last.
	Node marks;
	Template separatorTemplate;
	Ref<Countdown> countdown;
	Node confirmButton;
	Node collectButton;
};

// How many eggs the player has, and what they bring.
class Mediator_UI_Easter_Offer_Window : public Window_Mediator<Mediator_UI_Easter_Offer_Window, Window_UI_Easter_Offer>
{
public:
	static constexpr char Name[] = "Mediator_UI_Easter_Offer_Window";
	static constexpr Window_Source source{"Window_UI_Easter_Offer"};
	Mediator_UI_Easter_Offer_Window(Window_UI_Easter_Offer& window, Facade& facade);

	void Show();

private:
	void Refresh() const;
};

// The egg among the promotion icons.
class Button_UI_Easter_Quick_Time_Event : public Quick_Time_Button
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

private:
	Node noAdEgg;
	Node adEgg;
};
