/*
 * Holds, as plain lists of names, the order in which objects are made, windows are loaded and
 * features take their turn. The code that walks the lists lies elsewhere; only FindOthers works on
 * them here, to collect the registered classes that none of the object lists names. Names are
 * compared as text, so an entry has to match its class's registered name letter by letter. The
 * order within a list matters, because an object may look up the ones before it while it is being
 * made.
 */
#include "start/start_order.h"

#include "core/after_lobby.h"
#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "lobby/loading/lobby_loading.h"
#include "story/chapter/load_chapter.h"
#include "story/reader/chapter_controller.h"

#include <set>

namespace start_order
{
// The extern declaration in start_order.h is what makes this list visible to other files: a const
// at namespace scope without one belongs to its own file alone. Proxy_Time_Server exists from here
// on, but it has no time until it is started, which Command_Startup::StartClock makes sure of.
// Command_Startup::WaitForLink later polls Mediator_Facebook.
const std::vector<std::string_view> scene = {
	"Mediator_ThinkAnalytics",
	"Mediator_Singular",
	"Mediator_Firebase",
	"Mediator_Analytics",
	"Mediator_Facebook",
	"Mediator_AudioClip",
	"Proxy_Not_Unit_Test_Meta",
	"Proxy_Environment",
	"Proxy_Time_Server",
};

// Command_Startup::Load writes to Proxy_Lobby_Source in its very first step, so that proxy has to
// exist before the start-up runs. Mediator_Firebase_Controller is only made here;
// Command_Startup::InitializeFirebaseIfNeeded initializes it.
const std::vector<std::string_view> settings = {
	"Mediator_Common_Canvas",
	"Proxy_Firebase_Remote_Config",
	"Proxy_AB_Tests",
	"Proxy_Current_Game_State",
	"Proxy_Rec_Sys_Multiplier",
	"Proxy_Lobby_Source",
	"Mediator_Firebase_Controller",
};

// Being made does not mean being started: Command_Startup::Load initializes Mediator_Nakama_Chat
// only after it has given the login some time.
const std::vector<std::string_view> services = {
	"Mediator_Dravo_Controller",
	"Mediator_Iron_Source",
	"Mediator_View_Fader",
	"Mediator_Coroutine_Runner",
	"Mediator_Music_Player",
	"Mediator_Music_Mixer_Group",
	"Mediator_Audio_Calls_Player",
	"Mediator_Choice_Timer",
	"Mediator_Video_Ads",
	"Mediator_Window_Synchronizer",
	"Mediator_Milestones_Analytics",
	"Mediator_Nakama_Chat",
};

// Commands can stand ahead of the models they work with as long as they look them up when they
// run. Command_Migrate_To_Server_Time, for one, gets its proxies in Execute and not in its
// constructor. A command that needs a model in its constructor would have to come after that
// model.
const std::vector<std::string_view> commands = {
	"Command_Startup",
	"Command_Load_First_Chosen_Landing_Book",
	"Command_On_Lobby_Loading_Completed",
	"Command_Ticker",
	"Command_Initialize_Payment",
	"Command_Purchase_Successful",
	"Command_Purchase_Failed",
	"Command_Purchase_Cancelled",
	"Command_Save_Payment_Group_Before_Transaction",
	"Command_On_Subscription_Activated",
	"Command_Launch_Keys_Restoration_Process",
	"Command_Register_One_Second_Passed_Callback",
	"Command_Check_If_Keys_Restored",
	"Command_Update_Quick_Continue_Book",
	"Command_On_Lobby_Book_Pressed",
	"Command_Show_Lobby_Books_Group",
	"Command_On_Splash_Loading_Progress_Changed",
	"Command_Initialize_And_Load_Lobby",
	"Command_Load_Book_Covers",
	"Command_Open_Book_Preview",
	"Command_On_Back_Area_Pressed",
	"Command_On_Top_Menu_Back_Button_Pressed",
	"Command_Try_Playing_Book",
	"Command_Load_Chapter_Contents",
	"Command_Show_Or_Hide_Back_Button_Based_On_Window_Stack",
	"Command_Reset_Book",
	"Command_Reset_Chapter",
	"Command_On_Application_Focus_Changed",
	"Command_Change_Language_And_Reload_Lobby",
	"Command_Unload_Lobby",
	"Command_Unload_Story",
	"Command_Unlock_And_Play_Chapter",
	"Command_Not_Enough_Resource",
	"Command_On_Error_Loading_Lobby",
	"Command_On_Error_Loading_Book",
	"Command_Delete_Localized_Bundles_From_Cache",
	"Command_Clear_Bundles_Cache",
	"Command_Reload_Lobby",
	"Command_Reload_Current_Chapter",
	"Command_Clear_Bundles_Cache_And_Reload_Lobby",
	"Command_Reset_User_Progress_GDPR",
	"Command_Show_Interstitial_Ad",
	"Command_Synchronize_Game_State",
	"Command_Close_Application",
	"Command_Initialize_Services",
	"Command_Update_Game",
	"Command_Initialize_Ad_Banner",
	"Command_Migrate_To_Server_Time",
	"Command_Lobby_Shown_After_Launch_Or_Chapter",
	"Command_Send_Local_Notification",
	"Command_Dravo_Recommendations_Offer_Action",
	"Command_Dravo_Recommendations_Consume_Currency",
	"Command_Dravo_Recommendations_Add_Currency",
	"Command_Dravo_Recommendations_Custom_Event",
	"Command_Show_Reward_Animation",
	"Command_Show_RewardedBook_Notification",
	"Mediator_Purchase_Process_Notifications",
	"Mediator_Catching_Up",
};

// The start-up relies on several of these: the loading tracker, the splash progress, the player's
// progress and money, and the time markers. MigrateToServerTimeIfNeeded also needs
// Proxy_Game_State_Metadata, and its command needs Proxy_Keys_Restoration and Proxy_Promo_Codes.
const std::vector<std::string_view> players_data = {
	"Proxy_Game_State_Metadata",
	"Proxy_Loading_Progress_Tracker",
	"Proxy_Currency_Tracking",
	"Proxy_Keys_Restoration",
	"Proxy_Current_Closable_Window_Stack",
	"Proxy_Player_Monetary_Data",
	"Proxy_Book_Passes_Storage",
	"Proxy_Coupon_Storage",
	"Proxy_Discounts",
	"Proxy_Current_Splash_Loading_Progress",
	"Proxy_Purchase_Executors",
	"Proxy_Player_Playthrough_Progress",
	"Proxy_Player_Overall_Data",
	"Proxy_Premium_Content_Save_Data",
	"Proxy_Ads_Show_Save_Data",
	"Proxy_Promo_Codes",
	"Proxy_Recommended_Books",
	"Proxy_Soft_Start",
	"Proxy_Time_Markers",
};

// Command_Startup::LogIn needs Proxy_Broadcasts and Mediator_Synchronization_Wrapper, and several
// steps of the start-up ask Proxy_Config_Server_Data.
const std::vector<std::string_view> models = {
	"Proxy_Standby_Mode_Recommend_Book",
	"Proxy_Free_Day_Key_Books",
	"Proxy_Purchase_Helper",
	"Proxy_Runtime_Asset_Management_Helper",
	"Proxy_Premium_Subscription",
	"Proxy_Mail",
	"Proxy_PlayerHead",
	"Proxy_Exclusive_Collection_Event",
	"Proxy_Piggy_Bank",
	"Proxy_Event_Ticket",
	"Proxy_Purchase_Multiplier",
	"Proxy_Partial_Distribution",
	"Proxy_Bind_Reward",
	"Proxy_Config_Server_Data",
	"Proxy_Broadcasts",
	"Proxy_Interstitial_Ads",
	"Proxy_Rec_Sys_Events",
	"Proxy_Game_State",
	"Proxy_Synchronize_Game_Progress",
	"Proxy_Lobby_Group_Icons",
	"Proxy_Session_Duration",
	"Proxy_Ads",
	"Proxy_Loaded_Currency",
	"Command_Update_Crashlytics_Custom_Keys",
	"Mediator_Synchronization_Wrapper",
	"Binders",
};

// Proxy_Server_Message_Handler can leave the facade early: Command_Startup removes it once the
// server has answered, and therefore looks for it with Find. The start-up fetches
// Proxy_Technical_Broadcast_Handler and Proxy_Books_Server_State with Get, so these two have to be
// there.
const std::vector<std::string_view> until_startup = {
	"Proxy_Technical_Broadcast_Handler",
	"Proxy_Server_Message_Handler",
	"Proxy_User_Metadata_Cache",
	"Proxy_Books_Server_State",
	"Proxy_End_Chapter_Recommended_Books",
};

// A list of its own for a single name still has an effect: without the entry, FindOthers would
// return this class, if it is registered, and it would be made together with the unnamed ones.
const std::vector<std::string_view> after_startup = {
	"Proxy_Runtime_Asset_Helper",
};

// Must not be called before main has begun. The lists are filled during static initialization, and
// chapter_commands, defined further down, comes after the others used here.
std::vector<std::string> FindOthers()
{
	// Controller_Main makes this one itself, as soon as there are texts.
	std::set<std::string_view> named = {"Proxy_Localization_Helper"};
	// The window lists are left out, because windows join in by Window_Class and not by
	// Made_At_Start. The set can hold views, since the names are string literals that live as long
	// as the program.
	for (const Names* names : {&scene, &settings, &services, &commands, &players_data, &models, &until_startup,
			 &after_startup, &chapter_commands})
		named.insert(names->begin(), names->end());
	std::vector<std::string> others = Start_Objects::ClassNames();
	// Command_Read_Late_Broadcasts, for example, has a Made_At_Start but stands in no list, so it
	// stays. Command_Startup is named in commands and is dropped. A listed name that no class has
	// registered changes nothing here.
	std::erase_if(others, [&](const std::string& name) { return named.contains(name); });
	return others;
}

// Command_Startup loads these in two places: early in Load, before the first broadcasts and the
// server's message, and again after a failure, which may have come before Load got that far.
const std::vector<std::string_view> message_windows = {
	"Mediator_Common_Message_Panel",
	"Mediator_Custom_Message_Window",
	"Mediator_Custom_Content_Window",
};

// Loaded near the end of Command_Startup::Load, before the last check of broadcasts and before the
// lobby is asked for.
const std::vector<std::string_view> common_windows = {
	"Mediator_Top_Menu_Panel",
	"Mediator_Chapter_Loading_Screen",
	"Mediator_Key_Restoration_Timer_Panel",
	"Mediator_UI_Achievement_Popup",
	"Mediator_Active_Promotions_PanelMain",
	"Mediator_Text_Tooltip_Panel",
	"Mediator_Tickets_Tooltip_Panel",
	"Mediator_UI_Golden_Pass_Offer_Popup",
	"Mediator_Bubble_Notice_Window",
	"Mediator_Save_Progress_Panel",
	"Mediator_UI_Standby_Mode_Recommend_Book_Window",
	"Mediator_UI_Free_Day_Key_Reward_Window",
};
}

