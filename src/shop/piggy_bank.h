#pragma once

#include "core/storage/storage_file.h"
#include "shop/offer.h"

extern const Product_Kind piggy_bank_product;

// What a bank holds, what goes into it, and how it is sold. In diamonds.
struct VO_Piggy_Bank_Config
{
	int totalSize = 0;
	// When the bank holds as many diamonds as a checkpoint says, it gives the reward with the same index.
	std::vector<int> checkpoints;
	std::vector<int> checkpointRewards;
	std::string defaultPurchaseSku;
	// If shouldHaveBonus is set, whoever buys one of these packs gets the full bank as well.
	std::vector<std::string> purchasingSkus;
	int rewardFreeChoice = 0;
	int rewardPaidChoice = 0;
	int rewardPaidOutfit = 0;
	int rewardPaidHaircut = 0;
	int rewardDaily = 0;
	int rewardAchievements = 0;
	int rewardChapterFinished = 0;
	int rewardBookFinished = 0;
	int rewardNewBookOpened = 0;
	int rewardExclusiveBookPurchased = 0;
	bool shouldHaveBonus = false;

	static void Fields(auto&& field, auto& config)
	{
		field("totalSize", config.totalSize);
		field("checkpoints", config.checkpoints);
		field("checkpointRewards", config.checkpointRewards);
		field("defaultPurchaseSku", config.defaultPurchaseSku);
		field("purchasingSkus", config.purchasingSkus);
		field("rewardFreeChoice", config.rewardFreeChoice);
		field("rewardPaidChoice", config.rewardPaidChoice);
		field("rewardPaidOutfit", config.rewardPaidOutfit);
		field("rewardPaidHaircut", config.rewardPaidHaircut);
		field("rewardDaily", config.rewardDaily);
		field("rewardAchievements", config.rewardAchievements);
		field("rewardChapterFinished", config.rewardChapterFinished);
		field("rewardBookFinished", config.rewardBookFinished);
		field("rewardNewBookOpened", config.rewardNewBookOpened);
		field("rewardExclusiveBookPurchased", config.rewardExclusiveBookPurchased);
		field("shouldHaveBonus", config.shouldHaveBonus);
	}
};

struct VO_Piggy_Bank_Proxy
{
	bool piggyBankIsActive = false;
	// The player has paid for the bank and hasn't collected its diamonds yet.
	bool piggyBankPurchased = false;
	// The internalId of that purchase.
	int piggyBankPurchase = 0;
	// The id of the broadcast that brought the bank.
	std::string piggyBankId;
	bool piggyBankShouldHaveBonus = true;
	std::optional<VO_Piggy_Bank_Config> piggyBankConfig;
	int currentPiggyBankDiamonds = 0;
	std::vector<bool> checkpointRewardsReceived;
	bool completedPiggyBankTutorial = false;
	// A book or broadcast that has counted once never counts again, not even for later banks.
	std::vector<std::string> piggyBankNewBookIds;
	std::vector<std::string> piggyBankBroadcastIds;
	Stored_Date startDate;

	static void Fields(auto&& field, auto& record)
	{
		field("piggyBankIsActive", record.piggyBankIsActive, in_snapshot);
		field("piggyBankPurchased", record.piggyBankPurchased, in_snapshot);
		field("piggyBankPurchase", record.piggyBankPurchase, in_snapshot);
		field("piggyBankId", record.piggyBankId, in_snapshot);
		field("piggyBankShouldHaveBonus", record.piggyBankShouldHaveBonus, in_snapshot);
		field("piggyBankConfig", record.piggyBankConfig, in_snapshot);
		field("currentPiggyBankDiamonds", record.currentPiggyBankDiamonds, in_snapshot);
		field("checkpointRewardsReceived", record.checkpointRewardsReceived, in_snapshot);
		field("completedPiggyBankTutorial", record.completedPiggyBankTutorial, in_snapshot);
		field("piggyBankNewBookIds", record.piggyBankNewBookIds, in_snapshot);
		field("piggyBankBroadcastIds", record.piggyBankBroadcastIds, in_snapshot);
		field("_piggyBankStartDateTicks", record.startDate, in_snapshot);
	}
};

// A full bank as it was sold. It is stored in the purchase's payload, because the purchase may be delivered when there
// is another bank already.
struct VO_Sold_Piggy_Bank
{
	std::string piggyBankId;
	int totalSize = 0;

	static void Fields(auto&& field, auto& bank)
	{
		field("piggyBankId", bank.piggyBankId);
		field("totalSize", bank.totalSize);
	}
};

