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
// The server refuses. Its reasons have numbers of their own, beside the HTTP status.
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

// What the server knows a player by from his login on. The client renews it shortly before it ends.
struct Session
{
	std::string userId;
	std::string token;
	std::string refreshToken;
	// By RealTime().
	double end = 0;
	double refreshEnd = 0;

	bool IsExpired() const;
	bool IsRefreshExpired() const;
};
using Session_Ref = std::shared_ptr<Session>;

struct Account
{
	std::string userId;
	// His ids with the services that he is linked with; empty without a link.
	std::string facebookId;
	std::string appleId;
	std::string googleId;
	// As texts. They are the same as long as nothing of it has changed.
	std::string createTime;
	std::string updateTime;
};

// Another player, and what he lets others see, as JSON.
struct User
{
	std::string id;
	std::string metadata;

	static void Fields(auto&& field, auto& user)
	{
		field("id", user.id);
		field("metadata", user.metadata);
	}
};

// How often a call is tried again when the server can't be reached or fails, with pauses that double. A call that timed
// out isn't: a silent server would hold the player for minutes.
struct Retries
{
	double firstDelay = 0.5;
	int count = 4;
	// Hears the number of each further try.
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
	// Both are for all later calls.
	Server server;
	Retries retries;

	// Makes the account of a new device.
	Task<Session_Ref> LogIn(std::string deviceId);

	// These fail without a session.
	Task<Account> GetAccount(Session_Ref session);
	// The device no longer leads to the account. Refused when there is no other way into it.
	Task<> UnlinkDevice(Session_Ref session, std::string deviceId);
	// Those of them that there are. An id may come twice.
	Task<std::vector<User>> GetUsers(Session_Ref session, std::vector<std::string> ids);
	// A remote call with its JSON, or without any. Gives the JSON of the answer.
	Task<std::string> Rpc(Session_Ref session, std::string id, std::string payload = {});

private:
	Task<std::string> Ask(Session_Ref session, std::string path, std::string body);
	Task<std::string> Send(std::string path, std::string credential, std::string body);
	Task<> RenewIfNeeded(Session_Ref session);
};
}
