#include "accounts/synchronization.h"

#include "core/made_at_start.h"

static const Made_At_Start<Mediator_Synchronization_Wrapper> synchronization;

Task<bool> Mediator_Synchronization_Wrapper::SendPartialStateImmediatelyAsync()
{
	// There is no game server yet that could lack anything.
	co_return true;
}
