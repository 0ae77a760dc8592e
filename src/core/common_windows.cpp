/*
 * Lists the message windows, each with its panel, its mediator and the canvas as its place.
 */
#include "core/common_windows.h"

using enum Window_Place;

const std::vector<Window_Entry> message_windows = {
	{"UIPanel_Common_Message", "Mediator_Common_Message_Panel", canvas},
	{"UICustomMessagePanel", "Mediator_Custom_Message_Window", canvas},
};

const std::vector<Window_Entry> common_windows = {};
