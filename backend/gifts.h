#pragma once

#include "state_file.h"

#include <cstdint>
#include <vector>

// The latest gifts of flowers, which all players are told about. Several back ends share the file.
class Gifts
{
public:
	explicit Gifts(const std::filesystem::path& folder);

	void Add(const std::string& player, const std::string& book, int amount);
	// The number of the latest one; 0 before the first.
	std::int64_t Last() const;
	std::vector<json::object> After(std::int64_t number) const;
	void Forget(const std::string& player);

private:
	State_File file;
};
