#include "accounts/account_links.h"

#include "accounts/binders.h"
#include "accounts/conflicts.h"
#include "accounts/platform_sign_in.h"
#include "accounts/save_metadata.h"
#include "accounts/saved_state.h"
#include "accounts/synchronization.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "wallet/bind_reward.h"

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

void Remember(const Result_Brask_Rest_Bind& result, const std::string& token, Facade& facade)
{
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	metadata.SetSocialNetworkInfo({result.Id, result.PlatformType});
	metadata.UpdateToken(token);
	LoginPlatformController::SetId(result.PlatformType, result.Id);
}

// The player's account here has the link now.
Task<BindResult> KeepState(Attempt attempt, Result_Brask_Rest_Bind result, Facade& facade)
{
	// First: a game that is killed in between may link once more, but gets no second reward.
	if (attempt.isFirst)
		Get<Proxy_Bind_Reward>(facade).OnBindRewardCanBeClaimed();
	Remember(result, result.ifUpdateToken->token, facade);
	co_await Get<Mediator_Synchronization_Wrapper>(facade).SendFullStateAsync();
	co_return BindResult::Success;
}

// The phone has become another one of the account that has the link.
Task<BindResult> TakeState(Result_Brask_Rest_Bind result, Facade& facade)
{
	State_Brask_Rest_Long_User state = result.ifBindOk->playerState;
	state.sn = BraskSnInfo{result.Id, result.PlatformType};
	auto& synchronization = Get<Mediator_Synchronization_Wrapper>(facade);
	// An account without a state gets the phone's.
	const bool isEmpty = Extensions_Brask_Public_Player_State::IsEmpty(state.playerState);
	if (!isEmpty)
		synchronization.ApplyState(state);
	Remember(result, result.ifBindOk->token, facade);
	if (isEmpty)
		co_await synchronization.SendFullStateAsync();
	co_return BindResult::Success;
}

Task<BindResult> ResolveBindConflictAsync(Attempt attempt, Conflict_Brask_Rest_Bind conflict, Facade& facade);

Task<BindResult> SendBindRequestAndProcessResult(
	Attempt attempt, std::optional<std::string> selectedState, Facade& facade)
{
	Result_Brask_Rest_Bind result = co_await attempt.binder->Bind(selectedState);
	// Not every server repeats it.
	result.PlatformType = attempt.binder->GetSocialNetworkType();
	if (result.ifUpdateToken)
		co_return co_await KeepState(attempt, result, facade);
	if (result.ifBindOk)
		co_return co_await TakeState(result, facade);
	// Who has chosen isn't asked again.
	if (result.ifConflict && !selectedState)
		co_return co_await ResolveBindConflictAsync(attempt, *result.ifConflict, facade);
	co_return BindResult::Failure;
}

Task<BindResult> ResolveBindConflictAsync(Attempt attempt, Conflict_Brask_Rest_Bind conflict, Facade& facade)
{
	const auto sides = Resolver_Conflict::GetLocalAndServer(conflict);
	// The server's state alone leaves no choice.
	const bool isServerChosen = attempt.forceResolutionToServer || sides.localKey.empty();
	const auto choice = isServerChosen
							? ConflictResolutionResult::Server
							: co_await Resolver_Conflict::ResolveConflictAsync(sides.local, sides.server, true, facade);
	switch (choice)
	{
	case ConflictResolutionResult::Local:
	case ConflictResolutionResult::UpToDate:
		co_return co_await SendBindRequestAndProcessResult(attempt, sides.localKey, facade);
	case ConflictResolutionResult::Server:
		Get<Mediator_Synchronization_Wrapper>(facade).ExpectAnotherState();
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
	// After an attempt that failed half-way, phone and server have to agree first.
	if (!co_await (synchronization.IsSynchronized() ? synchronization.SendPartialStateImmediatelyAsync()
													: synchronization.SynchronizeAsync()))
	{
		Logger_Orvane::LogError("Partial state before synchronization failed", channel);
		co_return BindResult::Failure;
	}
	// A save that is sent while the player chooses would change what he chooses from, or land in the other account.
	const auto hold = Get<Mediator_Synchronization_Wrapper>(facade).BlockSends();
	if (!co_await binder->IsAvailableAsync())
	{
		Logger_Orvane::Log("binder.IsAvailableAsync returned false", channel);
		co_return BindResult::Failure;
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
	}
	// The next time he may sign in as somebody else, unless he is linked already.
	if (result != BindResult::Success && Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type != kind)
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
