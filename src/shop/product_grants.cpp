/*
 * Builds one purchase for each pack from a constant table, then answers what a given sku holds at
 * the moment of asking. The built purchases stay as they are: a lookup copies one and raises the
 * copy by the multiplier, the Pack_Raise and the piggy bank, in this order. HoldsLessThan repeats
 * the lookup to compare an earlier answer with the present one.
 */
#include "shop/product_grants.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/data/text.h"
#include "shop/pack_raises.h"
#include "shop/piggy_bank.h"
#include "shop/product_kinds.h"
#include "shop/purchase_multiplier.h"

#include <algorithm>

static const Made_At_Start<Proxy_Purchase_Executors> executors;

// The names here must equal those in the offer column of grants, because Sell finds the offer's
// number by comparing them.
const Product_Kind diamonds_product({.number = 1,
	.name = "Diamonds",
	.source = nullptr,
	.feature = "shop",
	.offers = {{4, "Diamonds120"}, {5, "Diamonds15"}, {6, "Diamonds1600"}, {7, "Diamonds20"}, {8, "Diamonds250"},
		{9, "Diamonds340"}, {10, "Diamonds550"}, {11, "Diamonds60"}, {12, "Diamonds750"}, {59, "Diamonds55"},
		{60, "Diamonds2400"}}});
const Product_Kind keys_product({.number = 2,
	.name = "Keys",
	.source = nullptr,
	.feature = "shop",
	.offers = {{14, "Keys15"}, {15, "Keys155"}, {16, "Keys30"}, {17, "Keys5"}, {18, "Keys50"}}});
const Product_Kind flowers_product({.number = 29,
	.name = "Flowers",
	.source = "BuyFlowers",
	.feature = "flowers",
	.offers = {{68, "Flowers100"}, {69, "Flowers500"}, {70, "Flowers1500"}}});

