/*
 * Keeps the player's own record, his friends and his inbox in step with the game server. An
 * operation such as InviteFriend awaits Prepare, then the server's answer, and changes the local
 * books only on success. GetRequestsList reads the new notifications from a remembered cursor;
 * ParseNotifications sorts them, and FindSenders finds the people behind the invitations. Since a
 * logout can happen during a wait, several methods check myUser again afterwards. Only the
 * suggested friends are stored on the device, with the time when they expire.
 */
#include "social/friends/friend_service.h"

#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "platform/app/device.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"
#include "player/public_profile.h"
#include "social/friends/friend_time.h"

using namespace std::chrono_literals;

namespace Orvane::Friends
{
static const Component_Class<NakamaFriendService> registered;

namespace
{
constexpr char suggestions_key[] = "__friends_cache";
constexpr char suggestions_end_key[] = "__friends_cache_timestamp";
constexpr auto suggestions_last = 9h;
// The most notifications that one request to the server brings.
constexpr int notifications_at_once = 100;

// The negative codes are those of Nakama's own notifications; the positive one belongs to the
// game.
enum Notification_Code
{
	invitation = -2,
	invitation_accepted = -3,
	gift = 10
};

struct Gift_Content
{
	std::string gift_id;
	// In milliseconds.
	std::int64_t reg_timestamp = 0;
	std::int64_t expire_timestamp = 0;

