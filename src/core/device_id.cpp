/*
 * Stores the device's identifier in the preferences: the first read saves device::Id(), and later
 * reads return the saved text.
 */
#include "core/device_id.h"

#include "platform/device.h"
#include "platform/storage.h"

namespace
{
constexpr const char* PrefsTag = "device_guid";
}

std::string Storage_Device_Id::GetDeviceId()
{
	if (!preferences::Has(PrefsTag))
		SetDeviceId(device::Id());
	return preferences::GetText(PrefsTag);
}

void Storage_Device_Id::SetDeviceId(const std::string& guid)
{
	preferences::SetText(PrefsTag, guid);
}
