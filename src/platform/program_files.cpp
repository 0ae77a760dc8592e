/*
 * Walks a folder with its subfolders and maps each file's path below it, without the extension, to
 * the full path.
 */
#include "platform/program_files.h"

#include <QDirIterator>
#include <QFileInfo>

Program_Files ProgramFiles(const QString& folder)
{
	Program_Files files;
	for (QDirIterator file(folder, QDir::Files, QDirIterator::Subdirectories); file.hasNext();)
	{
		const QString path = file.next();
		const QFileInfo info(path);
		// With ":/pictures/", the file ":/pictures/a/b.png" gets the name "a/b": 18 - 11 - 3 - 1 =
		// 3 letters.
		const QString name = path.mid(folder.size(), path.size() - folder.size() - info.suffix().size() - 1);
		files[name.toStdString()] = path;
	}
	return files;
}
