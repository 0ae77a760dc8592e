#pragma once

#include "core/config/ab_tests.h"
#include "core/notification_wait.h"
#include "core/storage/storage_file.h"
#include "offers/offer_window.h"

// One of the packages. There is one for each kind of player.
struct Config_Long_Term_Offer
{
	int minChaptersPlayed = 0;
	// For players whose most expensive purchase has cost at most this many dollars.
	float maxPayment = 0;
	// How many days have a reward, after the day of the purchase.
	int days = 0;
	// In diamonds: at once, and on each of the days.
	int reward = 0;
	int dailyReward = 0;
	// How much more the offer may give than the shop, in percent.
	int maxBonus = 0;
	std::string sku;

	bool operator==(const Config_Long_Term_Offer&) const = default;
	static void Fields(auto&& field, auto& config)
	{
		field("minChaptersPlayed", config.minChaptersPlayed);
		field("maxPayment", config.maxPayment);
		field("days", config.days);
		field("reward", config.reward);
		field("dailyReward", config.dailyReward);
		field("maxBonus", config.maxBonus);
		field("sku", config.sku);
	}
};

class Test_Long_Term_Offer_Ab : public ABTest
{
public:
	explicit Test_Long_Term_Offer_Ab(Facade& facade);

	// None for those who have paid more than any package is meant for.
	std::optional<Config_Long_Term_Offer> GetConfigForMaxPayment(float maxPayment) const;

private:
	// Sorted by maxPayment.
	std::vector<Config_Long_Term_Offer> configs;
};

struct VO_Long_Term_Offer
{
	bool hasConfig = false;
	// What is for sale, or what the player has.
	Config_Long_Term_Offer config;
	Stored_Date startDate;
	Stored_Date lastClaimedDailyReward;
	// Which day lastClaimedDailyReward was: 0 is the day of the purchase. Negative in a record of an earlier version.
	int lastClaimedDay = -1;
	// The internalId of the purchase.
	int purchase = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("longTermOfferHasConfig", record.hasConfig, in_snapshot);
		field("longTermOfferConfig", record.config, in_snapshot);
		field("_startDate", record.startDate, in_snapshot_as("long_term_offer_start_date"));
		field("_lastClaimedDailyReward", record.lastClaimedDailyReward,
			in_snapshot_as("long_term_offer_last_claimed_daily_reward"));
		field("lastClaimedDay", record.lastClaimedDay, in_snapshot_as("long_term_offer_last_claimed_day"));
		field("purchase", record.purchase, in_snapshot_as("long_term_offer_purchase"));
	}
};

// Diamonds at once, and some more on each of the days that follow, by the player's own calendar. A day's diamonds are
// lost when he doesn't claim them on that day.
class Proxy_Long_Term_Offer : public Proxy_Storage_File<VO_Long_Term_Offer>
{
public:
	static constexpr char Name[] = "Proxy_Long_Term_Offer";
	// The notification's type is "info_button" when the player has asked for it.
	static constexpr Topic<> ShowLongTermOfferInfo{"ShowLongTermOfferInfo"};
	static constexpr Topic<> LongTermOfferActivated{"LongTermOfferActivated"};
	static constexpr Topic<> LongTermOfferBought{"LongTermOfferBought"};
	static constexpr Topic<> LongTermOfferDailyRewardCollected{"LongTermOfferDailyRewardCollected"};
	explicit Proxy_Long_Term_Offer(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "ltrmo"}) {}

	// Puts the package for this player on sale, unless one is running.
	void TryActivateNewOffer();
	// None while a package that the player has bought is still running.
	std::optional<Offer> GetOffer() const;
	void SetOfferBought(const Executor_Purchase& purchase);

	bool IsInProgress() const;
	bool HasDailyReward() const;
	void CollectDailyReward();
	// As in "Days left: 5".
	std::string DaysLeftText() const;

	// The player has seen in this run what is for sale.
	bool infoWasShownInThisSession = false;

private:
	int LastClaimedDay() const;
	int Today() const;
	void Give(const std::string& id, int diamonds) const;
};

// Shows what the package gives, at once or each day.
class Reward_Long_Term_Offer : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(int diamonds, std::string_view duration = {}, std::string_view ribbon = {}) const;

private:
	Text rewardText;
	Text durationText;
	Text ribbonText;
};

class Mediator_UI_Long_Term_Offer_Info_Window;

class Window_UI_Long_Term_Offer_Info
	: public Window_View<Window_UI_Long_Term_Offer_Info, Mediator_UI_Long_Term_Offer_Info_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Reward_Long_Term_Offer> rewardInstant;
	Ref<Reward_Long_Term_Offer> rewardDaily;
};

// Sells the package.
class Mediator_UI_Long_Term_Offer_Info_Window
	: public Offer_Window<Mediator_UI_Long_Term_Offer_Info_Window, Window_UI_Long_Term_Offer_Info>
{
public:
	static constexpr char Name[] = "Mediator_UI_Long_Term_Offer_Info_Window";
	static constexpr Window_Source source{"Window_UI_Long_Term_Offer_Info"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Offer> FindOffer() const override { return Get<Proxy_Long_Term_Offer>(facade).GetOffer(); }
	void Fill(const Offer& offer) override;
	void Shown(const Offer&) override { Get<Proxy_Long_Term_Offer>(facade).infoWasShownInThisSession = true; }
};

class Mediator_UI_Long_Term_Offer_Reward_Window;

class Window_UI_Long_Term_Offer_Reward
	: public Window_View<Window_UI_Long_Term_Offer_Reward, Mediator_UI_Long_Term_Offer_Reward_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Reward_Long_Term_Offer> rewardAvailable;
	Ref<Reward_Long_Term_Offer> rewardCollected;
	Node button;
};

// Gives the player the diamonds of the day.
class Mediator_UI_Long_Term_Offer_Reward_Window
	: public Window_Mediator<Mediator_UI_Long_Term_Offer_Reward_Window, Window_UI_Long_Term_Offer_Reward>
{
public:
	static constexpr char Name[] = "Mediator_UI_Long_Term_Offer_Reward_Window";
	static constexpr Window_Source source{"Window_UI_Long_Term_Offer_Reward"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void Renew() override;
	void Collect();
};

// The card in the shop. It shows the package that is for sale and, once that is bought, the diamonds of the day.
class Item_Long_Term_Offer_Shop : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override;
	void Disabled() override { eachSecond.reset(); }

private:
	void Refresh() const;

	Node boughtUi;
	Node notBoughtUi;
	Ref<Reward_Tile> rewardAmount;
	Ref<Reward_Tile> dailyRewardAmount;
	Ref<Reward_Tile> dailyRewardBoughtAmount;
	Text daysLeftOrDurationText;
	Node collectButton;
	std::optional<Observer_Notification> eachSecond;
};
