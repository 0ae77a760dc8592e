/*
 * Runs a bank of diamonds from the broadcast that brings it to the payout. RefreshPiggyBankStatus
 * takes the next sound config before the lobby; AddRewardFor and AddDiamonds then fill the bank up
 * to totalSize, with claimable rewards at its checkpoints. Once it is full, AddBankTo writes its
 * id and size into a purchase's payload. When that purchase is delivered, PurchasePiggyBank marks
 * the bank as paid, or gives the diamonds at once if the bank is no longer there to be paid for.
 * TryClaimPiggyBankReward pays out a marked bank and clears it, which makes room for the next.
 */
#include "shop/piggy_bank.h"

#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "player/playthrough_profile.h"
#include "reports/offers.h"
#include "shop/after_purchase.h"
#include "shop/for_sale.h"
#include "shop/product_grants.h"
#include "shop/store_prices.h"
#include "wallet/book_passes.h"
#include "wallet/product_catalogue.h"
#include "wallet/reward_items.h"

static const Made_At_Start<Proxy_Piggy_Bank> piggyBank;
const Product_Kind piggy_bank_product(
	{.number = 16, .name = "PiggyBank", .source = "", .feature = "piggy_bank", .offers = {{22, "PiggyBank"}}});

namespace
{
const Before_Lobby preparation(
	"piggy_bank", [](Facade& facade) { Get<Proxy_Piggy_Bank>(facade).RefreshPiggyBankStatus(); });

using RewardType = Proxy_Piggy_Bank::RewardType;

// The setting for each RewardType, in the same order.
constexpr int VO_Piggy_Bank_Config::* rewards[] = {
	&VO_Piggy_Bank_Config::rewardFreeChoice,
	&VO_Piggy_Bank_Config::rewardPaidChoice,
	&VO_Piggy_Bank_Config::rewardPaidOutfit,
	&VO_Piggy_Bank_Config::rewardPaidHaircut,
	&VO_Piggy_Bank_Config::rewardDaily,
	&VO_Piggy_Bank_Config::rewardAchievements,
	&VO_Piggy_Bank_Config::rewardChapterFinished,
	&VO_Piggy_Bank_Config::rewardBookFinished,
	&VO_Piggy_Bank_Config::rewardNewBookOpened,
	&VO_Piggy_Bank_Config::rewardExclusiveBookPurchased,
};

std::vector<Piggy_Bank_Rests::While>& Others()
{
	// Built at the first call, so Piggy_Bank_Rests objects in other files can register in whatever
	// order the statics are made.
	static std::vector<Piggy_Bank_Rests::While> others;
	return others;
}

// A pass for the book has paid for these already.
bool IsPaidInStory(RewardType type)
{
	return type == RewardType::PaidChoice || type == RewardType::PaidOutfit || type == RewardType::PaidHaircut;
}

// A bank that nobody can buy would never make room for the next one.
bool CanBeBought(const VO_Piggy_Bank_Config& config, const Facade& facade)
{
	const std::string& sku = config.defaultPurchaseSku;
	// With shouldHaveBonus the bank is sold along with the pack of the same sku, so that pack has
	// to exist as well as the price.
	return Controller_Dravo::TryGetPriceForSku(sku) && config.totalSize <= most_of_a_kind &&
		   (!config.shouldHaveBonus || Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull(sku, false));
}

bool IsSound(const VO_Piggy_Bank_Config& config, const Facade& facade)
{
	const auto& checkpoints = config.checkpoints;
	// Checkpoints must rise strictly: adjacent_find stops at a pair like 20, 20 or 30, 20 and the
	// config is refused. The test for emptiness has to come before front(), back() and min, which
	// need at least one element; equal sizes then prove that checkpointRewards isn't empty either.
	return CanBeBought(config, facade) && !checkpoints.empty() &&
		   checkpoints.size() == config.checkpointRewards.size() && checkpoints.front() > 0 &&
		   checkpoints.back() <= config.totalSize &&
		   std::ranges::adjacent_find(checkpoints, std::greater_equal()) == checkpoints.end() &&
		   std::ranges::min(config.checkpointRewards) > 0;
}

std::vector<VO_Purchase_Item> Diamonds(int amount)
{
	return {{VO_Purchase_Item::Type::Diamonds, amount}};
}

// Once for each payment.
bool GiveBoughtDiamonds(int amount, int purchase, Facade& facade)
{
	// The id depends on the payment alone, so the payout at once and the later claim count as the
	// same gift for one purchase.
	return GiveItems({.id = Format("piggy_bank_purchase/{0}", purchase),
						 .source = "piggybank_purchase",
						 .reason = AddCurrencyObjectId::Purchase,
						 .isBought = true},
		Diamonds(amount), facade);
}

const After_Purchase bought([](Facade& facade, const Executor_Purchase& purchase) {
	auto* bank = Find<Proxy_Piggy_Bank>(facade);
	if (!bank)
		return;
	// A purchase without a bank in its payload ends here.
	if (const auto sold = Proxy_Piggy_Bank::FindBankIn(purchase))
		bank->PurchasePiggyBank(*sold, purchase);
});
}