	static void Fields(auto&& field, auto& gift)
	{
		field("gift_id", gift.gift_id);
		field("reg_timestamp", gift.reg_timestamp);
		field("expire_timestamp", gift.expire_timestamp);
	}
};

// Returns null for an invalid gift, so that the other notifications are still read.
std::shared_ptr<GiftRequestModel> ReadGift(const nakama::Notification& notification)
{
	// If reading fails, the gift's id is still empty, so the check below catches a damaged text
	// and a missing id alike.
	Gift_Content content;
	try
	{
		content = json::Read<Gift_Content>(notification.content);
	}
	catch (const std::exception&)
	{}
	if (notification.sender_id.empty() || content.gift_id.empty())
	{
		Logger_Orvane::LogError(
			Format("Received gift [id={0}] with invalid data: {1}", notification.id, notification.content));
		return nullptr;
	}
	const auto request = std::make_shared<GiftRequestModel>();
	request->GiftID = content.gift_id;
	request->RegDate = Date::FromMilliseconds(content.reg_timestamp);
	request->ExpireDate = Date::FromMilliseconds(content.expire_timestamp);
	return request;
}

FriendsBook::FriendsCategory CategorizeFriends(const std::vector<nakama::Friend>& users)
{
	FriendsBook::FriendsCategory category;
	for (const nakama::Friend& one : users)
	{
		const UserModel user(one.user);
		// Disabled players are left out here, before the lists are made, so they appear neither as
		// friends nor as invitations.
		if (user.Disabled)
			continue;
		// Friends and blocked users share one list and differ only in IsBlocked.
		if (one.state == nakama::Friend::invitation_sent)
			category.pendingRequest.push_back(user);
		else if (one.state == nakama::Friend::invitation_received)
			category.pendingReceived.push_back(user);
		else if (one.state == nakama::Friend::mutual || one.state == nakama::Friend::blocked)
			category.friends.emplace_back(user).IsBlocked = one.state == nakama::Friend::blocked;
	}
	return category;
}
}

Task<bool> NakamaFriendService::Prepare()
{
	// Once the player is known, this doesn't ask the server again. After a failure each call makes
	// a new attempt.
	co_return isAuthenticated || co_await Authenticate();
}

Task<bool> NakamaFriendService::Authenticate()
{
	const auto& server = NakamaSessionApi::Instance();
	// The session is checked even if the player is known already. If it can't be had, the player
	// is dropped, so that isAuthenticated and myUser change together.
	if (!co_await server->Authenticate() || !server->IsAuthenticated())
	{
		myUser.reset();
		co_return isAuthenticated = false;
	}
	// The player is kept with what has been counted since, rather than built again.
	if (isAuthenticated)
		co_return true;
	try
	{
		// The record is filled apart and put into myUser only when it is complete: GetMetadata may
		// throw, and then myUser stays as it was.
		const auto player = std::make_shared<UserModel::Player>(server->Account->user);
		const NakamaFriendApi::Metadata counted = co_await NakamaFriendApi::GetMetadata();
		player->RewardsClaimed = counted.invite.rewards_claimed;
		player->InvitesSent = counted.invite.invites_sent;
		// The server sends milliseconds, while the player's times are seconds: 1700000000000
		// becomes 1700000000.
		player->InviteResetTimestamp = counted.invite.reset_timestamp / 1000;
		player->GiftResetTimestamp = counted.gifts.reset_timestamp / 1000;
		player->GiftRecipients = counted.gifts.recipients;
		// No wait lies between these two lines, so nobody sees isAuthenticated set without a
		// player.
		myUser = player;
		isAuthenticated = true;
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogException(error);
	}
	co_return isAuthenticated;
}

void NakamaFriendService::Logout()
{
	isAuthenticated = false;
	myUser.reset();
	NakamaSessionApi::Instance()->Invalidate();
	friends.Clear();
	inbox.Clear();
	// The cursor belongs to the inbox that was just emptied. If it stayed, the next reading would
	// begin after the old notifications and miss them.
	notificationCursor.clear();
	preferences::Delete(suggestions_key);
	preferences::Delete(suggestions_end_key);
}

Task<bool> NakamaFriendService::SetProfile(std::string campName, int profileImage, std::string profilePicUrl)
{
	if (!co_await Prepare())
		co_return false;
	// This copy of the pointer keeps the record alive if a logout resets myUser during the waits
	// below.
	const auto player = myUser;
	if (!player->IsCreated())
	{
		const auto tag = co_await NakamaFriendApi::CreateProfile(campName, profileImage, profilePicUrl);
		if (!tag)
			co_return false;
		// From now on IsCreated is true, so the next call updates the profile instead of creating
		// another.
		player->Tag = *tag;
	}
	else if (!co_await NakamaFriendApi::UpdateInfo(campName, profileImage))
		co_return false;
	player->ProfileImage = profileImage;
	player->CampName = campName;
	player->ProfilePicUrl = profilePicUrl;
	co_return true;
}

Task<bool> NakamaFriendService::SetUserStats(NakamaFriendApi::Stats stats)
{
	// Without a profile nothing is sent and nothing is noted. Prepare must come first, as it is
	// what fills myUser.
	if (!co_await Prepare() || !myUser->IsCreated())
		co_return false;
	// The player's own record takes the values first, and what is sent is then read from it by
	// GetStats.
	myUser->BestLevelId = stats.best_level;
	myUser->TortoisePower = stats.tortoise_power;
	myUser->TortoisesDiscovered = stats.tortoises_discovered;
	myUser->Score = stats.score;
	myUser->StarCount = stats.stars;
	co_return co_await NakamaFriendApi::UpdateStats(myUser->GetStats());
}

Task<std::optional<std::vector<UserModel::Friend>>> NakamaFriendService::GetFriendLists()
{
	if (!co_await Prepare())
		co_return std::nullopt;
	// A fresh list is returned even without a network; only an old or missing one needs the
	// server.
	if (!friends.IsPopulated() && !(device::IsNetworkReachable() && co_await FetchFriends()))
		co_return std::nullopt;
	co_return friends.GetList();
}

Task<bool> NakamaFriendService::FetchFriends()
{
	const auto users = co_await NakamaFriendApi::GetFriends();
	// After a failed request the earlier list stays as it is, with its age.
	if (users)
		friends.Populate(CategorizeFriends(*users));
	co_return users.has_value();
}

Task<std::optional<UserModel>> NakamaFriendService::GetUserByTag(std::string tag)
{
	if (!co_await Prepare())
		co_return std::nullopt;
	// A friend in the list saves the request. A blocked one doesn't count here, so his tag is
	// looked up on the server.
	if (const auto known = friends.GetFriendByTag(tag, false))
		co_return *known;
	co_return co_await NakamaFriendApi::FindUser(tag);
}

bool NakamaFriendService::HasInviteBeenSent(const UserModel& user) const
{
	// Also true for somebody who has invited the player, and for a friend, blocked or not.
	return friends.IsPending(user.Id) || friends.IsFriend(user.Id);
}

bool NakamaFriendService::IsStrangerEncounter(const std::string& id)
{
	// This doesn't only ask: it also takes the user out of the local list, without telling the
	// server. A second call with the same id therefore returns false.
	const bool wasFriend = friends.IsFriend(id);
	friends.RemoveFriend(id);
	return wasFriend;
}

Task<bool> NakamaFriendService::InviteFriend(UserModel user)
{
	if (!co_await Prepare() || !co_await NakamaFriendApi::AddFriend(user.Id))
		co_return false;
	// Noted at once, so HasInviteBeenSent is true without loading the list again.
	friends.AddPendingRequest(user);
	RemoveCachedSuggestion(user.Id);
	co_return true;
}

Task<bool> NakamaFriendService::AcceptFriend(std::string id)
{
	// No notification is known here, and the empty id makes AcceptInvitation delete none.
	if (!co_await NakamaFriendApi::AcceptInvitation(id, ""))
		co_return false;
	friends.AcceptPending(id);
	co_return true;
}

Task<bool> NakamaFriendService::RemoveFriend(std::string id)
{
	if (!co_await NakamaFriendApi::RemoveFriend(id))
		co_return false;
	friends.RemoveFriend(id);
	co_return true;
}

Task<bool> NakamaFriendService::BlockPlayer(UserModel user)
{
	if (user.Id.empty())
	{
		Logger_Orvane::LogError("Tried to block a null player!");
		co_return false;
	}
	if (!co_await Prepare())
		co_return false;
	// Done before the request, so he is no longer suggested, whatever the server answers.
	RemoveCachedSuggestion(user.Id);
	co_return co_await NakamaFriendApi::BlockUser(user.Id);
}

Task<bool> NakamaFriendService::UnblockPlayer(UserModel user)
{
	if (!co_await Prepare() || !co_await NakamaFriendApi::UnblockUser(user.Id))
		co_return false;
	// Blocked users are kept in the list of friends, and lifting the block doesn't make him a
	// friend again.
	friends.RemoveFriend(user.Id);
	co_return true;
}

Task<std::optional<std::vector<NotificationsBook::Request>>> NakamaFriendService::GetRequestsList()
{
	if (!co_await Prepare())
		co_return std::nullopt;
	// Within half a minute of the last reading the inbox answers by itself, which spares the
	// server when a window is opened repeatedly.
	if (!inbox.IsStale())
		co_return inbox.GetList(INBOX_LIMIT);
	// The friends must be there before the notifications are parsed, because the senders of gifts
	// and invitations are looked up among them.
	if (!friends.IsPopulated() && !co_await FetchFriends())
		co_return std::nullopt;
	const auto page = co_await NakamaFriendApi::GetNotifications(notifications_at_once, notificationCursor);
	if (!page)
		co_return std::nullopt;
	if (!page->notifications.empty())
	{
		if (!co_await ParseNotifications(page->notifications))
			co_return std::nullopt;
		// The cursor moves on only after the page was parsed. If that fails, the same page is read
		// again, and the inbox skips what it already has.
		notificationCursor = page->cursor;
	}
	co_return inbox.GetList(INBOX_LIMIT);
}

Task<bool> NakamaFriendService::ParseNotifications(std::vector<nakama::Notification> notifications)
{
	std::vector<std::shared_ptr<GiftRequestModel>> gifts;
	std::vector<std::shared_ptr<FriendRequestModel>> invitations;
	std::vector<std::string> accepted, newFriends;
	// Fills what gifts and invitations have in common. From is still empty then; it is set once
	// the sender is found, and only then does the request enter the inbox.
	const auto add = [&](auto& requests, auto request, const nakama::Notification& notification) {
		request->SenderId = notification.sender_id;
		request->To = myUser;
		request->RequestKey = notification.id;
		requests.push_back(request);
	};
	for (const nakama::Notification& notification : notifications)
	{
		// Notifications with other codes are passed over.
		if (notification.code == invitation)
			add(invitations, std::make_shared<FriendRequestModel>(), notification);
		else if (notification.code == invitation_accepted)
		{
			accepted.push_back(notification.id);
			newFriends.push_back(notification.sender_id);
		}
		else if (notification.code == gift)
			if (const auto request = ReadGift(notification))
				add(gifts, request, notification);
	}

	// This comes before the gifts: a new friend may have sent one in the same page, and his gift
	// is accepted only if he is in the list of friends by then. AcceptPending ignores those who
	// have no open invitation.
	if (co_await NakamaFriendApi::ConsumeNotifications(accepted))
		for (const std::string& id : newFriends)
			friends.AcceptPending(id);
	for (const auto& request : gifts)
	{
		// Only friends can give. A gift from anybody else is logged and doesn't reach the inbox.
		const auto sender = friends.GetFriendById(request->SenderId);
		if (sender)
		{
			request->From = *sender;
			inbox.Add(request);
		}
		else
			Logger_Orvane::LogError(Format("[Nakama] Received a gift but failed to find friend ID={0}, gift={1}",
				request->SenderId, request->GiftID));
	}
	// On failure the time of the last update isn't set, so the inbox stays as stale as it was and
	// the next request tries again.
	if (!co_await FindSenders(std::move(invitations)))
		co_return false;
	inbox.SetLastUpdated(Date::UtcNow());
	co_return true;
}

// An invitation whose sender doesn't exist any more is deleted.
Task<bool> NakamaFriendService::FindSenders(std::vector<std::shared_ptr<FriendRequestModel>> invitations)
{
	// Usually the list of friends has brought the senders already; only the others are requested,
	// all in one call.
	std::vector<std::string> unknown;
	for (const auto& request : invitations)
		if (!friends.IsPending(request->SenderId))
			unknown.push_back(request->SenderId);
	if (!unknown.empty())
	{
		const auto users = co_await NakamaFriendApi::GetUsers(unknown);
		// A failed request has to end here. Otherwise all the unknown senders would pass for
		// deleted players, and their invitations would be deleted below.
		if (!users)
			co_return false;
		for (const nakama::User& user : *users)
			friends.AddPendingReceived(UserModel(user));
	}

	std::vector<std::string> lostSenders, lostKeys;
	for (const auto& request : invitations)
	{
		// Whoever is still not found after the request above is unknown to the server as well.
		if (const auto sender = friends.GetPending(request->SenderId))
		{
			request->From = *sender;
			inbox.Add(request);
			continue;
		}
		lostSenders.push_back(request->SenderId);
		lostKeys.push_back(request->RequestKey);
	}
	if (lostKeys.empty())
		co_return true;
	// The result isn't needed: the inbox is right either way, and the invitations that were found
	// have been added.
	co_await NakamaFriendApi::ConsumeNotifications(lostKeys);
	Logger_Orvane::LogError(
		Format("Missing sender data in frined request Sender ID's: {0} coming from notifications: {1}",
			json::Write(lostSenders, json::Form::Full), json::Write(lostKeys, json::Form::Full)));
	co_return true;
}

Task<bool> NakamaFriendService::RespondFriendRequest(FriendRequestModel request, FriendRequestResponseType response)
{
	if (!co_await Prepare())
		co_return false;
	const std::string& sender = request.From.Id;
	// He has been answered, so he needn't be suggested any more, whichever way the answer goes.
	RemoveCachedSuggestion(sender);
	if (response == FriendRequestResponseType::ACCEPT)
	{
		if (!co_await NakamaFriendApi::AcceptInvitation(sender, request.RequestKey))
			co_return false;
		// The inbox changes only after the server has agreed, so a failed answer can be given
		// again.
		inbox.Remove(request.RequestKey);
		friends.AcceptPending(sender);
		co_return true;
	}
	// Any answer but ACCEPT declines the invitation; this one also blocks the sender.
	const bool block = response == FriendRequestResponseType::REJECT_AND_BLOCK;
	if (!co_await NakamaFriendApi::DeclineInvitation(request.From.Name, request.RequestKey, block))
		co_return false;
	inbox.Remove(request.RequestKey);
	// This must not follow a block, since deleting the relation is just what UnblockUser does to
	// lift one.
	if (!block && !co_await NakamaFriendApi::RemoveFriend(sender))
		co_return false;
	friends.RemovePending(sender);
	co_return true;
}

Task<bool> NakamaFriendService::RespondGiftRequest(std::vector<std::string> giftKeys)
{
	// The server deletes the gifts first. They leave the inbox only when that worked, so both
	// sides agree on what is still waiting.
	if (!co_await Prepare() || !co_await NakamaFriendApi::ConsumeNotifications(giftKeys))
		co_return false;
	for (const std::string& key : giftKeys)
		inbox.Remove(key);
	co_return true;
}

Task<int> NakamaFriendService::SendGiftToUser(UserModel user, std::string giftId)
{
	if (!co_await Prepare())
		co_return ServerError;
	const RpcResponse answer = co_await NakamaFriendApi::SendGift(user.Id, giftId);
	// Any other code goes to the caller as it is, -1 for a failed call included. The player is
	// checked again, as he may have logged out during the wait.
	if (answer.status_code != Success || !myUser)
		co_return answer.status_code;
	const auto gifts = answer.payload.To<NakamaFriendApi::Gifts>();
	// The server sends the whole list for the current period, which replaces the local one, so
	// recipients of an earlier period drop out here.
	myUser->GiftRecipients = gifts.recipients;
	// This user has got a gift, even if he is missing in the server's list.
	AddIfNotPresent(myUser->GiftRecipients, user.Id);
	myUser->GiftResetTimestamp = gifts.reset_timestamp / 1000;
	co_return Success;
}

bool NakamaFriendService::HasUserBeenSentGift(const UserModel& user) const
{
	// Nothing empties the recipients when the period ends, so they count only while the cooldown
	// is running.
	return IsGiftingInCooldown() && Contains(myUser->GiftRecipients, user.Id);
}

int NakamaFriendService::GetGiftsRemaining() const
{
	// This counts the recipients without regard to the period. It never falls below 0, and without
	// a player the full limit is returned.
	return myUser ? std::max(0, GIFT_LIMIT - myUser->GiftsSent()) : GIFT_LIMIT;
}

int NakamaFriendService::GetNumberOfGiftsLeftToSend() const
{
	// After the end of the period the full limit is available again, although the old recipients
	// are still in the list until the next gift is sent.
	return IsGiftingCooldownExpired() ? GIFT_LIMIT : GetGiftsRemaining();
}

bool NakamaFriendService::IsGiftingCooldownExpired() const
{
	// Without a player this is false, as there is no period that could have ended.
	return myUser && Date::FromUnixTime(myUser->GiftResetTimestamp) < Date::UtcNow();
}

std::string NakamaFriendService::GetFormattedGiftCooldown() const
{
	if (!myUser)
		return "";
	// A period that is already over gives zero rather than a negative time.
	return Timer::GetDisplayString(std::max(0, Date::GetRemainingSecondsByStamp(myUser->GiftResetTimestamp)));
}

Task<bool> NakamaFriendService::SocialInviteSent()
{
	const auto next = co_await NakamaFriendApi::SendSocialNetworkInvite();
	// The player may have logged out during the wait; then there is nobody to count the invitation
	// for.
	if (!next || !myUser)
		co_return false;
	++myUser->InvitesSent;
	// Also converted from milliseconds to seconds.
	myUser->InviteResetTimestamp = *next / 1000;
	co_return true;
}

bool NakamaFriendService::IsSocialInviteInCooldown() const
{
	return myUser && Date::FromUnixTime(myUser->InviteResetTimestamp) > Date::UtcNow();
}

Task<bool> NakamaFriendService::TryClaimSocialTortoise()
{
	// The order matters: the player is loaded before his right to the reward is checked, and the
	// server is asked only if he has it. The last check covers a logout during the wait.
	if (!co_await Prepare() || !CanClaimSocialTortoise() || !co_await NakamaFriendApi::ClaimSocialReward() || !myUser)
		co_return false;
	++myUser->RewardsClaimed;
	// Invitations count from the last reward, so the next one starts from zero.
	myUser->InvitesSent = 0;
	co_return true;
}

Task<bool> NakamaFriendService::AddFriendsByFacebook(std::vector<std::string> facebookFriends)
{
	if (!co_await Prepare() || !co_await NakamaFriendApi::AddFriendsByFacebook(facebookFriends))
		co_return false;
	// The list lacks the new friends, so the next request loads it again.
	friends.Clear();
	co_return true;
}

Task<std::optional<std::vector<UserModel>>> NakamaFriendService::GetRecommendedFriendsListAsync(std::string searchInput)
{
	if (!co_await Prepare())
		co_return std::nullopt;
	const auto found = co_await NakamaFriendApi::FindSuggestions(searchInput);
	if (!found)
		co_return std::nullopt;
	// The suggestions may include people who can't be invited, so the server sorts those out in a
	// second request.
	const auto valid = co_await NakamaFriendApi::CheckFriend(*found);
	if (!valid)
		co_return std::nullopt;
	// An empty result replaces the stored list too, but then the end time stays as it was. With
	// somebody in it, a list found at 08:00 UTC expires at 17:00.
	CacheSuggestions(*valid);
	if (!valid->empty())
		preferences::SetText(suggestions_end_key, std::to_string((Date::UtcNow() + suggestions_last).Ticks()));
	co_return valid;
}

std::vector<UserModel> NakamaFriendService::ReadCachedSuggestions() const
{
	// A stored text that can't be read costs only the suggestions: the error is logged and the
	// list is empty.
	try
	{
		return json::Read<std::vector<UserModel>>(preferences::GetText(suggestions_key));
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogException(error);
		return {};
	}
}

void NakamaFriendService::CacheSuggestions(const std::vector<UserModel>& users)
{
	preferences::SetText(suggestions_key, json::Write(users, json::Form::Full));
}

void NakamaFriendService::RemoveCachedSuggestion(const std::string& userId) const
{
	std::vector<UserModel> users = ReadCachedSuggestions();
	// The list is written again only if he was in it. Its end time doesn't change, so removing
	// somebody doesn't prolong it.
	if (std::erase_if(users, [&](const UserModel& user) { return user.Id == userId; }) > 0)
		CacheSuggestions(users);
}

::Date NakamaFriendService::GetSuggestionTimestamp() const
{
	// The counterpart of the ticks written in GetRecommendedFriendsListAsync, which are UTC as
	// well. A text that isn't a number counts as 0.
	return ::Date(ParseInteger(preferences::GetText(suggestions_end_key)).value_or(0), ::Date::Kind::utc);
}

std::vector<UserModel::Friend> NakamaFriendService::GetNPCs() const
{
	// This friend is made up here on each call and is in no list of the server. ProfileType tells
	// him from real players, and as he is neither hidden, blocked nor disabled, ShouldAppear shows
	// him outside the edit mode.
	UserModel::Friend porter;
	porter.Id = porter.PlinthorId = "10000000000000000000000000000001";
	porter.ProfileType = UserModel::Friend::NPC;
	porter.Tag = "AAAAAAAAAA";
	porter.ProfilePicUrl = "Profile_picture_7";
	porter.Name = porter.CampName = "The Night Porter";
	porter.TortoisePower = 500;
	porter.TortoisesDiscovered = 1000;
	porter.Score = 500;
	porter.StarCount = 500;
	return {porter};
}
}
