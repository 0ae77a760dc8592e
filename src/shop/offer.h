#pragma once

#include "platform/data/date.h"
#include "shop/product_kinds.h"

// What a feature sells just now. Its window, the shop and the reports all show this record, so the feature only says
// what it has, if it has anything:
//	std::optional<Offer> GetOffer() const;
struct Offer
{
	// As its Product_Kind sells it, in its own window.
	Executor_Purchase purchase = {};
	// A product with the price before. Empty when it never cost more.
	std::string oldSku = {};
	// As in "−35%".
	std::string discount = {};
	Date end = Date::Forever();
};
