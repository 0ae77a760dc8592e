/*
 * Plays one clip at a time on a source of its own and fades between clips. Update does the work of
 * each frame: it moves the volume, then reports the position or the end of the clip. The tasks
 * only set a fade target and wait until Fade has cleared it. As a newer request can come during
 * that wait, they compare latestChange afterwards and give up if it has moved on.
 */
#include "sound/player_audio_source.h"

#include "core/logger.h"
#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"

#include <algorithm>
#include <cmath>

static const Component_Class<Player_Audio_Source> registered;

namespace
{
constexpr char log_channel[] = "Player_Audio_Source";
}

void Player_Audio_Source::Created()
{
	audioSource = GetNode().Add<Audio_Source>();
	// Starts silent, so the first clip has nothing to fade out and only fades in.
	audioSource->volume = 0;
}

void Player_Audio_Source::Update()
{
	// Comes before the check of isPlaying, since tasks wait for fades to finish even when nothing
	// plays.
	Fade();
	if (!isPlaying)
		return;
	if (audioSource->IsPlaying())
	{
		if (changeCurrentTimeEvent)
			changeCurrentTimeEvent(float(audioSource->Seconds()));
		return;
	}
	// The source has stopped although isPlaying is set, so the clip ran out. Pause and Stop clear
	// isPlaying themselves and don't lead here.
	SetIsCompleted(true);
	if (audioHasReachedTheEndEvent)
		audioHasReachedTheEndEvent();
}

void Player_Audio_Source::AddAudioClip(const Clip& clip)
{
	if (clip)
		clips.try_emplace(Culture().ToLower(clip.Name()), clip);
	else
		Logger_Orvane::LogError("Audio clip is empty", log_channel);
}

Clip Player_Audio_Source::GetClipByName(std::string_view clipName) const
{
	const auto found = clips.find(Culture().ToLower(clipName));
	if (found != clips.end())
		return found->second;
	Logger_Orvane::LogError(clipName.empty() ? "Audio clip name is null or empty"
											 : Format("Audio clip with the name «{0}» is not found", clipName),
		log_channel);
	return {};
}

void Player_Audio_Source::ChangeClip(std::string_view newClipName, std::optional<float> fadeOutDuration,
	std::optional<float> fadeInDuration, bool isLooping)
{
	if (const Clip next = GetClipByName(newClipName))
		Forget(ChangeTo(next, fadeOutDuration, fadeInDuration, isLooping));
}

Task<> Player_Audio_Source::ChangeTo(
	Clip next, std::optional<float> fadeOutDuration, std::optional<float> fadeInDuration, bool isLooping)
{
	const int change = ++latestChange;
	// Full volume, unless FadeToTargetVolume is called during the fade-out: after a call with 0.4,
	// the next clip rises to 0.4.
	nextClipTargetVolume = 1;
	previousClipIsFadingOut = true;
	co_await FadeToTargetVolumeAsync(0, fadeOutDuration);
	// If change 2 begins while change 1 fades out, both wait for the same fade. Then 1 finds
	// latestChange at 2 and ends, leaving previousClipIsFadingOut to the newer one.
	if (change != latestChange)
		co_return;
	previousClipIsFadingOut = false;
	// Play does nothing while this is set, so the new clip would not start.
	isPlaying = false;
	audioSource->SetClip(next);
	audioSource->isLooping = isLooping;
	SetCurrentClipProgress(0);
	Play();
	co_await FadeToTargetVolumeAsync(nextClipTargetVolume, fadeInDuration);
}

void Player_Audio_Source::FadeToTargetVolume(float targetVolume, std::optional<float> duration)
{
	if (previousClipIsFadingOut)
		nextClipTargetVolume = targetVolume;
	else
		Forget(FadeToTargetVolumeAsync(targetVolume, duration));
}

Task<> Player_Audio_Source::FadeToTargetVolumeAsync(float targetVolume, std::optional<float> duration)
{
	// There is one fade for all. A new target replaces the running one, and tasks that waited for
	// the old fade now wait for this.
	fadeTargetVolume = targetVolume;
	fadeDuration = duration.value_or(Settings_Sound::Shared().musicFadeDuration);
	if (fadeDuration <= 0 || Approximately(audioSource->volume, targetVolume))
	{
		audioSource->volume = targetVolume;
		fadeTargetVolume.reset();
	}
	else
		co_await Until([this] { return !fadeTargetVolume; });
}

void Player_Audio_Source::Fade()
{
	if (!fadeTargetVolume)
		return;
	// The duration is for the whole way from 0 to 1, so shorter ways take less time. With 0.6 s
	// and frames of 0.03 s the step is 0.05: from 0.4 to 1 takes about 12 frames, or 0.36 s.
	const float step = float(FrameTime()) / fadeDuration;
	const float left = *fadeTargetVolume - audioSource->volume;
	if (std::abs(left) > step)
		audioSource->volume += std::copysign(step, left);
	else
		audioSource->volume = *std::exchange(fadeTargetVolume, std::nullopt);
}

void Player_Audio_Source::Play()
{
	if (isPlaying || !audioSource->GetClip())
		return;
	audioSource->Play();
	isPlaying = true;
}

void Player_Audio_Source::Pause()
{
	if (std::exchange(isPlaying, false))
		audioSource->Pause();
}

void Player_Audio_Source::Repeat()
{
	SetCurrentClipProgress(0);
	Play();
}

void Player_Audio_Source::Stop()
{
	// Makes a change that is still fading out give up, or it would set its clip after the stop.
	++latestChange;
	previousClipIsFadingOut = false;
	isPlaying = false;
	audioSource->SetClip({});
}

void Player_Audio_Source::StopAndClear(bool fadeOut)
{
	Clear();
	if (fadeOut)
		Forget(FadeOutAndStop());
	else
		Stop();
}

Task<> Player_Audio_Source::FadeOutAndStop()
{
	const int change = ++latestChange;
	previousClipIsFadingOut = false;
	co_await FadeToTargetVolumeAsync(0);
	// A clip chosen during the fade must not be stopped by this older request.
	if (change == latestChange)
		Stop();
}

void Player_Audio_Source::SetCurrentClipProgress(float value)
{
	const std::int64_t samples = audioSource->GetClip().Samples();
	if (samples == 0)
		return;
	const double part = std::isfinite(value) ? std::clamp(value, 0.f, 1.f) : 0;
	// In a clip of 1000 samples, 0.5 gives sample 500. A value of 1 gives 1000, one past the last,
	// so SetIsCompleted moves the source to 999 instead.
	const auto sample = std::int64_t(double(samples) * part);
	if (sample < MaxTimeSamples())
		audioSource->SetSample(sample);
	SetIsCompleted(sample >= MaxTimeSamples());
}

void Player_Audio_Source::SetIsCompleted(bool completed)
{
	// Only a change is acted on and reported.
	if (std::exchange(isCompleted, completed) == completed)
		return;
	if (completed)
	{
		isPlaying = false;
		audioSource->Pause();
		audioSource->SetSample(MaxTimeSamples());
	}
	if (changeIsCompletedEvent)
		changeIsCompletedEvent(completed);
}
