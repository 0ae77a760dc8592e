#pragma once

#include "ui/window/window_loader.h"

// The windows that are there before the lobby, so that every feature has only to show its own. They are loaded in this
// order, which is also the order in which they lie on each other.

// Those that may have to speak to the player while the game still starts.
extern const std::vector<Window_Entry> message_windows;
extern const std::vector<Window_Entry> common_windows;
