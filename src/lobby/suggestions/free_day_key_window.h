#pragma once

#include "ui/widgets/countdown.h"
#include "ui/window/window.h"

class Mediator_UI_Free_Day_Key_Reward_Window;

// The player has got keys that open a book for a day, as long as they last.
class Window_UI_Free_Day_Key_Reward
	: public Window_View<Window_UI_Free_Day_Key_Reward, Mediator_UI_Free_Day_Key_Reward_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Text hint;
	Text number;
	Ref<Countdown> time;
};

// It also clears away keys that have expired, each second, whether it is open or not.
class Mediator_UI_Free_Day_Key_Reward_Window
	: public Window_Mediator<Mediator_UI_Free_Day_Key_Reward_Window, Window_UI_Free_Day_Key_Reward>
{
public:
	static constexpr char Name[] = "Mediator_UI_Free_Day_Key_Reward_Window";
	static constexpr Window_Source source{"Window_UI_Free_Day_Key_Reward"};
	Mediator_UI_Free_Day_Key_Reward_Window(Window_UI_Free_Day_Key_Reward& window, Facade& facade);

	void Show(const Date& endTime, int number);
	// Leads to the books.
	void OnClickChooseBook();
};
