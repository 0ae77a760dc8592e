/*
 * Reads the program's built-in texts and settings by name and holds the shared records. Each
 * folder is listed once, at its first use, while file contents are read anew on every call.
 */
#include "platform/assets.h"

#include "platform/qt_values.h"

#include <QDirIterator>
#include <QFileInfo>
#include <map>
#include <typeindex>

namespace
{
using Files = std::map<std::string, QString, std::less<>>;

// The files below a folder of the program by their names. Names are looked up here and never become part of a path.
Files FilesIn(const QString& folder)
{
	Files files;
	for (QDirIterator file(folder, QDir::Files, QDirIterator::Subdirectories); file.hasNext();)
	{
		const QString path = file.next();
		const QFileInfo info(path);
		// Cuts off the folder and the last suffix with its dot: ":/texts/a/b.txt" has 15
		// characters, less 8, 3 and 1 leaves "a/b". Of files that differ only in their suffix, the
		// last one found stays.
		const QString name = path.mid(folder.size(), path.size() - folder.size() - info.suffix().size() - 1);
		files[name.toStdString()] = path;
	}
	return files;
}

std::optional<std::string> Read(const Files& files, std::string_view name)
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
	static const Files texts = FilesIn(":/texts/");
	return Read(texts, name);
}

std::optional<std::string> LoadSettings(std::string_view name)
{
	static const Files settings = FilesIn(":/settings/");
	return Read(settings, name);
}

std::shared_ptr<void>& SharedRecord(std::string_view name, const std::type_info& type)
{
	// Creates an empty pointer on the first request. The reference stays valid while other records
	// are added, until ForgetSharedRecords clears the map.
	return SharedRecords()[{std::string(name), type}];
}

void ForgetSharedRecords()
{
	SharedRecords().clear();
}
