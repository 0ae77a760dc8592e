#include "shop/after_purchase.h"

#include "platform/app/errors.h"

#include <map>

namespace
{
std::multimap<PurchasedProductType, After_Purchase::Run>& Steps()
{
	static std::multimap<PurchasedProductType, After_Purchase::Run> steps;
	return steps;
}
}

After_Purchase::After_Purchase(PurchasedProductType product, Run run)
{
	Steps().emplace(product, run);
}

bool After_Purchase::RunFor(const Executor_Purchase& purchase, Facade& facade)
{
	bool haveAllRun = true;
	for (const PurchasedProductType product : {purchase.product, any_product})
	{
		const auto [first, end] = Steps().equal_range(product);
		for (auto step = first; step != end; ++step)
		{
			bool hasRun = false;
			Guarded([&] {
				step->second(facade, purchase);
				hasRun = true;
			});
			haveAllRun = haveAllRun && hasRun;
		}
	}
	facade.SendToEach(OffersChanged);
	return haveAllRun;
}
