/*
 * Counts the items that SoundRewards keeps: none, or fewer than the pack holds, is a fault, so one
 * dropped item stops the sale.
 */
#include "shop/for_sale.h"

#include "shop/store_prices.h"
#include "wallet/reward_items.h"

Payload_Fault LacksContent(const std::vector<VO_Purchase_Item>& pack)
{
	const auto meant = SoundRewards(pack);
	return {meant.empty() || meant.size() < pack.size(), "There is nothing in the pack, or more than can be meant"};
}

bool IsForSale(const Executor_Purchase& pack, const Facade& facade)
{
	return !LacksContent(pack.GetItems()).isThere && Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(pack.originalSku);
}