// Pauses the piggy bank while an offer runs. Declare it beside the offer:
//	static const Piggy_Bank_Rests rests([](const Facade& facade) { return Get<Proxy_Lucky_Offer>(facade).IsActive(); });
class Piggy_Bank_Rests
{
public:
	using While = bool (*)(const Facade& facade);
	explicit Piggy_Bank_Rests(While isActive);

	static bool IsAny(const Facade& facade);
};

// A bank that fills with diamonds while the player reads. On the way it gives some back; once it is full he may buy
// what is in it, and the next one comes.
class Proxy_Piggy_Bank : public Proxy_Storage_File<VO_Piggy_Bank_Proxy>
{
public:
	// The player's deeds that bring diamonds into the bank, in the order of the settings.
	enum class RewardType
	{
		FreeChoice,
		PaidChoice,
		PaidOutfit,
		PaidHaircut,
		Daily,
		Achievements,
		ChapterFinished,
		BookFinished,
		NewBookOpened,
		ExclusiveBookPurchased
	};

	static constexpr char Name[] = "Proxy_Piggy_Bank";
	static constexpr char LogsChannel[] = "Piggy bank";
	// With the amount.
	static constexpr Topic<int> DiamondsAdded{"PiggyBankDiamondsAddedNotification"};
	static constexpr Topic<> Purchased{"PiggyBankPurchasedNotification"};
	static constexpr Topic<int> RewardClaimed{"PiggyBankRewardClaimedNotification"};
	static constexpr Topic<> AnalyticsPiggyBankGained{"AnalyticsPiggyBankGained"};
	static constexpr Topic<RewardType> AnalyticsPiggyBankAddProgress{"AnalyticsPiggyBankAddProgress"};
	// With the place where the player has bought it.
	static constexpr Topic<std::string> AnalyticsPiggyBankBuy{"AnalyticsPiggyBankBuy"};

	explicit Proxy_Piggy_Bank(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "pbank"}) {}

	// While another offer pauses the bank, no diamonds go in, it is hidden, and no new bank starts. The player still
	// gets what he has paid for or is owed.
	bool IsBlockedByOtherOffer() const { return Piggy_Bank_Rests::IsAny(facade); }
	bool IsActive() const { return IsThere() && !IsBlockedByOtherOffer(); }
	// Called when the lobby is loaded. Starts a new bank if there is none and a broadcast announces one that the player
	// hasn't had yet.
	void RefreshPiggyBankStatus();

	// Features call this when the player does something that may put diamonds into the bank. For a book that he opens,
	// id is the book's.
	static void Feed(const Facade& facade, RewardType rewardType, const std::string& id = {});
	void AddRewardFor(RewardType rewardType, const std::string& id = {});
	void AddDiamonds(int diamonds);

	// The player hasn't seen this bank's promotion window, or hasn't completed the tutorial.
	bool IsPromoPending() const;
	void CompleteTutorial();
	bool IsFull() const { return IsThere() && data.currentPiggyBankDiamonds >= data.piggyBankConfig->totalSize; }
	// The first checkpoint whose reward can be claimed, or -1.
	int GetAvailableCheckpointId() const;
	void ClaimAvailableCheckpointReward();

	// Whether the bank is full, not paused and not bought yet.
	bool PiggyBankPurchaseAvailable() const { return IsActive() && IsFull() && !data.piggyBankPurchased; }
	// Whether the bank comes with a purchase of this product.
	bool PiggyBankPurchaseAvailable(std::string_view sku) const;
	// The offer of the full bank. None while the bank is paused or has no price.
	std::optional<Offer> GetOffer() const;
	// The bank that comes with a purchase.
	static std::optional<VO_Sold_Piggy_Bank> FindBankIn(const Executor_Purchase& purchase);
	static int GetDiamondsWith(const Executor_Purchase& purchase);
	// Adds the bank to the purchase if it comes with it now.
	void AddBankTo(Executor_Purchase& purchase) const;
	void PurchasePiggyBank(const VO_Sold_Piggy_Bank& bank, const Executor_Purchase& purchase);
	// The player has paid for the bank and hasn't collected its diamonds yet.
	bool IsPiggyBankPurchased() const { return IsThere() && data.piggyBankPurchased; }
	void TryClaimPiggyBankReward();

private:
	bool IsThere() const { return data.piggyBankIsActive && data.piggyBankConfig; }
	void TryActivatingNewPiggyBank();
	void ResetPiggyBank();
	void ReportMilestone(int number) const;
};
