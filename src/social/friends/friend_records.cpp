/*
 * Builds player records from the game server's users and keeps the friends, the invitations and
 * the waiting requests in memory. A UserModel joins the account's own fields with the metadata
 * packed in it as JSON. FriendsBook changes its lists through Put and Remove, which go by the
 * user's id, and remembers when it was filled to tell when it must be loaded again.
 * NotificationsBook goes by the request's key and sends RefreshFriendsPipEvent when its content
 * changes.
 */
#include "social/friends/friend_records.h"

#include "core/logger.h"
#include "platform/data/json.h"
#include "platform/data/text.h"
#include "player/other_players.h"
#include "social/friends/friend_time.h"

using namespace std::chrono_literals;

namespace Orvane::Friends
{
namespace
{
constexpr auto friends_are_fresh = 10min;
constexpr auto requests_are_fresh = 30s;

// The whole of what a player's account tells others. Rankings need only the beginning.
struct Social_Metadata : UserMetadata
{
	int level = 0;
	std::int64_t save_timestamp = 0;
	std::string best_level;
	std::string plinthor_id;
	int helped_count = 0;
	std::string request_message_key;
	int tortoise_power = 0;
	int tortoises_discovered = 0;
	int score = 0;
	int stars = 0;
	bool disabled = false;

