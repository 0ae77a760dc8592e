/*
 * Derives the present from a single server time and a running clock: Start() works out the moment
 * at which RealTime() was 0, and GetUtcDateNow() adds the elapsed time to it.
 */
#include "core/time/time_server.h"

#include "core/illegal_state.h"
#include "core/made_at_start.h"
#include "platform/app/clock.h"

static const Made_At_Start<Proxy_Time_Server> timeServer;

void Proxy_Time_Server::Start(const Date& utcNow)
{
	startupTimeUTC = utcNow - Seconds(RealTime());
	SendNotification(TimeServerInitializedEvent);
}

Date Proxy_Time_Server::GetUtcDateNow() const
{
	if (!isInitialized())
		throw Exception_Illegal_State("You are using time server proxy before it was initialized! "
									  "You have to wait until it initialized");
	return *startupTimeUTC + Seconds(RealTimeOfFrame()) + debugTimeOffset;
}

bool Proxy_Time_Server::HasCome(const Date& stored) const
{
	const Date now = GetUtcDateNow();
	// At noon on the 10th, noon on the 12th has not come yet.
	return stored <= now || stored > now + Days(2);
}

Date Proxy_Time_Server::GetSubscriptionUtcNow() const
{
	return DeviceUtcNow();
}
