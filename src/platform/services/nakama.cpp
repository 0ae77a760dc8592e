/*
 * Talks to the game server by HTTP posts with JSON bodies. Calls for a player go through Ask,
 * which needs a session, renews its tokens when they are about to end and passes the request to
 * Send. LogIn and the renewal go to Send directly, with the server's key in place of a token. Send
 * repeats failures that may pass, and BodyOf turns the last transfer into a text or an exception.
 */
#include "platform/services/nakama.h"

#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/data/json.h"
#include "platform/data/text.h"
#include "platform/net/http.h"

namespace nakama
{
namespace
{
// In seconds, the unit of RealTime() and of the lifetimes in a Session_Answer.
constexpr double renewed_before_end = 5 * 60;
constexpr double timeout = 15;
constexpr int friends_at_once = 20;

struct Session_Answer
{
	std::string user_id;
	std::string token;
	std::string refresh_token;
	double lifetime = 0;
	double refresh_lifetime = 0;

	static void Fields(auto&& field, auto& answer)
	{
		field("user_id", answer.user_id);
		field("token", answer.token);
		field("refresh_token", answer.refresh_token);
		field("lifetime", answer.lifetime);
		field("refresh_lifetime", answer.refresh_lifetime);
	}
};

struct Refusal_Answer
{
	int code = 0;
	std::string message;

