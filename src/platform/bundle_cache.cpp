/*
 * Keeps each bundle in a file whose path is made of its name and hash, so Find only opens what
 * lies there and doesn't hash it again. Store works on a worker: the bytes go to a file of a
 * unique name, which gets its final name only once its hash matches.
 */
#include "platform/bundle_cache.h"

#include "platform/device.h"
#include "platform/storage.h"

#include <fstream>

namespace
{
std::string PathOf(std::string_view name, std::string_view hash)
{
	return DataPath({"bundles", name, hash});
}

bundle_cache::Bundle Open(const std::filesystem::path& file)
{
	try
	{
		return std::make_shared<const Bundle_File>(file);
	}
	catch (const Bundle_Error&)
	{
		// A file that is no bundle is deleted, so that the next Find takes it as absent.
		std::filesystem::remove(file);
		return nullptr;
	}
}
}

bundle_cache::Bundle bundle_cache::Find(std::string_view name, std::string_view hash)
{
	const std::string path = PathOf(name, hash);
	return FileExists(path) ? Open(path) : nullptr;
}

Task<bundle_cache::Bundle> bundle_cache::Store(std::string_view name, std::string_view hash, std::string bytes)
{
	const std::filesystem::path file = PathOf(name, hash);
	const std::filesystem::path unfinished = file.string() + "." + device::NewGuid();
	return RunOnWorker([file, unfinished, hash = std::string(hash), bytes = std::move(bytes)]() -> Bundle {
		std::filesystem::create_directories(file.parent_path());
		std::ofstream out(unfinished, std::ios::binary);
		out << bytes;
		out.close();
		// The stream is tested after close, because buffered bytes may fail to be written only
		// then. A failed write skips the hash.
		const bool isWhole = out && BundleHash(unfinished) == hash;
		if (isWhole)
			std::filesystem::rename(unfinished, file);
		else
			std::filesystem::remove(unfinished);
		if (!out)
			throw std::runtime_error(file.string() + " can't be written");
		return isWhole ? Open(file) : nullptr;
	});
}
