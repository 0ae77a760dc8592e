#include "shop/purchase_results.h"

#include "core/logger.h"
#include "platform/data/enum_name.h"
#include "shop/result_windows.h"

namespace
{
using Product = PurchasedProductType;

std::vector<Purchase_Result::Settings>& Results()
{
	static std::vector<Purchase_Result::Settings> results;
	return results;
}

const Purchase_Result packs({.view = "Default_UI_Purchase_Completed_Window",
	.products = {Product::Diamonds, Product::Keys, Product::StarterPack, Product::SpecialBankOffer,
		Product::ChristmasOffer, Product::StValentinesOffer, Product::LongTermOffer, Product::ConversionPack,
		Product::TargetBundle, Product::ThemePack, Product::ThreeDayStarterPack, Product::SevenDayStarterPack,
		Product::Flowers}});
}

Purchase_Result::Purchase_Result(Settings settings)
{
	Results().push_back(std::move(settings));
}

void Purchase_Result::Show(const Executor_Purchase& purchase, bool isFailed, Facade& facade)
{
	const auto result = std::ranges::find_if(
		Results(), [&](const Settings& one) { return std::ranges::count(one.products, purchase.product) > 0; });
	if (result == Results().end())
	{
		if (purchase.product != Product::Unknown)
			Logger_Orvane::LogError(
				"There's no window capable of showing purchase result with executor " + EnumName(purchase.product));
		return;
	}
	if (!isFailed && result->showInstead)
		return result->showInstead(purchase, facade);
	auto* window = LoadResultWindow(result->view, facade);
	if (!window)
		return;
	if (result->fill)
	{
		View_Parts parts = window->GetParts();
		result->fill(parts, purchase, isFailed, facade);
	}
	const auto onClose = [&facade, purchase, isFailed, onClosed = result->onClosed] {
		if (onClosed)
			onClosed(purchase, isFailed, facade);
		if (!isFailed)
			facade.SendNotification(Closed);
	};
	const Result_State state = isFailed ? Result_State::Fail : Result_State::Success;
	if (auto* items = dynamic_cast<Mediator_UI_Purchase_Completed_With_Items_Window*>(window))
		items->ShowWithItems(
			result->getItems ? result->getItems(purchase, facade) : purchase.GetItems(), state, onClose);
	else
		window->Show(state, onClose);
}
