/*
 * Enlarges a player's first pack of diamonds and first pack of keys by a percentage that comes
 * from a broadcast. The raise asks the proxy while a product is still open, and the purchase
 * handlers close each product separately in the saved record. The percentage itself isn't saved
 * but read again.
 */
#include "offers/first_purchase.h"

#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/made_at_start.h"
#include "shop/after_purchase.h"
#include "shop/pack_raises.h"
#include "ui/window/window_mediator.h"

static const Made_At_Start<Proxy_First_Purchase_Activity> firstPurchase;

namespace
{
const After_Lobby step("first_purchase", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Proxy_First_Purchase_Activity>(facade).SetConfigDiscount();
	co_return;
});

// 100 leaves the pack as it is, and 200 doubles it.
const Pack_Raise raise("first_purchase", [](PurchasedProductType product, const Facade& facade) {
	const auto* activity = Find<Proxy_First_Purchase_Activity>(facade);
	return activity && activity->IsOpenFor(product) ? activity->GetDiscount() : 100;
});

void EndFor(Facade& facade, const Executor_Purchase& purchase)
{
	Get<Proxy_First_Purchase_Activity>(facade).OnFirstPurchase(purchase.product);
}
const After_Purchase diamondsBought(diamonds_product, EndFor);
const After_Purchase keysBought(keys_product, EndFor);
}

bool Proxy_First_Purchase_Activity::IsOpenFor(PurchasedProductType product) const
{
	return (product == diamonds_product && !data.isBuyDiamondsFirstPurchaseActivity) ||
		   (product == keys_product && !data.isBuyKeysFirstPurchaseActivity);
}

void Proxy_First_Purchase_Activity::SetConfigDiscount()
{
	// When no broadcast matches, the default of 200 applies, not the percentage from the last
	// broadcast.
	FirstPurchaseActivityConfig =
		Get<Proxy_Broadcasts>(facade)
			.GetBestMatchPayload<Config_First_Purchase_Activity>(Names_Broadcast::FirstPurchaseActivity)
			.value_or(Config_First_Purchase_Activity());
	SendNotification(RefreshFirstPurchaseDiscount);
	SendNotification(Mediator_UI_Window::OffersChanged);
}

void Proxy_First_Purchase_Activity::OnFirstPurchase(PurchasedProductType product)
{
	// Later purchases stop here, so each product is saved and reported once.
	if (!IsOpenFor(product))
		return;
	(product == keys_product ? data.isBuyKeysFirstPurchaseActivity : data.isBuyDiamondsFirstPurchaseActivity) = true;
	SaveAndTell(AnalyticsFirstPurchaseActivity, std::string(Product_Kind::Of(product).name));
}
