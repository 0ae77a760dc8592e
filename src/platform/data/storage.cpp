#include "platform/data/storage.h"

#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "platform/app/errors.h"
#include "platform/data/crypto.h"
#include "platform/data/json.h"
#include "platform/services/crash_report.h"

#include <QStandardPaths>
#include <algorithm>
#include <atomic>
#include <cstring>
#include <fcntl.h>
#include <filesystem>
#include <fstream>
#include <map>
#include <ranges>
#include <set>
#include <sys/file.h>
#include <thread>
#include <unistd.h>

namespace files = std::filesystem;

namespace
{
// Marks the name of a file whose text isn't in its place yet. No other name contains it, because DataPath encodes it.
constexpr char coming = '~';

std::string dataFolder;
std::set<std::string> damagedFiles;
bool isDamageKnown = true;

// The game doesn't wait for the disk. A new text lies in a file beside the old one until the disk has it for sure, so
// that after a loss of power one of them is whole.
struct Coming_Text
{
	std::string text;
	// The file that holds the text now. Empty when it could not be written.
	std::string file;
};
using Coming_Texts = std::map<std::string, Coming_Text>;
// By path. Filled at the first use after the data folder was set, with the texts that a killed game has left.
std::optional<Coming_Texts> comingTexts;
// Rises with each new text.
int lastNumber = 0;
Any_Task syncing;
double nextSync = 0;
std::atomic<bool> isWriting = true;

[[noreturn]] void Fail(const char* action, const std::string& path)
{
	throw std::runtime_error(std::string(action) + " " + path + " failed: " + std::strerror(errno));
}

std::string ReadFile(const std::string& path)
{
	std::string text(files::file_size(path), '\0');
	std::ifstream file(path, std::ios::binary);
	if (!file.read(text.data(), static_cast<std::streamsize>(text.size())))
		Fail("Reading", path);
	return text;
}

void Write(const std::string& path, int mode, std::string_view text)
{
	const int file = open(path.c_str(), O_WRONLY | O_CREAT | O_CLOEXEC | mode, S_IRUSR | S_IWUSR);
	if (file < 0)
		Fail("Opening", path);
	while (!text.empty())
	{
		const auto written = write(file, text.data(), text.size());
		if (written < 0 && errno == EINTR)
			continue;
		if (written < 0)
			break;
		text.remove_prefix(written);
	}
	if (close(file) < 0 || !text.empty())
		Fail("Writing", path);
}

void Remove(const std::string& path)
{
	std::error_code ignored;
	files::remove(path, ignored);
}

void KeepDamaged(const std::string& path)
{
	std::string name = path + ".damaged";
	for (int i = 2; files::exists(name); ++i)
		name = path + ".damaged" + std::to_string(i);
	files::rename(path, name);
}

// The name holds a number, by which the newest text is found, and a checksum, which shows whether the disk got all of
// it. A game that is killed while one text replaces another leaves both files.
std::string ComingFile(const std::string& path, int number, std::string_view text)
{
	return path + coming + std::to_string(number) + '.' + std::to_string(Crc32(text));
}

Coming_Texts FindComingTexts()
{
	std::multimap<int, std::string> filesByAge;
	std::error_code error;
	const auto options = files::directory_options::skip_permission_denied;
	for (files::recursive_directory_iterator entry(dataFolder, options, error), end; !error && entry != end;
		entry.increment(error))
	{
		const std::string file = entry->path();
		const std::size_t mark = file.rfind(coming);
		// Folders may have the character in their names too, and it is the whole name of a bundle being written.
		if (mark != file.npos && mark > file.rfind('/') + 1 && entry->is_regular_file())
			filesByAge.emplace(std::atoi(file.c_str() + mark + 1), file);
	}
	Coming_Texts found;
	for (const auto& [number, file] : filesByAge)
	{
		const std::string path = file.substr(0, file.rfind(coming));
		std::string text = ReadFile(file);
		if (ComingFile(path, number, text) == file)
			Remove(std::exchange(found[path], {std::move(text), file}).file);
		else
			Remove(file);
		lastNumber = std::max(lastNumber, number);
	}
	return found;
}

Coming_Texts& Coming()
{
	if (!comingTexts)
		comingTexts = FindComingTexts();
	return *comingTexts;
}

void Write(const std::string& path, Coming_Text& text)
{
	const std::string unfinished = path + coming;
	try
	{
		if (files::is_directory(path))
			throw std::runtime_error("There is a folder in the place of " + path);
		files::create_directories(files::path(path).parent_path());
		Write(unfinished, O_TRUNC, text.text);
		if (damagedFiles.erase(path) > 0 && files::exists(path))
			KeepDamaged(path);
		const std::string file = files::exists(path) ? ComingFile(path, ++lastNumber, text.text) : path;
		files::rename(unfinished, file);
		text.file = file;
	}
	catch (...)
	{
		Remove(unfinished);
		throw;
	}
}

// Avoids needless writing: most records are saved more often than they change.
bool IsWritten(const std::string& path, std::string_view text)
{
	if (const auto coming = Coming().find(path); coming != Coming().end())
		return !coming->second.file.empty() && coming->second.text == text;
	std::error_code missing;
	if (damagedFiles.contains(path) || files::file_size(path, missing) != text.size())
		return false;
	try
	{
		return ReadFile(path) == text;
	}
	catch (const std::runtime_error&)
	{
		return false;
	}
}

void PutInPlace(const std::string& path)
{
	const auto text = Coming().find(path);
	if (text == Coming().end() || text->second.file.empty())
		return;
	files::rename(text->second.file, path);
	Coming().erase(text);
}

using Files_By_Path = std::map<std::string, std::string>;

// Ignores errors: what fails here is tried again each second, and was reported when it failed for the first time.
void Quietly(const std::function<void()>& call)
try
{
	call();
}
catch (const std::runtime_error&)
{}

Files_By_Path WriteAll()
{
	Files_By_Path written;
	for (auto& [path, text] : Coming())
	{
		if (text.file.empty())
			Quietly([&] { Write(path, text); });
		if (!text.file.empty())
			written.emplace(path, text.file);
	}
	return written;
}

// Waits for the disk, and returns the files that have reached it.
Files_By_Path Sync(Files_By_Path written)
{
	std::erase_if(written, [](const auto& text) {
		const int file = open(text.second.c_str(), O_RDONLY | O_CLOEXEC);
		const bool isSynced = file >= 0 && fsync(file) == 0;
		if (file >= 0)
			close(file);
		return !isSynced;
	});
	return written;
}

void PutInPlace(const Files_By_Path& synced)
{
	for (const auto& [path, file] : synced)
		// A newer text may have been saved meanwhile.
		if (const auto text = Coming().find(path); text != Coming().end() && text->second.file == file)
			Quietly([&] { PutInPlace(path); });
}

Task<> SyncBesideTheGame()
{
	PutInPlace(co_await RunOnWorker([written = WriteAll()] { return Sync(written); }));
}

void FinishWriting()
{
	preferences::Save();
	// If no file was used, the waiting texts are left alone: they may belong to another program.
	if (comingTexts)
		PutInPlace(Sync(WriteAll()));
	comingTexts.reset();
}

// A file's name may not lead out of its folder, nor be that of the folder itself, nor look like that of a coming text.
std::string Encode(std::string_view part)
{
	if (part.empty())
		return "%";
	std::string name;
	for (const char letter : part)
	{
		const bool isHidden = name.empty() && letter == '.';
		if (static_cast<unsigned char>(letter) >= ' ' && !std::strchr("/\\:*?\"<>|%~\x7f", letter) && !isHidden)
			name += letter;
		else
			name += '%' + ToHex({&letter, 1});
	}
	return name;
}

using Preferences = Ordered_Map<std::string, json::Value>;

// Read at the first use after the data folder was set.
std::optional<Preferences> loadedPreferences;
bool arePreferencesChanged = false;

std::string PreferencesPath()
{
	return DataPath({"preferences"});
}

Preferences& Loaded()
{
	if (loadedPreferences)
		return *loadedPreferences;
	loadedPreferences.emplace();
	const std::string path = PreferencesPath();
	try
	{
		if (FileExists(path))
			loadedPreferences = json::Read<Preferences>(ReadText(path));
	}
	catch (const std::exception& error)
	{
		EngineException(error);
		MarkDamaged(path);
	}
	return *loadedPreferences;
}

void Set(std::string_view key, json::Value value)
{
	json::Value& place = Loaded()[key];
	if (place == value)
		return;
	place = std::move(value);
	arePreferencesChanged = true;
}

template <typename T>
const T* Find(std::string_view key)
{
	const auto found = Loaded().find(key);
	return found != Loaded().end() ? found->second.Get<T>() : nullptr;
}
}

