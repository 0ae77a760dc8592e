#pragma once

#include "accounts/conflicts.h"
#include "accounts/state_merge.h"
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
// A phone goes on from the save that it sent or took last. When the account has another one by now, the phone sends
// nothing before it has merged both (accounts/state_merge.h). Only a player who has gone on with the same book in both
// places is asked.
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
	// Puts the phone's state in the place of the account's, whoever has saved that.
	Task<bool> SendFullStateAsync();

	// Nothing is sent by itself as long as somebody holds the result.
	using Hold = std::shared_ptr<void>;
	[[nodiscard]] Hold BlockSends();
	bool IsBlocked() const { return !blocker.expired(); }
	// The phone's state, as the server would have it.
	Side GetLocalSave() const;
	// The phone takes over a state of the server, whole or not at all.
	void ApplyState(const Side& state);
	// The next save takes the place of this one, and keeps of it only what this phone doesn't know.
	void GoOnFrom(const Side& server);
	// The server has another state than the phone: one of the two stays.
	Task<bool> ProcessInstallResultAsync(Result_Brask_Rest_Install install);

	// The player's account and all that the server has of him.
	Task<bool> DeleteUserDataAsync();
	// Nothing is sent any more in this run.
	void StopForGood() { isStopped = true; }

	void SetUidByNakama(std::string id);

private:
	Task<bool> Synchronize();
	Task<bool> Install();
	// The phone's state and the account's in one, when it is known what they last had in common.
	std::optional<State_Parts::Merged> MergeWithPhone(const Side& server) const;
	// The phone has this state, which holds all that the server has, from now on.
	void TakeOver(const Side& server, const State_Parts::Merged& merged);
	void KnowServerState(State state);
	// At the start: when the phone has gone no further than what both had in common, the server has this state.
	void ExpectServerState(const State& state);
	// Its latest save, when the phone has sent or taken it, holds nothing that has to be loaded before the next one.
	bool KnowsWholeSave() const;
	// Nothing that only the server had was lost with a save that couldn't be read.
	bool HasCommonPast(const Side& server) const;
	// Which one is further than what they last had in common. None is available when both are.
	ConflictResolutionResult CompareProgress(const Side& local, const Side& server) const;
	Task<bool> ResolveStateConflictAndSynchronizeGameStateAsync(Side server);
	Task<> TellThatStoriesWentOn();
	void NoteDamagedFiles();
	// The account's latest save, or one without a number: when there is none, or when the phone knows it. None when the
	// server can't be asked.
	Task<std::optional<Side>> LoadOtherSave();

	void Update();
	Task<bool> SendPartialState();
	// Looks whether the account has another save, before it sends these books and all else, if anything has changed.
	Task<bool> LookAndSend(std::vector<std::string> books, bool hasChanges);
	// What another phone has saved joins this one's state. False when the player has gone on there.
	bool TakeOverWhilePlaying(const Side& server);
	// Sends the phone's state with what only the server knows, also of other books unless the state is whole. Fails
	// when another phone has saved since this one looked.
	Task<bool> Send(State state, bool isWhole);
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
	std::uint64_t sentProgress = 0;
	double lastSynchronizationTime = 0;
	bool isImportant = false;
	// Whether the player has been on another phone is asked, too, when there is nothing to send.
	bool shallLook = false;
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
