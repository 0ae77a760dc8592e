/*
 * Runs three decorative animations in small scenes and looks at them at chosen moments: a glare
 * over a button, a notice that slides in and out, and a panel moved by a restart button. The
 * checks rest on sums of the Advance calls, so a change to one step shifts the later ones too.
 */
#include "ui/effects/animated_effects.h"

#include "engine_test.h"

TEST_F(Engine_Test, AGlareGlidesOverAButtonNowAndThen)
{
	const Node button = Make(R"(Node {
		property real animationDelay: 5
		property real animationTime: 1
		property real animationCycleTime: 2
		property string ease: "linear"
		classes: ["Animation_Action_Button"]
		Node { objectName: "from"; anchoredPosition: "-200,0" }
		Node { objectName: "to"; anchoredPosition: "200,0" }
		Image { objectName: "glare" }
	})");
	const Node glare = button.Find("glare");
	EXPECT_FALSE(glare.IsActive());
	Advance(4);
	button.SetActive(false);
	Advance(4);
	button.SetActive(true);
	// Hiding must reset the delay of 5 seconds. If it went on from the first 4, the glare would
	// have appeared by now.
	Advance(4.9);
	EXPECT_FALSE(glare.IsActive()) << "the delay begins anew";

	// 5.5 s after showing, half of the one-second glide is done, so the glare is midway between
	// -200 and 200.
	Advance(0.6);
	EXPECT_TRUE(glare.IsActive());
	EXPECT_NEAR(glare.Position().x, 0, 60);
	Advance(0.8);
	EXPECT_FALSE(glare.IsActive());
	// This is 8.45 s after showing. The first glide ended at 6 and the cycle time of 2 counts from
	// there, so the next runs from 8 to 9. Counted from the start, it would run from 7 to 8 and
	// the glare would be hidden here.
	Advance(2.15);
	EXPECT_TRUE(glare.IsActive());
}

TEST_F(Engine_Test, ANoticeSlidesInAndOut)
{
	const Node view = Make(R"(Node {
		classes: ["Panel_Animated_Notification"]
		Node { objectName: "fadeIn" }
		Node { objectName: "fadeOut"; anchoredPosition: "0,300" }
		Node { objectName: "panel"; active: false; anchoredPosition: "0,300"; Text { objectName: "notificationMessage" } }
	})");
	const Node panel = view.Find("panel");
	const auto notice = view.Get<Panel_Animated_Notification>();
	notice->FadeIn("Saved");
	EXPECT_EQ(Text(panel.Child(0)).GetText(), "Saved");
	Advance(0.3);
	EXPECT_EQ(panel.Position(), Vec2(0, 0));
	Advance(3);
	notice->FadeIn("Saved again");
	// The second message starts the stay anew: 7.5 s after the first one the panel is still in
	// place.
	Advance(4.2);
	EXPECT_EQ(panel.Position(), Vec2(0, 0));
	Advance(0.5);
	EXPECT_FALSE(panel.IsActive());
}

TEST_F(Engine_Test, TheRestartButtonTurnsAndMovesThePanel)
{
	const Node view = Make(R"(Node {
		classes: ["Animation_Restart_Button"]
		Node { objectName: "buttonsPanel"; anchoredPosition: "20,0" }
		Node { objectName: "restartButton" }
	})");
	const auto button = view.Get<Animation_Restart_Button>();
	button->FadeIn();
	Advance(0.4);
	EXPECT_EQ(view.Child(0).Position(), Vec2(20, -100));
	EXPECT_EQ(view.Child(1).Rotation(), 90);
	// A repeated fade-in must not take the moved place for the resting one, or the fade-out would
	// end at -100 instead of 0.
	button->FadeIn();
	button->FadeOut();
	Advance(0.4);
	EXPECT_EQ(view.Child(0).Position(), Vec2(20, 0));
	EXPECT_EQ(view.Child(1).Rotation(), 0);
}
