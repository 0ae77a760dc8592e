#pragma once

#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

// The windows of the passes that last an hour or a day. Each is loaded when it is first needed.

class Mediator_UI_Hourly_Pass_Info_Window;

class Window_UI_Hourly_Pass_Info : public Window_View<Window_UI_Hourly_Pass_Info, Mediator_UI_Hourly_Pass_Info_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Price_Button> passButton;
};

// Offers the hour pass to the reader of a chapter.
class Mediator_UI_Hourly_Pass_Info_Window
	: public Window_Mediator<Mediator_UI_Hourly_Pass_Info_Window, Window_UI_Hourly_Pass_Info>
{
public:
	static constexpr char Name[] = "Mediator_UI_Hourly_Pass_Info_Window";
	static constexpr Window_Source source{"Window_UI_Hourly_Pass_Info"};
	Mediator_UI_Hourly_Pass_Info_Window(Window_UI_Hourly_Pass_Info& window, Facade& facade);

	void Show(const std::string& bookId);
	void Renew() override;
	void OnAccept() const;
	void OnReject();

private:
	std::string _bookId;
};

class Mediator_UI_Hourly_Pass_Confirm_Window;

class Window_UI_Hourly_Pass_Confirm
	: public Window_View<Window_UI_Hourly_Pass_Confirm, Mediator_UI_Hourly_Pass_Confirm_Window>
{
public:
	void Parts(View_Parts& parts) override;
};

// Asks once more: the offer won't come back.
class Mediator_UI_Hourly_Pass_Confirm_Window
	: public Window_Mediator<Mediator_UI_Hourly_Pass_Confirm_Window, Window_UI_Hourly_Pass_Confirm>
{
public:
	static constexpr char Name[] = "Mediator_UI_Hourly_Pass_Confirm_Window";
	static constexpr Window_Source source{"Window_UI_Hourly_Pass_Confirm"};
	using Window_Mediator::Window_Mediator;

	void Show(const std::string& bookId);
	void OnAccept();
	void OnReject();

private:
	std::string _bookId;
};

class Mediator_UI_Daily_Pass_Promo_Window;

class Window_UI_Daily_Pass_Promo : public Window_View<Window_UI_Daily_Pass_Promo, Mediator_UI_Daily_Pass_Promo_Window>
{};

// Tells the player that day passes are for sale, and closes when they no longer are.
class Mediator_UI_Daily_Pass_Promo_Window
	: public Window_Mediator<Mediator_UI_Daily_Pass_Promo_Window, Window_UI_Daily_Pass_Promo>
{
public:
	static constexpr char Name[] = "Mediator_UI_Daily_Pass_Promo_Window";
	static constexpr Window_Source source{"Window_UI_Daily_Pass_Promo"};
	Mediator_UI_Daily_Pass_Promo_Window(Window_UI_Daily_Pass_Promo& window, Facade& facade);

	void Show() { Open(); }
	void Renew() override;
};
