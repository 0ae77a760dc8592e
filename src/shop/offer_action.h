#pragma once

#include "shop/purchase_records.h"

// The player was shown an offer, has pressed its price, or has bought it.
struct VO_Dravo_Recommendations_Offer_Action
{
	static constexpr Topic<VO_Dravo_Recommendations_Offer_Action> OfferAction{
		"Command_Dravo_Recommendations_Offer_Action"};

	// None when there is nothing to sell.
	std::optional<Executor_Purchase> purchaseExecutor;
	ActionType actionType = ActionType::View;
};

class Command_Dravo_Recommendations_Offer_Action : public Command<VO_Dravo_Recommendations_Offer_Action>
{
public:
	explicit Command_Dravo_Recommendations_Offer_Action(Facade& facade)
		: Command(VO_Dravo_Recommendations_Offer_Action::OfferAction, facade)
	{}
	void Execute(const VO_Dravo_Recommendations_Offer_Action& action) override;

	Proxy_Rec_Sys_Events::Parameters CreateCustomParameters(const Executor_Purchase& offer) const;
};
