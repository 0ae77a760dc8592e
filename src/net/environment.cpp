/*
 * Gives access to the record of server settings and derives addresses from it. Environment() hands
 * out a reference to the record, and UseBackEnd overwrites that record in place after exchanging
 * the server in the settings' text. ServerOf and UseGameServer take addresses apart for this. The
 * protocol functions build configuration addresses from the platform, the app's version and the
 * environment's name.
 */
#include "net/environment.h"

#include "core/app/device_id.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "platform/net/assets.h"

#include <algorithm>
#include <tuple>

namespace
{
constexpr std::string_view available_environments[] = {"DEV", "TEST", "RC", "PROD"};

std::shared_ptr<EnvironmentData> Settings()
{
	return LoadRecord<EnvironmentData>("environment");
}

// The part of an address that names the server, as in "http://127.0.0.1:7410/".
std::string ServerOf(std::string_view address)
{
	// The address needs a "/" after the host: without one, npos + 1 wraps to 0 and the result is
	// empty.
	const std::size_t host = address.find("//") + 2;
	return std::string(address.substr(0, address.find('/', host) + 1));
}

// Sets the address of the game server, which the settings keep in parts.
void UseGameServer(EnvironmentData& environment, std::string_view address)
{
	const std::size_t begin = address.find("//") + 2;
	const std::string_view server = address.substr(begin, address.find('/', begin) - begin);
	const std::size_t endOfIpV6 = server.find(']') + 1; // 0 without an IPv6 address.
	// The search starts behind the "]" so that colons inside an IPv6 address aren't taken for the
	// port's. For "[::1]:7410" it starts at 5, finds the colon there, and the host is "[::1]".
	// Without a colon, min turns npos into the whole length.
	const std::size_t port = std::min(server.find(':', endOfIpV6), server.size());
	environment.UseSsl = address.starts_with("https");
	environment.ServerHost = server.substr(0, port);
	environment.ServerPort = port < server.size() ? ParseInt(server.substr(port + 1)).value_or(0)
							 : environment.UseSsl ? 443
												  : 80;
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

bool EnvironmentData::operator==(const EnvironmentData& other) const
{
	// The tuples hold references, so nothing is copied. FormUrl, AppId, NetworkKey and the flags
	// other than UseSsl don't take part: records that differ only in these are equal.
	const auto identity = [](const EnvironmentData& data) {
		return std::tie(data.Name, data.CommandUrl, data.CdnUrl, data.PaymentUrl, data.ReportUrl, data.ServerHost,
			data.ServerPort, data.ServerKey, data.UDID, data.UseSsl);
	};
	return identity(*this) == identity(other);
}

const EnvironmentData& Defines::Environment()
{
	return *Settings();
}

void Defines::UseBackEnd(std::string address)
{
	// The text replaced below ends with "/", so its replacement must too, or the host would run
	// into the path.
	if (!address.ends_with('/'))
		address += '/';
	std::string settings = LoadSettings("environment").value();
	// The old server comes from the text that is searched, not from the record in use, which may
	// name another one after an earlier call.
	const std::string server = ServerOf(json::ReadRecord<EnvironmentData>(settings).value().CommandUrl);
	// Continuing behind the inserted address keeps the loop from finding the server again inside
	// its own replacement, as when both are equal.
	for (std::size_t at = 0; (at = settings.find(server, at)) != std::string::npos; at += address.size())
		settings.replace(at, server.size(), address);
	EnvironmentData& environment = *Settings();
	environment = json::ReadRecord<EnvironmentData>(settings).value();
	// The host, port and UseSsl are separate fields that the replacement of whole addresses can't
	// reach. They must be set after the record is assigned, which would overwrite them.
	UseGameServer(environment, address);
	// A back end on this very device needs no network.
	if (address.starts_with("http://127.") || address.starts_with("http://[::1]"))
		device::SetNetworkReachable(true);
}

std::string Defines::AddressOf(std::string_view link)
{
	return link.starts_with('/') ? ServerOf(Environment().CommandUrl) + std::string(link.substr(1)) : std::string(link);
}

std::string Defines::GetMacAddress(const std::vector<device::Network_Interface>& interfaces)
{
	// The first match ends the search, so an "en0" without an address gives an empty result even
	// if a later interface has one.
	const auto found = std::ranges::find_if(interfaces,
		[](const auto& connection) { return connection.description == "en0" || !connection.address.empty(); });
	return found != interfaces.end() ? found->address : "";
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
		throw std::runtime_error("Unsupported platform " + EnumName(platform));
	}
}

std::string Utils_Protocol::GetVersion(device::Platform platform)
{
	return GetPlatform(platform) + "|" + device::AppVersion();
}

Utils_Protocol::Configuration_Network Utils_Protocol::Configuration_Story_Network()
{
	return {.project = "story", .baseConfigServerUrls = {Defines::Environment().CommandUrl}};
}

std::vector<std::string> Utils_Protocol::GetConfigServerUrls(const Configuration_Network& configuration,
	bool isCodeServer, std::string_view environment, device::Platform platform)
{
	// The comparison is exact, so "prod" throws as well.
	if (std::ranges::find(available_environments, environment) == std::end(available_environments))
		throw std::invalid_argument("Unknown environment " + std::string(environment));
	const std::string path = Format("/{0}{1}/conf/{2}/{3}/{4}", configuration.project, isCodeServer ? "-code" : "",
		Culture().ToUpper(GetPlatform(platform)), GetVersion(platform), environment);
	std::vector<std::string> urls;
	for (const std::string& server : configuration.baseConfigServerUrls)
		urls.push_back(server + path);
	return urls;
}
