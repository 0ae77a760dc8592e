/*
 * Checks that the clock, once started from the server's time, runs on by itself and changes only
 * between frames.
 */
#include "core/time/time_server.h"

#include "engine_test.h"
#include "platform/app/clock.h"
#include "platform/app/frame.h"

#include <thread>

using namespace std::chrono_literals;

using Time_Server = Engine_Test;

TEST_F(Time_Server, RunsWhateverThePlayerDoesToHisPhone)
{
	Facade facade;
	Proxy_Time_Server clock(facade);
	EXPECT_THROW(clock.GetUtcDateNow(), std::logic_error);
	const Date start = Date::Of(2023, 11, 14);
	clock.Start(start);

	SetDeviceUtcNow(Date::Of(2040, 1, 1));
	SetTimeScale(0);
	Advance(3600);
	EXPECT_NEAR(TotalSeconds(clock.GetUtcDateNow() - start), 3600, 0.1);
	EXPECT_EQ(clock.GetUtcDateNow().GetKind(), Date::Kind::utc);

	// Paris is one hour ahead of UTC in November. The subscription time, unlike the others,
	// follows the device's clock to 2040.
	SetDeviceZone("Europe/Paris");
	EXPECT_EQ(clock.GetLocalDateNow() - clock.GetUtcDateNow(), 1h);
	EXPECT_GE(clock.GetSubscriptionUtcNow().Year(), 2040);
}

TEST_F(Time_Server, StandsStillWithinAFrame)
{
	StartTime(false);
	MoveClocks(0);
	Facade facade;
	Proxy_Time_Server clock(facade);
	std::this_thread::sleep_for(5ms);
	clock.Start(Date::Of(2023, 11, 14));
	const Date now = clock.GetUtcDateNow();
	// The frame began at least 5 ms before Start, and the time shown belongs to its beginning. The
	// next frame adds the 10 ms slept, which gives at least +5 ms.
	EXPECT_LE(now, Date::Of(2023, 11, 14) - 5ms) << "fast by what had passed of the frame";
	std::this_thread::sleep_for(5ms);
	EXPECT_EQ(clock.GetUtcDateNow(), now);
	MoveClocks(0);
	EXPECT_GE(clock.GetUtcDateNow(), Date::Of(2023, 11, 14) + 5ms);
}
