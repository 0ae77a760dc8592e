#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// The products that the store sells for money, with their prices in US dollars. What a product gives is defined by the
// feature that sells it.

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
	// Tells the subscriptions apart in the store.
	int tier = 0;
};

namespace Controller_Dravo
{
// The named products, the universal ones (a price without content) and the subscriptions.
const std::vector<Product_Store>& AllProducts();
// None when the catalogue lacks the product.
std::optional<float> TryGetPriceForSku(std::string_view sku);
// The fault of an announced offer whose product the catalogue lacks.
Payload_Fault LacksPrice(std::string_view sku);
// An unknown product is logged as an error and counts as consumable.
Product_Store::Type GetProductType(std::string_view sku);
// The universal product with the nearest price, the higher one of two that are equally near.
const Product_Store& FindProduct_StoreWithClosestPrice(float price);
}
