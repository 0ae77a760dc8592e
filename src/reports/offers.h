#pragma once

#include "core/facade.h"

// What offers, adverts and accounts report to analytics.

struct VO_Analytics_Lucky_Offer
{
	using Report = Topic<VO_Analytics_Lucky_Offer>;
	static constexpr Report Activated{"LuckyOfferActivated"};
	static constexpr Report Bought{"LuckyOfferBought"};

	float cost = 0;
	int diamonds = 0;
	// For which it was chosen.
	int paygroup = 0;
};

struct VO_Analytics_Piggy_Bank_Milestone
{
	static constexpr Topic<VO_Analytics_Piggy_Bank_Milestone> AnalyticsPiggyBankMilestone{
		"AnalyticsPiggyBankMilestone"};

	int milestoneNumber = 0;
	int completionTimeDays = 0;
};

// The network that the player's account is linked to is another one, because his stored state says so.
struct VO_Analytics_Binder_Changed
{
	static constexpr Topic<VO_Analytics_Binder_Changed> BinderChanged{"BinderChanged"};

	std::string oldNetworkTypeName;
	std::string newNetworkTypeName;
};

// For which adverts the player counts, and what they pay.
struct VO_Analytics_Ads_Segment
{
	static constexpr Topic<VO_Analytics_Ads_Segment> AdsSegmentSetEvent{"AdsSegmentSetEvent"};

	std::string segmentName;
	float ecpm = 0;
};

// What a player was offered when he lacked something; 0 for what he was not.
struct VO_Instant_Offer_Opened
{
	static constexpr Topic<VO_Instant_Offer_Opened> InstantOfferOpenedEvent{"InstantOfferOpenedEvent"};

	int primaryDiamonds = 0;
	int secondaryDiamonds = 0;
	int primaryKeys = 0;
	int secondaryKeys = 0;
};
