#include "platform/data/json.h"
#include "platform/data/storage.h"

#include <algorithm>
#include <filesystem>
#include <gtest/gtest.h>
#include <regex>
#include <set>

namespace fs = std::filesystem;

namespace
{
// The build refuses a text that lacks a language, so one look at the keys serves all of them.
std::set<std::string> KnownKeys()
{
	std::set<std::string> keys;
	for (const auto& entry : fs::directory_iterator("content/texts"))
	{
		if (entry.path().extension() != ".json")
			continue;
		const json::Value texts = json::Parse(ReadText(entry.path()));
		for (const auto& [key, text] : texts.Members())
			keys.insert(key);
	}
	return keys;
}
}

TEST(Texts, HoldEveryKeyThatTheGameAsksFor)
{
	const auto known = KnownKeys();
	const std::regex asked("\"(#[A-Za-z0-9][\\w-]+)\"");
	const std::regex colour("#([0-9A-Fa-f]{3,4}|[0-9A-Fa-f]{6}|[0-9A-Fa-f]{8})");
	for (const char* folder : {"src", "resources", "content/bundles"})
		for (const auto& entry : fs::recursive_directory_iterator(folder))
		{
			const bool isRead = entry.is_regular_file() && entry.path().extension() != ".svg";
			const std::string source = isRead ? ReadText(entry.path()) : "";
			for (std::sregex_iterator match(source.begin(), source.end(), asked), end; match != end; ++match)
			{
				const std::string key = (*match)[1];
				if (std::regex_match(key, colour))
					continue;
				// The code adds the rest to a key that ends with "_", as in "#book_tag_".
				const auto next = known.lower_bound(key);
				const bool found = next != known.end() && (key.ends_with('_') ? next->starts_with(key) : *next == key);
				EXPECT_TRUE(found) << key << " of " << entry.path() << " belongs into content/texts";
			}
		}
}

TEST(Texts, NameTheTagsOfTheBooks)
{
	const auto known = KnownKeys();
	for (const char* name : {"book_list.json", "{language}_exclusive.json", "{language}_novell.json"})
	{
		const json::Value list = json::Parse(ReadText(fs::path("content/bundles/lobby_book_lists/{language}") / name));
		ASSERT_FALSE(list["books"].Items().empty());
		for (const auto& book : list["books"].Items())
		{
			auto tags = book["previewTags"].Items();
			tags.push_back(book["keyTag"]);
			for (const auto& tag : tags)
				EXPECT_TRUE(known.contains("#book_tag_" + tag.To<std::string>())) << tag.To<std::string>();
		}
	}
}

// French has a space before these marks. It must be a non-breaking one, or a line could begin with a question mark.
TEST(Texts, KeepFrenchMarksBesideTheirWords)
{
	const std::regex loose("\"fr\": \"[^\"]*( [?!:;]| »|« )[^\"]*\"");
	for (const char* folder : {"content/texts", "content/bundles", "backend/data"})
		for (const auto& entry : fs::recursive_directory_iterator(folder))
		{
			const std::string source = entry.path().extension() == ".json" ? ReadText(entry.path()) : "";
			for (std::sregex_iterator match(source.begin(), source.end(), loose), end; match != end; ++match)
				ADD_FAILURE() << match->str() << " of " << entry.path() << " needs an unbreakable blank";
		}
}
