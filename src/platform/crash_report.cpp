#include "platform/crash_report.h"

#include <cstdio>

namespace
{
void Print(const char* kind, std::string_view message)
{
	std::fprintf(stderr, "%s: %.*s\n", kind, int(message.size()), message.data());
}
}

void EngineLog(std::string_view message)
{
	Print("log", message);
}

void EngineWarning(std::string_view message)
{
	Print("warning", message);
}

void EngineError(std::string_view message)
{
	Print("error", message);
}
