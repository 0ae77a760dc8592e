#pragma once

#include "json_file.h"

#include <memory>

class Open_File;

// Replaces a whole file. A program that is killed meanwhile leaves either the old text or the new one.
void ReplaceFile(const std::filesystem::path& file, std::string_view text);

// What the players change, as a JSON object in a file. Each game has a back end of its own, and several may share the
// file: a change locks it, reads it anew and replaces it, so that none undoes another's. A copy beside it takes its
// place when it is damaged or gone. When that is damaged too, the next start keeps both as ".damaged" and begins anew.
class State_File
{
public:
	// Throws when the content can't be used.
	using Check = std::function<void(const json::object& content)>;

	// isMissed: the players would miss what the file holds, so Lost() names it when it is lost.
	explicit State_File(std::filesystem::path file, Check check = {}, bool isMissed = true);

	// Empty as long as there is no file. The reference is valid until the next call.
	const json::object& Read() const;
	// When the change or the saving fails, nothing changes and an exception says so.
	void Change(const std::function<void(json::object& content)>& change);
	// Makes the call while this file is locked, for changes to other files that belong to it.
	void Hold(const std::function<void()>& call) const;

	// The name of a file that was lost, and begun anew at this start. Empty when there is none, and after a day.
	static std::string Lost();

private:
	std::filesystem::path Copy() const;
	json::object ReadWhole() const;
	void SetAside() const;

	std::filesystem::path file;
	Check check;
	// The file that `content` was read from. It is held open, so that no later file gets its inode number.
	mutable std::shared_ptr<const Open_File> known;
	mutable json::object content;
};

// Whether there is room for what the players do, and this user may read and write all files.
bool CanWriteFiles(const std::filesystem::path& folder);
