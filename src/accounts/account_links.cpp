#include "accounts/account_links.h"

#include "accounts/bind_reward.h"
#include "accounts/binders.h"
#include "accounts/conflicts.h"
#include "accounts/game_session.h"
#include "accounts/game_state.h"
#include "accounts/platform_sign_in.h"
#include "accounts/save_metadata.h"
#include "accounts/synchronization.h"
#include "books/server_state.h"
#include "core/app/app_lifecycle.h"
#include "core/app/user_id.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/runner_coroutine.h"
#include "player/playthrough_profile.h"
#include "player/public_profile.h"
#include "wallet/wallet.h"

namespace
{
constexpr char channel[] = "Sync.Binding";
// The makers can switch a kind off here.
const std::vector<BraskSNType> enabledNetworkTypes = {BraskSNType::G_ADV, BraskSNType::G, BraskSNType::F};

struct Attempt
{
	std::shared_ptr<Binder> binder;
	// The first link brings a reward.
	bool isFirst;
	bool forceResolutionToServer;
};

void Remember(const BraskSnInfo& account, Facade& facade)
{
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	const auto loser = json::Read<State_Brask_Rest_Long_User>(std::exchange(metadata.data.givenUp, "{}"));
	if (loser.sn == account)
		Get<Mediator_Synchronization_Wrapper>(facade).TakeAlong(loser);
	metadata.SetSocialNetworkInfo(account);
	if (account.type == BraskSNType::NONE)
		LoginPlatformController::LogoutAll();
	else
		LoginPlatformController::SetId(account.type, account.id);
}

// The link now leads to the player's current account, so the phone keeps its state.
Task<BindResult> KeepState(Attempt attempt, Result_Brask_Rest_Bind result, Facade& facade)
{
	// First, so that the reward isn't lost when the game is killed in between. Linking once more brings no second one.
	if (attempt.isFirst)
		Get<Proxy_Bind_Reward>(facade).OnBindRewardCanBeClaimed();
	Remember({result.Id, result.PlatformType}, facade);
	co_await Get<Mediator_Synchronization_Wrapper>(facade).SendFullStateAsync();
	co_return BindResult::Success;
}

// Sends the player's likes and profile to his current account on the server.
Task<> BringNameAndLikes(const Facade& facade)
{
	co_await Get<Proxy_Books_Server_State>(facade).LikeAgain();
	co_await NakamaFriendApi::UpdateUserInfo(Get<Proxy_Player_Playthrough_Progress>(facade).data.playerInfo);
}

// The phone has joined the account that already had the link.
Task<BindResult> TakeState(Result_Brask_Rest_Bind result, Facade& facade)
{
	auto state = Get<Proxy_Game_State>(facade).Mend(std::move(result.ifBindOk->playerState));
	state.sn = BraskSnInfo{result.Id, result.PlatformType};
	auto& synchronization = Get<Mediator_Synchronization_Wrapper>(facade);
	// The phone's state counts when the account has none, or when nothing has changed there since the sign-out.
	const bool isOld = synchronization.Compare(state) == ConflictResolutionResult::Local;
	Remember(*state.sn, facade);
	co_await synchronization.Settle(isOld ? ConflictResolutionResult::Local : ConflictResolutionResult::Server, state);
	if (isOld)
		RunInScene(facade, BringNameAndLikes(facade));
	co_return BindResult::Success;
}

Task<BindResult> ResolveBindConflictAsync(Attempt attempt, Conflict_Brask_Rest_Bind conflict, Facade& facade);

Task<BindResult> SendBindRequestAndProcessResult(
	Attempt attempt, std::optional<std::string> selectedState, Facade& facade)
{
	Result_Brask_Rest_Bind result = co_await attempt.binder->Bind(selectedState);
	// Not every server repeats the platform in its answer.
	result.PlatformType = attempt.binder->GetSocialNetworkType();
	if (result.ifUpdateToken)
		co_return co_await KeepState(attempt, result, facade);
	if (result.ifBindOk)
		co_return co_await TakeState(result, facade);
	// The player isn't asked again once he has chosen, unless the state that he chose is no longer there.
	if (result.ifConflict && !(selectedState && result.ifConflict->conflictChoices.contains(*selectedState)))
		co_return co_await ResolveBindConflictAsync(attempt, *result.ifConflict, facade);
	co_return BindResult::Failure;
}

Task<BindResult> ResolveBindConflictAsync(Attempt attempt, Conflict_Brask_Rest_Bind conflict, Facade& facade)
{
	auto sides = Resolver_Conflict::GetLocalAndServer(conflict);
	sides.server = Get<Proxy_Game_State>(facade).Mend(std::move(sides.server));
	// The server's state is chosen without asking when the player returns to his account and hasn't made progress in
	// both places, when there is no other state, or when the server's can't be read.
	const bool isServerChosen = attempt.forceResolutionToServer || sides.localKey.empty() ||
								Get<Mediator_Synchronization_Wrapper>(facade).Compare(sides.server) !=
									ConflictResolutionResult::ResolutionNotAvailable;
	const auto choice = isServerChosen
							? ConflictResolutionResult::Server
							: co_await Resolver_Conflict::ResolveConflictAsync(sides.local, sides.server, true, facade);
	switch (choice)
	{
	case ConflictResolutionResult::Local:
	case ConflictResolutionResult::UpToDate:
		Get<Proxy_Game_State_Metadata>(facade).data.givenUp = json::Write(sides.server, json::Form::Full);
		Get<Proxy_Game_State_Metadata>(facade).Save();
		co_return co_await SendBindRequestAndProcessResult(attempt, sides.localKey, facade);
	case ConflictResolutionResult::Server:
		// If another phone saves meanwhile, the player's choice applies to that newer save too.
		attempt.forceResolutionToServer |= !isServerChosen;
		co_return co_await SendBindRequestAndProcessResult(attempt, sides.serverKey, facade);
	case ConflictResolutionResult::BindCanceled:
		co_return BindResult::Canceled;
	default:
		co_return BindResult::Failure;
	}
}

Task<BindResult> SignInAndBind(std::shared_ptr<Binder> binder, bool forceResolutionToServer, Facade& facade)
{
	auto& synchronization = Get<Mediator_Synchronization_Wrapper>(facade);
	// The player has made progress on another phone: the reloaded lobby shows him that first.
	if (synchronization.IsOvertaken())
	{
		facade.SendNotification(App::ReloadLobby, false);
		co_return BindResult::Canceled;
	}
	// After an attempt that failed half-way, phone and server have to agree first.
	if (!co_await (synchronization.IsSynchronized() ? synchronization.SendPartialStateImmediatelyAsync()
													: synchronization.SynchronizeAsync()))
	{
		Logger_Orvane::LogError("Partial state before synchronization failed", channel);
		co_return BindResult::Failure;
	}
	// A save that is sent while the player chooses would change what he chooses from, or land in the other account.
	const auto hold = Get<Mediator_Synchronization_Wrapper>(facade).BlockSends();
	// He has left the sign-in page.
	if (!co_await binder->IsAvailableAsync())
	{
		Logger_Orvane::Log("binder.IsAvailableAsync returned false", channel);
		co_return BindResult::Canceled;
	}
	const Attempt attempt{binder, !Binding_Profiles::IsLoggedIn(facade), forceResolutionToServer};
	co_return co_await SendBindRequestAndProcessResult(attempt, {}, facade);
}
}

