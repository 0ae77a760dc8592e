#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <map>
#include <regex>

// The floors of src/, from the ground up. Those of one floor may include each other, and nobody what lies above.
TEST(Floors, NobodyIncludesWhatLiesAbove)
{
	const std::vector<std::vector<std::string>> floors = {
		{"platform"},
		{"core"},
		{"net"},
		{"assets"},
		{"ui"},
		// What the player has and knows.
		{"accounts", "books", "broadcasts", "player", "reports", "sound", "wallet"},
		// What he buys.
		{"shop"},
		// What he reads.
		{"story"},
		// Where he is besides.
		{"closet", "lobby", "onboarding", "passes", "settings", "social", "tasks"},
		// What comes and goes.
		{"events", "offers"},
		{"analytics", "debug", "start"},
		{"main.cpp"},
	};
	std::map<std::string, std::size_t> floorOf;
	for (std::size_t floor = 0; floor < floors.size(); ++floor)
		for (const std::string& folder : floors[floor])
			floorOf[folder] = floor;
	const std::regex include("#include \"([^\"]+)\"");
	for (const auto& entry : std::filesystem::recursive_directory_iterator("src"))
	{
		if (!entry.is_regular_file())
			continue;
		const auto path = std::filesystem::relative(entry.path(), "src");
		const std::string folder = path.begin()->string();
		if (folder == "precompiled.h")
			continue;
		ASSERT_TRUE(floorOf.contains(folder)) << folder << " is on no floor";
		std::ifstream file(entry.path());
		std::smatch match;
		for (std::string line; std::getline(file, line);)
			if (std::regex_search(line, match, include))
			{
				const std::string included = match[1].str().substr(0, match[1].str().find('/'));
				EXPECT_LE(floorOf.at(included), floorOf.at(folder)) << path << " includes " << match[1];
			}
	}
}