	// The fields of the base come first; the tag and the profile image are among them.
	static void Fields(auto&& field, auto& player)
	{
		UserMetadata::Fields(field, player);
		field("level", player.level);
		field("save_timestamp", player.save_timestamp);
		field("best_level", player.best_level);
		field("plinthor_id", player.plinthor_id);
		field("helped_count", player.helped_count);
		field("request_message_key", player.request_message_key);
		field("tortoise_power", player.tortoise_power);
		field("tortoises_discovered", player.tortoises_discovered);
		field("score", player.score);
		field("stars", player.stars);
		field("disabled", player.disabled);
	}
};

// Returns empty metadata when it is damaged, as the player still has his name.
Social_Metadata ReadMetadata(const nakama::User& user)
{
	try
	{
		return json::Read<Social_Metadata>(user.metadata);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogWarning(Format("The profile of {0} can't be read: {1}", user.id, error.what()));
		return {};
	}
}

// Returns a copy, so the result stays valid when the list changes afterwards. AcceptPending
// depends on this.
template <typename User>
std::optional<User> Find(const std::vector<User>& users, std::string_view id)
{
	const auto user = std::ranges::find(users, id, &User::Id);
	return user == users.end() ? std::nullopt : std::optional(*user);
}

template <typename User>
void Remove(std::vector<User>& users, std::string_view id)
{
	std::erase_if(users, [&](const User& user) { return user.Id == id; });
}

// A known user is replaced where he stands, so the order of the list doesn't change.
template <typename User>
void Put(std::vector<User>& users, const User& user)
{
	const auto known = std::ranges::find(users, user.Id, &User::Id);
	if (known == users.end())
		users.push_back(user);
	else
		*known = user;
}
}

UserModel::UserModel(const nakama::User& user)
	: Id(user.id), Name(user.username), CampName(user.username), ProfilePicUrl(user.avatar_url)
{
	// The metadata doesn't touch CampName, so it stays equal to the account's name until
	// SetProfile changes it.
	const Social_Metadata known = ReadMetadata(user);
	Level = known.level;
	// The server counts this in seconds since 1970.
	SaveTimestamp = Date::FromUnixTime(known.save_timestamp).ToLocal();
	Tag = known.tag;
	PlinthorId = known.plinthor_id;
	ProfileImage = known.profile_image;
	TortoisePower = known.tortoise_power;
	TortoisesDiscovered = known.tortoises_discovered;
	Score = known.score;
	StarCount = known.stars;
	BestLevelId = known.best_level;
	HelpedCount = known.helped_count;
	RequestMessageKey = known.request_message_key;
	Disabled = known.disabled;
}

std::string UserModel::ToString() const
{
	return Format("Id: {0}, Tag: {1}, Name: {2}", Id, Tag, Name);
}

NakamaFriendApi::Stats UserModel::GetStats() const
{
	return {
		.best_level = BestLevelId,
		.tortoise_power = TortoisePower,
		.tortoises_discovered = TortoisesDiscovered,
		.score = Score,
		.stars = StarCount,
	};
}

void FriendsBook::Populate(const FriendsCategory& category)
{
	// The old lists go first, so that somebody who is no longer on the server's list disappears
	// here, too.
	book = {};
	for (const UserModel::Friend& user : category.friends)
		Put(book.friends, user);
	for (const UserModel& user : category.pendingRequest)
		Put(book.pendingRequest, user);
	for (const UserModel& user : category.pendingReceived)
		Put(book.pendingReceived, user);
	isLoaded = true;
	lastUpdate = Date::UtcNow();
}

void FriendsBook::Clear()
{
	// The time of the last update may stay, as IsPopulated is false without isLoaded.
	book = {};
	isLoaded = false;
}

bool FriendsBook::IsPopulated() const
{
	// Counted from the last Populate; adding or removing single users doesn't prolong it. A list
	// loaded at 12:00:00 is good until 12:10:00 and has to be loaded again at 12:10:01.
	return isLoaded && Date::UtcNow() - lastUpdate <= friends_are_fresh;
}

std::optional<UserModel::Friend> FriendsBook::GetFriendById(std::string_view userId) const
{
	// Blocked users are in this list as well, so they are found here and IsFriend is true for
	// them.
	return Find(book.friends, userId);
}

std::optional<UserModel::Friend> FriendsBook::GetFriendByTag(std::string_view tag, bool includeBlocked) const
{
	for (const UserModel::Friend& user : book.friends)
		if (user.Tag == tag && (includeBlocked || !user.IsBlocked))
			return user;
	return std::nullopt;
}

void FriendsBook::RemoveFriend(std::string_view userId)
{
	Remove(book.friends, userId);
}

std::optional<UserModel> FriendsBook::GetPending(std::string_view userId) const
{
	// If the user is in both lists, the invitation sent by the player wins.
	const auto sent = Find(book.pendingRequest, userId);
	return sent ? sent : Find(book.pendingReceived, userId);
}

void FriendsBook::AddPendingRequest(const UserModel& user)
{
	Put(book.pendingRequest, user);
}

void FriendsBook::AddPendingReceived(const UserModel& user)
{
	Put(book.pendingReceived, user);
}

void FriendsBook::RemovePending(std::string_view userId)
{
	// Both lists are searched, as the caller needn't know who sent the invitation. An unknown id
	// changes nothing.
	Remove(book.pendingRequest, userId);
	Remove(book.pendingReceived, userId);
}

void FriendsBook::AcceptPending(std::string_view userId)
{
	// This has to be a copy made before RemovePending, which deletes the original. Without an open
	// invitation no friend is added.
	const auto user = GetPending(userId);
	if (!user)
		return;
	RemovePending(userId);
	Put(book.friends, UserModel::Friend(*user));
}

void NotificationsBook::Add(Request request)
{
	// The key is the notification's id, so a page of notifications that is read twice adds nothing
	// new. The request must not be null.
	if (std::ranges::find(requests, request->RequestKey, &BaseRequestModel::RequestKey) != requests.end())
		return;
	requests.push_back(std::move(request));
	Facade::GetInstance().SendNotification(RefreshFriendsPipEvent);
}

void NotificationsBook::Remove(std::string_view key)
{
	// Listeners are told only if something was really removed.
	if (std::erase_if(requests, [&](const Request& request) { return request->RequestKey == key; }) > 0)
		Facade::GetInstance().SendNotification(RefreshFriendsPipEvent);
}

void NotificationsBook::Clear()
{
	requests.clear();
	// Puts the time back to that of a new book.
	lastUpdated = {};
	Facade::GetInstance().SendNotification(RefreshFriendsPipEvent);
}

std::vector<NotificationsBook::Request> NotificationsBook::GetList(std::size_t limit) const
{
	// The limit may exceed the number of requests: with 3 requests and a limit of 10, all 3 are
	// returned.
	return {requests.begin(), requests.begin() + std::ptrdiff_t(std::min(limit, requests.size()))};
}

bool NotificationsBook::IsStale() const
{
	return Date::UtcNow() - lastUpdated > requests_are_fresh;
}
}
