/*
 * Two tables of the windows loaded at the start, each entry with the name of the window and of its
 * mediator; without a place, an entry takes the default of Window_Entry.
 */
#include "start/common_windows.h"

using enum Window_Place;

const std::vector<Window_Entry> message_windows = {
	{"UIPanel_Common_Message", "Mediator_Common_Message_Panel", canvas},
	{"UICustomMessagePanel", "Mediator_Custom_Message_Window", canvas},
	{"UICustomContentPanel", "Mediator_Custom_Content_Window", canvas},
};

const std::vector<Window_Entry> common_windows = {
	{"Panel_UI_Critical_Content_Update", "Mediator_Critical_Update_UI"},
	{"UIScreen_Chapter_Loading", "Mediator_Chapter_Loading_Screen"},
	{"UITooltipText", "Mediator_Text_Tooltip_Panel"},
	{"Window_Bubble_Notice", "Mediator_Bubble_Notice_Window", canvas, true},
};
