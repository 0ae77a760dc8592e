#pragma once

#include "accounts/sync_records.h"
#include "core/facade.h"
#include "core/storage/sync_request.h"
#include "platform/app/async.h"

#include <set>

// Keeps the player's state on the game server up to date. Features say that something has changed by a
// Config_Synchronization_Request, and need to know nothing else:
//	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
// One that must not go on before the server has everything waits for it:
//	if (!co_await Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync())
//
// The server always gets the whole state. "Partial" is only what is looked through for changes: all but the books that
// nobody has named.
class Mediator_Synchronization_Wrapper : public Mediator
{
public:
	using State = State_Brask_Public_Player;
	using Side = State_Brask_Rest_Long_User;
	static constexpr char Name[] = "Mediator_Synchronization_Wrapper";
	explicit Mediator_Synchronization_Wrapper(Facade& facade) : Mediator(Name, facade) {}
	void OnRegister() override;

	// Brings phone and server to one state, and keeps them at one from then on. False when that fails.
	Task<bool> SynchronizeAsync();
	bool IsSynchronized() const { return isSynchronized; }
	// Looks for changes at the next frame, or with the next periodic save. The keys are full ids of books.
	void RequireSynchronization(bool important, const std::vector<std::string>& keys);
	// Sends what has changed at once, after a save that is on its way. True when the server has everything.
	Task<bool> SendPartialStateImmediatelyAsync(bool waitForBlocker = true);
	Task<bool> SendFullStateAsync();

	// Nothing is sent by itself as long as somebody holds the result.
	using Hold = std::shared_ptr<void>;
	[[nodiscard]] Hold BlockSends();
	bool IsBlocked() const { return !blocker.expired(); }
	// The phone's state, as the server would have it.
	Side GetLocalSave() const;
	// The phone is about to move into another account. Whatever becomes of that: before it has taken over the state there,
	// or the next lobby or start has compared both, nothing is sent.
	void ExpectAnotherState();
	// The phone takes over a state of the server, whole or not at all.
	void ApplyState(const Side& state);
	// A new phone has the server's state in hand: one of the two stays.
	Task<bool> ProcessInstallResultAsync(Result_Brask_Rest_Install install);

	// The player's account and all that the server has of him.
	Task<bool> DeleteUserDataAsync();
	// Nothing is sent any more in this run.
	void StopForGood() { isStopped = true; }

	void SetUidByNakama(std::string id);

private:
	Task<bool> Synchronize();
	Task<bool> Install();
	Task<bool> ResolveStateConflictAndSynchronizeGameStateAsync(Side local, Side server);
	void BeginAnewIfDamaged();

	void Update();
	Task<bool> SendPartialState();
	// Sends what the server has, with these changes.
	Task<bool> Send(State changes);
	bool IsWorthSending(const State& changes, bool important) const;

	// The last one, which may still be on its way.
	Task<bool> synchronization;
	// Changes may be sent from now on.
	bool isSynchronized = false;
	bool isStopped = false;
	std::weak_ptr<void> blocker;

	// What the server has.
	State sentState;
	double lastSynchronizationTime = 0;
	bool isImportant = false;
	std::set<std::string> partialStateKeys;
};

class Command_Synchronize_Game_State : public Command<Config_Synchronization_Request>
{
public:
	explicit Command_Synchronize_Game_State(Facade& facade)
		: Command(Config_Synchronization_Request::SynchronizeGameState, facade)
	{}
	void Execute(const Config_Synchronization_Request& request) override;
};

// Synchronizes once in a run, before the first lobby.
class Proxy_Synchronize_Game_Progress : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Synchronize_Game_Progress";
	static constexpr char GameProgressSynchronizationTag[] = "game_progress_synchronization";
	explicit Proxy_Synchronize_Game_Progress(Facade& facade) : Proxy(Name, facade) {}

	// Fails when phone and server can't agree: there is no lobby then.
	Task<> SynchronizeIfNeeded();
	// The next lobby does so again.
	void MarkProgressAsNotSynchronized() { progressSynchronized = false; }

	bool progressSynchronized = false;
};
