/*
 * Checks distances, week and month starts, and periods against the device's clock, which the
 * fixture sets to a known moment in UTC before each test.
 */
#include "core/time/device_calendar.h"

#include "engine_test.h"
#include "platform/app/frame.h"

using namespace std::chrono_literals;

namespace
{
struct Device_Calendar : Engine_Test
{
	// A Wednesday.
	const Date now = Date::Of(2024, 3, 6) + 20h;

	Device_Calendar()
	{
		SetDeviceZone("UTC");
		SetDeviceUtcNow(now);
	}
};
}

TEST_F(Device_Calendar, MeasuresTheWayToADate)
{
	const Time_Span way = 50h + 3min + 4s + 500ms;
	// 50 h are 2 days and 2 hours, and 180,000 + 180 + 4.5 seconds make the total.
	const Time_Distance distance{
		.days = 2, .totalHours = 50, .hours = 2, .minutes = 3, .seconds = 4, .totalSeconds = 180'184.5};
	EXPECT_EQ(GetCompareTime(now + way), distance);
	EXPECT_EQ(GetCompareBeforeTime(now - way), distance);
	// For a date in the past only the whole hours are filled in, with a minus sign.
	EXPECT_EQ(GetCompareTime(now - 2h - 5min), Time_Distance{.totalHours = -2});
	EXPECT_EQ(GetCompareTime(Date()), Time_Distance());
}

TEST_F(Device_Calendar, KnowsWeeksAndMonths)
{
	EXPECT_EQ(GetGameTimeOfWeek(), 10);
	EXPECT_EQ(GetFlooredTime_Week(), Date::Of(2024, 3, 4));
	EXPECT_EQ(GetFlooredTime_Week(Date::Of(2024, 3, 10) + 5h), Date::Of(2024, 3, 11)) << "a Sunday";
	EXPECT_EQ(GetFlooredTime_Week(Date()), Date());
	EXPECT_EQ(GetFlooredTime_Month(), Date::Of(2024, 3, 1));
	// The time of day is dropped first; otherwise 4 days and 21 hours would give 4.
	EXPECT_EQ(GetFlooredDiffDays(Date::Of(2024, 3, 1) + 23h), 5);
	// The result is in days: from Monday 26 February to Monday 4 March.
	EXPECT_EQ(GetFlooredDiffWeeks(Date::Of(2024, 2, 27)), 7);
	SetDeviceZone("Asia/Tokyo");
	EXPECT_EQ(GetFlooredGameTime_Day_LocalTime(), Date::Of(2024, 3, 7) + 9h);
	StartTime(false);
	EXPECT_EQ(GetFlooredGameTime_Day_LocalTime().TimeOfDay() % 1min, 0min) << "while the clock runs on";
}

TEST_F(Device_Calendar, PeriodsAreWrittenInDigits)
{
	// The digits are year, month and day. A leading zero falls away, so 90101 below is 1 January
	// 2009.
	EXPECT_TRUE(CheckIsOnPeriod({240306, 240307}));
	EXPECT_FALSE(CheckIsOnPeriod({240305, 240306})) << "the last day counts up to its first moment";
	EXPECT_FALSE(CheckIsOnPeriod({240307, 240308}));
	EXPECT_FALSE(CheckIsOnPeriod({240306}));
	EXPECT_TRUE(CheckIsOnPeriod(90101, 90103, Date::Of(2009, 1, 2)));
	EXPECT_THROW(CheckIsOnPeriod(240230, 240301), std::invalid_argument);
}
