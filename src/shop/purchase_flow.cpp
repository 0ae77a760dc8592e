/*
 * Takes a purchase from the press to its result. Command_Initialize_Payment checks the card, saves
 * the player's state, records the purchase in Proxy_Purchase_Helper and opens the store with the
 * purchase as payload. On success, Command_Purchase_Successful gives the items and informs the
 * features, while failure and cancelling only end the process.
 * Mediator_Purchase_Process_Notifications hears the same topics and tells the player. The helper's
 * record and the wallet's payments are what they share: the first says which purchase is meant,
 * the second whether a transaction has been paid out.
 */
#include "shop/purchase_flow.h"

#include "accounts/game_state.h"
#include "accounts/synchronization.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/time/time_server.h"
#include "platform/app/device.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/offer_action.h"
#include "shop/product_grants.h"
#include "shop/purchase_results.h"
#include "shop/store_prices.h"
#include "ui/messages/message_panel.h"
#include "ui/window/window_stack.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

namespace
{
const Made_At_Start<Proxy_Purchase_Helper> helper;
const Made_At_Start<Command_Initialize_Payment> initializePayment;
const Made_At_Start<Command_Save_Payment_Group_Before_Transaction> savePaymentGroup;
const Made_At_Start<Command_Purchase_Successful> successful;
const Made_At_Start<Command_Purchase_Failed> failed;
const Made_At_Start<Command_Purchase_Cancelled> cancelled;
const Made_At_Start<Mediator_Purchase_Process_Notifications> notifications;

// In seconds: how long the cloud save may take, and how long the store may take before the player is told that the
// purchase is still on its way.
constexpr double save_patience = 15;
constexpr double store_patience = 6;

// Returns true when the player's state is in the cloud, or can't be saved there because another phone has newer
// progress. In the latter case, the store keeps the purchase until it is part of the state that the player continues
// with.
Task<bool> SaveBefore(Facade& facade)
try
{
	const Task<bool> saving = Get<Mediator_Dravo_Controller>(facade).SaveAndLetGo();
	// Index 0 means that the save ended before the time ran out. Only then is its result read
	// below; after 15 seconds without an answer the purchase is refused.
	const std::size_t first = co_await Any({saving, WaitUnscaled(save_patience)});
	co_return first == 0 && (co_await saving || Get<Mediator_Synchronization_Wrapper>(facade).IsOvertaken());
}
catch (const std::exception& error)
{
	Logger_Orvane::LogException(error);
	co_return false;
}
}

void Proxy_Purchase_Helper::StartPurchaseProcess(std::string sku, const Executor_Purchase& purchase)
{
	data = {.inProcess = true,
		.sku = std::move(sku),
		.source = purchase.source,
		.index = Get<Proxy_Player_Monetary_Data>(facade).GetNextPurchaseHistoryEntryIndex(),
		.universalExecutor_Purchase = purchase};
	// On disk before Buy opens the store, so a game that is killed there still finds inProcess set
	// at the next start.
	Save();
}

void Proxy_Purchase_Helper::FinishPurchaseProcess()
{
	// Only the flag is cleared. The purchase itself stays, because ShowResult still reads it after
	// the process is over.
	data.inProcess = false;
	Save();
}

std::string Proxy_Purchase_Helper::GetPayload() const
{
	return json::WriteRecord(data.universalExecutor_Purchase);
}

std::optional<Executor_Purchase> Proxy_Purchase_Helper::ReadPayload(std::string_view payload)
try
{
	return json::ReadRecord<Executor_Purchase>(payload);
}
catch (const std::runtime_error&)
{
	// Text that isn't a valid record gives no purchase instead of an exception.
	return std::nullopt;
}

std::optional<VO_Purchase_Helper> Proxy_Purchase_Helper::BeginResult(const Executor_Purchase& purchase)
{
	const auto& present = data.universalExecutor_Purchase;
	// The result belongs to the purchase that is already current, so there is nothing to replace
	// or to restore.
	if (present && present->internalId == purchase.internalId)
		return std::nullopt;
	// The whole record is put aside, but only the source and the purchase are replaced; inProcess,
	// sku and index remain those of the other purchase until the result is handled.
	VO_Purchase_Helper running = data;
	data.source = purchase.source;
	data.universalExecutor_Purchase = purchase;
	return running;
}

void Proxy_Purchase_Helper::EndResult(std::optional<VO_Purchase_Helper> running)
{
	// A record that wasn't in process is just an older purchase, and the reported one may take its
	// place as the last.
	if (!running || !running->inProcess)
		return;
	// Also sets inProcess again, which FinishPurchaseProcess has cleared while the other result
	// was reported.
	data = std::move(*running);
	Save();
}

