/*
 * Steps particle effects through frames of chosen length and checks how many particles live, how
 * they move and what is drawn. Particles are born during a frame, so after Play the tests step the
 * engine, often by Frame(0), before they look at Living. Counts are given as ranges where chance
 * or frame timing can shift them.
 */
#include "platform/scene/particles.h"

#include "platform/app/clock.h"
#include "screen_test.h"

#include <algorithm>

using testing::AllOf;
using testing::Each;
using testing::Field;
using testing::Ge;
using testing::Le;
using testing::SizeIs;

TEST_F(Engine_Test, AnEffectPlaysWhileItIsShown)
{
	// Rate times lifetime gives the number living: 10 * 1, hence 9 to 11. The inner effect would
	// reach 300 in three seconds and is held at 30.
	const Particles effect(Make(R"(Particles {
		active: false; rate: 10; lifetime: "1,1"
		Particles { objectName: "below"; rate: 100; greatestCount: 30; lifetime: "9,9" }
	})"));
	const Particles below(effect.Find("below"));
	Advance(1);
	EXPECT_THAT(effect.Living(), SizeIs(0));

	effect.SetActive(true);
	Advance(3);
	EXPECT_THAT(effect.Living(), SizeIs(AllOf(Ge(9), Le(11))));
	EXPECT_THAT(below.Living(), SizeIs(30));
	Advance(7200);
	EXPECT_THAT(effect.Living(), SizeIs(AllOf(Ge(1), Le(11)))) << "a long frame leaves as many as a short one";

	// With false the effects inside go on; without an argument they stop too. Stopping ends births
	// only, and living particles finish their time.
	effect.Stop(false);
	EXPECT_FALSE(effect.IsPlaying());
	EXPECT_TRUE(below.IsPlaying());
	Advance(1.1);
	EXPECT_THAT(effect.Living(), SizeIs(0));
	effect.Stop();
	effect.Clear();
	EXPECT_FALSE(below.IsPlaying());
	EXPECT_THAT(below.Living(), SizeIs(0));

	effect.Play();
	Advance(0.5);
	EXPECT_THAT(below.Living(), SizeIs(30));
	effect.SetActive(false);
	EXPECT_THAT(below.Living(), SizeIs(0));
	effect.SetActive(true);
	// Showing the effect starts it, but stopped before the next frame it bears nothing.
	effect.Stop();
	Advance(1);
	EXPECT_THAT(below.Living(), SizeIs(0)) << "the code may keep it from playing";
}

TEST_F(Engine_Test, ABurstComesAtOnceAndEnds)
{
	// 20 at once and 100 * 0.1 = 10 more make 30. After 0.4 none has reached the shortest life of
	// 0.5; after 1.0 all are past 0.1 + 0.8 = 0.9.
	const Particles burst(Make(R"(Particles {
		playsWhenShown: false; sizeDelta: "200x100"; pivot: "0,0"
		burst: 20; rate: 100; duration: 0.1; lifetime: "0.5,0.8"; speed: "300,500"; direction: 90
	})"));
	Advance(1);
	EXPECT_FALSE(burst.IsPlaying());

	burst.Play();
	engine->Frame(0);
	EXPECT_THAT(burst.Living(), SizeIs(20));
	for (const Particle& particle : burst.Living())
	{
		EXPECT_TRUE(Rect({}, {200, 100}).Contains(particle.position));
		EXPECT_NEAR(particle.velocity.x, 0, 0.01);
		EXPECT_THAT(particle.velocity.y, AllOf(Ge(300), Le(500)));
	}
	Advance(0.4);
	EXPECT_THAT(burst.Living(), SizeIs(30));
	EXPECT_FALSE(burst.IsPlaying());
	Advance(0.6);
	EXPECT_THAT(burst.Living(), SizeIs(0));

	burst.SetRate(0);
	burst.SetLifetime(2, 2);
	burst.SetSpeed(100, 100);
	burst.Play();
	engine->Frame(0);
	EXPECT_THAT(burst.Living(), Each(Field(&Particle::velocity, Field(&Vec2::y, testing::FloatNear(100, 0.01f)))));
}

TEST_F(Engine_Test, AnEffectMayBeginFull)
{
	const Particles snow(Make(R"(Particles {
		place: "fill"; rate: 10; beginsFull: true; lifetime: "4,8"; speed: "100,100"; direction: -90
	})"));
	// A hundredth of a second is enough for about 10 * 6 = 60, with ages spread as if the effect
	// had long been running.
	engine->Frame(0.01);
	EXPECT_THAT(snow.Living(), SizeIs(AllOf(Ge(40), Le(75))));
	const auto [youngest, oldest] = std::ranges::minmax(snow.Living(), {}, &Particle::age);
	EXPECT_LT(youngest.age, 1);
	EXPECT_GT(oldest.age, 3);
}

namespace
{
struct Wind : Component
{
	void LateUpdate() override
	{
		for (Particle& particle : GetNode().Get<Particles>().Living())
			particle.velocity = {600, 0};
	}
};
}

TEST_F(Engine_Test, CodeMayMoveEachParticle)
{
	const Particles leaves(Make("Particles { burst: 3; rate: 0; lifetime: '5,5'; pull: '0,-100' }"));
	engine->Frame(0);
	// The fall is -100 * 1 * 1 / 2 = -50, the exact path under a steady pull.
	engine->Frame(1);
	EXPECT_THAT(leaves.Living(), Each(Field(&Particle::position, Vec2(0, -50))));
	leaves.Clear();
	leaves.Add<Wind>();
	leaves.Play();
	engine->Frame(0);
	// Wind set the velocity at the end of the frame before, so x is 600 * 0.5 = 300, while the
	// pull gives -100 * 0.25 / 2 = -12.5.
	engine->Frame(0.5);
	EXPECT_THAT(leaves.Living(), Each(Field(&Particle::position, Vec2(300, -12.5))));
}

TEST_F(Screen_Test, ParticlesAreDrawnWhereTheyAre)
{
	// Screen gives a number that stands for the picture, and only equality counts.
	const std::size_t empty = Screen();
	const Particles dot(Make("Particles { burst: 1; rate: 0; lifetime: '9,9'; size: '400,400'; colors: ['red'] }"));
	engine->Frame(0);
	const std::size_t red = Screen();
	EXPECT_NE(red, empty);
	dot.SetColor({0, 1, 0, 1});
	engine->Frame(0);
	EXPECT_NE(Screen(), red);
	dot.SetColor({1, 0, 0, 1});
	engine->Frame(0);
	EXPECT_EQ(Screen(), red);
	dot.Clear();
	// Clearing shows at once, without a frame between.
	EXPECT_EQ(Screen(), empty);

	// A later particle is drawn over the first one.
	for (int i = 0; i < 2; ++i)
	{
		dot.Play();
		engine->Frame(0);
		EXPECT_EQ(Screen(), red);
	}
}
