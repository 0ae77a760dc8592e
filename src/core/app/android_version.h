#pragma once

#include "platform/app/device.h"

// The number of the Android that the phone runs: 29 in "Android OS 10 / API-29 (QP1A)". None for other systems.
std::optional<int> AndroidSDKVersion(std::string_view operatingSystem = device::OperatingSystem());

// Whether the game may show notifications of its own: on every phone but those with Android 7.0, which is 24.
bool IsLocalNotificationEnabled(std::string_view operatingSystem = device::OperatingSystem());
