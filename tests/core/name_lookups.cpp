/*
 * Checks the searches by name over lists of nodes, lists of components and maps. The three nodes
 * of the fixture differ mainly in letter case and stand in a fixed order, so the expected results
 * also tell which of several matches wins.
 */
#include "core/lists/name_lookups.h"

#include "engine_test.h"

using testing::ElementsAre;

namespace
{
struct Name_Lookups : Engine_Test
{
	const Node root = NewNode("root", SceneRoot());
	const std::vector<Node> list{NewNode("Harbour night", root), NewNode("harbour", root), NewNode("Harbour", root)};
};
}

TEST_F(Name_Lookups, FindTheFirstThatFits)
{
	EXPECT_EQ(GetByName(list, "Harbour"), list[2]);
	EXPECT_EQ(GetWithName(list, "HARBOUR"), list[1]);
	EXPECT_EQ(GetWithNameContaining(list, "night"), list[0]);
	EXPECT_FALSE(GetByName(list, "HARBOUR"));
	// Until here list[1] was the first match that ignores case; with it gone the search goes on to
	// list[2].
	list[1].Destroy();
	EXPECT_EQ(GetWithName(list, "harbour"), list[2]);
	EXPECT_FALSE(GetByName(list, "")) << "a destroyed object has no name";

	const std::map<std::string, int, std::less<>> ages{{"anna", 21}};
	EXPECT_EQ(GetWithCaseInsensitiveNameOrNull(ages, "ANNA"), 21);
	EXPECT_EQ(GetWithCaseInsensitiveNameOrNull(ages, "Otto"), 0);
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] No object with name found: otto"));
}

TEST_F(Name_Lookups, ComponentsAreFoundByTheirObject)
{
	struct Row : Component
	{};
	const std::vector<Ref<Row>> rows{list[0].Add<Row>(), list[1].Add<Row>()};
	EXPECT_EQ(GetByName(rows, "harbour"), rows[1]);
	root.SetActive(false);
	EXPECT_FALSE(GetFirstInactiveOrNull(rows)) << "the parent's switch does not count";
	list[1].SetActive(false);
	EXPECT_EQ(GetFirstInactiveOrNull(rows), rows[1]);

	Map_String_To_Component<Ref<Row>> map;
	// rows[0] is set twice under the same name, so the map ends with two entries, not three.
	for (const auto& row : {rows[0], rows[1], rows[0]})
		map.Set(row);
	EXPECT_EQ(map.values.size(), 2u);
	EXPECT_EQ(map["Harbour night"], rows[0]);
	EXPECT_FALSE(map.Contains("Harbour"));
}
