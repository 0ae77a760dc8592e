/*
 * Prices what a story sells at its full cost and checks whether the player's diamonds cover it,
 * sending out the shortfall when they don't.
 */
#include "story/story_prices.h"

#include "wallet/wallet.h"

Story_Price GetStoryPrice(ContentType, int price, const Facade&)
{
	Story_Price full;
	full.price = price;
	return full;
}

bool AllowsPayment(
	const Story_Price& cost, ConsumeCurrencyObjectId purpose, bool showTopMenu, std::string source, Facade& facade)
{
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	if (wallet.CanConsumeDiamonds(cost.price) && cost.useDiscount(purpose))
		return true;
	// Never negative: a refused useDiscount also leads here, even when the diamonds suffice.
	const int missing = std::max(0, cost.price - wallet.totalDiamonds());
	facade.SendNotification(VO_Not_Enough_Resource::NotEnoughResource,
		VO_Not_Enough_Resource{ResourceType::Diamonds, missing, showTopMenu, std::move(source)});
	return false;
}