Piggy_Bank_Rests::Piggy_Bank_Rests(While isActive)
{
	Others().push_back(isActive);
}

bool Piggy_Bank_Rests::IsAny(const Facade& facade)
{
	return std::ranges::any_of(Others(), [&facade](const While isActive) { return isActive(facade); });
}

void Proxy_Piggy_Bank::RefreshPiggyBankStatus()
{
	// A bank that is paid for but not collected stays, even if its sku has lost its price. Only an
	// unpaid one that can't be bought gives way.
	const bool makesRoom = !IsThere() || (!data.piggyBankPurchased && !CanBeBought(*data.piggyBankConfig, facade));
	if (makesRoom && !IsBlockedByOtherOffer())
		TryActivatingNewPiggyBank();
}

void Proxy_Piggy_Bank::TryActivatingNewPiggyBank()
{
	if (Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed() == 0)
		return;
	std::vector<std::string> usedIds = data.piggyBankBroadcastIds;
	// The current bank can't be bought. Its broadcast may have been corrected, so it counts as unused again. The bank
	// keeps its diamonds.
	if (IsThere())
		std::erase(usedIds, data.piggyBankId);
	else
	{
		data.currentPiggyBankDiamonds = 0;
		data.checkpointRewardsReceived.clear();
	}
	const auto next = FindNextBroadcast<VO_Piggy_Bank_Config>(
		Names_Broadcast::PiggyBank, usedIds, facade, [this](const VO_Piggy_Bank_Config& config, const std::string& id) {
			const bool isSound = IsSound(config, facade);
			if (!isSound)
				Logger_Orvane::LogError(
					Format("Invalid piggy bank config loaded {0}\n{1}", id, json::WriteRecord(config)), LogsChannel);
			return isSound;
		});
	if (!next)
		return;
	const auto& [id, config] = *next;
	// The id may be in the list already, because only the copy in usedIds was changed above when
	// an unsellable bank is replaced.
	AddIfNotPresent(data.piggyBankBroadcastIds, id);
	data.piggyBankIsActive = true;
	data.piggyBankPurchased = false;
	data.piggyBankId = id;
	data.piggyBankShouldHaveBonus = config.shouldHaveBonus;
	data.piggyBankConfig = config;
	// Diamonds kept from the replaced bank may not fit: 500 in a new bank of 300 become 300.
	data.currentPiggyBankDiamonds = std::min(data.currentPiggyBankDiamonds, config.totalSize);
	// After a replacement the flags of claimed rewards carry over by index, and added places start
	// as false. After a fresh start all are false.
	data.checkpointRewardsReceived.resize(config.checkpoints.size());
	data.startDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	SaveAndTell(AnalyticsPiggyBankGained);
}

void Proxy_Piggy_Bank::Feed(const Facade& facade, RewardType rewardType, const std::string& id)
{
	if (auto* bank = Find<Proxy_Piggy_Bank>(facade))
		bank->AddRewardFor(rewardType, id);
}

void Proxy_Piggy_Bank::AddRewardFor(RewardType rewardType, const std::string& id)
{
	if (rewardType == RewardType::NewBookOpened)
	{
		// The book is noted even while no bank is active, so opening it again during a later bank
		// brings nothing.
		if (Contains(data.piggyBankNewBookIds, id))
			return;
		data.piggyBankNewBookIds.push_back(id);
		Save();
	}
	if (!IsActive() ||
		(IsPaidInStory(rewardType) && Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveForCurrentBook()))
		return;
	// The value of the enum is the index into rewards: PaidOutfit is 2 and reads rewardPaidOutfit.
	// The first star opens the optional config, then .* reads the chosen setting from it. IsActive
	// has made sure that the config is there.
	AddDiamonds(*data.piggyBankConfig.*rewards[int(rewardType)]);
	SendNotification(AnalyticsPiggyBankAddProgress, rewardType);
}

