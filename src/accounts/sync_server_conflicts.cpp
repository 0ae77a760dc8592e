/*
 * Settles a conflict between the phone's state and the server's by sending the key of one choice
 * and applying the full state that comes back. Both entry points send a conflict with one choice
 * through ResolveSingleChoiceConflict; otherwise the key comes from Resolver_Conflict or is simply
 * the server's. All paths end in SendConflictResolutionRequestAndApplyStateAsync, whose false
 * means that no state was taken over. The unload and reload steps enclose the single choice when
 * the game was already synchronized.
 */
#include "accounts/sync_server_conflicts.h"

#include "accounts/account_links.h"
#include "accounts/conflicts.h"
#include "accounts/game_session.h"
#include "accounts/save_metadata.h"
#include "accounts/saved_state.h"
#include "accounts/sync_requests.h"
#include "accounts/synchronization.h"
#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/logger.h"
#include "ui/messages/custom_message.h"
#include "ui/messages/message_panel.h"
#include "ui/window/loading_window.h"

namespace Resolution_Conflicts
{
namespace
{
constexpr char channel[] = "Sync.Conflicts";

// Tells the server which state was chosen, and applies the state that it sends back.
Task<bool> SendConflictResolutionRequestAndApplyStateAsync(std::string selectedKey, Facade& facade)
try
{
	// Keeps periodic saves back until the answer is applied. A caller may already hold a block:
	// BlockSends then returns the same one.
	const auto hold = Get<Mediator_Synchronization_Wrapper>(facade).BlockSends();
	Request_Resolve_State_Conflict_With_Full_State request;
	request.braskToken = NakamaSessionApi::Instance()->Token();
	request.selectedStateId = std::move(selectedKey);
	Result_Brask_Rest_Install answer = co_await SendAsync(std::move(request));
	// Thrown before ApplyState, so an empty answer leaves the phone's state as it was and ends as
	// false below.
	if (Extensions_Brask_Public_Player_State::IsEmpty(answer.playerState.playerState))
		throw std::runtime_error("The answer holds no state");
	// The next save takes the place of the game server's latest.
	answer.playerState.stateId = Get<Proxy_Game_State_Metadata>(facade).data.stateId;
	// This also marks the game as synchronized, so periodic saves can start once the hold is gone.
	Get<Mediator_Synchronization_Wrapper>(facade).ApplyState(answer.playerState);
	co_return true;
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("ResolveSendStateConflict-Error:\n" + FullText(error), channel);
	co_return false;
}

Task<> ShowSignOutMessage(Facade& facade)
{
	const Completion closed;
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey(
		"#conflict_error3", true, "#warning", [closed] { closed.Set(); });
	co_await closed.Result();
}

// Only one state is left: another phone has taken the account over. The player is told, and linked again with it.
Task<bool> ResolveSingleChoiceConflict(std::string key, Facade& facade)
{
	const BraskSNType kind = Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type;
	facade.SendNotification(DeviceKnockedOut, BraskSnInfo::GetSocialNetworkTypeName(kind));
	// Must be read before the request: ApplyState sets this flag, and a later look would reload a
	// game that was never unloaded.
	const bool reload = Get<Mediator_Synchronization_Wrapper>(facade).IsSynchronized();
	if (reload)
		co_await UnloadAfterSocialNetworkError(facade);
	const bool isResolved = co_await SendConflictResolutionRequestAndApplyStateAsync(std::move(key), facade);
	if (isResolved)
	{
		co_await ShowSignOutMessage(facade);
		// The result isn't needed: after a failure, SendFullStateAsync marks all books for the
		// next periodic save.
		co_await Get<Mediator_Synchronization_Wrapper>(facade).SendFullStateAsync();
		if (kind != BraskSNType::NONE)
			co_await Binding_Profiles::BindSocialNetwork(kind, facade, true);
	}
	// Also runs when the request failed, because the lobby or chapter may already be gone by then.
	if (reload)
		co_await ReloadAfterSocialNetworkError(facade);
	co_return isResolved;
}
}

Task<bool> ResolveStateConflictAndSynchronizeGameStateAsync(Conflict_Brask_Rest_Bind conflict, Facade& facade)
{
	if (conflict.conflictChoices.size() == 1)
	{
		Logger_Orvane::Log("Conflict will be resolved as a single choice", channel);
		co_return co_await ResolveSingleChoiceConflict(conflict.conflictChoices.begin()->first, facade);
	}
	// The states mustn't change while the player chooses.
	const auto hold = Get<Mediator_Synchronization_Wrapper>(facade).BlockSends();
	const auto sides = Resolver_Conflict::GetLocalAndServer(conflict);
	const auto result = co_await Resolver_Conflict::ResolveConflictAsync(sides.local, sides.server, false, facade);
	Logger_Orvane::Log(Format("Conflict resolution result = {0}", EnumName(result)), channel);
	// Only Server picks the server's key; every other result sends the local one. The hold above
	// lasts until this call returns, so no save slips in between choice and request.
	co_return co_await SendConflictResolutionRequestAndApplyStateAsync(
		result == ConflictResolutionResult::Server ? sides.serverKey : sides.localKey, facade);
}

Task<bool> ForceResolveToServer(Conflict_Brask_Rest_Bind conflict, Facade& facade)
{
	if (conflict.conflictChoices.size() == 1)
	{
		Logger_Orvane::Log("Conflict will be resolved as a single choice (force resolve to server)", channel);
		co_return co_await ResolveSingleChoiceConflict(conflict.conflictChoices.begin()->first, facade);
	}
	co_return co_await SendConflictResolutionRequestAndApplyStateAsync(
		Resolver_Conflict::GetLocalAndServer(conflict).serverKey, facade);
}

Task<> UnloadAfterSocialNetworkError(Facade& facade)
{
	facade.SendNotification(Mediator_Common_Loading_Window::ShowSplashEvent, "");
	// While the game is still loading, the checks below couldn't yet tell reliably what to unload.
	// In neither a chapter nor a lobby, nothing is unloaded.
	co_await Until(
		[&facade] { return !Get<Proxy_Current_Game_State>(facade).CheckState(Proxy_Current_Game_State::Loading); });
	Get<Mediator_Custom_Message_Window>(facade).ForceHideWindow();
	Get<Mediator_Common_Message_Panel>(facade).ForceHidePanel();
	if (Get<Proxy_Current_Game_State>(facade).IsChapter())
		facade.SendNotification(App::UnloadStory);
	else if (Get<Proxy_Current_Game_State>(facade).IsLobby())
		facade.SendNotification(App::UnloadLobby);
}

Task<> ReloadAfterSocialNetworkError(Facade& facade)
{
	co_await NextFrame();
	facade.SendNotification(App::Startup);
}
}
