#include "core/logger.h"

#include "platform/data/text.h"
#include "platform/scene/geometry.h"

#include <mutex>
#include <vector>

namespace
{
using Listeners = std::vector<std::weak_ptr<Logger_Orvane::Listener>>;

std::mutex lock;
Listeners listeners;

Color ColorOf(std::string_view channel)
{
	constexpr std::size_t range = std::size_t(1) << 31;
	return FromHsv(float(std::hash<std::string_view>()(channel) % range) / range, 0.7f, 1);
}

std::string Tell(Log_Level level, std::string_view message, std::string_view channel)
{
	Listeners present;
	{
		const std::lock_guard guard(lock);
		std::erase_if(listeners, [](const auto& listener) { return listener.expired(); });
		present = listeners;
	}
	for (const auto& listener : present)
		if (const auto call = listener.lock())
			(*call)(level, message, channel);
	return "[" + std::string(channel) + "] " + std::string(message);
}
}

void Logger_Orvane::Log(std::string_view message, std::string_view channel)
{
	EngineLog(Tell(Log_Level::Log, message, channel));
}

void Logger_Orvane::LogWarning(std::string_view message, std::string_view channel)
{
	EngineWarning(Tell(Log_Level::Warning, message, channel));
}

void Logger_Orvane::LogError(std::string_view message, std::string_view channel)
{
	EngineError(Tell(Log_Level::Error, message, channel));
}

void Logger_Orvane::LogException(const std::exception& error)
{
	EngineException(error);
}

void Logger_Orvane::EditorLog(std::string_view message, std::string_view channel, void (*write)(std::string_view line))
{
	write(Format("{0}[{1}]</color> {2}", GetRichTextColor(ColorOf(channel)), channel, message));
}

std::string Logger_Orvane::GetColorStringFor(std::string_view channel)
{
	return ToHex(ColorOf(channel));
}

std::shared_ptr<void> Logger_Orvane::LogMessageReceived(Listener listener)
{
	const auto held = std::make_shared<Listener>(std::move(listener));
	const std::lock_guard guard(lock);
	listeners.push_back(held);
	return held;
}

void Extensions_Firebase::LogException(const std::exception& error)
{
	crash_report::Log("The following exception has been handled");
	crash_report::LogException(error);
}

void Extensions_Firebase::LogException(
	const std::exception& error, std::string_view whatFailed, std::string_view channel)
{
	LogException(error);
	Logger_Orvane::LogError(std::string(whatFailed) + FullText(error), channel);
}
