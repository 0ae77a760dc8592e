/*
 * Keeps downloaded bundles on disk as one folder per name with one file per hash, and reads assets
 * out of the opened ones. Store writes and opens a bundle on a worker thread, then removes older
 * versions; Open takes only what is already there. A file that fails to open or to be read is
 * deleted, so a later Open of that hash finds nothing. Storing shares a lock that both forms of
 * Clear take alone.
 */
#include "platform/net/bundle.h"

#include "platform/data/storage.h"
#include "platform/services/crash_report.h"

#include <algorithm>
#include <fstream>
#include <shared_mutex>

namespace files = std::filesystem;

namespace
{
// Held as shared while a downloaded bundle is stored and opened, so that clearing the cache waits for it.
std::shared_mutex cacheInUse;

// Ignores errors: the file may be gone already, or the folder can't be written.
void Drop(const files::path& file)
{
	std::error_code ignored;
	files::remove(file, ignored);
}

std::string FolderOf(const std::string& name)
{
	return DataPath({"bundles", name});
}

// Runs on a worker thread.
void Keep(const files::path& path, const std::string& hash, const std::string& bytes)
{
	// One name for all versions: what a killed game leaves behind is overwritten by the next one.
	const files::path arriving = path.parent_path() / "~";
	std::error_code error;
	files::create_directories(path.parent_path(), error);
	// Flushing here brings a write error to light, and the temporary stream is closed at the end
	// of the statement, before BundleHash reads the file back.
	const bool isWritten = bool(std::ofstream(arriving, std::ios::binary).write(bytes.data(), bytes.size()).flush());
	const bool isRight = isWritten && BundleHash(arriving) == hash;
	// The file gets its final name only once its hash is right, so Open doesn't meet a
	// half-written bundle under a hash.
	if (isRight)
		files::rename(arriving, path, error);
	if (isRight && !error)
		return;
	Drop(arriving);
	throw Bundle_Error(path.string() + (isWritten && !isRight ? " is not what was asked for" : " can't be written"));
}
}

Bundle::Bundle(std::string name, const files::path& file)
	: name(std::move(name)), file(std::make_shared<Bundle_File>(file))
{}

std::string Asset::Bytes() const
try
{
	return file->Read(*asset);
}
catch (const Bundle_Error&)
{
	Drop(file->Path());
	throw;
}

bool ReadAssetRecord(const json::Type& type, void* record, const Asset& asset)
{
	// Read outside the try, so that an error from Bytes passes on unchanged and only errors of
	// parsing get the record's name added.
	const std::string text = asset.Bytes();
	try
	{
		return json::Read(type, record, json::Form::Record, text, &asset);
	}
	catch (const std::runtime_error& error)
	{
		throw Bundle_Error("the record " + asset.Name() + " can't be read: " + error.what());
	}
}

Asset FindForField(std::string_view name, Asset_Kind kind, const Asset& record)
{
	// A field with an empty name means no asset and isn't worth a warning.
	const Asset asset = name.empty() ? Asset() : record.Find(name, kind);
	if (!asset && !name.empty())
		EngineWarning("the record " + record.Name() + " names \"" + std::string(name) + "\", which its bundle lacks");
	return asset;
}

Bundle bundle_cache::Open(const std::string& name, const std::string& hash)
{
	const std::string path = DataPath({"bundles", name, hash});
	if (!FileExists(path))
		return {};
	try
	{
		return Bundle(name, path);
	}
	catch (const Bundle_Error& error)
	{
		EngineWarning(error.what());
		Drop(path);
		return {};
	}
}

Task<Bundle> bundle_cache::Store(std::string name, std::string hash, std::string bytes)
{
	const std::string path = DataPath({"bundles", name, hash});
	const Bundle bundle = co_await RunOnWorker([name, path, hash, bytes = std::move(bytes)] {
		// Held until the bundle is open, so that Clear can't delete the file between writing and
		// opening.
		const std::shared_lock lock(cacheInUse);
		Keep(path, hash, bytes);
		return Bundle(name, path);
	});
	const auto hashes = Hashes(name);
	// The list has the latest version first: of three, the one at index 2 is dropped and the two
	// before it stay.
	for (std::size_t old = 2; old < hashes.size(); ++old)
		Drop(DataPath({"bundles", name, hashes[old]}));
	co_return bundle;
}

std::vector<std::string> bundle_cache::Hashes(const std::string& name)
{
	const std::string folder = FolderOf(name);
	std::vector<std::string> hashes = ListFiles(folder);
	std::ranges::sort(
		hashes, std::greater(), [&](const auto& hash) { return files::last_write_time(files::path(folder) / hash); });
	return hashes;
}

void bundle_cache::Clear(const std::string& name)
{
	const std::lock_guard lock(cacheInUse);
	DeleteFolder(FolderOf(name));
}

void bundle_cache::Clear()
{
	const std::lock_guard lock(cacheInUse);
	DeleteFolder(DataPath({"bundles"}));
}
