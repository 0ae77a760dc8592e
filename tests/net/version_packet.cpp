/*
 * Checks how a version answer judges the app's own version, and how its limits get into the
 * preferences.
 */
#include "net/version_packet.h"

#include "engine_test.h"
#include "platform/data/storage.h"

using Version_Packet = Engine_Test;

TEST_F(Version_Packet, TellsWhetherTheAppMustBeUpdated)
{
	using enum VersionResponse::VersionCheckResult;
	VersionResponse answer;
	EXPECT_EQ(answer.GetVersionCheckResult("1.0.0"), None);

	// Each limit belongs to the stricter side: 1.4.0 still forces an update and 1.6.0 still offers
	// one. The parts are compared as numbers; as text, 1.10.0 would come before 1.4.0 and be
	// forced.
	answer.optionData = ResOptionData{.VersionAosMin = "1.4.0", .VersionAosMax = "1.6.0", .UrlAos = ""};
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
	EXPECT_EQ(answer.GetVersionCheckResult("0.0.1"), ForceUpdate);
	EXPECT_EQ(answer.GetVersionCheckResult("0.0.2"), None);
}

TEST_F(Version_Packet, RemembersTheLimits)
{
	VersionResponse answer;
	answer.SaveInfo_Version();
	// An answer without option data must leave no limit behind.
	EXPECT_FALSE(preferences::Has("bs_min_version"));
	answer.optionData = ResOptionData{.VersionAosMin = "1.4.0", .VersionAosMax = "1.6.0"};
	answer.SaveInfo_Version();
	EXPECT_EQ(preferences::GetText("bs_min_version"), "1.4.0");
	EXPECT_EQ(preferences::GetText("bs_max_version"), "1.6.0");
}
