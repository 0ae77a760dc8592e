/*
 * Settles a purchase in one pass without waiting for anything: a copy gets an id, is raised, and
 * then serves for giving, follow-up work and display alike, so the player is shown exactly what he
 * was given.
 */
#include "shop/store_stand_in.h"

#include "core/made_at_start.h"
#include "platform/app/device.h"
#include "platform/data/text.h"
#include "shop/after_purchase.h"
#include "shop/pack_raises.h"
#include "shop/product_catalogue.h"
#include "shop/store_prices.h"
#include "wallet/reward_items.h"

static const Made_At_Start<Command_Initialize_Payment> buy;

void Command_Initialize_Payment::Execute(const Executor_Purchase& purchase)
{
	Executor_Purchase bought = purchase;
	// Must be set before GiveItems, which builds the gift's id from it: 42 becomes "purchase/42".
	bought.internalId = device::Random(0, std::numeric_limits<int>::max());
	Pack_Raise::Apply(bought, facade);
	GiveItems({.id = Format("purchase/{0}", bought.internalId),
				  .source = bought.GetPurchaseSource(),
				  .reason = AddCurrencyObjectId::Purchase,
				  .isBought = true},
		bought.GetItems(), facade);
	After_Purchase::RunFor(bought, facade);
	ShowGivenItems(bought.GetItems(), facade);
}

std::vector<Store_Product> StandInProducts()
{
	std::vector<Store_Product> products;
	// The price is text with two decimals: 4.5 becomes "$4.50".
	for (const Product_Store& product : Controller_Dravo::AllProducts())
		products.push_back({product.sku, Format("${0:F2}", product.price), "USD"});
	return products;
}
