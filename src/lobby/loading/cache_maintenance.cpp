/*
 * Throws downloaded content away, all of it or that of one language. A full reload first makes
 * sure that the list of content can be refreshed, then leaves the chapter or the lobby, has the
 * cache cleared and starts the game up again with the id of the book to reopen. When the check
 * fails, it stops before anything has been unloaded or deleted.
 */
#include "lobby/loading/cache_maintenance.h"

#include "accounts/synchronization.h"
#include "assets/bundle_manager.h"
#include "books/loaded_books.h"
#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "lobby/loading/splash_window.h"
#include "lobby/pages/lobby_window.h"
#include "platform/data/text.h"
#include "story/chapter/chapter_state.h"
#include "ui/messages/custom_message.h"
#include "ui/messages/message_panel.h"
#include "wallet/top_menu.h"

static const Made_At_Start<Command_Delete_Localized_Bundles_From_Cache> fromCache;
static const Made_At_Start<Command_Clear_Bundles_Cache_And_Reload_Lobby> reloadLobby;

Task<bool> CanDownloadAnew(Facade& facade)
{
	// Read before the splash screen shows, so that a failed check can give the top menu back the
	// visibility it had.
	const auto* menu = Find<Mediator_Top_Menu_Panel>(facade);
	const bool wasMenuShown = menu && menu->IsActive();
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent);
	if (co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).RefreshList())
		co_return true;
	facade.SendNotification(Mediator_Splash_Loading_Window::HideSplashEvent);
	Get<Mediator_Top_Menu_Panel>(facade).SetPanelActive(wasMenuShown, false);
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey(
		"#server_connection_issues_message", true, "#warning");
	co_return false;
}

Task<> Command_Clear_Bundles_Cache_And_Reload_Lobby::Reload()
{
	if (!co_await CanDownloadAnew(facade))
		co_return;
	const auto& state = Get<Proxy_Current_Game_State>(facade);
	const bool isInChapter = state.IsChapter();
	const bool isInLobby = state.IsLobby();
	// The state may name a chapter or lobby that isn't registered. LeaveChapter would then have no
	// manifest to read, so the reload ends here with a warning. In other states nothing needs
	// unloading, and the check passes.
	if (isInChapter ? !facade.HasProxy(Proxy_Current_Chapter_Manifest::Name)
					: isInLobby && !facade.HasMediator(Mediator_Lobby_Window::Name))
		co_return Logger_Orvane::LogWarning(
			Format("Current state is {0} yet it's unloaded; probably synchronization error",
				isInChapter ? "chapter" : "lobby"));
	std::optional<std::string> pendingBook;
	if (isInChapter)
		pendingBook = LeaveChapter();
	else if (isInLobby)
	{
		constexpr double patience = 3;
		// Ends when the state is sent or after 3 seconds, whichever comes first, so that a silent
		// server can't hold up the reload.
		co_await Any(
			{Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync(), WaitUnscaled(patience)});
		SendNotification(App::UnloadLobby);
	}
	co_await NextFrame();
	SendNotification(Command_Clear_Bundles_Cache::ClearBundlesCache);
	co_await NextFrame();
	SendNotification(App::Startup, pendingBook);
}

std::string Command_Clear_Bundles_Cache_And_Reload_Lobby::LeaveChapter() const
{
	const std::string id = Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId();
	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	// A chapter that hasn't been started has no progress to keep. Saving comes before the
	// synchronization request, and both before the story is unloaded.
	if (book && book->chapterProgress.hasAlreadyStarted)
	{
		SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress);
		SendNotification(
			Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important(id));
	}
	SendNotification(App::UnloadStory);
	Get<Mediator_Custom_Message_Window>(facade).ForceHideWindow();
	Get<Mediator_Common_Message_Panel>(facade).ForceHidePanel();
	SendNotification(Mediator_Splash_Loading_Window::HideSplashEvent);
	SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent);
	return id;
}

void Command_Delete_Localized_Bundles_From_Cache::Execute(const std::string& language)
{
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).DropLanguage(language);
}
