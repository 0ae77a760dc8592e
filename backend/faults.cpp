/*
 * Lets a test set failures over HTTP and look up what was requested. Control turns the JSON of a
 * PUT into a new set of faults and reads out the log; Take writes that log and picks the fault for
 * one request. Both work on the same map, so a fault that Control sets is used up by the calls of
 * Take.
 */
#include "faults.h"

#include <algorithm>

namespace
{

Fault Read(const json::object& record)
{
	constexpr std::string_view known[] = {"status", "body", "contentType", "bytesPerSecond", "contentEncoding",
		"cutAfter", "freezeAfter", "endless", "times"};
	// A misspelt name would otherwise go unnoticed, because the members read below fall back to
	// their defaults.
	for (const auto& member : record)
	{
		if (std::find(std::begin(known), std::end(known), member.key()) == std::end(known))
			throw std::runtime_error("there is no fault \"" + std::string(member.key()) + "\"");
	}

	Fault fault;
	// One of the two is enough: {"status": 503} gives an empty body, and a body alone goes out
	// with 200.
	if (record.contains("status") || record.contains("body"))
	{
		fault.instead = MakeAnswer(http::status(Member(record, "status", 200u)), Member(record, "body", std::string()),
			Member(record, "contentType", std::string("text/plain")));
	}
	fault.contentEncoding = Member(record, "contentEncoding", std::string());
	fault.bytesPerSecond = Member(record, "bytesPerSecond", Fault::never);
	fault.cutAfter = Member(record, "cutAfter", Fault::never);
	fault.freezeAfter = Member(record, "freezeAfter", Fault::never);
	fault.isEndless = Member(record, "endless", false);
	fault.times = Member(record, "times", Fault::never);
	return fault;
}

} // namespace

Answer Faults::Control(const Request& request)
{
	if (request.target() == "/control/requests" && request.method() == http::verb::get)
		return MakeAnswer(http::status::ok, json::serialize(requests), "application/json");
	if (request.target() == "/control/body" && request.method() == http::verb::get)
		return MakeAnswer(http::status::ok, lastBody, "application/octet-stream");
	if (request.target() != "/control/faults" || request.method() != http::verb::put)
		return MakeAnswer(http::status::not_found, "There is no such control.\n");
	try
	{
		// Filled aside, so that a record that Read refuses leaves the old faults in force.
		std::map<std::string, Fault, std::less<>> changed;
		const json::object records = ParseJson(request.body()).as_object();
		for (const auto& [address, record] : records)
			changed[address] = Read(record.as_object());
		faults = std::move(changed);
		return MakeAnswer(http::status::ok, "");
	}
	catch (const std::exception& error)
	{
		return MakeAnswer(http::status::bad_request, std::string(error.what()) + '\n');
	}
}

Fault Faults::Take(const Request& request)
{
	const std::string_view path = request.target();
	requests.emplace_back(std::string(request.method_string()) + ' ' + std::string(path));
	if (!request.body().empty())
		lastBody = request.body();

	// Backwards, so that "/content/bundles/" comes before "/content/".
	for (auto entry = faults.rbegin(); entry != faults.rend(); ++entry)
	{
		auto& [address, fault] = *entry;
		const bool meant = address == path || (address.ends_with('/') && path.starts_with(address));
		// A fault that is used up is passed over, so a broader address can still match.
		if (!meant || fault.times == 0)
			continue;
		// The entry is a reference into the map, so the lower count holds for the next request.
		if (fault.times != Fault::never)
			--fault.times;
		return fault;
	}
	return {};
}
