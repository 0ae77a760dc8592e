#include "accounts/synchronization.h"

#include "accounts/cloud_save_calls.h"
#include "accounts/conflicts.h"
#include "accounts/game_session.h"
#include "accounts/game_state.h"
#include "accounts/save_metadata.h"
#include "assets/loading_progress.h"
#include "books/recommended_books.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/source_update.h"
#include "net/config_server.h"
#include "platform/app/clock.h"

static const Made_At_Start<Mediator_Synchronization_Wrapper> wrapper;
static const Made_At_Start<Command_Synchronize_Game_State> command;
static const Made_At_Start<Proxy_Synchronize_Game_Progress> progress;

void Mediator_Synchronization_Wrapper::OnRegister()
{
	// Before anything is saved over them.
	BeginAnewIfDamaged();
	const auto updates = GetRunner_Coroutine(facade).GetNode().Add<Source_Update>();
	updates->onUpdate = [held = weak_from_this()] {
		if (const auto self = held.lock())
			static_cast<Mediator_Synchronization_Wrapper&>(*self).Update();
	};
}

// What a damaged file held is gone from the phone, but not from the server.
void Mediator_Synchronization_Wrapper::BeginAnewIfDamaged()
{
	if (!HasDamagedFiles())
		return;
	Get<Proxy_Game_State_Metadata>(facade).ForgetSave();
	SetDamagedFilesAside();
}

Task<bool> Mediator_Synchronization_Wrapper::SynchronizeAsync()
{
	if (synchronization.IsDone())
		synchronization = Synchronize();
	return synchronization;
}

Task<bool> Mediator_Synchronization_Wrapper::Synchronize()
{
	co_await Get<Proxy_Game_State>(facade).UpdateBooksToSynchronizeProgressAsync();
	Get<Proxy_Game_State>(facade).FinishApplyingState();
	const State state = Get<Proxy_Game_State>(facade).BuildFullGameState();
	// The files of the books have only now been read.
	BeginAnewIfDamaged();
	const bool isNewPhone = Get<Proxy_Game_State_Metadata>(facade).GetToken().empty();
	if (!co_await (isNewPhone ? Install() : Send(state)))
		co_return false;
	isSynchronized = true;
	lastSynchronizationTime = RealTime();
	co_return true;
}

Task<bool> Mediator_Synchronization_Wrapper::Install()
try
{
	const Hold hold = BlockSends();
	// The login at the start may have failed.
	std::optional<Side> save;
	if (co_await NakamaSessionApi::Instance()->Authenticate())
		save = co_await NakamaStorageApi::LoadUserData();
	if (!save)
		throw std::runtime_error("load player state error.");
	co_return co_await ProcessInstallResultAsync({device::NewGuid(), std::move(*save)});
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("Exception during install process:\n" + FullText(error));
	co_return false;
}

Task<bool> Mediator_Synchronization_Wrapper::ProcessInstallResultAsync(Result_Brask_Rest_Install install)
{
	Get<Proxy_Game_State_Metadata>(facade).SetUserId(install.playerState.userId);
	const bool isAgreed = co_await (install.playerState.stateId == 0
										? SendFullStateAsync()
										: ResolveStateConflictAndSynchronizeGameStateAsync(
											  GetLocalSave(), std::move(install.playerState)));
	// Who ends the game before has to choose again, and overwrites nothing.
	if (isAgreed)
		Get<Proxy_Game_State_Metadata>(facade).UpdateToken(std::move(install.token));
	co_return isAgreed;
}

Task<bool> Mediator_Synchronization_Wrapper::ResolveStateConflictAndSynchronizeGameStateAsync(Side local, Side server)
{
	switch (co_await Resolver_Conflict::ResolveConflictAsync(std::move(local), server, false, facade))
	{
	case ConflictResolutionResult::Local:
		Get<Proxy_Game_State_Metadata>(facade).data.stateId = server.stateId;
		Get<Proxy_Game_State_Metadata>(facade).Save();
		co_return co_await SendFullStateAsync();
	case ConflictResolutionResult::Server:
		ApplyState(server);
		co_return true;
	case ConflictResolutionResult::UpToDate: {
		// What the phone has done since its last save goes with the next one.
		sentState = std::move(server.playerState);
		const auto& books = Get<Proxy_Game_State>(facade).books;
		partialStateKeys.insert(books.begin(), books.end());
		co_return true;
	}
	default:
		co_return false;
	}
}

Mediator_Synchronization_Wrapper::Hold Mediator_Synchronization_Wrapper::BlockSends()
{
	Hold hold = blocker.lock();
	if (!hold)
		blocker = hold = std::make_shared<char>();
	return hold;
}

Mediator_Synchronization_Wrapper::Side Mediator_Synchronization_Wrapper::GetLocalSave() const
{
	const auto& state = Get<Proxy_Game_State>(facade);
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	return {metadata.GetUserId(), MergeWith(state.BuildFullGameState(), state.BuildStateMetadata()),
		metadata.data.stateId};
}

void Mediator_Synchronization_Wrapper::ExpectAnotherState()
{
	isSynchronized = false;
	Get<Proxy_Synchronize_Game_Progress>(facade).MarkProgressAsNotSynchronized();
	Get<Proxy_Game_State_Metadata>(facade).UpdateToken("");
}

