/*
 * Checks which sounds the game makes in answer to notifications, mixer switches and story
 * commands. The fixture brings the game to the lobby and takes the sounds object from its scene.
 * The tests then look either at the clip that is playing or at the samples that come out. After a
 * restart both the sounds object and the mixer mediator have to be fetched again, because they
 * belong to the new scene.
 */
#include "sound/game_sounds.h"

#include "core/notification_wait.h"
#include "game_test.h"
#include "platform/app/frame.h"
#include "story/scene/story_music.h"
#include "tone.h"
#include "ui/widgets/button_id.h"

namespace
{
struct Sounds : Game_Test
{
	Ref<Game_Sounds> sounds;

	Sounds()
	{
		StartGameAndGoToLobby();
		sounds = scene.GetDown<Game_Sounds>();
	}
	std::string Sound() const { return sounds->lobbySounds->IsPlaying() ? sounds->lobbySounds->GetClip().Name() : ""; }
	bool IsAnythingHeard()
	{
		// Lets half a second pass before looking, so each call also moves the playing clips on.
		Advance(0.5);
		return std::ranges::any_of(HeardSound(), [](float sample) { return sample != 0; });
	}
};
}

TEST_F(Sounds, ButtonsClickAndTheLobbyHasItsMusic)
{
	EXPECT_TRUE(sounds->lobbyMusic->IsPlaying());
	Advance(100);
	EXPECT_TRUE(sounds->lobbyMusic->IsPlaying()) << "it goes round and round";

	EXPECT_EQ(Sound(), "");
	// With the second member set to true the press makes no click; the same button without it
	// does.
	facade.SendNotification(ButtonClickInfo::ButtonClick, ButtonClickInfo{"lobby.play", true});
	EXPECT_EQ(Sound(), "");
	facade.SendNotification(ButtonClickInfo::ButtonClick, ButtonClickInfo{"lobby.play"});
	EXPECT_EQ(Sound(), "ClickButton");
	facade.SendNotification(Mediator_AudioClip::RoleDecorationSelected);
	EXPECT_EQ(Sound(), "ClickRoleDecorationButton");
	facade.SendNotification(Mediator_AudioClip::RewardFlyFinishAudio);
	EXPECT_EQ(Sound(), "RewardFlyFinish");
	Advance(5);
	EXPECT_EQ(Sound(), "");

	// No time passes between the two readings, so an equal position shows that a request for music
	// that already plays doesn't start it over.
	const std::int64_t before = sounds->lobbyMusic->Sample();
	facade.SendNotification(Mediator_AudioClip::PlayLobbyBGM);
	EXPECT_EQ(sounds->lobbyMusic->Sample(), before);
	facade.SendNotification(Mediator_AudioClip::StopLobbyBGM);
	EXPECT_FALSE(sounds->lobbyMusic->IsPlaying());
}

TEST_F(Sounds, TheSwitchSilencesAllButCalls)
{
	// Takes a pointer to a member, so that the same call works on the new sounds object after the
	// restart. The clip loops, as it is too short to last through the checks that follow.
	const auto play = [this](Ref<Player_Audio_Source> Game_Sounds::* player) {
		(*sounds.*player)->AddAudioClip(Rising(44100));
		(*sounds.*player)->ChangeClip("rising", 0, 0, true);
	};
	play(&Game_Sounds::musicPlayer);
	auto* music = &Get<Mediator_Music_Mixer_Group>(facade);
	EXPECT_TRUE(IsAnythingHeard());
	music->Mute();
	EXPECT_FALSE(IsAnythingHeard());
	music->Unmute();
	EXPECT_TRUE(IsAnythingHeard());
	music->SetMusicEnabled(false);
	EXPECT_FALSE(IsAnythingHeard());
	// Muting and the player's switch are separate states: the end of a mute must not bring back
	// music that was switched off.
	music->Mute();
	music->Unmute();
	EXPECT_FALSE(IsAnythingHeard());

	EndGame();
	StartGameAndGoToLobby();
	sounds = scene.GetDown<Game_Sounds>();
	music = &Get<Mediator_Music_Mixer_Group>(facade);
	play(&Game_Sounds::musicPlayer);
	EXPECT_FALSE(music->IsMusicEnabled());
	EXPECT_FALSE(IsAnythingHeard());
	// Calls pass the music switch but not a mute, so both are tried on them while the music is
	// off.
	play(&Game_Sounds::audioCallsPlayer);
	EXPECT_TRUE(IsAnythingHeard());
	music->Mute();
	EXPECT_FALSE(IsAnythingHeard()) << "an advert silences calls too";
	music->Unmute();
	EXPECT_TRUE(IsAnythingHeard());
	// The call has to stop first, otherwise the last check could hear it instead of the music.
	sounds->audioCallsPlayer->Stop();
	EXPECT_FALSE(IsAnythingHeard());
	music->SetMusicEnabled(true);
	EXPECT_TRUE(IsAnythingHeard());
}

TEST_F(Sounds, TheStoryChangesItsMusic)
{
	const Player_Audio_Source& player = *sounds->musicPlayer;
	sounds->musicPlayer->AddAudioClip(Rising(44100, "Rain"));
	Command_Play_Music command(facade);
	std::vector<std::string> heard;
	const Observer_Notification observer(facade, {"StoryMusicTrackChanged", "TryToContinueStory"},
		[&heard](const Notification& notification) { heard.emplace_back(notification.name); });
	// The first name differs from the clip's only in case, the second has no clip. Both must lift
	// the block and send the same two notifications, or the story would stand still for want of a
	// track.
	for (const char* track : {"rain", "snow"})
	{
		SetStoryIsBlockedBySomethingProxy(facade, "PlayMusic");
		VO_Play_Music_Cmd_Data data;
		data.trackName = track;
		command.Execute(data);
		EXPECT_FALSE(GetStoryBlockedReasonOrNull(facade));
		EXPECT_THAT(std::exchange(heard, {}), testing::ElementsAre("StoryMusicTrackChanged", "TryToContinueStory"));
		Advance(1.5);
		EXPECT_EQ(player.audioSource->GetClip().Name(), "Rain");
		EXPECT_EQ(player.audioSource->volume, 1);
	}
	// This is the report about "snow"; "rain" is found without one.
	EXPECT_EQ(TakeProblems().size(), 1);
}
