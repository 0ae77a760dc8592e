#include "story/reader/chapter_controller.h"

#include "core/app/app_lifecycle.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "shop/purchase_flow.h"
#include "story/chapter/chapter_state.h"
#include "story/reader/playback.h"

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

Mediator_Chapter_Controller::Mediator_Chapter_Controller(Facade& facade) : Mediator(Name, facade)
{
	Hear(ChapterInitialized, [this] { IsChapterInitialized = true; });
	Hear(App::OnApplicationFocusChanged, [this](const bool& isFocused) {
		// In the store he is still here.
		if (!isFocused && !Get<Proxy_Purchase_Helper>(this->facade).IsPurchaseInProgress())
			SaveWhereTheReaderIs();
	});
}

// He may never come back to this run of the game.
void Mediator_Chapter_Controller::SaveWhereTheReaderIs() const
{
	using State = VO_Ink_Story_State::State;
	const State state = Get<Proxy_Ink_Story_State>(facade).state().currentState;
	if (state != State::Command && state != State::Choice)
		return;
	SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress);
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}

void Mediator_Chapter_Controller::OnRegister()
{
	facade.RegisterProxy(std::make_shared<Proxy_Ink_Story_State>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Custom_State>(facade));
	for (const std::string_view name : chapter_commands)
		if (const auto command = std::dynamic_pointer_cast<Command_Simple>(Start_Objects::Make(name, {}, facade)))
			commands.AddAndRegister(command);
}
