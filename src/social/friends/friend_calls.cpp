/*
 * Carries the exchanges of the friends' service with the game server and turns the answers into
 * plain values, keeping no state of its own beyond the session in NakamaSessionApi. Remote calls
 * by id are sent through Ask; Call adds the check of the status code, the reading of the payload
 * and the catching of exceptions, and Tell reduces that to yes or no. Calls of the Nakama client
 * that return nothing go through Try, where only an exception means failure. GetFriends and
 * GetNotifications authenticate first by themselves.
 */
#include "social/friends/friend_calls.h"

#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "platform/data/text.h"

namespace NakamaFriendApi
{
namespace
{
using Request = json::Value::Object;

void LogFailure(std::string_view what, const std::exception& error)
{
	Logger_Orvane::LogError(Format("[Nakama] {0} failed: {1}", what, error.what()));
}

Task<RpcResponse> Ask(const char* id, Request request)
{
	// A request without fields is sent as an empty text, not as an empty JSON object.
	const std::string text = request.empty() ? "" : json::Write(json::Value(std::move(request)), json::Form::Full);
	return NakamaSessionApi::Instance()->RpcWithText(id, text);
}

// A remote call: its id, what it says, the code that means success, and what its answer is read as.
template <typename Read>
Task<std::optional<std::invoke_result_t<Read, const json::Value&>>> Call(
	const char* id, Request request, int success, Read read)
{
	try
	{
		// The id is used again after the wait, so its text must outlive the task; the callers pass
		// literals.
		const RpcResponse answer = co_await Ask(id, std::move(request));
		// The reader runs inside the try block as well, so an answer that it rejects by throwing
		// is logged and ends as null, like a failed call.
		if (answer.status_code == success)
			co_return std::invoke(read, answer.payload);
		Logger_Orvane::LogError(Format("[Nakama] {0} returned code={1}", id, answer.status_code));
	}
	catch (const std::exception& error)
	{
		LogFailure(id, error);
	}
	co_return std::nullopt;
}

// The same for one whose answer says nothing more.
Task<bool> Tell(const char* id, Request request)
{
	// The reader returns true whatever the payload is, so the result has a value exactly when the
	// status code was 0.
	co_return (co_await Call(id, std::move(request), 0, [](const json::Value&) { return true; })).has_value();
}

Task<bool> Try(const char* what, Task<> exchange)
{
	try
	{
		co_await std::move(exchange);
		co_return true;
	}
	catch (const std::exception& error)
	{
		LogFailure(what, error);
		co_return false;
	}
}

nakama::Client& Client()
{
	return *NakamaSessionApi::Instance()->Client;
}

// The session is looked up anew for each call, so one that has been replaced in the meantime is
// used at once.
const nakama::Session_Ref& Session()
{
	return NakamaSessionApi::Instance()->Session;
}

// Returns the same object that it was given, not a copy, so the result is valid only as long as
// the answer it belongs to.
const json::Value& Present(const json::Value& payload)
{
	return payload.IsNull() ? throw std::runtime_error("The answer has no payload") : payload;
}

// An empty tag is a failure here, because UserModel::Player::IsCreated takes an empty tag to mean
// that there is no profile.
std::string ReadTag(const json::Value& payload)
{
	const std::string tag = payload["tag"].To<std::string>();
	return tag.empty() ? throw std::runtime_error("missing tag") : tag;
}

// Here the metadata isn't packed as a text.
UserModel ReadUser(const json::Value& user)
{
	// UserModel reads its metadata from a text, so the JSON object is written back into one first.
	return UserModel(nakama::User{
		.id = user["id"].To<std::string>(),
		.username = user["username"].To<std::string>(),
		.avatar_url = user["avatar_url"].To<std::string>(),
		.metadata = json::Write(user["metadata"], json::Form::Full),
	});
}

std::vector<UserModel> ReadUsers(const json::Value& payload)
{
	std::vector<UserModel> users;
	for (const json::Value& user : payload["users"].Items())
		users.push_back(ReadUser(user));
	return users;
}

json::Value IdsOf(const std::vector<UserModel>& users)
{
	json::Value::List ids;
	for (const UserModel& user : users)
		ids.push_back(user.Id);
	return ids;
}
}

Task<std::optional<std::string>> CreateProfile(std::string userName, int profileImage, std::string avatarUrl)
{
	return Call("create_profile", {{"user_name", userName}, {"profile_image", profileImage}, {"avatar_url", avatarUrl}},
		0, ReadTag);
}

Task<bool> UpdateInfo(std::string userName, int profileImage)
{
	return Tell("update_account", {{"user_name", userName}, {"profile_image", profileImage}, {"profile_frame", 0},
									  {"user_description", nullptr}, {"user_region", nullptr}});
}

Task<Metadata> GetMetadata()
{
	// This bypasses Call, so exceptions reach the caller. NakamaFriendService::Authenticate
	// catches them and then keeps no half-filled player.
	const RpcResponse answer = co_await Ask("get_metadata", {});
	co_return Present(answer.payload).To<Metadata>();
}

Task<bool> UpdateStats(Stats stats)
{
	// The text is a parameter and not a capture: this lambda is gone when UpdateStats returns,
	// while the task still runs and keeps its own parameters.
	const auto send = [](std::string text) -> Task<> {
		co_await Client().Rpc(Session(), "update_user_stats", std::move(text));
	};
	return Try("update stats", send(json::Write(stats, json::Form::Full)));
}

Task<bool> ClaimSocialReward()
{
	return Tell("claim_social_reward", {});
}

Task<std::optional<std::int64_t>> SendSocialNetworkInvite()
{
	return Call("send_social_network_invite", {}, 0,
		[](const json::Value& payload) { return Present(payload)["timestamp"].To<std::int64_t>(); });
}

Task<bool> AddFriendsByFacebook(const std::vector<std::string>& facebookFriends)
{
	// The ids are joined with commas, so "12" and "34" become "12,34", and an empty list becomes
	// an empty text.
	std::string ids;
	for (const std::string& id : facebookFriends)
		ids += (ids.empty() ? "" : ",") + id;
	return Tell("add_friends_by_facebook", {{"friendIds", ids}});
}

Task<std::optional<std::vector<UserModel>>> FindSuggestions(std::string searchInput)
{
	return Call("find_random_suggestions", {{"search", searchInput}}, 0, ReadUsers);
}

Task<std::optional<UserModel>> FindUser(std::string tag)
{
	// The server puts the user in a list even though a tag names one player; the first entry is
	// taken.
	return Call("find_user_by_tag", {{"tag", tag}}, 0,
		[](const json::Value& payload) { return ReadUser(payload["user"].Items().at(0)); });
}

Task<std::optional<std::vector<UserModel>>> CheckFriend(std::vector<UserModel> users)
{
	// The ids are collected in a statement of their own, before the users are moved into the
	// reader below. Within one call the order of the two wouldn't be fixed.
	Request request{{"userIds", IdsOf(users)}};
	// Success is 1 for this call, not 0. The answer has only ids, so the full records come from
	// the users passed in, in their order: for A, B, C and the answer [C, A] the result is A, C.
	return Call("friend_check", std::move(request), 1, [users = std::move(users)](const json::Value& payload) {
		const auto ids = payload.To<std::vector<std::string>>();
		std::vector<UserModel> valid = users;
		std::erase_if(valid, [&](const UserModel& user) { return !Contains(ids, user.Id); });
		return valid;
	});
}

Task<std::optional<VisitData>> VisitFriend(std::string userId)
{
	// Here too, 1 means success.
	return Call("friend_visit", {{"userId", userId}}, 1, &json::Value::To<VisitData>);
}

Task<RpcResponse> SendGift(std::string toUserId, std::string giftId)
{
	try
	{
		co_return co_await Ask("send_gift", {{"user_id", toUserId}, {"gift_id", giftId}});
	}
	catch (const std::exception& error)
	{
		LogFailure("send gift", error);
		co_return RpcResponse{.status_code = -1, .payload = {}};
	}
}

Task<std::optional<std::vector<nakama::Friend>>> GetFriends()
{
	const auto& server = NakamaSessionApi::Instance();
	if (!co_await server->Authenticate())
		co_return std::nullopt;
	try
	{
		std::vector<nakama::Friend> friends;
		// Each state takes a request of its own, one after the other. If one of them throws, the
		// friends collected so far are dropped, so the caller never takes a part for the whole.
		for (const auto state : {nakama::Friend::mutual, nakama::Friend::invitation_sent,
				 nakama::Friend::invitation_received, nakama::Friend::blocked})
			for (nakama::Friend& one : co_await Client().ListFriends(Session(), state))
				friends.push_back(std::move(one));
		co_return friends;
	}
	catch (const nakama::Error& error)
	{
		if (error.reason == nakama::Error::not_found || error.reason == nakama::Error::not_authenticated)
		{
			// The session is no longer accepted, so a new one is requested without waiting for it.
			// This call still returns null; a later one can use the new session.
			server->Invalidate();
			Forget(server->Authenticate());
		}
	}
	catch (const std::exception& error)
	{
		LogFailure("get friends", error);
	}
	co_return std::nullopt;
}

Task<bool> AddFriend(std::string userId)
{
	return Try("add friend", Client().AddFriends(Session(), {userId}));
}

Task<bool> RemoveFriend(std::string userId)
{
	return Try("remove friend", Client().DeleteFriends(Session(), {userId}));
}

Task<bool> BlockUser(std::string userId)
{
	return Try("block user", Client().BlockFriends(Session(), {userId}));
}

Task<bool> UnblockUser(std::string userId)
{
	// Lifting a block deletes the relation, by the same call as RemoveFriend, so the user isn't a
	// friend afterwards.
	return Try("unblock user", Client().DeleteFriends(Session(), {userId}));
}

Task<bool> AcceptInvitation(std::string userId, std::string notificationId)
{
	// Adding somebody who has sent an invitation accepts it. The notification goes last, so it
	// remains if accepting fails. An empty id means that there is none to delete.
	const auto accept = [](std::string id, std::string notification) -> Task<> {
		co_await Client().AddFriends(Session(), {id});
		if (!notification.empty())
			co_await Client().DeleteNotifications(Session(), {notification});
	};
	return Try("accept invitation", accept(std::move(userId), std::move(notificationId)));
}

Task<bool> DeclineInvitation(std::string userName, std::string notificationId, bool block)
{
	// The user is given by name here, so the list of ids before it stays empty.
	const auto decline = [](std::string name, std::string notification, bool isBlocked) -> Task<> {
		co_await (
			isBlocked ? Client().BlockFriends(Session(), {}, {name}) : Client().DeleteFriends(Session(), {}, {name}));
		co_await Client().DeleteNotifications(Session(), {notification});
	};
	return Try("decline invitation", decline(std::move(userName), std::move(notificationId), block));
}

Task<std::optional<nakama::Notification_Page>> GetNotifications(int limit, std::string cursor)
{
	try
	{
		if (co_await NakamaSessionApi::Instance()->Authenticate())
			co_return co_await Client().ListNotifications(Session(), limit, cursor);
	}
	catch (const std::exception& error)
	{
		LogFailure("get notifications", error);
	}
	co_return std::nullopt;
}

Task<bool> ConsumeNotifications(std::vector<std::string> ids)
{
	return Try("consume notification", Client().DeleteNotifications(Session(), std::move(ids)));
}
}
