#pragma once

#include "core/facade.h"
#include "net/version_packet.h"

// The configuration that the command server sends at the start of a run. It is requested once and kept.

// A message that the player must see before the game starts. With the type "error" the game does not start.
struct Message_Config_Server_User
{
	std::string type;
	std::string message;

	static void Fields(auto&& field, auto& record)
	{
		field("type", record.type);
		field("message", record.message);
	}
};

struct Data_Config_Server
{
	// The servers of net/client_request.h. As long as nobody names one, its requests fail.
	std::string bundleApiServer;
	std::string promoApiServer;
	std::string syncApiServer;
	std::string broApiServer;
	std::string testerLogServer;
	// Seconds between two partial cloud saves.
	int syncApiServerPeriodSec = 10;

	Message_Config_Server_User messageToClient;
	std::string countryCode;

	// The game doesn't use these.
	std::string bundleCloudRoot;
	std::string bundleCloudRootAlt;
	std::int64_t timestamp = 0;
	int switchAltTimeoutSec = 20;

	// None when the server didn't answer.
	std::optional<VersionResponse> VersionData;
	// When VersionData arrived, by RealTime().
	double versionTime = 0;

	bool hasUserMessage() const { return !messageToClient.message.empty() && !messageToClient.type.empty(); }
	// For the log.
	std::string ToString() const { return json::WriteRecord(*this, true); }

	static void Fields(auto&& field, auto& record)
	{
		field("versionTime", record.versionTime, not_stored);
		field("bundleApiServer", record.bundleApiServer);
		field("bundleCloudRoot", record.bundleCloudRoot);
		field("bundleCloudRootAlt", record.bundleCloudRootAlt);
		field("promoApiServer", record.promoApiServer);
		field("syncApiServer", record.syncApiServer);
		field("broApiServer", record.broApiServer);
		field("testerLogServer", record.testerLogServer);
		field("syncApiServerPeriodSec", record.syncApiServerPeriodSec);
		field("timestamp", record.timestamp);
		field("messageToClient", record.messageToClient);
		field("countryCode", record.countryCode);
		field("switchAltTimeoutSec", record.switchAltTimeoutSec);
		field("VersionData", record.VersionData);
	}
};

class Proxy_Config_Server_Data : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Config_Server_Data";
	explicit Proxy_Config_Server_Data(Facade& facade) : Proxy(Name, facade) {}

	// Returns the server's answer. While there is none, each call asks again, and returns the defaults when that fails.
	// If the server was silent before, only calls with isNeeded wait for it; the others return the defaults at once.
	Task<Data_Config_Server> GetServerData(bool isNeeded = false);
	// Asks again. A failure is logged, and the last answer stays.
	Task<> UpdateConfigData();
	bool isInitialized() const { return data.has_value(); }

	// "en" when the server names no country.
	std::string GetCountryCode() const;
	// The content version that the server last named, even in an earlier run; else the build number.
	int GetSpecVersion() const;
	// The address of a bundle on the content server, and the folder of them all.
	std::string GetAssetBundleUrl(std::string_view bundleName) const;
	std::string AssetBundleUri() const;

	// None until the server has answered.
	std::optional<Data_Config_Server> data;
	// Whether the last request waited long. It is reset at each start of the game, to give the server another chance.
	bool isSilent = false;
};

// A switch of the development tools between two kinds of configuration server. Nothing else reads it.
namespace Mode_Code_Server
{
bool isCode();
void SetIsCode(bool isCode);
std::string GetNameForIsCode(bool isCode);
std::string GetName();
}
