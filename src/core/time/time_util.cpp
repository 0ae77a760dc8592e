/*
 * Converts dates to and from epoch numbers, writes spans as text and compares ranges of dates. The
 * epoch functions measure the distance to Date::Epoch() and differ in their unit and in how they
 * treat fractions, so they can't be swapped freely.
 */
#include "core/time/time_util.h"

#include "platform/clock.h"
#include "platform/text.h"

#include <algorithm>

using namespace std::chrono_literals;

Date TimeUtil::Midnight(const Date& date, int addDays)
{
	return date.Midnight() + Days(addDays);
}

Date TimeUtil::MidnightFromToday(int addDays)
{
	return Midnight(DeviceNow(), addDays);
}

Date TimeUtil::ParseIntToDateTime(int date)
{
	// 20240305 is read as 5 March 2024. A number that doesn't fit the pattern gives a default
	// Date, not an error.
	return Date::FromText(std::to_string(date), "yyyyMMdd", Date::Kind::neither).value_or(Date());
}

bool TimeUtil::IsInside(const Date& date, const Date& min, const Date& max)
{
	return min <= date && date <= max;
}

bool TimeUtil::IsCollapsed(const Date& aStart, const Date& aEnd, const Date& bStart, const Date& bEnd)
{
	// The last two tests matter when b encloses a: with a from 3 to 4 and b from 1 to 9, only they
	// hold. Ranges that merely touch count as well.
	return IsInside(bStart, aStart, aEnd) || IsInside(bEnd, aStart, aEnd) || IsInside(aStart, bStart, bEnd) ||
		   IsInside(aEnd, bStart, bEnd);
}

bool TimeUtil::IsCollapsedAny(
	const Date& start, const Date& end, const std::vector<Date>& startList, const std::vector<Date>& endList)
{
	// Starts and ends are paired by index. What the longer list has beyond the shorter one is
	// ignored.
	for (std::size_t i = 0; i < std::min(startList.size(), endList.size()); ++i)
		if (IsCollapsed(start, end, startList[i], endList[i]))
			return true;
	return false;
}

std::int64_t TimeUtil::ToEpochSeconds(const Date& timestamp)
{
	// Rounds down even before the epoch: -1.5 seconds give -2.
	return std::chrono::floor<std::chrono::seconds>(timestamp - Date::Epoch()).count();
}

Date TimeUtil::FromEpochSeconds(std::int64_t totalSeconds)
{
	return Date::Epoch() + Seconds(double(totalSeconds));
}

std::int64_t TimeUtil::GetEpochTimestamp()
{
	return ToEpochSeconds(DeviceUtcNow());
}

std::int64_t TimeUtil::ToUnixTimeSeconds(const Date& timestamp)
{
	// Rounds to the nearest second: 1.6 gives 2, where ToEpochSeconds() gives 1.
	return std::chrono::round<std::chrono::seconds>(timestamp - Date::Epoch()).count();
}

std::int64_t TimeUtil::ToUnixTimeMilliseconds(const Date& timestamp)
{
	return std::chrono::duration_cast<std::chrono::milliseconds>(timestamp - Date::Epoch()).count();
}

Date TimeUtil::UnixMillisecondsToUtcDateTime(std::int64_t milliseconds)
{
	constexpr std::int64_t most = Date::lastTick / 10'000;
	return Date::Epoch() + std::chrono::milliseconds(std::clamp(milliseconds, -most, most));
}

std::string TimeUtil::ToTimeString(Time_Span time)
{
	const auto [days, hours, minutes, seconds] = SplitSpan(std::max(time, Time_Span()));
	if (days > 0)
		return Format("{0:D2}h {1:D2}m {2:D2}s", days * 24 + hours, minutes, seconds);

	std::string text;
	if (hours > 0)
		text += Format("{0:D2}h ", hours);
	// Keeps zero minutes when both hours and seconds are shown.
	if (minutes > 0 || (hours > 0 && seconds > 0))
		text += Format("{0:D2}m ", minutes);
	if (seconds > 0 || text.empty())
		text += Format("{0:D2}s ", seconds);
	text.pop_back();
	return text;
}

std::string TimeUtil::ToDayHourTimeString(Time_Span time)
{
	const auto parts = SplitSpan(time);
	if (parts.days > 0)
		return Format("{0:D2}d {1:D2}h", parts.days, parts.hours);
	// Less than an hour still shows as 01h.
	return Format("{0:D2}h", std::max(parts.hours, 1));
}

Date DateTimeAssistant::UnixTimeToDateTime(std::int64_t unixtime)
{
	return TimeUtil::UnixMillisecondsToUtcDateTime(unixtime).ToLocal();
}

std::int64_t DateTimeAssistant::ToUnixTime(const Date& date)
{
	return TimeUtil::ToUnixTimeSeconds(date.ToUtc());
}

Date DateTimeAssistant::GetNextWholeHour(const Date& date)
{
	// Moves on even from a whole hour: 14:00 gives 15:00. 23:30 gives midnight of the next day.
	return date.Midnight() + std::chrono::floor<std::chrono::hours>(date.TimeOfDay()) + 1h;
}

Date DateTimeAssistant::GetNextWholeMinute(const Date& date)
{
	return date.Midnight() + std::chrono::floor<std::chrono::minutes>(date.TimeOfDay()) + 1min;
}
