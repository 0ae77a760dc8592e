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
#include "player/playthrough_profile.h"
#include "ui/messages/custom_message.h"
#include "wallet/wallet.h"

static const Made_At_Start<Mediator_Synchronization_Wrapper> wrapper;
static const Made_At_Start<Command_Synchronize_Game_State> command;
static const Made_At_Start<Proxy_Synchronize_Game_Progress> progress;

static VO_Player_Monetary_Data ReadWallet(const State_Brask_Public_Player& state)
{
	VO_Player_Monetary_Data wallet;
	Converter_Save_State_Data::Fill(json::Any_Record(wallet), state);
	return wallet;
}

Mediator_Synchronization_Wrapper::Mediator_Synchronization_Wrapper(Facade& facade) : Mediator(Name, facade)
{
	Hear(NakamaSessionApi::OnAuthenticate, [this] { Binding_Profiles::RefreshPlayer(this->facade); });
	Hear(App::OnApplicationFocusChanged, [this](const bool& isFocused) {
		shallLook |= isFocused;
		hasComeBack |= isFocused;
	});
	// Send the last changes, so that the player can continue on another phone.
	Hear(App::OnApplicationQuitStatus, [this] { FinishBeforeEnd(SendPartialStateImmediatelyAsync()); });
}

void Mediator_Synchronization_Wrapper::OnRegister()
{
	// Before a save overwrites the damaged files.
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
	std::vector<std::string> files = TakeDamagedRecords();
	std::ranges::transform(files, files.begin(), WithinDataFolder);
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
	co_return true;
}

