#pragma once

#include "core/storage/storage_file.h"
#include "shop/offer.h"

extern const Product_Kind piggy_bank_product;

// What a bank holds, what goes into it, and how it is sold. In diamonds.
struct VO_Piggy_Bank_Config
{
	int totalSize = 0;
	// With so many in it, it gives the reward of the same place.
	std::vector<int> checkpoints;
	std::vector<int> checkpointRewards;
	std::string defaultPurchaseSku;
	// Whoever buys one of these packs gets the full bank as well, when it is sold with packs.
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
	// Its diamonds still wait for the player.
	bool piggyBankPurchased = false;
	// The internalId of that purchase.
	int piggyBankPurchase = 0;
	// Of the broadcast that has brought it.
	std::string piggyBankId;
	bool piggyBankShouldHaveBonus = true;
	std::optional<VO_Piggy_Bank_Config> piggyBankConfig;
	int currentPiggyBankDiamonds = 0;
	std::vector<bool> checkpointRewardsReceived;
	bool completedPiggyBankTutorial = false;
	// What has counted once never does again, also in later banks.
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

// A full bank as it was sold. The purchase takes it along: it may be delivered when another bank is there.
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

// While an offer of this kind runs, the bank rests. The line stands beside the offer:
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
	// What goes into it, in the order of the settings.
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

	// While it rests, nothing goes in, it isn't seen, and no new one comes. What the player has paid for or is owed he
	// gets all the same.
	bool IsBlockedByOtherOffer() const { return Piggy_Bank_Rests::IsAny(facade); }
	bool IsActive() const { return IsThere() && !IsBlockedByOtherOffer(); }
	// When the lobby is loaded: a new one, if there is none and the makers have one that he didn't have yet.
	void RefreshPiggyBankStatus();

	// Whatever the player does that may feed it says so here; a book that he opens with its id.
	static void Feed(const Facade& facade, RewardType rewardType, const std::string& id = {});
	void AddRewardFor(RewardType rewardType, const std::string& id = {});
	void AddDiamonds(int diamonds);

	// He has yet to meet this one, or to learn where it lives.
	bool IsPromoPending() const;
	void CompleteTutorial();
	bool IsFull() const { return IsThere() && data.currentPiggyBankDiamonds >= data.piggyBankConfig->totalSize; }
	// The one whose reward waits, or -1.
	int GetAvailableCheckpointId() const;
	void ClaimAvailableCheckpointReward();

	// Full, awake and not bought.
	bool PiggyBankPurchaseAvailable() const { return IsActive() && IsFull() && !data.piggyBankPurchased; }
	// Whoever buys this product gets it as well.
	bool PiggyBankPurchaseAvailable(std::string_view sku) const;
	// Of the full bank, unless it rests or has no price.
	std::optional<Offer> GetOffer() const;
	// The bank that a purchase brings along.
	static std::optional<VO_Sold_Piggy_Bank> FindBankIn(const Executor_Purchase& purchase);
	static int GetDiamondsWith(const Executor_Purchase& purchase);
	// If one comes with it now.
	void AddBankTo(Executor_Purchase& purchase) const;
	void PurchasePiggyBank(const VO_Sold_Piggy_Bank& bank, const Executor_Purchase& purchase);
	// He has paid for it, and its diamonds wait.
	bool IsPiggyBankPurchased() const { return IsThere() && data.piggyBankPurchased; }
	void TryClaimPiggyBankReward();

private:
	bool IsThere() const { return data.piggyBankIsActive && data.piggyBankConfig; }
	void TryActivatingNewPiggyBank();
	void ResetPiggyBank();
	void ReportMilestone(int number) const;
};
