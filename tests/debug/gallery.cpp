/*
 * Opens the gallery of views, picks an entry and leaves it again. One test takes the localization
 * away in between, another taps every button of a sample window and expects it to stay.
 */
#include "debug/gallery.h"

#include "platform/scene/touch.h"
#include "platform/scene/ui.h"
#include "ui/widgets/text_widgets.h"
#include "window_test.h"

TEST_F(Engine_Test, TheGalleryShowsTheChosenView)
{
	const Node gallery = Instantiate(LoadTemplate("UIGallery"), SceneRoot());
	const Node stage = gallery.Find("stage");
	engine->Frame(0.1);
	for (const Node& entry : gallery.GetAllDown<Button>())
		if (Text(entry.Find("name")).GetText() == "UIStyle")
			TapOn(entry);
	EXPECT_TRUE(stage.IsActive());
	EXPECT_TRUE(stage.Find("shownView/UIStyle"));

	// The last button of the stage closes the view, which is removed and not just hidden.
	TapOn(stage.GetAllDown<Button>().back());
	EXPECT_FALSE(stage.IsActive());
	EXPECT_EQ(stage.Find("shownView").ChildCount(), 0);
}

TEST_F(Window_Test, TheGalleryKeepsItsTextsWhenTheGameLeavesIt)
{
	const Node gallery = Instantiate(LoadTemplate("UIGallery"), SceneRoot());
	const auto show = [&](const std::string& name) {
		for (const auto& row : gallery.GetAllDown<Row_View>())
			if (row->name.GetText() == name)
				TapOn(row->GetNode());
	};
	// Without this proxy the game has no texts of its own, so the gallery has to supply the one
	// for #button_ok.
	facade.RemoveProxy(Proxy_Localization::Name);
	show("UIStyle");
	TapOn(gallery.Find("stage").GetAllDown<Button>().back());
	EXPECT_EQ(ToLocalized("#button_ok"), "OK");
}

TEST_F(Engine_Test, AWindowInTheGalleryIsOnlyLookedAt)
{
	OpenSample("UIPanel_Common_Message", SceneRoot());
	engine->Frame(0.1);
	const Node view = SceneRoot().Find("UIPanel_Common_Message");
	for (const Button& button : view.GetAllDown<Button>())
		engine->Tap(button.ToWorld({}));
	EXPECT_TRUE(view.IsActive());
}
