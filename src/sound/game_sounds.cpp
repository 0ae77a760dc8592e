/*
 * Connects the sound sources of the start scene to the facade. Each of the four mediators is made
 * with the scene's Game_Sounds and keeps the sources that it needs. Notifications make
 * Mediator_AudioClip play clips by name on the lobby's two sources, while
 * Mediator_Music_Mixer_Group silences sources without stopping them.
 */
#include "sound/game_sounds.h"

#include "core/made_at_start.h"
#include "platform/data/storage.h"
#include "platform/scene/view.h"
#include "ui/widgets/button_id.h"

static const Component_Class<Game_Sounds> registered;
static const Made_At_Start<Mediator_AudioClip, Game_Sounds> sounds;
static const Made_At_Start<Mediator_Music_Player, Game_Sounds> musicPlayer;
static const Made_At_Start<Mediator_Music_Mixer_Group, Game_Sounds> musicSwitch;
static const Made_At_Start<Mediator_Audio_Calls_Player, Game_Sounds> callsPlayer;

namespace
{
// Whether the player wants to hear anything: 1 or 0.
constexpr char music_key[] = "MusicDecibels";
}

void Game_Sounds::Parts(View_Parts& parts)
{
	parts("lobbySounds", lobbySounds);
	parts("lobbyMusic", lobbyMusic);
	parts("musicPlayer", musicPlayer);
	parts("audioCallsPlayer", audioCallsPlayer);
}

Mediator_AudioClip::Mediator_AudioClip(const Game_Sounds& game, Facade& facade)
	: Mediator(Name, facade), sounds(game.lobbySounds), music(game.lobbyMusic)
{
	Hear(ButtonClickInfo::ButtonClick, [this](const ButtonClickInfo& click) {
		if (!click.IsIgnoreGeneralAudio)
			Play("ClickButton");
	});
	Hear(RoleDecorationSelected, [this] { Play("ClickRoleDecorationButton"); });
	Hear(RewardFlyFinishAudio, [this] { Play("RewardFlyFinish"); });
	Hear(PlayLobbyBGM, [this] { PlayMusic(); });
	Hear(StopLobbyBGM, [this] { music->Stop(); });
}

const Clip& Mediator_AudioClip::GetClip(const std::string& name)
{
	// One lookup both finds and reserves the entry. Whatever LoadClip returns is kept, even an
	// empty clip, so a name is loaded only once.
	const auto [place, isNew] = audioClips.try_emplace(name);
	if (isNew)
		place->second = LoadClip(name);
	return place->second;
}

void Mediator_AudioClip::Play(const std::string& name)
{
	sounds->SetClip(GetClip(name));
	sounds->Play();
}

void Mediator_AudioClip::PlayMusic()
{
	// A second request must not start the music again from its beginning.
	if (music->IsPlaying())
		return;
	music->SetClip(GetClip("MainAudio"));
	music->isLooping = true;
	music->Play();
}

// Reads the audioSource of both players, which they add in Created, so they must have been created
// before. Without a stored setting, the music is on.
Mediator_Music_Mixer_Group::Mediator_Music_Mixer_Group(const Game_Sounds& game, Facade& facade)
	: Mediator(Name, facade),
	  group(game.musicPlayer->audioSource->group),
	  otherSources{game.lobbySounds, game.lobbyMusic},
	  calls(game.audioCallsPlayer->audioSource),
	  isMusicEnabled(preferences::GetInt(music_key, 1) == 1)
{
	Apply(isMusicEnabled);
}

void Mediator_Music_Mixer_Group::SetMusicEnabled(bool isEnabled)
{
	isMusicEnabled = isEnabled;
	Apply(isEnabled);
	preferences::SetInt(music_key, isEnabled);
}

// Leaves isMusicEnabled alone, so that Unmute can return to it: with the switch off, only the
// calls come back. Mutes aren't counted, and one Unmute ends several.
void Mediator_Music_Mixer_Group::Mute() const
{
	Apply(false);
	calls->isMuted = true;
}

void Mediator_Music_Mixer_Group::Unmute() const
{
	Apply(isMusicEnabled);
	calls->isMuted = false;
}

void Mediator_Music_Mixer_Group::Apply(bool isHeard) const
{
	// 0 decibels leaves the level as it is; -80 scales it to a ten-thousandth.
	group->decibels = isHeard ? 0 : -80;
	for (const Ref<Audio_Source>& source : otherSources)
		source->isMuted = !isHeard;
}
