/*
 * Checks the list and map helpers, among them that ContainsIgnoreCase compares whole entries and
 * that AddIfNotPresent minds the case.
 */
#include "core/collection_extensions.h"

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
}

TEST(Collection_Extensions, MapsAreComparedAndMerged)
{
	using Map = std::map<std::string, int>;
	const Map origin{{"a", 1}, {"b", 2}, {"same", 5}};
	const Map compared{{"b", 3}, {"c", 4}, {"same", 5}};
	// Gives keys that are new or have another value; "a", which compared lacks, is left out.
	EXPECT_EQ(CompareWith(origin, compared), (Map{{"b", 3}, {"c", 4}}));
	EXPECT_EQ(MergeWith(origin, compared), (Map{{"a", 1}, {"b", 3}, {"c", 4}, {"same", 5}}));
}
