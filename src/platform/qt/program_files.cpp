/*
 * Lists the files below a folder under short names and reads them by these names.
 */
#include "platform/qt/program_files.h"

#include <QDirIterator>
#include <QFile>
#include <QFileInfo>

Program_Files ProgramFiles(const QString& folder, bool withExtensions)
{
	Program_Files files;
	for (QDirIterator file(folder, QDir::Files, QDirIterator::Subdirectories); file.hasNext();)
	{
		const QString path = file.next();
		const qsizetype extension = withExtensions ? 0 : QFileInfo(path).suffix().size() + 1;
		// If folder ends with a slash, "a/b.txt" below it is named "a/b". Of files that differ
		// only in their extension, the last one found stays.
		files[path.mid(folder.size(), path.size() - folder.size() - extension).toStdString()] = path;
	}
	return files;
}

std::optional<std::string> ReadProgramFile(const Program_Files& files, std::string_view name)
{
	const auto found = files.find(name);
	if (found == files.end())
		return std::nullopt;
	QFile file(found->second);
	if (!file.open(QFile::ReadOnly))
		return std::nullopt;
	return file.readAll().toStdString();
}
