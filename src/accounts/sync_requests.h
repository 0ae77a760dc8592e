/*
 * Pairs the requests to the synchronization endpoint with the types of their answers. A request
 * takes its answer type from its base, its path from the method constant, and what it sends from
 * Fields. A derived Fields hides that of its base, so each one written here ends by calling the
 * base's; without that call the inherited fields would not be sent. The names given to field are
 * the keys that the server knows, so a member can be renamed but its key can't.
 */
#pragma once

#include "accounts/sync_records.h"
#include "net/client_request_records.h"

// What a sync server can be asked, with the answers that only it gives. The cloud save itself goes to the game server.
//	const Result_Brask_Rest_Bind result = co_await SendAsync(request);

// Why such a server refuses: the code of Exception_Network.
namespace Error_Synchronization
{
// These texts are compared with what a server sends, so they are part of the protocol. Compare
// them by content, as std::string or std::string_view: == between two char arrays compares
// addresses.
constexpr char WrongToken[] = "WRONG_TOKEN";
constexpr char OldToken[] = "OLD_TOKEN";
constexpr char WrongVersion[] = "WRONG_VERSION";
constexpr char CantLoginUserUsingSN[] = "CANT_LOGIN_USER_USING_SN";
constexpr char StateConflict[] = "STATE_CONFLICT";
constexpr char NoConflict[] = "NO_CONFLICT";
constexpr char UnknownUser[] = "UNKNOWN_USER";
constexpr char WrongStateVersion[] = "WRONG_STATE_VERSION";
}

// The base for requests that build on plain Request_Client, such as registering the phone. It
// fixes the endpoint, so a request only adds its method and fields.
template <typename Answer>
struct Sync_Request : Request_Client<Answer>
{
	static constexpr Endpoint endpoint = Endpoint::Synchronization;
};
// The same endpoint on top of Token_Client_Request_With, for requests such as those that send the
// state or link an account.
template <typename Answer>
struct Sync_Token_Request : Token_Client_Request_With<Answer>
{
	static constexpr Endpoint endpoint = Endpoint::Synchronization;
};

// Registers the phone.
struct Request_Install : Sync_Request<Result_Brask_Rest_Install>
{
	static constexpr char method[] = "sync/install";

	// Optional, so that an id that was never set can be told from an empty one. The other members
	// written through Required are optional too.
	std::optional<std::string> deviceId;

	static void Fields(auto&& field, auto& request)
	{
		field.Required("deviceId", request.deviceId);
		// Within this struct the bare name means Sync_Request with this request's answer type, so
		// the type needn't be repeated.
		Sync_Request::Fields(field, request);
	}
};

// Adds no fields, so the inherited Fields is used as it is. The answer has the same form as that
// of registering: a token and a whole state.
struct Request_Get_State : Sync_Token_Request<Result_Brask_Rest_Install>
{
	static constexpr char method[] = "sync/getState";
};

// These send the state, or what has changed of it.

struct State_Brask_Rest_Ok_Send
{
	std::int64_t stateId = 0;
	std::string token;

	static void Fields(auto&& field, auto& answer)
	{
		field("stateId", answer.stateId);
		field("token", answer.token);
	}
};

struct Result_Brask_Rest_Set_State
{
	// Here this holds the receipt for a state that was sent, not a link with an account. The type
	// allows both members to be unset, so test each before reading it.
	std::optional<State_Brask_Rest_Ok_Send> ifBindOk;
	std::optional<Conflict_Brask_Rest_Bind> ifConflict;

	static void Fields(auto&& field, auto& result)
	{
		field("ifBindOk", result.ifBindOk);
		field("ifConflict", result.ifConflict);
	}
};

// Where push notifications reach the player.
struct Info_Brask_Dto_Dravo_Push
{
	std::string userId;
	std::string deviceId;
	std::string deviceToken;

	static void Fields(auto&& field, auto& info)
	{
		field("userId", info.userId);
		field("deviceId", info.deviceId);
		field("deviceToken", info.deviceToken);
	}
};

// Carries the state as bytes, where Request_Set_Partial_State has a map of texts. Nothing here
// packs it, so the caller has to fill in the finished bytes.
struct Request_Set_State_Gzip : Sync_Token_Request<Result_Brask_Rest_Set_State>
{
	static constexpr char method[] = "sync/setStateGzip";

