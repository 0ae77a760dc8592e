/*
 * Logs the device in to the game server and holds the session and account that remote calls need.
 * Authenticate lets its callers share one run of FindAccount, which gets a session from LogIn and
 * then loads the account. When either step fails, Invalidate clears both. Remote calls go through
 * RpcWithText, which authenticates first, and Succeeds reduces such a call to true or false.
 */
#include "accounts/game_session.h"

#include "core/logger.h"
#include "net/environment.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"

static const Component_Class<NakamaSessionApi> registered;

namespace
{
// The spelling is part of the key: with another one, the flag stored on phones would no longer be
// found.
constexpr char banned_key[] = "__nakama_acount_is_banned";

bool IsAccountMissing(const nakama::Error& error)
{
	return error.reason == nakama::Error::not_found || error.reason == nakama::Error::not_authenticated;
}
}

void NakamaSessionApi::Created()
{
	MonoSingleton::Created();
	Client = std::make_shared<nakama::Client>();
}

bool NakamaSessionApi::IsAuthenticated() const
{
	return Session && Account && !Session->IsExpired() && !Session->IsRefreshExpired();
}

bool NakamaSessionApi::IsBanned()
{
	return preferences::GetInt(banned_key) == 1;
}

void NakamaSessionApi::Invalidate()
{
	Session.reset();
	Account.reset();
	login = {};
}

Task<bool> NakamaSessionApi::Authenticate()
{
	// A login that is still running is handed to later callers. Once it is done a new one starts,
	// which ends at once if the session and account still hold.
	if (login.IsDone())
		login = FindAccount();
	return login;
}

Task<bool> NakamaSessionApi::FindAccount()
{
	if (IsAuthenticated())
		co_return true;
	// A session can look valid by its dates while the server no longer knows its account. The
	// first failure of that kind drops the session, so the second try logs in from scratch. Other
	// errors end the search.
	for (const bool isLastTry : {false, true})
	{
		if (!co_await LogIn())
			co_return false;
		// The player is waiting, so the retries must be over soon.
		Client->retries = {.firstDelay = 0.001, .count = 5, .listener = [](int number) {
							   Logger_Orvane::LogWarning(Format("[GetAccountAsync] retry {0}", number));
						   }};
		try
		{
			Account = co_await Client->GetAccount(Session);
			Facade::GetInstance().SendToEach(OnAuthenticate);
			co_return IsAuthenticated();
		}
		catch (const nakama::Error& error)
		{
			Invalidate();
			if (isLastTry || !IsAccountMissing(error))
				co_return false;
		}
		catch (const std::exception&)
		{
			Invalidate();
			co_return false;
		}
	}
	co_return false;
}

Task<bool> NakamaSessionApi::LogIn()
{
	// Unlike IsAuthenticated, this doesn't ask for Account, which FindAccount loads only
	// afterwards.
	if (Session && !Session->IsExpired() && !Session->IsRefreshExpired())
		co_return true;
	const EnvironmentData& environment = Defines::Environment();
	Client->server = {
		.scheme = environment.UseSsl ? "https" : "http",
		.host = environment.ServerHost,
		.port = environment.ServerPort,
		.key = environment.ServerKey,
	};
	try
	{
		Session = co_await Client->LogIn(environment.UDID);
		// A login that succeeds also lifts an earlier ban.
		preferences::SetInt(banned_key, 0);
		co_return true;
	}
	catch (const nakama::Error& error)
	{
		if (error.reason == nakama::Error::banned)
		{
			Logger_Orvane::LogError(std::string("Authenticate error: ") + error.what());
			// Stored before the notification, so that a listener that calls IsBanned gets the new
			// answer.
			preferences::SetInt(banned_key, 1);
			Facade::GetInstance().SendNotification(Banned);
		}
	}
	catch (const std::exception&)
	{}
	Invalidate();
	co_return false;
}

Task<RpcResponse> NakamaSessionApi::RpcWithText(std::string id, std::string json)
{
	co_await Authenticate();
	co_return json::Read<RpcResponse>(co_await Client->Rpc(Session, std::move(id), std::move(json)));
}

Task<bool> NakamaSessionApi::SetPlinthorId(std::string id)
{
	if (id.empty())
		co_return false;
	const json::Value request = json::Value::Object{{"plinthor_id", std::move(id)}};
	co_return co_await Succeeds("set_plinthor_id", 1, json::Write(request, json::Form::Full));
}

Task<> NakamaSessionApi::UnlinkDeviceAsync()
{
	return Client->UnlinkDevice(Session, Defines::Environment().UDID);
}

Task<bool> NakamaSessionApi::Succeeds(std::string id, int success, std::string json)
try
{
	// The id is copied, not moved, because the handler below still needs it for the log.
	co_return co_await Authenticate() && (co_await RpcWithText(id, std::move(json))).status_code == success;
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError(id + ": " + FullText(error));
	co_return false;
}
