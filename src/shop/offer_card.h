#pragma once

#include "assets/localized_text.h"
#include "shop/shop_places.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/reward_widgets.h"

// An offer as the player sees it: a whole window, or one card of several in a window or in the shop. Each view leaves
// out what it doesn't show. Its button sells what is on it.
//	ShowRows<Offer_Card>(packs, card, GetOffers(), [](const Offer_Card& card, const Offer& offer) {
//		card.Show(offer, OfferWindow::Shop);
//	});
class Offer_Card : public Component
{
public:
	void Parts(View_Parts& parts) override;
	// Also reports that the player has seen it there. Without a place, that is its own window.
	void Show(const Offer& offer, OfferWindow place = OfferWindow::Undefined) const;
	// One of the shop, or of another window that shows such cards.
	void Show(const Shop_Card& card, OfferWindow place = OfferWindow::Undefined) const;

private:
	Image picture;
	Ref<Key_Localized_Text> title;
	Ref<Key_Localized_Text> remark;
	Ref<Price_Button> buyButton;
	Button openButton;
	Text discount;
	Ref<Countdown> countdown;
	Node rewards;
	Template reward;
	Node piggyIcon;
};
