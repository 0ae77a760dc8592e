/*
 * Taps a toggle and switches it from code, to check that its panel slides in and out and ends in
 * the right state.
 */
#include "ui/widgets/toggle_select_style.h"

#include "engine_test.h"

TEST_F(Engine_Test, AToggleLetsAPanelSlideOut)
{
	const Node view = Make(R"(Plain_Toggle {
		classes: ["ToggleSelectStyle"]
		sizeDelta: "100x100"
		Node { objectName: "selectedShowItem"; anchoredPosition: "0,-200" }
	})");
	const auto style = view.Get<ToggleSelectStyle>();
	const Node panel = view.Child(0);
	EXPECT_FALSE(panel.IsActive());

	engine->Tap(view.ToWorld({0, 0}));
	// A second tap is too early.
	Advance(0.1);
	engine->Tap(view.ToWorld({0, 0}));
	// The flag stays false while the panel is moving. Had the second tap counted, the panel would
	// not be open after the wait below.
	EXPECT_FALSE(style->animBool);
	Advance(0.2);
	EXPECT_TRUE(style->animBool);
	EXPECT_TRUE(panel.IsActive());
	EXPECT_EQ(panel.Alpha(), 1);
	EXPECT_EQ(panel.AnchoredPosition().y, -200);

	// Code may switch the toggle at any time.
	style->toggle.SetOn(false);
	Advance(0.1);
	// Two changes during a running slide: the last one decides, so the panel ends up hidden.
	style->toggle.SetOn(true);
	style->toggle.SetOn(false);
	Advance(0.3);
	EXPECT_FALSE(panel.IsActive());
	engine->Tap(view.ToWorld({0, 0}));
	Advance(0.3);
	// Slides that were cut short must not shift the resting place of the panel.
	EXPECT_EQ(panel.AnchoredPosition().y, -200);
}
