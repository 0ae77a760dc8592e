/*
 * Tells the player about free day keys as they are added, with their number and the time left. The
 * message FreeDayKeysAdded fills the window and opens it, and it closes when the time is up or the
 * player goes to the books.
 */
#include "lobby/suggestions/free_day_key_window.h"

#include "assets/localization.h"
#include "core/time/main_loop.h"
#include "lobby/pages/navigation_bar.h"
#include "wallet/wallet.h"

static const Window_Class<Window_UI_Free_Day_Key_Reward, Mediator_UI_Free_Day_Key_Reward_Window> registered;

void Window_UI_Free_Day_Key_Reward::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("hint", hint);
	parts("number", number);
	parts("time", time);
	parts.Call("OnClickChooseBook", [this] { mediator->OnClickChooseBook(); });
}

Mediator_UI_Free_Day_Key_Reward_Window::Mediator_UI_Free_Day_Key_Reward_Window(
	Window_UI_Free_Day_Key_Reward& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(Command_Ticker::OneSecondHasPassed,
		[&facade] { Get<Proxy_Player_Monetary_Data>(facade).ClearExpiredFreeDayKey(); });
	Hear(VO_Free_Day_Keys::FreeDayKeysAdded, [this](const VO_Free_Day_Keys& keys) { Show(keys.endTime, keys.number); });
}

void Mediator_UI_Free_Day_Key_Reward_Window::Show(const Date& endTime, int number)
{
	_window->hint.SetText(Format(ToLocalized("#CDP_TP_G_D", facade), number));
	_window->number.SetText(std::to_string(number));
	// The countdown is started anew for each gift, with the end time of the latest one.
	_window->time->Start(endTime, [this] { Close({}); });
	Open();
}

void Mediator_UI_Free_Day_Key_Reward_Window::OnClickChooseBook()
{
	// Without a navigation bar the button only closes the window.
	if (const auto* bar = Find<Mediator_Navigation_Bar>(facade))
		bar->GetWindow().OnBooksTabClicked();
	Close({});
}
