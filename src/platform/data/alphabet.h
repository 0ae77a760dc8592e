#pragma once

#include <string>
#include <string_view>
#include <vector>

// Groups names by their first letter and sorts them as a dictionary of the language does. Chinese names are grouped by
// their sound.

struct Letter_Group
{
	std::string letter;
	// Indexes into the given list.
	std::vector<int> names;
};

std::vector<Letter_Group> GroupByLetter(const std::vector<std::string>& names, std::string_view language);
