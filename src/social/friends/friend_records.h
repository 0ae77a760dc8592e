#pragma once

#include "core/facade.h"
#include "platform/data/date.h"
#include "platform/services/nakama.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

// What a player has reached, as the game server hears it.
namespace NakamaFriendApi
{
struct Stats
{
	std::string best_level = {};
	int tortoise_power = 0;
	int tortoises_discovered = 0;
	int score = 0;
	int stars = 0;

	static void Fields(auto&& field, auto& stats)
	{
		field("best_level", stats.best_level);
		field("tortoise_power", stats.tortoise_power);
		field("tortoises_discovered", stats.tortoises_discovered);
		field("score", stats.score);
		field("stars", stats.stars);
	}
};
}

// The player's friends, and what comes from them. The phone remembers none of it.
namespace Orvane::Friends
{
// What the game server lets others know of a player.
struct UserModel
{
	struct Friend;
	struct Player;

	UserModel() = default;
	explicit UserModel(const nakama::User& user);

	// For the log.
	std::string ToString() const;
	NakamaFriendApi::Stats GetStats() const;
	// The name that the player has given him, which others don't see; else his own.
	const std::string& UserMetaName() const { return _userMetaName.empty() ? CampName : _userMetaName; }

	std::string Id;
	int Level = 0;
	// Of his last cloud save, in local time.
	::Date SaveTimestamp;
	// By which others find him. Empty until he has a profile.
	std::string Tag;
	// By which the game server knows him.
	std::string Name;
	// Shown to others.
	std::string CampName;
	std::string _userMetaName;
	std::string PlinthorId;
	std::string ProfilePicUrl;
	int ProfileImage = 0;
	int TortoisePower = 0;
	int TortoisesDiscovered = 0;
	int Score = 0;
	int StarCount = 0;
	std::string BestLevelId;
	int HelpedCount = 0;
	std::string RequestMessageKey;
	// He appears nowhere.
	bool Disabled = false;

	static void Fields(auto&& field, auto& user)
	{
		field("Id", user.Id);
		field("Level", user.Level);
		field("SaveTimestamp", user.SaveTimestamp);
		field("Tag", user.Tag);
		field("Name", user.Name);
		field("CampName", user.CampName);
		field("UserMetaName", user._userMetaName);
		field("PlinthorId", user.PlinthorId);
		field("ProfilePicUrl", user.ProfilePicUrl);
		field("TortoisePower", user.TortoisePower);
		field("TortoisesDiscovered", user.TortoisesDiscovered);
		field("Score", user.Score);
		field("StarCount", user.StarCount);
		field("BestLevelId", user.BestLevelId);
		field("Disabled", user.Disabled);
		field("ProfileImage", user.ProfileImage);
		field("HelpedCount", user.HelpedCount);
		field("RequestMessageKey", user.RequestMessageKey);
	}
};

struct UserModel::Friend : UserModel
{
	enum PlayerProfileType
	{
		DEFAULT,
		NPC
	};
	Friend() = default;
	explicit Friend(UserModel user) : UserModel(std::move(user)) {}

	// Whether he is shown in a list of friends. In a list where friends are removed (editMode), nobody is.
	bool ShouldAppear(bool editMode) const { return !Disabled && !editMode && !IsHidden && !IsBlocked; }

	bool IsHidden = false;
	bool IsBlocked = false;
	PlayerProfileType ProfileType = DEFAULT;
};

// The player himself, with what the server counts for him. Times are seconds since 1970.
struct UserModel::Player : UserModel
{
	using UserModel::UserModel;

	// He has a profile.
	bool IsCreated() const { return !Tag.empty(); }
	int GiftsSent() const { return int(GiftRecipients.size()); }

	int RewardsClaimed = 0;
	// Since the last reward.
	int InvitesSent = 0;
	std::int64_t InviteResetTimestamp = 0;
	// The end of the period in which the number of gifts is limited, and the ids of those who have got one in it.
	std::int64_t GiftResetTimestamp = 0;
	std::vector<std::string> GiftRecipients;
};

// The friends and the open invitations. Each list has one entry per id: a later one replaces the earlier one.
class FriendsBook
{
public:
	struct FriendsCategory
	{
		std::vector<UserModel::Friend> friends;
		// Invitations that the player has sent, and those that he has got.
		std::vector<UserModel> pendingRequest;
		std::vector<UserModel> pendingReceived;
	};
	void Populate(const FriendsCategory& category);
	void Clear();
	// The list has been loaded, and not long ago.
	bool IsPopulated() const;

	const std::vector<UserModel::Friend>& GetList() const { return book.friends; }
	std::optional<UserModel::Friend> GetFriendById(std::string_view userId) const;
	std::optional<UserModel::Friend> GetFriendByTag(std::string_view tag, bool includeBlocked) const;
	bool IsFriend(std::string_view userId) const { return GetFriendById(userId).has_value(); }
	void RemoveFriend(std::string_view userId);

	const std::vector<UserModel>& PendingRequestList() const { return book.pendingRequest; }
	const std::vector<UserModel>& PendingReceivedList() const { return book.pendingReceived; }
	std::optional<UserModel> GetPending(std::string_view userId) const;
	bool IsPending(std::string_view userId) const { return GetPending(userId).has_value(); }
	void AddPendingRequest(const UserModel& user);
	void AddPendingReceived(const UserModel& user);
	void RemovePending(std::string_view userId);
	// Turns an open invitation into a friendship, whichever of the two has sent it.
	void AcceptPending(std::string_view userId);

private:
	FriendsCategory book;
	bool isLoaded = false;
	::Date lastUpdate;
};

// Something sent by a friend, or by somebody who wants to be one.
struct BaseRequestModel
{
	virtual ~BaseRequestModel() = default;

	std::string SenderId;
	// Found by his id.
	UserModel From;
	std::shared_ptr<const UserModel::Player> To;
	// The id of the notification that brought it.
	std::string RequestKey;
};

struct FriendRequestModel : BaseRequestModel
{};

struct GiftRequestModel : BaseRequestModel
{
	std::string GiftID;
	::Date RegDate;
	::Date ExpireDate;
};

// What is still waiting for the player's answer.
class NotificationsBook
{
public:
	static constexpr Topic<> RefreshFriendsPipEvent{"RefreshFriendsPipEvent"};
	using Request = std::shared_ptr<const BaseRequestModel>;

	// One that is there already isn't added again.
	void Add(Request request);
	void Remove(std::string_view key);
	void Clear();
	// The first ones that came.
	std::vector<Request> GetList(std::size_t limit) const;
	std::size_t GetCount() const { return requests.size(); }

	void SetLastUpdated(const ::Date& date) { lastUpdated = date; }
	bool IsStale() const;

private:
	std::vector<Request> requests;
	::Date lastUpdated;
};
}
