#pragma once

#include "broadcasts/broadcasts.h"
#include "shop/purchase_records.h"

// The one check for whatever the makers put into a pack: there is something in it, and not more than can be meant. For
// the list of what may be wrong with an offer that they announce.
Payload_Fault LacksContent(const std::vector<VO_Purchase_Item>& pack);

// The same, and the store has a price: a pack that isn't for sale is not on offer.
bool IsForSale(const Executor_Purchase& pack, const Facade& facade);

// The id and the payload of the first broadcast of the type that has started nothing yet, by the ids that its feature
// keeps. One that isn't sound doesn't keep back its correction, which may come after it.
template <typename T>
std::optional<std::pair<std::string, T>> FindNextBroadcast(std::string_view type, std::vector<std::string> usedIds,
	const Facade& facade, const std::function<bool(const T& payload, const std::string& id)>& isSound)
{
	while (const auto broadcast = Get<Proxy_Broadcasts>(facade).GetFirstUnused(type, usedIds))
	{
		auto payload = Extensions_Broadcasts::TryParsePayload<T>(*broadcast);
		if (payload && isSound(*payload, broadcast->id))
			return std::pair(broadcast->id, std::move(*payload));
		usedIds.push_back(broadcast->id);
	}
	return std::nullopt;
}
