#include "shop/offer_action.h"

#include "core/made_at_start.h"

static const Made_At_Start<Command_Dravo_Recommendations_Offer_Action> offerAction;

void Command_Dravo_Recommendations_Offer_Action::Execute(const VO_Dravo_Recommendations_Offer_Action& action)
{
	const auto& offer = action.purchaseExecutor;
	if (!offer || offer->dravoRecommendationsOfferId == OfferId::Ignored)
		return;
	Get<Proxy_Rec_Sys_Events>(facade).OfferAction(offer->dravoRecommendationsOfferId,
		offer->dravoRecommendationsOfferWindow, offer->dravoRecommendationsOfferType, action.actionType);
}
