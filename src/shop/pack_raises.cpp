/*
 * Collects promotions by name as static Pack_Raise objects are built, picks the first in the order
 * of turns that raises a product, and writes its result into the purchase.
 */
#include "shop/pack_raises.h"

#include "shop/product_kinds.h"

#include <map>

namespace
{
constexpr std::string_view turns[] = {"first_purchase", "sales_promotion"};

std::map<std::string_view, Pack_Raise::Find>& Raises()
{
	// Built at the first call, so promotions in other files can register before the statics of
	// this file exist.
	static std::map<std::string_view, Pack_Raise::Find> raises;
	return raises;
}
}

Pack_Raise::Pack_Raise(std::string_view name, Find find)
{
	Raises().emplace(name, find);
}

Pack_Raise::Found Pack_Raise::ForAny(const Facade& facade)
{
	return For({diamonds_product, keys_product}, facade);
}

Pack_Raise::Found Pack_Raise::For(std::initializer_list<PurchasedProductType> products, const Facade& facade)
{
	// A promotion whose name is missing from turns is never asked.
	for (const std::string_view name : turns)
		if (const auto raise = Raises().find(name); raise != Raises().end())
			for (const PurchasedProductType product : products)
				if (const int percent = raise->second(product, facade); percent > 100)
					return {std::string(name), percent};
	return {};
}

void Pack_Raise::Apply(Executor_Purchase& pack, const Facade& facade)
{
	const Found raise = For({pack.product}, facade);
	int& amount = pack.product == keys_product ? pack.keys : pack.diamonds;
	// Whole amounts only.
	amount = int(float(raise.percent) / 100 * float(amount));
	// Percents multiply: 120 with a raise of 200 becomes 240.
	pack.percent = pack.percent * raise.percent / 100;
	pack.raisedBy = raise.name;
}
