#include "platform/services/analytics.h"

#include "platform/data/json.h"
#include "platform/data/storage.h"
#include "platform/services/crash_report.h"
#include "platform/services/log_file.h"

#include <map>

namespace
{
constexpr int longest_text = 99;

json::Value ToJson(const mobile_analytics::Value& value)
{
	const auto& content = value.Get();
	if (const auto* text = std::get_if<std::string>(&content))
	{
		if (TextLength(*text) <= longest_text)
			return *text;
		EngineLog("Too long analytics value was cropped");
		return CutText(*text, 0, longest_text - 3) + "...";
	}
	if (const auto* number = std::get_if<std::int64_t>(&content))
		return *number;
	if (const auto* number = std::get_if<double>(&content))
		return *number;
	return nullptr;
}

void Write(std::string_view call, std::string_view name, const json::Value& values)
{
	AddLogLine("analytics.txt", Format("mobile {0} {1} {2}", call, name, json::Write(values, json::Form::Full)));
}
}

void mobile_analytics::LogEvent(std::string_view name, const Parameters& parameters)
{
	json::Value::Object values;
	for (const auto& [parameter, value] : parameters)
		values[std::string(parameter)] = ToJson(value);
	Write("event", name, values);
}

void mobile_analytics::SetUserProperty(std::string_view name, const Value& value)
{
	// By the player's folder too: what stands in one file says nothing about another.
	static std::map<std::string, json::Value> known;
	const json::Value newValue = ToJson(value);
	const auto [property, isNew] = known.try_emplace(Format("{0}/{1}", DataFolder(), name), newValue);
	if (!isNew && property->second == newValue)
		return;
	property->second = newValue;
	Write("property", name, newValue);
}
