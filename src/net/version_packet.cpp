/*
 * Grades an app version against the two limits in the server's answer, and copies those limits
 * into the preferences when the answer has options.
 */
#include "net/version_packet.h"

#include "core/app/version.h"
#include "platform/data/storage.h"

VersionResponse::VersionCheckResult VersionResponse::GetVersionCheckResult(std::string_view currentVersion) const
{
	const Version current = Version::FromString(currentVersion).value();
	// A limit that can't be read counts as older than every version of the app.
	const auto reaches = [&](const std::string& limit) {
		return Version::FromString(limit).value_or(Version{0, 0, 1}) >= current;
	};
	// The stricter limit goes first: with limits 1.2.0 and 1.5.0, version 1.2.0 gets ForceUpdate,
	// 1.4.0 OfferUpdate and 1.6.0 None.
	if (reaches(optMinVersion()))
		return VersionCheckResult::ForceUpdate;
	return reaches(optMaxVersion()) ? VersionCheckResult::OfferUpdate : VersionCheckResult::None;
}

void VersionResponse::SaveInfo_Version() const
{
	if (!optionData)
		return;
	preferences::SetText("bs_min_version", optionData->VersionAosMin);
	preferences::SetText("bs_max_version", optionData->VersionAosMax);
}
