/*
 * Converts versions to and from text and compares them number by number.
 */
#include "core/app/version.h"

#include "platform/data/text.h"

const Version Version::Default{1, 0, 0};

std::optional<Version> Version::FromString(std::string_view text)
{
	Version version;
	for (int* number : {&version.major, &version.minor, &version.patch})
	{
		// Without a point, substr takes the whole rest. "1.2" sets major to 1, then minor to 2,
		// and stops with patch still 0.
		const auto point = text.find('.');
		const auto value = ParseInt(text.substr(0, point));
		if (!value)
			return std::nullopt;
		*number = *value;
		if (point == text.npos)
			break;
		text.remove_prefix(point + 1);
	}
	return version;
}

std::string Version::ToString() const
{
	return std::to_string(major) + "." + std::to_string(minor) + "." + std::to_string(patch);
}

bool Version::IsGreaterThan(const Version& baseVersion, const Version& currentVersion)
{
	// The second argument is the one that has to be greater: base 1.2.0 and current 1.10.0 give
	// true, since 10 is compared with 2 as a number.
	return currentVersion > baseVersion;
}

bool Version::IsGreaterThanOrEqual(const Version& baseVersion, const Version& currentVersion)
{
	return currentVersion >= baseVersion;
}
