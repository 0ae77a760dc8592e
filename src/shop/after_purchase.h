#pragma once

#include "shop/product_kinds.h"

// What a feature does when the store has delivered its product and the player has what it gives. It stands beside the
// feature, and several may stand for one product:
//	const After_Purchase bought(product, [](Facade& facade, const Executor_Purchase&) {
//		Get<Proxy_Lucky_Offer>(facade).OnOfferBought();
//	});
// It may come a second time for one purchase, because the game was killed meanwhile, and it may come late, when another
// offer runs: what it needs stands in the purchase, and what it gives it writes down together with the internalId.
class After_Purchase
{
public:
	using Run = void (*)(Facade& facade, const Executor_Purchase& purchase);
	After_Purchase(const Product_Kind& product, Run run);
	// For every purchase, after those of its product.
	explicit After_Purchase(Run run);

	// One that fails doesn't hold up the others. False when one has failed: it is to hear again.
	static bool RunFor(const Executor_Purchase& purchase, Facade& facade);
};
