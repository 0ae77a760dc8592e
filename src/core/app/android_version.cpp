#include "core/app/android_version.h"

#include "platform/text.h"

std::optional<int> AndroidSDKVersion(std::string_view operatingSystem)
{
	const auto dash = operatingSystem.find('-');
	if (dash == operatingSystem.npos)
		return std::nullopt;
	const auto number = ParseInteger(operatingSystem.substr(dash + 1, 3));
	return number ? std::optional(int(*number)) : std::nullopt;
}

bool IsLocalNotificationEnabled(std::string_view operatingSystem)
{
	return device::GetPlatform() != device::Platform::android || AndroidSDKVersion(operatingSystem) != 24;
}
