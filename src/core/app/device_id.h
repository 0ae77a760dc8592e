#pragma once

#include <optional>
#include <string>

// The identifier of this device in packets and in the cloud save. Once stored it never changes, whatever the device
// says of itself later.
namespace Storage_Device_Id
{
std::string GetDeviceId();
bool HasDeviceId();
void SetDeviceId(const std::string& guid);
// What was stored in this run; none when the identifier is older.
std::optional<std::string> GetLastUsedId();
}
