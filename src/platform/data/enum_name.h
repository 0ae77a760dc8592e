#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

// The names of an enumeration's members as they stand in the code, for logs, analytics and packets.
// Members from -1 to 126 are known; others show as their number.
template <typename Enum>
std::string EnumName(Enum value);

// The member with exactly this name.
template <typename Enum>
std::optional<Enum> EnumValue(std::string_view name);

// All members in the order of their numbers.
template <typename Enum>
std::vector<Enum> EnumValues();

namespace enum_name
{
constexpr int first = -1;
constexpr int count = 128;

// The compiler spells out all members in the signature of this function.
template <auto... values>
const char* Signature()
{
	return __PRETTY_FUNCTION__;
}

// The names of the values from the first one on, empty where the enumeration has no member.
std::vector<std::string_view> Read(std::string_view signature);

template <typename Enum>
const std::vector<std::string_view>& Names()
{
	static const std::vector<std::string_view> names = []<int... index>(std::integer_sequence<int, index...>) {
		return Read(Signature<static_cast<Enum>(first + index)...>());
	}(std::make_integer_sequence<int, count>());
	return names;
}

std::string NameOf(const std::vector<std::string_view>& names, long long value);
std::optional<long long> ValueOf(const std::vector<std::string_view>& names, std::string_view name);
}

template <typename Enum>
std::string EnumName(Enum value)
{
	return enum_name::NameOf(enum_name::Names<Enum>(), static_cast<long long>(value));
}

template <typename Enum>
std::optional<Enum> EnumValue(std::string_view name)
{
	const auto value = enum_name::ValueOf(enum_name::Names<Enum>(), name);
	return value ? std::optional(static_cast<Enum>(*value)) : std::nullopt;
}

template <typename Enum>
std::vector<Enum> EnumValues()
{
	std::vector<Enum> values;
	const auto& names = enum_name::Names<Enum>();
	for (int i = 0; i < enum_name::count; ++i)
		if (!names[std::size_t(i)].empty())
			values.push_back(static_cast<Enum>(enum_name::first + i));
	return values;
}
