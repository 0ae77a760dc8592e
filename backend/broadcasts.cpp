#include "broadcasts.h"

#include <chrono>
#include <cstdio>

namespace
{

// Broadcasts of this type carry their dates as written.
constexpr std::string_view type_with_plain_dates = "limited_exemption";

std::string Milliseconds(const std::string& date)
{
	using namespace std::chrono;
	if (date.find_first_not_of("0123456789") == std::string::npos)
		return date;

	int y = 0;
	unsigned m = 0;
	unsigned d = 0;
	unsigned hour = 0;
	unsigned minute = 0;
	int end = 0; // of what makes sense
	std::sscanf(date.c_str(), "%4d-%2u-%2u%n %2u:%2u%n", &y, &m, &d, &end, &hour, &minute, &end);
	const year_month_day day{year(y), month(m), std::chrono::day(d)};
	if (end != std::ssize(date) || !day.ok() || hour > 23 || minute > 59)
		throw std::runtime_error("\"" + date + "\" is no date such as 2025-10-31 or 2025-10-31 18:00");
	return std::to_string(milliseconds(sys_days(day).time_since_epoch() + hours(hour) + minutes(minute)).count());
}

} // namespace

json::array ReadBroadcasts(const json::value& file)
{
	json::array broadcasts = file.as_array();
	for (json::value& entry : broadcasts)
	{
		json::object& broadcast = entry.as_object();
		if (const json::value* payload = broadcast.if_contains("payload"); payload && !payload->is_string())
			broadcast["payload"] = json::serialize(*payload);
		if (Member(broadcast, "type", std::string()) == type_with_plain_dates)
			continue;
		for (const char* date : {"startDate", "finishDate"})
			broadcast[date] = Milliseconds(Member(broadcast, date, std::string()));
	}
	return broadcasts;
}
