#include "lobby/loading/loading_errors.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "lobby/loading/lobby_reload.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "story/chapter/unload_chapter.h"
#include "ui/messages/custom_message.h"

static const Made_At_Start<Command_On_Error_Loading_Lobby> loadingLobby;
static const Made_At_Start<Command_On_Error_Loading_Book> loadingBook;

namespace
{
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
}

void Command_On_Error_Loading::ShowNetworkErrorWindow()
{
	Get<Mediator_Custom_Message_Window>(facade).ShowLocalizedMessage({
		.message = HasRoomForFiles() ? "#server_connection_issues_message" : "#device_full_message",
		.positiveText = "#restart",
		.closeAction = [this](bool) { ShowReloadBundlesDialogue(); },
		.canShowInfoMessage = true,
	});
}

void Command_On_Error_Loading::ShowReloadBundlesDialogue()
{
	Get<Mediator_Custom_Message_Window>(facade).ShowLocalizedMessage({
		.message = "#reload_bundles",
		.positiveText = "#button_ok",
		.closeAction =
			[this](bool isAccepted) {
				if (isAccepted)
					SendNotification(reload, true);
				else
					ShowNetworkErrorWindow();
			},
		.canCloseAsNegative = true,
	});
}

Command_On_Error_Loading_Lobby::Command_On_Error_Loading_Lobby(Facade& facade)
	: Command_On_Error_Loading(OnErrorLoadingLobby, Command_Reload_Lobby::ReloadLobby, facade)
{}

void Command_On_Error_Loading_Lobby::Execute(const std::exception_ptr& failure)
{
	Logger_Orvane::LogError(Format("{0}, , {1}", executeOnNotification, TextOf(failure)));
	Command_On_Error_Loading::Execute(failure);
}

Command_On_Error_Loading_Book::Command_On_Error_Loading_Book(Facade& facade)
	: Command_On_Error_Loading(OnErrorLoadingBook, Command_Reload_Current_Chapter::ReloadCurrentChapter, facade)
{}
