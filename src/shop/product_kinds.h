#pragma once

#include "shop/purchase_records.h"

// A kind of product that a feature sells. Declare it once, beside the feature; receipts, reports and recommendations
// all read it:
//	const Product_Kind basket({.number = 30, .name = "Basket", .source = "basket", .feature = "basket",
//		.offers = {{71, "Basket"}}, .window = OfferWindow::Basket});
//	Offer offer{.purchase = basket.Sell()};
// The numbers are stored in files, so never change them, and give a new kind new ones.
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
		// Its numbers and names for recommendations: one for each pack if they tell the packs apart.
		std::vector<std::pair<int, std::string>> offers;
		// Its own window, if OfferWindow has a name for it. Other places that show the product set theirs in the
		// purchase.
		OfferWindow window = OfferWindow::Undefined;
		// Adds further parameters for recommendations.
		void (*describe)(const Executor_Purchase& purchase, Proxy_Rec_Sys_Events::Parameters& parameters) = nullptr;
	};
	explicit Product_Kind(Settings settings);

	operator PurchasedProductType() const { return PurchasedProductType(settings.number); }
	const char* GetName() const { return settings.name; }
	// Returns a purchase in which the seller still has to set the store's product and the content. If there are several
	// packs, offer names one; otherwise it is the first.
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
