/*
 * Reads the sources as text and checks that each Fields function names the members of the record
 * around it. The test finds the line where Fields begins, joins its body, and collects the members
 * between the record's braces by their indentation. It therefore depends on how the sources are
 * laid out.
 */
#include "engine_test.h"

#include <regex>

namespace
{
using Lines = std::vector<std::string>;

Lines ReadLines(const std::filesystem::path& path)
{
	std::ifstream file(path);
	Lines lines;
	for (std::string line; std::getline(file, line);)
		lines.push_back(line);
	return lines;
}

// The members of the record around a line. `edge` is the indentation of the line and the members.
Lines MembersAround(const Lines& lines, std::size_t place, const std::string& edge)
{
	// With one tab as the edge, `int keys = 0;` gives "keys". A method doesn't match, because the
	// type may hold no parentheses.
	const std::regex member(edge + R"((?!static |using |friend |struct )[\w:][\w:<>,* ]* (\w+)(;| = .*|\{.*))");
	const std::string begin = edge.substr(1) + "{";
	const std::string end = edge.substr(1) + "}";
	while (lines[place] != begin)
		--place;
	Lines members;
	std::smatch match;
	for (; !lines[place].starts_with(end); ++place)
		if (std::regex_match(lines[place], match, member))
			members.push_back(match[1]);
	return members;
}
}

// A member that is missing in Fields isn't saved, and the player loses it.
TEST(Records, NameAllTheirMembers)
{
	const std::regex start(R"((\t+)static void Fields\(auto&& \w+, auto& (\w+)\).*)");
	int records = 0;
	for (const auto& entry : std::filesystem::recursive_directory_iterator(PROJECT_FOLDER "/src"))
	{
		if (!entry.is_regular_file())
			continue;
		const Lines lines = ReadLines(entry.path());
		std::smatch match;
		for (std::size_t i = 0; i < lines.size(); ++i)
		{
			if (!std::regex_match(lines[i], match, start))
				continue;
			++records;
			const std::string edge = match[1];
			const std::string record = match[2];
			std::string fields = lines[i];
			// A body on one line ends with its brace and needs no joining.
			for (std::size_t next = i + 1; !lines[i].ends_with('}') && lines[next] != edge + "}"; ++next)
				fields += lines[next];
			for (const std::string& member : MembersAround(lines, i, edge))
				EXPECT_TRUE(std::regex_search(fields, std::regex("\\b" + record + "\\." + member + "\\b")))
					<< entry.path().filename() << ": the record's Fields lack " << member;
		}
	}
	// If the pattern stopped matching, the loop would check nothing and pass.
	EXPECT_GT(records, 50);
}
