/*
 * Builds the store's price list on first use and answers lookups by sku or by price. AllProducts()
 * joins the named products, the generated universal ones and the two subscriptions, and
 * FindProduct() searches that list for the price, type and fault queries. The search by closest
 * price looks at the universal products alone, so it never returns a named product or a
 * subscription. The lists don't change once built, which keeps the returned pointers and
 * references valid.
 */
#include "wallet/product_catalogue.h"

#include "broadcasts/broadcasts.h"
#include "core/logger.h"
#include "platform/data/text.h"

#include <algorithm>
#include <cmath>

namespace
{
using Type = Product_Store::Type;

// Lookups compare the full string, so a product name without this prefix isn't found.
std::string Sku(std::string_view productName)
{
	return "com.orvane.quillmere." + std::string(productName);
}

std::vector<Product_Store> NamedProducts()
{
	return {
		{Sku("20_zuanshi"), 1.99f},
		{Sku("55_diamonds"), 4.99f},
		{Sku("60_zuanshi"), 4.99f},
		{Sku("250_zuanshi"), 19.99f},
		{Sku("550_zuanshi"), 39.99f},
		{Sku("1600_zuanshi"), 99.99f},
		{Sku("2400_zuanshi"), 99.99f},
		{Sku("5_keys"), 1.99f},
		{Sku("15_keys"), 4.99f},
		{Sku("30_keys"), 9.99f},
		{Sku("50_keys"), 19.99f},
		{Sku("155_keys"), 39.99f},
		{Sku("15_diamonds"), 1.99f},
		{Sku("120_zuanshi"), 9.99f},
		{Sku("340_diamonds"), 24.99f},
		{Sku("750_diamonds"), 49.99f},
		{Sku("60_zuanshi_3x_sale"), 1.99f},
		{Sku("180_diamonds_3x_sale"), 4.99f},
		{Sku("360_zuanshi_3x_sale"), 9.99f},
		{Sku("750_diamonds_3x_sale"), 19.99f},
		{Sku("1650_diamonds_3x_sale"), 39.99f},
		{Sku("4500_diamonds_3x_sale"), 99.99f},
		{Sku("15_keys_3x_sale"), 1.99f},
		{Sku("90_keys_3x_sale"), 9.99f},
		{Sku("450_keys_3x_sale"), 39.99f},
		{Sku("500_diamonds_2x_sale"), 19.99f},
		{Sku("1100_diamonds_2x_sale"), 39.99f},
		{Sku("festival_diamonds"), 4.99f},
		{Sku("festival_discount_and_diamonds"), 4.99f},
		{Sku("nes_0_99_dollars"), 0.99f},
		{Sku("nes_1_99_dollars"), 1.99f},
		{Sku("nes_2_99_dollars"), 2.99f},
		{Sku("nes_3_99_dollars"), 3.99f},
		{Sku("100_flowers"), 4.99f},
		{Sku("500_flowers"), 19.99f},
		{Sku("1500_flowers"), 49.99f},
	};
}

// From 0.99 to 99.99 dollars, the cheapest first.
const std::vector<Product_Store>& UniversalProducts()
{
	static const std::vector<Product_Store> products = [] {
		std::vector<Product_Store> all;
		// Steps of 1 lead up to 49, then steps of 5: 48, 49, 54, 59 and so on to 99. That makes 60
		// products, from 0_99_dollars to 99_99_dollars.
		for (int dollars = 0; dollars < 100; dollars += dollars < 49 ? 1 : 5)
			all.push_back({Sku(std::to_string(dollars) + "_99_dollars"), float(dollars + 0.99)});
		return all;
	}();
	return products;
}

const Product_Store* FindProduct(std::string_view sku)
{
	const auto& products = Controller_Dravo::AllProducts();
	const auto found = std::ranges::find(products, sku, &Product_Store::sku);
	return found == products.end() ? nullptr : &*found;
}
}

const std::vector<Product_Store>& Controller_Dravo::AllProducts()
{
	static const std::vector<Product_Store> products = [] {
		std::vector<Product_Store> all = NamedProducts();
		all.insert(all.end(), UniversalProducts().begin(), UniversalProducts().end());
		all.push_back({Sku("subscribe.week"), 4.99f, Type::subscription});
		// The 1 is the tier; the weekly subscription keeps the default 0.
		all.push_back({Sku("subscribe.month"), 14.99f, Type::subscription, 1});
		return all;
	}();
	return products;
}

std::optional<float> Controller_Dravo::TryGetPriceForSku(std::string_view sku)
{
	const Product_Store* product = FindProduct(sku);
	return product ? std::optional(product->price) : std::nullopt;
}

Payload_Fault Controller_Dravo::LacksPrice(std::string_view sku)
{
	// The first value says whether the fault applies; the text is built either way.
	return {!TryGetPriceForSku(sku), Format("Price for sku «{0}» is not found", sku)};
}

Product_Store::Type Controller_Dravo::GetProductType(std::string_view sku)
{
	const Product_Store* product = FindProduct(sku);
	if (!product)
		Logger_Orvane::LogError("[Controller_Dravo] Product not found", sku);
	return product ? product->type : Type::consumable;
}

const Product_Store& Controller_Dravo::FindProduct_StoreWithClosestPrice(float price)
{
	// Smaller differences come from rounding.
	constexpr float fraction = 0.0001f;
	const auto distance = [&](const Product_Store& product) { return std::abs(product.price - price); };
	// The prices ascend and a later product wins a tie: for 2.49, both 1.99 and 2.99 are 0.5 away,
	// and 2.99 is returned. The added fraction keeps float rounding from deciding such ties. A
	// price outside the range gets the nearest end, so 0.5 gives 0.99 and 250 gives 99.99.
	const Product_Store* closest = &UniversalProducts().front();
	for (const Product_Store& product : UniversalProducts())
		if (distance(product) < distance(*closest) + fraction)
			closest = &product;
	return *closest;
}
