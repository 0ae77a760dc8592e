#pragma once

#include "log.h"

#include <boost/json.hpp>

#include <chrono>
#include <filesystem>
#include <functional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <utility>

namespace json = boost::json;

// The text of a file; an error names the file when it can't be read.
std::string ReadFile(const std::filesystem::path& file);
// The value that a JSON text holds; an error names the line that is wrong.
json::value ParseJson(std::string_view text);

// For files that hold an object.
json::object ReadObject(const json::value& file);

// A member of a JSON object, or the fallback when it is missing. A member of another type is an error that names it.
template <typename T>
T Member(const json::object& object, std::string_view name, T fallback = {})
{
	const json::value* value = object.if_contains(name);
	if (!value || value->is_null())
		return fallback;
	auto member = json::try_value_to<T>(*value);
	if (!member)
		throw std::runtime_error("\"" + std::string(name) + "\" has the wrong type or is out of range");
	return std::move(*member);
}

// One of the JSON files that a developer edits while the back end runs. A change takes effect at the next request.
// After a faulty edit, the log says what is wrong, and the previous content stays in force. The file is also read again
// when a year begins, because "YEAR" in it stands for the current one.
template <typename T>
class Edited_File
{
public:
	Edited_File(std::filesystem::path file, std::function<T(const json::value&)> read)
		: file(std::move(file)), read(std::move(read))
	{}

	const T& Get()
	{
		try
		{
			std::string now = ReadFile(file);
			const std::chrono::year_month_day today(
				std::chrono::floor<std::chrono::days>(std::chrono::system_clock::now()));
			if (now != text || today.year() != year)
			{
				text = std::move(now);
				year = today.year();
				content = read(ParseJson(text));
				good = true;
			}
		}
		catch (const std::exception& error)
		{
			// Log() writes each kind once a minute. With the mistake in the kind, the next mistake is logged at once.
			Log(file.string() + ": " + error.what(), good ? "the last good version stays" : "it can't be used");
		}
		if (!good)
			throw std::runtime_error(file.filename().string() + " can't be used");
		return content;
	}

private:
	std::filesystem::path file;
	std::function<T(const json::value&)> read;
	std::string text;
	std::chrono::year year{};
	T content;
	bool good = false;
};
