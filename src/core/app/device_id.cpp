/*
 * Keeps the device's identifier in the preferences. The first GetDeviceId stores device::Id() if
 * nothing is there yet, and later calls return the stored text.
 */
#include "core/app/device_id.h"

#include "platform/app/device.h"
#include "platform/data/storage.h"

namespace
{
constexpr const char* PrefsTag = "device_guid";

std::optional<std::string> lastUsedId;
}

std::string Storage_Device_Id::GetDeviceId()
{
	if (!HasDeviceId())
		SetDeviceId(device::Id());
	return preferences::GetText(PrefsTag);
}

bool Storage_Device_Id::HasDeviceId()
{
	return preferences::Has(PrefsTag);
}

void Storage_Device_Id::SetDeviceId(const std::string& guid)
{
	preferences::SetText(PrefsTag, guid);
	// Kept in memory only, so it is none again after a restart.
	lastUsedId = guid;
}

std::optional<std::string> Storage_Device_Id::GetLastUsedId()
{
	return lastUsedId;
}
