/*
 * Checks the addresses built for the servers, the comparison of environments, the choice of a
 * device address and the network state for a local back end. The tests call static functions, so
 * changes to the environment are shared by the whole process.
 */
#include "net/environment.h"

#include "engine_test.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
struct Environment : Engine_Test
{};
}

TEST_F(Environment, NamesTheServersThatKeepConfigurations)
{
	using namespace Utils_Protocol;
	EXPECT_THAT(GetConfigServerUrls(Configuration_Story_Network(), false, "PROD"),
		ElementsAre(Defines::Environment().CommandUrl + "/story/conf/ANDROID/Android|1.0.0/PROD"));
	// Gives one URL for each base, in the same order. The flag "true" turns the project "story"
	// into "story-code".
	const Configuration_Network two{.project = "story", .baseConfigServerUrls = {"https://a", "https://b"}};
	EXPECT_THAT(GetConfigServerUrls(two, true, "DEV", device::Platform::iphone),
		ElementsAre("https://a/story-code/conf/IOS/iOS|1.0.0/DEV", "https://b/story-code/conf/IOS/iOS|1.0.0/DEV"));

	// Returns the text of the exception, so both refusals can be compared as strings.
	const auto errorOf = [&](std::string_view environment, device::Platform platform) -> std::string {
		try
		{
			return GetConfigServerUrls(two, false, environment, platform).front();
		}
		catch (const std::exception& error)
		{
			return error.what();
		}
	};
	EXPECT_EQ(errorOf("STAGE", device::Platform::android), "Unknown environment STAGE");
	EXPECT_EQ(errorOf("TEST", device::Platform::other), "Unsupported platform other");
}

TEST_F(Environment, IsTheSameForTheSameServers)
{
	EnvironmentData other = Defines::Environment();
	// IsLocal plays no part in the comparison, but the port does.
	other.IsLocal = !other.IsLocal;
	EXPECT_EQ(other, Defines::Environment());
	other.ServerPort = 1;
	EXPECT_NE(other, Defines::Environment());
}

TEST_F(Environment, KnowsThePhysicalAddressOfTheDevice)
{
	// An entry without an address doesn't end the search, and "other" comes too late to be taken.
	EXPECT_EQ(Defines::GetMacAddress({{.name = "lo"}, {.address = "00:1B:44:11:3A:B7"}, {.address = "other"}}),
		"00:1B:44:11:3A:B7");
	EXPECT_EQ(Defines::GetMacAddress({{.description = "en0"}, {.address = "other"}}), "");
	EXPECT_EQ(Defines::GetMacAddress({}), "");
}

TEST_F(Environment, NeedsNoNetworkForABackEndOnTheDevice)
{
	device::SetNetworkReachable(false);
	Defines::UseBackEnd("http://192.0.2.1:80/");
	EXPECT_FALSE(device::IsNetworkReachable());
	for (const std::string address : {"http://127.0.0.1:80", "http://[::1]:80"})
	{
		// Set again in each round, because the round before has made the network reachable.
		device::SetNetworkReachable(false);
		Defines::UseBackEnd(address);
		EXPECT_TRUE(device::IsNetworkReachable());
		EXPECT_EQ(Defines::Environment().CommandUrl, address + "/command/");
		EXPECT_EQ(Defines::Environment().ToString(), address);
	}
	// Takes back the forced state.
	device::SetNetworkReachable({});
}