void Proxy_Piggy_Bank::AddDiamonds(int diamonds)
{
	if (diamonds < 1 || !IsActive() || IsFull())
		return;
	// Taken before the diamonds go in, to see below whether they made a reward claimable.
	const int checkpointBefore = GetAvailableCheckpointId();
	const int size = data.piggyBankConfig->totalSize;
	// Only the room that is left gets filled: at 290 of 300, a gift of 20 adds 10.
	data.currentPiggyBankDiamonds += std::min(diamonds, size - data.currentPiggyBankDiamonds);
	SaveAndTell(DiamondsAdded, diamonds);
	// With checkpoints at 100 and 200, going from 90 to 110 changes the index from -1 to 0 and
	// reports milestone 1.
	if (const int checkpoint = GetAvailableCheckpointId(); checkpoint != checkpointBefore)
		ReportMilestone(checkpoint + 1);
	// The full bank counts as one milestone after the last checkpoint, so with three checkpoints
	// it is number 4. The early return for a full bank keeps this from being reported again by
	// later gifts.
	if (IsFull())
		ReportMilestone(int(data.piggyBankConfig->checkpoints.size()) + 1);
}

void Proxy_Piggy_Bank::ReportMilestone(int number) const
{
	// The division cuts off to whole days: 47 hours after the start count as 1.
	const Time_Span since = Get<Proxy_Time_Server>(facade).GetUtcDateNow() - data.startDate;
	SendNotification(VO_Analytics_Piggy_Bank_Milestone::AnalyticsPiggyBankMilestone,
		VO_Analytics_Piggy_Bank_Milestone{number, int(since / std::chrono::days(1))});
}

bool Proxy_Piggy_Bank::IsPromoPending() const
{
	// The tutorial is needed once for all banks, but the window is looked up by the bank's id, so
	// the next bank is announced again.
	return IsActive() && !data.piggyBankPurchased &&
		   (!data.completedPiggyBankTutorial ||
			   !Get<Proxy_Player_Playthrough_Progress>(facade).IsPromoWindowViewed(data.piggyBankId));
}

void Proxy_Piggy_Bank::CompleteTutorial()
{
	// The old value tells whether this is the first time; later calls save nothing.
	if (!std::exchange(data.completedPiggyBankTutorial, true))
		SaveAndSynchronize();
}

int Proxy_Piggy_Bank::GetAvailableCheckpointId() const
{
	if (!IsThere())
		return -1;
	const auto& checkpoints = data.piggyBankConfig->checkpoints;
	const auto& received = data.checkpointRewardsReceived;
	const std::size_t count = std::min(checkpoints.size(), data.piggyBankConfig->checkpointRewards.size());
	// Stops at the first checkpoint the bank hasn't reached, which relies on their rising order.
	// With checkpoints 50, 100 and 150, a bank of 120 and only the first reward claimed, the
	// result is 1. A flag that is missing from the stored list counts as not claimed.
	for (std::size_t i = 0; i < count && checkpoints[i] <= data.currentPiggyBankDiamonds; ++i)
		if (i >= received.size() || !received[i])
			return int(i);
	return -1;
}

void Proxy_Piggy_Bank::ClaimAvailableCheckpointReward()
{
	const int checkpoint = GetAvailableCheckpointId();
	if (checkpoint < 0)
		return;
	const auto& config = *data.piggyBankConfig;
	// The id joins the bank and the index, so each checkpoint of each bank is a gift of its own.
	GiveItems({.id = Format("piggy_bank/{0}/{1}", data.piggyBankId, checkpoint),
				  .source = "piggybank",
				  .reason = AddCurrencyObjectId::PiggyBankCheckpoint},
		Diamonds(config.checkpointRewards.at(std::size_t(checkpoint))), facade);
	// The stored list may be shorter than the config, and writing past its end would be undefined
	// behaviour.
	data.checkpointRewardsReceived.resize(config.checkpoints.size());
	data.checkpointRewardsReceived[std::size_t(checkpoint)] = true;
	SaveAndSynchronize();
}

bool Proxy_Piggy_Bank::PiggyBankPurchaseAvailable(std::string_view sku) const
{
	return PiggyBankPurchaseAvailable() && data.piggyBankShouldHaveBonus &&
		   (sku == data.piggyBankConfig->defaultPurchaseSku || Contains(data.piggyBankConfig->purchasingSkus, sku));
}