std::vector<BraskSNType> Binding_Profiles::GetAvailableSocialNetworks(const Facade& facade)
{
	std::vector<BraskSNType> kinds;
	for (const auto& binder : Get<Binders>(facade).binders)
		if (!binder->obsolete() && Contains(enabledNetworkTypes, binder->GetSocialNetworkType()))
			kinds.push_back(binder->GetSocialNetworkType());
	return kinds;
}

bool Binding_Profiles::IsLoggedIn(const Facade& facade)
{
	return Contains(
		GetAvailableSocialNetworks(facade), Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type);
}

Task<BindResult> Binding_Profiles::BindSocialNetwork(BraskSNType kind, Facade& facade, bool forceResolutionToServer)
{
	const auto binder = Get<Binders>(facade).Find(kind);
	const bool isEnabled = Contains(enabledNetworkTypes, kind);
	if (!isEnabled || !binder)
	{
		const char* reason = isEnabled ? "Cannot find binder for social network type {0}"
									   : "You're trying to bind to social network that's not enabled: {0}";
		Logger_Orvane::LogError(Format(reason, EnumName(kind)), channel);
		co_return BindResult::Failure;
	}
	BindResult result = BindResult::Failure;
	try
	{
		result = co_await SignInAndBind(binder, forceResolutionToServer, facade);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError("Bind failed with exception:\n" + FullText(error), channel);
		// The server may have made the link all the same. The next login will tell.
		NakamaSessionApi::Instance()->Invalidate();
	}
	// The next time he may sign in as somebody else, unless he is linked already.
	if (result != BindResult::Success && Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type != kind)
		LoginPlatformController::Logout(kind);
	co_return result;
}

