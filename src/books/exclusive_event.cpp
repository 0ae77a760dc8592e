/*
 * Turns broadcasts into a map from a book's full id to its event dates, and answers questions
 * about time and price from that map. ReadBroadcasts rebuilds the map as a whole. The remaining
 * time is worked out against the server's clock at each call, so an event ends without another
 * reading.
 */
#include "books/exclusive_event.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"

static const Made_At_Start<Proxy_Exclusive_Collection_Event> exclusiveEvent;

void Proxy_Exclusive_Collection_Event::ReadBroadcasts()
{
	// Emplace never overwrites, so without this an event would keep its old dates, or outlive its
	// broadcast.
	_activeEvents.clear();
	for (const auto& broadcast : Get<Proxy_Broadcasts>(facade).GetBroadcasts(Names_Broadcast::ExclusiveCollectionEvent))
		for (const auto& [book, dates] : GetEventsFromBroadcast(broadcast))
			if (!_activeEvents.emplace(book, dates).second)
				Logger_Orvane::LogWarning(Format("[ExclusiveCollectionEvent] Duplicated event for `{0}`", book));
}

Proxy_Exclusive_Collection_Event::Events Proxy_Exclusive_Collection_Event::GetEventsFromBroadcast(
	const Proxy_Broadcasts::Broadcast& broadcast) const
{
	Events events;
	const auto dates = Extensions_Broadcasts::TryToGetData(broadcast);
	if (!dates)
		return events;
	try
	{
		// Read one by one, so that an error in one entry doesn't lose the books before it.
		for (const auto& item : json::Read<std::vector<json::Value>>(broadcast.payload))
		{
			const std::string book = item.To<Model_Exclusive_Collection_Broadcast_Item_Json>().book;
			if (!events.emplace(book, *dates).second)
				Logger_Orvane::LogWarning(
					Format("[ExclusiveCollectionEvent] Duplicated event for `{0}` in the broadcast '{1}'", book,
						broadcast.id));
		}
	}
	catch (const std::exception&)
	{
		// The entries after a bad one are skipped. If the third of four is bad, the first two are
		// still returned.
		Logger_Orvane::LogError(
			Format("[ExclusiveCollectionEvent] Cannot parse broadcast payload '{0}'", broadcast.payload));
	}
	return events;
}

Time_Span Proxy_Exclusive_Collection_Event::GetRemainingEventTimeFor(std::string_view bookFullId) const
{
	// An ended event stays in the map and gives a negative time: minus five minutes at 10:05 if it
	// ended at 10:00.
	const auto event = _activeEvents.find(bookFullId);
	return event == _activeEvents.end() ? Time_Span()
										: event->second.endDate - Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

Time_Span Proxy_Exclusive_Collection_Event::GetTotalEventTimeFor(std::string_view bookFullId) const
{
	const auto event = _activeEvents.find(bookFullId);
	return event == _activeEvents.end() ? Time_Span() : event->second.endDate - event->second.startDate;
}

bool Proxy_Exclusive_Collection_Event::IsCheaper(const Manifest_Localized_Book& book) const
{
	// A lower price of 0 means that there is none. It is tested first, or GetPriceOf would give
	// the book away during an event.
	const std::string id = book.GetFullId();
	return book.offerDiamondsPrice > 0 &&
		   (IsEventActiveFor(id) || Get<Proxy_Player_Playthrough_Progress>(facade).IsNovelFestivalDiscountBought(id));
}
