#pragma once

#include "core/facade.h"
#include "platform/data/date.h"

// What a member has more of: his rewards are larger, and his keys come back faster. shop/premium_subscription.h says
// who is one.
class Membership
{
public:
	static constexpr char Name[] = "Proxy_Premium_Subscription";
	// What the store knows is there.
	static constexpr Topic<> SubscriptionsInitialized{"SubscriptionsInitialized"};
	static constexpr Topic<> OnSubscriptionActivated{"OnSubscriptionActivated"};
	static constexpr Topic<> OnSubscriptionExpired{"OnSubscriptionExpired"};

	virtual ~Membership() = default;
	// Until the store has answered, nobody knows whether the player is a member.
	virtual bool IsKnown() const = 0;
	virtual bool HasActiveSubscription() const = 0;
	// What the player gets for this reward; more with a subscription.
	virtual int CalculateReward(int reward) const = 0;
	// For subscribers: the caller asks whether the player is one.
	virtual Time_Span CalculateRestorationTime(Time_Span originalTime) const = 0;
};
