#include "sound/game_sounds.h"

#include "core/logger.h"
#include "platform/data/storage.h"
#include "ui/widgets/button_id.h"

namespace
{
// Whether the player wants to hear anything: 1 or 0.
constexpr char music_key[] = "MusicDecibels";
}

Mediator_AudioClip::Mediator_AudioClip(Ref<Audio_Source> sounds, Ref<Audio_Source> music, Facade& facade)
	: Mediator(Name, facade), sounds(std::move(sounds)), music(std::move(music))
{
	Hear(Topic<ButtonClickInfo>{ButtonClickInfo::ButtonClick}, [this](const ButtonClickInfo& click) {
		if (!click.IsIgnoreGeneralAudio)
			Play("ClickButton");
	});
	Hear({"RoleDecorationSelected"}, [this] { Play("ClickRoleDecorationButton"); });
	Hear({"RewardFlyFinishAudio"}, [this] { Play("RewardFlyFinish"); });
	Hear({PlayLobbyBGM}, [this] { PlayMusic(); });
	Hear({StopLobbyBGM}, [this] { this->music->Stop(); });
}

void Mediator_AudioClip::HandleNotification(const Notification& notification)
{
	try
	{
		Mediator::HandleNotification(notification);
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error);
	}
}

const Clip& Mediator_AudioClip::GetClip(const std::string& name)
{
	const auto [place, isNew] = audioClips.try_emplace(name);
	if (isNew)
		place->second = LoadClip(name);
	return place->second;
}

void Mediator_AudioClip::Play(const std::string& name)
{
	const Clip& clip = GetClip(name);
	if (!clip)
		return;
	sounds->SetClip(clip);
	sounds->Play();
}

void Mediator_AudioClip::PlayMusic()
{
	if (music->IsPlaying())
		return;
	music->SetClip(GetClip("MainAudio"));
	music->isLooping = true;
	music->Play();
}

Mediator_Music_Mixer_Group::Mediator_Music_Mixer_Group(
	std::shared_ptr<Mixer_Group> group, std::vector<Ref<Audio_Source>> otherSources, Facade& facade)
	: Mediator(Name, facade),
	  group(std::move(group)),
	  otherSources(std::move(otherSources)),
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

void Mediator_Music_Mixer_Group::Apply(bool isHeard) const
{
	group->decibels = isHeard ? 0 : -80;
	for (const Ref<Audio_Source>& source : otherSources)
		source->isMuted = !isHeard;
}
