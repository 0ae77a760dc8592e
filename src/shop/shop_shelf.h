#pragma once

#include "shop/offer_card.h"
#include "ui/widgets/carousel.h"

#include <map>

// The cards of one place in the shop or another window, as wide as the place.
class Shop_Shelf : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// Adds and removes cards as needed. One that hasn't changed is left alone.
	void Show(const std::vector<Shop_Card>& cards, OfferWindow place);
	// The next Show counts as a new view of all cards.
	void Forget() const;
	// Turns the carousel to the card of this section. Returns the element to scroll to, or none when there is no such
	// card.
	Node TurnTo(ShopItemType section) const;

private:
	struct Placed
	{
		Node node;
		ShopItemType section = ShopItemType::None;
		int index = 0;
	};
	Node Place(const Shop_Card& card, int index) const;

	// Without a carousel, the cards stand one below the other.
	Ref<Carousel> carousel;
	std::map<std::string, Placed> placed;
};
