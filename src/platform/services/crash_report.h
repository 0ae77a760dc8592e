#pragma once

#include <exception>
#include <functional>
#include <memory>
#include <string>
#include <string_view>

// Failures and the log. The services behind them exist only on a phone: here all of it goes to the console and to
// readable files in the folder "logs" of the player's files. Any thread may write, and nothing here fails.

enum class Log_Level
{
	Error,
	Assert,
	Warning,
	Log,
	Exception
};

// The engine's log, which knows nothing of the game's channels.
void EngineLog(std::string_view message);
void EngineWarning(std::string_view message);
void EngineError(std::string_view message);
// Logs an exception that was caught and isn't rethrown. The crash reporter gets it too.
void EngineException(const std::exception& error);

// The class and the message of an exception.
std::string FullText(const std::exception& error);

// Calls the listener for each line of the engine's log, on the game's thread, until the returned object is released.
// The stack trace is empty but for errors and exceptions. Lines that a listener writes are logged, but not passed to
// listeners.
using Log_Listener = std::function<void(const std::string& message, const std::string& stackTrace, Log_Level level)>;
[[nodiscard]] std::shared_ptr<void> ListenToLog(Log_Listener listener);

namespace crash_report
{
// An exception that was caught and handled.
void LogException(const std::exception& error);
// A line about what happens, as context for the next report.
void Log(std::string_view line);
void SetKey(std::string_view key, std::string_view text);
void SetUserId(std::string_view id);
}

// Log lines that support can read from afar. Before Start(), calls do nothing.
namespace remote_log
{
enum class Level
{
	Debug,
	Warning,
	Error
};
void Start();
void Log(Level level, std::string_view tag, std::string_view text);
void SendIssue(std::string_view title, std::string_view text);
// Facts about the device.
void SetDeviceText(std::string_view key, std::string_view text);
void RemoveDeviceText(std::string_view key);
}
