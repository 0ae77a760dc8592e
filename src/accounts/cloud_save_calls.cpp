/*
 * Exchanges cloud saves with the game server: sends the player's state, fetches it or just its
 * number, and parses what comes back. A downloaded save consists of packed texts under two keys,
 * one for the state and one for its number and owner. The calls share one session, which is
 * invalidated after errors that suggest it has ended, so that it isn't used again. A failed call
 * gives an empty optional, or false from Upload, while an answer that contradicts itself makes
 * ParseUserData throw.
 */
#include "accounts/cloud_save_calls.h"

#include "accounts/game_session.h"
#include "accounts/platform_sign_in.h"
#include "core/app/user_id.h"
#include "core/logger.h"
#include "core/storage/packed_text.h"
#include "platform/app/clock.h"
#include "platform/data/text.h"

namespace NakamaStorageApi
{
namespace
{
constexpr char SAVE_UPLOAD_KEY[] = "save_player_data";
constexpr char SAVE_METADATA_KEY[] = "save_metadata";
const std::vector<std::string> keys = {SAVE_UPLOAD_KEY, SAVE_METADATA_KEY};

struct ReqPacketSetUserData
{
	Ordered_Map<std::string, std::string> data = {};
	std::int64_t level = 0;
	int vip_level = 0;
	int vip_point = 0;
	int play_time = 0;
	std::string provider;
	// SaveUserData sets at most one of these two, to the number of the save that came before. Both
	// stay empty when it is given none.
	std::optional<std::int64_t> continues = {};
	std::optional<std::int64_t> replaces = {};

	static void Fields(auto&& field, auto& request)
	{
		field("data", request.data);
		field("level", request.level);
		field("vip_level", request.vip_level);
		field("vip_point", request.vip_point);
		field("play_time", request.play_time);
		field("provider", request.provider);
		field("continues", request.continues);
		field("replaces", request.replaces);
	}
};

struct UploadRequest
{
	Download data;
	int binding = 2;
	std::string provider = {};

	static void Fields(auto&& field, auto& request)
	{
		field("data", request.data);
		field("binding", request.binding);
		field("provider", request.provider);
	}
};

struct DownloadRequest
{
	std::vector<std::string> keys;
	std::string platformId;

	static void Fields(auto&& field, auto& request)
	{
		field("keys", request.keys);
		field("platformId", request.platformId);
	}
};

struct SyncDataWithAuthRequest
{
	std::string userId;
	std::string provider;
	std::string token;
	std::vector<std::string> keys;
	std::string nkUserId;

	static void Fields(auto&& field, auto& request)
	{
		field("userId", request.userId);
		field("provider", request.provider);
		field("token", request.token);
		field("keys", request.keys);
		field("nkUserId", request.nkUserId);
	}
};

// A text of a download, or an error when it is damaged.
std::string Unpack(const std::string& packed)
{
	if (auto text = GzipUtil::Decompress(packed))
		return std::move(*text);
	throw std::runtime_error("A text of the cloud save is damaged");
}

std::string TextOf(const Download& answer, const char* key)
{
	// A missing key gives an empty text, but a text that can't be unpacked throws. That keeps "no
	// save" apart from "damaged save".
	return answer.contains(key) ? Unpack(answer.at(key)) : "";
}

// The number of the save, and whose it is.
struct Save_Metadata
{
	// Stays 0 when the answer has no metadata, and 0 stands for no save throughout.
	std::int64_t save_timestamp = 0;
	std::string user_id;

