#pragma once

#include "accounts/conflicts.h"
#include "accounts/sync_records.h"
#include "core/facade.h"
#include "core/storage/sync_request.h"
#include "platform/app/async.h"

#include <set>

// Keeps the player's state on the game server up to date. Features report a change with a
// Config_Synchronization_Request, and need to know nothing else:
//	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
// A feature that must not continue before the server has everything waits for it:
//	if (!co_await Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync())
//
// The server always gets the whole state. "Partial" means that books are checked for changes only when a feature has
// named them.
//
// A phone continues from the save that it last sent or took over. When the account has another one by now, the player
// keeps the state in which he has made progress since. When he has in both, he is asked.
class Mediator_Synchronization_Wrapper : public Mediator
{
public:
	using State = State_Brask_Public_Player;
	using Side = State_Brask_Rest_Long_User;
	static constexpr char Name[] = "Mediator_Synchronization_Wrapper";
	explicit Mediator_Synchronization_Wrapper(Facade& facade);
	void OnRegister() override;

	// Brings phone and server to the same state, and keeps them synchronized from then on. Returns false when that
	// fails.
	Task<bool> SynchronizeAsync();
	bool IsSynchronized() const { return isSynchronized; }
	// The player has made progress on another phone while the game ran here. Nothing is sent before the next lobby has
	// compared both states.
	bool IsOvertaken() const { return isOvertaken; }
	// Looks for changes in the next frame, or with the next periodic save. The keys are full ids of books.
	void RequireSynchronization(bool important, const std::vector<std::string>& keys);
	// Sends what has changed at once, after a save that is on its way. True when the server has everything.
	Task<bool> SendPartialStateImmediatelyAsync(bool waitForBlocker = true);
	// Sends the phone's whole state, which replaces the save that the phone continues from. Fails when another phone
	// has saved since.
	Task<bool> SendFullStateAsync();

	// Nothing is sent by itself as long as somebody holds the result.
	using Hold = std::shared_ptr<void>;
	[[nodiscard]] Hold BlockSends();
	bool IsBlocked() const { return !blocker.expired(); }
	// The phone's state, as the server would keep it.
	Side GetLocalSave() const;
	// Returns the state in which the player has made progress since phone and account last had the same one, and
	// ResolutionNotAvailable when he has in both or when they never had the same one.
	ConflictResolutionResult Compare(const Side& server) const;
	// Makes the chosen state that of both phone and server.
	Task<bool> Settle(ConflictResolutionResult choice, Side server);
	void ApplyState(const Side& server);
	// Saves what survives from a state that the phone's replaces: see FindComing.
	void TakeAlong(const Side& other);
	// Compares the server's state with the phone's, and settles on one of them.
	Task<bool> ProcessInstallResultAsync(Result_Brask_Rest_Install install);

	// Deletes the player's account and all that the server has of him. Nothing is sent any more in this run.
	Task<bool> DeleteUserDataAsync();

	void SetUidByNakama(std::string id);

private:
	Task<bool> Synchronize();
	Task<bool> Install();
	void NoteDamagedFiles();
	void KnowServerState(State state);
	// What survives from a state that the player gives up, as entries for the other one: what he has paid for, and what
	// he has chosen only there since both states were the same.
	static State FindComing(const State& from, const State& to, const State& choicesBefore);
	// The next save replaces this one, and keeps only those of its entries that this phone doesn't know.
	void GoOnFrom(const Side& server);
	// Whether the player has made progress in a save that the phone hasn't sent.
	bool HasGoneOnIn(const Side& server) const;
	// The account's latest save; its stateId is 0 when there is none. None when the server can't be asked.
	Task<std::optional<Side>> LoadSave();

	void Update();
	Task<bool> SendPartialState();
	// Checks whether the account has another save before it sends what has changed.
	Task<bool> LookAndSend(std::vector<std::string> changedBooks, State present, bool hasChanges);
	// All of `present` is from one moment, so that a payment and what it was for are saved together. Books that aren't
	// in changedBooks are sent as the server has them.
	Task<bool> Send(std::vector<std::string> changedBooks, State present);
	bool IsWorthSending(const State& changes, bool important) const;

	// The last call of Synchronize, which may still be running.
	Task<bool> synchronization;
	// Changes may be sent from now on.
	bool isSynchronized = false;
	bool isOvertaken = false;
	bool isStopped = false;
	std::weak_ptr<void> blocker;

	// What the server has.
	State sentState;
	double lastSynchronizationTime = 0;
	bool isImportant = false;
	// Ask the server for a save from another phone, even when there is nothing to send.
	bool shallLook = false;
	// The player has come back to the game, and the phone hasn't asked the server for another save since.
	bool hasComeBack = false;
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

// Synchronizes once per run, before the first lobby.
class Proxy_Synchronize_Game_Progress : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Synchronize_Game_Progress";
	static constexpr char GameProgressSynchronizationTag[] = "game_progress_synchronization";
	explicit Proxy_Synchronize_Game_Progress(Facade& facade) : Proxy(Name, facade) {}

	// Fails when phone and server can't agree: there is no lobby then.
	Task<> SynchronizeIfNeeded();
	// The next lobby synchronizes again.
	void MarkProgressAsNotSynchronized() { progressSynchronized = false; }

	bool progressSynchronized = false;

private:
	Task<> Synchronize();
};
