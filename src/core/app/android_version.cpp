/*
 * Finds the Android API level after the first dash of the system's name; an unknown level counts
 * as one that allows notifications.
 */
#include "core/app/android_version.h"

#include "platform/data/text.h"

std::optional<int> AndroidSDKVersion(std::string_view operatingSystem)
{
	const auto dash = operatingSystem.find('-');
	return dash == operatingSystem.npos ? std::nullopt : ParseInt(operatingSystem.substr(dash + 1, 3));
}

bool IsLocalNotificationEnabled(std::string_view operatingSystem)
{
	return device::GetPlatform() != device::Platform::android || AndroidSDKVersion(operatingSystem) != 24;
}
