#pragma once

#include "broadcasts/broadcast_reader.h"
#include "platform/services/store.h"
#include "reports/recommendations.h"
#include "wallet/currency_tracking.h"
#include "wallet/purchase_item.h"

// What the player lacks for something that he wants. It is sent to open a window that says how to get more.
struct VO_Not_Enough_Resource
{
	static constexpr Topic<VO_Not_Enough_Resource> NotEnoughResource{"Command_Not_Enough_Resource"};

	ResourceType type = {};
	int amount = 0;
	bool showTopMenu = false;
	std::string source;
};

// What a payment took, and the ids of the grants that it was paid from, the newest first.
struct VO_Spent_Currency
{
	int amount = 0;
	std::vector<std::string> sources;
};
struct VO_Spent_Diamonds : VO_Spent_Currency
{
	int freeAmount = 0;
	int purchasedAmount = 0;
};

// Day keys that the player has just got. Each makes one book free until endTime.
struct VO_Free_Day_Keys
{
	static constexpr Topic<VO_Free_Day_Keys> FreeDayKeysAdded{"FreeDayKeysAdded"};

	Date endTime;
	int number = 0;
};

// One payment in the store.
struct VO_Purchase_History_Entry
{
	std::string source;
	// What the store delivered, which may be a universal product.
	std::string sku;
	Stored_Date utcDate;
	// What the player chose.
	std::string originalSku = {};

	static void Fields(auto&& field, auto& entry)
	{
		field("source", entry.source);
		field("sku", entry.sku);
		field("_utcDateTicks", entry.utcDate);
		field("originalSku", entry.originalSku);
	}
};

// A payment, as the store reported it.
struct VO_Store_Payment : store::Purchase
{
	// The player has what he paid for. Otherwise the next lobby gives it to him.
	bool isGiven = true;
	// Every After_Purchase has run for it, and none has failed.
	bool isTold = false;

	static void Fields(auto&& field, auto& payment)
	{
		store::Purchase::Fields(field, payment);
		field("isGiven", payment.isGiven);
		field("isTold", payment.isTold);
	}
};

// Adds a gift's id to the latest ids that a record keeps, so that the gift isn't given twice. The caller saves the
// record together with what the gift brings. Returns false when the id is there already. Most features call GiveItems
// of wallet/reward_items.h instead.
bool AddGiftOnce(std::vector<std::string>& latestGifts, std::string id);

// Adds an amount to a balance. The result is never negative and never overflows, whatever a damaged file says.
int Sum(int balance, std::int64_t amount);

struct VO_Player_Monetary_Data
{
	int keys = 2;
	// All diamonds, the bought ones included.
	int diamonds = 100;
	int purchasedDiamonds = 0;
	// An old currency, which becomes diamonds.
	int goldButtons = 0;
	std::vector<VO_Purchase_History_Entry> purchaseHistory;
	std::vector<VO_Store_Payment> purchases;
	// When the last key that came back with time was due.
	Stored_Date lastRestoredKey;
	int paymentGroupBeforeTransaction = 0;
	int token = 0;
	// Packs of day keys: when each pack expires, and how many keys are left in it.
	std::vector<Stored_Date> freeDayKeyTimes;
	std::vector<int> freeDayKeys;
	int flowers = 0;
	// The ids of gifts that must not be given twice: the latest ones, and all those that a server may send again at any
	// time.
	std::vector<std::string> giftsOnce;
	std::vector<std::string> giftsForGood;

	// Takes over the payments of a state that the player gives up: what he has paid for stays his. Returns false when
	// none was missing here.
	bool AddPaymentsOf(const VO_Player_Monetary_Data& other);

	static void Fields(auto&& field, auto& wallet)
	{
		field("keys", wallet.keys, in_snapshot | personal_data);
		field("diamonds", wallet.diamonds, in_snapshot | personal_data);
		field("purchasedDiamonds", wallet.purchasedDiamonds, in_snapshot);
		field("goldButtons", wallet.goldButtons, in_snapshot | personal_data);
		field("purchaseHistory", wallet.purchaseHistory, in_snapshot);
		field("purchases", wallet.purchases, in_snapshot | leaves_out_unreadable);
		field("lastRestoredKey", wallet.lastRestoredKey);
		field("paymentGroupBeforeTransaction", wallet.paymentGroupBeforeTransaction, in_snapshot);
		field("token", wallet.token, in_snapshot | personal_data);
		field("freeDayKeyTimes", wallet.freeDayKeyTimes, in_snapshot | personal_data);
		field("freeDayKeys", wallet.freeDayKeys, in_snapshot | personal_data);
		field("flowers", wallet.flowers, in_snapshot | personal_data);
		field("giftsOnce", wallet.giftsOnce, in_snapshot_as("walletGifts"));
		field("giftsForGood", wallet.giftsForGood, in_snapshot_as("walletGiftsForGood"));
	}
};

