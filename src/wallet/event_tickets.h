#pragma once

#include "wallet/wallet.h"

// The player wins tickets for outfits, haircuts and choices. Whatever a ticket was won as, it pays for any of them: the
// profile keeps one number for all.

struct VO_Event_Tickets
{
	// Only in old records, which counted each kind of ticket separately.
	std::vector<int> _ticketsAmount;

	static void Fields(auto&& field, auto& record) { field("_ticketsAmount", record._ticketsAmount, in_snapshot); }
};

struct VO_Tickets_Spent
{
	EventTicketType type = {};
	VO_Spent_Currency spent;
};

class Proxy_Event_Ticket : public Proxy_Storage_File<VO_Event_Tickets>
{
public:
	static constexpr char Name[] = "Proxy_Event_Ticket";
	static constexpr Topic<> EventTicketsAmountChanged{"EventTicketsAmountChanged"};
	// Both are sent when a ticket is spent in a chapter.
	static constexpr Topic<EventTicketType> AnalyticsTicketUsed{"AnalyticsTicketUsed"};
	static constexpr Topic<VO_Tickets_Spent> TicketsSpent{"TicketsSpent"};

	explicit Proxy_Event_Ticket(Facade& facade);

	int GetTicketsAmount() const;
	// The source is the tag of what grants them. An amount below 1 is ignored.
	void AddTickets(EventTicketType type, int amount, std::string_view source, AddCurrencyObjectId reason);
	// False when the player has none.
	bool TrySpendTicket(EventTicketType type, ConsumeCurrencyObjectId reason);
	// For the development tools: removes all tickets.
	void RemoveTicket();

	static Currency GetTicketDravoRecommendationsCurrency(EventTicketType type);

private:
	void ConversionInitializedIfNeed();
	void SetTicketsAmount(int amount);
	void Report(Currency currency, int amount, ConsumeCurrencyObjectId reason) const;
};
