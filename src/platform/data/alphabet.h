#pragma once

#include <string>
#include <string_view>
#include <vector>

// Names under the letters by which a reader looks for them, in the order of his dictionary: Chinese ones by their
// sound.

struct Letter_Group
{
	std::string letter;
	// Where they stand in the list that was given.
	std::vector<int> names;
};

std::vector<Letter_Group> GroupByLetter(const std::vector<std::string>& names, std::string_view language);
