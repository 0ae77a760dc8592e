#pragma once

#include "platform/services/crash_report.h"

// The log of the game. Each line names the channel that it belongs to: a subsystem or a feature. Any thread may write.
namespace Logger_Orvane
{
void Log(std::string_view message, std::string_view channel = "Orvane");
void LogWarning(std::string_view message, std::string_view channel = "Orvane");
void LogError(std::string_view message, std::string_view channel = "Orvane");
// Logs an exception that was caught and isn't rethrown. It has no channel.
void LogException(const std::exception& error);

// For consoles that show markup: writes the same line, with its channel in a colour of its own, through the given
// function of the engine's log.
void EditorLog(std::string_view message, std::string_view channel, void (*write)(std::string_view line));
// Six hexadecimal digits, always the same for a channel.
std::string GetColorStringFor(std::string_view channel);

// Calls the listener for every line but exceptions, before the line is written and on the thread that writes it, until
// the returned object is released. A listener must not throw.
using Listener = std::function<void(Log_Level level, std::string_view message, std::string_view channel)>;
[[nodiscard]] std::shared_ptr<void> LogMessageReceived(Listener listener);
}

namespace Extensions_Firebase
{
// Reports an exception that was caught and handled.
void LogException(const std::exception& error);
// The same, and an error in the log: what failed, followed by the exception's own text.
void LogException(const std::exception& error, std::string_view whatFailed, std::string_view channel = "Orvane");
}
