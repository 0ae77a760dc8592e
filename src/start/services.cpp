#include "start/services.h"

#include "books/book_lists.h"
#include "broadcasts/broadcast_reader.h"
#include "broadcasts/broadcasts.h"
#include "broadcasts/technical_broadcasts.h"
#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/app/splash_progress.h"
#include "core/app/starting_service.h"
#include "core/find_all.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "lobby/loading/load_covers.h"
#include "lobby/pages/lobby_window.h"
#include "platform/app/errors.h"
#include "player/playthrough_profile.h"
#include "shop/store_bridge.h"
#include "ui/window/window_mediator.h"

static const Made_At_Start<Command_Initialize_Services> initializeServices;

namespace
{
void ReadBroadcasts(const Facade& facade)
{
	for (Broadcast_Reader* reader : FindAll<Broadcast_Reader>(facade))
		Guarded([&] { reader->ReadBroadcasts(); });
}
}

// Reads broadcasts that arrive after the services, or even the lobby, have started without them.
class Command_Read_Late_Broadcasts : public Command<>
{
public:
	explicit Command_Read_Late_Broadcasts(Facade& facade) : Command(Proxy_Broadcasts::Broadcast_Data_Changed, facade) {}

	void Execute() override
	{
		if (!Get<Proxy_Time_Server>(facade).isInitialized())
			return;
		ReadBroadcasts(facade);
		// A lobby that is still being built does this itself.
		if (facade.HasMediator(Mediator_Lobby_Window::Name) &&
			Get<Proxy_Current_Splash_Loading_Progress>(facade).progress().areLobbyBooksLoaded)
		{
			Before_Lobby::RunFirst(facade);
			ShowAnnouncedBooks();
			Before_Lobby::RunOthers(facade);
		}
		// A player who is reading isn't interrupted: a forced update then waits for the next start of the game.
		if (!Get<Proxy_Current_Game_State>(facade).IsChapter())
			RunInScene(facade, Get<Proxy_Technical_Broadcast_Handler>(facade).HandlePostloadingBroadcasts());
		SendNotification(Mediator_UI_Window::OffersChanged);
	}

private:
	void ShowAnnouncedBooks() const
	{
		if (Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption.hasConfig)
		{
			auto& books = Get<Proxy_Lobby_Book_List>(facade);
			books.UpdateLobbyBookList();
			Get<Mediator_Lobby_Window>(facade).BuildAndFillLobbyLayout(books);
		}
		// Books in the banners need more pictures than the others, and there may be new ones now.
		SendNotification(Command_Load_Book_Covers::LoadBookCovers);
	}
};
static const Made_At_Start<Command_Read_Late_Broadcasts> readLateBroadcasts;

void Command_Initialize_Services::Execute()
{
	// The store may have been unreachable before, so it is asked once more.
	if (std::exchange(servicesInitialized, true))
		return Get<Mediator_Dravo_Controller>(facade).StartService();
	ReadBroadcasts(facade);
	// There is no second try: whatever fails here must not keep the clock from starting.
	for (Starting_Service* service : FindAll<Starting_Service>(facade))
		Guarded([&] { service->StartService(); });
	facade.SendToEach(OnServicesInitialized);
	SendNotification(Command_Ticker::InitializeCoroutineTicker);
}
