#include "state_file.h"

#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

#include <cerrno>
#include <cstring>
#include <fstream>
#include <tuple>

namespace
{

// Holds a file for one back end. The system lets go of it when the back end is killed.
class File_Lock
{
public:
	explicit File_Lock(const std::filesystem::path& path)
		: file(open(path.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, S_IRUSR | S_IWUSR))
	{
		if (file < 0 || flock(file, LOCK_EX) != 0)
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

json::object ReadWhole(const std::filesystem::path& file)
{
	try
	{
		return ParseJson(ReadFile(file)).as_object();
	}
	catch (const std::exception& error)
	{
		const std::filesystem::path copy = Beside(file, ".copy");
		if (std::filesystem::exists(copy))
			return ParseJson(ReadFile(copy)).as_object();
		throw std::runtime_error(file.string() + " is damaged: " + error.what());
	}
}

} // namespace

// A file as it is now. Nobody else gets its number as long as it is held open.
class Open_File
{
public:
	explicit Open_File(const std::filesystem::path& path) : file(open(path.c_str(), O_RDONLY | O_CLOEXEC))
	{
		if (file >= 0)
			fstat(file, &state);
		// As empty as one that isn't there, it would soon be written over.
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
	std::ofstream stream(written, std::ios::binary);
	stream << text;
	stream.close();
	if (!stream)
	{
		std::error_code ignored;
		std::filesystem::remove(written, ignored); // What there is of it takes room on a full disk.
		throw std::runtime_error(file.string() + " can't be written");
	}
	std::filesystem::rename(written, file);
}

State_File::State_File(std::filesystem::path path) : file(std::move(path))
{
	if (!Open_File(file).IsThere())
		return;
	SetAsideIfDamaged();
	try
	{
		// Mends it by its copy, and makes one where there is none yet.
		Change([](json::object&) {});
	}
	catch (const std::exception& error)
	{
		std::clog << error.what() << '\n';
	}
}

void State_File::SetAsideIfDamaged()
try
{
	Read();
}
catch (const std::exception& error)
{
	std::clog << error.what() << '\n';
	std::error_code ignored;
	std::filesystem::rename(file, Beside(file, ".damaged"), ignored);
	lost = file.filename();
}

const json::object& State_File::Read() const
{
	auto now = std::make_shared<Open_File>(file);
	if (!known || !known->IsSame(*now))
		content = now->IsThere() ? ReadWhole(file) : json::object();
	known = std::move(now);
	return content;
}

void State_File::Change(const std::function<void(json::object& content)>& change)
{
	Hold([&] {
		json::object changed = Read();
		change(changed);
		const std::string text = json::serialize(changed) + '\n';
		ReplaceFile(Beside(file, ".copy"), text);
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
	const std::filesystem::path attempt = folder / ("attempt" + std::to_string(getpid()));
	ReplaceFile(attempt, std::string(100'000, ' '));
	return std::filesystem::remove(attempt);
}
catch (const std::exception&)
{
	return false;
}
