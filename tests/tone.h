#pragma once

#include "platform/sound/audio.h"

#include <cstring>

// A clip whose samples rise evenly from 0 on all channels, so that what is heard tells the position in the clip. 44,100
// samples are a second.
inline Clip Rising(int samples, std::string_view name = "rising", int channels = 2)
{
	std::string file;
	const auto add = [&file](auto number) { file.append(reinterpret_cast<const char*>(&number), sizeof number); };
	const auto size = std::uint32_t(samples * channels * 2);
	file += "RIFF";
	add(36 + size);
	file += "WAVEfmt ";
	add(std::uint32_t(16));
	add(std::uint16_t(1));
	add(std::uint16_t(channels));
	add(std::uint32_t(44100));
	add(std::uint32_t(44100 * channels * 2));
	add(std::uint16_t(channels * 2));
	add(std::uint16_t(16));
	file += "data";
	add(size);
	for (int i = 0; i < samples; ++i)
		for (int channel = 0; channel < channels; ++channel)
			add(std::int16_t(16384. * i / samples));
	return Clip::Read(std::move(file), name);
}
