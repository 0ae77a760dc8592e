#pragma once

#include "core/storage/sync_request.h"
#include "platform/app/async.h"

// Keeps the player's state on the game server up to date. Features say that something has changed by a
// Config_Synchronization_Request, and need to know nothing else:
//	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
// One that must not go on before the server has everything waits for it:
//	if (!co_await Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync())
class Mediator_Synchronization_Wrapper : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Synchronization_Wrapper";
	explicit Mediator_Synchronization_Wrapper(Facade& facade) : Mediator(Name, facade) {}

	// Sends what has changed at once, after a save that is on its way. True when the server has everything.
	Task<bool> SendPartialStateImmediatelyAsync();
};
