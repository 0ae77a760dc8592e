#include "shop/store_bridge.h"

#include "accounts/synchronization.h"
#include "assets/localization.h"
#include "core/after_lobby.h"
#include "core/app/splash_progress.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "net/environment.h"
#include "platform/data/text.h"
#include "shop/piggy_bank.h"
#include "shop/premium_subscription.h"
#include "shop/purchase_flow.h"
#include "shop/store_prices.h"
#include "ui/window/window_mediator.h"
#include "wallet/key_restoration.h"
#include "wallet/product_catalogue.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

#include <algorithm>

static const Made_At_Start<Mediator_Dravo_Controller> bridge;

namespace
{
// In seconds: how long the splash screen waits for the store, and how long the game does before it asks again.
constexpr double patience = 5;
constexpr double pause_between_questions = 3;

std::vector<store::Listed_Product> ListProducts()
{
	std::vector<store::Listed_Product> products;
	for (const Product_Store& product : Controller_Dravo::AllProducts())
		products.push_back({product.sku, store::Kind(product.type), product.tier, product.price});
	return products;
}

// As in "Diamonds ×120, Flowers ×40". A product without countable content has a name of its own.
std::string NameSold(Executor_Purchase purchase)
{
	purchase.diamonds += Proxy_Piggy_Bank::GetDiamondsWith(purchase);
	std::string names;
	for (const auto& [type, amount] : purchase.GetItems())
		names += Format("{0}{1} ×{2}", names.empty() ? "" : ", ", NameOf(type), amount);
	return names.empty() ? ToLocalized(Format("#sold_{0}", Product_Kind::Of(purchase.product).name)) : names;
}

std::vector<Store_Product> GetPrices()
{
	std::vector<Store_Product> prices;
	for (const Product_Store& product : Controller_Dravo::AllProducts())
		if (const auto sold = store::GetProduct(product.sku))
			prices.push_back({product.sku, sold->price, sold->currency});
	return prices;
}
}

Mediator_Dravo_Controller::Mediator_Dravo_Controller(Facade& facade) : Mediator(Name, facade)
{
	Hear(Command_Ticker::OneSecondHasPassed, [this] {
		if (!isBuying)
			FollowMembership();
	});
	Hear(Command_Lobby_Shown_After_Launch_Or_Chapter::LobbyShown, [this] {
		SettleKeptPurchases();
		if (!std::exchange(hasToldLogin, true))
			SendNotification(LoggedIn);
	});
}

void Mediator_Dravo_Controller::StartService()
{
	// After a start that has failed, this may still wait for the store, and would open the lobby a second time.
	starting.Stop();
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetStoreDataLoaded(false);
	RunInScene(facade, starting = Start());
}

Task<> Mediator_Dravo_Controller::Start()
{
	co_await LoadProducts();
	knowsMembership = true;
	SendNotification(Proxy_Premium_Subscription::SubscriptionsInitialized);
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetStoreDataLoaded(true);
	SendNotification(ServicesInitialized);
}

Task<> Mediator_Dravo_Controller::LoadProducts()
{
	// Without a store, there are no products. One that has answered before isn't asked again: it may be silent now.
	if (Defines::Environment().SkipInitStore || store::IsInitialized())
		co_return TakeProducts();
	const Task<bool> answer = store::Initialize(ListProducts());
	co_await Any({answer, WaitUnscaled(patience)});
	if (store::IsInitialized())
		co_return TakeProducts();
	Logger_Orvane::LogWarning("[IAP] Failed to load products", "DRAVO");
	RunInScene(facade, WaitForStore(answer));
}

Task<> Mediator_Dravo_Controller::WaitForStore(Task<bool> answer)
{
	// Until the store answers, a member doesn't count as one, so his keys stop coming back at a smaller number. The
	// timer for the rest must go on, not start again.
	const bool wasRestoring = Get<Proxy_Keys_Restoration>(facade).data.isRestoring;
	while (!co_await answer)
	{
		co_await WaitUnscaled(pause_between_questions);
		answer = store::Initialize(ListProducts());
	}
	Get<Proxy_Keys_Restoration>(facade).data.isRestoring |= wasRestoring;
	TakeProducts();
}

void Mediator_Dravo_Controller::TakeProducts()
{
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(GetPrices(), facade));
	FollowMembership();
	// When the player came to the lobby, the store couldn't say yet what he had paid for.
	if (hasToldLogin)
		SettleKeptPurchases();
}

bool Mediator_Dravo_Controller::HasProducts() const
{
	return Find<Proxy_Bank_Items>(facade);
}

