#pragma once

#include "core/storage/storage_file.h"
#include "shop/product_kinds.h"
#include "wallet/membership.h"

// What the store says about the player's subscription. Without a store nobody has one.
struct Store_Subscription
{
	// The id of the product; empty without an active subscription.
	std::string sku;
	Date expiryDate;
	// Whether the store can sell one.
	bool hasStarted = false;
};

struct VO_Premium_Subscription
{
	// The last day whose diamonds were paid.
	Stored_Date rewardCollectedDate;
	Stored_Date offerFirstViewed;
	Stored_Date offerLastViewed;

	static void Fields(auto&& field, auto& record)
	{
		field("_premiumSubscriptionRewardCollectedDateTicks", record.rewardCollectedDate, in_snapshot);
		field("_premiumSubscriptionOfferFirstViewedTicks", record.offerFirstViewed, in_snapshot);
		field("_premiumSubscriptionOfferLastViewedTicks", record.offerLastViewed, in_snapshot);
	}
};

// What the subscription gives: keys come back faster, rewards double, stories cost less, and each day brings diamonds.
class Proxy_Premium_Subscription : public Proxy_Storage_File<VO_Premium_Subscription>, public Membership
{
public:
	using Membership::Name;

	enum class ModifierType
	{
		PremiumDiscount,
		RestorationTime,
		RewardMultiplier,
		DailyDiamonds,
		TickesDiscount,
		ChapterRewards,
		VIPFrame
	};

	explicit Proxy_Premium_Subscription(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "premsub"}) {}

	Store_Subscription store;

	bool IsKnown() const override;
	bool HasActiveSubscription() const override { return !store.sku.empty(); }
	const std::string& GetSubscriptionName() const { return store.sku; }
	// As in "2031-03-05"; empty without a subscription.
	std::string GetDaysLeftLocalized() const;

	// A part of the price, from 0 to 1.
	float GetPremiumDiscount() const { return Modifier(ModifierType::PremiumDiscount); }
	float GetRestorationTimeModifier() const { return Modifier(ModifierType::RestorationTime); }
	float GetRewardMultiplier() const { return Modifier(ModifierType::RewardMultiplier); }
	int GetDailyDiamondsAmount() const { return int(Modifier(ModifierType::DailyDiamonds)); }
	int CalculateReward(int reward) const override;
	Time_Span CalculateRestorationTime(Time_Span originalTime) const override;
	// As in "x2" or "-20%", for the windows that list what it gives.
	std::string UpdateVipDescValue(ModifierType type) const;

	// Gives the diamonds of today, once. Missed days are lost.
	void GiveDailySubscriptionReward();
	// Shows the player the diamonds that he was given, once.
	void ShowDailyReward();

	bool ShouldShowOffer() const;
	bool ShouldShowWidgets() const;
	bool ShouldShowReminders() const;
	void SetOfferViewed();

	// 0 is for a week, all else for a month.
	Executor_Purchase CreateExecutor_Purchase(OfferWindow source, int index) const;
	void BuySubscription(OfferWindow source, int index) const;

private:
	static float Modifier(ModifierType type);
	std::vector<VO_Purchase_Item> DailyReward() const
	{
		return {{VO_Purchase_Item::Type::Diamonds, GetDailyDiamondsAmount()}};
	}

	bool hasUnseenReward = false;
};

extern const Product_Kind subscription_product;

// Gives a new subscriber the diamonds of today at once, without waiting for the lobby.
class Command_On_Subscription_Activated : public Command<>
{
public:
	explicit Command_On_Subscription_Activated(Facade& facade)
		: Command(Proxy_Premium_Subscription::OnSubscriptionActivated, facade)
	{}
	void Execute() override;
};
