#include "accounts/synchronization.h"

#include "accounts/account_links.h"
#include "accounts/cloud_save_calls.h"
#include "accounts/game_session.h"
#include "accounts/game_state.h"
#include "accounts/save_metadata.h"
#include "accounts/saved_state.h"
#include "assets/loading_progress.h"
#include "assets/localization.h"
#include "books/recommended_books.h"
#include "core/app/app_lifecycle.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/source_update.h"
#include "net/config_server.h"
#include "platform/app/clock.h"
#include "ui/messages/custom_message.h"

static const Made_At_Start<Mediator_Synchronization_Wrapper> wrapper;
static const Made_At_Start<Command_Synchronize_Game_State> command;
static const Made_At_Start<Proxy_Synchronize_Game_Progress> progress;

Mediator_Synchronization_Wrapper::Mediator_Synchronization_Wrapper(Facade& facade) : Mediator(Name, facade)
{
	Hear(NakamaSessionApi::OnAuthenticate, [this] { Binding_Profiles::RefreshPlayer(this->facade); });
	Hear(App::OnApplicationFocusChanged, [this](const bool& isFocused) { shallLook |= isFocused; });
}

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
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	saveBeforeDamage = std::max(saveBeforeDamage, metadata.data.stateId);
	metadata.ForgetSave();
	SetDamagedFilesAside();
}

Task<bool> Mediator_Synchronization_Wrapper::TakeBackWhatWasLost()
try
{
	if (saveBeforeDamage == 0 || !co_await NakamaSessionApi::Instance()->Authenticate())
		co_return false;
	auto save = co_await NakamaStorageApi::LoadUserData();
	if (!save)
		co_return false;
	const std::vector<Damaged_Record> lost = TakeDamagedRecords();
	if (std::exchange(saveBeforeDamage, 0) != save->stateId ||
		Extensions_Brask_Public_Player_State::IsEmpty(save->playerState))
		co_return false;
	auto& state = Get<Proxy_Game_State>(facade);
	save->playerState = MergeWith(state.BuildStateWith(lost, save->playerState), state.BuildStateMetadata());
	state.ApplyState(*save);
	co_return true;
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("What damaged files held doesn't come back:\n" + FullText(error));
	co_return false;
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
	State state = Get<Proxy_Game_State>(facade).BuildFullGameState();
	// The files of the books have only now been read.
	BeginAnewIfDamaged();
	if (co_await TakeBackWhatWasLost())
		state = Get<Proxy_Game_State>(facade).BuildFullGameState();
	if (!co_await Install(std::move(state)))
		co_return false;
	isSynchronized = true;
	isOvertaken = false;
	lastSynchronizationTime = RealTime();
	co_return true;
}

Task<bool> Mediator_Synchronization_Wrapper::Install(State state)
try
{
	const Hold hold = BlockSends();
	// Another phone may save while the player chooses.
	for (int attempt = 0; attempt < 2; ++attempt)
	{
		std::optional<Side> save = co_await LoadOtherSave();
		if (!save)
			break;
		if (co_await (save->stateId == 0 ? Send(state) : ProcessInstallResultAsync({"", std::move(*save)})))
			co_return true;
	}
	Logger_Orvane::LogError("Exception during install process:\nload player state error.");
	co_return false;
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("Exception during install process:\n" + FullText(error));
	co_return false;
}

Task<std::optional<Mediator_Synchronization_Wrapper::Side>> Mediator_Synchronization_Wrapper::LoadOtherSave()
{
	if (isStopped || !co_await NakamaSessionApi::Instance()->Authenticate())
		co_return std::nullopt;
	const auto latest = co_await NakamaStorageApi::LoadStateId();
	const auto& known = Get<Proxy_Game_State_Metadata>(facade).data;
	if (latest && (*latest == 0 || *latest == known.stateId))
		co_return Side();
	auto save = latest ? co_await NakamaStorageApi::LoadUserData() : std::nullopt;
	// It is the phone's own, and only the answer to it was lost.
	if (auto& metadata = Get<Proxy_Game_State_Metadata>(facade).data;
		save && metadata.stateId != 0 &&
		Extensions_Brask_Public_Player_State::GetLastSaveDate(save->playerState) == metadata.lastSaveDate)
	{
		metadata.stateId = save->stateId;
		co_return Side();
	}
	co_return save ? std::optional(Get<Proxy_Game_State>(facade).Mend(std::move(*save))) : std::nullopt;
}

