/*
 * Decodes sound files from memory and hands out their samples as stereo. Clip::Read() unpacks a
 * short clip at once and keeps the file's bytes of a long one, which each Clip_Reader then decodes
 * through a Sound_File of its own. Positions count samples per channel, while the sizes of pieces
 * count single values, two per sample.
 */
#include "platform/qt/program_files.h"
#include "platform/sound/clip_reader.h"

#include <algorithm>
#include <cstring>

namespace
{
constexpr std::int64_t longest_unpacked_seconds = 5;
}

Sound_File::Sound_File(std::string_view content) : content(content)
{
	SF_VIRTUAL_IO memory = {
		.get_filelen = [](void* self) { return sf_count_t(static_cast<Sound_File*>(self)->content.size()); },
		.seek =
			[](sf_count_t offset, int from, void* self) {
				auto& memory = *static_cast<Sound_File*>(self);
				const auto size = sf_count_t(memory.content.size());
				const sf_count_t start = from == SEEK_SET ? 0 : from == SEEK_CUR ? memory.place : size;
				// The place stays between 0 and the size, so the substr() in the read call can't
				// throw; at the end it gives an empty piece.
				return memory.place = std::clamp<sf_count_t>(start + offset, 0, size);
			},
		.read =
			[](void* to, sf_count_t size, void* self) {
				auto& memory = *static_cast<Sound_File*>(self);
				const std::string_view piece = memory.content.substr(std::size_t(memory.place), std::size_t(size));
				std::memcpy(to, piece.data(), piece.size());
				memory.place += sf_count_t(piece.size());
				return sf_count_t(piece.size());
			},
		.write = [](const void*, sf_count_t, void*) { return sf_count_t(0); },
		.tell = [](void* self) { return static_cast<Sound_File*>(self)->place; },
	};
	file = sf_open_virtual(&memory, SFM_READ, &info, this);
}

Clip Clip::Read(std::string content, std::string_view name)
{
	const Sound_File file(content);
	if (!file)
		return {};
	const auto data = std::make_shared<Data>();
	data->name = name;
	data->samples = file.info.frames;
	data->channels = file.info.channels;
	data->rate = file.info.samplerate;
	// At a rate of 44100, up to 220500 samples per channel are unpacked.
	if (file.info.frames <= longest_unpacked_seconds * file.info.samplerate)
	{
		data->unpacked.resize(std::size_t(file.info.frames * file.info.channels));
		// The decoder may deliver fewer samples than the header promises, so the count that it
		// returns is the one kept.
		data->samples = sf_readf_float(file.file, data->unpacked.data(), file.info.frames);
	}
	else
		data->content = std::move(content);
	Clip clip;
	clip.data = data;
	return clip;
}

std::string Clip::Name() const
{
	return data ? data->name : std::string();
}

double Clip::Seconds() const
{
	return data ? double(data->samples) / data->rate : 0;
}

std::int64_t Clip::Samples() const
{
	return data ? data->samples : 0;
}

Clip LoadClip(std::string_view name)
{
	static const Program_Files sounds = ProgramFiles(":/sounds/");
	auto content = ReadProgramFile(sounds, name);
	return content ? Clip::Read(std::move(*content), name) : Clip();
}

// The clip must not be empty. Sharing its data keeps the bytes alive that the Sound_File only
// views.
Clip_Reader::Clip_Reader(const Clip& clip)
	: clip(clip.data), file(clip.data->content.empty() ? nullptr : std::make_unique<Sound_File>(clip.data->content))
{}

void Clip_Reader::Seek(std::int64_t sample)
{
	next = sample;
	if (file)
		sf_seek(file->file, next, SEEK_SET);
}

std::size_t Clip_Reader::Read(std::span<float> piece, bool isLooping)
{
	std::size_t filled = ReadOn(piece);
	// A clip shorter than the piece is repeated: 1000 samples fill 8192 values with four whole
	// passes of 2000 and 192 values of a fifth. A pass that yields nothing ends the loop, which
	// would otherwise never stop.
	while (isLooping && filled < piece.size())
	{
		Seek(0);
		const std::size_t more = ReadOn(piece.subspan(filled));
		if (more == 0)
			break;
		filled += more;
	}
	return filled;
}

std::size_t Clip_Reader::ReadOn(std::span<float> piece)
{
	const std::int64_t wanted = std::min(std::int64_t(piece.size()) / 2, clip->samples - next);
	const std::int64_t got = file ? sf_readf_float(file->file, piece.data(), wanted) : wanted;
	if (!file)
		std::copy_n(clip->unpacked.data() + next * clip->channels, got * clip->channels, piece.data());
	next += got;
	// Mono samples lie in the front of the piece and are doubled from the back, so that none is
	// overwritten before it is read: a, b becomes a, a, b, b.
	if (clip->channels == 1)
		for (auto i = std::size_t(got); i-- > 0;)
			piece[2 * i] = piece[2 * i + 1] = piece[i];
	return std::size_t(got) * 2;
}
