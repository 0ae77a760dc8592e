/*
 * Opens the gallery, taps the entry named UIStyle and expects that view on the stage. Another tap
 * must hide the stage and empty it.
 */
#include "engine_test.h"

#include "platform/ui.h"

TEST_F(Engine_Test, TheGalleryShowsTheChosenView)
{
	const Node gallery = Instantiate(LoadTemplate("UIGallery"), SceneRoot());
	const Node stage = gallery.Find("stage");
	const auto tap = [this](const Node& node) { engine->Tap(node.ToWorld({0, 0})); };
	engine->Frame(0.1);
	for (const Node& entry : gallery.GetAllDown<Button>())
		if (Text(entry.Find("name")).GetText() == "UIStyle")
			tap(entry);
	EXPECT_TRUE(stage.IsActive());
	EXPECT_TRUE(stage.Find("shownView/UIStyle"));

	// Takes the last button below the stage, so the closing button must come after those of the
	// shown view.
	tap(stage.GetAllDown<Button>().back());
	EXPECT_FALSE(stage.IsActive());
	EXPECT_EQ(stage.Find("shownView").ChildCount(), 0);
}