// Players are grouped by their largest payment of the last days, in dollars: the group is the first limit that it
// doesn't exceed.
struct VO_Payment_Groups_Config
{
	int updatePeriodDays = 30;
	std::vector<float> paymentGroups = {
		0, 1.99f, 4.99f, 9.99f, 19.99f, 49.99f, 99.99f, std::numeric_limits<float>::max()};

	static void Fields(auto&& field, auto& config)
	{
		field("updatePeriodDays", config.updatePeriodDays);
		field("paymentGroups", config.paymentGroups);
	}
};

// The player's wallet: diamonds, keys, tokens and flowers; the tickets are in wallet/event_tickets.h. Each change is
// saved at once, then its notifications are sent.
//
//	wallet.AddDiamonds(30, Proxy_Player_Monetary_Data::SourceDailyReward, AddCurrencyObjectId::DailyReward);
//	if (wallet.CanConsumeDiamonds(price))
//		wallet.ConsumeDiamonds(price, ConsumeCurrencyObjectId::Choice);
//
// The game may be killed at any moment. So a feature that sells something saves that the player has it before it takes
// the price, and one that gives a reward marks it as given afterwards.
class Proxy_Player_Monetary_Data : public Proxy_Storage_File<VO_Player_Monetary_Data>, public Broadcast_Reader
{
public:
	static constexpr char Name[] = "Proxy_Player_Monetary_Data";
	// All three are sent after each change, whichever currency has changed.
	static constexpr Topic<> KeysQuantityChanged{"KeysQuanityChanged"};
	static constexpr Topic<> DiamondsQuantityChanged{"DiamondsQuantityChanged"};
	static constexpr Topic<> TokenQuantityChanged{"TokenQuanityChanged"};
	// Sent for a payment that took nothing.
	static constexpr Topic<ConsumeCurrencyObjectId> CurrencyZeroConsumption{"currencyZeroComsumption"};

	// The sources of grants: the tag of each feature that gives something.
	static constexpr char SourceDailyReward[] = "daily_reward";
	static constexpr char SourceAchievement[] = "achievement";
	static constexpr char SourcePersonalizedMessage[] = "personalized_message";
	static constexpr char SourceNeverendingSale[] = "nes";
	static constexpr char SourceRandomReward[] = "random_reward";
	static constexpr char SourceSupportCode[] = "support_code";
	static constexpr char SourceProgressOffer[] = "progress_offer";
	static constexpr char SourceWeeklyCalendar[] = "weekly_calendar";
	static constexpr char SourceNoviceTask[] = "NoviceTask";
	static constexpr char SourceCumulativeSignin[] = "CumulativeSignin";
	static constexpr char SourceDailyTask[] = "SourceDailyTask";
	static constexpr char SourceFreeDayKey[] = "SourceFreeDayKey";

	explicit Proxy_Player_Monetary_Data(Facade& facade);

	int keys() const { return data.keys; }
	bool HasKeys() const { return data.keys > 0; }
	int totalDiamonds() const { return data.diamonds; }
	int purchasedDiamonds() const { return data.purchasedDiamonds; }
	int freeDiamonds() const { return data.diamonds - data.purchasedDiamonds; }
	bool CanConsumeDiamonds(int cost) const { return data.diamonds >= cost; }
	int token() const { return data.token; }
	bool CanConsumeToken(int cost) const { return data.token >= cost; }
	int flowers() const { return data.flowers; }
	bool CanConsumeFlowers(int cost) const { return data.flowers >= cost; }
	// Of any currency, tickets too.
	int GetCurrencyAmount(Currency currency) const;

