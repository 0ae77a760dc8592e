#pragma once

#include "platform/data/date.h"

#include <array>
#include <string>
#include <string_view>

// Times and counts as the features show them to the player.

// What is left on a countdown. One day, 2 hours, 3 minutes and 4 seconds give:
std::string ConvertToShortTimerText(Time_Span span);                // 26:03:04
std::string ConvertToDefaultTimerText(Time_Span span);              // 26 : 03 : 04
std::string ConvertToDayShortTimerText(Time_Span span);             // 1D 02H, and 02:03:04 on the last day
std::string ConvertToDayAndHourShortTimerText(Time_Span span);      // 1D:02H, and 2H:03M on the last day
std::string ConvertToExtendedTimerText(Time_Span span);             // 1 d 02 h 03 m 04 s
std::string ConvertToTimerTextWithDaysAndHoursOnly(Time_Span span); // 1d 02h

// A duration in seconds. 3725.9 seconds give 1:02:05 in the first two and 62:05 in the third; 5 seconds give:
std::string GetSimpleDuration_Sec(double seconds); // 5
std::string GetSimpleDuration_Num(double seconds); // 0:00:05
std::string GetSimpleDuration_MS(double seconds);  // 0:05
// 02:05, and 01:02:05 from an hour on. Whole days are left out.
std::string GetTimeString(Time_Span span);

namespace TimeUtil
{
// A countdown, as in "26h 05m 09s"; below a day it leaves out what is zero at the end: "01h", "05m 09s".
std::string ToTimeString(Time_Span time);
// "03d 04h", or the hours alone below a day, at least one.
std::string ToDayHourTimeString(Time_Span time);
}

// The words for days, hours, minutes and seconds.
using Timer_Units = std::array<std::string, 4>;

// At most maxCounters numbers with their units, as in "1d 2h". It begins with the first one above zero, but never
// leaves out one of the last minCounters.
std::string ConvertToTestableTimerText(
	Time_Span span, const Timer_Units& units, int minCounters, int maxCounters, bool zerofill);

// The form of a noun after a number in Slavic languages: 1 day, 2 days, 5 days.
std::string_view GetNumeralDeclensionForm(
	int day, std::string_view oneStringForm, std::string_view twoStringForm, std::string_view fiveStringForm);
