#pragma once

#include "shop/purchase_records.h"

// What a feature does when the store has delivered its product and the player has what it gives. It stands beside the
// feature, and several may stand for one product:
//	static const After_Purchase bought(PurchasedProductType::LuckyOffer, [](Facade& facade, const Executor_Purchase&) {
//		Get<Proxy_Lucky_Offer>(facade).OnOfferBought();
//	});
// It may come a second time for one purchase, because the game was killed meanwhile, and it may come late, when another
// offer runs: what it needs stands in the purchase, and what it gives it writes down together with the internalId.
class After_Purchase
{
public:
	using Run = void (*)(Facade& facade, const Executor_Purchase& purchase);
	After_Purchase(PurchasedProductType product, Run run);
	// For every purchase, after those of its product.
	explicit After_Purchase(Run run) : After_Purchase(any_product, run) {}

	// When they have done it: what is on offer may have changed.
	static constexpr Topic<> OffersChanged{"After_Purchase.OffersChanged"};
	// One that fails doesn't hold up the others. False when one has failed: it is to hear again.
	static bool RunFor(const Executor_Purchase& purchase, Facade& facade);

private:
	static constexpr auto any_product = PurchasedProductType(-1);
};
