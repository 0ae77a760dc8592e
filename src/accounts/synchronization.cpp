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
#include "core/storage/damaged_records.h"
#include "net/config_server.h"
#include "platform/app/clock.h"
#include "platform/app/engine.h"
#include "platform/data/storage.h"
#include "ui/messages/custom_message.h"

static const Made_At_Start<Mediator_Synchronization_Wrapper> wrapper;
static const Made_At_Start<Command_Synchronize_Game_State> command;
static const Made_At_Start<Proxy_Synchronize_Game_Progress> progress;

static bool IsSame(const State_Brask_Public_Player& one, const State_Brask_Public_Player& other)
{
	return one.size() == other.size() && CompareWith(one, other).empty();
}

Mediator_Synchronization_Wrapper::Mediator_Synchronization_Wrapper(Facade& facade) : Mediator(Name, facade)
{
	Hear(NakamaSessionApi::OnAuthenticate, [this] { Binding_Profiles::RefreshPlayer(this->facade); });
	Hear(App::OnApplicationFocusChanged, [this](const bool& isFocused) { shallLook |= isFocused; });
	// The next phone that he takes up shall know where he was.
	Hear(App::OnApplicationQuitStatus, [this] { FinishBeforeEnd(SendPartialStateImmediatelyAsync()); });
}

void Mediator_Synchronization_Wrapper::OnRegister()
{
	// Before anything is saved over them.
	NoteDamagedFiles();
	const auto updates = GetRunner_Coroutine(facade).GetNode().Add<Source_Update>();
	updates->onUpdate = [held = weak_from_this()] {
		if (const auto self = held.lock())
			static_cast<Mediator_Synchronization_Wrapper&>(*self).Update();
	};
}

// What a damaged file held is gone from the phone, but not from the server.
void Mediator_Synchronization_Wrapper::NoteDamagedFiles()
{
	if (!HasDamagedFiles())
		return;
	std::vector<std::string> files;
	for (const Damaged_Record& record : TakeDamagedRecords())
		files.push_back(WithinDataFolder(record.path));
	Get<Proxy_Game_State_Metadata>(facade).KeepLostFiles(files);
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
	if (!co_await Install())
		co_return false;
	isSynchronized = true;
	isOvertaken = false;
	lastSynchronizationTime = RealTime();
	co_return true;
}