	// The source is the tag of what grants it. A negative amount lowers the balance, down to 0.
	void AddDiamonds(int diamonds, std::string_view source, AddCurrencyObjectId reason, bool werePurchased = false);
	void AddKeys(int keys, std::string_view source, AddCurrencyObjectId reason);
	void AddToken(int token, std::string_view source, AddCurrencyObjectId reason);
	void AddFlowers(int flowers, std::string_view source, AddCurrencyObjectId reason);
	// Adds those items that the wallet holds, in one write. Ignores tickets and passes, which are kept elsewhere.
	void AddItems(const std::vector<VO_Purchase_Item>& items, std::string_view source, AddCurrencyObjectId reason,
		bool wereBought);
	// Whether the gift was given already: see GiveItems.
	bool HasGift(std::string_view giftId) const;
	// Subscribers get more.
	void AddDiamondsWithSubscriptionBonus(int diamonds, std::string_view source, AddCurrencyObjectId reason);
	void AddKeysWithSubscriptionBonus(int keys, std::string_view source, AddCurrencyObjectId reason);
	void AddTokenWithSubscriptionBonus(int token, std::string_view source, AddCurrencyObjectId reason, bool isVip);
	// For what a mail brings. Ignores flowers and passes.
	void AddCurrencyAmount(Currency currency, int amount, std::string_view source, AddCurrencyObjectId reason);

	// The caller has to check that the player can pay: a cost above the balance takes all that he has.
	VO_Spent_Diamonds ConsumeDiamonds(int cost, ConsumeCurrencyObjectId reason);
	// For an exempt book, the player needs a key but keeps it.
	VO_Spent_Currency ConsumeOneKey(ConsumeCurrencyObjectId reason, bool isExempt = false);
	VO_Spent_Currency ConsumeToken(int cost, ConsumeCurrencyObjectId reason);
	VO_Spent_Currency ConsumeFlowers(int cost, std::string_view bookId, ConsumeCurrencyObjectId reason);
	// For the development tools: sets the balance of diamonds, keys, tokens or flowers, or removes all of it.
	void SetCurrencyAmount(Currency currency, int amount);
	void Remove(Currency currency);

	// A pack of day keys is identified by the time when it expires. Of two with the same time, the first one is used.
	void AddFreeDayKey(const Date& time, int number);
	bool HasFreeDayKey(const Date& time) const { return GetFreeDayKeyNumber(time) > 0; }
	int GetFreeDayKeyNumber(const Date& time) const;
	// Takes one key, or the whole pack with isRemove.
	void ConsumeFreeDayKey(const Date& time, bool isRemove = false);
	void ClearExpiredFreeDayKey();

	// Null when the payment is unknown, or while the player hasn't got what he paid for.
	VO_Store_Payment* FindPayment(std::string_view transactionId);
	// Whether there is a record of the payment, even one that was taken over from another state.
	bool KnowsPayment(std::string_view transactionId) const;
	// Called when the player leaves his account. What he paid for stays with that account, and no other one gets it
	// too.
	void LeavePayments();
	const std::vector<VO_Purchase_History_Entry>& GetPurchaseHistory() const { return data.purchaseHistory; }
	// The first purchase is number 1.
	int GetNextPurchaseHistoryEntryIndex() const { return int(data.purchaseHistory.size()) + 1; }
	// Reads the configuration of the payment groups.
	void ReadBroadcasts() override;
	// The price of the dearest purchase, of all time or of the last days.
	float CalculateMaxPayment(std::optional<Time_Span> period = {}) const;
	int CalculateCurrentPaymentGroup() const;
	// When the player falls back into the first group unless he buys something.
	Date GetDateOfZeroPaymentGroup() const;

	void ConvertGoldButtonsToDiamonds();
	// Reports what a new player started with. It may have changed since: gifts come early.
	void SetDefaultValuesIfFirstLaunch();

	void Save() override;

protected:
	void OnSaved() override;

private:
	void Grant(Currency currency, int amount, std::string_view source, AddCurrencyObjectId reason);
	void TellGrant(Currency currency, int amount, std::string_view source, AddCurrencyObjectId reason) const;
	// Adds the amount to the balance, which never falls below 0, and saves.
	void Change(int& balance, std::int64_t amount);
	void Take(Currency currency, int cost, ConsumeCurrencyObjectId reason);
	VO_Spent_Currency Spend(Currency currency, int cost, ConsumeCurrencyObjectId reason, std::string_view bookId = {});
	void RemoveFreeDayKey(std::size_t index);
	// Corrects impossible values that files and the cloud save may contain.
	void MendRecord();

	VO_Payment_Groups_Config paymentGroupsConfig;
};
