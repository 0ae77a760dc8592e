/*
 * Records each grant as an entry with an id of its own and takes payments from the newest entries
 * first, returning the ids it drew on. Diamonds, keys, tokens and flowers share Add and Consume
 * through a table that gives each its list and topics. Tickets have a list for each type and
 * methods of their own. InitializeReceivingSources first enters the balances that the player
 * already had.
 */
#include "wallet/currency_tracking.h"

#include "core/made_at_start.h"
#include "platform/app/device.h"
#include "wallet/event_tickets.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Currency_Tracking> currencyTracking;

namespace
{
using Sources = VO_Currency_Tracking::Sources;

struct Tracked_Currency
{
	// A pointer to a member, which lets Add and Consume reach the right list in data without a
	// switch.
	Sources VO_Currency_Tracking::* sources;
	Topic<VO_Receiving_Source> added;
	Topic<VO_Receiving_Source> consumed;
};

const Tracked_Currency& Tracked(Currency currency)
{
	using Tracking = Proxy_Currency_Tracking;
	static const std::map<Currency, Tracked_Currency> all = {
		{Currency::Diamonds,
			{&VO_Currency_Tracking::diamonds, Tracking::OnDiamondsAdded, Tracking::OnDiamondsConsumed}},
		{Currency::Keys, {&VO_Currency_Tracking::keys, Tracking::OnKeysAdded, Tracking::OnKeysConsumed}},
		{Currency::Token, {&VO_Currency_Tracking::token, Tracking::OnTokenAdded, Tracking::OnTokenConsumed}},
		{Currency::Flowers, {&VO_Currency_Tracking::flowers, Tracking::OnFlowersAdded, Tracking::OnFlowersConsumed}},
	};
	// Throws std::out_of_range for a currency that isn't in the table, so a new one needs an entry
	// above before it is tracked.
	return all.at(currency);
}

const VO_Receiving_Source& Push(Sources& sources, int amount, std::string_view source)
{
	sources.push_front({std::string(source), device::NewGuid(), amount});
	return sources.front();
}

// What was there before the tracking began is missing from the sources, so they may hold less than the amount.
std::vector<std::string> Draw(Sources& sources, int amount)
{
	std::vector<std::string> ids;
	// With 30 and 50 left, a payment of 40 empties and removes the first, leaves 40 in the second
	// and returns both ids. A payment of 100 also returns both and stops with 20 uncovered. Zero
	// or less returns no ids.
	while (amount > 0 && !sources.empty())
	{
		VO_Receiving_Source& newest = sources.front();
		ids.push_back(newest.id);
		const int drawn = std::min(amount, newest.amountLeft);
		amount -= drawn;
		newest.amountLeft -= drawn;
		if (newest.amountLeft <= 0)
			sources.pop_front();
	}
	return ids;
}
}

void VO_Currency_Tracking::BeforeWriting()
{
	// Cleared first, or every further write would repeat the entries of the one before.
	storedTickets.clear();
	for (const auto& [type, sources] : tickets)
		storedTickets.push_back({type, sources});
}

void VO_Currency_Tracking::AfterReading()
{
	tickets = {};
	// If the file lists a type twice, the later entry wins.
	for (const auto& [type, sources] : storedTickets)
		tickets.insert_or_assign(type, sources);
}

void Proxy_Currency_Tracking::InitializeReceivingSources()
{
	if (data.currencyTrackingInitialized)
		return;
	// A balance of zero leaves no entry, since Add and AddTickets ignore it. With 3 tickets, each
	// of the three types gets an entry of 3, so the ticket sources add up to more than the player
	// has.
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	Add(Currency::Diamonds, wallet.totalDiamonds(), "default");
	Add(Currency::Keys, wallet.keys(), "default");
	// The player may spend his tickets on any of the three.
	for (const auto type :
		{EventTicketType::xuanze_piao, EventTicketType::HairstyleTicket, EventTicketType::quantaofuzhuang_piao})
		AddTickets(type, Get<Proxy_Event_Ticket>(facade).GetTicketsAmount(), "default");
	data.currencyTrackingInitialized = true;
	Save();
}

void Proxy_Currency_Tracking::Add(Currency currency, int amount, std::string_view source)
{
	if (amount < 1)
		return;
	const Tracked_Currency& tracked = Tracked(currency);
	// A copy, because a listener that spends at once could remove the entry while the notification
	// is still going out.
	const VO_Receiving_Source grant = Push(data.*tracked.sources, amount, source);
	SaveAndTell(tracked.added, grant);
}

void Proxy_Currency_Tracking::AddTickets(EventTicketType type, int amount, std::string_view source)
{
	if (amount < 1)
		return;
	const VO_Receiving_Source grant = Push(data.tickets[type], amount, source);
	SaveAndTell(OnTicketsAdded, VO_Receiving_Tickets_Source{grant, type});
}

std::vector<std::string> Proxy_Currency_Tracking::Consume(Currency currency, int amount, std::string_view bookId)
{
	const Tracked_Currency& tracked = Tracked(currency);
	std::vector<std::string> ids = Draw(data.*tracked.sources, amount);
	// For a book the notification carries the book's id in place of a new one. It tells the full
	// amount even when the sources covered less of it.
	SaveAndTell(tracked.consumed, bookId.empty() ? VO_Receiving_Source{"", device::NewGuid(), amount}
												 : VO_Receiving_Source{"SendFlowers", std::string(bookId), amount});
	return ids;
}

std::vector<std::string> Proxy_Currency_Tracking::ConsumeTickets(EventTicketType type, int amount)
{
	const auto sources = data.tickets.find(type);
	// A type that never had a grant is neither saved nor told. Once its entries are used up, its
	// empty list remains, and payments are told again.
	if (sources == data.tickets.end())
		return {};
	std::vector<std::string> ids = Draw(sources->second, amount);
	SaveAndTell(OnTicketsConsumed, VO_Receiving_Tickets_Source{{"", device::NewGuid(), amount}, type});
	return ids;
}
