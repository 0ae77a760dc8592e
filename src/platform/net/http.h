#pragma once

#include "platform/app/async.h"

#include <cstdint>
#include <memory>
#include <string>
#include <utility>
#include <vector>

// Requests to servers. A transfer runs in the background; the game asks for its progress or awaits its end:
//	const http::Transfer transfer = http::Send({.url = address, .timeout = 50});
//	co_await transfer.Finished();
//	if (transfer.IsSuccess())
//		Show(transfer.Body());
// Only "http" and "https" addresses with a host are requested; others fail at once. Certificates are always checked.

namespace http
{
enum class Method
{
	get,
	head,
	post
};

// A text or bytes, in a form that is posted as "multipart/form-data".
struct Form_Section
{
	std::string name;
	std::string content;
	bool isText = true;
};

struct Request
{
	std::string url;
	Method method = Method::get;
	std::vector<std::pair<std::string, std::string>> headers = {};
	std::string body = {};
	// Sent in place of the body, unless it is empty.
	std::vector<Form_Section> form = {};
	// How long the connection may stay silent, in seconds of the unscaled clock. 0 sets no limit. A few bytes now and
	// then count as silence.
	double timeout = 0;
	// Once the request is sent, the whole answer must come within the timeout.
	bool isShort = false;
};

enum class Outcome
{
	success,
	connection_error, // no network, no such host, time-out, abort, an answer cut off in the middle
	protocol_error,   // status 400 and above
	unusable_data     // the answer can't be unpacked, or is far too long
};

// A request on its way, and then its answer. Copies share it; it is aborted when the last one is gone.
class Transfer
{
public:
	bool IsDone() const;
	Task<> Finished() const;
	// The transfer ends at once, as a connection error with the text "Request aborted".
	void Abort() const;

	// From 0 to 1, and exactly 0 until the first byte.
	double UploadProgress() const;
	double DownloadProgress() const;

	// Valid once the transfer is done.
	Outcome GetOutcome() const;
	bool IsSuccess() const { return GetOutcome() == Outcome::success; }
	bool IsAborted() const;
	// The connection stayed silent for too long.
	bool IsTimedOut() const;
	// Empty after a success.
	const std::string& Error() const;

	const std::string& Url() const;
	// The HTTP status, 0 when no server answered.
	int Status() const;
	// The bytes as they came, perhaps compressed.
	std::int64_t DownloadedBytes() const;
	const std::string& Body() const;
	// Moves the body out instead of copying it.
	std::string TakeBody() const;
	// The body as text, with U+FFFD for a broken letter. Empty when it is unusable.
	std::string Text() const;

private:
	friend Transfer Send(const Request& request);
	struct State;
	std::shared_ptr<State> state;
};

Transfer Send(const Request& request);

int CountOpenTransfers();
}
