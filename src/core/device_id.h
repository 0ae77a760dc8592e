#pragma once

#include <string>

// The identifier of this device in packets and in the cloud save. Once stored it never changes, whatever the device
// says of itself later.
namespace Storage_Device_Id
{
std::string GetDeviceId();
void SetDeviceId(const std::string& guid);
}
