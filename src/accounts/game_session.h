#pragma once

#include "core/facade.h"
#include "core/mono_singleton.h"
#include "platform/data/json.h"
#include "platform/services/nakama.h"

// The game server's answer to a remote call. Which status code means success depends on the call.
struct RpcResponse
{
	int status_code = 0;
	json::Value payload;

	// For the log.
	std::string ToString() const { return json::Write(*this, json::Form::Full); }

	static void Fields(auto&& field, auto& response)
	{
		field("status_code", response.status_code);
		field("payload", response.payload);
	}
};

// The player's session with the game server. All that the game asks of it goes this way:
//	const auto& server = NakamaSessionApi::Instance();
//	const RpcResponse answer = co_await server->Rpc("check_user_name", request);
//	if (answer.status_code == 1)
//		Show(answer.payload.To<CheckUserNameResponse>());
// A request is a record with its fields. The local back end answers it with a line and a function in
// backend/game_server.cpp.
class NakamaSessionApi : public Orvane::Util::MonoSingleton<NakamaSessionApi>
{
public:
	// The account has been closed by the makers.
	static constexpr Topic<> Banned{"Banned"};
	// Sent after each login, when Account is set.
	static constexpr Topic<> OnAuthenticate{"OnAuthenticate"};

	void Created() override;

	// Logs the device in unless it is logged in. A new device gets an account. Returns false when that fails.
	// Concurrent callers wait for the same login. An older call that is refused in the same frame ends the new session
	// at once, so check IsAuthenticated as well before you use Session or Account directly.
	Task<bool> Authenticate();
	bool IsAuthenticated() const;
	// The last login was refused because the account is closed.
	static bool IsBanned();
	// The account hasn't changed since it was made.
	bool IsFirst() const { return Account && Account->createTime == Account->updateTime; }
	// The next call logs in anew.
	void Invalidate();
	// Identifies the player to other servers. Empty without a session.
	std::string Token() const { return Session ? Session->token : ""; }

	// Logs in first if necessary. Throws the exceptions of Client, even when there is no session.
	Task<RpcResponse> Rpc(std::string id, const auto& request)
	{
		return RpcWithText(std::move(id), json::Write(request, json::Form::Full));
	}
	// For a request without fields, or one that is already JSON.
	Task<RpcResponse> RpcWithText(std::string id, std::string json = {});

	// Each is false when the server refuses or can't be asked.
	Task<bool> SetPlinthorId(std::string id);
	Task<bool> UnlinkFacebook() { return Succeeds("unlink_facebook", 0); }
	Task<bool> UnlinkApple() { return Succeeds("unlink_apple", 0); }
	Task<bool> UnlinkGoogle() { return Succeeds("unlink_google", 0); }
	Task<bool> UpdateSocialMap() { return Succeeds("update_social_map", 0); }
	// The next login gives the phone another account. Fails when the current one has no link.
	Task<> UnlinkDeviceAsync();

	std::shared_ptr<nakama::Client> Client;
	nakama::Session_Ref Session;
	std::optional<nakama::Account> Account;

private:
	Task<bool> FindAccount();
	Task<bool> LogIn();
	Task<bool> Succeeds(std::string id, int success, std::string json = {});

	Task<bool> login;
};
