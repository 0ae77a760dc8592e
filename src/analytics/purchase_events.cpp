/*
 * Reports the outcome of a store purchase to the mobile analytics, as a success or a failure. Both
 * outcomes send the same event with the same basic parameters and differ in the result and what is
 * added to it. A success also sends the revenue and, for a player who hasn't paid before, an event
 * of its own. The details come from the purchase helper and the player's progress, so a report
 * must run while these still describe the time before the purchase is granted.
 */
#include "analytics/mobile_reports.h"
#include "core/logger.h"
#include "player/playthrough_profile.h"
#include "shop/piggy_bank.h"
#include "shop/premium_subscription.h"
#include "shop/purchase_flow.h"
#include "wallet/product_catalogue.h"

// What has become of a purchase. These reports come before the player gets what he has bought.

void Mediator_Analytics::LogSuccess(const store::Purchase& delivered) const
{
	// A delivery that the store repeats ends here, so its revenue isn't added up twice.
	if (WasReported(delivered))
		return;
	const auto& helper = Get<Proxy_Purchase_Helper>(facade);
	Parameters parameters = GetPurchaseParameters(delivered);
	parameters.emplace_back("purchase_Number", helper.GetPurchaseIndex());
	// Without a current purchase, the event goes out without a feature and a multiplier.
	if (const auto& purchase = helper.GetCurrentPurchaseCustomExecutor())
	{
		parameters.emplace_back("feature", GetPurchaseFeature(*purchase));
		parameters.emplace_back("multiplier", purchase->multiplier);
	}
	parameters.emplace_back("transaction_Result", "success");
	const auto price = Controller_Dravo::TryGetPriceForSku(delivered.productId);
	// A product without a known price brings no revenue event, and its transaction is sent with
	// the price -1.
	if (price)
		LogRevenue(delivered, *price);
	parameters.emplace_back("price", price.value_or(-1));
	Log("IAPTransaction", Who | PaymentGroupBefore, parameters);

	// The purchase isn't granted yet, so this is still false during the very first one. Granting
	// before reporting would lose the event below.
	if (Get<Proxy_Player_Playthrough_Progress>(facade).HasBoughtSomething())
		return;
	// These are the store's own currency and amount, while the "price" above comes from the
	// catalogue.
	parameters.emplace_back("currency", delivered.currency);
	parameters.emplace_back("value", delivered.price);
	Log("first_purchase_bought", Who | PaymentGroupBefore, parameters);
}

void Mediator_Analytics::LogFailure(const store::Purchase& purchase, std::string_view reason) const
{
	Parameters parameters = GetPurchaseParameters(purchase);
	parameters.emplace_back("transaction_Result", "fail");
	parameters.emplace_back("fail_Description", reason);
	Log("IAPTransaction", Who | PaymentGroupBefore, parameters);
}

// Sent without the usual parameters. The service adds these amounts up.
void Mediator_Analytics::LogRevenue(const store::Purchase& delivered, float price) const
{
	const auto& purchase = Get<Proxy_Purchase_Helper>(facade).GetCurrentPurchaseCustomExecutor();
	const bool isMembership = purchase && purchase->product == subscription_product;
	const double dollars = ToDouble(price);
	mobile_analytics::LogEvent("revenue_gained", {{"value", dollars}, {"currency", "USD"}});
	mobile_analytics::LogEvent(isMembership ? "subscription_monetization" : "purchase_monetization",
		{{"currency", "USD"}, {"value", dollars}, {"product_id", delivered.productId}});
}

Mediator_Analytics::Parameters Mediator_Analytics::GetPurchaseParameters(const store::Purchase& purchase) const
{
	return {{"source", Get<Proxy_Purchase_Helper>(facade).GetPurchasedItemSource()},
		{"store_Item_Id", purchase.productId}, {"transaction_id", purchase.transactionId},
		{"book_Name", Get<Proxy_Player_Playthrough_Progress>(facade).GetLastPlayedBookId()},
		{"purchase_Level", GetPurchaseLevel()}};
}

// By all that the player has paid so far.
std::string Mediator_Analytics::GetPurchaseLevel() const
{
	// The order must stay descending because the first level that is reached wins: 60 dollars miss
	// 500 and 100 and give "Big_fish". Less than 0.01 gives "Empty_fish".
	constexpr std::pair<float, const char*> levels[] = {{500, "Fat_fish"}, {100, "Huge_fish"}, {50, "Big_fish"},
		{30, "Middle_fish"}, {10, "Little_fish"}, {0.01f, "Starter_fish"}};
	const float paid = Get<Proxy_Player_Playthrough_Progress>(facade).GetTotalMoneySpent();
	for (const auto& [dollars, name] : levels)
		if (paid >= dollars)
			return name;
	return "Empty_fish";
}

mobile_analytics::Value Mediator_Analytics::GetPurchaseFeature(const Executor_Purchase& purchase) const
{
	const auto& kind = Product_Kind::Of(purchase.product);
	// Diamonds and keys are sold in several places, so the place is asked for before the kind of
	// product. The fast buy goes before the piggy bank.
	if (purchase.product == diamonds_product || purchase.product == keys_product)
	{
		if (Get<Proxy_Purchase_Helper>(facade).IsItemPurchasedFromFastBuy())
			return "instant_offer";
		if (Get<Proxy_Piggy_Bank>(facade).PiggyBankPurchaseAvailable(purchase.originalSku))
			return "piggybank";
	}
	// The feature is a C string, and this tests whether it has a first character.
	if (*kind.feature)
		return kind.feature;
	Logger_Orvane::Log(Format("Feature parameter for {0} is empty. This is not allowed.", kind.name));
	return nullptr;
}
