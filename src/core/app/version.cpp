#include "core/app/version.h"

#include <charconv>

namespace
{
// A whole number with an optional sign and blanks around it, whatever the device's language.
bool ReadNumber(std::string_view text, int& number)
{
	constexpr std::string_view blanks = " \t\n\v\f\r";
	const auto first = text.find_first_not_of(blanks);
	if (first == text.npos)
		return false;
	text = text.substr(first, text.find_last_not_of(blanks) + 1 - first);
	if (text.starts_with('+') && !text.starts_with("+-"))
		text.remove_prefix(1);

	const auto end = text.data() + text.size();
	const auto [rest, error] = std::from_chars(text.data(), end, number);
	return error == std::errc() && rest == end;
}
}

const Version Version::Default;

std::optional<Version> Version::FromString(std::string_view text)
{
	if (text.empty())
		return std::nullopt;

	Version version{0, 0, 0};
	for (int* number : {&version.major, &version.minor, &version.patch})
	{
		const auto point = text.find('.');
		if (!ReadNumber(text.substr(0, point), *number))
			return std::nullopt;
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
	return currentVersion > baseVersion;
}

bool Version::IsGreaterThanOrEqual(const Version& baseVersion, const Version& currentVersion)
{
	return currentVersion >= baseVersion;
}