void Mediator_Dravo_Controller::FollowMembership()
{
	if (!HasProducts())
		return;
	const auto before = std::exchange(membership, store::GetMembership());
	if (std::exchange(followsMembership, true) && before == membership)
		return;
	WriteMembership();
	SendNotification(Mediator_UI_Window::OffersChanged);
	if (knowsMembership && before.has_value() != membership.has_value())
		SendNotification(membership ? Proxy_Premium_Subscription::OnSubscriptionActivated
									: Proxy_Premium_Subscription::OnSubscriptionExpired);
}

void Mediator_Dravo_Controller::WriteMembership() const
{
	const auto present = store::GetMembership();
	Get<Proxy_Premium_Subscription>(facade).store = {
		.sku = present ? present->productId : "", .expiryDate = present ? present->end : Date(), .hasStarted = true};
}

void Mediator_Dravo_Controller::PurchaseProduct(std::string sku, std::string payload)
{
	RunInScene(facade, Buy(std::move(sku), std::move(payload)));
}

Task<> Mediator_Dravo_Controller::Buy(std::string sku, std::string payload)
{
	isBuying = true;
	const auto purchase = Proxy_Purchase_Helper::ReadPayload(payload);
	const store::Result result =
		co_await store::Buy(std::move(sku), std::move(payload), purchase ? NameSold(*purchase) : "");
	isBuying = false;
	// The membership is written first, because the result's window shows how long it lasts. FollowMembership notifies
	// the others afterwards.
	if (store::GetMembership() != membership)
		WriteMembership();
	Tell(result);
	FollowMembership();
}

void Mediator_Dravo_Controller::Tell(const store::Result& result)
{
	auto& helper = Get<Proxy_Purchase_Helper>(facade);
	const auto purchase = Proxy_Purchase_Helper::ReadPayload(result.purchase.payload);
	// The store keeps it, for a version of the game that understands it.
	if (!purchase)
		return Logger_Orvane::LogError("The payload of a purchase can't be read: " + result.purchase.payload, "DRAVO");
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const auto present = helper.BeginResult(*purchase);
	if (!wallet.FindPayment(result.purchase.transactionId))
		SendNotification(SavePaymentGroup);
	switch (result.outcome)
	{
	case store::Outcome::delivered:
		facade.SendToEach(PurchaseSuccess, result.purchase);
		break;
	case store::Outcome::failed:
		facade.SendToEach(PurchaseFailed, result.purchase, result.reason);
		break;
	case store::Outcome::cancelled:
		facade.SendToEach(PurchaseCancelled, result.purchase);
	}
	helper.EndResult(present);
}

void Mediator_Dravo_Controller::SettleKeptPurchases()
{
	TellKeptPurchases();
	// The game was killed after the player had received these purchases, but before the store was told.
	if (!store::GetKeptPurchases().empty())
		RunInScene(facade, SaveAndLetGo());
}

void Mediator_Dravo_Controller::TellKeptPurchases()
{
	if (!store::IsInitialized() || isBuying)
		return;
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	isTellingKept = true;
	std::vector<store::Purchase> kept = store::GetKeptPurchases();
	// Payments without a payload were left to another account.
	std::ranges::copy_if(wallet.data.purchases, std::back_inserter(kept),
		[](const auto& payment) { return !payment.isGiven && !payment.payload.empty(); });
	for (const store::Purchase& purchase : kept)
		if (const VO_Store_Payment* payment = wallet.FindPayment(purchase.transactionId); !payment || !payment->isTold)
			Tell({store::Outcome::delivered, purchase, {}});
	isTellingKept = false;
	// The game was killed while the player was in the store, and he hasn't bought anything there.
	auto& helper = Get<Proxy_Purchase_Helper>(facade);
	if (!helper.IsPurchaseInProgress())
		return;
	if (!helper.GetCurrentPurchaseCustomExecutor())
		helper.FinishPurchaseProcess();
	else
		Tell({store::Outcome::cancelled, {.productId = helper.GetActivePurchaseSku(), .payload = helper.GetPayload()},
			{}});
}

Task<bool> Mediator_Dravo_Controller::SaveAndLetGo()
{
	const auto findSettled = [this] {
		auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
		std::vector<std::string> settled;
		for (const store::Purchase& purchase : store::GetKeptPurchases())
			if (const VO_Store_Payment* payment = wallet.FindPayment(purchase.transactionId);
				payment && payment->isTold)
				settled.push_back(purchase.transactionId);
		return settled;
	};
	const std::vector<std::string> before = findSettled();
	auto* cloud = Find<Mediator_Synchronization_Wrapper>(facade);
	if (!cloud || !co_await cloud->SendPartialStateImmediatelyAsync())
		co_return false;
	// The player may have taken over the state of another phone meanwhile.
	for (const std::string& id : findSettled())
		if (std::ranges::count(before, id) > 0)
			store::LetGo(id);
	co_return true;
}
