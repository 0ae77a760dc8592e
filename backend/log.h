#pragma once

#include <string>
#include <string_view>

// Tells the operator what a request has caused: once a minute for each kind, so that strangers can't fill his disk, and
// without the control characters that his terminal would obey.
void Log(const std::string& kind, std::string_view text);
