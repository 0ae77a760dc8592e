/*
 * Appends lines with their time to log files, one thread at a time, and moves a file aside at its
 * first line in this run or when it is full.
 */
#include "platform/services/log_file.h"

#include "platform/app/clock.h"
#include "platform/data/storage.h"

#include <filesystem>
#include <iostream>
#include <map>
#include <mutex>

// In bytes. Without a limit, an error that comes back in each frame would fill the device.
constexpr std::size_t largest_file = 2'000'000;

void AddLogLine(const std::string& file, std::string_view line)
{
	static std::mutex lock;
	static std::map<std::string, std::size_t> sizes;
	const std::lock_guard guard(lock);
	if (DataFolder().empty())
		return;
	try
	{
		const std::string path = DataPath({"logs", file});
		const std::string text = DeviceNow().ToText("yyyy-MM-dd HH:mm:ss.fff ") + std::string(line) + "\n";
		const auto [size, isNew] = sizes.try_emplace(path, 0);
		// With 1,999,950 bytes counted, a text of 60 would pass the limit, so it begins a new
		// file. The rename replaces an older "previous_" file.
		if (isNew || size->second + text.size() > largest_file)
		{
			size->second = 0;
			if (std::filesystem::exists(path))
				std::filesystem::rename(path, DataPath({"logs", "previous_" + file}));
		}
		size->second += text.size();
		AppendText(path, text);
	}
	catch (const std::exception& error)
	{
		// EngineError would come back to AddLogLine and wait forever for the lock held here.
		std::clog << "The line can't be kept: " << error.what() << std::endl;
	}
}
