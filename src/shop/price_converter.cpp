/*
 * Turns a tier number into a price through a fixed table in which tiers 0 and 100 are free; tier
 * 8, for example, isn't there and so costs 15.
 */
#include "shop/price_converter.h"

#include "core/logger.h"
#include "platform/data/text.h"

#include <map>

namespace
{
constexpr int FallbackPrice = 15;

const std::map<int, int> DefaultPriceTiersMap = {{0, 0}, {1, 15}, {2, 17}, {3, 21}, {4, 27}, {5, 29}, {6, 35}, {7, 40},
	{Proxy_Price_Converter::free_premium_tier, 0}, {101, 3}, {102, 7}, {103, 12}};
}

int Proxy_Price_Converter::Convert(int tierNumber) const
{
	const auto price = DefaultPriceTiersMap.find(tierNumber);
	if (price != DefaultPriceTiersMap.end())
		return price->second;
	Logger_Orvane::LogError(Format("Cannot convert price tier {0}", tierNumber));
	return FallbackPrice;
}
