#pragma once

#include "platform/scene/view.h"
#include "shop/product_kinds.h"

// The window in which the player sees that he has bought something, or that he could not. It stands beside the feature
// that sells, when the usual receipt won't do:
//	const Purchase_Result result({.view = "Offer_UI_Purchase_Completed_Window_Lucky", .products = {&product}});
// The view is a Window_Receipt, which lists what he gets, or a Window_Bought for one single thing. It is loaded when it
// is needed.
class Purchase_Result
{
public:
	struct Settings
	{
		// In resources/views. None for a feature that shows all by itself.
		const char* view = nullptr;
		std::vector<const Product_Kind*> products = {};

		// What follows, a few features need.

		// What the receipt lists, when that isn't what the purchase says.
		std::vector<VO_Purchase_Item> (*getItems)(const Executor_Purchase& purchase, const Facade& facade) = nullptr;
		// Fills what the view has of its own, before it is seen.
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
