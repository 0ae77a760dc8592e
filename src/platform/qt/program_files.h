#pragma once

#include <QString>
#include <map>
#include <optional>
#include <string>

// The files of one folder of the program by their names: the path below the folder, without the extension unless it is
// asked for. Names are looked up here and never become part of a path.
using Program_Files = std::map<std::string, QString, std::less<>>;
Program_Files ProgramFiles(const QString& folder, bool withExtensions = false);
// None when there is no such file.
std::optional<std::string> ReadProgramFile(const Program_Files& files, std::string_view name);