	static void Fields(auto&& field, auto& metadata)
	{
		field("save_timestamp", metadata.save_timestamp);
		field("user_id", metadata.user_id);
	}
};

Save_Metadata ReadMetadata(const Download& answer)
{
	const std::string text = TextOf(answer, SAVE_METADATA_KEY);
	return text.empty() ? Save_Metadata() : json::Read<Save_Metadata>(text);
}

// These errors mean that the session has ended or the account is gone. Without a session, the server refuses a long
// save as too long.
void LogInAnewAfter(const nakama::Error& error)
{
	constexpr int too_long = 413;
	if (error.reason == nakama::Error::not_authenticated || error.reason == nakama::Error::not_found ||
		error.status == too_long)
		NakamaSessionApi::Instance()->Invalidate();
}

// None when the call fails or is refused.
template <typename Answer>
Task<std::optional<Answer>> ReadAnswer(Task<RpcResponse> call)
{
	try
	{
		const RpcResponse response = co_await std::move(call);
		// Any code but 1 ends in the empty result and leaves the session alone. So does an
		// exception that isn't a nakama::Error, unlike in SaveUserData, which then drops the
		// session.
		if (response.status_code == 1)
			co_return response.payload.To<Answer>();
	}
	catch (const nakama::Error& error)
	{
		LogInAnewAfter(error);
	}
	catch (const std::exception&)
	{}
	co_return std::nullopt;
}

Task<std::optional<Download>> LoadSave(std::vector<std::string> wanted)
{
	const DownloadRequest request{std::move(wanted), LoginPlatformController::CurrentPlatformId()};
	return ReadAnswer<Download>(NakamaSessionApi::Instance()->Rpc("save_download", request));
}
}

std::string GetPlayerDataStringCompressed(const State_Brask_Public_Player& state)
{
	// Unpack reverses this packing when a save is read, so the two must change together.
	return GzipUtil::Compress(json::Write(state, json::Form::Full));
}

Task<std::optional<ResPacketDataSetUser>> SaveUserData(
	std::int64_t level, State_Brask_Public_Player playerState, std::optional<Save_Before> before)
{
	const Ref<NakamaSessionApi> server = NakamaSessionApi::Instance();
	try
	{
		const double start = RealTime();
		ReqPacketSetUserData request{.level = level, .provider = LoginPlatformController::CurrentPlatformType()};
		// The condition picks the field itself, not a copy. For a damaged save with the number 42,
		// replaces becomes 42 and continues stays empty.
		if (before)
			(before->isDamaged ? request.replaces : request.continues) = before->stateId;
		// Writing and packing a long state takes time, so a worker does it. The lambda owns a copy
		// of the request and the moved state, and shares neither with this coroutine. It is
		// mutable because it adds the packed state to its copy.
		std::string json = co_await RunOnWorker([request, state = std::move(playerState)]() mutable {
			request.data[SAVE_UPLOAD_KEY] = GetPlayerDataStringCompressed(state);
			return json::Write(request, json::Form::Full);
		});
		EngineLog(Format("[Save] GetPlayerDataString cost {0} ms", int((RealTime() - start) * 1000)));
		// The session must stand before the long text goes out, because without one the server
		// refuses it as too long.
		if (!co_await server->Authenticate())
			co_return std::nullopt;
		const RpcResponse response = co_await server->RpcWithText("set_user_data", std::move(json));
		if (response.status_code == 1)
			co_return response.payload.To<ResPacketDataSetUser>();
	}
	catch (const nakama::Error& error)
	{
		LogInAnewAfter(error);
	}
	catch (const nakama::Network_Error& error)
	{
		// Phones lose their network all the time.
		Logger_Orvane::Log("[SaveUserData] Request " + FullText(error));
		server->Invalidate();
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError("[SaveUserData] Request " + FullText(error));
		server->Invalidate();
	}
	// None doesn't prove that the server still has the old save, because the connection may have
	// broken after the new one arrived.
	co_return std::nullopt;
}

Task<std::optional<State_Brask_Rest_Long_User>> LoadUserData()
{
	const auto answer = co_await LoadSave(keys);
	// None means that the call failed. An account without a save still gives a user, with the
	// number 0.
	co_return answer ? std::optional(ParseUserData(*answer)) : std::nullopt;
}

Task<std::optional<std::int64_t>> LoadStateId()
{
	const auto answer = co_await LoadSave({SAVE_METADATA_KEY});
	// Asks for the metadata alone, so that the state needn't be downloaded just to compare
	// numbers. As above, 0 means no save and none a failed call.
	co_return answer ? std::optional(ReadMetadata(*answer).save_timestamp) : std::nullopt;
}

Task<std::optional<Download>> SyncDataWithAuth(std::string userId, std::string provider, std::string token)
{
	const Ref<NakamaSessionApi> server = NakamaSessionApi::Instance();
	// Without a session, nkUserId is sent empty.
	const SyncDataWithAuthRequest request{
		std::move(userId), std::move(provider), std::move(token), keys, server->Session ? server->Session->userId : ""};
	return ReadAnswer<Download>(server->Rpc("sync_data_with_auth", request));
}

Task<bool> Upload(Download data)
{
	const UploadRequest request{.data = std::move(data)};
	// The content of the answer doesn't matter here, only that one came with the code for success.
	co_return (co_await ReadAnswer<json::Value>(NakamaSessionApi::Instance()->Rpc("save_upload", request))).has_value();
}

Task<std::optional<json::Value::Object>> FilterUsers(int limit, int offset)
{
	const json::Value request = json::Value::Object{{"limit", limit}, {"offset", offset}};
	return ReadAnswer<json::Value::Object>(NakamaSessionApi::Instance()->Rpc("filter_users", request));
}

// Treats two kinds of bad answer differently. The number 7 without a state, or a state with the
// number 0, throws. When both are there but the state can't be read, the user is returned with his
// number and a playerState left at its default, so the caller still learns which save it was.
// Damaged metadata throws too, because it is read outside the try block.
State_Brask_Rest_Long_User ParseUserData(const Download& answer)
{
	const Save_Metadata metadata = ReadMetadata(answer);
	// An answer without a save needn't say whose it is.
	State_Brask_Rest_Long_User save{.userId = metadata.user_id.empty() ? UidController::Id() : metadata.user_id,
		.stateId = metadata.save_timestamp};
	// A number without a save, or a save without a number, is a wrong answer, not a damaged save.
	if ((save.stateId == 0) == answer.contains(SAVE_UPLOAD_KEY))
		throw std::runtime_error("The answer has only a part of the cloud save");
	try
	{
		save.playerState = json::Read<State_Brask_Public_Player>(TextOf(answer, SAVE_UPLOAD_KEY));
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError("The cloud save is damaged: " + FullText(error));
	}
	return save;
}
}
