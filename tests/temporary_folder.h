#pragma once

#include <cstdlib>
#include <filesystem>
#include <stdexcept>

// A new folder, deleted at the end with everything in it.
struct Temporary_Folder : std::filesystem::path
{
	Temporary_Folder() : path(Make()) {}
	~Temporary_Folder() { std::filesystem::remove_all(*this); }
	Temporary_Folder(const Temporary_Folder&) = delete;

private:
	static path Make()
	{
		std::string name = std::filesystem::temp_directory_path() / "game-test-XXXXXX";
		if (!mkdtemp(name.data()))
			throw std::runtime_error("no temporary folder can be made");
		return name;
	}
};
