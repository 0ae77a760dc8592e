/*
 * Runs the bar with the player's balances. Panel_Top_Menu turns presses into notifications, and
 * its mediator listens for changes of the balances and of the loading splash, then updates the
 * texts or shows and hides the bar. The key timer is a separate panel that has to follow the bar,
 * so the methods that change the visibility of the bar or of the keys end in ShowOrHideKeyTimer().
 * GetCounter() is the one place that maps a currency to its counter.
 */
#include "wallet/top_menu.h"

#include "core/app/game_state.h"
#include "ui/window/common_canvas.h"
#include "ui/window/loading_window.h"
#include "wallet/diamonds_wobble.h"
#include "wallet/event_tickets.h"
#include "wallet/key_timer.h"

static const Window_Class<Panel_Top_Menu, Mediator_Top_Menu_Panel> registered;

ITopMenu& ITopMenu::Current(const Facade& facade)
{
	auto& menu = Get<Mediator_Top_Menu_Panel>(facade);
	// The lobby's bar also lies over a chapter: while the player buys something there, and at its end.
	if (Get<Proxy_Current_Game_State>(facade).IsChapter() && !menu.IsShown())
		if (auto* ofChapter = Find<Chapter_Top_Menu>(facade))
			return *ofChapter;
	// Also the answer in a chapter that has no menu of its own.
	return menu;
}

void Panel_Top_Menu::Parts(View_Parts& parts)
{
	Panel_Sliding_Menu::Parts(parts);
	parts("diamondsParent", diamonds);
	parts("keysParent", keys);
	parts("tokenParent", token);
	parts("ticketsParent", tickets);
	const auto press = [](Currency currency) { Facade::GetInstance().SendNotification(CounterPressed, currency); };
	// A plus sign sends two notifications, the general one first. Tickets and tokens have no plus
	// sign here and send only CounterPressed.
	const auto pressPlus = [press](Currency currency) {
		Facade::GetInstance().SendNotification(OnTopMenuPlusSignPressed);
		press(currency);
	};
	parts.Call("OnDiamondPlusSignPressed", [pressPlus] { pressPlus(Currency::Diamonds); });
	parts.Call("OnKeyPlusSignPressed", [pressPlus] { pressPlus(Currency::Keys); });
	// One counter serves all tickets, and its press is sent as GoldPass, so listeners must expect
	// that and not a ticket currency.
	parts.Call("OnTicketsPressed", [press] { press(Currency::GoldPass); });
	parts.Call("OnTokenPressed", [press] { press(Currency::Token); });
	parts.Call("OnBackPressed", [] { Facade::GetInstance().SendNotification(Button_Top_Menu_BackPressed); });
}

void Panel_Top_Menu::SetCloseButtonActive(bool isActive) const
{
	constexpr double seconds = 0.3;
	// An earlier fade-out that went on would switch the button off at its end, even after it was
	// shown again.
	KillTweens(closeButton);
	// Takes effect at once, so a button that is fading out can't be pressed any more.
	closeButton.SetBlocksTouches(isActive);
	if (isActive)
		closeButton.SetActive(true);
	// The button must be active to be seen fading, so it is switched on before the fade but off
	// only after it.
	FadeTo(closeButton, isActive ? 1 : 0, seconds).Unscaled().OnComplete([button = closeButton, isActive] {
		button.SetActive(isActive);
	});
}

Mediator_Top_Menu_Panel::Mediator_Top_Menu_Panel(Panel_Top_Menu& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	// The texts are refreshed only on these events; code that changes a balance must cause one of
	// them.
	Hear({Proxy_Player_Monetary_Data::DiamondsQuantityChanged, Proxy_Event_Ticket::EventTicketsAmountChanged,
			 "OnSaveStateChanged"},
		[this] { CheckMonetaryData(); });
	Hear(Mediator_Common_Loading_Window::HideSplashEvent, [this] {
		SetPanelActive(true, false);
		PutOnTop();
	});
	Hear(std::string_view(Mediator_Common_Loading_Window::ShowSplashEvent), [this] { SetPanelActive(false, false); });
}

void Mediator_Top_Menu_Panel::SetPanelActive(bool isActive, bool shouldTween, std::function<void()> onCompleted) const
{
	window->SetPanelActive(isActive, shouldTween, std::move(onCompleted));
	ShowOrHideKeyTimer();
}

bool Mediator_Top_Menu_Panel::IsInSight(const Mediator_UI_Window& above) const
{
	return IsActive() && !Get<Mediator_Common_Canvas>(facade).IsCovered(window->GetNode(), above);
}

void Mediator_Top_Menu_Panel::PutOnTop() const
{
	window->GetNode().MoveToFront();
	// Moved after the bar, so that the timer ends up in front of it.
	if (const auto* timer = Find<Mediator_Key_Restoration_Timer_Panel>(facade))
		timer->PutOnTop();
}

void Mediator_Top_Menu_Panel::SetInLobby(bool isInLobby)
{
	SetPanelActive(isInLobby, false);
	SetCurrencyActive(true, false);
	// SetPanelActive() has already updated the key timer, but with the old state of the keys. This
	// call updates it again with the new one.
	SetKeysActive(isInLobby);
	SetTokenActive(isInLobby);
	SetTicketsActive(isInLobby);
}

void Mediator_Top_Menu_Panel::SetKeysActive(bool active) const
{
	// Must come first, as the timer's visibility depends on the alpha that this sets.
	ShowCounter(Currency::Keys, active);
	ShowOrHideKeyTimer();
}

void Mediator_Top_Menu_Panel::ShowOrHideKeyTimer() const
{
	if (auto* timer = Find<Mediator_Key_Restoration_Timer_Panel>(facade))
		timer->SetWindowActive(window->IsShown() && window->keys->GetNode().Alpha() > 0);
}

void Mediator_Top_Menu_Panel::ShowCounter(Currency currency, bool isShown) const
{
	// The currency must have a counter, as the reference isn't checked. Hiding works through
	// alpha, which FindBarCounter() of the reward windows also reads, and touches are turned off
	// because the node itself stays active.
	const Node counter = GetCounter(currency)->GetNode();
	counter.SetAlpha(isShown ? 1 : 0);
	counter.SetBlocksTouches(isShown);
}

Ref<Currency_Chip> Mediator_Top_Menu_Panel::GetCounter(Currency currency) const
{
	// Currencies of one resource type share a counter, as the tickets do. For a type without one
	// the reference is empty, and the caller has to check it.
	switch (GetCurrencyType(currency))
	{
	case ResourceType::Diamonds:
		return window->diamonds;
	case ResourceType::Keys:
		return window->keys;
	case ResourceType::Token:
		return window->token;
	case ResourceType::Tickets:
		return window->tickets;
	default:
		return {};
	}
}

void Mediator_Top_Menu_Panel::CheckMonetaryData() const
{
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// xuanze_piao stands for all tickets here, since they share one counter.
	for (const Currency currency : {Currency::Diamonds, Currency::Keys, Currency::Token, Currency::xuanze_piao})
		GetCounter(currency)->amount.SetText(std::to_string(wallet.GetCurrencyAmount(currency)));
}

void Mediator_Top_Menu_Panel::WobbleDiamonds() const
{
	if (window->IsShown())
		window->diamonds->GetNode().Get<DiamondsPanelWobbleV2>()->WobbleIfEnoughTimeHasPassed();
}
