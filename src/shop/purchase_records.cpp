/*
 * Keeps each kind of thing a purchase gives in a field of its own and turns these fields into a
 * list of typed items and back, with one table serving both directions. It also finds the tag, the
 * store product and the price factor. For these last two, a delivered purchase answers from its
 * own record, any other from the player's current prices.
 */
#include "shop/purchase_records.h"

#include "shop/product_kinds.h"
#include "shop/store_prices.h"
#include "wallet/product_catalogue.h"

namespace
{
using Type = VO_Purchase_Item::Type;

// A type without a row here is left out by GetItems and ignored by Add. The rows also set the
// order of the list.
constexpr std::pair<Type, int Executor_Purchase::*> contents[] = {{Type::Diamonds, &Executor_Purchase::diamonds},
	{Type::Keys, &Executor_Purchase::keys}, {Type::xuanze_piaos, &Executor_Purchase::choiceTickets},
	{Type::quantaofuzhuang_piaos, &Executor_Purchase::outfitTickets},
	{Type::lifa_piaos, &Executor_Purchase::haircutTickets}, {Type::DayPass, &Executor_Purchase::dayPasses},
	{Type::HourPass, &Executor_Purchase::hourPasses}, {Type::Flowers, &Executor_Purchase::flowers},
	{Type::Token, &Executor_Purchase::token}, {Type::FreeDayKey, &Executor_Purchase::freeDayKeys}};
}

std::vector<VO_Purchase_Item> Executor_Purchase::GetItems() const
{
	std::vector<VO_Purchase_Item> items;
	for (const auto& [type, amount] : contents)
		if (this->*amount > 0)
			items.push_back({type, this->*amount});
	return items;
}

void Executor_Purchase::Add(const VO_Purchase_Item& item)
{
	for (const auto& [type, amount] : contents)
		if (type == item.type && item.amount > 0)
			this->*amount += item.amount;
}

std::string Executor_Purchase::GetPurchaseSource() const
{
	const char* tag = Product_Kind::Of(product).source;
	return tag ? tag : source;
}

std::string Executor_Purchase::GetSkuWithMultiplier(const Facade& facade) const
{
	if (isSuccessPurchase)
		return successPaymentSku;
	// Subscriptions keep the catalogue's product, whatever the player's factor is.
	if (Controller_Dravo::GetProductType(originalSku) == Product_Store::Type::subscription)
		return originalSku;
	return Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnNewSku(originalSku);
}

float Executor_Purchase::GetRecSysMultiplier(const Facade& facade) const
{
	return isSuccessPurchase ? recSysMultiplier : Get<Proxy_Rec_Sys_Multiplier>(facade).Multiplier();
}
