#pragma once

#include "temporary_folder.h"

#include <chrono>
#include <csignal>
#include <string>
#include <sys/types.h>

// The local back end, started for one test on a free port, with files of its own that are deleted afterwards.
class Local_Backend
{
public:
	// Shares the players of another back end, or begins without any.
	explicit Local_Backend(const Local_Backend* other = nullptr);
	~Local_Backend();
	Local_Backend(const Local_Backend&) = delete;

	// Stops the program; what the players changed is still there after the next start, which has another address.
	void Stop(int signal = SIGTERM);
	void Start();

	// As in "http://127.0.0.1:41234/"; the servers are below "command/", "content/" and "pages/".
	const std::string& Address() const { return address; }
	// Where it keeps what the players changed.
	const std::filesystem::path& StateFolder() const { return state; }
	// The processor time that the program has used so far.
	std::chrono::nanoseconds WorkingTime() const;
	// Writes a file of "data/", whose files are those of the sample back end, or of "content/", which is empty.
	void Write(const std::string& file, const std::string& text) const;
	// Gives it the sample content of the game.
	void ServeSampleContent() const;
	// Makes the back end fail as backend/README.md describes, as in {"/command/version": {"status": 503}}.
	void SetFaults(const std::string& faults) const;

	struct Answer
	{
		int status = 0; // 0 when no answer came
		std::string body;
	};
	// Sends a request by the plainest means, and waits for the whole answer.
	Answer Send(const std::string& method, const std::string& path, const std::string& body = "") const;

private:
	const Temporary_Folder folder;
	const std::filesystem::path state;
	std::string address;
	pid_t process = 0;
};
