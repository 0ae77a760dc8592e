#include "accounts/token_errors.h"

#include "accounts/account_links.h"
#include "accounts/save_metadata.h"
#include "accounts/synchronization.h"
#include "core/app/app_lifecycle.h"
#include "core/app/device_id.h"
#include "core/app/game_state.h"
#include "lobby/loading/lobby_reload.h"
#include "lobby/loading/splash_window.h"
#include "story/chapter/unload_chapter.h"
#include "ui/messages/custom_message.h"
#include "ui/messages/message_panel.h"

namespace
{
// Makes the phone known.
struct Request_Install : Request_Client<Result_Brask_Rest_Install>
{
	static constexpr Endpoint endpoint = Endpoint::Synchronization;
	static constexpr char method[] = "sync/install";

	std::string deviceId = Storage_Device_Id::GetDeviceId();

	static void Fields(auto&& field, auto& request)
	{
		field("deviceId", request.deviceId);
		Request_Client::Fields(field, request);
	}
};

// Takes down what the player is in, because it may not be his for long.
Task<> Unload(Facade& facade)
{
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent, "");
	co_await Until(
		[&facade] { return !Get<Proxy_Current_Game_State>(facade).CheckState(Proxy_Current_Game_State::Loading); });
	Get<Mediator_Custom_Message_Window>(facade).ForceHideWindow();
	Get<Mediator_Common_Message_Panel>(facade).ForceHidePanel();
	if (Get<Proxy_Current_Game_State>(facade).IsChapter())
		facade.SendNotification(Command_Unload_Story::UnloadStory);
	else if (Get<Proxy_Current_Game_State>(facade).IsLobby())
		facade.SendNotification(Command_Unload_Lobby::UnloadLobby);
}

Task<> InstallAfterWrongTokenAsync(Facade& facade)
{
	Result_Brask_Rest_Install answer = co_await SendAsync(Request_Install());
	const bool reload = Get<Mediator_Synchronization_Wrapper>(facade).IsSynchronized();
	if (reload)
		co_await Unload(facade);
	if (!co_await Get<Mediator_Synchronization_Wrapper>(facade).ProcessInstallResultAsync(std::move(answer)))
		throw std::runtime_error("Something went wrong during wrong token handling");
	if (reload)
		facade.SendNotification(App::Startup);
}
}

Task<> RepairToken(std::string errorCode, Facade& facade)
{
	if (errorCode == Error_Synchronization::WrongToken)
		co_await InstallAfterWrongTokenAsync(facade);
	if (const BraskSNType kind = Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type;
		kind != BraskSNType::NONE)
		co_await Binding_Profiles::BindSocialNetwork(kind, facade);
}
