#pragma once

#include "platform/app/device.h"
#include "platform/data/field_marks.h"

#include <string>
#include <string_view>
#include <vector>

// The addresses of the game's servers, and the names and keys that they know the game by. All of it is read from the
// settings "environment", whose defaults name the local back end.

struct EnvironmentData
{
	std::string Name;
	// The addresses of servers end with "/".
	std::string CommandUrl;
	std::string CdnUrl;
	std::string PaymentUrl;
	std::string ReportUrl;
	// For requests that are forms (net/client_request.h). This address has no "/" at its end.
	std::string FormUrl;
	// The game server.
	std::string ServerHost;
	int ServerPort = 443;
	std::string ServerKey;
	// The device's id, the only value that isn't in the file.
	std::string UDID;
	bool UseSsl = true;

	// Takes bundles from the program itself, not from the content server.
	bool IsLocal = false;
	// Opens the shop without asking the store for its products.
	bool SkipInitStore = false;
	bool IapFaildForce = false;

	// The command server knows the game by this name, and reads packets with this key of 16 characters.
	std::string AppId;
	std::string NetworkKey;
	// Pages that answer whenever the device is online.
	std::vector<std::string> InternetConnectionCheckAddresses;
	// Pages that the player can open.
	std::string termsOfServiceURL;
	std::string privacyPoliceURL;
	std::string facebookFanPageURL;
	std::string IosSubscriptionURL;
	// The server that gives the product analytics their time. Empty for the phone's own clock.
	std::string AnalyticsTimeServer;

	// The address of the game server.
	std::string ToString() const;
	void AfterReading();
	// Whether both name the same servers and the same device.
	bool operator==(const EnvironmentData& other) const;

	static void Fields(auto&& field, auto& environment)
	{
		field("Name", environment.Name);
		field("CommandUrl", environment.CommandUrl);
		field("CdnUrl", environment.CdnUrl);
		field("PaymentUrl", environment.PaymentUrl);
		field("ReportUrl", environment.ReportUrl);
		field("FormUrl", environment.FormUrl);
		field("ServerHost", environment.ServerHost);
		field("ServerPort", environment.ServerPort);
		field("ServerKey", environment.ServerKey);
		field("UDID", environment.UDID, not_stored);
		field("UseSsl", environment.UseSsl);
		field("IsLocal", environment.IsLocal);
		field("SkipInitStore", environment.SkipInitStore);
		field("IapFaildForce", environment.IapFaildForce);
		field("AppId", environment.AppId);
		field("NetworkKey", environment.NetworkKey);
		field("InternetConnectionCheckAddresses", environment.InternetConnectionCheckAddresses);
		field("termsOfServiceURL", environment.termsOfServiceURL);
		field("privacyPoliceURL", environment.privacyPoliceURL);
		field("facebookFanPageURL", environment.facebookFanPageURL);
		field("IosSubscriptionURL", environment.IosSubscriptionURL);
		field("AnalyticsTimeServer", environment.AnalyticsTimeServer);
	}
};

namespace Defines
{
constexpr char platform[] = "android";
// Seconds until a packet times out.
constexpr double NET_TIMEOUT = 15;

const EnvironmentData& Environment();
// Replaces the address of the back end in all settings with another one, as in "http://127.0.0.1:41234/".
void UseBackEnd(std::string address);
// The whole address of a link. One that begins with "/" leads to a page of the back end.
std::string AddressOf(std::string_view link);

// The MAC address of the device's first network interface that has one, or is "en0"; empty when there is none.
std::string GetMacAddress(const std::vector<device::Network_Interface>& interfaces = device::NetworkInterfaces());
}

namespace Utils_Protocol
{
// "Android" or "iOS". Throws for other platforms, for which the game has no servers.
std::string GetPlatform(device::Platform platform = device::GetPlatform());
// The platform and the app's version, as in "Android|1.2.3".
std::string GetVersion(device::Platform platform = device::GetPlatform());

// A project, and the servers that keep its configurations.
struct Configuration_Network
{
	std::string project;
	std::vector<std::string> baseConfigServerUrls;
};
Configuration_Network Configuration_Story_Network();
// Where the configuration of a project lies on each server. The environment is "DEV", "TEST", "RC" or "PROD".
std::vector<std::string> GetConfigServerUrls(const Configuration_Network& configuration, bool isCodeServer,
	std::string_view environment, device::Platform platform = device::GetPlatform());
}
