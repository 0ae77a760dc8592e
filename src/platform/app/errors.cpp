/*
 * Reports what a call throws, standard exceptions as objects and others by a fixed text.
 */
#include "platform/app/errors.h"

#include "platform/services/crash_report.h"

#include <exception>

void Guarded(const std::function<void()>& call)
{
	try
	{
		call();
	}
	catch (const std::exception& error)
	{
		EngineException(error);
	}
	catch (...)
	{
		EngineError("an exception of an unknown kind");
	}
}
