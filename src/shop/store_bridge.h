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
	// The player is signed in to the phone's game service. Once in a run.
	static constexpr Topic<> LoggedIn{"DRAVO_LoggedIn"};
	// Before each of the results below.
	static constexpr Topic<> SavePaymentGroup{"Command_Save_Payment_Group_Before_Transaction"};
	// What the player buys stands in Proxy_Purchase_Helper then. A failure has its reason as the type.
	static constexpr Topic<store::Purchase> PurchaseSuccess{"DRAVO_PurchaseSuccess"};
	static constexpr Topic<store::Purchase> PurchaseFailed{"DRAVO_PurchaseFailed"};
	static constexpr Topic<store::Purchase> PurchaseCancelled{"DRAVO_PurchaseCancelled"};

	explicit Mediator_Dravo_Controller(Facade& facade);

	void StartService() override;
	// With their prices. The store is asked until it answers, wherever the player is by then.
	bool HasProducts() const;
	// Until then, nobody knows whether the player is a member. Who has waited for long enough counts as none, until the
	// store says more.
	bool KnowsMembership() const { return knowsMembership; }

	// While it tells what an earlier run of the game left behind.
	bool IsTellingKept() const { return isTellingKept; }

	void PurchaseProduct(std::string sku, std::string payload);
	// What an earlier run of the game left in the store. Each time the lobby is shown, and when the player wants to buy
	// before that.
	void TellKeptPurchases();
	// Saves the player's state in the cloud. Then the store needn't keep any longer what he has for sure.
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

	std::optional<store::Membership> membership;
	bool isBuying = false;
	bool isTellingKept = false;
	bool knowsMembership = false;
	bool followsMembership = false;
	bool hasToldLogin = false;
};
