/*
 * Gives access to the pictures, frames and regions that a profile names by index, and takes
 * changes of the player's profile to the game server. A new name passes CheckUserName before
 * ChangePlayerInfo sends it. ChangePlayerInfo works on a copy under the lock of Proxy_PlayerHead,
 * and calls KeepPlayerInfo to change the stored profile only once the server has agreed. A failure
 * on the way ends in a message on the panel that showed the waiting text.
 */
#include "player/public_profile.h"

#include "accounts/game_session.h"
#include "assets/localization.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "platform/net/assets.h"
#include "player/playthrough_profile.h"
#include "ui/messages/bubble_notice.h"
#include "ui/messages/message_panel.h"

static const Made_At_Start<Proxy_PlayerHead> playerHead;

namespace
{
// GetRegion returns a name from the first list with an index that GetRegionText looks up in the
// second, so both must keep the same order and length.
struct Storage_PlayerRegion
{
	std::vector<std::string> regions;
	std::vector<std::string> regionKeys;

	static void Fields(auto&& field, auto& record)
	{
		field("regions", record.regions);
		field("regionKeys", record.regionKeys);
	}
};

struct Storage_PlayerHead_Icon
{
	std::vector<std::string> headIcons;

	static void Fields(auto&& field, auto& record) { field("headIcons", record.headIcons); }
};

struct Storage_PlayerFrame_Icon
{
	std::vector<std::string> frameIcons;

	static void Fields(auto&& field, auto& record) { field("frameIcons", record.frameIcons); }
};

struct Request_Check_User_Name
{
	std::string userName;

	static void Fields(auto&& field, auto& request) { field("user_name", request.userName); }
};

struct CheckUserNameResponse
{
	std::string cleanWord;

	static void Fields(auto&& field, auto& response) { field("clean_word", response.cleanWord); }
};

// The region goes out by its name; PlayerRegionKeyIndex isn't sent.
struct Request_Update_Info
{
	VO_PlayerInfo player;

	static void Fields(auto&& field, auto& request)
	{
		field("user_name", request.player.PlayerName);
		field("profile_image", request.player.PlayerHeadIconIndex);
		field("profile_frame", request.player.PlayerHeadFrameIndex);
		field("user_description", request.player.PlayerDesInfo);
		field("user_region", request.player.PlayerRegion);
	}
};

// With three entries 0 to 2 pass, while -1 and 3 fail. An empty list has no valid index.
bool IsIn(const std::vector<std::string>& list, int index)
{
	return index >= 0 && index < std::ssize(list);
}

// With five entries, index 7 loads entry 0. An empty list has no entry 0 either, so at() throws
// std::out_of_range.
Picture PictureAt(const std::vector<std::string>& list, int index)
{
	return LoadPicture(list.at(IsIn(list, index) ? std::size_t(index) : 0));
}

void ShowWaiting(const Facade& facade)
{
	// A new name is checked and then sent: the message is there already.
	if (auto& panel = Get<Mediator_Common_Message_Panel>(facade); !panel.IsOpen() || panel.CanCloseNow())
		panel.ShowMessageFromKey("#notification_wait", false);
}

void ShowProblem(std::string_view key, const Facade& facade)
{
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey(key, true, "#warning");
}
}

Proxy_PlayerHead::Proxy_PlayerHead(Facade& facade)
	: Proxy(Name, facade),
	  PlayerHeadIcons(LoadRecord<Storage_PlayerHead_Icon>("PlayerHeadIcons")->headIcons),
	  PlayerHeadFrames(LoadRecord<Storage_PlayerFrame_Icon>("PlayerFrameIcons")->frameIcons),
	  regions(LoadRecord<Storage_PlayerRegion>("PlayerRegion")->regions),
	  regionsKeys(LoadRecord<Storage_PlayerRegion>("PlayerRegion")->regionKeys)
{}

Picture Proxy_PlayerHead::GetHeadIcon(int index) const
{
	return PictureAt(PlayerHeadIcons, index);
}

Picture Proxy_PlayerHead::GetFrameIcon(int index) const
{
	return PictureAt(PlayerHeadFrames, index);
}

VO_PlayerInfo Proxy_PlayerHead::GetPlayerInfo() const
{
	// This is a copy, so the corrections below don't reach the stored profile.
	VO_PlayerInfo player = Get<Proxy_Player_Playthrough_Progress>(facade).data.playerInfo;
	if (!IsIn(PlayerHeadIcons, player.PlayerHeadIconIndex))
		player.PlayerHeadIconIndex = 0;
	if (!IsIn(PlayerHeadFrames, player.PlayerHeadFrameIndex))
		player.PlayerHeadFrameIndex = 0;
	// The index is tested but the name is cleared. PlayerRegionKeyIndex keeps its bad value, so
	// check that PlayerRegion isn't empty before using it, as GetRegionText does.
	if (!IsIn(regionsKeys, player.PlayerRegionKeyIndex))
		player.PlayerRegion.clear();
	return player;
}

