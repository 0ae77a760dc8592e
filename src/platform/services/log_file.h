#pragma once

#include <string>
#include <string_view>

// Adds a line, with its time, to a file in the folder "logs" of the player's files. The previous run's file, or one
// that is full, is kept as "previous_<file>". Any thread may write, and nothing here throws.
void AddLogLine(const std::string& file, std::string_view line);
