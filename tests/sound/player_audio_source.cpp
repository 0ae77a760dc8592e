/*
 * Checks how one player changes clips, fades, stops, and reports its progress. The fixture gives
 * it two clips of one second and collects its completion events as words. The tests then let time
 * pass and compare the source's clip and volume with what was asked for last. Requests overlap on
 * purpose, since a change of clip is still under way while it fades out the old one.
 */
#include "sound/player_audio_source.h"

#include "engine_test.h"
#include "tone.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace
{
struct Music_Player : Engine_Test
{
	// Must stay above the source, which is taken from it; members are initialised in the order of
	// their declaration.
	Player_Audio_Source& player = *NewNode("player", SceneRoot()).Add<Player_Audio_Source>();
	Audio_Source& source = *player.audioSource;
	std::vector<std::string> events;

	Music_Player()
	{
		player.AddAudioClip(Rising(44100, "Rain"));
		player.AddAudioClip(Rising(44100, "Waltz"));
		player.changeIsCompletedEvent = [this](bool completed) { events.push_back(completed ? "completed" : "not"); };
		player.audioHasReachedTheEndEvent = [this] { events.push_back("end"); };
	}
	std::string Playing() const { return source.IsPlaying() ? source.GetClip().Name() : ""; }
	void PlayAtOnce(std::string_view clip, bool isLooping = true)
	{
		// With both times at zero the change is finished when the call returns, so clip and volume
		// can be checked without a frame in between.
		player.ChangeClip(clip, 0, 0, isLooping);
		EXPECT_EQ(Playing(), clip);
		EXPECT_EQ(source.volume, 1);
	}
};
}

TEST_F(Music_Player, FadesFromOneTrackIntoTheNext)
{
	EXPECT_EQ(source.volume, 0);
	PlayAtOnce("Rain");
	// Empty times leave the length of the fades to the player, about 0.6 s each. At 0.3 s the old
	// track is at half volume, at 0.65 s the new one has just begun, and at 1.25 s it is at full
	// volume.
	player.ChangeClip("WALTZ", {}, {}, true);
	Advance(0.3);
	EXPECT_EQ(Playing(), "Rain");
	EXPECT_NEAR(source.volume, 0.5, 0.05);
	Advance(0.35);
	EXPECT_EQ(Playing(), "Waltz");
	EXPECT_LT(source.volume, 0.1);
	Advance(0.6);
	EXPECT_EQ(source.volume, 1);

	player.FadeToTargetVolume(0.5, 2);
	Advance(0.5);
	// The first fade has come from 1 down to about 0.875 after a quarter of its time. The newer
	// one rises slowly from there; had the older one gone on, the volume would be near 0.81.
	player.FadeToTargetVolume(1, 2);
	Advance(0.25);
	EXPECT_NEAR(source.volume, 0.875, 0.02) << "the newer fade counts";
}

TEST_F(Music_Player, WhoeverAsksLastIsHeard)
{
	PlayAtOnce("Rain");
	player.ChangeClip("Waltz", {}, {}, true);
	Advance(0.2);
	// Asks for silence while the old track still fades out. The clip changes all the same, but the
	// change must not raise the volume again.
	player.FadeToTargetVolume(0, 1);
	Advance(2);
	EXPECT_EQ(Playing(), "Waltz");
	EXPECT_EQ(source.volume, 0) << "it was silenced before it began";

	PlayAtOnce("Waltz");
	player.ChangeClip("Rain", {}, {}, true);
	Advance(0.2);
	// The request for "Rain" is still waiting for its fade, so this one has to cancel it. Two
	// seconds are more than it would need to come through.
	player.ChangeClip("Waltz", 0, 0, true);
	Advance(2);
	EXPECT_EQ(Playing(), "Waltz");
	player.ChangeClip("Rain", {}, {}, true);
	player.Stop();
	Advance(2);
	EXPECT_EQ(Playing(), "");

	// The next chapter may bring its music while that of the last one still fades out.
	PlayAtOnce("Rain");
	player.StopAndClear(true);
	Advance(0.2);
	EXPECT_EQ(Playing(), "Rain");
	// Added after the clearing was asked for but before the fade has ended, so the late clearing
	// must not take this clip away.
	player.AddAudioClip(Rising(44100, "Night"));
	player.ChangeClip("Night", {}, {}, true);
	Advance(2);
	EXPECT_EQ(Playing(), "Night");
	player.StopAndClear(true);
	Advance(2);
	EXPECT_EQ(Playing(), "");
	EXPECT_FALSE(player.GetClipByName("Night"));
	EXPECT_EQ(TakeProblems().size(), 1);
}

TEST_F(Music_Player, KeepsItsTrackWhenTheNextIsMissing)
{
	PlayAtOnce("Rain");
	player.ChangeClip("snow", {}, {}, true);
	player.ChangeClip("", {}, {}, true);
	player.AddAudioClip({});
	// Counts as the same name as "Rain". The clip that came first stays, as its 44100 samples
	// show, and no problem is reported for the second one.
	player.AddAudioClip(Rising(100, "RAIN"));
	Advance(2);
	EXPECT_EQ(Playing(), "Rain");
	EXPECT_EQ(source.volume, 1);
	EXPECT_EQ(player.GetClipByName("rain").Samples(), 44100);
	EXPECT_THAT(TakeProblems(),
		ElementsAre("[Player_Audio_Source] Audio clip with the name «snow» is not found",
			"[Player_Audio_Source] Audio clip name is null or empty", "[Player_Audio_Source] Audio clip is empty"));
}

TEST_F(Music_Player, ACallCanBePausedRepeatedAndDragged)
{
	std::vector<float> times;
	player.changeCurrentTimeEvent = [&times](float time) { times.push_back(time); };
	player.SetCurrentClipProgress(1);
	player.Repeat();
	EXPECT_THAT(events, IsEmpty()) << "there is no clip yet";

	PlayAtOnce("Rain", false);
	// The clip lasts exactly one second, so progress from 0 to 1 and time in seconds are the same
	// numbers below.
	EXPECT_EQ(player.CurrentClipTotalTime(), 1);
	Advance(0.5);
	EXPECT_NEAR(times.back(), 0.5, 0.01);
	player.Pause();
	times.clear();
	Advance(2);
	EXPECT_THAT(times, IsEmpty());
	// A position set during a pause holds: playing goes on from 0.75 and is at 0.95 after 0.2 s.
	player.SetCurrentClipProgress(0.75);
	player.Resume();
	Advance(0.2);
	EXPECT_THAT(events, IsEmpty());
	EXPECT_NEAR(times.back(), 0.95, 0.01);
	Advance(1);
	// A clip that plays to its end sends both events, completion first.
	EXPECT_THAT(std::exchange(events, {}), ElementsAre("completed", "end"));

	player.Repeat();
	EXPECT_EQ(Playing(), "Rain");
	Advance(0.1);
	player.SetCurrentClipProgress(1);
	Advance(1);
	// "not" comes from the repeat, which takes the completion back. Dragging to the end completes
	// the clip but sends no "end".
	EXPECT_THAT(std::exchange(events, {}), ElementsAre("not", "completed"));
	EXPECT_TRUE(player.IsCompleted());
	player.SetCurrentClipProgress(0.5);
	EXPECT_EQ(Playing(), "") << "a clip that was dragged back from its end rests";
}