	std::vector<char> state;
	std::int64_t lastStateId = 0;
	// Unset by default and not written through Required, so a state can be sent without it.
	std::optional<Info_Brask_Dto_Dravo_Push> dravoPushInfo;

	static void Fields(auto&& field, auto& request)
	{
		field("state", request.state);
		field("lastStateId", request.lastStateId);
		field("dravoPushInfo", request.dravoPushInfo);
		Sync_Token_Request::Fields(field, request);
	}
};

// Its answer has no member for a conflict, unlike that of Request_Set_State_Gzip, so it can't
// bring back states to choose from.
struct Request_Set_Partial_State : Sync_Token_Request<State_Brask_Rest_Ok_Send>
{
	static constexpr char method[] = "sync/setPartialState";

	State_Brask_Public_Player state;
	std::int64_t lastStateId = 0;

	static void Fields(auto&& field, auto& request)
	{
		field("state", request.state);
		field("lastStateId", request.lastStateId);
		Sync_Token_Request::Fields(field, request);
	}
};

// The player keeps one of the states of a conflict, by its key.
struct Request_Resolve_State_Conflict_With_Full_State : Sync_Token_Request<Result_Brask_Rest_Install>
{
	static constexpr char method[] = "sync/resolveStateConflictWithFullState";

	// A key of conflictChoices, not the number in stateId. With the keys "a" and "b" and
	// clientStateId "a", sending "a" keeps the phone's own state.
	std::optional<std::string> selectedStateId;

	static void Fields(auto&& field, auto& request)
	{
		field.Required("selectedStateId", request.selectedStateId);
		Sync_Token_Request::Fields(field, request);
	}
};

// Whether anybody is linked with this id for advertisers.

struct Info_Brask_G_Adv_Sn_Type_Present
{
	bool isPresent = false;

	static void Fields(auto&& field, auto& info) { field("isPresent", info.isPresent); }
};

struct Request_Get_G_Adv_State_Info : Sync_Request<Info_Brask_G_Adv_Sn_Type_Present>
{
	static constexpr char method[] = "sync/getGAdvStateInfo";

	std::optional<std::string> googleAdvId;

	static void Fields(auto&& field, auto& request)
	{
		field.Required("googleAdvId", request.googleAdvId);
		Sync_Request::Fields(field, request);
	}
};

// Link the game with an account elsewhere. Without a selected state, the server lists the choices.

struct Request_Bind : Sync_Token_Request<Result_Brask_Rest_Bind>
{
	// Left unset at first. When the answer has ifConflict set, the key of the chosen state goes
	// here in another request.
	std::optional<std::string> selectedState;
	bool updateToken = false;

	// Each way of linking below calls this after its own fields, so a field added here goes out
	// with all of them. Request_Bind has no method of its own and serves only as their base.
	static void Fields(auto&& field, auto& request)
	{
		field("selectedState", request.selectedState);
		field("updateToken", request.updateToken);
		Sync_Token_Request::Fields(field, request);
	}
};

struct Param_Brask_Fb_Login
{
	std::string facebookAccessToken;
	std::string faceBookUserId;

	static void Fields(auto&& field, auto& login)
	{
		field("facebookAccessToken", login.facebookAccessToken);
		// The key has a capital B, unlike facebookAccessToken; both spellings have to stay as they
		// are.
		field("faceBookUserId", login.faceBookUserId);
	}
};

struct Request_Bind_Fb : Request_Bind
{
	static constexpr char method[] = "sync/bindFb";

	Param_Brask_Fb_Login fbLoginParams;

	static void Fields(auto&& field, auto& request)
	{
		// The login stays an object of its own under this key, apart from the fields of
		// Request_Bind beside it.
		field("fbLoginParams", request.fbLoginParams);
		Request_Bind::Fields(field, request);
	}
};

struct Request_Bind_Generic : Request_Bind
{
	static constexpr char method[] = "sync/bindGeneric";

	std::optional<std::string> genericId;
	// Starts as NONE and isn't written through Required, so the caller has to set it: the id alone
	// doesn't tell which kind of account it belongs to.
	BraskSNType genericSnType = BraskSNType::NONE;

	static void Fields(auto&& field, auto& request)
	{
		field.Required("genericId", request.genericId);
		field("genericSnType", request.genericSnType);
		Request_Bind::Fields(field, request);
	}
};

