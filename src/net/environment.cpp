#include "net/environment.h"

#include "core/device_id.h"
#include "platform/assets.h"
#include "platform/text.h"

namespace
{
std::shared_ptr<EnvironmentData> Settings()
{
	return LoadRecord<EnvironmentData>("environment");
}

// As in "http://127.0.0.1:7410/".
std::string ServerOf(std::string_view address)
{
	const std::size_t host = address.find("//") + 2;
	return std::string(address.substr(0, address.find('/', host) + 1));
}
}

std::string EnvironmentData::ToString() const
{
	return Format("{0}://{1}:{2}", UseSsl ? "https" : "http", ServerHost, ServerPort);
}

void EnvironmentData::AfterReading()
{
	UDID = Storage_Device_Id::GetDeviceId();
}

const EnvironmentData& Defines::Environment()
{
	return *Settings();
}

void Defines::UseBackEnd(std::string_view address)
{
	std::string settings = LoadSettings("environment").value();
	const std::string server = ServerOf(json::ReadRecord<EnvironmentData>(settings).value().CommandUrl);
	for (std::size_t at = 0; (at = settings.find(server, at)) != std::string::npos; at += address.size())
		settings.replace(at, server.size(), address);
	*Settings() = json::ReadRecord<EnvironmentData>(settings).value();
}

std::string Utils_Protocol::GetPlatform(device::Platform platform)
{
	switch (platform)
	{
	case device::Platform::android:
		return "Android";
	case device::Platform::iphone:
		return "iOS";
	default:
		throw std::runtime_error("Unsupported platform " + device::PlatformName());
	}
}

std::string Utils_Protocol::GetVersion(device::Platform platform)
{
	return GetPlatform(platform) + "|" + device::AppVersion();
}
