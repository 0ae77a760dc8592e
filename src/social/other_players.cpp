/*
 * Keeps the public profiles of other players and shows them in rankings of flower givers. Sync
 * fetches the profiles that aren't known yet and announces the end with SyncUserInfoChanged. A
 * Flower_Giver keeps the id of its player and looks the profile up at each Refresh, so a row can
 * be shown before its profile has come and be redrawn with RefreshGivers.
 */
#include "social/other_players.h"

#include "accounts/game_session.h"
#include "core/app/user_id.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/data/text.h"
#include "player/public_profile.h"

static const Made_At_Start<Proxy_User_Metadata_Cache> otherPlayers;
static const Component_Class<Flower_Giver> giver;
static const Component_Class<Flowers_Ranking_Items> podium;

Task<> Proxy_User_Metadata_Cache::Sync(std::vector<std::string> userIds)
{
	const Lock::Hold hold = co_await turn.Enter();
	// Filtered only once the turn is held: a call that waited finds the players that the one
	// before it brought, and doesn't ask for them again.
	std::erase_if(userIds, [this](const std::string& id) { return players.contains(id); });
	if (!userIds.empty())
		if (const auto users = co_await NakamaFriendApi::GetUsers(std::move(userIds)))
			for (const nakama::User& user : *users)
				Add(user.id, user.metadata);
	// Sent even if nothing was fetched or the request failed.
	SendNotification(SyncUserInfoChanged);
}

void Proxy_User_Metadata_Cache::Add(const std::string& userId, std::string_view metadata)
{
	// One unreadable profile mustn't stop the loop in Sync. Nothing is stored for it, so a later
	// Sync asks for it again.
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
	// Until a profile with a name is there, the id takes its place.
	if (player.tag.empty())
		player.tag = userId;
	return player;
}

void Flower_Giver::Parts(View_Parts& parts)
{
	parts("PlayerHeadIcon", PlayerHeadIcon);
	parts("PlayerHeadFrame", PlayerHeadFrame);
	parts("FlowersAmount", FlowersAmount);
	parts.Optional("PlayerName", PlayerName);
	parts.Optional("RankText", RankText);
	parts.Optional("PlayerInfo", PlayerInfo);
	parts.Optional("NonePlayerInfo", NonePlayerInfo);
	// Others choose their names, so tags in them are shown as plain text.
	PlayerName.SetMarkup(false);
}

void Flower_Giver::Show(const UserLeaderboardData& row)
{
	userId = row.UserId;
	PlayerInfo.SetActive(true);
	NonePlayerInfo.SetActive(false);
	RankText.SetText(row.Rank > 0 ? std::to_string(row.Rank) : "-");
	FlowersAmount.SetText(std::to_string(row.Amount));
	Refresh();
}

void Flower_Giver::ShowFree()
{
	// Without an id, Refresh leaves the free place alone.
	userId.clear();
	PlayerInfo.SetActive(false);
	NonePlayerInfo.SetActive(true);
}

void Flower_Giver::Refresh() const
{
	if (userId.empty())
		return;
	const Facade& facade = Facade::GetInstance();
	const UserMetadata player = Get<Proxy_User_Metadata_Cache>(facade).GetUserMetadata(userId);
	const auto& pictures = Get<Proxy_PlayerHead>(facade);
	PlayerHeadIcon.SetPicture(pictures.GetHeadIcon(player.profile_image));
	PlayerHeadFrame.SetPicture(pictures.GetFrameIcon(player.profile_frame));
	PlayerName.SetText(player.tag);
}

void Flowers_Ranking_Items::Parts(View_Parts& parts)
{
	for (const char* place : {"FirstPlayerInfo", "SecondPlayerInfo", "ThirdPlayerInfo"})
		parts(place, places.emplace_back());
}

void Flowers_Ranking_Items::Show(const std::vector<UserLeaderboardData>& rows) const
{
	// With two rows, the third place is shown as free; rows after the third are left out.
	for (std::size_t i = 0; i < places.size(); ++i)
		i < rows.size() ? places[i]->Show(rows[i]) : places[i]->ShowFree();
}

void RefreshGivers(const Node& window)
{
	for (const auto& shown : window.GetAllDown<Flower_Giver>(true))
		shown->Refresh();
}
