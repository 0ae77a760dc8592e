#pragma once

#include <atomic>
#include <cstdint>
#include <filesystem>
#include <memory>
#include <mutex>
#include <stdexcept>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

// A content bundle is one file that holds many assets: an ordinary zip archive, so that any zip tool builds it and
// shows what is inside. Opening one reads only its list of assets; each asset is checked when it is read.

struct Bundle_Error : std::runtime_error
{
	using std::runtime_error::runtime_error;
};

// By the file's extension. Figures have no kind of their own: as JSON, they count as text.
enum class Asset_Kind
{
	text,    // .txt, .json and everything else
	picture, // .png, .jpg
	clip,    // .ogg, .wav, .mp3
	font,    // .ttf, .otf
	record,  // .asset
};

struct Bundle_Asset
{
	std::string path; // in lower case: "figures/anna.png"
	std::string name; // without folder and extension, in its own case: "Anna"
	Asset_Kind kind = Asset_Kind::text;
	std::uint64_t position = 0; // in the archive
};

class Bundle_File
{
public:
	explicit Bundle_File(const std::filesystem::path& file);
	const std::filesystem::path& Path() const { return path; }

	// In the order in which they were packed.
	const std::vector<Bundle_Asset>& Assets() const { return assets; }

	// By whole path, by file name, or by file name without extension, in any case. Null when there is none.
	const Bundle_Asset* Find(std::string_view name) const;
	// The same among the assets of one kind. Without a name it is the first of them.
	const Bundle_Asset* Find(std::string_view name, Asset_Kind kind) const;

	// The asset's bytes, from any thread. A damaged asset is an error.
	std::string Read(const Bundle_Asset& asset) const;
	// Whether a damaged asset was found.
	bool IsDamaged() const { return isDamaged; }

private:
	std::filesystem::path path;
	std::unique_ptr<struct zip, void (*)(struct zip*)> archive;
	std::vector<Bundle_Asset> assets;
	std::unordered_map<std::string, std::size_t> places;
	mutable std::mutex reading;
	mutable std::atomic<bool> isDamaged = false;
};

struct Asset_Source
{
	std::string path;
	std::string bytes;
};

// Replaces the file whole. The same assets give the same file, and so the same hash.
void WriteBundle(const std::filesystem::path& file, const std::vector<Asset_Source>& assets);

// What tells one version of a bundle from another: 32 hexadecimal digits, the first half of the file's SHA-256.
std::string BundleHash(const std::filesystem::path& file);
