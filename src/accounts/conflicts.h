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

// Chooses between two states of the same player, as a sync server reports them.
ConflictResolutionResult TryToResolveStateConflict(const Side& local, const Side& server);
// Chooses between two unrelated states: an empty one, or that of a new player, is given up.
ConflictResolutionResult TryToResolveBindConflict(const Side& local, const Side& server);

// The two states of a conflict: the phone's, and the server's that could replace it. A missing one has an empty key.
struct Sides
{
	std::string localKey;
	Side local;
	std::string serverKey;
	Side server;
};
Sides GetLocalAndServer(const Conflict_Brask_Rest_Bind& conflict);

// Applies these rules, and asks the player when they don't decide. He may also cancel the linking.
Task<ConflictResolutionResult> ResolveConflictAsync(Side local, Side server, bool bindConflict, Facade& facade);
Task<ConflictResolutionResult> ResolveConflictManuallyAsync(Side local, Side server, bool bindConflict, Facade& facade);
}
