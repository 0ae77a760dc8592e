#pragma once

#include "core/time/time_server.h"
#include "engine_test.h"
#include "player/playthrough_profile.h"
#include "shop/premium_subscription.h"
#include "wallet/event_tickets.h"
#include "wallet/key_restoration.h"
#include "wallet/wallet.h"

// Runs the action in a forked copy of this program, which is killed when it is about to replace a file after this
// number of saves. Returns false when the action finishes before that.
bool IsKilledAfter(int saves, const std::function<void()>& action);

// The models of what the player owns, and a server clock that starts on the 5th of March 2031.
struct Wallet_Test : Engine_Test
{
	Facade facade;

	Wallet_Test() { StartGame(); }
	// Starts the models again, with the files of the previous run.
	void StartGame()
	{
		facade.Clear();
		Register<Proxy_Time_Server, Proxy_Currency_Tracking, Proxy_Player_Monetary_Data,
			Proxy_Player_Playthrough_Progress, Proxy_Event_Ticket, Proxy_Premium_Subscription,
			Proxy_Keys_Restoration>();
		facade.RegisterCommand(std::make_shared<Command_Check_If_Keys_Restored>(facade));
		facade.RegisterCommand(std::make_shared<Command_Launch_Keys_Restoration_Process>(facade));
		Get<Proxy_Time_Server>(facade).Start(Date::Of(2031, 3, 5));
	}

	Proxy_Player_Monetary_Data& wallet() { return Get<Proxy_Player_Monetary_Data>(facade); }
	Proxy_Currency_Tracking& tracking() { return Get<Proxy_Currency_Tracking>(facade); }
	Proxy_Event_Ticket& tickets() { return Get<Proxy_Event_Ticket>(facade); }

private:
	template <typename... Models>
	void Register()
	{
		(facade.RegisterProxy(std::make_shared<Models>(facade)), ...);
	}
};
