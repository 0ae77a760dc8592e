#pragma once

#include "platform/app/device.h"

// The phone's Android API level: 29 in "Android OS 10 / API-29 (QP1A)". None for other systems.
std::optional<int> AndroidSDKVersion(std::string_view operatingSystem = device::OperatingSystem());

// Whether the game may show notifications of its own: on every phone but those with Android 7.0 (API level 24).
bool IsLocalNotificationEnabled(std::string_view operatingSystem = device::OperatingSystem());
