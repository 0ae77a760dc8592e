#pragma once

#include "assets/localized_text.h"
#include "shop/shop_places.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/reward_widgets.h"

// An offer as the player sees it: a whole window, or one card of several in a window or in the shop. A view may leave
// parts out. Its button sells what it shows.
class Offer_Card : public Component
{
public:
	void Parts(View_Parts& parts) override;
	// Called again each second: when nothing has changed, it leaves the card alone and returns false. Otherwise it also
	// reports that the player has seen the offer at this place. Undefined stands for the offer's own window.
	bool Show(const Shop_Card& card, OfferWindow place = OfferWindow::Undefined);
	// The next Show counts as a new view.
	void Forget() { shown.reset(); }

private:
	void ShowOffer(const Shop_Card& card, OfferWindow place) const;

	// All that the card shows, to detect changes.
	std::optional<std::string> shown;
	Image picture;
	Ref<Key_Localized_Text> title;
	Text remark;
	Ref<Price_Button> buyButton;
	Button openButton;
	Text discount;
	Ref<Countdown> countdown;
	Node rewards;
	Template reward;
	Node piggyIcon;
	Node bought;
};
