#pragma once

#include "shop/purchase_records.h"

// What makes a plain pack of diamonds or keys larger, such as the player's first purchase. It stands beside the
// feature:
//	static const Pack_Raise promotion("sales_promotion", [](PurchasedProductType product, const Facade& facade) {
//		return Get<Proxy_Sales_Promotion_Activity>(facade).GetPercentFor(product);
//	});
// Its turn stands in pack_raises.cpp: the first one that raises the pack counts. Proxy_Purchase_Executors asks for it,
// and the purchase takes the answer along, so that what the card says is paid, however late the store delivers it. An
// After_Purchase knows by its raisedBy who raised it.
class Pack_Raise
{
public:
	// In percent of the amount: 200 doubles it. 100 when there is nothing for this product now.
	using Find = int (*)(PurchasedProductType product, const Facade& facade);
	Pack_Raise(std::string_view name, Find find);

	struct Found
	{
		std::string name;
		int percent = 100;
	};
	static Found For(std::initializer_list<PurchasedProductType> products, const Facade& facade);
	// Of diamonds or of keys, for those who say that there is one.
	static Found ForAny(const Facade& facade);
	static void Apply(Executor_Purchase& pack, const Facade& facade);
};
