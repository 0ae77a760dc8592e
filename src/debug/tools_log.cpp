/*
 * Writes the game's log messages to a text file on the device, each with its level and time, and a
 * stack trace if there is one. Listening starts when the proxy is registered and ends when it is
 * removed. The two debug buttons work on the same file, which is found by its path at each use and
 * not held open here.
 */
#include "debug/tools_log.h"

#include "core/debug_controls.h"
#include "core/logger.h"
#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/app/errors.h"
#include "platform/data/enum_name.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"

namespace
{
const Debug_Button copy("Log", "Copy", [](Facade& facade) { Get<Proxy_Remote_Log>(facade).Copy(); });
const Debug_Button clear("Log", "Clear", [](Facade& facade) { Get<Proxy_Remote_Log>(facade).Clear(); });

std::string LogPath()
{
	return DataPath({"logs", "log.txt"});
}

std::string TimeText()
{
	return DeviceNow().ToText("dd.MM.yyyy HH:mm:ss");
}
}

Proxy_Remote_Log::Proxy_Remote_Log(Facade& facade) : Proxy(Name, facade)
{
	// If the device is full, the game starts without this log.
	Guarded([] { AppendText(LogPath(), Format("===LOG_START_TIME {0}===\n", TimeText())); });
}

void Proxy_Remote_Log::OnRegister()
{
	// The callback uses this proxy, so the handle is kept in a member and given up in OnRemove.
	listener = ListenToLog([this](const std::string& message, const std::string& stackTrace, Log_Level level) {
		AppendLine(message, stackTrace, level);
	});
}

void Proxy_Remote_Log::AppendLine(const std::string& message, const std::string& stackTrace, Log_Level level) const
{
	// A message without a trace gets no empty label at its end.
	const std::string trace = stackTrace.empty() ? "" : " - stackTrace " + stackTrace;
	AppendText(LogPath(), Format("{0} - {1} - {2}{3}\n", EnumName(level), TimeText(), message, trace));
}

void Proxy_Remote_Log::Copy() const
{
	if (!FileExists(LogPath()))
		return Logger_Orvane::LogWarning("No log file exists by path " + LogPath() + ", nothing to copy. Exiting.");
	// The text must be on the clipboard before the file is deleted, or it would be lost.
	device::CopyToClipboard(ReadText(LogPath()));
	Clear();
}

void Proxy_Remote_Log::Clear() const
{
	DeleteFile(LogPath());
}