namespace
{
// No longer sold.
const Product_Kind first_welcome(
	{.number = 3, .name = "Welcome1Offer", .source = "welcome_offer", .feature = "", .offers = {}});
// As long as it is declared, Product_Kind::Of finds a name for number 4, and a new kind that takes
// this number throws.
const Product_Kind second_welcome(
	{.number = 4, .name = "Welcome2Offer", .source = "welcome_offer", .feature = "", .offers = {}});

struct Grant
{
	// MakeExecutors puts a fixed prefix before it to form originalSku, by which a pack is found.
	// It must be unique, since the search stops at the first match.
	const char* productName;
	// The constexpr table needs only the address of the kind, but the kind must be constructed
	// before MakeExecutors calls Sell on it.
	const Product_Kind& product;
	int diamonds;
	int keys;
	int flowers;
	// "Undefined" matches no offer, so Sell leaves the offer's number as it was. An empty string
	// would select the kind's first offer instead.
	const char* offer;
};

constexpr Grant grants[] = {
	{"20_zuanshi", diamonds_product, 20, 0, 0, "Diamonds20"},
	{"55_diamonds", diamonds_product, 55, 0, 20, "Diamonds55"},
	{"60_zuanshi", diamonds_product, 60, 0, 0, "Diamonds60"},
	{"250_zuanshi", diamonds_product, 250, 0, 0, "Diamonds250"},
	{"550_zuanshi", diamonds_product, 550, 0, 0, "Diamonds550"},
	{"1600_zuanshi", diamonds_product, 1600, 0, 400, "Diamonds1600"},
	{"2400_zuanshi", diamonds_product, 2400, 0, 0, "Diamonds2400"},
	{"5_keys", keys_product, 0, 5, 0, "Keys5"},
	{"15_keys", keys_product, 0, 15, 0, "Keys15"},
	{"30_keys", keys_product, 0, 30, 0, "Keys30"},
	{"50_keys", keys_product, 0, 50, 0, "Keys50"},
	{"155_keys", keys_product, 0, 155, 0, "Keys155"},
	{"15_diamonds", diamonds_product, 15, 0, 8, "Diamonds15"},
	{"120_zuanshi", diamonds_product, 120, 0, 40, "Diamonds120"},
	{"340_diamonds", diamonds_product, 340, 0, 100, "Diamonds340"},
	{"750_diamonds", diamonds_product, 750, 0, 200, "Diamonds750"},
	{"60_zuanshi_3x_sale", diamonds_product, 60, 0, 0, "Undefined"},
	{"180_diamonds_3x_sale", diamonds_product, 180, 0, 0, "Undefined"},
	{"360_zuanshi_3x_sale", diamonds_product, 360, 0, 0, "Undefined"},
	{"750_diamonds_3x_sale", diamonds_product, 750, 0, 0, "Undefined"},
	{"1650_diamonds_3x_sale", diamonds_product, 1650, 0, 0, "Undefined"},
	{"4500_diamonds_3x_sale", diamonds_product, 4500, 0, 0, "Undefined"},
	{"15_keys_3x_sale", keys_product, 0, 15, 0, "Undefined"},
	{"90_keys_3x_sale", keys_product, 0, 90, 0, "Undefined"},
	{"450_keys_3x_sale", keys_product, 0, 450, 0, "Undefined"},
	{"500_diamonds_2x_sale", diamonds_product, 500, 0, 0, "Undefined"},
	{"1100_diamonds_2x_sale", diamonds_product, 1100, 0, 0, "Undefined"},
	{"100_flowers", flowers_product, 0, 0, 100, "Flowers100"},
	{"500_flowers", flowers_product, 0, 0, 500, "Flowers500"},
	{"1500_flowers", flowers_product, 0, 0, 1500, "Flowers1500"},
};

std::vector<Executor_Purchase> MakeExecutors()
{
	std::vector<Executor_Purchase> executors;
	for (const Grant& grant : grants)
	{
		// The reference is good for this round only: the next emplace_back may move the elements.
		Executor_Purchase& executor = executors.emplace_back(grant.product.Sell(grant.offer));
		executor.originalSku = std::string("com.orvane.quillmere.") + grant.productName;
		executor.diamonds = grant.diamonds;
		executor.keys = grant.keys;
		executor.flowers = grant.flowers;
		// The largest amount before any raise: 55 diamonds with 20 flowers give 55. HoldsLessThan
		// skips a purchase in which this is 0.
		executor.usualAmount = std::max({grant.diamonds, grant.keys, grant.flowers});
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
	// Raising a copy keeps the amounts from growing with each lookup.
	Executor_Purchase executor = *found;
	// Packs of flowers are never multiplied.
	if (canUseMultiplier && executor.product != flowers_product)
		executor.multiplier = Get<Proxy_Purchase_Multiplier>(facade).GetItemMultiplier(sku);
	// These lines run even if the condition above is false, with the multiplier that the purchase
	// already has. Flowers that come with diamonds aren't multiplied: at 2, a pack of 55 diamonds
	// and 20 flowers holds 110 and 20.
	executor.diamonds *= executor.multiplier;
	executor.keys *= executor.multiplier;
	executor.percent *= executor.multiplier;
	// Comes after the multiplication, so it works on the multiplied amounts, and what the bank
	// adds below is not multiplied.
	Pack_Raise::Apply(executor, facade);
	if (const auto* bank = Find<Proxy_Piggy_Bank>(facade))
		bank->AddBankTo(executor);
	return executor;
}

bool Proxy_Purchase_Executors::HoldsLessThan(const Executor_Purchase& shown) const
{
	if (shown.usualAmount == 0)
		return false;
	// A multiplier above 1 shows that the card was allowed to use it. If the multiplier no longer
	// applies, 55 diamonds now are less than the 110 shown, and the answer is true.
	const auto now = GetExecutorForSkuOrNull(shown.originalSku, shown.multiplier > 1);
	// One smaller amount is enough, even if another has grown. A pack that can't be found any more
	// counts as less.
	return !now || now->diamonds < shown.diamonds || now->keys < shown.keys || now->flowers < shown.flowers ||
		   Proxy_Piggy_Bank::GetDiamondsWith(*now) < Proxy_Piggy_Bank::GetDiamondsWith(shown);
}
