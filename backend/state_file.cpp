#include "state_file.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <fstream>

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

} // namespace

void ReplaceFile(const std::filesystem::path& file, std::string_view text)
{
	const std::filesystem::path written = Beside(file, ".new");
	std::ofstream stream(written, std::ios::binary);
	stream << text;
	stream.close();
	if (!stream)
		throw std::runtime_error(written.string() + " can't be written");
	std::filesystem::rename(written, file);
}

State_File::State_File(std::filesystem::path path) : file(std::move(path))
{
	std::filesystem::create_directories(file.parent_path());
	Read();
}

json::object State_File::Read() const
try
{
	return std::filesystem::exists(file) ? ParseJson(ReadFile(file)).as_object() : json::object();
}
catch (const std::exception& error)
{
	throw std::runtime_error(file.string() + " is damaged, repair or delete it: " + error.what());
}

void State_File::Change(const std::function<void(json::object& content)>& change)
{
	Hold([&] {
		json::object content = Read();
		change(content);
		ReplaceFile(file, json::serialize(content) + '\n');
	});
}

void State_File::Hold(const std::function<void()>& call) const
{
	const File_Lock lock(Beside(file, ".lock"));
	call();
}