Task<bool> Mediator_Synchronization_Wrapper::ProcessInstallResultAsync(Result_Brask_Rest_Install install)
{
	Get<Proxy_Game_State_Metadata>(facade).SetUserId(install.playerState.userId);
	if (install.playerState.stateId == 0)
		return SendFullStateAsync();
	return ResolveStateConflictAndSynchronizeGameStateAsync(GetLocalSave(), std::move(install.playerState));
}

bool Mediator_Synchronization_Wrapper::HasCommonPast(const Side& server) const
{
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	return !metadata.GetToken().empty() &&
		   metadata.data.stateId > Extensions_Brask_Public_Player_State::GetDamagedSave(server.playerState);
}

ConflictResolutionResult Mediator_Synchronization_Wrapper::CompareProgress(const Side& local, const Side& server) const
{
	const auto& state = Get<Proxy_Game_State>(facade);
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	const std::string ours = std::to_string(state.SumUpProgress(local.playerState));
	const std::string theirs = std::to_string(state.SumUpProgress(server.playerState));
	// Nothing of it could be read, or he was coming back to the account when the game ended.
	if (Extensions_Brask_Public_Player_State::IsEmpty(server.playerState) || theirs == metadata.GetTokenOfSignOut())
		return ConflictResolutionResult::Local;
	if (ours == theirs || (ours == metadata.GetToken() && HasCommonPast(server)))
		return ConflictResolutionResult::Server;
	return theirs == metadata.GetToken() ? ConflictResolutionResult::Local
										 : ConflictResolutionResult::ResolutionNotAvailable;
}

Task<bool> Mediator_Synchronization_Wrapper::ResolveStateConflictAndSynchronizeGameStateAsync(Side local, Side server)
{
	ConflictResolutionResult result = CompareProgress(local, server);
	if (result == ConflictResolutionResult::ResolutionNotAvailable)
	{
		using namespace Resolver_Conflict;
		const bool hasCommonPast = HasCommonPast(server);
		// By the rules for a phone that has no save there.
		if (!hasCommonPast)
			local.stateId = 0;
		result = co_await (hasCommonPast ? ResolveConflictManuallyAsync(std::move(local), server, false, facade)
										 : ResolveConflictAsync(std::move(local), server, false, facade));
	}
	else if (result == ConflictResolutionResult::Server && isOvertaken)
		co_await Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync(
			{.message = ToLocalized("#stories_went_on"), .positiveText = ToLocalized("#button_ok")});
	// Who ends the game before has to choose again, and overwrites nothing.
	if (result == ConflictResolutionResult::Server)
		ApplyState(server);
	else
		Get<Proxy_Game_State_Metadata>(facade).GoOnFrom(server);
	const bool isServerRight =
		result == ConflictResolutionResult::Server && !Get<Proxy_Game_State_Metadata>(facade).GoesOnFromDamagedSave();
	co_return isServerRight || co_await SendFullStateAsync();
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
	return {
		metadata.GetUserId(), MergeWith(state.BuildFullGameState(), state.BuildStateMetadata()), metadata.data.stateId};
}

void Mediator_Synchronization_Wrapper::ApplyState(const Side& state)
{
	Get<Proxy_Game_State>(facade).ApplyState(state);
	sentState = state.playerState;
	sentProgress = Get<Proxy_Game_State>(facade).SumUpProgress(sentState);
	Get<Proxy_Game_State_Metadata>(facade).UpdateToken(std::to_string(sentProgress));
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
	if (isSynchronized && !IsBlocked() && (isImportant || shallLook || RealTime() > lastSynchronizationTime + period))
		Forget(SendPartialState());
}

Task<bool> Mediator_Synchronization_Wrapper::SendPartialStateImmediatelyAsync(bool waitForBlocker)
{
	// Whoever waited for the same goes first.
	while (waitForBlocker && IsBlocked())
		co_await Until([this] { return !IsBlocked(); });
	if (!isSynchronized)
		co_return false;
	isImportant = shallLook = true;
	co_return co_await SendPartialState();
}