Task<bool> Mediator_Synchronization_Wrapper::Install()
try
{
	// The files of the books have only now been read.
	NoteDamagedFiles();
	const Hold hold = BlockSends();
	std::int64_t latest = 0;
	for (int attempt = 0; attempt < 2; ++attempt)
	{
		std::optional<Side> save = co_await LoadSave();
		if (!save)
			break;
		// When another phone saves while the player chooses, he chooses anew.
		if (std::exchange(latest, save->stateId) != save->stateId)
			attempt = 0;
		if (co_await ProcessInstallResultAsync({"", std::move(*save)}))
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

Task<std::optional<Mediator_Synchronization_Wrapper::Side>> Mediator_Synchronization_Wrapper::LoadSave()
{
	if (isStopped || !co_await NakamaSessionApi::Instance()->Authenticate())
		co_return std::nullopt;
	auto save = co_await NakamaStorageApi::LoadUserData();
	co_return save ? std::optional(Get<Proxy_Game_State>(facade).Mend(std::move(*save))) : std::nullopt;
}

Task<bool> Mediator_Synchronization_Wrapper::ProcessInstallResultAsync(Result_Brask_Rest_Install install)
{
	const Side server = std::move(install.playerState);
	auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	metadata.SetUserId(server.userId);
	if (server.stateId == 0)
		co_return co_await SendFullStateAsync();
	if (!metadata.data.lostFiles.empty())
	{
		Get<Proxy_Game_State>(facade).TakeBack(metadata.data.lostFiles, server.playerState);
		metadata.data.lostFiles.clear();
		metadata.Save();
	}
	ConflictResolutionResult result = Compare(server);
	if (result == ConflictResolutionResult::Server && isOvertaken && HasGoneOnIn(server))
		co_await Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync(
			{.message = ToLocalized("#stories_went_on"), .positiveText = ToLocalized("#button_ok")});
	// Phone and account never had the same state: if one of them is a new player's, the other one counts.
	if (result == ConflictResolutionResult::ResolutionNotAvailable && metadata.GetToken(server).empty())
		result = Resolver_Conflict::TryToResolveBindConflict(GetLocalSave(), server);
	if (result == ConflictResolutionResult::ResolutionNotAvailable)
		result = co_await Resolver_Conflict::ResolveConflictManuallyAsync(GetLocalSave(), server, false, facade);
	// If the game ends before this point, nothing is overwritten, and the player is asked again.
	co_return co_await Settle(result, server);
}

ConflictResolutionResult Mediator_Synchronization_Wrapper::Compare(const Side& server) const
{
	using Result = ConflictResolutionResult;
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	// The save can't be read, or the phone has sent it itself, perhaps without getting the answer.
	if (Extensions_Brask_Public_Player_State::IsEmpty(server.playerState) || metadata.IsKnown(server))
		return Result::Local;
	const auto& states = Get<Proxy_Game_State>(facade);
	const std::string ours = states.SumUpDeeds(states.BuildFullGameState());
	const bool hasGoneOnHere = ours != metadata.GetToken(server) && ours != states.SumUpDeeds(server.playerState);
	if (HasGoneOnIn(server))
		return hasGoneOnHere ? Result::ResolutionNotAvailable : Result::Server;
	// With the same stateId, it is the save that the phone continues from: the phone's next one didn't arrive.
	return hasGoneOnHere || server.stateId == metadata.data.stateId ? Result::Local : Result::Server;
}

bool Mediator_Synchronization_Wrapper::HasGoneOnIn(const Side& server) const
{
	return Get<Proxy_Game_State>(facade).SumUpDeeds(server.playerState) !=
		   Get<Proxy_Game_State_Metadata>(facade).GetToken(server);
}

Task<bool> Mediator_Synchronization_Wrapper::Settle(ConflictResolutionResult choice, Side server)
{
	const bool isServers = choice == ConflictResolutionResult::Server;
	if (isServers)
		ApplyState(server);
	else
		GoOnFrom(server);
	const bool isSent = isServers || CompareWith(sentState, Get<Proxy_Game_State>(facade).BuildFullGameState()).empty();
	co_return (isSent && !Get<Proxy_Game_State_Metadata>(facade).GoesOnFromDamagedSave()) ||
		co_await SendFullStateAsync();
}

void Mediator_Synchronization_Wrapper::ApplyState(const Side& server)
{
	auto& states = Get<Proxy_Game_State>(facade);
	const State choices = Get<Proxy_Game_State_Metadata>(facade).GetChoices(server);
	Side whole = server;
	whole.playerState =
		MergeWith(server.playerState, FindComing(states.BuildPartialGameState({}), server.playerState, choices));
	states.ApplyState(whole);
	KnowServerState(server.playerState);
	isSynchronized = true;
}

void Mediator_Synchronization_Wrapper::TakeAlong(const Side& other)
{
	const State ours = Get<Proxy_Game_State>(facade).BuildPartialGameState({});
	const State choices = Get<Proxy_Game_State_Metadata>(facade).GetChoices(other);
	const State coming = FindComing(other.playerState, ours, choices);
	if (coming.empty())
		return;
	for (IProxy_Storage_File* model : std::initializer_list<IProxy_Storage_File*>{
			 &Get<Proxy_Player_Monetary_Data>(facade), &Get<Proxy_Player_Playthrough_Progress>(facade)})
	{
		Converter_Save_State_Data::Fill(model->GetRecord(), coming);
		model->Save();
	}
}

Mediator_Synchronization_Wrapper::State Mediator_Synchronization_Wrapper::FindComing(
	const State& from, const State& to, const State& choicesBefore)
{
	State coming;
	if (auto wallet = ReadWallet(to); wallet.AddPaymentsOf(ReadWallet(from)))
		Converter_Save_State_Data::AddMarkedFields(coming, json::Any_Record(wallet));
	for (const auto& [key, choice] : Proxy_Game_State::FindChoices(from))
		if (choicesBefore.contains(key) && to.contains(key) && to.at(key) == choicesBefore.at(key))
			coming.insert_or_assign(key, choice);
	return coming;
}

void Mediator_Synchronization_Wrapper::GoOnFrom(const Side& server)
{
	TakeAlong(server);
	Get<Proxy_Game_State_Metadata>(facade).GoOnFrom(server);
	KnowServerState(server.playerState);
}

void Mediator_Synchronization_Wrapper::KnowServerState(State state)
{
	sentState = std::move(state);
	Get<Proxy_Game_State_Metadata>(facade).UpdateToken(
		Get<Proxy_Game_State>(facade).SumUpDeeds(sentState), Proxy_Game_State::FindChoices(sentState));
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

void Mediator_Synchronization_Wrapper::RequireSynchronization(bool important, const std::vector<std::string>& keys)
{
	isImportant |= important;
	partialStateKeys.insert(keys.begin(), keys.end());
}

void Mediator_Synchronization_Wrapper::Update()
{
	static const int period = Data_Config_Server().syncApiServerPeriodSec;
	// While sends are blocked, the period starts over: whoever waits for the end of a long attempt then goes before the
	// next periodic one.
	if (IsBlocked())
		lastSynchronizationTime = RealTime();
	else if (isSynchronized && (isImportant || shallLook || RealTime() > lastSynchronizationTime + period))
		Forget(SendPartialState());
}

Task<bool> Mediator_Synchronization_Wrapper::SendPartialStateImmediatelyAsync(bool waitForBlocker)
{
	// Another waiting caller may block again first, so check once more.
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
	const bool isLooking = std::exchange(shallLook, false) || hasComeBack;
	const std::set<std::string> keys = std::exchange(partialStateKeys, {});
	const std::vector<std::string> named(keys.begin(), keys.end());
	lastSynchronizationTime = RealTime();
	try
	{
		const State present = Get<Proxy_Game_State>(facade).BuildPartialGameState(named);
		const bool hasChanges = IsWorthSending(CompareWith(sentState, present), important);
		if (!hasChanges && !isLooking)
			co_return true;
		// Another phone may save just between the look and the sending.
		for (int attempt = 0; attempt < 2 && !isOvertaken; ++attempt)
			if (co_await LookAndSend(named, present, hasChanges))
				co_return true;
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogWarning("Exception was thrown during send partial state:\n" + FullText(error), "Sync.State");
	}
	// The next periodic save tries again.
	partialStateKeys.insert(named.begin(), named.end());
	co_return false;
}

Task<bool> Mediator_Synchronization_Wrapper::LookAndSend(
	std::vector<std::string> changedBooks, State present, bool hasChanges)
{
	const bool isAsked = !isStopped && co_await NakamaSessionApi::Instance()->Authenticate();
	const auto latest = isAsked ? co_await NakamaStorageApi::LoadStateId() : std::nullopt;
	if (!latest)
		co_return !hasChanges;
	// When the player has only just come back, the changes have come by themselves, such as a key.
	const bool isOwnChange = !std::exchange(hasComeBack, false) && hasChanges;
	// The account has no save any more.
	if (*latest == 0)
	{
		sentState.clear();
		co_return co_await SendFullStateAsync();
	}
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	if (*latest == metadata.data.stateId)
		co_return (!hasChanges && !metadata.GoesOnFromDamagedSave()) ||
			co_await Send(std::move(changedBooks), std::move(present));
	const auto save = co_await LoadSave();
	if (!save)
		co_return !hasChanges;
	// When the other save has no new progress, and the player has just changed something small here, this phone's state
	// counts.
	if (Compare(*save) != ConflictResolutionResult::Local && (!isOwnChange || HasGoneOnIn(*save)))
	{
		isOvertaken = true;
		isSynchronized = false;
		Get<Proxy_Synchronize_Game_Progress>(facade).MarkProgressAsNotSynchronized();
		co_return false;
	}
	GoOnFrom(*save);
	co_return co_await SendFullStateAsync();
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
	const auto& states = Get<Proxy_Game_State>(facade);
	if (co_await Send(states.books, states.BuildFullGameState()))
		co_return true;
	// The next save must contain all books: it would otherwise take them from the state that this save should have
	// replaced.
	RequireSynchronization(false, Get<Proxy_Game_State>(facade).books);
	// It is settled that the phone's state counts, so the periodic saves try again.
	isSynchronized = true;
	isOvertaken = false;
	co_return false;
}

Task<bool> Mediator_Synchronization_Wrapper::Send(std::vector<std::string> changedBooks, State present)
try
{
	const Hold hold = BlockSends();
	if (isStopped)
		co_return false;
	const auto& states = Get<Proxy_Game_State>(facade);
	auto& known = Get<Proxy_Game_State_Metadata>(facade);
	const State state = MergeWith(states.FindOthers(sentState, changedBooks), present);
	known.UpdateLastSavedDate();
	const NakamaStorageApi::Save_Before before{known.data.stateId, known.GoesOnFromDamagedSave()};
	const auto answer =
		co_await NakamaStorageApi::SaveUserData(0, MergeWith(state, states.BuildStateMetadata()), before);
	if (!answer || isStopped)
		co_return false;
	Get<Proxy_Game_State_Metadata>(facade).data.stateId = answer->timestamp;
	KnowServerState(state);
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
	// A save that is sent later would create an account for the player again.
	while (IsBlocked())
		co_await Until([this] { return !IsBlocked(); });
	const Hold hold = BlockSends();
	const json::Value request = json::Value::Object{{"user_id", Get<Proxy_Game_State_Metadata>(facade).GetUserId()}};
	try
	{
		const RpcResponse answer = co_await NakamaSessionApi::Instance()->Rpc("account_delete", request);
		if (answer.status_code != 1)
			throw std::runtime_error("DeleteAcount returned error: " + answer.ToString());
	}
	catch (const nakama::Error& error)
	{
		// The account is already gone, and only the answer was lost.
		if (error.reason != nakama::Error::not_found)
			throw;
	}
	isStopped = true;
	co_return true;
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

// Whether the server answers and has no save that the phone doesn't know. The player has already waited for a silent
// server, so this gives up soon.
static Task<bool> HasLatestSave(Facade& facade)
try
{
	constexpr double patience = 2;
	const auto answer = NakamaStorageApi::LoadStateId();
	co_await Any({answer, WaitUnscaled(patience)});
	const auto latest = answer.IsDone() ? answer.Result() : std::nullopt;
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
	// Only the download had failed, and the server answers again.
	if (!Get<Mediator_Synchronization_Wrapper>(facade).IsSynchronized())
		progressSynchronized = co_await Get<Mediator_Synchronization_Wrapper>(facade).SynchronizeAsync();
	co_await Get<Proxy_Recommended_Books>(facade).LoadRecommendedBooksIfNeeded();
}