void Command_Initialize_Payment::Execute(const Executor_Purchase& purchase)
{
	// A second press while Buy is still saving is ignored.
	if (!preparation.IsDone())
		return;
	const auto& helper = Get<Proxy_Purchase_Helper>(facade);
	if (helper.IsPurchaseInProgress())
	{
		// The game was killed in the store, and the lobby hasn't been shown since.
		Get<Mediator_Dravo_Controller>(facade).TellKeptPurchases();
		// The earlier purchase was successful, so the card on the screen may be out of date.
		if (const auto& earlier = helper.GetCurrentPurchaseCustomExecutor(); earlier && earlier->isSuccessPurchase)
			return;
	}
	// Asked again, because telling the kept purchases may have ended the one in progress.
	if (helper.IsPurchaseInProgress())
	{
		// The mediator answers this with the message that the purchase is still on its way, since
		// inProcess is set.
		SendNotification(Mediator_Purchase_Process_Notifications::WaitNotificationClosed);
		return Logger_Orvane::LogWarning("Purchase already in progress");
	}
	// The player sees what there is now, and presses again if he likes it.
	if (Get<Proxy_Purchase_Executors>(facade).HoldsLessThan(purchase))
		return SendNotification(Mediator_UI_Window::OffersChanged);
	// May differ from originalSku when the pack is multiplied. The store is asked for this one,
	// while HoldsLessThan looks up the original.
	const std::string sku = purchase.GetSkuWithMultiplier(facade);
	if (!FindProduct(sku, facade))
		return Get<Mediator_Common_Message_Panel>(facade).ShowMessageFromKey("#message_store_connection_error", true);
	SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
		VO_Dravo_Recommendations_Offer_Action{purchase, ActionType::Click});
	SendNotification(AnalyticsStoreItemClick, purchase);
	// Kept in the member so that the check at the top sees it at the next press.
	preparation = Buy(sku, purchase);
	RunInScene(facade, preparation);
}

// Both parameters are taken by value: the coroutine goes on after Execute has returned, when
// references to its arguments could be dead.
Task<> Command_Initialize_Payment::Buy(std::string sku, Executor_Purchase purchase)
{
	// Tells two purchases of the same pack apart. It travels in the payload, and BeginResult
	// compares it.
	purchase.internalId = device::Random(std::numeric_limits<int>::min(), std::numeric_limits<int>::max());
	purchase.recSysMultiplier = Get<Proxy_Rec_Sys_Multiplier>(facade).Multiplier();
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey(
		"#purchase_google", false, "#purchase_loading",
		[&facade = facade] {
			facade.SendNotification(Mediator_Purchase_Process_Notifications::WaitNotificationClosed);
		},
		true);
	const bool isSaved = co_await SaveBefore(facade);
	auto& panel = Get<Mediator_Common_Message_Panel>(facade);
	panel.ShowCloseButton();
	// StartPurchaseProcess hasn't run yet, so inProcess stays false and the player can try again.
	if (!isSaved)
	{
		panel.ShowMessageWithTitleFromKey("#server_connection_issues_message", true, "#purchase_rejected");
		SendNotification(
			Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
		co_return;
	}
	auto& helper = Get<Proxy_Purchase_Helper>(facade);
	// Must come first, because GetPayload reads the purchase stored here. PurchaseStarted goes out
	// before the store is called, so that even a quick answer finds a timer to cancel.
	helper.StartPurchaseProcess(sku, purchase);
	SendNotification(Mediator_Purchase_Process_Notifications::PurchaseStarted);
	Get<Mediator_Dravo_Controller>(facade).PurchaseProduct(sku, helper.GetPayload());
}

void Command_Save_Payment_Group_Before_Transaction::Execute()
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	wallet.data.paymentGroupBeforeTransaction = wallet.CalculateCurrentPaymentGroup();
	wallet.Save();
}

void Command_Purchase_Successful::Execute(const store::Purchase& delivered)
{
	auto& helper = Get<Proxy_Purchase_Helper>(facade);
	// Needs a current purchase, set by StartPurchaseProcess or BeginResult before the success is
	// sent.
	Executor_Purchase& purchase = *helper.data.universalExecutor_Purchase;
	purchase.successPaymentSku = delivered.productId;
	purchase.isSuccessPurchase = true;
	helper.FinishPurchaseProcess();
	// A copy, because another purchase may begin while this one is reported.
	const Executor_Purchase bought = purchase;
	// A transaction that is reported again isn't paid twice, but Tell still runs, for the features
	// that haven't handled it.
	if (!Get<Proxy_Player_Monetary_Data>(facade).FindPayment(delivered.transactionId))
		Pay(delivered, bought);
	Tell(delivered, bought);
	RunInScene(facade, Get<Mediator_Dravo_Controller>(facade).SaveAndLetGo());
}

void Command_Purchase_Successful::Pay(const store::Purchase& delivered, const Executor_Purchase& purchase) const
{
	// Built from the transaction, so a repeated attempt has the same id and can be recognized.
	const std::string id = "purchase/" + delivered.transactionId;
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// The profile and the wallet are separate records. If the game stops between them, Pay runs
	// again, and this id keeps the money from being counted twice.
	if (AddGiftOnce(profile.data.giftsOnce, id + "/money"))
		profile.IncreaseTotalMoneySpend(delivered.productId);
	profile.SetBoughtSomething();
	GiveItems(
		{.id = id, .source = purchase.GetPurchaseSource(), .reason = AddCurrencyObjectId::Purchase, .isBought = true},
		purchase.GetItems(), facade, [&](VO_Player_Monetary_Data& wallet) {
			wallet.purchaseHistory.push_back({purchase.source, delivered.productId,
				Get<Proxy_Time_Server>(facade).GetUtcDateNow(), purchase.originalSku});
			// Keeps one payment at most for a transaction.
			std::erase_if(wallet.purchases,
				[&](const VO_Store_Payment& payment) { return payment.transactionId == delivered.transactionId; });
			wallet.purchases.push_back({delivered});
		});
}

