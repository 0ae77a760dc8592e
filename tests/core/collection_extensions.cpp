/*
 * Checks list helpers, the comparison and merging of maps, and a dictionary that JSON stores as
 * two parallel lists.
 */
#include "core/lists/collection_extensions.h"

#include "core/lists/serialized_dictionary.h"
#include "platform/data/json.h"

#include <gmock/gmock.h>
#include <map>

TEST(Collection_Extensions, ListsAreAskedAndFilled)
{
	std::vector<std::string> list{"Anna"};
	EXPECT_TRUE(ContainsIgnoreCase(list, "ANNA"));
	EXPECT_FALSE(ContainsIgnoreCase(list, "Ann"));
	EXPECT_TRUE(AddIfNotPresent(list, "anna"));
	EXPECT_FALSE(AddIfNotPresent(list, "Anna"));
	EXPECT_THAT(list, testing::ElementsAre("Anna", "anna"));
	// Ignores case, and keeps the order and repetitions of what is left.
	EXPECT_THAT(Except({"a", "B", "a", "c"}, {"b", "C"}), testing::ElementsAre("a", "a"));
	// The arguments are the first term, the step and the number of terms.
	EXPECT_EQ(GetArithmeticalProgression(2, 3, 4), 2 + 5 + 8 + 11);
}

TEST(Collection_Extensions, MapsAreComparedAndMerged)
{
	using Map = std::map<std::string, int>;
	const Map origin{{"a", 1}, {"b", 2}, {"same", 5}};
	const Map compared{{"b", 3}, {"c", 4}, {"same", 5}};
	EXPECT_EQ(CompareWith(origin, compared), (Map{{"b", 3}, {"c", 4}}));
	EXPECT_EQ(MergeWith(origin, compared), (Map{{"a", 1}, {"b", 3}, {"c", 4}, {"same", 5}}));
}

TEST(Collection_Extensions, MapsAreStoredAsLists)
{
	using Map = Orvane::Util::SerializedDictionary<std::string, int>;
	// Keys and values are paired by position. The second "a" replaces the value 1 by 2 but keeps
	// the place of the first, and "lost" is dropped for want of a value.
	const auto read = json::ReadRecord<Map>(R"({"keyData":["b","a","a","lost"],"valueData":[5,1,2]})").value();
	EXPECT_THAT(read.entries, testing::ElementsAre(testing::Pair("b", 5), testing::Pair("a", 2)));
	EXPECT_EQ(json::WriteRecord(read), R"({"keyData":["b","a"],"valueData":[5,2]})");
}
