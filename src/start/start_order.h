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

// Made together with the start scene.
extern const Names scene;
// Made when the start scene starts, before the texts and the splash screen.
extern const Names settings;
// Made behind the splash screen.
extern const Names services;
extern const Names commands;
// First the models that the start itself needs, then those that others depend on, then all classes that no list names.
extern const Names players_data;
extern const Names models;
std::vector<std::string> FindOthers();
// These stay when the start scene ends.
extern const Names until_startup;
extern const Names after_startup;

// The windows that are loaded before the lobby, so that features only have to show them. They are stacked in this
// order. The message windows come first, because they may be needed while the game is still starting.
extern const Names message_windows;
extern const Names common_windows;
}
