#pragma once

#include "core/mono_singleton.h"
#include "social/friends/friend_calls.h"

// The player's friends, invitations and gifts. No window shows them. One that does needs a node of the class
// "NakamaFriendService" in the start scene, and calls Authenticate() first. When the server refuses something or can't
// be reached, the functions return false or null.
namespace Orvane::Friends
{
class NakamaFriendService : public Util::MonoSingleton<NakamaFriendService>
{
public:
	static constexpr int GIFT_LIMIT = 5;
	// Invitations through other networks that earn a reward.
	static constexpr int INVITE_LIMIT = 4;
	static constexpr std::size_t INBOX_LIMIT = 10;

	enum class FriendRequestResponseType
	{
		ACCEPT = 0,
		REJECT = 1,
		REJECT_AND_BLOCK = 3
	};
	enum GiftErrorCode
	{
		Success = 0,
		ServerError = -1,
		RecipientInboxFull = -2,
		RecipientLimitReached = -3,
		RecipientAlreadySent = -4
	};

	// For a window that asks before it shows friends.
	static bool IsSocialModuleEnabled() { return true; }
	// Loads the player's own record.
	Task<bool> Authenticate();
	void Logout();
	bool IsAuthenticated() const { return isAuthenticated; }

	// None before he is authenticated.
	const std::shared_ptr<UserModel::Player>& GetMyUserModel() const { return myUser; }
	bool HasCampProfileBeenSet() const { return myUser && !myUser->CampName.empty(); }
	Task<bool> SetProfile(std::string campName, int profileImage, std::string profilePicUrl);
	// Changes the player's own record even when the new stats don't reach the server.
	Task<bool> SetUserStats(NakamaFriendApi::Stats stats);

	// The list is kept for ten minutes.
	Task<std::optional<std::vector<UserModel::Friend>>> GetFriendLists();
	Task<bool> FetchFriends();
	const FriendsBook& GetFriendsBook() const { return friends; }
	Task<std::optional<UserModel>> GetUserByTag(std::string tag);
	bool HasInviteBeenSent(const UserModel& user) const;
	// To be called when a user turns up as a stranger. Removes him from the friends, and returns whether he was there.
	bool IsStrangerEncounter(const std::string& id);

	Task<bool> InviteFriend(UserModel user);
	Task<bool> AcceptFriend(std::string id);
	Task<bool> RemoveFriend(std::string id);
	Task<bool> BlockPlayer(UserModel user);
	Task<bool> UnblockPlayer(UserModel user);

	// The first invitations and gifts that wait for an answer. When new ones have come, the server is not asked again
	// for half a minute.
	Task<std::optional<std::vector<NotificationsBook::Request>>> GetRequestsList();
	std::size_t GetRequestCount() const { return inbox.GetCount(); }
	Task<bool> RespondFriendRequest(FriendRequestModel request, FriendRequestResponseType response);
	Task<bool> RespondGiftRequest(std::vector<std::string> giftKeys);

	// A GiftErrorCode, or another one of the server.
	Task<int> SendGiftToUser(UserModel user, std::string giftId);
	bool HasUserBeenSentGift(const UserModel& user) const;
	int GetGiftsRemaining() const;
	// Like GetGiftsRemaining, but returns the full number again when the period is over.
	int GetNumberOfGiftsLeftToSend() const;
	bool IsGiftingInCooldown() const { return HasSentGifts() && !IsGiftingCooldownExpired(); }
	bool IsGiftingCooldownExpired() const;
	// As in "02:05:09".
	std::string GetFormattedGiftCooldown() const;

	int GetSocialInvitesSent() const { return myUser ? myUser->InvitesSent : 0; }
	Task<bool> SocialInviteSent();
	bool IsSocialInviteInCooldown() const;
	bool CanClaimSocialTortoise() const { return GetSocialInvitesSent() >= INVITE_LIMIT; }
	Task<bool> TryClaimSocialTortoise();
	Task<bool> AddFriendsByFacebook(std::vector<std::string> facebookFriends);
	// Always zero, as searching for friends has no cooldown.
	static std::string GetFormattedFindFriendsCooldown() { return "00:00:00"; }

	// Players whom he may not know yet. The phone keeps those that were found last.
	Task<std::optional<std::vector<UserModel>>> GetRecommendedFriendsListAsync(std::string searchInput);
	std::vector<UserModel> ReadCachedSuggestions() const;
	// Always, so each search asks the server.
	static bool IsSuggestionsCacheExpired() { return true; }
	// When the cached suggestions expire; an empty date until some have been found.
	::Date GetSuggestionTimestamp() const;

	// The friend whom everybody has.
	std::vector<UserModel::Friend> GetNPCs() const;

private:
	Task<bool> Prepare();
	bool HasSentGifts() const { return GetGiftsRemaining() < GIFT_LIMIT; }
	Task<bool> ParseNotifications(std::vector<nakama::Notification> notifications);
	Task<bool> FindSenders(std::vector<std::shared_ptr<FriendRequestModel>> invitations);
	static void CacheSuggestions(const std::vector<UserModel>& users);
	void RemoveCachedSuggestion(const std::string& userId) const;

	std::shared_ptr<UserModel::Player> myUser;
	bool isAuthenticated = false;
	FriendsBook friends;
	NotificationsBook inbox;
	// Where the server goes on with the notifications.
	std::string notificationCursor;
};
}
