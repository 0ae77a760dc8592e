#include "core/main_thread_dispatcher.h"

#include "core/logger.h"
#include "platform/app/async.h"

#include <exception>

namespace
{
std::function<void()> Logged(std::function<void()> action)
{
	return [action = std::move(action)] {
		try
		{
			action();
		}
		catch (const std::exception& error)
		{
			Logger_Orvane::LogError("Exception occurred on InvokeAction: " + FullText(error));
		}
	};
}
}

void Orvane::MainThreadDispatcher::Dispatch(std::function<void()> action)
{
	if (action)
		PostToMain(Logged(std::move(action)));
}

void Orvane::MainThreadDispatcher::DispatchAfter(double seconds, std::function<void()> action)
{
	if (action)
		PostToMain(seconds, Logged(std::move(action)));
}
