/*
 * Shows the player's data and carries out its deletion. Reset covers the screen with the splash,
 * waits for the server and touches the phone's data only once the server has confirmed. It then
 * ends in one of two ways: the settings with their quit window after a deletion, or the book page
 * with an error message. ForgetPlayer clears the local traces in a fixed order and finally stops
 * all writing.
 */
#include "settings/personal_data.h"

#include "accounts/game_state.h"
#include "accounts/platform_sign_in.h"
#include "accounts/save_metadata.h"
#include "accounts/synchronization.h"
#include "broadcasts/broadcasts.h"
#include "core/app/user_id.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/storage/handling_file.h"
#include "lobby/loading/splash_window.h"
#include "lobby/pages/navigation_bar.h"
#include "platform/app/errors.h"
#include "platform/data/storage.h"
#include "player/playthrough_profile.h"
#include "settings/settings_window.h"
#include "ui/messages/custom_message.h"
#include "wallet/key_timer.h"
#include "wallet/top_menu.h"

static const Made_At_Start<Command_Reset_User_Progress_GDPR> reset;
static const Component_Class<Text_GDPR_Data> registered;

namespace
{
void DeleteLocalFiles()
{
	// These two belong to the phone.
	const std::string kept[] = {DataPath({"preferences"}), DataPath({"lock"})};
	// Whole paths are compared, so DataPath must build them as this line does: folder, slash,
	// name.
	for (const std::string& name : ListFiles(DataFolder()))
		if (const std::string path = DataFolder() + "/" + name; std::ranges::find(kept, path) == std::end(kept))
			Handling_File::DeleteFileIfExists(path);
	for (const char* folder : {"books_progress", "daily_reward", "ads_show"})
		Guarded([&] { DeleteFolder(DataPath({folder})); });
}
}

void Command_Reset_User_Progress_GDPR::Execute()
{
	RunInScene(facade, Reset());
}

Task<> Command_Reset_User_Progress_GDPR::Reset()
{
	const bool wasMenuShown = Get<Mediator_Top_Menu_Panel>(facade).IsActive();
	SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent, "");
	// Fetched before the deletion, because ForgetPlayer needs the id afterwards.
	const std::string userId = Get<Proxy_Game_State_Metadata>(facade).GetUserId();
	const bool isDeleted = co_await Get<Mediator_Synchronization_Wrapper>(facade).DeleteUserDataAsync();
	if (isDeleted)
		ForgetPlayer(userId);
	SendNotification(Mediator_Splash_Loading_Window::HideSplashEvent);
	// The menu returns only if it was visible before and the player still exists.
	Get<Mediator_Top_Menu_Panel>(facade).SetPanelActive(wasMenuShown && !isDeleted, false);
	if (auto* timer = Find<Mediator_Key_Restoration_Timer_Panel>(facade))
		timer->SetWindowActive(false);
	if (!isDeleted)
		TellFailure();
	else if (auto* settings = LoadAndRegisterWindowIfNotPresent<Mediator_Settings_Window>(facade))
		settings->ShowProfileDeletedQuitWindow();
}

// The order matters. Files are deleted before the broadcasts are saved again, or that fresh file
// would go too; and writing stops only after that save, or it would be lost.
void Command_Reset_User_Progress_GDPR::ForgetPlayer(const std::string& userId) const
{
	Get<Proxy_Player_Playthrough_Progress>(facade).MarkSaveDelete();
	DeleteLocalFiles();
	UidController::SetId("");
	LoginPlatformController::LogoutAll();
	SendNotification(AnalyticsUserGDPRInfoDelete);
	// The next player on this phone hasn't seen any broadcast. ClearCachedPersonalizedMessages also saves the file
	// again, with the messages for other players.
	auto& broadcasts = Get<Proxy_Broadcasts>(facade);
	// Emptied before the call below, so that its save already holds the empty list.
	broadcasts.data.consumedBroadcasts.clear();
	broadcasts.ClearCachedPersonalizedMessages(userId);
	// The models in memory still have the deleted data, and must not save it again.
	StopWriting();
	Guarded([] { DeleteFolder(DataPath({"logs"})); });
}

void Command_Reset_User_Progress_GDPR::TellFailure() const
{
	Get<Mediator_Navigation_Bar>(facade).LeadTo(NavigationTab::Books);
	Get<Mediator_Custom_Message_Window>(facade).ShowLocalizedMessage(
		{.message = "#server_connection_issues_message", .positiveText = "#button_ok", .header = "#warning"});
}

void Text_GDPR_Data::Enabled()
{
	Facade& facade = Facade::GetInstance();
	// The text is fetched anew each time the component is enabled. The copy button in the settings
	// asks for the same data with true.
	Text(GetNode()).SetText(Get<Proxy_Game_State>(facade).GetGDPRData(false));
	facade.SendNotification(AnalyticsGDPRShowData);
}
