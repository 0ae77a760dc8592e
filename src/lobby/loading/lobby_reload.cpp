#include "lobby/loading/lobby_reload.h"

#include "accounts/save_progress_panel.h"
#include "accounts/synchronization.h"
#include "assets/bundle_manager.h"
#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "lobby/loading/splash_window.h"
#include "lobby/pages/book_shelf.h"
#include "lobby/pages/books_group.h"
#include "lobby/pages/full_screen_windows.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/pages/navigation_bar.h"
#include "lobby/pages/shelf_group.h"
#include "lobby/pages/shop_window.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/exclusive_popup.h"
#include "lobby/preview/preview_message.h"
#include "platform/app/errors.h"
#include "settings/settings_window.h"
#include "shop/instant_offer.h"
#include "shop/purchase_flow.h"
#include "sound/game_sounds.h"
#include "ui/messages/custom_message.h"
#include "ui/messages/message_panel.h"
#include "ui/window/window_stack.h"

static const Made_At_Start<Command_Unload_Lobby> unloadLobby;
static const Made_At_Start<Command_Reload_Lobby> reloadLobby;
static const Made_At_Start<Mediator_Catching_Up> catchingUp;

namespace
{
std::vector<std::string_view>& WindowsOfFeatures()
{
	static std::vector<std::string_view> windows;
	return windows;
}
}

End_With_Lobby::End_With_Lobby(std::initializer_list<std::string_view> mediators)
{
	WindowsOfFeatures().insert(WindowsOfFeatures().end(), mediators);
}

void Command_Unload_Lobby::Execute()
{
	SendNotification(Mediator_AudioClip::StopLobbyBGM);
	Remove({Mediator_Lobby_Window::Name});
	// Otherwise closing the settings would ask about a language that is selected on the open sheet.
	if (auto* settings = Find<Mediator_Settings_Window>(facade))
		settings->ClearWindowStack();
	CloseWindows(
		facade, {Mediator_UI_Shop_Window::Name, Mediator_Settings_Window::Name, Mediator_Save_Progress_Panel::Name,
					Mediator_Play_Book_Preview_Window::Name, Mediator_UI_Exclusive_Book_Preview_Window::Name,
					Mediator_UI_Exclusive_Collection_Popup::Name});
	// The stack hides its windows, which must still be there.
	Remove({Mediator_Full_Screen_Lobby_Windows_Stack::Name, Mediator_UI_Lobby_Books_Group_Window::Name,
		Mediator_Navigation_Bar::Name});
	CloseWindows(facade, {Mediator_Instant_Purchase_Offer_Panel::Name});
	Remove({Mediator_Book_Shelf_Window::Name, Mediator_UI_Book_Shelf_Group_Window::Name,
		Mediator_Book_Preview_Opening::Name});
	Remove(WindowsOfFeatures());
	CloseOpenWindows();
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).UnloadAll();
}

// A window that fails here must not stop the others, nor whoever restarts the game behind the splash screen.
void Command_Unload_Lobby::Remove(const std::vector<std::string_view>& mediators) const
{
	for (const std::string_view name : mediators)
		Guarded([&] { facade.RemoveMediator(name); });
}

void Command_Unload_Lobby::CloseOpenWindows() const
{
	auto& stack = Get<Proxy_Current_Closable_Window_Stack>(facade);
	stack.ForgetWaitingWindows();
	// Also those that the player may not close now.
	while (const auto window = stack.GetTopStackWindow())
	{
		stack.RemoveWindowFromStack(*window);
		// Those that were removed have no view any more.
		if (facade.GetMediator(window->mediatorName) == window.get())
			Guarded([&] { window->Close({}); });
	}
}

Task<> Command_Reload_Lobby::Reload(bool shouldClearBundlesCache)
{
	SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent);
	co_await NextFrame();
	// The shop, where players also sign in, opens over chapters too.
	if (Get<Proxy_Current_Game_State>(facade).IsChapter())
		SendNotification(App::UnloadStory);
	SendNotification(App::UnloadLobby);
	co_await NextFrame();
	// Without a server the player would be left with nothing to read.
	if (shouldClearBundlesCache && co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).RefreshList())
	{
		SendNotification(Command_Clear_Bundles_Cache::ClearBundlesCache);
		co_await NextFrame();
	}
	SendNotification(App::Startup);
}

Mediator_Catching_Up::Mediator_Catching_Up(Facade& facade) : Mediator("Mediator_Catching_Up", facade)
{
	Hear(Command_Ticker::OneSecondHasPassed, [this] {
		if (ShallReload())
			SendNotification(App::ReloadLobby, false);
	});
}

bool Mediator_Catching_Up::ShallReload() const
{
	const auto& synchronization = Get<Mediator_Synchronization_Wrapper>(facade);
	return synchronization.IsOvertaken() && !synchronization.IsBlocked() &&
		   Get<Proxy_Current_Game_State>(facade).IsLobby() &&
		   !Get<Mediator_Splash_Loading_Window>(facade).GetWindow()->GetNode().IsActive() &&
		   !Get<Proxy_Purchase_Helper>(facade).IsPurchaseInProgress() &&
		   !Get<Mediator_Common_Message_Panel>(facade).IsOpen() &&
		   !Get<Mediator_Custom_Message_Window>(facade).Window->GetNode().IsActive();
}
