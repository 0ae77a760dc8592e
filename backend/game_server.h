#pragma once

#include "accounts.h"
#include "gifts.h"
#include "http.h"
#include "player_state.h"
#include "sessions.h"

// Knows the players: logs their devices in, keeps their cloud saves and links them with their accounts elsewhere.
// Requests and answers are JSON. A request names the server's key or the session in its "Authorization":
//	POST /game/login                 "Key KEY"        {"device_id": "..."}
//	POST /game/refresh               "Key KEY"        {"refresh_token": "..."}
//	POST /game/account               "Session TOKEN"  {}
//	POST /game/unlink_device         "Session TOKEN"  {"device_id": "..."}
//	POST /game/users                 "Session TOKEN"  {"ids": ["..."]}
//	POST /game/rpc/save_download     "Session TOKEN"  {"keys": ["save_player_data"]}
class Game_Server
{
public:
	Game_Server(std::string serverKey, const std::filesystem::path& data, const std::filesystem::path& state);

	// The path is what follows "/game/".
	Answer Post(std::string_view path, const Request& request);

	// How long the body of a request may be. Only a player who has logged in may send a cloud save.
	std::size_t LongestBody(const Request_Header& request) const;

	// For GET /game/notices, "Session TOKEN": returns a function that gives the new gifts of all players each time it
	// is called, including those through other back ends. Returns an empty function when the session isn't valid.
	std::function<std::string()> Follow(const Request& request);

	// For requests that bring the session token in another way. None when the token isn't valid.
	std::optional<Account> AccountOf(std::string_view sessionToken) const;
	Accounts accounts;

private:
	json::object Login(const json::object& request, const std::string& network);
	// Counts the new accounts of each network, and refuses one too many in an hour.
	void CountNewAccount(const std::string& device, const std::string& network);
	json::object Refresh(const json::object& request) const;
	json::object Session(const std::string& account, const std::string& device) const;
	json::object UnlinkDevice(const Account& account, const json::object& request);
	// What others may see of these players.
	json::object Users(const json::object& request);
	std::string ProfileOf(const std::string& player);

	// Returns the payload of the answer to a remote call. An exception refuses the call.
	using Handler = std::function<json::value(Game_Server&, const Account& account, const json::object& request)>;
	struct Remote_Call
	{
		Handler handler;
		// The status code that means success for this call: 0 or 1.
		int success;
	};
	static const std::map<std::string_view, Remote_Call> remoteCalls;
	json::object Call(std::string_view id, const Account& account, const json::object& request);

	json::value SetUserData(const Account& account, const json::object& request);
	json::value DownloadSave(const Account& account, const json::object& request);
	json::value DownloadLinkedSave(const Account& account, const json::object& request);
	static Handler TakeLink(std::string service, std::string tokenName);
	static Handler CutLink(std::string service);
	json::value SetAsSecondaryDevice(const Account& account, const json::object& request);
	json::value DeleteAccount(const Account& account, const json::object& request);
	json::value CheckUserName(const Account& account, const json::object& request);
	json::value UpdateUserInfo(const Account& account, const json::object& request);
	json::value SetPlinthorId(const Account& account, const json::object& request);
	json::value FilterUsers(const Account& account, const json::object& request);
	// These return a name or a text as others may see it. CleanName throws when the name is refused.
	std::string CleanName(const std::string& name);
	std::string Softened(std::string text);

	void ForgetPlayers(const std::vector<std::string>& gone);

	const std::string serverKey;
	Edited_File<json::object> names;
	// The players in books.json, who have no accounts.
	Edited_File<json::object> readers;
	Sessions sessions;
	Player_State players;
	Gifts gifts;
	// How many new accounts each network has had in the hour that began at `hour`.
	std::map<std::string, int> newAccounts;
	std::chrono::steady_clock::time_point hour;
};
