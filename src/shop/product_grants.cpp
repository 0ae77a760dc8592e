#include "shop/product_grants.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/data/text.h"
#include "shop/purchase_multiplier.h"

static const Made_At_Start<Proxy_Purchase_Executors> executors;

namespace
{
using Product = PurchasedProductType;

struct Grant
{
	const char* productName;
	Product product;
	int diamonds;
	int keys;
	int flowers;
	OfferId offer;
};

constexpr Grant grants[] = {
	{"20_zuanshi", Product::Diamonds, 20, 0, 0, OfferId::Diamonds20},
	{"55_diamonds", Product::Diamonds, 55, 0, 20, OfferId::Diamonds55},
	{"60_zuanshi", Product::Diamonds, 60, 0, 0, OfferId::Diamonds60},
	{"250_zuanshi", Product::Diamonds, 250, 0, 0, OfferId::Diamonds250},
	{"550_zuanshi", Product::Diamonds, 550, 0, 0, OfferId::Diamonds550},
	{"1600_zuanshi", Product::Diamonds, 1600, 0, 400, OfferId::Diamonds1600},
	{"2400_zuanshi", Product::Diamonds, 2400, 0, 0, OfferId::Diamonds2400},
	{"5_keys", Product::Keys, 0, 5, 0, OfferId::Keys5},
	{"15_keys", Product::Keys, 0, 15, 0, OfferId::Keys15},
	{"30_keys", Product::Keys, 0, 30, 0, OfferId::Keys30},
	{"50_keys", Product::Keys, 0, 50, 0, OfferId::Keys50},
	{"155_keys", Product::Keys, 0, 155, 0, OfferId::Keys155},
	{"15_diamonds", Product::Diamonds, 15, 0, 8, OfferId::Diamonds15},
	{"120_zuanshi", Product::Diamonds, 120, 0, 40, OfferId::Diamonds120},
	{"340_diamonds", Product::Diamonds, 340, 0, 100, OfferId::Diamonds340},
	{"750_diamonds", Product::Diamonds, 750, 0, 200, OfferId::Diamonds750},
	{"60_zuanshi_3x_sale", Product::Diamonds, 60, 0, 0, OfferId::Undefined},
	{"180_diamonds_3x_sale", Product::Diamonds, 180, 0, 0, OfferId::Undefined},
	{"360_zuanshi_3x_sale", Product::Diamonds, 360, 0, 0, OfferId::Undefined},
	{"750_diamonds_3x_sale", Product::Diamonds, 750, 0, 0, OfferId::Undefined},
	{"1650_diamonds_3x_sale", Product::Diamonds, 1650, 0, 0, OfferId::Undefined},
	{"4500_diamonds_3x_sale", Product::Diamonds, 4500, 0, 0, OfferId::Undefined},
	{"15_keys_3x_sale", Product::Keys, 0, 15, 0, OfferId::Undefined},
	{"90_keys_3x_sale", Product::Keys, 0, 90, 0, OfferId::Undefined},
	{"450_keys_3x_sale", Product::Keys, 0, 450, 0, OfferId::Undefined},
	{"500_diamonds_2x_sale", Product::Diamonds, 500, 0, 0, OfferId::Undefined},
	{"1100_diamonds_2x_sale", Product::Diamonds, 1100, 0, 0, OfferId::Undefined},
	{"festival_diamonds", Product::NovelFestivalDiamonds, 0, 0, 0, OfferId::NovelFestivalDiamonds},
	{"festival_discount_and_diamonds", Product::NovelFestivalDiamondsAndDiscount, 0, 0, 0,
		OfferId::NovelFestivalDiamondsAndDiscount},
	{"100_flowers", Product::Flowers, 0, 0, 100, OfferId::Flowers100},
	{"500_flowers", Product::Flowers, 0, 0, 500, OfferId::Flowers500},
	{"1500_flowers", Product::Flowers, 0, 0, 1500, OfferId::Flowers1500},
};

std::vector<Executor_Purchase> MakeExecutors()
{
	std::vector<Executor_Purchase> executors;
	for (const Grant& grant : grants)
	{
		Executor_Purchase& executor = executors.emplace_back();
		executor.originalSku = std::string("com.orvane.quillmere.") + grant.productName;
		executor.product = grant.product;
		executor.diamonds = grant.diamonds;
		executor.keys = grant.keys;
		executor.flowers = grant.flowers;
		executor.dravoRecommendationsOfferId = grant.offer;
	}
	return executors;
}
}

Proxy_Purchase_Executors::Proxy_Purchase_Executors(Facade& facade) : Proxy(Name, facade), executors(MakeExecutors()) {}

std::optional<Executor_Purchase> Proxy_Purchase_Executors::GetExecutorForSkuOrNull(
	std::string_view sku, bool canUseMultiplier) const
{
	const auto found = std::ranges::find(executors, sku, &Executor_Purchase::originalSku);
	if (found == executors.end())
	{
		Logger_Orvane::LogError(Format("Executor for sku «{0}» is not found", sku));
		return std::nullopt;
	}
	Executor_Purchase executor = *found;
	if (canUseMultiplier)
		executor.multiplier = Get<Proxy_Purchase_Multiplier>(facade).GetItemMultiplier(sku);
	executor.diamonds *= executor.multiplier;
	executor.keys *= executor.multiplier;
	return executor;
}
