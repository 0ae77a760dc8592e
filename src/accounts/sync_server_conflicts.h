#pragma once

#include "accounts/sync_records.h"
#include "core/facade.h"
#include "platform/app/task.h"

// A sync server may say that another state of the player counts. The game is left then, takes that state over, and
// begins anew.
namespace Resolution_Conflicts
{
// For analytics: another phone has taken the player's account over. With the kind of account that he is linked with.
inline constexpr Topic<std::string> DeviceKnockedOut{"DeviceKnockedOut"};

// One of the states that the server names stays, by the rules or as the player wants. False when nothing came of it.
Task<bool> ResolveStateConflictAndSynchronizeGameStateAsync(Conflict_Brask_Rest_Bind conflict, Facade& facade);
// The same without a choice: not the phone's.
Task<bool> ForceResolveToServer(Conflict_Brask_Rest_Bind conflict, Facade& facade);

// Takes down what the player is in, because it may not be his for long.
Task<> UnloadAfterSocialNetworkError(Facade& facade);
Task<> ReloadAfterSocialNetworkError(Facade& facade);
}
