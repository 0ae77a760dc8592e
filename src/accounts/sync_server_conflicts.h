#pragma once

#include "accounts/sync_records.h"
#include "core/facade.h"
#include "platform/app/task.h"

// A sync server may say that another state of the player counts. Then the lobby or chapter is unloaded, that state is
// taken over, and the game starts anew.
namespace Resolution_Conflicts
{
// For analytics: another phone has taken the player's account over. With the kind of account that he is linked with.
inline constexpr Topic<std::string> DeviceKnockedOut{"DeviceKnockedOut"};

// Chooses one of the conflicting states, by the rules or by asking the player, and applies it. Returns false when that
// fails.
Task<bool> ResolveStateConflictAndSynchronizeGameStateAsync(Conflict_Brask_Rest_Bind conflict, Facade& facade);
// The same without a choice: the server's state replaces the phone's.
Task<bool> ForceResolveToServer(Conflict_Brask_Rest_Bind conflict, Facade& facade);

// Unloads the lobby or the chapter, because the state behind it may be replaced.
Task<> UnloadAfterSocialNetworkError(Facade& facade);
Task<> ReloadAfterSocialNetworkError(Facade& facade);
}
