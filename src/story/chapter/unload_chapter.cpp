/*
 * Takes a running chapter apart and, for a reload, starts it again. Unloading goes from what uses
 * the chapter's data to the data itself: a loading still under way, then the scene, the sounds,
 * the models, and last the bundles. A reload has to find its chapter before it sends UnloadStory,
 * since the manifest it looks for first is among the models that are removed.
 */
#include "story/chapter/unload_chapter.h"

#include "assets/asset_helper.h"
#include "assets/bundle_manager.h"
#include "assets/loading_progress.h"
#include "books/book_to_play.h"
#include "books/loaded_books.h"
#include "core/app/splash_progress.h"
#include "core/made_at_start.h"
#include "platform/app/errors.h"
#include "player/playthrough_profile.h"
#include "shop/instant_offer.h"
#include "sound/game_sounds.h"
#include "story/chapter/end_chapter.h"
#include "story/chapter/load_chapter.h"
#include "story/choices/audio_call.h"
#include "story/reader/chapter_controller.h"
#include "story/scene/backgrounds.h"
#include "ui/messages/custom_message.h"

static const Made_At_Start<Command_Unload_Story> unloadStory;
static const Made_At_Start<Command_Reload_Current_Chapter> reloadChapter;

namespace
{
// These windows are shared by all chapters, or with the lobby.
constexpr std::initializer_list<std::string_view> windows_that_stay = {Mediator_UI_Audio_Call_Window::Name,
	"Mediator_UI_Shop_Window", Mediator_Instant_Purchase_Offer_Panel::Name, "Mediator_Play_Book_Preview_Window",
	"Mediator_UI_Exclusive_Book_Preview_Window"};

// Proxy_Loaded_Story_Bundles is left out of this list because dropping it by name isn't enough:
// Execute has to call its Unload first.
constexpr std::string_view story_models[] = {"Proxy_Delayed_Continue", "SomethingIsBlockingFurtherProgress",
	"Proxy_Current_Chapter_Manifest", "Proxy_Current_Chapter_Outfits_Manifest",
	"Proxy_Current_Chapter_Haircuts_Manifest", "Proxy_Current_Chapter_Decorates_Manifest",
	"Proxy_Current_Chapter_Bags_Manifest", "Proxy_Last_Choice_Clicked_Index", "Proxy_Loaded_Player_Outfits",
	"Proxy_Loaded_Player_Haircuts", "Proxy_Loaded_Player_Phenotypes", "Proxy_Loaded_Player_Decorates",
	"Proxy_Loaded_Player_Bags", "Proxy_Loaded_Chapter_Items", "Proxy_Loaded_Audio_Calls", "Proxy_Story_Ended",
	"Proxy_Ink_Story", "Proxy_Price_Converter"};
}

void Command_Unload_Story::Execute()
{
	// Cancels a loading in progress before the windows and models it works on are taken away.
	facade.RemoveMediator(Command_Load_Chapter_Contents::Loading);
	// The windows that close now don't lead back into the lobby.
	if (auto* ended = Find<Proxy_Story_Ended>(facade))
		ended->storyIsUnloading = true;
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetLobbyBookArtsLoaded(false);
	Get<Proxy_Loading_Progress_Tracker>(facade).Reset();
	RemoveScene();
	// Comes before the models go, so that a recording is stopped while Proxy_Loaded_Audio_Calls is
	// still registered.
	for (const auto& player :
		{Get<Mediator_Music_Player>(facade).player, Get<Mediator_Audio_Calls_Player>(facade).player})
		player->StopAndClear(false);
	for (const std::string_view name : story_models)
		facade.RemoveProxy(name);
	// Find instead of Get, because a story can also be unloaded when no bundles are registered.
	if (const auto* bundles = Find<Proxy_Loaded_Story_Bundles>(facade))
		bundles->Unload();
	facade.RemoveProxy(Proxy_Loaded_Story_Bundles::Name);
}

// A window that fails here must not keep the others on the screen.
void Command_Unload_Story::RemoveScene() const
{
	CloseWindows(facade, windows_that_stay);
	// The audio call window keeps its mediator, since later chapters show their calls in the same
	// one.
	for (const std::string_view name : story_windows)
		if (name != Mediator_UI_Audio_Call_Window::Name)
			Guarded([&] { facade.RemoveMediator(name); });
	for (const char* name :
		{Mediator_Chapter_Controller::Name, Mediator_Backgrounds::Name, "Mediator_UI_Big_Pack_Offer"})
		facade.RemoveMediator(name);
}

Task<> Command_Reload_Current_Chapter::Reload(bool shouldClearBundlesCache)
{
	// Throws when there is no chapter to be found, at a point where nothing has been unloaded yet.
	const Chapter chapter = GetChapter();
	SendNotification(App::UnloadStory);
	co_await NextFrame();
	Get<Mediator_Custom_Message_Window>(facade).ForceHideWindow();
	co_await NextFrame();
	// Without a server the player would be left with nothing to read.
	if (shouldClearBundlesCache && co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).RefreshList())
	{
		// Reached only when RefreshList has succeeded. With shouldClearBundlesCache false the list
		// isn't even requested, and the cache stays as it is.
		SendNotification(Command_Clear_Bundles_Cache::ClearBundlesCache);
		co_await NextFrame();
	}
	SendNotification(Book_To_Play::TryPlayingBook,
		Book_To_Play{.fullBookId = chapter->GetFullId(), .cancelInterstitialShowing = true});
}

// The one on the screen, else the one that is offered, else the player's last one.
Chapter Command_Reload_Current_Chapter::GetChapter() const
{
	if (const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade))
		return playing->chapter;
	if (const auto* offered = Find<Proxy_Currently_Previewing_Book>(facade))
		return offered->chapterManifest;
	const std::string& last = Get<Proxy_Player_Playthrough_Progress>(facade).GetLastPlayedBookId();
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(last);
	// A last book that the lobby doesn't know, or knows without a manifest, can't be started
	// again.
	if (!book || !book->chapterManifest)
		throw std::runtime_error("there is no chapter to load again");
	return book->chapterManifest;
}
