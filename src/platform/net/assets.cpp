/*
 * Reads texts, settings and packaged bundles out of the program's own resources, and keeps the
 * process-wide table in which LoadRecord and SharedState place their objects.
 */
#include "platform/net/assets.h"

#include "platform/qt/program_files.h"

#include <map>
#include <typeindex>

namespace
{
using Records = std::map<std::pair<std::string, std::type_index>, std::shared_ptr<void>>;

Records& SharedRecords()
{
	static Records records;
	return records;
}
}

std::optional<std::string> LoadText(std::string_view name)
{
	static const Program_Files texts = ProgramFiles(":/texts/");
	return ReadProgramFile(texts, name);
}

std::optional<std::string> LoadPackagedBundle(std::string_view name)
{
	static const Program_Files bundles = ProgramFiles(":/assetbundles/android/", true);
	return ReadProgramFile(bundles, name);
}

std::optional<std::string> LoadSettings(std::string_view name)
{
	static const Program_Files settings = ProgramFiles(":/settings/");
	return ReadProgramFile(settings, name);
}

std::shared_ptr<void>& SharedRecord(std::string_view name, const std::type_info& type)
{
	// Name and type together form the key. A missing entry is created as null for the caller to
	// fill, and ForgetSharedRecords ends the returned reference.
	return SharedRecords()[{std::string(name), type}];
}

void ForgetSharedRecords()
{
	SharedRecords().clear();
}
