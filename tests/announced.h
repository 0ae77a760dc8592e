#pragma once

#include "broadcasts/broadcasts.h"

// A broadcast's id, and when it is valid: always, unless the test says otherwise.
struct Announced_As
{
	std::string id = "1";
	Date start = Date::Of(2020, 1, 1);
	Date end = Date::Of(2120, 1, 1);
};

// Adds a broadcast as if the server had sent it, and removes any other of its type. Registers Proxy_Broadcasts if the
// test has none.
//	Announce(facade, Names_Broadcast::BookPass, R"({"hourPass": {"sku": "com.orvane.quillmere.0_99_dollars"}})");
//	Announce(facade, Names_Broadcast::BookPass, passes, {.id = "2", .end = Date::Of(2031, 3, 10)});
inline void Announce(Facade& facade, std::string_view type, std::string payload, const Announced_As& as = {})
{
	struct Opened : Proxy_Broadcasts
	{
		static auto& ListOf(Proxy_Broadcasts& model) { return model.*&Opened::broadcasts; }
	};
	if (!facade.HasProxy(Proxy_Broadcasts::Name))
		facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
	auto& broadcasts = Opened::ListOf(Get<Proxy_Broadcasts>(facade));
	std::erase_if(broadcasts, [&](const Broadcast_Vopa_Dto_Client_Side& one) { return one.type == type; });
	const auto milliseconds = [](const Date& date) {
		return std::to_string((date - Date::Epoch()) / std::chrono::milliseconds(1));
	};
	broadcasts.push_back({.type = std::string(type),
		.id = as.id,
		.payload = std::move(payload),
		.startDate = milliseconds(as.start),
		.finishDate = milliseconds(as.end),
		.version = ""});
	facade.SendNotification(Proxy_Broadcasts::Broadcast_Data_Changed);
}
