#pragma once

#include "accounts/sync_records.h"
#include "platform/services/social_login.h"

// Signs the player in with his accounts elsewhere, and remembers which of them the game is linked with. Google (G),
// Facebook (F) and Apple (I_S) can do that.
namespace LoginPlatformController
{
// The result's id and token are empty when he cancels.
Task<social_login::Player> Login(BraskSNType kind);
// These also forget the remembered account.
void Logout(BraskSNType kind);
void LogoutAll();

// Remembers the account that the game is linked with, in place of all others.
void SetId(BraskSNType kind, const std::string& id);

// The remembered account, Facebook's before Google's: its id, and whose it is, as in "Google". Empty when there is
// none. The game server never asks for Apple's.
std::string CurrentPlatformId();
std::string CurrentPlatformType();
}
