#include "shop/purchase_records.h"

#include "shop/product_catalogue.h"
#include "shop/store_prices.h"

std::vector<VO_Purchase_Item> Executor_Purchase::GetItems() const
{
	using Type = VO_Purchase_Item::Type;
	std::vector<VO_Purchase_Item> items = {{Type::Diamonds, diamonds}, {Type::Keys, keys},
		{Type::xuanze_piaos, choiceTickets}, {Type::quantaofuzhuang_piaos, outfitTickets},
		{Type::lifa_piaos, haircutTickets}, {Type::DayPass, dayPasses}, {Type::HourPass, hourPasses},
		{Type::Flowers, flowers}};
	std::erase_if(items, [](const VO_Purchase_Item& item) { return item.amount < 1; });
	return items;
}

std::string Executor_Purchase::GetSkuWithMultiplier(const Facade& facade) const
{
	if (isSuccessPurchase)
		return successPaymentSku;
	if (Controller_Dravo::GetProductType(originalSku) == Product_Store::Type::subscription)
		return originalSku;
	return Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnNewSku(originalSku);
}

float Executor_Purchase::GetRecSysMultiplier(const Facade& facade) const
{
	return isSuccessPurchase ? recSysMultiplier : Get<Proxy_Rec_Sys_Multiplier>(facade).Multiplier();
}
