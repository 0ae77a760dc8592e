/*
 * Reads and writes bundles, which are zip archives, and computes the hash that names a version.
 * Opening one lists its entries and builds a table of lower-case names, through which both forms
 * of Find go; Read then unpacks a single asset by its position in the archive. WriteBundle applies
 * the same rules for paths and kinds as the reader, so a path it refuses would also be refused on
 * opening.
 */
#include "platform/net/bundle_file.h"

#include <algorithm>
#include <array>
#include <fstream>
#include <openssl/evp.h>
#include <zip.h>

namespace
{
// Far above any asset of the game: a small file can't claim the phone's whole memory.
constexpr std::uint64_t largest_asset = 256 << 20;

// The day takes the lowest five bits, the month the next four and the years since 1980 the rest,
// so 33 is year 0, month 1, day 1.
constexpr zip_uint16_t first_day_of_zip = (1 << 5) | 1; // 1 January 1980: bundles don't know when they were made.

// Changes only A to Z and leaves the bytes of other UTF-8 letters alone. Keys and the names looked
// up must both pass through it to match.
std::string Lower(std::string_view text)
{
	std::string lower(text);
	std::ranges::transform(lower, lower.begin(), [](char c) { return c >= 'A' && c <= 'Z' ? char(c + 32) : c; });
	return lower;
}

// To the game, names of assets are only keys, but a tool that unpacks a bundle makes files of them.
bool IsSafe(std::string_view path)
{
	if (path.empty() || path.find('\\') != path.npos ||
		std::ranges::any_of(path, [](unsigned char c) { return c < 32; }))
		return false;

	// The bound includes the size itself so that a slash at the end is noticed: "a/" gives the
	// part "a", then an empty part at 2, and is refused.
	for (std::size_t start = 0; start <= path.size();)
	{
		const auto end = std::min(path.find('/', start), path.size());
		const auto part = path.substr(start, end - start);
		if (part.empty() || part == "." || part == "..")
			return false;
		start = end + 1;
	}
	return true;
}

// Expects a lower-case ending with its dot. An unknown or empty one counts as text.
Asset_Kind KindOf(std::string_view ending)
{
	constexpr std::pair<std::string_view, Asset_Kind> kinds[] = {
		{".png", Asset_Kind::picture},
		{".jpg", Asset_Kind::picture},
		{".ogg", Asset_Kind::clip},
		{".wav", Asset_Kind::clip},
		{".mp3", Asset_Kind::clip},
		{".ttf", Asset_Kind::font},
		{".otf", Asset_Kind::font},
		{".asset", Asset_Kind::record},
	};
	const auto kind = std::ranges::find(kinds, ending, &std::pair<std::string_view, Asset_Kind>::first);
	return kind == std::end(kinds) ? Asset_Kind::text : kind->second;
}

std::string Reason(zip_error_t* error)
{
	// The message belongs to the error, so it is copied before the error is released.
	std::string reason = zip_error_strerror(error);
	zip_error_fini(error);
	return reason;
}

zip_t* OpenArchive(const std::filesystem::path& file, int flags)
{
	int code = 0;
	if (zip_t* archive = zip_open(file.c_str(), flags, &code))
		return archive;

	zip_error_t error;
	zip_error_init_with_code(&error, code);
	throw Bundle_Error(file.string() + " is no bundle: " + Reason(&error));
}
}

Bundle_File::Bundle_File(const std::filesystem::path& file)
	: path(file), archive(OpenArchive(file, ZIP_RDONLY), zip_discard)
{
	const auto count = std::uint64_t(zip_get_num_entries(archive.get(), 0));
	assets.reserve(count);
	for (std::uint64_t position = 0; position < count; ++position)
	{
		const char* stored = zip_get_name(archive.get(), position, 0);
		const std::string_view path = stored ? stored : "";
		if (path.ends_with('/')) // Zip tools list folders too.
			continue;
		if (!IsSafe(path))
			throw Bundle_Error(file.string() + " holds an asset with an unsafe name");

		const auto name = path.substr(path.rfind('/') + 1);
		// Without a dot, rfind gives the largest number and min turns it into the whole length.
		// "Shows/Locket.asset" gets the path "shows/locket.asset", the name "Locket" and the kind
		// record; "Shows/Locket" has an empty ending and is a text.
		const auto ending = std::min(name.rfind('.'), name.size());
		assets.push_back(
			{Lower(path), std::string(name.substr(0, ending)), KindOf(Lower(name.substr(ending))), position});
		// Paths are compared in lower case, so "A.png" and "a.png" count as the same one.
		if (!places.emplace(assets.back().path, assets.size() - 1).second)
			throw Bundle_Error(file.string() + " holds " + assets.back().path + " twice");
	}

	// A whole path goes before a file name, a file name before one without extension, and the first of two equals wins.
	const auto fileName = [](const Bundle_Asset& asset) { return asset.path.substr(asset.path.rfind('/') + 1); };
	// Since emplace leaves a taken key alone, the two loops must stay apart: in a single one, an
	// early "b/key.png" would claim "key" before a later file "c/key" could.
	for (std::size_t i = 0; i < assets.size(); ++i)
		places.emplace(fileName(assets[i]), i);
	for (std::size_t i = 0; i < assets.size(); ++i)
		places.emplace(Lower(assets[i].name), i);
}

const Bundle_Asset* Bundle_File::Find(std::string_view name) const
{
	const auto place = places.find(Lower(name));
	// The pointer leads into this object's own list and is valid only as long as the object lives.
	return place == places.end() ? nullptr : &assets[place->second];
}

