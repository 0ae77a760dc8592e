/*
 * Turns records into text and text back into records, one file per record, and reports failures
 * instead of passing them on. Save builds the whole text before it touches the file, then hands it
 * to CreateDirectoryIfDoesntExistAndWriteAllText. TryGet goes the other way; a file that fails
 * there is marked as damaged and its path is remembered until TakeDamagedRecords collects it. The
 * step numbers in the reports tell which stage was running when the exception came.
 */
#include "core/storage/handling_file.h"

#include "core/logger.h"
#include "core/notification.h"
#include "core/storage/damaged_records.h"
#include "platform/data/crypto.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"

#include <filesystem>

namespace
{
std::vector<std::string> damagedRecords;

using Details = std::initializer_list<std::pair<std::string_view, std::string>>;

void Report(const char* operation, const Details& details, const std::exception& error)
{
	Extensions_Firebase::LogException(error);
	std::string message = std::string("Exception when ") + operation + "\n\n";
	for (const auto& [name, value] : details)
		((message += "'") += name) += "=" + value + "'\n\n";
	Logger_Orvane::LogError(message + FullText(error) + "\n\n", "Storage");
}
}

void Handling_File::Save(
	const std::string& path, const json::Type& type, const void* record, bool encode, bool prettyPrint)
{
	int step = 1;
	std::string text;
	try
	{
		// A type without the function held can't be absent, so its record is written whatever it
		// contains.
		const bool isAbsent = type.held && !type.held(record);
		text = isAbsent ? "" : json::Write(type, record, json::Form::Record, prettyPrint);
		step = 2;
		if (encode)
			text = ToBase64(text);
	}
	catch (const std::exception& error)
	{
		// Returns before any writing, so a record that can't be turned into text leaves the
		// earlier file as it was.
		return Report("SaveObjectToFile",
			{{"encode", encode ? "True" : "False"}, {"path", path}, {"data", TypeName(*type.id)},
				{"step", std::to_string(step)}},
			error);
	}
	CreateDirectoryIfDoesntExistAndWriteAllText(path, text);
}

bool Handling_File::TryGet(const std::string& path, const json::Type& type, void* record)
{
	if (!FileExists(path))
		return false;
	int step = 1;
	try
	{
		std::string text = ReadText(path);
		// An empty file stands for an absent record, which needs a type with held. For other types
		// it is treated as damage, through the handler below.
		if (text.empty() && !type.held)
			throw std::runtime_error("nothing is left in it");
		step = 2;
		// The brace isn't in the Base64 alphabet, so the first character tells the two forms
		// apart.
		if (!text.starts_with('{'))
			text = FromBase64(text);
		step = 3;
		return json::Read(type, record, json::Form::Record, text);
	}
	catch (const std::exception& error)
	{
		MarkDamaged(path);
		damagedRecords.push_back(path);
		Report("TryGetFromFile", {{"path", path}, {"step", std::to_string(step)}}, error);
		return false;
	}
}

std::vector<std::string> TakeDamagedRecords()
{
	// Emptying the list hands out a path once. Paths outside the data folder are dropped here and
	// don't come up again later.
	std::vector<std::string> found = std::exchange(damagedRecords, {});
	std::erase_if(found, [](const std::string& path) { return !path.starts_with(DataFolder() + "/"); });
	return found;
}

void Handling_File::CreateDirectoryIfDoesntExistAndWriteAllText(const std::string& filename, std::string_view contents)
{
	try
	{
		WriteText(filename, contents);
	}
	catch (const std::exception& error)
	{
		const auto directory = std::filesystem::path(filename).parent_path();
		// With an error code the check doesn't throw on a file system error, which would escape
		// from this handler. Step 2 means that the directory is missing, step 3 that it is there
		// but the writing failed.
		std::error_code noAnswer;
		const bool isDirectoryThere = std::filesystem::is_directory(directory, noAnswer);
		Report("CreateDirectoryIfDoesntExistAndWriteAllText",
			{{"filename", filename}, {"directory", directory}, {"step", isDirectoryThere ? "3" : "2"}}, error);
	}
}

void Handling_File::DeleteFileIfExists(const std::string& path)
{
	try
	{
		DeleteFile(path);
	}
	catch (const std::exception& error)
	{
		Report("DeleteFileIfExists", {{"path", path}}, error);
	}
}

std::string Handling_File::TrimPath(const std::string& path, int maxSymbols)
{
	const int length = TextLength(path);
	if (length <= maxSymbols)
		return path;
	const std::string root = std::filesystem::path(path).root_path();
	// With 50 symbols, the root "/" and a maximum of 35, kept is 34 and the end is cut from
	// position 16.
	const int kept = maxSymbols - TextLength(root);
	return root + "..." + CutText(path, length - kept, kept);
}