	static void Fields(auto&& field, auto& answer)
	{
		field("code", answer.code);
		field("message", answer.message);
	}
};

// Turns lifetimes into points in time: an answer read at 1000 with a lifetime of 3600 gives an end
// of 4600, and RenewIfNeeded acts from 4300 on. An answer without a token or a user id throws, so
// a half-empty session never replaces a good one.
Session ReadSession(std::string_view text)
{
	const auto answer = json::Read<Session_Answer>(text);
	if (answer.token.empty() || answer.user_id.empty())
		throw json::Shape_Error("The answer holds no session");
	return {
		.userId = answer.user_id,
		.token = answer.token,
		.refreshToken = answer.refresh_token,
		.end = RealTime() + answer.lifetime,
		.refreshEnd = RealTime() + answer.refresh_lifetime,
	};
}

bool CanBeRepeated(const http::Transfer& transfer)
{
	// A refused connection or a status of 503 is worth another try. A timeout, a 404 or a success
	// isn't.
	return transfer.GetOutcome() == http::Outcome::connection_error ? !transfer.IsTimedOut() : transfer.Status() >= 500;
}

std::string BodyOf(const http::Transfer& transfer)
{
	// Here the server did answer, but with a refusal, so the caller gets an Error with its reason.
	// Other failures become a Network_Error below.
	if (transfer.GetOutcome() == http::Outcome::protocol_error)
	{
		// If the body can't be read as JSON, the code stays 0, which matches none of Error's named
		// reasons.
		Refusal_Answer refusal;
		try
		{
			refusal = json::Read<Refusal_Answer>(transfer.Text());
		}
		catch (const std::runtime_error&)
		{
			// A proxy or another server in between may answer with something other than JSON.
			refusal.message = transfer.Error();
		}
		throw Error(transfer.Status(), refusal.code, refusal.message);
	}
	if (!transfer.IsSuccess())
		throw Network_Error(transfer.Error());
	return transfer.Text();
}

std::string Write(json::Value::Object object)
{
	return json::Write(json::Value(std::move(object)), json::Form::Full);
}

json::Value List(const std::vector<std::string>& texts)
{
	return json::Value::List(texts.begin(), texts.end());
}
}

bool Session::IsExpired() const
{
	// The end itself counts as expired. Renewal doesn't wait for this: it starts earlier, by
	// renewed_before_end.
	return RealTime() >= end;
}

bool Session::IsRefreshExpired() const
{
	return RealTime() >= refreshEnd;
}

Task<Session_Ref> Client::LogIn(std::string deviceId)
{
	const std::string answer = co_await Send("login", "Key " + server.key, Write({{"device_id", std::move(deviceId)}}));
	co_return std::make_shared<Session>(ReadSession(answer));
}

Task<Account> Client::GetAccount(Session_Ref session)
{
	const json::Value answer = json::Parse(co_await Ask(std::move(session), "account", ""));
	const json::Value& links = answer["links"];
	co_return Account{
		.userId = answer["user_id"].To<std::string>(),
		.user = answer["user"].To<User>(),
		.facebookId = links["facebook"].To<std::string>(),
		.appleId = links["apple"].To<std::string>(),
		.googleId = links["google"].To<std::string>(),
		.createTime = answer["create_time"].To<std::string>(),
		.updateTime = answer["update_time"].To<std::string>(),
	};
}

Task<> Client::UnlinkDevice(Session_Ref session, std::string deviceId)
{
	co_await Ask(std::move(session), "unlink_device", Write({{"device_id", std::move(deviceId)}}));
}

Task<std::vector<User>> Client::GetUsers(Session_Ref session, std::vector<std::string> ids)
{
	const std::string request = Write({{"ids", List(ids)}});
	co_return json::Parse(co_await Ask(std::move(session), "users", request))["users"].To<std::vector<User>>();
}

Task<> Client::AddFriends(Session_Ref session, std::vector<std::string> ids)
{
	co_await Ask(std::move(session), "friends/add", Write({{"ids", List(ids)}}));
}

Task<> Client::DeleteFriends(Session_Ref session, std::vector<std::string> ids, std::vector<std::string> names)
{
	co_await Ask(std::move(session), "friends/delete", Write({{"ids", List(ids)}, {"usernames", List(names)}}));
}

Task<> Client::BlockFriends(Session_Ref session, std::vector<std::string> ids, std::vector<std::string> names)
{
	co_await Ask(std::move(session), "friends/block", Write({{"ids", List(ids)}, {"usernames", List(names)}}));
}

Task<std::vector<Friend>> Client::ListFriends(Session_Ref session, Friend::State state)
{
	// The state travels as its number, from 0 for mutual to 3 for blocked, so the order of
	// Friend::State is part of the protocol.
	const std::string request = Write({{"state", int(state)}, {"limit", friends_at_once}});
	const std::string answer = co_await Ask(std::move(session), "friends/list", request);
	co_return json::Parse(answer)["friends"].To<std::vector<Friend>>();
}

Task<Notification_Page> Client::ListNotifications(Session_Ref session, int limit, std::string cursor)
{
	const std::string request = Write({{"limit", limit}, {"cursor", std::move(cursor)}});
	co_return json::Read<Notification_Page>(co_await Ask(std::move(session), "notifications/list", request));
}

Task<> Client::DeleteNotifications(Session_Ref session, std::vector<std::string> ids)
{
	co_await Ask(std::move(session), "notifications/delete", Write({{"ids", List(ids)}}));
}

Task<std::string> Client::Rpc(Session_Ref session, std::string id, std::string payload)
{
	// The payload is sent as it is, so it must be JSON already. The id becomes the end of the
	// path, as in "rpc/save_download".
	return Ask(std::move(session), "rpc/" + id, std::move(payload));
}

Task<std::string> Client::Ask(Session_Ref session, std::string path, std::string body)
{
	// The status is 0 because no request was made. The reason is the server's own, so callers can
	// treat both cases alike.
	if (!session)
		throw Error(0, Error::not_authenticated, "There is no session");
	co_await RenewIfNeeded(session);
	// The token must be read after the renewal, which may have replaced it.
	co_return co_await Send(std::move(path), "Session " + session->token, std::move(body));
}

Task<> Client::RenewIfNeeded(Session_Ref session)
{
	// When the refresh token has expired too, asking would be in vain: the old token is sent, and
	// the server's answer decides. Otherwise the new tokens are written into the shared session,
	// so everyone who holds it gets them. If the renewal throws, the session keeps its old tokens
	// and the caller's request isn't sent.
	if (RealTime() < session->end - renewed_before_end || session->IsRefreshExpired())
		co_return;
	*session =
		ReadSession(co_await Send("refresh", "Key " + server.key, Write({{"refresh_token", session->refreshToken}})));
}

Task<std::string> Client::Send(std::string path, std::string credential, std::string body)
{
	const http::Request request{
		.url = Format("{0}://{1}:{2}/game/{3}", server.scheme, server.host, server.port, path),
		.method = http::Method::post,
		.headers = {{"Authorization", std::move(credential)}, {"Content-Type", "application/json"}},
		.body = std::move(body),
		.timeout = timeout,
	};
	// A copy, so that changing the client's retries during a pause doesn't affect a call under
	// way.
	const Retries policy = retries;
	double delay = policy.firstDelay;
	// The number counts the tries. With the default count of 4 there are up to five, after pauses
	// of 0.5, 1, 2 and 4 seconds, and the listener hears 1 to 4. A count of 0 sends the request
	// once.
	for (int number = 1;; ++number, delay *= 2)
	{
		const http::Transfer transfer = http::Send(request);
		co_await transfer.Finished();
		if (!CanBeRepeated(transfer) || number > policy.count)
			co_return BodyOf(transfer);
		if (policy.listener)
			policy.listener(number);
		// The random part, up to a fifth more, keeps clients that failed together from coming back
		// together.
		co_await WaitUnscaled(delay * device::Random(1.f, 1.2f));
	}
}
}
