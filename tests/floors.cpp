#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <map>
#include <regex>

// Calls go downwards: each folder of src/ includes only those on lower floors, and features include each other.
TEST(Floors, NobodyIncludesWhatLiesAbove)
{
	const std::map<std::string, int> floors = {
		{"platform", 0}, {"core", 1}, {"net", 2}, {"assets", 3}, {"ui", 4}, {"start", 6}, {"main.cpp", 7}};
	const auto floorOf = [&](const std::filesystem::path& path) {
		const auto found = floors.find(path.begin()->string());
		return found == floors.end() ? 5 : found->second;
	};
	const std::regex include("#include \"([^\"]+)\"");
	for (const auto& entry : std::filesystem::recursive_directory_iterator("src"))
	{
		if (!entry.is_regular_file())
			continue;
		const auto path = std::filesystem::relative(entry.path(), "src");
		std::ifstream file(entry.path());
		std::smatch match;
		for (std::string line; std::getline(file, line);)
			if (std::regex_search(line, match, include))
				EXPECT_LE(floorOf(match[1].str()), floorOf(path)) << path << " includes " << match[1];
	}
}
