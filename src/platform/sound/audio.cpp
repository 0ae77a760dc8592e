#include "platform/sound/audio.h"

#include "platform/app/async.h"
#include "platform/app/frame.h"
#include "platform/scene/view.h"
#include "platform/sound/clip_reader.h"

#define AL_ALEXT_PROTOTYPES
#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>

#include <algorithm>
#include <array>
#include <chrono>
#include <cmath>
#include <future>
#include <optional>

static const Component_Class<Audio_Source> registered;

namespace
{
// A clip is passed to OpenAL in pieces of a tenth of a second, and up to greatest_queue of them wait to be played: so a
// frame may take half a second before the music stutters.
constexpr std::size_t samples_of_piece = 4096;
constexpr std::size_t greatest_queue = 8;
constexpr int new_pieces_in_a_step = 2;

constexpr int heard_rate = 44100;

// The phone's sound device, or a silent one, which the game renders frame by frame.
class Device
{
public:
	explicit Device(bool mayBeHeard)
	{
		device = mayBeHeard ? alcOpenDevice(nullptr) : nullptr;
		isHeard = device != nullptr;
		if (!isHeard)
			device = alcLoopbackOpenDeviceSOFT(nullptr);
		const ALCint plain[] = {ALC_MAX_AUXILIARY_SENDS, 0, 0};
		const ALCint format[] = {ALC_FORMAT_CHANNELS_SOFT, ALC_STEREO_SOFT, ALC_FORMAT_TYPE_SOFT, ALC_FLOAT_SOFT,
			ALC_FREQUENCY, heard_rate, ALC_MAX_AUXILIARY_SENDS, 0, 0};
		context = alcCreateContext(device, isHeard ? plain : format);
		alcMakeContextCurrent(context);
	}
	Device(const Device&) = delete;
	Device& operator=(const Device&) = delete;
	~Device()
	{
		alcMakeContextCurrent(nullptr);
		alcDestroyContext(context);
		alcCloseDevice(device);
	}

	bool IsHeard() const { return isHeard; }
	// False once the sound server has ended or the device was unplugged.
	bool IsThere() const
	{
		ALCint isThere = 0;
		alcGetIntegerv(device, ALC_CONNECTED, 1, &isThere);
		return isThere != 0;
	}
	void Rest(bool rests) const { rests ? alcDevicePauseSOFT(device) : alcDeviceResumeSOFT(device); }
	void Render(std::span<float> samples) const
	{
		alcRenderSamplesSOFT(device, samples.data(), ALCsizei(samples.size() / 2));
	}

private:
	ALCdevice* device;
	ALCcontext* context;
	bool isHeard;
};

std::optional<Device> device;
// Opens the device on another thread: that takes a tenth of a second, or minutes when a sound server doesn't answer.
// OpenAL blocks all other calls meanwhile.
std::future<void> opening;

bool IsOpening(std::chrono::seconds patience = {})
{
	return opening.valid() && opening.wait_for(patience) != std::future_status::ready;
}

std::vector<Voice*> voices;
bool isResting = false;
// Seconds that the silent device has not played yet.
double owed = 0;
std::vector<float> heard;
}

// A clip while it plays.
class Voice
{
public:
	Voice(const Audio_Source& owner, std::int64_t from) : owner(owner), reader(owner.clip), skippedTo(from)
	{
		voices.push_back(this);
		// Begins at once, because the frame that opens a window may be long.
		if (!isResting && !IsOpening() && device)
			Step();
	}
	~Voice()
	{
		std::erase(voices, this);
		if (!source)
			return;
		// Fades out first, because a sound that breaks off clicks. Newer versions of OpenAL do that by themselves.
		alSourcef(source, AL_GAIN, 0);
		PostToMain(0.1, [source = source, buffers = std::to_array(buffers)] {
			alDeleteSources(1, &source);
			alDeleteBuffers(greatest_queue, buffers.data());
		});
	}

	bool HasEnded() const { return hasEnded; }

	std::int64_t Sample() const
	{
		if (hasEnded || skippedTo)
			return skippedTo.value_or(0);
		ALint played = 0;
		alGetSourcei(source, AL_SAMPLE_OFFSET, &played);
		return (firstSample + played) % reader.Samples();
	}

	// Moves the position on without playing anything. The next Step() continues from there.
	void Skip(double seconds)
	{
		if (hasEnded)
			return;
		const std::int64_t to = Sample() + std::llround(seconds * reader.Rate());
		hasEnded = !owner.isLooping && to >= reader.Samples();
		skippedTo = hasEnded ? 0 : to % reader.Samples();
	}

