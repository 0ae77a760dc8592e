#pragma once

#include "platform/sound/audio.h"

#include <sndfile.h>
#include <span>
#include <vector>

// Lets libsndfile read a sound file from memory.
class Sound_File
{
public:
	explicit Sound_File(std::string_view content);
	Sound_File(const Sound_File&) = delete;
	Sound_File& operator=(const Sound_File&) = delete;
	~Sound_File() { sf_close(file); }

	// Whether it is a sound file that the game can play.
	explicit operator bool() const { return file && info.frames > 0 && (info.channels == 1 || info.channels == 2); }

	SF_INFO info = {};
	SNDFILE* file = nullptr;

private:
	std::string_view content;
	sf_count_t place = 0;
};

struct Clip::Data
{
	std::string name;
	// The file of a long clip, or the decoded samples of a short one. The other one is empty.
	std::string content;
	std::vector<float> unpacked;
	std::int64_t samples = 0;
	int channels = 1;
	int rate = 0;
};

// Reads the samples of a clip piece by piece, left and right in turn.
class Clip_Reader
{
public:
	explicit Clip_Reader(const Clip& clip);

	int Rate() const { return clip->rate; }
	std::int64_t Samples() const { return clip->samples; }

	void Seek(std::int64_t sample);
	// Fills the piece and returns how many values it has read. A looping clip always fills it.
	std::size_t Read(std::span<float> piece, bool isLooping);

private:
	std::size_t ReadOn(std::span<float> piece);

	std::shared_ptr<const Clip::Data> clip;
	std::unique_ptr<Sound_File> file;
	std::int64_t next = 0;
};