Task<bool> Mediator_Synchronization_Wrapper::Install()
try
{
	const State state = Get<Proxy_Game_State>(facade).BuildFullGameState();
	// Those of the books have only now been read.
	NoteDamagedFiles();
	const Hold hold = BlockSends();
	ExpectServerState(state);
	// Another phone may save while the player chooses.
	for (int attempt = 0; attempt < 2; ++attempt)
	{
		std::optional<Side> save = co_await LoadOtherSave();
		if (!save)
			break;
		if (save->stateId == 0 && IsSame(sentState, state))
			co_return true;
		if (co_await (save->stateId == 0 ? Send(state, true) : ProcessInstallResultAsync({"", std::move(*save)})))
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

void Mediator_Synchronization_Wrapper::ExpectServerState(const State& state)
{
	const auto& states = Get<Proxy_Game_State>(facade);
	const auto& common = Get<Proxy_Game_State_Metadata>(facade).data.common;
	if (common.empty() || !CompareWith(json::Read<State_Sums>(common), states.GetParts().SumUp(state)).empty())
		return;
	sentState = state;
	sentProgress = states.SumUpProgress(state);
}

bool Mediator_Synchronization_Wrapper::KnowsWholeSave() const
{
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	if (isSynchronized)
		return true;
	if (metadata.data.common.empty() || !metadata.data.lostFiles.empty() || metadata.GoesOnFromDamagedSave())
		return false;
	const auto& states = Get<Proxy_Game_State>(facade);
	const State_Parts parts = states.GetParts();
	const State description = states.BuildStateMetadata();
	return std::ranges::all_of(json::Read<State_Sums>(metadata.data.common),
		[&](const auto& sum) { return description.contains(sum.first) || parts.Knows(sum.first); });
}

Task<std::optional<Mediator_Synchronization_Wrapper::Side>> Mediator_Synchronization_Wrapper::LoadOtherSave()
{
	if (isStopped || !co_await NakamaSessionApi::Instance()->Authenticate())
		co_return std::nullopt;
	const auto latest = co_await NakamaStorageApi::LoadStateId();
	if (latest == 0)
	{
		sentState.clear();
		sentProgress = 0;
	}
	const bool isKnown = latest == Get<Proxy_Game_State_Metadata>(facade).data.stateId && KnowsWholeSave();
	if (latest && (*latest == 0 || isKnown))
		co_return Side();
	auto save = latest ? co_await NakamaStorageApi::LoadUserData() : std::nullopt;
	if (save && Get<Proxy_Game_State_Metadata>(facade).RecognizeOwn(*save) && isSynchronized)
		co_return Side();
	co_return save ? std::optional(Get<Proxy_Game_State>(facade).Mend(std::move(*save))) : std::nullopt;
}

Task<bool> Mediator_Synchronization_Wrapper::ProcessInstallResultAsync(Result_Brask_Rest_Install install)
{
	Get<Proxy_Game_State_Metadata>(facade).SetUserId(install.playerState.userId);
	if (install.playerState.stateId == 0)
		return SendFullStateAsync();
	return ResolveStateConflictAndSynchronizeGameStateAsync(std::move(install.playerState));
}

std::optional<State_Parts::Merged> Mediator_Synchronization_Wrapper::MergeWithPhone(const Side& server) const
{
	const auto& state = Get<Proxy_Game_State>(facade);
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	const State_Parts parts = state.GetParts();
	auto common = metadata.FindCommon(server);
	// An older game has sent it, or the player has decided that the phone's state replaces it.
	if (!common && server.stateId == metadata.data.stateId)
		common = parts.SumUp(server.playerState);
	if (!common)
		return std::nullopt;
	return parts.Merge(state.BuildStateWithout(metadata.data.lostFiles, server.playerState, *common),
		server.playerState, *common, isSynchronized);
}

void Mediator_Synchronization_Wrapper::TakeOver(const Side& server, const State_Parts::Merged& merged)
{
	Side result = server;
	result.playerState = merged.state;
	if (merged.isNewHere || !Get<Proxy_Game_State_Metadata>(facade).data.lostFiles.empty())
		Get<Proxy_Game_State>(facade).ApplyState(result, true);
	else
		Get<Proxy_Game_State_Metadata>(facade).ApplyStateMetadataFromLongUserState(result);
	KnowServerState(server.playerState);
}

void Mediator_Synchronization_Wrapper::GoOnFrom(const Side& server)
{
	Get<Proxy_Game_State_Metadata>(facade).GoOnFrom(server);
	KnowServerState(server.playerState);
}

void Mediator_Synchronization_Wrapper::KnowServerState(State state)
{
	const auto& states = Get<Proxy_Game_State>(facade);
	sentState = std::move(state);
	sentProgress = states.SumUpProgress(sentState);
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	metadata.SetCommon(states.GetParts().SumUp(sentState));
	metadata.UpdateToken(std::to_string(sentProgress));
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
	if (Extensions_Brask_Public_Player_State::IsEmpty(server.playerState) || state.IsAsAtSignOut(server.playerState))
		return ConflictResolutionResult::Local;
	if (state.SumUpDeeds(local.playerState) == state.SumUpDeeds(server.playerState) ||
		(ours == metadata.GetToken() && HasCommonPast(server)))
		return ConflictResolutionResult::Server;
	return theirs == metadata.GetToken() ? ConflictResolutionResult::Local
										 : ConflictResolutionResult::ResolutionNotAvailable;
}

Task<bool> Mediator_Synchronization_Wrapper::ResolveStateConflictAndSynchronizeGameStateAsync(Side server)
{
	auto merged = MergeWithPhone(server);
	if (merged && !merged->isContested && merged->hasGoneOnThere && isOvertaken)
	{
		co_await TellThatStoriesWentOn();
		// The clock has gone on meanwhile.
		merged = MergeWithPhone(server);
	}
	if (merged && !merged->isContested)
	{
		const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
		const bool isFromElsewhere = server.stateId != metadata.data.stateId;
		TakeOver(server, *merged);
		const bool isSent = IsSame(merged->state, server.playerState) && !metadata.GoesOnFromDamagedSave();
		if (isSent || co_await SendFullStateAsync())
			co_return true;
		// The server has a good state already, and gets the rest with the next save.
		RequireSynchronization(true, Get<Proxy_Game_State>(facade).books);
		co_return isFromElsewhere && !Get<Proxy_Game_State_Metadata>(facade).GoesOnFromDamagedSave();
	}
	Side local = GetLocalSave();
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
		co_await TellThatStoriesWentOn();
	// Who ends the game before has to choose again, and overwrites nothing.
	if (result == ConflictResolutionResult::Server)
		ApplyState(server);
	else
		GoOnFrom(server);
	const bool isServerRight =
		result == ConflictResolutionResult::Server && !Get<Proxy_Game_State_Metadata>(facade).GoesOnFromDamagedSave();
	co_return isServerRight || co_await SendFullStateAsync();
}

Task<> Mediator_Synchronization_Wrapper::TellThatStoriesWentOn()
{
	co_await Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync(
		{.message = ToLocalized("#stories_went_on"), .positiveText = ToLocalized("#button_ok")});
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
	KnowServerState(state.playerState);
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
		const std::vector<std::string> named(books.begin(), books.end());
		const bool hasChanges = IsWorthSending(
			CompareWith(sentState, Get<Proxy_Game_State>(facade).BuildPartialGameState(named)), important);
		if (!hasChanges && !isLooking)
			co_return true;
		// Another phone may save just between the look and the sending.
		for (int attempt = 0; attempt < 2 && !isOvertaken; ++attempt)
			if (co_await LookAndSend(named, hasChanges))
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

Task<bool> Mediator_Synchronization_Wrapper::LookAndSend(std::vector<std::string> books, bool hasChanges)
{
	const auto other = co_await LoadOtherSave();
	if (!other)
		co_return !hasChanges;
	// The account has no save any more.
	if (sentState.empty())
		co_return co_await SendFullStateAsync();
	if (other->stateId == 0 || TakeOverWhilePlaying(*other))
		co_return !hasChanges || co_await Send(Get<Proxy_Game_State>(facade).BuildPartialGameState(books), false);
	isOvertaken = true;
	isSynchronized = false;
	Get<Proxy_Synchronize_Game_Progress>(facade).MarkProgressAsNotSynchronized();
	co_return false;
}

bool Mediator_Synchronization_Wrapper::TakeOverWhilePlaying(const Side& server)
{
	if (const auto merged = MergeWithPhone(server))
	{
		if (!merged->hasGoneOnThere)
			TakeOver(server, *merged);
		return !merged->hasGoneOnThere;
	}
	const auto& state = Get<Proxy_Game_State>(facade);
	if (!Extensions_Brask_Public_Player_State::IsEmpty(server.playerState) &&
		state.SumUpProgress(server.playerState) != sentProgress)
		return false;
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	metadata.GoOnFrom(server);
	metadata.SetCommon(state.GetParts().SumUp(sentState));
	return true;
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
	return Send(Get<Proxy_Game_State>(facade).BuildFullGameState(), true);
}

Task<bool> Mediator_Synchronization_Wrapper::Send(State state, bool isWhole)
try
{
	const Hold hold = BlockSends();
	if (isStopped)
		co_return false;
	auto& known = Get<Proxy_Game_State_Metadata>(facade);
	const State_Parts parts = Get<Proxy_Game_State>(facade).GetParts();
	const State whole = MergeWith(parts.FindUnknown(sentState, !isWhole), state);
	known.UpdateLastSavedDate(parts.SumUp(whole));
	const NakamaStorageApi::Save_Before before{known.data.stateId, known.GoesOnFromDamagedSave()};
	const auto answer = co_await NakamaStorageApi::SaveUserData(
		0, MergeWith(whole, Get<Proxy_Game_State>(facade).BuildStateMetadata()), before);
	if (!answer || isStopped)
		co_return false;
	const auto& states = Get<Proxy_Game_State>(facade);
	sentProgress +=
		states.SumUpProgress(CompareWith(sentState, whole)) - states.SumUpProgress(CompareWith(whole, sentState));
	sentState = whole;
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	metadata.NoteArrival();
	metadata.data.stateId = answer->timestamp;
	metadata.data.lostFiles.clear();
	metadata.UpdateToken(std::to_string(sentProgress));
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
	if (Get<Proxy_Game_State_Metadata>(facade).TakeDamage())
		co_await Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync(
			{.message = ToLocalized("#cloud_save_damaged"), .positiveText = ToLocalized("#button_ok")});
}

// The server answers, and has no save that the phone doesn't know.
static Task<bool> AskForLatestSave(Facade& facade)
try
{
	const auto latest = co_await NakamaStorageApi::LoadStateId();
	co_return latest && (*latest == 0 || *latest == Get<Proxy_Game_State_Metadata>(facade).data.stateId);
}
catch (const std::exception&)
{
	co_return false;
}

// For a server that keeps silent he has waited long enough.
static Task<bool> HasLatestSave(Facade& facade)
{
	constexpr double patience = 2;
	const Task<bool> answer = AskForLatestSave(facade);
	co_await Any({answer, WaitUnscaled(patience)});
	co_return answer.IsDone() && answer.Result();
}

Task<> Proxy_Synchronize_Game_Progress::Synchronize()
{
	progressSynchronized = co_await Get<Mediator_Synchronization_Wrapper>(facade).SynchronizeAsync();
	// While the server has no room for saves, what he does stays on the phone. Each lobby tries again.
	if (!progressSynchronized && !co_await HasLatestSave(facade))
		throw std::runtime_error("Progress is not synchronized correctly!");
	co_await Get<Proxy_Recommended_Books>(facade).LoadRecommendedBooksIfNeeded();
}
