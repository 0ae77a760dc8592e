#pragma once

#include "shop/premium_subscription.h"
#include "ui/window/window.h"

// The windows and widgets that offer the membership.

// One benefit of the membership, with its number.
class Perk_UI_Subscription : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override;

private:
	int modifierType = 0;
	Text perkValue;
};

// The membership's card in the shop and in the instant offer.
class Widget_UI_Subscription : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override;

private:
	Text monthPrice;
	Text weekPrice;
};

// A button on another screen that opens the membership's window. Hidden when there is nothing to show.
class Member_Door : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	void Update() override;

private:
	Button button;
	// On the page of a story, the button is shown only to players who aren't members.
	bool isInStory = false;
};

class Mediator_UI_Subscription_Offer_Popup;

class Popup_UI_Subscription_Offer
	: public Window_View<Popup_UI_Subscription_Offer, Mediator_UI_Subscription_Offer_Popup>
{
public:
	void Parts(View_Parts& parts) override;

	Text WeekCardPrice;
	Text MonthCardPrice;
	// CardContent is shown to other players, CardActivated to members.
	Node CardContent;
	Node CardActivated;
	Text TimerText;
};

// Explains the membership and shows its two prices.
class Mediator_UI_Subscription_Offer_Popup
	: public Window_Mediator<Mediator_UI_Subscription_Offer_Popup, Popup_UI_Subscription_Offer>
{
public:
	static constexpr char Name[] = "Mediator_UI_Subscription_Offer_Popup";
	static constexpr Window_Source source{"Popup_UI_Subscription_Offer"};
	Mediator_UI_Subscription_Offer_Popup(Popup_UI_Subscription_Offer& window, Facade& facade);

	// Where the player comes from, for the reports.
	void Show(OfferWindow from = OfferWindow::SubscriptionOfferPopup);
	void Renew() override;
	void Buy(int index) const;

private:
	OfferWindow offerWindow = OfferWindow::Undefined;
	bool isOffered = false;
};

class Mediator_UI_Subscription_Settings_Window;

class Window_UI_Subscription_Settings
	: public Window_View<Window_UI_Subscription_Settings, Mediator_UI_Subscription_Settings_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Toggle weekCard;
	Toggle monthCard;
	Text WeekCardPrice;
	Text MonthCardPrice;
	Node BtnContentPanel;
	// Replaces BtnContentPanel while the chosen card is the one that the player has.
	Node InSubscriptionPanel;
	Text SubscriptionTimer;
};

// The player chooses between a week and a month, and sees when his membership ends.
class Mediator_UI_Subscription_Settings_Window
	: public Window_Mediator<Mediator_UI_Subscription_Settings_Window, Window_UI_Subscription_Settings>
{
public:
	static constexpr char Name[] = "Mediator_UI_Subscription_Settings_Window";
	static constexpr Window_Source source{"Window_UI_Subscription_Settings"};
	Mediator_UI_Subscription_Settings_Window(Window_UI_Subscription_Settings& window, Facade& facade);

	void Show();
	void Renew() override;
	void Buy() const;

private:
	int ChosenCard() const { return _window->monthCard.IsOn() ? 1 : 0; }

	bool isOffered = false;
};

class Mediator_UI_Subscription_Plot_Window;

class Window_UI_Subscription_Plot
	: public Window_View<Window_UI_Subscription_Plot, Mediator_UI_Subscription_Plot_Window>
{
public:
	void Parts(View_Parts& parts) override;
};

// Offers the membership on the page of a story.
class Mediator_UI_Subscription_Plot_Window
	: public Window_Mediator<Mediator_UI_Subscription_Plot_Window, Window_UI_Subscription_Plot>
{
public:
	static constexpr char Name[] = "Mediator_UI_Subscription_Plot_Window";
	static constexpr Window_Source source{"Window_UI_Subscription_Plot"};
	using Window_Mediator::Window_Mediator;

	void Show() { Open(); }
	void OpenSettings();
};

class Mediator_UI_Subscription_Terms;

class Window_UI_Subscription_Terms : public Window_View<Window_UI_Subscription_Terms, Mediator_UI_Subscription_Terms>
{};

class Mediator_UI_Subscription_Terms
	: public Window_Mediator<Mediator_UI_Subscription_Terms, Window_UI_Subscription_Terms>
{
public:
	static constexpr char Name[] = "Mediator_UI_Subscription_Terms";
	static constexpr Window_Source source{"Window_UI_Subscription_Terms"};
	using Window_Mediator::Window_Mediator;

	void Show() { Open(); }
};

class Mediator_UI_Subscription_UnableToSubscribe;

class Window_UI_Subscription_UnableToSubscribe
	: public Window_View<Window_UI_Subscription_UnableToSubscribe, Mediator_UI_Subscription_UnableToSubscribe>
{
public:
	void Parts(View_Parts& parts) override;
};

// Tells the player that the store sells no memberships.
class Mediator_UI_Subscription_UnableToSubscribe
	: public Window_Mediator<Mediator_UI_Subscription_UnableToSubscribe, Window_UI_Subscription_UnableToSubscribe>
{
public:
	static constexpr char Name[] = "Mediator_UI_Subscription_UnableToSubscribe";
	static constexpr Window_Source source{"Window_UI_Subscription_UnableToSubscribe"};
	using Window_Mediator::Window_Mediator;

	void Show() { Open(); }
};
