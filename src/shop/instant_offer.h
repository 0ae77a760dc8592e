#pragma once

#include "shop/pack_card.h"
#include "shop/shop_shelf.h"
#include "shop/shortage.h"
#include "ui/window/window.h"
#include "wallet/top_menu.h"

// For a player who lacks diamonds, keys or flowers: offers one or two packs of them, and one of the current offers (see
// Instant_Pack).

class Mediator_Instant_Purchase_Offer_Panel;

class Panel_Instant_Purchase_Offer
	: public Window_View<Panel_Instant_Purchase_Offer, Mediator_Instant_Purchase_Offer_Panel>
{
public:
	void Parts(View_Parts& parts) override;

	Text caption;
	// The cards of all packs that may be offered, each with its picture.
	std::vector<Ref<Pack_Card>> packs;
	Ref<Shop_Shelf> offer;
	Node jumpToShop;
};

class Mediator_Instant_Purchase_Offer_Panel
	: public Window_Mediator<Mediator_Instant_Purchase_Offer_Panel, Panel_Instant_Purchase_Offer>,
	  public Selling_Window
{
public:
	static constexpr char Name[] = "Mediator_Instant_Purchase_Offer_Panel";
	static constexpr Window_Source source{"UIInstantPurchaseOffer"};
	Mediator_Instant_Purchase_Offer_Panel(Panel_Instant_Purchase_Offer& window, Facade& facade);

	// Returns false when the store sells none of the packs now.
	bool Show(const VO_Not_Enough_Resource& lack);
	void Renew() override;
	void SetJumpToShop();

private:
	// The first pack covers the diamonds or keys that the player lacks, if there is one that large.
	std::vector<Executor_Purchase> ChoosePacks(const VO_Not_Enough_Resource& lack) const;

	VO_Not_Enough_Resource currentLack;
};