std::string Proxy_PlayerHead::GetRegionText(int index) const
{
	// There is no fallback as for pictures: -1 turns into a huge unsigned number and at() throws.
	return ToLocalized(regionsKeys.at(std::size_t(index)), facade);
}

std::string Proxy_PlayerHead::GetRegionText(const VO_PlayerInfo& player) const
{
	return player.PlayerRegion.empty() ? ToLocalized("#PF_SR_N_D", facade) : GetRegionText(player.PlayerRegionKeyIndex);
}

std::vector<Letter_Group> Proxy_PlayerHead::GroupRegions() const
{
	std::vector<std::string> names;
	for (int i = 0; i < std::ssize(regionsKeys); ++i)
		names.push_back(GetRegionText(i));
	return GroupByLetter(names, Get<Proxy_Localization>(facade).GetCurrentCultureInfo().Code());
}

Task<std::optional<std::string>> NakamaFriendApi::CheckUserName(std::string userName)
{
	const RpcResponse answer =
		co_await NakamaSessionApi::Instance()->Rpc("check_user_name", Request_Check_User_Name{userName});
	// Any status but 1 becomes an empty optional, which ChangePlayerName reports as a refusal.
	if (answer.status_code != 1)
		co_return std::nullopt;
	std::string clean = answer.payload.To<CheckUserNameResponse>().cleanWord;
	// An accepted name without its cleaned text counts as a failed request: ChangePlayerName
	// catches this and answers lost, not refused.
	if (clean.empty())
		throw std::runtime_error("[CheckUserName] Failed to: missing cleanWord");
	co_return clean;
}

Task<bool> NakamaFriendApi::UpdateUserInfo(VO_PlayerInfo player)
{
	const RpcResponse answer =
		co_await NakamaSessionApi::Instance()->Rpc("update_user_info", Request_Update_Info{player});
	if (answer.status_code != 0)
		Logger_Orvane::LogError("[RPC] update_user_name faild: " + std::to_string(answer.status_code));
	co_return answer.status_code == 0;
}

Task<std::optional<std::vector<nakama::User>>> NakamaFriendApi::GetUsers(std::vector<std::string> userIds)
{
	try
	{
		const auto& server = NakamaSessionApi::Instance();
		co_await server->Authenticate();
		// The session is read after Authenticate has finished. Awaiting inside the try lets the
		// catch below see a failure of the request itself.
		co_return co_await server->Client->GetUsers(server->Session, std::move(userIds));
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(std::string("[Nakama] get user failed: ") + error.what());
		co_return std::nullopt;
	}
}

void KeepPlayerInfo(const std::function<void(VO_PlayerInfo&)>& change, Facade& facade)
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	change(profile.data.playerInfo);
	profile.Save();
	facade.SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}

// The change runs twice, first on the copy that is sent and then on the stored profile, so it must
// give the same result both times: setting a value is fine, adding to one isn't. It is taken by
// value because the coroutine still needs it after waiting.
Task<bool> ChangePlayerInfo(std::function<void(VO_PlayerInfo&)> change, Facade& facade)
{
	// Each call sends the whole profile, so one of two simultaneous calls would undo the change of the other.
	const Lock::Hold hold = co_await Get<Proxy_PlayerHead>(facade).changes.Enter();
	ShowWaiting(facade);
	// Read only once the lock is held, so that the copy includes what the previous call has kept.
	VO_PlayerInfo changed = Get<Proxy_Player_Playthrough_Progress>(facade).data.playerInfo;
	change(changed);
	bool isTaken = false;
	try
	{
		isTaken = co_await NakamaFriendApi::UpdateUserInfo(changed);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogException(error);
	}
	// A bad status and an exception both end here, with the stored profile untouched.
	if (!isTaken)
	{
		ShowProblem("#server_connection_issues_message", facade);
		co_return false;
	}
	// Applies the change again instead of storing the copy, which would undo anything kept in the
	// profile during the wait.
	KeepPlayerInfo(change, facade);
	Get<Mediator_Common_Message_Panel>(facade).CloseIfActive({}, true);
	Get<Mediator_Bubble_Notice_Window>(facade).Toast(ToLocalized("#PF_SS_F", facade));
	co_return true;
}

Task<Name_Answer> ChangePlayerName(std::string name, Facade& facade)
{
	ShowWaiting(facade);
	std::optional<std::string> clean;
	try
	{
		clean = co_await NakamaFriendApi::CheckUserName(name);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogException(error);
		ShowProblem("#server_connection_issues_message", facade);
		co_return Name_Answer::lost;
	}
	if (!clean)
	{
		ShowProblem("#profile_name_refused", facade);
		co_return Name_Answer::refused;
	}
	// Sends and keeps the server's cleaned text, not what the player typed.
	const bool isTaken =
		co_await ChangePlayerInfo([clean](VO_PlayerInfo& player) { player.PlayerName = *clean; }, facade);
	co_return isTaken ? Name_Answer::taken : Name_Answer::lost;
}
