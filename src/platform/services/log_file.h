#pragma once

#include <string>
#include <string_view>

// Adds a line, with its time, to a file in the folder "logs" of the player's files. What the run before left is kept
// beside it. Any thread may write, and nothing here fails.
void AddLogLine(const std::string& file, std::string_view line);
