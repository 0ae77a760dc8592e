/*
 * Asks the command server for its version data and keeps the answer for the rest of the run.
 * GetServerData calls UpdateConfigData while nothing is stored; that awaits GetConfig, which posts
 * the request and builds the record. The version number also goes to the preferences, from which
 * GetSpecVersion and the bundle addresses take it, so they work before the server answers. The
 * code mode at the end is a separate stored switch.
 */
#include "net/config_server.h"

#include "core/app/build_info.h"
#include "core/made_at_start.h"
#include "net/environment.h"
#include "platform/app/clock.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "platform/services/crash_report.h"

static const Made_At_Start<Proxy_Config_Server_Data> serverData;

namespace
{
constexpr char is_code_key[] = "config_server_is_code";
constexpr char content_version_key[] = "content_version";
// In seconds. A request that fails sooner was refused or couldn't reach the server, and the next one may well succeed.
constexpr double silence = 2;

// The answer also carries the server's message to the player, if there is one.
struct Version_Answer : VersionResponse
{
	Message_Config_Server_User messageToClient;

	static void Fields(auto&& field, auto& answer)
	{
		VersionResponse::Fields(field, answer);
		field("messageToClient", answer.messageToClient);
	}
};

Task<Data_Config_Server> GetConfig()
{
	const VersionRequest request;
	// A failed exchange doesn't throw here but gives a default answer, so result() must be checked
	// before its fields are used.
	const auto answer = co_await NetWorkController::AsyncPost<Version_Answer>(request);
	if (!answer.result())
		throw std::runtime_error("Couldn't load config from " + request.url);
	Data_Config_Server config;
	config.broApiServer = config.syncApiServer = config.promoApiServer = Defines::Environment().FormUrl;
	// This keeps only the VersionResponse part of the answer, so the message is copied separately.
	config.VersionData = answer;
	config.messageToClient = answer.messageToClient;
	config.versionTime = RealTime();
	co_return config;
}
}

Task<Data_Config_Server> Proxy_Config_Server_Data::GetServerData(bool isNeeded)
{
	if (!data)
	{
		const double start = RealTime();
		const Task<> answer = UpdateConfigData();
		if (isNeeded || !isSilent)
		{
			co_await answer;
			// A refusal after 0.5 seconds leaves this false, and the next call waits again; a
			// timeout after 15 sets it.
			isSilent = RealTime() - start > silence;
		}
	}
	co_return data.value_or(Data_Config_Server());
}

Task<> Proxy_Config_Server_Data::UpdateConfigData()
{
	try
	{
		// The assignment happens only after GetConfig succeeds, so an exception leaves the last
		// answer in place.
		data = co_await GetConfig();
		preferences::SetInt(content_version_key, data->VersionData->specVersion);
	}
	catch (const std::exception& error)
	{
		EngineException(error);
	}
}

std::string Proxy_Config_Server_Data::GetCountryCode() const
{
	return data && !data->countryCode.empty() ? data->countryCode : "en";
}

int Proxy_Config_Server_Data::GetSpecVersion() const
{
	// 0 and 1 count as no version: a stored 1 with the build number "57" gives 57.
	const int version = preferences::GetInt(content_version_key);
	return version != 0 && version != 1 ? version : ParseInt(Builder::BuildInfo::BuildNumber()).value_or(0);
}

std::string Proxy_Config_Server_Data::AssetBundleUri() const
{
	return Format("{0}bundles/{1}/{2}", Defines::Environment().CdnUrl, Defines::platform, GetSpecVersion());
}

std::string Proxy_Config_Server_Data::GetAssetBundleUrl(std::string_view bundleName) const
{
	return AssetBundleUri() + "/" + std::string(bundleName);
}

bool Mode_Code_Server::isCode()
{
	if (!preferences::Has(is_code_key))
		SetIsCode(false);
	return preferences::GetInt(is_code_key) != 0;
}

void Mode_Code_Server::SetIsCode(bool isCode)
{
	preferences::SetInt(is_code_key, isCode);
}

std::string Mode_Code_Server::GetNameForIsCode(bool isCode)
{
	return isCode ? "CODE" : "BUNDLE";
}

std::string Mode_Code_Server::GetName()
{
	return GetNameForIsCode(isCode());
}
