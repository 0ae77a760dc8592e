#pragma once

#include "broadcasts/broadcasts.h"
#include "shop/purchase_records.h"

// Checks what the makers have put into a pack: there must be something in it, and no amount so large that it must be a
// mistake. The result belongs in the list of faults that Extensions_Broadcasts::IsSound takes.
Payload_Fault LacksContent(const std::vector<VO_Purchase_Item>& pack);

// Whether the pack passes that check and the store has a price for it. Offer only such packs.
bool IsForSale(const Executor_Purchase& pack, const Facade& facade);

// Returns the id and the payload of the first broadcast of this type that isn't among usedIds. Unsound broadcasts are
// skipped, because a corrected one may follow.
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
