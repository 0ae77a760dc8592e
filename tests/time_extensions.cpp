/*
 * Pins down how spans of time become text, which noun form goes with a number, and how a date
 * moves into a window of allowed hours. Each test walks through a table of inputs and expected
 * results, with rows chosen at the edges where the format or the result changes. A new format of
 * the same signature needs only new rows in the first table.
 */
#include "core/time/time_extensions.h"

#include <gtest/gtest.h>

using namespace std::chrono_literals;

TEST(Time_Extensions, CountdownsAreWritten)
{
	// Parts of a second are cut off, not rounded: 10'000 h less 1 ms gives 9999:59:59. The short
	// day format changes at exactly 24 h, while the plain one lets the hours run past 24.
	const struct
	{
		std::string (*convert)(Time_Span);
		Time_Span span;
		const char* text;
	} cases[] = {
		{ConvertToShortTimerText, 0s, "00:00:00"},
		{ConvertToShortTimerText, 26h + 3min + 4s, "26:03:04"},
		{ConvertToShortTimerText, 10'000h - 1ms, "9999:59:59"},
		{ConvertToDefaultTimerText, 26h + 3min + 4s, "26 : 03 : 04"},
		{ConvertToDayShortTimerText, 24h - 1s, "23:59:59"},
		{ConvertToDayShortTimerText, 24h, "1D 00H"},
		{ConvertToDayShortTimerText, 239h, "9D 23H"},
		{ConvertToDayShortTimerText, 240h, "10D 00H"},
		{ConvertToDayAndHourShortTimerText, 0s, "0H:00M"},
		{ConvertToDayAndHourShortTimerText, 26h + 3min, "1D:02H"},
		{ConvertToExtendedTimerText, 26h + 3min + 4s, "1 d 02 h 03 m 04 s"},
		{ConvertToTimerTextWithDaysAndHoursOnly, 0s, "0d 00h"},
		{GetTimeString, 125s, "02:05"},
		{GetTimeString, 26h, "02:00:00"},
	};
	for (const auto& [convert, span, text] : cases)
		EXPECT_EQ(convert(span), text);

	// The form grows with the value: minutes appear at 60 and hours at 3600, and 59.99 still
	// counts as 59.
	const std::pair<double, const char*> durations[] = {
		{42.9, "42"}, {59.99, "59"}, {60, "1:00"}, {125, "2:05"}, {3600, "1:00:00"}, {3725, "1:02:05"}};
	for (const auto& [seconds, text] : durations)
		EXPECT_EQ(GetSimpleDuration_Sec(seconds), text);
	EXPECT_EQ(GetSimpleDuration_Num(5), "0:00:05");
	// Minutes don't turn into hours here: 3725 = 62 * 60 + 5.
	EXPECT_EQ(GetSimpleDuration_MS(3725), "62:05");
}

TEST(Time_Extensions, CountdownsShowTheirLargestUnits)
{
	// Leading units that are zero are skipped and maxCounters cuts the tail, so 26:03:04 with two
	// counters is "1d 2h". For an empty span minCounters decides: 1 leaves "0s", 0 leaves nothing.
	const struct
	{
		Time_Span span;
		int minCounters, maxCounters;
		bool zerofill;
		const char* text;
	} cases[] = {
		{26h + 3min + 4s, 1, 2, false, "1d 2h"},
		{5min, 1, 2, false, "5m 0s"},
		{0s, 1, 4, false, "0s"},
		{0s, 0, 4, false, ""},
		{24h + 5min, 1, 4, true, "01d 00h 05m 00s"},
	};
	for (const auto& [span, minCounters, maxCounters, zerofill, text] : cases)
		EXPECT_EQ(ConvertToTestableTimerText(span, {"d", "h", "m", "s"}, minCounters, maxCounters, zerofill), text);
}

TEST(Time_Extensions, NounsFollowTheirNumber)
{
	const auto form = [](int day) { return GetNumeralDeclensionForm(day, "one", "two", "five"); };
	for (const int day : {1, 21, 101})
		EXPECT_EQ(form(day), "one") << day;
	for (const int day : {2, 3, 4, 22, 104})
		EXPECT_EQ(form(day), "two") << day;
	// 11, 12, 14 and 111 take the third form in spite of their last digit, whereas 21 and 22
	// follow theirs.
	for (const int day : {0, 5, 11, 12, 14, 111, 112, -1})
		EXPECT_EQ(form(day), "five") << day;
}

TEST(Time_Extensions, DatesMoveIntoTheAllowedHours)
{
	const Date day = Date::Of(2024, 3, 5);
	const struct
	{
		Time_Span hour;
		int minHours, maxHours;
		Time_Span corrected;
	} cases[] = {
		{15h, 12, 22, 15h},
		{8h + 15min, 12, 22, 12h},
		{23h + 30min, 12, 22, 36h},
		{23h, 22, 6, 23h},
		{3h, 22, 6, 3h},
		{10h, 22, 6, 22h},
	};
	// The hours are added to midnight, so 36h is noon of the next day: 23:30 is past 22 and moves
	// on to the next opening. With 22 and 6 the window spans midnight; 23 and 3 lie inside it, and
	// 10 waits until 22.
	for (const auto& [hour, minHours, maxHours, corrected] : cases)
		EXPECT_EQ(CorrectToAllowedHours(day + hour, minHours, maxHours), day + corrected);
}
