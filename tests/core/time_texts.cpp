/*
 * Checks how time spans are written as text, by tables of spans and expected texts, and which noun
 * form goes with a number.
 */
#include "core/time/time_texts.h"

#include <gtest/gtest.h>

using namespace std::chrono_literals;

TEST(Time_Texts, CountdownsAreWritten)
{
	// The converters share a signature, so one table serves them all. Rows mark the edges: a
	// negative span shows as zero, 1 ms short of 10,000 hours is cut to 9999:59:59 and not rounded
	// up, the day converters switch at 24 hours, GetTimeString drops whole days (26h gives
	// 02:00:00), and ToDayHourTimeString rounds half an hour up to 01h.
	const struct
	{
		std::string (*convert)(Time_Span);
		Time_Span span;
		const char* text;
	} cases[] = {
		{ConvertToShortTimerText, 0s, "00:00:00"},
		{ConvertToShortTimerText, 26h + 3min + 4s, "26:03:04"},
		{ConvertToShortTimerText, -150min, "00:00:00"},
		{ConvertToShortTimerText, 10'000h - 1ms, "9999:59:59"},
		{ConvertToDefaultTimerText, 26h + 3min + 4s, "26 : 03 : 04"},
		{ConvertToDayShortTimerText, 24h - 1s, "23:59:59"},
		{ConvertToDayShortTimerText, 24h, "1D 00H"},
		{ConvertToDayShortTimerText, 239h, "9D 23H"},
		{ConvertToDayShortTimerText, 240h, "10D 00H"},
		{ConvertToDayAndHourShortTimerText, 0s, "0H:00M"},
		{ConvertToDayAndHourShortTimerText, 26h + 3min, "1D:02H"},
		{ConvertToExtendedTimerText, 26h + 3min + 4s, "1 d 02 h 03 m 04 s"},
		{ConvertToExtendedTimerText, -150min, "0 d 00 h 00 m 00 s"},
		{ConvertToTimerTextWithDaysAndHoursOnly, 0s, "0d 00h"},
		{GetTimeString, 125s, "02:05"},
		{GetTimeString, 26h, "02:00:00"},
		{GetTimeString, -125s, "00:00"},
		{TimeUtil::ToTimeString, -1h, "00s"},
		{TimeUtil::ToTimeString, 0s, "00s"},
		{TimeUtil::ToTimeString, 59s, "59s"},
		{TimeUtil::ToTimeString, 2min, "02m"},
		{TimeUtil::ToTimeString, 125s, "02m 05s"},
		{TimeUtil::ToTimeString, 1h, "01h"},
		{TimeUtil::ToTimeString, 62min, "01h 02m"},
		{TimeUtil::ToTimeString, 1h + 5s, "01h 00m 05s"},
		{TimeUtil::ToTimeString, 48h, "48h 00m 00s"},
		{TimeUtil::ToTimeString, 26h + 309s, "26h 05m 09s"},
		{TimeUtil::ToDayHourTimeString, 30min, "01h"},
		{TimeUtil::ToDayHourTimeString, 5h, "05h"},
		{TimeUtil::ToDayHourTimeString, 76h, "03d 04h"},
	};
	for (const auto& [convert, span, text] : cases)
		EXPECT_EQ(convert(span), text);

	const std::pair<double, const char*> durations[] = {
		{42.9, "42"}, {59.99, "59"}, {60, "1:00"}, {125, "2:05"}, {3600, "1:00:00"}, {3725, "1:02:05"}};
	for (const auto& [seconds, text] : durations)
		EXPECT_EQ(GetSimpleDuration_Sec(seconds), text);
	EXPECT_EQ(GetSimpleDuration_Num(5), "0:00:05");
	// Hours stay in the minutes: 3725 seconds are 62 minutes and 5 seconds.
	EXPECT_EQ(GetSimpleDuration_MS(3725), "62:05");
}

TEST(Time_Texts, CountdownsShowTheirLargestUnits)
{
	// Leading units of zero are left out until minCounters remain, and at most maxCounters are
	// shown: 26h 3min 4s with 2 gives 1d 2h. A zero inside, as in 01d 00h 05m, stays.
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

TEST(Time_Texts, NounsFollowTheirNumber)
{
	// The last digit decides: 1 takes the first form, 2 to 4 the second, the rest the third.
	// Endings such as 11, 12 and 14 take the third as well, as does -1.
	const auto form = [](int day) { return GetNumeralDeclensionForm(day, "one", "two", "five"); };
	for (const int day : {1, 21, 101})
		EXPECT_EQ(form(day), "one") << day;
	for (const int day : {2, 3, 4, 22, 104})
		EXPECT_EQ(form(day), "two") << day;
	for (const int day : {0, 5, 11, 12, 14, 111, 112, -1})
		EXPECT_EQ(form(day), "five") << day;
}
