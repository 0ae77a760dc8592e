#pragma once

#include "core/app/starting_service.h"
#include "core/time/main_loop.h"
#include "platform/services/store.h"

// Joins the phone's store and the game: loads the products, hands over what the player wants to buy, and tells the game
// what has become of it.
class Mediator_Dravo_Controller : public Mediator, public Starting_Service
{
public:
	static constexpr char Name[] = "Mediator_Dravo_Controller";
	static constexpr Topic<> ServicesInitialized{"DRAVO_ServicesInitialized"};
	// The player is signed in to the phone's game service. Once per run.
	static constexpr Topic<> LoggedIn{"DRAVO_LoggedIn"};
	// Sent before the results below, unless the player already has what he paid for.
	static constexpr Topic<> SavePaymentGroup{"Command_Save_Payment_Group_Before_Transaction"};
	// Proxy_Purchase_Helper then holds the purchase. For a failure, the notification's type is the reason.
	static constexpr Topic<store::Purchase> PurchaseSuccess{"DRAVO_PurchaseSuccess"};
	static constexpr Topic<store::Purchase> PurchaseFailed{"DRAVO_PurchaseFailed"};
	static constexpr Topic<store::Purchase> PurchaseCancelled{"DRAVO_PurchaseCancelled"};

	explicit Mediator_Dravo_Controller(Facade& facade);

	void StartService() override;
	// Whether the products and their prices are loaded. The store is asked until it answers, even when the player is in
	// the lobby by then.
	bool HasProducts() const;
	// Whether the game knows if the player is a member. If the store takes too long, he doesn't count as one until it
	// answers.
	bool KnowsMembership() const { return knowsMembership; }

	// Whether TellKeptPurchases is running.
	bool IsTellingKept() const { return isTellingKept; }

	void PurchaseProduct(std::string sku, std::string payload);
	// Reports the purchases that an earlier run of the game left in the store. Called each time the lobby is shown, and
	// when the player wants to buy before that.
	void TellKeptPurchases();
	// Saves the player's state in the cloud. The store then lets go of the purchases that are safe there. Returns false
	// when the state can't be saved.
	Task<bool> SaveAndLetGo();

private:
	void SettleKeptPurchases();
	Task<> Start();
	Task<> LoadProducts();
	Task<> WaitForStore(Task<bool> answer);
	void TakeProducts();
	Task<> Buy(std::string sku, std::string payload);
	void Tell(const store::Result& result);
	void FollowMembership();
	void WriteMembership() const;

	Any_Task starting;
	std::optional<store::Membership> membership;
	bool isBuying = false;
	bool isTellingKept = false;
	bool knowsMembership = false;
	bool followsMembership = false;
	bool hasToldLogin = false;
};