// This list and those below lie outside start_order and are not declared in its header. They are
// const too, so other files see them only through an extern declaration in another header included
// above.
const std::vector<std::string_view> lobby_windows = {
	"Mediator_Navigation_Bar",
	"Mediator_Lobby_Window",
};

const std::vector<std::string_view> story_windows = {
	"Mediator_UI_Story",
	"NameInput",
	"Mediator_Show_Item_Panel",
	"Mediator_Look_Closet_Window",
	"Mediator_Story_Menu_Hiding",
	"Mediator_Choose_Item_Window",
	"Medator_Call_And_Closet_Buttons_Panel",
	"Mediator_Tap_To_Continue_Panel",
	"Mediator_Story_Top_Menu_Panel",
	"Mediator_UI_Audio_Call_Window",
	"Mediator_Random_Reward_Animation_Window",
	"Mediator_UI_Rate_Us_Panel",
	"Mediator_UI_End_Chapter_Screen",
};

// FindOthers reads this list as well, which keeps these commands out of what is made at the start.
// A registered chapter command that is not named here would be returned by FindOthers and made
// with the rest.
const std::vector<std::string_view> chapter_commands = {
	"Command_Validate_And_Continue_Story",
	"Command_Parse_Next_Cmd_And_Continue",
	"Command_Remove_Character_Motion_Or_Typing_Proxy",
	"Command_Display_Dialogue_Line",
	"Command_Fade_To_Bg",
	"Command_Pan_To_Bg",
	"Command_Play_Music",
	"Command_Open_Name_Input_Window",
	"Command_Open_Face_Closet",
	"Command_Apply_Input_Field_Return_Value",
	"Command_Display_Choices",
	"Command_On_Phenotype_Chosen",
	"Command_Select_Choice_And_Continue",
	"Command_Small_Pan_Bg",
	"Command_Display_Show_Item_Panel",
	"Command_Continue_Story_After_Item_Is_Shown",
	"Command_Open_Outfit_Closet",
	"Command_Open_Outfit_Closet_All_Available",
	"Command_On_Outfit_Chosen",
	"Command_Open_Hair_Closet",
	"Command_On_Haircut_Chosen",
	"Command_Force_Wear_Outfit",
	"Command_Force_Wear_Haircut",
	"Command_Force_Wear_Phenotype",
	"Command_End_Chapter",
	"Command_Save_Current_beijing_To_Custom_State",
	"Command_Save_Current_Music_Track_To_Custom_State",
	"Command_Initialize_Loaded_Chapter",
	"Command_Save_Chapter_Progress",
	"Command_Save_chapter_ReadTime",
	"Command_Lock_Closet",
	"Command_Unlock_Closet",
	"Command_Force_Wear_Former_Outfit",
	"Command_Force_Wear_Former_Haircut",
	"Command_Open_User_Closet",
	"Command_Random_Reward",
	"Command_Start_Choose_Item",
	"Command_Prepare_Timer",
	"Command_Breadcrumb",
	"Command_Chapter_Completed_Macro",
	"Command_Check_Book_Completion_Progress",
	"Command_Audio_Call",
	"Command_Change_Recall_Mode",
	"Command_Change_Phone_Mode",
	"Command_Change_Inner_Monologue_Mode",
	"Command_Show_Notice_Premium",
	"Command_Open_Decorate_Closet",
	"Command_Force_Wear_Decor",
	"Command_On_Decorate_Chosen",
	"Command_Open_Bag_Closet",
	"Command_Force_Wear_Bag",
	"Command_On_Bag_Chosen",
};

