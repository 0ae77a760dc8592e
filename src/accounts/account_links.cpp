#include "accounts/account_links.h"

#include "accounts/cloud_save_calls.h"
#include "accounts/conflicts.h"
#include "accounts/game_session.h"
#include "accounts/platform_sign_in.h"
#include "accounts/save_metadata.h"
#include "accounts/synchronization.h"
#include "core/app/user_id.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "net/environment.h"
#include "wallet/bind_reward.h"

#include <algorithm>

namespace
{
constexpr char channel[] = "Sync.Binding";

// How the game server speaks of a kind.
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

// Whoever has signed in, and with what.
struct Sign_In
{
	const Network& network;
	social_login::Player player;
	// The first link brings a reward.
	bool isFirst;

	BraskSnInfo Info() const { return {player.id, network.kind}; }
};

void Remember(const Sign_In& signIn, std::int64_t stateId, Facade& facade)
{
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	metadata.SetSocialNetworkInfo(signIn.Info());
	metadata.UpdateToken(std::to_string(stateId));
	LoginPlatformController::SetId(signIn.network.kind, signIn.player.id);
}

// The player's account here gets the link, whoever had it before.
Task<BindResult> KeepState(Sign_In signIn, std::int64_t stateId, Facade& facade)
{
	const json::Value::Object request = {
		{signIn.network.idName, signIn.player.id}, {signIn.network.tokenName, signIn.player.token}};
	const RpcResponse answer =
		co_await NakamaSessionApi::Instance()->Rpc(signIn.network.takeLink, json::Value(request));
	if (answer.status_code != 0)
	{
		Logger_Orvane::LogError("LinkAccount failed: " + answer.ToString(), channel);
		co_return BindResult::Failure;
	}
	// First: a game that is killed in between may link once more, but gets no second reward.
	if (signIn.isFirst)
		Get<Proxy_Bind_Reward>(facade).OnBindRewardCanBeClaimed();
	Remember(signIn, stateId, facade);
	co_await Get<Mediator_Synchronization_Wrapper>(facade).SendFullStateAsync();
	co_return BindResult::Success;
}

// Whether the phone surely belongs to the account that has the link.
Task<bool> MovePhoneToAccountOf(Sign_In signIn)
{
	json::Value::Object request = {{"device_id", Defines::Environment().UDID}, {"nakama_id", ""}};
	for (const Network& network : networks)
		request[network.userIdName] = network.kind == signIn.network.kind ? signIn.player.id : "";
	request["token"] = signIn.player.token;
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
	server->Invalidate();
	const bool isLoggedIn = co_await server->Authenticate();
	co_return isMoved || (isLoggedIn && server->Session->userId != before);
}

// The phone becomes another one of the account that has the link.
Task<BindResult> TakeState(Sign_In signIn, State_Brask_Rest_Long_User state, Facade& facade)
{
	Get<Mediator_Synchronization_Wrapper>(facade).ExpectAnotherState();
	if (!co_await MovePhoneToAccountOf(signIn))
		co_return BindResult::Failure;
	auto& synchronization = Get<Mediator_Synchronization_Wrapper>(facade);
	if (const auto& session = NakamaSessionApi::Instance()->Session)
	{
		state.userId = session->userId;
		UidController::SetId(state.userId);
		synchronization.SetUidByNakama(state.userId);
	}
	synchronization.ApplyState(state);
	Remember(signIn, state.stateId, facade);
	co_return BindResult::Success;
}

Task<BindResult> Bind(Sign_In signIn, Facade& facade)
{
	const auto answer =
		co_await NakamaStorageApi::SyncDataWithAuth(signIn.player.id, signIn.network.provider, signIn.player.token);
	if (!answer)
		co_return BindResult::Failure;
	auto server = NakamaStorageApi::ParseUserData(*answer);
	server.sn = signIn.Info();
	const auto local = Get<Mediator_Synchronization_Wrapper>(facade).GetLocalSave();
	// Who signs in again after he has signed out meets his own save.
	const bool isAlone = server.stateId == 0 || server.stateId == local.stateId;
	switch (isAlone ? ConflictResolutionResult::Local
					: co_await Resolver_Conflict::ResolveConflictAsync(local, server, true, facade))
	{
	case ConflictResolutionResult::Local:
	case ConflictResolutionResult::UpToDate:
		co_return co_await KeepState(signIn, local.stateId, facade);
	case ConflictResolutionResult::Server:
		co_return co_await TakeState(signIn, server, facade);
	case ConflictResolutionResult::BindCanceled:
		co_return BindResult::Canceled;
	default:
		co_return BindResult::Failure;
	}
}

Task<BindResult> SignInAndBind(const Network& network, Facade& facade)
{
	auto& synchronization = Get<Mediator_Synchronization_Wrapper>(facade);
	if (!co_await synchronization.SendPartialStateImmediatelyAsync())
	{
		Logger_Orvane::LogError("Partial state before synchronization failed", channel);
		co_return BindResult::Failure;
	}
	// A save that is sent while the player chooses would change what he chooses from, or land in the other account.
	const auto hold = Get<Mediator_Synchronization_Wrapper>(facade).BlockSends();
	const bool isFirst = !Binding_Profiles::IsLoggedIn(facade);
	const social_login::Player player = co_await LoginPlatformController::Login(network.kind);
	if (player.id.empty())
	{
		Logger_Orvane::Log("Nobody has signed in", channel);
		co_return BindResult::Failure;
	}
	co_return co_await Bind({network, player, isFirst}, facade);
}
}

const std::vector<BraskSNType>& Binding_Profiles::GetAvailableSocialNetworks()
{
	static const std::vector<BraskSNType> kinds = {BraskSNType::F, BraskSNType::G};
	return kinds;
}

bool Binding_Profiles::IsLoggedIn(const Facade& facade)
{
	return Contains(GetAvailableSocialNetworks(), Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type);
}

Task<BindResult> Binding_Profiles::BindSocialNetwork(BraskSNType kind, Facade& facade)
{
	BindResult result = BindResult::Failure;
	try
	{
		result = co_await SignInAndBind(*std::ranges::find(networks, kind, &Network::kind), facade);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError("Bind failed with exception:\n" + FullText(error), channel);
	}
	// The next time he may sign in as somebody else.
	if (result != BindResult::Success)
		LoginPlatformController::Logout(kind);
	co_return result;
}

Task<bool> Binding_Profiles::UnbindSocialNetwork(Facade& facade)
try
{
	LoginPlatformController::LogoutAll();
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	metadata.SetUserId("");
	metadata.SetSocialNetworkInfo({});
	metadata.UpdateToken("");
	co_await Get<Mediator_Synchronization_Wrapper>(facade).SendFullStateAsync();
	co_return true;
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("Unbind failed with exception:\n" + FullText(error), channel);
	co_return false;
}
