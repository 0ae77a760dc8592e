/*
 * Finds out the player's id at an outside service and has a server link it to the game. For
 * accounts with a sign-in, the decision is made here: Bind fetches the account's save, compares
 * its number with the phone's, and then links, reports a conflict or moves the phone to the other
 * account. A conflict is settled by calling Bind again with the key of the chosen state. The other
 * binders fill in a request and leave the outcome to the server's answer.
 */
#include "accounts/binders.h"

#include "accounts/cloud_save_calls.h"
#include "accounts/game_session.h"
#include "accounts/platform_sign_in.h"
#include "accounts/save_metadata.h"
#include "accounts/sync_requests.h"
#include "accounts/synchronization.h"
#include "core/app/user_id.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "net/environment.h"
#include "platform/data/crypto.h"

#include <algorithm>

static const Made_At_Start<Binders> binders;

namespace
{
constexpr char channel[] = "Sync.Binding.DRAVO";

// The game server's names for one kind of account.
struct Network
{
	BraskSNType kind;
	const char* provider;
	const char* takeLink;
	const char* idName;
	const char* tokenName;
	const char* userIdName;
};
constexpr Network networks[] = {
	{BraskSNType::F, "facebook", "hijack_facebook_link", "fb_id", "fb_token", "fb_user_id"},
	{BraskSNType::G, "googlesign", "hijack_google_link", "google_id", "google_token", "google_user_id"},
	{BraskSNType::I_S, "applesign", "hijack_apple_link", "apple_id", "apple_token", "apple_user_id"},
};

const Network& NetworkOf(BraskSNType kind)
{
	// The result of the search isn't checked, so the kind must have a row in the table.
	return *std::ranges::find(networks, kind, &Network::kind);
}

template <typename Request>
Task<Result_Brask_Rest_Bind> Send(Request request, std::optional<std::string> selectedState)
{
	request.braskToken = NakamaSessionApi::Instance()->Token();
	request.selectedState = std::move(selectedState);
	return SendAsync(std::move(request));
}
}

Task<bool> Binder::IsAvailableAsync()
{
	co_return !(co_await GetBindIdentifier()).empty();
}

// For a linked player the id comes from the stored metadata. The token of an earlier sign-in is
// kept only if it was for the same id, and is otherwise empty.
Task<std::string> Binder_DRAVO_Auth::GetBindIdentifier()
{
	// A player who is already linked isn't asked to sign in again.
	if (const BraskSnInfo& linked = Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo();
		linked.type == kind && !linked.id.empty())
		player = {linked.id, player.id == linked.id ? player.token : ""};
	else
		player = co_await LoginPlatformController::Login(kind);
	if (player.id.empty())
		Logger_Orvane::Log(
			Format("Binder {0} error logging in: id is null or empty", BraskSnInfo::GetSocialNetworkTypeName(kind)),
			channel);
	co_return player.id;
}

Task<bool> Binder_DRAVO_Auth::IsAvailableAsync()
{
	// Apple isn't offered, and nobody is asked to sign in there.
	if (kind == BraskSNType::I_S)
		co_return false;
	co_return co_await Binder::IsAvailableAsync();
}

Task<Result_Brask_Rest_Bind> Binder_DRAVO_Auth::Bind(std::optional<std::string> selectedState)
{
	// The braces are evaluated from left to right, so GetBindIdentifier has filled player before
	// its token is read.
	Result_Brask_Rest_Bind result{.PlatformType = kind, .Id = co_await GetBindIdentifier(), .Token = player.token};
	// A failure returns the result with none of ifUpdateToken, ifConflict and ifBindOk set.
	// Exceptions, such as those from ParseUserData, go on to the caller.
	if (result.Id.empty())
		co_return result;
	const auto answer = co_await NakamaStorageApi::SyncDataWithAuth(player.id, NetworkOf(kind).provider, player.token);
	if (!answer)
		co_return result;
	auto server = NakamaStorageApi::ParseUserData(*answer);
	// ParseUserData doesn't fill in the link, and this state may be handed on in a conflict or as
	// the new state.
	server.sn = BraskSnInfo{player.id, kind};
	const auto local = Get<Mediator_Synchronization_Wrapper>(facade).GetLocalSave();
	// The numbers of the saves, as text, are the keys to choose by. With 120 on the phone and 300
	// on the server, a call without a choice reports a conflict between "120" and "300". Then
	// "120" links the phone's account and "300" moves the phone. If the server has reached 310 by
	// then, "300" matches neither key, and a new conflict is reported.
	const std::string localKey = std::to_string(local.stateId), serverKey = std::to_string(server.stateId);

	// The outside account may already be linked to this player.
	const bool isAlone = server.stateId == 0 || serverKey == localKey;
	// When there is nothing to choose between, the phone's state stays, whatever was selected.
	if (isAlone || selectedState == localKey)
	{
		if (co_await LinkAccount())
			result.ifUpdateToken = {localKey};
	}
	// Another phone may have saved since he chose.
	else if (selectedState != serverKey)
		result.ifConflict = {.conflictChoices = {{localKey, local}, {serverKey, server}}, .clientStateId = localKey};
	else if (co_await SetAsSecondaryDevice())
		result.ifBindOk = {.token = serverKey, .playerState = server};
	co_return result;
}

