#pragma once

#include "shop/product_kinds.h"

// What a feature does when the store has delivered its product and the player has received the content. Declare it
// beside the feature; a product may have several:
//	const After_Purchase bought(product, [](Facade& facade, const Executor_Purchase&) {
//		Get<Proxy_Lucky_Offer>(facade).OnOfferBought();
//	});
// It may run twice for one purchase, because the game was killed in between or another After_Purchase failed. It may
// also run late, when there is another offer. So take all that it needs from the purchase, and save whatever it gives
// together with the internalId.
class After_Purchase
{
public:
	using Run = void (*)(Facade& facade, const Executor_Purchase& purchase);
	After_Purchase(const Product_Kind& product, Run run);
	// Runs for every purchase, after those for its product.
	explicit After_Purchase(Run run);

	// One that fails doesn't stop the others. Returns false when one has failed: the purchase is then reported again
	// later.
	static bool RunFor(const Executor_Purchase& purchase, Facade& facade);
};
