/*
 * Fetches the names and pictures of other players from the game server, keeps them by id and
 * answers lookups at once with what is known so far. A sync tries up to four times, and each
 * finished try sends a notification, after which listeners can look again.
 */
#include "player/other_players.h"

#include "core/app/user_id.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/data/json.h"
#include "platform/data/text.h"
#include "player/public_profile.h"

static const Made_At_Start<Proxy_User_Metadata_Cache> otherPlayers;

Task<> Proxy_User_Metadata_Cache::Sync(std::vector<std::string> userIds)
{
	// The server may be away for a moment.
	for (const double pause : {0, 5, 15, 45})
	{
		co_await WaitUnscaled(pause);
		if (co_await AskFor(userIds))
			co_return;
	}
}

Task<bool> Proxy_User_Metadata_Cache::AskFor(std::vector<std::string> userIds)
{
	const Lock::Hold hold = co_await turn.Enter();
	// Done after the wait for the turn, so ids that an earlier request has just brought aren't
	// asked for again. An empty list counts as success and ends the retries.
	std::erase_if(userIds, [this](const std::string& id) { return players.contains(id); });
	const auto users = userIds.empty() ? std::vector<nakama::User>() : co_await NakamaFriendApi::GetUsers(userIds);
	for (const nakama::User& user : users.value_or(std::vector<nakama::User>()))
		Add(user.id, user.metadata);
	SendNotification(SyncUserInfoChanged);
	co_return users.has_value();
}

void Proxy_User_Metadata_Cache::Add(const std::string& userId, std::string_view metadata)
{
	try
	{
		players.insert_or_assign(userId, json::Read<UserMetadata>(metadata));
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogWarning(Format("The profile of {0} can't be read: {1}", userId, error.what()));
	}
}

UserMetadata Proxy_User_Metadata_Cache::GetUserMetadata(const std::string& userId) const
{
	UserMetadata player;
	if (userId == UidController::Id())
	{
		const VO_PlayerInfo own = Get<Proxy_PlayerHead>(facade).GetPlayerInfo();
		player = {own.PlayerName, own.PlayerHeadIconIndex, own.PlayerHeadFrameIndex};
	}
	else if (const auto known = players.find(userId); known != players.end())
		player = known->second;
	// Covers unknown players and nameless ones alike, the player himself included.
	if (player.tag.empty())
		player.tag = userId;
	return player;
}
