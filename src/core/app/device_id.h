#pragma once

#include <optional>
#include <string>

// The identifier of this device in packets and in the cloud save. Once stored it stays the same, even when device::Id()
// changes.
namespace Storage_Device_Id
{
std::string GetDeviceId();
bool HasDeviceId();
void SetDeviceId(const std::string& guid);
// The identifier, if it was stored in this run; none when it is older.
std::optional<std::string> GetLastUsedId();
}
