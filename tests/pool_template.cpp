/*
 * Checks that a pool hands out its inactive copy before making another, and that a released copy
 * comes back first.
 */
#include "ui/pool_template.h"

#include "engine_test.h"

#include <gmock/gmock.h>

TEST_F(Engine_Test, PoolReusesItsCopiesInOrder)
{
	const Node parent = NewNode("rows", SceneRoot());
	Pool_Template<Node> pool(ParseTemplate("import Game\nNode {}"), parent, 1);
	const Node first = pool.GetFirstAvailable();
	EXPECT_FALSE(first.IsActive());
	EXPECT_EQ(pool.GetFirstAvailable(), first);

	first.SetActive(true);
	const Node second = pool.GetFirstAvailable();
	EXPECT_TRUE(second.IsActive());
	EXPECT_THAT(pool.GetActiveTemplates(), testing::ElementsAre(first, second));

	pool.Release(first);
	// The parent isn't one of the pool's copies, so releasing it must leave it active.
	pool.Release(parent);
	EXPECT_TRUE(parent.IsActive());
	EXPECT_EQ(pool.GetFirstAvailable(), first);

	pool.ReleaseAll();
	first.Destroy();
	EXPECT_EQ(pool.GetFirstAvailable(), second);
}
