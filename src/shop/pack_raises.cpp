#include "shop/pack_raises.h"

#include "shop/product_kinds.h"

#include <map>

namespace
{
constexpr std::string_view turns[] = {"first_purchase", "sales_promotion"};

std::map<std::string_view, Pack_Raise::Find>& Raises()
{
	static std::map<std::string_view, Pack_Raise::Find> raises;
	return raises;
}
}

Pack_Raise::Pack_Raise(std::string_view name, Find find)
{
	Raises().emplace(name, find);
}

Pack_Raise::Found Pack_Raise::For(PurchasedProductType product, const Facade& facade)
{
	return product == diamonds_product || product == keys_product ? ForOneOf({product}, facade) : Found();
}

Pack_Raise::Found Pack_Raise::ForAny(const Facade& facade)
{
	return ForOneOf({diamonds_product, keys_product}, facade);
}

Pack_Raise::Found Pack_Raise::ForOneOf(std::initializer_list<PurchasedProductType> products, const Facade& facade)
{
	for (const std::string_view name : turns)
		if (const auto raise = Raises().find(name); raise != Raises().end())
			for (const PurchasedProductType product : products)
				if (const int percent = raise->second(product, facade); percent > 100)
					return {std::string(name), percent};
	return {};
}

void Pack_Raise::Apply(Executor_Purchase& purchase, const Facade& facade)
{
	const Found raise = For(purchase.product, facade);
	int& amount = purchase.product == keys_product ? purchase.keys : purchase.diamonds;
	amount = raise.Of(amount);
	purchase.raisedBy = raise.name;
}
