#pragma once

#include "reports/recommendations.h"
#include "wallet/purchase_item.h"

// What was sold, by the number of its Product_Kind (shop/product_kinds.h).
enum class PurchasedProductType
{
	Unknown
};

// One purchase: what it gives, and where the player found it. Whoever sells something fills one and sends it.
struct Executor_Purchase
{
	static constexpr Topic<Executor_Purchase> InitializePayment{"Command_Initialize_Payment"};

	int diamonds = 0;
	int keys = 0;
	int choiceTickets = 0;
	int haircutTickets = 0;
	int outfitTickets = 0;
	int hourPasses = 0;
	int dayPasses = 0;
	int token = 0;
	int freeDayKeys = 0;
	PurchasedProductType product = PurchasedProductType::Unknown;
	// What the seller needs again when the purchase is delivered, such as the id of a pass's book or the items of a
	// pack.
	std::string payload;
	int internalId = 0;
	// The factor by which shop/purchase_multiplier.h has raised the amounts.
	int multiplier = 1;
	OfferId dravoRecommendationsOfferId = OfferId::Undefined;
	OfferWindow dravoRecommendationsOfferWindow = OfferWindow::Undefined;
	OfferType dravoRecommendationsOfferType = OfferType::Undefined;
	// The product of the catalogue. The store may deliver another one, because each player has his own prices.
	std::string originalSku;
	float recSysMultiplier = 0;
	int flowers = 0;
	// As in "shop" or "instant_offer_popup".
	std::string source;
	std::string successPaymentSku;
	bool isSuccessPurchase = false;
	// The name of the Pack_Raise that has made the pack larger; empty for none.
	std::string raisedBy;
	// For cards of plain packs: what the pack usually holds, and how much of that it holds now, in percent.
	int usualAmount = 0;
	int percent = 100;

	// The amounts of this record, without what the payload brings, such as a coupon or the diamonds of a piggy bank:
	// see Proxy_Piggy_Bank::GetDiamondsWith.
	std::vector<VO_Purchase_Item> GetItems() const;
	void Add(const VO_Purchase_Item& item);
	// The tag under which the player gets it.
	std::string GetPurchaseSource() const;

	// The product that the store really sells, and the factor of the player's own prices. After the delivery, both stay
	// as they were at the purchase.
	std::string GetSkuWithMultiplier(const Facade& facade) const;
	float GetRecSysMultiplier(const Facade& facade) const;

	static void Fields(auto&& field, auto& purchase)
	{
		field("diamonds", purchase.diamonds);
		field("keys", purchase.keys);
		field("choiceTickets", purchase.choiceTickets);
		field("haircutTickets", purchase.haircutTickets);
		field("outfitTickets", purchase.outfitTickets);
		field("hourPasses", purchase.hourPasses);
		field("dayPasses", purchase.dayPasses);
		field("token", purchase.token);
		field("freeDayKeys", purchase.freeDayKeys);
		field("product", purchase.product);
		field("payload", purchase.payload);
		field("internalId", purchase.internalId);
		field("multiplier", purchase.multiplier);
		field("dravoRecommendationsOfferId", purchase.dravoRecommendationsOfferId);
		field("dravoRecommendationsOfferWindow", purchase.dravoRecommendationsOfferWindow);
		field("dravoRecommendationsOfferType", purchase.dravoRecommendationsOfferType);
		field("originalSku", purchase.originalSku);
		field("recSysMultiplier", purchase.recSysMultiplier);
		field("flowers", purchase.flowers);
		field("source", purchase.source);
		field("successPaymentSku", purchase.successPaymentSku);
		field("isSuccessPurchase", purchase.isSuccessPurchase);
		field("raisedBy", purchase.raisedBy);
		field("usualAmount", purchase.usualAmount, not_stored);
		field("percent", purchase.percent, not_stored);
	}
};
