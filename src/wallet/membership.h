#pragma once

#include "core/facade.h"
#include "platform/data/date.h"

// The advantages of subscribers: larger rewards, and keys that come back faster. Implemented in
// shop/premium_subscription.h.
class Membership
{
public:
	static constexpr char Name[] = "Proxy_Premium_Subscription";
	// Sent when the store has said whether the player is a subscriber, or has taken too long.
	static constexpr Topic<> SubscriptionsInitialized{"SubscriptionsInitialized"};
	static constexpr Topic<> OnSubscriptionActivated{"OnSubscriptionActivated"};
	static constexpr Topic<> OnSubscriptionExpired{"OnSubscriptionExpired"};

	virtual ~Membership() = default;
	// False until the store has said whether the player is a subscriber, or has taken too long.
	virtual bool IsKnown() const = 0;
	virtual bool HasActiveSubscription() const = 0;
	// What the player gets for this reward; more with a subscription.
	virtual int CalculateReward(int reward) const = 0;
	// For subscribers only: the caller has to check HasActiveSubscription().
	virtual Time_Span CalculateRestorationTime(Time_Span originalTime) const = 0;
};
