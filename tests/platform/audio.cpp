/*
 * Plays ramps that rise from 0 to 0.5 through one Audio_Source, so that the loudness heard tells
 * which part of a clip is sounding. The tests start a clip with Play, let frames pass, and compare
 * the source's position and the samples of HeardSound with the time gone by.
 */
#include "engine_test.h"
#include "platform/app/frame.h"
#include "tone.h"

namespace
{
constexpr int second = 44100;
// A sound that is stopped fades out in the next frame.
constexpr int fading_samples = second / 60;

struct Audio : Engine_Test
{
	Audio_Source& source = *NewNode("source", SceneRoot()).Add<Audio_Source>();

	void Play(const Clip& clip, bool isLooping = false)
	{
		source.SetClip(clip);
		source.isLooping = isLooping;
		source.Play();
	}
	// An empty range has no greatest element to point to, so silence without samples counts as 0.
	static float Loudest() { return HeardSound().empty() ? 0 : *std::ranges::max_element(HeardSound()); }
};
}

TEST_F(Audio, EndsWithItsLastSample)
{
	// The second one is too long to be unpacked at once, and the third has one channel.
	for (const Clip& clip : {Rising(second), Rising(8 * second), Rising(second, "mono", 1)})
	{
		Play(clip);
		EXPECT_EQ(source.Sample(), 0);
		Advance(clip.Seconds() / 2);
		EXPECT_EQ(source.Sample(), clip.Samples() / 2);
		EXPECT_NEAR(source.Seconds(), clip.Seconds() / 2, 0.0001);
		EXPECT_NEAR(Loudest(), 0.25, 0.01);
		// Stops one frame short of the end, so that the next frame is the one that must end the
		// clip and set the position back to 0.
		Advance(clip.Seconds() / 2 - 1. / 60);
		EXPECT_TRUE(source.IsPlaying());
		Advance(1. / 60);
		EXPECT_FALSE(source.IsPlaying());
		EXPECT_EQ(source.Sample(), 0);
		Advance(2. / 60);
		EXPECT_EQ(Loudest(), 0);
	}
	Play({});
	EXPECT_FALSE(source.IsPlaying());
	EXPECT_FALSE(Clip::Read("no sound"));
	EXPECT_FALSE(LoadClip("../Start_Scene"));
}

TEST_F(Audio, ALoopHasNoSeam)
{
	for (const Clip& clip : {Rising(5000), Rising(6 * second + 77)})
	{
		Play(clip, true);
		std::int64_t sample = 0;
		int wrong = 0;
		while (sample < 2 * clip.Samples() + second)
		{
			engine->Frame(1. / 60);
			// A sample is a pair of values, one per channel, and the first is compared. A frame
			// has 44100 / 60 = 735 samples, so the seam after 5000 falls inside a frame.
			for (std::size_t i = 0; i < HeardSound().size(); i += 2, ++sample)
			{
				const double expected = 0.5 * double(sample % clip.Samples()) / double(clip.Samples());
				// The looping clip of the previous round still fades out in these first samples.
				wrong += sample >= fading_samples && std::abs(HeardSound()[i] - expected) > 0.001;
			}
		}
		EXPECT_EQ(wrong, 0) << clip.Samples();
		EXPECT_EQ(source.Sample(), sample % clip.Samples());
	}
}

TEST_F(Audio, FadesOutWhenItIsCutOff)
{
	Play(Rising(second));
	Advance(0.9);
	float before = HeardSound().back();
	EXPECT_GT(before, 0.4);
	source.Play();
	engine->Frame(1. / 60);
	float greatestStep = 0;
	// exchange returns the previous sample and stores this one, so `before` ends as the last
	// sample of the frame.
	for (const float sample : HeardSound())
		greatestStep = std::max(greatestStep, std::abs(sample - std::exchange(before, sample)));
	EXPECT_LT(greatestStep, 0.01);
	EXPECT_LT(before, 0.02);
}

TEST_F(Audio, GoesOnWhereItWasLeft)
{
	Play(Rising(2 * second));
	Advance(0.5);
	source.Pause();
	Advance(1);
	EXPECT_FALSE(source.IsPlaying());
	EXPECT_EQ(source.Sample(), second / 2);
	source.Play();
	Advance(0.5);
	EXPECT_EQ(source.Sample(), second);

	source.SetSample(second * 7 / 4);
	Advance(0.1);
	// 1.75 s + 0.1 s = 1.85 s of a ramp that takes 2 s.
	EXPECT_NEAR(Loudest(), 0.5 * 1.85 / 2, 0.001);
	// Play goes on after Pause, but starts over when the source is already playing.
	source.Play();
	Advance(0.1);
	EXPECT_EQ(source.Sample(), second / 10) << "it plays again from the beginning";

	engine->SetPaused(true);
	Advance(1);
	EXPECT_EQ(source.Sample(), second / 10);
	engine->SetPaused(false);
	source.Stop();
	EXPECT_EQ(source.Sample(), 0);
	source.SetSample(second);
	source.Play();
	Advance(0.1);
	EXPECT_EQ(source.Sample(), second + second / 10);
}

TEST_F(Audio, ALongFrameMovesItAsFar)
{
	Play(Rising(6 * second), true);
	engine->Frame(100);
	// 100 s are 16 rounds of 6 s, and 4 s more.
	EXPECT_EQ(source.Sample(), 4 * second);
	Advance(0.5);
	EXPECT_NEAR(Loudest(), 0.5 * 4.5 / 6, 0.001);
	source.isLooping = false;
	engine->Frame(100);
	EXPECT_FALSE(source.IsPlaying());
}

TEST_F(Audio, IsAsLoudAsItsVolumeAndItsGroupSay)
{
	Play(Rising(100), true);
	const auto loudness = [this] {
		// A change takes a moment, so that it doesn't crackle.
		Advance(0.1);
		return Loudest();
	};
	const float full = loudness();
	EXPECT_NEAR(full, 0.5, 0.01);
	source.volume = 0.5;
	EXPECT_NEAR(loudness(), full / 2, 0.01);
	Audio_Source& other = *NewNode("other", SceneRoot()).Add<Audio_Source>();
	source.group = other.group;
	other.group->decibels = -20;
	// -20 decibels are a tenth, and the volume of 0.5 still counts: 0.5 / 10 = 1 / 20.
	EXPECT_NEAR(loudness(), full / 20, 0.01);
	other.group->decibels = -80;
	EXPECT_EQ(loudness(), 0);
	other.group->decibels = 0;
	source.isMuted = true;
	EXPECT_EQ(loudness(), 0);
	source.isMuted = false;
	EXPECT_GT(loudness(), 0);
	source.GetNode().Destroy();
	EXPECT_EQ(loudness(), 0);
}
