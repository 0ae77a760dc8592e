#include "state_file.h"

#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

#include <cerrno>
#include <chrono>
#include <cstring>
#include <fstream>
#include <tuple>

namespace
{

// Locks a file for one back end. The system releases the lock when the back end is killed.
class File_Lock
{
public:
	explicit File_Lock(const std::filesystem::path& path)
		: file(open(path.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, S_IRUSR | S_IWUSR))
	{
		// Other errors of flock() are ignored, because some network drives don't support locks.
		if (file < 0 || (flock(file, LOCK_EX) != 0 && errno == EINTR))
			throw std::runtime_error(path.string() + " can't be locked");
	}
	~File_Lock() { close(file); }
	File_Lock(const File_Lock&) = delete;

private:
	const int file;
};

std::filesystem::path Beside(const std::filesystem::path& file, std::string_view ending)
{
	return std::filesystem::path(file) += ending;
}

void WriteFile(const std::filesystem::path& file, std::string_view text)
{
	std::ofstream stream(file, std::ios::binary);
	stream << text;
	stream.close();
	if (stream)
		return;
	std::error_code ignored;
	std::filesystem::remove(file, ignored); // A file that is partly written takes room on a full disk.
	throw std::runtime_error(file.string() + " can't be written");
}

// What State_File::Lost() tells.
std::string lost;
std::chrono::steady_clock::time_point lostAt;

} // namespace

// A file as it is now. As long as it is held open, no other file gets its inode number.
class Open_File
{
public:
	explicit Open_File(const std::filesystem::path& path) : file(open(path.c_str(), O_RDONLY | O_CLOEXEC))
	{
		if (file >= 0)
			fstat(file, &state);
		// A file that can't be opened mustn't count as missing, or it would soon be overwritten.
		else if (errno != ENOENT)
			throw std::runtime_error(path.string() + " can't be read: " + std::strerror(errno));
	}
	~Open_File()
	{
		if (file >= 0)
			close(file);
	}
	Open_File(const Open_File&) = delete;

	bool IsThere() const { return file >= 0; }
	bool IsSame(const Open_File& other) const
	{
		const auto identity = [](const struct stat& file) {
			return std::tuple(file.st_dev, file.st_ino, file.st_size, file.st_mtim.tv_sec, file.st_mtim.tv_nsec);
		};
		return identity(state) == identity(other.state);
	}

private:
	const int file;
	struct stat state = {};
};

void ReplaceFile(const std::filesystem::path& file, std::string_view text)
{
	const std::filesystem::path written = Beside(file, ".new");
	WriteFile(written, text);
	// Without fsync(), a power failure could leave an empty file under the new name.
	const int handle = open(written.c_str(), O_WRONLY | O_CLOEXEC);
	const bool isOnDisk = handle >= 0 && fsync(handle) == 0;
	close(handle);
	if (!isOnDisk)
		throw std::runtime_error(file.string() + " can't be written");
	std::filesystem::rename(written, file);
}

State_File::State_File(std::filesystem::path path, Check check, bool isMissed)
	: file(std::move(path)), check(std::move(check))
{
	try
	{
		// Throws when a file is there but can't be opened, so that it stays as it is. It may belong to another user who
		// has run the back end before.
		const bool isThere = Open_File(file).IsThere();
		if (!Open_File(Copy()).IsThere() && !isThere)
			return;
		try
		{
			Read();
		}
		catch (const std::exception& error)
		{
			Log(file, error.what());
			SetAside();
			if (isMissed)
			{
				lost = file.filename();
				lostAt = std::chrono::steady_clock::now();
			}
		}
		// Repairs the file from its copy, and makes a copy if there is none yet.
		Change([](json::object&) {});
	}
	catch (const std::exception& error)
	{
		Log(file, error.what());
	}
}

std::string State_File::Lost()
{
	return std::chrono::steady_clock::now() - lostAt < std::chrono::days(1) ? lost : "";
}

std::filesystem::path State_File::Copy() const
{
	return Beside(file, ".copy");
}

json::object State_File::ReadWhole() const
{
	const auto read = [this](const std::filesystem::path& from) {
		json::object whole = ParseJson(ReadFile(from)).as_object();
		if (check)
			check(whole);
		return whole;
	};
	try
	{
		return read(file);
	}
	catch (const std::exception& error)
	{
		if (!std::filesystem::exists(Copy()))
			throw;
		json::object whole = read(Copy());
		Log(file, error.what() + std::string(" (its copy takes its place)"));
		return whole;
	}
}

void State_File::SetAside() const
{
	std::error_code ignored;
	for (const std::filesystem::path& damaged : {file, Copy()})
		std::filesystem::rename(damaged, Beside(damaged, ".damaged"), ignored);
}

const json::object& State_File::Read() const
{
	auto now = std::make_shared<Open_File>(file);
	if (!known || !known->IsSame(*now))
		content = now->IsThere() || std::filesystem::exists(Copy()) ? ReadWhole() : json::object();
	known = std::move(now);
	return content;
}

void State_File::Change(const std::function<void(json::object& content)>& change)
{
	Hold([&] {
		json::object changed = Read();
		change(changed);
		const std::string text = json::serialize(changed) + '\n';
		// The copy is written without fsync(), because it isn't needed as long as the file is whole.
		WriteFile(Beside(Copy(), ".new"), text);
		std::filesystem::rename(Beside(Copy(), ".new"), Copy());
		ReplaceFile(file, text);
	});
}

void State_File::Hold(const std::function<void()>& call) const
{
	std::filesystem::create_directories(file.parent_path());
	const File_Lock lock(Beside(file, ".lock"));
	call();
}

bool CanWriteFiles(const std::filesystem::path& folder)
try
{
	for (const auto& entry : std::filesystem::directory_iterator(folder))
		if (access(entry.path().c_str(), R_OK | W_OK) != 0 && errno == EACCES)
			return false;
	const std::filesystem::path attempt = folder / ("attempt" + std::to_string(getpid()));
	WriteFile(attempt, std::string(100'000, ' '));
	return std::filesystem::remove(attempt);
}
catch (const std::exception&)
{
	return false;
}
