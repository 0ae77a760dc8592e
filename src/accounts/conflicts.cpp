/*
 * Picks one of two states of a player by fixed rules and turns to the player when none of them
 * decides. ResolveConflictAsync chooses the rules for a bind conflict or for a state conflict,
 * returns their result if there is one, and otherwise waits for the window. Nothing here applies
 * the result to either state.
 */
#include "accounts/conflicts.h"

#include "accounts/saved_state.h"
#include "accounts/state_conflict_window.h"
#include "core/logger.h"

using namespace Extensions_Brask_Public_Player_State;
using Result = ConflictResolutionResult;

namespace Resolver_Conflict
{
// The order of the tests matters: each one relies on those above it having found no difference.
Result TryToResolveStateConflict(const Side& local, const Side& server)
{
	if (server.stateId == 0)
		return Result::Local;
	// Without a save id of its own, the phone's state can't be ranked by date, so the two count as
	// unrelated.
	if (local.stateId == 0)
		return TryToResolveBindConflict(local, server);
	const State &ours = local.playerState, &theirs = server.playerState;
	// Different first launches mean two separate playthroughs, and neither is a later form of the
	// other.
	if (GetFirstLaunchDate(ours) != GetFirstLaunchDate(theirs))
		return Result::ResolutionNotAvailable;
	if (IsUsedServerTime(ours) != IsUsedServerTime(theirs))
		return IsUsedServerTime(ours) ? Result::Local : Result::Server;
	if (const Date saved = GetLastSaveDate(ours), otherSaved = GetLastSaveDate(theirs); saved != otherSaved)
		return saved < otherSaved ? Result::Server : Result::Local;
	if (GetDiamonds(ours) != GetDiamonds(theirs) || GetKeys(ours) != GetKeys(theirs))
		return Result::ResolutionNotAvailable;
	if (GetVersion(ours) != GetVersion(theirs))
		return Result::Local;
	// Nothing that was compared differs. If only the ids do, the server's side is taken.
	return local.stateId == server.stateId ? Result::UpToDate : Result::Server;
}

Result TryToResolveBindConflict(const Side& local, const Side& server)
{
	const auto choose = [](Result result, std::string_view reason) {
		Logger_Orvane::Log(reason, "Conflicts");
		return result;
	};
	// The server's side wins when both are empty, and below when both are default.
	if (IsEmpty(local.playerState))
		return choose(Result::Server, "local is empty");
	if (IsEmpty(server.playerState))
		return choose(Result::Local, "server is empty");
	if (Util_Game_State::IsGameStateDefault(local.playerState))
		return choose(Result::Server, "local is default");
	if (Util_Game_State::IsGameStateDefault(server.playerState))
		return choose(Result::Local, "server is default");
	return choose(Result::ResolutionNotAvailable, "Resolution not available");
}

Sides GetLocalAndServer(const Conflict_Brask_Rest_Bind& conflict)
{
	Sides sides;
	for (const auto& [key, state] : conflict.conflictChoices)
	{
		// If no key matches the client's id, the local side stays empty.
		const bool isLocal = key == conflict.clientStateId;
		(isLocal ? sides.localKey : sides.serverKey) = key;
		(isLocal ? sides.local : sides.server) = state;
	}
	return sides;
}

Task<Result> ResolveConflictAsync(Side local, Side server, bool bindConflict, Facade& facade)
{
	const Result result =
		bindConflict ? TryToResolveBindConflict(local, server) : TryToResolveStateConflict(local, server);
	if (result != Result::ResolutionNotAvailable)
		co_return result;
	Logger_Orvane::Log("Conflict cannot be automatically resolved. Run manual conflict resolution.", "Sync.Conflicts");
	co_return co_await ResolveConflictManuallyAsync(std::move(local), std::move(server), bindConflict, facade);
}

Task<Result> ResolveConflictManuallyAsync(Side local, Side server, bool bindConflict, Facade& facade)
{
	auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_State_Conflict>(facade);
	if (!window)
		throw std::runtime_error("The player can't be asked for his choice");
	co_return co_await window->ShowConflictResolutionUIAsync(std::move(local), std::move(server), bindConflict);
}
}
