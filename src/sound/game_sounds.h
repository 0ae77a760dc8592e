#pragma once

#include "core/facade.h"
#include "sound/player_audio_source.h"

// The sounds of buttons and rewards, and the music of the lobby. Whoever wants one sends a notification.
class Mediator_AudioClip : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_AudioClip";
	static constexpr Topic<> PlayLobbyBGM{"PlayLobbyBGM"};
	static constexpr Topic<> StopLobbyBGM{"StopLobbyBGM"};

	Mediator_AudioClip(Ref<Audio_Source> sounds, Ref<Audio_Source> music, Facade& facade);

	// A sound that fails must not stop the button that makes it.
	void HandleNotification(const Notification& notification) override;

private:
	// None when the program lacks it.
	const Clip& GetClip(const std::string& name);
	// Cuts off the one before.
	void Play(const std::string& name);
	void PlayMusic();

	const Ref<Audio_Source> sounds;
	const Ref<Audio_Source> music;
	std::map<std::string, Clip> audioClips;
};

// The player's switch for all sound. It turns down the music of the stories and silences the other sources.
class Mediator_Music_Mixer_Group : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Music_Mixer_Group";

	Mediator_Music_Mixer_Group(
		std::shared_ptr<Mixer_Group> group, std::vector<Ref<Audio_Source>> otherSources, Facade& facade);

	bool IsMusicEnabled() const { return isMusicEnabled; }
	void SetMusicEnabled(bool isEnabled);
	// Silence for a while, as during an advert: the switch stays where it is.
	void Mute() const { Apply(false); }
	void Unmute() const { Apply(isMusicEnabled); }

private:
	void Apply(bool isHeard) const;

	const std::shared_ptr<Mixer_Group> group;
	const std::vector<Ref<Audio_Source>> otherSources;
	bool isMusicEnabled;
};

class Mediator_Audio_Source_Player : public Mediator
{
public:
	Mediator_Audio_Source_Player(std::string name, Ref<Player_Audio_Source> player, Facade& facade)
		: Mediator(std::move(name), facade), player(std::move(player))
	{}

	const Ref<Player_Audio_Source> player;
};

// The music of the stories, and of windows that have their own.
class Mediator_Music_Player : public Mediator_Audio_Source_Player
{
public:
	static constexpr char Name[] = "Mediator_Music_Player";
	Mediator_Music_Player(Ref<Player_Audio_Source> player, Facade& facade)
		: Mediator_Audio_Source_Player(Name, std::move(player), facade)
	{}
};

// The calls that people of a story make.
class Mediator_Audio_Calls_Player : public Mediator_Audio_Source_Player
{
public:
	static constexpr char Name[] = "Mediator_Audio_Calls_Player";
	Mediator_Audio_Calls_Player(Ref<Player_Audio_Source> player, Facade& facade)
		: Mediator_Audio_Source_Player(Name, std::move(player), facade)
	{}
};
