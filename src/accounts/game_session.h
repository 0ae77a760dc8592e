#pragma once

#include "core/facade.h"
#include "core/mono_singleton.h"
#include "platform/data/json.h"
#include "platform/services/nakama.h"

// What the game server answers to a remote call. Which number means success stands with each call.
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
// A request is a record with its fields. Its other half is a line and a function in backend/game_server.cpp.
class NakamaSessionApi : public Orvane::Util::MonoSingleton<NakamaSessionApi>
{
public:
	// The account has been closed by the makers.
	static constexpr Topic<> Banned{"Banned"};

	void Created() override;

	// Logs the device in, unless it is. A new device gets an account. False when that fails.
	Task<bool> Authenticate();
	bool IsAuthenticated() const;
	// The next call logs in anew.
	void Invalidate();
	// What tells other servers who asks. Empty without a session.
	std::string Token() const { return Session ? Session->token : ""; }

	// Fails with the exceptions of the client, also when there is no session.
	Task<RpcResponse> Rpc(std::string id, const auto& request) const
	{
		return RpcWithText(std::move(id), json::Write(request, json::Form::Full));
	}
	// For a request without fields, or one that is written already.
	Task<RpcResponse> RpcWithText(std::string id, std::string json = {}) const;

	std::shared_ptr<nakama::Client> Client;
	nakama::Session_Ref Session;
	std::optional<nakama::Account> Account;

private:
	Task<bool> LogIn();
};
