#pragma once

#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

// The player's files and the small preferences. All texts are UTF-8. What fails raises std::runtime_error.

// The folder of everything that the player keeps. It is set from the start of the engine to its end.
const std::string& DataFolder();
void SetDataFolder(std::string folder);
// Where the system wants it.
std::string UsualDataFolder();
// Keeps the folder for this program until it ends. False when another one has it: a game that has just been closed gets
// some seconds to save what it has to.
bool ReserveDataFolder();

// The path of a file or a folder in it. The parts may come from outside: a letter that means something in a path is
// encoded, the others stand as they are.
std::string DataPath(std::initializer_list<std::string_view> parts);
// The other way: how such a path goes on from the folder, which may lie elsewhere at the next start.
std::string WithinDataFolder(const std::string& path);

bool FileExists(const std::string& path);
// Without the byte-order mark that some editors write.
std::string ReadText(const std::string& path);
// Replaces the whole file and makes the folders that it needs. A game that is killed in the middle finds the old text
// or the new one. Only the owner may read the file.
// A text that can't be written, for the device may be full, is an error. It is kept all the same: the functions above
// find it, and it is written as soon as it can be.
void WriteText(const std::string& path, std::string_view text);
// Puts in place what has reached the disk by now, and tries again what could not be written. Every frame calls this,
// and each second it does something.
void WriteKeptTexts();
void AppendText(const std::string& path, std::string_view text);
// Says that the content of a file makes no sense: before it is replaced, it is kept as "<path>.damaged".
void MarkDamaged(const std::string& path);
// Whether a file was found so since the second one was called, which keeps them all under their other names at once.
bool HasDamagedFiles();
void SetDamagedFilesAside();
// Nothing happens when there is none.
void DeleteFile(const std::string& path);
void DeleteFolder(const std::string& path);
// The names of the plain files in a folder, in alphabetical order.
std::vector<std::string> ListFiles(const std::string& folder);

// False when the device is all but full: what is saved or downloaded next may find no place.
bool HasRoomForFiles();

// For a player who wants to be forgotten: until the end of the run nothing is written any more.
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
// Every frame saves what has changed: call this only when the game may end before the next one.
void Save();
}
