#pragma once

#include "core/notification.h"

#include <string>

// What only a phone could tell: here it shows no messages of the game, and signing in never fails.
namespace phone_reports
{
inline constexpr Topic<bool> NotificationPermissionResult{"DRAVO_NotificationPermissionResult"};
// With the kind of account, as in "Google Play".
inline constexpr Topic<std::string> ErrorSigningInSocialNetwork{"ErrorSigningInSocialNetwork"};
}
