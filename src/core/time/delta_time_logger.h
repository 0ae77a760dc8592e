#pragma once

#include "platform/app/clock.h"

#include <string>

// A stopwatch for a part of the start-up, by the phone's clock. It only keeps its times and writes nothing.
struct DeltaTimeLogger
{
	explicit DeltaTimeLogger(std::string title = {}) : title(std::move(title)) {}

	const std::string title;
	const Date start = DeviceNow();
	// When the last step was passed.
	Date check = start;
	int checkCount = 0;

	// The label tells the reader of the code which step that is.
	void Check(std::string_view /*label*/)
	{
		check = DeviceNow();
		++checkCount;
	}
};
