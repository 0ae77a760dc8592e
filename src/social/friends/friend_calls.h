#pragma once

#include "accounts/game_session.h"
#include "platform/app/async.h"
#include "social/friends/friend_records.h"

// The calls of the friends' service to the game server. A failure is logged, and the result is then null or false. Only
// GetMetadata throws.
namespace NakamaFriendApi
{
using Orvane::Friends::UserModel;

// The users who have got a gift from the player in the current period, and the end of that period, in milliseconds.
struct Gifts
{
	std::vector<std::string> recipients;
	std::int64_t reset_timestamp = 0;

	static void Fields(auto&& field, auto& gifts)
	{
		field("recipients", gifts.recipients);
		field("reset_timestamp", gifts.reset_timestamp);
	}
};

struct Invites
{
	int rewards_claimed = 0;
	int invites_sent = 0;
	std::int64_t reset_timestamp = 0;

	static void Fields(auto&& field, auto& invites)
	{
		field("rewards_claimed", invites.rewards_claimed);
		field("invites_sent", invites.invites_sent);
		field("reset_timestamp", invites.reset_timestamp);
	}
};

struct Metadata
{
	Gifts gifts;
	Invites invite;

	static void Fields(auto&& field, auto& metadata)
	{
		field("gifts", metadata.gifts);
		field("invite", metadata.invite);
	}
};

struct VisitData
{
	std::string camp;
	std::string tortoises;

	static void Fields(auto&& field, auto& visit)
	{
		field("camp", visit.camp);
		field("tortoises", visit.tortoises);
	}
};

// Returns the tag of the new profile.
Task<std::optional<std::string>> CreateProfile(std::string userName, int profileImage, std::string avatarUrl);
Task<bool> UpdateInfo(std::string userName, int profileImage);
Task<Metadata> GetMetadata();
Task<bool> UpdateStats(Stats stats);

Task<bool> ClaimSocialReward();
// When the next one may be sent, in milliseconds.
Task<std::optional<std::int64_t>> SendSocialNetworkInvite();
Task<bool> AddFriendsByFacebook(const std::vector<std::string>& facebookFriends);

Task<std::optional<std::vector<UserModel>>> FindSuggestions(std::string searchInput);
Task<std::optional<UserModel>> FindUser(std::string tag);
// Those of them whom the player may invite.
Task<std::optional<std::vector<UserModel>>> CheckFriend(std::vector<UserModel> users);
Task<std::optional<VisitData>> VisitFriend(std::string userId);

// Returns the server's whole answer, as each of its status codes has a meaning; the code is -1 when the call fails.
Task<RpcResponse> SendGift(std::string toUserId, std::string giftId);

// At most twenty of each state.
Task<std::optional<std::vector<nakama::Friend>>> GetFriends();
Task<bool> AddFriend(std::string userId);
Task<bool> RemoveFriend(std::string userId);
Task<bool> BlockUser(std::string userId);
Task<bool> UnblockUser(std::string userId);
// These two answer the notification of an invitation, which is gone then.
Task<bool> AcceptInvitation(std::string userId, std::string notificationId);
Task<bool> DeclineInvitation(std::string userName, std::string notificationId, bool block);

Task<std::optional<nakama::Notification_Page>> GetNotifications(int limit, std::string cursor);
// Deletes notifications. Gifts are notifications, too.
Task<bool> ConsumeNotifications(std::vector<std::string> ids);
}
