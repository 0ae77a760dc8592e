#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <map>
#include <regex>

// The layers of src/, from the bottom up. Folders of one layer may include each other, but nothing from a layer above.
TEST(Floors, NobodyIncludesWhatLiesAbove)
{
	const std::vector<std::vector<std::string>> floors = {
		{"platform"},
		{"core"},
		{"net"},
		{"assets"},
		{"ui"},
		// The player's data.
		{"accounts", "books", "broadcasts", "player", "reports", "sound", "wallet"},
		{"shop"},
		{"story"},
		// The other screens.
		{"closet", "lobby", "onboarding", "passes", "settings", "social", "tasks"},
		// Features that exist only for a time.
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
