/*
 * Runs particle effects through short stretches of time and checks when they start, where they
 * stand and how their particles move. The components come from the classes named in each template,
 * and the particles are read back through Living().
 */
#include "ui/effects/particle_effects.h"

#include "engine_test.h"

using testing::AllOf;
using testing::Each;
using testing::Field;
using testing::Gt;
using testing::Lt;
using testing::SizeIs;

TEST_F(Engine_Test, EffectsBeginOneAfterAnother)
{
	const Node view = Make(R"(Node {
		classes: ["Enabler_UI_Particles"]; active: false
		Particles { objectName: "particles" }
		Node { Particles { objectName: "particles" } }
		Particles { objectName: "particles" }
	})");
	// Counts active effects alone, so it tells how many have had their turn.
	const auto count = [&] { return view.GetAllDown<Particles>().size(); };
	view.SetActive(true);
	EXPECT_EQ(count(), 1);
	Advance(0.3);
	EXPECT_EQ(count(), 2);
	view.SetActive(false);
	// The row must not go on while the view is hidden. When it is shown again it starts from the
	// first effect.
	Advance(1);
	view.SetActive(true);
	EXPECT_EQ(count(), 1);
	Advance(0.5);
	EXPECT_EQ(count(), 3);
}

TEST_F(Engine_Test, AnEffectIsShownAndRunsOut)
{
	const Particles stars(Make("Particles { classes: ['Helper_Particles']; active: false; rate: 20 }"));
	const auto helper = stars.Get<Helper_Particles>();
	helper->Show(true);
	Advance(1);
	EXPECT_FALSE(stars.Living().empty());
	// Hiding stops new stars, but those already born live out their time. They are gone 1.1
	// seconds later, and the effect can then be shown anew.
	helper->Show(false);
	EXPECT_FALSE(stars.Living().empty());
	Advance(1.1);
	EXPECT_TRUE(stars.Living().empty());
	helper->Show(true);
	EXPECT_TRUE(stars.IsPlaying());
}

TEST_F(Engine_Test, AnEffectStandsBeforeTheCamera)
{
	const Node world = Make(R"(World {
		Camera { anchoredPosition: "3,15" }
		Particles { property real xCorrection: 1; property real yCorrection: -2; classes: ["Position_Particle"] }
	})");
	// The effect takes the place of the camera plus its own correction: 3 + 1 = 4 and 15 - 2 = 13.
	EXPECT_EQ(world.Child(1).WorldPosition(), Vec2(4, 13));
}

TEST_F(Engine_Test, HeartsDriftWithTheScrollView)
{
	const Node view = Make(R"(Node {
		classes: ["Controller_Fx_Hearts"]
		Scroll_View { objectName: "scrollRect"; sizeDelta: "500x500"; Node { sizeDelta: "500x90000" } }
		Particles { objectName: "particles"; burst: 9; rate: 0; lifetime: "99,99"; spin: "50,90" }
	})");
	const Particles hearts(view.Child(1));
	Advance(0.1);
	// The template asks for a spin of 50 to 90, yet hearts at rest do not turn: the controller
	// sets the spin from the scrolling.
	EXPECT_THAT(hearts.Living(), AllOf(SizeIs(9), Each(Field(&Particle::spin, 0))));
	// At 5000 a second the list moves at most 2500 in half a second, far from the end of its
	// 90000.
	view.Child(0).Get<Scroll_View>()->velocity = {0, 5000};
	Advance(0.5);
	const auto drifts = Field(&Particle::velocity, Field(&Vec2::y, AllOf(Gt(1), Lt(60))));
	EXPECT_THAT(hearts.Living(), Each(AllOf(drifts, Field(&Particle::spin, Lt(0)))));
}
