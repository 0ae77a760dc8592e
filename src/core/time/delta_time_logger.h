#pragma once

#include "platform/app/clock.h"

#include <string>

// A stopwatch for a stretch of the start-up, by the phone's clock. It keeps its times for whoever looks into it and
// writes nothing.
struct DeltaTimeLogger
{
	explicit DeltaTimeLogger(std::string title = {}) : title(std::move(title)) {}

	const std::string title;
	const Date start = DeviceNow();
	// The last step that was passed.
	Date check = start;
	int checkCount = 0;

	// The label tells the reader of the code which step that is.
	void Check(std::string_view /*label*/)
	{
		check = DeviceNow();
		++checkCount;
	}
};
