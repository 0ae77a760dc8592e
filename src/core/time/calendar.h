#pragma once

#include "platform/data/date.h"

#include <vector>

// Days, periods and the seconds that servers count.
namespace TimeUtil
{
Date Midnight(const Date& date, int addDays = 0);
// By the phone's clock.
Date MidnightFromToday(int addDays = 0);
// The date with the digits yyyyMMdd, or the first of all dates when there is no such day.
Date ParseIntToDateTime(int date);

// Whether a date lies in a period, and whether two periods overlap. Periods contain both their ends.
bool IsInside(const Date& date, const Date& min, const Date& max);
bool IsCollapsed(const Date& aStart, const Date& aEnd, const Date& bStart, const Date& bEnd);
// Whether the period overlaps with one of those from startList[i] to endList[i].
bool IsCollapsedAny(
	const Date& start, const Date& end, const std::vector<Date>& startList, const std::vector<Date>& endList);

// Whole seconds since 1970, rounded down. The date counts as UTC, whatever its kind.
std::int64_t ToEpochSeconds(const Date& timestamp);
Date FromEpochSeconds(std::int64_t totalSeconds);
// The same for the phone's current time: the time stamp of packets.
std::int64_t GetEpochTimestamp();
// The same rounded to the nearest second, and in milliseconds, rounded towards 1970.
std::int64_t ToUnixTimeSeconds(const Date& timestamp);
std::int64_t ToUnixTimeMilliseconds(const Date& timestamp);
Date UnixMillisecondsToUtcDateTime(std::int64_t milliseconds);
}

namespace DateTimeAssistant
{
// From milliseconds since 1970 to local time.
Date UnixTimeToDateTime(std::int64_t unixtime);
// To seconds since 1970, rounded to the nearest one.
std::int64_t ToUnixTime(const Date& date);

Date GetNextWholeHour(const Date& date);
Date GetNextWholeMinute(const Date& date);
}

// The date, if its hour is at least minHours and below maxHours; else the next minHours o'clock. The hours may run past
// midnight.
Date CorrectToAllowedHours(const Date& date, int minHours, int maxHours);
