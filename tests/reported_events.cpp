#include "reported_events.h"

#include "platform/data/json.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"

#include <algorithm>
#include <regex>
#include <set>

namespace
{
// As in "session_duration language version platform duration:double".
std::string GetShape(const std::string& event)
{
	const auto nameEnd = event.find(' ');
	std::string shape = event.substr(0, nameEnd);
	const json::Value parameters = json::Parse(event.substr(nameEnd));
	for (const auto& [name, value] : parameters.Members())
		shape += " " + name + (value.Get<double>() ? ":double" : value.Get<long long>() ? ":int" : "");
	return shape;
}

std::regex ReadPattern(const std::string& line)
{
	std::string pattern;
	for (std::string word : Split(line))
	{
		const bool isFirst = pattern.empty();
		if (isFirst && word.ends_with(':'))
			word.pop_back();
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

std::vector<std::regex> ReadPatterns()
{
	std::vector<std::regex> patterns;
	for (const std::string& line : Split(ReadText(PROJECT_FOLDER "/tests/data/analytics_events.txt"), '\n'))
		if (!line.empty() && !line.starts_with('#'))
			patterns.push_back(ReadPattern(line));
	return patterns;
}

bool IsKnown(const std::string& shape)
{
	static const std::vector<std::regex> patterns = ReadPatterns();
	static std::set<std::string> known;
	if (!known.contains(shape) &&
		std::ranges::any_of(patterns, [&](const std::regex& pattern) { return std::regex_match(shape, pattern); }))
		known.insert(shape);
	return known.contains(shape);
}
}

std::vector<std::string> ReadReportedEvents()
{
	constexpr std::string_view mark = " mobile event ";
	std::vector<std::string> events;
	const std::string path = DataPath({"logs", "analytics.txt"});
	if (FileExists(path))
		for (const std::string& line : Split(ReadText(path), '\n'))
			if (const auto start = line.find(mark); start != line.npos)
				events.push_back(line.substr(start + mark.size()));
	return events;
}

std::vector<std::string> FindUnknownEvents()
{
	std::vector<std::string> events = ReadReportedEvents();
	std::erase_if(events, [](const std::string& event) { return IsKnown(GetShape(event)); });
	return events;
}
