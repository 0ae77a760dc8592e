/*
 * Prepares the broadcasts in two steps. ReadBroadcasts does what is the same for all players: it
 * fills in the year, turns payloads into text and converts dates, leaving days such as "day 3"
 * alone. RunningBroadcasts then works on a copy for one player, drops what isn't for him, resolves
 * those days from his "reg_date" and compares the dates with the clock. The second step relies on
 * the first, since it expects dates to be milliseconds as text, plain dates of one type, or empty.
 */
#include "broadcasts.h"

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <regex>

namespace
{

using namespace std::chrono;

// Broadcasts of this type carry their dates as text, such as 2025-10-31T18:00:00.
constexpr std::string_view type_with_plain_dates = "limited_exemption";

const std::regex day_of_player("day (\\d{1,4})");

std::string WriteDay(const year_month_day& day)
{
	char text[16];
	std::snprintf(text, sizeof text, "%04d-%02u-%02u", int(day.year()), unsigned(day.month()), unsigned(day.day()));
	return text;
}

// "in 3 days" and "3 days ago" become the day that is meant, as in 2025-10-31.
std::string Day(const std::string& date)
{
	static const std::regex relative("in (\\d{1,4}) days?|(\\d{1,4}) days? ago");
	std::smatch number;
	if (!std::regex_match(date, number, relative))
		return date;
	// The pattern allows four digits at most, which keeps std::stoi() in range. The first group
	// matches for "in 3 days", giving 3, and the second for "3 days ago", giving -3. The distance
	// counts from the day on which the file is read.
	const days distance(number[1].matched ? std::stoi(number[1]) : -std::stoi(number[2]));
	return WriteDay(floor<days>(system_clock::now()) + distance);
}

json::value WithCurrentYear(const json::value& file)
{
	const year_month_day today(floor<days>(system_clock::now()));
	// Replacing in the serialized text reaches names and nested values alike. It has to come
	// before the dates are read, as "YEAR" isn't a number.
	return json::parse(
		std::regex_replace(json::serialize(file), std::regex("YEAR"), std::to_string(int(today.year()))));
}

std::string Milliseconds(const std::string& date)
{
	// This lets milliseconds through unchanged, and an empty date as well, which later means that
	// there is no limit.
	if (date.find_first_not_of("0123456789") == std::string::npos)
		return date;

	int y = 0;
	unsigned m = 0;
	unsigned d = 0;
	unsigned hour = 0;
	unsigned minute = 0;
	int end = 0; // how many characters sscanf() has understood
	// `end` becomes 10 after a day and 16 after a day with a time. If the time is incomplete, as
	// in "18:", it stays at 10 and differs from the length, so the date is refused, as is anything
	// with text after it.
	std::sscanf(date.c_str(), "%4d-%2u-%2u%n %2u:%2u%n", &y, &m, &d, &end, &hour, &minute, &end);
	const year_month_day day{year(y), month(m), std::chrono::day(d)};
	if (end != std::ssize(date) || !day.ok() || hour > 23 || minute > 59)
		throw std::runtime_error("\"" + date + "\" is no date such as 2025-10-31, 2025-10-31 18:00 or in 3 days");
	return std::to_string(milliseconds(sys_days(day).time_since_epoch() + hours(hour) + minutes(minute)).count());
}

std::string WriteDate(const std::string& day, const json::object& broadcast)
{
	if (Member(broadcast, "type", std::string()) != type_with_plain_dates)
		return Milliseconds(day);
	const bool hasNoTime = day.size() == std::size("2025-10-31") - 1;
	// A day alone gets midnight, and " 18:00" at the end becomes "T18:00:00". Text of another
	// form, including an empty date, stays as it is.
	return hasNoTime ? day + "T00:00:00" : std::regex_replace(day, std::regex(" (\\d\\d:\\d\\d)$"), "T$1:00");
}

// Turns days such as "day 3", which count from the player's first day, into dates. Returns false when the broadcast
// hasn't begun or is over by these days; other dates aren't checked.
bool CountFromFirstDay(json::object& broadcast, const json::object& player)
{
	const sys_days today = floor<days>(system_clock::now());
	const json::value* registration = player.if_contains("reg_date");
	// A player without a "reg_date" counts as having begun today, so today is his day 1.
	const sys_days first =
		registration ? floor<days>(sys_time<milliseconds>(milliseconds(registration->to_number<std::int64_t>())))
					 : today;
	bool isRunning = true;
	for (const std::string_view name : {"startDate", "finishDate"})
	{
		const std::string date = Member(broadcast, name, std::string());
		std::smatch number;
		if (!std::regex_match(date, number, day_of_player))
			continue;
		// Day 1 is the first day itself: for somebody who began on the 10th, "day 3" is the 12th.
		const sys_days day = first + days(std::stoi(number[1]) - 1);
		// A start day must have come, and a finish day must not: with "day 3" as the finish, day 2
		// is the last day on which the broadcast runs.
		isRunning = isRunning && (name == "startDate") == (day <= today);
		broadcast[name] = WriteDate(WriteDay(day), broadcast);
	}
	return isRunning;
}

bool IsFor(const json::object& broadcast, const json::object& player)
{
	// A number that the player's data lacks counts as 0, and a broadcast without "atLeast" is for
	// everybody.
	return std::ranges::all_of(Member(broadcast, "atLeast", json::object()), [&](const auto& condition) {
		return Member(player, condition.key(), std::int64_t(0)) >= condition.value().as_int64();
	});
}

} // namespace

json::array ReadBroadcasts(const json::value& file)
{
	json::array broadcasts = WithCurrentYear(file).as_array();
	for (json::value& entry : broadcasts)
	{
		json::object& broadcast = entry.as_object();
		if (const json::value* payload = broadcast.if_contains("payload"); payload && !payload->is_string())
			broadcast["payload"] = json::serialize(*payload);
		// A missing date is stored as an empty text.
		for (const char* name : {"startDate", "finishDate"})
			if (const std::string date = Member(broadcast, name, std::string()); !std::regex_match(date, day_of_player))
				broadcast[name] = WriteDate(Day(date), broadcast);
	}
	return broadcasts;
}

json::array RunningBroadcasts(const json::array& broadcasts, const json::object& player)
{
	const auto now = duration_cast<milliseconds>(system_clock::now().time_since_epoch()).count();
	json::array running;
	// Each broadcast is copied, because CountFromFirstDay writes this player's dates into it; the
	// shared list must keep "day 3" for the next player.
	for (json::value broadcast : broadcasts)
	{
		if (!IsFor(broadcast.as_object(), player) || !CountFromFirstDay(broadcast.as_object(), player))
			continue;
		const std::string type = Member(broadcast.as_object(), "type", std::string());
		const std::string start = Member(broadcast.as_object(), "startDate", std::string());
		const std::string finish = Member(broadcast.as_object(), "finishDate", std::string());
		// Plain dates count by the player's clock, which only the game knows.
		if (type == type_with_plain_dates ||
			((start.empty() || std::stoll(start) <= now) && (finish.empty() || now < std::stoll(finish))))
			running.push_back(std::move(broadcast));
	}
	return running;
}
