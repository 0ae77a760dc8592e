/*
 * Reduces each event in the game's log to a shape, which is its name and its parameters with their
 * types, and compares it with the patterns listed for its service. An event whose shape matches
 * none of them is unknown.
 */
#include "reported_events.h"

#include "platform/data/date.h"
#include "platform/data/json.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"

#include <algorithm>
#include <map>
#include <regex>
#include <set>

namespace
{
// The type of a parameter, such as ":double". Empty for a text.
std::string GetKind(const json::Value& value)
{
	// The first type that fits names the kind, so a date is looked for only in a text.
	if (value.Get<bool>())
		return ":bool";
	if (value.Get<long long>())
		return ":int";
	if (value.Get<double>())
		return ":double";
	if (value.Get<json::Value::List>())
		return ":list";
	if (value.Get<json::Value::Object>())
		return ":map";
	const auto* text = value.Get<std::string>();
	return text && Date::FromIso(*text) ? ":date" : "";
}

// An event's name and parameters without their values, such as "session_duration language version platform
// duration:double".
std::string GetShape(const std::string& event)
{
	const auto nameEnd = event.find(' ');
	std::string shape = event.substr(0, nameEnd);
	// A space must follow the name, because substr throws when nameEnd is npos.
	const json::Value parameters = json::Parse(event.substr(nameEnd));
	for (const auto& [name, value] : parameters.Members())
		shape += " " + name + GetKind(value);
	return shape;
}

// Turns a line of the list into a pattern for a whole shape. `open: [id count:int]` becomes `open(
// id count:int)?`, so the bracketed parameters come together or not at all, and `...` lets
// anything follow.
std::regex ReadPattern(const std::string& line)
{
	std::string pattern;
	for (std::string word : Split(line))
	{
		const bool isFirst = pattern.empty();
		if (isFirst && word.ends_with(':'))
			word.pop_back();
		// Either the language stands alone, or all six values follow it.
		if (word == "main")
			word = "language( progress_Level keys diamonds purchased_Diamonds free_Diamonds user_server_id)?";
		if (word == "...")
			pattern += ".*";
		else if (word.starts_with('['))
			pattern += "( " + word.substr(1);
		else
			pattern += (isFirst ? "" : " ") + word;
		if (pattern.ends_with(']'))
			pattern.replace(pattern.size() - 1, 1, ")?");
	}
	return std::regex(ReplaceAll(pattern, "{0}", "[^ ]*"));
}

using Patterns = std::map<std::string, std::vector<std::regex>, std::less<>>;
Patterns ReadPatterns()
{
	Patterns patterns;
	std::string service;
	for (const std::string& line : Split(ReadText(PROJECT_FOLDER "/tests/data/analytics_events.txt"), '\n'))
		if (line.starts_with("== "))
			service = line.substr(3);
		else if (!line.empty() && !line.starts_with('#'))
			patterns[service].push_back(ReadPattern(line));
	return patterns;
}

// The service must have a section in the list. Matches are remembered together with the service,
// because a shape known to one may be unknown to the other.
bool IsKnown(std::string_view service, const std::string& shape)
{
	static const Patterns patterns = ReadPatterns();
	static std::set<std::string> known;
	const std::string key = Format("{0} {1}", service, shape);
	if (!known.contains(key) && std::ranges::any_of(patterns.find(service)->second,
									[&](const std::regex& pattern) { return std::regex_match(shape, pattern); }))
		known.insert(key);
	return known.contains(key);
}
}

// A log that doesn't exist yet counts as no events.
std::vector<std::string> ReadReportedEvents(std::string_view service)
{
	std::vector<std::string> events;
	const std::string path = DataPath({"logs", "analytics.txt"});
	if (!FileExists(path))
		return events;
	for (const std::string& line : Split(ReadText(path), '\n'))
		for (const char* call : {"event", "first_event"})
			if (const std::string mark = Format(" {0} {1} ", service, call); line.find(mark) != line.npos)
				events.push_back(line.substr(line.find(mark) + mark.size()));
	return events;
}

std::vector<std::string> FindUnknownEvents()
{
	std::vector<std::string> unknown;
	for (const std::string_view service : {"mobile", "product"})
		for (const std::string& event : ReadReportedEvents(service))
			if (!IsKnown(service, GetShape(event)))
				unknown.push_back(event);
	return unknown;
}
