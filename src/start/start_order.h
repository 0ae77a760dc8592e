#pragma once

#include <string>
#include <string_view>
#include <vector>

// In which order the game makes its long-lived objects and loads its windows. An object may look for those before it as
// soon as it is made, and the models read the player's files. A class joins in by its Made_At_Start
// (core/made_at_start.h), and comes last unless it is named here; a window joins in by its Window_Class
// (ui/window/window_loader.h).
namespace start_order
{
using Names = std::vector<std::string_view>;

// When the start scene is made.
extern const Names scene;
// When it starts. The texts and the splash screen follow.
extern const Names settings;
// Behind the splash screen.
extern const Names services;
extern const Names commands;
// What the start itself asks of the player's state, then what others build upon, then all that is named nowhere.
extern const Names players_data;
extern const Names models;
std::vector<std::string> FindOthers();
// These stay when the start scene ends.
extern const Names until_startup;
extern const Names after_startup;

// The windows that are there before the lobby, so that every feature has only to show its own. In this order they lie
// on each other. The first ones may have to speak to the player while the game still starts.
extern const Names message_windows;
extern const Names common_windows;
}
