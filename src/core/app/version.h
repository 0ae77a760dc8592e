#pragma once

#include <compare>
#include <optional>
#include <string>
#include <string_view>

// A version in three numbers: of the app, of a chapter, or the one that a broadcast or a saved state requires.
struct Version
{
	int major = 0;
	int minor = 0;
	int patch = 0;

	// 1.0.0
	static const Version Default;

	// Reads "1", "1.2" or "1.2.3"; what follows a third dot is ignored. None when a number can't be read.
	static std::optional<Version> FromString(std::string_view text);
	std::string ToString() const;

	static bool IsGreaterThan(const Version& baseVersion, const Version& currentVersion);
	static bool IsGreaterThanOrEqual(const Version& baseVersion, const Version& currentVersion);

	auto operator<=>(const Version&) const = default;

	static void Fields(auto&& field, auto& version)
	{
		field("major", version.major);
		field("minor", version.minor);
		field("patch", version.patch);
	}
};

// The oldest version of the app that may still be used.
struct Version_Critically_Minimum_Client
{
	Version version;
};
