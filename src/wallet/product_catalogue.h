#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// The products that the store sells for money, with their prices in US dollars. What each one gives, the seller says.

struct Payload_Fault;

struct Product_Store
{
	enum class Type
	{
		consumable,
		non_consumable,
		subscription
	};

	std::string sku;
	float price = 0;
	Type type = Type::consumable;
	// The store tells the subscriptions apart by it.
	int tier = 0;
};

namespace Controller_Dravo
{
// The named products, the universal ones (a price without a content) and the subscriptions.
const std::vector<Product_Store>& AllProducts();
// None when the catalogue lacks the product.
std::optional<float> TryGetPriceForSku(std::string_view sku);
// The same, as what may be wrong with an offer that the makers announce.
Payload_Fault LacksPrice(std::string_view sku);
// Of an unknown product it is consumable, which is logged as an error.
Product_Store::Type GetProductType(std::string_view sku);
// The universal product with the nearest price, the higher one of two that are equally near.
const Product_Store& FindProduct_StoreWithClosestPrice(float price);
}
