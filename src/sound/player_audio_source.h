#pragma once

#include "platform/app/task.h"
#include "platform/net/assets.h"
#include "platform/sound/audio.h"

#include <map>
#include <optional>

struct Settings_Sound
{
	// The values that everything shares.
	static const Settings_Sound& Shared() { return *LoadRecord<Settings_Sound>("sound"); }

	// The time from silence to full volume, in seconds.
	float musicFadeDuration = 0.6f;

	static void Fields(auto&& field, auto& record) { field("musicFadeDuration", record.musicFadeDuration); }
};

// Plays the music of the stories, and their calls: one clip at a time, which fades into the next. It knows its clips by
// name, in any letter case. A new request replaces the one before.
class Player_Audio_Source : public Component
{
public:
	// Called in each frame in which a clip plays, with its position in seconds.
	std::function<void(float)> changeCurrentTimeEvent;
	// Called with true when the clip comes to its end, and with false when it is moved away from there.
	std::function<void(bool)> changeIsCompletedEvent;
	// Called when a clip has reached its end by playing. A looping clip never does.
	std::function<void()> audioHasReachedTheEndEvent;

	void Created() override;
	void Update() override;

	// Under its own name. Of two with the same name, the first counts.
	void AddAudioClip(const Clip& clip);
	// Logs an error when there is no such clip.
	Clip GetClipByName(std::string_view clipName) const;
	// Forgets all clips. The one that plays goes on.
	void Clear() { clips.clear(); }

	// Without a duration, fades take what the settings say. An unknown clip changes nothing.
	void ChangeClip(std::string_view newClipName, std::optional<float> fadeOutDuration,
		std::optional<float> fadeInDuration, bool isLooping);
	// While the last clip is still fading out, this is the volume that the next one gets.
	void FadeToTargetVolume(float targetVolume, std::optional<float> duration = {});
	Task<> FadeToTargetVolumeAsync(float targetVolume, std::optional<float> duration = {});

	void Play();
	void Pause();
	void Resume() { Play(); }
	void Repeat();
	void Stop();
	void StopAndClear(bool fadeOut);

	// A part of the clip, from 0 to 1.
	void SetCurrentClipProgress(float value);
	float CurrentClipTotalTime() const { return float(audioSource->GetClip().Seconds()); }
	// The place of its last sample.
	std::int64_t MaxTimeSamples() const { return std::max<std::int64_t>(audioSource->GetClip().Samples() - 1, 0); }
	bool IsCompleted() const { return isCompleted; }

	Ref<Audio_Source> audioSource;

private:
	Task<> ChangeTo(
		Clip next, std::optional<float> fadeOutDuration, std::optional<float> fadeInDuration, bool isLooping);
	Task<> FadeOutAndStop();
	void Fade();
	void SetIsCompleted(bool completed);

	// By their names in lower case.
	std::map<std::string, Clip> clips;
	bool isPlaying = false;
	bool isCompleted = false;

	// The running fade.
	std::optional<float> fadeTargetVolume;
	float fadeDuration = 0;
	bool previousClipIsFadingOut = false;
	float nextClipTargetVolume = 1;
	// Grows with each change of the clip, and with each stop. A change that is no longer the latest ends early.
	int latestChange = 0;
};
