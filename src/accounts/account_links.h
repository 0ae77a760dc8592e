#pragma once

#include "accounts/sync_records.h"
#include "core/facade.h"
#include "platform/app/task.h"

// Links the game with an account that the player has elsewhere. On another phone he signs in with it, and his stories
// are there.
namespace Binding_Profiles
{
// The kinds that can be linked, in the order in which they are offered.
std::vector<BraskSNType> GetAvailableSocialNetworks(const Facade& facade);
// Whether the game is linked with an account of one of these kinds.
bool IsLoggedIn(const Facade& facade);

// Signs the player in and links the game with his account. When that account has a saved state of its own, he chooses
// between that one and the phone's. With forceResolutionToServer he isn't asked and gets the account's state. After a
// success, reload the lobby, because the phone's state may have been replaced.
Task<BindResult> BindSocialNetwork(BraskSNType kind, Facade& facade, bool forceResolutionToServer = false);
// Signs the phone out. The linked account keeps its data, and the phone continues with a copy as a new player. Returns
// false when that fails.
Task<bool> UnbindSocialNetwork(Facade& facade);
// Called after each login: takes over from the server which player this phone belongs to and how he is linked.
void RefreshPlayer(Facade& facade);
}