Task<bool> Mediator_Synchronization_Wrapper::SendPartialState()
{
	const Hold hold = BlockSends();
	const bool important = std::exchange(isImportant, false);
	const bool isLooking = std::exchange(shallLook, false);
	const std::set<std::string> books = std::exchange(partialStateKeys, {});
	lastSynchronizationTime = RealTime();
	try
	{
		State changes =
			CompareWith(sentState, Get<Proxy_Game_State>(facade).BuildPartialGameState({books.begin(), books.end()}));
		if (!IsWorthSending(changes, important))
			changes.clear();
		if (changes.empty() && !isLooking)
			co_return true;
		// Another phone may save just between the look and the sending.
		for (int attempt = 0; attempt < 2 && !isOvertaken; ++attempt)
			if (co_await LookAndSend(changes))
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

Task<bool> Mediator_Synchronization_Wrapper::LookAndSend(State changes)
{
	const auto other = co_await LoadOtherSave();
	if (!other)
		co_return changes.empty();
	// What comes by itself on another phone counts for nothing, nor does what can't be read.
	if (other->stateId == 0 || Extensions_Brask_Public_Player_State::IsEmpty(other->playerState) ||
		Get<Proxy_Game_State>(facade).SumUpProgress(other->playerState) == sentProgress)
	{
		if (other->stateId != 0)
			Get<Proxy_Game_State_Metadata>(facade).GoOnFrom(*other);
		co_return changes.empty() || co_await Send(std::move(changes));
	}
	isOvertaken = true;
	isSynchronized = false;
	Get<Proxy_Synchronize_Game_Progress>(facade).MarkProgressAsNotSynchronized();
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
	auto& known = Get<Proxy_Game_State_Metadata>(facade);
	known.UpdateLastSavedDate();
	const NakamaStorageApi::Save_Before before{known.data.stateId, known.GoesOnFromDamagedSave()};
	const State metadata = Get<Proxy_Game_State>(facade).BuildStateMetadata();
	const auto answer =
		co_await NakamaStorageApi::SaveUserData(0, MergeWith(MergeWith(sentState, changes), metadata), before);
	if (!answer || isStopped)
		co_return false;
	hasReplacedDamage |= before.isDamaged;
	const auto& state = Get<Proxy_Game_State>(facade);
	State replaced;
	for (const auto& [key, text] : changes)
		if (const auto old = sentState.find(key); old != sentState.end())
			replaced.insert_or_assign(key, old->second);
	sentProgress += state.SumUpProgress(changes) - state.SumUpProgress(replaced);
	sentState = MergeWith(std::move(sentState), changes);
	Get<Proxy_Game_State_Metadata>(facade).data.stateId = answer->timestamp;
	Get<Proxy_Game_State_Metadata>(facade).UpdateToken(std::to_string(sentProgress));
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
	}
	else
		co_await Synchronize();
	if (Get<Mediator_Synchronization_Wrapper>(facade).TakeDamage())
		co_await Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync(
			{.message = ToLocalized("#cloud_save_damaged"), .positiveText = ToLocalized("#button_ok")});
}

// The server answers, and has no save that the phone doesn't know.
static Task<bool> HasLatestSave(Facade& facade)
try
{
	const auto latest = co_await NakamaStorageApi::LoadStateId();
	co_return latest && (*latest == 0 || *latest == Get<Proxy_Game_State_Metadata>(facade).data.stateId);
}
catch (const std::exception&)
{
	co_return false;
}

Task<> Proxy_Synchronize_Game_Progress::Synchronize()
{
	progressSynchronized = co_await Get<Mediator_Synchronization_Wrapper>(facade).SynchronizeAsync();
	// While the server has no room for saves, what he does stays on the phone. Each lobby tries again.
	if (!progressSynchronized && !co_await HasLatestSave(facade))
		throw std::runtime_error("Progress is not synchronized correctly!");
	co_await Get<Proxy_Recommended_Books>(facade).LoadRecommendedBooksIfNeeded();
}
