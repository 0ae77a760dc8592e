#pragma once

#include "core/storage/storage_file.h"
#include "reports/recommendations.h"

#include <deque>

// Where the player's currencies came from. Each grant is a source of its own until it is spent, the newest first; so
// the reports of a payment can say which grants it was paid from.

enum class EventTicketType
{
	quantaofuzhuang_piao, // for outfits
	HairstyleTicket,
	xuanze_piao // for choices
};

struct VO_Receiving_Source
{
	// The tag of what granted it, as in "daily_reward".
	std::string source;
	std::string id;
	// What is left of the grant. In a notification: the whole amount that was granted or spent.
	int amountLeft = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("source", record.source);
		field("id", record.id);
		field("amountLeft", record.amountLeft);
	}
};
struct VO_Receiving_Tickets_Source : VO_Receiving_Source
{
	EventTicketType type = {};
};

struct VO_Currency_Tracking
{
	// The newest first.
	using Sources = std::deque<VO_Receiving_Source>;
	struct Sources_Ticket_Receiving
	{
		EventTicketType ticketType = {};
		Sources sources;

		static void Fields(auto&& field, auto& record)
		{
			field("ticketType", record.ticketType);
			field("sources", record.sources);
		}
	};

	// Whether the currencies that the player had before the tracking began are in the sources.
	bool currencyTrackingInitialized = false;
	Sources diamonds;
	Sources keys;
	Ordered_Map<EventTicketType, Sources> tickets;
	Sources token;
	Sources flowers;
	// The tickets as the file keeps them.
	std::vector<Sources_Ticket_Receiving> storedTickets;

	void BeforeWriting();
	void AfterReading();
	static void Fields(auto&& field, auto& record)
	{
		field("currencyTrackingInitialized", record.currencyTrackingInitialized, in_snapshot);
		field("_diamondsReceivingSources", record.diamonds, in_snapshot_as("diamondsReceivingSources"));
		field("_keysReceivingSources", record.keys, in_snapshot_as("keysReceivingSources"));
		field("_ticketReceivingSources", record.storedTickets, stored_only);
		field("ticketsReceivingSources", record.tickets, in_snapshot);
		field("_tokenReceivingSources", record.token, in_snapshot_as("tokenReceivingSources"));
		field("_flowersReceivingSources", record.flowers, in_snapshot_as("flowersReceivingSources"));
	}
};

// The wallet and Proxy_Event_Ticket report every grant and every payment here.
class Proxy_Currency_Tracking : public Proxy_Storage_File<VO_Currency_Tracking>
{
public:
	static constexpr char Name[] = "Proxy_Currency_Tracking";
	static constexpr Topic<VO_Receiving_Source> OnDiamondsAdded{"OnDiamondsAdded"};
	static constexpr Topic<VO_Receiving_Source> OnKeysAdded{"OnKeysAdded"};
	static constexpr Topic<VO_Receiving_Source> OnTokenAdded{"OnTokenAdded"};
	static constexpr Topic<VO_Receiving_Source> OnFlowersAdded{"OnFlowersAdded"};
	static constexpr Topic<VO_Receiving_Tickets_Source> OnTicketsAdded{"OnTicketsAdded"};
	static constexpr Topic<VO_Receiving_Source> OnDiamondsConsumed{"OnDiamondsConsumed"};
	static constexpr Topic<VO_Receiving_Source> OnKeysConsumed{"OnKeysConsumed"};
	static constexpr Topic<VO_Receiving_Source> OnTokenConsumed{"OnTokenConsumed"};
	static constexpr Topic<VO_Receiving_Source> OnFlowersConsumed{"OnFlowersConsumed"};
	static constexpr Topic<VO_Receiving_Tickets_Source> OnTicketsConsumed{"OnTicketsConsumed"};

	explicit Proxy_Currency_Tracking(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "crtr"}) {}

	// Counts what the player already has, once. The lobby calls it each time it has loaded.
	void InitializeReceivingSources();

	// For diamonds, keys, tokens and flowers. An amount below 1 is ignored.
	void Add(Currency currency, int amount, std::string_view source);
	void AddTickets(EventTicketType type, int amount, std::string_view source);
	// Returns the ids of the grants that the payment is taken from. bookId is the book that gets flowers.
	std::vector<std::string> Consume(Currency currency, int amount, std::string_view bookId = {});
	std::vector<std::string> ConsumeTickets(EventTicketType type, int amount);
};
