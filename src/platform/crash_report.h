#pragma once

#include <string_view>

// The engine layer's own log lines. An error is also reported.
void EngineLog(std::string_view message);
void EngineWarning(std::string_view message);
void EngineError(std::string_view message);
