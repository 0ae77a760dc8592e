#pragma once

#include "core/facade.h"
#include "sound/player_audio_source.h"

// The sound sources of the start scene, for all that the player hears.
class Game_Sounds : public Component
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Audio_Source> lobbySounds;
	Ref<Audio_Source> lobbyMusic;
	Ref<Player_Audio_Source> musicPlayer;
	Ref<Player_Audio_Source> audioCallsPlayer;
};

// The sounds of buttons and rewards, and the music of the lobby. Features play them by sending a notification.
class Mediator_AudioClip : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_AudioClip";
	static constexpr Topic<> RoleDecorationSelected{"RoleDecorationSelected"};
	static constexpr Topic<> RewardFlyFinishAudio{"RewardFlyFinishAudio"};
	static constexpr Topic<> PlayLobbyBGM{"PlayLobbyBGM"};
	static constexpr Topic<> StopLobbyBGM{"StopLobbyBGM"};

	Mediator_AudioClip(const Game_Sounds& game, Facade& facade);

private:
	const Clip& GetClip(const std::string& name);
	// Cuts off the previous sound.
	void Play(const std::string& name);
	void PlayMusic();

	const Ref<Audio_Source> sounds;
	const Ref<Audio_Source> music;
	std::map<std::string, Clip> audioClips;
};

// The player's switch for music and clicks. Calls are heard all the same: he answers them, and has paid for most.
class Mediator_Music_Mixer_Group : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Music_Mixer_Group";

	Mediator_Music_Mixer_Group(const Game_Sounds& game, Facade& facade);

	bool IsMusicEnabled() const { return isMusicEnabled; }
	void SetMusicEnabled(bool isEnabled);
	// Silence for a while, as during an advert: the switch stays where it is.
	void Mute() const;
	void Unmute() const;

private:
	void Apply(bool isHeard) const;

	// The group of the story's music, which later sources can join. The other sources are muted one by one.
	const std::shared_ptr<Mixer_Group> group;
	const std::vector<Ref<Audio_Source>> otherSources;
	const Ref<Audio_Source> calls;
	bool isMusicEnabled;
};

// The music of the stories, and of windows that have their own.
class Mediator_Music_Player : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Music_Player";
	Mediator_Music_Player(const Game_Sounds& game, Facade& facade) : Mediator(Name, facade), player(game.musicPlayer) {}

	const Ref<Player_Audio_Source> player;
};

// The calls that a story's characters make.
class Mediator_Audio_Calls_Player : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Audio_Calls_Player";
	Mediator_Audio_Calls_Player(const Game_Sounds& game, Facade& facade)
		: Mediator(Name, facade), player(game.audioCallsPlayer)
	{}

	const Ref<Player_Audio_Source> player;
};
