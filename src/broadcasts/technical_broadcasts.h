#pragma once

#include "broadcasts/broadcasts.h"

// Takes the broadcasts of one type, one after the other.
class IBroadcastHandler
{
public:
	virtual ~IBroadcastHandler() = default;
	virtual std::string_view broadcastType() const = 0;
	// Returns false when the start must not go on.
	virtual Task<bool> HandleBroadcastAsync(Broadcast_Vopa_Dto_Client_Side broadcast) = 0;
};

// Clears the downloaded bundles, once for each broadcast, so that all content is downloaded anew.
class Handler_Clear_Bundles_Cache_Broadcast : public IBroadcastHandler
{
public:
	explicit Handler_Clear_Bundles_Cache_Broadcast(Facade& facade) : _facade(facade) {}

	std::string_view broadcastType() const override { return Names_Broadcast::ClearBundlesCache; }
	Task<bool> HandleBroadcastAsync(Broadcast_Vopa_Dto_Client_Side broadcast) override;

private:
	Facade& _facade;
};

// Keeps the player out until he gets the new version.
class Handler_Force_Game_Update_Broadcast : public IBroadcastHandler
{
public:
	struct Payload
	{
		std::string newVersion;

		static void Fields(auto&& field, auto& payload) { field("newVersion", payload.newVersion); }
	};

	explicit Handler_Force_Game_Update_Broadcast(Facade& facade) : _facade(facade) {}

	std::string_view broadcastType() const override { return Names_Broadcast::ForceUpdate; }
	Task<bool> HandleBroadcastAsync(Broadcast_Vopa_Dto_Client_Side broadcast) override;

private:
	Facade& _facade;
};

// The broadcasts that act on the game itself. Each start asks twice whether it may go on: before the content is loaded,
// and when all of it is there. The first call only finds broadcasts when the game has started before in the same run:
// otherwise their list isn't loaded yet.
class Proxy_Technical_Broadcast_Handler : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Technical_Broadcast_Handler";
	explicit Proxy_Technical_Broadcast_Handler(Facade& facade) : Proxy(Name, facade) {}

	Task<bool> HandlePreloadingBroadcasts() { return HandleBroadcastsForHandler(preloadingHandler); }
	Task<bool> HandlePostloadingBroadcasts() { return HandleBroadcastsForHandler(postloadingHandler); }
	Task<bool> HandleBroadcastsForHandler(IBroadcastHandler& handler);

private:
	Handler_Clear_Bundles_Cache_Broadcast preloadingHandler{facade};
	Handler_Force_Game_Update_Broadcast postloadingHandler{facade};
};
