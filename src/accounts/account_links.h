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
// Whether one of them is.
bool IsLoggedIn(const Facade& facade);

// Lets the player sign in. When his account has a state of its own, he keeps that one or the phone's. With the other
// state, the game has to start anew. With forceResolutionToServer he isn't asked, and gets the state of that account.
Task<BindResult> BindSocialNetwork(BraskSNType kind, Facade& facade, bool forceResolutionToServer = false);
// The phone leaves the account, which keeps all that it has, and goes on with the same stories as a player of its own.
// False when nothing has changed.
Task<bool> UnbindSocialNetwork(Facade& facade);
// After each login: the server knows whose phone this is, and what leads to his account.
void RefreshPlayer(Facade& facade);
}
