#pragma once

#include "platform/net/bundle.h"
#include "platform/scene/scene.h"

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>

// Music and sounds. Without a sound device they take the same time and end in the same way.

// A loaded sound: Ogg, WAV or MP3, mono or stereo. Copies are handles to the same one; it lives as long as somebody
// holds it. A short one is decoded at once, a long one while it plays.
class Clip
{
public:
	Clip() = default;
	// Reads the content of a sound file; none when it isn't one.
	static Clip Read(std::string content, std::string_view name = {});

	explicit operator bool() const { return data != nullptr; }
	bool operator==(const Clip&) const = default;

	std::string Name() const;
	double Seconds() const;
	// The number of samples in each channel.
	std::int64_t Samples() const;

private:
	friend class Clip_Reader;
	struct Data;
	std::shared_ptr<const Data> data;
};

template <>
struct Asset_Type<Clip>
{
	static constexpr Asset_Kind kind = Asset_Kind::clip;
	static Clip Read(const Asset& asset) { return Clip::Read(asset.Bytes(), asset.Name()); }
};

// A sound of the program, by its name; none when there isn't one.
Clip LoadClip(std::string_view name);

// Sources whose volume is changed together.
struct Mixer_Group
{
	// 0 leaves the sources as they are, -80 silences them.
	float decibels = 0;
};

// Plays one clip at a time. In a view it is the class of an element: classes: ["Audio_Source"].
class Audio_Source : public Component
{
public:
	Audio_Source();
	~Audio_Source() override;

	const Clip& GetClip() const { return clip; }
	// Replaces the clip. The source stops and goes back to the beginning.
	void SetClip(const Clip& to);

	// Plays from the current position. A clip that is already playing starts again.
	void Play();
	void Pause();
	// Stops and goes back to the beginning.
	void Stop();
	// False after the end of a clip that doesn't loop.
	bool IsPlaying() const;

	double Seconds() const;
	std::int64_t Sample() const;
	void SetSample(std::int64_t to);

	bool isLooping = false;
	// From 0 to 1.
	float volume = 1;
	bool isMuted = false;
	// The source's own group, until it joins that of another one.
	std::shared_ptr<Mixer_Group> group = std::make_shared<Mixer_Group>();

private:
	friend class Voice;
	float Gain() const;

	Clip clip;
	std::int64_t sample = 0;
	// Null when the source is paused or stopped.
	std::unique_ptr<class Voice> voice;
};
