#pragma once

#include "platform/data/date.h"
#include "shop/product_kinds.h"

// What a feature is selling now. Its window, the shop and the reports all use this record, so the feature only has to
// return it, or none:
//	std::optional<Offer> GetOffer() const;
struct Offer
{
	// Made by Product_Kind::Sell, for the feature's own window.
	Executor_Purchase purchase = {};
	// The product whose price is shown as the old one. Empty when the offer never cost more.
	std::string oldSku = {};
	// As in "−35%".
	std::string discount = {};
	Date end = Date::Forever();
};
