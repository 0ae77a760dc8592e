#pragma once

#include "accounts/conflicts.h"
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
//
// A phone goes on from the save that it sent or took last. When the account has another one by now, the state counts in
// which the player has gone on since. When he has in both, he is asked.
class Mediator_Synchronization_Wrapper : public Mediator
{
public:
	using State = State_Brask_Public_Player;
	using Side = State_Brask_Rest_Long_User;
	static constexpr char Name[] = "Mediator_Synchronization_Wrapper";
	explicit Mediator_Synchronization_Wrapper(Facade& facade);
	void OnRegister() override;

	// Brings phone and server to one state, and keeps them at one from then on. False when that fails.
	Task<bool> SynchronizeAsync();
	bool IsSynchronized() const { return isSynchronized; }
	// The player has gone on elsewhere while the game ran here. Nothing is sent before the next lobby has compared
	// both.
	bool IsOvertaken() const { return isOvertaken; }
	// Looks for changes at the next frame, or with the next periodic save. The keys are full ids of books.
	void RequireSynchronization(bool important, const std::vector<std::string>& keys);
	// Sends what has changed at once, after a save that is on its way. True when the server has everything.
	Task<bool> SendPartialStateImmediatelyAsync(bool waitForBlocker = true);
	// Puts the phone's state in the place of the save that it goes on from. Fails when another phone has saved since.
	Task<bool> SendFullStateAsync();

	// Nothing is sent by itself as long as somebody holds the result.
	using Hold = std::shared_ptr<void>;
	[[nodiscard]] Hold BlockSends();
	bool IsBlocked() const { return !blocker.expired(); }
	// The phone's state, as the server would have it.
	Side GetLocalSave() const;
	// Whose state is further than what the phone and this account last had in common. None is available when both are,
	// or when they never had anything in common.
	ConflictResolutionResult Compare(const Side& server) const;
	// From now on both have this one of the two.
	Task<bool> Settle(ConflictResolutionResult choice, Side server);
	void ApplyState(const Side& server);
	// What comes along from a state of the player's that gives way to the phone's.
	void TakeAlong(const Side& other);
	// The server has another state than the phone: one of the two stays.
	Task<bool> ProcessInstallResultAsync(Result_Brask_Rest_Install install);

	// The player's account and all that the server has of him. Nothing is sent any more in this run.
	Task<bool> DeleteUserDataAsync();

	void SetUidByNakama(std::string id);

private:
	Task<bool> Synchronize();
	Task<bool> Install();
	void NoteDamagedFiles();
	void KnowServerState(State state);
	// What comes along from a state that he gives up, as entries for the other one: what he has paid for, and what he
	// has chosen only there since both were one.
	static State FindComing(const State& from, const State& to, const State& choicesBefore);
	// The next save takes the place of this one, and keeps of it only what this phone doesn't know.
	void GoOnFrom(const Side& server);
	// In a save that the phone hasn't sent.
	bool HasGoneOnIn(const Side& server) const;
	// The account's latest save, without a number when there is none. None when the server can't be asked.
	Task<std::optional<Side>> LoadSave();

	void Update();
	Task<bool> SendPartialState();
	// Looks whether the account has another save, before it sends what has changed.
	Task<bool> LookAndSend(std::vector<std::string> changedBooks, State present, bool hasChanges);
	// All is of one moment: a price that is paid, and what it was paid for. The server has the other books already.
	Task<bool> Send(std::vector<std::string> changedBooks, State present);
	bool IsWorthSending(const State& changes, bool important) const;

	// The last one, which may still be on its way.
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
	// Whether the player has been on another phone is asked, too, when there is nothing to send.
	bool shallLook = false;
	// He has come back to the game, and the phone hasn't asked since.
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

private:
	Task<> Synchronize();
};
