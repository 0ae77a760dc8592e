#pragma once

#include "engine_test.h"
#include "local_backend.h"
#include "net/environment.h"
#include "platform/net/http.h"

#include <chrono>

// A running engine, and a back end of its own to talk to.
struct Back_End_Test : Engine_Test
{
	Back_End_Test() { Defines::UseBackEnd(backEnd.Address()); }

	// Runs frames until the task ends, and returns its result.
	template <typename T>
	T Await(const Task<T>& task)
	{
		RunUntil([&] { return task.IsDone(); });
		return task.Result();
	}
	// Game time passes only while no transfer is open. So a slow machine causes no time-out, and waits between two
	// requests are over at once.
	void RunUntil(const std::function<bool()>& condition)
	{
		const auto start = std::chrono::steady_clock::now();
		while (!condition())
		{
			engine->Frame(http::CountOpenTransfers() > 0 ? 0 : 1. / 60);
			if (std::chrono::steady_clock::now() - start > std::chrono::seconds(30))
				throw std::runtime_error("what the test waits for does not happen");
		}
	}

	Local_Backend backEnd;
};
