#pragma once

#include "core/notification.h"

#include <string>

// Notifications that only a real phone could cause. Here nobody sends them: there are no push notifications, and
// signing in never fails.
namespace phone_reports
{
inline constexpr Topic<bool> NotificationPermissionResult{"DRAVO_NotificationPermissionResult"};
// With the kind of account, as in "Google Play".
inline constexpr Topic<std::string> ErrorSigningInSocialNetwork{"ErrorSigningInSocialNetwork"};
}
