#pragma once

#include "platform/app/async.h"
#include "platform/data/json.h"
#include "platform/net/bundle_file.h"
#include "platform/scene/picture.h"

// Content that was downloaded: bundles of assets, kept on the device under their name and hash. Several versions of one
// bundle stand side by side.

// How the bytes of an asset become a T. Each type of asset says it beside its class.
template <typename T>
struct Asset_Type;

template <>
struct Asset_Type<std::string>
{
	static constexpr Asset_Kind kind = Asset_Kind::text;
	static std::string Read(std::string bytes, const std::string& /*name*/) { return bytes; }
};

template <>
struct Asset_Type<Picture>
{
	static constexpr Asset_Kind kind = Asset_Kind::picture;
	static Picture Read(const std::string& bytes, const std::string& name) { return Picture::Read(bytes, name); }
};

// An open bundle. Copies are handles to the same one; the last one closes it. What was loaded from it stays valid.
// Assets are found by whole path, by file name, or by file name without its ending, in any case. A damaged one is an
// error; the bundle is then gone from the cache, and tests false.
class Bundle
{
public:
	Bundle() = default;
	Bundle(std::string name, const std::filesystem::path& file);

	explicit operator bool() const { return file && !file->IsDamaged(); }
	const std::string& Name() const { return name; }

	// In the order in which they were packed.
	const std::vector<Bundle_Asset>& Assets() const { return file->Assets(); }
	bool Contains(std::string_view asset) const { return file->Find(asset); }

	// A text, a picture and so on; none when the bundle lacks it or it is of another type. Without a name it is the
	// first one of its type.
	template <typename T>
	T Load(std::string_view asset = {}) const
	{
		return Load<T>(*file, Find(asset, Asset_Type<T>::kind));
	}
	// The same beside the running game.
	template <typename T>
	Task<T> LoadAsync(std::string_view asset = {}) const
	{
		return RunOnWorker([file = file, found = Find(asset, Asset_Type<T>::kind)] { return Load<T>(*file, found); });
	}
	// A picture that is read each time when it is shown. The file stays open for it.
	Packed_Picture LoadPacked(std::string_view asset) const;
	// A text, or the first one, as a record. It must be there.
	template <typename T>
	T LoadRecord(std::string_view asset = {}) const
	{
		if (auto record = json::ReadRecord<T>(Load<std::string>(asset)))
			return std::move(*record);
		throw Bundle_Error("the bundle " + Name() + " lacks the record " + std::string(asset));
	}

private:
	const Bundle_Asset* Find(std::string_view asset, Asset_Kind kind) const;

	template <typename T>
	static T Load(const Bundle_File& file, const Bundle_Asset* asset)
	{
		return asset ? Asset_Type<T>::Read(Bytes(file, *asset), asset->name) : T();
	}
	static std::string Bytes(const Bundle_File& file, const Bundle_Asset& asset);

	std::string name;
	std::shared_ptr<const Bundle_File> file;
};

namespace bundle_cache
{
// None when the cache lacks this version, or what it has is damaged.
Bundle Open(const std::string& name, const std::string& hash);
// Keeps a bundle that has arrived and opens it. An error when it can't be written or isn't the one with this hash.
Task<Bundle> Store(std::string name, std::string hash, std::string bytes);
// The versions of a bundle, the latest one first: two at most.
std::vector<std::string> Hashes(const std::string& name);
// Open bundles stay usable.
void Clear(const std::string& name);
void Clear();
}
