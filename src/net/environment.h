#pragma once

#include "platform/app/device.h"
#include "platform/data/field_marks.h"

#include <string>
#include <string_view>
#include <vector>

// Where the game finds its servers, and who it is for them. All of it is read from the settings "environment", whose
// defaults name the local back end.

struct EnvironmentData
{
	std::string Name;
	// The addresses of servers end with "/".
	std::string CommandUrl;
	std::string CdnUrl;
	std::string PaymentUrl;
	std::string ReportUrl;
	// Of requests that are forms (net/client_request.h), which bring the "/" themselves.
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
	// By which the product analytics set their clock. Empty for the phone's own.
	std::string AnalyticsTimeServer;

	// The address of the game server.
	std::string ToString() const;
	void AfterReading();
	// Whether both lead the same device to the same servers.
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
// Seconds until the game gives up a packet.
constexpr double NET_TIMEOUT = 15;

const EnvironmentData& Environment();
// Turns every address that names the back end of the settings to another one, as in "http://127.0.0.1:41234/".
void UseBackEnd(std::string address);
// A link that begins with "/" leads to a page of the back end.
std::string AddressOf(std::string_view link);

// The physical address of the device's first connection that has one, or is "en0"; empty when there is none.
std::string GetMacAddress(const std::vector<device::Network_Interface>& interfaces = device::NetworkInterfaces());
}

namespace Utils_Protocol
{
// "Android" or "iOS". The game has no servers for other platforms, which is an error.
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
