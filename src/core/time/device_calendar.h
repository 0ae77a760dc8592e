#pragma once

#include "platform/app/clock.h"

#include <vector>

// Days, weeks and distances in time by the phone's own clock. What the player must not be able to move asks the server
// clock.

// How far away a date is. On the wrong side of now, the parts of a day are 0, while whole days and hours are negative.
struct Time_Distance
{
	std::int64_t days = 0;
	std::int64_t totalHours = 0;
	// Beside the days.
	int hours = 0;
	int minutes = 0;
	int seconds = 0;
	double totalSeconds = 0;

	bool operator==(const Time_Distance&) const = default;
};
// Until a date that comes, with no seconds left when it is over, and since one that is over. The date 0 is none.
Time_Distance GetCompareTime(const Date& timeValue);
Time_Distance GetCompareBeforeTime(const Date& timeValue);

// The number of the present week in its year. Weeks begin on Sunday; the first one has the first of January.
int GetGameTimeOfWeek();

// The Monday of a week. A Sunday counts to the week that follows.
Date GetFlooredTime_Week(const Date& time = DeviceNow());
Date GetFlooredTime_Month(const Date& time = DeviceNow());
// Today's midnight, moved by the distance of local time from UTC.
Date GetFlooredGameTime_Day_LocalTime();

// In days: from the midnight of a date, and from the Monday of its week, to today's.
double GetFlooredDiffDays(const Date& targetDate);
double GetFlooredDiffWeeks(const Date& targetDate);

// Whether a date lies between two days that are written as yyMMdd: 240305 is the fifth of March 2024. The period ends
// with the first moment of its last day. A number that is no day is an error.
bool CheckIsOnPeriod(int date0, int date1, const Date& date = DeviceNow());
// Of a list the first two count; a shorter one is no period.
bool CheckIsOnPeriod(const std::vector<int>& dates);
