/*
 * Checks dates and spans with fixed moments whose parts, texts and local times are known. Date
 * counts in ticks of 100 ns and carries a kind: UTC, local or neither. Tests that need a zone set
 * it with SetDeviceZone first, and the device's clock moves with the engine's frames.
 */
#include "engine_test.h"

#include "platform/app/clock.h"
#include "platform/app/frame.h"

using namespace std::chrono_literals;

namespace
{
using Dates = Engine_Test;

constexpr std::string_view withTicks = "yyyy-MM-dd HH:mm:ss.fffffff";
}

TEST_F(Dates, KeepToTheirRange)
{
	// A new Date is the earliest one. Sums that would leave the range stop at its ends and don't
	// wrap around.
	const Date never;
	EXPECT_EQ(never - 24h, never);
	EXPECT_EQ(Date::Forever() + Days(1e30), Date::Forever());
	EXPECT_EQ(Date::Forever().ToText(withTicks), "9999-12-31 23:59:59.9999999");
	for (const char* zone : {"America/New_York", "Asia/Tokyo"})
	{
		// New York lies behind UTC and Tokyo ahead of it, so one would pass the beginning and the
		// other the end.
		SetDeviceZone(zone);
		EXPECT_LT(never.ToLocal() - never, 24h) << zone;
		EXPECT_LT(Date::Forever() - Date::Forever().ToLocal(), 24h) << zone;
	}
}