// All six names also stand in players_data or models, which decide when the objects are made. This
// list only refers to them again, so an entry here does not replace the one there.
const std::vector<std::string_view> each_second = {
	"Proxy_Keys_Restoration",
	"Proxy_Ads",
	"Proxy_Ads_Show_Save_Data",
	"Proxy_Book_Passes_Storage",
	"Proxy_Free_Day_Key_Books",
	// It announces a new day.
	"Proxy_Player_Playthrough_Progress",
};

// These are names of features, not of classes, so FindOthers has no use for them. "halloween"
// stands in after_lobby too; whoever renames it has to change both lists.
const std::vector<std::string_view> before_lobby_layout = {"player_profile", "purchase_multiplier", "halloween"};

// A new entry may go between "new_lucky_offer" and "piggy_bank", as long as the offer stays ahead
// of the piggy bank. "lucky_offer" further down is a separate entry, to which that rule does not
// apply.
const std::vector<std::string_view> after_lobby = {
	"unseen_gifts",
	"broadcasts",
	"sale_3x",
	"bind_reward",
	"long_term_offer",
	"long_term_offer_info",
	"neverending_sale",
	"seasonal_offer",
	// Before the piggy bank, which is paused while this offer runs.
	"new_lucky_offer",
	"piggy_bank",
	"day_pass",
	"starter_packs",
	"first_purchase",
	"conversion_promo",
	"halloween",
	"messages",
	"sale_book_price",
	"theme_packs",
	"calendar",
	"lobby_effects",
	"easter_offer",
	"target_bundles",
	"halvetta_promo",
	"progress_offer",
	"subscription",
	"lucky_offer",
	"welcome_back_gift",
	"free_key_books",
	"weekly_calendar",
	"expired_free_day_keys",
	"wheel_of_fortune",
	"wheel_of_fortune_shop",
	"forget_source",
	"standby_recommendation",
	"sales_promotion",
};
