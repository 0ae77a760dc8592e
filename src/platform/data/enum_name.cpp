/*
 * Cuts the names of an enumeration out of a compiler's signature and looks them up both ways. In
 * the list, place i stands for the value first + i, and an empty name marks a value without a
 * member, so Read must add an entry for each value.
 */
#include "platform/data/enum_name.h"

#include <algorithm>

// The signature ends in "[values = <Colour::Red, Colour::Green, (Colour)2>]": the last isn't a member.
std::vector<std::string_view> enum_name::Read(std::string_view signature)
{
	constexpr std::string_view opening = "= <";
	signature.remove_prefix(signature.find(opening) + opening.size());
	signature.remove_suffix(std::string_view(">]").size());

	std::vector<std::string_view> names;
	std::size_t start = 0;
	int depth = 0;
	// Goes one step past the end, because no comma follows the last value.
	for (std::size_t i = 0; i <= signature.size(); ++i)
	{
		if (i < signature.size())
		{
			// A class template around the enumeration brings commas of its own.
			depth += (signature[i] == '<') - (signature[i] == '>');
			if (signature[i] != ',' || depth > 0)
				continue;
		}
		const auto value = signature.substr(start, i - start);
		// Leaves "Red" of "Colour::Red" and "2" of "(Colour)2".
		const auto name = value.substr(value.find_last_of(":)") + 1);
		const bool isNumber = name[0] == '-' || (name[0] >= '0' && name[0] <= '9');
		names.push_back(isNumber ? std::string_view() : name);
		// Skips the comma and the space.
		start = i + 2;
	}
	return names;
}

std::string enum_name::NameOf(const std::vector<std::string_view>& names, long long value)
{
	const bool isKnown = value >= first && value < first + count && !names[value - first].empty();
	return isKnown ? std::string(names[value - first]) : std::to_string(value);
}

std::optional<long long> enum_name::ValueOf(const std::vector<std::string_view>& names, std::string_view name)
{
	const auto found = std::ranges::find(names, name);
	// An empty name would otherwise match the first value without a member.
	if (name.empty() || found == names.end())
		return std::nullopt;
	return first + (found - names.begin());
}
