/*
 * Reads whole files and parses JSON text, and turns failures of either into exceptions that say
 * where the trouble is.
 */
#include "json_file.h"

#include <algorithm>
#include <fstream>
#include <iterator>

std::string ReadFile(const std::filesystem::path& file)
{
	std::ifstream stream(file, std::ios::binary | std::ios::ate);
	// Opened at its end, the stream's position is the size. A file that didn't open gets size 0,
	// and the check after the read catches it.
	std::string text(stream ? std::size_t(stream.tellg()) : 0, '\0');
	stream.seekg(0);
	stream.read(text.data(), std::ssize(text));
	if (!stream)
		throw std::runtime_error(file.string() + " can't be read");
	return text;
}

json::value ParseJson(std::string_view text)
{
	constexpr std::string_view byte_order_mark = "\xEF\xBB\xBF"; // as editors on Windows write it
	if (text.starts_with(byte_order_mark))
		text.remove_prefix(byte_order_mark.size());
	json::stream_parser parser;
	boost::system::error_code error;
	// This stops after the first complete value, so the rest is searched for anything but white
	// space: "{} x" is an error. Text that breaks off early fails in finish().
	const std::size_t end = parser.write_some(text, error);
	if (!error && text.find_first_not_of(" \t\r\n", end) != std::string_view::npos)
		error = json::error::extra_data;
	if (!error)
		parser.finish(error);
	if (error)
	{
		const auto line = 1 + std::count(text.begin(), text.begin() + end, '\n');
		throw std::runtime_error("line " + std::to_string(line) + ": " + error.message());
	}
	return parser.release();
}

json::object ReadObject(const json::value& file)
{
	return file.as_object();
}