void SetDataFolder(std::string folder)
{
	FinishWriting();
	syncing = {};
	nextSync = 0;
	isWriting = true;
	isDamageKnown = true;
	loadedPreferences.reset();
	dataFolder = std::move(folder);
}

std::string UsualDataFolder()
{
	return QStandardPaths::writableLocation(QStandardPaths::AppDataLocation).toStdString();
}

const std::string& DataFolder()
{
	return dataFolder;
}

bool ReserveDataFolder()
{
	files::create_directories(dataFolder);
	// Never closed: the system releases the lock when the program ends, however that happens.
	const std::string path = DataPath({"lock"});
	const int file = open(path.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, S_IRUSR | S_IWUSR);
	if (file < 0)
		Fail("Opening", path);
	const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(3);
	// Other errors are ignored, because some network drives support no locks.
	while (flock(file, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK)
	{
		if (std::chrono::steady_clock::now() > end)
		{
			close(file);
			return false;
		}
		std::this_thread::sleep_for(std::chrono::milliseconds(20));
	}
	return true;
}

std::string DataPath(std::initializer_list<std::string_view> parts)
{
	std::string path = dataFolder;
	for (const auto part : parts)
		(path += '/') += Encode(part);
	return path;
}

std::string WithinDataFolder(const std::string& path)
{
	return files::path(path).lexically_relative(dataFolder);
}

bool FileExists(const std::string& path)
{
	std::error_code error;
	return Coming().contains(path) || files::is_regular_file(path, error);
}

std::string ReadText(const std::string& path)
{
	const auto found = Coming().find(path);
	std::string text = found == Coming().end() ? ReadFile(path) : found->second.text;
	constexpr std::string_view byteOrderMark = "\xEF\xBB\xBF";
	if (text.starts_with(byteOrderMark))
		text.erase(0, byteOrderMark.size());
	return text;
}

void WriteText(const std::string& path, std::string_view text)
{
	if (!isWriting || IsWritten(path, text))
		return;
	Coming_Text next{std::string(text), {}};
	try
	{
		Write(path, next);
	}
	catch (const std::runtime_error&)
	{
		Quietly([&] { PutInPlace(path); });
		Coming()[path] = std::move(next);
		throw;
	}
	const std::string file = next.file;
	const std::string old = std::exchange(Coming()[path], std::move(next)).file;
	if (old != path && old != file)
		Remove(old);
}

void WriteKeptTexts()
{
	if (!comingTexts || comingTexts->empty() || UnscaledTime() < nextSync || !syncing.IsDone())
		return;
	nextSync = UnscaledTime() + 1;
	syncing = SyncBesideTheGame();
	Forget(syncing);
}

void AppendText(const std::string& path, std::string_view text)
{
	if (!isWriting)
		return;
	// Any thread may call this for the log, so it leaves comingTexts alone, which belongs to the game's thread.
	files::create_directories(files::path(path).parent_path());
	Write(path, O_APPEND, text);
}

void MarkDamaged(const std::string& path)
{
	PutInPlace(path);
	damagedFiles.insert(path);
	isDamageKnown = false;
}

bool HasDamagedFiles()
{
	return !isDamageKnown;
}

void SetDamagedFilesAside()
{
	isDamageKnown = true;
	for (const std::string& path : std::exchange(damagedFiles, {}))
		if (files::exists(path))
			KeepDamaged(path);
}

void StopWriting()
{
	FinishWriting();
	isWriting = false;
}

void DeleteFile(const std::string& path)
{
	files::remove(path);
	if (const auto text = Coming().extract(path); text && !text.mapped().file.empty())
		files::remove(text.mapped().file);
}

void DeleteFolder(const std::string& path)
{
	std::erase_if(Coming(), [&](const auto& text) { return text.first.starts_with(path + "/"); });
	// On network drives, a file that is still open stays under another name: remove_all would fail there, or never end.
	std::error_code ignored;
	const std::vector<files::directory_entry> entries(files::recursive_directory_iterator(path, ignored), {});
	for (const files::path& entry : std::views::reverse(entries))
		files::remove(entry, ignored);
	files::remove(path, ignored);
}

std::vector<std::string> ListFiles(const std::string& folder)
{
	std::vector<std::string> names;
	std::error_code missing;
	for (const auto& entry : files::directory_iterator(folder, missing))
		if (std::string name = entry.path().filename(); entry.is_regular_file() && name.find(coming) == name.npos)
			names.push_back(std::move(name));
	for (const auto& [path, text] : Coming())
		if (const files::path file = path; file.parent_path() == folder && !files::exists(file))
			names.push_back(file.filename());
	std::ranges::sort(names);
	return names;
}

bool HasRoomForFiles()
{
	constexpr std::uintmax_t a_few_bundles = 20'000'000;
	std::error_code error;
	const files::space_info space = files::space(dataFolder, error);
	return error || space.available >= a_few_bundles;
}

int preferences::GetInt(std::string_view key, int otherwise)
{
	const auto number = Find<long long>(key);
	return number && std::in_range<int>(*number) ? static_cast<int>(*number) : otherwise;
}

float preferences::GetFloat(std::string_view key, float otherwise)
{
	const auto number = Find<double>(key);
	return number ? static_cast<float>(*number) : otherwise;
}

std::string preferences::GetText(std::string_view key, std::string_view otherwise)
{
	const auto text = Find<std::string>(key);
	return text ? *text : std::string(otherwise);
}

void preferences::SetInt(std::string_view key, int number)
{
	Set(key, number);
}

void preferences::SetFloat(std::string_view key, float number)
{
	Set(key, number);
}

void preferences::SetText(std::string_view key, std::string_view text)
{
	Set(key, text);
}

bool preferences::Has(std::string_view key)
{
	return Loaded().contains(key);
}

void preferences::Delete(std::string_view key)
{
	arePreferencesChanged |= Loaded().erase(key);
}

void preferences::Save()
{
	if (!arePreferencesChanged)
		return;
	arePreferencesChanged = false;
	Guarded([] { WriteText(PreferencesPath(), json::Write(*loadedPreferences, json::Form::Full, true)); });
}