void Mediator_Synchronization_Wrapper::ApplyState(const Side& state)
{
	Get<Proxy_Game_State>(facade).ApplyState(state);
	sentState = state.playerState;
	isSynchronized = true;
}

void Mediator_Synchronization_Wrapper::RequireSynchronization(bool important, const std::vector<std::string>& keys)
{
	isImportant |= important;
	partialStateKeys.insert(keys.begin(), keys.end());
}

void Mediator_Synchronization_Wrapper::Update()
{
	static const int period = Data_Config_Server().syncApiServerPeriodSec;
	if (isSynchronized && !IsBlocked() && (isImportant || RealTime() > lastSynchronizationTime + period))
		Forget(SendPartialState());
}

Task<bool> Mediator_Synchronization_Wrapper::SendPartialStateImmediatelyAsync(bool waitForBlocker)
{
	// Whoever waited for the same goes first.
	while (waitForBlocker && IsBlocked())
		co_await Until([this] { return !IsBlocked(); });
	if (!isSynchronized)
		co_return false;
	isImportant = true;
	co_return co_await SendPartialState();
}

Task<bool> Mediator_Synchronization_Wrapper::SendPartialState()
{
	const Hold hold = BlockSends();
	const bool important = std::exchange(isImportant, false);
	const std::set<std::string> books = std::exchange(partialStateKeys, {});
	lastSynchronizationTime = RealTime();
	try
	{
		const auto& state = Get<Proxy_Game_State>(facade);
		State changes = CompareWith(sentState, state.BuildPartialGameState({books.begin(), books.end()}));
		if (!IsWorthSending(changes, important) || co_await Send(std::move(changes)))
			co_return true;
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogWarning("Exception was thrown during send partial state:\n" + FullText(error), "Sync.State");
	}
	// The next periodic save tries again.
	partialStateKeys.insert(books.begin(), books.end());
	co_return false;
}

bool Mediator_Synchronization_Wrapper::IsWorthSending(const State& changes, bool important) const
{
	if (important)
		return !changes.empty();
	const auto ignored = Get<Proxy_Game_State>(facade).GetKeysToIgnoreInNotImportantPartialRequests();
	return std::ranges::any_of(changes, [&](const auto& change) { return !Contains(ignored, change.first); });
}

Task<bool> Mediator_Synchronization_Wrapper::SendFullStateAsync()
{
	return Send(Get<Proxy_Game_State>(facade).BuildFullGameState());
}

Task<bool> Mediator_Synchronization_Wrapper::Send(State changes)
try
{
	const Hold hold = BlockSends();
	if (isStopped)
		co_return false;
	Get<Proxy_Game_State_Metadata>(facade).UpdateLastSavedDate();
	const State metadata = Get<Proxy_Game_State>(facade).BuildStateMetadata();
	const auto answer = co_await NakamaStorageApi::SaveUserData(0, MergeWith(MergeWith(sentState, changes), metadata));
	if (!answer || isStopped)
		co_return false;
	sentState = MergeWith(std::move(sentState), changes);
	Get<Proxy_Game_State_Metadata>(facade).data.stateId = answer->timestamp;
	Get<Proxy_Game_State_Metadata>(facade).Save();
	co_return true;
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("Exception during send full state process:\n" + FullText(error));
	co_return false;
}

Task<bool> Mediator_Synchronization_Wrapper::DeleteUserDataAsync()
try
{
	// A save that came later would make him an account anew.
	while (IsBlocked())
		co_await Until([this] { return !IsBlocked(); });
	const Hold hold = BlockSends();
	const json::Value request = json::Value::Object{{"user_id", Get<Proxy_Game_State_Metadata>(facade).GetUserId()}};
	const RpcResponse answer = co_await NakamaSessionApi::Instance()->Rpc("account_delete", request);
	if (answer.status_code == 1)
	{
		StopForGood();
		co_return true;
	}
	throw std::runtime_error("DeleteAcount returned error: " + answer.ToString());
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("Exception during data deletion:\n" + FullText(error), "Sync.State");
	co_return false;
}

void Mediator_Synchronization_Wrapper::SetUidByNakama(std::string id)
{
	Get<Proxy_Game_State_Metadata>(facade).SetUserId(std::move(id));
}

void Command_Synchronize_Game_State::Execute(const Config_Synchronization_Request& request)
{
	const std::string& book = request.bookIdToSynchronize;
	Get<Mediator_Synchronization_Wrapper>(facade).RequireSynchronization(
		request.important, book.empty() ? std::vector<std::string>() : std::vector{book});
}

Task<> Proxy_Synchronize_Game_Progress::SynchronizeIfNeeded()
{
	if (progressSynchronized)
	{
		auto& tracker = Get<Proxy_Loading_Progress_Tracker>(facade);
		tracker.CompleteLoading("all_presented_books");
		tracker.CompleteLoading(GameProgressSynchronizationTag);
		co_return;
	}
	if (!co_await Get<Mediator_Synchronization_Wrapper>(facade).SynchronizeAsync())
		throw std::runtime_error("Progress is not synchronized correctly!");
	progressSynchronized = true;
	co_await Get<Proxy_Recommended_Books>(facade).LoadRecommendedBooksIfNeeded();
}
