#pragma once

#include "json_file.h"

#include <memory>

class Open_File;

// Replaces a whole file: whoever is killed meanwhile leaves the old text or the new one.
void ReplaceFile(const std::filesystem::path& file, std::string_view text);

// What the players change, as a JSON object in a file. Each game has a back end of its own, and several may share the
// file: a change locks it, reads it anew and replaces it, so that none undoes another one's. A copy beside it takes its
// place when it is damaged or gone. When that is damaged too, the next start keeps both as ".damaged" and begins anew.
class State_File
{
public:
	// Throws at a content that nobody could work with.
	using Check = std::function<void(const json::object& content)>;

	// Players hear of it when a file is lost that they miss.
	explicit State_File(std::filesystem::path file, Check check = {}, bool isMissed = true);

	// Empty as long as there is no file. Good until the next call.
	const json::object& Read() const;
	// When the change or the saving fails, nothing changes and an exception says so.
	void Change(const std::function<void(json::object& content)>& change);
	// For other files that belong to it: nobody else changes them or it meanwhile.
	void Hold(const std::function<void()>& call) const;

	// The name of a file that was begun anew at this start, for a day. Empty when there is none.
	static std::string Lost();

private:
	std::filesystem::path Copy() const;
	json::object ReadWhole() const;
	void SetAside() const;

	std::filesystem::path file;
	Check check;
	// What was read last. The file is held open, so that no later one looks like it.
	mutable std::shared_ptr<const Open_File> known;
	mutable json::object content;
};

// Whether there is room for what the players do, and all files are this user's.
bool CanWriteFiles(const std::filesystem::path& folder);
