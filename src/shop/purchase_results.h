#pragma once

#include "platform/scene/view.h"
#include "shop/product_kinds.h"

// The window that tells the player whether a purchase was successful. Declare it beside the feature that sells, if the
// usual receipt won't do:
//	const Purchase_Result result({.view = "Offer_UI_Purchase_Completed_Window_Lucky", .products = {&product}});
// The view is a Window_Receipt, which lists what he gets, or a Window_Bought for one single thing. It is loaded when it
// is needed.
class Purchase_Result
{
public:
	struct Settings
	{
		// In resources/views. Null for a feature that shows the result itself.
		const char* view = nullptr;
		std::vector<const Product_Kind*> products = {};

		// Only a few features need the settings below.

		// What the receipt lists, if that isn't the content of the purchase.
		std::vector<VO_Purchase_Item> (*getItems)(const Executor_Purchase& purchase, const Facade& facade) = nullptr;
		// Fills the parts that only this view has, before it is shown.
		void (*fill)(View_Parts& view, const Executor_Purchase& purchase, bool isFailed, Facade& facade) = nullptr;
		// When the player has closed it.
		void (*onClosed)(const Executor_Purchase& purchase, bool isFailed, Facade& facade) = nullptr;
		// In place of the window, when the purchase went well.
		void (*showInstead)(const Executor_Purchase& purchase, Facade& facade) = nullptr;
		// A failure opens no window, and nothing follows it.
		bool isSilentWhenFailed = false;
	};
	explicit Purchase_Result(Settings settings);

	// The player has closed the window of a purchase that went well.
	static constexpr Topic<> Closed{"Purchase_Result.Closed"};

	static void Show(const Executor_Purchase& purchase, bool isFailed, Facade& facade);
};
