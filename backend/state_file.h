#pragma once

#include "json_file.h"

// Replaces a whole file: whoever is killed meanwhile leaves the old text or the new one.
void ReplaceFile(const std::filesystem::path& file, std::string_view text);

// What the players change, as a JSON object in a file. Each game has a back end of its own, and several may share the
// file: a change locks it, reads it anew and replaces it, so that none undoes another one's.
class State_File
{
public:
	// A file that is damaged is an error.
	explicit State_File(std::filesystem::path file);

	// Empty as long as there is no file.
	json::object Read() const;
	// When the change or the saving fails, nothing changes and an exception says so.
	void Change(const std::function<void(json::object& content)>& change);
	// For other files that belong to it: nobody else changes them or it meanwhile.
	void Hold(const std::function<void()>& call) const;

private:
	std::filesystem::path file;
};
