#pragma once

#include "platform/app/async.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <vector>

// The game server: accounts, cloud saves and remote calls.
//	const auto client = std::make_shared<nakama::Client>();
//	client->server = {.scheme = "http", .host = "127.0.0.1", .port = 7410, .key = key};
//	const auto session = co_await client->LogIn(deviceId);
//	const std::string answer = co_await client->Rpc(session, "save_download", R"({"keys": ["save_metadata"]})");
// The local game server of the back end answers.
namespace nakama
{
// The server refuses the request. `reason` is one of its own numbers, besides the HTTP status.
struct Error : std::runtime_error
{
	enum Reason
	{
		not_found = 5,
		already_exists = 6,
		banned = 7,
		not_authenticated = 16
	};
	Error(int status, int reason, const std::string& message) : runtime_error(message), status(status), reason(reason)
	{}

	int status;
	int reason;
};

// No server answered, or not in time.
struct Network_Error : std::runtime_error
{
	using std::runtime_error::runtime_error;
};

// The credentials of a player who has logged in. The client renews them shortly before they expire.
struct Session
{
	std::string userId;
	std::string token;
	std::string refreshToken;
	// When the tokens expire, by RealTime().
	double end = 0;
	double refreshEnd = 0;

	bool IsExpired() const;
	bool IsRefreshExpired() const;
};
using Session_Ref = std::shared_ptr<Session>;

// A player as others see him.
struct User
{
	std::string id;
	// Unique, unlike the name that he shows.
	std::string username;
	std::string avatar_url;
	// What he lets others see, as JSON.
	std::string metadata;

	static void Fields(auto&& field, auto& user)
	{
		field("id", user.id);
		field("username", user.username);
		field("avatar_url", user.avatar_url);
		field("metadata", user.metadata);
	}
};

struct Account
{
	std::string userId;
	User user;
	// His ids with the services that he is linked with; empty without a link.
	std::string facebookId;
	std::string appleId;
	std::string googleId;
	// As texts. They are equal until the account is changed for the first time.
	std::string createTime;
	std::string updateTime;
};

struct Friend
{
	enum State
	{
		mutual,
		invitation_sent,
		invitation_received,
		blocked
	};
	User user;
	State state = mutual;

	static void Fields(auto&& field, auto& one)
	{
		field("user", one.user);
		field("state", one.state);
	}
};

// What the server tells one player, or all of them.
struct Notification
{
	std::string id;
	int code = 0;
	std::string sender_id;
	// As JSON.
	std::string content;

	static void Fields(auto&& field, auto& notification)
	{
		field("id", notification.id);
		field("code", notification.code);
		field("sender_id", notification.sender_id);
		field("content", notification.content);
	}
};

struct Notification_Page
{
	std::vector<Notification> notifications;
	// The next page begins here.
	std::string cursor;

	static void Fields(auto&& field, auto& page)
	{
		field("notifications", page.notifications);
		field("cursor", page.cursor);
	}
};

// How many times a call is retried when the server can't be reached or fails, with pauses that double. A call that
// timed out isn't repeated, because a silent server would hold the player for minutes.
struct Retries
{
	double firstDelay = 0.5;
	int count = 4;
	// Called with the number of each retry.
	std::function<void(int number)> listener = {};
};

struct Server
{
	std::string scheme;
	std::string host;
	int port = 0;
	std::string key;
};

class Client : public std::enable_shared_from_this<Client>
{
public:
	// These apply to all later calls.
	Server server;
	Retries retries;

	// Creates the account if the device is new.
	Task<Session_Ref> LogIn(std::string deviceId);

	// These fail without a session.
	Task<Account> GetAccount(Session_Ref session);
	// Cuts the link from the device to the account. The server refuses when there is no other way into the account.
	Task<> UnlinkDevice(Session_Ref session, std::string deviceId);
	// Returns the users that exist. One whose id is given twice may be in the list twice.
	Task<std::vector<User>> GetUsers(Session_Ref session, std::vector<std::string> ids);

	// An invitation, or the answer to one.
	Task<> AddFriends(Session_Ref session, std::vector<std::string> ids);
	// For players with these ids or these names. DeleteFriends also takes back an invitation or a block.
	Task<> DeleteFriends(Session_Ref session, std::vector<std::string> ids, std::vector<std::string> names = {});
	Task<> BlockFriends(Session_Ref session, std::vector<std::string> ids, std::vector<std::string> names = {});
	// Returns only the first twenty.
	Task<std::vector<Friend>> ListFriends(Session_Ref session, Friend::State state);

	// Notifications stay on the server until they are deleted.
	Task<Notification_Page> ListNotifications(Session_Ref session, int limit, std::string cursor);
	Task<> DeleteNotifications(Session_Ref session, std::vector<std::string> ids);

	// A remote call with its JSON, or without any. Gives the JSON of the answer.
	Task<std::string> Rpc(Session_Ref session, std::string id, std::string payload = {});

private:
	Task<std::string> Ask(Session_Ref session, std::string path, std::string body);
	Task<std::string> Send(std::string path, std::string credential, std::string body);
	Task<> RenewIfNeeded(Session_Ref session);
};
}
