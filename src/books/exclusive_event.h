#pragma once

#include "books/book_catalogue.h"
#include "broadcasts/broadcast_reader.h"
#include "broadcasts/broadcasts.h"

struct Model_Exclusive_Collection_Broadcast_Item_Json
{
	// The full id.
	std::string book;

	static void Fields(auto&& field, auto& item) { field("book", item.book); }
};

// For a while, some books of the exclusive collection cost less. Broadcasts say which ones, and until when.
class Proxy_Exclusive_Collection_Event : public Proxy, public Broadcast_Reader
{
public:
	static constexpr char Name[] = "Proxy_Exclusive_Collection_Event";
	// Sent when the player has bought a discount, which never ends.
	static constexpr Topic<> DiscountBought{"OnNovelFestivalDiscountBought"};
	explicit Proxy_Exclusive_Collection_Event(Facade& facade) : Proxy(Name, facade) {}

	// By the full ids of the books. Of two events for one book the first counts.
	using Events = std::map<std::string, VO_Broadcast_Data, std::less<>>;
	void ReadBroadcasts() override;
	Events GetEventsFromBroadcast(const Proxy_Broadcasts::Broadcast& broadcast) const;

	// Zero without an event.
	Time_Span GetRemainingEventTimeFor(std::string_view bookFullId) const;
	Time_Span GetTotalEventTimeFor(std::string_view bookFullId) const;
	bool IsEventActiveFor(std::string_view bookFullId) const
	{
		return GetRemainingEventTimeFor(bookFullId) > Time_Span();
	}
	// Whether the book costs less now: during an event, or because the player has bought the novel festival's discount,
	// which never ends. Always false for a book without a lower price.
	bool IsCheaper(const Manifest_Localized_Book& book) const;
	// What the player pays for the whole book now, in diamonds.
	int GetPriceOf(const Manifest_Localized_Book& book) const
	{
		return IsCheaper(book) ? book.offerDiamondsPrice : book.diamondsPrice;
	}

private:
	Events _activeEvents;
};