Task<bool> Binding_Profiles::UnbindSocialNetwork(Facade& facade)
try
{
	if (!co_await Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync())
		co_return false;
	const auto hold = Get<Mediator_Synchronization_Wrapper>(facade).BlockSends();
	const auto server = NakamaSessionApi::Instance();
	// Another phone may have taken over the link meanwhile. Then there is nothing left to unlink.
	server->Invalidate();
	if (!co_await server->Authenticate())
		co_return false;
	if (!IsLoggedIn(facade))
		co_return true;
	try
	{
		co_await server->UnlinkDeviceAsync();
		Remember({}, facade);
	}
	catch (const std::exception& error)
	{
		// Perhaps only the answer was lost. The next login will tell.
		Logger_Orvane::LogWarning("Unlink failed with exception:\n" + FullText(error), channel);
	}
	server->Invalidate();
	// If there is no network now, the next save sends the state instead.
	if (co_await server->Authenticate() && !IsLoggedIn(facade))
		co_await Get<Mediator_Synchronization_Wrapper>(facade).SendFullStateAsync();
	co_return !IsLoggedIn(facade);
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("Unbind failed with exception:\n" + FullText(error), channel);
	co_return false;
}

void Binding_Profiles::RefreshPlayer(Facade& facade)
{
	const nakama::Account& account = *NakamaSessionApi::Instance()->Account;
	const std::string before = UidController::Id();
	if (before != account.userId)
	{
		UidController::SetId(account.userId);
		Get<Mediator_Synchronization_Wrapper>(facade).SetUidByNakama(account.userId);
		// A phone gets into an existing account only through a link, so an account without links is new.
		const bool isNew = account.googleId.empty() && account.facebookId.empty() && account.appleId.empty();
		if (isNew && !before.empty())
		{
			Get<Proxy_Player_Monetary_Data>(facade).LeavePayments();
			RunInScene(facade, BringNameAndLikes(facade));
		}
	}
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	const BraskSnInfo known = metadata.GetSocialNetworkInfo();
	const std::map<BraskSNType, std::string> ids = {
		{BraskSNType::G, account.googleId}, {BraskSNType::F, account.facebookId}};
	// Links of other kinds are kept by other servers.
	if (known.type != BraskSNType::NONE && !ids.contains(known.type))
		return;
	BraskSnInfo linked;
	for (const auto& [kind, id] : ids)
		if (!id.empty() && (linked.type == BraskSNType::NONE || kind == known.type))
			linked = {id, kind};
	if (linked == known)
		return;
	// The account was linked from this phone, but the server's answer was lost.
	if (known.type == BraskSNType::NONE && before == account.userId)
		Get<Proxy_Bind_Reward>(facade).OnBindRewardCanBeClaimed();
	metadata.TakeOverSocialNetworkInfo(linked);
	Remember(linked, facade);
}
