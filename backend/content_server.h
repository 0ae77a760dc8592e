#pragma once

#include "http.h"

#include <filesystem>

// Serves the files that the content build writes: hash maps, bundles and packaged files.
class Content_Server
{
public:
	explicit Content_Server(std::filesystem::path folder) : folder(std::move(folder)) {}

	// The path is what follows the server's base address, as in "bundles/android/2/bundlesHashMap".
	Answer Get(std::string_view path) const;

private:
	std::filesystem::path folder;
};
