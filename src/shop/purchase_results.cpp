#include "shop/purchase_results.h"

#include "wallet/reward_items.h"

namespace
{
std::vector<Purchase_Result::Settings>& Results()
{
	static std::vector<Purchase_Result::Settings> results;
	return results;
}
}

Purchase_Result::Purchase_Result(Settings settings)
{
	Results().push_back(std::move(settings));
}

void Purchase_Result::Show(const Executor_Purchase& purchase, bool isFailed, Facade& facade)
{
	if (!isFailed)
		ShowGivenItems(purchase.GetItems(), facade);
}
