/*
 * Checks how the app's version is compared with the server's two limits.
 */
#include "net/version_packet.h"

#include <gtest/gtest.h>

TEST(Version_Packet, TellsWhetherTheAppMustBeUpdated)
{
	using enum VersionResponse::VersionCheckResult;
	VersionResponse answer;
	EXPECT_EQ(answer.GetVersionCheckResult("1.0.0"), None);

	answer.optionData = ResOptionData{.VersionAosMin = "1.4.0", .VersionAosMax = "1.6.0", .UrlAos = ""};
	// Both limits are inclusive: 1.4.0 is still forced and 1.6.0 still offered. Parts are compared
	// as numbers, so 1.10.0 is above 1.6.0.
	for (const auto& [version, verdict] :
		std::initializer_list<std::pair<const char*, VersionResponse::VersionCheckResult>>{
			{"1.3.9", ForceUpdate},
			{"1.4.0", ForceUpdate},
			{"1.4.1", OfferUpdate},
			{"1.6.0", OfferUpdate},
			{"1.6.1", None},
			{"1.10.0", None},
		})
		EXPECT_EQ(answer.GetVersionCheckResult(version), verdict) << version;

	answer.optionData = ResOptionData{.VersionAosMin = "soon", .VersionAosMax = "", .UrlAos = ""};
	// A minimum that cannot be read acts like 0.0.1, so real versions are not locked out.
	EXPECT_EQ(answer.GetVersionCheckResult("0.0.1"), ForceUpdate);
	EXPECT_EQ(answer.GetVersionCheckResult("0.0.2"), None);
}
