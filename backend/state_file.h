#pragma once

#include "json_file.h"

#include <memory>

class Open_File;

// Replaces a whole file: whoever is killed meanwhile leaves the old text or the new one.
void ReplaceFile(const std::filesystem::path& file, std::string_view text);

// What the players change, as a JSON object in a file. Each game has a back end of its own, and several may share the
// file: a change locks it, reads it anew and replaces it, so that none undoes another one's. A copy beside it takes its
// place when it is damaged. When that is damaged too, the next start keeps it as ".damaged" and begins anew.
class State_File
{
public:
	explicit State_File(std::filesystem::path file);

	// Empty as long as there is no file. Good until the next call.
	const json::object& Read() const;
	// When the change or the saving fails, nothing changes and an exception says so.
	void Change(const std::function<void(json::object& content)>& change);
	// For other files that belong to it: nobody else changes them or it meanwhile.
	void Hold(const std::function<void()>& call) const;

	// The name of a file that was begun anew in this run, if there is one.
	static inline std::string lost;

private:
	void SetAsideIfDamaged();

	std::filesystem::path file;
	// What was read last. The file is held open, so that no later one looks like it.
	mutable std::shared_ptr<const Open_File> known;
	mutable json::object content;
};

// Whether there is room for what the players do.
bool CanWriteFiles(const std::filesystem::path& folder);
