/*
 * Collects the steps that features register for purchases, and runs those that fit a delivered
 * one.
 */
#include "shop/after_purchase.h"

#include "platform/app/errors.h"
#include "ui/window/window_mediator.h"

namespace
{
// The product is null for those that run for every purchase.
std::vector<std::pair<const Product_Kind*, After_Purchase::Run>>& Steps()
{
	// Made at the first call, so that static After_Purchase objects in other files can register in
	// whatever order they are initialized.
	static std::vector<std::pair<const Product_Kind*, After_Purchase::Run>> steps;
	return steps;
}
}

After_Purchase::After_Purchase(const Product_Kind& product, Run run)
{
	Steps().emplace_back(&product, run);
}

After_Purchase::After_Purchase(Run run)
{
	Steps().emplace_back(nullptr, run);
}

bool After_Purchase::RunFor(const Executor_Purchase& purchase, Facade& facade)
{
	bool haveAllRun = true;
	for (const bool isForAll : {false, true})
		for (const auto& [product, run] : Steps())
		{
			if (isForAll ? product != nullptr : !product || purchase.product != *product)
				continue;
			// Stays false when run() throws, which is how a failure gets into the result.
			bool hasRun = false;
			Guarded([&] {
				run(facade, purchase);
				hasRun = true;
			});
			haveAllRun = haveAllRun && hasRun;
		}
	facade.SendToEach(Mediator_UI_Window::OffersChanged);
	return haveAllRun;
}
