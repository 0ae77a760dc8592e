#pragma once

#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

// The player's files and the small preferences. All texts are UTF-8. Functions that fail throw std::runtime_error.

// The folder of everything that the player keeps. It is set while the engine runs.
const std::string& DataFolder();
void SetDataFolder(std::string folder);
// The system's usual place for it.
std::string UsualDataFolder();
// Locks the folder for this program until it ends. Waits a few seconds for a game that was just closed and is still
// saving. Returns false when the folder is locked even then.
bool ReserveDataFolder();

// The path of a file or a folder in the data folder. The parts may come from outside: characters that have a meaning in
// a path are encoded.
std::string DataPath(std::initializer_list<std::string_view> parts);
// The path relative to the data folder, which may lie elsewhere at the next start.
std::string WithinDataFolder(const std::string& path);

bool FileExists(const std::string& path);
// Without the byte-order mark that some editors write.
std::string ReadText(const std::string& path);
// Replaces the whole file and makes the folders that it needs. A game that is killed in the middle finds the old text
// or the new one. Only the owner may read the file.
// Throws when the text can't be written, for example because the device is full. The text is kept all the same: the
// functions above find it, and it is written as soon as possible.
void WriteText(const std::string& path, std::string_view text);
// Puts texts in place that have reached the disk by now, and retries those that could not be written. It is called in
// every frame, and acts once a second.
void WriteKeptTexts();
void AppendText(const std::string& path, std::string_view text);
// Marks a file as damaged because its content makes no sense. Before it is replaced, it is kept as "<path>.damaged".
void MarkDamaged(const std::string& path);
// Whether a file was marked as damaged since the last call of SetDamagedFilesAside, which renames all such files.
bool HasDamagedFiles();
void SetDamagedFilesAside();
// Does nothing when there is no such file.
void DeleteFile(const std::string& path);
void DeleteFolder(const std::string& path);
// The names of the plain files in a folder, in alphabetical order.
std::vector<std::string> ListFiles(const std::string& folder);

// False when the device is nearly full, so that the next save or download may fail.
bool HasRoomForFiles();

// For a player who wants to be forgotten: stops all writing until the end of the run.
void StopWriting();

// Values that survive a restart, by key. A missing one, or one of another type, gives the default.
namespace preferences
{
int GetInt(std::string_view key, int otherwise = 0);
float GetFloat(std::string_view key, float otherwise = 0);
std::string GetText(std::string_view key, std::string_view otherwise = {});
void SetInt(std::string_view key, int number);
void SetFloat(std::string_view key, float number);
void SetText(std::string_view key, std::string_view text);
bool Has(std::string_view key);
void Delete(std::string_view key);
// Changes are saved in every frame. Call this only when the game may end before the next one.
void Save();
}
