#pragma once

#include "accounts/sync_records.h"
#include "core/facade.h"
#include "platform/app/task.h"

// The phone and the game server have different states of one player. Some rules choose between them; where none does,
// the player decides.

enum class ConflictResolutionResult
{
	Local,
	Server,
	ResolutionNotAvailable,
	UpToDate,
	BindCanceled
};

namespace Resolver_Conflict
{
using Side = State_Brask_Rest_Long_User;

// At the start of the game.
ConflictResolutionResult TryToResolveStateConflict(const Side& local, const Side& server);
// While the game is being linked with an account that has a state of its own.
ConflictResolutionResult TryToResolveBindConflict(const Side& local, const Side& server);

// The phone's state among those that a server names, and the one that could take its place. What isn't there
// has no key.
struct Sides
{
	std::string localKey;
	Side local;
	std::string serverKey;
	Side server;
};
Sides GetLocalAndServer(const Conflict_Brask_Rest_Bind& conflict);

// By these rules, or else by the player, who may also call off the linking.
Task<ConflictResolutionResult> ResolveConflictAsync(Side local, Side server, bool bindConflict, Facade& facade);
Task<ConflictResolutionResult> ResolveConflictManuallyAsync(Side local, Side server, bool bindConflict, Facade& facade);
}
