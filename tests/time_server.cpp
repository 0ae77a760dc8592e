/*
 * Checks a clock that takes its start from the timestamp in the server's version data and then
 * counts on by itself, or starts from the phone when that timestamp is 0. The clock has to be
 * initialized before it can be read.
 */
#include "core/time/time_server.h"

#include "back_end_test.h"
#include "net/config_server.h"
#include "platform/app/clock.h"
#include "platform/app/frame.h"

using namespace std::chrono_literals;

namespace
{
struct Time_Server : Back_End_Test
{
	// The body runs after both members are built, so the clock is made before the facade holds the
	// config proxy.
	Time_Server() { facade.RegisterProxy(std::make_shared<Proxy_Config_Server_Data>(facade)); }

	Facade facade;
	Proxy_Time_Server clock{facade};
};
}

TEST_F(Time_Server, FollowsTheServer)
{
	EXPECT_THROW(clock.GetUtcDateNow(), std::logic_error);
	backEnd.Write("data/version.json", R"({"timestamp": 1700000000})");
	Advance(60);
	Await(Get<Proxy_Config_Server_Data>(facade).GetServerData());
	// The time counts from the server's answer, not from Initialize, hence the 5 seconds below.
	Advance(5);
	Await(clock.Initialize());

	const Date answered = Date::Epoch() + 1'700'000'000s;
	const auto sinceAnswer = [&] { return TotalSeconds(clock.GetUtcDateNow() - answered); };
	EXPECT_NEAR(sinceAnswer(), 5, 0.1);
	// Neither a changed device date nor a stopped time scale may touch the clock: 5 + 3600 = 3605.
	SetDeviceUtcNow(Date::Of(2040, 1, 1));
	SetTimeScale(0);
	Advance(3600);
	EXPECT_NEAR(sinceAnswer(), 3605, 0.1);
	EXPECT_EQ(clock.GetUtcDateNow().GetKind(), Date::Kind::utc);

	SetDeviceZone("Europe/Paris");
	// The timestamp lies in November, when Paris is one hour ahead of UTC.
	EXPECT_EQ(clock.GetLocalDateNow() - clock.GetUtcDateNow(), 1h);
	EXPECT_GE(clock.GetSubscriptionUtcNow().Year(), 2040);
}

TEST_F(Time_Server, FollowsThePhoneWhenTheServerHasNoTime)
{
	backEnd.Write("data/version.json", R"({"timestamp": 0})");
	SetDeviceUtcNow(Date::Of(2030, 5, 1));
	Await(clock.Initialize());
	EXPECT_NEAR(TotalSeconds(clock.GetUtcDateNow() - Date::Of(2030, 5, 1)), 0, 0.1);

	SetDeviceUtcNow(Date::Of(2031, 5, 1));
	Await(clock.Initialize());
	EXPECT_EQ(clock.GetUtcDateNow().Year(), 2030) << "the first call counts";
}
