/*
 * Keeps a list of result settings, filled by the constructor, and picks from it what follows a
 * purchase: nothing, a function of the feature, or a window. The code that follows the closing is
 * packed into one callback, which the window gets, or which runs at once if there is none.
 */
#include "shop/purchase_results.h"

#include "shop/result_windows.h"

namespace
{
std::vector<Purchase_Result::Settings>& Results()
{
	// Local to the function, so that it exists as soon as the first global Purchase_Result is
	// constructed, in whatever order the files are initialized.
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
	if (purchase.product == PurchasedProductType::Unknown)
		return;
	static const Settings usual{.view = "Default_UI_Purchase_Completed_Window"};
	const Settings* result = &usual;
	// The search doesn't stop at a match: of two settings for the same product, the later
	// registered one wins.
	for (const Settings& one : Results())
		for (const Product_Kind* product : one.products)
			if (purchase.product == *product)
				result = &one;
	if (isFailed && result->isSilentWhenFailed)
		return;
	if (!isFailed && result->showInstead)
		return result->showInstead(purchase, facade);
	const auto onClose = [&facade, purchase, isFailed, onClosed = result->onClosed] {
		if (onClosed)
			onClosed(purchase, isFailed, facade);
		if (!isFailed)
			facade.SendNotification(Closed);
	};
	auto* window = result->view ? LoadResultWindow(result->view, facade) : nullptr;
	// Whatever waits for the window to close, such as a chapter, must not wait for ever.
	if (!window)
		return onClose();
	if (result->fill)
	{
		View_Parts parts = window->GetParts();
		result->fill(parts, purchase, isFailed, facade);
	}
	const Result_State state = isFailed ? Result_State::Fail : Result_State::Success;
	if (auto* items = dynamic_cast<Mediator_UI_Purchase_Completed_With_Items_Window*>(window))
		items->ShowWithItems(
			result->getItems ? result->getItems(purchase, facade) : purchase.GetItems(), state, onClose);
	else
		window->Show(state, onClose);
}
