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

// Between two of one player, as a sync server names them.
ConflictResolutionResult TryToResolveStateConflict(const Side& local, const Side& server);
// Between two that have nothing in common: what is empty, or a new player's, gives way.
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