void Command_Purchase_Successful::Tell(const store::Purchase& delivered, const Executor_Purchase& purchase) const
{
	facade.SendToEach(VO_Dravo_Recommendations_Offer_Action::OfferAction,
		VO_Dravo_Recommendations_Offer_Action{purchase, ActionType::Purchase});
	// If this is false, isTold is not set below, and the purchase is reported again later.
	const bool haveAllHeard = After_Purchase::RunFor(purchase, facade);
	// A pack of 55 diamonds and 20 flowers sends DiamondsPurchased with 55 and FlowersPurchased
	// with 20, but no KeysPurchased.
	for (const auto& [topic, amount] : {std::pair(DiamondsPurchased, purchase.diamonds),
			 std::pair(KeysPurchased, purchase.keys), std::pair(FlowersPurchased, purchase.flowers)})
		if (amount > 0)
			facade.SendToEach(topic, amount);
	facade.SendToEach(PurchaseExecuted, purchase);
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// Looked up only now, since the listeners above may have changed the wallet and a pointer
	// taken earlier might not hold.
	if (auto* payment = wallet.FindPayment(delivered.transactionId); payment && haveAllHeard)
	{
		payment->isTold = true;
		wallet.Save();
	}
}

Mediator_Purchase_Process_Notifications::Mediator_Purchase_Process_Notifications(Facade& facade)
	: Mediator(Name, facade)
{
	Hear(PurchaseStarted, [this] {
		// A new source for each purchase, as the last one may have been cancelled already.
		_timeoutCancellationSource = {};
		RunInScene(this->facade, WatchTimeout(_timeoutCancellationSource.Token()));
	});
	Hear(WaitNotificationClosed, [this] {
		_timeoutCancellationSource.Cancel();
		// While the state is still being saved, inProcess is false and closing the panel shows
		// nothing.
		if (Get<Proxy_Purchase_Helper>(this->facade).IsPurchaseInProgress())
			ShowRestoring();
	});
	Hear(Mediator_Dravo_Controller::PurchaseSuccess, [this](const store::Purchase& delivered) {
		_timeoutCancellationSource.Cancel();
		// Pay must have run for this delivery by now; otherwise the payment isn't found and the
		// player is told to wait.
		const bool isPaid = Get<Proxy_Player_Monetary_Data>(this->facade).FindPayment(delivered.transactionId);
		// A purchase is reported again as long as a feature fails to handle it. The player needs to see the result only
		// once.
		if (isPaid && shown.insert(delivered.transactionId).second)
			ShowResult(false);
		// The store has kept it, and the player gets it when he comes to the lobby.
		else if (!isPaid && !Get<Mediator_Dravo_Controller>(this->facade).IsTellingKept())
			ShowRestoring();
	});
	// What the player has paid for in the state that he leaves is given to him again in the new one.
	Hear(Proxy_Game_State::OnStateChanged, [this] { shown.clear(); });
	Hear(std::string_view(Mediator_Dravo_Controller::PurchaseFailed), [this] { ShowResult(true); });
	Hear(std::string_view(Mediator_Dravo_Controller::PurchaseCancelled), [this] {
		// The player knows that he cancelled, so the panel closes without a result.
		_timeoutCancellationSource.Cancel();
		Get<Mediator_Common_Message_Panel>(this->facade).CloseIfActive({}, true);
	});
}

Task<> Mediator_Purchase_Process_Notifications::WatchTimeout(Cancel_Token answered)
{
	// True when the six seconds have passed without a cancel.
	if (co_await WaitUnscaled(store_patience, answered))
		ShowRestoring();
}

void Mediator_Purchase_Process_Notifications::ShowRestoring() const
{
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey("#ST_PI_D", true, "#warning");
}

void Mediator_Purchase_Process_Notifications::ShowResult(bool isFailed)
{
	_timeoutCancellationSource.Cancel();
	// A copy, since the window may open later, when another purchase is the current one.
	const Executor_Purchase purchase = *Get<Proxy_Purchase_Helper>(facade).GetCurrentPurchaseCustomExecutor();
	const auto show = [&facade = facade, purchase, isFailed] { Purchase_Result::Show(purchase, isFailed, facade); };
	// Kept purchases wait for their turn among the windows. Otherwise the result follows the
	// closing of the waiting panel.
	if (Get<Mediator_Dravo_Controller>(facade).IsTellingKept())
		Get<Proxy_Current_Closable_Window_Stack>(facade).ShowGiftInTurn(show);
	else
		Get<Mediator_Common_Message_Panel>(facade).CloseIfActive(show, false);
}
