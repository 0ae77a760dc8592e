#include "core/debug_controls.h"
#include "core/storage/sync_request.h"
#include "wallet/event_tickets.h"
#include "wallet/wallet.h"

// What the tools for development do with the wallet.

namespace
{
constexpr char source[] = "debug";
constexpr auto reason = AddCurrencyObjectId::Debug;

// The game server hears of each change.
Debug_Button Change(std::string text, void (*change)(Proxy_Player_Monetary_Data&, Proxy_Event_Ticket&))
{
	return {"Wallet", std::move(text), [change](Facade& facade) {
				change(Get<Proxy_Player_Monetary_Data>(facade), Get<Proxy_Event_Ticket>(facade));
				facade.SendNotification(
					Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
			}};
}

const Debug_Button changes[] = {
	Change("+100 diamonds", [](auto& wallet, auto&) { wallet.AddDiamonds(100, source, reason); }),
	Change("+15 keys", [](auto& wallet, auto&) { wallet.AddKeys(15, source, reason); }),
	Change("+10 tickets",
		[](auto&, auto& tickets) { tickets.AddTickets(EventTicketType::xuanze_piao, 10, source, reason); }),
	Change("No diamonds", [](auto& wallet, auto&) { wallet.Remove(Currency::Diamonds); }),
	Change("No keys", [](auto& wallet, auto&) { wallet.Remove(Currency::Keys); }),
	Change("No tickets", [](auto&, auto& tickets) { tickets.RemoveTicket(); }),
	Change("+1000 token", [](auto& wallet, auto&) { wallet.AddToken(1000, source, reason); }),
	Change("No token", [](auto& wallet, auto&) { wallet.Remove(Currency::Token); }),
};

Debug_Way_Out Lack(std::string text, ResourceType type, int amount)
{
	return {"Shortage", std::move(text), [type, amount](Facade& facade) {
				facade.SendNotification(
					VO_Not_Enough_Resource::NotEnoughResource, VO_Not_Enough_Resource{type, amount, false, ""});
			}};
}
const Debug_Way_Out lacks[] = {
	Lack("10 diamonds", ResourceType::Diamonds, 10),
	Lack("100 diamonds", ResourceType::Diamonds, 100),
	Lack("A key", ResourceType::Keys, 1),
};
}
