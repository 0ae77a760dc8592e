#pragma once

#include <string>
#include <vector>

// The files in the player's data folder whose records couldn't be read since the last call.
std::vector<std::string> TakeDamagedRecords();
