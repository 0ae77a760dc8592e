/*
 * Moves dates saved by the device's clock onto the server's clock, once per save.
 * MigrateToServerTimeIfNeeded checks the saved flag isUsedServerTime and starts the move by
 * notification. Execute then rewrites and saves the dates of promo codes, key restoration and
 * daily reward. Command_Startup::Load starts the server's clock before it calls this.
 */
#include "start/move_to_server_time.h"

#include "accounts/save_metadata.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/server_time_migration.h"
#include "core/time/time_server.h"
#include "platform/app/clock.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "settings/support_code.h"
#include "tasks/seven_visits.h"
#include "wallet/key_restoration.h"

static const Made_At_Start<Command_Migrate_To_Server_Time> migrate;

void Command_Migrate_To_Server_Time::Execute()
{
	// Both clocks are read once, so every date is moved by the same pair of times.
	const Date serverNow = Get<Proxy_Time_Server>(facade).GetUtcDateNow(), deviceNow = DeviceUtcNow();
	const auto move = [&](Stored_Date& date) { date = MoveToServerTime(date, serverNow, deviceNow); };
	auto& codes = Get<Proxy_Promo_Codes>(facade);
	for (auto& [code, request] : codes.data.cachedGuidsMap)
		move(request.created);
	codes.Save();
	auto& keys = Get<Proxy_Keys_Restoration>(facade);
	move(keys.data.startedRestoringTime);
	keys.Save();
	auto& visits = Get<Proxy_Daily_Reward>(facade);
	move(visits.data.claimDateTime);
	visits.Save();
}

void MigrateToServerTimeIfNeeded(const Facade& facade)
try
{
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	if (metadata.data.isUsedServerTime)
		return;
	if (!Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch())
		metadata.SendNotification(Command_Migrate_To_Server_Time::MigrateToServerTime);
	// Set after the move, so an exception on the way here leaves the flag unset and the next start
	// tries again.
	metadata.data.isUsedServerTime = true;
	metadata.Save();
}
catch (const std::exception& error)
{
	// The references from the try block are out of scope in this handler, so both proxies are
	// looked up anew.
	const char* const metadata = Find<Proxy_Game_State_Metadata>(facade) ? "True" : "False";
	const char* const profile = Find<Proxy_Player_Playthrough_Progress>(facade) ? "True" : "False";
	Logger_Orvane::LogError(Format("MigrateToServerTimeIfNeeded Exception. Following objects are not null:\n"
								   "facade: True\ngameStateMetadataProxy: {0}\n"
								   "gameStateMetadataProxy.proxyData: {0}\nplayerPlaythroughProgressProxy: {1}\n"
								   "playerPlaythroughProgressProxy.playerData: {1}\n\n{2}",
		metadata, profile, error.what()));
	throw;
}
