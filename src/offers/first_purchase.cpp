#include "offers/first_purchase.h"

#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/made_at_start.h"
#include "shop/after_purchase.h"
#include "shop/pack_raises.h"

static const Made_At_Start<Proxy_First_Purchase_Activity> firstPurchase;

namespace
{
constexpr auto Diamonds = PurchasedProductType::Diamonds;
constexpr auto Keys = PurchasedProductType::Keys;

const After_Lobby step("first_purchase", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Proxy_First_Purchase_Activity>(facade).SetConfigDiscount();
	co_return;
});

const Pack_Raise raise("first_purchase", [](PurchasedProductType product, const Facade& facade) {
	const auto& activity = Get<Proxy_First_Purchase_Activity>(facade);
	return activity.IsOpenFor(product) ? activity.GetDiscount() : 100;
});

void EndFor(Facade& facade, const Executor_Purchase& purchase)
{
	Get<Proxy_First_Purchase_Activity>(facade).OnFirstPurchase(purchase.product);
}
const After_Purchase diamondsBought(Diamonds, EndFor);
const After_Purchase keysBought(Keys, EndFor);
}

bool Proxy_First_Purchase_Activity::IsOpenFor(PurchasedProductType product) const
{
	return (product == Diamonds && !data.isBuyDiamondsFirstPurchaseActivity) ||
		   (product == Keys && !data.isBuyKeysFirstPurchaseActivity);
}

void Proxy_First_Purchase_Activity::SetConfigDiscount()
{
	FirstPurchaseActivityConfig =
		Get<Proxy_Broadcasts>(facade)
			.GetBestMatchPayload<Config_First_Purchase_Activity>(Names_Broadcast::FirstPurchaseActivity)
			.value_or(Config_First_Purchase_Activity());
	SendNotification(Changed);
}

void Proxy_First_Purchase_Activity::OnFirstPurchase(PurchasedProductType product)
{
	if (!IsOpenFor(product))
		return;
	(product == Keys ? data.isBuyKeysFirstPurchaseActivity : data.isBuyDiamondsFirstPurchaseActivity) = true;
	SaveAndTell(AnalyticsFirstPurchaseActivity, EnumName(product));
}

std::optional<int> Proxy_First_Purchase_Activity::NumberForBar() const
{
	const int more = GetDiscount() - 100;
	return more > 0 && (IsOpenFor(Diamonds) || IsOpenFor(Keys)) ? std::optional(more) : std::nullopt;
}
