#pragma once

#include "shop/purchase_records.h"

// What a feature does when the store has delivered its product and the player has what it gives. It stands beside the
// feature:
//	static const After_Purchase bought(PurchasedProductType::LuckyOffer, [](Facade& facade, const Executor_Purchase&) {
//		Get<Proxy_Lucky_Offer>(facade).OnOfferBought();
//	});
class After_Purchase
{
public:
	using Run = void (*)(Facade& facade, const Executor_Purchase& purchase);
	After_Purchase(PurchasedProductType product, Run run);

	// When they have done it: what is on offer may have changed.
	static constexpr Topic<> OffersChanged{"After_Purchase.OffersChanged"};
	static void RunFor(const Executor_Purchase& purchase, Facade& facade);
};
