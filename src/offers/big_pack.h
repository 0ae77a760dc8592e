#pragma once

#include "offers/offer_window.h"
#include "wallet/top_menu.h"
#include "wallet/wallet.h"

class Mediator_UI_Big_Pack_Offer;

class Panel_UI_Big_Pack_Offer : public Window_View<Panel_UI_Big_Pack_Offer, Mediator_UI_Big_Pack_Offer>
{};

// Offers a large pack of diamonds to a player who has paid much and lacks diamonds. If he closes the window without
// buying anything, he is offered a smaller pack.
class Mediator_UI_Big_Pack_Offer : public Offer_Window<Mediator_UI_Big_Pack_Offer, Panel_UI_Big_Pack_Offer>,
								   public Selling_Window
{
public:
	static constexpr char Name[] = "Mediator_UI_Big_Pack_Offer";
	static constexpr Window_Source source{"UIBigPackOffer"};
	// The body is the place where the player lacked diamonds.
	static constexpr Topic<std::string> BigPackOfferOpenedEvent{"BigPackOfferOpenedEvent"};
	Mediator_UI_Big_Pack_Offer(Panel_UI_Big_Pack_Offer& window, Facade& facade);

	void ShowFor(const VO_Not_Enough_Resource& newLack);
	void Close(std::function<void()> onComplete) override;

protected:
	std::optional<Offer> FindOffer() const override;

private:
	// What the player lacked when the window opened. Reset once he has bought something, so that Close offers no more.
	std::optional<VO_Not_Enough_Resource> lack;
};
