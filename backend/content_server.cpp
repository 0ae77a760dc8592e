#include "content_server.h"

#include "json_file.h"

#include <algorithm>

Answer Content_Server::Get(std::string_view path) const
{
	const std::filesystem::path name(path);
	const bool staysInside = name.is_relative() && std::find(name.begin(), name.end(), "..") == name.end();
	const bool isForTheBuild = name.extension() == ".cpp"; // no phone asks for it, and it is by far the longest
	std::error_code noAnswer;                              // set for a name that is too long for a file
	if (!staysInside || isForTheBuild || !std::filesystem::is_regular_file(folder / name, noAnswer))
		return MakeAnswer(http::status::not_found, "There is no such file.\n");
	return MakeAnswer(http::status::ok, ReadFile(folder / name), "application/octet-stream");
}
