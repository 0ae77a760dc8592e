/*
 * Checks how the client keeps the server's version data and what it uses without them. The proxy
 * asks the test back end, holds the answer for later calls and also stores the version for a new
 * proxy. The version becomes part of the address of each asset bundle.
 */
#include "net/config_server.h"

#include "back_end_test.h"
#include "core/app/build_info.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
struct Config_Server : Back_End_Test
{
	Facade facade;
	Proxy_Config_Server_Data config{facade};
	const std::string bundles = Defines::Environment().CdnUrl + "bundles/android/";
};
}

TEST_F(Config_Server, KeepsTheAnswerOfTheServer)
{
	backEnd.Write("data/version.json", R"({"specVersion": 7})");
	const std::string build = Builder::BuildInfo::BuildNumber();
	// Before the first answer the build number takes the place of the version.
	EXPECT_EQ(config.GetAssetBundleUrl("covers/waltz1"), bundles + build + "/covers/waltz1");
	EXPECT_EQ(Await(config.GetServerData()).VersionData->specVersion, 7);
	EXPECT_EQ(config.GetAssetBundleUrl("covers/waltz1"), bundles + "7/covers/waltz1");
	EXPECT_EQ(Proxy_Config_Server_Data(facade).GetSpecVersion(), 7) << "the next run may not reach the server";

	backEnd.Write("data/version.json", R"({"specVersion": 1})");
	// GetServerData returns the kept answer, still 7. Only UpdateConfigData asks again.
	EXPECT_EQ(Await(config.GetServerData()).VersionData->specVersion, 7);
	Await(config.UpdateConfigData());
	// With 1 from the server, the build number is the version expected here.
	EXPECT_EQ(std::to_string(config.GetSpecVersion()), build);
	EXPECT_EQ(config.GetCountryCode(), "en");
}

TEST_F(Config_Server, HasDefaultsWhileTheServerIsAway)
{
	// Only the first request is refused, so the second call below succeeds.
	backEnd.SetFaults(R"({"/command/version": {"status": 503, "times": 1}})");
	const Data_Config_Server defaults = Await(config.GetServerData());
	EXPECT_EQ(defaults.syncApiServerPeriodSec, 10);
	EXPECT_FALSE(defaults.VersionData);
	EXPECT_FALSE(defaults.hasUserMessage());
	EXPECT_THAT(defaults.ToString(), HasSubstr("\"syncApiServerPeriodSec\": 10"));
	// The defaults are not kept as an answer, which lets the next call ask the server again.
	EXPECT_FALSE(config.isInitialized());
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Service Unavailable"),
									HasSubstr("Couldn't load config from " + backEnd.Address() + "command/version")));

	EXPECT_TRUE(Await(config.GetServerData()).VersionData) << "a refusal is no silence";
}

TEST_F(Config_Server, RemembersTheModeOfTheDevelopmentTools)
{
	EXPECT_FALSE(Mode_Code_Server::isCode());
	Mode_Code_Server::SetIsCode(true);
	EXPECT_EQ(Mode_Code_Server::GetNameForIsCode(Mode_Code_Server::isCode()), "CODE");
}
