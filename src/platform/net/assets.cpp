#include "platform/net/assets.h"

#include "platform/qt/program_files.h"

#include <QFile>
#include <map>
#include <typeindex>

namespace
{
std::optional<std::string> Read(const Program_Files& files, std::string_view name)
{
	const auto found = files.find(name);
	if (found == files.end())
		return std::nullopt;
	QFile file(found->second);
	if (!file.open(QFile::ReadOnly))
		return std::nullopt;
	return file.readAll().toStdString();
}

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
	return Read(texts, name);
}

std::optional<std::string> LoadPackagedBundle(std::string_view name)
{
	static const Program_Files bundles = ProgramFiles(":/assetbundles/android/", true);
	return Read(bundles, name);
}

std::optional<std::string> LoadSettings(std::string_view name)
{
	static const Program_Files settings = ProgramFiles(":/settings/");
	return Read(settings, name);
}

std::shared_ptr<void>& SharedRecord(std::string_view name, const std::type_info& type)
{
	return SharedRecords()[{std::string(name), type}];
}

void ForgetSharedRecords()
{
	SharedRecords().clear();
}
