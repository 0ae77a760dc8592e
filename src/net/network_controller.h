#pragma once

#include "platform/app/async.h"
#include "platform/app/device.h"
#include "platform/data/json.h"

// The client of the command server: versions and the server's time, likes and flowers of books, broadcasts, mails.
// Each exchange is one packet, a record that travels encrypted, and its answer:
//	const auto answer = co_await NetWorkController::AsyncPost<GetMailsResponse>(GetMailsRequest());
//	if (answer.result())
//		Show(answer.Mails);

// The fields of every packet; absent ones aren't sent. A derived packet passes its path to the constructor and adds its
// own fields after these.
struct IRequest
{
	// The path follows the address of the command server.
	explicit IRequest(std::string_view path);

	std::string url;
	std::int64_t RequestTimestamp;
	std::optional<std::string> Header;
	std::string AppID;
	std::string AppVersion;
	// None before the player's first login.
	std::optional<std::string> UserID;
	std::string Platform;
	std::optional<std::string> Segments;
	std::string SDKVersion = "0.0.1";
	std::string device_id;
	int version;
	// The player's accounts elsewhere.
	std::optional<std::string> fb_uid;
	std::optional<std::string> gg_uid;
	std::optional<std::string> apple_uid;

	static void Fields(auto&& field, auto& request)
	{
		field("url", request.url, not_stored);
		field("requestTimestamp", request.RequestTimestamp);
		field("header", request.Header);
		field("appId", request.AppID);
		field("appVersion", request.AppVersion);
		field("userId", request.UserID);
		field("platform", request.Platform);
		field("segments", request.Segments);
		field("sdkVersion", request.SDKVersion);
		field("device_id", request.device_id);
		field("version", request.version);
		field("fb_uid", request.fb_uid);
		field("gg_uid", request.gg_uid);
		field("apple_uid", request.apple_uid);
	}
};

// The fields of every answer.
struct Recv
{
	// The server's time in seconds since 1970.
	std::int64_t ResponseTimestamp = 0;
	std::string Header;
	std::string Status;
	std::optional<int> ResponseCode;

	// Whether the server did what it was asked. When this is false, the other fields mean nothing.
	bool result() const { return Status == "ok"; }

	static void Fields(auto&& field, auto& answer)
	{
		field("responseTimestamp", answer.ResponseTimestamp);
		field("header", answer.Header);
		field("status", answer.Status);
		field("responseCode", answer.ResponseCode);
	}
};

// Nothing here throws: an exchange that fails is logged and gives an answer whose result() is false.
namespace NetWorkController
{
using Reader = std::function<void(std::string_view json)>;
Task<> Post(std::string url, std::string json, Reader readAnswer);
Task<> Get(std::string url, Reader readAnswer);

// The answer of an exchange that failed.
template <typename Answer>
Answer CreateError()
{
	return {};
}

template <typename Answer>
Task<Answer> AsyncPost(std::string url, std::string json)
{
	auto answer = CreateError<Answer>();
	co_await Post(std::move(url), std::move(json), [&](std::string_view text) { answer = json::Read<Answer>(text); });
	co_return answer;
}

template <typename Answer = Recv>
Task<Answer> AsyncPost(const std::derived_from<IRequest> auto& request)
{
	return AsyncPost<Answer>(request.url, json::Write(request, json::Form::Packet));
}

// For a packet whose answer says no more than whether it worked.
Task<bool> AsyncPostSuccess(const std::derived_from<IRequest> auto& request)
{
	co_return (co_await AsyncPost(request)).result();
}

// For a packet whose answer nobody needs.
inline void PostForget(std::string url, std::string json)
{
	Forget(AsyncPost<Recv>(std::move(url), std::move(json)));
}
void PostForget(const std::derived_from<IRequest> auto& request)
{
	Forget(AsyncPost(request));
}

// For an answer that is not encrypted. Given a packet, it uses only the address.
template <typename Answer>
Task<Answer> AsyncGet(std::string url)
{
	auto answer = CreateError<Answer>();
	co_await Get(std::move(url), [&](std::string_view text) { answer = json::Read<Answer>(text); });
	co_return answer;
}
template <typename Answer>
Task<Answer> AsyncGet(const IRequest& request)
{
	return AsyncGet<Answer>(request.url);
}

// Whether the device has a real connection of at least this speed, in bits per second. An unknown speed is enough.
bool IsNetworkAvailable(std::int64_t minimumSpeed = 0,
	const std::vector<device::Network_Interface>& interfaces = device::NetworkInterfaces());
}