// For a service that has given its players new ids.
struct Request_Bind_Generic_Ios_Fix : Request_Bind
{
	static constexpr char method[] = "sync/bindGenericIosFix";

	std::optional<std::string> genericIdNew;
	std::optional<std::string> genericIdOld;
	BraskSNType genericSnType = BraskSNType::NONE;

	static void Fields(auto&& field, auto& request)
	{
		field.Required("genericIdNew", request.genericIdNew);
		field.Required("genericIdOld", request.genericIdOld);
		field("genericSnType", request.genericSnType);
		Request_Bind::Fields(field, request);
	}
};

struct Request_Bind_Google : Request_Bind
{
	static constexpr char method[] = "sync/bindGoogle";

	std::optional<std::string> googleToken;

	static void Fields(auto&& field, auto& request)
	{
		field.Required("googleToken", request.googleToken);
		Request_Bind::Fields(field, request);
	}
};

// Sends an id where Request_Bind_Google sends a token, under another method and another key, so
// the two can't stand in for each other.
struct Request_Bind_Google_2 : Request_Bind
{
	static constexpr char method[] = "sync/bindGoogle2";

	std::optional<std::string> googleId;

	static void Fields(auto&& field, auto& request)
	{
		field.Required("googleId", request.googleId);
		Request_Bind::Fields(field, request);
	}
};

// Needs no genericSnType, as the method itself stands for one kind of account.
struct Request_Bind_Google_Adv : Request_Bind
{
	static constexpr char method[] = "sync/bindGoogleAdv";

	std::optional<std::string> googleAdvId;

	static void Fields(auto&& field, auto& request)
	{
		field.Required("googleAdvId", request.googleAdvId);
		Request_Bind::Fields(field, request);
	}
};

// What Game Center hands out to prove who the player is. The signature covers the player's id, the
// timestamp and the salt, so these have to come from the same call and be passed on unchanged;
// values mixed from two calls fail the check. The name is not covered by it.
struct Params_Brask_Ios_Login
{
	std::string publicKeyUrl;
	std::string signature;
	std::string salt;
	std::string timestamp;
	std::string gameCenterPlayerId;
	std::string name;

	static void Fields(auto&& field, auto& login)
	{
		field("publicKeyUrl", login.publicKeyUrl);
		field("signature", login.signature);
		field("salt", login.salt);
		field("timestamp", login.timestamp);
		field("gameCenterPlayerId", login.gameCenterPlayerId);
		field("name", login.name);
	}
};

struct Request_Bind_Ios : Request_Bind
{
	static constexpr char method[] = "sync/bindIos";

	Params_Brask_Ios_Login iosLoginParams;

	static void Fields(auto&& field, auto& request)
	{
		field("iosLoginParams", request.iosLoginParams);
		Request_Bind::Fields(field, request);
	}
};

// What Sign in with Apple returns. The authorization code can be used once and runs out after a
// few minutes, so take both from a fresh sign-in instead of storing them.
struct Param_Brask_Ios_Sign_In
{
	std::string identityToken;
	std::string authorizationCode;

	static void Fields(auto&& field, auto& login)
	{
		field("identityToken", login.identityToken);
		field("authorizationCode", login.authorizationCode);
	}
};

struct Request_Bind_Ios_Apple_Sign_In : Request_Bind
{
	static constexpr char method[] = "sync/bindIosAppleSignIn";

	Param_Brask_Ios_Sign_In iosSignInParam;

	static void Fields(auto&& field, auto& request)
	{
		field("iosSignInParam", request.iosSignInParam);
		Request_Bind::Fields(field, request);
	}
};

// Cuts the link.
struct Request_Un_Bind_Sn : Sync_Token_Request<Result_Brask_Rest_Install>
{
	// The answer is a whole state with a token, as for Request_Get_State, not a mere confirmation.
	static constexpr char method[] = "sync/unBindSn";
};

// Deletes the player, with these links of his.
struct Request_Archive_Me : Sync_Token_Request<BraskOk>
{
	static constexpr char method[] = "sync/archiveMe";

	std::optional<std::vector<std::string>> snIdsToDelete;

	static void Fields(auto&& field, auto& request)
	{
		field("snIdsToDelete", request.snIdsToDelete);
		Sync_Token_Request::Fields(field, request);
	}
};
