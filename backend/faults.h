#pragma once

#include "http.h"
#include "json_file.h"

#include <limits>
#include <map>
#include <optional>
#include <string>

// A way to fail. What isn't set stays as it is.
struct Fault
{
	static constexpr std::size_t never = std::numeric_limits<std::size_t>::max();

	std::optional<Answer> instead;      // the answer to give in place of the real one
	std::string contentEncoding;        // what the answer gives as its Content-Encoding
	std::size_t bytesPerSecond = never; // sends no faster than this
	std::size_t cutAfter = never;       // hangs up after this many bytes of the answer, its header included
	std::size_t freezeAfter = never;    // falls silent after this many bytes, and keeps the connection
	bool isEndless = false;             // never stops sending, and gives no Content-Length
	std::size_t times = never;          // is over after this many requests
};

// Lets a test choose how the back end fails, and see what was asked of it.
class Faults
{
public:
	// Serves the control addresses: PUT /control/faults replaces all faults, GET /control/requests lists the requests,
	// GET /control/body gives the body of the last one that had one.
	Answer Control(const Request& request);
	// Notes a request, and returns its fault.
	Fault Take(const Request& request);

private:
	// By address; one that ends with "/" stands for everything below it.
	std::map<std::string, Fault, std::less<>> faults;
	json::array requests;
	std::string lastBody;
};
