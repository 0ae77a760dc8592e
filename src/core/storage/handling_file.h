#pragma once

#include "platform/data/json.h"

// Records in files of their own: the record as JSON, usually in Base64. Nothing here throws: errors are reported and
// logged. A file that can't be read is kept under another name before its record is saved again.
namespace Handling_File
{
void Save(const std::string& path, const json::Type& type, const void* record, bool encode, bool prettyPrint);
bool TryGet(const std::string& path, const json::Type& type, void* record);

// An absent record, in a std::optional, gives an empty file, which reads back as none.
template <typename T>
void SaveObjectToFile(const std::string& path, const T& data, bool encode = true, bool prettyPrint = false)
{
	Save(path, json::type_of<T>, &data, encode, prettyPrint);
}

// Reads the record of a file, in Base64 or as plain JSON; none when there is no file, or an empty or unreadable one.
template <typename T>
std::optional<T> GetFromFileOrNull(const std::string& path)
{
	T record{};
	return TryGet(path, json::type_of<T>, &record) ? std::optional<T>(std::move(record)) : std::nullopt;
}

void CreateDirectoryIfDoesntExistAndWriteAllText(const std::string& filename, std::string_view contents);
void DeleteFileIfExists(const std::string& path);

// A long path, shortened: its root and its end, as in "/...books/progress".
std::string TrimPath(const std::string& path, int maxSymbols = 35);
}
