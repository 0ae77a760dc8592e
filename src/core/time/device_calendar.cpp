/*
 * Compares dates with the phone's clock and splits the distance into parts, and finds the
 * beginnings of weeks and months. Both distance functions go through Measure, and the differences
 * in days are taken between midnights, so the time of day has no influence on them.
 */
#include "core/time/device_calendar.h"

#include "core/time/calendar.h"
#include "platform/data/text.h"

#include <stdexcept>

using namespace std::chrono_literals;

namespace
{
Time_Distance Measure(Time_Span span)
{
	// Hours, minutes and seconds come from the span cut off at zero, but totalHours from the span
	// itself: for 90 minutes past, hours is 0 and totalHours is -1.
	const Span_Parts clock = SplitSpan(std::max(span, Time_Span()));
	return {
		.days = SplitSpan(span).days,
		.totalHours = span / 1h,
		.hours = clock.hours,
		.minutes = clock.minutes,
		.seconds = clock.seconds,
		.totalSeconds = TotalSeconds(span),
	};
}

Date ReadDay(int digits)
{
	// Restores leading zeros that a number can't hold: 90305 becomes "090305", the fifth of March.
	const auto day = Date::FromText(Format("{0:D6}", digits), "yyMMdd", Date::Kind::neither);
	if (!day)
		throw std::invalid_argument(std::to_string(digits) + " is no day written as yyMMdd");
	return *day;
}
}

Time_Distance GetCompareTime(const Date& timeValue)
{
	if (timeValue == Date())
		return {};
	Time_Distance left = Measure(timeValue - DeviceNow());
	left.totalSeconds = std::max(left.totalSeconds, 0.);
	return left;
}

Time_Distance GetCompareBeforeTime(const Date& timeValue)
{
	return Measure(DeviceNow() - timeValue);
}

int GetGameTimeOfWeek()
{
	const Date now = DeviceNow();
	const int daysBeforeJanuary = Date::Of(now.Year(), 1, 1).DayOfWeek();
	// If 1 January is a Wednesday, three days of its week lie before it. Saturday the 4th gives (3
	// + 4 - 1) / 7 + 1 = 1, and Sunday the 5th gives 2.
	return (daysBeforeJanuary + now.DayOfYear() - 1) / 7 + 1;
}

Date GetFlooredTime_Week(const Date& time)
{
	// Sunday counts as 0, so it moves one day forward, while a Wednesday, 3, moves two days back.
	return time == Date() ? time : TimeUtil::Midnight(time, 1 - time.DayOfWeek());
}

Date GetFlooredTime_Month(const Date& time)
{
	return TimeUtil::Midnight(time, 1 - time.Day());
}

Date GetFlooredGameTime_Day_LocalTime()
{
	const Date now = DeviceNow();
	// Where local time is three hours ahead of UTC, this gives 03:00 today.
	return now.Midnight() + (now - now.ToUtc());
}

double GetFlooredDiffDays(const Date& targetDate)
{
	return TotalDays(DeviceNow().Midnight() - targetDate.Midnight());
}

double GetFlooredDiffWeeks(const Date& targetDate)
{
	// The result is in days: 14 for a date two weeks ago.
	return TotalDays(GetFlooredTime_Week() - GetFlooredTime_Week(targetDate));
}

bool CheckIsOnPeriod(int date0, int date1, const Date& date)
{
	return TimeUtil::IsInside(date, ReadDay(date0), ReadDay(date1));
}

bool CheckIsOnPeriod(const std::vector<int>& dates)
{
	return dates.size() >= 2 && CheckIsOnPeriod(dates[0], dates[1]);
}
