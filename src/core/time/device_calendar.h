#pragma once

#include "platform/app/clock.h"

#include <vector>

// Days, weeks and time spans by the phone's own clock. For what the player must not be able to change, use the server's
// clock.

// The time until or since a date. When the date lies on the other side of now, hours, minutes and seconds are 0, while
// days and totalHours are negative.
struct Time_Distance
{
	std::int64_t days = 0;
	std::int64_t totalHours = 0;
	// Beyond the whole days.
	int hours = 0;
	int minutes = 0;
	int seconds = 0;
	double totalSeconds = 0;

	bool operator==(const Time_Distance&) const = default;
};
// The time until a date, with totalSeconds 0 if it is past, and the time since a date. For Date(), the first one
// returns zeros.
Time_Distance GetCompareTime(const Date& timeValue);
Time_Distance GetCompareBeforeTime(const Date& timeValue);

// The number of the current week in its year. Weeks begin on Sunday; the first one includes 1 January.
int GetGameTimeOfWeek();

// The Monday of a week. A Sunday belongs to the next week.
Date GetFlooredTime_Week(const Date& time = DeviceNow());
Date GetFlooredTime_Month(const Date& time = DeviceNow());
// Today's midnight, shifted by the offset of local time from UTC.
Date GetFlooredGameTime_Day_LocalTime();

// The days from the midnight of a date to today's, and from the Monday of its week to that of this week.
double GetFlooredDiffDays(const Date& targetDate);
double GetFlooredDiffWeeks(const Date& targetDate);

// Whether a date lies between two days that are written as yyMMdd: 240305 is the fifth of March 2024. The period ends
// with the first moment of its last day. An invalid day is an error.
bool CheckIsOnPeriod(int date0, int date1, const Date& date = DeviceNow());
// Uses the first two numbers of the list. False when it is shorter.
bool CheckIsOnPeriod(const std::vector<int>& dates);
