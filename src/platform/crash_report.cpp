/*
 * Writes the engine's messages to stderr and keeps warnings and errors, but not plain log lines,
 * until TakeEngineProblems empties the list.
 */
#include "platform/crash_report.h"

#include <cstdio>
#include <deque>

namespace
{
constexpr std::size_t keptProblems = 100;
std::deque<std::string> problems;

void Print(const char* kind, std::string_view message)
{
	// A string_view need not end in a zero, so its length is passed along.
	std::fprintf(stderr, "%s: %.*s\n", kind, int(message.size()), message.data());
}

void Keep(std::string_view problem)
{
	problems.emplace_back(problem);
	// The 101st problem pushes out the oldest.
	if (problems.size() > keptProblems)
		problems.pop_front();
}
}

void EngineLog(std::string_view message)
{
	Print("log", message);
}

void EngineWarning(std::string_view message)
{
	Print("warning", message);
	Keep(message);
}

void EngineError(std::string_view message)
{
	Print("error", message);
	Keep(message);
}

std::vector<std::string> TakeEngineProblems()
{
	const std::vector<std::string> taken(problems.begin(), problems.end());
	problems.clear();
	return taken;
}
