#include "platform/qt/program_files.h"

#include <QDirIterator>
#include <QFileInfo>

Program_Files ProgramFiles(const QString& folder, bool withExtensions)
{
	Program_Files files;
	for (QDirIterator file(folder, QDir::Files, QDirIterator::Subdirectories); file.hasNext();)
	{
		const QString path = file.next();
		const qsizetype extension = withExtensions ? 0 : QFileInfo(path).suffix().size() + 1;
		files[path.mid(folder.size(), path.size() - folder.size() - extension).toStdString()] = path;
	}
	return files;
}
