#pragma once

#include "core/storage/storage_file.h"
#include "shop/purchase_records.h"
#include "shop/store_bridge.h"

#include <set>

// One purchase, from the press to the window that says how it went.
//	facade.SendNotification(Executor_Purchase::InitializePayment, purchase);
// The game may be killed at any moment: the store keeps what the player has paid for until he has it for sure, and the
// purchase is reported again when the lobby is shown.

struct VO_Purchase_Helper
{
	// The player is in the store.
	bool inProcess = false;
	// What the store sells him.
	std::string sku;
	std::string source;
	// Its number among all his purchases.
	int index = 0;
	// The last purchase, even when it is over.
	std::optional<Executor_Purchase> universalExecutor_Purchase;

	static void Fields(auto&& field, auto& record)
	{
		field("inProcess", record.inProcess);
		field("sku", record.sku);
		field("source", record.source);
		field("index", record.index);
		field("universalExecutor_Purchase", record.universalExecutor_Purchase);
	}
};

// The purchase that is running, or that has just been delivered.
class Proxy_Purchase_Helper : public Proxy_Storage_File<VO_Purchase_Helper>
{
public:
	static constexpr char Name[] = "Proxy_Purchase_Helper";
	explicit Proxy_Purchase_Helper(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "ph"}) {}

	void StartPurchaseProcess(std::string sku, const Executor_Purchase& purchase);
	void FinishPurchaseProcess();
	bool IsPurchaseInProgress() const { return data.inProcess; }
	// Empty when none runs.
	std::string GetActivePurchaseSku() const { return data.inProcess ? data.sku : ""; }
	const std::optional<Executor_Purchase>& GetCurrentPurchaseCustomExecutor() const
	{
		return data.universalExecutor_Purchase;
	}
	int GetPurchaseIndex() const { return data.index; }
	const std::string& GetPurchasedItemSource() const { return data.source; }
	bool IsItemPurchasedFromFastBuy() const { return data.source == "instant_offer_popup"; }

	// The purchase as the text that the store is given and returns with the result.
	std::string GetPayload() const;
	static std::optional<Executor_Purchase> ReadPayload(std::string_view payload);

	// Makes this purchase the current one while its result is reported. If another purchase is running, returns that
	// one, and EndResult restores it.
	std::optional<VO_Purchase_Helper> BeginResult(const Executor_Purchase& purchase);
	void EndResult(std::optional<VO_Purchase_Helper> running);
};

class Command_Initialize_Payment : public Command<Executor_Purchase>
{
public:
	static constexpr Topic<Executor_Purchase> AnalyticsStoreItemClick{"AnalyticsStoreItemClick"};
	explicit Command_Initialize_Payment(Facade& facade) : Command(Executor_Purchase::InitializePayment, facade) {}
	void Execute(const Executor_Purchase& purchase) override;

private:
	Task<> Buy(std::string sku, Executor_Purchase purchase);

	// From the press until the player is in the store.
	Task<> preparation;
};

class Command_Save_Payment_Group_Before_Transaction : public Command<>
{
public:
	explicit Command_Save_Payment_Group_Before_Transaction(Facade& facade)
		: Command(Mediator_Dravo_Controller::SavePaymentGroup, facade)
	{}
	void Execute() override;
};

// Gives the player what he has paid for, then tells everybody.
class Command_Purchase_Successful : public Command<store::Purchase>
{
public:
	static constexpr Topic<Executor_Purchase> PurchaseExecuted{"PurchaseExecuted"};
	// With the amount.
	static constexpr Topic<int> DiamondsPurchased{"DiamondsPurchased"};
	static constexpr Topic<int> KeysPurchased{"KeysPurchased"};
	static constexpr Topic<int> FlowersPurchased{"FlowersPurchased"};

	explicit Command_Purchase_Successful(Facade& facade) : Command(Mediator_Dravo_Controller::PurchaseSuccess, facade)
	{}
	void Execute(const store::Purchase& delivered) override;

private:
	void Pay(const store::Purchase& delivered, const Executor_Purchase& purchase) const;
	void Tell(const store::Purchase& delivered, const Executor_Purchase& purchase) const;
};

class Command_Purchase_Failed : public Command<store::Purchase>
{
public:
	explicit Command_Purchase_Failed(Facade& facade) : Command(Mediator_Dravo_Controller::PurchaseFailed, facade) {}
	void Execute(const store::Purchase&) override { Get<Proxy_Purchase_Helper>(facade).FinishPurchaseProcess(); }
};
class Command_Purchase_Cancelled : public Command<store::Purchase>
{
public:
	explicit Command_Purchase_Cancelled(Facade& facade) : Command(Mediator_Dravo_Controller::PurchaseCancelled, facade)
	{}
	void Execute(const store::Purchase&) override { Get<Proxy_Purchase_Helper>(facade).FinishPurchaseProcess(); }
};

// Tells the player that he has to wait, and then how the purchase went.
class Mediator_Purchase_Process_Notifications : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Purchase_Process_Notifications";
	static constexpr Topic<> PurchaseStarted{"PurchaseStarted"};
	static constexpr Topic<> WaitNotificationClosed{"WaitNotificationClosed"};

	explicit Mediator_Purchase_Process_Notifications(Facade& facade);

private:
	Task<> WatchTimeout(Cancel_Token answered);
	void ShowRestoring() const;
	void ShowResult(bool isFailed);

	Cancel_Source _timeoutCancellationSource;
	// The purchases of this run whose result the player has seen.
	std::set<std::string> shown;
};