	void Step()
	{
		if (hasEnded)
			return;
		if (skippedTo)
			return Begin(*std::exchange(skippedTo, std::nullopt));
		// Asked before the queue is filled again: a source that has stopped by now has played all that it had.
		ALint state = 0;
		alGetSourcei(source, AL_SOURCE_STATE, &state);
		TakeBackPlayed();
		Queue();
		alSourcef(source, AL_GAIN, owner.Gain());
		if (state == AL_PLAYING)
			return;
		hasEnded = idle.size() == greatest_queue;
		if (!hasEnded)
			alSourcePlay(source);
	}

private:
	void Begin(std::int64_t from)
	{
		if (!source)
		{
			alGenSources(1, &source);
			alGenBuffers(greatest_queue, buffers);
			// Plays left and right as they are, not as heard from somewhere in a room.
			alSourcei(source, AL_DIRECT_CHANNELS_SOFT, AL_TRUE);
		}
		alSourceStop(source);
		alSourcei(source, AL_BUFFER, 0);
		idle.assign(std::begin(buffers), std::end(buffers));
		firstSample = from;
		reader.Seek(from);
		Step();
	}

	void TakeBackPlayed()
	{
		ALint count = 0;
		alGetSourcei(source, AL_BUFFERS_PROCESSED, &count);
		for (; count > 0; --count)
		{
			ALuint played = 0;
			ALint bytes = 0;
			alSourceUnqueueBuffers(source, 1, &played);
			alGetBufferi(played, AL_SIZE, &bytes);
			firstSample += bytes / ALint(2 * sizeof(float));
			idle.push_back(played);
		}
	}

	void Queue()
	{
		float piece[samples_of_piece * 2];
		for (int i = 0; i < new_pieces_in_a_step && !idle.empty(); ++i)
		{
			const std::size_t size = reader.Read(piece, owner.isLooping);
			if (size == 0)
				return;
			alBufferData(idle.back(), AL_FORMAT_STEREO_FLOAT32, piece, ALsizei(size * sizeof(float)), reader.Rate());
			alSourceQueueBuffers(source, 1, &idle.back());
			idle.pop_back();
		}
	}

	const Audio_Source& owner;
	Clip_Reader reader;
	ALuint source = 0;
	ALuint buffers[greatest_queue] = {};
	std::vector<ALuint> idle;
	// Where the first queued piece begins.
	std::int64_t firstSample = 0;
	std::optional<std::int64_t> skippedTo;
	bool hasEnded = false;
};

namespace
{
void StepVoices()
{
	for (Voice* voice : voices)
		voice->Step();
}
}

void StartSound()
{
	opening = std::async(std::launch::async, [] { device.emplace(true); });
}

void StepSound(double seconds)
{
	heard.clear();
	if (voices.empty() || isResting)
		return;
	const bool isOpening = IsOpening();
	if (!isOpening && !device)
		device.emplace(false);
	constexpr double longest_played = 0.25;
	if (isOpening || !device->IsThere() || (!device->IsHeard() && seconds > longest_played))
	{
		for (Voice* voice : voices)
			voice->Skip(seconds);
		return;
	}
	StepVoices();
	if (device->IsHeard())
		return;

	owed += seconds;
	const auto samples = std::llround(owed * heard_rate);
	owed -= double(samples) / heard_rate;
	heard.resize(std::size_t(samples) * 2);
	for (std::size_t played = 0; played < heard.size(); played += samples_of_piece)
	{
		device->Render(std::span(heard).subspan(played, std::min(samples_of_piece, heard.size() - played)));
		StepVoices();
	}
}

void RestSound(bool rests)
{
	isResting = rests;
	if (!IsOpening() && device && device->IsHeard())
		device->Rest(rests);
}

void EndSound()
{
	if (IsOpening(std::chrono::seconds(1)))
		return;
	device.reset();
	isResting = false;
	owed = 0;
	heard.clear();
}

const std::vector<float>& HeardSound()
{
	return heard;
}

Audio_Source::Audio_Source() = default;
Audio_Source::~Audio_Source() = default;

void Audio_Source::SetClip(const Clip& to)
{
	Stop();
	clip = to;
}

void Audio_Source::Play()
{
	if (voice)
		Stop();
	if (clip)
		voice = std::make_unique<Voice>(*this, sample);
}

void Audio_Source::Pause()
{
	sample = Sample();
	voice.reset();
}

void Audio_Source::Stop()
{
	voice.reset();
	sample = 0;
}

bool Audio_Source::IsPlaying() const
{
	return voice && !voice->HasEnded();
}

double Audio_Source::Seconds() const
{
	return clip ? double(Sample()) * clip.Seconds() / double(clip.Samples()) : 0;
}

std::int64_t Audio_Source::Sample() const
{
	return voice ? voice->Sample() : sample;
}

void Audio_Source::SetSample(std::int64_t to)
{
	const bool goesOn = IsPlaying();
	Stop();
	sample = std::clamp<std::int64_t>(to, 0, std::max<std::int64_t>(clip.Samples() - 1, 0));
	if (goesOn)
		Play();
}

float Audio_Source::Gain() const
{
	if (isMuted || group->decibels <= -80)
		return 0;
	return std::clamp(volume, 0.f, 1.f) * std::pow(10.f, group->decibels / 20);
}
