/*
 * Checks the comparison of periods, the conversion between dates and Unix time, and the move of a
 * date into allowed hours. The test that changes the device's zone sets it back to UTC at its end.
 */
#include "core/time/calendar.h"

#include "platform/app/frame.h"

#include <gtest/gtest.h>

using namespace std::chrono_literals;

TEST(Calendar, ComparesPeriods)
{
	const auto day = [](int number) { return Date::Of(2024, 3, number); };
	// Periods that merely touch, here on day 3, count as overlapping.
	EXPECT_TRUE(TimeUtil::IsCollapsed(day(1), day(3), day(3), day(5)));
	EXPECT_TRUE(TimeUtil::IsCollapsed(day(2), day(3), day(1), day(5)));
	EXPECT_FALSE(TimeUtil::IsCollapsed(day(1), day(2), day(3), day(5)));
	// Starts and ends are paired by position, so day 4 lies in the period from 3 to 5. In the next
	// call that start has no end and is passed over.
	EXPECT_TRUE(TimeUtil::IsCollapsedAny(day(4), day(4), {day(1), day(3)}, {day(2), day(5)}));
	EXPECT_FALSE(TimeUtil::IsCollapsedAny(day(4), day(4), {day(1), day(3)}, {day(2)}));
}

TEST(Calendar, ReadsAndWritesTheTimeOfServers)
{
	EXPECT_EQ(TimeUtil::ParseIntToDateTime(20240229), Date::Of(2024, 2, 29));
	EXPECT_EQ(TimeUtil::ParseIntToDateTime(20240230), Date());

	const Date date = TimeUtil::FromEpochSeconds(1'700'000'000);
	EXPECT_EQ(date.ToIso(), "2023-11-14T22:13:20.0000000Z");
	EXPECT_EQ(TimeUtil::ToEpochSeconds(date + 1900ms), 1'700'000'001);
	EXPECT_EQ(TimeUtil::ToEpochSeconds(Date::Epoch() - 1ms), -1);
	EXPECT_EQ(TimeUtil::ToUnixTimeMilliseconds(Date::Epoch() - 1500us), -1);
	// This conversion rounds to the nearest second and halves to the even one, so 1.5 and 2.5 both
	// give 2. The ones above round down, even before the epoch.
	EXPECT_EQ(DateTimeAssistant::ToUnixTime(Date::Epoch() + 1500ms), 2);
	EXPECT_EQ(DateTimeAssistant::ToUnixTime(Date::Epoch() + 2500ms), 2);

	SetDeviceZone("Asia/Tokyo");
	const Date local = DateTimeAssistant::UnixTimeToDateTime(1'700'000'000'500);
	EXPECT_EQ(local.ToIso(), "2023-11-15T07:13:20.5000000+09:00");
	EXPECT_EQ(DateTimeAssistant::ToUnixTime(local), 1'700'000'000);
	EXPECT_EQ(DateTimeAssistant::UnixTimeToDateTime(INT64_MAX).Year(), 9999);
	EXPECT_EQ(DateTimeAssistant::GetNextWholeHour(local).ToIso(), "2023-11-15T08:00:00.0000000+09:00");
	EXPECT_EQ(DateTimeAssistant::GetNextWholeMinute(local).ToIso(), "2023-11-15T07:14:00.0000000+09:00");
	SetDeviceZone("UTC");
}

TEST(Calendar, DatesMoveIntoTheAllowedHours)
{
	const Date day = Date::Of(2024, 3, 5);
	// Hours from 22 to 6 run over midnight. A time past the end moves to the next opening: 23:30
	// becomes 36 h, noon of the next day.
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
	for (const auto& [hour, minHours, maxHours, corrected] : cases)
		EXPECT_EQ(CorrectToAllowedHours(day + hour, minHours, maxHours), day + corrected);
}
