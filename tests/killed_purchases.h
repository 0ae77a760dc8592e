/*
 * Sets up the models, commands and mediators that take part in a purchase, and can set them up
 * again within the same process. Start() plays the restart: it replaces the objects that carry a
 * purchase and then starts the store's service, as a new launch would. A test can buy with Buy(),
 * call Start() at any point, and compare Owned() before and after.
 */
#pragma once

#include "core/after_lobby.h"
#include "core/config/remote_config.h"
#include "passes/hour_and_day_pass.h"
#include "platform/app/frame.h"
#include "platform/net/assets.h"
#include "platform/services/store.h"
#include "shop/purchase_flow.h"
#include "ui/messages/message_panel.h"
#include "wallet_test.h"
#include "window_test.h"

// Only the parts of the game that a purchase needs, so that a test can kill and restart them a hundred times.
struct Killed_Purchases : Window_Test
{
	// The models of the feature that sells, by name.
	explicit Killed_Purchases(std::vector<std::string_view> models = {}) : models(std::move(models)) { Start(); }

	void Start()
	{
		ForgetSharedRecords();
		store::GetSandbox().answer = store::Outcome::delivered;
		// The constructor's own Start() finds this still false, so a test that wants a silent
		// store sets it and starts again.
		store::GetSandbox().isSilent = isStoreSilent;
		// The old mediators go before the models are replaced. The first two are made anew below.
		for (const char* name :
			{Mediator_Dravo_Controller::Name, Mediator_Purchase_Process_Notifications::Name, "Mediator_Book_Pass"})
			facade.RemoveMediator(name);
		for (const char* name : {"Proxy_Current_Splash_Loading_Progress", "Proxy_Currency_Tracking",
				 "Proxy_Player_Monetary_Data", "Proxy_Player_Playthrough_Progress", "Proxy_Event_Ticket",
				 "Proxy_Book_Passes_Storage", "Proxy_Premium_Subscription", "Proxy_Firebase_Remote_Config",
				 "Proxy_Rec_Sys_Multiplier", "Proxy_Rec_Sys_Events", "Proxy_Broadcasts", "Proxy_Keys_Restoration",
				 "Proxy_First_Purchase_Activity", "Proxy_Purchase_Helper", "Proxy_Purchase_Executors"})
			facade.RegisterProxy(std::dynamic_pointer_cast<Proxy>(Start_Objects::Make(name, {}, facade)));
		// Kept over a restart, like the message panel below, and only made if missing.
		if (!facade.HasMediator(Mediator_Firebase_Controller::Name))
			facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Book_Pass>(facade));
		// The feature's models come after those of the wallet and the shop.
		for (const std::string_view name : models)
		{
			facade.RemoveProxy(name);
			facade.RegisterProxy(std::dynamic_pointer_cast<Proxy>(Start_Objects::Make(name, {}, facade)));
		}
		for (const char* name : {"Command_Save_Payment_Group_Before_Transaction", "Command_Purchase_Successful",
				 "Command_Purchase_Failed", "Command_Purchase_Cancelled"})
			facade.RegisterCommand(std::dynamic_pointer_cast<Command_Simple>(Start_Objects::Make(name, {}, facade)));
		facade.RegisterMediator(std::make_shared<Mediator_Dravo_Controller>(facade));
		facade.RegisterMediator(std::make_shared<Mediator_Purchase_Process_Notifications>(facade));
		if (!facade.HasMediator(Mediator_Common_Message_Panel::Name))
			Place<Mediator_Common_Message_Panel>("UIPanel_Common_Message");
		// Comes after the commands and mediators for a purchase's outcome are registered, so that
		// none is missing when the service starts.
		Get<Mediator_Dravo_Controller>(facade).StartService();
		Advance(0.1);
		facade.SendNotification(Command_Lobby_Shown_After_Launch_Or_Chapter::LobbyShown);
		Advance(0.1);
	}
	void Buy(const Executor_Purchase& purchase)
	{
		auto& helper = Get<Proxy_Purchase_Helper>(facade);
		const std::string sku = "com.orvane.quillmere.4_99_dollars";
		// Must come before GetPayload(), which is asked for the payload of the purchase begun
		// here.
		helper.StartPurchaseProcess(sku, purchase);
		Get<Mediator_Dravo_Controller>(facade).PurchaseProduct(sku, helper.GetPayload());
		// Lets a moment pass but doesn't check for an outcome, so a purchase may still be open on
		// return.
		Advance(0.1);
	}
	// Takes effect at the next Start().
	bool isStoreSilent = false;
	// Diamonds, keys, event tickets, hour passes, day passes and the number of recorded purchases,
	// in this order. The last one tells a payment that was recorded from contents that were merely
	// given.
	std::vector<int> Owned()
	{
		const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
		const auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
		return {wallet.totalDiamonds(), wallet.keys(), Get<Proxy_Event_Ticket>(facade).GetTicketsAmount(),
			passes.GetInStockPassesAmount(VO_Book_Pass_Storage::Type::Hour),
			passes.GetInStockPassesAmount(VO_Book_Pass_Storage::Type::Day), int(wallet.GetPurchaseHistory().size())};
	}

private:
	// Views only, read again at each Start(), so the names must outlive this object, as string
	// literals do.
	const std::vector<std::string_view> models;
};
