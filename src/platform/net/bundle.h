#pragma once

#include "platform/app/async.h"
#include "platform/data/json.h"
#include "platform/net/bundle_file.h"
#include "platform/scene/picture.h"

// Content that was downloaded: bundles of assets, kept on the device under their name and hash. Several versions of one
// bundle lie side by side.

// One asset of an open bundle, from which Asset_Type reads a T. It keeps the bundle's file open.
class Asset
{
public:
	Asset() = default;
	Asset(std::shared_ptr<const Bundle_File> file, const Bundle_Asset* asset) : file(std::move(file)), asset(asset) {}
	explicit operator bool() const { return asset != nullptr; }

	const std::string& Name() const { return asset->name; }
	// May be called on any thread.
	std::string Bytes() const;
	// Another asset of the same bundle.
	Asset Find(std::string_view name, Asset_Kind kind) const { return {file, file->Find(name, kind)}; }

private:
	std::shared_ptr<const Bundle_File> file;
	const Bundle_Asset* asset = nullptr;
};

// Reads an asset as a T.
template <typename T>
struct Asset_Type;

template <>
struct Asset_Type<std::string>
{
	static constexpr Asset_Kind kind = Asset_Kind::text;
	static std::string Read(const Asset& asset) { return asset.Bytes(); }
};

template <>
struct Asset_Type<Picture>
{
	static constexpr Asset_Kind kind = Asset_Kind::picture;
	static Picture Read(const Asset& asset) { return Picture::Read(asset.Bytes(), asset.Name()); }
};

// The picture's bytes are read each time it is shown, not when it is loaded.
template <>
struct Asset_Type<Packed_Picture>
{
	static constexpr Asset_Kind kind = Asset_Kind::picture;
	static Packed_Picture Read(const Asset& asset)
	{
		return Packed_Picture([asset] { return asset.Bytes(); }, asset.Name());
	}
};

// A record that is an asset: the file NAME.asset holds its fields as JSON. Where a field is a picture, a sound or a
// figure, the file names another asset of the bundle.
//
//	struct Asset_Show_Item : Asset_Record
//	{
//		Packed_Picture sprite;
//		...
//		static void Fields(auto&& field, auto& record) { field("sprite", record.sprite); }
//	};
//	const auto item = co_await bundle.LoadAsync<Asset_Show_Item>("locket");
struct Asset_Record
{
	// The asset's name, in its own letter case. Empty only for a record that doesn't exist.
	std::string name;
	explicit operator bool() const { return !name.empty(); }
};

// The place of a picture in a figure: its centre, relative to the centre of the figure's frame, and its size.
struct Picture_Place
{
	Vec2 position;
	Vec2 size;

	bool operator==(const Picture_Place&) const = default;
	static void Fields(auto&& field, auto& record)
	{
		field("x", record.position.x);
		field("y", record.position.y);
		field("width", record.size.x);
		field("height", record.size.y);
	}
};

// Returns false when the asset holds nothing.
bool ReadAssetRecord(const json::Type& type, void* record, const Asset& asset);

template <std::derived_from<Asset_Record> T>
struct Asset_Type<T>
{
	static constexpr Asset_Kind kind = Asset_Kind::record;
	static T Read(const Asset& asset)
	{
		T record;
		ReadAssetRecord(json::type_of<T>, &record, asset);
		record.name = asset.Name();
		return record;
	}
};

// Finds the asset that a field of a record names. When the bundle lacks it, a warning is logged and none is returned.
Asset FindForField(std::string_view name, Asset_Kind kind, const Asset& record);
template <typename T>
	requires(Asset_Type<T>::kind != Asset_Kind::record)
void LoadField(T& field, std::string_view name, const Asset& record)
{
	if (const Asset asset = FindForField(name, Asset_Type<T>::kind, record))
		field = Asset_Type<T>::Read(asset);
}

// An open bundle. Copies are handles to the same one; the last one closes it. What was loaded from it stays valid.
// Assets are found by whole path, by file name, or by file name without extension, in any case. Reading a damaged asset
// throws; the bundle is then removed from the cache, and converts to false.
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

	// A text, a picture, a record and so on; none when the bundle lacks it or it is of another type. Without a name it
	// is the first one of its type.
	template <typename T>
	T Load(std::string_view asset = {}) const
	{
		return Read<T>(Find<T>(asset));
	}
	// The same on a worker thread.
	template <typename T>
	Task<T> LoadAsync(std::string_view asset = {}) const
	{
		return RunOnWorker([found = Find<T>(asset)] { return Read<T>(found); });
	}
	// Reads a JSON text as a record of any class; without a name, the first text. Throws when there is none.
	template <typename T>
	T LoadRecord(std::string_view asset = {}) const
	{
		T record{};
		const Asset found = Find<std::string>(asset);
		if (!found || !ReadAssetRecord(json::type_of<T>, &record, found))
			throw Bundle_Error("the bundle " + Name() + " lacks the record " + std::string(asset));
		return record;
	}

private:
	template <typename T>
	Asset Find(std::string_view asset) const
	{
		return {file, file->Find(asset, Asset_Type<T>::kind)};
	}
	template <typename T>
	static T Read(const Asset& asset)
	{
		return asset ? Asset_Type<T>::Read(asset) : T();
	}

	std::string name;
	std::shared_ptr<const Bundle_File> file;
};

namespace bundle_cache
{
// None when the cache lacks this version, or what it has is damaged.
Bundle Open(const std::string& name, const std::string& hash);
// Stores a downloaded bundle and opens it. Throws when it can't be written or isn't the one with this hash.
Task<Bundle> Store(std::string name, std::string hash, std::string bytes);
// The versions of a bundle, the latest one first: two at most.
std::vector<std::string> Hashes(const std::string& name);
// Open bundles stay usable.
void Clear(const std::string& name);
void Clear();
}
