#pragma once

#include "reports/recommendations.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/sliding_menu.h"

// The bar over the lobby and its screens. It shows what the player owns, and the way back from a window that has none
// of its own.

// The lobby's bar or the one of a chapter.
class ITopMenu
{
public:
	virtual ~ITopMenu() = default;

	// The one that the player sees.
	static ITopMenu& Current(const Facade& facade);

	// In a chapter, tickets may stand in for the diamonds.
	virtual void SetCurrencyActive(bool active, bool hasTickets) = 0;
	// Where a currency is counted; a hidden counter keeps its place. Null when the bar has none for it.
	virtual Ref<Currency_Chip> GetCounter(Currency currency) const = 0;
};

// That of a chapter, which is there only while one is read.
class Chapter_Top_Menu : public ITopMenu
{
public:
	static constexpr char Name[] = "Mediator_Story_Top_Menu_Panel";
};

// A window in which the player buys. The lobby's bar lies over it, also in a chapter, because it counts what he gets.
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

	// The way back closes the window that the player sees. Without a window it leads out of a chapter.
	static constexpr Topic<> Button_Top_Menu_BackPressed{"Button_Top_Menu_BackPressed"};
	static constexpr Topic<> OnTopMenuPlusSignPressed{"OnTopMenuPlusSignPressed"};
	// The player wants to know more of what a counter counts.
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
	// No open window covers it, but for this one.
	bool IsInSight(const Mediator_UI_Window& above) const;
	// With all counters, or gone and ready for a chapter, where it shows diamonds only.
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
	// Now and then, if it is called often.
	void WobbleDiamonds() const;

private:
	void ShowCounter(Currency currency, bool isShown) const;
	// Only together with the keys.
	void ShowOrHideKeyTimer() const;
};
