/*
 * Asks the player what to do when loading fails or drags on. An error notification leads to
 * AskWhatToDo, and the answer either sends `reload` or calls Leave. Between two errors, nextTry
 * remembers that a retry is unfinished, which is how a second failure in a row is told from a
 * first. Separately, a mediator times a chapter from its beginning and asks whether to go on
 * waiting, until the chapter arrives, fails or is given up.
 */
#include "lobby/loading/loading_errors.h"

#include "accounts/game_session.h"
#include "assets/bundle_manager.h"
#include "assets/localization.h"
#include "core/app/app_lifecycle.h"
#include "core/lobby_source.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/notification_wait.h"
#include "core/runner_coroutine.h"
#include "lobby/loading/lobby_loading.h"
#include "lobby/loading/splash_window.h"
#include "net/config_server.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "story/chapter/begin_chapter.h"
#include "story/chapter/chapter_loading_screen.h"
#include "story/chapter/load_chapter.h"
#include "story/chapter/unload_chapter.h"
#include "ui/messages/custom_message.h"

static const Made_At_Start<Command_On_Error_Loading_Lobby> loadingLobby;
static const Made_At_Start<Command_On_Error_Loading_Book> loadingBook;
static const Made_At_Start<Mediator_Slow_Chapter> slowChapter;

namespace
{
// In seconds.
constexpr double time_to_answer = 3;
constexpr double patience_for_chapter = 20;

// An exception_ptr can be read only by throwing it again, so the text is taken in the handler. A
// null pointer, which rethrow_exception doesn't accept, gives an empty text.
std::string TextOf(const std::exception_ptr& failure)
try
{
	if (failure)
		std::rethrow_exception(failure);
	return "";
}
catch (const std::exception& error)
{
	return FullText(error);
}

Task<> LeaveForLobby(Facade& facade)
{
	Get<Proxy_Lobby_Source>(facade).currentSource = Proxy_Lobby_Source::Source::Book;
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent);
	// Gives the splash screen a frame to appear before the loading screen beneath it goes.
	co_await NextFrame();
	Get<Mediator_Chapter_Loading_Screen>(facade).SetActive(false);
	facade.SendNotification(App::UnloadStory);
	facade.SendNotification(Command_Initialize_And_Load_Lobby::InitializeAndLoadLobby);
}
}

void Command_On_Error_Loading::Execute(const std::exception_ptr&)
{
	RunInScene(facade, AskWhatToDo());
}

Task<> Command_On_Error_Loading::AskWhatToDo()
{
	// LoadAgain starts nextTry, and a load that works finishes it. If it is still running now,
	// this error is the failure of that retry; after a success, the next error counts as a first
	// one again.
	const bool hasTriedAgain = !nextTry.IsDone();
	nextTry.Stop();
	nextTry = {};
	// A first failure goes straight to AskToLoadAgain. After a second one, with the servers
	// answering, the player may refuse the full download: from a book he then goes to the lobby,
	// but where CanLeave is false the ordinary question follows.
	if (hasTriedAgain && co_await ServersAnswer())
	{
		if (co_await AskToDownloadAll())
			co_return LoadAgain(true);
		if (CanLeave())
			co_return Leave();
	}
	if (co_await AskToLoadAgain())
		LoadAgain(false);
	else
		Leave();
}

Task<bool> Command_On_Error_Loading::AskToLoadAgain() const
{
	return Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync({
		.message = ToLocalized(HasRoomForFiles() ? "#server_connection_issues_message" : "#device_full_message"),
		.positiveText = ToLocalized("#restart"),
		.canCloseAsNegative = CanLeave(),
		.canShowInfoMessage = true,
	});
}

Task<bool> Command_On_Error_Loading::AskToDownloadAll() const
{
	return Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync({
		.message = ToLocalized("#reload_bundles"),
		.positiveText = ToLocalized("#button_ok"),
		.canCloseAsNegative = true,
	});
}

// Waits only a few seconds, so that a silent server doesn't hold up the message.
Task<bool> Command_On_Error_Loading::ServersAnswer() const
{
	if (!Get<Proxy_Config_Server_Data>(facade).isInitialized() || !NakamaSessionApi::Instance()->IsAuthenticated())
		co_return false;
	const Task<bool> list = Get<Proxy_Runtime_Asset_Management_Helper>(facade).RefreshList();
	co_await Any({list, WaitUnscaled(time_to_answer)});
	// The wait may have ended by the clock with the list still under way, so its result is read
	// only when it is done.
	co_return list.IsDone() && list.Result();
}

void Command_On_Error_Loading::LoadAgain(bool shouldClearBundlesCache)
{
	// Starts listening before the reload is sent, as the load could otherwise finish unheard.
	nextTry = Any({WaitForNotification(facade, Command_Initialize_And_Load_Lobby::FinishLoadingLobby.name),
		WaitForNotification(facade, Command_Initialize_Loaded_Chapter::InitializeLoadedBook.name)});
	SendNotification(reload, shouldClearBundlesCache);
}

Command_On_Error_Loading_Lobby::Command_On_Error_Loading_Lobby(Facade& facade)
	: Command_On_Error_Loading(OnErrorLoadingLobby, App::ReloadLobby, facade)
{}

void Command_On_Error_Loading_Lobby::Execute(const std::exception_ptr& failure)
{
	Logger_Orvane::LogError(Format("{0}, , {1}", executeOnNotification, TextOf(failure)));
	Command_On_Error_Loading::Execute(failure);
}

Command_On_Error_Loading_Book::Command_On_Error_Loading_Book(Facade& facade)
	: Command_On_Error_Loading(OnErrorLoadingBook, Command_Reload_Current_Chapter::ReloadCurrentChapter, facade)
{}

void Command_On_Error_Loading_Book::Leave()
{
	RunInScene(facade, LeaveForLobby(facade));
}

Mediator_Slow_Chapter::Mediator_Slow_Chapter(Facade& facade) : Mediator("Mediator_Slow_Chapter", facade)
{
	Hear(Way_To_Lobby::ChapterBegins, [this] {
		asking.Stop();
		RunInScene(this->facade, asking = AskWhetherToWait());
	});
	// Its message takes the place of the question.
	Hear(Way_To_Lobby::OnErrorLoadingBook, [this] {
		asking.Stop();
		// Without this, a chapter that loads later would force the error's message closed.
		isAsking = false;
	});
	Hear(Command_Load_Chapter_Contents::OnChapterLoadingCompleted, [this] {
		asking.Stop();
		// Other messages share this window, so it is closed only while the question of this
		// mediator is in it.
		if (std::exchange(isAsking, false))
			Get<Mediator_Custom_Message_Window>(this->facade).ForceHideWindow();
	});
}

Task<> Mediator_Slow_Chapter::AskWhetherToWait()
{
	// The pauses are 20, 40, 80 seconds and so on, counted from the last answer. A player who
	// answers at once is asked 20, 60 and 140 seconds after the chapter began.
	for (double patience = patience_for_chapter;; patience *= 2)
	{
		co_await WaitUnscaled(patience);
		isAsking = true;
		const bool isWaiting = co_await Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync({
			.message = ToLocalized("#chapter_comes_slowly"),
			.positiveText = ToLocalized("#wait_for_it"),
			.canCloseAsNegative = true,
		});
		isAsking = false;
		if (!isWaiting)
			// In a task of its own: the chapter may arrive now, which stops this one.
			co_return RunInScene(facade, LeaveForLobby(facade));
	}
}
