/*
 * Shows one plain pack and sells it. Show hides the card or fills it from the purchase record,
 * keeps that record for the Buy button, and reports the view. A label that doesn't apply gets an
 * empty text, so nothing remains from the pack shown before.
 */
#include "shop/pack_card.h"

#include "assets/localization.h"
#include "core/config/ab_tests.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"
#include "shop/for_sale.h"
#include "shop/offer_action.h"
#include "shop/piggy_bank.h"
#include "shop/store_prices.h"

#include <algorithm>

static const Component_Class<Pack_Card> registered;

namespace
{
struct Product_Discounted
{
	std::string sku;
	int crossedAmount = 0;

	static void Fields(auto&& field, auto& product)
	{
		field("sku", product.sku);
		field("crossedAmount", product.crossedAmount);
	}
};

// Which packs are recommended.
struct Config_Shop
{
	std::vector<std::string> popular = {"com.orvane.quillmere.120_zuanshi"};
	std::vector<Product_Discounted> discounted = {{"com.orvane.quillmere.750_diamonds", 600}};

	static void Fields(auto&& field, auto& config)
	{
		field("popular", config.popular);
		field("discounted", config.discounted);
	}
};

class Test_Shop_V_2_Ab : public ABTest
{
public:
	using ABTest::ABTest;
	const Config_Shop config = firebase.GetObjectFromRemoteConfig<Config_Shop>("shop_v2");
};

std::string MarkOf(const std::string& sku, const Facade& facade)
{
	const Config_Shop& config = Get<Proxy_AB_Tests>(facade).Get<Test_Shop_V_2_Ab>().config;
	// The popular list is checked first, so a pack in both lists is marked as popular.
	if (std::ranges::count(config.popular, sku) > 0)
		return ToLocalized("#pack_popular", facade);
	if (std::ranges::count(config.discounted, sku, &Product_Discounted::sku) > 0)
		return ToLocalized("#pack_best_price", facade);
	return "";
}
}

void Pack_Card::Parts(View_Parts& parts)
{
	parts.Value("bundleId", bundleId);
	parts("selection", selection);
	parts("picture", picture);
	parts("amount", amount);
	parts("amountBefore", amountBefore);
	parts("price", price);
	parts("flowers", flowers);
	parts("discount", discount);
	parts("mark", mark);
	parts("piggyIcon", piggyIcon);
	parts.Call(
		"Buy", [this] { Facade::GetInstance().SendNotification(Executor_Purchase::InitializePayment, purchase); });
}

void Pack_Card::Show(const Executor_Purchase& pack)
{
	const Facade& facade = Facade::GetInstance();
	const bool isForSale = IsForSale(pack, facade);
	GetNode().SetActive(isForSale);
	// Returns before the record is stored, so a hidden pack is neither reported nor put behind the
	// Buy button.
	if (!isForSale)
		return;
	purchase = pack;
	// The main number is the largest of the three. A pack of 100 diamonds and 20 flowers shows 100
	// with "+20" beside it; one of 50 flowers alone shows 50 and no extra.
	const int given = std::max({pack.diamonds, pack.keys, pack.flowers});
	// The percentage is of the usual amount. At 150, with a usual amount of 100, the card shows
	// 100 as the earlier amount and "+50%"; at 100 both labels stay empty.
	const bool isLarger = pack.percent > 100;
	price.SetText(Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnLocalizedPrice(pack.originalSku));
	amount.SetText(std::to_string(given));
	amountBefore.SetText(isLarger ? std::to_string(pack.usualAmount) : "");
	discount.SetText(isLarger ? Format("+{0}%", pack.percent - 100) : "");
	flowers.SetText(pack.flowers > 0 && pack.flowers < given ? Format("+{0}", pack.flowers) : "");
	mark.SetText(MarkOf(pack.originalSku, facade));
	piggyIcon.SetActive(Proxy_Piggy_Bank::GetDiamondsWith(pack) > 0);
	Report();
}

void Pack_Card::Report()
{
	// Compares the whole record, so the same product with a changed amount counts as a new view.
	// Only the last record is kept.
	std::string seen = json::WriteRecord(purchase);
	if (reported == seen)
		return;
	reported = std::move(seen);
	Facade::GetInstance().SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
		VO_Dravo_Recommendations_Offer_Action{purchase, ActionType::View});
}