const Bundle_Asset* Bundle_File::Find(std::string_view name, Asset_Kind kind) const
{
	const Bundle_Asset* found = Find(name);
	if (found && found->kind == kind)
		return found;
	// A record and its picture may share a name.
	const auto first = std::ranges::find_if(assets, [&, lower = Lower(name)](const Bundle_Asset& asset) {
		// With "locket.png" packed before "locket.asset", the table gives the picture for
		// "locket"; a search for a record then finds the second one here. An empty name matches
		// the first asset of the kind.
		return asset.kind == kind && (lower.empty() || Lower(asset.name) == lower);
	});
	return first == assets.end() ? nullptr : &*first;
}

std::string Bundle_File::Read(const Bundle_Asset& asset) const
{
	const auto damaged = [&](const std::string& why) {
		isDamaged = true;
		return Bundle_Error(asset.path + " can't be read: " + why);
	};
	// The archive handle is shared by all readers and libzip doesn't guard it, so one asset is
	// read at a time.
	const std::lock_guard lock(reading);

	zip_stat_t facts;
	if (zip_stat_index(archive.get(), asset.position, 0, &facts) != 0)
		throw damaged(zip_strerror(archive.get()));
	// Must come before the buffer is made, as its length is taken from this number.
	if (facts.size > largest_asset)
		throw damaged("it is too large");

	const std::unique_ptr<zip_file_t, int (*)(zip_file_t*)> file(
		zip_fopen_index(archive.get(), asset.position, 0), zip_fclose);
	if (!file)
		throw damaged(zip_strerror(archive.get()));

	// The checksum is compared once nothing is left to read, hence the room for one more byte.
	std::string bytes(facts.size + 1, '\0');
	std::uint64_t size = 0;
	zip_int64_t got = 0;
	// For an asset of 10 bytes the buffer has 11: after 10 bytes one more is asked for, and libzip
	// answers 0 at a good end or a negative number when the checksum differs. If an 11th byte does
	// arrive, the size check below fails.
	while (size < bytes.size() && (got = zip_fread(file.get(), &bytes[size], bytes.size() - size)) > 0)
		size += std::uint64_t(got);
	if (got < 0)
		throw damaged(zip_file_strerror(file.get()));
	if (size != facts.size)
		throw damaged("its size is wrong");
	bytes.pop_back();
	return bytes;
}

void WriteBundle(const std::filesystem::path& file, const std::vector<Asset_Source>& assets)
{
	std::unique_ptr<zip_t, void (*)(zip_t*)> archive(OpenArchive(file, ZIP_CREATE | ZIP_TRUNCATE), zip_discard);
	const auto check = [&](bool done) {
		if (!done)
			throw Bundle_Error(file.string() + " can't be written: " + zip_strerror(archive.get()));
	};
	for (const auto& [path, bytes] : assets)
	{
		if (!IsSafe(path))
			throw Bundle_Error("an asset can't be named \"" + path + "\"");

		// Libzip neither copies nor frees these bytes, so the caller's assets must stay unchanged
		// until zip_close has written them.
		zip_source_t* source = zip_source_buffer(archive.get(), bytes.data(), bytes.size(), 0);
		check(source);
		const auto position = zip_file_add(archive.get(), path.c_str(), source, ZIP_FL_ENC_UTF_8);
		// The archive owns the source only once it was added. After a failure it is freed here,
		// before check throws.
		if (position < 0)
			zip_source_free(source);
		check(position >= 0);

		// Pictures and sounds are compressed already.
		const auto kind = KindOf(Lower(std::filesystem::path(path).extension().string()));
		const bool packed = kind == Asset_Kind::picture || kind == Asset_Kind::clip;
		const auto place = std::uint64_t(position);
		check(zip_set_file_compression(archive.get(), place, packed ? ZIP_CM_STORE : ZIP_CM_DEFLATE, 0) == 0);
		check(zip_file_set_dostime(archive.get(), place, 0, first_day_of_zip, 0) == 0);
	}
	// The file is written only now. Success also frees the archive, so the pointer must let go of
	// it; after a failure it still owns the archive and discards it.
	check(zip_close(archive.get()) == 0);
	archive.release();
}

std::string BundleHash(const std::filesystem::path& file)
{
	std::ifstream in(file, std::ios::binary);
	const std::unique_ptr<EVP_MD_CTX, void (*)(EVP_MD_CTX*)> sha(EVP_MD_CTX_new(), EVP_MD_CTX_free);
	EVP_DigestInit_ex(sha.get(), EVP_sha256(), nullptr);
	std::array<char, 1 << 16> piece;
	// The last piece is usually short: read then reports failure, but gcount still tells how many
	// bytes came.
	while (in.read(piece.data(), piece.size()) || in.gcount() > 0)
		EVP_DigestUpdate(sha.get(), piece.data(), std::size_t(in.gcount()));
	// A file that couldn't be opened or read stops the loop without reaching the end, and so
	// throws instead of giving the hash of a part.
	if (!in.eof())
		throw Bundle_Error(file.string() + " can't be read");

	std::array<unsigned char, EVP_MAX_MD_SIZE> digest;
	EVP_DigestFinal_ex(sha.get(), digest.data(), nullptr);
	std::string hash;
	// Only the first 16 of the 32 bytes are used, each as two lower-case digits with the high half
	// first, which makes 32 characters. Keep compares this text exactly.
	for (std::size_t i = 0; i < 16; ++i)
		for (const int half : {digest[i] >> 4, digest[i] & 15})
			hash += "0123456789abcdef"[half];
	return hash;
}