std::optional<Offer> Proxy_Piggy_Bank::GetOffer() const
{
	if (!PiggyBankPurchaseAvailable() ||
		!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(data.piggyBankConfig->defaultPurchaseSku))
		return std::nullopt;
	Executor_Purchase purchase = piggy_bank_product.Sell();
	purchase.originalSku = data.piggyBankConfig->defaultPurchaseSku;
	AddBankTo(purchase);
	if (data.piggyBankShouldHaveBonus)
	{
		const auto pack = Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull(purchase.originalSku, false);
		if (!pack)
			return std::nullopt;
		purchase = *pack;
	}
	// Set only now, because with a bonus the pack has replaced the whole purchase.
	purchase.source = "piggy_yinhang_maiout_popup";
	purchase.dravoRecommendationsOfferWindow = OfferWindow::PiggyBank;
	return Offer{.purchase = purchase};
}

std::optional<VO_Sold_Piggy_Bank> Proxy_Piggy_Bank::FindBankIn(const Executor_Purchase& purchase)
{
	// Only these products carry a bank in their payload.
	const bool canBringIt = purchase.product == piggy_bank_product || purchase.product == diamonds_product ||
							purchase.product == keys_product;
	return canBringIt && !purchase.payload.empty() ? json::ReadRecord<VO_Sold_Piggy_Bank>(purchase.payload)
												   : std::nullopt;
}

int Proxy_Piggy_Bank::GetDiamondsWith(const Executor_Purchase& purchase)
{
	const auto bank = FindBankIn(purchase);
	return bank ? bank->totalSize : 0;
}

void Proxy_Piggy_Bank::AddBankTo(Executor_Purchase& purchase) const
{
	// The bank's own product needs only a full, unpaid and unpaused bank. Other products must also
	// match by sku and need the bonus setting. If neither holds, the payload stays as it was.
	if (purchase.product == piggy_bank_product ? PiggyBankPurchaseAvailable()
											   : PiggyBankPurchaseAvailable(purchase.originalSku))
		purchase.payload = json::WriteRecord(VO_Sold_Piggy_Bank{data.piggyBankId, data.piggyBankConfig->totalSize});
}

void Proxy_Piggy_Bank::PurchasePiggyBank(const VO_Sold_Piggy_Bank& bank, const Executor_Purchase& purchase)
{
	const bool isPresent = IsThere() && data.piggyBankId == bank.piggyBankId;
	// The same purchase was delivered again. Without this check it would look like a second
	// payment and fall into the branch below.
	if (isPresent && data.piggyBankPurchased && data.piggyBankPurchase == purchase.internalId)
		return;
	if (!isPresent || data.piggyBankPurchased)
	{
		// The bank is gone or replaced by another one, or the player has paid for it before: he gets the diamonds at
		// once.
		if (GiveBoughtDiamonds(bank.totalSize, purchase.internalId, facade))
			ShowGivenItemsInTurn(Diamonds(bank.totalSize), facade);
		return;
	}
	data.piggyBankPurchased = true;
	// The diamonds wait for TryClaimPiggyBankReward, which needs this number for the id of the
	// gift.
	data.piggyBankPurchase = purchase.internalId;
	SaveAndTell(Purchased);
	SendNotification(AnalyticsPiggyBankBuy, purchase.source);
}

void Proxy_Piggy_Bank::TryClaimPiggyBankReward()
{
	if (!IsPiggyBankPurchased())
		return;
	// The rewards of the checkpoints can't be claimed after the bank is reset.
	while (GetAvailableCheckpointId() >= 0)
		ClaimAvailableCheckpointReward();
	// Copied before the reset, which destroys the config; the notification still needs the size.
	const int size = data.piggyBankConfig->totalSize;
	GiveBoughtDiamonds(size, data.piggyBankPurchase, facade);
	ResetPiggyBank();
	SendNotification(RewardClaimed, size);
}

void Proxy_Piggy_Bank::ResetPiggyBank()
{
	// The lists of counted books and broadcasts stay. Without them the broadcast of this bank
	// could start it all over again.
	data.piggyBankIsActive = false;
	data.piggyBankPurchased = false;
	data.piggyBankConfig.reset();
	data.piggyBankId.clear();
	data.currentPiggyBankDiamonds = 0;
	data.checkpointRewardsReceived.clear();
	SaveAndSynchronize();
}
