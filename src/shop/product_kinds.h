#pragma once

#include "shop/purchase_records.h"

// What a feature sells. It stands once, beside the feature, and receipts, reports and recommendations read it there:
//	const Product_Kind basket({.number = 30, .name = "Basket", .source = "basket", .feature = "basket",
//		.offers = {{71, "Basket"}}, .window = OfferWindow::Basket});
//	Offer offer{.purchase = basket.Sell()};
// Files know the numbers: they stay, and a new kind takes new ones.
class Product_Kind
{
public:
	struct Settings
	{
		int number;
		const char* name;
		// The tag under which the player gets it; null for a kind whose purchases bring their own.
		const char* source;
		// What the reports of purchases call it.
		const char* feature;
		// What recommendations call it, each pack for itself if they tell them apart.
		std::vector<std::pair<int, std::string>> offers;
		// Its own window, if it has a name. Other places say themselves that they show it.
		OfferWindow window = OfferWindow::Undefined;
		// What recommendations hear besides.
		void (*describe)(const Executor_Purchase& purchase, Proxy_Rec_Sys_Events::Parameters& parameters) = nullptr;
	};
	explicit Product_Kind(Settings settings);

	operator PurchasedProductType() const { return PurchasedProductType(settings.number); }
	const char* GetName() const { return settings.name; }
	// A purchase that still needs its product and what it gives. Of several packs it is the first one, or the named
	// one.
	Executor_Purchase Sell(std::string_view offer = {}) const;

	// "Unknown" for a number that no product has.
	static const Settings& Of(PurchasedProductType product);

private:
	const Settings settings;
};

// What the shop itself sells.
extern const Product_Kind diamonds_product;
extern const Product_Kind keys_product;
extern const Product_Kind flowers_product;
