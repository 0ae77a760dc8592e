/*
 * Turns each notification about an offer into an event for the recommendation system. Execute
 * drops what can't or shouldn't be reported, and CreateCustomParameters describes the contents and
 * prices of the rest. Entries without a value are left out rather than sent as zero.
 */
#include "shop/offer_action.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/data/text.h"
#include "shop/piggy_bank.h"
#include "shop/product_kinds.h"
#include "wallet/product_catalogue.h"
#include "wallet/wallet.h"

static const Made_At_Start<Command_Dravo_Recommendations_Offer_Action> offerAction;

void Command_Dravo_Recommendations_Offer_Action::Execute(const VO_Dravo_Recommendations_Offer_Action& action)
try
{
	const auto& offer = action.purchaseExecutor;
	// A purchase marked Ignored can still be sold; it just leaves no event here.
	if (!offer || offer->dravoRecommendationsOfferId == OfferId::Ignored)
		return;
	Get<Proxy_Rec_Sys_Events>(facade).OfferAction(offer->dravoRecommendationsOfferId,
		offer->dravoRecommendationsOfferWindow, offer->dravoRecommendationsOfferType, action.actionType,
		CreateCustomParameters(*offer));
}
// A report that fails mustn't stop the code that shows the offer.
catch (const std::exception& error)
{
	Logger_Orvane::LogError(Format("Command_Dravo_Recommendations_Offer_Action exception: «{0}»", error.what()));
}

Proxy_Rec_Sys_Events::Parameters Command_Dravo_Recommendations_Offer_Action::CreateCustomParameters(
	const Executor_Purchase& offer) const
{
	Proxy_Rec_Sys_Events::Parameters parameters;
	// Diamonds from the piggy bank count towards the total and are also listed apart. A pack of
	// 100 with 40 in the bank gives diamonds 140 and piggy_bank 40. When the bank itself is sold,
	// only diamonds is sent.
	const int inBank = Proxy_Piggy_Bank::GetDiamondsWith(offer);
	for (const auto& [name, amount] : std::initializer_list<std::pair<const char*, int>>{
			 {"diamonds", offer.diamonds + inBank},
			 {"piggy_bank", offer.product == piggy_bank_product ? 0 : inBank},
			 {"keys", offer.keys},
			 {"haircut_tickets", offer.haircutTickets},
			 {"outfit_tickets", offer.outfitTickets},
			 {"choice_tickets", offer.choiceTickets},
			 {"hour_passes", offer.hourPasses},
			 {"day_passes", offer.dayPasses},
		 })
		if (amount > 0)
			parameters[name] = amount;
	// Lets the kind of product add its own details; a kind may have none.
	if (const auto describe = Product_Kind::Of(offer.product).describe)
		describe(offer, parameters);
	if (offer.multiplier > 1)
		parameters["multiplier"] = offer.multiplier;
	parameters["payment_group"] = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup();

	// A missing price is logged, and the event still goes out without that entry.
	if (const auto price = Controller_Dravo::TryGetPriceForSku(offer.originalSku))
		parameters["original_price"] = *price;
	else
		Logger_Orvane::LogError(Format("Unknown price for sku «{0}»", offer.originalSku));
	// The multiplier can lead to another sku than the original, so the two prices are looked up
	// separately.
	const std::string soldSku = offer.GetSkuWithMultiplier(facade);
	if (const auto price = Controller_Dravo::TryGetPriceForSku(soldSku))
		parameters["actual_price"] = *price;
	else
		Logger_Orvane::LogError(Format("Unknown price for sku with multiplier «{0}»", soldSku));
	parameters["rec_sys_multiplier"] = offer.GetRecSysMultiplier(facade);
	return parameters;
}
