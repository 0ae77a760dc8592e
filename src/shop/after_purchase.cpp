#include "shop/after_purchase.h"

#include <map>

namespace
{
std::map<PurchasedProductType, After_Purchase::Run>& Steps()
{
	static std::map<PurchasedProductType, After_Purchase::Run> steps;
	return steps;
}
}

After_Purchase::After_Purchase(PurchasedProductType product, Run run)
{
	Steps().emplace(product, run);
}

void After_Purchase::RunFor(const Executor_Purchase& purchase, Facade& facade)
{
	if (const auto step = Steps().find(purchase.product); step != Steps().end())
		step->second(facade, purchase);
	facade.SendNotification(OffersChanged);
}
