#include "core/time/time_server.h"

#include "core/illegal_state.h"
#include "core/time/calendar.h"
#include "net/config_server.h"
#include "platform/app/clock.h"

Task<> Proxy_Time_Server::Initialize()
{
	if (isInitialized())
		co_return;
	const Data_Config_Server config = co_await Get<Proxy_Config_Server_Data>(facade).GetServerData();
	if (isInitialized())
		co_return;
	const std::int64_t timestamp = config.VersionData ? config.VersionData->timestamp : 0;
	Start(timestamp == 0 ? DeviceUtcNow()
						 : TimeUtil::FromEpochSeconds(timestamp) + Seconds(RealTime() - config.versionTime));
}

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
	return *startupTimeUTC + Seconds(RealTime());
}

Date Proxy_Time_Server::GetSubscriptionUtcNow() const
{
	return DeviceUtcNow();
}
