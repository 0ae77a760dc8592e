#pragma once

#include "platform/async.h"
#include "platform/frame.h"

#include <gtest/gtest.h>

#include <string>

// The clocks and the tasks without the rest of the engine.
struct Time_Test : testing::Test
{
	Time_Test() { StartTime(true); }
	~Time_Test() override { EndTime(); }

	void Frame(double seconds = 1 / 60.)
	{
		MoveClocks(seconds);
		StepTasks();
		StepEndOfFrame();
	}

	// What happened, in its order.
	std::string log;
};
