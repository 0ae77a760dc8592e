#pragma once

#include "platform/data/json.h"

// A record whose file can't be read.
struct Damaged_Record
{
	std::string path;
	const json::Type* type = nullptr;
};
// Those that were found in the player's data folder since the last call.
std::vector<Damaged_Record> TakeDamagedRecords();
