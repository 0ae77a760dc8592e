/*
 * Calculates with dates: midnights, overlapping periods, conversions to and from Unix time, and
 * the next whole hour or allowed hour. The TimeUtil conversions take a date's reading as it
 * stands, while those of DateTimeAssistant change between local time and UTC around them. The
 * rounding differs from one conversion to the next, so they can't be swapped freely.
 */
#include "core/time/calendar.h"

#include "platform/app/clock.h"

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
	// 20240305 gives the fifth of March 2024, and 20240231 gives Date().
	return Date::FromText(std::to_string(date), "yyyyMMdd", Date::Kind::neither).value_or(Date());
}

bool TimeUtil::IsInside(const Date& date, const Date& min, const Date& max)
{
	return min <= date && date <= max;
}

bool TimeUtil::IsCollapsed(const Date& aStart, const Date& aEnd, const Date& bStart, const Date& bEnd)
{
	// The first two checks miss the case where a lies wholly inside b, as with 3 to 4 inside 1 to
	// 9; the others find it. Periods that only touch, such as 1 to 3 and 3 to 5, overlap too.
	return IsInside(bStart, aStart, aEnd) || IsInside(bEnd, aStart, aEnd) || IsInside(aStart, bStart, bEnd) ||
		   IsInside(aEnd, bStart, bEnd);
}

bool TimeUtil::IsCollapsedAny(
	const Date& start, const Date& end, const std::vector<Date>& startList, const std::vector<Date>& endList)
{
	// A start or an end without a partner in the other list is ignored.
	for (std::size_t i = 0; i < std::min(startList.size(), endList.size()); ++i)
		if (IsCollapsed(start, end, startList[i], endList[i]))
			return true;
	return false;
}

std::int64_t TimeUtil::ToEpochSeconds(const Date& timestamp)
{
	// Half a second before 1970 gives -1, where a plain cast would give 0.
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
	// A tie goes to the even second: 2.5 becomes 2 and 3.5 becomes 4.
	return std::chrono::round<std::chrono::seconds>(timestamp - Date::Epoch()).count();
}

std::int64_t TimeUtil::ToUnixTimeMilliseconds(const Date& timestamp)
{
	return std::chrono::duration_cast<std::chrono::milliseconds>(timestamp - Date::Epoch()).count();
}

Date TimeUtil::UnixMillisecondsToUtcDateTime(std::int64_t milliseconds)
{
	constexpr std::int64_t most = Date::lastTick / 10'000;
	// An extreme count is limited in both directions before it is added to the epoch.
	return Date::Epoch() + std::chrono::milliseconds(std::clamp(milliseconds, -most, most));
}

Date DateTimeAssistant::UnixTimeToDateTime(std::int64_t unixtime)
{
	return TimeUtil::UnixMillisecondsToUtcDateTime(unixtime).ToLocal();
}

std::int64_t DateTimeAssistant::ToUnixTime(const Date& date)
{
	// ToUnixTimeSeconds ignores the kind of a date, so a local one must become UTC first.
	return TimeUtil::ToUnixTimeSeconds(date.ToUtc());
}

Date DateTimeAssistant::GetNextWholeHour(const Date& date)
{
	// A date on the full hour moves on as well: both 14:00 and 14:59 give 15:00, and 23:30 gives
	// the next midnight.
	return date.Midnight() + std::chrono::floor<std::chrono::hours>(date.TimeOfDay()) + 1h;
}

Date DateTimeAssistant::GetNextWholeMinute(const Date& date)
{
	return date.Midnight() + std::chrono::floor<std::chrono::minutes>(date.TimeOfDay()) + 1min;
}

Date CorrectToAllowedHours(const Date& date, int minHours, int maxHours)
{
	const int hour = int(date.TimeOfDay() / 1h);
	// From 22 to 6, the hours 23 and 3 are both allowed. Equal limits allow the whole day.
	const bool overMidnight = minHours >= maxHours;
	const bool allowed = overMidnight ? hour >= minHours || hour < maxHours : hour >= minHours && hour < maxHours;
	if (allowed)
		return date;
	// From 9 to 21, 22:30 moves to 9:00 tomorrow, but 7:15 to 9:00 today. In a period over
	// midnight the forbidden hours lie before minHours of the same day, so no day is added.
	const Date day = !overMidnight && hour >= maxHours ? date.Midnight() + 24h : date.Midnight();
	return (day + std::chrono::hours(minHours)).As(Date::Kind::neither);
}
