/*
 * Checks that a pool prepares its copies without enabling them, hands them out in order, and grows
 * when they run out.
 */
#include "ui/widgets/pool_template.h"

#include "engine_test.h"
#include "platform/scene/view.h"

#include <gmock/gmock.h>

namespace
{
struct Appearing_Row : Component
{
	// The count belongs to the class and is not reset between tests, so a further test with this
	// row has to allow for what was counted before.
	static inline int appeared = 0;
	void Enabled() override { ++appeared; }
};
// Registers the class so that a template can name it.
const Component_Class<Appearing_Row> registered;
}

TEST_F(Engine_Test, PoolShowsNoCopyBeforeItIsNeeded)
{
	const auto row = ParseTemplate("import Game\nNode { classes: [\"Appearing_Row\"] }");
	Pool_Template<Appearing_Row> pool(row, SceneRoot(), 3);
	EXPECT_EQ(Appearing_Row::appeared, 0);
	pool.GetFirstAvailable();
	EXPECT_EQ(Appearing_Row::appeared, 1);
}

TEST_F(Engine_Test, PoolReusesItsCopiesInOrder)
{
	const Node parent = NewNode("rows", SceneRoot());
	Pool_Template<Node> pool(ParseTemplate("import Game\nNode {}"), parent, 1);
	const Node first = pool.GetFirstAvailable();
	EXPECT_TRUE(first.IsActive());
	// The pool was made with one copy, so this request makes it grow.
	const Node second = pool.GetFirstAvailable();
	EXPECT_TRUE(second.IsActive());
	EXPECT_THAT(pool.GetActiveTemplates(), testing::ElementsAre(first, second));

	pool.Release(first);
	// The parent is no copy of this pool, so releasing it must leave it active.
	pool.Release(parent);
	EXPECT_TRUE(parent.IsActive());
	EXPECT_EQ(pool.GetFirstAvailable(), first);
	EXPECT_TRUE(first.IsActive());

	pool.ReleaseAll();
	// A copy destroyed from outside is passed over, and the next free one is given.
	first.Destroy();
	EXPECT_EQ(pool.GetFirstAvailable(), second);
}
