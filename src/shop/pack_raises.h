#pragma once

#include "shop/purchase_records.h"

// A promotion that makes plain packs of diamonds or keys larger, such as the one for the first purchase. Declare it
// beside its feature:
//	static const Pack_Raise promotion("sales_promotion", [](PurchasedProductType product, const Facade& facade) {
//		return Get<Proxy_Sales_Promotion_Activity>(facade).GetPercentFor(product);
//	});
// pack_raises.cpp has their order: only the first one that raises the pack counts. Proxy_Purchase_Executors applies it
// to the purchase, so the player gets what the card says, however late the store delivers it. An After_Purchase finds
// the promotion's name in raisedBy.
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
	// The promotion for packs of diamonds or keys, for views that only announce it.
	static Found ForAny(const Facade& facade);
	static void Apply(Executor_Purchase& pack, const Facade& facade);
};
