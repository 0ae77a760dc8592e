#pragma once

#include "reports/recommendations.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/sliding_menu.h"

// The bar over the lobby and its screens. It shows what the player owns, and a back button for windows that have no
// close button of their own.

// The lobby's bar or a chapter's.
class ITopMenu
{
public:
	virtual ~ITopMenu() = default;

	// The one that the player sees.
	static ITopMenu& Current(const Facade& facade);

	// Shows or hides the diamonds. In a chapter, hasTickets shows the tickets instead.
	virtual void SetCurrencyActive(bool active, bool hasTickets) = 0;
	// The counter of a currency, even while it is hidden. Null when the bar has none.
	virtual Ref<Currency_Chip> GetCounter(Currency currency) const = 0;
};

// The top menu of a chapter. It exists only while a chapter is read.
class Chapter_Top_Menu : public ITopMenu
{
public:
	static constexpr char Name[] = "Mediator_Story_Top_Menu_Panel";
};

// A window in which the player buys. The lobby's bar lies over it, even in a chapter, because it counts what he gets.
class Selling_Window
{
public:
	virtual ~Selling_Window() = default;
};

class Mediator_Top_Menu_Panel;

class Panel_Top_Menu : public Mediated_View<Panel_Top_Menu, Mediator_Top_Menu_Panel, Panel_Sliding_Menu>
{
public:
	void Parts(View_Parts& parts) override;

	void SetCloseButtonActive(bool isActive) const;

	// Sent by the back button. It closes the window that the player sees or, without a window, leaves the chapter.
	static constexpr Topic<> Button_Top_Menu_BackPressed{"Button_Top_Menu_BackPressed"};
	static constexpr Topic<> OnTopMenuPlusSignPressed{"OnTopMenuPlusSignPressed"};
	// Sent when the player taps a counter to learn more about its currency.
	static constexpr Topic<Currency> CounterPressed{"Panel_Top_Menu.CounterPressed"};

	Ref<Currency_Chip> diamonds;
	Ref<Currency_Chip> keys;
	Ref<Currency_Chip> token;
	Ref<Currency_Chip> tickets;
};

class Mediator_Top_Menu_Panel : public View_Mediator<Panel_Top_Menu>, public Top_Menu_Close_Button, public ITopMenu
{
public:
	using Top_Menu_Close_Button::Name;
	static constexpr Window_Source source{"UITopMenu"};
	Mediator_Top_Menu_Panel(Panel_Top_Menu& view, Facade& facade);

	void OnRegister() override { CheckMonetaryData(); }

	void SetPanelActive(bool isActive, bool shouldTween, std::function<void()> onCompleted = {}) const;
	bool IsActive() const { return window->IsActive(); }
	// Already false while the bar slides out.
	bool IsShown() const { return window->IsShown(); }
	// Whether the player sees the bar: no open window covers it, except perhaps this one.
	bool IsInSight(const Mediator_UI_Window& above) const;
	// In the lobby, shows the bar with all counters. Otherwise hides it and prepares it for a chapter, where it shows
	// diamonds only.
	void SetInLobby(bool isInLobby);
	void PutOnTop() const override;
	void SetSiblingIndex(int index) const { window->GetNode().SetIndex(index); }
	void SetCloseButtonActive(bool active) override { window->SetCloseButtonActive(active); }

	void SetCurrencyActive(bool active, bool) override { ShowCounter(Currency::Diamonds, active); }
	void SetKeysActive(bool active) const;
	void SetTokenActive(bool active) const { ShowCounter(Currency::Token, active); }
	void SetTicketsActive(bool active) const { ShowCounter(Currency::xuanze_piao, active); }
	Ref<Currency_Chip> GetCounter(Currency currency) const override;

	void CheckMonetaryData() const;
	// To be called often. Makes the diamond counter wobble now and then.
	void WobbleDiamonds() const;

private:
	void ShowCounter(Currency currency, bool isShown) const;
	// The key timer is shown only together with the key counter.
	void ShowOrHideKeyTimer() const;
};