TEST_F(Dates, KnowTheCalendar)
{
	const Date leapDay = Date::Of(2024, 2, 29) + Hours(13.5);
	// Thursday, counted from Sunday as 0.
	EXPECT_EQ(leapDay.DayOfWeek(), 4);
	EXPECT_EQ(leapDay.DayOfYear(), 60);
	EXPECT_EQ(leapDay.Midnight(), Date::Of(2024, 2, 29));
	EXPECT_EQ(leapDay.TimeOfDay(), 13h + 30min);
	// 13:30 and twelve hours more is 1:30 on the first of March.
	EXPECT_EQ((leapDay + Days(0.5)).Day(), 1);
	EXPECT_EQ(DaysInMonth(2023, 2), 28);
	EXPECT_EQ((Date::Epoch() + 1'700'000'000s).ToText("yyMMdd HHmmss"), "231114 221320");
	EXPECT_THROW(Date::Of(2023, 2, 29), std::out_of_range);
}

TEST_F(Dates, SpansHavePartsAndTotals)
{
	const Time_Span span = 49h + 5min + 7s + 900ms;
	EXPECT_EQ(SplitSpan(span), (Span_Parts{2, 1, 5, 7}));
	// The parts of a negative span are negative too, and the 900 ms are cut off, not rounded.
	EXPECT_EQ(SplitSpan(-span), (Span_Parts{-2, -1, -5, -7}));
	EXPECT_DOUBLE_EQ(TotalHours(90min), 1.5);
	EXPECT_DOUBLE_EQ(TotalDays(Hours(36)), 1.5);
}

TEST_F(Dates, AreWrittenAndReadByPattern)
{
	const Date date = Date::Of(2024, 3, 5) + 7h + 9min + 11s + Time_Span(1'234'567);
	const struct
	{
		std::string_view pattern;
		const char* text;
		// What the pattern leaves out, and what is therefore missing when the text is read back.
		// Milliseconds keep 1,230,000 of the 1,234,567 ticks and lose 4,567.
		Time_Span lost;
	} cases[] = {
		{date_pattern::general, "03/05/2024 07:09:11", Time_Span(1'234'567)},
		{date_pattern::iso_milliseconds, "2024-03-05T07:09:11.123Z", Time_Span(4'567)},
		{date_pattern::player, "05.03.2024", 7h + 9min + 11s + Time_Span(1'234'567)},
		{date_pattern::adverts, "05/03/2024 07:09:11", Time_Span(1'234'567)},
		{withTicks, "2024-03-05 07:09:11.1234567", 0s},
	};
	for (const auto& [pattern, text, lost] : cases)
	{
		EXPECT_EQ(date.ToText(pattern), text);
		EXPECT_EQ(Date::FromText(text, pattern), date - lost) << text;
	}
	// Digits must be complete, nothing may follow, and the day must exist: 5.3.2024 and 31.02.2024
	// both fail.
	for (const char* text : {"", "5.3.2024", "05.03.2024 ", "31.02.2024", "05-03-2024", "ab.cd.2024", "01.01.0000"})
		EXPECT_EQ(Date::FromText(text, date_pattern::player), std::nullopt) << text;
}

TEST_F(Dates, TheIsoFormKeepsTheKind)
{
	SetDeviceZone("Europe/Paris");
	const Date summer = Date::Of(2024, 7, 14) + 10h;
	EXPECT_EQ(summer.ToIso(), "2024-07-14T10:00:00.0000000Z");
	EXPECT_EQ(summer.ToLocal().ToIso(), "2024-07-14T12:00:00.0000000+02:00");
	EXPECT_EQ(summer.As(Date::Kind::neither).ToIso(), "2024-07-14T10:00:00.0000000");
	for (const Date& date : {summer, summer.ToLocal(), summer.As(Date::Kind::neither)})
	{
		EXPECT_EQ(Date::FromIso(date.ToIso()), date);
		// Z, an offset or no ending tells the three kinds apart.
		EXPECT_EQ(Date::FromIso(date.ToIso())->GetKind(), date.GetKind());
	}
	for (const char* text :
		{"2024-07-14", "2024-07-14T10:00:00.", "2024-07-14T10:00:00+2", "2024-07-14T10:00:00.12345678"})
		EXPECT_EQ(Date::FromIso(text), std::nullopt) << text;
}

TEST_F(Dates, AnyTextWithAZoneBecomesLocalTime)
{
	SetDeviceZone("Europe/Paris");
	const struct
	{
		const char* text;
		int hour;
		Date::Kind kind;
	} cases[] = {
		{"01/15/2024 10:00:00", 10, Date::Kind::neither},
		{"2024-01-15T10:00:00.5", 10, Date::Kind::neither},
		{"2024-01-15T10:00:00.0000000Z", 11, Date::Kind::local},
		{"2024-01-15T10:00:00-05:30", 16, Date::Kind::local},
	};
	for (const auto& [text, hour, kind] : cases)
	{
		const auto date = Date::FromAnyText(text);
		ASSERT_TRUE(date) << text;
		EXPECT_EQ(SplitSpan(date->TimeOfDay()).hours, hour) << text;
		EXPECT_EQ(date->GetKind(), kind) << text;
	}
	// The month comes first in this form, and there is no month 15.
	EXPECT_EQ(Date::FromAnyText("15/01/2024 10:00:00"), std::nullopt);
}

TEST_F(Dates, FollowTheZoneOnTheirOwnDay)
{
	SetDeviceZone("Europe/Paris");
	const Date winter = Date::Of(2024, 1, 15) + 23h + 30min;
	const Date summer = Date::Of(2024, 7, 15) + 23h + 30min;
	// Subtracting compares the clock readings as they stand, so the difference is the offset of
	// the zone on that day.
	EXPECT_EQ(winter.ToLocal() - winter, 1h);
	EXPECT_EQ(summer.ToLocal() - summer, 2h);
	EXPECT_EQ(summer.ToLocal().ToUtc(), summer);
	SetDeviceUtcNow(summer);
	// The offset without summer time, although it is July here.
	EXPECT_EQ(ZoneOffset(), 1h);
	engine->Frame(3600);
	EXPECT_EQ(DeviceUtcNow(), summer + 1h);
	// One hour has passed in the frame, and Paris is two hours ahead in summer.
	EXPECT_EQ(DeviceNow(), summer + 3h);
}

TEST_F(Dates, TheCalendarSpeaksTheLanguageOfTheGame)
{
	EXPECT_EQ(MonthName("en", 3), "March");
	EXPECT_EQ(MonthName("fr", 8), "août");
	EXPECT_EQ(MonthName("ru", 5), "май");
	EXPECT_EQ(MonthName("zh-chs", 1), "一月");
	// An unknown language gets the English names.
	EXPECT_EQ(MonthName("nowhere", 1), "January");
	EXPECT_EQ(FirstDayOfWeek("en"), 0);
	EXPECT_EQ(FirstDayOfWeek("de"), 1);
	// Counted as in DayOfWeek: Sunday is 0, Monday 1 and Saturday 6.
	EXPECT_EQ(FirstDayOfWeek("ar"), 6);
}
