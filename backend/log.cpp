#include "log.h"

#include <chrono>
#include <iostream>
#include <map>
#include <optional>

void Log(const std::string& kind, std::string_view text)
{
	using Clock = std::chrono::steady_clock;
	static std::map<std::string, std::optional<Clock::time_point>> latest;
	constexpr std::size_t longest_line = 300;

	auto& last = latest[kind];
	if (last && Clock::now() - *last < std::chrono::minutes(1))
		return;
	last = Clock::now();
	if (text.ends_with('\n'))
		text.remove_suffix(1);
	std::string line(text.substr(0, longest_line));
	for (char& letter : line)
		// In UTF-8, 0xc2 begins the control characters beyond ASCII.
		if (const auto byte = static_cast<unsigned char>(letter); byte < ' ' || byte == 0x7f || byte == 0xc2)
			letter = '?';
	std::clog.clear(); // Otherwise it stays silent once the log's disk has been full.
	std::clog << kind << ": " << line << '\n';
}
