/*
 * Keeps the tickets as a single number in the playthrough profile; the record in this class's own
 * file serves only to carry old counts over, once, at construction. Granting and spending both
 * change the number through SetTicketsAmount(), which also tells the listeners, and then report to
 * the recommendations and the currency tracking. The ticket type matters for these reports and
 * notifications, not for the balance.
 */
#include "wallet/event_tickets.h"

#include "books/chapter_manifest.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "player/playthrough_profile.h"

static const Made_At_Start<Proxy_Event_Ticket> tickets;

Proxy_Event_Ticket::Proxy_Event_Ticket(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "etickets"})
{
	ConversionInitializedIfNeed();
}

void Proxy_Event_Ticket::ConversionInitializedIfNeed()
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	if (profile.IsConversionInitialized())
		return;
	// A negative count adds nothing: {3, -1, 2} raises the number by 5.
	for (const int amount : data._ticketsAmount)
		profile.data._ticketsVoucher += std::max(amount, 0);
	// This also saves the new number, so that the old tickets never count twice.
	profile.SetConversionInitialized();
	if (data._ticketsAmount.empty())
		return;
	data._ticketsAmount.clear();
	Save();
	Logger_Orvane::Log("[Proxy_Event_Ticket] Conversion Initilized");
}

int Proxy_Event_Ticket::GetTicketsAmount() const
{
	return Get<Proxy_Player_Playthrough_Progress>(facade).data._ticketsVoucher;
}

void Proxy_Event_Ticket::SetTicketsAmount(int amount)
{
	Get<Proxy_Player_Playthrough_Progress>(facade).SetTicketsAmount(amount);
	SendNotification(EventTicketsAmountChanged);
}

void Proxy_Event_Ticket::AddTickets(
	EventTicketType type, int amount, std::string_view source, AddCurrencyObjectId reason)
{
	if (amount < 1)
		return;
	SetTicketsAmount(Sum(GetTicketsAmount(), amount));
	SendNotification(Command_Dravo_Recommendations_Add_Currency::AddCurrency,
		VO_Dravo_Recommendations_Add_Currency{GetTicketDravoRecommendationsCurrency(type), amount, reason});
	Get<Proxy_Currency_Tracking>(facade).AddTickets(type, amount, source);
}

bool Proxy_Event_Ticket::TrySpendTicket(EventTicketType type, ConsumeCurrencyObjectId reason)
{
	// The check keeps the number from falling below 0.
	const int amount = GetTicketsAmount();
	if (amount < 1)
		return false;
	SetTicketsAmount(amount - 1);
	Report(GetTicketDravoRecommendationsCurrency(type), 1, reason);
	// Consumed outside a chapter too, so that the tracking follows the balance. Only the two
	// notifications below depend on the chapter.
	std::vector<std::string> sources = Get<Proxy_Currency_Tracking>(facade).ConsumeTickets(type, 1);
	if (facade.HasProxy(Proxy_Current_Chapter_Manifest::Name))
	{
		SendNotification(AnalyticsTicketUsed, type);
		SendNotification(TicketsSpent, VO_Tickets_Spent{type, {1, std::move(sources)}});
	}
	return true;
}

void Proxy_Event_Ticket::RemoveTicket()
{
	const int amount = GetTicketsAmount();
	if (amount < 1)
		return;
	SetTicketsAmount(0);
	// The single number no longer tells the kinds apart, so the whole amount is reported under one
	// currency.
	Report(Currency::xuanze_piao, amount, ConsumeCurrencyObjectId::Debug);
}

void Proxy_Event_Ticket::Report(Currency currency, int amount, ConsumeCurrencyObjectId reason) const
{
	SendNotification(Command_Dravo_Recommendations_Consume_Currency::ConsumeCurrency,
		VO_Dravo_Recommendations_Consume_Currency{currency, amount, reason});
}

Currency Proxy_Event_Ticket::GetTicketDravoRecommendationsCurrency(EventTicketType type)
{
	switch (type)
	{
	case EventTicketType::quantaofuzhuang_piao:
		return Currency::quantaofuzhuang_piao;
	case EventTicketType::HairstyleTicket:
		return Currency::lifa_piao;
	case EventTicketType::xuanze_piao:
		return Currency::xuanze_piao;
	}
	// Reached only by a value outside the three cases.
	return Currency::Undefined;
}