// Links the player's current account, even if another one had the link before.
Task<bool> Binder_DRAVO_Auth::LinkAccount() const
{
	const Network& network = NetworkOf(kind);
	const json::Value::Object request = {{network.idName, player.id}, {network.tokenName, player.token}};
	const Ref<NakamaSessionApi> server = NakamaSessionApi::Instance();
	try
	{
		const RpcResponse answer = co_await server->Rpc(network.takeLink, json::Value(request));
		// This call reports success with 0, while the calls for cloud saves do so with 1. A
		// refusal is final, and only a network error leads to the check of the account below.
		if (answer.status_code != 0)
			Logger_Orvane::LogError("LinkAccount failed: " + answer.ToString(), channel);
		co_return answer.status_code == 0;
	}
	catch (const nakama::Network_Error& error)
	{
		Logger_Orvane::Log("LinkAccount: " + FullText(error), channel);
	}
	// Perhaps only the answer was lost.
	const nakama::Account account = co_await server->Client->GetAccount(server->Session);
	// Kinds other than Google's are compared with the Facebook id, which fits because Binders
	// creates only F and G.
	co_return player.id == (kind == BraskSNType::G ? account.googleId : account.facebookId);
}

// Moves this phone to the account that has the link. Returns true only when that is certain.
Task<bool> Binder_DRAVO_Auth::SetAsSecondaryDevice() const
{
	json::Value::Object request = {{"device_id", Defines::Environment().UDID}, {"nakama_id", ""}};
	// Each kind in the table gets its field, but only the one being linked is filled. For Google,
	// google_user_id holds the id, and the Facebook and Apple fields are empty.
	for (const Network& network : networks)
		request[network.userIdName] = network.kind == kind ? player.id : "";
	request["token"] = player.token;
	const Ref<NakamaSessionApi> server = NakamaSessionApi::Instance();
	const std::string before = UidController::Id();
	bool isMoved = false;
	try
	{
		const RpcResponse answer = co_await server->Rpc("set_as_secondary_device", json::Value(std::move(request)));
		isMoved = answer.status_code == 0;
	}
	catch (const std::exception& error)
	{
		// Perhaps only the answer was lost.
		Logger_Orvane::Log("SetAsSecondaryDevice: " + FullText(error), channel);
	}
	// The session may still be that of the previous player. Only a new login shows whom the server
	// now takes this phone for, so it is made after a failure too.
	server->Invalidate();
	co_await server->Authenticate();
	// A changed player id proves the move even when the answer was lost.
	co_return isMoved || UidController::Id() != before;
}

Task<std::string> Binder_Game_Center::GetBindIdentifier()
{
	// The task itself is kept, so the second await in Bind gets the same answer. An empty answer
	// is kept as well.
	if (!player)
		player = phone_ids::SignInToGameCenter();
	const Player known = co_await player;
	co_return known ? known->id : "";
}

Task<Result_Brask_Rest_Bind> Binder_Game_Center::Bind(std::optional<std::string> selectedState)
{
	Request_Bind_Generic_Ios_Fix request;
	request.genericSnType = kind;
	request.genericIdNew = co_await GetBindIdentifier();
	const Player known = co_await player;
	// An old id counts only if it contains a colon. Otherwise the new id is sent in both fields.
	request.genericIdOld = known && known->oldId.find(':') != std::string::npos ? known->oldId : request.genericIdNew;
	co_return co_await Send(std::move(request), std::move(selectedState));
}

Task<std::string> Binder_Google_Advertisement::GetBindIdentifier()
{
	const auto known = co_await phone_ids::GetAdvertisingId();
	if (known && known->isTrackingAllowed)
		co_return known->id;
	// An id of zeros and dashes, such as "00-00", gives an empty text, just like a missing one.
	co_return ExternalAdsIdIsValid() ? advertisementId : "";
}

Task<std::string> Binder_Google_Advertisement::GetProtectedIdentifier()
{
	const std::string id = co_await GetBindIdentifier();
	if (id.empty())
		throw std::runtime_error("The phone has no id for advertisers");
	// The checksum is written in decimal and without a separator: a checksum of 123 and the id
	// "ab" would give "123ab".
	co_return std::to_string(Crc32(id)) + id;
}

Task<Result_Brask_Rest_Bind> Binder_Google_Advertisement::Bind(std::optional<std::string> selectedState)
{
	Request_Bind_Google_Adv request;
	request.googleAdvId = co_await GetProtectedIdentifier();
	co_return co_await Send(std::move(request), std::move(selectedState));
}

Binders::Binders(Facade& facade)
	: Proxy(Name, facade),
	  binders{std::make_shared<Binder_DRAVO_Auth>(BraskSNType::F, facade),
		  std::make_shared<Binder_DRAVO_Auth>(BraskSNType::G, facade)}
{}

std::shared_ptr<Binder> Binders::Find(BraskSNType kind) const
{
	const auto found = std::ranges::find(binders, kind, &Binder::GetSocialNetworkType);
	return found == binders.end() ? nullptr : *found;
}
