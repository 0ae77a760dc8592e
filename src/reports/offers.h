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
	// The payment group that the offer was chosen for.
	int paygroup = 0;
};

struct VO_Analytics_Piggy_Bank_Milestone
{
	static constexpr Topic<VO_Analytics_Piggy_Bank_Milestone> AnalyticsPiggyBankMilestone{
		"AnalyticsPiggyBankMilestone"};

	int milestoneNumber = 0;
	int completionTimeDays = 0;
};

// Sent when the game server names another social network for the player's account than before.
struct VO_Analytics_Binder_Changed
{
	static constexpr Topic<VO_Analytics_Binder_Changed> BinderChanged{"BinderChanged"};

	std::string oldNetworkTypeName;
	std::string newNetworkTypeName;
};

// The player's segment for adverts, and what the adverts earn.
struct VO_Analytics_Ads_Segment
{
	static constexpr Topic<VO_Analytics_Ads_Segment> AdsSegmentSetEvent{"AdsSegmentSetEvent"};

	std::string segmentName;
	float ecpm = 0;
};

// What the player was offered when he lacked something. 0 is for what he wasn't offered.
struct VO_Instant_Offer_Opened
{
	static constexpr Topic<VO_Instant_Offer_Opened> InstantOfferOpenedEvent{"InstantOfferOpenedEvent"};

	int primaryDiamonds = 0;
	int secondaryDiamonds = 0;
	int primaryKeys = 0;
	int secondaryKeys = 0;
};
