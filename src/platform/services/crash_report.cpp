/*
 * Turns each engine message into one line and sends it to the console, to "engine.txt" and then to
 * the listeners. Write is where the engine's functions and Qt's own messages meet. It may run on
 * any thread, but listeners are told on the game's thread alone, so lines from other threads are
 * posted there. The crash report and the remote log skip Write: they build a line and append it to
 * their own files.
 */
#include "platform/services/crash_report.h"

#include "platform/app/async.h"
#include "platform/app/errors.h"
#include "platform/data/enum_name.h"
#include "platform/services/log_file.h"

#include <QString>
#include <algorithm>
#include <boost/core/demangle.hpp>
#include <boost/stacktrace.hpp>
#include <iostream>
#include <thread>

namespace
{
// Taken while statics are initialized, so this file must be loaded by the thread that runs the
// game.
const std::thread::id gameThread = std::this_thread::get_id();

// There is no lock: call ListenToLog on the game's thread, where TellListeners walks this list.
std::vector<std::weak_ptr<Log_Listener>> listeners;
bool isTelling = false;

void TellListeners(const std::string& message, const std::string& stackTrace, Log_Level level)
{
	// A listener that logs comes back here through Write. Without this check it would call itself
	// without end.
	if (std::exchange(isTelling, true))
		return;
	std::erase_if(listeners, [](const auto& listener) { return listener.expired(); });
	// The loop runs over a copy, because a listener may call ListenToLog, and growing the vector
	// would break the iteration. The locked pointer keeps a listener alive during its own call.
	for (const auto& listener : std::vector(listeners))
		if (const auto call = listener.lock())
			Guarded([&] { (*call)(message, stackTrace, level); });
	isTelling = false;
}

void Write(std::string_view message, Log_Level level)
{
	const bool isFailure = level != Log_Level::Log && level != Log_Level::Warning;
	// Leaves out the two innermost frames and keeps 40 at most.
	const std::string stackTrace = isFailure ? to_string(boost::stacktrace::stacktrace(2, 40)) : std::string();
	const std::string line = EnumName(level) + ": " + std::string(message);
	// Flushed at once, so that the line isn't lost in the buffer if the process dies next.
	std::clog << line + "\n" << std::flush;
	AddLogLine("engine.txt", line + (isFailure ? "\n" + stackTrace : ""));

	// The posted call runs after Write has returned, when the caller's view may be dead, so it
	// owns copies of the texts.
	if (std::this_thread::get_id() == gameThread)
		TellListeners(std::string(message), stackTrace, level);
	else
		PostToMain([message = std::string(message), stackTrace, level] { TellListeners(message, stackTrace, level); });
}

void TakeQtMessage(QtMsgType type, const QMessageLogContext&, const QString& message)
{
	const bool isNote = type == QtDebugMsg || type == QtInfoMsg;
	Write(message.toStdString(), isNote                 ? Log_Level::Log
								 : type == QtWarningMsg ? Log_Level::Warning
														: Log_Level::Error);
}
// The initializer installs the handler. It must stay below gameThread and listeners, which Write
// needs from the first message on.
const auto consoleHandler = qInstallMessageHandler(TakeQtMessage);

bool isRemoteLogStarted = false;

void AddRemoteLine(std::string_view line)
{
	if (isRemoteLogStarted)
		AddLogLine("remote.txt", line);
}

// Views of temporary strings are fine as parts: they live until the caller's whole expression
// ends.
std::string Join(std::initializer_list<std::string_view> parts)
{
	std::string text;
	for (const auto part : parts)
		text += part;
	return text;
}
}

void EngineLog(std::string_view message)
{
	Write(message, Log_Level::Log);
}

void EngineWarning(std::string_view message)
{
	Write(message, Log_Level::Warning);
}

void EngineError(std::string_view message)
{
	Write(message, Log_Level::Error);
}

void EngineException(const std::exception& error)
{
	Write(FullText(error), Log_Level::Exception);
	crash_report::LogException(error);
}

std::string FullText(const std::exception& error)
{
	// typeid looks at the real class behind the reference: a std::runtime_error("no file") gives
	// "std::runtime_error: no file".
	return boost::core::demangle(typeid(error).name()) + ": " + error.what();
}

std::shared_ptr<void> ListenToLog(Log_Listener listener)
{
	// The caller gets the only owning pointer. The list holds a weak one, so releasing the result
	// ends the listening.
	const auto result = std::make_shared<Log_Listener>(std::move(listener));
	listeners.push_back(result);
	return result;
}

void crash_report::LogException(const std::exception& error)
{
	AddLogLine("crash_report.txt", FullText(error));
}

void crash_report::Log(std::string_view line)
{
	AddLogLine("crash_report.txt", line);
}

void crash_report::SetKey(std::string_view key, std::string_view text)
{
	// The file only grows: a key that is set twice has two lines, and the later one counts.
	AddLogLine("crash_report.txt", Join({key, " = ", text}));
}

void crash_report::SetUserId(std::string_view id)
{
	SetKey("user id", id);
}

void remote_log::Start()
{
	isRemoteLogStarted = true;
}

void remote_log::Log(Level level, std::string_view tag, std::string_view text)
{
	AddRemoteLine(Join({EnumName(level), " [", tag, "] ", text}));
}

void remote_log::SendIssue(std::string_view title, std::string_view text)
{
	AddRemoteLine(Join({"Issue: ", title, "\n", text}));
}

void remote_log::SetDeviceText(std::string_view key, std::string_view text)
{
	AddRemoteLine(Join({"Device: ", key, " = ", text}));
}

void remote_log::RemoveDeviceText(std::string_view key)
{
	AddRemoteLine(Join({"Device: ", key, " removed"}));
}
