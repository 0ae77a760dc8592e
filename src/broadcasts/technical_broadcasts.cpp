/*
 * Runs the broadcasts of a handler's type through that handler, one after the other, and tells the
 * caller whether the start may go on. The first false ends the run, and only the forced update
 * gives it, once its window is up.
 */
#include "broadcasts/technical_broadcasts.h"

#include "assets/bundle_manager.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "ui/messages/update_windows.h"

static const Made_At_Start<Proxy_Technical_Broadcast_Handler> technicalBroadcasts;

Task<bool> Handler_Clear_Bundles_Cache_Broadcast::HandleBroadcastAsync(Broadcast_Vopa_Dto_Client_Side broadcast)
{
	_facade.SendNotification(Command_Clear_Bundles_Cache::ClearBundlesCache);
	// GetBroadcasts leaves out consumed ids, so the next start won't clear the bundles for this
	// broadcast again.
	Get<Proxy_Broadcasts>(_facade).ConsumeBroadcast(broadcast.id);
	co_return true;
}

Task<bool> Handler_Force_Game_Update_Broadcast::HandleBroadcastAsync(Broadcast_Vopa_Dto_Client_Side broadcast)
{
	const auto payload = Extensions_Broadcasts::TryParsePayload<Payload>(broadcast);
	if (!payload)
		co_return true;
	try
	{
		// The start is held back only when the window is really there. An unreadable payload, a
		// null window or an exception lets the player in, as he would otherwise be stuck without
		// an explanation. The broadcast isn't consumed, so it applies again at the next start.
		if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Force_Update_Window>(_facade))
		{
			window->Show(payload->newVersion);
			co_return false;
		}
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "Cannot show force update window: ");
	}
	co_return true;
}

Task<bool> Proxy_Technical_Broadcast_Handler::HandleBroadcastsForHandler(IBroadcastHandler& handler)
{
	for (const auto& broadcast : Get<Proxy_Broadcasts>(facade).GetBroadcasts(handler.broadcastType()))
		// One of the same id may just have been consumed.
		if (!Get<Proxy_Broadcasts>(facade).IsBroadcastConsumed(broadcast.id) &&
			!co_await handler.HandleBroadcastAsync(broadcast))
			co_return false;
	co_return true;
}
