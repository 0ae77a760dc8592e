#include "platform/data/storage.h"

#include "platform/app/clock.h"
#include "platform/app/errors.h"
#include "platform/data/crypto.h"
#include "platform/data/json.h"
#include "platform/services/crash_report.h"

#include <QStandardPaths>
#include <algorithm>
#include <cstring>
#include <fcntl.h>
#include <filesystem>
#include <fstream>
#include <map>
#include <set>
#include <sys/file.h>
#include <unistd.h>

namespace files = std::filesystem;

namespace
{
// A file that is being written. No name of a file ends so: DataPath encodes the sign.
constexpr char unfinished = '~';

std::string dataFolder;
std::set<std::string> damagedFiles;
bool isDamageKnown = true;
// By path.
std::map<std::string, std::string> keptTexts;
double nextTry = 0;
bool isWriting = true;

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

void KeepDamaged(const std::string& path)
{
	std::string name = path + ".damaged";
	for (int i = 2; files::exists(name); ++i)
		name = path + ".damaged" + std::to_string(i);
	files::rename(path, name);
}

void Replace(const std::string& path, std::string_view text)
{
	const std::string newFile = path + unfinished;
	try
	{
		files::create_directories(files::path(path).parent_path());
		Write(newFile, O_TRUNC, text);
		if (damagedFiles.contains(path) && files::exists(path))
			KeepDamaged(path);
		damagedFiles.erase(path);
		files::rename(newFile, path);
	}
	catch (...)
	{
		std::error_code ignored;
		files::remove(newFile, ignored);
		throw;
	}
}

void TryKeptTexts()
{
	nextTry = UnscaledTime() + 1;
	std::erase_if(keptTexts, [](const auto& kept) {
		try
		{
			Replace(kept.first, kept.second);
			return true;
		}
		catch (const std::runtime_error&)
		{
			// It was reported when it failed for the first time.
			return false;
		}
	});
}

// A file's name may not lead out of its folder, nor end as an unfinished one, nor be that of the folder itself.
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
	preferences::Save();
	TryKeptTexts();
	keptTexts.clear();
	nextTry = 0;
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
	std::error_code error;
	files::create_directories(dataFolder, error);
	// It stays open: the system ends the lock with the program, however that ends.
	const int file = open(DataPath({"lock"}).c_str(), O_RDWR | O_CREAT | O_CLOEXEC, S_IRUSR | S_IWUSR);
	if (file < 0 || flock(file, LOCK_EX | LOCK_NB) == 0)
		return true;
	close(file);
	return false;
}

std::string DataPath(std::initializer_list<std::string_view> parts)
{
	std::string path = dataFolder;
	for (const auto part : parts)
		(path += '/') += Encode(part);
	return path;
}

bool FileExists(const std::string& path)
{
	std::error_code error;
	return keptTexts.contains(path) || files::is_regular_file(path, error);
}

std::string ReadText(const std::string& path)
{
	const auto kept = keptTexts.find(path);
	std::string text = kept == keptTexts.end() ? ReadFile(path) : kept->second;
	constexpr std::string_view byteOrderMark = "\xEF\xBB\xBF";
	if (text.starts_with(byteOrderMark))
		text.erase(0, byteOrderMark.size());
	return text;
}

void WriteText(const std::string& path, std::string_view text)
{
	if (!isWriting)
		return;
	try
	{
		Replace(path, text);
		keptTexts.erase(path);
	}
	catch (const std::runtime_error&)
	{
		keptTexts.insert_or_assign(path, std::string(text));
		throw;
	}
}

void WriteKeptTexts()
{
	if (!keptTexts.empty() && UnscaledTime() >= nextTry)
		TryKeptTexts();
}

void AppendText(const std::string& path, std::string_view text)
{
	if (!isWriting)
		return;
	files::create_directories(files::path(path).parent_path());
	Write(path, O_APPEND, text);
}

void MarkDamaged(const std::string& path)
{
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
	preferences::Save();
	keptTexts.clear();
	isWriting = false;
}

void DeleteFile(const std::string& path)
{
	keptTexts.erase(path);
	files::remove(path);
}

void DeleteFolder(const std::string& path)
{
	std::erase_if(keptTexts, [&](const auto& kept) { return kept.first.starts_with(path + "/"); });
	files::remove_all(path);
}

std::vector<std::string> ListFiles(const std::string& folder)
{
	std::vector<std::string> names;
	std::error_code missing;
	for (const auto& entry : files::directory_iterator(folder, missing))
		if (std::string name = entry.path().filename(); entry.is_regular_file() && !name.ends_with(unfinished))
			names.push_back(std::move(name));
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
