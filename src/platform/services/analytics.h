#pragma once

#include "platform/data/enum_name.h"
#include "platform/data/text.h"

// The services that count what players do. They exist only on a phone: here each call is a line of
// logs/analytics.txt, with its values as JSON. Nothing here fails.
namespace mobile_analytics
{
// What the service takes: a number of 64 bits, a double, a text or nothing. All else becomes a text.
class Value
{
public:
	using Content = std::variant<std::monostate, std::int64_t, double, std::string>;

	template <typename T>
	Value(const T& value)
	{
		if constexpr (std::is_same_v<T, std::int64_t> || std::is_same_v<T, double>)
			content = value;
		else if constexpr (std::is_same_v<T, bool>)
			content = value ? "True" : "False";
		else if constexpr (std::is_enum_v<T>)
			content = EnumName(value);
		else if constexpr (std::is_arithmetic_v<T>)
			content = Format("{0}", value);
		else if constexpr (!std::is_same_v<T, std::nullptr_t>)
			content = std::string(value);
	}

	const Content& Get() const { return content; }

private:
	Content content;
};
using Parameters = std::vector<std::pair<std::string_view, Value>>;

// Texts of more than 99 letters are cut.
void LogEvent(std::string_view name, const Parameters& parameters);
// What is true of the player from now on. Only a change is written.
void SetUserProperty(std::string_view name, const Value& value);
}
