#pragma once

#include <string>
#include <string_view>
#include <vector>

// The engine layer's own log lines. An error is also reported.
void EngineLog(std::string_view message);
void EngineWarning(std::string_view message);
void EngineError(std::string_view message);

// The last warnings and errors that nobody has taken yet: a test fails on them.
std::vector<std::string> TakeEngineProblems();
