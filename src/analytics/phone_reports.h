#pragma once

#include "core/notification.h"

#include <string>

// What only a phone could tell: here are no messages on the phone, and the game server asks no phone to leave its
// account.
namespace phone_reports
{
inline constexpr Topic<bool> NotificationPermissionResult{"DRAVO_NotificationPermissionResult"};
// With the kind of account, as in "Google Play".
inline constexpr Topic<std::string> DeviceKnockedOut{"DeviceKnockedOut"};
inline constexpr Topic<std::string> ErrorSigningInSocialNetwork{"ErrorSigningInSocialNetwork"};
}
